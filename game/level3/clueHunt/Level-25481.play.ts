/*
 * Plays the three rooms to a win and to a loss. The first part runs through bathroom and bedroom
 * up to the question, the second through the room behind the mirror. Clues with writing are tapped
 * twice over: the clue, then its window.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25481.scene.ts';

type Level = Play<typeof scene>;

const hide: Level = async player => {
  for (const clue of ['paste', 'towel', 'lipstick', 'advert', 'advertWindow'] as const) await player.tap(clue);
  // Television, pillow and curtain each cover a clue of the next loop.
  await player.tap('dianshijiClick');
  await player.drag('zhentou', [120, -60]);
  await player.swipe('chuanglian', 'right');
  for (const clue of ['window', 'henzi', 'note', 'noteWindow', 'comb', 'slippers', 'noodles', 'alarm'] as const) {
    await player.tap(clue);
  }
};

const visit: Level = async player => {
  for (const clue of ['contract', 'talisman', 'paste3'] as const) await player.tap(clue);
  await player.drag('fajiaDrag', 'chouti1');
  for (const clue of ['letter', 'diary', 'towel3', 'nails', 'lipstick3', 'receipt', 'receiptWindow'] as const) {
    await player.tap(clue);
  }
  // The tape starts out hidden, so the drag has to wait until it can be seen.
  await player.until(() => player.sees('luyindaiDrag'), 'the tape is not to be seen');
  await player.drag('luyindaiDrag', 'luyindaiTarget');
};

export const win: Level = async player => {
  await hide(player);
  await player.tap('btnConfirm');
  await visit(player);
};

export const lose: Level = async player => {
  await hide(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
  await visit(player);
};
