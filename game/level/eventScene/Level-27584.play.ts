/*
 * Wins by three gestures for the hidden things 17, 23 and 24, followed by a tap on each thing from
 * 1 to 30.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27584.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.hold('taijian_box');
  await player.doubleTap('feizi_box');
  await player.hold('jiangjun_box');
  for (let id = 1; id <= 30; id++) await player.tap(`thing${id}`);
};

/** Nothing gets off the carriage. */
export const lose: Level = player => player.wait(300);
