import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-25744.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('move9', 'baba');
  await doing(player, ['move1', 'baba'], ['move2', 'baba'], ['move3', 'baba'], 'DSlide4', ['move4', 'baba']);
  await doing(
    player,
    ['move105', 'bin'],
    ['move55', 'bin'],
    ['move7', 'window'],
    ['move6', 'baba'],
    ['move8', 'window'],
  );
  await doing(player, ['move9', 'child'], 'click9', 'click999', 'click99', ['move10', 'baba']);
};

/** He has fur enough, and gets more of it. */
export const lose: Level = async player => {
  await player.drag('move11', 'baba');
  await win(player);
};
export const loseTrousers: Level = async player => {
  await doing(player, ['move13', 'baba']);
  await win(player);
};
