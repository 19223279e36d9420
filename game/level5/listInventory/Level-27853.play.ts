import type { Play } from '../../../player/player.ts';
import type scene from './Level-27853.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const tool of ['scissors', 'sponge', 'shower', 'tweezers', 'foam', 'shaver', 'balm', 'strip'] as const)
    await player.drag(tool, 'wild');
  for (const tool of ['mask', 'powder', 'glasses', 'comb', 'suit'] as const) await player.drag(tool, 'wild');
};

/** Eyebrows are plucked before anybody can see them. */
export const lose: Level = async player => {
  await player.drag('tweezers', 'wild');
};
