// Pictures as scenes hold them: drawings of the art kit, and where their files lie when many scenes share them.

import { dot, group, rect } from '../../art/draw.ts';
import {
  type BackdropName,
  boxOf,
  type Drawing,
  drawBackdrop,
  drawing,
  drawProp,
  drawUi,
  type Fixture,
  type Insets,
  type PaletteName,
  type PropName,
} from '../../art/index.ts';
import { written } from '../../art/lettering.ts';
import { softShadow } from '../../art/places/compose.ts';
import type { VoiceName } from '../../art/sound/index.ts';
import { PICTURE_SCALE } from '../../engine/picture.ts';
import { STORY_PICTURES } from '../covers.ts';
import { EDITION_PICTURES } from '../editions.ts';
import { HOME_PICTURES } from '../home.ts';
import { MODE_PICTURES } from '../modes.ts';

export interface Art extends Drawing {
  readonly insets?: Insets;
  /** The same picture, as small as its insets allow. */
  readonly folded?: Drawing;
  /** Repeated in its own size, and not stretched. */
  readonly tiled?: true;
  /** The address of a picture that many scenes use, "places/bedroom_night". */
  readonly shared?: string;
  /** How large somebody is in it who stands upright and fills its height. */
  readonly person?: number;
  /** Of whoever is seen in it. */
  readonly voice?: VoiceName;
}

/**
 * A backdrop, from one edge of the longest phone to the other. What a level brings itself, a sofa or the moon, it is without by
 * itself; `without` names what else is in the way.
 */
export const backdrop = (name: BackdropName, palette: PaletteName = 'day', without: readonly Fixture[] = []): Art => ({
  ...drawBackdrop(name, palette, without),
  shared: `places/${[name, ...without].join('-')}_${palette}`,
});

/** The name, the missing parts and the light of a backdrop, by its address. */
export function placeAt(address: string): Parameters<typeof backdrop> | undefined {
  const [, name, without = '', palette] = /^places\/(\w+)([\w-]*)_(\w+)$/.exec(address) ?? [];
  return name
    ? [name as BackdropName, palette as PaletteName, without.split('-').filter(Boolean) as Fixture[]]
    : undefined;
}

/** Any prop or icon by name, or a drawing made elsewhere. */
export const artOf = (what: Art | PropName): Art => (typeof what === 'string' ? drawProp(what) : what);

/** The same drawing, without a shadow on the floor. */
export const shadowless = (what: Art | PropName): Art => ({ ...artOf(what), shadowless: true });

/** Pixels for each unit of the screen: as many as a sharp phone shows. */
const SHARPNESS = 1.25;
/** Of backdrops: they are large and plain, and each pixel takes its place on the card. */
export const BACKDROP_SHARPNESS = 1;

/** The scale in which something is drawn that the screen shows in the scale `shown`, and never in a smaller one than `least`. */
export const drawnScale = (shown: number, least: number, sharpness = SHARPNESS) =>
  Math.min(1, Math.ceil((Math.max(shown, least) * sharpness * 100) / PICTURE_SCALE) / 100);

/** The same drawing, smaller or larger. */
export const resized = (art: Drawing, scale: number): Drawing =>
  drawing(
    () => group(`scale(${scale})`, art.svg()),
    () => {
      const { x, y, width, height } = art.box();
      return { x: x * scale, y: y * scale, width: width * scale, height: height * scale };
    },
  );

/** As large as a square of that size allows. */
export function fitted(what: Art | PropName, size: number): readonly [width: number, height: number] {
  const art = artOf(what);
  const { width, height } = (art.shut ?? art.box)();
  const scale = size / Math.max(width, height);
  return [width * scale, height * scale];
}

/** The shared picture at an address. */
export function sharedArt(address: string): Drawing | undefined {
  if (address === 'places/shadow') return softShadow;
  const place = placeAt(address);
  return place && resized(backdrop(...place), BACKDROP_SHARPNESS / PICTURE_SCALE);
}

const ring = drawing(
  () =>
    dot(100, 100, 88, 'none', 'stroke="#3fc58a" stroke-width="16" opacity=".9"') +
    dot(100, 100, 74, 'none', 'stroke="#ffffff" stroke-width="6" opacity=".8"'),
  () => ({ x: 0, y: 0, width: 200, height: 200 }),
);

/** Pictures that come with the game itself. */
export const BUILT_IN: Readonly<Record<string, Art>> = {
  'resources/vulko_qiv/level/cw': drawUi('wrong'),
  'resources/vulko_qiv/level/dg': drawUi('right'),
  'resources/vulko_qiv/level/tip_ring': ring,
  'resources/vulko_qiv/level/tip_hand': drawProp('pointer'),
  ...EDITION_PICTURES,
  ...MODE_PICTURES,
  ...HOME_PICTURES,
  ...STORY_PICTURES,
};

/** A thing in a collage: its middle, the length of its longer side, and how it is turned, counter-clockwise. */
export type Piece = readonly [what: Art | PropName, x: number, y: number, size?: number, angle?: number];

/** Several things as one picture that stands on its lowest point, the first at the back. Places are as in scenes. */
export const collage = (...pieces: readonly Piece[]): Drawing => {
  const laid = (svgOf: (art: Drawing) => string) =>
    pieces.map(([what, x, y, size, angle = 0]) => {
      const art = artOf(what);
      const box = art.box();
      const scale = size ? size / Math.max(box.width, box.height) : 1;
      const middle = `translate(${-box.x - box.width / 2} ${-box.y - box.height / 2})`;
      return group(`translate(${x} ${-y}) rotate(${-angle}) scale(${scale}) ${middle}`, svgOf(art));
    });
  const onGround = (svgOf: (art: Drawing) => string) => {
    const { y, height } = boxOf(laid(outlineOf).join(''), 0);
    return group(`translate(0 ${-y - height})`, ...laid(svgOf));
  };
  return drawing(
    () => onGround(art => art.svg()),
    () => boxOf(onGround(outlineOf)),
  );
};
/** A portrait is cut out of a whole person, who would be measured as well. */
function outlineOf(art: Drawing): string {
  const { x, y, width, height } = art.box();
  return art.svg().includes('clip-path') ? rect(x, y, width, height, '#000000') : art.svg();
}

/** A thing with a slip of paper on it, which tells what the thing alone doesn't. */
export const noted = (what: Art | PropName, text: string): Art => {
  const slip = drawing(() => rect(0, 0, 112, 36, '#ffffff', 8) + written(text, 0, 4, 112, 28, '#b3343f'));
  return collage([what, 0, 27, 72], [slip, 0, -28, 112]);
};
