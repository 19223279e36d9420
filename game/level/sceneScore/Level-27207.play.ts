import type { Play } from '../../../player/player.ts';
import type scene from './Level-27207.scene.ts';
import { spend, spoiling } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
const THINGS = [
  'swimPool',
  'desk',
  'food_right',
  'house_right',
  'yaNode',
  'toy',
  'food_left',
  'dianzi',
  'house_left',
  'jiNode',
] as const;

const spendFrom = async (player: Parameters<Level>[0], first: number) => {
  await spend(player, THINGS, first);
  await player.tap('btnLeft'); // not before he has trained
  await player.drag('jiNode', 'tiekaoshan');
  await player.tap('btnLeft');
  await player.drag('yaNode', 'makeup');
  await player.tap('btnRight');
};
export const win: Level = player => spendFrom(player, 0);
export const lose: Level = spoiling(['swimPool'], 'swimPool');
