// People, faces or pictures sit in each other's places. One is carried onto another, and they change.

import { type Hex, rect } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  area,
  bustOf,
  carried,
  figure,
  group,
  headOf,
  type Place,
  picture,
  type Thing,
  window,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { PlacesTable } from './ChangePlacesLevelBase.ts';

export interface Guest {
  readonly who: Actor | Art;
  /** The number of the step that is done when they are all together, and where each has a spot of his own, of that spot. */
  readonly pair: number;
  /** The place where it is at first, from 0. */
  readonly at: number;
  /** Changes places only with its own kind. */
  readonly kind?: string;
  readonly scale?: Place['scale'];
  readonly size?: Place['size'];
  /** Things that go with him. */
  readonly with?: Items;
}

/** Where it is, the spot that it belongs to, and the kind of guest that it is for. */
type Spot = readonly [x: number, y: number, spot: number, kind?: string | undefined];

interface Room {
  /** The part of a guest that a finger hits, around his middle, or above his feet. */
  readonly size: readonly [width: number, height: number];
  readonly stands?: true;
  /** A pair is right only in the spot of its own number. */
  readonly numbered?: true;
  /** Shown for good where all is right. */
  readonly mark?: Art | Parameters<typeof picture>[0];
  /** From a spot's first place. */
  readonly markAt?: readonly [x: number, y: number];
  /** The owner of each spot: the sign says that it is his, and turns green where all is right. */
  readonly names?: readonly string[];
  readonly nameAt?: readonly [x: number, y: number];
}

/** The guests for the scene, and the rows for its `data`. */
export function changing<const G extends Readonly<Record<string, Guest>>>(
  places: readonly Spot[],
  guests: G,
  { size, stands, numbered, mark, markAt = [0, 0], names, nameAt = [0, -14] }: Room,
) {
  const anchor = stands ? ([0.5, 0] as const) : ([0.5, 0.5] as const);
  const spots = [...new Set(places.map(([, , spot]) => spot))];
  const tag = (spot: number, color: Hex, at: readonly [number, number]) =>
    words(names![spot - 1]!, { letters: 26, color, rim: '#ffffff' }, { at });
  const people = Object.entries<Guest>(guests)
    .toSorted(([, one], [, other]) => one.at - other.at)
    .map(([name, { who, at, scale = 1, size: drawn, with: others }]) => {
      const [x, y] = places[at]!;
      const look =
        'svg' in who ? picture(who, { ...(drawn && { size: drawn }), scale }) : figure(who, { at: [0, 0], scale });
      return [name, carried(undefined, { at: [x, y], size, anchor }, { [`${name}Sk`]: look, ...others })] as const;
    });
  const seated = people.map(([name, { place, ...guest }]) => {
    const [x, y] = places.find(([, , spot]) => spot === guests[name]!.pair)!;
    return [name, { ...guest, place: { ...place, at: [x, y] } }] as const;
  });
  const data = {
    places: places.map(([x, y, spot, kind]) => ({ x, y, spot, kind })),
    guests: Object.fromEntries(
      Object.entries<Guest>(guests).map(([name, { pair, at, kind }]) => [name, { pair, at, kind }]),
    ),
    numbered,
  } satisfies PlacesTable;
  return {
    data,
    /** Below the guests: what tips point at. */
    places: group(
      Object.fromEntries(places.map(([x, y], i) => [`place${i}`, area(size, { at: [x, y], anchor })])),
    ) as Thing<{ readonly [name in `place${number}`]: Item }>,
    guests: group(Object.fromEntries(people)) as unknown as Thing<{ readonly [N in keyof G]: Item }>,
    /** For a picture of it all done, where each has a place of his own. */
    seated: group(Object.fromEntries(seated)),
    marks: group(
      Object.fromEntries(
        spots.flatMap(spot => {
          const [x, y] = places.find(place => place[2] === spot)!;
          const shown = {
            ...(mark && { mark: picture(mark, { at: markAt, size: 76 }) }),
            ...(names && { name: tag(spot, '#047d00', nameAt) }),
          };
          return [
            ...(names ? [[`name${spot}`, tag(spot, '#4a3558', [x + nameAt[0], y + nameAt[1]])] as const] : []),
            [`right${spot}`, group(shown, { at: [x, y], hidden: true })] as const,
          ];
        }),
      ),
    ) as Thing<{ readonly [name in `right${number}`]: Item }>,
  };
}

/** Nine photos in three rows. */
const GRID = { columns: [-243, 0, 243], rows: [160, -115, -390], width: 234, height: 264 } as const;
/** Where the head is on a photo, and its neck. */
const HEAD = 32;
const NECK = -14;
/** The middle of what is seen on it. */
const VIEW = 18;

const paper = (colour: string) =>
  drawing(
    () =>
      rect(0, 0, GRID.width, GRID.height, '#fffdf6', 14) + rect(12, 12, GRID.width - 24, GRID.height - 60, colour, 8),
    () => ({ x: 0, y: 0, width: GRID.width, height: GRID.height }),
  );

