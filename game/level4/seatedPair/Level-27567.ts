import type scene from './Level-27567.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level27567 extends LookAlikesLevelBase<typeof scene> {}
