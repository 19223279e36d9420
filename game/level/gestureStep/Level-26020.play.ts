import type { Play } from '../../../player/player.ts';
import type scene from './Level-26020.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('hoop1', 'LSlide11');
  await player.swipe('LSlide12', 'left');
  await player.drag('hoop1', 'spider');
  await player.drag('hoop2', 'area2');
  await player.drag('hoop3', 'dog');
  await player.drag('hoop4', 'mama');
  await player.drag('hoop5', 'shen');
  await player.tap('click6');
  await player.drag('hoop6', 'area6');
  await player.swipe('USlide7', 'up');
  await player.drag('hoop7', 'area7');
  await player.swipe('DSlide8', 'down');
  await player.drag('hoop8', 'nver');
  await player.tap('click9');
  await player.drag('hoop9', 'penguin');
  await player.drag('hoop10', 'fish');
  await player.swipe('LSlide11', 'left');
  await player.drag('hoop11', 'wang');
  await player.swipe('LSlide12', 'left');
  await player.drag('hoop12', 'area12');
};
