/*
 * Four runs through the courtship, two for each suitor. Five cards are tapped, the first of which
 * chooses him, and the shared ending does the sixth step. The losing runs differ from the winning
 * ones in the fifth card alone.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30918.scene.ts';

type Level = Play<typeof scene>;

/**
 * Neither paper is enough by itself: laid on each other they make `bianqiang`, which can then be
 * tapped.
 */
const herself: Level = async player => {
  await player.drag('kaohe', 'gongfa');
  await player.tap('bianqiang');
};

export const win: Level = async player => {
  for (const card of ['backLeft', 'donghai', 'miji', 'jian', 'haixian'] as const) await player.tap(card);
  await herself(player);
};

export const winWithTheOther: Level = async player => {
  for (const card of ['backRight', 'yaoqing', 'xiandan', 'gongjian', 'pantao'] as const) await player.tap(card);
  await herself(player);
};

/** Seafood is nothing for an immortal. */
export const lose: Level = async player => {
  // The wrong gift does not stop the run. The loss is told at the end, so the sixth step has to be
  // played as well.
  for (const card of ['backRight', 'yaoqing', 'xiandan', 'gongjian', 'haixian'] as const) await player.tap(card);
  await herself(player);
};

/** A peach of immortality is nothing for a dragon. */
export const loseWithTheOther: Level = async player => {
  for (const card of ['backLeft', 'donghai', 'miji', 'jian', 'pantao'] as const) await player.tap(card);
  await herself(player);
};
