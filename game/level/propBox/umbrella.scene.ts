// A street in the rain, two men who should mind their own business, and somebody under an umbrella who isn't quite a woman.

import { type Act, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';

const acts = { at_win: { motion: 'still', mood: 'shocked' }, at_win2: { motion: 'scared', mood: 'scared' } } as const;
const tall = person('man', { wears: 'hoodie', color: 'orange', hair: 'spiky', mood: 'smug', acts });
const small = person('man', { wears: 'hoodie', color: 'teal', hair: 'curly', mood: 'happy', acts });

/** Horns and all. */
export const dragonLady = (acts: { readonly [act: string]: Omit<Act, 'shows' | 'hides'> }) =>
  person('woman', {
    wears: 'scholar',
    color: 'sky',
    hair: 'long',
    hairColor: 'black',
    slots: { jiao: { look: 'antlersHat' } },
    acts,
  });

export const BUBBLES = {
  talk1: { at: [-265, 75], who: 'gaoSk', voice: 'man' },
  talk2: { at: [-110, 40], who: 'aiSk', tail: 'right', voice: 'man' },
  talk3: { at: [120, 200], who: 'nvSk', tail: 'right', voice: 'woman' },
} as const;

export const street = () => picture(backdrop('street', 'rainy'));
export const rain = () => picture('rain', { at: [0, 0], size: 700, opacity: 110 });
export const speakers = () => ({
  gaoSk: figure(tall, { at: [-265, -400], scale: 0.85 }),
  aiSk: figure(small, { at: [-110, -410], scale: 0.78 }),
});
