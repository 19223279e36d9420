// Somebody is served or something is done, prop after prop: each is carried to its place, tapped, swiped or held. How its
// boxes are named says what they do: see PropBoxLevelBase.

import { rect } from '../../../art/draw.ts';
import {
  type Act,
  type BackdropName,
  drawing,
  drawProp,
  type Layer,
  type PaletteName,
  type Recipe,
} from '../../../art/index.ts';
import { carried } from '../../../workshop/kit/boxes.ts';
import {
  backdrop,
  counter,
  cover,
  type Find,
  type Frame,
  figure,
  fitted,
  group,
  type Known,
  type LevelScene,
  laidOut,
  type Named,
  type Opener,
  type Place,
  type PropParts,
  type Props,
  picture,
  type Said,
  type Says,
  type Step,
  type StepParts,
  type Story,
  scoreBar,
  story,
  type Thing,
  timeLabel,
  triesLeft,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

export { carried, touched } from '../../../workshop/kit/boxes.ts';

/**
 * Below the task: the count on one side, and on the other what is left
 * of the tries or the time. Every task has its own count on the right.
 */
const [LEFT, RIGHT] = [
  [-120, 412],
  [120, 412],
] as const;

const NOTCH = 56;
const tube = {
  ...drawing(
    () => rect(0, 0, 70, 100, '#4a3558', 35) + rect(6, 6, 58, 88, '#fff4de', 29),
    () => ({ x: 0, y: 0, width: 70, height: 100 }),
  ),
  insets: { left: 34, right: 34, top: 40, bottom: 40 },
};

type Mood = NonNullable<Act['mood']>;
type Talk<B extends string> = string | Says<B>;
/**
 * A step, and what it does to whoever is served: "mainRole", or anybody in the queue "roleLayer".
 * Things that aren't carried anywhere else are for them, on "area_role" if the scene has one.
 */
interface Service<B extends string> extends Omit<Step<B>, 'says' | 'next'> {
  /** A text alone is said by whoever is served, in "talk1". */
  readonly says?: Talk<B>;
  /** A text alone is the answer to that, in "talk2". */
  readonly next?: string | Said<B>;
  /** His face, or face and movement, from the line on. */
  readonly acts?: Mood | readonly [Mood, NonNullable<Act['motion']>] | Act;
  /** Things that he has on him until he is gone. */
  readonly has?: Layer;
  /** Said when he comes back. */
  readonly back?: string;
  /** Whether he is still here afterwards: if not said, only after traps and extra steps. */
  readonly stays?: boolean;
  /** The room is as before when he comes back. */
  readonly resets?: true;
  /** The opener or cue with which its wish is over, though the step is still to do: the pocket is open, and still full. */
  readonly wishedUntil?: string;
}

/** A thing to carry. */
interface Carriable extends Find {
  /** Somebody has it on him, in a slot of its name: it is taken off there. */
  readonly worn?: true;
  /** Written on it. */
  readonly word?: string;
}
/** The least room for a finger. What is worn has no more than it covers, as the rest of him may be touched, too. */
const LEAST = 70;
/** All that is laid out, with what is worn, and written. */
const finished = (all: Items, things: Named<Carriable>): Items => {
  const changed = Object.entries(things).flatMap(([name, { what, worn, word, at, size = 100, behind }]) => {
    const there = (all as unknown as Readonly<Record<string, Thing>>)[name]!;
    const high = Math.max(LEAST, fitted(what, size)[1]);
    const place = { ...there.place, size: [size, high], hidden: behind !== undefined } as const;
    if (worn && at) return [[name, carried(undefined, place)] as const];
    const written = word && words(word, { letters: size * 0.36, color: '#a5302f' });
    return written ? [[name, { ...there, parts: { ...(there.parts as Items), written } }] as const] : [];
  });
  return { ...all, ...Object.fromEntries(changed) };
};
type Opened = Omit<Opener, 'says'> & { readonly says?: Talk<string> };

const saidIn = <B extends string>(bubble: string, says: Talk<B>): Says<B> =>
  typeof says === 'string' ? [bubble as B, says] : says;

/** With a face and no movement he stands still. */
const actOf = (acts: NonNullable<Service<string>['acts']>): Act => {
  if (typeof acts === 'string') return { motion: 'still', mood: acts };
  return Array.isArray(acts) ? { mood: acts[0], motion: acts[1] } : (acts as Act);
};

/** Whoever goes after a step walks out with the face that it gave him, if he has no "leaves" of his own. */
function goesBy({ id, acts, back, trap, extra, stays }: Service<string>, own: Recipe['animations'], isQueue: boolean) {
  const mood = acts && actOf(acts).mood;
  const goes = (isQueue || back) && !trap && !extra && !stays;
  return mood && goes && !own.leaves ? [[`leaves_${id}`, { motion: 'walk', ...own.walk, mood }] as const] : [];
}

/** Somebody with all that the steps do to him. Of a queue only the first one does it, otherwise it lasts as long as the step. */
function served(who: Recipe, steps: readonly Service<string>[], when: 'gets' | 'while'): Recipe {
  const has = steps.flatMap(({ id, has }) => (has ? [[`has_${id}`, { ...has, hidden: true }] as const] : []));
  const does = steps.flatMap(({ id, acts, has }) => {
    if (!acts && !has) return [];
    const act = actOf(acts ?? ['joy', 'happy']);
    return [[`${when}_${id}`, { ...act, ...(has && { shows: [...(act.shows ?? []), `has_${id}`] }) }] as const];
  });
  const own = who.animations; // the first one always runs
  const leaves = steps.flatMap(step => goesBy(step, own, when === 'gets'));
  return {
    ...who,
    slots: { ...who.slots, ...Object.fromEntries(has) },
    animations: { ...own, walk: { motion: 'walk' }, ...Object.fromEntries([...does, ...leaves]), ...own },
  };
}

/** Finds those who are served, wherever they stand. */
const serve = <G extends Items>(game: G, steps: readonly Service<string>[], isQueue = false): G =>
  Object.fromEntries(
    Object.entries(game as unknown as Readonly<Record<string, Thing>>).map(([name, thing]) => {
      const { figure, parts } = thing;
      if (figure && (isQueue || name === 'mainRole'))
        return [
          name,
          {
            ...thing,
            figure: { ...figure, recipe: served(figure.recipe as Recipe, steps, isQueue ? 'gets' : 'while') },
          },
        ];
      return [name, parts ? { ...thing, parts: serve(parts as Items, steps, name === 'roleLayer') } : thing];
    }),
  ) as unknown as G;

/** Somebody has scratched the screen from behind. */
const scratches = (size: number, place: Place = {}) =>
  picture(drawProp('scratches', { color: 'white', high: size }), { at: [0, -20], size, ...place });
/** The same while people are still seen. */
export const clawMarks = scratches(270, { at: [0, 185], hidden: true });

/** A page for the line "lose2": it went dark, and somebody has scratched the screen from behind. */
export const scratched = (where: BackdropName = 'hauntedHouse', light: PaletteName = 'moonless'): Items => ({
  place: picture(backdrop(where, light)),
  dark: cover({ opacity: 110 }),
  scratches: scratches(620),
});

/** A bar that fills with hearts, one each time that step `id` is done once more. */
export const heartBar = (id: number, times: number, at: readonly [x: number, y: number]) => {
  const cue = (i: number) => (i === times ? `new_${id}` : i === 1 ? `after_each_${id}` : `after_each_${id}_${i}`);
  return group(
    {
      track: picture(tube, { size: [NOTCH + 14, NOTCH * times + 18] }),
      ...Object.fromEntries(
        Array.from({ length: times }, (_, i) => [
          cue(i + 1),
          picture('icon:red-heart', { at: [0, (i - (times - 1) / 2) * NOTCH], size: NOTCH - 6, hidden: true }),
        ]),
      ),
    },
    { at },
  );
};

/** The visitor, who turns out to be a ghost with the line `told`. */
export const ghostFrom = <const L extends string>(told: L, who: Recipe, place: Place) => {
  const { hair, clothes } = who.slots;
  const ghost: Recipe = {
    body: { kind: 'ghost' },
    slots: { hair: hair!, face: { face: 'evil' }, clothes: clothes! },
    animations: { animation: { motion: 'haunt', mood: 'evil' } },
  };
  return {
    [`before_${told}`]: group({ mainRole: figure(who, place) }),
    [`after_${told}`]: figure(ghost, { ...place, hidden: true }),
  } as unknown as { readonly before: Item<{ readonly mainRole: Item }> };
};

interface PropBoxStory<
  G extends Items,
  Steps,
  T extends Named<Carriable>,
  O extends Named<Opened>,
  B extends string,
  L extends string,
> extends Omit<Story<G, B, L>, 'things' | 'openers'>,
    Omit<Props<T>, 'openers'> {
  readonly openers?: O;
  /** Behind everything. */
  readonly room?: Items;
  readonly steps: Steps;
  /** Counts the steps above the scene, or fills a bar with them. */
  readonly counts?: true | 'bar';
  /** Before the number of tries that are left, if not the usual words. */
  readonly triesLabel?: '剩余错误次数:';
}
type PropBoxFrame<G, B extends string> = Frame<B> & { readonly map1: Item<G> };

export function propBoxScene<
  const G extends Items,
  const Steps extends readonly Service<NoInfer<B>>[],
  const B extends string,
  const L extends string,
  const T extends Named<Carriable> = Record<never, never>,
  const O extends Named<Opened> = Record<never, never>,
>({
  counts,
  triesLabel,
  game,
  room,
  steps,
  openers,
  lines,
  ...rest
}: PropBoxStory<G, Steps & Known<Steps, Service<B>>, T & Known<T, Carriable>, O & Known<O, Opened>, B, L>): LevelScene<
  PropBoxFrame<G & StepParts<Steps> & PropParts<T, O>, B>,
  L
> {
  const { at, seconds } = rest.loses ?? {};
  const side = counts === true ? RIGHT : LEFT;
  const tries = typeof at === 'number' && at > 1 && !('hearts' in game) && { tries: triesLeft(at, side, triesLabel) };
  const beside = tries || (seconds && { lblTime: timeLabel(side) });
  const told = steps.map(({ says, next, acts: _, has: __, back: ___, ...step }): Step<string> => {
    const { takes, at, on, area } = step;
    const hasPlace = (step.onto ?? at ?? on ?? area) !== undefined;
    return {
      ...step,
      ...(takes && !hasPlace && { onto: 'area_role' in game ? 'area_role' : 'mainRole' }),
      ...(says && { says: saidIn('talk1', says) }),
      ...(next && { next: saidIn('talk2', next) as Said }),
    };
  });
  for (const { id, wishedUntil: cue } of steps)
    if (cue && !(cue in (openers ?? {})) && !rest.ownCues?.includes(cue))
      throw new Error(`level ${rest.id}: the wish of step ${id} is over with "${cue}", which is no opener or own cue`);
  const greetings = steps.flatMap(({ id, back }) => (back ? [[`back_${id}`, ['talk1', back]] as const] : []));
  const opened = Object.entries(openers ?? {}).map(([name, { says, ...row }]) => [
    name,
    { ...row, ...(says && { says: saidIn('talk1', says) }) },
  ]);
  const props = { ...rest, openers: Object.fromEntries(opened) as Named<Opener> };
  const scene = story({
    component: 'PropBoxLevelBase',
    familyCues: steps.flatMap(({ id }, i) => [`gone_${id}`, `count_${i + 1}`]),
    ...(props as unknown as Story<Items, string, string>),
    lines: { ...lines, ...Object.fromEntries(greetings) } as Record<string, Said>,
    steps: told,
    game: {
      map1: group(finished(laidOut(serve(game, steps), told, { ...props, room }), rest.things ?? {})),
      ...(counts === true && { progressText: counter(beside ? LEFT : undefined) }),
      ...(counts === 'bar' && { progress: scoreBar() }),
      ...beside,
    },
  });
  return withParts(scene);
}
