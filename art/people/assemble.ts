// From figures in single poses to everything a skeletal player needs. Pictures and tracks are drawn when somebody asks for
// them: most readers only want to know the names.
import { group, type Svg } from '../draw.ts';
import { boxOf, type ViewBox } from '../render.ts';
import type { AnchorName } from './body.ts';
import { lacksPhone, motionOf, PHONE } from './load.ts';
import { apply, matrix, type XY } from './matrix.ts';
import { frameOf, type Tracks } from './motion.ts';
import { MOTIONS, type Motion, type MotionName } from './motions.ts';
import { type Act, moodSlot, type Recipe, shownBy } from './recipe.ts';

/**
 * One picture of a slot. A slot that moves with several bones (a sleeved dress) has several, named "dress", "dress@armL" …;
 * whoever shows or hides the slot shows or hides them all.
 */
export interface Picture {
  readonly name: string;
  readonly slot: string;
  readonly bone: string;
  readonly z: number;
  readonly hidden: boolean;
  readonly svg: Svg;
  readonly box: ViewBox;
}
export interface PlacedBone {
  readonly name: string;
  readonly parent: string | null;
  readonly x: number;
  readonly y: number;
}
export interface Clip {
  readonly seconds: number;
  readonly loop: boolean;
  /** Meant for somebody at the right, or -1 at the left. */
  readonly aims?: 1 | -1;
  /** Over, to the right, or -1 to the left. */
  readonly falls?: 1 | -1;
  readonly hangs?: true;
  /** Slots that are shown (1) or hidden (0) while it runs; those that it doesn't name stay as they are set. */
  readonly slots: Readonly<Record<string, 0 | 1>>;
  readonly bones: Tracks;
}
export interface PlacedAnchor {
  readonly bone: string;
  readonly x: number;
  readonly y: number;
  readonly size: number;
}
export interface Character<Acts extends string = string> {
  /** Every name that can be shown or hidden. */
  readonly slotNames: readonly string[];
  readonly bones: readonly PlacedBone[];
  readonly anchors: Readonly<Record<AnchorName, PlacedAnchor>>;
  /** All pictures, back to front. */
  readonly slots: readonly Picture[];
  readonly animations: { readonly [A in Acts]: Clip };
}

/** Calls `make` once, when the value is first wanted. */
export function lazy<Value>(make: () => Value): () => Value {
  let made: { value: Value } | undefined;
  return () => (made ??= { value: make() }).value;
}

/** The same picture, its box measured when it is wanted. */
export function lazyPicture(picture: Omit<Picture, 'box'>): Picture {
  const box = lazy(() => boxOf(picture.svg));
  return {
    ...picture,
    get box() {
      return box();
    },
  };
}

/** A figure in one pose. */
export interface Drawing {
  readonly root: string;
  bones(): PlacedBone[];
  anchors(): Character['anchors'];
  pictures(): Picture[];
  tracks(act: string): Tracks;
}
type Slots = Recipe['slots'];
interface Maker<Who> {
  /** The body in the pose and view that an animation wants. */
  wayOf(body: Who, act: Act): Who;
  /** Other things that the body wears. */
  extras?(body: Who, slots: Slots, acts: readonly Act[]): Slots;
  /** `id` tells its bones and pictures from those of other poses. */
  figure(body: Who, slots: Slots, acts: Recipe['animations'], id: string): Drawing;
}

/** Faces for the moods that animations bring along. */
const moodsOf = (acts: Recipe['animations']): Slots =>
  Object.fromEntries(
    Object.values(acts).flatMap(({ mood }) => (mood ? [[moodSlot(mood), { face: mood, hidden: true }]] : [])),
  );
const NOWHERE = { scale: [0, 1].map(t => [t, [0, 0]] as const) };

