import type scene from './Level-27617.scene.ts';
import { catchPlays } from './lookAlikes.play.ts';

export const { win, lose } = catchPlays<typeof scene>(10, { 7: 'double' });
