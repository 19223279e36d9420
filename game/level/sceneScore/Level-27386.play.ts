import type { Play } from '../../../player/player.ts';
import type scene from './Level-27386.scene.ts';
import { spend, spoiling } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
const LEFT = ['paomian', 'zuo', 'langgan_left'] as const;
const RIGHT = ['fantuan', 'you', 'langgan_right'] as const;

const spendFrom = async (player: Parameters<Level>[0], first: number) => {
  await spend(player, [...LEFT, ...LEFT, ...RIGHT, ...RIGHT.slice(0, 2)], first);
  await player.drag('ban_zuo', 'ban_you');
  await player.drag('pre_item', 'langgan_right');
  await player.tap('btnLeft');
  await player.tap('btnRight');
};
export const win: Level = player => spendFrom(player, 0);
export const lose: Level = spoiling([...LEFT, ...LEFT], 'zuo');
