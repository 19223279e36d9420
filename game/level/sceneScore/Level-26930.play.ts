import type { Play } from '../../../player/player.ts';
import type scene from './Level-26930.scene.ts';

type Level = Play<typeof scene>;

const first: Level = async player => {
  await player.tap('poster1');
  await player.tap('da1');
  await player.doubleTap('cloth_cabinet_box');
  await player.drag('chuangdan', 'npc1');
  await player.doubleTap('window_box');
  await player.drag('window_mask', 'npc1');
  await player.drag('belt', 'npc1');
};
const upToLast: Level = async player => {
  await first(player);
  await player.tap('btnOpenDoor');
  await player.swipe('cabinet1', 'down');
  await player.drag('axe', 'cabinet_cover');
  await player.swipe('npc2_hand', 'up');
  await player.drag('cloth_blue', 'npc2');
  await player.swipe('npc2_hand', 'up');
  await player.drag('biantiao', 'npc2');
  await player.tap('btnOpenDoor');
  await player.swipe('chouti1', 'down');
  await player.drag('scissors', 'deng');
  await player.drag('dengzhao', 'npc3');
  await player.drag('luobo', 'npc3');
  await player.drag('saoba', 'npc3');
  await player.tap('btnOpenDoor');
};

export const win: Level = async player => {
  await upToLast(player);
  await player.drag('jingzi', 'npc4');
  await player.doubleTap('tv4');
  await player.swipe('switch_on', 'down');
  await player.tap('btnOpenDoor');
};

export const lose: Level = async player => {
  await player.tap('btnOpenDoor');
};
export const loseByTooMuch: Level = async player => {
  await first(player);
  await player.drag('mojing', 'npc1');
  await player.tap('btnOpenDoor');
};
export const loseAtLast: Level = async player => {
  await upToLast(player);
  await player.tap('btnOpenDoor');
};
