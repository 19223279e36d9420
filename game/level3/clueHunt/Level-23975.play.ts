/*
 * Plays the level from the first clue to its end, once straight and once by way of both refused
 * answers. `search` is the shared part and stops when the answer buttons appear, because the bowl
 * is accepted by the cup only from then on.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-23975.scene.ts';

type Level = Play<typeof scene>;

const search: Level = async player => {
  for (const clue of ['soup', 'list', 'shoe', 'sign', 'btnConfirm'] as const) await player.tap(clue);
  await player.swipe('blood_hurt', 'right');
  for (const clue of ['diary', 'melon', 'hurt', 'mirror', 'novel', 'fan', 'bowl', 'letters', 'btnConfirm'] as const) {
    await player.tap(clue);
  }
  for (const clue of ['salt', 'reviews', 'spoon', 'btnConfirm'] as const) await player.tap(clue);
  await player.tap('photo');
  await player.tap('photoWindow');
  await player.drag('xiangNode', 'panzi'); // too early: it flies home
  for (const clue of ['cushion', 'lamp', 'clock', 'straw', 'poster', 'pearl', 'scene4_apple'] as const)
    await player.tap(clue);
  await player.drag('scene4_apple', 'panzi');
  // Works this time, since the apple now lies on the plate.
  await player.drag('xiangNode', 'panzi');
  await player.tap('xiang');
  await player.tap('nvgui2');
  await player.until(() => player.sees('btnLayer'), 'nobody asks');
};

export const win: Level = async player => {
  await search(player);
  await player.drag('mpt_s', 'cupRoom');
};

/** Neither answer will do. */
export const lose: Level = async player => {
  await search(player);
  // Each answer costs a life; after reviving, the question must be open again for the final drag
  // to count.
  for (const answer of ['btnConfirm', 'btnCancel'] as const) {
    await player.tap(answer);
    await player.revive();
  }
  await player.drag('mpt_s', 'cupRoom');
};
