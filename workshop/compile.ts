// From a scene to its prefab, and to a list of the files that its pictures, figures and sounds are made into.

import type { Drawing } from '../art/index.ts';
import { footOf, hasShadow, settingOf } from '../art/places/compose.ts';
import { COVERED, H, W } from '../art/places/space.ts';
import { type SoundRecipe, sharedAddress } from '../art/sound/index.ts';
import { EFFECTS } from '../art/things/effects.ts';
import type { ComponentData, NodeData } from '../engine/prefab.ts';
import type { Items } from '../game/common/scene.ts';
import { type Art, BACKDROP_SHARPNESS, drawnScale, placeAt, resized } from './kit/art.ts';
import { type Actor, figureBox } from './kit/figure.ts';
import { group, type LevelScene, type Place, type Thing, type Voice } from './kit/scene.ts';
import { voiceIn } from './kit/voices.ts';
import { LARGEST, sheetOf } from './pack.ts';
import { takeAt, takeOf } from './takes.ts';

/** How a file is made; its address says what it is for. */
export type FileRecipe =
  | { readonly kind: 'picture'; readonly art: Drawing }
  | { readonly kind: 'sheet'; readonly frames: Readonly<Record<string, Drawing>> }
  | { readonly kind: 'figure'; readonly recipe: Actor; readonly scale: number }
  | { readonly kind: 'sound'; readonly sound: SoundRecipe };

export interface Compiled {
  readonly prefab: NodeData;
  /** By address without its ending. */
  readonly files: ReadonlyMap<string, FileRecipe>;
}

/** Larger pictures get a file of their own: a sheet of them would be mostly gaps. */
const LARGE = 420;
/** What one sheet holds, in square units: a larger one would take a cheap phone several frames to bring to its card. */
const FULL = 600_000;
const round = (n: number) => Math.round(n * 100) / 100;

/** Levels let small things come closer: figures up to this scale, and pictures until their longer side is so long. */
const CLOSEST = { figure: 0.6, picture: 300 } as const;

const pictureFor = (art: Art, scales: Scales): Drawing => {
  const { width, height } = art.box();
  const shown = scales.get(art.svg)!;
  const isBackdrop = width * shown >= W && height * shown >= H;
  const least = CLOSEST.picture / Math.max(width, height);
  const scale = drawnScale(shown, least, isBackdrop ? BACKDROP_SHARPNESS : undefined);
  return resized(art, art.insets ? scale : Math.min(scale, Math.sqrt(LARGEST / (width * height))));
};

/** By its drawing or recipe, the largest scale in which a thing is shown. */
type Scales = ReadonlyMap<unknown, number>;

function scalesIn(items: Items, scale = 1, found = new Map<unknown, number>()): Scales {
  const enter = (what: unknown, shown: number) => found.set(what, Math.max(shown, found.get(what) ?? 0));
  for (const thing of Object.values(items) as Thing[]) {
    const { place, art, figure, parts = {} } = thing;
    const own = scale * Math.max(...pair(place.scale ?? 1).map(Math.abs));
    if (figure) enter(figure.recipe, own);
    if (art) {
      const [box, { size }] = [art.box(), measured(thing)];
      // Edges that keep their size are counted in the drawing's own units.
      enter(art.svg, art.insets ? Number.POSITIVE_INFINITY : own * Math.max(size[0] / box.width, size[1] / box.height));
    }
    scalesIn(parts as Items, own, found);
  }
  return found;
}

/** Says what a node needs to show an art recipe: by its name, which tells a level what to fetch, or by its own data. */
interface Naming {
  picture(art: Art): { name?: string; frame?: unknown };
  figure(recipe: Actor, starts: string | undefined): { name?: string; data?: unknown };
}

