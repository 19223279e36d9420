import type scene from './Level-27768.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level27768 extends LookAlikesLevelBase<typeof scene> {}
