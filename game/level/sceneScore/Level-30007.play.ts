/*
 * Plays the five steps that get her out of the frog costume and tidy her up, then the sixth, where
 * the dress decides: red wins, green loses.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30007.scene.ts';

type Level = Play<typeof scene>;

const begin: Level = async player => {
  await player.tap('feizao');
  await player.tap('bingkuai');
  await player.drag('you', 'qianzi');
  await player.tap('youqian');
  await player.drag('cuozao', 'yuqiu');
  await player.tap('cuoxi');
  await player.tap('juanfa');
};

export const win: Level = async player => {
  await begin(player);
  await player.tap('hongqun');
};

/** She was green long enough. */
export const lose: Level = async player => {
  await begin(player);
  await player.tap('lvqun');
};
