import type { Play } from '../../../player/player.ts';
import type scene from './Level-29640.scene.ts';

type Level = Play<typeof scene>;

const cool: Level = async player => {
  await player.drag('shui', 'bingxiang'); // there is no room yet
  await player.drag('mianbei', 'chuang');
  await player.drag('shui', 'bingxiang');
  await player.drag('luosidao', 'kongtiao');
  await player.drag('chuanglian', 'chuang');
  await player.drag('chuaizi', 'matong');
  await player.drag('duanku', 'mainRole');
  await player.drag('chatou', 'fengshan');
  await player.drag('bing', 'fengshan');
  await player.drag('shuitong', 'dianshi');
  await player.drag('taiyang', 'bingxiang');
  await player.drag('pen', 'di');
  await player.drag('xigua', 'di');
};

export const win: Level = async player => {
  await cool(player);
  await player.drag('kele', 'bingxiang');
  await player.drag('bingkele', 'mainRole');
};
export const loseByWarmCola: Level = async player => {
  await player.drag('kele', 'mainRole');
  await cool(player);
};
export const loseBySpray: Level = player => player.drag('shachong', 'mainRole');
export const loseByToilet: Level = player => player.drag('chuanglian', 'matong');
