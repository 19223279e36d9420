// The picture of a level in lists: what its first scene shows, without the words.

import { tint } from '../art/draw.ts';
import { COVERED } from '../art/places/space.ts';
import type { Items } from '../game/common/scene.ts';
import { measured } from './compile.ts';
import { drawActor } from './kit/figure.ts';
import type { LevelScene, Thing, View } from './kit/scene.ts';
import { coloured, render } from './png.ts';

/** In pixels: enough for the largest place that shows it, a popup. */
const WIDTH = 560;
const HEIGHT = 266;
/** A face and what is around it. */
const USUAL_VIEW: View = { at: [0, -60], width: 620 };

/** Where a group lies on the screen, and how large it makes its things. */
interface Ground {
  readonly x: number;
  readonly y: number;
  readonly scale: number;
}
const SCREEN: Ground = { x: 0, y: 0, scale: 1 };

/** From the chin and from the neck to the top of the hair, and half as wide, in a figure's own units. */
const HEAD = { height: 150, withNeck: 205, half: 62 } as const;
/** How far the view may move, and how much it may widen, so that it cuts off no head. */
const MOVES = [0, 15, -15, 30, -30, 45, -45, 60, -60, 80, -80, 100, -100, 130, 160, 190, 220];
const WIDER = [1, 1.08, 1.16, 1.25];

/** The picture moves no further for one head: things that the joke is about would be lost. */
const HEAD_IS_WORTH = 200;
/** Shares of a head: a view may cut off so little of it, and with so much gone none is seen. */
const [SPARED, MISSED] = [0.06, 0.9];
/** Whoever is seen from there down lacks his head. */
const CHEST = 130;

interface Head {
  readonly x: number;
  readonly y: number;
  /** The soles below it. */
  readonly feet: number;
  readonly scale: number;
}

/** The head of somebody who is a picture. */
function headIn(thing: Thing, person: number, { x, y, scale }: Ground): Head {
  const { size, anchor = [0.5, 0.5] } = measured(thing);
  const feet = y - (thing.place.anchor ?? anchor)[1] * size[1] * scale;
  return { x, y: feet + size[1] * scale, feet, scale: scale * person * (size[1] / thing.art!.box().height) };
}

/** Where the tops of all heads are. */
function headsIn(items: Items, ground = SCREEN): Head[] {
  return Object.values(items).flatMap(item => {
    const { place, art, figure, parts = {} } = item as Thing;
    if (place.hidden || place.opacity === 0) return [];
    const { size, at } = measured(item as Thing);
    const grown = ground.scale * Math.max(...[place.scale ?? 1].flat().map(Math.abs));
    const here = { x: ground.x + at[0] * ground.scale, y: ground.y + at[1] * ground.scale, scale: grown };
    const own = figure && !('things' in figure.recipe) ? [{ ...here, y: here.y + size[1] * grown, feet: here.y }] : [];
    return [
      ...own,
      ...(art?.person ? [headIn(item as Thing, art.person, here)] : []),
      ...headsIn(parts as Items, here),
    ];
  });
}

/** Nothing is drawn beside the screen. */
function onScreen({ at: [x, y], width, ...rest }: View): View {
  const shown = Math.min(width, COVERED.width);
  const most = (COVERED.width - shown) / 2;
  return { ...rest, at: [Math.min(most, Math.max(-most, x)), y], width: shown };
}

/** How a view shows somebody's face: whole, or not at all, or cut off from what is seen of him. */
function shows(
  { at: [x, y], width }: View,
  { x: middle, y: top, feet, scale }: Head,
  height: number = HEAD.height,
): 'whole' | 'none' | 'cut' {
  if (Math.abs(middle - x) >= width / 2 - HEAD.half * scale * 0.5) return 'none';
  const half = (width * HEIGHT) / WIDTH / 2;
  const tall = height * scale;
  const [above, below] = [(top - y - half) / tall, (y - half - top) / tall + 1];
  if (above >= MISSED) return feet < y + half - CHEST * scale ? 'cut' : 'none';
  if (below >= MISSED) return 'none';
  return Math.max(above, below) > SPARED ? 'cut' : 'whole';
}

/** The nearest view that cuts off the fewest heads, and loses none of those that were in the picture. */
function withWholeHeads(view: View, heads: readonly Head[]): View {
  const meant = heads.filter(head => shows(view, head, HEAD.withNeck) === 'whole');
  const cost = (next: View) => {
    const spoilt = [
      ...heads.filter(head => shows(next, head) === 'cut'),
      ...meant.filter(head => shows(next, head, HEAD.withNeck) !== 'whole'),
    ];
    const sum = spoilt.reduce((sum, { scale }) => sum + scale, 0);
    return sum * HEAD_IS_WORTH + Math.abs(next.at[1] - view.at[1]) + (next.width - view.width) / 4;
  };
  const views = WIDER.flatMap(wider =>
    MOVES.map(move => onScreen({ ...view, at: [view.at[0], view.at[1] + move], width: view.width * wider })),
  );
  return views.reduce((best, next) => (cost(next) < cost(best) ? next : best));
}

