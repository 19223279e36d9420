import type scene from './Level-29804.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level29804 extends LookAlikesLevelBase<typeof scene> {}
