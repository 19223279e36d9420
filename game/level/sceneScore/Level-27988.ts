import type scene from './Level-27988.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level27988 extends MakeOverLevelBase<typeof scene> {}
