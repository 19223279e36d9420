import type scene from './Level-29485.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** He tells what he drinks by how his day was. */
export default class Level29485 extends VisitorLevelBase<typeof scene> {}
