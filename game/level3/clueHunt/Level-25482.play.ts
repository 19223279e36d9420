/*
 * Plays the level to its end with a scripted player, in two ways. Both run the same three searches
 * in order and answer a question after each; lose gives the other answer first, revives and then
 * confirms.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25482.scene.ts';

type Level = Play<typeof scene>;

const drive: Level = async player => {
  for (const clue of ['lights', 'bag', 'phone', 'drinks', 'radio'] as const) await player.tap(clue);
};

const unpack: Level = async player => {
  for (const clue of ['receipt', 'melon', 'suitcase', 'sticker', 'camera'] as const) await player.tap(clue);
  await player.drag('daoziDrag', 'daoziTarget');
  // #cut shows the list only after its animation, so the tap has to wait for it.
  await player.until(() => player.sees('list'), 'the box stays tied');
  for (const clue of ['list', 'listWindow'] as const) await player.tap(clue);
};

const follow: Level = async player => {
  for (const clue of ['lamp', 'placard'] as const) await player.tap(clue);
};

export const win: Level = async player => {
  for (const search of [drive, unpack, follow]) {
    await search(player);
    await player.tap('btnConfirm');
  }
};

export const lose: Level = async player => {
  for (const search of [drive, unpack, follow]) {
    await search(player);
    await player.tap('btnCancel');
    await player.revive();
    await player.tap('btnConfirm');
  }
};
