import type { Play } from '../../../player/player.ts';
import type scene from './Level-29484.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = player => say(player, '+++++');
/** With a made-up face nobody looks at her hands. */
export const winMadeUp: Level = async player => {
  await say(player, '++++');
  await player.drag('huazhuang', 'nv');
};
/** After the revive she wears what she wore before the ladder. */
export const lose: Level = async player => {
  await say(player, '++=-=');
  await player.revive();
  await say(player, '+++');
};
