// The maths of poses and motions: where every bone goes, and how that changes with time.
import { bonesOf, type Figure, GROUND, type Measures, type Rig, SIDES, type Side } from './body.ts';
import type { Load } from './load.ts';
import { apply, degrees, type Matrix, pinned, rotation, scaling, times, type XY } from './matrix.ts';
import { MOTIONS, type Motion, type MotionName, type Moves, type Track, type Way } from './motions.ts';
import { type Bend, type HandPlace, type PoseName, stanceOf } from './poses.ts';

/**
 * Places for a right hand: [x from the front, x from the side, y]; the first ones in the head's space, the others on the trunk.
 */
const ON_HEAD: { readonly [P in HandPlace]?: readonly [number, number, number] } = {
  mouth: [8, 62, 50],
  nose: [6, 62, 34],
  chin: [4, 50, 66],
  ear: [66, -32, 14],
  eyes: [26, 52, 10],
  rope: [7, 20, -104],
};
const ON_TRUNK: { readonly [P in HandPlace]?: (m: Measures) => readonly [number, number, number] } = {
  farShoulder: m => [6 - m.shoulder, m.chest + 4, m.top + 26],
  farElbow: m => [6 - m.chest, m.chest + 10, m.rows.chest.y + 14],
  palms: m => [5 - m.arm, m.chest * 0.9, m.rows.chest.y + 20], // together, turned up
  wheel: m => [30, m.chest + 46, m.rows.chest.y + 6],
  belly: m => [10, m.waist * 0.7, m.rows.waist.y + 6],
  table: m => [24, m.chest + 40, m.rows.waist.y + 2],
  cradle: m => [-m.chest * 0.3, m.chest + 30, m.rows.waist.y - 4], // one forearm on the other
  neighbour: m => [-m.shoulder - 34, m.chest + 40, m.rows.chest.y + 6], // across the chest, to whoever stands there
  hip: m => [m.waist + 8, 4, m.rows.waist.y + 10],
};

const CHAIN = { arm: ['arm', 'foreArm', 'hand'], leg: ['leg', 'shin', 'foot'] };
const limbOf = (name: string) => (/^arm[LR]$/.test(name) ? 'arm' : /^leg[LR]$/.test(name) ? 'leg' : undefined);
const sideOf = (name: string) => name.slice(-1) as Side;

/** The point that a right hand goes to. */
function placeOf(m: Measures, frames: Rig['frames'], side: Side, place: HandPlace): XY {
  const { y: headY, scale } = m.headAt;
  const onHead = ON_HEAD[place];
  if (onHead) return [onHead[m.side ? 1 : 0] * scale, onHead[2] * scale + headY];
  const onTrunk = ON_TRUNK[place]?.(m);
  if (onTrunk) return [onTrunk[m.side ? 1 : 0], onTrunk[2]];
  const [x, y] = apply(frames[`leg${side}`]!, m.legAxis[1]);
  return [m.side ? x : Math.abs(x), y - m.thigh * 0.7]; // the knee
}

/** Upper arm and forearm that bring the hand to a place, or near it; elbows stay low and off the trunk. */
function reach(m: Measures, frames: Rig['frames'], side: Side, place: HandPlace): Bend {
  const [[sx, sy], [, ey], [, wrist]] = m.armAxis;
  const [a, b] = [ey - sy, wrist - ey + m.arm];
  const [px, py] = placeOf(m, frames, side, place);
  const x = px - sx - (m.side && side === 'L' ? m.gap.arm : 0);
  const y = py - sy;
  const towards = degrees(x, y);
  const d = Math.hypot(x, y);
  const bow = m.side ? -35 : 35;
  if (d > a + b && y < 0) return [towards - bow, towards + bow, (d * 0.61) / a, (d * 0.61) / b]; // stretched round the head
  const corner = (Math.acos(Math.max(-1, Math.min(1, (a * a + d * d - b * b) / (2 * a * d)))) * 180) / Math.PI;
  /** From the elbow to the place. */
  const rest = (upper: number): XY => {
    const [ex, ey2] = apply(rotation(-upper), [0, a]);
    return [x - ex, y - ey2];
  };
  const [low, high] = m.side ? [-70, 110] : [-10, 110];
  const cost = (upper: number) => Math.abs(Math.hypot(...rest(upper)) - b) + upper * 0.05;
  const [upper] = [towards - corner, towards + corner, low, high]
    .filter(u => u >= low && u <= high)
    .sort((u, v) => cost(u) - cost(v)) as [number];
  const lower = degrees(...rest(upper));
  return [upper, lower + 360 * Math.round((upper - lower) / 360)];
}

