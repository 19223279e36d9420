import type scene from './Level-25754.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Each young man is just right for somebody else. The last one gets the aunt's own hand. */
export default class Level25754 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    shou_box: { id: 5, onto: 'xiaohuo' },
    xiaohuo: { id: 5, onto: 'shou_box' },
  } as const;

  protected override updateChooseView() {
    super.updateChooseView();
    if (this.curStep === 5) this.show('shou_box');
  }
}
