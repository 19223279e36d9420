// Words, written in the sharpness of the screen and handed to the graphics card.

import { DOMAdapter, ImageSource, Texture, type WebGLRenderer } from 'pixi.js';
import type { Box } from '../geometry.ts';
import type { Label } from '../label.ts';
import { FOOT, roundingOf } from '../text.ts';
import type { Piece } from './piece.ts';

/** Hosts may give a font another name than its own. */
export const typeface = { name: 'GameFont' };
/** Room for what hangs over the edges of a line. */
const OVERHANG = 0.25;
const LARGEST = 4096;

/** One canvas for all writers: making canvases takes longer than writing on them. */
export class Desk {
  readonly renderer: WebGLRenderer;
  readonly canvas = DOMAdapter.get().createCanvas() as HTMLCanvasElement;
  readonly pen = this.canvas.getContext('2d', { willReadFrequently: true })!;
  pixelsPerUnit = 1;
  /** Goes up when everything must be written again: the screen has changed, or a font has come. */
  edition = 0;

  constructor(renderer: WebGLRenderer) {
    this.renderer = renderer;
  }
}

/** The written text of one label. */
export class Writing {
  readonly #desk: Desk;
  #texture: Texture | undefined;
  #written = '';
  /** Where it stands in the label's box. */
  #place: Box | undefined;

  constructor(desk: Desk) {
    this.#desk = desk;
  }

  /** Puts the label into its node's box. It is only written when it looks different from last time. */
  show(label: Label, box: Box, color: string, piece: Piece): void {
    const { lines, shownSize, lineHeight, align, alignY, outline, overflow } = label;
    const style = [shownSize, lineHeight, align, alignY, overflow, outline?.color, outline?.width, color];
    const wanted = [this.#desk.edition, box.width, box.height, ...style, ...lines].join('\n');
    if (wanted !== this.#written) {
      this.#written = wanted;
      this.#place = this.#write(label, box, color);
    }
    if (!this.#place || !this.#texture) return;
    const [left, top] = [box.x + this.#place.x, box.y + this.#place.y];
    const [right, bottom] = [left + this.#place.width, top + this.#place.height];
    piece.texture = this.#texture;
    piece.corner(left, top, 0, 0);
    piece.corner(right, top, 1, 0);
    piece.corner(right, bottom, 1, 1);
    piece.corner(left, bottom, 0, 1);
  }

  destroy(): void {
    this.#texture?.destroy(true);
  }

  #write(label: Label, box: Box, color: string): Box | undefined {
    const { lines, shownSize: size, align, alignY, outline, overflow } = label;
    const { pen, canvas, pixelsPerUnit } = this.#desk;
    const font = `${size}px ${typeface.name}, sans-serif`;
    pen.font = font;
    // The model's widths are the same on every device; this device's letters may be a little wider.
    const room = overflow === 'grow' ? Number.POSITIVE_INFINITY : box.width;
    const widths = lines.map(line => Math.min(room, pen.measureText(line).width));
    const width = Math.max(0, ...widths);
    const lineHeight = label.lineHeight * (size / label.fontSize);
    const height = lines.length * lineHeight;
    const part = { left: 0, top: 0, center: 0.5, right: 1, bottom: 1 };
    const top = (box.height - height) * part[alignY];

    const rim = (outline?.width ?? 0) + size * OVERHANG;
    let [x0, y0] = [(box.width - width) * part[align] - rim, top - rim];
    let [x1, y1] = [x0 + width + rim * 2, y0 + height + rim * 2];
    if (overflow === 'clip') {
      [x0, y0] = [Math.max(0, x0), Math.max(0, y0)];
      [x1, y1] = [Math.min(box.width, x1), Math.min(box.height, y1)];
    }
    if (width === 0 || x1 <= x0 || y1 <= y0) return;

    const scale = Math.min(pixelsPerUnit, LARGEST / Math.max(x1 - x0, y1 - y0));
    canvas.width = Math.ceil((x1 - x0) * scale); // this also wipes it
    canvas.height = Math.ceil((y1 - y0) * scale);
    pen.setTransform(scale, 0, 0, scale, -x0 * scale, -y0 * scale);
    pen.font = font;
    pen.lineJoin = 'round';
    const rounding = roundingOf(size);
    const write = (ink: string, line: number, fill: boolean) => {
      pen.strokeStyle = pen.fillStyle = ink;
      pen.lineWidth = line;
      for (const [i, text] of lines.entries()) {
        const x = (box.width - widths[i]!) * part[align];
        const y = top + (i + 0.5) * lineHeight + FOOT * size;
        if (line > 0) pen.strokeText(text, x, y, widths[i]);
        if (fill) pen.fillText(text, x, y, widths[i]);
      }
    };
    if (outline) write(outline.color, outline.width * 2 + rounding, false);
    write(color, rounding, true);
    this.#handOver();
    return { x: x0, y: y0, width: canvas.width / scale, height: canvas.height / scale };
  }

  /** To the graphics card, before the next one writes. */
  #handOver(): void {
    const { canvas, renderer } = this.#desk;
    this.#texture ??= new Texture({ source: new ImageSource({ resource: canvas }) });
    const { source } = this.#texture;
    source.autoGarbageCollect = false; // it could not be read again
    source.update();
    renderer.texture.initSource(source);
  }
}
