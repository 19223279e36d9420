import type { Play } from '../../../player/player.ts';
import type scene from './Level-27404.scene.ts';
import { spend } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
const LEFT = ['bg_left', 'gamebox_left', 'gamebox_left', 'gamebox_left', 'desk_left'] as const;
const RIGHT = ['bg_right', 'shouban_right', 'desk_right', 'book'] as const;

const THINGS: readonly ((typeof LEFT | typeof RIGHT)[number] | 'shouban_left')[] = [...LEFT, ...RIGHT];

const spendAll = async (player: Parameters<Level>[0], things: typeof THINGS) => {
  await player.drag('btnC1', 'btnC2');
  await player.tap('btnC3');
  await spend(player, things);
  await player.drag('yizi_left', 'yizi_right');
  await player.drag('pre_item', 'book');
  await player.tap('btnLeft');
  await player.tap('btnRight');
};
export const win: Level = player => spendAll(player, THINGS);
export const lose: Level = player => spendAll(player, [...THINGS.slice(0, -1), 'shouban_left']);
/** One room alone is not fair. */
export const loseRoom: Level = async player => {
  await player.tap('btnC2');
};
