import type scene from './Level-28822.scene.ts';
import { pickPlays } from './pairTest.play.ts';

export const { win, lose } = pickPlays<typeof scene>('right', 'left', 'left', 'right', 'left', 'right');
