import type scene from './Level-28239.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level28239 extends LookAlikesLevelBase<typeof scene> {}