/** Art of levels is fetched by the names of their nodes; "a#7=cola" is part 7 of the level's first sheet and then simply "cola". */
function levelNaming(folder: string, files: Map<string, FileRecipe>, scales: Scales): Naming {
  let sheet: Record<string, Drawing> = {};
  /** Sheets are called a, b, c … */
  let letter = 'a';
  let surface = 0;
  const names = new Map<unknown, string>();
  /** Drawings are functions, which JSON would leave out: each gets a number, so that spoon and feather stay two things. */
  const drawings = new Map<unknown, number>();
  const numbered = (_: string, value: unknown) => {
    if (typeof value !== 'function') return value;
    if (!drawings.has(value)) drawings.set(value, drawings.size);
    return drawings.get(value);
  };
  const once = (recipe: unknown, make: (count: number) => string) => {
    if (!names.has(recipe)) names.set(recipe, make(names.size + 1));
    return names.get(recipe)!;
  };
  return {
    picture(art) {
      const edges = art.insets ? `,${art.insets.left},${art.insets.right},${art.insets.top},${art.insets.bottom}` : '';
      if (art.shared) return { name: `c.${art.shared.replace('/', '.')}${edges}` };
      const name = once(art.svg, count => {
        const drawn = pictureFor(art, scales);
        const { width, height } = drawn.box();
        if (Math.max(width, height) > LARGE) {
          files.set(`texture/${folder}/${folder}_${count}`, { kind: 'picture', art: drawn });
          return `${count}`;
        }
        if (surface > 0 && surface + width * height > FULL) {
          [sheet, surface] = [{}, 0];
          letter = String.fromCharCode(letter.charCodeAt(0) + 1);
        }
        surface += width * height;
        sheet[`${folder}_${count}`] = drawn;
        files.set(`texture/${folder}/${folder}_${letter}`, { kind: 'sheet', frames: sheet });
        return `${letter}#${count}`;
      });
      return { name: name + edges };
    },
    figure(recipe, starts = Object.keys(recipe.animations)[0]) {
      const scale = drawnScale(scales.get(recipe)!, CLOSEST.figure);
      // Twins share their files.
      const name = once(JSON.stringify([recipe, scale], numbered), count => {
        files.set(`spine/${folder}/s${count}`, { kind: 'figure', recipe, scale });
        return `s${count}`;
      });
      return { name: `${name},${starts}` };
    },
  };
}

/** Art of screens and templates is named in the prefab and comes with it, on one sheet. */
function ownNaming(path: string, files: Map<string, FileRecipe>, scales: Scales): Naming & { finish(): void } {
  const sheet: Record<string, Drawing> = {};
  const names = new Map<Art['svg'], string>();
  const frames: { name: string; area?: unknown }[] = [];
  const figures = new Map<Actor, string>();
  return {
    picture(art) {
      const name = names.get(art.svg) ?? `${names.size + 1}`;
      names.set(art.svg, name);
      sheet[name] ??= art.folded ?? pictureFor(art, scales);
      const frame = { picture: path, name, ...(art.insets && { insets: art.insets }) };
      frames.push(frame);
      return { frame };
    },
    figure(recipe) {
      const address = figures.get(recipe) ?? `${path}-s${figures.size + 1}`;
      figures.set(recipe, address);
      files.set(address, { kind: 'figure', recipe, scale: drawnScale(scales.get(recipe)!, CLOSEST.figure) });
      return { data: { figure: address } };
    },
    finish() {
      if (frames.length === 0) return;
      files.set(path, { kind: 'sheet', frames: sheet });
      const areas = sheetOf(sheet).areas;
      for (const frame of frames) frame.area = areas[frame.name];
    },
  };
}

/** Where a thing's anchor comes to lie, and how large the thing is. */
export function measured(thing: Thing): {
  size: readonly [number, number];
  at: readonly [number, number];
  anchor?: readonly [number, number];
} {
  const { at, stands, size } = thing.place;
  if (thing.figure) {
    const box = figureBox(thing.figure.recipe);
    const own = Array.isArray(size) ? (size as unknown as [number, number]) : ([box.width, box.height] as const);
    return { size: own, at: stands ?? at ?? [0, 0], anchor: [0.5, 0] };
  }
  if (!thing.art)
    return { size: typeof size === 'number' ? [size, size] : (size ?? [0, 0]), at: at ?? stands ?? [0, 0] };
  const box = thing.art.box();
  const shut = thing.art.shut?.() ?? box; // its size is asked for, wherever doors and drawers stick out
  const scale = typeof size === 'number' ? size / shut.width : 1;
  const [wide, high] = Array.isArray(size) ? [size[0] / shut.width, size[1] / shut.height] : [scale, scale];
  const [width, height] = [box.width * wide, box.height * high];
  const [scaleX, scaleY] = stands || !thing.art.shared ? pair(thing.place.scale ?? 1) : [1, 1];
  if (!stands && !thing.art.shared) {
    const [x, y] = at ?? [0, 0];
    const right = (box.x + box.width / 2 - shut.x - shut.width / 2) * wide * scaleX;
    const down = (box.y + box.height / 2 - shut.y - shut.height / 2) * high * scaleY;
    return { size: [width, height], at: [x + right, y - down] };
  }
  // The drawing's own (0, 0) is its foot, or for a backdrop the upper left corner of the screen. A node grows around its middle.
  const [x, y] = stands ?? [(at?.[0] ?? 0) - 375, (at?.[1] ?? 0) + 667];
  const middle = [(box.x + box.width / 2) * wide * scaleX, -(box.y + box.height / 2) * high * scaleY] as const;
  return { size: [width, height], at: [x + middle[0], y + middle[1]] };
}

