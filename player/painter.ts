// Draws the stage as it is now, without a browser: every node as SVG, from the same drawings that the game's files are made of.

import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { tint } from '../art/draw.ts';
import { boxOf, drawing } from '../art/index.ts';
import type { Files } from '../engine/assets.ts';
import type { Bone } from '../engine/figure/bone.ts';
import type { Slot } from '../engine/figure/slot.ts';
import {
  apply,
  type Box,
  boxAround,
  boxesMeet,
  cornersOf,
  inverse,
  type Matrix,
  type Point,
  times,
} from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import { Mask } from '../engine/mask.ts';
import type { Node } from '../engine/node.ts';
import { type SpriteFrame, Texture } from '../engine/picture.ts';
import { Skeleton } from '../engine/skeleton.ts';
import { Sprite } from '../engine/sprite.ts';
import { stage } from '../engine/stage.ts';
import { FOOT, roundingOf } from '../engine/text.ts';
import { layFrame, type Patches } from '../engine/view/shapes.ts';
import type { FileRecipe } from '../workshop/compile.ts';
import { plainFont } from '../workshop/font.ts';
import { make, recipeAt } from '../workshop/index.ts';
import { type Actor, picturesOf } from '../workshop/kit/figure.ts';
import { quickFiles, recipes } from '../workshop/quick.ts';

/** The game's files, whose pictures are only drawn when somebody looks at them. */
export function drawnFiles(): Files {
  const quick = quickFiles();
  return {
    ...quick,
    async texture(address) {
      const recipe = (await recipeAt(address)) ?? (await finishedPicture(address));
      const size = recipe?.kind === 'picture' ? recipe.art.box() : undefined;
      const texture = size ? new Texture(address, size.width, size.height) : await quick.texture(address);
      if (recipe) recipes.set(texture, recipe);
      return texture;
    },
  };
}

/** The pictures of the levels in lists are no drawings any more. */
async function finishedPicture(address: string): Promise<FileRecipe | undefined> {
  const file = await make(address);
  if (!(file instanceof Uint8Array)) return undefined;
  const bytes = Buffer.from(file);
  const [width, height] = [bytes.readUInt32BE(16), bytes.readUInt32BE(20)]; // where every PNG has them
  const href = `data:image/png;base64,${bytes.toString('base64')}`;
  return {
    kind: 'picture',
    art: drawing(
      () => `<image width="${width}" height="${height}" href="${href}"/>`,
      () => ({ x: 0, y: 0, width, height }),
    ),
  };
}

export interface Drawn {
  readonly svg: string;
  readonly box: Box;
}

/** How much patches of a picture overlap: side by side a hair would be seen between them. */
const OVERLAP = 0.6;
/** A thing that is stretched more than so many times shows one colour, and the renderer would break down over its size. */
const ENDLESS = 40;
const colours = new Map<string, string>();

function colourAt({ svg }: Drawn, { x, y }: Point): string {
  const point = `<svg xmlns="http://www.w3.org/2000/svg" width="1" height="1" viewBox="${x} ${y} 1 1">${svg}</svg>`;
  let colour = colours.get(point);
  if (!colour) {
    const [r, g, b, alpha] = new Resvg(point, { font: { loadSystemFonts: false } }).render().pixels;
    colour = `fill="rgb(${r},${g},${b})" fill-opacity="${alpha! / 255}"`;
    colours.set(point, colour);
  }
  return colour;
}

/** One picture of the stage. A drawing that many nodes use is written once. */
class Sheet {
  readonly #known = new Map<string, string>();
  readonly defs: string[] = [];
  /** Shows things without the plates on which they lie. */
  readonly isBare: boolean;
  /** The area that can be seen, from the middle of the screen. A mask makes it smaller for all that it holds. */
  window: Box = NEAR;
  #count = 0;

  constructor(isBare = false) {
    this.isBare = isBare;
  }

