/*
 * Spends the money on a list of things and then presses both buttons, left before right. The
 * winning list is fair, with six for the dog and six for the cat.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25682.scene.ts';
import { spend } from './upgradeContest.play.ts';

type Level = Play<typeof scene>;
const THINGS = [
  ...(['gouwo', 'gouwan', 'gouwan', 'gouqiu', 'gou', 'gou'] as const),
  ...(['maowo', 'maowan', 'maoxian', 'maoxian', 'masha', 'maoqiang'] as const),
] as const;
type Thing = (typeof THINGS)[number] | 'gouqiang';

const spendAll = async (player: Parameters<Level>[0], things: readonly Thing[]) => {
  await spend(player, things);
  await player.tap('btnLeft');
  await player.tap('btnRight');
};
export const win: Level = player => spendAll(player, THINGS);
/**
 * Still twelve things, but one more for the dog and the cat's last one dropped: seven against
 * five.
 */
export const lose: Level = player => spendAll(player, ['gouqiang', ...THINGS.slice(0, -1)]);
