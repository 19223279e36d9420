import type { Play } from '../../../player/player.ts';
import type scene from './Level-24535.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('stool', 'underGrandpa');
  await player.drag('pillow', 'underVase');
  await player.drag('cake', 'underCandle');
  await player.drag('tank', 'underFish');
  await player.drag('dog', 'underSoup');
  await player.drag('board', 'underDad');
  await player.swipe('pane', 'up');
  await player.swipe('cat', 'right');
  await player.tap('remote');
};

export const lose: Level = async player => {
  await player.tap('remote');
  await player.revive();
  await win(player);
};
