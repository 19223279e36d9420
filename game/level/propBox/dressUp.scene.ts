// Somebody is dressed with what lies about: each thing becomes a tier of her skirt.

import type { Layer, Recipe } from '../../../art/index.ts';

type Color = Extract<Layer, { readonly wear: unknown }>['color'];
const TIERS = 10;

/** Slots "after_3" …: with step 3 the skirt gets this tier, 1 at the waist and 10 at the feet. */
export const tiers = (
  steps: { readonly [step: number]: readonly [tier: number, color: NonNullable<Color>] },
  isWorn: boolean,
): Recipe['slots'] =>
  Object.fromEntries(
    Object.entries(steps)
      .sort(([, [one]], [, [other]]) => other - one) // the lowest lies behind
      .map(([step, [tier, color]]) => {
        const share = tier / TIERS;
        const cut = { length: 0.2 + 0.75 * share, flare: 16 + 34 * share, hem: 'wavy', folds: 6 } as const;
        return [`after_${step}`, { wear: 'skirt', color, ...cut, hidden: !isWorn }];
      }),
  );
