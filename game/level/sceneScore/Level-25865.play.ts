import type { Play } from '../../../player/player.ts';
import type scene from './Level-25865.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const card of ['jidan', 'yingtao', 'mugua', 'qiaokeli', 'luobo', 'miantiao', 'niunai'] as const)
    await player.tap(card);
};
export const lose: Level = async player => {
  for (const card of ['doufu', 'xiangbabang', 'xigua', 'tiantianquan', 'oujian', 'xilanhua', 'mocha'] as const)
    await player.tap(card);
};
/** One is enough. */
export const loseByOne: Level = async player => {
  for (const card of ['jidan', 'yingtao', 'mugua', 'qiaokeli', 'luobo', 'miantiao', 'mocha'] as const)
    await player.tap(card);
};
