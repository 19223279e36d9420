import type scene from './Level-30040.scene.ts';
import { WordGridLevelBase } from './WordGridLevelBase.ts';

export default class Level30040 extends WordGridLevelBase<typeof scene> {}