function tinted(picture: string, colour: string): string {
  const id = `tint${colour.slice(1)}`;
  return `<filter id="${id}" color-interpolation-filters="sRGB">${tint(colour)}</filter><g filter="url(#${id})">${picture}</g>`;
}

function drawn(thing: Thing, ground: Ground): string {
  const { place, art, figure, parts = {} } = thing;
  if (place.hidden || place.opacity === 0) return '';
  const {
    size: [width, height],
    at: [x, y],
    anchor = [0.5, 0.5],
  } = measured(thing);
  const [anchorX, anchorY] = place.anchor ?? anchor;
  const [scaleX, scaleY] = typeof place.scale === 'object' ? place.scale : [place.scale ?? 1, place.scale ?? 1];
  const here: Ground = {
    x: ground.x + x * ground.scale,
    y: ground.y + y * ground.scale,
    scale: ground.scale * Math.max(Math.abs(scaleX), Math.abs(scaleY)),
  };
  const reach = Math.max(width, height) * here.scale;
  // Things and people beside the screen upset the renderer.
  const isSeen = Math.abs(here.x) < COVERED.width / 2 + reach && Math.abs(here.y) < COVERED.height / 2 + reach;
  const box = art?.box();
  const picture =
    art && box && isSeen
      ? `<svg x="${-anchorX * width}" y="${(anchorY - 1) * height}" width="${width}" height="${height}" viewBox="${box.x} ${box.y} ${box.width} ${box.height}" preserveAspectRatio="none">${art.svg()}</svg>`
      : '';
  const look = picture && place.tint ? tinted(picture, place.tint) : picture;
  const actor = figure && isSeen ? `<g transform="translate(0 -560)">${drawActor(figure.recipe)}</g>` : '';
  const turn = place.angle ? ` rotate(${-place.angle})` : '';
  const fade = place.opacity === undefined ? '' : ` opacity="${place.opacity / 255}"`;
  const room = [-anchorX * width, (anchorY - 1) * height, width, height];
  const inside = place.has?.some(({ type }) => type === 'Mask')
    ? `<svg x="${room[0]}" y="${room[1]}" width="${width}" height="${height}" viewBox="${room.join(' ')}">${all(parts as Items, here)}</svg>`
    : all(parts as Items, here);
  return `<g transform="translate(${x} ${-y})${turn} scale(${scaleX} ${scaleY})"${fade}>${look}${actor}${inside}</g>`;
}

/** Things as their scene shows them, (0, 0) being the middle. */
const all = (items: Items, ground = SCREEN): string =>
  Object.values(items)
    .map(item => drawn(item as Thing, ground))
    .join('');

/** Those who come one by one are hidden at first; the picture shows who comes first. */
function withVisitor(game: Items): Items {
  const { visitors } = game as { readonly visitors?: Thing };
  const [first] = Object.entries((visitors?.parts ?? {}) as Record<string, Thing>);
  if (!visitors || !first) return game;
  const [name, { place, ...rest }] = first;
  return { ...game, visitors: { ...visitors, parts: { [name]: { ...rest, place: { ...place, hidden: false } } } } };
}

export function thumbnail({ game, view: wanted = USUAL_VIEW }: LevelScene): Promise<Uint8Array> {
  const shownItems = wanted.of ?? withVisitor(game);
  const view = withWholeHeads(wanted, headsIn(shownItems));
  const { x, y, width, height } = COVERED;
  const whole = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${x} ${y} ${width} ${height}"><g transform="translate(375 667)">${all(shownItems)}</g></svg>`;
  return coloured(JSON.stringify([WIDTH, view.at, view.width]) + whole, () => {
    // Cut from the finished picture: what lies far outside a narrow window upsets the renderer.
    const picture = Buffer.from(render(whole)).toString('base64');
    const shown = { width: view.width, height: (view.width * HEIGHT) / WIDTH };
    const window = `${375 + view.at[0] - shown.width / 2} ${667 - view.at[1] - shown.height / 2} ${shown.width} ${shown.height}`;
    return render(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="${window}"><image x="${x}" y="${y}" width="${width}" height="${height}" href="data:image/png;base64,${picture}"/></svg>`,
    );
  });
}
