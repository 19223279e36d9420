import type { Play } from '../../../player/player.ts';
import { running, type Stand } from './fallingProps.play.ts';
import type scene from './Level-28060.scene.ts';

type Level = Play<typeof scene>;

const RIGHT: readonly Stand[] = ['right', 'middle', 'left', 'right', 'left', 'left', 'right', 'left'];
const run = running({ sideways: true });

export const win: Level = player => run(player, RIGHT);

/** The last sign looks like more, and is just too little. */
export const lose: Level = player => run(player, [...RIGHT.slice(0, -1), 'right']);

/** In the middle he takes the smaller half, and hears at once that no hour will come of it. */
export const loseHalfway: Level = player =>
  run(
    player,
    RIGHT.map((stand, i) => (i === 4 ? 'right' : stand)),
  );
