// Ten of one household, some of whom only came to stay. All want the same thing, and take it each in a way of his own.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import type { HeldOptions } from '../../../art/people/recipe.ts';

/** What is behind an open window, and the frame about whoever looks out of it, with its wings pushed aside. */
export const behindWindow = (colour: string) =>
  drawing(
    () => rect(0, 0, 190, 170, colour),
    () => ({ x: 0, y: 0, width: 190, height: 170 }),
  );
export const openFrame = drawing(
  () =>
    [0, 166].map(x => rect(x, 6, 24, 152, '#bfeaff') + rect(x + 8, 6, 8, 152, '#fffaf2')).join('') +
    [0, 182].map(x => rect(x, 0, 8, 170, '#fffaf2')).join('') +
    rect(0, 0, 190, 10, '#fffaf2') +
    rect(-6, 158, 202, 12, '#e3d6dc', 4),
  () => ({ x: -6, y: 0, width: 202, height: 170 }),
);

type Held = { readonly icon: string } & HeldOptions;
export const MEMBERS = [
  'father',
  'mother',
  'brother',
  'aunt',
  'baby',
  'mouse',
  'shrimp',
  'master',
  'shark',
  'hero',
] as const;
type Member = (typeof MEMBERS)[number];

/** With the part of each he holds the thing, and does `act` from then on. */
export function household(held: Held, act: 'eat' | 'phone', parts: { readonly [who in Member]: number }) {
  const gets = (who: Member, more: Partial<HeldOptions> = {}) => ({
    [`after_${parts[who]}`]: { at: 'handRight', size: 96, z: 110, ...held, ...more, hidden: true } as const,
  });
  const acts = (who: Member) => ({ [`at_${parts[who]}`]: { motion: act, mood: 'joy' } as const });
  const at = (who: Member, more?: Partial<HeldOptions>) => ({ slots: gets(who, more), acts: acts(who) });
  const wants = { mood: 'hungry' } as const;
  return {
    father: person('father', { ...wants, ...at('father') }),
    mother: person('mother', { ...wants, ...at('mother') }),
    brother: person('schoolboy', { ...wants, ...at('brother') }),
    aunt: person('woman', { hair: 'curly', color: 'purple', ...wants, ...at('aunt') }),
    baby: person('baby', { ...wants, ...at('baby', { size: 120 }) }),
    mouse: animal('mouse', { ...wants, ...at('mouse', { size: 130 }) }),
    shrimp: person('man', {
      skin: 'red',
      hair: 'none',
      wears: 'soldier',
      mood: 'sad',
      slots: { helmet: { icon: 'shrimp', at: 'head', size: 130 }, ...gets('shrimp') },
      acts: acts('shrimp'),
    }),
    master: person('oldMan', {
      pose: 'desk',
      wears: 'scholar',
      slots: { beard: { look: 'longBeard' }, ...gets('master', { size: 130 }) },
      acts: acts('master'),
    }),
    shark: person('man', {
      pose: 'desk',
      skin: 'blue',
      wears: 'suit',
      slots: { head: { icon: 'shark', at: 'face', size: 220, z: 98 }, ...gets('shark', { size: 120 }) },
      acts: acts('shark'),
    }),
    hero: person('boy', {
      hairColor: 'black',
      wears: 'playsuit',
      color: 'red',
      ...wants,
      ...at('hero'),
    }),
  };
}
