import type { Play } from '../../../player/player.ts';
import type scene from './Level-29043.scene.ts';

type Level = Play<typeof scene>;

const together: Level = async player => {
  await player.drag('tiaosheng', 'naozhong');
  await player.drag('qingcai', 'naozhong');
  await player.tap('jiankang');
};

export const win: Level = async player => {
  for (const card of ['lifu', 'heisi', 'mianmo', 'yanmo'] as const) await player.tap(card);
  await player.drag('qian', 'meibi');
  await player.tap('huazhuang');
  await together(player);
};

/** Rabbits are let in by the back door. */
export const lose: Level = async player => {
  for (const card of ['tuzi', 'heisi', 'mianmo', 'yanmo', 'meibi'] as const) await player.tap(card);
  await together(player);
  await player.revive();
  await win(player);
};