  id(): string {
    return `i${++this.#count}`;
  }
  /** Puts a part of a drawing over a box. Shares count from its upper left corner. */
  place({ svg, box }: Drawn, over: Box, [left, top, right, bottom] = [0, 0, 1, 1] as readonly number[]): string {
    if (!(over.width > 0 && over.height > 0 && right! > left! && bottom! > top!)) return '';
    let id = this.#known.get(svg);
    if (!id) {
      id = this.id();
      this.#known.set(svg, id);
      this.defs.push(`<g id="${id}">${svg}</g>`);
    }
    if (left === 0 && top === 0 && right === 1 && bottom === 1) {
      const [wider, higher] = [over.width / box.width, over.height / box.height];
      const place = `${wider} 0 0 ${higher} ${over.x - box.x * wider} ${over.y - box.y * higher}`;
      return `<use href="#${id}" transform="matrix(${place})"/>`;
    }
    const [across, down] = [(right! - left!) * box.width, (bottom! - top!) * box.height];
    const [x, y] = [box.x + left! * box.width, box.y + top! * box.height];
    if (Math.max(over.width / across, over.height / down) > ENDLESS) {
      const colour = colourAt({ svg, box }, { x: x + across / 2, y: y + down / 2 });
      return `<rect x="${over.x}" y="${over.y}" width="${over.width}" height="${over.height}" ${colour}/>`;
    }
    return `<svg x="${over.x}" y="${over.y}" width="${over.width}" height="${over.height}" viewBox="${x} ${y} ${across} ${down}" preserveAspectRatio="none"><use href="#${id}"/></svg>`;
  }
}

/** A live node with all that is below it, in the coordinates of its parent, y down. */
function draw(node: Node, sheet: Sheet): string {
  if (!node.active || node.opacity === 0 || node.scaleX === 0 || node.scaleY === 0) return '';
  const { width, height, anchorX, anchorY } = node;
  const box = { x: -anchorX * width, y: (anchorY - 1) * height, width, height };
  const mask = node.get(Mask);
  const { window } = sheet;
  if (mask?.enabled && mask.kind === 'rectangle' && !mask.inverted) {
    const hole = fromMiddle(node.worldMatrix, node.box);
    if (!boxesMeet(window, hole)) return '';
    sheet.window = overlap(window, hole);
  }
  const own = node.components.filter(part => part.enabled).map(part => componentOf(part, node, box, sheet));
  const below = node.layers.map(child => (child.parent === node ? draw(child, sheet) : drawRaised(child, node, sheet)));
  sheet.window = window;
  const all = [...own, ...below].join('');
  if (!all) return '';
  const place = [
    node.x || node.y ? `translate(${node.x} ${-node.y})` : '',
    node.angle ? `rotate(${-node.angle})` : '',
    node.scaleX !== 1 || node.scaleY !== 1 ? `scale(${node.scaleX} ${node.scaleY})` : '',
  ].join(' ');
  const fade = node.opacity < 255 ? ` opacity="${node.opacity / 255}"` : '';
  const cut = mask?.enabled ? cutBy(mask, box, sheet) : '';
  const inside = fade || cut ? all + speck(node) : all;
  return `<g transform="${place}"${fade}>${cut ? `<g ${cut}>${inside}</g>` : inside}</g>`;
}

/** A node that is drawn among the children of another one, with its own place and as faded as what it lies in. */
function drawRaised(node: Node, among: Node, sheet: Sheet): string {
  if (!node.live) return '';
  let seen = 1;
  for (let at = node.parent!; at !== among && at.parent; at = at.parent) seen *= at.opacity / 255;
  const place = times(inverse(among.worldMatrix), node.parent!.worldMatrix);
  return `<g transform="matrix(${flipped(place)})" opacity="${seen}">${draw(node, sheet)}</g>`;
}

/**
 * The renderer breaks down over a faded or cut group that lies wholly beside the screen: a speck in the middle keeps it there.
 */
function speck(node: Node): string {
  const { x, y } = node.toLocal({ x: stage.width / 2, y: stage.height / 2 });
  return `<rect x="${x}" y="${-y}" width="1" height="1" fill-opacity="0.004"/>`;
}

