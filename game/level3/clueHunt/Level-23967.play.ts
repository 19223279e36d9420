/*
 * Plays the level from the first clue to the last answer. Both endings share one search through
 * the three scenes, which stops when the door has been tapped and the question is due. Winning
 * confirms at once; losing cancels, revives and then confirms.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-23967.scene.ts';

type Level = Play<typeof scene>;

const search: Level = async player => {
  for (const clue of ['suitcase', 'melon', 'slippers', 'sofa', 'remote'] as const) await player.tap(clue);
  // The last two are boxes, not clues: tapping them is what makes the level take the money and the
  // chat.
  for (const clue of ['noodles', 'pan', 'list', 'apron', 'beer', 'drawer_click_box', 'phone_click_box'] as const) {
    await player.tap(clue);
  }
  // The clothes go first, because the level accepts the key only once they are inactive. This drag
  // is about 180 long, and the level asks for 110.
  await player.drag('clothes', [-100, -150]);
  await player.drag('key', 'safe_box');
  await player.swipe('curtain_top_box', 'left');
  for (const clue of ['ticket', 'trousers', 'belt', 'sock', 'lock'] as const) await player.tap(clue);
  // The door can be tapped only now, since its node stays hidden until the room has ended.
  await player.tap('doorNode');
};

export const win: Level = async player => {
  await search(player);
  await player.tap('btnConfirm');
};

export const lose: Level = async player => {
  await search(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
};
