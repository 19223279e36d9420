import type scene from './Level-26373.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** What is white in this flat is in the kitchen cupboard. */
export default class Level26373 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    flour_box: { swipe: 'right', does: () => this.#open() },
    flour: { id: 5, onto: 'nv' },
  } as const;

  protected override updateChooseView() {
    super.updateChooseView();
    if (this.curStep === 5) this.show('flour_box', 'fen');
  }

  #open() {
    this.hide('chugui', 'fen');
    this.show('flourDoor', 'flour');
  }
}
