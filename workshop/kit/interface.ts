// Parts of screens and popups: buttons with their words, pages, and popups that set their own height.
//   const { act, popup } = screen('popup_gameTimeOutView');

import { dark, dot, light, group as moved, path, rect, star } from '../../art/draw.ts';
import {
  type Drawing,
  drawIcon,
  drawing,
  drawUi,
  type Kind,
  LIP,
  type PropName,
  type SignName,
  UI,
} from '../../art/index.ts';
import { SIGNS } from '../../art/ui.ts';
import { advance } from '../../engine/text.ts';
import type { Items } from '../../game/common/scene.ts';
import { CORNER, LEVEL_WIDTH, NOTCH } from '../../game/common/window.ts';
import type { Art } from './art.ts';
import type { Actor } from './figure.ts';
import { component, figure, group, type Place, picture, type Thing, type Writing, words } from './scene.ts';

type Pair = readonly [number, number];

// ---- edges ---------------------------------------------------------------------------------------

/** Keeps a thing so far from edges of the window, and further on long phones: clear of the notch and the round corners. */
export const atEdges = (edges: { readonly top?: number; readonly bottom?: number }) => {
  const { top = 0, bottom = 0 } = edges;
  const margins = { longScreenTop: top + NOTCH, longScreenBottom: bottom + CORNER };
  return [component('EdgeAlign', { ...edges, to: 'stage' }), component('longScreenUiCtl', margins)] as const;
};

// ---- colours and words ---------------------------------------------------------------------------

/** No window is wider or taller than this: nearly seven times as wide as high, or nearly three times as high as wide. */
export const [WIDEST, TALLEST] = [9000, 2100];

/** One colour, larger than any window. */
export function ground(colour: string, place: Place = {}): Thing {
  const plain = drawing(
    () => rect(0, 0, 32, 32, colour),
    () => ({ x: 0, y: 0, width: 32, height: 32 }),
  );
  const insets = { left: 12, right: 12, top: 12, bottom: 12 }; // stretched as a whole, its edge would fade far into the page
  return picture({ ...plain, insets }, { size: [WIDEST, TALLEST], ...place });
}

const TILE = { width: 450, height: 232 };
const MOTIFS: readonly ((c: string) => string)[] = [
  c => star(0, 0, 20, c),
  c =>
    path('M-13 -10a13 13 0 1 1 19 12q-6 4 -6 10', 'none', `stroke="${c}" stroke-width="8" stroke-linecap="round"`) +
    dot(0, 25, 5, c),
  c => SIGNS.play(c),
  c => SIGNS.tick(c, c),
  c => SIGNS.note(c),
];

/** Quiet signs, over and over. */
function pattern(ink: string, place: Place): Thing {
  const places = [0, 1, 2, 3, 4, 5].map(i => ({ column: i % 3, row: Math.floor(i / 3) }));
  const tile = drawing(
    () =>
      places
        .map(({ column, row }) => {
          const turn = ((row * 7 + column * 5) % 5) * 12 - 24;
          const at = `translate(${column * 150 + row * 75 + 37} ${row * 116 + 58}) rotate(${turn})`;
          return moved(at, MOTIFS[(row + column * 2) % MOTIFS.length]!(ink));
        })
        .join(''),
    () => ({ x: 0, y: 0, ...TILE }),
  );
  return picture({ ...tile, tiled: true }, place);
}

/** A quiet pattern on one colour; fills any window. */
export function page(colour: string, place: Place = {}): Thing {
  const evenly = (whole: number, part: number) => 2 * part * Math.ceil(whole / part / 2); // so that four tiles meet in the middle
  const size = [evenly(WIDEST, TILE.width), evenly(TALLEST, TILE.height)] as const;
  return { ...ground(colour, place), parts: { tiles: pattern(dark(colour, 0.06), { at: [0, 0], size }) } };
}

/** What lies beside a level that is not there yet, and on a wide window for as long as it is played. */
export const BESIDE = '#5b4773';
/** On a wide window a level keeps its width between two of these. Only the widest screens show where their pattern ends. */
function wing(side: -1 | 1): Thing {
  const [width, height] = [TILE.width * 5, TILE.height * 6];
  const tiles = pattern(light(BESIDE, 0.07), { at: [(side * (width - WIDEST)) / 2, 0], size: [width, height] });
  const place = { at: [(side * (LEVEL_WIDTH + WIDEST)) / 2, 0], has: [component('BlockInput')] } as const;
  return { ...ground(BESIDE, place), parts: { tiles } };
}
export const wings = (): Items => ({ leftWing: wing(-1), rightWing: wing(1) });

/** A rectangle as a path. */
const round = (from: number, to: number, r: number) =>
  `M${from + r} ${from}H${to - r}a${r} ${r} 0 0 1 ${r} ${r}V${to - r}a${r} ${r} 0 0 1 -${r} ${r}H${from + r}a${r} ${r} 0 0 1 -${r} -${r}V${from + r}a${r} ${r} 0 0 1 ${r} -${r}z`;

