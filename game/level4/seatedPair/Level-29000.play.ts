import type scene from './Level-29000.scene.ts';
import { catchPlays } from './lookAlikes.play.ts';

export const { win, lose } = catchPlays<typeof scene>(8, { 8: 'hold' });
