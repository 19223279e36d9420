import type { Play } from '../../../player/player.ts';
import type scene from './Level-27826.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const tool of ['alcohol', 'cotton', 'screwdriver', 'blower', 'crowbar', 'tweezers', 'pump'] as const)
    await player.drag(tool, 'phone');
  for (const tool of ['brush', 'solder', 'battery', 'glue'] as const) await player.drag(tool, 'phone');
  await player.drag('card', 'tray');
  await player.drag('ready', 'phone');
};

export const lose: Level = async player => {
  await player.drag('tray', 'phone');
};
