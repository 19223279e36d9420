import type scene from './Level-29320.scene.ts';
import { judgePlays } from './underGlass.play.ts';

export const { win, lose, loseEarly } = judgePlays<typeof scene>(
  [0, '111:up', '112:ting'],
  [1, '211:up', '212:ting'],
  [1, '311:up', '312:ting', '313:dianhua'],
  [0, '411:up', '412:ting'],
);
