import type { Play } from '../../../player/player.ts';
import type scene from './Level-29803.scene.ts';

type Level = Play<typeof scene>;

const KEYS = ['scarf', 'pillow', 'lollipop', 'mirror', 'tissue', 'mouse', 'photo', 'coin'] as const;
const open: Level = async player => {
  for (const [i, key] of KEYS.entries()) await player.drag(`${key}Box`, `before_${(i + 2) as 2}`);
};

export const win: Level = async player => {
  await player.drag('featherBox', 'before_4'); // this one isn't ticklish
  await player.wait(0.8);
  await player.drag('featherBox', 'before_1');
  await open(player);
};

/** The whole house wakes up. */
export const lose: Level = async player => {
  await player.drag('featherBox', 'before_1');
  await player.drag('hammerBox', 'before_2');
  await player.revive();
  await open(player);
};
