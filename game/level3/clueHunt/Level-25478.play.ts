/*
 * Plays the level to its end in two ways. `win` answers only the first question; in the park it
 * opens the bag while the second one is still being asked. `lose` answers the first question
 * wrongly before confirming it, then tries both park answers and revives after each, since neither
 * leads on.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25478.scene.ts';

type Level = Play<typeof scene>;

const office: Level = async player => {
  await player.tap('baobaoClick');
  for (const clue of ['packs', 'stain1', 'receipt1', 'video', 'videoWindow'] as const) await player.tap(clue);
  // The tears appear only once four clues are listed, which takes a while after the last tap.
  await player.until(() => player.sees('tears'), 'nobody tastes it');
  await player.tap('tears');
};
const park: Level = async player => {
  for (const clue of ['fan2', 'garlic', 'pond', 'glass', 'nails', 'word'] as const) await player.tap(clue);
  await player.until(() => player.sees('btnLayer'), 'she does not come');
};
const help: Level = async player => {
  // The order is fixed: the opened bag shows the handkerchief, and wiping her mouth with it shows
  // the oil.
  await player.tap('koudaiclick');
  await player.drag('shoupo', 'xxgtou');
  await player.tap('oil');
};

export const win: Level = async player => {
  await office(player);
  await player.tap('btnConfirm');
  await park(player);
  await help(player);
};

export const lose: Level = async player => {
  await office(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
  await park(player);
  for (const answer of ['btnConfirm', 'btnCancel'] as const) {
    await player.tap(answer);
    await player.revive();
  }
  await help(player);
};
