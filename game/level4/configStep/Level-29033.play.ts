/*
 * Spells the level to both endings: all nine names in step order, or one right name and then two
 * wrong ones.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29033.scene.ts';
import { spell } from './wordGrid.play.ts';

type Level = Play<typeof scene>;
const WORDS = ['孤独', '加班', '留白', '暗恋', '烟火气', '温泉', '离别', '开会', '首付'] as const;

export const win: Level = player => spell(player, 6, ...WORDS);

/** A name for another picture, twice. */
export const lose: Level = player => spell(player, 6, WORDS[0], '首付', '首付');
