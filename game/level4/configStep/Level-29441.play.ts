import type { Play } from '../../../player/player.ts';
import type scene from './Level-29441.scene.ts';
import { spell } from './wordGrid.play.ts';

type Level = Play<typeof scene>;
const WORDS = ['华尔兹', '机械舞', '天鹅湖', '太空步', '扭秧歌', '广播体操', '抖腿'] as const;

export const win: Level = player => spell(player, 7, ...WORDS);

/** The last word comes too early, and is missing later. */
export const lose: Level = async player => {
  await spell(player, 7, WORDS[0], WORDS.at(-1)!, ...WORDS.slice(1, -1));
};
