import type { Play } from '../../../player/player.ts';
import type scene from './Level-24493.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('bingtang', 'p1');
  await player.drag('kouhong', 'p1');
  await player.drag('paomian', 'guizi');
  await player.drag('p1_veil_move', 'head');
  await player.swipe('juanfa_box', 'up');
  await player.swipe('mianmo_box', 'down');
  await player.drag('p3_dress', 'p1');
  await player.swipe('lalian_box', 'up');
  for (const thing of ['xianglian', 'gaogenxie', 'diamond_move', 'kouhong', 'penghua', 'erhuan'] as const)
    await player.drag(thing, 'p1');
  await player.drag('hongqunzi', 'p3');
  await player.swipe('baba_box', 'up');
  await player.hold('p2_cloth_box');
};
