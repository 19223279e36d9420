/*
 * Wins the level once directly and twice after a loss, with hugging and giving in a different
 * order each time.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-31564.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '+++++');
  await player.drag('xiao1', 'zuoqu');
  // The level asks for a hold of 1, so 1.3 is enough. Only after it does the right side take a
  // snowman.
  await player.hold('daxueren', 1.3);
  await player.drag('xiao2', 'youqu');
};
/** Pleasing one side loses the other. */
export const lose: Level = async player => {
  await say(player, '++-');
  await player.revive();
  await say(player, '+++');
  await player.hold('daxueren', 1.3);
  await player.drag('xiao2', 'youqu');
  await player.drag('xiao1', 'zuoqu');
};
/** Both are as large then, and either child takes either. */
export const loseTheSnowman: Level = async player => {
  await say(player, '+++++=');
  await player.revive();
  await player.hold('daxueren', 1.3);
  await player.drag('xiao1', 'youqu');
  await player.drag('xiao2', 'zuoqu');
};
