/*
 * Plays one win and two losses out of shared parts, where goOn covers the third step to the last.
 * Both losses play on to the end after the mistake, and then replay from the step that went wrong.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27988.scene.ts';

type Level = Play<typeof scene>;

const begin: Level = async player => {
  await player.tap('jiafa');
};
const finish: Level = async player => {
  // The two cards must be joined first, for lianzhuang is made out of them; the same holds for
  // qingxi below.
  await player.drag('shoulian', 'huazhuang');
  await player.tap('lianzhuang');
  await player.drag('muyulu', 'qingxinji');
  await player.tap('qingxi');
};
const goOn: Level = async player => {
  await player.tap('shendun');
  await player.tap('tuomaogao');
  await finish(player);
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

/** There is only one tape, and a revive brings no other. */
export const loseByTape: Level = async player => {
  await begin(player);
  // The tape from the bench goes onto the tweezers, and that is still a wrong answer.
  for (const card of ['jianzhi', 'shendun', 'tuomao', 'niezi'] as const) await player.tap(card);
  await finish(player);
  await player.revive();
  await player.wait(1);
  // The tape is used up by now, so the run fails if it comes back into view.
  await player.until(() => !player.sees('tuomao'), 'another tape lies there');
  await player.tap('tuomaogao');
  await finish(player);
};
