import type { Play } from '../../../player/player.ts';
import type scene from './Level-30040.scene.ts';
import { spell } from './wordGrid.play.ts';

type Level = Play<typeof scene>;
const WORDS = ['剪头发', '都好看', '纪念日', '都会游', '我洗碗', '盖被子', '没想谁', '老婆对'] as const;

export const win: Level = player => spell(player, 7, ...WORDS);

/** The last word comes too early, and is missing later. */
export const lose: Level = async player => {
  await spell(player, 7, WORDS[0], WORDS.at(-1)!, ...WORDS.slice(1, -1));
};
