import type { Play } from '../../../player/player.ts';
import type scene from './Level-30917.scene.ts';

type Level = Play<typeof scene>;

const CARDS = ['wazi', 'hua', 'fanqie', 'sanlun', 'chushi'] as const;
const boil: Level = async player => {
  await player.drag('ti', 'diliao');
  await player.tap('laohuoguo');
};

export const win: Level = async player => {
  for (const card of CARDS) await player.tap(card);
  await boil(player);
};

/** A crown is no disguise for a treasure. */
export const lose: Level = async player => {
  for (const card of ['wazi', 'huangguan'] as const) await player.tap(card);
  await player.revive();
  for (const card of CARDS.slice(1)) await player.tap(card);
  await player.drag('diliao', 'ti');
  await player.tap('laohuoguo');
};
