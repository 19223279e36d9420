/*
 * Wins the level with one harmless mistake on the way, and loses it with a single drag. Both use
 * the same list: on the computer it helps, on the visitor it ends the game.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29770.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  // A wrong drop on purpose: he only answers that he won't sing. The microphone can still be used
  // for the doctor below.
  await player.drag('huatong', 'mainRole');
  for (const thing of ['shouji', 'mao'] as const) await player.drag(thing, 'mainRole');
  await player.tap('old_3');
  await player.drag('huatong', 'yisheng');
  await player.doubleTap('old_5');
  await player.swipe('old_6', 'down');
  // The hair dryer lies behind this drawer, so the drawer has to open before the next drag.
  await player.swipe('chouti', 'down');
  await player.drag('chuifeng', 'yisheng');
  await player.drag('dianzha', 'area_8');
  await player.drag('zhanglang', 'mainRole');
  await player.drag('mingdan', 'diannao');
  await player.drag('hongbao', 'mainRole');
};

export const lose: Level = player => player.drag('mingdan', 'mainRole');
