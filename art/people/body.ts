// Bodies: a table of proportions, from which the figure, its bones and its anchor points follow.
// Everybody is drawn standing: x = 0 is the middle, y grows downwards, the ground is y = 560. A limb is drawn once, as the
// right one hanging straight down; whatever sits on the head has its own space (face centre 0,0, chin 60). Poses then put
// the bones in place.
import { group, type Hex, mix, type Svg } from '../draw.ts';
import type { Matrix, XY } from './matrix.ts';
import type { PoseName, Stance, View } from './poses.ts';

export const GROUND = 560;

export const SKINS = {
  fair: '#ffdcc2',
  light: '#ffcfa8',
  tan: '#eeb07f',
  brown: '#b9774d',
  dark: '#8a5436',
  pale: '#dfe6f7',
  green: '#a9cf8c',
  purple: '#a98ee0',
  blue: '#8fc1f0',
  red: '#f0806a',
};
/** A shadow on anybody's skin, and how much of it there is. */
export const shadeOn = ({ eerie }: { readonly eerie?: boolean }): Hex => (eerie ? '#5a6a9a' : '#d4622f');
export const SHADE = 0.24;
export type Skin = keyof typeof SKINS | `#${string}`;

/** Lengths in px; widths are half widths. */
interface Proportions {
  readonly head: number;
  readonly leg: number;
  readonly torso: number;
  readonly neck: number;
  readonly shoulder: number;
  readonly chest: number;
  readonly waist: number;
  readonly hip: number;
  readonly arm: number;
  readonly thigh: number;
  /** 0 is a round child, 1 a square man. */
  readonly jaw: number;
  readonly cheeks?: number;
  readonly skin?: Skin;
  readonly lashes?: boolean;
  readonly young?: boolean;
  readonly old?: boolean;
  /** Wears nothing above the waist. */
  readonly bare?: boolean;
  readonly muscles?: boolean;
  /** Ends in mist instead of legs. */
  readonly tail?: boolean;
  readonly eerie?: boolean;
  readonly stitches?: boolean;
  readonly horns?: boolean;
  readonly side?: boolean;
}

const WOMAN: Proportions = {
  head: 1.1,
  leg: 212,
  torso: 142,
  neck: 13,
  shoulder: 46,
  chest: 41,
  waist: 33,
  hip: 46,
  arm: 10.5,
  thigh: 21,
  jaw: 0.25,
  lashes: true,
};
const MAN: Proportions = {
  head: 1.1,
  leg: 212,
  torso: 150,
  neck: 18,
  shoulder: 60,
  chest: 55,
  waist: 47,
  hip: 47,
  arm: 14,
  thigh: 23,
  jaw: 1,
};
const GIRL: Proportions = {
  head: 1.02,
  leg: 118,
  torso: 100,
  neck: 10,
  shoulder: 35,
  chest: 33,
  waist: 32,
  hip: 38,
  arm: 9,
  thigh: 17,
  jaw: 0,
  lashes: true,
  young: true,
};
const BABY: Proportions = {
  head: 0.98,
  leg: 56,
  torso: 70,
  neck: 9,
  shoulder: 32,
  chest: 34,
  waist: 38,
  hip: 38,
  arm: 10.5,
  thigh: 18,
  jaw: 0,
  cheeks: 0.8,
  young: true,
  bare: true,
};
const MONSTER: Proportions = {
  head: 1.2,
  leg: 110,
  torso: 150,
  neck: 30,
  shoulder: 68,
  chest: 74,
  waist: 80,
  hip: 66,
  arm: 18,
  thigh: 28,
  jaw: 1,
  skin: 'purple',
  horns: true,
};
const table = <Name extends string>(rows: Record<Name, Proportions>) => rows;
const BODIES = table({
  woman: WOMAN,
  man: MAN,
  girl: GIRL,
  boy: { ...GIRL, shoulder: 38, chest: 36, hip: 36, lashes: false },
  baby: BABY,
  oldWoman: {
    ...{ ...WOMAN, leg: 150, torso: 135, chest: 46, waist: 46, hip: 50, arm: 11.5, jaw: 0.4 },
    lashes: false,
    old: true,
  },
  oldMan: { ...MAN, leg: 165, torso: 140, shoulder: 55, chest: 52, waist: 52, hip: 48, arm: 12.5, old: true },
  ghost: { ...WOMAN, skin: 'pale', tail: true, eerie: true },
  zombie: { ...MAN, skin: 'green', eerie: true, stitches: true },
  monster: MONSTER,
});
type BodyKind = keyof typeof BODIES;

