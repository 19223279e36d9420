import type scene from './Level-30638.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level30638 extends LookAlikesLevelBase<typeof scene> {}
