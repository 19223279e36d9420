/*
 * Plays the level once to a win and once to a loss, sharing the first tap and the last four steps.
 * The runs part at the hair: scissors spoil it, play still goes on to the end, and the revive
 * resumes at that step.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28240.scene.ts';

type Level = Play<typeof scene>;

const begin: Level = async player => {
  await player.tap('shoulian');
};
const goOn: Level = async player => {
  await player.tap('jianzhi');
  await player.tap('tuomaogao');
  await player.drag('meitong', 'meibi');
  await player.tap('mingmei');
  await player.drag('muyulu', 'qingxinji');
  await player.tap('xiangwei');
};

export const win: Level = async player => {
  await begin(player);
  await player.tap('xifashui');
  await goOn(player);
};

/** The grease is gone, and the hair. */
export const lose: Level = async player => {
  await begin(player);
  await player.tap('jiandao');
  await goOn(player);
  await player.revive();
  await player.tap('xifashui');
  await goOn(player);
};
