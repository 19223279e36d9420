import type { Play } from '../../../player/player.ts';
import type scene from './Level-27988.scene.ts';

type Level = Play<typeof scene>;

const begin: Level = async player => {
  await player.tap('jiafa');
};
const goOn: Level = async player => {
  await player.tap('shendun');
  await player.tap('tuomaogao');
  await player.drag('shoulian', 'huazhuang');
  await player.tap('lianzhuang');
  await player.drag('muyulu', 'qingxinji');
  await player.tap('qingxi');
};

export const win: Level = async player => {
  await begin(player);
  await player.tap('jianzhi');
  await goOn(player);
};

/** She reads the leaflet. */
export const lose: Level = async player => {
  await begin(player);
  await player.tap('jianfei');
  await goOn(player);
  await player.revive();
  await player.tap('jianzhi');
  await goOn(player);
};
