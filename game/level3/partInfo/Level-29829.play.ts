import type { Play } from '../../../player/player.ts';
import type scene from './Level-29829.scene.ts';

type Level = Play<typeof scene>;

const GIFTS = [
  'lollipopBox',
  'teaBox',
  'comicBox',
  'catBox',
  'kiteBox',
  'chickenBox',
  'gameBox',
  'balloonBox',
  'bearBox',
] as const;

export const win: Level = async player => {
  await player.drag('leafBox', [-250, -590]);
  await player.swipe('bushBox', 'up');
  await player.swipe('cartonBox', 'up');
  await player.drag('driverBox', 'crateBox');
  for (const gift of GIFTS) await player.drag(gift, 'mainSk');
};

/** On a bicycle she goes anywhere but home. */
export const lose: Level = async player => {
  await player.drag('bikeBox', 'mainSk');
  await player.revive();
  await win(player);
};
