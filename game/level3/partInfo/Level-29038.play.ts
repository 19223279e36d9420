import type { Play } from '../../../player/player.ts';
import type scene from './Level-29038.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('ren12', 'wei4'); // the cat, in somebody else's place
  await player.drag('ren4', 'wei4'); // no room there, or just enough
  if (player.sees('shui4')) await player.drag('shui4', [0, -400]);
  await player.drag('shui12', [0, -400]); // back to the shelf
  await player.drag('ren12', 'wei10');
  await player.drag('shui12', 'wei12');
  for (let id = 1; id <= 11; id++) {
    await player.wait(1); // the shelf closes up
    await player.drag(`ren${id}`, `wei${id}`);
  }
};
