// A free hand for people who are given something: the game hangs the thing itself there, under their fingers.

import { oval } from '../../art/draw.ts';
import { ANIMALS, drawing, gripOf, type Layer, type Recipe } from '../../art/index.ts';
import { GIVEN } from '../../engine/figure/slot.ts';
import type { Items } from '../../game/common/scene.ts';
import type { StepTable } from '../../game/stagecraft/StepLevel.ts';
import type { Actor } from './figure.ts';
import type { Thing } from './scene.ts';

/** Marks the palm. It is never seen. */
const palm = drawing(
  () => oval(3, 3, 3, 3, '#ffffff'),
  () => ({ x: 0, y: 0, width: 6, height: 6 }),
);

/** Animals have it before their paws. */
const PAWS = { at: 'feet', dx: 62, dy: -30 } as const;

const made = new WeakMap<Actor, Actor>();

/** The right hand is free, unless it holds something already. */
function withHand(actor: Actor): Actor {
  if ('things' in actor || GIVEN in actor.slots) return actor;
  const known = made.get(actor);
  if (known) return known;
  const { slots } = actor as Recipe;
  const isBusy = (layer: Layer) => 'icon' in layer && !layer.hidden && (layer.at ?? 'handRight') === 'handRight';
  const hand = { at: Object.values(slots).some(isBusy) ? 'handLeft' : 'handRight', z: 62 } as const;
  const place = (actor.body.kind ?? '') in ANIMALS ? PAWS : hand;
  const free = { icon: palm, size: 6, grip: [0.5, 0.5], hidden: true, ...place } as const;
  const recipe = { ...actor, slots: { ...slots, [GIVEN]: free } } as Actor;
  made.set(actor, recipe);
  return recipe;
}

/** Where things are gripped that have a handle, by their names. */
export const gripsIn = (game: Items): NonNullable<StepTable['grips']> =>
  Object.fromEntries(
    Object.entries(game as unknown as Readonly<Record<string, Thing>>).flatMap(([name, { art, parts = {} }]) => {
      const { sp } = parts as Readonly<Record<string, Thing>>; // is seen once the thing is lifted
      const shown = art ?? sp?.art;
      const grip = shown && gripOf(shown);
      return [...(grip ? [[name, grip] as const] : []), ...Object.entries(gripsIn(parts as Items))];
    }),
  );

export const withHands = <G extends Items>(game: G): G =>
  Object.fromEntries(
    Object.entries(game as unknown as Readonly<Record<string, Thing>>).map(([name, thing]) => {
      const { figure, parts } = thing;
      const hands = figure && { figure: { ...figure, recipe: withHand(figure.recipe) } };
      return [name, { ...thing, ...hands, ...(parts ? { parts: withHands(parts as Items) } : {}) }];
    }),
  ) as unknown as G;
