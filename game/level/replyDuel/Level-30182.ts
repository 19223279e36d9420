import { tween } from '../../../engine/tween.ts';
import type scene from './Level-30182.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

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

  protected override updateChooseView(): void {
    super.updateChooseView();
    for (const [index, button] of this.chooseLayer.children.entries())
      for (const icon of button.children)
        if (icon.name.startsWith('icon_')) icon.active = icon.name === `icon_${this.replyId(index)}`;
  }
}