const pair = (value: number | readonly [number, number]) => (typeof value === 'number' ? [value, value] : value);

function lookOf(place: Place, { size, at, anchor }: ReturnType<typeof measured>) {
  const [anchorX, anchorY] = place.anchor ?? anchor ?? [0.5, 0.5];
  const [scaleX, scaleY] = pair(place.scale ?? 1);
  const look = {
    x: round(at[0]),
    y: round(at[1]),
    width: round(size[0]),
    height: round(size[1]),
    anchorX,
    anchorY,
    scaleX: scaleX!,
    scaleY: scaleY!,
    angle: place.angle ?? 0,
    opacity: place.opacity ?? 255,
    color: place.tint ?? '#ffffff',
  };
  const usual = {
    x: 0,
    y: 0,
    width: 0,
    height: 0,
    anchorX: 0.5,
    anchorY: 0.5,
    scaleX: 1,
    scaleY: 1,
    angle: 0,
    opacity: 255,
    color: '#ffffff',
  };
  return Object.fromEntries(
    Object.entries(look).filter(([name, value]) => value !== usual[name as keyof typeof usual]),
  );
}

const SHADOW: NodeData = {
  name: 'c.places.shadow=groundShadow',
  active: false,
  components: [{ type: 'Sprite' }],
};

/** The floor of a backdrop and what stands on it, as its node counts. */
function groundOf(address: string) {
  const [name, , without] = placeAt(address) ?? [];
  if (!name) return undefined;
  const { horizon, below, tops } = settingOf(name, without);
  const middle = COVERED.y + COVERED.height / 2;
  return {
    floor: middle - horizon,
    ...(below && { below: below.map(y => middle - y) }),
    ...(tops.length > 0 && {
      tops: tops.map(({ x, y, width }) => [x - width / 2 - W / 2, x + width / 2 - W / 2, middle - y]),
    }),
  };
}

/** Small things lie about, larger ones say where they stand, and what is larger still is scenery. */
const [LYING, SCENERY] = [260, 640];
/** Nothing of this lies on the ground: it flies, hangs, shines or is a sign. */
const IN_THE_AIR = new RegExp(
  `^(?:moon|seagull|pointer|icon:(?:${[
    'balloon|kite|parachute|airplane|helicopter|rocket|butterfly|honeybee|mosquito|fly|bird|dove|bat|ghost|spider-web',
    'cloud.*|.*moon.*|sun.*|star|glowing-star|rainbow|fireworks|fire|sparkles|bubbles|snowflake|droplet|tornado|cyclone',
    '.*-heart|two-hearts|musical-notes?|zzz|speech-balloon|thought-balloon|speaking-head|dashing-away|wind-face|eyes?',
    'sweat-droplets|anger-symbol|collision|high-voltage|.*question-mark|.*check-mark.*|cross-mark|.*-circle|no-entry',
    '(?:up|down|right)-arrow.*|(?:play|pause|repeat)-button|antenna-bars|.*index-pointing.*|footprints|paw-prints|hole',
  ].join('|')}))$`,
);
const standsOnFloor = (thing: Thing) =>
  !IN_THE_AIR.test(thing.art!.shows ?? '') &&
  !((thing.art!.shows ?? '') in EFFECTS) &&
  !thing.art!.shared &&
  !thing.art!.insets &&
  !thing.art!.shadowless &&
  measured(thing).size[0] < SCENERY &&
  (thing.place.stands ? !hasShadow(thing.art!.svg()) : Math.max(...measured(thing).size) < LYING);

function footIn(thing: Thing, art: Art) {
  const whole = measured(thing).size[0];
  const { x, width } = art.box();
  const { left, right } = footOf(art.svg());
  const at = (place: number) => round(((place - x) / width - 0.5) * whole);
  return [at(left), at(right)];
}

/** Parts of these don't lie on the ground. */
const CARRIERS = ['Sprite', 'Skeleton', 'Hearts'];

