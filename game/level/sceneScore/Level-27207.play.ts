import type { Play } from '../../../player/player.ts';
import type scene from './Level-27207.scene.ts';
import { spend, unfairly } from './upgradeContest.play.ts';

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

const spendAll = async (player: Parameters<Level>[0], things: readonly (typeof THINGS)[number][]) => {
  await spend(player, things);
  await player.drag('jiNode', 'tiekaoshan');
  await player.tap('btnLeft');
  await player.drag('yaNode', 'makeup');
  await player.tap('btnRight');
};
export const win: Level = player => spendAll(player, THINGS);
export const lose: Level = player => spendAll(player, unfairly(THINGS));
/** Nobody has been to the mirror. */
export const loseFace: Level = async player => {
  await spend(player, THINGS);
  await player.drag('jiNode', 'tiekaoshan');
  await player.tap('btnLeft');
  await player.tap('btnRight');
};
