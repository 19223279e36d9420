import type { Play } from '../../../player/player.ts';
import { dial } from './dial.ts';
import type scene from './Level-26205.scene.ts';

type Level = Play<typeof scene>;

const serve =
  (...answers: string[]): Level =>
  async player => {
    for (const [i, answer] of answers.entries()) {
      await dial(player, answer, answers[i - 1]); // the figure stays as the last one has left it
      await player.tap('okBtn');
    }
  };
const dream: Level = async player => {
  await dial(player, '3123', '1434');
  await player.drag('tuomeng', 'visitor4');
};

export const win: Level = async player => {
  await serve('2341', '4212', '1434')(player);
  await dream(player);
};

/** A wolf without ears. */
export const lose: Level = async player => {
  await serve('2341', '4312', '1434')(player);
  await dream(player);
};

/** The last one is sent off without his pass. */
export const losePass: Level = serve('2341', '4212', '1434', '3123');
