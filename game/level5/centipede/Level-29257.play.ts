import type { Play } from '../../../player/player.ts';
import type scene from './Level-29257.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/** Aims at whatever piece of it is nearest to the bed. */
async function shoot(player: Player): Promise<void> {
  for (let shots = 0; !player.isOver && shots < 400; shots++) {
    const front = player
      .looksAt('bodies')
      .findLast(({ name, x, y }) => name.startsWith('segment') && Math.abs(x) < 330 && y < 250 && y > -400);
    if (front) await player.slide([front.x, front.y], [front.x, front.y]);
    else await player.wait(0.3);
  }
}

export const win: Level = async player => {
  await player.until(() => player.sees('touchNode'), 'nobody may shoot');
  await player.tap('btn5PowerBullet');
  await shoot(player);
};

/** Too slow: it only sways for a while. */
export const lose: Level = async player => {
  await player.until(() => player.sees('touchNode'), 'nobody may shoot');
  await player.revive();
  await shoot(player);
};
