/*
 * Scripts a win and a loss. Both go through renew, which lays 4 + 4 + 1 + 3 = 12 cards and taps
 * the door last. The window tap, the cupboard hold and the quilt swipe each come before the cards
 * for what they uncover.
 */
import type { Play } from '../../../player/player.ts';
import { laying } from './changeCards.play.ts';
import type scene from './Level-27568.scene.ts';

type Level = Play<typeof scene>;

const renew: Level = async player => {
  const lay = laying('bian', 12);
  await lay(player, 'liandao', 'poshu', 'desk_old_box', 'window_old_box');
  await player.tap('window_close');
  await lay(player, 'zixingche_a', 'chuang_old_box', 'qiang_old_box', 'guizi_old');
  await player.hold('guizi_hold');
  await lay(player, 'guizi_open_empty');
  await player.swipe('beizi_box', 'right');
  await lay(player, 'jiashu', 'bed_old', 'diban_old_box');
  await player.tap('door_close');
};

export const win: Level = async player => {
  // No use of the cards names her, so this drag completes no step.
  await player.drag('bian12', 's2_nv'); // she is new
  await renew(player);
};

/** Opening the door too early leads back to where it began. */
export const lose: Level = async player => {
  await player.tap('door_close');
  await player.revive();
  await renew(player);
};
