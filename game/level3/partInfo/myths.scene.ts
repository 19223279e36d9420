// People out of old tales, who come in several levels.

import type { Layer } from '../../../art/people/recipe.ts';

/** The look of a boy hero besides what he carries: two buns, red silk, and wheels of fire when he needs them. */
export const HERO = { hair: 'buns', hairColor: 'black', wears: 'robe', color: 'red', shoes: 'none' } as const;
export const heroSlots = {
  silk: { look: 'scarf', color: 'orange' },
  mark: { icon: 'fire', at: 'face', size: 24, dy: -52 },
} as const satisfies Record<string, Layer>;

/** The dragon king: antlers, blue hair, and skin as green as the sea. */
export const KING = { skin: '#7fd0b0', color: 'gold', hair: 'none' } as const;
export const kingSlots = {
  beard: { look: 'antlersHat' },
  hat: { icon: 'crown', at: 'head', size: 80 },
  hairdo: { hair: 'long', color: 'blue' },
} as const satisfies Record<string, Layer>;