/**
 * How far the bones of a limb turn in the drawing, clockwise from hanging
 * straight, and their lengths. `end` is where hand or foot point.
 */
function bent(
  m: Measures,
  { frames, lean }: Pick<Rig, 'frames' | 'lean'>,
  limb: string,
  way: Bend | HandPlace,
  end?: number,
) {
  const place = typeof way === 'string';
  const [upper, lower, ...lengths] = place ? reach(m, frames, sideOf(limb), way) : way;
  const tilt = m.side && !place ? lean : 0;
  const tip = end ?? (m.side && limbOf(limb) === 'leg' ? lower * 0.4 : undefined);
  return {
    turns: [-upper - tilt, upper - lower, tip === undefined ? 0 : lower - tip - (place ? lean : 0)],
    lengths,
  };
}

/** Puts every bone where the pose wants it. */
function rig(m: Measures): Rig {
  const stance = stanceOf(m.pose, m.view);
  const { lean = 0 } = stance;
  const own: Record<string, number> = { head: stance.head ?? 0 };
  const lengths: Record<string, number | undefined> = {};
  const frames: Record<string, Matrix> = {};
  const turns: Record<string, Matrix> = {};
  const wayOf = { armL: stance.armL ?? stance.arms, armR: stance.armR ?? stance.arms };
  for (const { name, parent, at, side } of bonesOf(m)) {
    const limb = limbOf(name);
    const left = limb && side === 'L';
    if (limb) {
      const way = limb === 'arm' ? wayOf[side === 'L' ? 'armL' : 'armR'] : stance.legs;
      const bend = bent(m, { frames, lean }, name, way ?? [0, 0], limb === 'leg' ? stance.feet : stance.hands);
      CHAIN[limb].forEach((bone, i) => {
        own[bone + side] = bend.turns[i]!;
        lengths[bone + side] = bend.lengths[i];
      });
    }
    // The left limb is the right one mirrored or, from the side, farther ahead.
    const carried = times(turns[parent ?? ''] ?? scaling(1), scaling(left && !m.side ? -1 : 1, 1));
    turns[name] = times(carried, rotation(own[name] ?? 0));
    const joint: XY = left ? [m.side ? at[0] + m.gap[limb] : -at[0], at[1]] : at;
    const length = scaling(1, lengths[name] ?? 1);
    frames[name] = pinned(times(turns[name], length), at, apply(frames[parent ?? ''] ?? scaling(1), joint));
  }

  // The whole figure leans, looks left or right, and comes down to the ground.
  const whole = times(scaling(m.view === 'left' ? -1 : 1, 1), rotation(lean));
  const [shoulder, , wrist] = m.armAxis;
  const [hip, knee, ankle] = m.legAxis;
  const ends: readonly (readonly [bone: string, point: readonly [number, number, ...number[]], radius: number])[] = [
    ['head', [0, m.headAt.y], 60 * m.headAt.scale],
    ...SIDES.flatMap(
      s =>
        [
          [`foot${s}`, ankle, 16],
          [`shin${s}`, knee, m.thigh * 0.7],
          [`leg${s}`, hip, m.thigh],
          [`arm${s}`, shoulder, m.arm],
          [`foreArm${s}`, wrist, m.arm * 1.6],
        ] as const,
    ),
  ];
  const reaches = ends.map(([bone, point, r]) => {
    const [x, y] = apply(whole, apply(frames[bone]!, point));
    return { left: x - r, right: x + r, bottom: y + r };
  });
  const [a, b, c, d] = whole;
  const middle = (Math.min(...reaches.map(r => r.left)) + Math.max(...reaches.map(r => r.right))) / 2;
  const x = Math.abs(lean) > 60 ? middle : apply(whole, [0, m.crotch])[0];
  const placed: Matrix = [a, b, c, d, -x, GROUND - Math.max(...reaches.map(r => r.bottom))];
  const above = (point: XY) => GROUND - 3 - apply(placed, point)[1];
  return {
    stance,
    lean,
    own,
    frames,
    above,
    bones: Object.fromEntries(
      Object.keys(frames).map(name => [
        name,
        { turn: times(whole, turns[name]!), matrix: times(placed, frames[name]!) },
      ]),
    ),
    floor: ([px, py]) => {
      const sunk = Math.min(0, above([px, py]));
      return [px + b * sunk, py + d * sunk];
    },
  };
}
/** A body in its pose. */
export const posed = (m: Measures): Figure => ({ ...m, rig: rig(m) });

