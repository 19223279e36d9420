import type { Play } from '../../../player/player.ts';
import { running } from './fallingProps.play.ts';
import type scene from './Level-28215.scene.ts';

type Level = Play<typeof scene>;

const RIGHT = ['left', 'right', 'left', 'middle', 'right'] as const;
const run = running();

export const win: Level = player => run(player, RIGHT);

/** It never moves, and stays a cub. */
export const lose: Level = player => run(player, [], 'nothing');

/** A hundred at once is too much of a good thing. */
export const loseHeavy: Level = player => run(player, [...RIGHT.slice(0, -1), 'left']);
