import type { Play } from '../../../player/player.ts';
import type scene from './Level-26171.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('camera');
  await player.drag('tousha', 'xinlang_box');
  await player.tap('banniang_lian_box');
  await player.swipe('banniang_du_box', 'down');
  await player.drag('banniang_box', 'banlang_box'); // she holds on to him
  await player.tap('banniang_shou_box');
  await player.drag('waitao', 'banniang_box');
  await player.drag('tousha', 'xinniang_box');
  await player.drag('banniang_box', 'banlang_box');
  await player.tap('xinlang_lian_box');
  await player.tap('xinlang_jiao_box');
  await player.tap('xinniang_lian_box');
  await player.swipe('xinniang_du_box', 'up');
  await player.tap('banlang_lian_box');
};

/** The sun goes down over the bridesmaid. */
export const lose: Level = player => player.wait(120);