/** Lies over a picture, one unit larger on every side, and gives it round corners in the colour of what is around it. */
export function corners(colour: string, radius: number, place: Place): Thing {
  const [edge, side] = [radius + 4, radius * 2 + 16];
  const frame = drawing(
    () => path(round(0, side, 2) + round(1, side - 1, radius), colour, 'fill-rule="evenodd"'),
    () => ({ x: 0, y: 0, width: side, height: side }),
  );
  return picture({ ...frame, insets: { left: edge, right: edge, top: edge, bottom: edge } }, place);
}

/** White words on colour have a rim in its darker tone; on grey they are dark. */
export const rimmed = (text: string, kind: Kind, letters = 40, place: Place = {}): Thing =>
  words(
    text,
    {
      letters,
      ...(kind === 'quiet' ? { color: UI.ink } : { color: UI.paper, rim: LIP[kind], rimWidth: letters * 0.2 }),
    },
    place,
  );

/** A button in the scene of a level, darker under a finger. Its words are the child "text"; `parts` lie on it. */
export const button = (
  value: string,
  [width, height]: readonly [number, number],
  place: Place = {},
  { kind = 'primary', letters = 34, parts = {} }: { kind?: Kind; letters?: number; parts?: Items } = {},
): Thing =>
  picture(
    drawUi('button', kind, width, height),
    { ...place, has: [component('tapEffecter'), ...(place.has ?? [])] },
    {
      text: rimmed(value, kind, letters, { at: [0, 5], size: [width - 30, height - 30] }),
      ...parts,
    },
  );

/** Plain words of a popup, wrapped to its width. */
export const text = (value: string, writing: Writing = {}, width = 520): Thing => {
  const letters = writing.letters ?? 34;
  const lines = Math.max(1, Math.ceil((advance(value) * letters) / width));
  return words(value, { letters, ...writing }, { size: [width, lines * letters * 1.4] });
};

// ---- blocks: the rows of a popup ------------------------------------------------------------------

/** A row of a popup. Its parts count from its own middle. */
export interface Block {
  readonly height: number;
  readonly parts: Items;
}
export const block = (height: number, parts: Items): Block => ({ height, parts });
export const say = (name: string, value: string, writing: Writing = {}): Block => {
  const label = text(value, writing);
  return block((label.place.size as Pair)[1], { [name]: label });
};
export const show = (name: string, what: Art | PropName, size = 168): Block => {
  const art = typeof what === 'string' ? undefined : what;
  return block(size, { [name]: picture(art ?? (what as PropName), { at: [0, 0], size }) });
};

/** Somebody who looks over the upper edge of a popup and feels what it says. */
export interface Guest {
  readonly who: Actor;
  /** Right of the middle. */
  readonly x?: number;
  readonly scale?: number;
  /** How high the waist is: 305 from the top for grown-ups, 420 for children. */
  readonly waist?: number;
}

interface Popup {
  readonly title: string;
  readonly kind?: Kind;
  readonly width?: number;
  readonly gap?: number;
  readonly guests?: readonly Guest[];
  readonly blocks: readonly Block[];
  /** The handler of the round button in the corner; without one there is none. */
  readonly close?: string;
  /** Turning light instead of the dimmed page. */
  readonly festive?: boolean;
  /** Around the panel: from the middle of its upper, and of its lower edge. */
  readonly above?: Items;
  readonly below?: Items;
  /** Elsewhere in the window; it does not grow with the panel. */
  readonly beside?: Items;
  readonly set?: Readonly<Record<string, unknown>>;
}

interface ButtonLook extends Place {
  readonly width?: number;
  readonly height?: number;
  readonly letters?: number;
  /** A picture before the words. */
  readonly lead?: PropName;
  /** A text for the handler. */
  readonly data?: string;
  /** The name of the words, for those that change. */
  readonly label?: string;
}

/** So much of a button is taken by the film before its words. */
export const FILM_ROOM = 68;

/** The sign before the words of a button that costs a video; they stand half its room right of the middle. */
export const film = (width: number): Thing =>
  picture(
    drawing(
      () => SIGNS.film('#ffffff', LIP.video),
      () => ({ x: -28, y: -28, width: 56, height: 56 }),
    ),
    { at: [58 - width / 2, 5], size: 60, has: [component('common_filmNode', { room: FILM_ROOM / 2 })] },
  );

/** The small sign on the corner of a thing that costs a video. */
export const filmMark = (at: Pair): Thing =>
  picture(drawUi('mark', 'play', 'video', 19), { at, has: [component('common_filmNode')] });

