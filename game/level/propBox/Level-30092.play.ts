/*
 * Three endings built on one script of ten visits. Opening the wardrobe beforehand makes those
 * visits a win; without it the same ten lose, and the apple loses at once.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30092.scene.ts';

type Level = Play<typeof scene>;

const tenTimes: Level = async player => {
  // The squatter turns the mask down, so it remains for the woman in the loop.
  await player.drag('mianju', 'badSk');
  for (const thing of ['mianju', 'dayi', 'tuoba', 'guochan'] as const) await player.drag(thing, 'mainRole');
  await player.tap('old_1');
  await player.doubleTap('old_5');
  await player.hold('old_6');
  // Once the television is uncovered nothing else is allowed until it has been tapped, so the tap
  // on old_7 has to follow directly.
  await player.swipe('bu', 'up');
  await player.tap('old_7');
  // The bottle returns to his hand after the window, which is why it can break the vase next.
  await player.drag('jiu', 'area_9');
  await player.drag('jiu', 'area_11');
};
export const win: Level = async player => {
  // Finds the husband. It is not one of the ten visits, so it can come first without using one up.
  await player.hold('old_10');
  await tenTimes(player);
};

export const lose: Level = player => player.drag('pingguo', 'mainRole');
export const loseWithoutHim = tenTimes;
