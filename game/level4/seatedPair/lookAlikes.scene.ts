// Two look alike, and one of them is an impostor: the things of a room find him out, pair after pair.

import type { PropName } from '../../../art/index.ts';
import type { Mood } from '../../../art/people/face.ts';
import type { MotionName } from '../../../art/people/motions.ts';
import type { Layer, Recipe } from '../../../art/people/recipe.ts';
import {
  type Actor,
  type Art,
  area,
  type Bubble,
  button,
  carried,
  type Frame,
  figure,
  fitted,
  group,
  type LevelScene,
  type Place,
  picture,
  portrait,
  type Said,
  type Story,
  story,
  type Thing,
  touched,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

/** What somebody does about a thing, how he looks, what he says, and which of his slots are seen meanwhile. */
type Answer = readonly [motion: MotionName, mood: Mood, says: string, ...shows: string[]];
export type Touch = 'tap' | 'double' | 'hold' | 'up' | 'down' | 'left' | 'right';
const VERBS = { tap: '点击', double: '双击', hold: '长按', up: '上滑', down: '下滑', left: '左滑', right: '右滑' };

/** A thing by its name, and the fail tip of one that should not have been used. */
type Named = readonly [what: Art | PropName, name: string, failTip?: string];

interface Test<B extends string> {
  readonly what: Named;
  /** Something in the room, which is not carried to them. The others lie in front. */
  readonly by?: Touch;
  readonly at?: Place;
  /** Comes to light with the room's `opener`. */
  readonly inside?: true;
  readonly says?: Said<B>;
  /** How the impostor takes it, and how the other one does. */
  readonly fake: Answer;
  readonly real: Answer;
  /** The impostor's last word. */
  readonly caught: string;
  /** This time the other one is one, too, and says so. */
  readonly also?: string;
}
interface Opener {
  readonly name: string;
  readonly by: Touch;
  readonly shut: Art | PropName;
  readonly open: Art | PropName;
  readonly at: Place;
}
interface LineUp<G extends Items, B extends string, L extends string> extends Omit<Story<G, B, L>, 'data'> {
  /** Pair after pair, and from the beginning again when there are more tests. */
  readonly fakes: readonly Actor[];
  readonly reals: readonly Actor[];
  /** What the impostors are. */
  readonly unmasked?: readonly Actor[];
  readonly voice: Bubble['voice'];
  /** What the first impostor asks when he is caught, and what whoever is caught for nothing says, always the same. */
  readonly known?: string;
  readonly denied?: string;
  readonly pick: string;
  readonly tests: readonly Test<NoInfer<B>>[];
  /** Something in the room that is opened first: tests may lie inside. */
  readonly opener?: Opener;
  /** Tells nobody apart, and counts as a mistake (line "trapped"). */
  readonly trap?: Named;
}

const FLOOR = -300;
const SCALE = 0.86;
const X = 190;
const ROW = 5;
const SIZE = 90;

/** What is tried lies in their hands meanwhile. */
const inHand = ({ what: [what], by }: Test<string>): Layer | undefined =>
  by || typeof what !== 'string'
    ? undefined
    : {
        icon: what.startsWith('icon:') ? what.slice('icon:'.length) : `draw:${what}`,
        at: 'handRight',
        size: 98,
        hidden: true,
      };
const acting = (who: Actor, tests: readonly Test<string>[], kind: 'fake' | 'real'): Actor => {
  const held = tests.map(inHand);
  const slots = held.flatMap((layer, i) => (layer ? [[`held${i + 1}`, layer]] : []));
  const acts = tests.map(({ [kind]: [motion, mood, , ...shows] }, i) => [
    `try${i + 1}`,
    { motion, mood, shows: held[i] ? [...shows, `held${i + 1}`] : shows },
  ]);
  return {
    ...who,
    slots: { ...(who as Recipe).slots, ...Object.fromEntries(slots) },
    animations: {
      ...who.animations,
      ...Object.fromEntries(acts),
      caught: { motion: 'no', mood: 'shocked' },
      wronged: { motion: 'cry', mood: 'cry' },
    },
  } as Actor;
};
const standing = (who: Actor): Thing<unknown, string, string> =>
  figure(who, { at: [0, FLOOR], scale: SCALE, hidden: true }) as unknown as Thing<unknown, string, string>;

export function lookAlikes<const G extends Items, const B extends string, const L extends string>({
  game,
  bubbles,
  lines,
  fakes,
  reals,
  unmasked,
  voice,
  known,
  denied,
  pick,
  tests,
  opener,
  trap,
  ...rest
}: LineUp<G, B, L>): LevelScene<G & Frame<B | 'left' | 'right'> & { readonly mainNode: Item }, L> {
  const cast = (kind: string, all: readonly Actor[]) =>
    all.map((who, i) => [`${kind}${i + 1}`, standing(who)] as const);
  const actors = {
    fakes: fakes.map(who => acting(who, tests, 'fake')),
    reals: reals.map(who => acting(who, tests, 'real')),
  };
  // What is still hidden comes last, so that it leaves no gap.
  const free = tests.filter(({ by }) => !by);
  const lying: readonly Named[] = [
    ...free.filter(({ inside }) => !inside).map(({ what }) => what),
    ...(trap ? [trap] : []),
    ...free.filter(({ inside }) => inside).map(({ what }) => what),
  ];
  const rows = Math.ceil(lying.length / ROW);
  const perRow = Math.ceil(lying.length / rows);
  const room = (what: Named): Place => {
    const place = lying.indexOf(what);
    const line = Math.floor(place / perRow);
    const inLine = line < rows - 1 ? perRow : lying.length - perRow * (rows - 1);
    const x = ((place % perRow) - (inLine - 1) / 2) * (700 / Math.max(perRow, 4));
    return { at: [x, rows === 1 ? -520 : -454 - 128 * line] };
  };
  const lies = (thing: Named, place: Place = {}) => {
    const [what, name] = thing;
    return carried(
      what,
      { ...room(thing), size: fitted(what, SIZE), reach: [SIZE + 14, SIZE + 8], ...place },
      { name: words(name, { letters: 27, color: '#ffffff', rim: '#4a3558' }, { at: [0, -SIZE / 2 - 14] }) },
    );
  };
  const things = tests.map(({ what, by, at, inside: hidden = false }, i) => [
    `test${i + 1}`,
    by ? touched(what[0], at) : lies(what, { ...at, hidden }),
  ]);
  const answers = tests.flatMap(({ says, fake, real, caught, also }, i) => [
    ...(says ? [[`${i + 1}`, says]] : []),
    [`${i + 1}_fake`, ['left', fake[2]]],
    [`${i + 1}_real`, ['left', real[2]]],
    [`${i + 1}_caught`, ['left', caught]],
    ...(also ? [[`${i + 1}_also`, ['left', also]]] : []),
  ]);
  const choice = () => button(pick, [170, 84], { at: [0, -350], hidden: true }, { parts: { click: area([0, 0]) } });
  const heads = (unmasked ?? fakes) as readonly Actor[];
  const tipOf = ({ what: [, name], by, inside }: Test<B>) =>
    `${inside && opener ? `${VERBS[opener.by]}${opener.name}，` : ''}${by ? `${VERBS[by]}${name}` : `拖动${name}给两人`}`;
  const scene = story({
    ...rest,
    ...(rest.view && {
      view: {
        ...rest.view,
        of: {
          ...game,
          one: figure(fakes[0]!, { at: [-X, FLOOR], scale: SCALE }),
          two: figure(reals[0]!, { at: [X, FLOOR], scale: SCALE }),
        },
      },
    }),
    bubbles: {
      ...bubbles,
      left: { at: [-X + 20, 152], voice },
      right: { at: [X - 20, 152], tail: 'right', voice },
    },
    lines: {
      ...lines,
      ...Object.fromEntries(answers),
      ...(known && { known: ['left', known] }),
      ...(denied && { denied: ['left', denied] }),
    } as unknown as Record<string, Said<B>>,
    data: {
      looks: fakes.length,
      trapTip: trap && (trap[2] ?? `您的操作已失误，不能把${trap[1]}给两人`),
      pick,
      by: Object.fromEntries(tests.flatMap(({ by }, i) => (by ? [[i + 1, by]] : []))),
      inside: tests.flatMap(({ inside }, i) => (inside ? [i + 1] : [])),
      opener: opener?.by,
      rows: tests.map((test, i) => ({
        id: i + 1,
        tips: tipOf(test),
        errorTips: `您的操作已失误，${tipOf(test)}，再看是谁装的`,
      })),
    },
    game: {
      ...game,
      ...(opener && {
        cupboard: group({
          opened: picture(opener.open, { ...opener.at, hidden: true }),
          opener: touched(opener.shut, opener.at),
        }),
      }),
      mainNode: area([2 * X + 230, 420], { at: [0, -110] }),
      pairs: group(
        Object.fromEntries([
          ...cast('real', actors.reals),
          ...cast('fake', actors.fakes),
          ...cast('unmasked', unmasked ?? []),
        ]) as Items,
      ),
      things: group({
        ...Object.fromEntries(things),
        ...(trap && { trap: lies(trap) }),
        choose1: choice(),
        choose2: choice(),
      } as Items),
      marks: group(
        Object.fromEntries(
          tests.map((_, i) => [
            `mark${i + 1}`,
            picture(portrait(heads[i % heads.length]!), {
              at: [(i - (tests.length - 1) / 2) * 50, 0],
              size: 47,
              hidden: true,
            }),
          ]),
        ) as Items,
        { at: [0, 385] },
      ),
    },
  });
  return withParts(scene);
}
