import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-28760.scene.ts';

const REST = [1, 2, 3, 5, 6, 7, 8, 9, 10] as const;

export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(...REST, 11, 4, ['longpao', 12], 13);
/** The parrot has heard of nothing but radishes. */
export const loseTrap = finalDoorPlays<typeof scene>(...REST, 4, ['longpao', 12], 11, 13).win;
