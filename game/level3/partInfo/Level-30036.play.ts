/*
 * Plays the level both ways: `win` takes the eight helpful steps and wipes the photo on the way,
 * while `lose` falls for the phone and the water, reviving after each, and then still wins.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30036.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  // A move in vain: on the girl the swatter just earns the line `swat`, and it has to be still at
  // hand for the mosquito later.
  await player.drag('swatterBox', 'mainNode');
  for (const thing of ['milkBox', 'bookBox', 'massageDeviceBox'] as const) await player.drag(thing, 'mainNode');
  await player.drag('lighterBox', 'aromaNode');
  await player.drag('swatterBox', 'mosquitoNode');
  // Goes before the next drag, since the second towel is hidden until the first has reached the
  // basin.
  await player.drag('towel1Box', 'washbasin1');
  await player.drag('towel2Box', 'picture1');
  await player.hold('lampBox');
  // Uncovers the burglar and with him the eye mask, which can't be dragged before.
  await player.swipe('clothBox', 'up');
  await player.drag('blinderBox', 'mainNode');
};

export const lose: Level = async player => {
  await player.tap('phoneBox');
  await player.revive();
  await player.drag('waterBox', 'mainNode');
  await player.revive();
  await win(player);
};
