import type scene from './Level-29891.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level29891 extends LookAlikesLevelBase<typeof scene> {}
