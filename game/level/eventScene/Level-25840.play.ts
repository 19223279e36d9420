import type { Play } from '../../../player/player.ts';
import type scene from './Level-25840.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('book', 'fupo');
  await player.doubleTap('door_close');
  await player.swipe('baobao_box', 'up');
  await player.drag('gouqi', 'shuitong_t');
  for (const thing of [
    'gangsiqiu',
    'dianchuifeng',
    'juzhong',
    'shuitong_y',
    'hongsheng',
    'juangchi_s',
    'book',
    'phone',
  ] as const)
    await player.drag(thing, 'b12');
};

/** She can't make up her mind. */
export const lose: Level = player => player.wait(150);
