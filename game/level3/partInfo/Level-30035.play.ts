/*
 * Wins the level by putting the eleven things right, grouped by gesture and not by step number:
 * three taps, then a hold, a double tap, a swipe and five drags.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30035.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const thing of ['hua', 'zhong', 'chouti'] as const) await player.tap(thing);
  await player.hold('huasa');
  await player.doubleTap('taideng');
  await player.swipe('ditan', 'left');
  await player.drag('shu', 'jia');
  await player.drag('wazi', 'wazi2');
  await player.drag('xiangjiao', 'tong');
  await player.drag('kaodian', 'shafa');
  await player.drag('beizi', 'zhuo');
};
