import type { Play } from '../../../player/player.ts';
import type scene from './Level-26998.scene.ts';
import { giving } from './sorting.play.ts';

type Level = Play<typeof scene>;

const THINGS = 16;
const give = giving('牛排 墨镜 电吉他 摩托车 月亮 辣椒 拳击手套 皮夹克');

export const win: Level = async player => void (await give(player, THINGS));

/** Hot milk for a wolf who only looks like a lamb. */
export const lose: Level = async player => {
  await give(player, THINGS, '热牛奶');
};
