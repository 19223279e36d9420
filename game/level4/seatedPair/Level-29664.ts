import type scene from './Level-29664.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level29664 extends LookAlikesLevelBase<typeof scene> {}
