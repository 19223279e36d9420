import type { Play } from '../../../player/player.ts';
import type scene from './Level-29803.scene.ts';

type Level = Play<typeof scene>;

const KEYS = ['pillow', 'lollipop', 'tissue', 'mouse', 'shit', 'phone', 'lipPrint', 'coin'] as const;
const open: Level = async player => {
  for (const [i, key] of KEYS.entries()) await player.drag(`${key}Box`, `before_${(i + 2) as 2}`);
  await player.drag('knifeBox', 'herNode');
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

/** He hears his own knife on the lock. */
export const loseByKnife: Level = async player => {
  await player.drag('knifeBox', 'before_3');
  await player.revive();
  await win(player);
};
