import type { Play } from '../../../player/player.ts';
import type scene from './Level-27404.scene.ts';
import { spend } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
const LEFT = ['bg_left', 'gamebox_left', 'gamebox_left', 'gamebox_left', 'desk_left'] as const;
const RIGHT = ['bg_right', 'shouban_right', 'desk_right', 'book'] as const;

const THINGS: readonly ((typeof LEFT | typeof RIGHT)[number] | 'shouban_left')[] = [...LEFT, ...RIGHT];

const spendAll = async (player: Parameters<Level>[0], things: typeof THINGS, last: 'book' | 'bg_right' = 'book') => {
  await player.drag('btnC1', 'btnC2');
  await player.tap('btnC3');
  await spend(player, things);
  await player.drag('yizi_left', 'yizi_right');
  await player.drag('pre_item', last);
  await player.tap('btnLeft');
  await player.tap('btnRight');
};
export const win: Level = player => spendAll(player, THINGS);
export const lose: Level = player => spendAll(player, [...THINGS.slice(0, -1), 'shouban_left']);
/** Both holes are left to the last, and one of them is still open when she has to climb. */
export const holesLast: Level = player => {
  const looks = ['gamebox_left', 'gamebox_left', 'gamebox_left', 'book', 'book', 'book'] as const;
  return spendAll(player, [...looks, 'desk_left', 'desk_right', 'bg_left'], 'bg_right');
};
/** One room alone is not fair. */
export const loseRoom: Level = async player => {
  await player.tap('btnC2');
};
