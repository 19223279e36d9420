import type { Play } from '../../../player/player.ts';
import type scene from './Level-29442.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('jinguBox', 'shifu'); // he only knows the spell for it
  await player.wait(0.6);
  await player.drag('jinguBox', 'houzi');
  await player.drag('jiashaBox', 'shifu');
  await player.drag('fozhuBox', 'shaseng');
  await player.drag('bangBox', 'houzi');
  await player.drag('paBox', 'bajie');
  await player.drag('xingliBox', 'shaseng');
  await player.tap('baoziBox');
  await player.tap('yanjingBox');
};
