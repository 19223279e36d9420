import type { Play } from '../../../player/player.ts';
import type scene from './Level-26985.scene.ts';

type Level = Play<typeof scene>;

const fromDiet: Level = async player => {
  await player.drag('c_yaling', 'c_food');
  await player.tap('jianfei');
  await player.tap('lifu');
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
  for (let i = 0; i < 2; i++) await player.tap('c_yaling'); // it is refused at first
  await player.tap('lifu');
  await player.tap('kaoziji');
  await player.drag('red', 'pink');
  for (let i = 0; i < 2; i++) await player.tap('pink');
  await player.revive();
  await fromDiet(player);
};
