// Two who look alike: a thing is tried on both, and what they make of it tells who is who.

import { rect } from '../../../art/draw.ts';
import { type Act, drawing, type Layer, type PropName, person, type RoleName } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  area,
  button,
  carried,
  cover,
  type Deed,
  dataFor,
  type Frame,
  figure,
  fitted,
  group,
  type LevelScene,
  type Props,
  picture,
  type Said,
  sights,
  story,
  type Thing,
  type Told,
  tipRow,
  touched,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { inTurn, toDo, toGive } from '../../stagecraft/tipWords.ts';
import type { PairTable } from './PairTestLevelBase.ts';

interface Pair<B extends string> extends Pick<Deed, 'by' | 'behind'> {
  readonly id: number;
  /** The words when they come. */
  readonly asks: Said<B>;
  /** The thing that is carried to the two, or used `by` hand, to find out. */
  readonly test: readonly [what: Art | PropName, name: string];
  /** The deed that brings it to light, for the tip: 上滑布帘. */
  readonly opens?: string;
  /** Where it lies, if not among the other things. */
  readonly at?: readonly [x: number, y: number];
  /** Both look like this. Who is looked for does "is" as soon as the thing is tried, the other one "isnt". */
  readonly who: Actor<'is' | 'isnt' | 'animation', string>;
  /** He does it once, and stands there again as if nothing had happened. */
  readonly briefly?: true;
  readonly is: string;
  readonly isnt: string;
  /** The thing puts out the light. */
  readonly dark?: true;
  /** For the tip: 鞠躬的. */
  readonly looks: string;
  readonly found: Said<B>;
}
interface PairStory<G extends Items, B extends string, L extends string> extends Told<B, L>, Props {
  /** The place, and who stands behind the pairs. */
  readonly game: G;
  readonly pairs: readonly Pair<NoInfer<B>>[];
  /** On both buttons. */
  readonly pick: string;
  /** Those who were picked stand on it, at LEDGE. */
  readonly ledge?: Item;
  /** Lines of those who were picked rightly: each says one. */
  readonly right?: readonly string[];
  /** Lines of those who were picked by mistake: each says one. */
  readonly wrong: readonly string[];
}

interface Reaction {
  readonly motion: NonNullable<Act['motion']>;
  readonly mood: NonNullable<Act['mood']>;
  /** The thing in his hand then. */
  readonly has?: Layer;
}
/** One of two who look alike, with what he makes of the thing if he is the one who is looked for, and if he isn't. */
export function twin(
  who: RoleName,
  is: Reaction,
  isnt: Reaction,
  looks: Pick<NonNullable<Parameters<typeof person>[1]>, 'wears' | 'color'> = {},
) {
  const reactions = { is, isnt };
  const slots = Object.fromEntries(
    Object.entries(reactions).flatMap(([name, { has }]) => (has ? [[name, { ...has, hidden: true }]] : [])),
  ) as { readonly [Name in keyof typeof reactions]: Layer };
  const act = (name: keyof typeof reactions) => ({
    motion: reactions[name].motion,
    mood: reactions[name].mood,
    shows: slots[name] ? [name] : [],
  });
  return person(who, { ...looks, slots, acts: { is: act('is'), isnt: act('isnt') } });
}

const FLOOR = -395;
const SIDE = 215;
const BUTTONS = -455;
const THINGS = { y: -565, gap: 102, size: 92 } as const;
/** How far below a thing its name stands, and how large it is written. */
const [NAME_BELOW, LETTERS] = [66, 24];
/** Those who were picked stand up there. */
export const LEDGE = { y: 262, gap: 66, scale: 0.2 } as const;
const swing = drawing(
  () =>
    rect(14, 0, 6, 200, '#e8d5b0') +
    rect(460, 0, 6, 200, '#e8d5b0') +
    rect(0, 196, 480, 16, '#8a5a3c', 6) +
    rect(0, 196, 480, 8, '#b47b52', 4),
  () => ({ x: 0, y: 0, width: 480, height: 212 }),
);

