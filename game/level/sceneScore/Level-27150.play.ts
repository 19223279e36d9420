import type { Play } from '../../../player/player.ts';
import type scene from './Level-27150.scene.ts';

type Level = Play<typeof scene>;

const begin: Level = async player => {
  await player.tap('chuifeng');
  await player.drag('jinghua', 'fendi');
  await player.tap('jingfen');
};
const goOn: Level = async player => {
  await player.drag('yaling', 'yinshi');
  await player.tap('jianfei');
  await player.tap('yujie');
};

export const win: Level = async player => {
  await begin(player);
  await player.tap('guamao');
  await goOn(player);
};

/** It hurts, and everybody hears it. */
export const lose: Level = async player => {
  await begin(player);
  await player.tap('lazhi');
  await goOn(player);
};
