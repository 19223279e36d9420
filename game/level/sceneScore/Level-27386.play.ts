import type { Play } from '../../../player/player.ts';
import type scene from './Level-27386.scene.ts';

type Level = Play<typeof scene>;
const LEFT = ['paomian', 'zuo', 'langgan_left'] as const;
const RIGHT = ['fantuan', 'you', 'langgan_right'] as const;
const THINGS = [...LEFT, ...LEFT, ...RIGHT, ...RIGHT];

const spendFrom =
  (first: number): Level =>
  async player => {
    const last = THINGS.length - 1;
    for (let i = first; i < last; i++) await player.drag(`moneyLayer${i + 1}`, THINGS[i]!);
    await player.drag('ban_zuo', 'ban_you');
    await player.drag('pre_item', THINGS[last]!);
    await player.tap('btnLeft');
    await player.tap('btnRight');
  };
export const win = spendFrom(0);

/** Two more for the man on the left, although she warns. */
export const lose: Level = async player => {
  for (let i = 0; i < 6; i++) await player.drag(`moneyLayer${i + 1}`, THINGS[i]!);
  for (let i = 0; i < 2; i++) await player.drag('moneyLayer7', 'zuo');
  await player.revive();
  await spendFrom(6)(player);
};