function componentOf(part: object, node: Node, box: Box, sheet: Sheet): string {
  if (part instanceof Skeleton) return figureOf(part, sheet);
  if (!isNear(node.worldMatrix, node.box, sheet)) return '';
  if (part instanceof Sprite)
    return part.frame && !(sheet.isBare && part.frame.insets)
      ? tinted(spriteOf(part, part.frame, box, sheet), part, node, sheet)
      : '';
  return part instanceof Label ? wordsOf(part, box, node.color) : '';
}

function fromMiddle(matrix: Matrix, box: Box): Box {
  const { x, y, width, height } = boxAround(cornersOf(box).map(corner => apply(matrix, corner)));
  return { x: x - stage.width / 2, y: y - stage.height / 2, width, height };
}

function overlap(a: Box, b: Box): Box {
  const [x, y] = [Math.max(a.x, b.x), Math.max(a.y, b.y)];
  const [right, top] = [Math.min(a.x + a.width, b.x + b.width), Math.min(a.y + a.height, b.y + b.height)];
  return { x, y, width: right - x, height: top - y };
}

/** Drawings reach as far beside the screen as the longest phone shows; what lies farther off upsets the renderer. */
const isNear = (matrix: Matrix, box: Box, { window }: Sheet) => boxesMeet(window, fromMiddle(matrix, box));

// ---- pictures ------------------------------------------------------------------------------------

/** The drawing that a picture was made from. */
export function drawnIn(frame: SpriteFrame): Drawn | undefined {
  const recipe = recipes.get(frame.texture);
  const art =
    recipe?.kind === 'picture' ? recipe.art : recipe?.kind === 'sheet' ? recipe.frames[frame.name ?? ''] : undefined;
  return art && { svg: art.svg(), box: art.box() };
}

type Corner = Point & { readonly u: number; readonly v: number };

/** Makes a patch a little larger, so that it overlaps the next one. */
function overlapping(from: Corner, to: Corner, isPatch: boolean): readonly [Corner, Corner] {
  const [width, height] = [to.x - from.x, to.y - from.y];
  if (!isPatch || width < 1 || height < 1) return [from, to];
  const [u, v] = [((to.u - from.u) / width) * OVERLAP, ((to.v - from.v) / height) * OVERLAP];
  return [
    { x: from.x - OVERLAP, y: from.y - OVERLAP, u: from.u - u, v: from.v - v },
    { x: to.x + OVERLAP, y: to.y + OVERLAP, u: to.u + u, v: to.v + v },
  ];
}

function spriteOf({ fill, share, node }: Sprite, frame: SpriteFrame, box: Box, sheet: Sheet): string {
  const drawn = drawnIn(frame);
  if (!drawn) return '';
  const { width, height } = drawn.box;
  // A picture on a sheet is drawn by itself; a level may cut one out of a picture that has a file of its own.
  const isPart = frame.area !== undefined && recipes.get(frame.texture)?.kind === 'picture';
  const whole: SpriteFrame = {
    texture: { ...frame.texture, width, height },
    ...(isPart && { area: frame.area }),
    ...(frame.insets && { insets: frame.insets }),
  };
  const corners: Corner[] = [];
  const to: Patches = { corner: (x, y, u, v) => void corners.push({ x, y, u, v }) };
  layFrame(to, whole, box, fill, share);
  if (fill === 'round') {
    const id = sheet.id();
    const pieces = [];
    for (let i = 0; i < corners.length; i += 4)
      pieces.push(
        `<path d="M${corners
          .slice(i, i + 4)
          .map(({ x, y }) => `${x} ${y}`)
          .join('L')}z"/>`,
      );
    sheet.defs.push(`<clipPath id="${id}">${pieces.join('')}</clipPath>`);
    return `<g clip-path="url(#${id})">${sheet.place(drawn, box)}</g>`;
  }
  let svg = '';
  for (let i = 0; i < corners.length; i += 4) {
    const [from, to] = overlapping(corners[i]!, corners[i + 2]!, corners.length > 4);
    const over = { x: from.x, y: from.y, width: to.x - from.x, height: to.y - from.y };
    if (isNear(node.worldMatrix, { ...over, y: -over.y - over.height }, sheet))
      svg += sheet.place(drawn, over, [from.u, from.v, to.u, to.v]);
  }
  return svg;
}