/** The builders of one screen. `name` is its component, which has the handlers of its buttons. */
export function screen(name: string) {
  const tapped = (handler: string, data?: string) =>
    component('Button', { zoom: 0.94, clicks: [{ component: name, handler, ...(data !== undefined && { data }) }] });

  const press = (kind: Kind, value: string, handler: string, look: ButtonLook = {}): Thing => {
    const { width = 360, height = 104, letters = 40, lead, data, label = 'words', ...place } = look;
    const before = lead ? letters * 1.5 : kind === 'video' ? FILM_ROOM : 0;
    const long = Math.min(1, (width - before - 40) / Math.max(1, advance(value) * letters));
    const size = Math.floor(letters * long);
    const middle = before / 2;
    return picture(
      drawUi('button', kind, width, height),
      { at: [0, 0], ...place, has: [tapped(handler, data), ...(place.has ?? [])] },
      {
        ...(lead && {
          lead: picture(lead, { at: [middle - (advance(value) * size) / 2 - before / 2, 5], size: size * 1.2 }),
        }),
        ...(kind === 'video' && { film: film(width) }),
        [label]: rimmed(value, kind, size, { at: [middle, 5] }),
      },
    );
  };

  /** A round button with a sign. */
  const knob = (sign: SignName, handler: string, place: Place = {}, kind: Kind = 'paper'): Thing =>
    picture(drawUi('knob', sign, kind), { at: [0, 0], ...place, has: [tapped(handler), ...(place.has ?? [])] });

  /** A picture with its name across the lower edge. */
  const sticker = (
    what: Art | PropName,
    value: string,
    handler: string,
    { data, ...place }: Place & { readonly data?: string } = {},
    size = 84,
    label = 'words',
  ): Thing =>
    group(
      {
        icon: picture(what, { at: [0, 14], size }),
        [label]: words(value, { letters: 26, color: UI.paper, rim: UI.ink }, { at: [0, -size / 2 + 6] }),
      },
      { size: [Math.max(96, size + 12), size + 36], ...place, has: [tapped(handler, data), ...(place.has ?? [])] },
    );

  /** The main button of a popup, in a row of its own. */
  const act = (node: string, kind: Kind, value: string, handler: string, look: ButtonLook = {}): Block => {
    const { width = 500, height = 104, ...rest } = look;
    return block(height, { [node]: press(kind, value, handler, { width, height, ...rest }) });
  };
  /** The lesser one below it. */
  const also = (node: string, kind: Kind, value: string, handler: string): Block =>
    act(node, kind, value, handler, { height: 92, letters: 34 });

  const popup = (look: Popup): Thing => {
    const {
      title,
      kind = 'plum',
      width = 630,
      gap = 24,
      guests = [],
      blocks,
      close,
      festive,
      above = {},
      below = {},
      beside = {},
    } = look;
    const height = 146 - gap + blocks.reduce((sum, { height }) => sum + height + gap, 0);
    const head = guests.length > 0 ? 190 : 0;
    const foot = Object.keys(below).length > 0 ? 150 : 0;
    const top = (height - head + foot) / 2;
    let next = top - 92;
    const column = blocks.map(({ height, parts }, i) => {
      const row = group(parts, { at: [0, next - height / 2], size: [width, height] });
      next -= height + gap;
      return [`row${i + 1}`, row] as const;
    });
    const busts = guests.map(({ who, x = 0, scale = 1, waist = 305 }, i) => {
      const feet = top + 10 - (560 - waist) * scale;
      return [`guest${i + 1}`, figure(who, { at: [x, feet], scale, has: [component('common_guestNode')] })] as const;
    });
    return group(
      {
        ...(festive
          ? {
              festive: ground('#7053b8', { has: [component('BlockInput')] }),
              light: picture(drawUi('rays', 210, '#7e62c6'), {
                at: [0, top],
                size: 3000,
                has: [component('common_lightNode')],
              }),
            }
          : { shade: ground('#2c1d3a', { opacity: 158, has: [component('BlockInput')] }) }),
        bg: group(
          {
            above: group(above, { at: [0, top] }),
            ...Object.fromEntries(busts),
            panel: picture(drawUi('panel', width, height), { at: [0, top - height / 2] }),
            ribbon: picture(
              drawUi('ribbon', ribbonWidth(title), kind),
              { at: [0, top - 12] },
              { lbTitle: words(title, { letters: 48, color: UI.paper }, { at: [0, 14] }) },
            ),
            ...Object.fromEntries(column),
            below: group(below, { at: [0, top - height] }),
            ...(close && { btnClose: knob('close', close, { at: [Math.min(width / 2 - 14, 275), top - 10] }) }),
          },
          { size: [width, height] },
        ),
        ...beside,
      },
      { size: [750, 1334], has: [component(name, look.set)] },
    );
  };

  return { tapped, press, knob, sticker, act, also, popup };
}

/** A popup as a page among the tabs, which stand before its lower edge. */
export function tabPage(colour: string, popup: Thing): Thing {
  const { shade: _, bg, ...others } = popup.parts as Items & { readonly bg: Thing };
  const parts = {
    page: page(colour, { has: [component('BlockInput')] }),
    bg: { ...bg, place: { ...bg.place, at: [0, 64] as const } },
    ...others,
  };
  return { ...popup, parts };
}

const ribbonWidth = (title: string) => Math.max(380, advance(title) * 48 + 190);

export const icon = (name: string): Drawing => drawIcon(name);

/** A sign without a plate. */
export const sign = (name: SignName, colour: string): Drawing =>
  drawing(
    () => (SIGNS[name] as (c: string, hole: string) => string)(colour, UI.paper),
    () => ({ x: -28, y: -28, width: 56, height: 56 }),
  );
