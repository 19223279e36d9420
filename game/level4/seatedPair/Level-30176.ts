import type scene from './Level-30176.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level30176 extends LookAlikesLevelBase<typeof scene> {}
