import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-29902.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const TEA = 10;
const WALK_SECONDS = 1.6;

/** A good wife stands and serves tea. One who sits down takes nothing but the tea, and is none. */
export default class Level29902 extends VisitorLevelBase<typeof scene> {
  squat = false;

  /** The landlord comes down the road with his son. */
  protected override async startGame(): Promise<void> {
    this.effect('arrives');
    await tween(this.named('walkers')).to(WALK_SECONDS, { x: 0 }).start().done();
    await this.changeScene(() => this.setShown('page_begin', false));
    await super.startGame();
  }

  protected override readonly boxes = {
    zuo: {
      for: TEA,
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
