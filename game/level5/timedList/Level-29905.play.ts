import type { Play } from '../../../player/player.ts';
import type scene from './Level-29905.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('item1', 'place9'); // nobody knows him
  await player.wait(1);
  for (let id = 1; id <= 15; id++) {
    await player.drag(`item${id}` as 'item1', `place${id}` as 'place1');
    await player.wait(0.4);
  }
};

/** A wrong head on one of the famous six. */
export const lose: Level = async player => {
  await player.drag('item9', 'place1');
  await player.wait(1);
  await win(player);
};
