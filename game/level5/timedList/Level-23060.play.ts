import type { Play } from '../../../player/player.ts';
import type scene from './Level-23060.scene.ts';

type Level = Play<typeof scene>;

/** From the highest floor down. */
const HOMES = [21, 23, 24, 17, 18, 19, 13, 14, 15, 16, 9, 10, 12, 8, 3, 4] as const;

export const win: Level = async player => {
  await player.wait(1.5);
  for (const id of HOMES) {
    const { y } = player.looksAt('places').find(({ name }) => name === `place${id}`)!;
    if (Math.abs(y) > 300) await player.slide([0, 0], [0, Math.max(-380, Math.min(380, -y))]);
    await player.drag(`item${id}`, `place${id}`);
    await player.wait(0.5);
  }
};
