import type scene from './Level-29033.scene.ts';
import { WordGridLevelBase } from './WordGridLevelBase.ts';

export default class Level29033 extends WordGridLevelBase<typeof scene> {}
