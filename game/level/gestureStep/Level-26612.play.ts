import type { Play } from '../../../player/player.ts';
import type scene from './Level-26612.scene.ts';
import { giving } from './sorting.play.ts';

type Level = Play<typeof scene>;

const THINGS = 16;
const give = giving('护肤品 书本 图书馆 哑铃 蛋白粉 体检单 运动休闲装 健身卡');

export const win: Level = async player => void (await give(player, THINGS));

/** He runs on legs that have just lifted weights. It is told after the fourteenth thing. */
export const lose: Level = async player => {
  const given = await give(player, 14, '跑步');
  await player.revive();
  await give(player, THINGS - given);
};
