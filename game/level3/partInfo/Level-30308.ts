import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import { insideLevel } from '../../common/window.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-30308.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** Adds up to all she has. */
const PRICES: Readonly<Record<number, number>> = {
  1: 100,
  2: 2500,
  3: 200,
  4: 50,
  5: 500,
  6: 150,
  7: 200,
  8: 50,
  9: 200,
  10: 1000,
  11: 100,
};

const [FISH, TREAT, CAT] = [8, 9, 11];
/** The television costs too much for him, and the shoes are his. */
const TOUCHING = [2, 3];
/** So far a sum rises, and so wide is the rim of its letters. */
const [RISE, RIM] = [50, 8];

/** Things that get a note are bought. The fish wait for their tank. */
export default class Level30308 extends TrayLevelBase<typeof scene> {
  totalMoney = 5050;
  protected latest = 0;

  protected override used(use: Use<NodeName<typeof scene>>, thing: Node) {
    if (use.id !== undefined) this.#pay(use.id);
    super.used(use, thing);
  }

  protected override async act(id: number) {
    if (id === TREAT) await this.#goOut();
    if (id === CAT) await this.glide('catSk', { x: 0, y: -530 }, 0.7);
  }

  /** She hands it out herself, and is back before it melts. Nothing is bought meanwhile, or he would break off to speak of her. */
  async #goOut() {
    this.state = 'checkWin';
    const tag = this.at('before_5');
    const isWaiting = tag.active; // her dress isn't bought yet
    tag.active = false;
    this.swap('mainSk', 'outside');
    await this.wait(1.5);
    this.swap('outside', 'mainSk');
    tag.active = isWaiting;
    this.state = 'waitTouch';
  }

  /** The sum rises to where the price was, as nobody's face is there. */
  #pay(id: number) {
    const price = PRICES[id]!;
    this.totalMoney -= price;
    this.setText('moneyLbl', `余额：${this.totalMoney.toFixed(2)}元`);
    const sum = this.at('showLbl');
    sum.stopTweens();
    this.setText('showLbl', `-${price.toFixed(2)}`);
    const tag = this.named(id === FISH ? 'after_7' : `before_${id}`).child('tag')!;
    const { x, y } = tag.worldPosition;
    Object.assign(sum, { active: true, opacity: 255 }).worldPosition = insideLevel(
      { x, y: y - RISE },
      sum.width / 2 + RIM,
      0,
    );
    tween(sum).by(0.5, { y: RISE }).wait(1).to(0.5, { opacity: 0 }).set({ active: false }).start();
  }

  protected override async itemSound(id: number) {
    this.latest = id;
    this.playAnimation('mainSk', 'right');
    this.playAnimation('nanSk', TOUCHING.includes(id) ? 'weeps' : 'talks');
    await super.itemSound(id);
    if (this.latest !== id) return; // he speaks of the next thing
    this.playAnimation('mainSk', 'animation');
    this.playAnimation('nanSk', 'animation');
  }

  protected override async winAnim() {
    await this.changeScene(
      () => {
        this.hide('imgNode', 'moneyLbl');
        this.show('winNode');
      },
      1,
      '二十年后',
    );
    await this.speak('win');
    await this.speak('win2');
    await this.speak('win3');
    this.playAnimation('father', 'weeps');
    this.suc(2);
  }
}
