import type scene from './Level-30008.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** First dry, then dressed. Broom, dryer and hair dryer lie ready for worse ideas until the right thing is done. */
export default class Level30008 extends PropBoxLevelBase<typeof scene> {}
