import type scene from './Level-28239.scene.ts';
import { catchPlays } from './lookAlikes.play.ts';

export const { win, lose } = catchPlays<typeof scene>(9, { 6: 'tap' });
