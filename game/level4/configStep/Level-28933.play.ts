import type { Play } from '../../../player/player.ts';
import type scene from './Level-28933.scene.ts';
import { spell } from './wordGrid.play.ts';

type Level = Play<typeof scene>;
const WORDS = ['排队', '填表', '盖章', '没印泥', '找隔壁', '明天来', '下班了', '关门'] as const;

export const win: Level = player => spell(player, 7, ...WORDS);

/** The last word, which nobody has asked for yet. */
export const lose: Level = async player => {
  await spell(player, 7, WORDS[0], WORDS.at(-1)!);
};
