import type scene from './Level-27411.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

/** Three girls hide their number: under a lid, an umbrella and a cloth. */
export default class Level27411 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
  protected override readonly boxes = { box: {}, parasol: { swipe: 'up' }, cloth: { swipe: 'up' } } as const;
}
