// States that any picture can be in: `b` is the box of what they are painted on.
import {
  curve,
  drop,
  group,
  idOf,
  type Outline,
  path,
  points,
  repeat,
  type Svg,
  scatter,
  shape,
  star,
} from '../draw.ts';
import type { ViewBox } from '../render.ts';
import { moved } from './forms.ts';

/** Paints marks on the picture only, not beside it. */
function painted(svg: Svg, marks: Svg) {
  const id = idOf(svg + marks);
  return `<mask id="${id}" mask-type="alpha">${svg}</mask>${svg}<g mask="url(#${id})">${marks}</g>`;
}

/** Draws at places given as [x, y, size], shares of the box. */
const spread = (b: ViewBox, places: Outline, draw: (x: number, y: number, r: number) => Svg) =>
  scatter(places, ([x, y, r]) => draw(b.x + b.width * x, b.y + b.height * y, Math.min(b.width, b.height) * r));

const BLOT = points('-1,0 -0.4,-0.8 0.5,-0.5 1,0.1 0.3,0.8 -0.6,0.6');
const blot = (x: number, y: number, r: number) =>
  shape(
    BLOT.map(([px, py]) => [x + px * r, y + py * r]),
    '#7a5230',
    'opacity=".8"',
  );

/** Six cracks from one point, each with its kinks at [distance, turn]. */
function cracks(x: number, y: number, r: number) {
  const stroke = `stroke="#4a3f5c" stroke-width="${Math.max(3, r * 0.03)}"`;
  return repeat(6, i => {
    const kinks = points(`0,0 0.16,0.2 0.3,-0.15 ${i % 2 ? 0.42 : 0.62},0.1`);
    const crack = kinks.map(([far, turn]) => {
      const angle = i * 1.05 + turn;
      return [x + Math.cos(angle) * r * far, y + Math.sin(angle) * r * far, 0];
    });
    return path(curve(crack, false), 'none', stroke);
  });
}

/** Two halves along a jagged line, fallen apart. */
function halves(svg: Svg, { x, y, width: w, height: h }: ViewBox) {
  const middle = x + w / 2;
  const jags = [0, 1, 2, 3, 4, 5].map(i => `${middle + (i % 2 ? 0.08 : -0.08) * w} ${y + (h * i) / 5}`).join('L');
  const half = (side: number) => {
    const id = idOf(svg + side);
    const far = middle + side * w * 2;
    const lean = `translate(${side * w * 0.06} 0) rotate(${side * 9} ${middle + side * w * 0.5} ${y + h})`;
    const clip = `<clipPath id="${id}"><path d="M${far} ${y - 9}L${jags}L${far} ${y + h + 9}Z"/></clipPath>`;
    return clip + group(lean, `<g clip-path="url(#${id})">${svg}</g>`);
  };
  return half(-1) + half(1);
}

export const STATES = {
  dirty: (svg: Svg, b: ViewBox) =>
    painted(svg, spread(b, '0.25,0.35,0.16 0.7,0.25,0.11 0.62,0.68,0.18 0.2,0.78,0.1 0.88,0.52,0.09', blot)),
  cracked: (svg: Svg, b: ViewBox) => painted(svg, spread(b, '0.5,0.42,1', cracks)),
  broken: halves,
  wet: (svg: Svg, b: ViewBox) =>
    svg +
    spread(b, '0.2,0.3,0.07 0.72,0.2,0.06 0.5,0.6,0.08 0.86,0.7,0.06 0.12,0.8,0.06', (x, y, r) =>
      drop(x, y, r, '#6cc7f5'),
    ),
  shiny: (svg: Svg, b: ViewBox) =>
    svg + spread(b, '0.08,0.12,0.17 0.94,0.26,0.12 0.88,0.92,0.09', (x, y, r) => star(x, y, r, '#ffd95c', 4, 0.32)),
};
export type State = keyof typeof STATES;

/** An effect above the picture, as wide as it. */
export const above = (svg: Svg, b: ViewBox, effect: Svg) =>
  svg + moved(b.x + b.width / 2, b.y + b.height * 0.1, effect, b.width / 190);
