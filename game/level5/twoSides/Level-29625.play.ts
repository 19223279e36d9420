import type { Play } from '../../../player/player.ts';
import { handOut } from './handOut.ts';
import type scene from './Level-29625.scene.ts';

type Level = Play<typeof scene>;

const SIDES = '1122122212112';
const ready = { 12: player => player.drag('braceletBox', 'man2Node') } satisfies Record<number, Level>;

export const win: Level = player => handOut(player, SIDES, { ready });

/** He doesn't know her without the bracelet. */
export const lose: Level = player => handOut(player, SIDES);
/** He proposes to the wrong one. */
export const loseProposal: Level = player => handOut(player, SIDES, { swapped: [13] });
