/*
 * Plays the make-over through to a win and to a loss, picking one card at each step. The winning
 * run goes on through fromDiet, which drags cards together to make jianfei and yujie before it can
 * tap them.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26985.scene.ts';

type Level = Play<typeof scene>;

const fromDiet: Level = async player => {
  await player.drag('c_yaling', 'c_food');
  await player.tap('jianfei');
  await player.tap('yujiezhuang');
  await player.tap('kaoziji');
  await player.drag('red', 'pink');
  await player.drag('orange', 'pink');
  await player.tap('yujie');
};

export const win: Level = async player => {
  await player.tap('yuqiu');
  await player.tap('tuomaogao');
  await fromDiet(player);
};

/** Only the dumbbell, and only two of the lipsticks. */
export const lose: Level = async player => {
  await player.tap('yuqiu');
  await player.tap('tuomaogao');
  // Tapped alone, the dumbbell takes the step and jianfei is never made.
  await player.tap('c_yaling');
  await player.tap('yujiezhuang');
  await player.tap('kaoziji');
  await player.drag('red', 'pink');
  // Orange was never dragged in, so yujie, which takes three lipsticks, isn't there to tap and
  // plain pink is chosen.
  await player.tap('pink');
};
