import type { Play } from '../../../player/player.ts';
import type scene from './Level-26755.scene.ts';
import { giving } from './sorting.play.ts';

type Level = Play<typeof scene>;

const THINGS = 18;
const give = giving('中式糕点 扫把 游山玩水 孩子 牌子 护肤品 金头饰礼服 古代宫女 散步');

export const win: Level = async player => {
  await give(player, THINGS);
  await player.swipe('RSlide19', 'right');
};

/** The consort sweeps, though she has never done it. */
export const lose: Level = async player => {
  await give(player, 16, '扫把');
};

/** Each of them puts on what would suit the other one. */
export const loseDressed: Level = async player => {
  await give(player, 12);
  for (let i = 0; i < 2; i++) {
    await player.until(() => player.sees('itemPlate'), 'nothing comes');
    await give(player, 1, player.reads('itemPlate'));
  }
  await give(player, 2);
};
