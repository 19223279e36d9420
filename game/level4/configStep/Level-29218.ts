import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29218.scene.ts';

/** On a Sunday she wears, combs and eats what she likes. */
export default class Level29218 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly deeds = {
    6: () => this.change('mainSk', { hides: ['clothes'] }),
    7: () => this.change('mainSk', { hides: ['hair'] }),
  } as const;
}
