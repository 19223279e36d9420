import type { Play } from '../../../player/player.ts';
import type scene from './Level-26970.scene.ts';
import { giving } from './sorting.play.ts';

type Level = Play<typeof scene>;

const THINGS = 16;
const give = giving('字典 台灯 听力耳机 卷子 眼镜 地球仪 牛奶 奖状');

export const win: Level = async player => void (await give(player, THINGS));

/** Her mother sees the crisps. */
export const lose: Level = async player => {
  await give(player, THINGS, '薯片');
};
