import type { Play } from '../../../player/player.ts';
import type scene from './Level-26245.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/** In turns for the real beauty and for the other one. */
const THINGS =
  '护肤品 化妆品 课本 电影票 考研笔记 枕头 运动服 公主裙 减脂餐 炸鸡 体检单 少爷的花 闹钟 手机 体重秤 跳绳'.split(' ');

/** Some pairs come in another order each time. */
async function giveAll(player: Player, wrong?: string) {
  for (const _ of THINGS) {
    await player.until(() => player.sees('itemPlate'), 'nothing comes');
    const thing = player.reads('itemPlate');
    const place = THINGS.indexOf(thing) + (thing === wrong ? 1 : 0);
    await player.drag(`move${THINGS.indexOf(thing) + 1}`, place % 2 === 0 ? 'area1' : 'area2');
  }
}

export const win: Level = player => giveAll(player);

/** The real beauty gets the skipping rope; after the revive it goes to the one who can use it. */
export const lose: Level = async player => {
  await giveAll(player, '跳绳');
  await player.revive();
  await player.drag('move16', 'area2');
};
