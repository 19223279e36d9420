import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-26754.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** Until then it has no legs, and how high its door is then and later. */
const [ON_THE_FLOOR, DOOR, ON_LEGS] = [2, 115, 251];
const SWALLOW_SECONDS = 0.5;
/** Where it speaks once it has what that step brings: legs, and a head. */
const SPEAKS_AT: { readonly [step: number]: number } = { 2: -44, 4: 116 };

export default class Level26754 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    rubbish: { swipe: 'any', past: 100, brings: ['hero_toy'] },
    hero_toy: { id: 1, onto: 'zhan_a', does: () => this.#swallow() },
    model: { id: 6, onto: 'zhan_a', does: () => this.#swallow() },
  } as const;

  protected override atWork(picture: Node) {
    const isSwallowed = this.#swallow();
    const drum = picture.parent!.toLocal(this.at('kaimen').worldMiddle);
    tween(picture)
      .to(SWALLOW_SECONDS, { ...drum, scale: 0.4 })
      .start();
    return isSwallowed;
  }
  /** Its door opens, and it shakes, before there is anything new about it. */
  async #swallow() {
    this.at('kaimen').y = this.curStep > ON_THE_FLOOR ? ON_LEGS : DOOR;
    this.show('kaimen');
    this.playAnimation('zhan_a', 'jingkong');
    await this.wait(SWALLOW_SECONDS);
    this.hide('kaimen');
    this.playAnimation('zhan_a', 'daiji');
  }

  /** The taller it is, the higher up it speaks. */
  protected override dress(name: string) {
    super.dress(name);
    this.at('zui').y = SPEAKS_AT[this.curStep] ?? this.at('zui').y;
  }

  /** Eight years of socks, and what it dreams of; then it drops into the bathroom. */
  protected override async opening() {
    this.state = 'checkWin';
    await this.speak('10001', '10002');
    await this.changeScene(() => this.#begin(true));
    await this.playAnimation('zhan_a', 'diaoxia', false);
    this.playAnimation('zhan_a', 'daiji1');
    this.nextStep();
  }
  protected override initLevelNode() {
    super.initLevelNode();
    this.#begin(false);
  }
  #begin(isTime: boolean) {
    this.setShown('imgNode', isTime);
    this.setShown('kaichang', !isTime);
  }

  /** It is seen as what it has become. */
  async #present() {
    await this.changeScene(() => {
      this.setShown('imgNode', false);
      this.show('ting');
    });
  }
  protected override async winAnim() {
    await this.#present();
    await super.winAnim();
  }
  protected override async loseAnim() {
    await this.#present();
    await super.loseAnim();
  }
}
