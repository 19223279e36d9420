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
  await player.swipe('bushBox', 'left');
  await player.tap('cartonBox');
  await player.drag('scissorsBox', 'presentBox');
  for (const gift of GIFTS) await player.drag(gift, 'mainNode');
};

/** On a bicycle she goes anywhere but home. */
export const lose: Level = async player => {
  await player.drag('bikeBox', 'mainNode');
  await player.revive();
  await win(player);
};