function tinted(svg: string, { grey }: Sprite, { color }: Node, sheet: Sheet): string {
  if (!svg || (!grey && color === '#ffffff')) return svg;
  const id = sheet.id();
  const change = grey ? '<feColorMatrix type="saturate" values="0"/>' : tint(color);
  sheet.defs.push(`<filter id="${id}" color-interpolation-filters="sRGB">${change}</filter>`);
  return `<g filter="url(#${id})">${svg}</g>`;
}

// ---- figures -------------------------------------------------------------------------------------

/** From the game's coordinates to those of a drawing, and back. */
const flipped = ([a, b, c, d, x, y]: Matrix) => [a, -b, -c, d, x, -y].map(n => Math.round(n * 1000) / 1000).join(' ');

const drawings = new Map<Actor, ReturnType<typeof picturesOf>>();
function drawingsOf(recipe: Actor) {
  const known = drawings.get(recipe) ?? picturesOf(recipe);
  drawings.set(recipe, known);
  return known;
}

export const onBone = ({ a, b, c, d, worldX, worldY }: Bone): Matrix => [a, b, c, d, worldX, worldY];

/** The drawing on a slot of a figure, and where it lies, seen from the slot's bone. */
export function drawnOn({ shape }: Slot): (Drawn & { readonly room: Box }) | undefined {
  const recipe = shape?.region && recipes.get(shape.region.page);
  const isOwn = recipe?.kind === 'figure'; // or it is what somebody was given
  const drawn = isOwn
    ? drawingsOf(recipe.recipe).get(shape!.name)
    : shape?.region && drawnIn({ texture: shape.region.page, name: shape.name });
  const { x = 0, y = 0, width = 0, height = 0 } = shape?.file ?? {};
  return drawn && { ...drawn, room: { x: x - width / 2, y: y - height / 2, width, height } };
}

function figureOf(figure: Skeleton, sheet: Sheet): string {
  const pose = figure.pose();
  const place = figure.node.worldMatrix;
  return (pose?.order ?? [])
    .map(slot => {
      const drawn = drawnOn(slot);
      const alpha = figure.alphaOf(slot);
      if (alpha === 0 || !drawn) return '';
      const at = onBone(slot.bone);
      const { room } = drawn;
      if (!isNear(times(place, at), room, sheet)) return '';
      const placed = sheet.place(drawn, { ...room, y: -room.y - room.height });
      const { x = 0, scaleX = 1 } = slot.shape!.file; // what is given into the other hand is mirrored
      const turned = scaleX < 0 ? `<g transform="translate(${2 * x} 0) scale(-1 1)">${placed}</g>` : placed;
      const fade = alpha < 1 ? ` opacity="${alpha}"` : '';
      return `<g transform="matrix(${flipped(at)})"${fade}>${turned}</g>`;
    })
    .join('');
}

// ---- words ---------------------------------------------------------------------------------------

const ANCHORS = { left: [0, 'start'], center: [0.5, 'middle'], right: [1, 'end'] } as const;

const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

function wordsOf(
  { lines, shownSize: size, lineHeight, fontSize, align, alignY, outline }: Label,
  box: Box,
  color: string,
) {
  const high = lineHeight * (size / fontSize);
  const top = box.y + (box.height - lines.length * high) * { top: 0, center: 0.5, bottom: 1 }[alignY];
  const [share, anchor] = ANCHORS[align];
  const write = (ink: string, line: number) =>
    lines
      .map((text, i) => {
        const [x, y] = [box.x + box.width * share, top + (i + 0.5) * high + FOOT * size];
        return `<text x="${x}" y="${y}" text-anchor="${anchor}" font-size="${size}" fill="${ink}" stroke="${ink}" stroke-width="${line}" stroke-linejoin="round">${escaped(text)}</text>`;
      })
      .join('');
  const rim = outline ? write(outline.color, outline.width * 2 + roundingOf(size)) : '';
  return rim + write(color, roundingOf(size));
}

