import type scene from './Level-29883.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level29883 extends PlacingLevelBase<typeof scene> {}
