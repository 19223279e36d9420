import type scene from './Level-29484.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level29484 extends MakeOverLevelBase<typeof scene> {}
