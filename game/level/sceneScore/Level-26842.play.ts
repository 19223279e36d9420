import type { Play } from '../../../player/player.ts';
import type scene from './Level-26842.scene.ts';

type Level = Play<typeof scene>;

const scareAway: Level = async player => {
  await player.tap('clock');
  await player.swipe('curtain', 'left');
  await player.drag('gui_man', 'nvgui');
  await player.drag('food', 'nvgui');
  await player.tap('pc_box');
  await player.drag('gui_woman', 'nvgui');
  await player.swipe('door', 'left');
  await player.drag('photo', 'nvgui');
  await player.tap('cabinet_box');
  await player.drag('paperMoney', 'bowl');
  await player.drag('cloth', 'nvzhu');
  await player.drag('guardian', 'nvgui');
};

export const win: Level = async player => {
  await player.drag('cloth', 'nvgui'); // she has one already
  await scareAway(player);
};

/** A sliced melon makes a guest stay for good. */
export const lose: Level = async player => {
  await player.drag('food', 'nvgui');
  await player.drag('knife', 'nvzhu');
};
