import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { CheckpointLevel } from './CheckpointLevel.ts';
import type scene from './Level-27401.scene.ts';

/** At the desk, and behind the guard. */
const HERE = { x: 160, y: -465, scaleX: -1.06, scaleY: 1.06 };
const WAITS = { x: -25, y: -335, scaleX: -0.72, scaleY: 0.72 };

/** A hotel gives breakfast to its guests, and the whole street has breakfast there. */
export default class Level27401 extends CheckpointLevel<typeof scene> {
  protected override readonly boxes = {
    guaizhang: { id: 5, doubleTap: 'guaizhang', does: () => this.reveal() },
    waimaibao: {
      uses: [{ id: 7, onto: 'lajitong' }],
      lifted: () => this.change('ren7', { hides: ['bao'] }),
      putBack: () => this.change('ren7', { shows: ['bao'] }),
    },
  } as const;

  protected override async chooseRight(): Promise<void> {
    if (this.curStep === 7) await this.#fetchBag();
    await super.chooseRight();
  }

  /** Out of the bin, from where he stands. No guest has such an arm. */
  async #fetchBag(): Promise<void> {
    const arm = this.at('changshou');
    this.playAnimation('ren7', 'shengshou');
    this.playLevelSound('shengshou');
    Object.assign(arm, { active: true, scale: 0.2 });
    await tween(arm).to(0.5, { scale: 1 }).wait(0.4).start().done();
    this.show('waimaidai2');
    this.glide('waimaidai2', { x: 60, y: -245 }, 0.6);
    await tween(arm).to(0.6, { scale: 0.2 }).set({ active: false }).start().done();
    this.hide('waimaidai2');
    this.change('ren7', { shows: ['bao'] });
    this.playAnimation('ren7', 'animation');
    await this.wait(0.5);
  }

  /** He takes along what he came with. */
  protected override async visitorLeaves(visitor: Node): Promise<void> {
    this.hide('guaizhang', 'waimaibao');
    await super.visitorLeaves(visitor);
  }

  /** He looks in, and is gone again. */
  protected override async showPrologue(): Promise<void> {
    const { x } = this.at('laoban');
    await this.comesIn('laoban', 'left', 0.8);
    await super.showPrologue();
    await this.glide('laoban', { x: 560 }, 0.8);
    this.hide('laoban');
    this.at('laoban').x = x;
  }

  /** It is on television before he hears of it. */
  protected override async loseAnim(): Promise<void> {
    if (this.visitor) await this.visitorLeaves(this.visitor);
    this.hide('baoan', 'lajitong', 'before_lose');
    this.show('dianshi');
    this.playLevelSound('news');
    await this.glide('gun_txt', { x: -510 }, 4);
    this.hide('dianshi');
    this.show('baoan');
    await this.comesIn('laoban', 'left', 0.8);
    await this.tell('lose');
  }

  /** The next one waits in the background until the one before him has gone. */
  protected override async ask(): Promise<void> {
    const { children } = this.at('visitors');
    const [next, waiting] = children.slice(this.curStep - 1);
    if (this.visitor && this.visitor !== next) await this.visitorLeaves(this.visitor);
    if (next!.active) await tween(next!).to(1, HERE).start().done();
    else await this.visitorComes(next!);
    if (waiting) Object.assign(waiting, WAITS, { active: true });
    this.setShown('guaizhang', this.curStep === 5);
    this.setShown('waimaibao', this.curStep === 7);
    await super.ask();
  }

  /** The boss, who gave the orders, has been hungry as well. */
  protected override async winAnim(): Promise<void> {
    if (this.visitor) await this.visitorLeaves(this.visitor);
    await this.comesIn('laoban', 'left', 0.8);
    await this.tell('win', 'win2');
    await this.playFadeInAnim('zhenlaoban');
    await this.tell('win3', 'win4');
    this.suc();
  }
}