interface Photo {
  readonly who: Actor;
  readonly caption: string;
  readonly colour?: string;
  /** Things on it, from its middle. */
  readonly with?: Items;
}

/** An album of nine photos whose heads are on the wrong necks. Photo 3 is the spot of head 3. */
export function album<const N extends string>(photos: readonly Photo[], name: N, scale: number, mark?: Room['mark']) {
  const at = (i: number) => [GRID.columns[i % 3]!, GRID.rows[Math.floor(i / 3)]!] as const;
  const heads = Object.fromEntries(
    photos.map(({ who }, i): [string, Guest] => [`${name}${i}`, { who: headOf(who), pair: i + 1, at: i, scale }]),
  ) as { readonly [name in `${N}${number}`]: Guest };
  const pages = photos.map(({ who, caption, colour = '#cfe6ff', with: others = {} }, i) => {
    const parts = {
      paper: picture(paper(colour)),
      ...others,
      view: window(
        [GRID.width - 24, GRID.height - 60],
        { bust: picture(bustOf(who), { at: [0, NECK - VIEW], anchor: [0.5, 1], scale }) },
        { at: [0, VIEW] },
      ),
      caption: words(caption, { letters: 26 }, { at: [0, 26 - GRID.height / 2], size: [GRID.width - 30, 34] }),
    };
    return [`photo${i}`, group(parts, { at: at(i) })] as const;
  });
  const spots = photos.map((_, i) => [at(i)[0], at(i)[1] + HEAD, i + 1] as const);
  const seats = changing(spots, heads, {
    size: [200, 200], // a photo is taken at the collar, too
    numbered: true,
    markAt: [84, 62],
    ...(mark && { mark }),
  });
  return { ...seats, pages: group(Object.fromEntries(pages)) };
}

const BENCHES = [
  [-168, 76],
  [168, 76],
  [-168, -152],
  [168, -152],
  [-168, -380],
  [168, -380],
] as const;
const SITTING = 0.47;

/** The one who sits there, and what he has with him. */
type Sitter = Actor | readonly [who: Actor, others: Items];

interface Benches {
  readonly girls: readonly Sitter[];
  readonly boys: readonly Sitter[];
  /** The first order of people: "nv2 nan1 …", two on each bench, then the one on the stool. */
  readonly sits: string;
  /** Pair 3 wants bench 3. */
  readonly numbered?: true;
  /** Girls change places with boys as well. */
  readonly mixed?: true;
  /** One more place, for pair 7, who is alone. */
  readonly stool?: readonly [x: number, y: number];
}

/** Six benches for six couples: "nv1" and "nan1" belong together. `More` names what players touch on them. */
export function benches<More extends string = never>({ girls, boys, sits, numbered, mixed, stool }: Benches) {
  const kind = (name: 'girl' | 'boy') => (mixed ? undefined : name);
  const onBenches = BENCHES.flatMap(([x, y], i) => [
    [x - 58, y, i + 1, kind('girl')] as const,
    [x + 58, y, i + 1, kind('boy')] as const,
  ]);
  const places = stool ? [...onBenches, [...stool, 7] as const] : onBenches;
  const order = sits.split(' ');
  const guests = (sitters: readonly Sitter[], name: 'nv' | 'nan') =>
    sitters.map((sitter, i): [string, Guest] => {
      const [who, others] = Array.isArray(sitter) ? (sitter as [Actor, Items]) : [sitter as Actor, undefined];
      const own = kind(name === 'nv' ? 'girl' : 'boy');
      const at = order.indexOf(`${name}${i + 1}`);
      const more = { ...(own && { kind: own }), ...(others && { with: others }) };
      // The boys sit at the right, and turn to the left.
      const scale = name === 'nan' ? ([-SITTING, SITTING] as const) : SITTING;
      return [`${name}${i + 1}`, { who, pair: i + 1, at, scale, ...more }];
    });
  const all = Object.fromEntries([...guests(girls, 'nv'), ...guests(boys, 'nan')]) as {
    readonly [name in `nv${number}` | `nan${number}`]: Guest;
  };
  const seats = changing(places, all, {
    size: [108, 205],
    stands: true,
    mark: 'icon:red-heart',
    markAt: [58, numbered ? 190 : 212], // over the bench's number, or above two heads
    ...(numbered && { numbered }),
  });
  const number = (i: number) => words(`${i + 1}`, { letters: 40, color: '#ffffff', rim: '#7a4a2a' }, { at: [0, 186] });
  const chairRoot = group(
    Object.fromEntries(
      BENCHES.map((at, i) => [
        `chair${i + 1}`,
        group({ bench: picture('bench', { stands: [0, 0], size: 250 }) }, { at }),
      ]),
    ),
  );
  const numbers = group(
    Object.fromEntries(BENCHES.map((at, i) => [`number${i + 1}`, group(numbered ? { text: number(i) } : {}, { at })])),
  );
  return {
    ...seats,
    guests: seats.guests as typeof seats.guests & Thing<{ readonly [N in More]: Item }>,
    chairRoot,
    numbers,
  };
}
