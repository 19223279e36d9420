/*
 * Plays the level twice: once with a single vain move on the way to the win, once through its
 * three traps with a revive after each. Both runs end in the same sequence, breathe.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28066.scene.ts';

type Level = Play<typeof scene>;

/**
 * The caller must have opened yougui, since the extinguisher used last lies behind it. The axe,
 * the bag and the hammer come first because they uncover things that the loop drags.
 */
const breathe: Level = async player => {
  await player.doubleTap('zuogui');
  await player.drag('futou_s', 'zhuzi_box');
  await player.doubleTap('baobao');
  await player.drag('chuizi_s', 'shoudiantong');
  const things = ['xiguan', 'zhuzi', 'lajidai', 'yangqiping', 'pengzai', 'yimajing', 'qishui', 'dianchi'] as const;
  for (const thing of things) await player.drag(thing, 'nv_box');
  await player.drag('miehuoqi', 'nan_box');
};

export const win: Level = async player => {
  await player.drag('chuizi_s', 'zhuzi_box'); // that takes an axe
  await player.doubleTap('yougui');
  await breathe(player);
};

/** Things that lift her or light up give her away. */
export const lose: Level = async player => {
  // Opened before the traps, as the first of them needs the extinguisher too.
  await player.doubleTap('yougui');
  for (const thing of ['miehuoqi', 'qiqiu'] as const) {
    await player.drag(thing, 'nv_box');
    await player.revive();
  }
  await player.swipe('old_12', 'down');
  await player.revive();
  await breathe(player);
};
