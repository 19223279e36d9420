/*
 * Plays the level to its win, one awaited gesture at a time. Three drags come before their step is
 * open and are made again later: item2 before the wood of item1, item8 before the fire, and item5
 * before item6 has cleared the frame.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26488.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('item2', 'luzi');
  await player.drag('item0', 'guandao');
  await player.drag('item1', 'luzi');
  await player.drag('item8', 'luzi');
  await player.drag('item2', 'luzi');
  await player.drag('item3', 'qiangjiao');
  await player.drag('item4', 'nv');
  await player.drag('item5', 'chuang');
  await player.drag('item6', 'chuang');
  await player.drag('item5', 'chuang');
  await player.drag('item8', 'luzi');
  await player.drag('move9', 'zhuo');
  await player.drag('item9', 'wawa');
  await player.drag('item10', 'nv');
  // Step 12 waits for this hold, so item11 can't close dong before it.
  await player.hold('longClick12', 2.1);
  await player.drag('item11', 'dong');
  await player.drag('item7', 'tan');
  await player.drag('item12', 'nai');
  await player.drag('move13', 'wawa');
};
