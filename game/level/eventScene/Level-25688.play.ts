import type { Play } from '../../../player/player.ts';
import type scene from './Level-25688.scene.ts';

type Level = Play<typeof scene>;

/** She takes the next one when she has wrapped the last. */
const WRAP_SECONDS = 1.1;

const wrapAll: Level = async player => {
  await player.doubleTap('door');
  await player.drag('doufu_w', 'mutong_box');
  for (const thing of ['gouqi', 'naicha_s', 'larou', 'huotui', 'kugua', 'idom', 'doufu_b'] as const) {
    await player.wait(WRAP_SECONDS);
    await player.drag(thing, 'nainai_box');
  }
  await player.wait(6); // until she asks for the last one
  await player.drag('zongzi3', 'nainai_box');
};

export const win: Level = async player => {
  await player.drag('larou', 'nvhai');
  await player.drag('xiangcai', 'nainai_box');
  await wrapAll(player);
};

/** Fresh tofu falls apart in the pot. */
export const lose: Level = async player => {
  await player.drag('xiangcai', 'nainai_box');
  await player.wait(WRAP_SECONDS);
  await player.drag('doufu_w', 'nainai_box');
};
