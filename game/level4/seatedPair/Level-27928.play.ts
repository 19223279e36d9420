import type scene from './Level-27928.scene.ts';
import { catchPlays } from './lookAlikes.play.ts';

export const { win, lose } = catchPlays<typeof scene>(9);
