import type { Play } from '../../../player/player.ts';
import type scene from './Level-27211.scene.ts';

type Level = Play<typeof scene>;

const begin: Level = async player => {
  await player.tap('majiang');
  await player.tap('yuanbao');
  await player.tap('laoshu');
  await player.drag('move4', 'kuyao');
  await player.tap('tangshui');
};
const goOn: Level = async player => {
  await player.drag('move6', 'role6');
  await player.tap('yaoqian');
  await player.swipe('USlide7', 'up');
};

export const win: Level = async player => {
  await begin(player);
  await player.tap('zhekou');
  await goOn(player);
};

/** A crutch is no reason to walk. */
export const lose: Level = async player => {
  await begin(player);
  await player.tap('guaizhang');
  await goOn(player);
};
