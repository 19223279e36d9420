import type { Play } from '../../../player/player.ts';
import type scene from './Level-23980.scene.ts';

type Level = Play<typeof scene>;

const upToTheLock: Level = async player => {
  for (const clue of ['bread', 'slippers', 'plug', 'cup', 'remote', 'bin'] as const) await player.tap(clue);
  for (const clue of ['calendar', 'photo', 'phone'] as const) {
    await player.tap(clue);
    await player.tap(`${clue}Window`);
  }
  await player.tap('shouBtn');
  await player.tap('shouspine');
  await player.tap('hand');
  await player.until(() => player.reads('lb_clue_count').includes('10/'), 'the clothes cannot be pulled away yet');
  await player.drag('yifuDrag1', [300, -100]);
  await player.drag('yifuDrag2', [300, -100]);
};
/** The key is for whoever has looked at the lock. */
export const win: Level = async player => {
  await upToTheLock(player);
  await player.drag('yaoshiDrag', 'lock');
  await player.tap('lock');
  await player.until(() => player.reads('lb_clue_count').includes('11/'), 'the lock is not in the list');
  await player.drag('yaoshiDrag', 'lock');
  await player.wait(4); // she comes to light
  await player.tap('nvayi1');
};
