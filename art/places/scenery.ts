// Backdrops. Every scene is written once, in daylight colours; a palette re-tints all of them.
import { group, type Hex, mix, oval, type Svg } from '../draw.ts';
import { type Drawing, drawing, shared } from '../things/drawing.ts';
import { unknown } from '../things/nearest.ts';
import { bunting, lantern, web } from './fittings.ts';
import { HOMES } from './homes.ts';
import { INDOORS } from './indoors.ts';
import { OUTDOORS } from './outdoors.ts';
import { COVERED, type Fixture, type Palette, type Scenes, W } from './space.ts';
import { SPECIAL } from './special.ts';

export const PALETTES = {
  day: { tint: '#ffffff', share: 0.06 },
  /** A day without a sun: on a road of several backdrops there would be one in each. */
  sunless: { tint: '#ffffff', share: 0.06, lightless: true },
  rainy: { tint: '#7f8aa0', share: 0.2, sky: '#a3b1c4', lightless: true },
  evening: { tint: '#f08a5a', share: 0.2, sky: '#ffcfa8' },
  night: { light: '#8f98e0', tint: '#262a66', share: 0.3, dark: true },
  /** A night whose moon the scene has itself. */
  moonless: { light: '#8f98e0', tint: '#262a66', share: 0.3, dark: true, lightless: true },
  creepy: { light: '#86b4bc', tint: '#1f3d4c', share: 0.32, dark: true, eerie: true },
  festive: { tint: '#ffb27a', share: 0.1, festive: true },
} satisfies Record<string, Palette>;
export type PaletteName = keyof typeof PALETTES;

export const SCENES = { ...HOMES, ...INDOORS, ...OUTDOORS, ...SPECIAL };
export type BackdropName = keyof typeof SCENES;

/** Cobwebs need corners. Long phones show the wall above them too, so they reach both ways. */
const cobwebs = [1, -1].map(way => group(`scale(1 ${way})`, web(0, 0, 1.2), web(W, 0, -1.2))).join('');
const mist =
  oval(180, 1010, 330, 34, '#dfe9f2', 'opacity=".16"') + oval(620, 1080, 300, 30, '#dfe9f2', 'opacity=".14"');
const garland = bunting(20) + lantern(70, 170, 0.9, 116) + lantern(680, 170, 0.9, 116);

/** A colour in coloured light. */
const lit = (c: Hex, light: Hex): Hex => {
  const rgb = (hex: Hex) => [1, 3, 5].map(i => Number.parseInt(hex.slice(i, i + 2), 16));
  const [a, b] = [rgb(c.length === 4 ? '#ffffff' : c), rgb(light)];
  return `#${a
    .map((v, i) =>
      Math.round((v * b[i]!) / 255)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
};

function check(name: BackdropName, palette: PaletteName) {
  if (!Object.hasOwn(SCENES, name)) throw unknown('backdrop', name, Object.keys(SCENES));
  if (!Object.hasOwn(PALETTES, palette)) throw unknown('palette', palette, Object.keys(PALETTES));
}

/** A finished backdrop, e.g. backdrop('bedroom', 'night'). It covers `COVERED`. */
export function backdrop(name: BackdropName, palette: PaletteName = 'day', without: readonly Fixture[] = []): Svg {
  check(name, palette);
  const scenes: Scenes = SCENES;
  const p: Palette = { ...PALETTES[palette], without };
  const webs = Object.hasOwn(OUTDOORS, name) ? '' : cobwebs;
  const dressing = (p.eerie ? webs + mist : '') + (p.festive ? garland : '');
  const drawn = scenes[name]!(p).join('') + dressing;
  const tinted = (c: Hex) => mix(p.light ? lit(c, p.light) : c, p.tint, p.share);
  return drawn.replace(/#(?:[0-9a-f]{6}|fff)(?=")/g, tinted);
}

const fixtures = new Map<string, readonly Fixture[]>();
/** What a backdrop has of all that it could be without. */
export function fixturesOf(name: BackdropName, palette: PaletteName = 'day'): readonly Fixture[] {
  const known = fixtures.get(name + palette);
  if (known) return known;
  const asked = new Set<Fixture>();
  const without = { includes: (what: Fixture) => !asked.add(what) };
  (SCENES as Scenes)[name]!({ ...PALETTES[palette], without });
  fixtures.set(name + palette, [...asked]);
  return [...asked];
}

/** The same as a picture for a scene. */
export function drawBackdrop(
  name: BackdropName,
  palette: PaletteName = 'day',
  without: readonly Fixture[] = [],
): Drawing {
  check(name, palette);
  return shared(['backdrop', name, palette, without], () =>
    drawing(
      () => backdrop(name, palette, without),
      () => COVERED,
    ),
  );
}
