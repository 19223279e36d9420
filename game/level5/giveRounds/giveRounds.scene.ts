// Things arrive one by one, and a swipe gives each to one of two people.

import { path } from '../../../art/draw.ts';
import { drawing, drawUi, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  component,
  type Frame,
  fitted,
  group,
  heartRow,
  type LevelScene,
  picture,
  type Said,
  shadowless,
  story,
  type Told,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

/** A thing to give, and what the one on the left or on the right says to it. */
interface Gift<B extends string> {
  readonly what: Art | PropName;
  /** Written below it, where the picture doesn't say it. */
  readonly called?: string;
  /** The one who should get it; the player also hears this when it went to the other. */
  readonly tips: string;
  readonly left?: Said<B>;
  readonly right?: Said<B>;
}

interface GiveStory<G extends Items, B extends string, L extends string> extends Told<B, L> {
  readonly scene: G;
  readonly gifts: readonly Gift<NoInfer<B>>[];
  /** Above the heads of the two: their hearts, one for each thing that they should get. */
  readonly hearts: {
    readonly count: number;
    readonly left: readonly [x: number, y: number];
    readonly right: readonly [x: number, y: number];
  };
  /** Things that lie above all this: endings. */
  readonly endings: Items;
}

type GiveFrame = {
  readonly action: Item;
  readonly xue1: Item;
  readonly xue2: Item;
  readonly action1: Item;
  readonly action2: Item;
  readonly move: Item;
};

const HEART = 17;
const STEP = 40;

const row = (count: number, isFull: boolean) => heartRow(count, isFull, HEART, STEP, isFull);
const empty = (count: number, at: readonly [number, number]) =>
  group({ plate: picture(drawUi('pill', count * STEP + 24, 50)), ...row(count, false) }, { at });
const beats = component('NodeAnimation', { motion: 'beat', size: 12, seconds: 0.9 });
/** It says where to push, and isn't a button. */
const arrow = drawing(
  () =>
    path(
      'M6 40 L52 4 L52 26 L104 26 L104 54 L52 54 L52 76 Z',
      '#fffdf8',
      'stroke="#ff9f2e" stroke-width="7" stroke-linejoin="round"',
    ),
  () => ({ x: 0, y: 0, width: 110, height: 80 }),
);
const hint = (side: -1 | 1) =>
  picture(shadowless(arrow), {
    at: [side * 150, 80],
    size: 80,
    ...(side > 0 && { angle: 180 }),
    hidden: true,
    has: [beats],
  });

export function giveRoundsScene<
  const G extends Items,
  const E extends Items,
  const B extends string,
  const L extends string,
>({
  scene,
  endings,
  gifts,
  hearts,
  lines,
  data,
  ...rest
}: GiveStory<G, B, L> & { readonly endings: E }): LevelScene<G & E & GiveFrame & Frame<B>, L> {
  const spoken = gifts.flatMap(({ left, right }, i) => [
    ...(left ? [[`2_${i + 1}`, left] as const] : []),
    ...(right ? [[`3_${i + 1}`, right] as const] : []),
  ]);
  const tipRows = gifts.map(({ tips }, i) => ({
    id: `${i + 1}`,
    tips,
    errorTips: `您已游戏错误，第${i + 1}轮应该${tips}`,
  }));
  const whole = story({
    ...rest,
    lines: { ...lines, ...Object.fromEntries(spoken) } as Record<string, Said<B>>,
    data: { ...data, rows: tipRows },
    game: {
      ...scene,
      empty1: empty(hearts.count, hearts.left),
      empty2: empty(hearts.count, hearts.right),
      xue1: group(row(hearts.count, true), { at: hearts.left }),
      xue2: group(row(hearts.count, true), { at: hearts.right }),
      move: group(
        Object.fromEntries(
          gifts.map(({ what, called }, i) => [
            `gift${i + 1}`,
            picture(
              what,
              { size: fitted(what, 140), hidden: true },
              called
                ? { called: words(called, { letters: 34, color: '#ffffff', rim: '#4a3558' }, { at: [0, -92] }) }
                : {},
            ),
          ]),
        ),
      ),
      action1: hint(-1),
      action2: hint(1),
      action: area([2000, 1800]),
      ...endings,
    },
  });
  return withParts(whole);
}
