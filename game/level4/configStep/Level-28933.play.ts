import type { Play } from '../../../player/player.ts';
import type scene from './Level-28933.scene.ts';
import { spell } from './wordGrid.play.ts';

type Level = Play<typeof scene>;

export const win: Level = player =>
  spell(
    player,
    7,
    '没钱',
    '多喝热水',
    '批奏折',
    '已经好了',
    '不准',
    '再算算',
    '抄十遍',
    '画瘦点',
    '先养猫',
    '随便',
    '在路上了',
  );

/** Spells a dish that only the cook will ask for. */
export const lose: Level = player => spell(player, 7, '没钱', '随便');
