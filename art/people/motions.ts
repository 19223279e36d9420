// Motions: how limbs, trunk and head move with time. Motions go from the pose a figure is in, so one `eat` serves standing,
// sitting and kneeling.
import type { XY } from './matrix.ts';
import type { Bend, HandPlace } from './poses.ts';

/** Values at times 0..1 of the motion, so that any length in seconds fits. */
export type Track<Value> = readonly (readonly [time: number, value: Value])[];
/** Moves of a bone: degrees clockwise, px (y down), and stretching. */
export interface Moves {
  readonly rotate?: Track<number>;
  readonly move?: Track<XY>;
  readonly scale?: Track<XY>;
}
/** Where a limb points or reaches; null is the pose's own way. */
export type Way = Bend | HandPlace | null;
/** A limb goes from way to way or, as { rotate }, sways outwards or forwards. */
type Limb = Track<Way> | Moves;

interface Parts {
  readonly root?: Moves;
  readonly body?: Moves;
  readonly head?: Moves;
  readonly skirt?: Moves;
  readonly arms?: Limb;
  readonly armL?: Limb;
  readonly armR?: Limb;
  readonly legs?: Limb;
  readonly legL?: Limb;
  readonly legR?: Limb;
  /** Where the hands point, or what they do. */
  readonly hands?: Track<number>;
  readonly handR?: Moves;
  readonly heldL?: Moves;
  readonly heldR?: Moves;
  readonly fingerL?: 'point';
  readonly fingerR?: 'point' | 'thumb';
}
export interface Motion extends Parts {
  /** Differences when seen from the side. */
  readonly side?: Parts;
  /** It is meant for somebody, who should be where the right hand points, or the left one. */
  readonly aims?: true | 'left';
  /** His feet touch no ground. */
  readonly hangs?: boolean;
  /** He lies at the right of where he stood, and turns first where there is no room. */
  readonly falls?: boolean;
  /** The right hand's part is for the one that holds nothing. */
  readonly free?: boolean;
  /** Held things turn with the hand. */
  readonly firm?: boolean;
  /** Arms only swing along: they keep still what they carry. */
  readonly swings?: boolean;
  /** Does not loop. */
  readonly once?: boolean;
  /** How long it takes by itself; 1.2 when it doesn't say. */
  readonly seconds?: number;
}

const at = <Value>(times: readonly number[], ...values: Value[]): Track<Value> => times.map((t, i) => [t, values[i]!]);
/** Evenly spaced. */
const keys = <Value>(...values: Value[]): Track<Value> =>
  values.length > 1 ? values.map((v, i) => [i / (values.length - 1), v]) : keys(values[0]!, values[0]!);
const turn = (...angles: number[]) => ({ rotate: keys(...angles) });
const bob = (...ys: number[]) => keys(...ys.map((y): XY => [0, y]));
const widen = (...xs: number[]) => ({ scale: keys(...xs.map((x): XY => [x, 1])) });
const shiver = (size: number) => ({
  move: keys<XY>([0, 0], [size, 0], [-size, 0], [size, 0], [-size, 0], [size, 0], [-size, 0], [0, 0]),
});
const breath = { body: { scale: keys<XY>([1, 1], [1.012, 0.985], [1, 1]) } };
/** The right limb's steps; the left one does the same half a round later. */
const inTurn = (limb: 'arm' | 'leg', ...steps: Bend[]): Parts => {
  const half = (steps.length - 1) / 2;
  const right = keys(...steps);
  const left = keys(...steps.map((_, i) => steps[(i + half) % (steps.length - 1)]!));
  return limb === 'arm' ? { armL: left, armR: right } : { legL: left, legR: right };
};

const onTheRun = {
  seconds: 0.6,
  root: { move: bob(0, -18, 0, -18, 0) },
  legL: { scale: keys<XY>([1, 1], [1, 0.62], [1, 1], [1, 1], [1, 1]) },
  legR: { scale: keys<XY>([1, 1], [1, 1], [1, 1], [1, 0.62], [1, 1]) },
};

