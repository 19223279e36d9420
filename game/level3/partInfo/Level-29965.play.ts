import type { Play } from '../../../player/player.ts';
import type scene from './Level-29965.scene.ts';

export const win: Play<typeof scene> = async player => {
  const things = ['shui', 'jiandao', 'fengshan', 'qianbi', 'jiaodai', 'yinzhang', 'huixing', 'moshui'] as const;
  for (const thing of things) await player.drag(thing, 'xinniang');
  await player.swipe('xinniang', 'left');
};

/** Nobody turns a bride round whom he has just met. */
export const lose: Play<typeof scene> = async player => {
  await player.drag('shui', 'xinniang');
  await player.swipe('xinniang', 'left');
};
