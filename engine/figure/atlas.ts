// The atlas text of a figure: where its pictures lie on their pages.

import { PICTURE_SCALE, type Texture } from '../picture.ts';

/** A picture on a page. All lengths are pixels of the page, y down. */
export interface Region {
  readonly page: Texture;
  readonly pageWidth: number;
  readonly pageHeight: number;
  /** The colours in the file have been multiplied by their alpha already. */
  readonly premultiplied: boolean;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  /** How far it was turned on the page, counter-clockwise. */
  readonly degrees: number;
  /** The picture before its empty edges were cut away, and how much was cut off on the left and at the top. */
  readonly wholeWidth: number;
  readonly wholeHeight: number;
  readonly left: number;
  readonly top: number;
}

type Entries = Record<string, string>;

const PAGE_ENTRY = /^(size|format|filter|repeat|pma|scale):/;

/** The regions by name. `pages` are in the order of the text. */
export function readAtlas(text: string, pages: readonly Texture[]): ReadonlyMap<string, Region> {
  const regions = new Map<string, Region>();
  // In the older form whatever belongs to a region is indented, and its name may have a colon.
  const isOlder = /^\s+xy:/m.test(text);
  const isEntry = (line: string) => (isOlder ? /^\s/.test(line) || PAGE_ENTRY.test(line) : line.includes(':'));
  for (const [i, part] of text
    .trim()
    .split(/\r?\n\s*\n/)
    .entries()) {
    const page = pages[i];
    if (!page) break;
    const about: Entries = {};
    let entries = about;
    const found: [string, Entries][] = [];
    for (const line of part.split(/\r?\n/).slice(1)) {
      if (isEntry(line)) entries[line.slice(0, line.indexOf(':')).trim()] = line.slice(line.indexOf(':') + 1).trim();
      else found.push([line.trim(), (entries = {})]);
    }
    for (const [name, entries] of found) regions.set(name, regionOf(entries, about, page));
  }
  return regions;
}

const numbers = (text: string | undefined) => text?.split(',').map(Number);

function regionOf(entries: Entries, about: Entries, page: Texture): Region {
  const [pageWidth, pageHeight] = numbers(about.size) ?? [page.width * PICTURE_SCALE, page.height * PICTURE_SCALE];
  const [x = 0, y = 0, width = 0, height = 0] =
    numbers(entries.bounds) ?? [entries.xy, entries.size].flatMap(pair => numbers(pair) ?? [0, 0]);
  const [left = 0, bottom = 0, wholeWidth = width, wholeHeight = height] =
    numbers(entries.offsets) ?? [entries.offset, entries.orig].flatMap(pair => numbers(pair) ?? []);
  return {
    page,
    pageWidth: pageWidth!,
    pageHeight: pageHeight!,
    premultiplied: about.pma === 'true',
    x,
    y,
    width,
    height,
    degrees: entries.rotate === 'true' ? 90 : Number(entries.rotate) || 0,
    wholeWidth,
    wholeHeight,
    left,
    top: wholeHeight - bottom - height,
  };
}

/** Where the texture is read for a place of the whole picture, both as shares of their sizes. */
export function placeOn(region: Region, across: number, down: number): readonly [u: number, v: number] {
  const { x, y, width, height, degrees } = region;
  const [right, below] = [across * region.wholeWidth - region.left, down * region.wholeHeight - region.top];
  const [u, v] =
    degrees === 90
      ? [below, width - right]
      : degrees === 180
        ? [width - right, height - below]
        : degrees === 270
          ? [height - below, right]
          : [right, below];
  return [(x + u) / region.pageWidth, (y + v) / region.pageHeight];
}
