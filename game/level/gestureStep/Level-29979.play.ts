import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-29979.scene.ts';

type Level = Play<typeof scene>;

const wire: Level = player => doing(player, 'click2', 'DSlide2', ['move2', 'xianqu']);
const rest: Level = player =>
  doing(player, 'RSlide3', ['move3', 'bing'], ['move4', 'chuang'], 'LSlide4', ['move1', 'men'], ['move11', 'men']);

export const win: Level = async player => {
  await doing(player, 'LSlide4', ['move4', 'chuang'], ['move11', 'men'], ['move1', 'men']); // all blown away
  await wire(player);
  await rest(player);
};

/** He touches the wire while it sparks, and was told not to. */
export const lose: Level = async player => {
  await player.swipe('DSlide2', 'down');
  await player.revive();
  await wire(player);
  await rest(player);
};
