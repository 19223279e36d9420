// A figure is put together with dials, as somebody describes it.

import { drawUi, type Layer } from '../../../art/index.ts';
import type { Act } from '../../../art/people/recipe.ts';
import {
  type Actor,
  area,
  button,
  dataFor,
  type Frame,
  figure,
  group,
  type LevelScene,
  picture,
  type Said,
  story,
  type Told,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { DialTable } from './PartDialLevelBase.ts';

export { carried } from '../../../workshop/kit/index.ts';

/** A dial with its choices: each may be several things that are worn. */
export interface Dial {
  readonly name: string;
  readonly choices: readonly (readonly Layer[])[];
}

const STILL = { motion: 'still', mood: 'neutral' } as const satisfies Act;
/** The verdict of a visitor. */
const feels = (id: number): Readonly<Record<string, Act>> => ({
  [`at_${id}_right`]: { motion: 'happy', mood: 'joy' },
  [`at_${id}_wrong`]: { motion: 'angry', mood: 'angry' },
});
/** The figure feels the same as each of its visitors, and is still again for the next one. */
export const figureActs = (visitors: number) => ({
  animation: STILL,
  at_lose: STILL,
  ...Object.assign({}, ...Array.from({ length: visitors }, (_, i) => ({ ...feels(i + 1), [`at_${i + 1}`]: STILL }))),
});
const withFeelings = (who: Actor, id: number) =>
  ({ ...who, animations: { ...who.animations, ...feels(id), ...who.animations } }) as Actor;

/** Somebody who knows what the figure should look like. */
interface Visitor<B extends string> {
  readonly who: Actor;
  /** Of somebody small, so that what he says doesn't cover the figure. */
  readonly scale?: number;
  readonly speaks: B;
  readonly asks: string;
  /** His words about each dial. They stay on the slip. */
  readonly notes: readonly string[];
  /** The number of the choice for each dial: "2341". */
  readonly answer: string;
  readonly right: string;
  readonly wrong: string;
  readonly tips: string;
  /** The words about a mistake here, if not that. */
  readonly errorTips?: string;
}

interface Dialled<G extends Items, E extends Items, B extends string, L extends string> extends Told<B, L> {
  readonly dials: readonly Dial[];
  /** Covers of the shop from a line on: "start", "done" before the good end, "lose". */
  readonly pages?: { readonly [line: string]: Items };
  readonly visitors: readonly Visitor<NoInfer<B>>[];
  /** The figure wears what `worn` makes of the dials. */
  readonly scene: G;
  /** Above the dials: the endings, and what lies about. */
  readonly above: E;
}

/** The slots of all choices, hidden: "p2_3" is the third choice of the second dial. */
export const worn = (dials: readonly Dial[]): Record<string, Layer> =>
  Object.fromEntries(
    dials.flatMap(({ choices }, dial) =>
      choices.flatMap((layers, choice) =>
        layers.map((layer, i) => [
          `p${dial + 1}_${choice + 1}${i === 0 ? '' : `_${i + 1}`}`,
          { ...layer, hidden: true } as Layer,
        ]),
      ),
    ),
  );

const DIAL = { x: 184, y: [-484, -590], width: 346, height: 86 } as const;
const SLIP = { at: [-242, 40], size: [240, 350] } as const;
const VISITOR = { at: [250, -390], scale: 0.92 } as const;

const dialAt = ({ name }: Dial, i: number) =>
  group(
    {
      plate: picture(drawUi('pill', DIAL.width, DIAL.height)),
      name: words(name, { letters: 30, color: '#ffffff' }, { at: [-34, 2] }),
      [`number${i + 1}`]: words('0', { letters: 40, color: '#ffd75a' }, { at: [42, 2] }),
      ...Object.fromEntries(
        ([-1, 1] as const).map(side => [
          `${side < 0 ? 'less' : 'more'}${i + 1}`,
          picture(
            drawUi('knob', side < 0 ? 'back' : 'next', 'primary', 38),
            { at: [side * 130, 0] },
            { click: area([0, 0]) },
          ),
        ]),
      ),
    },
    { at: [(i % 2 === 0 ? -1 : 1) * DIAL.x, DIAL.y[Math.floor(i / 2)]!] },
  );

type DialFrame = Frame<string> & {
  readonly [N in
    | 'dials'
    | 'okBtn'
    | 'slip'
    | `less${number}`
    | `more${number}`
    | `number${number}`
    | `visitor${number}`]: Item;
};

export function partDialScene<
  const G extends Items,
  const E extends Items,
  const B extends string,
  const L extends string,
>({
  dials,
  visitors,
  scene,
  above,
  lines,
  ...rest
}: Dialled<G, E, B, L>): LevelScene<G & { readonly above: Item<E> } & DialFrame & Frame<B>, L> {
  const told = visitors.flatMap(({ speaks, asks, notes, right, wrong }, i): [string, Said<B>][] => [
    ...notes.map((note, k): [string, Said<B>] => [`${i + 1}_note${k + 1}`, [speaks, note]]),
    [`${i + 1}`, [speaks, asks]],
    [`${i + 1}_right`, [speaks, right]],
    [`${i + 1}_wrong`, [speaks, wrong]],
  ]);
  const rows = visitors.map(({ tips, errorTips, notes, answer }, i) => ({
    ...{ id: i + 1, tips, notes, answer },
    ...(errorTips && { errorTips }),
  }));
  const whole = story<Items, B, string>({
    ...rest,
    lines: { ...lines, ...Object.fromEntries(told) } as Record<string, Said<B>>,
    data: dataFor<DialTable>({ rows, choices: dials.map(({ choices }) => choices.length) }),
    game: {
      ...scene,
      ...Object.fromEntries(
        visitors.map(({ who, scale = VISITOR.scale }, i) => [
          `visitor${i + 1}`,
          figure(withFeelings(who, i + 1), { ...VISITOR, scale, hidden: i > 0 }),
        ]),
      ),
      slip: group(
        {
          paper: picture(drawUi('card', ...SLIP.size)),
          ...Object.fromEntries(
            dials.map(({ name }, i) => [
              `line${i}`,
              group(
                {
                  [`part${i + 1}`]: words(name, { letters: 22, color: '#a07bb8' }, { at: [0, 15] }),
                  [`note${i + 1}`]: words('', { letters: 28 }, { at: [0, -14], size: [SLIP.size[0] - 50, 34] }),
                },
                { at: [0, 104 - i * 66] },
              ),
            ]),
          ),
        },
        { at: SLIP.at, hidden: true },
      ),
      dials: group({
        ...Object.fromEntries(dials.map((dial, i) => [`dial${i + 1}`, dialAt(dial, i)])),
        okBtn: button('就这样', [200, 84], { at: [-242, -350] }, { letters: 36, parts: { click: area([0, 0]) } }),
      }),
      above: group(above),
    },
  });
  return withParts(whole);
}
