import type { Play } from '../../../player/player.ts';
import type scene from './Level-26534.scene.ts';

const LIST = [
  'onion',
  'egg',
  'pan',
  'sponge',
  'cream',
  'towel',
  'hook',
  'hammer',
  'plaster',
  'washer',
  'cart',
] as const;

export const win: Play<typeof scene> = async player => {
  await player.tap('hammer'); // nobody has asked for it yet
  for (const name of LIST) {
    await player.tap(name);
    await player.wait(0.5);
  }
  await player.swipe('sauceCover', 'up');
  await player.tap('sauce');
};