// ---- masks ---------------------------------------------------------------------------------------

const FAR = 5000;

function cutBy(mask: Mask, box: Box, sheet: Sheet): string {
  const id = sheet.id();
  const rectangle = ({ x, y, width, height }: Box, ink: string) =>
    `<rect x="${x}" y="${y}" width="${Math.max(0, width)}" height="${Math.max(0, height)}" fill="${ink}"/>`;
  const [inside, outside] = mask.inverted ? ['#000', '#fff'] : ['#fff', '#000'];
  const shapes =
    mask.kind === 'drawn'
      ? mask.shapes.map(shape =>
          'circle' in shape
            ? `<circle cx="${shape.circle.x}" cy="${-shape.circle.y}" r="${shape.radius}" fill="${inside}"/>`
            : rectangle(
                { x: shape.corner.x, y: -shape.corner.y - shape.height, width: shape.width, height: shape.height },
                inside,
              ),
        )
      : [rectangle(box, inside)];
  if (mask.kind === 'rectangle' && !mask.inverted) {
    sheet.defs.push(`<clipPath id="${id}">${rectangle(box, '#fff')}</clipPath>`);
    return `clip-path="url(#${id})"`;
  }
  const everywhere = { x: -FAR, y: -FAR, width: 2 * FAR, height: 2 * FAR };
  const room = `maskUnits="userSpaceOnUse" x="${-FAR}" y="${-FAR}" width="${2 * FAR}" height="${2 * FAR}"`;
  const drawn = mask.kind === 'picture' && mask.frame && drawnIn(mask.frame);
  // A picture lets in what it covers, in whatever colours it is drawn.
  const filter = sheet.id();
  sheet.defs.push(
    `<filter id="${filter}"><feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 0 0 0 1 0"/></filter>`,
    `<mask id="${id}" ${room}>${rectangle(everywhere, outside)}${drawn ? `<g filter="url(#${filter})">${sheet.place(drawn, box)}</g>` : shapes.join('')}</mask>`,
  );
  return `mask="url(#${id})"`;
}

// ---- the whole -----------------------------------------------------------------------------------

/** The area that is drawn, from the middle of the screen: more than any phone shows, so that nothing that is seen is cut. */
export const NEAR = { x: -600, y: -850, width: 1200, height: 1700 };

/** Paints the stage as it is now, with `scale` pixels for a unit. `more` is drawn over it, (0, 0) being the middle and y down. */
export const shoot = (scale: number, more = ''): Promise<Uint8Array> => sketch(scale, more)();

/** The same for a picture that may never be wanted: returns a function that paints the stage as it was. */
export function sketch(scale: number, more = ''): () => Promise<Uint8Array> {
  const sheet = new Sheet();
  const inside = stage.root.children.map(child => draw(child, sheet)).join('');
  const [width, height] = [NEAR.width * scale, NEAR.height * scale];
  const view = `${NEAR.x} ${NEAR.y} ${NEAR.width} ${NEAR.height}`;
  const svg = `<svg overflow="visible" width="${width}" height="${height}" viewBox="${view}"><defs>${sheet.defs.join('')}</defs>${inside}${more}</svg>`;
  return () => png(svg, width, height);
}

/** The look of one thing. */
export interface Portrait {
  /** A few coarse dots, by which two looks can be compared. */
  readonly looks: readonly number[];
  /** A PNG in base64. */
  readonly picture: string;
}
const PORTRAIT = 88;

