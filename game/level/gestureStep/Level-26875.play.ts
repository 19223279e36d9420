import type { Play } from '../../../player/player.ts';
import type scene from './Level-26875.scene.ts';
import { giving } from './sorting.play.ts';

type Level = Play<typeof scene>;

const THINGS = 18;
const give = giving('润喉糖 话筒 吉他 歌谱 保温杯 闹钟 妈妈做的裙子 打赏盒 雨伞');

export const win: Level = async player => void (await give(player, THINGS));

/** She is dressed up as a lamp once, and the show goes on to its bitter end. */
export const lose: Level = async player => {
  await give(player, THINGS, '亮片裙');
};
