import type { Play } from '../../../player/player.ts';
import type scene from './Level-30010.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/** Stands below whatever of these kinds comes next, and steps aside for the rest. */
async function eats(player: Player, ...kinds: readonly string[]) {
  let lane = 0;
  while (!player.isOver) {
    const near = player.looksAt('falls').filter(({ y }) => y > -330 && y < 60);
    const next = near.sort((a, b) => a.y - b.y)[0];
    const wanted = !next ? lane : kinds.includes(next.name) ? next.x : next.x === lane ? (lane === 0 ? 235 : 0) : lane;
    if (wanted === lane) await player.wait(0.1);
    else await player.drag('eater', [wanted, -400]);
    lane = wanted;
  }
}

export const win: Level = player => eats(player, 'dishes');

/** Five bread cars, or one bomb. */
export const lose: Level = player => eats(player, 'others');
export const loseAtOnce: Level = player => eats(player, 'bangs');
