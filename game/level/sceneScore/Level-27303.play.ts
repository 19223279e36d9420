import type { Play } from '../../../player/player.ts';
import type scene from './Level-27303.scene.ts';

type Level = Play<typeof scene>;

const white: Level = async player => {
  await player.hold('yigui_box');
  await player.drag('hunsha', 'nv_zuo');
  await player.drag('book', 'nv_zuo');
};

export const win: Level = white;

/** She dresses as well as she can. After the first blouse it is too late for the wardrobe. */
export const lose: Level = async player => {
  await player.tap('yifu2');
  await player.hold('yigui_box');
  for (const card of ['qunzi2', 'baobao1', 'ershi1', 'faxing1'] as const) await player.tap(card);
};

/** The same blouse with the other skirt is merely ugly. */
export const loseUgly: Level = async player => {
  for (const card of ['yifu2', 'qunzi1', 'baobao1', 'ershi1', 'faxing1'] as const) await player.tap(card);
};
