import type scene from './Level-29747.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level29747 extends LookAlikesLevelBase<typeof scene> {}
