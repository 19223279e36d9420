import type scene from './Level-29826.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level29826 extends LookAlikesLevelBase<typeof scene> {}
