import type scene from './Level-27685.scene.ts';
import { catchPlays } from './lookAlikes.play.ts';

export const { win, lose } = catchPlays<typeof scene>(9, { 8: 'down' }, 'double');
