import type scene from './Level-29000.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level29000 extends LookAlikesLevelBase<typeof scene> {}
