/*
 * Wins the one-scene monster level, uncovering things before it taps all sixteen clues.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25486.scene.ts';

export const win: Play<typeof scene> = async player => {
  // Skull, hand and dog start hidden beneath these.
  for (const thing of ['gulutou_box', 'jiangshishou_box', 'gou_box'] as const) await player.tap(thing);
  await player.swipe('monaiyi_box', 'up');
  for (const clue of [
    'sign',
    'skull',
    'grave',
    'bat',
    'lock',
    'ghost',
    'owl',
    'web',
    'broom',
    'mic',
    'hand',
    'candy',
    'dog',
    'moon',
  ] as const) {
    await player.tap(clue);
  }
  await player.tap('mummy');
  // The mummy opens a window, which takes a tap of its own.
  await player.tap('mummyWindow');
  await player.tap('tail');
};
