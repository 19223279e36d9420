// Things and signs come down a road, and somebody catches the good ones and stands on the right side of a sign.

import { drawUi, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  dataFor,
  type Frame,
  fitted,
  group,
  type LevelScene,
  legend,
  picture,
  pictures,
  SHOWS_COUNT,
  type Step,
  type Story,
  story,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { FallingTable, PropRecord } from './FallingPropsLevelBase.ts';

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
  /** The runner, standing on its (0, 0). */
  readonly role: R;
  /** How high it catches things, where it is smaller than people are. */
  readonly tall?: number;
  /** Things come from the right, and the role moves up and down. */
  readonly sideways?: true;
  /** The name of the value. */
  readonly counts: string;
  readonly good: readonly (Art | PropName)[];
  readonly bad: readonly (Art | PropName)[];
  /** The rule that is told before it begins: how much is enough, or whether one may be missed. */
  readonly rule: string;
  readonly run: readonly Coming[];
  /** Seconds from one thing to the next. */
  readonly pace?: number;
  /** Things that come in place of the plates of some signs, by name. */
  readonly events: E;
  readonly steps: readonly Step<NoInfer<B>>[];
  readonly failTips: string;
  /** The scene at the end. */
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
/** Where the role is, where it catches things, and where it says what they gave. */
const DOWN = {
  box: [330, 640],
  place: { at: [0, FOOT], anchor: [0.5, 0.1] },
  mouth: [120, 170],
  catches: [0, 640],
  says: [0, 590],
} as const;
const SIDEWAYS = {
  box: [330, 330],
  place: { at: [-200, -140] },
  mouth: [150, 150],
  catches: [110, 0],
  says: [0, 190],
} as const;

const recordsOf = (run: readonly Coming[], pace: number): PropRecord[] =>
  run.flatMap((coming): PropRecord[] => {
    if (!Array.isArray(coming)) return [{ ...(coming as PropRecord), type: 'sign', delayTime: AROUND_SIGNS }];
    const [things, value] = coming as readonly [string, number];
    return [...things].map((thing, i) => ({
      type: thing === '+' ? 'good' : 'bad',
      value: thing === '+' ? value : -value,
      delayTime: i === 0 ? AROUND_SIGNS : pace,
    }));
  });

const kinds = (name: 'good' | 'bad', things: readonly (Art | PropName)[]) =>
  pictures(Object.fromEntries(things.map((what, i) => [`${name}${i + 1}`, what])), FALLING);

/** A runner who takes neither of the two passes between them. */
const plate = (side: 'left' | 'right', at: readonly [x: number, y: number]) =>
  picture(
    drawUi('button', side === 'left' ? 'secondary' : 'plum', 260, 130),
    { at },
    {
      [`${side}_value`]: words('', { letters: 84, color: '#ffffff', rim: '#4a3558' }, { at: [0, 6], size: [236, 104] }),
    },
  );

/** A sign with two things on it, each with its name: for `events`. */
const offer = ([title, icon]: Offer, x: number, parts: Items = {}) =>
  picture(
    drawUi('card', 250, 250),
    { at: [x, 40] },
    {
      icon: picture(icon, { at: [0, 28], size: fitted(icon, 140) }),
      title: words(title, { letters: 54 }, { at: [0, -80], size: [230, 72] }), // read while it is still far away
      ...parts,
    },
  );
type Offer = readonly [title: string, icon: Art | PropName];
export const offers = <const P extends Items = Record<never, never>>(left: Offer, right: Offer, above: P = {} as P) =>
  group({ left_side: offer(left, -170), right_side: offer(right, 170), ...above }, { hidden: true });

export function fallingPropsScene<
  const R extends Item<unknown, string, string>,
  const G extends Items,
  const E extends Items,
  const End extends Items,
  const B extends string,
  const L extends string,
>({
  role,
  tall,
  sideways,
  counts,
  good,
  bad,
  rule,
  run,
  pace = BETWEEN_THINGS,
  events,
  failTips,
  end,
  game,
  data,
  sounds,
  ...rest
}: FallingPropsStory<R, G, E, End, B, L>): LevelScene<G & FallingPropsFrame<R, E, End, B>, L> {
  const { box, place, mouth, ...own } = sideways ? SIDEWAYS : DOWN;
  const { catches, says } = tall ? ({ catches: [0, tall], says: [0, tall - 50] } as const) : own;
  const scene = story({
    ...rest,
    sounds: {
      bgm: { music: 'party' },
      good: { sound: 'pick' },
      right_select: { sound: 'pick' },
      wrong_select: { sound: 'boing' },
      ...sounds,
    },
    data: dataFor<FallingTable>({ props: recordsOf(run, pace), failTips }, data),
    game: {
      s2: group({
        ...game,
        good: kinds('good', good),
        bad: kinds('bad', bad),
        daoju: group(
          {
            left_side: plate('left', sideways ? [0, 335] : [-180, 0]),
            right_side: plate('right', sideways ? [0, -320] : [180, 0]),
          },
          { hidden: true },
        ),
        weight: picture(
          drawUi('pill', 300, 60),
          { at: [0, 395] },
          {
            counts: words(
              counts,
              { letters: 30, color: '#ffe08a' },
              { at: [-75, 2], size: [120, 44], has: SHOWS_COUNT },
            ),
            tizhong_value: words('0', { letters: 34, color: '#ffffff' }, { at: [55, 2], size: [150, 44] }),
          },
        ),
        falls: group(events),
        nv_box: area(box, place, {
          nv: role,
          nv_boom_box: area(mouth, { at: catches }),
          float: group(
            { xuanxiang: words('', { letters: 60, rim: '#ffffff', rimWidth: 12 }, { hidden: true }) },
            { at: says },
          ),
        }),
        legend: group({ told: legend(good, bad, rule, 350) }, { hidden: true }),
      }),
      s3: group(end, { hidden: true }),
    },
  });
  return withParts(scene);
}
