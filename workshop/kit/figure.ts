// From a recipe of the art kit to the files of a figure that moves. The art draws with y down from the upper edge;
// a figure in the game stands on (0, 0) with y up.

import {
  ANIMALS,
  type Box,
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
} from '../../art/index.ts';
import type { AtlasPages } from '../../engine/assets.ts';
import type { AnimationData, SkeletonData } from '../../engine/skeleton.ts';
import type { Aside } from '../../game/common/scene.ts';
import { type Size, sheetOf } from '../pack.ts';
import { sheetPng } from '../png.ts';
import { resized } from './art.ts';

const GROUND = 560;
/** From the neck to the top of the hair. */
const HEAD = 170;
/** What a figure without bones of its own takes for its animations, in tests that draw nothing. */
const WIDTH = 240;

/** Whoever or whatever can move: people, animals, things. */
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
  return Object.defineProperties({} as Character, {
    ...Object.getOwnPropertyDescriptors(character), // what is drawn only when it is wanted stays so
    animations: { value: { ...character.animations, ...Object.fromEntries(asides) }, enumerable: true },
  });
}

/** The drawings that a figure is put together from, by name. */
export const picturesOf = (recipe: Actor): ReadonlyMap<string, { readonly svg: string; readonly box: Box }> =>
  new Map(characterOf(recipe).slots.map(picture => [picture.name, picture]));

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

/** Its bones, the places of its pictures, and how it moves. */
export function skeletonOf(recipe: Actor): SkeletonData {
  const { bones, slots, animations } = characterOf(recipe);
  const isFace = (slot: string) =>
    !('things' in recipe) && (slot.startsWith('face:') || 'face' in ((recipe as Recipe).slots[slot] ?? {}));
  return {
    bones: bones.map(({ name, parent, x, y }) => ({
      name,
      ...(parent && { parent }),
      x: round(x),
      y: round(GROUND - y),
    })),
    pictures: slots.map(({ name, slot, bone, hidden, box }) => ({
      slot,
      bone,
      region: name,
      x: round(box.x + box.width / 2),
      y: round(GROUND - box.y - box.height / 2),
      width: box.width,
      height: box.height,
      ...(hidden && { hidden: true }),
      ...(isFace(slot) && { isFace: true }),
    })),
    animations: Object.fromEntries(
      Object.entries(animations).map(([name, { seconds, slots, bones, loop, aims }]): [string, AnimationData] => [
        name,
        {
          seconds,
          ...(!loop && { once: true }),
          ...(aims && { aims }),
          ...(Object.keys(slots).length > 0 && { slots }),
          bones: Object.fromEntries(
            Object.entries(bones).map(([bone, { rotate, move, scale }]) => [
              bone,
              {
                ...(rotate && { rotate: rotate.map(([time, degrees]) => [round(time), round(-degrees)] as const) }),
                ...(move && { move: move.map(([time, [x, y]]) => [round(time), [round(x), round(-y)]] as const) }),
                ...(scale && { scale: scale.map(([time, [x, y]]) => [round(time), [round(x), round(y)]] as const) }),
              },
            ]),
          ),
        },
      ]),
    ),
  };
}

/** The three files of a figure: bones and animations, the places on its sheet, the sheet. `scale` is that of its pictures. */
export function figureFiles(
  recipe: Actor,
  name: string,
  scale: number,
): { json: string; atlas: string; png(): Promise<Uint8Array> } {
  const { slots } = characterOf(recipe);
  // Limbs and faces are often alike: each is drawn once.
  const names = new Map(slots.map(({ name, svg }) => [svg, name]));
  const drawn = slots.filter(({ name, svg }) => names.get(svg) === name);
  const sheet = Object.fromEntries(
    drawn.map(({ name, svg, box }) => [name, resized({ svg: () => svg, box: () => box }, scale)]),
  );
  const { areas } = sheetOf(sheet);
  const regions = slots.map(({ name, svg }) => {
    const { x, y, width, height } = areas[names.get(svg)!]!;
    return [name, [x, y, round(width), round(height)]] as const;
  });
  const atlas: AtlasPages = { pages: [{ file: `${name}.png`, regions: Object.fromEntries(regions) }] };
  return { json: JSON.stringify(skeletonOf(recipe)), atlas: JSON.stringify(atlas), png: () => sheetPng(sheet) };
}

const round = (n: number) => Math.round(n * 1000) / 1000;

/**
 * Where somebody stands to sit or lie in a prop that has a place for one; draw the prop's back before him and its front after.
 */
export function seatIn(
  prop: SeatName,
  [x, y]: readonly [number, number],
  recipe: Recipe,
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
