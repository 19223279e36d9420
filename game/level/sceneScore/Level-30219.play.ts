/*
 * Plays the level to two wins and two losses. A run taps five cards in the order of the steps and
 * then shares one ending. A win keeps to the same man through all five; a loss strays to the other
 * man's card at the fifth.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30219.scene.ts';

type Level = Play<typeof scene>;

/**
 * `tisheng` is made out of the two dragged together, so the tap has to follow the drag.
 */
const herself: Level = async player => {
  await player.drag('huazhuang', 'shuji');
  await player.tap('tisheng');
};

export const win: Level = async player => {
  for (const card of ['backLeft', 'huatong', 'duziteng', 'yingyuan', 'dangao'] as const) await player.tap(card);
  await herself(player);
};

export const winWithTheOther: Level = async player => {
  for (const card of ['backRight', 'wanyan', 'qianbao', 'jinsheng', 'zhuguang'] as const) await player.tap(card);
  await herself(player);
};

/** The singer's favourites are nothing for the boss. */
export const lose: Level = async player => {
  for (const card of ['backRight', 'wanyan', 'qianbao', 'jinsheng', 'dangao'] as const) await player.tap(card);
  await herself(player);
};

/** The boss's favourites are nothing for the singer. */
export const loseWithTheOther: Level = async player => {
  for (const card of ['backLeft', 'huatong', 'duziteng', 'yingyuan', 'zhuguang'] as const) await player.tap(card);
  await herself(player);
};
