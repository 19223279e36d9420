// From a recipe of the art kit to the files of a figure that moves. The art draws with y down from the upper edge;
// a figure in the game stands on (0, 0) with y up.

import {
  ANIMALS,
  type Character,
  drawAnimal,
  drawCharacter,
  makeAnimal,
  makeCharacter,
  makeThing,
  PROPS,
  type Recipe,
  type SeatName,
  type ThingRecipe,
  type ViewBox,
} from '../../art/index.ts';
import { AIMS, FALLS, HANGS, STAYS } from '../../engine/figure/animation.ts';
import type { AnimationFile, AttachmentFile, FigureFile, KeyFile } from '../../engine/figure/format.ts';
import { FACE } from '../../engine/figure/slot.ts';
import { PICTURE_SCALE } from '../../engine/picture.ts';
import type { Aside } from '../../game/common/scene.ts';
import { LARGEST, type Size, sheetOf } from '../pack.ts';
import { sheetPng } from '../png.ts';
import { resized } from './art.ts';

const GROUND = 560;
/** From the neck to the top of the hair. */
const HEAD = 170;
/** The width of a figure without bones of its own for its animations, in tests that draw nothing. */
const WIDTH = 240;

/** Actors of all kinds: people, animals, things. */
export type Actor<Acts extends string = string, Slots extends string = string> =
  Recipe<Acts, Slots, { readonly kind?: string }> | ThingRecipe<Acts, Slots>;

const made = new WeakMap<Actor, Character>();

function characterOf(recipe: Actor): Character {
  const character = made.get(recipe) ?? ('things' in recipe ? makeThing(recipe) : withAsides(recipe as Recipe));
  made.set(recipe, character);
  return character;
}

/** How everybody takes what is tried on him, whatever he does meanwhile: a face, and where the head goes. */
const ASIDES = {
  'aside:no': { mood: 'bored', move: [-13, 0], turn: 7 },
  'aside:yes': { mood: 'happy', move: [0, 13], turn: 0 },
} as const satisfies Record<Aside, object>;
const ASIDE_SECONDS = 1.4;
const ASLEEP = ['asleep', 'sleepy', 'dizzy'];
/** There and back, and still for a moment, so that the face is seen as well. */
const SWINGS = [0, 1, -1, 1, -1, 0, 0];

const bareCharacter = (recipe: Recipe): Character =>
  ((recipe.body as { kind?: string }).kind ?? '') in ANIMALS
    ? makeAnimal(recipe as unknown as Parameters<typeof makeAnimal>[0])
    : makeCharacter(recipe);

function withAsides(recipe: Recipe): Character {
  const sleeps = Object.values(recipe.slots).some(
    layer => 'face' in layer && !layer.hidden && ASLEEP.includes(layer.face),
  );
  if (sleeps) return bareCharacter(recipe);
  const moods = Object.values(ASIDES).map(({ mood }) => [`face:${mood}`, { face: mood, hidden: true }] as const);
  const whole = { ...recipe, slots: { ...Object.fromEntries(moods), ...recipe.slots } };
  const character = bareCharacter(whole);
  const faces = character.slotNames.filter(name => name.startsWith('face:') || 'face' in (recipe.slots[name] ?? {}));
  const asides = Object.entries(ASIDES).map(([name, { mood, move, turn }]) => {
    const head = {
      move: SWINGS.map((way, i) => [i / 6, [move[0] * way, move[1] * Math.abs(way) * (i % 2)]] as const),
      rotate: SWINGS.map((way, i) => [i / 6, turn * way] as const),
    };
    const aside = {
      seconds: ASIDE_SECONDS,
      loop: false,
      slots: Object.fromEntries(faces.map(face => [face, face === `face:${mood}` ? 1 : 0] as const)),
      get bones() {
        const heads = character.bones.filter(bone => /(^|:)head$/.test(bone.name)); // one for each pose
        return Object.fromEntries(heads.map(bone => [bone.name, head]));
      },
    };
    return [name, aside] as const;
  });
  // The faces that lines of a talk have: they go over whatever is done meanwhile.
  const moodsOfLines = faces.flatMap(name => {
    if (!name.startsWith('face:') || !(name in recipe.slots)) return [];
    const slots = Object.fromEntries(faces.map(face => [face, face === name ? 1 : 0] as const));
    return [[name, { seconds: 1, loop: true, slots, bones: {} }] as const];
  });
  return Object.defineProperties({} as Character, {
    ...Object.getOwnPropertyDescriptors(character), // what is drawn only when it is wanted stays so
    animations: {
      value: { ...character.animations, ...Object.fromEntries([...asides, ...moodsOfLines]) },
      enumerable: true,
    },
  });
}

type Picture = Character['slots'][number];

/** The drawings of a figure by their regions' names. Limbs and faces are often alike: each is drawn once. */
export function picturesOf(recipe: Actor): ReadonlyMap<string, Picture> {
  const { slots } = characterOf(recipe);
  const names = new Map(slots.map(({ name, svg }) => [svg, name]));
  const drawn = slots.filter(({ name, svg }) => names.get(svg) === name);
  return new Map(drawn.map((picture, i) => [`${i + 1}`, picture]));
}

