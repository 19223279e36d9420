import type { Play } from '../../../player/player.ts';
import type scene from './Level-30040.scene.ts';
import { spell } from './wordGrid.play.ts';

type Level = Play<typeof scene>;
const FIRST = [
  '起太早',
  '吃得少',
  '太准时',
  '省纸',
  '一上午',
  '按错了',
  '会关机',
  '有肉就行',
  '地太硬',
  '哈哈哈',
  '救工资',
] as const;

/** One praise is as good as the other. */
export const win: Level = player => spell(player, 7, ...FIRST, '真帅', '您看着给', '真年轻', '明年');

/** The last word comes too early, and is missing later. */
export const lose: Level = player =>
  spell(player, 7, FIRST[0], '明年', ...FIRST.slice(2), '真帅', '您看着给', '真年轻', FIRST[1]);
