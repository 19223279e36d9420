import type { Play } from '../../../player/player.ts';
import type scene from './Level-26654.scene.ts';
import { giving } from './sorting.play.ts';

type Level = Play<typeof scene>;

const THINGS = 18;
const TRIED = ['短盘发', '华丽的发饰', '华丽的裙子'];
const give = giving('短盘发 头巾 粟米杂粮 粗布麻衣 箩筐 赋税单子 药方包 织布机 鱼');

export const win: Level = async player => {
  await give(player, THINGS);
  await player.swipe('LSlide19', 'left');
};

/** The loom ends up in the palace, where nobody gets a tune out of it. */
export const lose: Level = async player => {
  const given = await give(player, 16, '织布机');
  await player.revive();
  await give(player, THINGS - given);
  await player.swipe('LSlide19', 'left');
};

/** Each of them tries on what belongs to the other one. */
export const loseDressed: Level = async player => {
  for (let i = 0; i < 16; i++) {
    await player.until(() => player.sees('itemPlate'), 'nothing comes');
    const thing = player.reads('itemPlate');
    await give(player, 1, TRIED.includes(thing) ? thing : undefined);
  }
};
