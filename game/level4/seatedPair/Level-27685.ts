import type scene from './Level-27685.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level27685 extends LookAlikesLevelBase<typeof scene> {}
