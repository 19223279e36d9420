// SVG to PNG.
import { Resvg } from '@resvg/resvg-js';
import type { Svg } from './draw.ts';

export interface ViewBox {
  x: number;
  y: number;
  width: number;
  height: number;
}

const NO_FONTS = { font: { loadSystemFonts: false } };
const wrap = (content: Svg, { x, y, width, height }: ViewBox, scale = 1) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="${x} ${y} ${width} ${height}">${content}</svg>`;

/** Whole-pixel box around a fragment, in its own coordinates. */
export function boxOf(svg: Svg, margin = 2): ViewBox {
  const b = new Resvg(wrap(svg, { x: 0, y: 0, width: 100, height: 100 }), NO_FONTS).getBBox();
  if (!b) return { x: 0, y: 0, width: 1, height: 1 };
  const x = Math.floor(b.x - margin);
  const y = Math.floor(b.y - margin);
  return { x, y, width: Math.ceil(b.x + b.width + margin) - x, height: Math.ceil(b.y + b.height + margin) - y };
}

/** PNG of a fragment. Ask for `text` only when it holds some: loading the system's fonts costs time. */
export function toPng(svg: Svg, box: ViewBox = boxOf(svg), { scale = 1, text = false } = {}): Buffer {
  return new Resvg(wrap(svg, box, scale), text ? {} : NO_FONTS).render().asPng();
}
