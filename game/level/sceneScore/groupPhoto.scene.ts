// People pose for a photo, and all that is wrong about them is put right first. Each fault lies on somebody's body, and says
// how it is mended.

import {
  ANIMALS,
  anchorIn,
  makeAnimal,
  makeCharacter,
  moving,
  type PropName,
  type Recipe,
  slotIn,
} from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import {
  type Art,
  dataFor,
  type Frame,
  figure,
  flash,
  group,
  type Known,
  type LevelScene,
  type Place,
  print,
  type Said,
  type Speech,
  type Step,
  type Story,
  saidBy,
  scoreBar,
  story,
  type Thing,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { Way } from '../../stagecraft/gestures.ts';
import type { FaultRow, PhotoTable } from './GroupPhotoLevelBase.ts';
import { carried, touched } from './sceneScore.scene.ts';

/** Places on a body: an anchor, how far above it, and how much room a finger has there. */
const SPOTS = {
  hat: ['head', 20, 150, 90],
  face: ['face', 0, 124, 112],
  neck: ['neck', 0, 110, 70],
  chest: ['chest', 0, 150, 100],
  belly: ['chest', -80, 150, 110],
  waist: ['chest', -80, 170, 180],
  handLeft: ['handLeft', 0, 100, 110],
  handRight: ['handRight', 0, 100, 110],
  knees: ['feet', 130, 150, 110],
  feet: ['feet', 30, 160, 90],
  dress: ['chest', -110, 170, 320],
  body: ['chest', 0, 170, 0], // as high as he is
} as const;
type Spot = keyof typeof SPOTS;
const GROUND = 560;
const HAIR = 40;
/** The heads of animals are wider than their bodies. */
const EARS = 240;
/** Higher bubbles would lie under the host's buttons. */
const HIGHEST = 215;

const SMOKE = moving({ puff: 'puff' }, { animation: 'pop' });

type Slots = string | readonly string[];

/** A fault, and how it is put right. Without a tip it only brings something to light. */
export interface Fault<P extends string = string> {
  /** The person at fault, where it is on the body, and how far from there. */
  readonly on: readonly [who: P, spot: Spot, dx?: number, dy?: number];
  /** A thing by itself. Otherwise it is something that its owner wears, holds or does. */
  readonly thing?: Art | PropName;
  readonly place?: Place;
  /** Its owner himself is carried away, wherever he is taken hold of. */
  readonly moves?: true;
  /** Tapped, if nothing else is said. */
  readonly swipe?: Way;
  /** Seconds. */
  readonly hold?: number;
  readonly double?: true;
  /** Carried to this thing or person, or to one of them. */
  readonly onto?: Slots;
  /** Does what this one does, from the other side. */
  readonly like?: string;
  /** Others have to be mended first, or all; the line "not_3" says so of the third one. */
  readonly after?: 'all' | Slots;
  /** Slots that its owner no longer wears or holds, and what he does instead: with two such faults "arm_head" is both. */
  readonly hides?: Slots;
  readonly shows?: Slots;
  readonly acts?: string;
  /** Slots that somebody else gets, and those that he no longer has. */
  readonly gives?: { readonly [who in P]?: Slots };
  readonly takes?: { readonly [who in P]?: Slots };
  /** Things that come to light, or are gone with it. */
  readonly opens?: Slots;
  readonly clears?: Slots;
  /** How it is mended. */
  readonly tips?: string;
  readonly says?: Speech | Said<string>;
}

type TalkOf<P> = `${P & string}_talk`;
type PhotoFrame<P extends Items, F> = {
  readonly people: Item<P>;
  readonly imgNode: Item<{
    readonly [who in keyof P as `${who & string}_faults`]: Item<{ readonly [fault in keyof F]: Item }>;
  }>;
  readonly progress: Item<{ readonly progressMask: Item; readonly labProgress: Item }>;
  readonly shoot: Item<{ readonly caption: Item }>;
  readonly flash: Item;
  readonly yanwu: Item<unknown, 'animation'>;
};

interface GroupPhoto<G extends Items, P extends Items, F, B extends string, L extends string>
  extends Omit<Story<G, B, L>, 'bubbles' | 'lines'> {
  /** Those at the back first. */
  readonly people: P;
  readonly voices: { readonly [who in keyof P]: VoiceName };
  readonly faults: F;
  /** Written below the print. */
  readonly photo: string;
  /** They come together first, in a puff of smoke. */
  readonly gathers?: true;
  /** Things that are seen only on the print. */
  readonly print?: Items;
  readonly lines: { readonly [line in L]: Said<TalkOf<keyof P> | NoInfer<B>> };
  /** Those of further people, or of somebody whose bubble is better elsewhere. */
  readonly bubbles?: Story<G, B, L>['bubbles'];
}

const list = (slots: Slots = []): readonly string[] => (typeof slots === 'string' ? [slots] : slots);
const lists = (of: Readonly<Record<string, Slots | undefined>> = {}) =>
  Object.fromEntries(Object.entries(of).map(([who, slots]) => [who, list(slots)]));

/** The least room for a finger. */
const LEAST = [76, 70] as const;

/**
 * Where a spot of somebody's body is in the scene while he does that,
 * and how large. What he `holds` there, and the hair or hat, is touched wherever it is seen.
 */
function spotOn(
  { figure, place }: Thing,
  [, spot, dx = 0, dy = 0]: Fault['on'],
  holds: readonly string[] = [],
  act = 'animation',
) {
  const { animations, ...who } = figure!.recipe as Recipe;
  const recipe: Recipe = { ...who, animations: { [act]: animations[act] ?? {} } };
  const [name, up, width, height] = SPOTS[spot];
  const isAnimal = (recipe.body as { kind: string }).kind in ANIMALS;
  const body = isAnimal ? makeAnimal(recipe as unknown as Parameters<typeof makeAnimal>[0]) : makeCharacter(recipe);
  const { scale: scales = 1 } = place;
  const [scaleX, scale] = typeof scales === 'number' ? [scales, scales] : scales; // whoever looks the other way is mirrored
  const [x, y] = place.at ?? [0, 0];
  const kindOf = (slot: string) => {
    const layer = recipe.slots[slot];
    if (layer && 'icon' in layer) return layer.at === name ? 'thing' : undefined;
    return spot === 'hat' && layer && ('hair' in layer || 'look' in layer) ? 'hair' : undefined;
  };
  const held = holds.find(kindOf);
  const [anchorX, anchorY] = anchorIn(body, name, act);
  const seen = held ? slotIn(body, held, act) : { x: anchorX + dx, y: anchorY - up - dy, width, height };
  if (spot === 'body') {
    const [top, bottom] = [anchorIn(body, 'head', act)[1] - HAIR, anchorIn(body, 'feet', act)[1]];
    Object.assign(seen, { y: (top + bottom) / 2, width: isAnimal ? EARS : width, height: bottom - top });
  }
  if (held && kindOf(held) === 'hair' && seen.height > seen.width) {
    seen.y -= (seen.height - seen.width) / 2; // long hair falls over what he wears
    seen.height = seen.width;
  }
  return {
    at: [x + seen.x * scaleX, y + (GROUND - seen.y) * scale] as const,
    size: [Math.max(LEAST[0], seen.width * scale), Math.max(LEAST[1], seen.height * scale)] as const,
  };
}

export function groupPhotoScene<
  const G extends Items,
  const P extends Items,
  const F extends { readonly [fault: string]: Fault<keyof P & string> },
  const L extends string,
  const B extends string = never,
>({
  people,
  voices,
  faults,
  photo,
  print: onPrint,
  gathers,
  bubbles,
  game,
  steps = [],
  ...rest
}: GroupPhoto<G, P, F & Known<F, Fault>, B, L> & { readonly steps?: readonly Step<string>[] }): LevelScene<
  G & PhotoFrame<P, F> & Frame<TalkOf<keyof P> | B>,
  L
> {
  const cast = people as unknown as Readonly<Record<string, Thing>>;
  const all = Object.entries(faults) as [string, Fault][];
  const ids = new Map(all.filter(([, { tips }]) => tips).map(([name], i) => [name, i + 1]));
  const talk = Object.fromEntries(
    Object.entries(cast).map(([who, somebody]) => {
      const [x, y] = spotOn(somebody, [who, 'hat']).at;
      const tail = x > -40 ? 'right' : 'left';
      return [`${who}_talk`, { at: [x, Math.min(y + HAIR, HIGHEST)], tail, voice: voices[who as keyof P] }] as const;
    }),
  );
  const firstOf = (fault: string, after?: Slots) =>
    [...ids].flatMap(([name, id]) => (list(after).includes(name) || (after === 'all' && name !== fault) ? [id] : []));
  const followed = ({ on, hides, thing, moves }: Fault) => {
    const owner = cast[on[0]]!;
    const acts = thing || moves ? [] : Object.keys((owner.figure!.recipe as Recipe).animations);
    return Object.fromEntries(acts.map(act => [act, spotOn(owner, on, list(hides), act).at] as const));
  };
  const rows = all.map(([name, fault]) => {
    const { on, swipe, hold, double, onto, acts, moves, after, like = name } = fault;
    const row: FaultRow = {
      ...{ id: ids.get(like), who: on[0], swipe, hold, double, acts, moves, after: firstOf(like, after) },
      ...(onto && { onto: list(onto) }),
      ...{ hides: list(fault.hides), shows: list(fault.shows), opens: list(fault.opens), clears: list(fault.clears) },
      ...{ gives: lists(fault.gives), takes: lists(fault.takes), follows: followed(fault) },
    };
    const own = [row.who, [...row.hides, ...row.shows]] as const;
    for (const [who, slots] of [own, ...Object.entries(row.gives), ...Object.entries(row.takes)])
      for (const slot of slots)
        if (!(slot in (cast[who]!.figure!.recipe as Recipe).slots))
          throw new Error(`level ${rest.id}: "${who}" has no slot "${slot}" for "${name}"`);
    return [name, row] as const;
  });
  const boxOf = ({ on, thing, place, onto, ...fault }: Fault) => {
    const owner = cast[on[0]]!;
    const { at, size } = spotOn(owner, on, list(fault.hides));
    const there = { at, ...(!thing && { size }), ...place };
    const room = Array.isArray(there.size) ? (there.size as unknown as typeof size) : size;
    return onto ? carried(thing, there) : touched(thing ?? room, there);
  };
  /** Smaller spots lie over larger ones, things by themselves over all, and long hair and veils hang behind. */
  const roomOf = ({ on, thing, place, hides }: Fault) => {
    const { size } = { ...spotOn(cast[on[0]]!, on, list(hides)), ...place };
    const [width, height] = typeof size === 'number' ? [size, size] : size;
    const hangs = on[1] === 'hat' && height === width;
    return thing ? 0 : width * height * (hangs ? 10 : 1);
  };
  const faultsOf = (who: string) => {
    const own = all.filter(([, { on }]) => on[0] === who).sort(([, one], [, other]) => roomOf(other) - roomOf(one));
    return group(Object.fromEntries(own.map(([name, fault]) => [name, boxOf(fault)])));
  };
  const scene = story({
    component: 'GroupPhotoLevelBase',
    TimerNum: 150,
    levelType: '找茬',
    messageAt: [0, 320],
    ...rest,
    bubbles: { ...talk, ...bubbles } as unknown as Story<G, string, L>['bubbles'],
    data: dataFor<PhotoTable>({ faults: Object.fromEntries(rows) }, rest.data),
    steps: [
      ...all.flatMap(([name, { tips, says = '', on, moves, takes, gives, after }]): Step[] => {
        if (!tips) return [];
        const by = `${on[0]}_talk`;
        const said = Array.isArray(says) && typeof says[1] === 'string' ? (says as Said) : saidBy(by, says as Speech);
        const isKept = !moves && (gives || !takes); // not a person, nor what only wipes something off
        const first = firstOf(name, after);
        const step = { id: ids.get(name)!, tips, ...(first.length > 0 && { after: first }) };
        return [{ ...step, ...(!isKept && { gone: true }), ...(says !== '' && { says: said }) }];
      }),
      ...steps,
    ],
    game: {
      ...game,
      people: group(people),
      imgNode: group(Object.fromEntries(Object.keys(cast).map(who => [`${who}_faults`, faultsOf(who)]))),
      progress: scoreBar('满意度：'),
      ...(gathers && { yanwu: figure(SMOKE, { at: [0, -420], scale: 3.4, hidden: true, loop: false }) }),
      ...(onPrint && { developed: group(onPrint, { at: [0, -120], hidden: true }) }),
      shoot: print(photo, [730, 1010], { at: [0, -135] }),
      flash: flash(),
    },
  });
  return withParts(scene as LevelScene);
}
