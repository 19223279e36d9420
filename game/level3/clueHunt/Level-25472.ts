import type { Node } from '../../../engine/node.ts';
import { type Tween, tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-25472.scene.ts';

const ROADSIDE = ['obj0', 'obj1', 'obj2', 'obj3'] as const;
/** Things that pass stay in the rear window for so long. */
const PASSING_SECONDS = 4;
/** The road's next street, where the other car stands. */
const NEXT_STREET = -350;
/** Then the taxi that she had called shows itself in the rear window, and the ride comes to a halt. */
const FOLLOWED_SECONDS = 5;
const BRAKE_SECONDS = 2;

/** A ride in the wrong car. In the third scene an hourglass pays for the parking. */
export default class Level25472 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    1: { begins: () => this.#drive() },
    3: { tools: { shalou: { to: 'shizhuTarget', does: () => this.#pay() } } },
    4: { flicks: { yixiu: ['left', () => this.#wipe(), 1] } },
  } as const;

  protected override getClickNode() {
    const tips = super.getClickNode();
    return this.currentSceneIndex === 3
      ? [...tips, [this.at('shalou'), '拖动沙漏到左边有圆坑的石柱'] as [typeof this.node, string]]
      : tips;
  }

  /** The car trembles, and the roadside stays behind. */
  #drive() {
    this.playSound('engine');
    const ride: Tween<Node>[] = [];
    for (const [i, thing] of ROADSIDE.entries()) {
      const side = i % 2 === 0 ? -1 : 1;
      const near = { x: side * 180, y: -30, scaleX: 0.7, scaleY: 0.7 };
      this.after((i * PASSING_SECONDS) / ROADSIDE.length, () => {
        this.show(thing);
        ride.push(
          tween(this.at(thing))
            .set(near)
            .to(PASSING_SECONDS, { x: side * 30, y: 10, scaleX: 0.1, scaleY: 0.1 }, 'quadOut')
            .forever()
            .start(),
        );
      });
    }
    const { y } = this.at('me1');
    ride.push(
      tween(this.at('me1'))
        .to(0.5, { y: y + 5 })
        .to(0.5, { y })
        .forever()
        .start(),
    );
    this.after(FOLLOWED_SECONDS, () => this.#halt(ride));
  }

  async #halt(ride: readonly Tween<Node>[]) {
    const taxi = this.at('behind1');
    Object.assign(taxi, { active: true, scale: 0.3 });
    await tween(taxi).to(1, { scaleX: 1, scaleY: 1 }).start().done();
    for (const movement of ride) tween(movement, taxi).to(BRAKE_SECONDS, { speed: 0 }).start();
  }

  async #pay() {
    this.isDisableTouch(true);
    this.tipHelper!.delete(this.at('shalou'));
    this.playSound('put');
    const hourglass = this.at('shalou');
    Object.assign(hourglass, { active: true, x: this.at('shizhu').x, y: -25 });
    this.hide('shizhuTarget');
    await this.wait(0.6);
    this.playSound('gate');
    await this.playFadeOutAnim('gan', 0.6);
    this.playSound('engine');
    await this.glide('car3', { x: -700 }, 1.4);
    this.checkWin();
  }

  #wipe() {
    this.hide('yixiu');
    this.show('wrist');
  }

  protected override async chosen(right: boolean) {
    if (right && this.currentSceneIndex === 2) await this.#turnRound();
    return super.chosen(right);
  }

  /** The feared one is afraid himself. */
  async #turnRound() {
    this.hide('btnLayer');
    await this.zoomOn({ x: -180, y: -80 }, 1.5, 0.5);
    this.hide('tou1');
    this.show('tou2');
    this.playAnimation('tou2', 'animation');
    await this.speak('mercy');
  }

  /** His screen saver looks at them, and then breaks the glass. The policeman only needs a line. */
  protected override async loseAnim() {
    if (this.currentSceneIndex === 2) {
      for (const name of ['choosemsg', 'choosetext']) this.setShown(name, false);
      await this.playFadeInAnim('zhaop', 0.5);
      this.hide('tou1');
      this.show('tou2');
      await this.wait(0.5);
      this.playAnimation('tou2', 'shou2');
      await this.wait(0.7);
      await this.playFadeOutAnim('zhaop', 0.5);
    } else {
      this.playAnimation('jc1', 'jc2');
      await this.sayWrong();
    }
    this.playSound('glass');
    await this.kill(AUDIO_URL.JUMPSCARE);
  }

  /** The other car has been behind them all the way. */
  protected override async ending() {
    this.show('wife4');
    await tween(this.scene()).to(2, { x: NEXT_STREET }).start().done();
    await this.speak('win1', 'win2');
  }
}
