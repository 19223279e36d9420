import type { Play } from '../../../player/player.ts';
import type scene from './Level-27240.scene.ts';

type Level = Play<typeof scene>;
const THINGS = ['chuan', 'langan_left', 'bg_left', 'chuanmao', 'langan_right', 'huoche', 'bg_right', 'chegui'] as const;

const spendFrom =
  (first: number): Level =>
  async player => {
    await player.doubleTap('chuanmao_box');
    for (const [i, thing] of THINGS.entries()) if (i >= first) await player.drag(`moneyLayer${i + 1}`, thing);
    await player.tap('btnRight');
    await player.tap('btnLeft');
  };
export const win = spendFrom(0);

/** Two more for the boat, although the other one warns. */
export const lose: Level = async player => {
  await player.drag('moneyLayer1', 'chuan');
  for (let i = 0; i < 2; i++) await player.drag('moneyLayer2', 'chuan');
  await player.revive();
  await spendFrom(1)(player);
};
