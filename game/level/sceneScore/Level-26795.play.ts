import type { Play } from '../../../player/player.ts';
import type scene from './Level-26795.scene.ts';

type Level = Play<typeof scene>;

const begin: Level = async player => {
  await player.tap('shuiguang');
  await player.drag('yashua', 'qianzi');
  await player.drag('kouxiangtang', 'qianzi');
  await player.tap('xiangya');
  await player.drag('chuangshang', 'zhexia');
  await player.drag('jidou', 'zhexia');
  await player.tap('chuangkou');
};
const goOn: Level = async player => {
  await player.tap('liangyan');
  await player.tap('zhangyang');
};

export const win: Level = async player => {
  await begin(player);
  await player.tap('guamao');
  await goOn(player);
};

/** The razor has an owner. */
export const lose: Level = async player => {
  await begin(player);
  await player.tap('tixu');
  await goOn(player);
};
