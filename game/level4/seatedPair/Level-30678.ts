import type scene from './Level-30678.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level30678 extends LookAlikesLevelBase<typeof scene> {}
