/*
 * Clears away what keeps the couples apart, then seats them pair by pair; to lose, it lets the 120
 * seconds pass.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27299.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('nan7');
  await player.swipe('nan1_koudai_box', 'up');
  await player.drag('siyecao_box', 'nan1');
  // Longer than the 1.5 seconds the box asks for.
  await player.hold('nan2_box', 1.8);
  await player.swipe('nv2_head_box', 'up');
  await player.swipe('nv4_xiuzi_box', 'left');
  await player.drag('suit', 'nan4');
  await player.tap('nan6_box');
  await player.drag('book2', 'nv6');
  await player.hold('nv5_shou_box', 1.8);
  await player.drag('nv5_huazhuangpin', 'nv5');
  // Couple 4 takes place6 and place7, from 4 * 2 - 2 and 4 * 2 - 1.
  for (const pair of [1, 2, 3, 4, 5, 6])
    for (const [who, place] of [
      [`nv${pair}`, `place${pair * 2 - 2}`],
      [`nan${pair}`, `place${pair * 2 - 1}`],
    ] as const) {
      // One mark stands for both partners, and the level may end before the last drag.
      if (!player.sees(`right${pair}`) && !player.isOver) await player.drag(who, place);
      await player.wait(0.6);
    }
};

/** Nobody finds his own seat in time. */
export const lose: Level = player => player.wait(120);
