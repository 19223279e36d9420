import type { Play } from '../../../player/player.ts';
import type scene from './Level-31004.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.doubleTap('lidBox'); // too early
  await player.tap('lockLeft');
  await player.tap('lockRight');
  await player.swipe('bannerBox', 'down');
  await player.doubleTap('lidBox');
  await player.swipe('ladderBox', 'down');
  await player.hold('tap');
  await player.swipe('body', 'down');
  for (let i = 0; i < 5; i++) await player.tap('body');
};
