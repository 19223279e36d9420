// Sprite sheets: one texture, and a property list that tells its parts. There are four forms of the list.

import type { Mesh, SpriteFrame, Texture } from '../../../engine/picture.ts';

export interface SpriteAtlas {
  readonly texture: Texture;
  readonly frames: ReadonlyMap<string, SpriteFrame>;
}

type Row = Readonly<Record<string, unknown>>;

/** "{{1,2},{3,4}}" as numbers. What is missing is 0. */
const numbers = (text: unknown) =>
  String(text ?? '')
    .replace(/[{}]/g, '')
    .split(',')
    .map(part => Number.parseFloat(part) || 0);

const KEYS = {
  1: { rotated: 'rotated', size: 'sourceSize', offset: 'offset', area: 'frame' },
  2: { rotated: 'rotated', size: 'sourceSize', offset: 'offset', area: 'frame' },
  3: { rotated: 'textureRotated', size: 'spriteSourceSize', offset: 'spriteOffset', area: 'textureRect' },
} as const;

function readFrame(row: Row, format: number): Omit<SpriteFrame, 'texture' | 'name'> {
  const keys = KEYS[format as keyof typeof KEYS];
  const number = (key: string) => Number(row[key]) || 0;
  const [sourceWidth = 0, sourceHeight = 0] = keys
    ? numbers(row[keys.size])
    : [number('originalWidth'), number('originalHeight')];
  const [offsetX = 0, offsetY = 0] = keys ? numbers(row[keys.offset]) : [number('offsetX'), number('offsetY')];
  const [x = 0, y = 0, width = 0, height = 0] = keys
    ? numbers(row[keys.area])
    : [number('x'), number('y'), number('width'), number('height')];
  return {
    area: { x, y, width, height },
    rotated: keys ? row[keys.rotated] === true : false,
    sourceWidth,
    sourceHeight,
    offsetX,
    offsetY,
  };
}

function readMesh(row: Row): Mesh | undefined {
  if (row.triangles === undefined) return undefined;
  const list = (key: string) => String(row[key]).trim().split(/\s+/).map(Number);
  const [corners, places] = [list('vertices'), list('verticesUV')];
  const every = (values: number[], second: 0 | 1) => values.filter((_, i) => i % 2 === second);
  return {
    triangles: list('triangles'),
    x: every(corners, 0),
    y: every(corners, 1),
    u: every(places, 0),
    v: every(places, 1),
  };
}

export function _parsePlist(list: Row, texture: Texture): SpriteAtlas {
  const { metadata, frames } = list as { metadata?: { format?: number }; frames?: Record<string, Row> };
  const format = metadata?.format ?? 0;
  const read = Object.entries(frames ?? {}).map(([key, row]) => {
    const name = key.replace(/\.[^.]*$/, '');
    const mesh = readMesh(row);
    return [name, { texture, name, ...readFrame(row, format), ...(mesh && { mesh }) }] as const;
  });
  return { texture, frames: new Map(read) };
}
