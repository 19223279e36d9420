import type { Play } from '../../../player/player.ts';
import type scene from './Level-26748.scene.ts';

type Level = Play<typeof scene>;

const goOn: Level = async player => {
  await player.drag('shengzi', 'tixudao');
  await player.tap('renshen');
  await player.tap('dacong');
  await player.drag('lajiao', 'mianfen');
  await player.tap('fennen');
  await player.drag('xianglian', 'toushi');
  await player.drag('xiangshui', 'toushi');
  await player.tap('meili');
};

export const win: Level = async player => {
  await player.tap('fengtong');
  await goOn(player);
};

/** The sensible thing to do with a boxer. */
export const lose: Level = async player => {
  await player.tap('quantou');
  await goOn(player);
};
