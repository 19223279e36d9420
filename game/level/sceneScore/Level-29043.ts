import type scene from './Level-29043.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** Money makes a sole out of an old tyre. */
export default class Level29043 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    qian: { onto: 'luntai', when: () => this.curStep === 5, does: () => this.reveal('xindi', 'luntai') },
  } as const;
}
