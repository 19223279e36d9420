import type { Play } from '../../../player/player.ts';
import type scene from './Level-26926.scene.ts';
import { giving } from './sorting.play.ts';

type Level = Play<typeof scene>;

const THINGS = 16;
const give = giving('小鱼干 孵不出的蛋 下午看的电视 梳毛球的梳子 空纸箱 叫懒虫的闹钟 冠军的镜子 八千块磨甲板');

export const win: Level = async player => {
  await give(player, THINGS);
  await player.drag('move17', 'leftSpine2');
};

/** A chicken gets an alarm clock. */
export const lose: Level = async player => {
  await give(player, THINGS, '叫懒虫的闹钟');
};