/** `isOpen`: it lies in the scene and not on a card, in a counter or in somebody's hand. */
function nodeOf(key: string, thing: Thing, naming: Naming, isOpen = true): NodeData {
  const { place, art, figure, parts = {} } = thing;
  const own = place.name ?? key;
  const components: ComponentData[] = [];
  let name = own;
  const ground = art?.shared && groundOf(art.shared);
  if (art) {
    const { name: file, frame } = naming.picture(art);
    if (file) name = `${file}=${own}`;
    const set = { ...(frame !== undefined && { frame }), ...(art.tiled && { fill: 'tiled' }) };
    components.push({ type: 'Sprite', ...(Object.keys(set).length > 0 && { set }) });
    if (ground) components.push({ type: 'Ground', set: ground });
    else if (isOpen && frame === undefined && standsOnFloor(thing))
      components.push({ type: 'Foot', ...(place.stands && { set: { reach: footIn(thing, art) } }) });
  }
  if (figure) {
    const { name: file, data } = naming.figure(figure.recipe, figure.starts);
    if (file) name = `${file}=${own}`;
    const set = { ...(figure.loop === false && { loop: false }), ...(data !== undefined && { data }) };
    components.push({ type: 'Skeleton', ...(Object.keys(set).length > 0 && { set }) });
  }
  const voice = voiceIn(thing);
  if (voice && name !== own) components.push({ type: 'Voice', set: { of: voice } }); // on screens nobody speaks
  components.push(...(place.has ?? []));
  const isPlain = ground !== undefined || !components.some(({ type }) => CARRIERS.includes(type));
  const children = [...(ground ? [SHADOW] : []), ...childrenOf(parts as Items, naming, isOpen && isPlain)];
  return {
    name,
    ...lookOf(place, measured(thing)),
    ...(place.hidden && { active: false as const }),
    ...(place.z !== undefined && { zIndex: place.z }),
    ...(place.through && { touchThrough: true as const }),
    ...(components.length > 0 && { components }),
    ...(children.length > 0 && { children }),
  };
}

function childrenOf(parts: Items, naming: Naming, isOpen = true): NodeData[] {
  const keys = Object.keys(parts);
  const numbers = keys.filter(key => /^\d+$/.test(key));
  // JavaScript puts such keys first, so the drawing order would not be the written one.
  if (numbers.length > 0 && numbers.length < keys.length) {
    throw new Error(`"${numbers[0]}" stands among other names: give it a word as key and { name: '${numbers[0]}' }`);
  }
  return keys.map(key => nodeOf(key, parts[key] as Thing, naming, isOpen));
}

/** The prefab of a level, whose art is fetched from the asset server by its nodes' names. */
export function compileLevel(scene: LevelScene, frame: Items): Compiled {
  const folder = `f${scene.id}`;
  const files = new Map<string, FileRecipe>();
  const naming = levelNaming(folder, files, scalesIn(scene.game));
  const own = ownNaming(
    `prefab/level/${folder}`,
    files,
    scalesIn({ temp: group(scene.temp ?? {}), frame: group(frame) }),
  );
  const takes: Record<string, string> = {};
  for (const [sound, { by = '', text, seconds }] of Object.entries(scene.lines)) {
    if (scene.sounds?.[sound]) continue; // heard as that
    const [, name = '', words = ''] = by ? [] : (/^(.+?)：(.+)$/u.exec(text) ?? []);
    const named = scene.voices?.[name];
    const usual = scene.voices?.[by || sound] ?? scene.voices?.[''];
    const voice: Voice = (name && named) || (usual ?? { voice: 'woman' });
    const take = takeOf(name && named ? words : text, seconds, voice);
    takes[sound] = voice.others ? take.replace(voice.voice, '{$&}') : take; // the speaker's own takes its place
    for (const one of [voice.voice, ...(voice.others ?? [])]) {
      const recording = take.replace(voice.voice, one);
      files.set(recording, { kind: 'sound', sound: takeAt(recording)! });
    }
  }
  for (const [name, sound] of Object.entries(scene.sounds ?? {})) {
    takes[name] = sharedAddress(sound) ?? `audio/${folder}/${folder}_${name}`;
    files.set(takes[name], { kind: 'sound', sound });
  }
  const set = {
    levelID: -scene.id,
    folder,
    takes,
    levelJSON: {
      json: { [-scene.id]: { ...scene.data, ...(scene.loses && { loses: scene.loses }), lines: scene.lines } },
    },
    ...scene.set,
  };
  const children = [
    { name: 'game', width: 750, height: 1334, children: childrenOf(scene.game, naming) },
    ...(scene.temp ? [{ name: 'temp', active: false as const, children: childrenOf(scene.temp, own) }] : []),
    ...childrenOf(frame, own),
  ];
  own.finish();
  return {
    files,
    prefab: {
      name: `Level-${scene.id}`,
      width: 750,
      height: 1334,
      components: [{ type: scene.component ?? `Level-${scene.id}`, set }],
      children,
    },
  };
}

/** The prefab of a screen or popup, with its art beside it. `path` is its place in the bundle. */
export function compileScreen(path: string, thing: Thing, name: string): Compiled {
  const files = new Map<string, FileRecipe>();
  const naming = ownNaming(path, files, scalesIn({ [name]: thing }));
  const prefab = nodeOf(name, thing, naming);
  naming.finish();
  return { prefab, files };
}
