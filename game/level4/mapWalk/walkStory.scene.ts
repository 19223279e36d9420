// Somebody walks through rooms and takes one thing of several in each. A thing tells its
// name, its picture, what is said, and what is seen of it at once, or only when she is done.

import type { Act, AnimalBody, Layer, PropName, Recipe } from '../../../art/index.ts';
import {
  type Art,
  area,
  type Bubble,
  dataFor,
  figure,
  type LevelScene,
  type Said,
  type Speech,
  type Story,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { type Look, type Person, wardrobe } from '../swipeWall/gifts.scene.ts';
import type { Effect, WalkTable } from './MapWalkLevelBase.ts';
import { bathtub, mapWalkScene, type WalkStep } from './mapWalk.scene.ts';

type Build = NonNullable<Layer['build']>;
type Layers = Layer | readonly Layer[];
type Thing = readonly [
  name: string,
  what: Art | PropName,
  says: Speech,
  shows?: Layers,
  /** Slots, or names of earlier things. */
  hides?: readonly string[],
  how?: How,
];
interface Dress {
  readonly shows?: Layers;
  readonly hides?: readonly string[];
}
interface How {
  /** She does it first: something with her hands full, something outdoors, or she has a bath. */
  readonly does?:
    | 'outdoors'
    | 'bath'
    | readonly [motion: NonNullable<Act['motion']>, mood: NonNullable<Act['mood']>, holds?: Layer];
  /** She gains or loses weight, and all her clothes with her. */
  readonly becomes?: Build;
  readonly seconds?: number;
  /** It is not there before these two things of the shelf are pushed together. */
  readonly madeOf?: readonly [half: string, other: string];
}
/** The effect of several things together. */
interface Outcome extends Dress, How {
  /** She took all of these. */
  readonly of: readonly string[];
}
interface RoomStep {
  readonly asks: string;
  /** Her words when she has got the right things, or others. */
  readonly ends: string;
  /** Said when something is missing. */
  readonly missed?: string;
  /** Places of the room where she must be taken. */
  readonly places?: readonly string[];
  /** She takes one of each list. The first is right. */
  readonly choices: readonly (readonly Thing[])[];
  /** Lists of which she needs nothing. */
  readonly also?: readonly (readonly Thing[])[];
  /** What takes her some time is only seen when she is done, one list after the other. What she just puts on is seen at once. */
  readonly later?: true;
  /** Before that she has a bath in any case. */
  readonly bath?: Dress;
  /** For each of the lists: what comes of things that go together, instead of what comes of one. */
  readonly together?: readonly (readonly Outcome[])[];
  /** She does not go on to another room afterwards. */
  readonly stays?: true;
  /** Her face fills the picture. */
  readonly near?: true;
}

interface WalkStory<G extends Items, P extends Items, B extends string>
  extends Omit<Story<G, B, string>, 'game' | 'bubbles'> {
  readonly who: Person | Recipe<string, string, AnimalBody>;
  /** The weight that she begins with, where she loses some. */
  readonly weighs?: Build;
  readonly size?: number;
  readonly at?: readonly [x: number, y: number];
  /** The name of the one who gets the things, as the tips say it. */
  readonly her?: string;
  readonly steps: readonly RoomStep[];
  readonly rooms: readonly Items[];
  /** The tip for what sets her off. Without one she goes by herself. */
  readonly opening?: string;
  /** Things that set her off, if it is not a tap on her. */
  readonly props?: P;
  /** Pictures for the endings ("page_won", "page_lost"), where she is seen too, and "along": who goes with her. */
  readonly game?: G;
  readonly bubbles: { readonly [bubble in B]: Bubble } & { readonly talk: Bubble };
}
type WalkFrame<P> = {
  readonly map: Item<{ readonly moveRole: Item<{ readonly nv: Item; readonly box: Item }> }>;
  readonly scene: Item<P>;
  readonly itemList: Item<{ readonly clickItem: Item } & { readonly [item in `${number}`]: Item }>;
};
/** Said after the first thing she gets. */
const SWAP = '不合适就拿别的来换';
/** How high a face is above the feet. */
const FACE = { girl: 285, woman: 400 } as const;

const many = <T>(one: T | readonly T[] = []): readonly T[] => (Array.isArray(one) ? one : [one as T]);
const isCut = (layer: Layer) => 'body' in layer || 'wear' in layer || 'shoes' in layer;
const cutFor = (layer: Layer, build: Build): Layer =>
  'body' in layer ? { ...layer, body: build } : { ...layer, build };

/** Things are numbered by their step, their list and their place in it: 213 is the third of the first list of step 2. */
export function walkStoryScene<
  const B extends string,
  const G extends Items = Record<never, never>,
  const P extends Items = { readonly click1: Item },
>({
  who: guest,
  weighs,
  size = 1,
  at = [-60, -330],
  steps,
  rooms,
  view,
  data,
  lines,
  opening,
  props = (opening ? { click1: area([260, 520], { at: [at[0], at[1] + 260] }) } : {}) as P,
  game,
  ...rest
}: WalkStory<G, P, B>): LevelScene<G & WalkFrame<P>> {
  const clothes = wardrobe();
  const acts: Record<string, Act> = {};
  const outcomes = steps.map(({ choices, together = [] }): readonly How[] => [
    ...together.flat(),
    ...choices.flat().flatMap(([, , , , , how]) => how ?? []),
  ]);
  const builds = [...new Set(outcomes.flat().flatMap(({ becomes = [] }) => becomes))];
  const lastHeavy = outcomes.findLastIndex(all => all.some(({ becomes }) => becomes));
  const who = { ...guest, slots: { ...(weighs && { ti: { body: weighs } }), ...guest.slots } } as Person;

  // ---- what she wears, and what comes of it ------------------------------------------------------

  /** Until she has lost weight, she wears it wide. */
  const wide = (step: number, shows?: Layers): readonly Layer[] =>
    many(shows).map(layer => (weighs && step <= lastHeavy && isCut(layer) ? cutFor(layer, weighs) : layer));
  const wears: Record<number, Look> = {};
  const effects: Record<number, Effect[][]> = {};
  const rows = steps.map(({ asks, ends, places = [], choices, also = [], together = [], later, bath }, i): WalkStep => {
    const lists = [...choices, ...also].map((list, k) =>
      list.map((thing, n) => [100 * (i + 1) + 10 * (k + 1) + n + 1, thing] as const),
    );
    const ids = new Map(lists.flat().map(([id, [name]]) => [name, id]));
    const idOf = (name: string) => {
      const id = ids.get(name);
      if (!id) throw new Error(`step ${i + 1} of level ${rest.id} has no "${name}"`);
      return id;
    };
    const effectOf = (
      own: string,
      { of, does, shows, hides = [], becomes, seconds }: Omit<Outcome, 'of'> & { readonly of?: readonly string[] },
    ): Effect => {
      const exercise = typeof does === 'object' ? does : undefined;
      if (exercise) {
        const [motion, mood, holds] = exercise;
        acts[own] = { motion, mood, shows: holds ? clothes.worn(`${own}h`, own, holds, []).shows : [] };
      }
      return {
        ...clothes.worn(own, of?.length === 1 ? of[0]! : own, wide(i, shows), hides),
        used: (of ?? []).map(idOf),
        ...(does && { does: exercise ? own : (does as string) }),
        ...(becomes && { turns: { becomes } as never }),
        ...(seconds !== undefined && { seconds }),
      };
    };
    const waits = ({ does, becomes, seconds }: How = {}) => later && (does ?? becomes ?? seconds) !== undefined;
    for (const [id, [name, , , shows, hides = [], how]] of lists.flat())
      wears[id] = waits(how) ? { shows: [], hides: [] } : clothes.worn(`w${id}`, name, wide(i, shows), hides);
    const after = lists.map((list, k) => [
      ...(together[k] ?? []).map((outcome, n) => effectOf(`t${i + 1}_${k + 1}_${n + 1}`, outcome)),
      ...list.flatMap(([id, [name, , , shows, hides, how]]) =>
        waits(how)
          ? [effectOf(`w${id}`, { of: [name], ...(shows && { shows }), ...(hides && { hides }), ...how })]
          : [],
      ),
    ]);
    effects[i + 1] = [...(bath ? [[effectOf(`bath${i + 1}`, { ...bath, does: 'bath' })]] : []), ...after];
    return {
      intro: ['talk', asks] as Said,
      end: ['talk', ends] as Said,
      items: Object.fromEntries(lists.flat().map(([id, [name, what, says]]) => [id, [name, what, says] as const])),
      right: [...places, ...lists.slice(0, choices.length).map(([first]) => first![0])],
      made: Object.fromEntries(
        lists.flat().flatMap(([id, [, , , , , how]]) => {
          const [half, other] = how?.madeOf ?? [];
          return half && other ? [[id, [idOf(half), idOf(other)] as const]] : [];
        }),
      ),
      either: lists.map(list => list.map(([id]) => id)),
    };
  });

  // ---- the same for every weight -----------------------------------------------------------------

  const dressed = clothes.dress(who);
  const cuts = Object.entries(dressed.slots).filter(
    ([slot, layer]) => weighs && isCut(layer) && (slot in who.slots || fitsWide(layer, weighs)),
  );
  const cutOf = (slot: string, build: Build) => (build === weighs ? slot : `${slot}_${build}`);
  const slots = {
    ...dressed.slots,
    ...Object.fromEntries(cuts.map(([slot, layer]) => [slot, cutFor(layer, weighs!)])),
    ...Object.fromEntries(
      builds.flatMap(build =>
        cuts.map(([slot, layer]) => [cutOf(slot, build), { ...cutFor(layer, build), hidden: true }]),
      ),
    ),
  };
  const isWide = new Set(cuts.map(([slot]) => slot));
  const inEveryCut = <L extends Look>(look: L): L => ({
    ...look,
    hides: look.hides.flatMap(slot => (isWide.has(slot) ? [slot, ...builds.map(build => cutOf(slot, build))] : [slot])),
  });
  const turnsInto = (build: Build) =>
    Object.fromEntries(
      cuts.flatMap(([slot]) =>
        [weighs!, ...builds].filter(from => from !== build).map(from => [cutOf(slot, from), cutOf(slot, build)]),
      ),
    );
  const played = (effect: Effect): Effect => {
    const becomes = (effect.turns as { readonly becomes?: Build } | undefined)?.becomes;
    return { ...inEveryCut(effect as Effect & Look), ...(becomes && { turns: turnsInto(becomes) }) };
  };
  const her = { ...dressed, slots, animations: { ...dressed.animations, ...acts } } as Person;

  // ---- the scene ---------------------------------------------------------------------------------

  const numbers = (is: (step: RoomStep) => true | undefined) => steps.flatMap((step, i) => (is(step) ? [i + 1] : []));
  const hasBath = steps.some(({ bath }) => bath) || outcomes.flat().some(({ does }) => does === 'bath');
  const offset = opening ? 1 : 0;
  const missed = steps.flatMap(({ missed }, i) => (missed ? [[`${i + 1 + offset}0001`, ['talk', missed]]] : []));
  const scene = mapWalkScene({
    component: 'MapWalkLevelBase',
    ...rest,
    opening,
    offset,
    lines: { swap: ['talk', SWAP], ...lines, ...Object.fromEntries(missed) },
    rooms,
    view: {
      ...view,
      of: { ...rooms[0], ...(game && 'along' in game && { along: game.along }), who: figure(her, { at, scale: size }) },
    }, // the other rooms are far away
    steps: rows,
    roleAt: at,
    role: {
      box: area([400, 620], { at: [0, 280] }),
      nv: figure(her, { scale: size }),
      ...(hasBath && { xizao: bathtub() }),
    },
    props,
    data: dataFor<WalkTable>(
      {
        offset,
        faceAt: size * (guest.body.kind === 'girl' ? FACE.girl : FACE.woman),
        wears: Object.fromEntries(Object.entries(wears).map(([id, look]) => [id, inEveryCut(look)])),
        effects: Object.fromEntries(
          Object.entries(effects).map(([step, lists]) => [step, lists.map(list => list.map(played))]),
        ),
        stays: numbers(({ stays }) => stays),
        near: numbers(({ near }) => near),
      },
      data,
    ),
    game: game ?? {},
  } as never) as LevelScene<Items>;
  return withParts(scene) as unknown as LevelScene<G & WalkFrame<P>>;
}

const fitsWide = (layer: Layer, build: Build) => ('body' in layer ? layer.body : layer.build) === build;
