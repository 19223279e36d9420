import type { Play } from '../../../player/player.ts';
import type scene from './Level-30147.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

/** It flashes again and again. */
const strike: Level = async player => {
  await player.until(() => player.sees('leidian'), 'there is no lightning');
  await player.drag('leidian', 'tou');
};
export const win: Level = async player => {
  await say(player, '+-++++');
  await strike(player);
};
/** The truth can still be shown after everything was believed. */
export const winAfterAll: Level = async player => {
  await say(player, '-=-');
  await strike(player);
};
/** It may fall upon him at any lie. */
export const winAtOnce: Level = strike;
export const lose: Level = player => say(player, '-+=++-+');
