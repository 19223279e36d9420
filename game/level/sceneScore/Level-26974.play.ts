import type { Play } from '../../../player/player.ts';
import type scene from './Level-26974.scene.ts';

type Level = Play<typeof scene>;

const SMART = ['fazan', 'tixudao', 'hongqun', 'xizhuang', 'huazhuang', 'hongbao', 'xieyou'] as const;

export const win: Level = async player => {
  for (const card of SMART) await player.tap(card);
  await player.drag('toukui', 'nan');
};

/** A hat is no helmet. */
export const lose: Level = async player => {
  for (const card of SMART) await player.tap(card);
  await player.tap('lifuMao');
};

/** With a hammer, to a wedding. */
export const loseByHammer: Level = async player => {
  for (const card of SMART.slice(0, 5)) await player.tap(card);
  await player.tap('chuizi');
  await player.tap('xieyou');
  await player.drag('toukui', 'nan');
};
