import type scene from './Level-29891.scene.ts';
import { catchPlays } from './lookAlikes.play.ts';

export const { win, lose } = catchPlays<typeof scene>(9, { 2: 'double', 3: 'hold' }, 'double');
