import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { touchEvent } from '../../common/LevelUtil.ts';
import type scene from './Level-30182.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Where he stands at each place, and how he goes aboard. */
const HERE = { x: -190, y: -465, scale: 1.36 };
const ABOARD = { x: 20, y: -290, scale: 0.7 };
/** Where he is given the plunger. */
const SHOP = 5;
const OVER = 110;
const AWAY = { x: -86, y: -200 };

/** A boy says things, and they happen. Each reply shows its thing above its words. */
export default class Level30182 extends ReplyDuelLevel<typeof scene> {
  /** His sister calls him and goes back to the water; he sets out. */
  protected override async showPrologue(): Promise<void> {
    await this.tell('start');
    await tween(this.at('jie'))
      .to(0.5, { ...AWAY, scale: 0.5 })
      .start()
      .done();
    this.hide('jie');
    this.show('di');
    await this.wait(0.5);
  }

  protected override async chooseRight(index: number): Promise<void> {
    await super.chooseRight(index);
    if (this.curStep === 2) await this.#cross();
  }

  /** The boat doesn't leak any more. */
  async #cross(): Promise<void> {
    const boy = this.at('di');
    await tween(boy).to(0.4, ABOARD).start().done();
    this.hide('di');
    this.setShown('ke', true);
    const boat = this.named('chuan');
    await tween(boat)
      .to(1, { y: boat.y + OVER })
      .start()
      .done();
    boy.y += OVER;
  }
  /** He goes on from wherever he is. */
  protected override async visitorLeaves(visitor: Node): Promise<void> {
    if (visitor === this.visitorFor(SHOP)) this.follow('chuan');
    await super.visitorLeaves(visitor);
    this.setShown('ke', false);
    this.show('di');
    tween(this.at('di')).to(0.8, HERE).start();
  }

  protected override updateChooseView(): void {
    super.updateChooseView();
    for (const [index, button] of this.buttons.entries())
      for (const icon of button.children) {
        if (!icon.name.startsWith('icon_')) continue;
        icon.active = icon.name === `icon_${this.replyId(index)}`;
        touchEvent(icon, { sFunc: () => {} }); // it stands out of its button, and is tapped as well
      }
  }
}
