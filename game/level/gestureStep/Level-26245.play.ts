import type { Play } from '../../../player/player.ts';
import type scene from './Level-26245.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/** In turns for the real beauty and for the other one. */
const THINGS =
  '护肤品 化妆品 课本 电影票 考研笔记 枕头 运动服 公主裙 减脂餐 炸鸡 体检单 少爷的花 闹钟 手机 体重秤 跳绳'.split(' ');

/** Some pairs come in another order each time. Answers how many were given before the wrong one. */
async function give(player: Player, count: number, wrong?: string): Promise<number> {
  let right = count;
  for (let given = 0; given < count; given++) {
    await player.until(() => player.sees('itemPlate'), 'nothing comes');
    const thing = player.reads('itemPlate');
    if (thing === wrong) right = given;
    const place = THINGS.indexOf(thing) + (thing === wrong ? 1 : 0);
    await player.drag(`move${THINGS.indexOf(thing) + 1}`, place % 2 === 0 ? 'area1' : 'area2');
  }
  return right;
}

export const win: Level = async player => void (await give(player, THINGS.length));

/** The real beauty gets the skipping rope; after the revive it goes to the one who can use it. */
export const lose: Level = async player => {
  await give(player, THINGS.length, '跳绳');
  await player.revive();
  await give(player, 1);
};

/** An early mistake is told after the fourteenth thing. The revive goes all the way back to it. */
export const loseEarly: Level = async player => {
  const given = await give(player, 14, '课本');
  await player.revive();
  await give(player, THINGS.length - given);
};
