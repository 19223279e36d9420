import type scene from './Level-29883.scene.ts';
import { ListPictureLevelBase } from './ListPictureLevelBase.ts';

/** The bottle without a label comes last. */
export default class Level29883 extends ListPictureLevelBase<typeof scene> {
  protected override initUI(): void {
    super.initUI();
    this.at('card_item27' as never).zIndex = this.rows.length;
  }
}
