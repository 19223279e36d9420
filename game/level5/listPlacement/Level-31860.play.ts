import type { Player } from '../../../player/player.ts';

const MISSING = [3, 2, 2, 2, 4, 3];
const IN_THE_VAT = 9;

export const win = async (player: Player) => {
  let id = 0;
  for (const count of MISSING) {
    await player.wait(8); // until the page has turned and he has spoken
    for (let n = 0; n < count; n++) {
      id++;
      if (id === IN_THE_VAT) {
        await player.wait(1); // the list closes up
        await player.doubleTap(`item${100 + id}`);
      }
      await player.drag(`item${id}`, `raw_${id}`);
    }
  }
};

/** The shadow far behind waits for somebody else, and the third pupil does not stand where the first one does. */
export const lose = async (player: Player) => {
  await player.wait(8);
  for (const shadow of ['stowaway1', 'raw_1', 'raw_1']) {
    await player.drag('item3', shadow);
    await player.wait(1);
  }
  await player.revive();
  await win(player);
};
