import { doorPlays } from './doorCheck.play.ts';
import type scene from './Level-28827.scene.ts';

export const { win, lose } = doorPlays<typeof scene>(1, p => p.swipe('guizi', 'down'), 2, 3, 4, 5, 6, 7, 8, 10, 11, 12);
