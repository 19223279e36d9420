import type { Play } from '../../../player/player.ts';
import type scene from './Level-29571.scene.ts';
import { layAll } from './pieces.play.ts';

export const win: Play<typeof scene> = async player => {
  for (const box of ['lfDrawer', 'rgDrawer', 'pull'] as const) await player.swipe(`touchBox_${box}`, 'down');
  await player.drag('piece40', 'lfDrawer'); // she would find his savings there
  await player.drag('piece35', 'slot32'); // the right cupboard is enough
  await layAll(player, [35]);
};
