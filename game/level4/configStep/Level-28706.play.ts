import type scene from './Level-28706.scene.ts';
import { pickPlays } from './pairTest.play.ts';

export const { win, lose } = pickPlays<typeof scene>('right', 'left', 'right', 'right', 'left', 'left', 'right');
