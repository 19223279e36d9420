import type { Play } from '../../../player/player.ts';
import type scene from './Level-25838.scene.ts';

type Level = Play<typeof scene>;

const fromMilk: Level = async player => {
  await player.drag('milk', 'nan');
  await player.drag('xigua', 'nv');
  await player.drag('essentialOil', 'nan');
  await player.drag('banshou', 'nv');
  await player.drag('scraper_ele', 'nv');
  await player.drag('pajamas_woman', 'nan');
  await player.drag('pillow_man', 'nan');
  await player.drag('wine', 'nv');
  await player.drag('pillow_woman', 'nv');
  await player.drag('plum', 'nan');
  await player.drag('hua', 'nan');
};
const begin: Level = async player => {
  await player.tap('redLight');
  await player.drag('yogamat', 'nan');
  await player.drag('yaling', 'nv');
};

export const win: Level = async player => {
  await begin(player);
  await player.drag('facialCleanser', 'nan');
  await fromMilk(player);
};

/** One present for the wrong one spoils the evening, however right all others are. */
export const lose: Level = async player => {
  await begin(player);
  await player.drag('facialCleanser', 'nv');
  await fromMilk(player);
};
