import type { Play } from '../../../player/player.ts';
import type scene from './Level-27152.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.until(() => player.sees('jizhuangxiang2'), 'he opens what he has bought');
  await player.drag('item7', 'gui_box'); // no use against the fare
  await player.drag('item1', 'bay');
  await player.drag('item2', 'bay');
  for (const tool of [3, 4, 5, 6] as const) await player.drag(`item${tool}`, 'bodywork');
  await player.drag('item7', 'wheel_box');
  await player.drag('item8', 'wheel_box');
  for (const tool of [9, 10, 11, 12] as const) await player.drag(`item${tool}`, 'hole_box');
  for (const tool of [13, 14, 15] as const) await player.drag(`item${tool}`, 'bodywork');
};

/** Closed before there is an engine in it. */
export const lose: Level = async player => {
  await player.drag('item4', 'bodywork');
  await player.drag('item2', 'bay');
};