/** As it stands there before it moves. */
export function drawActor(recipe: Actor): string {
  if ('things' in recipe) return drawThing(recipe);
  const still = { ...recipe, animations: {} };
  return (recipe.body.kind ?? '') in ANIMALS
    ? drawAnimal(still as Parameters<typeof drawAnimal>[0])
    : drawCharacter(still as Recipe);
}

const drawThing = (recipe: ThingRecipe) =>
  makeThing(recipe)
    .slots.filter(picture => !picture.hidden)
    .map(picture => picture.svg)
    .join('');

const sizes = new WeakMap<Actor, Size>();

function bodySize(recipe: Actor): Size {
  const neck = characterOf(recipe).bones.find(bone => bone.name === 'head')!;
  return { width: WIDTH, height: Math.round(GROUND - neck.y + HEAD) };
}

function thingSize(recipe: ThingRecipe): Size {
  const boxes = makeThing(recipe).slots.map(picture => picture.box);
  const reach = Math.max(...boxes.map(({ x, width }) => Math.max(-x, x + width)));
  return { width: Math.round(reach * 2), height: Math.round(GROUND - Math.min(...boxes.map(box => box.y))) };
}

/** About as large as the figure stands there; its node is as large, for touches and drops. */
export function figureBox(recipe: Actor): Size {
  const size = sizes.get(recipe) ?? ('things' in recipe ? thingSize(recipe) : bodySize(recipe));
  sizes.set(recipe, size);
  return size;
}

/**
 * Its bones, the places of its pictures, and how it moves. `boxes` tells which part of the drawing each region shows.
 */
export function skeletonOf(recipe: Actor, boxes?: ReadonlyMap<string, ViewBox>): FigureFile {
  const { bones, slots, animations } = characterOf(recipe);
  const isFace = (slot: string) =>
    !('things' in recipe) && (slot.startsWith('face:') || 'face' in ((recipe as Recipe).slots[slot] ?? {}));
  const regions = new Map([...picturesOf(recipe)].map(([name, { svg }]) => [svg, name]));
  const joints = new Map(bones.map(bone => [bone.name, bone]));
  /** Bones that nothing hangs on are of no use here. */
  const used = new Set<string | null>();
  for (const { bone } of slots) for (let at: string | null = bone; at; at = joints.get(at)!.parent) used.add(at);
  const placed = slots.map(({ name, slot, bone, hidden, svg, box }) => {
    const region = regions.get(svg)!;
    const { x, y, width, height } = boxes?.get(region) ?? box;
    const joint = joints.get(bone)!;
    const place: AttachmentFile = {
      x: round(x + width / 2 - joint.x),
      y: round(joint.y - y - height / 2),
      width: round(width),
      height: round(height),
    };
    // Names of things that belong to one slot of the recipe begin with it, before the "@".
    const own = name === slot ? slot : `${slot}@${name.replace(`${slot}@`, '')}`;
    return {
      slot: { name: isFace(slot) ? own + FACE : own, bone, attachment: region, ...(hidden && { color: HIDDEN }) },
      region,
      place,
    };
  });
  return {
    skeleton: { spine: '4.1' },
    bones: bones
      .filter(bone => used.has(bone.name))
      .map(({ name, parent, x, y }) => {
        const from = joints.get(parent ?? '') ?? { x: 0, y: GROUND };
        return { name, ...(parent && { parent }), x: round(x - from.x), y: round(from.y - y) };
      }),
    slots: placed.map(({ slot }) => slot),
    skins: [
      {
        name: 'default',
        attachments: Object.fromEntries(placed.map(({ slot, region, place }) => [slot.name, { [region]: place }])),
      },
    ],
    events: { [AIMS]: {}, [STAYS]: {}, [ENDS]: {} },
    animations: Object.fromEntries(
      Object.entries(animations).map(([name, clip]) => [name, animationOf(clip, placed, used, name in ASIDES)]),
    ),
  };
}

const HIDDEN = 'ffffff00';
/** Tells how long an animation is that comes to rest before its end. */
const ENDS = 'ends';

