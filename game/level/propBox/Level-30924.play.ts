import type { Play } from '../../../player/player.ts';
import type scene from './Level-30924.scene.ts';

type Level = Play<typeof scene>;

const hide: Level = async player => {
  await player.drag('zhu', 'shifu');
  await player.drag('shengfa', 'shifu');
  await player.swipe('koudai', 'up');
  await player.swipe('bu', 'up');
  await player.tap('guizi');
  await player.hold('yun');
  for (const thing of ['zhu', 'zhen', 'taozi', 'yu', 'xiandan', 'jing', 'quan', 'long'] as const)
    await player.drag(thing, 'area_role');
};

export const win: Level = hide;
export const lose: Level = async player => {
  await player.drag('qiang', 'area_role');
  await player.revive();
  await hide(player);
};
