import type { Play } from '../../../player/player.ts';
import type scene from './Level-25739.scene.ts';

type Level = Play<typeof scene>;

const all: Level = async player => {
  await player.tap('window_close');
  await player.tap('pc');
  await player.swipe('door_close', 'left');
  await player.swipe('shouji_box', 'left');
  await player.swipe('chuang_box', 'down');
  await player.drag('chuizi_s', 'laoshudong');
};

const FAMILY = ['mama', 'yu', 'gou', 'taiye', 'zhizhu', 'diannao', 'nvhai', 'baba', 'shifu', 'laoshu'] as const;
/** From the top of the heap. */
const give = async (player: Parameters<Level>[0], family: readonly ((typeof FAMILY)[number] | 'zhanglang')[]) => {
  for (const [i, who] of family.entries()) await player.drag(`shenzi${family.length - i}` as 'shenzi1', who);
};

export const win: Level = async player => {
  await player.drag('shenzi10', 'erzi');
  await player.drag('shenzi10', 'nvhai');
  await player.tap('chouti');
  await all(player);
  await give(player, FAMILY);
  await player.drag('xie_box', 'zhanglang');
};

/** A cockroach that skips brings its family, once the last rope is gone. */
export const lose: Level = async player => {
  await player.tap('chouti');
  await player.drag('shenzi10', 'zhanglang');
  await all(player);
  await give(player, FAMILY.slice(0, 9));
};
/** The last rope is gone while the one before is still spoken of. */
export const loseAtLast: Level = async player => {
  await player.tap('chouti');
  await all(player);
  await give(player, [...FAMILY.slice(1), 'zhanglang']);
};
