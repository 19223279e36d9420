import type scene from './Level-28488.scene.ts';
import { judgePlays } from './underGlass.play.ts';

export const { win, loseAndJudgeAgain: lose } = judgePlays<typeof scene>(
  [0, 111, 121],
  [1, 211, 221],
  [0, 311, 321],
  [1, 411, 421],
  [0, 511, 521],
  [1, 611, 621],
  [0, 711, 721],
  [1, 811, 821],
  [2, 911, 921],
);
