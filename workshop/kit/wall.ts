// A wall with two things on it that comes towards the player, and sometimes a third one behind them.

import { drawUi, type PropName } from '../../art/index.ts';
import type { Item } from '../../game/common/scene.ts';
import type { Opening } from '../../game/stagecraft/openings.ts';
import type { MakeoverRow } from '../../game/stagecraft/SwipeWallLevelBase.ts';
import { quoted, toDo, toDrag, toPress } from '../../game/stagecraft/tipWords.ts';
import type { Art } from './art.ts';
import { card, pictures } from './cards.ts';
import { area, component, group, type Place, picture, type Thing } from './scene.ts';
import { tipRow } from './story.ts';

/** For two lanes above each other. */
const FLAT = [230, 180] as const;
const CARD = [230, 250] as const;
const APART = 122;
/** The names on a wall that is still far away, and small, when they are read. */
const FAR = { letters: 36, lines: 2 } as const;

type Named = { readonly letters: number; readonly lines?: number };
type Card = Item<{ readonly icon: Item; readonly name: Item }>;
type Handle =
  'glimmer' | 'LSlideWall' | 'RSlideWall' | 'LSlideWall2' | 'doubleClickWall' | 'doubleClickWall2' | 'clickWall';
export type WallParts = { readonly [item in 'item0' | 'item1' | 'item2']: Card } & {
  readonly [handle in Handle]: Item;
};

const beats = component('NodeAnimation', { motion: 'beat', size: 15, seconds: 1 });

/** Its handles lie where a finger looks for them: on the two things, on the seam between them, on the one that is tapped. */
export const wall = (place: Place, apart = APART, named: Named = FAR): Thing<WallParts> =>
  group(
    {
      board: picture(drawUi('panel', 2 * apart + 276, 300)),
      item0: card(CARD, { hidden: true }, { chosen: true, ...named }),
      item1: card(CARD, { at: [-apart, 0] }, named),
      item2: card(CARD, { at: [apart, 0] }, named),
      // The light behind the things shines through the seam, or at the corner of the one that hides it.
      glimmer: picture('sparkles', { size: [90, 170], hidden: true, has: [beats] }),
      LSlideWall: area(CARD, { at: [-apart, 0], hidden: true }),
      RSlideWall: area(CARD, { at: [apart, 0], hidden: true }),
      LSlideWall2: area([190, 270], { hidden: true }),
      doubleClickWall: area(CARD, { at: [-apart, 0], hidden: true }),
      doubleClickWall2: area(CARD, { at: [apart, 0], hidden: true }),
      clickWall: area(CARD, { at: [apart, 0], hidden: true }),
    },
    place,
  );

export type ColumnParts = { readonly [item in 'item0' | 'item1' | 'item2']: Card } & {
  readonly [handle in 'glimmer' | 'USlideWall' | 'DSlideWall']: Item;
};

/** The same with its two things above each other, for whoever runs along the screen. */
export const column = (place: Place): Thing<ColumnParts> =>
  group(
    {
      item0: card(FLAT, { hidden: true }, { chosen: true }),
      item1: card(FLAT, { at: [0, APART] }),
      item2: card(FLAT, { at: [0, -APART] }),
      glimmer: picture('sparkles', { size: [230, 120], hidden: true, has: [beats] }),
      USlideWall: area(FLAT, { at: [0, APART], hidden: true }),
      DSlideWall: area(FLAT, { at: [0, -APART], hidden: true }),
    },
    place,
  );

export type Offer = readonly [name: string, icon: Art | PropName];

/**
 * A wall: two things, perhaps a third one behind them, and the right one. The line "hint_7" is said when wall 7 comes, "7_1"
 * to its left thing, "7_2" to the right one, "7_0" to the third one, and "nothing" to who stood in the middle.
 */
export interface WallStep {
  readonly left: Offer;
  readonly right: Offer;
  readonly third?: Offer;
  readonly opening?: Opening;
  /** The third thing comes out in the place of this one, and must still be taken there. */
  readonly stands?: 'left' | 'right';
  readonly answer: 'left' | 'right' | 'third';
}

/** How the third thing comes out, by what is written on the two. */
const OPERATE: Readonly<Record<Opening, (left: string, right: string) => string>> = {
  away: () => '左滑左边，|右滑右边',
  awayRight: (_, right) => toDo('right', quoted(right)),
  carry: () => '拖动道具到墙上',
  split: () => '左滑中间的接缝',
  merge: () => '右滑左边的牌子，|左滑右边的牌子',
  join: () => '右滑左边的牌子，|左滑右边的牌子',
  push: left => toDo('right', quoted(left)),
  onto: (left, right) => toDrag(quoted(left), quoted(right)),
  double: left => toDo('double', quoted(left)),
  tapRight: (_, right) => toPress(right),
  doubleRight: (_, right) => toDo('double', quoted(right)),
};

/** The tables that the level's code reads, and the pictures for the walls. `tipOf` words the tip of a step. */
export function wallTables<Step extends WallStep>(
  steps: readonly Step[],
  tipOf: (step: Step, operate: string) => string,
) {
  const operate = ({ opening, left, right }: Step) => (opening ? OPERATE[opening](left[0], right[0]) : '');
  const icons = steps.flatMap(({ left, right, third }, i) =>
    [left, right, third].flatMap((offer, k) => (offer ? [[`${i + 1}_${k + 1}`, offer[1]] as const] : [])),
  );
  return {
    rows: steps.map((step, i) => tipRow(`${i + 1}`, tipOf(step, operate(step)))),
    levelConfig: steps.map((step, i): MakeoverRow => {
      const { left, right, third, opening, stands, answer } = step;
      return {
        id: `${i + 1}`,
        name1: left[0],
        icon1: `${i + 1}_1`,
        name2: right[0],
        icon2: `${i + 1}_2`,
        ...(third && { name3: third[0], icon3: `${i + 1}_3`, opening }),
        ...(stands && { stands: stands === 'left' ? 1 : 2 }),
        right: answer === 'third' ? 0 : answer === 'left' ? 1 : 2,
      };
    }),
    icons: pictures(Object.fromEntries(icons)),
  };
}
