import type scene from './Level-28214.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level28214 extends LookAlikesLevelBase<typeof scene> {}
