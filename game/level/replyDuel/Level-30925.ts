import { PUSH } from '../../stagecraft/gestures.ts';
import type scene from './Level-30925.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** A girl and a captain boast on an island, and dig where a cross is. */
export default class Level30925 extends ReplyDuelLevel<typeof scene> {
  protected override readonly reactsToDeeds = false;
  protected override readonly boxes = {
    chan: [
      { id: 11, onto: 'spot' },
      { id: 11, onto: 'nv', beyond: PUSH }, // it lies close to her
    ],
  } as const;

  protected override updateChooseView(): void {
    if (this.curStep === this.totalStep) this.show('chan');
    super.updateChooseView();
  }

  protected override deed(): Promise<void> {
    this.change('nv', { shows: ['chanzi'] });
    return super.deed();
  }

  /** Only words strike like lightning. */
  protected override async chooseRight(index: number): Promise<void> {
    if (!this.means) await super.chooseRight(index);
  }

  /** The island breathes out. */
  protected override async winAnim(): Promise<void> {
    this.hide('box', 'drops');
    this.show('penshui');
    this.playLevelSound('splash');
    this.playAnimation('nv', 'fei');
    this.playAnimation('boy', 'fei');
    await Promise.all([
      this.glide('penshui', { y: -225 }, 0.5),
      this.glide('nv', { x: -120, y: -230 }, 0.5),
      this.glide('boy', { x: 120, y: -230 }, 0.5),
    ]);
    await this.wait(0.3);
    this.show('eye');
    await this.speak('win', 'win2');
    this.suc();
  }
}
