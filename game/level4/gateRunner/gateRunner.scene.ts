// Somebody runs down a road and has a value: what is good is caught, and at each wall one of two things is chosen.

import { drawUi, moving, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  dataFor,
  type Frame,
  figure,
  fitted,
  group,
  type LevelScene,
  picture,
  pictures,
  type Story,
  story,
  type Thing,
  tipRow,
  type WallParts,
  wall,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { Opening } from '../../stagecraft/openings.ts';
import { inTurn, quoted, toDrag } from '../../stagecraft/tipWords.ts';
import type { BandRow, Run, RunTable, Taken } from './run.ts';

/** Its name, its picture, and what it does to the value. Without a picture the name is a sum, and fills the card. */
type Gate = readonly [name: string, what: Art | PropName | '', gives: string];

export interface Stage {
  /** How many good and bad things fall before the wall; none before a wall that follows another. */
  readonly falls?: readonly [good: number, bad: number];
  readonly right: Gate;
  readonly wrong: Gate;
  /** The thing that the two make, when they are slid together. */
  readonly both?: Gate;
  /** How that comes out, where they aren't slid together. */
  readonly opening?: Opening;
  /** The right answers: the third thing where there is one, otherwise the first, unless this says something else. */
  readonly answers?: readonly Taken[];
  /** The deed at the wall, where it can't be told from the names. */
  readonly tip?: string;
  /** The tip for what falls, where it has more to tell than what to catch. */
  readonly fallTip?: string;
}

interface GateRunnerStory<G extends Items, R extends Items, B extends string, L extends string> extends Story<G, B, L> {
  readonly run: Run;
  /** The road, with whatever stands on it. */
  readonly road: Items;
  /** The role and what belongs to it; all of it is raised together. */
  readonly role: R;
  /** The thing that the value counts. */
  readonly counts: Art | PropName;
  readonly good: Readonly<Record<string, Art | PropName>>;
  readonly bad: Readonly<Record<string, Art | PropName>>;
  readonly stages: readonly Stage[];
  /** The player's name for the role. */
  readonly calls?: string;
  /** How far from the middle the two things of a wall hang, if not as usual. Such a wall comes from below the buttons. */
  readonly apart?: number;
}
type GateRunnerFrame<R, B extends string> = Frame<B> & {
  readonly map2: Item<{
    readonly scene: Item<{ readonly moveRole: Item }>;
    readonly role: Item<{ readonly lifted: Item<R> }>;
    readonly wall: Item<WallParts>;
  }>;
};

const FOOT = -610;
/** These walls are as near when they are read as when they arrive. */
const NEAR = { letters: 28 } as const;
const FALLING = 125;
/** Of what falls and is caught. */
const CAUGHT = { good: { sound: 'pick' }, bad: { sound: 'boing' } } as const;

/** A sum on a card is as large as a picture. */
const SUM = words('', { letters: 72 }, { at: [0, 6], size: [200, 110] });
function withSums(wall: Thing<WallParts>): Thing<WallParts> {
  const parts = wall.parts as unknown as Record<string, Thing>;
  const written = Object.entries(parts).map(([name, part]) => [
    name,
    /^item\d$/.test(name) ? { ...part, parts: { ...(part.parts as Items), value: SUM } } : part,
  ]);
  return { ...wall, parts: Object.fromEntries(written) };
}

const kinds = (name: 'good' | 'bad', things: Readonly<Record<string, Art | PropName>>) =>
  pictures(Object.fromEntries(Object.values(things).map((what, i) => [`${name}${i + 1}`, what])), FALLING);

function stepsOf(stages: readonly Stage[], good: string, bad: string, calls: string): string[] {
  return stages.flatMap(({ falls, right, both, tip, fallTip = `接住${good}，躲开${bad}` }) => [
    ...(falls ? [fallTip] : []),
    tip ??
      (both
        ? inTurn('右滑左边的牌子', `左滑右边的牌子，合成${quoted(both[0])}`)
        : toDrag(calls, `${quoted(right[0])}下面`)),
  ]);
}

export function gateRunnerScene<
  const G extends Items,
  const R extends Items,
  const B extends string,
  const L extends string,
>({
  road,
  role,
  counts,
  good,
  bad,
  stages,
  calls = '角色',
  apart,
  game,
  run,
  data,
  ...rest
}: GateRunnerStory<G, R, B, L>): LevelScene<G & GateRunnerFrame<R, B>, L> {
  const [goodNames, badNames] = [good, bad]
    .map(Object.keys)
    .map(names => names.join(names.length > 2 ? '、' : '和')) as [string, string];
  const tipRows = stepsOf(stages, goodNames, badNames, calls).map((tips, i) => tipRow(`${i + 1}`, tips));
  const option = ([name, what, gives]: Gate, icon: string) => (what ? { name, icon, gives } : { value: name, gives });
  const stateConfig = stages.map(
    ({ falls: [good, bad] = [0, 0], right, wrong, both, opening = 'merge', answers = [both ? 0 : 1] }, i): BandRow => ({
      answers,
      state: `${i + 1}`,
      good,
      bad,
      left: option(right, `right${i}`),
      right: option(wrong, `wrong${i}`),
      ...(both && { middle: option(both, `both${i}`), opening }),
    }),
  );
  const store = stages.flatMap(({ right, wrong, both }, i) =>
    Object.entries({ right, wrong, both }).flatMap(([which, gate]) =>
      gate?.[1] ? [[`${which}${i}`, gate[1]] as const] : [],
    ),
  );
  const scene = story({
    ...rest,
    sounds: { bgm: { music: 'party' }, ...(Object.keys(good).length > 0 && CAUGHT), ...rest.sounds },
    data: dataFor<RunTable>({ run, rows: tipRows, stateConfig }, data),
    game: {
      map2: group(
        {
          ...road,
          itemLayout: group({}),
          goodList: kinds('good', good),
          badList: kinds('bad', bad),
          role: group(
            {
              lifted: group({
                ...role,
                box: area([150, 130], { at: [0, 380] }),
                hpBox: picture(
                  drawUi('pill', 170, 60),
                  { at: [0, -2] },
                  {
                    sign: picture(counts, { at: [-54, 2], size: fitted(counts, 46) }),
                    value: words('0', { letters: 34, color: '#ffffff' }, { at: [24, 0], size: [92, 44] }),
                  },
                ),
                sum: words('', { letters: 54, color: '#ffffff', rim: '#4a3558' }, { hidden: true, z: 9 }),
                shengji: figure(moving({ puff: 'puff' }, { animation: 'pop' }), {
                  at: [0, 190],
                  scale: 2.4,
                  hidden: true,
                }),
                xuanxiang: figure(
                  moving(
                    { star: { what: 'sparkles', hidden: true }, dizzy: { what: 'dizzy', hidden: true } },
                    { good: { motion: 'pop', shows: ['star'] }, bad: { motion: 'pop', shows: ['dizzy'] } },
                  ),
                  { at: [0, 300], scale: 1.4, hidden: true },
                ),
              }),
            },
            { at: [0, FOOT] },
          ),
          scene: group({ moveRole: area([1500, 720], { at: [0, -310] }) }),
          guideHand: picture('pointer', { at: [0, -480], size: 110, hidden: true }),
          wall: withSums(wall({ at: [0, apart ? 130 : 245], hidden: true }, apart, NEAR)),
        },
        { hidden: true },
      ),
      ...game,
      iconSpriteNodes: pictures(Object.fromEntries(store)),
    },
  });
  return withParts(scene);
}
