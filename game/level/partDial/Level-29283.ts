import type scene from './Level-29283.scene.ts';
import { PartDialLevelBase } from './PartDialLevelBase.ts';

/** Three nights, three faces, and one pair of pyjamas. */
export default class Level29283 extends PartDialLevelBase<typeof scene> {
  protected readonly model = 'ren';
}
