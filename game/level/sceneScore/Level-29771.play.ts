/*
 * Plays the walk home to a win and to two losses, each followed by a revival and another try. A
 * clean walk needs no card at the sixth step, where the police step in.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29771.scene.ts';

type Level = Play<typeof scene>;

const home: Level = async player => {
  for (const card of ['fengshan', 'binghao'] as const) await player.tap(card);
  await player.tap('shouji');
  await player.tap('huangfu');
  await player.drag('shuiqiang', 'miaozhun');
  await player.tap('jingzhun');
};

export const win: Level = async player => {
  await player.tap('qingshu');
  await home(player);
};

/** A poet takes a stone for a present. */
export const lose: Level = async player => {
  await player.tap('shitou');
  await home(player);
  // The stone was a mistake, so even with the police called he has to choose here.
  await player.tap('zhuantou');
  await player.revive();
  await win(player);
};

/** Nobody has called the police. */
export const loseWithoutCall: Level = async player => {
  for (const card of ['qingshu', 'fengshan', 'binghao', 'huangfu'] as const) await player.tap(card);
  await player.drag('miaozhun', 'shuiqiang');
  await player.tap('jingzhun');
  await player.tap('gunzi');
  await player.revive();
  // Play resumes at the fourth step, where the phone was passed by; the first three cards are not
  // chosen again.
  await player.tap('shouji');
  await player.tap('huangfu');
  await player.drag('miaozhun', 'shuiqiang');
  await player.tap('jingzhun');
};
