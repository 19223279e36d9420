import type { Play } from '../../../player/player.ts';
import type scene from './Level-31769.scene.ts';

type Level = Play<typeof scene>;

const serve = [
  ['ren1', 'item1', 'item2'],
  ['ren2', 'item3', 'item4'],
  ['ren3', 'item5', 'item6'],
  ['ren4', 'item7', 'item8'],
  ['ren5', 'item9', 'item10'],
  ['ren6', 'item11', 'item12'],
] as const;

export const win: Level = async player => {
  for (const [role, first, second] of serve) {
    await player.wait(6); // until the page has turned and its role has spoken
    await player.drag(first, role);
    await player.drag(second, role);
  }
};

/** The monkey gets what the others miss. */
export const lose: Level = async player => {
  await player.wait(2);
  for (const gift of ['item4', 'item8', 'item11'] as const) await player.drag(gift, 'ren1');
  await player.revive();
  await win(player);
};
