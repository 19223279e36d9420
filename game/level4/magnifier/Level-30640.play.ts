import type scene from './Level-30640.scene.ts';
import { judgePlays } from './underGlass.play.ts';

export const {
  win,
  loseAndJudgeAgain: lose,
  loseEarly,
} = judgePlays<typeof scene>(
  [0, 111, 121],
  [0, 221, 211],
  [0, 311, 321],
  [0, 411],
  [0, 511],
  [0, '611:up', 612],
  [2, 711, 721],
);
