import type { Play } from '../../../player/player.ts';
import type scene from './Level-23961.scene.ts';

type Level = Play<typeof scene>;

const hut: Level = async player => {
  for (const thing of ['yetiBtn', 'dengBtn', 'nvguiBtn', 'gaizi'] as const) await player.tap(thing);
  await player.swipe('drawer_top_box', 'left');
  for (const clue of ['poster', 'ice', 'fur', 'socket', 'tea', 'menu'] as const) await player.tap(clue);
  for (const clue of ['guest', 'shoes', 'guestbook', 'bell', 'cable', 'letter'] as const) await player.tap(clue);
};

const mountain: Level = async player => {
  for (const clue of ['ticket', 'snowman', 'sign', 'scarf', 'bill'] as const) await player.tap(clue);
  for (const clue of ['photo1', 'photo2'] as const) {
    await player.tap(clue);
    await player.tap(`${clue}Window`);
  }
  await player.drag('blade', 'tape');
  await player.tap('call');
  await player.tap('btnConfirm');
  for (const clue of ['slippers', 'quilt', 'charger', 'rule', 'soup'] as const) await player.tap(clue);
  await player.drag('shouji2', 'xin_box');
  for (const clue of ['redial', 'ear', 'hand'] as const) await player.tap(clue);
};

export const win: Level = async player => {
  await hut(player);
  await player.tap('btnConfirm');
  await mountain(player);
  await player.tap('btnConfirm');
};

/** A wrong answer brings the question again. */
export const wrong: Level = async player => {
  await hut(player);
  await player.tap('btnCancel');
  await player.tap('btnConfirm');
  await mountain(player);
  await player.tap('btnCancel');
  await player.tap('btnConfirm');
};
