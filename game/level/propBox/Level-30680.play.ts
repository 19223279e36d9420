/*
 * Grants all twelve wishes, dressing the doll and hatching the egg first because `gei1` and `gei5`
 * wait for that.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30680.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('yuan9');
  await player.tap('yuan9'); // he says it again
  await player.drag('gei2', 'yuan9');
  await player.drag('yifu', 'wawa');
  await player.drag('dan', 'deng');
  for (let id = 1; id <= 12; id++) await player.drag(`gei${id}`, `yuan${id}`);
};
