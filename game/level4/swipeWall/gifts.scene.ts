// What walls bring to people: a thing tells in one place its name, its picture and what is seen of it on whoever gets it.

import { byItself, type Layer, type PropName } from '../../../art/index.ts';
import type { Recipe } from '../../../art/people/recipe.ts';
import type { Art } from '../../../workshop/kit/index.ts';

export type Person = Recipe<string, string>;
/** Instead of a picture, "alone" shows what will be worn. */
export type Gift = readonly [name: string, icon: Art | PropName | 'alone', shows?: Layer | readonly Layer[]];
/** Slots that are seen from then on, and no longer. */
export interface Look {
  readonly shows: readonly string[];
  readonly hides: readonly string[];
}

const listed = (shows: Layer | readonly Layer[] = []): readonly Layer[] =>
  Array.isArray(shows) ? shows : [shows as Layer];
const isWorn = (layer: Layer) => 'wear' in layer || 'shoes' in layer;

/** Collects the slots that people need for all that the walls bring. */
export function wardrobe() {
  const slots: Record<string, Layer> = {};
  const brought = new Map<string, readonly string[]>();
  return {
    /** The card on the wall, and what becomes of its taker. `hides` are slots, or names of earlier things. */
    bring(slot: string, [name, icon, shows]: Gift, hides: readonly string[] = []) {
      const layers = listed(shows);
      const own = layers.map((_, i) => `${slot}_${i}`);
      const look: Look = { shows: own, hides: hides.flatMap(one => brought.get(one) ?? [one]) };
      for (const [i, layer] of layers.entries()) slots[own[i]!] = { ...layer, hidden: true };
      brought.set(name, own);
      return { card: [name, icon === 'alone' ? byItself(layers[0]!) : icon] as const, look };
    },
    /** All that is only held and not worn. */
    held: () => Object.keys(slots).filter(slot => !isWorn(slots[slot]!)),
    dress: (person: Person): Person => ({ ...person, slots: { ...person.slots, ...slots } }),
  };
}
