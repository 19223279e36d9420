import type { Play } from '../../../player/player.ts';
import type scene from './Level-27154.scene.ts';

type Level = Play<typeof scene>;
const THINGS = ['yilaguan', 'grass', 'cai', 'sun', 'gui', 'shuipen', 'zangshui', 'qipao', 'fish_food'] as const;

const spendFrom =
  (first: number): Level =>
  async player => {
    for (const [i, thing] of THINGS.entries()) if (i >= first) await player.drag(`moneyLayer${i + 1}`, thing);
    await player.tap('gui_ke'); // he keeps a coin for himself
    await player.drag('pre_item', 'yu');
    await player.tap('btnLeft');
    await player.tap('btnRight');
  };
export const win = spendFrom(0);

/** Two more for the can, although the fish warns. */
export const lose: Level = async player => {
  await player.drag('moneyLayer1', 'yilaguan');
  for (let i = 0; i < 2; i++) await player.drag('moneyLayer2', 'yilaguan');
  await player.revive();
  await spendFrom(1)(player);
};
