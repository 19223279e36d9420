/*
 * Plays the level by script, without a mistake in win and with a wrong answer to each question in
 * lose. Finding the clues is split at the first question, so ride has to be answered before stop.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25472.scene.ts';

type Level = Play<typeof scene>;

const ride: Level = async player => {
  for (const clue of ['call', 'bottle', 'list', 'sweat', 'mirror2'] as const) await player.tap(clue);
};
const stop: Level = async player => {
  await player.drag('shalou', 'shizhuTarget');
  // Wiping the towel aside bares the hand for wrist.
  await player.swipe('yixiu', 'left');
  for (const clue of ['reports', 'plate', 'sauce', 'missed', 'wrist'] as const) await player.tap(clue);
};

export const win: Level = async player => {
  await ride(player);
  await player.tap('btnConfirm');
  await stop(player);
  // Two questions follow one another here.
  for (let i = 0; i < 2; i++) await player.tap('btnConfirm');
};

/**
 * Fails a question, revives, then answers it rightly.
 */
const stumble: Level = async player => {
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
};

export const lose: Level = async player => {
  await ride(player);
  await stumble(player);
  await stop(player);
  for (let i = 0; i < 2; i++) await stumble(player);
};
