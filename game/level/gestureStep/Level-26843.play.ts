import type { Play } from '../../../player/player.ts';
import type scene from './Level-26843.scene.ts';
import { giving } from './sorting.play.ts';

type Level = Play<typeof scene>;

const THINGS = 18;
const give = giving('眼镜 披发 娜娜 一桌子菜 男厕所 王妈笔记 会议纪要 高雅音乐 赵管家');

export const win: Level = async player => void (await give(player, THINGS));

/** The dog is not to be fooled. */
export const lose: Level = async player => {
  await give(player, 16, '娜娜');
};