/** Animations in other poses get a figure each, which shrinks to nothing while another one acts. */
export function assembled<Who extends object, Acts extends string, Names extends string>(
  recipe: Recipe<Acts, Names, Who>,
  { wayOf, extras, figure }: Maker<Who>,
): Character<Acts> {
  const { body } = recipe;
  const slots: Slots = recipe.slots;
  const acts: Recipe['animations'] = recipe.animations;
  const ways = new Map<string, { body: Who; acts: Record<string, Act> }>();
  for (const [name, act] of Object.entries(acts)) {
    const wanted = wayOf(body, act);
    const way = ways.get(JSON.stringify(wanted)) ?? { body: wanted, acts: {} };
    way.acts[name] = act;
    ways.set(JSON.stringify(wanted), way);
  }
  if (!ways.size) ways.set('', { body: wayOf(body, {}), acts: {} });
  const figures = [...ways.values()].map((way, i) => {
    const all = { ...slots, ...extras?.(way.body, slots, Object.values(way.acts)), ...moodsOf(way.acts) };
    return { ...figure(way.body, all, way.acts, i ? `${i}:` : ''), acts: way.acts, slotNames: Object.keys(all) };
  });

  const clip = (name: string, act: Act): Clip => {
    const motion: Motion | undefined = MOTIONS[motionOf(act, slots)];
    if (!motion) throw new Error(`the animation "${name}" wants the motion "${act.motion}", which nobody has drawn`);
    const bones = lazy(() => {
      const tracks = figures.map(f => (name in f.acts ? f.tracks(name) : { [f.root]: NOWHERE }));
      return Object.assign({}, ...tracks) as Tracks;
    });
    const { view = 'front', pose } = wayOf(body, act) as { view?: string; pose?: string };
    const way = view === 'left' ? -1 : 1;
    const aims = motion.aims === 'left' && view === 'front' ? -1 : way;
    return {
      seconds: act.seconds ?? motion.seconds ?? 1.2,
      loop: act.loop ?? !motion.once,
      ...(motion.aims && !act.away && { aims }),
      ...(motion.falls && { falls: way }),
      ...((motion.hangs || pose === 'hang' || pose === 'carried') && { hangs: true }),
      slots: { ...(lacksPhone(act, slots) && { [PHONE]: 1 }), ...shownBy(act, slots) },
      get bones() {
        return bones();
      },
    };
  };
  const bones = lazy(() => figures.flatMap(f => f.bones()));
  const anchors = lazy(() => figures[0]!.anchors());
  const pictures = lazy(() => figures.flatMap(f => f.pictures()).sort((a, b) => a.z - b.z));
  return {
    slotNames: [...new Set(['body', 'head', ...figures.flatMap(f => f.slotNames)])],
    get bones() {
      return bones();
    },
    get anchors() {
      return anchors();
    },
    get slots() {
      return pictures();
    },
    animations: Object.fromEntries(Object.entries(acts).map(([name, act]) => [name, clip(name, act)])) as {
      [A in Acts]: Clip;
    },
  };
}

/** Where a place on the body is while he does that: in the middle of it. */
export function anchorIn({ bones, anchors, animations }: Character, name: AnchorName, act: string): XY {
  const { bone, x, y } = anchors[name];
  return apply(frameOf(bones, animations[act]?.bones, 0.5)[bone]!, [x, y]);
}
/** The middle of what he holds or wears then, and how large it is. */
export function slotIn({ bones, slots, animations }: Character, name: string, act: string) {
  const frame = frameOf(bones, animations[act]?.bones, 0.5);
  const corners = slots.flatMap(({ slot, bone, box: { x, y, width, height } }) => {
    if (slot !== name) return [];
    const [across, down] = apply(frame[bone]!, [x + width / 2, y + height / 2]);
    return [-1, 1].map(side => [across + (side * width) / 2, down + (side * height) / 2] as const);
  });
  const [left, right] = [Math.min, Math.max].map(end => end(...corners.map(([x]) => x))) as [number, number];
  const [top, bottom] = [Math.min, Math.max].map(end => end(...corners.map(([, y]) => y))) as [number, number];
  return { x: (left + right) / 2, y: (top + bottom) / 2, width: right - left, height: bottom - top };
}

export interface Moment {
  /** Slots to show or hide against their recipe. */
  readonly show?: readonly string[];
  readonly hide?: readonly string[];
  readonly motion?: MotionName;
  /** 0..1 of the motion. */
  readonly t?: number;
}
/** The one animation that a still picture needs. */
export const shown = ({ motion }: Moment): Recipe['animations'] => (motion ? { shown: { motion } } : {});
/** The whole figure as one piece of SVG; feet at 0,560. */
export function drawn({ bones, slots, animations }: Character, { show = [], hide = [], t = 0 }: Moment): Svg {
  const frame = frameOf(bones, animations.shown?.bones, t);
  return slots
    .filter(p => (!p.hidden || show.includes(p.slot)) && !hide.includes(p.slot))
    .map(p => group(matrix(frame[p.bone]!), p.svg))
    .join('');
}