const OWN = {
  idle: { seconds: 2.4, ...breath, head: turn(0, 1.5, 0, -1.5, 0), arms: turn(0, 3, 0) },
  talk: {
    head: { ...turn(0, 4, -2, 3, 0), move: bob(0, -3, 0, -3, 0) },
    armR: keys(null, [4, 158], [0, 138], [4, 160], null), // before him: whoever stands beside him isn't poked
  },
  happy: {
    root: { move: bob(0, -22, 0, -22, 0) },
    arms: keys(null, [126, 156], [110, 140], [126, 156], null),
    head: turn(0, -6, 6, -6, 0),
    side: { arms: keys(null, [88, 168], [80, 150], [88, 168], null) },
  },
  wave: {
    armR: keys([78, 172], [78, 140], [78, 178], [78, 140], [78, 172]),
    head: turn(0, 5, 5, 0),
    side: { armR: keys([84, 140], [84, 112], [84, 144], [84, 112], [84, 140]) },
  },
  // Seen from the front a stride is a lifted (shortened) leg and a sway, not a swing.
  walk: {
    swings: true,
    seconds: 0.9,
    root: { move: bob(0, -7, 0, -7, 0) },
    legL: { scale: keys([1, 1], [1, 0.84], [1, 1], [1, 1], [1, 1]) },
    legR: { scale: keys([1, 1], [1, 1], [1, 1], [1, 0.84], [1, 1]) },
    body: turn(0, 3, 0, -3, 0),
    armL: turn(0, 14, 0, -8, 0),
    armR: turn(0, -8, 0, 14, 0),
    side: {
      root: { move: bob(6, -4, 6, -4, 6) },
      body: turn(2),
      skirt: widen(1.18, 1, 1.18, 1, 1.18),
      ...inTurn('leg', [-22, -34], [-4, -62], [32, 22], [4, 2], [-22, -34]),
      ...inTurn('arm', [34, 56], [0, 12], [-30, -12], [0, 12], [34, 56]),
    },
  },
  run: {
    swings: true,
    ...onTheRun,
    body: turn(0, 6, 0, -6, 0),
    ...inTurn('arm', [26, 70], [14, 30], [26, 70], [34, 140], [26, 70]),
    side: {
      root: { move: bob(0, -24, 0, -24, 0) },
      body: turn(12),
      head: turn(-8),
      skirt: { ...turn(-12), ...widen(1.34, 1.16, 1.34, 1.16, 1.34) },
      ...inTurn('leg', [-34, -74], [12, -100], [62, 20], [10, -10], [-34, -74]),
      ...inTurn('arm', [44, 130], [0, 70], [-46, 34], [0, 70], [44, 130]),
    },
  },
  jump: {
    root: {
      move: at([0, 0.2, 0.5, 0.8, 1], [0, 0], [0, 0], [0, -90], [0, 0], [0, 0]),
      scale: at([0, 0.2, 0.5, 0.8, 1], [1, 1], [1.06, 0.9], [0.96, 1.05], [1.06, 0.9], [1, 1]),
    },
    arms: keys(null, [34, 40], [122, 150], [34, 40], null),
    legs: keys(null, null, [16, 4], null, null),
    side: {
      arms: keys(null, [-40, -20], [88, 160], [-40, -20], null),
      legs: keys(null, [30, -20], [40, -40], [30, -20], null),
    },
  },
  angry: {
    body: turn(0, 3, -3, 3, 0),
    head: { move: bob(0, 4, 0, 4, 0) },
    arms: keys([44, -14], [38, -20], [44, -14]),
    legR: turn(0, 12, 0, 12, 0),
    side: { body: turn(6, 9, 6, 9, 6), arms: keys([-34, 10], [-40, 4], [-34, 10]) },
  },
  cry: {
    body: { ...turn(0, 2, 0, 2, 0), scale: keys([1, 0.98], [1, 0.96], [1, 0.98]) },
    arms: keys('eyes'),
    head: { ...turn(4, 7, 2, 7, 4), move: bob(3, 7, 3, 7, 3) },
  },
  scared: { seconds: 0.5, root: shiver(4), head: turn(-3, 3, -3, 3, -3), arms: keys([62, 168], [58, 174], [62, 168]) },
  shake: { seconds: 0.5, root: shiver(9) },
  no: { head: { move: keys([0, 0], [-9, 0], [9, 0], [-9, 0], [0, 0]), ...turn(0, -4, 4, -4, 0) } },
  attack: {
    aims: true,
    root: {
      move: at([0, 0.35, 0.55, 1], [0, 0], [-22, 0], [60, 0], [0, 0]),
    },
    body: {
      rotate: at([0, 0.35, 0.55, 1], 0, -8, 14, 0),
    },
    armR: at([0, 0.35, 0.55, 1], null, [130, 190], [74, 84], null),
    heldR: { rotate: at([0, 0.35, 0.55, 1], 0, -50, 45, 0) }, // up, and then at him
    legR: {
      rotate: at([0, 0.55, 1], 0, 20, 0),
    },
  },
  faint: {
    falls: true,
    once: true,
    root: {
      rotate: at([0, 0.25, 0.7, 0.82, 1], 0, -5, 86, 82, 86),
      move: at([0, 0.25, 0.7, 1], [0, 0], [0, 0], [-190, -34], [-190, -34]),
    },
    armL: keys(null, [75, 80], [45, 60]),
    armR: keys(null, [85, 90], [55, 70]),
  },
  float: {
    seconds: 2.4,
    root: { move: bob(-6, -26, -6), ...turn(-2, 2, -2) },
    arms: keys([34, 50], [46, 66], [34, 50]),
  },
  appear: {
    once: true,
    root: {
      scale: at([0, 0.6, 0.8, 1], [0, 0], [1.12, 1.12], [0.95, 0.95], [1, 1]),
    },
  },

  eat: { armR: keys('mouth', 'belly', 'mouth'), head: turn(0, 3, 0, 3, 0) },
  drink: { armR: keys('mouth'), heldR: turn(-30, -50, -30), head: turn(-8, -10, -8) },
  /** A finger in the ear. */
  scratch: { ...breath, armR: keys('ear'), handR: turn(0, 14, 0, 14, 0), head: turn(5, 8, 4, 5) },
  /** Two fingers on the nose. */
  pinchNose: { ...breath, armR: keys('nose'), head: turn(0, 3, 0) },
  /** He looks, or blows, through what is in his hand. */
  peer: { ...breath, armR: keys('nose'), head: turn(0, 3, 0) },
  phone: { ...breath, armR: keys('ear'), head: turn(5, 8, 4, 5) },
  point: { aims: true, armR: keys([84, 88], [88, 92], [84, 88]), fingerR: 'point' },
  /** Two who run hand in hand: the first, and whoever is a step behind. */
  leads: { ...onTheRun, arms: keys([12, 16]) },
  follows: { ...onTheRun, arms: keys([22, 26]) },
  /** At what is above everybody. */
  pointUp: { armR: keys([80, 172], [84, 176], [80, 172]), fingerR: 'point' },
  thumbsUp: {
    armR: keys([30, -78], [30, -84], [30, -78]),
    handR: { scale: keys([1.1, 1.1], [1.5, 1.5], [1.5, 1.5], [1.1, 1.1]) },
    fingerR: 'thumb',
    side: { armR: keys([26, 88], [26, 94], [26, 88]) },
  },
  /** Both arms go round whoever stands at his side. */
  hug: {
    aims: true,
    body: turn(5, 8, 5),
    head: turn(6, 9, 6),
    armR: keys([84, 66], [88, 72], [84, 66]),
    armL: keys('neighbour'),
    side: { arms: keys([66, 92], [70, 98], [66, 92]), body: turn(6, 9, 6) },
  },
  /** Arms folded on the chest: round himself, or what he has there. */
  hugSelf: { ...breath, arms: keys('farShoulder'), head: turn(-3, 3, -3) },
  handsOnHips: { ...breath, arms: keys('hip'), head: turn(0, 3, 0) },
  crossArms: { ...breath, arms: keys('farElbow'), head: turn(0, 3, 0) },
  coverEars: { arms: keys('ear'), head: turn(-5, 5, -5, 5, -5) },
  coverEyes: { arms: keys('eyes'), body: turn(-2, 2, -2) },
  pray: { ...breath, arms: keys('palms'), hands: keys(186), head: { move: bob(2, 5, 2) } },
  think: { free: true, ...breath, armR: keys('chin'), armL: keys('farElbow'), head: turn(4, 7, 4) },
  knock: { armR: keys([70, 150], [78, 118], [70, 150], [78, 118], [70, 150]) },
  push: {
    arms: keys([70, 92], [74, 88], [70, 92]),
    hands: keys(170),
    body: turn(10, 14, 10),
    legL: keys([30, -4]),
    legR: keys([-30, -36]),
  },
  kiss: { body: turn(6, 9, 6), head: turn(4, 8, 4), arms: keys([40, 80]) },
  argue: {
    aims: true,
    body: turn(4, 9, 4, 9, 4),
    head: { move: bob(0, 3, 0, 3, 0) },
    armL: keys([-20, 30]),
    fingerR: 'point',
    armR: keys([52, 100], [66, 92], [52, 100], [66, 92], [52, 100]),
  },
  carry: { ...breath, arms: keys('table') },
  /** What is in his hand, for all to see. */
  holdUp: { ...breath, armR: keys([46, 150], [50, 154], [46, 150]) },
  /** Round the shoulders of whoever stands at his left. */
  armRound: { ...breath, armL: keys([84, 66], [86, 70], [84, 66]) },
  crawl: {
    ...inTurn('arm', [26, 26], [2, -4], [-22, -18], [6, 34], [26, 26]),
    head: turn(0, 3, 0, 3, 0),
    ...inTurn('leg', [-26, -96], [0, -112], [18, -92], [-4, -92], [-26, -96]),
  },
  dangle: {
    hangs: true,
    root: turn(-2, 2, -2),
    ...inTurn('leg', [12, 4], [4, -6], [-3, -16], [4, -6], [12, 4]),
    side: inTurn('leg', [26, 6], [12, -16], [-4, -34], [12, -16], [26, 6]),
  },
  kick: {
    body: {
      rotate: at([0, 0.3, 0.5, 1], 0, 6, -10, 0),
    },
    arms: keys(null, [40, 60], null),
    legR: at([0, 0.3, 0.5, 0.65, 1], null, [-34, -80], [78, 84], [70, 76], null),
  },
  /** With the sole, against something close by. */
  kickDoor: {
    body: { rotate: at([0, 0.3, 0.5, 1], 0, 5, -8, 0) },
    legR: at([0, 0.3, 0.5, 0.65, 1], null, [50, -60], [54, 6], [50, 2], null),
  },
  throw: {
    firm: true,
    body: {
      rotate: at([0, 0.4, 0.6, 1], 0, -8, 10, 0),
    },
    armR: at([0, 0.4, 0.6, 1], null, [110, 200], [80, 70], null),
    side: {
      armR: at([0, 0.4, 0.6, 1], null, [-72, -160], [84, 70], null),
    },
  },
  pull: {
    arms: keys([64, 92], [50, 108], [64, 92]),
    body: turn(-10, -16, -10),
    legL: keys([24, 10]),
    legR: keys([-8, -24]),
  },
  clap: { arms: keys('palms', 'table', 'palms', 'table', 'palms'), hands: keys(170), head: turn(0, 4, 0, -4, 0) },
  dance: {
    root: { move: bob(0, -14, 0, -14, 0) },
    body: turn(-6, 0, 6, 0, -6),
    skirt: turn(6, 0, -6, 0, 6),
    head: turn(8, 0, -8, 0, 8),
    ...inTurn('arm', [100, 170], [60, 100], [30, -50], [60, 100], [100, 170]),
    ...inTurn('leg', [2, 0], [14, -12], [22, -30], [14, -12], [2, 0]),
  },
  bow: {
    body: { scale: keys([1, 1], [1, 0.86], [1, 0.86], [1, 1]) },
    head: { move: bob(0, 16, 16, 0) },
    side: { body: turn(0, 46, 46, 0), skirt: turn(0, -22, -22, 0), arms: keys(null, [0, 10], [0, 10], null) },
  },
  still: { seconds: 2 },
  sleep: {
    seconds: 3,
    body: { scale: keys([1, 1], [1.02, 0.97], [1, 1]) },
    head: { ...turn(5, 7, 5), move: bob(2, 4, 2) },
  },
  /** To the side, until the head is on the other pillow of the bed that she sits in. */
  lieDown: { seconds: 3, ...breath, root: { ...turn(80), move: keys<XY>([-60, -158]) } },
  fallAsleep: { once: true, seconds: 2, head: { ...turn(0, 8, 2, 12), move: bob(0, 6, 2, 8) }, arms: turn(0, -4, 0) },
  wakeUp: {
    once: true,
    arms: keys(null, [118, 150], [124, 168], null),
    head: turn(8, -4, 0),
    side: { arms: keys(null, [100, 168], null) },
  },
  nod: { head: { move: bob(0, 10, 0, 10, 0) } },
  lookAround: {
    seconds: 2.4,
    head: { move: keys([0, 0], [-8, 0], [-8, 0], [8, 0], [8, 0], [0, 0]), ...turn(0, -5, -5, 5, 5, 0) },
  },
  laugh: {
    root: { move: bob(0, -6, 0, -6, 0, -6, 0) },
    armR: keys('belly'),
    head: turn(-6, 4, -6, 4, -6),
  },
  shout: {
    armR: keys([70, 158]),
    armL: keys([70, 158]),
    head: { move: bob(0, -5, 0, -5, 0) },
    body: turn(0, 3, 0, 3, 0),
  },
  stomp: {
    legR: { scale: keys([1, 1], [1, 0.78], [1, 1], [1, 0.78], [1, 1]) },
    body: turn(0, -3, 2, -3, 0),
    arms: keys([34, -10]),
    side: { legR: keys(null, [50, -30], null, [50, -30], null) },
  },
  give: {
    aims: true,
    once: true,
    armR: keys(null, [58, 82], [58, 82]),
    side: { armR: keys(null, [60, 84], [60, 84]) },
  },
  wipe: { armR: keys([40, 120], [72, 96], [40, 120], [72, 96], [40, 120]), body: turn(0, 3, 0, 3, 0) },
  write: { armR: keys([20, 66], [26, 74], [18, 62], [24, 74], [20, 66]), head: { move: bob(4, 5, 4) } },
  sneak: {
    seconds: 1.6,
    arms: keys([40, 128]),
    head: turn(-4, 4, -4),
    legL: { scale: keys([1, 1], [1, 0.8], [1, 1], [1, 1], [1, 1]) },
    legR: { scale: keys([1, 1], [1, 1], [1, 1], [1, 0.8], [1, 1]) },
    side: {
      arms: keys([50, 118], [58, 128], [50, 118]),
      body: turn(14),
      ...inTurn('leg', [-14, -30], [20, -60], [34, 10], [6, -4], [-14, -30]),
    },
  },
  hop: { seconds: 0.8, root: { move: bob(0, -46, 0) }, arms: keys([80, 92]), side: { arms: keys([88, 90]) } },
  haunt: {
    seconds: 2,
    root: { move: bob(-4, -22, -4) },
    arms: keys([52, 96], [60, 108], [52, 96]),
    hands: keys(10),
    side: { arms: keys([82, 88], [88, 94], [82, 88]), hands: keys(10) },
  },
  /** He gives somebody one; whoever gets it does `hit`. */
  slap: {
    aims: true,
    once: true,
    seconds: 0.6,
    body: { rotate: at([0, 0.35, 0.55, 1], 0, -8, 12, 0) },
    armR: at([0, 0.35, 0.55, 1], null, [104, 168], [78, 86], null),
  },
  /** Is hit. */
  hit: {
    once: true,
    seconds: 0.6,
    root: { move: at([0, 0.25, 1], [0, 0], [-34, 0], [0, 0]) },
    body: turn(0, -12, 0),
    arms: keys(null, [60, 90], null),
    head: turn(0, -14, 0),
  },
  /** From the sky, down to where he stands. */
  fall: { once: true, seconds: 0.9, root: { move: bob(-700, -300, 0) }, arms: keys([120, 160], [130, 150], null) },
  /** Flies out of the picture, away from whoever kicks or strikes him, when that foot or hand arrives: both begin together. */
  flung: {
    aims: true,
    once: true,
    seconds: 2,
    root: { move: at([0, 0.3, 1], [0, 0], [0, 0], [-1800, -800]), rotate: at([0, 0.3, 1], 0, 0, -200) },
    arms: at([0, 0.28, 0.38, 1], null, null, [86, 96], [96, 110]),
    legs: at([0, 0.28, 0.38, 1], null, null, [30, 10], [34, 16]),
  },
  climb: {
    hangs: true,
    ...inTurn('arm', [130, 186], [112, 150], [96, 128], [112, 150], [130, 186]),
    legL: { scale: keys([1, 1], [1, 0.74], [1, 1]) },
    legR: { scale: keys([1, 0.74], [1, 1], [1, 0.74]) },
  },
  leave: { once: true, root: { scale: at([0, 0.3, 1], [1, 1], [1.08, 1.08], [0, 0]) } },
  drive: { arms: keys('wheel'), body: turn(-2, 2, -2) },
} satisfies Record<string, Motion>;

