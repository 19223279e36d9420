import type { Play } from '../../../player/player.ts';
import type scene from './Level-30026.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('bingxiang');
  await player.swipe('baobao', 'down');
  await player.swipe('chouti', 'left');
  for (const box of ['yigui', 'gui', 'pen'] as const) await player.doubleTap(box);
  await player.drag('kele', 'area_1');
  await player.swipe('old_2', 'right');
  for (const thing of ['bing', 'penwu', 'qunzi', 'qingliang', 'guishu', 'shuipen'] as const)
    await player.drag(thing, 'mainRole');
  await player.drag('dao', [220, -455]);
  await player.drag('chatou', 'area_7');
  await player.drag('pingzi', [-335, -340]);
};

export const loseByAirConditioner: Level = player => player.tap('old_11');
export const loseBySprinkler: Level = player => player.tap('old_12');
