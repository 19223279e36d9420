import type { Play } from '../../../player/player.ts';
import { handOut } from './handOut.ts';
import type scene from './Level-28537.scene.ts';

type Level = Play<typeof scene>;

const SIDES = '12121212121';
const ready = { 11: player => player.hold('item11Box') } satisfies Record<number, Level>;

export const win: Level = player => handOut(player, SIDES, { ready });

/** The thief gets the nut, too. */
export const lose: Level = async player => {
  await handOut(player, SIDES, { ready, swapped: [11] });
};
/** Whole, it is no champion's nut. */
export const loseWhole: Level = player => handOut(player, SIDES);
