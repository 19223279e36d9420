import type { Play } from '../../../player/player.ts';
import type scene from './Level-26320.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('waitao', 'nan');
  await player.drag('weiqun', 's2_baba');
  for (const thing of ['naiping', 'maojin', 'xiaofu'] as const) await player.drag(thing, 'erzi');
  await player.drag('qian1', 's2_mama');
  await player.drag('miantiao', 'erzi');
  await player.swipe('s2_l2_hand_box', 'right'); // she isn't ready
  await player.drag('qian2', 'dian');
  await player.swipe('s2_l2_hand_box', 'right');
};

export const lose: Level = player => player.wait(160);