// ---- motions --------------------------------------------------------------------------------
export type Tracks = Readonly<Record<string, Moves>>;

/** In hand widths, out of the fist. */
const FINGERS = { point: { move: [0, 1.5], rotate: 0 }, thumb: { move: [-1.5, 0], rotate: 90 } } as const;

type Part = Moves | Track<Way> | Track<number> | keyof typeof FINGERS;
const isTrack = <V>(part: Moves | Track<V> | undefined): part is Track<V> => Array.isArray(part);
/** One entry for each side: { arms } is { armL, armR }. */
const sided = (motion: object): Record<string, Part> =>
  Object.fromEntries(
    Object.entries(motion).flatMap(([name, part]) =>
      /^(arm|leg|hand)s$/.test(name) ? SIDES.map(side => [name.slice(0, -1) + side, part]) : [[name, part]],
    ),
  );

const NO_LOAD: Load = {
  hands: [],
  large: [],
  lifted: [],
  isCarrying: false,
  isHugged: false,
  isJoint: false,
  hasGown: false,
};
const shortStep = (way: Way): Way => (Array.isArray(way) ? [way[0] * STEP, way[1] * STEP] : way);
/** How much of a step a gown allows. */
const STEP = 0.3;
/** Poses that need no arms. */
const FREE: readonly PoseName[] = ['stand', 'sit', 'floor', 'kneel', 'crouch'];
const LIFTED: Bend = [38, 164];
/** The free hand does what is the right one's; without one nothing is lifted to the face. Large things stay beside the body. */
function withFreeHand(table: Record<string, Part>, { free, large }: Load): Record<string, Part> {
  const swapped = Object.entries(table).map(([bone, part]): [string, Part] => [
    free === 'L' && /^(arm|hand)/.test(bone) ? bone.slice(0, -1) + (sideOf(bone) === 'L' ? 'R' : 'L') : bone,
    part,
  ]);
  const low = large.filter(side => side !== free).map(side => [`arm${side}`, still<Way>(null)]);
  return {
    ...Object.fromEntries(swapped),
    ...(!free && { armR: table.armL ?? still<Way>(null) }),
    ...Object.fromEntries(low),
  };
}
/** Nobody covers his eyes or ears with what he holds; and what takes both arms has those that the motion leaves free. */
function loaded(
  { pose }: Measures,
  table: Record<string, Part>,
  { hands, lifted, isCarrying, isJoint, hasGown }: Load = NO_LOAD,
  swings = false,
) {
  const isLaden = isCarrying || pose === 'cradle' || pose === 'hold';
  const covers = (part?: Part) =>
    Array.isArray(part) && part.length > 0 && part.every(([, way]) => way === 'eyes' || way === 'ear');
  const arms = SIDES.flatMap((side): [string, Part][] => {
    const part = table[`arm${side}`];
    if (hands.includes(side) && table.armL === table.armR && covers(part)) return [[`arm${side}`, still<Way>(null)]];
    if (swings && isLaden) return [[`arm${side}`, still<Way>(FREE.includes(pose) ? 'table' : null)]];
    if (isTrack(part as Track<Way>) || !FREE.includes(pose)) return [];
    const way = isJoint ? 'palms' : lifted.includes(side) ? LIFTED : isCarrying ? 'table' : undefined;
    return way ? [[`arm${side}`, still<Way>(way)]] : [];
  });
  const legs = SIDES.flatMap((side): [string, Part][] => {
    const part = table[`leg${side}`] as Moves | Track<Way> | undefined;
    return hasGown && isTrack(part) ? [[`leg${side}`, part.map(([t, way]) => [t, shortStep(way)] as const)]] : [];
  });
  return { ...table, ...Object.fromEntries([...arms, ...legs]) };
}

