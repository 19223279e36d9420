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
  await player.revive();
  await player.drag('toukui', 'nan');
};

/** With a hammer, to a wedding. */
export const hammer: Level = async player => {
  for (const card of SMART.slice(0, 5)) await player.tap(card);
  await player.tap('chuizi');
  await player.tap('xieyou');
  await player.drag('toukui', 'nan');
  await player.revive();
  await player.tap('hongbao');
  await player.tap('xieyou');
  await player.drag('toukui', 'nan');
};
