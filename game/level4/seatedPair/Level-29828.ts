import type scene from './Level-29828.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level29828 extends LookAlikesLevelBase<typeof scene> {}
