/*
 * Walks through three rooms of a clue hunt, once without a wrong answer and once with each wrong
 * answer that can be given. Each room has one function that finds its clues and stops at the
 * question, so `win` and `lose` share the searching and differ only in the answers.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-23978.scene.ts';

type Level = Play<typeof scene>;

const ward: Level = async player => {
  await player.tap('seeds1');
  // The glasses lie on the newspaper and count as moved after 50, but only once `seeds1` is found,
  // so the seeds are tapped first.
  await player.drag('yanjingDrag', [0, -250]);
  for (const clue of ['bed1', 'record1', 'paper1', 'mirror1', 'bell1'] as const) await player.tap(clue);
};
const clinic: Level = async player => {
  await player.tap('guiziBtn2');
  for (const clue of ['weight', 'drool', 'cone', 'bone', 'pills', 'clippers', 'friends', 'friendsWindow'] as const) {
    await player.tap(clue);
  }
  await player.tap('tape2');
};
const cage: Level = async player => {
  // `sky` must come first, since the next four clues stay hidden until it is found. Those make
  // five, which brings the leg, the finger and the diary.
  for (const clue of ['sky', 'swing3', 'bath3', 'feather3', 'lock3', 'leg3', 'finger3'] as const)
    await player.tap(clue);
  await player.swipe('rijibenDrag', 'up');
  for (const clue of ['piciure3', 'piciure3Window'] as const) await player.tap(clue);
};

export const win: Level = async player => {
  for (const search of [ward, clinic, cage]) {
    await search(player);
    await player.tap('btnConfirm');
  }
  await player.tap('btnConfirm');
  await player.swipe('menlianDrag', 'left');
};

export const lose: Level = async player => {
  for (const search of [ward, clinic]) {
    await search(player);
    await player.tap('btnCancel'); // only laughed at
    await player.tap('btnConfirm');
  }
  await cage(player);
  for (let i = 0; i < 2; i++) {
    await player.tap('btnCancel');
    await player.revive();
    await player.tap('btnConfirm');
  }
  // The last question is a trap: both buttons lose, and only the curtain swipe gets past it.
  for (const answer of ['btnConfirm', 'btnCancel'] as const) {
    await player.tap(answer);
    await player.revive();
  }
  await player.swipe('menlianDrag', 'left');
};
