// Things come one by one between two people, and each is carried to whom it suits. The scene tells what each of the two says
// to each thing.

import { rect } from '../../../art/draw.ts';
import { COVERED, drawing, moving, type PropName } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  area,
  type Bubble,
  card,
  component,
  type Frame,
  figure,
  fitted,
  group,
  type LevelScene,
  picture,
  type Said,
  type Speech,
  type Story,
  saidBy,
  story,
  type Thing,
  tipRow,
  window,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { toGive } from '../../stagecraft/tipWords.ts';
import type { ItemRow, Side } from './SortingLevelBase.ts';

interface Sorted {
  readonly name: string;
  readonly what: Art | PropName;
  /** The one who should get it. */
  readonly to: Side;
  /** The words of the left one and the right one when they get it. */
  readonly left: Speech;
  readonly right: Speech;
  /** Where it stands from then on, if it is not used up. */
  readonly rests?: ItemRow['rests'];
}

const PLATE = [0, -545] as const;
const CARD = [200, 220] as const;
const PICTURE = 112;
/** Longer names take two lines. */
const LONGEST = 7;

/** Animations of each of the two: wait, hold what comes, and fling away what is an insult. */
export const TAKES = {
  daiji: 'idle',
  na: 'carry',
  diu: { motion: 'throw', mood: 'angry', seconds: 0.8 },
} as const;

const SIDE = 185;
const GROUND = -395;
const tag = (text: string, x: number) =>
  words(text, { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [x, GROUND - 37], size: [210, 40] });

/** The two side by side, each above a name. */
export const pair = <LA extends string, LS extends string, RA extends string, RS extends string>(
  left: Actor<LA, LS>,
  right: Actor<RA, RS>,
  [leftName, rightName]: readonly [string, string],
  scale = 0.88,
) => ({
  left1: group({ leftSpine1: figure(left, { at: [-SIDE, GROUND], scale, z: -1 }) }),
  right1: group({ rightSpine1: figure(right, { at: [SIDE, GROUND], scale, z: -1 }) }),
  leftName: tag(leftName, -SIDE - 5),
  rightName: tag(rightName, SIDE + 5),
});

/** The bubbles of the two, at their heads. */
export const heads = (left: Pick<Bubble, 'voice' | 'mood'>, right: Pick<Bubble, 'voice' | 'mood'>, y = 75) =>
  ({
    talkLeft: { at: [-235, y], who: 'leftSpine1', ...left },
    talkRight: { at: [235, y], who: 'rightSpine1', tail: 'right', ...right },
  }) as const;

/** How the two look in the list of levels, before anything has happened to them. */
export const portrayed = (place: Art, one: Actor, other: Actor, [left, right] = [0.88, 0.88]) => ({
  at: [0, -80] as const,
  width: 620,
  of: {
    place: picture(place),
    one: figure(one, { at: [-150, -390], scale: left }),
    other: figure(other, { at: [140, -390], scale: right }),
  },
});

const HALF = 375;
const seam = drawing(
  () => rect(0, 0, 10, COVERED.height, '#ffffff'),
  () => ({ x: 0, y: 0, width: 10, height: COVERED.height }),
);
/** Each half of the screen is another place. */
export const halves = (left: Art, right: Art): Thing => {
  const half = (place: Art, x: number) => window([HALF, COVERED.height], { place: picture(place) }, { at: [x, 0] });
  return group({ left: half(left, -HALF / 2), right: half(right, HALF / 2), seam: picture(seam) });
};

/** It rains down on whoever has won. */
export const confetti = (): Thing =>
  picture('confetti', { at: [0, 260], size: 640, hidden: true, has: [component('NodeAnimation')] });

const puff = moving({ puff: 'puff' }, { animation: 'pop' });
/** Two puffs, in which looks or souls change over. */
export const swapPuffs = (one: readonly [number, number], other: readonly [number, number], scale = 2.6) =>
  group(
    {
      one: figure(puff, { at: one, scale, loop: false }),
      other: figure(puff, { at: other, scale, loop: false }),
    },
    { hidden: true },
  );

/** A gesture that ends the story once everything has been given: its tip, and what is touched. */
type Last = readonly [tips: string, thing: Thing];

interface SortingStory<G extends Items, B extends string, L extends string, F extends string>
  extends Omit<Story<G, B, L>, 'bubbles'> {
  readonly items: readonly Sorted[];
  /** The words of a lost play about the thing that went to the wrong one, by its tip and its number. */
  readonly fails?: (tips: string, id: number) => string;
  /** Deeds that are still to be done when everybody has everything, by the names of the things. */
  readonly last?: { readonly [name in F]: Last };
  /** `talkLeft` and `talkRight` belong to the two, at their heads. */
  readonly bubbles: { readonly [bubble in B]: Bubble } & { readonly talkLeft: Bubble; readonly talkRight: Bubble };
}
type SortingFrame<B extends string, F extends string> = Frame<B> & {
  readonly scene: Item<
    {
      readonly itemPlate: Item;
      readonly itemList: Item<{ readonly [item in `move${number}`]: Item }>;
    } & { readonly [name in F]: Item }
  >;
  readonly area1: Item;
  readonly area2: Item;
};

export function sortingScene<
  const G extends Items,
  const B extends string,
  const L extends string,
  const F extends string = never,
>({ items, fails, last, game, lines, data, ...rest }: SortingStory<G, B, L, F>): LevelScene<G & SortingFrame<B, F>, L> {
  const gestures = Object.entries<Last>(last ?? {});
  const spoken = items.flatMap(({ left, right }, i) => [
    [`left_${i + 1}`, saidBy('talkLeft', left)],
    [`right_${i + 1}`, saidBy('talkRight', right)],
  ]);
  const tipRows = items.map(({ name, to, rests }, i): ItemRow => {
    const tips = toGive(name, to === 'left' ? '左边' : '右边');
    return {
      ...tipRow(`${i + 1}`, tips),
      ...(fails && { errorTips: fails(tips, i + 1) }),
      name,
      to,
      ...(rests && { rests }),
    };
  });
  const ends = gestures.map(([, [tips]], i) => ({ ...tipRow(`${items.length + i + 1}`, tips), name: '' }));
  const queue = items.map(({ what }, i): [string, Thing] => [
    `move${i + 1}`,
    area(
      CARD, // it can be taken by its name as well
      { at: PLATE, hidden: true },
      { thing: picture(what, { at: [0, 28], size: fitted(what, PICTURE) }) },
    ),
  ]);
  const isLong = items.some(({ name }) => name.length > LONGEST);
  const scene = story({
    ...rest,
    lines: { ...lines, ...Object.fromEntries(spoken) } as Record<string, Said<B>>,
    data: { ...data, rows: [...tipRows, ...ends] },
    game: {
      ...game,
      area1: area([290, 860], { at: [-230, -30] }),
      area2: area([290, 860], { at: [230, -30] }),
      scene: group({
        itemPlate: card(CARD, { at: PLATE, hidden: true }, { chosen: true, lines: isLong ? 2 : 1 }),
        itemList: group(Object.fromEntries(queue)),
        ...Object.fromEntries(gestures.map(([name, [, thing]]) => [name, thing])),
      }),
    },
  });
  return withParts(scene);
}
