import type scene from './Level-27822.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level27822 extends LookAlikesLevelBase<typeof scene> {}
