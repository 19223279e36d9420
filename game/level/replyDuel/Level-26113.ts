import type scene from './Level-26113.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** He has hidden his phone under his jumper. What he does is asked above the scene, and he has an excuse for all of it. */
export default class Level26113 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    nan_box: this.uncovering({
      hides: ['glow'],
      brings: ['shouji_box'],
      does: () => this.change('nan', { shows: ['shouji'] }),
    }),
    shouji_box: { id: 8 },
  } as const;

  protected override async deed(): Promise<void> {
    this.show('waimai'); // that is the phone in his hand, seen close up
    this.change('nan', { hides: ['shouji'] });
    await this.wait(1.5);
    await super.deed();
    this.hide('waimai');
  }

  protected override async chooseRight(): Promise<void> {
    this.hide('waimai');
    if (this.isLastStep) this.change('nan', { shows: ['shouji'] });
    await Promise.all([this.act('animation4', this.figure('nv')), this.strike(this.figure('nan'))]);
  }

  /** The last words are about what he has ordered, which only his phone tells. */
  protected override async winAnim(): Promise<void> {
    if (this.isRight) return super.winAnim();
    await this.tell('win', 'win2');
    this.suc();
  }
}
