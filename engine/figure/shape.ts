// Shapes that hang on the slots of a figure: pictures, meshes, and those that cut or lead others.

import { frameHeight, frameWidth, type SpriteFrame } from '../picture.ts';
import { placeOn, type Region } from './atlas.ts';
import type { Bone } from './bone.ts';
import type { AttachmentFile } from './format.ts';

/** Red, green, blue and alpha, from 0 to 1. */
export type Color = readonly number[];

const WHITE: Color = [1, 1, 1, 1];

/** Of "rrggbb" or "rrggbbaa". What is written in another way is white. */
export const colorOf = (text: unknown): Color => {
  const pairs = typeof text === 'string' && /^([\da-f]{2}){3,4}$/i.test(text) ? text.match(/../g)! : [];
  return WHITE.map((white, i) => (pairs[i] ? Number.parseInt(pairs[i], 16) / 255 : white));
};

/** A bone that holds a corner, and where the corner is for it. */
interface Hold {
  readonly bone: number;
  readonly x: number;
  readonly y: number;
  readonly weight: number;
}

export interface Shape {
  readonly kind: 'picture' | 'clipping' | 'path';
  /** The region's name. */
  readonly name: string;
  /** x, y after x, y: from its slot's bone, or from the bones that hold the corners. */
  readonly points: readonly number[];
  readonly holds?: readonly (readonly Hold[])[];
  /** Three corners each. */
  readonly triangles: readonly number[];
  /** u, v after u, v. */
  readonly uvs: readonly number[];
  readonly region?: Region;
  readonly color: Color;
  /** The mesh whose movements bend this one as well. */
  readonly bendsWith?: Shape;
  /** Pictures that follow each other, itself among them. */
  readonly sequence?: readonly Shape[];
  /** A linked mesh has that of the mesh that it is linked to. */
  readonly file: AttachmentFile;
}

/** How far below its middle a thing is gripped. */
const GRIP = 0.16;

function regionOf(frame: SpriteFrame): Region {
  const { texture: page, area = { x: 0, y: 0, width: page.width, height: page.height } } = frame;
  const [wholeWidth, wholeHeight] = [frameWidth(frame), frameHeight(frame)];
  return {
    ...area,
    page,
    pageWidth: page.width,
    pageHeight: page.height,
    premultiplied: page.premultiplied,
    degrees: frame.rotated ? 270 : 0,
    wholeWidth,
    wholeHeight,
    left: (wholeWidth - area.width) / 2 + (frame.offsetX ?? 0),
    top: (wholeHeight - area.height) / 2 - (frame.offsetY ?? 0),
  };
}

/** What a figure can be given: a picture of the scene, or what another figure has worn. */
export type Gift = SpriteFrame | Shape;

/** A gift as a shape at the place of another one. What has a handle points away from the body. */
export function shapeOf(
  gift: Gift,
  { x = 0, y = 0 }: AttachmentFile,
  high: number,
  grip?: readonly [x: number, y: number],
  isLeft = false,
): Shape {
  const region = 'kind' in gift ? gift.region! : regionOf(gift);
  const { width: wide = 1, height: tall = 1 } =
    'kind' in gift ? gift.file : { width: region.wholeWidth, height: region.wholeHeight };
  const scale = high / Math.max(wide, tall);
  const [width, height] = [wide * scale, tall * scale];
  const name = gift.name ?? '';
  const [across, down] = grip ? [(grip[0] - 0.5) * high, (grip[1] - 0.5) * high] : [0, height * GRIP];
  const place = { x: x + Math.abs(across) * (isLeft ? -1 : 1), y: y + down, width, height };
  const isTurned = isLeft ? across < 0 : across > 0;
  return readShape({ ...place, scaleX: isTurned ? -1 : 1 }, name, new Map([[name, region]]))!;
}

/** The corners of a picture as shares of its size, from the upper left one clockwise. */
const CORNERS = [
  [0, 0],
  [1, 0],
  [1, 1],
  [0, 1],
] as const;
const RECTANGLE = [0, 1, 2, 0, 2, 3];
/** Longer ones are damage. */
const LONGEST_SEQUENCE = 1000;

