import type { Play } from '../../../player/player.ts';
import type scene from './Level-29588.scene.ts';

type Level = Play<typeof scene>;

const comfort: Level = async player => {
  await player.tap('rightSwitchBox');
  await player.tap('soundBox');
  await player.swipe('garbage1Box', 'up');
  await player.drag('foodBox', 'mainNode');
  await player.drag('garbage2Box', 'tong');
  await player.drag('garbage3Box', 'mainNode');
  await player.doubleTap('trunkBox');
  await player.drag('clothBox', 'mainNode');
  await player.swipe('handbagBox', 'up');
  await player.drag('welletBox', 'mainNode');
  await player.swipe('armrestBoxBox', 'up');
  await player.drag('weaponBox', 'weaponNode');
  await player.drag('balloon1Box', 'mainNode');
  await player.drag('balloon2Box', 'nvNode'); // she still talks
  await player.wait(1);
  await player.drag('tapeBox', 'nvNode');
};

export const win: Level = async player => {
  await player.drag('coffeeBox', 'mainNode');
  await comfort(player);
  await player.swipe('skylightBox', 'down');
  await player.drag('balloon2Box', 'nvNode');
};

/** Her seat wakes up, and she does. */
export const lose: Level = async player => {
  await player.drag('coffeeBox', 'mainNode');
  await player.tap('leftSwitchBox');
  await player.revive();
  await comfort(player);
  await player.drag('balloon2Box', 'nvNode');
  await player.swipe('skylightBox', 'down');
};
