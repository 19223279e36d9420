// Panels fly down with two things each, and somebody is dressed by what the player steps in front of. A step tells
// everything in one place: what is wanted, and for each thing its name, its picture, what is said to it and what is seen
// from then on.

import { byItself, type Layer, type PropName } from '../../../art/index.ts';
import type { Build } from '../../../art/people/body.ts';
import type { Recipe } from '../../../art/people/recipe.ts';
import {
  type Art,
  dataFor,
  type FieldsOf,
  fullLength,
  type LevelScene,
  portrait,
  type Said,
  type Thing,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import type { Looks, MakeoverRules, MakeoverTable, SwipeWallLevelBase } from '../../stagecraft/SwipeWallLevelBase.ts';
import { type FlyingPanelFrame, type FlyingPanelStory, flyingPanelScene, type PanelStep } from './flyingPanel.scene.ts';

/**
 * A thing on a panel. Instead of a picture, "alone" shows what will be worn, "head" and
 * "whole" show it on somebody. What it hides are slots, or things that earlier panels brought.
 * Where nothing is said to it, that is "".
 */
type Offer<B extends string> = readonly [
  name: string,
  icon: Art | PropName | 'alone' | 'head' | 'whole',
  says: string | Said<B>,
  shows?: Layer | readonly Layer[],
  hides?: readonly string[],
];

interface DressUpStep<B extends string> extends Omit<PanelStep, 'left' | 'right' | 'third'> {
  /** Stays on the screen until somebody has chosen. */
  readonly asks: string | Said<B>;
  /** Said when that is over, before the next panel comes. */
  readonly next?: readonly Said<B>[];
  /** Things that go, whatever is taken. */
  readonly hides?: readonly string[];
  readonly left: Offer<B>;
  readonly right: Offer<B>;
  readonly third?: Offer<B>;
}

interface DressUp<M extends Items, R extends Items, B extends string, L extends string>
  extends Omit<FlyingPanelStory<M, R, B, L>, 'steps'>,
    MakeoverRules {
  /** The bubble of whoever speaks where nothing else is said. */
  readonly speaks: NoInfer<B>;
  readonly set?: FieldsOf<SwipeWallLevelBase>;
  /** Outside a browser the end follows the first mistake. */
  readonly endsEarly?: true;
  /** With the first thing of step 3, "before_3_1" goes and "after_3_1" comes; "3_2" is the second one, "3_0" the third. */
  readonly steps: readonly DressUpStep<NoInfer<B>>[];
}

/** How it is lost where panels come down, and no walls. */
export const BY_PANELS = { at: 'end', back: 'first', offer: '点击复活按钮复活到错误操作前' } as const;

type Slots = Readonly<Record<string, Layer>>;
type Person = Recipe<string, string>;

/**
 * A figure that has a body among the slots (`{ body: 'fat' }`) and gets another one from a panel
 * keeps the clothes on: these are cut for every body, "yifu" as "yifu_fat" and "yifu_normal".
 */
const bodiesIn = (slots: Slots): Readonly<Record<string, Build>> =>
  Object.fromEntries(Object.entries(slots).flatMap(([name, layer]) => ('body' in layer ? [[name, layer.body]] : [])));

function tailored(slots: Slots): Slots {
  const builds = [...new Set(Object.values(bodiesIn(slots)))];
  if (builds.length < 2) return slots;
  const cut = (name: string, layer: Layer): readonly (readonly [string, Layer])[] =>
    'wear' in layer || 'shoes' in layer || 'look' in layer
      ? builds.map((build, i) => [`${name}_${build}`, { ...layer, build, hidden: layer.hidden === true || i > 0 }])
      : [[name, layer]];
  return Object.fromEntries(Object.entries(slots).flatMap(([name, layer]) => cut(name, layer)));
}

const FACES = {
  gaoxing: { motion: 'happy', mood: 'joy' },
  jingya: { motion: 'no', mood: 'worried' },
} as const;

/** The scene, with all that somebody will come to wear. */
const withLooks = (items: Items, who: readonly string[], slots: Slots): Items =>
  Object.fromEntries(
    Object.entries(items as Readonly<Record<string, Thing>>).map(([name, thing]) => {
      const parts = thing.parts && withLooks(thing.parts as Items, who, slots);
      if (!who.includes(name) || !thing.figure) return [name, { ...thing, ...(parts ? { parts } : {}) }];
      const recipe = thing.figure.recipe as unknown as Person;
      const dressed = {
        ...recipe,
        slots: tailored({ ...recipe.slots, ...slots }),
        animations: { ...recipe.animations, ...FACES, ...recipe.animations },
      };
      return [name, { ...thing, ...(parts ? { parts } : {}), figure: { ...thing.figure, recipe: dressed } }];
    }),
  ) as Items;

/** Somebody of the scene, however deep in it. */
const find = (items: Items, who: string): Thing | undefined =>
  Object.entries(items as Readonly<Record<string, Thing>>)
    .map(([name, thing]) => (name === who ? thing : thing.parts ? find(thing.parts as Items, who) : undefined))
    .find(found => found !== undefined);

const list = (shows: Layer | readonly Layer[] = []): readonly Layer[] =>
  Array.isArray(shows) ? shows : [shows as Layer];

export function dressUpScene<
  const M extends Items,
  const R extends Items,
  const B extends string,
  const L extends string,
>({
  who = 'nv',
  copies = ['jiesuan_nv'],
  speaks,
  seat,
  shuffles,
  endsEarly,
  isLostHere,
  lostWith,
  still,
  puffs,
  waits,
  caption,
  steps,
  s1,
  s2,
  lines,
  data,
  pages = {},
  ...rest
}: DressUp<M, R, B, L>): LevelScene<FlyingPanelFrame<M, R, B>, L> {
  const person = find(s1, who)?.figure?.recipe as unknown as Person | undefined;
  if (!person) throw new Error(`level ${rest.id} has no "${who}" to dress`);
  const spoken: Record<string, Said<B>> = {};
  const looks: Record<string, Looks[string]> = {};
  const slots: Record<string, Layer> = {};
  /** The slots of each thing that came by. */
  const brought = new Map<string, readonly string[]>();
  /** As somebody looks who has taken the right things so far. */
  let worn: Slots = Object.fromEntries(Object.entries(person.slots).filter(([, layer]) => !layer.hidden));

  const panels = steps.map((step, index): PanelStep => {
    const { asks, next = [], hides = [], left, right, third, ...panel } = step;
    const id = index + 1;
    spoken[`hint_${id}`] = typeof asks === 'string' ? ['', asks] : asks;
    for (const [i, said] of next.entries()) spoken[i === 0 ? `next_${id}` : `next_${id}_${i + 1}`] = said;
    const offer = ([name, icon, says, shows, alsoHides = []]: Offer<B>, item: 0 | 1 | 2) => {
      if (says) spoken[`${id}_${item}`] = typeof says === 'string' ? [speaks, says] : says;
      const own = Object.fromEntries(list(shows).map((layer, i) => [`s${id}_${item}_${i}`, layer] as const));
      const gone = [...hides, ...alsoHides].flatMap(one => {
        const found = brought.get(one) ?? (one in person.slots ? [one] : undefined);
        if (!found) throw new Error(`"${who}" of level ${rest.id} has no "${one}" to hide`);
        return found;
      });
      for (const [slot, layer] of Object.entries(own)) slots[slot] = { ...layer, hidden: true };
      brought.set(name, Object.keys(own));
      looks[`${id}_${item}`] = { shows: Object.keys(own), hides: gone };
      const looksNow = { ...Object.fromEntries(Object.entries(worn).filter(([slot]) => !gone.includes(slot))), ...own };
      const seen = { ...person, slots: looksNow };
      const art =
        icon === 'head'
          ? portrait(seen)
          : icon === 'whole'
            ? fullLength(seen)
            : icon === 'alone'
              ? byItself(list(shows)[0]!)
              : icon;
      return { card: [name, art] as const, looksNow };
    };
    const [one, two, made] = [offer(left, 1), offer(right, 2), third && offer(third, 0)];
    worn = { left: one, right: two, third: made ?? one }[step.answer].looksNow;
    return { ...panel, left: one.card, right: two.card, ...(made && { third: made.card }) };
  });

  const dressed = (items: Items) => withLooks(items, [who, ...copies], slots);
  const scene = flyingPanelScene({
    component: 'SwipeWallLevelBase',
    TimerNum: 180,
    messageAt: [0, -604],
    lands: 120,
    ...rest,
    familyCues: ['right', 'wrong'],
    set: {
      places: ['s1', 's2'],
      flightSeconds: 5,
      _rolePosX: [0, -145, 125],
      _wallFarScale: 0.62,
      _wallMoveScale: 1.25,
      endsEarly: endsEarly === true,
      ...rest.set,
    },
    steps: panels,
    s1: dressed(s1),
    s2: dressed(s2),
    pages: Object.fromEntries(Object.entries(pages).map(([line, page]) => [line, dressed(page)])),
    lines: { ...spoken, ...lines } as Record<string, Said<B>>,
    shuffles,
    data: dataFor<MakeoverTable>(
      {
        looks,
        bodies: bodiesIn({ ...person.slots, ...slots }),
        copies,
        who,
        seat,
        shuffles,
        isLostHere,
        lostWith,
        still,
        puffs,
        waits,
        caption,
      },
      data,
    ),
  } as FlyingPanelStory<Items, Items, B, string>);
  return withParts(scene);
}
