import type { Play } from '../../../player/player.ts';
import type scene from './Level-27450.scene.ts';

type Level = Play<typeof scene>;

const QUIET = ['yifu1', 'kuzi1', 'xiezi1', 'dayi', 'shoutao', 'pidai', 'maozi'] as const;

export const win: Level = async player => {
  for (const card of QUIET) await player.tap(card);
};

/** High heels, and everything else is in vain until she takes them off. */
export const lose: Level = async player => {
  for (const card of QUIET.slice(0, 2)) await player.tap(card);
  await player.tap('xiezi2');
  for (const card of QUIET.slice(3)) if (!player.isOver) await player.tap(card);
  await player.revive();
  for (const card of QUIET.slice(2)) await player.tap(card);
};
