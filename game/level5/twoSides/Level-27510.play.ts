import type { Play } from '../../../player/player.ts';
import { handOut } from './handOut.ts';
import type scene from './Level-27510.scene.ts';

type Level = Play<typeof scene>;

const SIDES = '121212121212';
const ready = {
  8: player => player.doubleTap('item8Box'),
  12: player => player.hold('item12Box'),
} satisfies Record<number, Level>;

export const win: Level = player => handOut(player, SIDES, { ready });

/** The last thing is for the right father, and goes to the left one. */
export const lose: Level = async player => {
  await handOut(player, SIDES, { ready, swapped: [11, 12] });
};
