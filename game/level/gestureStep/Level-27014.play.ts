import type { Play } from '../../../player/player.ts';
import type scene from './Level-27014.scene.ts';
import { giving } from './sorting.play.ts';

type Level = Play<typeof scene>;

const THINGS = 16;
const give = giving('热水袋 雪人的围巾 火锅 毛线帽 雪地靴 带插头的凉席 电暖器');

export const win: Level = async player => {
  await give(player, THINGS);
  await player.swipe('RSlide18', 'right');
  await player.swipe('LSlide17', 'left');
};

/** The fridge is not for somebody who freezes. */
export const lose: Level = async player => {
  await give(player, THINGS, '冰箱');
  await player.swipe('LSlide17', 'left');
  await player.swipe('RSlide18', 'right');
};
