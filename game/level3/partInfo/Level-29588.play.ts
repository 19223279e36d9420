import type { Play } from '../../../player/player.ts';
import type scene from './Level-29588.scene.ts';

type Level = Play<typeof scene>;

const comfort: Level = async player => {
  await player.tap('rightSwitchBox');
  await player.tap('soundBox');
  await player.swipe('garbage1Box', 'up');
  await player.drag('foodBox', 'mainNode');
  await player.drag('paperBox', 'mainNode');
  await player.tap('trunkBox');
  await player.drag('teddyBox', 'mainNode');
  await player.swipe('handbagBox', 'up');
  await player.drag('welletBox', 'mainNode');
  await player.drag('lollipopBox', 'nvNode');
  await player.drag('glassesBox', 'mainNode');
  await player.swipe('skylightBox', 'left');
  await player.drag('balloon2Box', 'nvNode');
};

export const win: Level = async player => {
  await player.drag('balloon2Box', 'nvNode'); // not yet
  await player.wait(1);
  await player.drag('coffeeBox', 'mainNode');
  await comfort(player);
};

/** She gets hold of the horn. */
export const lose: Level = async player => {
  await player.drag('coffeeBox', 'mainNode');
  await player.tap('leftSwitchBox');
  await player.revive();
  await comfort(player);
};
