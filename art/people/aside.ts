// Seen from the side: what was drawn for the front turns to the right as if it were painted on a ball.
import { group, type Svg } from '../draw.ts';
import type { Measures, Piece } from './body.ts';

/** Moves every point of a drawing sideways by shift(x, y). A group moves as one thing; nothing gets wider. */
function slide(svg: Svg, shift: (x: number, y: number) => number): Svg {
  const to = (x: number, y: number) => Math.round((x + shift(x, y)) * 10) / 10;
  const narrower = (x: number, y: number, r = 1) => Math.min(1, (to(x + r, y) - to(x - r, y)) / 2 / r);
  const moved: Record<string, (tag: string) => string> = {
    path: tag =>
      tag.replace(/ d="[^"]*"/, d =>
        d.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x: string, y: string) => `${to(+x, +y)} ${y}`),
      ),
    ellipse: tag =>
      tag.replace(
        /cx="(\S+)" cy="(\S+)" rx="(\S+)"/,
        (_, x: string, y: string, r: string) => `cx="${to(+x, +y)}" cy="${y}" rx="${+r * narrower(+x, +y, +r)}"`,
      ),
    rect: tag =>
      tag.replace(
        /x="(\S+)" y="(\S+)" width="(\S+)"/,
        (_, x: string, y: string, w: string) => `x="${to(+x, +y)}" y="${y}" width="${to(+x + +w, +y) - to(+x, +y)}"`,
      ),
    g: tag =>
      tag
        .replace(
          /translate\((\S+) (\S+)\)/,
          (_, x: string, y: string) => `translate(${to(+x, +y)} ${y}) scale(${narrower(+x, +y)} 1)`,
        )
        .replace(
          /rotate\(\S+ ([-\d.]+) ([-\d.]+)\)/,
          (turn, x: string, y: string) => `translate(${shift(+x, +y)} 0) ${turn}`,
        ),
  };
  let depth = 0;
  return svg.replace(/<(\/?)(g|svg|path|ellipse|rect)\b[^>]*>/g, (tag: string, end: string, name: string) => {
    const outermost = depth === 0;
    if (name.endsWith('g')) depth += end ? -1 : 1;
    return outermost && !end ? (moved[name]?.(tag) ?? tag) : tag;
  });
}

const clamp = (v: number, min: number, max: number) => Math.min(max, Math.max(min, v));
const bulge = (x: number, width: number) => Math.max(0, 1 - (x / width) ** 2);

/** The middle of a head or trunk goes furthest, its outline stays, its back goes left. */
export function turned(m: Measures, { bone, z, svg }: Piece): Svg {
  if (bone === 'body') return slide(svg, x => (z > 20 ? m.chest * 0.4 * bulge(x, m.chest) : -0.25 * x - 16));
  if (bone !== 'head') return svg;
  if (z < 20)
    return group(
      'scale(-1 1)',
      slide(svg, (x, y) => 14 * clamp((y + 80) / 40, 0, 1) - 0.14 * x),
    );
  const height = (y: number) => Math.min(clamp((y + 82) / 50, 0.35, 1), clamp((90 - y) / 50, 0.6, 1));
  return slide(svg, (x, y) => 24 * bulge(x, 64) * height(y));
}
