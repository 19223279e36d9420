// Gifts that walls bring to people: a thing tells in one place its name, its picture and what is seen of it on its owner.

import { byItself, type Layer, type PropName } from '../../../art/index.ts';
import type { Recipe } from '../../../art/people/recipe.ts';
import type { Art } from '../../../workshop/kit/index.ts';

export type Person = Recipe<string, string>;
type Layers = Layer | readonly Layer[];
/** Clothes that somebody wears from then on, and those no longer: slots, or names of earlier things. */
type Dress = { readonly shows?: Layers; readonly hides?: readonly string[] };
/** Instead of a picture, "alone" shows what will be worn. Of two people each may look different with it. */
export type Gift = readonly [
  name: string,
  icon: Art | PropName | 'alone',
  shows?: Layers | { readonly first?: Dress; readonly second?: Dress },
];
/** Slots that are seen from then on, and no longer. */
export interface Look {
  readonly shows: readonly string[];
  readonly hides: readonly string[];
}

const listed = (shows: Layers = []): readonly Layer[] => (Array.isArray(shows) ? shows : [shows as Layer]);
const isForEach = (shows: Gift[2]): shows is { readonly first?: Dress; readonly second?: Dress } =>
  shows !== undefined && ('first' in shows || 'second' in shows);
/** Clothes among the looks: they stay on. */
const WORN: readonly string[] = ['longSocks', 'scarf'];
const isHeld = (layer: Layer) => 'icon' in layer || ('look' in layer && !WORN.includes(layer.look));

/** Collects the slots that people need for all that the walls bring. */
export function wardrobe() {
  const slots: Record<string, Layer> = {};
  const brought = new Map<string, readonly string[]>();
  const worn = (slot: string, name: string, shows: Layers | undefined, hides: readonly string[]): Look => {
    const layers = listed(shows);
    const own = layers.map((_, i) => `${slot}_${i}`);
    for (const [i, layer] of layers.entries()) slots[own[i]!] = { ...layer, hidden: true };
    const gone = hides.flatMap(one => brought.get(one) ?? [one]);
    brought.set(name, [...(brought.get(name) ?? []), ...own]);
    return { shows: own, hides: gone };
  };
  return {
    /** Layers that are seen of something, and those no longer. */
    worn,
    /** The card on the wall, and what becomes of its taker. `hides` are slots, or names of earlier things. */
    bring(slot: string, [name, icon, shows]: Gift, hides: readonly string[] = []) {
      const card = [name, icon === 'alone' ? byItself(listed(shows as Layers)[0]!) : icon] as const;
      if (!isForEach(shows)) return { card, look: worn(slot, name, shows, hides) };
      const { first = {}, second = {} } = shows;
      const look = [
        worn(`${slot}a`, name, first.shows, [...hides, ...(first.hides ?? [])]),
        worn(`${slot}b`, name, second.shows, [...hides, ...(second.hides ?? [])]),
      ] as const;
      return { card, look };
    },
    /** All that is only held, or put on for a while. */
    held: () => Object.keys(slots).filter(slot => isHeld(slots[slot]!)),
    dress: (person: Person): Person => ({ ...person, slots: { ...person.slots, ...slots } }),
  };
}