const otherSide = (part: string) => part.replace(/[LR]$/, side => (side === 'L' ? 'R' : 'L'));
/** Each limb does what the other one did, and the trunk leans the other way. */
const mirrored = ({ aims, side, ...motion }: Motion): Motion => {
  const parts = Object.entries(motion);
  const limbs = (all: object) =>
    Object.fromEntries(Object.entries(all).map(([part, does]) => [otherSide(part), does as unknown]));
  const trunk = parts.filter(([part]) => /^(root|body|head|skirt)$/.test(part)) as [string, Moves][];
  const leaning = trunk.map(([part, { rotate, move, scale }]) => {
    const moves = {
      ...(rotate && { rotate: rotate.map(([t, angle]) => [t, -angle]) }),
      ...(move && { move: move.map(([t, [x, y]]) => [t, [-x, y]]) }),
      ...(scale && { scale }),
    };
    return [part, moves] as const;
  });
  return {
    ...limbs(motion),
    ...Object.fromEntries(leaning),
    ...(aims && { aims: 'left' }),
    side: { ...Object.fromEntries(trunk), ...limbs(side ?? {}) }, // both hands are in front of him
  };
};

export const MOTIONS = {
  ...OWN,
  attackLeft: mirrored(OWN.attack),
  drinkLeft: mirrored(OWN.drink),
  eatLeft: mirrored(OWN.eat),
  giveLeft: mirrored(OWN.give),
  holdUpLeft: mirrored(OWN.holdUp),
  pointLeft: mirrored(OWN.point),
};
export type MotionName = keyof typeof MOTIONS;
/** What is done with a thing, and the same with the left hand. */
export const WITH_LEFT: { readonly [M in MotionName]?: MotionName } = {
  attack: 'attackLeft',
  drink: 'drinkLeft',
  eat: 'eatLeft',
  give: 'giveLeft',
  holdUp: 'holdUpLeft',
};
