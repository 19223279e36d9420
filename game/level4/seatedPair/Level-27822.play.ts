import type scene from './Level-27822.scene.ts';
import { catchPlays } from './lookAlikes.play.ts';

export const { win, lose } = catchPlays<typeof scene>(8, { 2: 'tap', 4: 'double' });
