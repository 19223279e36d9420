/*
 * Scripts two playthroughs of one level, a straight win and one that fails twice and recovers.
 * Both run the shared stages office, home and store in that order, each continuing from the state
 * the previous one left on the same player.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-23960.scene.ts';

type Level = Play<typeof scene>;

/**
 * Stops before the first question is answered, so the caller picks btnConfirm or btnCancel.
 */
const office: Level = async player => {
  for (const clue of ['coffee', 'phone', 'table', 'hair'] as const) await player.tap(clue);
};

const home: Level = async player => {
  await player.tap('catclick');
  for (const clue of ['sauce', 'umbrella', 'calendar', 'photo', 'carton', 'receipt'] as const) await player.tap(clue);
  await player.tap('btnConfirm');
};

const store: Level = async player => {
  await player.tap('rule');
  await player.tap('rule');
  await player.drag('groundtool', 'muban');
  await player.tap('stand');
  await player.tap('boxclose');
  await player.tap('radio');
  // The faces tap must wait until manface is seen.
  await player.until(() => player.sees('manface'), 'nobody eats over there');
  await player.tap('faces');
  // Ends this stage only; the last question stays with the caller.
  await player.tap('btnConfirm');
};

export const win: Level = async player => {
  await office(player);
  await player.tap('btnConfirm');
  await home(player);
  await store(player);
  await player.tap('btnConfirm');
};

/** The first and the last question are answered wrong, and then right. */
export const lose: Level = async player => {
  await office(player);
  await player.tap('btnCancel');
  // After the revive the same question is answered directly, without replaying office.
  await player.revive();
  await player.tap('btnConfirm');
  await home(player);
  await store(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
};
