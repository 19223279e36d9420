import type { Play } from '../../../player/player.ts';
import { handOut } from './hand-out.play.ts';
import type scene from './Level-28775.scene.ts';

export const win: Play<typeof scene> = player =>
  handOut(player, 11, {
    8: async () => {
      await player.drag('item8Box', 'area8');
      await player.drag('birdBox', 'area2');
    },
  });
