import type { Play } from '../../../player/player.ts';
import type scene from './Level-28046.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('move1', 'nv1');
  await player.drag('veil', 'nv2');
  await player.drag('move2', 'nv1');
  await player.tap('click3');
  await player.drag('move9', 'nv2');
  await player.drag('shoes', 'nv1');
  await player.doubleTap('doubleClick5');
  await player.tap('click6');
  await player.doubleTap('doubleClick10');
  await player.swipe('move7', 'right');
  await player.swipe('move8', 'down');
  await player.drag('moveNv1', 'areaNv1');
  await player.drag('moveNan1', 'areaNan1');
  await player.drag('moveNv2', [216, -330]); // a step beside her mark is not on it
  await player.drag('moveNv2', 'areaNv2'); // and the other groom changes places with her
};
