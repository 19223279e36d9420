/*
 * Plays the level through twice. `win` makes one fruitless move and then the ten distractions in
 * the order of their step ids; `lose` brings the cloak first, so after the revive the whole of
 * `win` is still to be done.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29239.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  // The poultry leg only earns a refusal here, and it has to survive that, because step 7 carries
  // it again.
  await player.drag('foodBox', 'nvSk');
  await player.swipe('lineBox', 'down');
  await player.hold('airConditionerNode');
  await player.drag('plateBox', 'mainNode');
  await player.tap('switchBox');
  await player.hold('human2Node');
  await player.doubleTap('clockBox');
  await player.drag('foodBox', 'mainNode');
  await player.doubleTap('doorBox');
  await player.drag('bookBox', 'mainNode');
  await player.hold('phonographNode');
};

/** A warm and sleepy girl holds her cup tight. */
export const lose: Level = async player => {
  await player.drag('clothBox', 'mainNode');
  await player.revive();
  await win(player);
};