export function pairTestScene<const G extends Items, const B extends string, const L extends string>({
  game,
  pairs,
  pick,
  ledge = picture(swing, { at: [0, LEDGE.y + 94] }),
  right = [],
  wrong,
  bubbles,
  lines,
  data,
  things,
  openers,
  ...rest
}: PairStory<G, B, L>): LevelScene<G & Frame<B> & { readonly both: Item }, L> {
  const everybody = (side: 'left' | 'right') => pairs.map(({ id }) => `${side}${id}`);
  const along = (id: number, gap: number) => (id - (pairs.length + 1) / 2) * gap;
  const stand = (side: 'left' | 'right', { id, who }: Pair<B>) =>
    [`${side}${id}`, figure(who, { at: [side === 'left' ? -SIDE : SIDE, FLOOR], scale: 0.86 })] as const;
  const coupleOf = (pair: Pair<B>) => Object.fromEntries([stand('left', pair), stand('right', pair)]) as Items;
  const couples = pairs.map(pair => {
    const night = pair.dark && { [`after_${pair.id}`]: cover({ opacity: 130, hidden: true }) };
    return [`pair${pair.id}`, group({ ...night, ...coupleOf(pair) }, { hidden: true })];
  });
  const picked = pairs.map(({ id, who }) => [
    `picked${id}`,
    figure(who, { at: [along(id, LEDGE.gap), LEDGE.y], scale: LEDGE.scale, hidden: true }),
  ]);
  const tests = pairs.map(({ id, test: [what, name], by, behind, at }) => {
    const [width, height] = fitted(what, THINGS.size);
    const larger = Math.max(1, 70 / width); // for a thumb
    const place = {
      at: at ?? ([along(id, THINGS.gap), THINGS.y] as const),
      size: [width * larger, height * larger] as const,
      hidden: behind !== undefined,
    };
    const label = {
      name: words(name, { letters: LETTERS, color: '#ffffff', rim: '#4a3558' }, { at: [0, -NAME_BELOW] }),
    };
    const reach = [width * larger, 2 * NAME_BELOW + LETTERS] as const; // it is taken by its name as well
    return by
      ? [`old_${id}`, withName(touched(what, place), label)]
      : [`thing_${id}`, carried(what, { ...place, reach }, label)];
  });
  const choice = (side: 'left' | 'right') =>
    button(
      pick,
      [190, 84],
      { at: [side === 'left' ? -SIDE : SIDE, BUTTONS], hidden: true },
      { parts: { click: area([0, 0]) } },
    );
  const said = pairs.flatMap(({ id, asks, is, isnt, found }) => [
    [`asks_${id}`, asks],
    [`is_${id}`, ['left_talk', is]],
    [`isnt_${id}`, ['right_talk', isnt]],
    [`found_${id}`, found],
  ]);
  const replies = Object.entries({ right, wrong }).flatMap(([name, texts]) =>
    texts.map((text, i) => [i === 0 ? name : `${name}_${i + 1}`, ['left_talk', text]]),
  );
  const seen = sights([], { things, openers });
  const whole = story({
    component: 'PairTestLevelBase',
    ...rest,
    things,
    openers,
    ...(rest.view && { view: { ...rest.view, of: { ...game, ...coupleOf(pairs[0]!) } } }), // for the list
    bubbles: {
      ...bubbles,
      left_talk: { at: [-SIDE, 75], who: everybody('left') },
      right_talk: { at: [SIDE, 75], who: everybody('right'), tail: 'right' },
    } as unknown as Told<B, L>['bubbles'],
    lines: { ...lines, ...Object.fromEntries([...said, ...replies]) } as Record<string, Said<B>>,
    data: dataFor<PairTable>({ pairs: pairs.map(({ id, briefly }) => ({ id, briefly })) }, data),
    steps: pairs.map(({ id, test: [, name], by, behind, opens, looks }) => ({
      ...tipRow(id, inTurn(opens ?? '', by ? toDo(by, name) : toGive(name, '两人'), `${pick[0]}${looks}`)),
      ...(by ? { by } : { takes: `thing_${id}`, onto: 'both' }),
      ...(behind !== undefined && { behind }),
    })),
    game: {
      ...game,
      ledge,
      ...Object.fromEntries(picked),
      ...seen.behind,
      pairs: group(Object.fromEntries(couples) as Items),
      both: area([700, 420], { at: [0, -190] }),
      ...seen.front,
      ...Object.fromEntries(tests),
      ...seen.carried,
      pick_left: choice('left'),
      pick_right: choice('right'),
    },
  });
  return withParts(whole);
}
const withName = (thing: Thing, name: Items): Thing => ({ ...thing, parts: { ...(thing.parts as Items), ...name } });
