import type { Play } from '../../../player/player.ts';
import type scene from './Level-26930.scene.ts';

type Level = Play<typeof scene>;

const fromTie: Level = async player => {
  await player.drag('lingdai', 'npc1');
  await player.drag('zhi', 'npc1');
  await player.tap('btnOpenDoor');
  await player.swipe('npc2_hand', 'up');
  await player.drag('cloth_blue', 'npc2');
  await player.swipe('npc2_hand', 'up');
  await player.drag('biantiao', 'npc2');
  await player.tap('btnOpenDoor');
  await player.drag('dengzhao', 'npc3');
  await player.drag('luobo', 'npc3');
  await player.drag('saoba', 'npc3');
  await player.tap('btnOpenDoor');
  await player.drag('jingzi', 'npc4');
  await player.drag('cha', 'npc4');
  await player.swipe('switch_on', 'down');
  await player.tap('btnOpenDoor');
};

export const win: Level = async player => {
  await player.drag('chuangdan', 'npc1');
  await fromTie(player);
};

export const lose: Level = async player => {
  await player.tap('btnOpenDoor');
};
