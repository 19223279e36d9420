import { doorPlays } from './doorCheck.play.ts';
import type scene from './Level-29182.scene.ts';

export const { win, lose } = doorPlays<typeof scene>(
  ['luobo', 1],
  ['zhuzi', 2],
  ['donggua', 3],
  ['mian', 4],
  ['bu', 5],
  ['mutou', 6],
  ['zhanshu', 7],
  ['jianqiao', 8],
  ['zhaopai', 9],
);
