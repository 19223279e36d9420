import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-28856.scene.ts';

export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(1, 2, 3, 4, 5, 6, 7, 8, 9, ['bingxiang', 10], 11);
/** There is a cook's hat on the box. */
export const loseTrap = finalDoorPlays<typeof scene>(1, 2, 3, 4, 5, 6, 7, 8, ['xiangzi', 12], 11).win;
