import type { Play } from '../../../player/player.ts';
import type scene from './Level-27508.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('curtain', 'left');
  await player.drag('clothes', 'hostArea');
  await player.hold('photo', 1.6);
};

export const lose: Level = async player => {
  await player.tap('giveUp');
  await player.tap('sure');
};