const fat = (m: Proportions): Proportions => ({
  ...m,
  neck: m.neck + 5,
  shoulder: m.shoulder + 9,
  chest: m.chest + 19,
  waist: m.waist + 35,
  hip: m.hip + 24,
  arm: m.arm + 5,
  thigh: m.thigh + 10,
  cheeks: 1,
});
const round = (m: Proportions): Proportions => ({
  ...m,
  neck: m.neck + 7,
  shoulder: m.shoulder + 14,
  chest: m.chest + 33,
  waist: m.waist + 62,
  hip: m.hip + 44,
  arm: m.arm + 8,
  thigh: m.thigh + 17,
  cheeks: 1.3,
});
/** In the middle between two bodies. */
const halfway = (one: Proportions, other: Proportions): Proportions => {
  const keys = ['neck', 'shoulder', 'chest', 'waist', 'hip', 'arm', 'thigh', 'cheeks'] as const;
  return { ...one, ...Object.fromEntries(keys.map(key => [key, ((one[key] ?? 0) + (other[key] ?? 0)) / 2])) };
};
const BUILDS = {
  slim: (m: Proportions) => ({ ...m, waist: m.waist - 3, arm: m.arm - 1 }),
  normal: (m: Proportions) => m,
  plump: (m: Proportions) => halfway(m, fat(m)),
  fat,
  stout: (m: Proportions) => halfway(fat(m), round(m)),
  round,
  muscular: (m: Proportions) => ({
    ...m,
    neck: m.neck + 8,
    shoulder: m.shoulder + 18,
    chest: m.chest + 17,
    waist: m.waist + 2,
    hip: m.hip + 2,
    arm: m.arm + 6,
    thigh: m.thigh + 5,
    muscles: true,
    bare: !m.lashes,
  }),
};
export type Build = keyof typeof BUILDS;
const fromSide = (m: Proportions) => ({
  ...m,
  side: true,
  shoulder: m.shoulder * 0.72,
  chest: m.chest * 0.82,
  waist: m.waist * 0.9,
  hip: m.hip * 0.84,
});

export interface Body {
  readonly kind?: BodyKind;
  readonly build?: Build;
  readonly skin?: Skin;
  readonly view?: View;
  readonly pose?: PoseName;
}

const colourOf = (skin: Skin): Hex => (skin in SKINS ? SKINS[skin as keyof typeof SKINS] : skin);

/** [x, y, halfWidth] at both ends and the joint of a limb. */
type Joint = readonly [x: number, y: number, halfWidth: number];
type Axis = readonly [Joint, Joint, Joint];

/** All measures of a figure. */
export function measure({ kind = 'woman', build = 'normal', skin, view = 'front', pose = 'stand' }: Body = {}) {
  const whole: Proportions = BUILDS[build](BODIES[kind]);
  const m = view === 'front' || view === 'back' ? whole : fromSide(whole);
  const crotch = GROUND - m.leg;
  const top = crotch - m.torso;
  const chin = top - 7 * m.head;
  const row = (w: number, part: number) => ({ w, y: top + m.torso * part });
  const shoulder = top + m.arm * 1.15;
  const wrist = shoulder + m.torso * 0.88;
  const armX = m.side ? -4 : m.shoulder - m.arm * 0.75;
  const legX = m.side ? -3 : m.hip * 0.5 + 1;
  const skinColour = colourOf(skin ?? m.skin ?? 'light');
  const armAxis: Axis = [
    [armX, shoulder, m.arm],
    [armX, shoulder + m.torso * 0.42, m.arm * 0.88],
    [armX, wrist, m.arm * 0.7],
  ];
  const legAxis: Axis = [
    [legX, crotch - 16, m.thigh],
    [legX, crotch + m.leg * 0.46, m.thigh * 0.72],
    [legX, GROUND - 16, m.thigh * 0.48],
  ];
  return {
    ...m,
    kind,
    build,
    view,
    pose,
    back: view === 'back',
    crotch,
    top,
    chin,
    skin: skinColour,
    skinShade: mix(skinColour, shadeOn(m), SHADE),
    rows: { shoulder: row(m.shoulder, 0.05), chest: row(m.chest, 0.3), waist: row(m.waist, 0.6), hip: row(m.hip, 0.9) },
    /** [x, y, halfWidth] of shoulder, elbow and wrist. */
    armAxis,
    /** The same of hip, knee and ankle. */
    legAxis,
    /** The hand of a hanging arm. */
    hand: [m.shoulder + m.arm + 20, top + m.torso * 0.93] as const,
    /** From the side: how far ahead the far limbs are. */
    gap: { arm: m.shoulder * 0.4, leg: m.hip * 0.2 },
    headAt: { y: chin - 60 * m.head, scale: m.head },
  };
}
export type Measures = ReturnType<typeof measure>;

