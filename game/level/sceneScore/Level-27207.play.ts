import type { Play } from '../../../player/player.ts';
import type scene from './Level-27207.scene.ts';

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

const spendFrom =
  (first: number): Level =>
  async player => {
    for (const [i, thing] of THINGS.entries()) if (i >= first) await player.drag(`moneyLayer${i + 1}`, thing);
    await player.tap('btnLeft'); // not before he has trained
    await player.drag('jiNode', 'tiekaoshan');
    await player.tap('btnLeft');
    await player.drag('yaNode', 'makeup');
    await player.tap('btnRight');
  };
export const win = spendFrom(0);

/** Two more for the yacht, although the chicken warns. */
export const lose: Level = async player => {
  await player.drag('moneyLayer1', 'swimPool');
  for (let i = 0; i < 2; i++) await player.drag('moneyLayer2', 'swimPool');
  await player.revive();
  await spendFrom(1)(player);
};
