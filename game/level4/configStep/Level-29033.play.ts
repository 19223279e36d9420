import type { Play } from '../../../player/player.ts';
import type scene from './Level-29033.scene.ts';
import { spell } from './wordGrid.play.ts';

type Level = Play<typeof scene>;
const WORDS = ['孤独', '加班', '留白', '暗恋', '烟火气', '温泉', '离别'] as const;

export const win: Level = player => spell(player, 7, ...WORDS);

/** Twice the last word, which nobody has asked for yet. */
export const lose: Level = async player => {
  const last = WORDS.at(-1)!;
  await spell(player, 7, WORDS[0], last, last);
};
