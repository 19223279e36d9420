import type { Play } from '../../../player/player.ts';
import type scene from './Level-29257.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/** Aims at whatever piece of it is nearest to the bed. */
async function shoot(player: Player): Promise<void> {
  for (let shots = 0; !player.isOver && shots < 200; shots++) {
    const front = player.looksAt('bodies').find(({ name, x }) => /^segment[1-9]/.test(name) && Math.abs(x) < 330);
    if (front) await player.slide([front.x, front.y], [front.x, front.y]);
    else await player.wait(0.5);
  }
}

export const win: Level = async player => {
  await player.wait(6);
  await player.tap('btn5PowerBullet');
  await shoot(player);
};

export const lose: Level = async player => {
  await player.wait(110);
  await player.revive();
  await shoot(player);
};
