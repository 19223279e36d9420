// Rules ("constraints") that move the bones of a figure after its animations have done so.

import { angleOf, type Bone, shortest } from './bone.ts';
import type { Rule } from './data.ts';
import type { ConstraintFile, FigureFile, KeyFile } from './format.ts';
import { followPath } from './path.ts';

type Settings = KeyFile | ConstraintFile;

const numberIn =
  (settings: Settings, ...names: readonly string[]) =>
  (other: number) =>
    (names.map(name => (settings as KeyFile)[name]).find(value => value !== undefined) as number | undefined) ?? other;

/** Reads how strongly a rule works, of itself or from a key on. */
export const mixesOf = {
  ik: (settings: Settings) => [
    numberIn(settings, 'mix')(1),
    numberIn(settings, 'softness')(0),
    settings.bendPositive === false ? -1 : 1,
    settings.compress ? 1 : 0,
    settings.stretch ? 1 : 0,
  ],
  transform(settings: Settings) {
    const x = numberIn(settings, 'mixX', 'translateMix')(1);
    const scaleX = numberIn(settings, 'mixScaleX', 'scaleMix')(1);
    return [
      numberIn(settings, 'mixRotate', 'rotateMix')(1),
      x,
      numberIn(settings, 'mixY')(x),
      scaleX,
      numberIn(settings, 'mixScaleY')(scaleX),
      numberIn(settings, 'mixShearY', 'shearMix')(1),
    ];
  },
  path(settings: Settings) {
    const x = numberIn(settings, 'mixX', 'translateMix')(1);
    return [numberIn(settings, 'mixRotate', 'rotateMix')(1), x, numberIn(settings, 'mixY')(x)];
  },
} as const;

/** All rules of a figure, in the order in which they work. */
export function readRules(file: FigureFile): Rule[] {
  const kinds = {
    ik: (rule: ConstraintFile) => ({ strength: mixesOf.ik(rule), apply: reachFor(rule) }),
    transform: (rule: ConstraintFile) => ({ strength: mixesOf.transform(rule), apply: takeAfter(rule) }),
    path: (rule: ConstraintFile) => ({
      strength: [numberIn(rule, 'position')(0), numberIn(rule, 'spacing')(0), ...mixesOf.path(rule)],
      apply: followPath(rule),
    }),
  };
  return (['ik', 'transform', 'path'] as const)
    .flatMap(kind =>
      (file[kind] ?? []).map(rule => ({
        id: `${kind} ${rule.name}`,
        order: rule.order ?? 0,
        ofSkin: rule.skin ?? false,
        ...kinds[kind](rule),
      })),
    )
    .sort((a, b) => a.order - b.order);
}

const RADIANS = Math.PI / 180;
const HALVINGS = 30;

/** One bone points at its target; two bend so that the tip of the second one touches it. */
function reachFor({ bones, target, uniform }: ConstraintFile): Rule['apply'] {
  return (body, strength) => {
    const { worldX, worldY } = body.bone(target);
    const first = body.bone(bones[0]!);
    const goal = within(first, worldX - first.worldX, worldY - first.worldY);
    if (bones.length > 1) bend(first, body.bone(bones[1]!), goal, strength, uniform === true);
    else point(first, goal, strength, uniform === true);
  };
}

/** A way in the figure's space, as the bone's own turns and lengths are counted. */
function within(bone: Bone, x: number, y: number): readonly [number, number] {
  const [a, b, c, d] = bone.frame();
  const size = a * d - b * c;
  return size === 0 ? [0, 0] : [(d * x - c * y) / size, (a * y - b * x) / size];
}

function lengthen(bone: Bone, times: number, isUniform: boolean): void {
  bone.scaleX *= times;
  if (isUniform) bone.scaleY *= times;
}

function point(bone: Bone, [x, y]: readonly [number, number], strength: readonly number[], isUniform: boolean): void {
  const [mix, , , compress, stretch] = strength as [number, number, number, number, number];
  const back = bone.scaleX < 0 ? 180 : 0;
  bone.rotation += shortest(angleOf(x, y) + back - bone.shearX - bone.rotation) * mix;
  const [far, reach] = [Math.hypot(x, y), bone.length * Math.abs(bone.scaleX)];
  if (reach > 0 && (far < reach ? compress : stretch)) lengthen(bone, (far / reach - 1) * mix + 1, isUniform);
}

