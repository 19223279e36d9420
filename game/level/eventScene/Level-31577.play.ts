import type { Play } from '../../../player/player.ts';
import type scene from './Level-31577.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let i = 0; i < 12; i++) {
    if (!player.sees(`right${i + 1}`)) await player.drag(`animal${i + 1}` as 'animal1', `place${i}`);
    await player.wait(0.6);
  }
};

/** The rat and the snake change places, again and again. */
export const lose: Level = async player => {
  for (const place of ['place2', 'place4', 'place2'] as const) {
    await player.drag('animal1', place);
    await player.wait(1);
  }
  await player.revive();
  await win(player);
};
