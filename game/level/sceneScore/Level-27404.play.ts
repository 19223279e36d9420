import type { Play } from '../../../player/player.ts';
import type scene from './Level-27404.scene.ts';
import { spend, unfairly } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
const LEFT = ['gamebox_left', 'desk_left', 'bg_left', 'shouban_left', 'gamebox_left'] as const;
const RIGHT = ['book', 'desk_right', 'bg_right', 'shouban_right'] as const;

const THINGS = [...LEFT, ...RIGHT] as const;

const spendAll = async (player: Parameters<Level>[0], things: readonly (typeof THINGS)[number][]) => {
  await player.drag('btnC1', 'btnC2');
  await spend(player, things);
  await player.drag('yizi_left', 'yizi_right');
  await player.drag('pre_item', 'book');
  await player.tap('btnLeft');
  await player.tap('btnRight');
};
export const win: Level = player => spendAll(player, THINGS);
export const lose: Level = player => spendAll(player, unfairly(THINGS));
/** One room alone is not fair. */
export const loseRoom: Level = async player => {
  await player.tap('btnC2');
};