function bend(
  first: Bone,
  second: Bone,
  [x, y]: readonly [number, number],
  [mix = 1, softness = 0, side = 1, , stretch = 0]: readonly number[],
  isUniform: boolean,
): void {
  const [turnX, turnY] = [first.shearX * RADIANS, first.shearY * RADIANS];
  const straight = Math.atan2(second.y, second.x);
  const length = second.length * Math.abs(second.scaleX);
  /** From the first joint to the tip, as if the first bone was not turned, with the second one bent so far. */
  const tip = (bent: number) => {
    const [alongX, alongY] = [
      second.x + Math.cos(straight + bent) * length,
      second.y + Math.sin(straight + bent) * length,
    ];
    return [
      Math.cos(turnX) * first.scaleX * alongX - Math.sin(turnY) * first.scaleY * alongY,
      Math.sin(turnX) * first.scaleX * alongX + Math.cos(turnY) * first.scaleY * alongY,
    ] as const;
  };
  const reach = Math.hypot(...tip(0));
  const goal = Math.hypot(x, y);
  let far = goal;
  // Near its full length the limb slows down.
  const soft = softness * Math.abs(first.scaleX);
  const over = far - reach + soft;
  if (soft > 0 && over > 0) far = reach - soft + (over < soft * 2 ? over - (over * over) / (soft * 4) : soft);
  let [low, high] = [0, Math.PI];
  if (far >= reach) high = 0;
  for (let i = 0; i < HALVINGS && high > 0; i++) {
    const middle = (low + high) / 2;
    if (Math.hypot(...tip(middle * side)) > far) low = middle;
    else high = middle;
  }
  const bent = high * side;
  const back = second.scaleX < 0 ? 180 : 0;
  first.rotation += shortest(angleOf(x, y) - angleOf(...tip(bent)) - first.rotation) * mix;
  second.rotation += shortest((straight + bent) / RADIANS + back - second.shearX - second.rotation) * mix;
  if (stretch && reach > 0 && goal > reach) lengthen(first, (goal / reach - 1) * mix + 1, isUniform);
}

/** Bones take on how another one is turned, moved and scaled; "relative" adds that to their own. */
function takeAfter(rule: ConstraintFile): Rule['apply'] {
  const offset = (name: string, other = 0) => numberIn(rule, name)(other);
  const add = {
    rotation: offset('rotation'),
    x: offset('x'),
    y: offset('y'),
    scaleX: offset('scaleX'),
    scaleY: offset('scaleY'),
    shearY: offset('shearY'),
  };
  const isRelative = rule.relative === true;
  return (body, strength) => {
    const target = body.bone(rule.target);
    const bones = rule.bones.map(name => body.bone(name));
    for (const bone of bones) (rule.local ? takeOwn : takeSeen)(bone, target, add, strength, isRelative);
    if (!rule.local) for (const bone of bones) bone.settle();
  };
}

type Offsets = Readonly<Record<'rotation' | 'x' | 'y' | 'scaleX' | 'scaleY' | 'shearY', number>>;

/** Against their parents. */
function takeOwn(bone: Bone, target: Bone, add: Offsets, strength: readonly number[], isRelative: boolean): void {
  const [turn, x, y, scaleX, scaleY, shear] = strength as [number, number, number, number, number, number];
  const own = isRelative ? 0 : 1;
  const turned = (degrees: number) => (isRelative ? degrees : shortest(degrees));
  bone.rotation += turned(target.rotation + add.rotation - bone.rotation * own) * turn;
  bone.x += (target.x + add.x - bone.x * own) * x;
  bone.y += (target.y + add.y - bone.y * own) * y;
  bone.shearY += turned(target.shearY + add.shearY - bone.shearY * own) * shear;
  if (isRelative) {
    bone.scaleX *= (target.scaleX - 1 + add.scaleX) * scaleX + 1;
    bone.scaleY *= (target.scaleY - 1 + add.scaleY) * scaleY + 1;
  } else {
    bone.scaleX += (target.scaleX + add.scaleX - bone.scaleX) * scaleX;
    bone.scaleY += (target.scaleY + add.scaleY - bone.scaleY) * scaleY;
  }
}

/** In the figure's space. */
function takeSeen(bone: Bone, target: Bone, add: Offsets, strength: readonly number[], isRelative: boolean): void {
  const [turn, moveX, moveY, scaleX, scaleY, shear] = strength as [number, number, number, number, number, number];
  const own = isRelative ? 0 : 1;
  const side = target.a * target.d - target.b * target.c < 0 ? -1 : 1;
  const [targetX, targetY] = [angleOf(target.a, target.b), angleOf(target.c, target.d)];
  let [angleX, angleY] = [angleOf(bone.a, bone.b), angleOf(bone.c, bone.d)];
  let [long, high] = [Math.hypot(bone.a, bone.b), Math.hypot(bone.c, bone.d)];

  const turned = shortest(targetX + add.rotation * side - angleX * own) * turn;
  angleX += turned;
  angleY += turned;
  const goalX = target.a * add.x + target.c * add.y + target.worldX;
  const goalY = target.b * add.x + target.d * add.y + target.worldY;
  bone.worldX += (goalX - bone.worldX * own) * moveX;
  bone.worldY += (goalY - bone.worldY * own) * moveY;
  const [longer, higher] = [Math.hypot(target.a, target.b) + add.scaleX, Math.hypot(target.c, target.d) + add.scaleY];
  if (isRelative) {
    long *= (longer - 1) * scaleX + 1;
    high *= (higher - 1) * scaleY + 1;
  } else {
    long += (longer - long) * scaleX;
    high += (higher - high) * scaleY;
  }
  const leaning = shortest(targetY - targetX - (isRelative ? 90 : angleY - angleX));
  angleY += (leaning + add.shearY * side) * shear;
  [bone.a, bone.b] = [Math.cos(angleX * RADIANS) * long, Math.sin(angleX * RADIANS) * long];
  [bone.c, bone.d] = [Math.cos(angleY * RADIANS) * high, Math.sin(angleY * RADIANS) * high];
}
