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

const TESTS: { readonly [round: number]: Level } = {
  3: async player => {
    await player.swipe('leftSeat', 'down');
    await player.swipe('rightSeat', 'down');
  },
  4: async player => {
    await player.doubleTap('leftSeat');
    await player.doubleTap('rightSeat');
  },
  6: async player => {
    await player.swipe('curtain', 'down');
    await player.drag('card7', 'leftSeat');
  },
  7: player => player.drag('wool8', 'rightSeat'),
  8: player => player.drag('phone9', 'groomSk'),
};
const unveil: Level = async player => {
  await player.swipe('leftSeat', 'up');
  await player.swipe('rightSeat', 'up');
};

/** `wrong` is the turn in which the false one is kept. */
const choose =
  (wrong?: number): Level =>
  async player => {
    for (const [i, side] of REAL.entries()) {
      await (TESTS[i] ?? unveil)(player);
      if (i === wrong) await player.tap(side === 'leftBox' ? 'rightBox' : 'leftBox');
      else await player.tap(side);
    }
  };

export const win: Level = choose();

/** Nobody has to test them. */
export const winByLuck: Level = async player => {
  for (const side of REAL) await player.tap(side);
};

/** Nobody hears of it before the ninth. */
export const lose: Level = choose(2);
