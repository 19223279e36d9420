import type { Play } from '../../../player/player.ts';
import type scene from './Level-26245.scene.ts';
import { giving } from './sorting.play.ts';

type Level = Play<typeof scene>;

const THINGS = 16;
const give = giving('护肤品 课本 考研笔记 运动服 奶油蛋糕 体检单 闹钟 体重秤');

export const win: Level = async player => void (await give(player, THINGS));

/** The real beauty gets the skipping rope; after the revive it goes to the one who can use it. */
export const lose: Level = async player => {
  await give(player, THINGS, '跳绳');
  await player.revive();
  await give(player, 1);
};

/** An early mistake is told after the fourteenth thing. After the revive it comes again, and all that came after it. */
export const loseEarly: Level = async player => {
  const given = await give(player, 14, '运动服');
  await player.revive();
  await give(player, THINGS - given);
};
