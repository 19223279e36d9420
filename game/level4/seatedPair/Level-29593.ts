import type scene from './Level-29593.scene.ts';
import { LookAlikesLevelBase } from './LookAlikesLevelBase.ts';

export default class Level29593 extends LookAlikesLevelBase<typeof scene> {}
