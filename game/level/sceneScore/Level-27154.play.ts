import type { Play } from '../../../player/player.ts';
import type scene from './Level-27154.scene.ts';
import { spend, spoiling } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
const THINGS = ['yilaguan', 'grass', 'cai', 'sun', 'gui', 'shuipen', 'zangshui', 'qipao', 'fish_food'] as const;

const spendFrom = async (player: Parameters<Level>[0], first: number) => {
  await spend(player, THINGS, first);
  await player.tap('gui_ke'); // he keeps a coin for himself
  await player.drag('pre_item', 'yu');
  await player.tap('btnLeft');
  await player.tap('btnRight');
};
export const win: Level = player => spendFrom(player, 0);
export const lose: Level = spoiling(['yilaguan'], 'yilaguan');
