import type { Play } from '../../../player/player.ts';
import type scene from './Level-26050.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const card of ['zongzi', 'huluobo', 'mianbao', 'huafu', 'jitui', 'xilanhua', 'maipian'] as const)
    await player.tap(card);
};
export const lose: Level = async player => {
  for (const card of ['baozi', 'yangcong', 'huntun', 'xigua', 'pangxie', 'jiucai', 'lanmei'] as const)
    await player.tap(card);
};
/** One is enough. */
export const loseByOne: Level = async player => {
  for (const card of ['zongzi', 'huluobo', 'mianbao', 'huafu', 'jitui', 'xilanhua', 'lanmei'] as const)
    await player.tap(card);
};
