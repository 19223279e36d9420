import type { Play } from '../../../player/player.ts';
import type scene from './Level-27858.scene.ts';

type Level = Play<typeof scene>;
/** On which side the real one stands. */
const REAL = [
  'leftBox',
  'leftBox',
  'rightBox',
  'leftBox',
  'rightBox',
  'rightBox',
  'rightBox',
  'leftBox',
  'rightBox',
] as const;

const choose =
  (from: number): Level =>
  async player => {
    for (const [i, side] of REAL.entries()) {
      if (i < from) continue;
      if (i === 3) await player.swipe('brides', 'down');
      else if (i === 4) await player.doubleTap('brides');
      else if (i === 6) await player.drag('card7', 'middle');
      else if (i === 7) await player.drag('wool8', 'middle');
      else if (i === 8) await player.drag('phone9', 'middle');
      else await player.swipe('brides', 'up');
      await player.tap(side);
    }
  };

export const win: Level = choose(0);

export const lose: Level = async player => {
  await player.swipe('brides', 'up');
  for (let i = 0; i < 3; i++) await player.tap('rightBox');
  await player.revive();
  await player.tap('leftBox');
  await choose(1)(player);
};
