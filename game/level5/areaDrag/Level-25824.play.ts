import type { Play } from '../../../player/player.ts';
import type scene from './Level-25824.scene.ts';
import { fallFor } from './makeover.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('men'); // like this nobody would let him in
  await player.drag('jiandao', 'nanrenTarget');
  await player.swipe('yigui', 'right');
  await player.drag('huachenshan', 'nanrenTarget');
  await player.drag('zhentou', 'nanrenTarget');
  await player.swipe('lajitong', 'left');
  await player.drag('makebi', 'nanrenTarget');
  await player.drag('toufa', 'nanrenTarget');
  await player.drag('mabu', 'zangxie');
  await player.drag('pixie', 'nanrenTarget');
  await player.doubleTap('bao');
  await player.drag('bianshengqi', 'nanrenTarget');
  await player.tap('men');
};

/** Shoes that have never seen a rag. */
export const lose: Level = async player => {
  await fallFor(player, 'nanrenTarget', 'zangxie');
  await win(player);
};
