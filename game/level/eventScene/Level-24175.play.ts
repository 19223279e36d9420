import type { Play } from '../../../player/player.ts';
import type scene from './Level-24175.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.tap('question1');
  await player.drag('question1', 'answer2');
  for (const song of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const) await player.drag(`question${song}`, `answer${song}`);
};
