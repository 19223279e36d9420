import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-27211.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const [COME_SECONDS, GO_SECONDS, DOOR] = [0.3, 0.5, 620];

/** Help for the fourth, the sixth and the seventh patient is not on the cards. */
export default class Level27211 extends MakeOverLevelBase<typeof scene> {
  protected override readonly choosesAtOnce = true;
  protected override readonly boxes = {
    move4: { onto: 'kuyao', when: () => this.curStep === 4, brings: ['tangshui'] },
    move6: { onto: 'role6', when: () => this.curStep === 6, brings: ['yaoqian'], does: () => this.#pay() },
    USlide7: { id: 7, swipe: 'up' },
  } as const;

  #pay(): void {
    this.change('role6', { shows: ['qiandai'] });
    this.reveal('yaoqian', this.at('tongluo'));
  }

  /** Those who were cured have come. */
  protected override async loseAnim(): Promise<void> {
    for (const [i, card] of this.myChoose.entries()) this.setShown(`h${i + 1}`, this.cards[card]!.isRight);
    this.show('hui');
    await super.loseAnim();
  }

  /** One goes, sent off or offended, and the next one comes out of the queue. */
  protected override async nextStep(): Promise<void> {
    if (this.curStep > 0) await this.#leave(`role${this.curStep}` as NodeName<typeof scene>);
    if (this.curStep < this.stepCount) await this.#come(this.curStep + 1);
    return super.nextStep();
  }
  async #leave(who: NodeName<typeof scene>): Promise<void> {
    const isCured = this.cards[this.myChoose.at(-1)!]!.isRight;
    if (isCured) this.playAnimation('taiyi', 'gong', false);
    this.playAnimation(who as 'role1', isCured ? 'hao' : 'bing');
    if (isCured) await this.wait(COME_SECONDS);
    await this.glide(who, { x: DOOR }, GO_SECONDS);
    this.hide(who);
    if (isCured) this.playAnimation('taiyi', 'animation');
  }
  async #come(number: number): Promise<void> {
    const [waits, comes] = [this.named(`d${number}`), this.named(`role${number}`)];
    const { x, y, scaleX } = comes;
    waits.active = false;
    Object.assign(comes, { active: true, x: waits.x, y: waits.y, scale: waits.scaleX });
    await tween(comes).to(COME_SECONDS, { x, y, scaleX, scaleY: scaleX }).start().done();
  }
}
