// Somebody is dressed with what lies about: each thing becomes a tier of her skirt.

import { line, oval, repeat } from '../../../art/draw.ts';
import { drawing, type Layer, type Recipe } from '../../../art/index.ts';

/** Cut off an animal, tuft by tuft. */
export const fur = (light: string, dark: string) =>
  drawing(
    () =>
      oval(60, 46, 44, 14, light) +
      repeat(36, i => {
        const x = 16 + ((i * 37) % 88);
        const y = 54 - ((i * 23) % (46 - Math.abs(x - 60) * 0.8));
        return line(`${x},${y} ${x + (i % 2 ? 7 : -7)},${y - 12}`, i % 3 ? light : dark, 9);
      }),
    () => ({ x: 0, y: 0, width: 120, height: 60 }),
  );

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
