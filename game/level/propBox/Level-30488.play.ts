import type { Play } from '../../../player/player.ts';
import type scene from './Level-30488.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('haidai', 'shouSk');
  for (const thing of ['haidai', 'heye', 'caiye', 'zicai', 'mianpi', 'qiezi', 'xigua', 'yumi'] as const)
    await player.drag(thing, 'mainRole');
  await player.drag('chuizi', 'yugang'); // too early
  await player.drag('weiqun', 'mainRole');
  await player.swipe('men', 'right');
  await player.drag('maozi', 'mainRole');
  await player.tap('chouti2');
  await player.drag('jiandao', 'shouSk');
  await player.drag('tuimao', 'mainRole');
  await player.tap('chouti1');
  await player.swipe('shu', 'up');
  await player.drag('chanzi', 'keng');
  await player.drag('jiang', 'mainRole');
  await player.drag('chuizi', 'yugang');
};
