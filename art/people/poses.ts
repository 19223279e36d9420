// Poses: where limbs point and hands go while a figure keeps still.

export type View = 'front' | 'back' | 'side' | 'left';
/**
 * Where the upper and the lower part of a limb point. 0 is down, 90 outwards or, from the side, forwards, 180 up.
 * Two more numbers shorten them, for limbs that point at the viewer. An arm may name a place for its hand instead.
 */
export type Bend = readonly [upper: number, lower: number, upperLength?: number, lowerLength?: number];
/** Where a hand may go; it finds the place on every body. */
export type HandPlace =
  | 'mouth'
  | 'nose'
  | 'chin'
  | 'ear'
  | 'eyes'
  | 'rope'
  | 'farShoulder'
  | 'farElbow'
  | 'palms'
  | 'wheel'
  | 'belly'
  | 'table'
  | 'cradle'
  | 'neighbour'
  | 'hip'
  | 'knee';

export interface Stance {
  readonly arms?: Bend | HandPlace;
  readonly armL?: Bend | HandPlace;
  readonly armR?: Bend | HandPlace;
  readonly legs?: Bend;
  readonly legL?: Bend;
  readonly legR?: Bend;
  /** Where feet and hands point. */
  readonly feet?: number;
  readonly hands?: number;
  /** How far the whole figure, or the head, is turned clockwise. */
  readonly lean?: number;
  readonly head?: number;
  /** Legs are drawn before the trunk. */
  readonly over?: boolean;
  /** Arms are drawn behind the head. */
  readonly under?: boolean;
  /** Bones that are behind the trunk. */
  readonly behind?: RegExp;
  /** Bones that are not seen. */
  readonly without?: RegExp;
  /** Clothes end at the hip. */
  readonly bust?: boolean;
  /** Looks that belong to the pose, unless the figure brings its own. */
  readonly with?: readonly ('blanket' | 'pillow' | 'swaddle' | 'rope')[];
}

/** Seen from the front (and back), and from the side. Some poses exist from one side only. */
export const POSES = {
  stand: { front: { arms: [15, 22] }, side: { armR: [-4, 10], armL: [8, 24] } },
  /** With something in both hands. */
  hold: { front: { arms: 'table' }, side: { arms: 'table' } },
  /** With a baby or a cat on both arms. */
  cradle: { front: { arms: 'cradle' }, side: { arms: 'table' } },
  /** Hands behind the back. */
  hide: { front: { arms: [24, -44], behind: /foreArm|hand|held|finger/ }, side: { arms: [-34, 0] } },
  sit: { front: { arms: 'knee', legs: [16, 2, 0.42, 1], over: true }, side: { arms: 'knee', legs: [88, 4] } },
  desk: {
    front: { arms: 'table', legs: [16, 2, 0.42, 1], without: /leg|shin|foot/, bust: true },
    side: { arms: 'table', legs: [88, 4] },
  },
  floor: {
    front: { arms: 'knee', legs: [68, -78, 0.95, 0.8], over: true },
    side: { arms: 'knee', legs: [128, 34], feet: 0, lean: -8 },
  },
  kneel: {
    front: { arms: 'knee', legs: [10, 0, 0.62, 0.05], over: true, without: /shin|foot/ },
    side: { arms: [0, 14], legs: [4, -88], feet: -150 },
  },
  crouch: {
    front: { arms: 'knee', legs: [62, -20, 0.6, 0.8], over: true },
    side: { arms: 'knee', legs: [112, -32], feet: 0, lean: 14 },
  },
  crawl: { side: { arms: [0, 4], hands: 80, legs: [-4, -92], feet: -150, lean: 78, head: -50 } },
  /** On hands and toes, straight as a board. */
  plank: { side: { arms: [0, 4], hands: 80, legs: [-62, -65], feet: -70, lean: 74, head: -50 } },
  lie: {
    front: { arms: [40, 50], legs: [8, 4], lean: -90 },
    side: { arms: [80, 92], legs: [85, 85], feet: 70, lean: -84 },
  },
  bed: { front: { arms: 'belly', legs: [5, 3, 0.8, 0.75], with: ['pillow', 'blanket'] } },
  swaddled: { front: { arms: [-4, -8], legs: [-6, -8, 0.8, 0.8], with: ['swaddle'] } },
  hang: {
    front: { arms: 'rope', legs: [4, -4], under: true },
    side: { arms: 'rope', legs: [14, -30], under: true },
  },
  tied: {
    front: { arms: [-2, -3], with: ['rope'] },
    side: { arms: [0, 2], with: ['rope'] },
  },
  fly: { side: { arms: [98, 94], legs: [-76, -84], feet: -76, lean: 76, head: -56 } },
  ride: { side: { arms: [46, 84], legs: [64, 4], lean: 6 } },
  carried: { side: { armL: [80, 120], armR: [10, 60], legs: [70, -20], lean: -50, head: 30 } },
} satisfies Record<string, { front?: Stance; side?: Stance }>;
export type PoseName = keyof typeof POSES;

const wayOf = (view: View) => (view === 'front' || view === 'back' ? 'front' : 'side');
const waysOf = (pose: PoseName): { front?: Stance; side?: Stance } => POSES[pose];
export const stanceOf = (pose: PoseName, view: View): Stance => waysOf(pose)[wayOf(view)] ?? {};
/** The view, or the only one that the pose can be seen from. */
export const viewOf = (pose: PoseName, view: View): View =>
  waysOf(pose)[wayOf(view)] ? view : waysOf(pose).front ? 'front' : 'side';
