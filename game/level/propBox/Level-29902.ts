import { Skeleton } from '../../../engine/skeleton.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-29902.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const TEA = 10;

/** A good wife stands and serves tea. One who sits down takes nothing but the tea, and is none. */
export default class Level29902 extends VisitorLevelBase<typeof scene> {
  squat = false;

  protected override readonly boxes = {
    zuo: {
      swipe: 'down',
      stays: true,
      when: () => !this.squat && !this.isCompletedById(TEA),
      does: () => {
        this.squat = true;
        this.served!.get(Skeleton)!.play('sits');
        this.tell('sits');
      },
    },
  } as const;
  protected override readonly deeds = {
    [TEA]: () => {
      this.squat = false;
    },
  };

  protected override allows(use: Use<NodeName<typeof scene>>) {
    return super.allows(use) && (use.id === undefined || this.squat === (use.id === TEA));
  }
}
