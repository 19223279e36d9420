import type { Play } from '../../../player/player.ts';
import type scene from './Level-29948.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('item5', 'place5'); // refused, as he is hungry
  await player.wait(1);
  await player.swipe('action', 'up');
  await player.drag('bao1', 'place5');
  for (const id of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const) {
    await player.drag(`item${id}`, `place${id}`);
    await player.wait(0.3);
  }
};

/** Three hearts for three wrong seats; then everybody is seated after all. */
export const lose: Level = async player => {
  for (const wrong of ['place2', 'place3', 'place4'] as const) {
    await player.drag('item1', wrong);
    await player.wait(1);
  }
  await player.revive();
  await win(player);
};
