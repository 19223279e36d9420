/*
 * Wins by seven good replies and a drag of the dog into the middle, and loses on replies alone.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25823.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '+++++++');
  await player.drag('gou', 'zhongjian');
};
export const lose: Level = player => say(player, '+++-++-+');
