import type { Play } from '../../../player/player.ts';
import type scene from './Level-29905.scene.ts';

type Level = Play<typeof scene>;

const give =
  (from: number): Level =>
  async player => {
    for (let id = from; id <= 15; id++) {
      await player.drag(`item${id}` as 'item1', `place${id}` as 'place1');
      await player.wait(0.4);
    }
  };

/** The arrow shows the whole list. The nurse flies back from the boss, the emperor stands on a doctor until he is moved, and the pupil's own head sends the boss home. */
export const win: Level = async player => {
  const height = () => player.looksAt('desListScrollView')[0]!.y;
  const first = height();
  await player.tap('more');
  await player.until(() => height() > first + 100, 'the arrow does not turn the list');
  await player.wait(0.5);
  await player.tap('more');
  await player.until(() => Math.abs(height() - first) < 1, 'the arrow does not turn it back');
  await player.drag('item15', 'place13');
  await player.wait(1);
  await player.drag('item1', 'place7');
  await player.wait(1);
  await player.drag('loose1', 'place1');
  await player.wait(1);
  await player.drag('item13', 'place8');
  await player.wait(1);
  await give(2)(player);
};

/** A wrong head on one of the first six, even if it doesn't stay there. */
export const lose: Level = async player => {
  await player.drag('item9', 'place1');
  await player.wait(1);
  await player.drag('loose9', 'place9');
  await player.wait(1);
  for (const id of [1, 2, 3, 4, 5, 6, 7, 8, 10, 11, 12, 13, 14, 15] as const) {
    await player.drag(`item${id}`, `place${id}`);
    await player.wait(0.4);
  }
};
