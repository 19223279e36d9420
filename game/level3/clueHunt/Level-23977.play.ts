/*
 * Plays the piano level to a win and, in a second run, through two wrong answers with a revive
 * after each. Both runs use search for the bedroom and the study, then find for the living room.
 * They vary in how the score's page is turned and in what is answered.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-23977.scene.ts';

type Level = Play<typeof scene>;

/** The score's page turns where it lies, or from close by. */
const search = async (player: Parameters<Level>[0], page: 'yepu_move' | 'scoreWindow') => {
  for (const clue of ['bed', 'wind', 'lamp', 'bag', 'chat', 'chatWindow', 'btnConfirm'] as const)
    await player.tap(clue);
  // The book is opened first here, so the swipe goes over the enlarged page.
  if (page === 'scoreWindow') await player.tap('yepu_move');
  await player.swipe(page, 'left');
  await player.tap('scoreWindow');
  await player.swipe('guizi', 'left');
  for (const clue of ['cup', 'stars', 'stool', 'poem', 'poemWindow', 'gloves', 'plaster'] as const) {
    await player.tap(clue);
  }
  // With headphones and contract nine clues are found before the light goes off, which takes five;
  // eyes and phone need the dark.
  for (const clue of ['headphones', 'contract', 'light_turn_off', 'glow', 'ring', 'ringWindow'] as const) {
    await player.tap(clue);
  }
};

const find: Level = async player => {
  await player.swipe('laji_z', 'left');
  await player.swipe('drawer_top_box', 'left');
  for (const clue of ['tie', 'rose', 'photo', 'card', 'foot', 'cake', 'fee', 'paper', 'news', 'newsWindow'] as const) {
    await player.tap(clue);
  }
  // The ball can be played once nine clues are counted; he is the tenth.
  await player.until(() => player.reads('lb_clue_count').includes('9/'), 'the ball lies still');
  await player.drag('golf', 'song_top_box');
  await player.tap('him');
};

export const win: Level = async player => {
  await search(player, 'scoreWindow');
  await player.tap('btnConfirm');
  await find(player);
  await player.tap('btnConfirm');
};

export const lose: Level = async player => {
  await search(player, 'yepu_move');
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
  await find(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
};
