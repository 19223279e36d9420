// Damage in a figure's file costs the part that it is in, and nothing else.

import type { ConstraintFile, FigureFile } from './format.ts';
import type { Shape } from './shape.ts';

/** Says that the figure has something which is not shown. */
type LeaveOut = (what: string) => void;

const listOf = <T extends object>(list: readonly T[] | undefined): readonly T[] =>
  Array.isArray(list) ? list.filter(entry => typeof entry === 'object' && entry) : [];

/** The file without slots and rules that hang on what it lacks. */
export function withoutStrays(file: FigureFile, leaveOut: LeaveOut): FigureFile {
  const bones = new Set(file.bones.map(bone => bone?.name));
  const slots = listOf(file.slots).filter(({ name, bone }) => {
    const isWhole = typeof name === 'string' && bones.has(bone);
    if (!isWhole) leaveOut(`the slot "${name}", whose bone "${bone}" it lacks`);
    return isWhole;
  });
  const known = (rules: readonly ConstraintFile[] | undefined, targets = bones) =>
    listOf(rules).filter(({ name, bones: moved, target }) => {
      const isWhole = moved?.length > 0 && [...moved].every(bone => bones.has(bone)) && targets.has(target);
      if (!isWhole) leaveOut(`the rule "${name}", whose bones it lacks`);
      return isWhole;
    });
  const roads = new Set(slots.map(({ name }) => name));
  const places = file.bones.map(bone => bone ?? { name: '' }); // meshes count them
  return {
    ...file,
    bones: places,
    slots,
    ik: known(file.ik),
    transform: known(file.transform),
    path: known(file.path, roads),
  };
}

/** Fails for a shape that cannot be laid out. */
export function checkShape({ points, holds, triangles, uvs, kind }: Shape, bones: number): void {
  const corners = holds?.length ?? points.length / 2;
  const isHeld = holds?.every(corner =>
    corner.every(({ bone }) => Number.isInteger(bone) && bone >= 0 && bone < bones),
  );
  if (isHeld === false) throw new Error('it hangs on bones that are missing');
  if (triangles.some(corner => !(corner < corners))) throw new Error('it has triangles without corners');
  if (kind === 'picture' && uvs.length > 0 && uvs.length !== corners * 2) throw new Error('its outline has gaps');
}

/** Does something again and again, until it fails once. */
export function untilBroken<A, B>(act: (a: A, b: B) => void, tell: (why: string) => void): (a: A, b: B) => void {
  let isBroken = false;
  return (a, b) => {
    if (isBroken) return;
    try {
      act(a, b);
    } catch (error) {
      isBroken = true;
      tell((error as Error).message);
    }
  };
}
