import type scene from './Level-27207.scene.ts';
import { UpgradeContestLevelBase } from './UpgradeContestLevelBase.ts';

const [TRAINED, MADE_UP] = [31, 32];

/** Nobody has his picture taken as he is: the chicken trains first, the duck sits down at the mirror. */
export default class Level27207 extends UpgradeContestLevelBase<typeof scene> {
  protected override readonly boxes = {
    jiNode: { id: TRAINED, onto: 'tiekaoshan', stays: true, does: () => this.#home('jiNode', 'jirou') },
    yaNode: { id: MADE_UP, onto: 'makeup', stays: true, does: () => this.#home('yaNode', 'kouhong') },
  } as const;
  protected override readonly changes = {
    29: () => this.change('jiNode', { shows: ['lianzi'] }),
    30: () => this.change('yaNode', { shows: ['jing'] }),
  };
  protected override readonly waits = {
    101: () => this.isDone(TRAINED),
    102: () => this.isDone(MADE_UP),
  };

  #home(who: 'jiNode', slot: 'jirou'): void;
  #home(who: 'yaNode', slot: 'kouhong'): void;
  #home(who: 'jiNode' | 'yaNode', slot: 'jirou' | 'kouhong'): void {
    this.updataSlot(who, slot as never, 1);
    this.playAnimation(who, 'animation2');
    this.back(this.at(who));
  }

  protected override async winAnim() {
    await this.playFadeInAnim('e');
    await super.winAnim();
  }
}
