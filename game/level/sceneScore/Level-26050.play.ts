import type { Play } from '../../../player/player.ts';
import type scene from './Level-26050.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const card of ['zongzi', 'huluobo', 'mianbao', 'huafu', 'jitui', 'xilanhua', 'maipian'] as const)
    await player.tap(card);
};
export const lose: Level = async player => {
  for (const card of ['baozi', 'yangcong', 'huntun', 'qiaokeli', 'pangxie', 'haidai', 'daxia'] as const)
    await player.tap(card);
};
/** One is enough, though it looks as if he had been in the sun: she eats nothing out of the sea. */
export const loseByOne: Level = async player => {
  for (const card of ['zongzi', 'huluobo', 'mianbao', 'huafu', 'jitui', 'xilanhua', 'daxia'] as const)
    await player.tap(card);
};
