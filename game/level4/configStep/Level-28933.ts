import type scene from './Level-28933.scene.ts';
import { WordGridLevelBase } from './WordGridLevelBase.ts';

export default class Level28933 extends WordGridLevelBase<typeof scene> {}
