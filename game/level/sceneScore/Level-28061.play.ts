import type { Play } from '../../../player/player.ts';
import type scene from './Level-28061.scene.ts';

type Level = Play<typeof scene>;

const fromFace: Level = async player => {
  await player.drag('fendi', 'zhexia');
  await player.tap('zheci');
  await player.drag('huang', 'cheng');
  await player.tap('xiyang');
  await player.doubleTap('guizi');
  await player.drag('qian1', 'po10');
  await player.drag('qian2', 'po7');
  await player.drag('qian3', 'po8');
  await player.drag('qian4', 'po9');
  await player.drag('saoba', 'laji');
  await player.tap('men');
};

const begin: Level = async player => {
  await player.swipe('beizi', 'down');
  await player.drag('huasa', 'nv');
};

export const win: Level = async player => {
  await begin(player);
  await player.drag('shangyi', 'qunzi');
  await player.tap('taozhuang');
  await fromFace(player);
};

/** She opens in a curtain. */
export const lose: Level = async player => {
  await begin(player);
  await player.tap('chuanglian');
  await fromFace(player);
};
