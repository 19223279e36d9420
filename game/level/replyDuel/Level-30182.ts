import type scene from './Level-30182.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** A boy says things, and they happen. Each reply shows its thing above its words. */
export default class Level30182 extends ReplyDuelLevel<typeof scene> {
  protected override updateChooseView(): void {
    super.updateChooseView();
    for (const [index, button] of this.chooseLayer.children.entries())
      for (const icon of button.children)
        if (icon.name.startsWith('icon_')) icon.active = icon.name === `icon_${this.replyId(index)}`;
  }
}
