import type { Play } from '../../../player/player.ts';
import type scene from './Level-28832.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('kafei', 'shu'); // not for Cinderella
  for (const thing of ['naozhong', 'shouji', 'beizi', 'zhuantou', 'shexiang', 'kafei', 'xijie'] as const)
    await player.drag(thing, 'shu');
};