/** A motion's tracks for one figure, counted from the figure's pose. */
export function tracksOf(m: Figure, name: MotionName, load?: Load): Tracks {
  const { side, aims: _, falls: __, hangs: ___, free, firm, swings, once, seconds, ...front }: Motion = MOTIONS[name];
  const parts = sided({ ...front, ...(m.side && side) });
  const table = loaded(m, free && load ? withFreeHand(parts, load) : parts, load, swings);
  const { own, bones } = m.rig;
  const tracks: Record<string, { -readonly [K in keyof Moves]: Moves[K] }> = {};
  const movesOf = (bone: string) => (tracks[bone] ??= {});
  /** -1 where the drawing is mirrored. */
  const mirror = (bone: string) => {
    const [a, b, c, d] = bones[bone]!.turn;
    return Math.sign(a * d - b * c);
  };

  for (const [bone, part] of Object.entries(table)) {
    const limb = limbOf(bone);
    const s = sideOf(bone);
    if (part === 'point' || part === 'thumb') {
      const { move, rotate } = FINGERS[part];
      const flip = m.side ? -1 : 1;
      const out = apply(bones[`hand${s}`]!.turn, [move[0] * flip * m.arm, move[1] * m.arm]);
      movesOf(bone).move = still(out);
      movesOf(bone).rotate = still(rotate * flip * mirror(bone));
    } else if (!isTrack<Way | number>(part)) {
      const turns = limb ? -mirror(bone) : mirror(bone);
      const space = bone === 'root' ? scaling(m.view === 'left' ? -1 : 1, 1) : bones.body!.turn;
      const moves = movesOf(bone);
      if (part.rotate) moves.rotate = part.rotate.map(([t, v]) => [t, v * turns]);
      if (part.move) moves.move = part.move.map(([t, v]) => [t, apply(space, v)]);
      if (part.scale) moves.scale = part.scale;
    } else if (limb) {
      const hand = limb === 'arm' ? (table[`hand${s}`] as Moves | Track<number> | undefined) : undefined;
      const steps = (part as Track<Way>).map(([t, way]) =>
        way
          ? bent(m, m.rig, bone, way, isTrack(hand) ? valueAt(hand, t) : undefined).turns
          : CHAIN[limb].map(link => own[link + s]),
      );
      CHAIN[limb].forEach((link, i) => {
        const turned = steps.map(turns => (turns[i]! - own[link + s]!) * mirror(link + s));
        movesOf(link + s).rotate = part.map(([t], k) => [t, turned[k]!]);
      });
    }
  }

  // Held things stay upright while the arm turns, unless they are gripped firmly.
  for (const s of firm ? [] : SIDES) {
    const angle = (bone: string, t: number) => valueAt(tracks[bone + s]?.rotate ?? still(0), t);
    const upright = tracks[`arm${s}`]?.rotate?.map(
      ([t]) => [t, angle('held', t) - CHAIN.arm.reduce((sum, bone) => sum + angle(bone, t), 0)] as const,
    );
    if (upright) movesOf(`held${s}`).rotate = upright;
  }
  return tracks;
}

const still = <V>(value: V): Track<V> => [
  [0, value],
  [1, value],
];
/** The keys around a time, and how far it is from one to the other: soft in, soft out. */
const around = <V>(track: Track<V>, t: number): [V, V, number] => {
  const found = track.findIndex(([time]) => time >= t);
  const i = Math.max(1, found < 0 ? track.length - 1 : found);
  const [[t0, a], [t1, b]] = [track[i - 1]!, track[i]!];
  const f = Math.min(1, (t - t0) / (t1 - t0));
  return [a, b, f * f * (3 - 2 * f)];
};
const between = (a: number, b: number, f: number) => a + (b - a) * f;
const valueAt = (track: Track<number>, t: number) => between(...around(track, t));
const pointAt = (track: Track<XY>, t: number): XY => {
  const [a, b, f] = around(track, t);
  return [between(a[0], b[0], f), between(a[1], b[1], f)];
};

interface PlacedBone {
  readonly name: string;
  readonly parent: string | null;
  readonly x: number;
  readonly y: number;
}
/** Where every bone is at time 0..1 of a motion; shows a motion without a player, and documents the maths. */
export function frameOf(bones: readonly PlacedBone[], tracks: Tracks = {}, t = 0): Record<string, Matrix> {
  const placed: Record<string, Matrix> = {};
  for (const { name, parent, x, y } of bones) {
    const { rotate = still(0), move = still<XY>([0, 0]), scale = still<XY>([1, 1]) } = tracks[name] ?? {};
    const [mx, my] = pointAt(move, t);
    const here = times(rotation(valueAt(rotate, t)), scaling(...pointAt(scale, t)));
    placed[name] = times(placed[parent ?? ''] ?? scaling(1), pinned(here, [x, y], [x + mx, y + my]));
  }
  return placed;
}
