import type { Play } from '../../../player/player.ts';
import type scene from './Level-28278.scene.ts';

type Level = Play<typeof scene>;

/** From the highest storey down. */
const GAPS = [5, 6, 7, 14, 16, 3, 4, 11, 12, 8, 9, 10, 13, 15, 1, 17, 18, 2, 19, 20] as const;

const put =
  (id: (typeof GAPS)[number], into: (typeof GAPS)[number] = id): Level =>
  async player => {
    const { y } = player.looksAt('places').find(({ name }) => name === `place${into}`)!;
    if (y < -380 || y > 240) await player.slide([0, -50], [0, Math.max(-420, Math.min(320, -100 - y))]);
    await player.drag(`item${id}`, `place${into}`);
  };

export const win: Level = async player => {
  await player.wait(1.5);
  for (const id of GAPS) {
    await put(id)(player);
    await player.wait(0.5);
  }
};

/** A line that three share is said with the last of them; the fifth word in a wrong gap loses. */
export const lose: Level = async player => {
  await player.wait(1.5);
  for (const id of [5, 6, 7] as const) await put(id)(player);
  for (const [id, into] of [
    [13, 12],
    [12, 13],
    [18, 14],
    [11, 15],
    [19, 15],
  ] as const) {
    await put(id, into)(player);
    await player.wait(2.5);
  }
};
