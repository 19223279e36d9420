/*
 * Plays a level of drags, swipes and taps in one fixed order, where jingzi is first dragged out of
 * turn and again later in its place.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29278.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('jingzi', 'area_role'); // somebody else's
  for (const thing of ['yanzhao', 'jingzi', 'jiangzhuang', 'huaban'] as const) await player.drag(thing, 'area_role');
  await player.doubleTap('old_5');
  await player.swipe('chouti', 'down');
  await player.drag('pingban', 'area_role');
  await player.swipe('old_7', 'left');
  await player.swipe('weiqun', 'up');
  await player.tap('old_8');
};

/**
 * The first drag loses; after the revive the whole winning run is still played.
 */
export const lose: Level = async player => {
  await player.drag('qiaokeli', 'area_gou');
  await player.revive();
  await win(player);
};
