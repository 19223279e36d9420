// Draws what the slots of a figure show.

import type { Slot } from '../figure/slot.ts';
import type { Skeleton } from '../skeleton.ts';
import { cutTriangles, trianglesOf } from './clip.ts';
import { INK, type Piece } from './piece.ts';
import { pixelsOf } from './pixels.ts';

const MODES = { normal: 'normal', additive: 'normal', multiply: 'multiply', screen: 'screen' } as const;

/** Where the corners of the slot at hand are. */
const corners: number[] = [];

/** Hidden pictures keep their places as patches without size: a figure that blinks must not disturb the others. */
export function paintFigure(next: () => Piece, figure: Skeleton): void {
  const pose = figure.pose();
  if (!pose) return;
  /** The triangles that a clipping shape lets pictures show in, and the slot that ends it. */
  let cut: { readonly holes: readonly (readonly number[])[]; readonly end: string | undefined } | undefined;
  for (const slot of pose.order) {
    const { shape } = slot;
    if (shape?.kind === 'clipping') {
      pose.corners(slot, corners);
      cut = { holes: trianglesOf(corners), end: shape.file.end };
    } else {
      const alpha = shape?.kind === 'picture' && shape.region ? figure.alphaOf(slot) * shape.color[3]! : 0;
      if (alpha > 0) pose.corners(slot, corners);
      // The dark parts of a picture can have a colour of their own: it is drawn first, and the light is added.
      if (slot.dark) {
        const piece = next();
        lay(piece, slot, alpha, cut?.holes);
        piece.ink += INK.negative;
        piece.mix(slot.dark);
      }
      const piece = next();
      lay(piece, slot, alpha, cut?.holes);
      if (slot.dark || slot.file.blend === 'additive') piece.ink += INK.glow;
      mixColors(piece, slot);
    }
    if (cut?.end === slot.file.name) cut = undefined;
  }
}

function mixColors(piece: Piece, { shape, color }: Slot): void {
  if (color[0]! + color[1]! + color[2]! < 3) piece.mix(color);
  if (shape && shape.color[0]! + shape.color[1]! + shape.color[2]! < 3) piece.mix(shape.color);
}

function lay(piece: Piece, { shape, file }: Slot, alpha: number, holes?: readonly (readonly number[])[]): void {
  piece.alpha = alpha;
  piece.blendMode = MODES[file.blend as keyof typeof MODES] ?? 'normal';
  if (shape?.region) {
    piece.texture = pixelsOf(shape.region.page);
    if (shape.region.premultiplied) piece.ink += INK.light;
  }
  if (!shape || alpha === 0) for (let i = 0; i < 4; i++) piece.corner(0, 0, 0, 0);
  else if (holes) cutTriangles(piece, corners, shape, holes);
  else if (shape.points.length === 8 && !shape.holds && shape.triangles.length === 6) {
    for (let i = 0; i < 8; i += 2) piece.corner(corners[i]!, -corners[i + 1]!, shape.uvs[i]!, shape.uvs[i + 1]!);
  } else {
    const put = (i: number) =>
      piece.corner(corners[i * 2]!, -corners[i * 2 + 1]!, shape.uvs[i * 2]!, shape.uvs[i * 2 + 1]!);
    for (let i = 0; i + 2 < shape.triangles.length; i += 3) {
      // Each triangle is a patch whose last two corners are one.
      for (const corner of [0, 1, 2, 2]) put(shape.triangles[i + corner]!);
    }
  }
}
