import type { Play } from '../../../player/player.ts';
import type scene from './Level-30281.scene.ts';

type Level = Play<typeof scene>;

/** The labels that don't stand there from the start. */
const LABELS = [3, 4, 5, 6, 7, 8, 9, 10, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22] as const;

export const win: Level = async player => {
  for (const id of LABELS) await player.drag(`item${id}`, `place${id}`);
};

/** Three labels in wrong boxes; what was right before stays there. */
export const lose: Level = async player => {
  await player.drag('item3', 'place3');
  await player.drag('item5', [0, -560]); // back into the list: costs nothing
  for (const wrong of ['place8', 'place15', 'place22'] as const) {
    await player.drag('item5', wrong);
    await player.wait(1);
  }
  await player.revive();
  for (const id of LABELS.slice(1)) await player.drag(`item${id}`, `place${id}`);
};

/** Starting and then dreaming is too late. */
export const loseTime: Level = async player => {
  await player.wait(20);
  await player.drag('item3', 'place3');
  await player.wait(115);
  if (player.isOver) throw new Error('the time ran before the first label');
  await player.wait(10);
  await player.revive();
  for (const id of LABELS.slice(1)) await player.drag(`item${id}`, `place${id}`);
};
