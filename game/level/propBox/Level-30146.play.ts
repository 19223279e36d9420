/*
 * One winning and one losing playthrough. Whatever hides something is opened before its content is
 * dragged, and the beans decide the outcome: given to the right servant they help, given to the
 * master they lose.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30146.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  // The lady refuses the stick and wants it thrown down, so it is still free for the master in the
  // last loop.
  await player.drag('mugun', 'ladySk');
  for (const opener of ['chouti', 'gan'] as const) await player.tap(opener);
  await player.swipe('qunzi', 'left');
  await player.drag('badou', 'youSk');
  await player.drag('wazi', 'zuoSk');
  await player.drag('doufu', 'youSk');
  // The fan starts in the master's own hand, so its target is an area of its own and not the man
  // himself.
  await player.drag('shanzi', 'area_4');
  for (const thing of ['mugun', 'shoupa', 'xie', 'zhugan', 'fazan', 'shuipen'] as const)
    await player.drag(thing, 'mainRole');
};

export const lose: Level = player => player.drag('badou', 'mainRole');
