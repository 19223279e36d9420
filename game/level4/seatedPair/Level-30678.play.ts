import type scene from './Level-30678.scene.ts';
import { catchPlays } from './lookAlikes.play.ts';

export const { win, lose } = catchPlays<typeof scene>(8, { 7: 'tap' }, undefined, true);
