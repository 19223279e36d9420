/*
 * Plays the level to its win and to both of its losses. eight() builds a run through the first
 * eight guests, and its argument is the button pressed for the first of them.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29576.scene.ts';

type Level = Play<typeof scene>;

/** The test for each of the eight, and the word that he gets. */
const eight =
  (first: 'lfBtnBox' | 'rgBtnBox' = 'rgBtnBox'): Level =>
  async player => {
    await player.doubleTap('men');
    const things = ['huluobo', 'chuifeng', 'jiaojuan', 'qian', 'shuihu', 'huo', 'kouhong', 'zhi'] as const;
    for (const [i, thing] of things.entries()) {
      await player.drag(thing, 'area_role');
      await player.tap(i === 0 ? first : 'rgBtnBox');
    }
    await player.doubleTap('chouti');
    await player.drag('futou', 'faku');
    await player.drag('taozi', 'area_role');
  };
/**
 * The band comes before the hold; win and loseByLettingIn share this ending, while
 * loseBySendingAway presses the button for the ninth guest instead.
 */
const bind: Level = async player => {
  await player.swipe('zhouBox', 'down');
  await player.hold('kunBox');
};

export const win: Level = async player => {
  await eight()(player);
  await bind(player);
};
export const loseByLettingIn: Level = async player => {
  await eight('lfBtnBox')(player);
  await bind(player);
};
export const loseBySendingAway: Level = async player => {
  await eight()(player);
  await player.tap('rgBtnBox');
};
