import type { Play } from '../../../player/player.ts';
import type scene from './Level-27303.scene.ts';

type Level = Play<typeof scene>;

const white: Level = async player => {
  await player.hold('yigui_box');
  await player.drag('hunsha', 'nv_zuo');
  await player.drag('book', 'nv_zuo');
};

export const win: Level = white;

/** It isn't too late after a blouse. */
export const late: Level = async player => {
  await player.tap('yifu1');
  await white(player);
};

/** She dresses as well as she can. */
export const lose: Level = async player => {
  for (const card of ['yifu2', 'qunzi2', 'baobao1', 'ershi1', 'faxing1'] as const) await player.tap(card);
};
