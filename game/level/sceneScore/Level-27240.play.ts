import type { Play } from '../../../player/player.ts';
import type scene from './Level-27240.scene.ts';
import { spend, spoiling } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
const THINGS = ['chuan', 'langan_left', 'bg_left', 'chuanmao', 'langan_right', 'huoche', 'bg_right', 'chegui'] as const;

const spendFrom = async (player: Parameters<Level>[0], first: number) => {
  await player.tap('chuanmao_box');
  await spend(player, THINGS, first);
  await player.tap('btnRight');
  await player.tap('btnLeft');
};
export const win: Level = player => spendFrom(player, 0);
export const lose: Level = spoiling(['chuan'], 'chuan');
