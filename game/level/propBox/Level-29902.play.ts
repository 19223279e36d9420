/*
 * Plays the level by gestures: one full run serves as the win, and again after each of the two
 * traps, to prove that a revived game can still be won.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29902.scene.ts';

type Level = Play<typeof scene>;

const scare: Level = async player => {
  await player.drag('mantou', 'area_role');
  await player.swipe('zuo', 'down');
  await player.drag('dasuan', 'area_role'); // she wants only tea now
  await player.drag('cha', 'area_role');
  await player.doubleTap('shubao');
  await player.doubleTap('guizi');
  await player.swipe('saoba', 'down');
  for (const thing of ['dasuan', 'boshi', 'jiutan', 'saozhou', 'gongpin', 'zhuan'] as const)
    await player.drag(thing, 'area_role');
  await player.swipe('old_3', 'down');
  await player.tap('old_7');
};

export const win: Level = scare;
export const loseByTea: Level = async player => {
  // The girl is still standing, so this is trap 12 and not step 10.
  await player.drag('cha', 'area_role');
  await player.revive();
  await scare(player);
};
export const loseByFood: Level = async player => {
  await player.drag('fan', 'area_role');
  await player.revive();
  await scare(player);
};
