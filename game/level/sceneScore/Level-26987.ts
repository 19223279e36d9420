import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-26987.scene.ts';

export default class Level26987 extends GroupPhotoLevelBase<typeof scene> {}
