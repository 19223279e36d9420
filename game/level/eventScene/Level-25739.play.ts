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
  for (const who of ['mama', 'yu', 'gou', 'taiye', 'zhizhu', 'diannao', 'nvhai', 'baba', 'shifu', 'laoshu'] as const)
    await player.drag('shenzi', who);
  await player.drag('xie_box', 'zhanglang');
};

export const win: Level = async player => {
  await player.drag('shenzi', 'erzi');
  await player.drag('shenzi', 'nvhai');
  await player.tap('chouti');
  await all(player);
};

/** A cockroach that skips brings its family, once everybody skips. */
export const lose: Level = async player => {
  await player.tap('chouti');
  await player.drag('shenzi', 'zhanglang');
  await all(player);
};