/** Paints one thing by itself, without the plate on which it lies and the label that names it. Nothing for a mere place. */
export async function portrait(node: Node, label?: Node): Promise<Portrait | undefined> {
  const sheet = new Sheet(true);
  const [{ position }, opacity] = [node, label?.opacity ?? 0];
  node.worldPosition = { x: stage.width / 2, y: stage.height / 2 }; // what lies beside the screen is not drawn
  if (label) label.opacity = 0;
  const drawn = draw(node, sheet);
  node.position = position;
  if (label) label.opacity = opacity;
  if (sheet.defs.length === 0) return undefined;
  const place = `matrix(${flipped(node.parent!.worldMatrix)})`;
  const whole = `<defs>${sheet.defs.join('')}</defs><g transform="${place}">${drawn}</g>`;
  return pieceOf(whole, boxOf(whole));
}

/** Paints a place, with some of what is around it. */
export function placePortrait(node: Node): Promise<Portrait | undefined> {
  const sheet = new Sheet();
  const whole = stage.root.children.map(child => draw(child, sheet)).join('');
  return pieceOf(`<defs>${sheet.defs.join('')}</defs>${whole}`, placeOf(node), NEAR);
}

/**
 * Paints a box of a drawing as a small PNG. The renderer breaks down over what lies beside its picture: with `all` the whole is
 * painted, and then cut.
 */
async function pieceOf(svg: string, box: Box, all = box): Promise<Portrait | undefined> {
  const scale = PORTRAIT / Math.max(box.width, box.height);
  const size = { width: Math.ceil(all.width * scale), height: Math.ceil(all.height * scale) };
  const view = `${all.x} ${all.y} ${all.width} ${all.height}`;
  const whole = `<svg overflow="visible" width="${size.width}" height="${size.height}" viewBox="${view}">${svg}</svg>`;
  const [left, top] = [Math.floor((box.x - all.x) * scale), Math.floor((box.y - all.y) * scale)];
  const [width, height] = [Math.floor(box.width * scale), Math.floor(box.height * scale)];
  const isInside = left >= 0 && top >= 0 && left + width <= size.width && top + height <= size.height;
  if (!isInside || width < 1 || height < 1) return undefined;
  const bytes = await sharp(await png(whole, size.width, size.height))
    .extract({ left, top, width, height })
    .png()
    .toBuffer();
  const coarse = sharp(bytes).flatten({ background: '#dfe6ee' }).resize(6, 6, { fit: 'fill' });
  return { looks: [...(await coarse.raw().toBuffer())], picture: bytes.toString('base64') };
}

/** The box of a node with some of what is around it, the middle of the screen being (0, 0) and y down. */
function placeOf(node: Node): Box {
  const { x, y, width, height } = node.worldBox();
  const margin = 20;
  return {
    x: x - stage.width / 2 - margin,
    y: stage.height / 2 - y - height - margin,
    width: width + 2 * margin,
    height: height + 2 * margin,
  };
}

const FONT = join(import.meta.dirname, '../.cache/ExtraBold.ttf');

/** The game's letters, as a file that a renderer without a browser can read. */
async function font(): Promise<string> {
  if (!existsSync(FONT)) {
    mkdirSync(join(FONT, '..'), { recursive: true });
    writeFileSync(FONT, await plainFont());
  }
  return FONT;
}

/**
 * For the renderer these are layers, and it breaks down over layers
 * that lie beside the screen: shapes that are seen through, and icons.
 * A whole drawing is none (overflow="visible"): one that begins left of the picture would cut off the right of all that is in it.
 */
const withoutLayers = (svg: string) =>
  svg
    .replace(/(<(?:path|ellipse|circle|rect)\b[^>]*?) opacity="([^"]*)"/g, '$1 fill-opacity="$2" stroke-opacity="$2"')
    .replace(/<svg (?=[^>]*viewBox="0 0 32 32")/g, '<svg overflow="visible" ');

export async function png(svg: string, width: number, height: number): Promise<Uint8Array> {
  const sheet = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" font-family="Noto Sans SC">${withoutLayers(svg)}</svg>`;
  const options = { loadSystemFonts: false, fontFiles: [await font()], defaultFontFamily: 'Noto Sans SC' };
  return new Resvg(sheet, { font: options }).render().asPng();
}
