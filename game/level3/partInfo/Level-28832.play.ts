import type { Play } from '../../../player/player.ts';
import type scene from './Level-28832.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('kafei', 'shu'); // not for Cinderella: one heart
  for (const thing of ['naozhong', 'shouji', 'beizi', 'zhuantou', 'shexiang', 'kafei', 'xijie'] as const)
    await player.drag(thing, 'shu');
  await player.hold('mojing');
};

/** Cinderella has no use for three things. */
export const lose: Play<typeof scene> = async player => {
  for (const thing of ['kafei', 'beizi', 'xijie'] as const) await player.drag(thing, 'shu');
  await player.revive();
  await win(player);
};
