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

/** `wrong` is the turn in which the false one is kept. */
const choose =
  (wrong?: number): Level =>
  async player => {
    for (const [i, side] of REAL.entries()) {
      if (i === 3) await player.swipe('brides', 'down');
      else if (i === 4) await player.doubleTap('brides');
      else if (i === 6) await player.drag('card7', 'middle');
      else if (i === 7) await player.drag('wool8', 'middle');
      else if (i === 8) await player.drag('phone9', 'middle');
      else await player.swipe('brides', 'up');
      if (i === wrong) await player.tap(side === 'leftBox' ? 'rightBox' : 'leftBox');
      else await player.tap(side);
    }
  };

export const win: Level = choose();

/** Nobody hears of it before the ninth. */
export const lose: Level = choose(2);
