import type scene from './Level-29800.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level29800 extends LookAlikesLevelBase<typeof scene> {}