function animationOf(
  { seconds, loop, aims, falls, hangs, slots, bones }: Character['animations'][string],
  placed: readonly { readonly slot: { readonly name: string } }[],
  used: ReadonlySet<string | null>,
  /** Runs while another animation does, and must stop what that one moves. */
  isOver: boolean,
): AnimationFile {
  const shown = placed.flatMap(({ slot: { name } }) => {
    const alpha = slots[name.split('@')[0]!];
    return alpha === undefined ? [] : [[name, { alpha: [alpha ? { value: 1 } : {}] }] as const];
  });
  const moved = Object.entries(bones).flatMap(([bone, { rotate = [], move = [], scale = [] }]) => {
    const timelines = {
      ...timeline(
        'rotate',
        rotate.map(([share, turn]) => [share, -turn]),
        seconds,
      ),
      ...timeline(
        'translatex',
        move.map(([share, [x]]) => [share, x]),
        seconds,
      ),
      ...timeline(
        'translatey',
        move.map(([share, [, y]]) => [share, -y]),
        seconds,
      ),
      ...timeline(
        'scalex',
        scale.map(([share, [x]]) => [share, x]),
        seconds,
      ),
      ...timeline(
        'scaley',
        scale.map(([share, [, y]]) => [share, y]),
        seconds,
      ),
    };
    const moving = Object.entries(timelines).filter(([, keys]) => isOver || keys.length > 1 || 'value' in keys[0]!);
    return used.has(bone) && moving.length > 0 ? [[bone, Object.fromEntries(moving)] as const] : [];
  });
  return {
    ...(shown.length > 0 && { slots: Object.fromEntries(shown) }),
    bones: Object.fromEntries(moved),
    events: [
      ...(aims ? [{ name: AIMS, int: aims }] : []),
      ...(falls ? [{ name: FALLS, int: falls }] : []),
      ...(hangs ? [{ name: HANGS }] : []),
      { time: seconds, name: loop ? ENDS : STAYS },
    ],
  };
}

/** Soft in and soft out of each key. Keys between equal ones are left out, and so are values that are usual. */
function timeline(
  kind: string,
  track: readonly (readonly [share: number, value: number])[],
  seconds: number,
): Readonly<Record<string, KeyFile[]>> {
  const all = track.map(([share, value]) => ({ time: moment(round(share) * seconds), value: round(value) }));
  const isSame = (i: number, k: number) => (all[i] ?? all[k]!).value === all[k]!.value;
  const keys = all.filter((_, i) => i === 0 || !isSame(i - 1, i) || !isSame(i + 1, i));
  const usual = kind.startsWith('scale') ? 1 : 0;
  const written = keys.map(({ time, value }, i) => {
    const next = keys[i + 1];
    const third = ((next?.time ?? 0) - time) / 3;
    return {
      ...(time > 0 && { time }),
      ...(value !== usual && { value }),
      ...(next &&
        next.value !== value && { curve: [moment(time + third), value, moment(next.time - third), next.value] }),
    };
  });
  return track.length > 0 ? { [kind]: written } : {};
}

/** The gaps between the pictures of a sheet don't shrink with them. */
const WITH_GAPS = 0.96;

/** The three files of a figure: bones and animations, the places on its sheet, the sheet. `wanted` is the scale of its pictures. */
export function figureFiles(
  recipe: Actor,
  name: string,
  wanted: number,
): { json: FigureFile; atlas: string; png(): Promise<Uint8Array> } {
  const pictures = [...picturesOf(recipe)];
  const framesIn = (scale: number) =>
    Object.fromEntries(
      pictures.map(([region, { svg, box }]) => [region, resized({ svg: () => svg, box: () => box }, scale)]),
    );
  let [scale, frames] = [wanted, framesIn(wanted)];
  const { width, height } = sheetOf(frames).sheet;
  if (width * height > LARGEST) {
    scale *= Math.sqrt(LARGEST / (width * height)) * WITH_GAPS; // he has dozens of clothes
    frames = framesIn(scale);
  }
  const { sheet, areas } = sheetOf(frames);
  const boxes = new Map<string, ViewBox>();
  const regions = pictures.map(([region, { box }]) => {
    // Regions are counted in whole pixels, so they show a hair more than the drawing.
    const { x, y, width, height } = areas[region]!;
    const [left, top] = [Math.floor(x * PICTURE_SCALE), Math.floor(y * PICTURE_SCALE)];
    const across = Math.ceil((x + width) * PICTURE_SCALE) - left;
    const down = Math.ceil((y + height) * PICTURE_SCALE) - top;
    const pixel = 1 / PICTURE_SCALE / scale;
    boxes.set(region, {
      x: box.x + left * pixel - x / scale,
      y: box.y + top * pixel - y / scale,
      width: across * pixel,
      height: down * pixel,
    });
    return `${region}\nbounds:${left},${top},${across},${down}`;
  });
  const size = [sheet.width, sheet.height].map(side => Math.ceil(side * PICTURE_SCALE));
  return {
    json: skeletonOf(recipe, boxes),
    atlas: [`${name}.png`, `size:${size}`, ...regions, ''].join('\n'),
    png: () => sheetPng(frames),
  };
}

const round = (n: number) => Math.round(n * 1000) / 1000;
const moment = (seconds: number) => Math.round(seconds * 10_000) / 10_000;

/**
 * Where somebody stands to sit or lie in a prop that has a place for one; draw the prop's back before him and its front after.
 */
export function seatIn(
  prop: SeatName,
  [x, y]: readonly [number, number],
  recipe: Actor,
  scale = 1,
): { at: [number, number]; scale: number } {
  const [neckX, neckY, size] = PROPS[prop][3] as unknown as readonly [number, number, number];
  const neck = characterOf(recipe).bones.find(bone => bone.name === 'head')!;
  const own = size * scale;
  return {
    at: [round(x + neckX * scale - neck.x * own), round(y - neckY * scale - (GROUND - neck.y) * own)],
    scale: round(own),
  };
}
