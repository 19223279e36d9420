import type { Play } from '../../../player/player.ts';
import type scene from './Level-31888.scene.ts';

type Level = Play<typeof scene>;

const pack: Level = async player => {
  await player.swipe('old_1', 'down');
  await player.drag('niao', 'chong'); // costs a try
  for (const thing of ['niao', 'maozi'] as const) await player.drag(thing, 'nanSk');
  await player.swipe('beibao', 'up');
  await player.drag('hanbao', 'nanSk');
  await player.drag('gou', 'nanSk');
  await player.swipe('koudai', 'up');
  await player.drag('shouji', 'nanSk');
  await player.doubleTap('xiangzi');
  await player.drag('fengshan', 'nanSk');
  await player.drag('daqitong', 'chong');
  await player.doubleTap('caocong');
  await player.drag('dianji', 'chong');
  await player.swipe('old_9', 'right');
};

export const win: Level = pack;
export const lose: Level = async player => {
  await player.drag('gou', 'nanSk');
  await player.revive();
  await pack(player);
};
export const loseByMisses: Level = async player => {
  for (let i = 0; i < 10; i++) await player.drag('niao', 'chong');
  await player.revive();
  await pack(player);
};