export function readShape(
  file: AttachmentFile,
  name: string,
  regions: ReadonlyMap<string, Region>,
  source?: Shape,
): Shape | undefined {
  const { type = 'region', sequence } = file;
  if (type === 'boundingbox' || type === 'point') return undefined; // for code that asks about places: nothing to see
  const path = file.path ?? file.name ?? name;
  const about = { file, name: path, color: file.color ? colorOf(file.color) : WHITE };
  if (type === 'clipping' || type === 'path') {
    return { ...about, ...cornersOf(file, file.vertexCount ?? 0), kind: type, triangles: [], uvs: [] };
  }
  const look = (name: string): Shape => {
    const region = regions.get(name);
    const kind = 'picture' as const;
    if (type === 'region') return { ...about, name, kind, ...rectangle(file, region), ...(region && { region }) };
    const mesh = source?.file ?? file;
    const places = mesh.uvs ?? [];
    const uvs = region ? pairs(places).flatMap(([u, v]) => placeOn(region, u, v)) : places;
    const corners = source ?? cornersOf(mesh, places.length / 2);
    const { points, holds } = corners;
    return {
      ...about,
      file: mesh,
      name,
      kind,
      points,
      ...(holds && { holds }),
      triangles: mesh.triangles ?? [],
      uvs,
      ...(region && { region }),
      ...(source && (file.deform ?? file.timelines ?? true) && { bendsWith: source.bendsWith ?? source }),
    };
  };
  if (!sequence) return look(path);
  const { count, start = 1, digits = 0, setup = 0 } = sequence;
  if (!(count <= LONGEST_SEQUENCE)) throw new Error(`it has ${count} pictures`);
  const shapes: Shape[] = [];
  for (let i = 0; i < count; i++) {
    shapes.push({ ...look(path + `${start + i}`.padStart(digits, '0')), sequence: shapes });
  }
  return shapes[setup];
}

const pairs = (numbers: readonly number[]) =>
  Array.from({ length: numbers.length / 2 }, (_, i) => [numbers[i * 2]!, numbers[i * 2 + 1]!] as const);

/** A picture without an outline of its own. Without its region it has its size, but nothing to show. */
function rectangle(file: AttachmentFile, region: Region | undefined): Pick<Shape, 'points' | 'triangles' | 'uvs'> {
  const { x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1, width = 0, height = 0 } = file;
  const turn = (rotation * Math.PI) / 180;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  const whole = { left: 0, top: 0, width: 1, height: 1, wholeWidth: 1, wholeHeight: 1 };
  const cut = region ?? whole;
  const shares = CORNERS.map(
    ([across, down]) =>
      [(cut.left + across * cut.width) / cut.wholeWidth, (cut.top + down * cut.height) / cut.wholeHeight] as const,
  );
  const points = shares.flatMap(([across, down]) => {
    const [right, up] = [(across - 0.5) * width * scaleX, (0.5 - down) * height * scaleY];
    return [x + cos * right - sin * up, y + sin * right + cos * up];
  });
  const uvs = region ? shares.flatMap(([across, down]) => placeOn(region, across, down)) : [];
  return { points, triangles: RECTANGLE, uvs };
}

/** Where the corners are. A longer list than one place for each tells which bones hold them, and how much. */
function cornersOf({ vertices = [] }: AttachmentFile, count: number): Pick<Shape, 'points' | 'holds'> {
  if (vertices.length === count * 2) return { points: vertices };
  const holds: Hold[][] = [];
  const points: number[] = [];
  for (let i = 0; i < vertices.length; ) {
    const bones = vertices[i++]!;
    if (!(i + bones * 4 <= vertices.length)) throw new Error('its list of corners is cut off');
    const corner = Array.from({ length: bones }, () => {
      const [bone, x, y, weight] = vertices.slice(i, (i += 4)) as [number, number, number, number];
      points.push(x, y);
      return { bone, x, y, weight };
    });
    holds.push(corner);
  }
  return { points, holds };
}

/** Writes where the corners are in the figure's space. `bent` is how far each of the shape's places has moved. */
export function layCorners(
  { points, holds }: Shape,
  bone: Bone,
  bones: readonly Bone[],
  bent: readonly number[] | undefined,
  into: number[],
): void {
  if (!holds) {
    if (into.length !== points.length) into.length = points.length;
    const { a, b, c, d, worldX, worldY } = bone;
    for (let i = 0; i < points.length; i += 2) {
      const x = bent ? points[i]! + (bent[i] ?? 0) : points[i]!;
      const y = bent ? points[i + 1]! + (bent[i + 1] ?? 0) : points[i + 1]!;
      into[i] = a * x + c * y + worldX;
      into[i + 1] = b * x + d * y + worldY;
    }
    return;
  }
  into.length = holds.length * 2;
  let at = 0;
  for (let i = 0; i < holds.length; i++) {
    let [sumX, sumY] = [0, 0];
    for (const hold of holds[i]!) {
      const { a, b, c, d, worldX, worldY } = bones[hold.bone]!;
      const x = hold.x + (bent?.[at++] ?? 0);
      const y = hold.y + (bent?.[at++] ?? 0);
      sumX += (a * x + c * y + worldX) * hold.weight;
      sumY += (b * x + d * y + worldY) * hold.weight;
    }
    into[i * 2] = sumX;
    into[i * 2 + 1] = sumY;
  }
}
