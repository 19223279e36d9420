// Tells which part of a thing can be seen, by the shapes that are really drawn, one over the other.

import { Resvg } from '@resvg/resvg-js';
import type { Slot } from '../engine/figure/slot.ts';
import { apply, type Box, boxHolds, boxUnder, inverse, type Point, union } from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import { isInWindow, Mask } from '../engine/mask.ts';
import type { Node } from '../engine/node.ts';
import { Skeleton } from '../engine/skeleton.ts';
import { Sprite } from '../engine/sprite.ts';
import { stage } from '../engine/stage.ts';
import { isBubble } from '../game/stagecraft/sights.ts';
import { type Drawn, drawnIn, drawnOn, onBone } from './painter.ts';
import { onScreen } from './sight.ts';

/** A node that is drawn, and where. */
interface Layer {
  readonly node: Node;
  readonly box: Box;
}

/** What is less opaque hides nothing. */
const SOLID = 160;

/** A drawing's outline, coarse enough to be made in a moment. */
interface Outline {
  readonly columns: number;
  readonly rows: number;
  readonly pixels: Uint8Array;
}
const FINENESS = 28;
const outlines = new Map<string, Outline>();

function outlineOf({ svg, box: { x, y, width, height } }: Drawn): Outline {
  const known = outlines.get(svg);
  if (known) return known;
  const scale = FINENESS / Math.max(width, height);
  const [columns, rows] = [Math.max(1, Math.round(width * scale)), Math.max(1, Math.round(height * scale))];
  const sheet = `<svg xmlns="http://www.w3.org/2000/svg" width="${columns}" height="${rows}" viewBox="${x} ${y} ${width} ${height}" preserveAspectRatio="none">${svg}</svg>`;
  const { pixels } = new Resvg(sheet, { font: { loadSystemFonts: false } }).render();
  const outline = { columns, rows, pixels };
  outlines.set(svg, outline);
  return outline;
}

function isDrawnAt(node: Node, place: Point): boolean {
  const at = node.toLocal(place);
  const figure = node.get(Skeleton);
  if (figure) return figure.covers(at);
  const sprite = node.get(Sprite);
  if (!sprite?.frame || !boxHolds(node.box, at)) return false;
  const drawn = sprite.frame.insets || sprite.fill !== 'stretched' ? undefined : drawnIn(sprite.frame);
  return !drawn || isSolid(drawn, node.box, at);
}
function isSolid(drawn: Drawn, { x, y, width, height }: Box, at: Point): boolean {
  const { columns, rows, pixels } = outlineOf(drawn);
  const column = Math.min(columns - 1, Math.floor(((at.x - x) / width) * columns));
  const row = Math.min(rows - 1, Math.floor((1 - (at.y - y) / height) * rows));
  return pixels[(row * columns + column) * 4 + 3]! >= SOLID;
}

/** All that is drawn of a scene, the farthest first. Bubbles are left out, as they come and go. */
function layersOf(node: Node, seen = 255): Layer[] {
  const opacity = (seen * node.opacity) / 255;
  if (!node.active || !node.valid || opacity < SOLID || isBubble(node)) return [];
  const mask = node.get(Mask);
  if (mask && (mask.kind !== 'rectangle' || mask.inverted)) return [];
  const figure = node.get(Skeleton);
  const box = figure ? boxOfFigure(figure) : node.get(Sprite)?.frame && boxUnder(node.worldMatrix, node.box);
  return [...(box ? [{ node, box }] : []), ...node.layers.flatMap(child => layersOf(child, opacity))];
}

function boxOfFigure(figure: Skeleton): Box | undefined {
  const slots = figure.pose()?.slots ?? [];
  const shown = slots.filter(slot => slot.shape?.kind === 'picture' && figure.alphaOf(slot) > 0);
  return shown.length > 0 ? shown.map(slot => figure.worldBoxOf(slot)).reduce(union) : undefined;
}

/** A picture of the scene, or what a slot of a figure shows. */
export interface Picture extends Layer {
  readonly slot?: Slot;
}

