import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-30808.scene.ts';

/** Three come during play: two out of a hole in the rock, and the mother, who has always held the camera. */
export default class Level30808 extends GroupPhotoLevelBase<typeof scene> {}
