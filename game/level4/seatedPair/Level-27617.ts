import type scene from './Level-27617.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level27617 extends LookAlikesLevelBase<typeof scene> {}
