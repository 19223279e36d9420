// How somebody phones: after closing every hiding place, or without a thought that others may listen.

import type { Play } from '../../../player/player.ts';
import type { eavesdrop } from './eavesdrop.scene.ts';

type Level = Play<ReturnType<typeof eavesdrop>>;

const closeRest =
  (forgets?: 'shu_s' | 'jiaobu'): Level =>
  async player => {
    await player.swipe('chuanglian_open', 'left');
    await player.swipe('chazuo_box', 'down');
    if (forgets !== 'shu_s') await player.drag('shu_s', 'jiankong');
    await player.drag('wawa', 'lajitong');
    await player.drag('chuizi', 'flower');
    await player.swipe('chouti_box', 'down');
    if (forgets !== 'jiaobu') await player.drag('jiaobu', 'xinglixiang');
    await player.doubleTap('beizi1');
    await player.drag('siwa', 'tongfeng');
  };

const callWithout =
  (forgets?: 'shu_s' | 'jiaobu'): Level =>
  async player => {
    await player.doubleTap('door_close');
    await player.drag('mao', 'door_box');
    await player.drag('suo_s', 'door_box');
    await closeRest(forgets)(player);
    await player.drag('phone', 'nv_box');
  };
export const win = callWithout();
export const loseOnCamera = callWithout('shu_s');
export const loseToSuitcase = callWithout('jiaobu');
/** The door is locked before the cat is out, and has to be opened once more. */
export const winWithCatLockedIn: Level = async player => {
  await player.doubleTap('door_close');
  await player.drag('suo_s', 'door_box');
  await player.doubleTap('door_close');
  await player.drag('mao', 'door_box');
  await closeRest()(player);
  await player.drag('phone', 'nv_box');
};
export const lose: Level = player => player.drag('phone', 'nv_box');
