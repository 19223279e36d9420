// A road down which things and signs come, and somebody who catches them.

import { drawUi, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  type Frame,
  group,
  type LevelScene,
  picture,
  pictures,
  type Step,
  type Story,
  story,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { PropRecord } from './FallingPropsLevelBase.ts';

/** Things in a row, "+" good and "-" bad, each worth so much; or a sign. */
type Coming = readonly [things: string, value: number] | Omit<PropRecord, 'type' | 'delayTime'>;

interface FallingPropsStory<
  R extends Item<unknown, string, string>,
  G extends Items,
  E extends Items,
  End extends Items,
  B extends string,
  L extends string,
> extends Story<G, B, L> {
  /** Who runs, standing on its (0, 0). */
  readonly role: R;
  /** What the value is called. */
  readonly counts: string;
  readonly good: readonly (Art | PropName)[];
  readonly bad: readonly (Art | PropName)[];
  readonly run: readonly Coming[];
  /** What comes in place of the plates of some signs, by name. */
  readonly events: E;
  readonly steps: readonly Step<NoInfer<B>>[];
  readonly failTips: string;
  /** What the end shows. */
  readonly end: End;
}
type FallingPropsFrame<R, E, End, B extends string> = Frame<B> & {
  readonly s2: Item<{ readonly falls: Item<E>; readonly nv_box: Item<{ readonly nv: R }> }>;
  readonly s3: Item<End>;
};

const FALLING = 120;
const BETWEEN_THINGS = 1.15;
const AROUND_SIGNS = 1.7;
const FOOT = -600;

const recordsOf = (run: readonly Coming[]): PropRecord[] =>
  run.flatMap((coming): PropRecord[] => {
    if (!Array.isArray(coming)) return [{ ...(coming as PropRecord), type: 'sign', delayTime: AROUND_SIGNS }];
    const [things, value] = coming as readonly [string, number];
    return [...things].map((thing, i) => ({
      type: thing === '+' ? 'good' : 'bad',
      value: thing === '+' ? value : -value,
      delayTime: i === 0 ? AROUND_SIGNS : BETWEEN_THINGS,
    }));
  });

const kinds = (name: 'good' | 'bad', things: readonly (Art | PropName)[]) =>
  pictures(Object.fromEntries(things.map((what, i) => [`${name}${i + 1}`, what])), FALLING);

const plate = (side: 'left' | 'right', x: number) =>
  picture(
    drawUi('button', side === 'left' ? 'secondary' : 'plum', 300, 130),
    { at: [x, 0] },
    {
      [`${side}_value`]: words('', { letters: 56, color: '#ffffff', rim: '#4a3558' }, { at: [0, 6], size: [270, 84] }),
    },
  );

export function fallingPropsScene<
  const R extends Item<unknown, string, string>,
  const G extends Items,
  const E extends Items,
  const End extends Items,
  const B extends string,
  const L extends string,
>({
  role,
  counts,
  good,
  bad,
  run,
  events,
  failTips,
  end,
  game,
  data,
  sounds,
  ...rest
}: FallingPropsStory<R, G, E, End, B, L>): LevelScene<G & FallingPropsFrame<R, E, End, B>, L> {
  const scene = story({
    ...rest,
    sounds: {
      bgm: { music: 'party' },
      good: { sound: 'pick' },
      right_select: { sound: 'pick' },
      wrong_select: { sound: 'boing' },
      ...sounds,
    },
    data: { ...data, props: recordsOf(run), failTips },
    game: {
      s2: group({
        ...game,
        good: kinds('good', good),
        bad: kinds('bad', bad),
        daoju: group({ left_side: plate('left', -165), right_side: plate('right', 165) }, { hidden: true }),
        falls: group(events),
        nv_box: area(
          [330, 640],
          { at: [0, FOOT], anchor: [0.5, 0.1] },
          {
            nv: role,
            nv_boom_box: area([120, 170], { at: [0, 640] }),
            float: group(
              { xuanxiang: words('', { letters: 60, rim: '#ffffff', rimWidth: 12 }, { hidden: true }) },
              { at: [0, 590] },
            ),
          },
        ),
        weight: picture(
          drawUi('pill', 300, 60),
          { at: [0, 395] },
          {
            counts: words(counts, { letters: 30, color: '#ffe08a' }, { at: [-75, 2], size: [120, 44] }),
            tizhong_value: words('0', { letters: 34, color: '#ffffff' }, { at: [55, 2], size: [150, 44] }),
          },
        ),
      }),
      s3: group(end, { hidden: true }),
    },
  });
  return withParts(scene);
}
