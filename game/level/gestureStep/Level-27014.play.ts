import type { Play } from '../../../player/player.ts';
import type scene from './Level-27014.scene.ts';
import { giving } from './sorting.play.ts';

type Level = Play<typeof scene>;

const THINGS = 16;
const give = giving('热水袋 雪人的围巾 火锅 西瓜毛线帽 雪地靴 带插头的凉席 吹热风的电扇');

export const win: Level = async player => {
  await give(player, THINGS);
  await player.swipe('RSlide18', 'right');
  await player.swipe('LSlide17', 'left');
};

/** A cold stove is not for somebody who freezes. */
export const lose: Level = async player => {
  await give(player, THINGS, '没点火的炉子');
  await player.swipe('LSlide17', 'left');
  await player.swipe('RSlide18', 'right');
};
