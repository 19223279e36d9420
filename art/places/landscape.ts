// Trees, houses and streets of backdrops. Everything stands on its x, y.
import { dark, group, type Hex, light, line, pair, rect, repeat, shape } from '../draw.ts';
import { moved, puffs } from '../things/forms.ts';
import { type Palette, W } from './space.ts';

/**
 * The night colour is in capitals, which the lowercase-only pattern in backdrop() skips, so a lit
 * window keeps glowing while the wall around it is tinted.
 */
const lit = (p: Palette, day: Hex) => (p.dark ? '#FFE39A' : day);

// ---- plants ---------------------------------------------------------------------------------------
export const tree = (x: number, y: number, s = 1, c: Hex = '#9acb93') =>
  moved(
    x,
    y,
    shape('-16,-150,0 16,-150,0 24,0,0 -24,0,0', '#b98f70') +
      puffs('-52,-190,62 54,-196,60', dark(c, 0.06)) +
      puffs('0,-250,82 0,-186,60', c),
    s,
  );
/**
 * The tiers go on from top to bottom, each wider and painted over the one before. The lowest ends
 * at -38, so it overlaps the trunk, whose top is at -40.
 */
export const fir = (x: number, y: number, s = 1, c: Hex = '#86b79a') =>
  moved(
    x,
    y,
    rect(-10, -40, 20, 40, '#a98468') +
      shape('0,-330,0.2 60,-170,0.3 -60,-170,0.3', c) +
      shape('0,-270,0.2 82,-104,0.3 -82,-104,0.3', light(c, 0.08)) +
      shape('0,-210,0.2 104,-38,0.3 -104,-38,0.3', c),
    s,
  );
/** A dead tree; a negative size leans it the other way. */
export const bare = (x: number, y: number, s = 1, c: Hex = '#6d6577') =>
  group(
    `translate(${x} ${y}) scale(${s} ${Math.abs(s)})`,
    shape('-22,0,0 -12,-180 -20,-380,0 2,-260 26,-400,0 14,-180 30,0,0', c),
    line('0,-210 60,-270 84,-340', c, 13),
    line('58,-268 108,-286', c, 8),
    line('-6,-170 -64,-230 -72,-300', c, 12),
    line('-62,-228 -104,-236', c, 7),
  );
export const bush = (x: number, y: number, s = 1, c: Hex = '#8fc493') =>
  moved(x, y, puffs('-44,-18,36 0,-34,46 46,-18,36', c) + rect(-76, -18, 152, 20, c, 8), s);

// ---- houses -----------------------------------------------------------------------------------------
export const building = (p: Palette, x: number, w: number, h: number, c: Hex, y = 860) => {
  // The lit pane moves one column right with each row and recurs every four columns: row 0 lights
  // i = 1, row 1 lights i = 2, row 3 lights i = 0. By day both branches give the same colour.
  const pane = (row: number, i: number) =>
    rect(
      x + 18 + i * 54,
      y - h + 26 + row * 74,
      32,
      42,
      (row * 3 + i) % 4 === 1 ? lit(p, light(c, 0.4)) : light(c, 0.4),
      3,
    );
  // Only whole panes are counted, so h 560 and w 190 give 6 rows of 3. At least 24 units stay free
  // on the right and 66 at the foot.
  const rows = repeat(Math.floor((h - 60) / 74), row => repeat(Math.floor((w - 20) / 54), i => pane(row, i)));
  return rect(x, y - h, w, h, c, 6) + rows;
};
/**
 * Scallops are 40 wide whatever w is and their number is rounded, so a w that is no multiple of 40
 * ends up to 20 units short or over. 360 gives exactly 9, with c at both ends.
 */
export const awning = (x: number, y: number, w: number, c: Hex) =>
  repeat(Math.round(w / 40), i =>
    moved(x + i * 40, y, shape('0,0,0 40,0,0 40,46,0 20,62 0,46,0', i % 2 ? '#fff6ec' : c)),
  );
/**
 * Here x is the left edge, not the middle. With w 360 the window spans 20 to 200 and the door 218
 * to about 340.
 */
export const store = (p: Palette, x: number, w: number, c: Hex, y = 900) =>
  rect(x, y - 290, w, 290, light(c, 0.55)) +
  rect(x + 20, y - 190, w * 0.5, 130, p.dark ? '#FFE7A8' : '#d6eef5', 6) +
  rect(x + w * 0.5 + 38, y - 200, w * 0.34, 200, dark(c, 0.12), 4) +
  awning(x, y - 280, w, c);
/**
 * x is the middle of the foot. The roof follows the wall to cover its top 10 units.
 */
export const house = (p: Palette, x: number, y: number, s: number, c: Hex = '#f6dfbd', roof: Hex = '#d98b74') =>
  moved(
    x,
    y,
    rect(-110, -150, 220, 150, c) +
      shape('-144,-140,0 -70,-244,0.2 70,-244,0.2 144,-140,0', roof) +
      rect(-24, -92, 48, 92, dark(roof, 0.25), 4) +
      rect(-88, -112, 42, 42, lit(p, '#cfe8f0'), 4) +
      rect(46, -112, 42, 42, lit(p, '#cfe8f0'), 4),
    s,
  );
/** Old Chinese house front with a swept roof. */
export const hall = (p: Palette, x: number, y: number, s = 1, c: Hex = '#e9c7a0', roof: Hex = '#8fa3a8') =>
  moved(
    x,
    y,
    rect(-130, -190, 260, 190, c) +
      [-122, -46, 30, 106].map(d => rect(d, -190, 16, 190, '#c9776a')).join('') +
      rect(-26, -120, 60, 120, '#b0665c', 3) +
      pair(k => rect(k * 76 - 18, -130, 44, 60, lit(p, '#f7ead2'), 3) + rect(k * 76 + 2, -130, 4, 60, '#c9776a')) +
      shape('-190,-196,0 -150,-214 -96,-280,0.3 96,-280,0.3 150,-214 190,-196,0 184,-176,0.3 -184,-176,0.3', roof) +
      rect(-104, -294, 208, 18, dark(roof, 0.12), 8) +
      repeat(11, i => rect(-140 + i * 27, -206, 6, 24, dark(roof, 0.1), 3)),
    s,
  );
export const fence = (y: number, c: Hex = '#efdcc0') =>
  rect(0, y - 62, W, 10, c) +
  rect(0, y - 30, W, 10, c) +
  repeat(16, i => moved(i * 50, y, shape('4,-78,0 15,-92,0 26,-78,0 26,0,0 4,0,0', c)));
export const headstone = (x: number, y: number, s = 1) =>
  moved(
    x,
    y,
    shape('-40,0,0 -40,-80,0.5 0,-112 40,-80,0.5 40,0,0', '#aab0bf') +
      rect(-5, -88, 10, 46, '#8b91a3') +
      rect(-18, -76, 36, 10, '#8b91a3'),
    s,
  );
