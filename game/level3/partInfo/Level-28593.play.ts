import type { Play } from '../../../player/player.ts';
import { handOut } from './hand-out.play.ts';
import type scene from './Level-28593.scene.ts';

/** The prince is taken to the emperor's place first, and wants his horse. */
export const win: Play<typeof scene> = async player => {
  await player.drag('item1Box', 'area10');
  await handOut(player, 10, {
    1: () => player.drag('toyBox', 'area1'),
    2: () => player.tap('raw2Box'),
    5: () => player.doubleTap('raw5Box'),
    6: async () => {
      await player.drag('flagonBox', 'emptyCup');
      await player.drag('cupBox', 'area6');
    },
    10: () => player.tap('raw10Box'),
  });
};
