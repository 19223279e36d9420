/*
 * Plays the level three ways: the first five steps are the same, and the pig's hold and the last
 * hair card decide the end.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26794.scene.ts';

type Level = Play<typeof scene>;

const FAIR = ['xianqun', 'piaodai', 'yun', 'fengguan'] as const;

export const win: Level = async player => {
  await player.drag('peach', 'tuzi');
  for (const card of FAIR) await player.tap(card);
  // Has to wait until the last step, because the level class accepts the hold only while curStep
  // equals stepCount.
  await player.hold('pig');
  await player.tap('faji');
};

/** The suitor stays a pig. */
export const lose: Level = async player => {
  await player.drag('peach', 'tuzi');
  for (const card of FAIR) await player.tap(card);
  await player.tap('faji');
};

/** He is himself, and she has a carrot's hair. */
export const loseByHair: Level = async player => {
  await player.drag('peach', 'tuzi');
  for (const card of FAIR) await player.tap(card);
  await player.hold('pig');
  await player.tap('chongtian');
};
