// Gifts that walls bring to people: a thing tells in one place its name, its picture and what is seen of it on its owner.

import { byItself, type Layer, type PropName } from '../../../art/index.ts';
import type { Recipe } from '../../../art/people/recipe.ts';
import { type Art, portrait } from '../../../workshop/kit/index.ts';

export type Person = Recipe<string, string>;
type Layers = Layer | readonly Layer[];
/** Clothes that somebody wears from then on, and those no longer: slots, or names of earlier things. */
type Dress = { readonly shows?: Layers; readonly hides?: readonly string[] };
/** It may change somebody only `later`, when the two have spoken. */
type Effect = Dress & { readonly later?: Dress };
/**
 * Instead of a picture, "alone" shows what will be worn, and "head" shows a hairdo on the one whom it is for. Of two people each
 * may look different with it.
 */
export type Gift = readonly [
  name: string,
  icon: Art | PropName | 'alone' | 'head',
  shows?: Layers | { readonly first?: Effect; readonly second?: Effect },
];
/** Slots that are seen from then on, and no longer. */
export interface Look {
  readonly shows: readonly string[];
  readonly hides: readonly string[];
}

const listed = (shows: Layers = []): readonly Layer[] => (Array.isArray(shows) ? shows : [shows as Layer]);
const isForEach = (shows: Gift[2]): shows is { readonly first?: Effect; readonly second?: Effect } =>
  shows !== undefined && ('first' in shows || 'second' in shows);
/** Clothes among the looks: they stay on. */
const WORN: readonly string[] = ['longSocks', 'scarf'];
/** Larger things are around somebody: a hoop, a rope that he skips through. */
const CHEST = 200;
const isInHand = (layer: Layer) =>
  'icon' in layer && (/^(hand|feet)/.test(layer.at ?? 'handRight') || (layer.at === 'chest' && layer.size! > CHEST));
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
    bring(slot: string, [name, icon, shows]: Gift, hides: readonly string[] = [], owner?: Person) {
      const art = () => {
        if (icon === 'head')
          return portrait({ ...owner!, slots: { ...owner!.slots, hair: listed(shows as Layers)[0]! } });
        return icon === 'alone' ? byItself(listed(shows as Layers)[0]!) : icon;
      };
      const card = [name, art()] as const;
      if (!isForEach(shows)) return { card, look: worn(slot, name, shows, hides) };
      const { first = {}, second = {} } = shows;
      const lookOf = (own: string, { later, ...now }: Effect) => ({
        ...worn(own, name, now.shows, [...hides, ...(now.hides ?? [])]),
        ...(later && { later: worn(`${own}_later`, name, later.shows, later.hides ?? []) }),
      });
      const look = [lookOf(`${slot}a`, first), lookOf(`${slot}b`, second)] as const;
      return { card, look };
    },
    /** All that is only held, or put on for a while. */
    held: () => Object.keys(slots).filter(slot => isHeld(slots[slot]!)),
    /** All that is in somebody's hand, under his feet or around him. */
    inHand: () => Object.keys(slots).filter(slot => isInHand(slots[slot]!)),
    dress: (person: Person): Person => ({ ...person, slots: { ...person.slots, ...slots } }),
  };
}
