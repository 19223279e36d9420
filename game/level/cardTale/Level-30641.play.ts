import type { Play } from '../../../player/player.ts';
import type scene from './Level-30641.scene.ts';

type Level = Play<typeof scene>;

const CARDS = ['naicha', 'luyou', 'anmo', 'erji', 'majiang'] as const;
const noodles: Level = async player => {
  await player.drag('juanchi', 'miantiao');
  await player.tap('changmian');
};

export const win: Level = async player => {
  for (const card of CARDS) await player.tap(card);
  await noodles(player);
};

/** One apple too many, and a bun on a day for noodles. */
export const lose: Level = async player => {
  await player.tap('pingguo');
  await player.revive();
  for (const card of [...CARDS, 'baozi'] as const) await player.tap(card);
  await player.revive();
  await player.drag('miantiao', 'juanchi');
  await player.tap('changmian');
};
