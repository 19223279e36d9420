import type { Play } from '../../../player/player.ts';
import type scene from './Level-31190.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let id = 1; id <= 14; id++) await player.drag(`item${id}` as 'item1', 'area_role');
};

/** She begins with the last step, again and again. */
export const lose: Level = async player => {
  for (let i = 0; i < 8; i++) {
    await player.drag('item14', 'area_role');
    await player.wait(1.5);
  }
  await player.revive();
  await win(player);
};
