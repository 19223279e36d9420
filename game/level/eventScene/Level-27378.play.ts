import type { Play } from '../../../player/player.ts';
import type scene from './Level-27378.scene.ts';

type Level = Play<typeof scene>;

const testAll: Level = async player => {
  for (const thing of ['huajuan', 'limao', 'qin', 'tulongdao'] as const) await player.drag(thing, 'weiren_box');
  await player.hold('chuanghu', 2.3);
  await player.drag('feiniao', 'weiren_box');
  await player.doubleTap('door_close');
  await player.drag('yigenmucai', 'weiren_box');
  await player.swipe('huangshang_xiuzi_box', 'right');
  await player.drag('shouji', 'weiren_box');
};

export const win: Level = async player => {
  await player.drag('huajuan', 'huangshang');
  await player.drag('pingguo', 'p1');
  await testAll(player);
};

/** Lifting the robe finds one impostor too many. */
export const lose: Level = async player => {
  await player.drag('pingguo', 'weiren_box');
  await player.swipe('huangshang_body_box', 'up');
};
