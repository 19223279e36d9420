import type scene from './Level-29831.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level29831 extends LookAlikesLevelBase<typeof scene> {}
