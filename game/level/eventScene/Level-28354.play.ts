import type { Play } from '../../../player/player.ts';
import type scene from './Level-28354.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('bread', 'right');
  await player.drag('bread', 'left');
  await player.drag('melon', 'right');
  await player.drag('mop', 'left');
  await player.drag('guard', 'gap');
  await player.drag('bear', 'right');
  await player.drag('carpet', 'left');
  await player.drag('ladder', 'right');
  await player.drag('pizza', 'left');
  await player.drag('guard', 'gap');
};

export const lose: Level = async player => {
  await player.drag('tin', 'gap');
  await player.revive();
  await win(player);
};

/** Three tins fall, and the rest follows. */
export const slips: Level = async player => {
  for (let tries = 0; tries < 3; tries++) await player.drag('melon', 'right');
  await player.revive();
  await player.drag('melon', 'left');
  await player.drag('bread', 'right');
  await player.drag('mop', 'left');
  await player.drag('bear', 'right');
  await player.drag('carpet', 'left');
  await player.drag('ladder', 'right');
  await player.drag('pizza', 'left');
  await player.drag('guard', 'gap');
};
