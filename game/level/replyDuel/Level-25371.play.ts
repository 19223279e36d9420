import type { Play } from '../../../player/player.ts';
import type scene from './Level-25371.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

/** A customer who was answered wrongly asks again. */
export const win: Level = player => say(player, '++-+++++-+');
export const lose: Level = async player => {
  await say(player, '+-=-');
  await player.revive();
  await say(player, '+++++++');
};
