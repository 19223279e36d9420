/*
 * Plays the egg contest to a win and to a loss. Eleven eggs go out through spend. The twelfth
 * appears once gongji is dragged to muji, and goes to langgan_right before both buttons are
 * tapped.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27470.scene.ts';
import { spend } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
const LEFT = ['paomian', 'zuo', 'langgan_left'] as const;
const RIGHT = ['fantuan', 'you', 'langgan_right'] as const;

const THINGS = [...LEFT, ...LEFT, ...RIGHT, ...RIGHT.slice(0, 2)] as const;

const spendAll = async (player: Parameters<Level>[0], things: readonly (typeof THINGS)[number][]) => {
  await spend(player, things);
  await player.drag('gongji', 'muji');
  await player.drag('pre_item', 'langgan_right');
  await player.tap('btnLeft');
  await player.tap('btnRight');
};
export const win: Level = player => spendAll(player, THINGS);
/**
 * The last 'you' becomes 'zuo', so the left ends with seven eggs and the right with five.
 */
export const lose: Level = player => spendAll(player, [...THINGS.slice(0, -1), 'zuo']);
