import type { Play } from '../../../player/player.ts';
import type scene from './Level-25824.scene.ts';

type Level = Play<typeof scene>;

/** All but the shoes. */
const disguise: Level = async player => {
  await player.drag('jiandao', 'nanrenTarget');
  await player.swipe('yigui', 'right');
  await player.drag('huachenshan', 'nanrenTarget');
  await player.drag('zhentou', 'nanrenTarget');
  await player.swipe('lajitong', 'left');
  await player.drag('makebi', 'nanrenTarget');
  await player.drag('toufa', 'nanrenTarget');
  await player.doubleTap('bao');
  await player.drag('bianshengqi', 'nanrenTarget');
};

/** Nobody answers, and he helps himself. */
const goIn: Level = async player => {
  await player.tap('men');
  await player.until(() => player.sees('jiao'), 'he waits for ever');
  await player.swipe('jiao', 'left');
};

export const win: Level = async player => {
  await player.tap('men'); // like this nobody would let him in
  await disguise(player);
  await player.drag('mabu', 'zangxie');
  await player.drag('pixie', 'nanrenTarget');
  await goIn(player);
};

/** Shoes that have never seen a rag. */
export const lose: Level = async player => {
  await player.drag('zangxie', 'nanrenTarget');
  await disguise(player);
  await goIn(player);
};