/** All pictures that are drawn, the farthest first. */
export const picturesIn = (scene: Node): Picture[] =>
  layersOf(scene).flatMap((layer): Picture | Picture[] => {
    const figure = layer.node.get(Skeleton);
    const shown = figure?.pose()?.order.filter(slot => slot.shape?.kind === 'picture' && figure.alphaOf(slot) > 0);
    return shown ? shown.map(slot => ({ ...layer, slot, box: figure!.worldBoxOf(slot) })) : layer;
  });

function isSeenAt({ node, slot, box }: Picture, place: Point): boolean {
  if (!boxHolds(box, place) || !isInWindow(node, place)) return false;
  const drawn = slot && drawnOn(slot);
  if (!drawn) return isDrawnAt(node, place);
  const at = apply(inverse(onBone(slot.bone)), node.toLocal(place));
  return boxHolds(drawn.room, at) && isSolid(drawn, drawn.room, at);
}

/** Points on the screen where one of these pictures is seen, and nothing before it. */
export function seenPlaces(pictures: readonly Picture[], all: readonly Picture[], columns = PLACES): Point[] {
  if (pictures.length === 0) return [];
  const { x, y, width, height } = pictures.map(({ box }) => box).reduce(union);
  const places = Array.from({ length: columns * columns }, (_, i) => ({
    x: x + ((i % columns) + 0.5) * (width / columns),
    y: y + (Math.floor(i / columns) + 0.5) * (height / columns),
  }));
  return places.filter(place => {
    const top = onScreen(place) && all.findLast(picture => isSeenAt(picture, place));
    return top && pictures.includes(top);
  });
}

/** Whether two things look the same, as in a pile: then one hides nothing of the other. */
const isAlike = (one: Node, other: Node) => {
  const [a, b] = [one.get(Sprite)?.frame, other.get(Sprite)?.frame];
  return a !== undefined && a.texture === b?.texture && a.name === b.name;
};

/** Whether nothing lies before a thing at this place. */
export function isInSight(thing: Node, place: Point, scene: Node): boolean {
  const layers = layersOf(scene);
  const own = layers.findLastIndex(({ node }) => node.isWithin(thing));
  return (
    own >= 0 &&
    !layers
      .slice(own + 1)
      .some(({ node, box }) => boxHolds(box, place) && isInWindow(node, place) && isDrawnAt(node, place))
  );
}

/** How many points are looked at, in each direction. */
const PLACES = 9;

export interface Parts {
  /** The share of a thing that lies on the screen. */
  readonly onScreen: number;
  /** The share of that which nothing hides, and what hides most of it. */
  readonly seen: number;
  readonly behind: string;
}

/** How much of a thing is seen. Nothing for things that aren't drawn, that have words on them, or are larger than the screen. */
export function partsSeen(thing: Node, scene: Node): Parts | undefined {
  if (thing.all().some(node => node.live && node.get(Label)?.text)) return undefined; // buttons and cards
  const layers = layersOf(scene);
  const own = layers.filter(({ node }) => node.isWithin(thing));
  if (own.length === 0) return undefined;
  const before = layers.slice(layers.indexOf(own.at(-1)!) + 1);
  const { x, y, width, height } = own.map(({ box }) => box).reduce(union);
  if (width > stage.width || height > stage.height) return undefined; // it is looked at piece by piece
  const isShrunk = width === 0 && height === 0; // it may have whirled away behind something
  const covers = new Map<string, number>();
  let [all, there, seen] = [0, 0, 0];
  for (let i = 0; i < PLACES * PLACES; i++) {
    const place = {
      x: x + ((i % PLACES) + 0.5) * (width / PLACES),
      y: y + (Math.floor(i / PLACES) + 0.5) * (height / PLACES),
    };
    if (!isShrunk && !own.some(({ node }) => isInWindow(node, place) && isDrawnAt(node, place))) continue;
    all++;
    if (!onScreen(place)) continue;
    there++;
    const cover = before.findLast(
      ({ node, box }) =>
        boxHolds(box, place) &&
        !own.some(one => isAlike(one.node, node)) &&
        isInWindow(node, place) &&
        isDrawnAt(node, place),
    );
    if (cover) covers.set(cover.node.name, (covers.get(cover.node.name) ?? 0) + 1);
    else seen++;
  }
  if (all === 0) return undefined;
  const [behind = ''] = [...covers].sort((one, other) => other[1] - one[1])[0] ?? [];
  return { onScreen: there / all, seen: there > 0 ? seen / there : 1, behind };
}
