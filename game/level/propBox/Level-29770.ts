import type scene from './Level-29770.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** He is easily distracted. His list isn't for him to see. */
export default class Level29770 extends PropBoxLevelBase<typeof scene> {}
