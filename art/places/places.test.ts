/*
 * Renders backdrops and a standing prop to small bitmaps and reads their alpha bytes, so holes and
 * shadow widths are measured in pixels. Scene and palette names come from the registries, so new
 * entries are tested without a change here. Error messages and the perspective of settings are
 * checked without rendering.
 */
import { Resvg } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import { prop } from '../things/props.ts';
import { settingOf, standing } from './compose.ts';
import { type BackdropName, backdrop, PALETTES, type PaletteName, SCENES } from './scenery.ts';
import { COVERED } from './space.ts';

const names = Object.keys(SCENES) as BackdropName[];
const palettes = Object.keys(PALETTES) as PaletteName[];

function pixels(svg: string, { x, y, width, height }: typeof COVERED, columns: number, rows: number) {
  // Without "none" a raster of other proportions would get transparent margins, which the first
  // test would count as holes.
  const view = `width="${columns}" height="${rows}" viewBox="${x} ${y} ${width} ${height}" preserveAspectRatio="none"`;
  const image = `<svg xmlns="http://www.w3.org/2000/svg" ${view}>${svg}</svg>`;
  return new Resvg(image, { font: { loadSystemFonts: false } }).render().pixels;
}

test.each(names)('%s fills the longest phone by any light', name => {
  for (const palette of palettes) {
    const seen = pixels(backdrop(name, palette), COVERED, 75, 175);
    // Pixels are RGBA, so every fourth byte is alpha, and 255 is opaque.
    const holes = seen.filter((value, i) => i % 4 === 3 && value < 255).length;
    expect(holes, `see-through pixels by ${palette}`).toBe(0);
  }
});

test.each([
  ['bedrom', 'day', /backdrop for "bedrom".*bedroom/],
  ['bedroom', 'nite', /palette for "nite".*night/],
])('%s by %s is no backdrop, and the error says what is', (name, palette, message) => {
  expect(() => backdrop(name as BackdropName, palette as PaletteName)).toThrow(message);
});

test('whoever stands further back stands higher and is smaller', () => {
  for (const name of names) {
    const { floorAt } = settingOf(name);
    const [near, far] = [floorAt(0), floorAt(1)];
    expect(far.y, name).toBeLessThanOrEqual(near.y);
    expect(far.scale, name).toBeLessThan(near.scale);
  }
});

test('a shadow is as wide as the foot, not as the whole thing', () => {
  const lamp = standing(prop('floorLamp')); // its shade is 148 wide, its foot 104
  const seen = pixels(lamp, { x: -100, y: -2, width: 200, height: 2 }, 200, 2);
  // Alpha in the top row, where x -100 is column 0: x -60 reads byte 40 * 4 + 3 = 163.
  const shaded = (x: number) => seen[(x + 100) * 4 + 3]! > 0;
  expect([-80, -60, 60, 80].map(shaded)).toEqual([false, true, true, false]);
});
