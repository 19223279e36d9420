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

export const win = draw('4511', '2143', '3354', '5232', '1425');

/** The locks of the third one turn up, and should be rings. */
export const lose = draw('4511', '2143', '3344', '5232', '1425');
