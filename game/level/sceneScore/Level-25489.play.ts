/*
 * Plays the level both ways: `win` makes the moves of steps 1 to 10 in the order of their ids,
 * while `lose` springs the trap of step 11, revives and then wins from there.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25489.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('zhixiang', 'mao');
  await player.tap('diannao');
  await player.drag('beizi', 'mao');
  await player.drag('heiku', 'shafa');
  await player.swipe('zhi', 'down');
  await player.tap('yinshuiji');
  await player.drag('baozhi', 'chen');
  await player.doubleTap('men_box');
  await player.hold('kaiguan');
  await player.swipe('xingli', 'right');
};

export const lose: Level = async player => {
  await player.drag('mao_move', 'yugang');
  await player.revive();
  await win(player);
};
