import type { Play } from '../../../player/player.ts';
import { dial } from './dial.ts';
import type scene from './Level-29283.scene.ts';

type Level = Play<typeof scene>;

const draw =
  (...answers: string[]): Level =>
  async player => {
    for (const answer of answers) {
      await dial(player, answer);
      await player.tap('okBtn');
    }
  };

export const win = draw('4241', '2333', '3422');

/** The last moustache is missing. */
export const lose = draw('4241', '2333', '3412');
