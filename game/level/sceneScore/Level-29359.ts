import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-29359.scene.ts';

export default class Level29359 extends GroupPhotoLevelBase<typeof scene> {}
