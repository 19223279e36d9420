import type { Play } from '../../../player/player.ts';
import type scene from './Level-26858.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('wantedOrder', 'nvzhu'); // she isn't wanted
  for (const thing of ['wantedOrder', 'mirror', 'couplets', 'gourd', 'socks'] as const)
    await player.drag(thing, 'nvgui');
  await player.swipe('cat', 'up');
  await player.drag('fu', 'nvgui');
  await player.doubleTap('door_close');
  await player.swipe('pc_close', 'up');
  await player.drag('pc_open', 'nvgui');
  await player.drag('lighter', 'huopenSp');
  await player.drag('huopen_move', 'nvgui');
  await player.drag('cloth', 'nvzhu');
  await player.drag('phone', 'nvgui');
};

/** A basin without a fire is a bath for tired feet. */
export const lose: Level = async player => {
  await player.drag('huopenSp', 'nvgui');
};
