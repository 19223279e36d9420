/*
 * Cooks the dinner through to a win, and to two kinds of loss followed by a revival. The shared
 * run spends one try on purpose, which the limit of ten allows.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-31806.scene.ts';

type Level = Play<typeof scene>;

const cook: Level = async player => {
  await player.drag('yan', 'nvSk'); // costs a try
  await player.drag('mianfen', 'wan');
  await player.hold('old_2');
  for (const thing of ['yan', 'kuaizi'] as const) await player.drag(thing, 'wan');
  await player.tap('old_5');
  await player.drag('cong', 'wan');
  await player.tap('old_7');
  await player.drag('you', 'guo');
  await player.swipe('old_9', 'up');
  for (const thing of ['muzi', 'mianhu'] as const) await player.drag(thing, 'guo');
  await player.swipe('old_12', 'up');
  await player.tap('old_13');
  await player.swipe('old_14', 'right');
  for (const thing of ['jiang', 'hua'] as const) await player.drag(thing, 'panzi');
  await player.tap('old_17');
};

export const win: Level = cook;
export const lose: Level = async player => {
  // One ingredient ahead of its turn is enough to need a revival here, unlike a wrong target.
  await player.drag('kuaizi', 'wan');
  await player.revive();
  await cook(player);
};
export const loseByMisses: Level = async player => {
  // Ten matches the scene's limit for mistakes, so the tenth one loses.
  for (let i = 0; i < 10; i++) await player.drag('yan', 'nanSk');
  await player.revive();
  await cook(player);
};
