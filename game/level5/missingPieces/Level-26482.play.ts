import type { Play } from '../../../player/player.ts';
import type scene from './Level-26482.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (let piece = 1; piece <= 11; piece++)
    await player.drag(`piece${piece}` as 'imgNode', `hole${piece}` as 'imgNode');
  await player.tap('cat' as 'imgNode');
  await player.wait(1);
  await player.drag('piece12' as 'imgNode', 'hole12' as 'imgNode');
};
