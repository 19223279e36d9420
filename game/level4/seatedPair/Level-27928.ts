import type scene from './Level-27928.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level27928 extends LookAlikesLevelBase<typeof scene> {}
