/*
 * Two scripted runs: the win lifts a cover without confirming, then changes the host and holds the
 * photo, while the loss confirms btn0.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27508.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('btn1'); // not yet confirmed
  await player.swipe('curtain', 'left');
  await player.drag('clothes', 'hostArea');
  await player.tap('photoButton');
  await player.hold('middle', 1.6);
};

export const lose: Level = async player => {
  await player.tap('btn0');
  await player.tap('choose');
};
