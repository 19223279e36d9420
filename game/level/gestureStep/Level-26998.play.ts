import type { Play } from '../../../player/player.ts';
import type scene from './Level-26998.scene.ts';
import { giving } from './sorting.play.ts';

type Level = Play<typeof scene>;

const THINGS = 16;
const give = giving('炸鸡 沙拉配三瓶酱 糖做的哑铃 火锅 鸡腿点歌机 拖鞋 带兜的礼服');

export const win: Level = async player => void (await give(player, THINGS));

/** The gown goes to the one who looks like a star. */
export const lose: Level = async player => {
  await give(player, THINGS, '没兜的礼服');
};
