import type { Play } from '../../../player/player.ts';
import type scene from './Level-26536.scene.ts';

type Level = Play<typeof scene>;

const learnAll: Level = async player => {
  await player.doubleTap('chuang');
  await player.swipe('chouti', 'down');
  for (const thing of ['penhu', 'bingshu', 'maobi', 'guo', 'tingzhen', 'zhengshu', 'diqiu', 'quantao'] as const)
    await player.drag(thing, 'nan');
  await player.hold('diannao');
  await player.drag('diannao', 'nan');
};

/** The computer comes last. */
export const win: Level = async player => {
  await player.hold('diannao');
  await player.drag('diannao', 'nan');
  await learnAll(player);
};

export const lose: Level = async player => {
  await player.drag('wugui', 'nan');
  await player.revive();
  await learnAll(player);
};
