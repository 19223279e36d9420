import type scene from './Level-27559.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level27559 extends LookAlikesLevelBase<typeof scene> {}
