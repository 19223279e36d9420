import type { Play } from '../../../player/player.ts';
import type scene from './Level-27404.scene.ts';
import { spend } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
const LEFT = ['gamebox_left', 'desk_left', 'bg_left', 'shouban_left', 'gamebox_left'] as const;
const RIGHT = ['book', 'desk_right', 'bg_right', 'shouban_right'] as const;

export const win: Level = async player => {
  await player.drag('btnC1', 'btnC2');
  await spend(player, [...LEFT, ...RIGHT]);
  await player.drag('yizi_left', 'yizi_right');
  await player.drag('pre_item', 'book');
  await player.tap('btnLeft');
  await player.tap('btnRight');
};

/** One room alone is not fair. */
export const lose: Level = async player => {
  await player.tap('btnC2');
};
