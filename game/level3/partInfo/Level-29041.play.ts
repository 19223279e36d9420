import type { Play } from '../../../player/player.ts';
import type scene from './Level-29041.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (let piece = 1; piece <= 6; piece++) await player.drag(`pian${piece}`, `kong${piece}`);
  await player.wait(2);
  await player.drag('jiba', 'lanzi'); // not that
  const long = ['liangyi', 'bianzi', 'yaodai', 'dacong', 'she', 'miantiao', 'weijin', 'niusheng'] as const;
  for (const thing of long) await player.drag(thing, 'lanzi');
};