/** Where the pose puts the bones. */
export interface Rig {
  readonly stance: Stance;
  readonly lean: number;
  /** How far each bone is turned by itself. */
  readonly own: Readonly<Record<string, number>>;
  /** From the drawing to an upright figure. */
  readonly frames: Readonly<Record<string, Matrix>>;
  /** From the drawing to the figure in its pose. */
  readonly bones: Readonly<Record<string, { readonly turn: Matrix; readonly matrix: Matrix }>>;
  /** How high a point of the upright figure comes to lie. */
  above(point: XY): number;
  /** The point, lifted out of the ground if need be. */
  floor(point: XY): XY;
}
/** A body in a pose: what everything on it is drawn for. */
export interface Figure extends Measures {
  readonly rig: Rig;
}
/** One drawing on one bone; `z` is its depth. */
export interface Piece {
  readonly bone: string;
  readonly z: number;
  readonly svg: Svg;
}

export type Side = 'L' | 'R';
export const SIDES: readonly Side[] = ['L', 'R'];
interface Bone {
  readonly name: string;
  readonly parent: string | null;
  /** The point it turns about. */
  readonly at: XY;
  readonly side?: Side;
}

/** Bones as drawn, parents first. */
export function bonesOf(m: Measures): Bone[] {
  const [hip, knee, ankle] = m.legAxis.map(([x, y]): XY => [x, y]) as [XY, XY, XY];
  const [shoulder, elbow, wrist] = m.armAxis.map(([x, y]): XY => [x, y]) as [XY, XY, XY];
  const palm: XY = [wrist[0], wrist[1] + m.arm];
  const limbs = (side: Side): Bone[] => [
    { name: `leg${side}`, parent: 'root', at: hip, side },
    { name: `shin${side}`, parent: `leg${side}`, at: knee, side },
    { name: `foot${side}`, parent: `shin${side}`, at: ankle, side },
    { name: `arm${side}`, parent: 'body', at: shoulder, side },
    { name: `foreArm${side}`, parent: `arm${side}`, at: elbow, side },
    { name: `hand${side}`, parent: `foreArm${side}`, at: wrist, side },
    { name: `held${side}`, parent: `hand${side}`, at: palm, side },
    { name: `finger${side}`, parent: `hand${side}`, at: palm, side },
  ];
  return [
    { name: 'root', parent: null, at: [0, GROUND] },
    { name: 'body', parent: 'root', at: [0, m.crotch] },
    { name: 'skirt', parent: 'body', at: [0, m.rows.waist.y] },
    { name: 'head', parent: 'body', at: [0, m.chin + 4] },
    ...SIDES.flatMap(limbs),
  ];
}

interface Anchor {
  readonly bone: string;
  readonly x: number;
  readonly y: number;
  readonly z: number;
  /** How large things usually are there. */
  readonly size: number;
  readonly grip?: readonly [number, number];
}
export type AnchorName = 'handLeft' | 'handRight' | 'head' | 'face' | 'neck' | 'chest' | 'feet' | 'beside' | 'behind';

/** Where things can be held or worn, as points in the drawing of the bone that carries them. */
export function anchorsOf(m: Measures): Record<AnchorName, Anchor> {
  const hand = { x: 0, y: 0, size: 92, z: 64 };
  const ground = { bone: 'root', z: 90, grip: [0.5, 0.97] } as const;
  return {
    handLeft: { ...hand, bone: 'heldL' },
    handRight: { ...hand, bone: 'heldR' },
    head: { x: 0, y: -56, bone: 'head', size: 95, z: 80, grip: [0.5, 0.97] },
    face: { x: 0, y: 6, bone: 'head', size: 91, z: 76 },
    neck: { x: 0, y: m.top + 12, bone: 'body', size: 54, z: 58 },
    chest: { x: 0, y: m.rows.chest.y + 8, bone: 'body', size: 50, z: 58 },
    feet: { ...ground, x: 0, y: GROUND, size: 100 },
    beside: { ...ground, x: m.hand[0]! + 66, y: GROUND + 4, size: 130 },
    behind: { x: 0, y: m.rows.chest.y, bone: 'body', size: 250, z: 2 },
  };
}

/** Draws what sits on a head outside of a figure's parts: in head space, at the place and size of this head. */
export const onHead = (m: Measures, ...svg: Svg[]) =>
  group(`translate(0 ${m.headAt.y}) scale(${m.headAt.scale})`, ...svg);
