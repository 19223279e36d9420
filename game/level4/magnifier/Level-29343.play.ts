import type scene from './Level-29343.scene.ts';
import { judgePlays } from './underGlass.play.ts';

export const { win, lose, loseEarly } = judgePlays<typeof scene>(
  [1, '111:chui', '112:zheng'],
  [0, '211:zheng', '212:gou'],
  [1, '311:chui', '312:zheng'],
  [0, '411:zheng', '412:gou'],
  [0, '511:chui', '512:zheng'],
);
