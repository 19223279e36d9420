// Guests at a stand get their bowls filled, each with what he wants in it.

import { dot, line, oval, repeat } from '../../../art/draw.ts';
import { drawing, type PropName, type Recipe } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  area,
  collage,
  figure,
  onTwoShelves,
  picture,
  type Thing,
  type View,
  words,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { carried } from './propBox.scene.ts';

const hidden = true;
/** Where things lie in the bowl, seen from its middle. */
const SPOTS = [
  [-38, 26],
  [0, 34],
  [38, 26],
  [-20, 50],
  [20, 50],
  [0, 62],
  [-45, 46],
  [45, 46],
] as const;

/** Without a bowl. */
export const NOODLES = drawing(
  () =>
    oval(50, 34, 48, 26, '#f7d98c') +
    line('8,30 30,14 52,30 74,14 94,32', '#e0b35c', 6) +
    line('6,42 28,28 50,44 72,28 94,44', '#fff0bd', 6) +
    line('16,52 36,42 58,54 84,44', '#e0b35c', 6),
  () => ({ x: 0, y: 6, width: 100, height: 56 }),
);
/** Spring onions, chopped. */
export const CHOPPED = drawing(
  () =>
    repeat(11, i => {
      const [x, y] = [14 + (i % 4) * 24 + (i % 3) * 4, 16 + Math.floor(i / 4) * 24];
      return dot(x, y, 13, i % 2 ? '#4faa52' : '#7cc957') + dot(x, y, 6, '#e9f7d8');
    }),
  () => ({ x: 0, y: 0, width: 112, height: 82 }),
);
/** As the guest holds it, with something of what is in it. */
const served = (...tops: readonly (Art | PropName)[]) =>
  collage(
    ['bowl', 0, 0, 110],
    [NOODLES, 0, 26, 78],
    ...tops.map((what, i) => [what, (i - (tops.length - 1) / 2) * 30, 40, 40] as const),
  );
/** The soup turns redder with each spoon of chili. */
export const BROTH = drawing(
  () => oval(62, 18, 60, 16, '#e0202c'),
  () => ({ x: 0, y: 0, width: 124, height: 36 }),
);

export interface Food {
  readonly card: readonly [what: Art | PropName, name: string];
  /** How it looks in the bowl, without its own dish. */
  readonly loose?: Art | PropName;
  /** So many of it fit into one bowl. */
  readonly most?: number;
}

/** A shelf whose things are not carried: one touch throws them in. */
const pressed = (shelf: Thing): Thing => {
  const press = (thing: Thing): Thing => {
    const { move, ...parts } = thing.parts as Readonly<Record<string, Thing>>;
    return move ? { ...thing, parts: { ...parts, click: move } as Items } : thing;
  };
  const things = Object.entries(shelf.parts as Readonly<Record<string, Thing>>);
  return { ...shelf, parts: Object.fromEntries(things.map(([name, thing]) => [name, press(thing)])) as Items };
};

/** Whoever is served holds his bowl, and is angry when it is the wrong one. */
const withBowl = (who: Recipe, id: number, tops: readonly (Art | PropName)[]): Recipe => ({
  ...who,
  slots: { ...who.slots, bowl: { icon: served(...tops), at: 'chest', size: 110, z: 90, hidden } },
  animations: {
    ...who.animations,
    [`while_${id}`]: { ...who.animations[`while_${id}`], shows: ['bowl'] },
    [`at_miss_${id}`]: { motion: 'angry', mood: 'angry' },
  },
});

const cookSk = (cook: Actor) => figure(cook, { at: [-235, -325], scale: 0.9 });

/** The cook and his first guest, with the bowl held up between them: the level's picture in the list. */
export const atTheStand = (place: Thing, cook: Actor, guest: Actor): View => ({
  at: [0, 30],
  width: 740,
  of: {
    place,
    cook: cookSk(cook),
    guest: figure(guest, { at: [190, -325], scale: 0.95 }),
    bowl: picture(served(), { at: [-30, -60], size: 190 }),
  },
});

/**
 * The stand, its cook, the guests, the bowl and all that goes into it. Foods have the numbers of the orders; `tops` are those
 * that are seen in the bowl of each guest.
 */
export function bowlStand(
  place: Thing,
  cook: Actor,
  guests: readonly Recipe[],
  foods: { readonly [food: number]: Food },
  tops: readonly (readonly number[])[],
) {
  const all = Object.entries(foods);
  const looks = all.flatMap(
    (
      [
        food,
        {
          card: [what],
          loose = what,
          most = 1,
        },
      ],
      i,
    ) =>
      Array.from({ length: most }, (_, n): [string, Thing] => {
        const [x, y] = SPOTS[(i + n * 3) % SPOTS.length]!;
        return [
          n ? `in_${food}_${n + 1}` : `in_${food}`,
          loose === BROTH
            ? picture(BROTH, { at: [0, 22], opacity: 150, hidden })
            : picture(loose, { at: [x, y], size: 62, hidden }),
        ];
      }),
  );
  const cards = pressed(onTwoShelves(Object.fromEntries(all.map(([food, { card }]) => [`food_${food}`, card]))));
  const counts = all.map(([food]): [string, Thing] => {
    const [x, y] = (cards.parts as Readonly<Record<string, Thing>>)[`food_${food}`]!.place.at!;
    return [`count_${food}`, words('', { letters: 30, color: '#ffffff', rim: '#a5302f' }, { at: [x + 30, y + 38] })];
  });
  return {
    place,
    hostSk: cookSk(cook),
    ...Object.fromEntries(
      guests.map((who, i) => {
        const inIt = tops[i]!.map(food => foods[food]!).map(({ card, loose = card[0] }) => loose);
        return [`guest${i + 1}`, figure(withBowl(who, i + 1, inIt), { at: [190, -325], scale: 0.95, hidden })];
      }),
    ),
    area_role: area([230, 430], { at: [195, -110] }),
    table: picture('table', { stands: [-40, -345], size: [250, 130] }),
    bowl: carried('bowl', { at: [10, -185], size: 150 }, Object.fromEntries(looks)),
    list: cards,
    ...Object.fromEntries(counts),
  };
}
