// A street in the rain, two boys who ought to be at school, and a woman under an umbrella who doesn't turn round.

import { person, type Recipe } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { touched } from './propBox.scene.ts';

const acts = {
  animation: { motion: 'lookAround', mood: 'happy' },
  while: { motion: 'laugh', mood: 'joy' },
  at_win: { motion: 'scared', mood: 'shocked' },
  at_win2: { motion: 'still', mood: 'cry' },
} as const;
const tall = person('schoolboy', { hair: 'spiky', mood: 'smug', acts });
const small = person('schoolboy', {
  hair: 'curly',
  color: 'green',
  mood: 'happy',
  slots: { glasses: { look: 'glasses' } },
  acts,
});

/** How she is seen until the umbrella is lifted. */
export const fromBehind: Recipe = person('teacher', { view: 'back' });
export const teacher = person('teacher', {
  mood: 'smug',
  slots: { glasses: { look: 'glasses' }, book: { icon: 'notebook', at: 'handLeft', size: 100 } },
  acts: { animation: { motion: 'crossArms', mood: 'smug' }, at_win2: { motion: 'point', mood: 'smug' } },
});

export const BUBBLES = {
  talk1: { at: [-235, 90], voice: 'boy' },
  talk2: { at: [-70, 20], voice: 'boy' },
  talk3: { at: [120, 240], tail: 'right', voice: 'woman' },
} as const;
export const AT = [165, -330] as const;

export const street = () => picture(backdrop('street', 'evening'));
export const boys = {
  tallSk: figure(tall, { at: [-265, -345], scale: 0.78 }),
  smallSk: figure(small, { at: [-110, -365], scale: 0.72 }),
};
/** The list shows the two from closer by. */
export const behindHer = (weather: Items = {}) => ({
  at: [0, 30] as const,
  width: 740,
  of: {
    street: street(),
    tall: figure(tall, { at: [-265, -285], scale: 0.78 }),
    small: figure(small, { at: [-110, -270], scale: 0.72 }),
    woman: figure(fromBehind, { at: AT }),
    umbrella,
    ...weather,
  },
});
/** It hides her head. */
export const umbrella = touched('icon:umbrella', { at: [165, 75], size: 340 });
