import { tween } from '../../../engine/tween.ts';
import type scene from './Level-29594.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** He climbs, the number of the floor turns, and it is the fourth one again. */
export default class Level29594 extends VisitorLevelBase<typeof scene> {
  protected override react(id: number): Promise<void> {
    if (this.row(id)?.trap) this.#letThrough();
    else this.#turnBack();
    return super.react(id);
  }

  /** The fifth floor is the fifth one again. */
  #letThrough(): void {
    this.setText('loupai', '5楼');
    this.hide('after_1');
    this.show('before_1');
  }

  #turnBack(): void {
    this.setText('loupai', '5楼');
    tween(this.at('loupai'))
      .to(0.3, { scale: 1.5 })
      .call(() => this.setText('loupai', '4楼'))
      .to(0.3, { scale: 1 })
      .start();
  }
}
