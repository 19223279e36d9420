import { tween } from '../../../engine/tween.ts';
import type scene from './Level-29594.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const FOOT = { x: -20, y: -255, scaleX: 0.65, scaleY: 0.65 };
const TOP = { x: 130, y: -20, scaleX: 0.5, scaleY: 0.5 };

/** He climbs, the number of the floor turns, and it is the fourth one again. */
export default class Level29594 extends VisitorLevelBase<typeof scene> {
  protected override async startGame(): Promise<void> {
    await this.tell('start', 'start2', 'start3');
    await this.#climb();
    this.state = 'waitTouch';
  }

  async #goUp(): Promise<void> {
    this.playAnimation('mainRole', 'climbs');
    await tween(this.at('mainRole')).to(0.5, FOOT).to(0.7, TOP).start().done();
  }
  /** Up the stairs, and in again on the next floor. */
  async #climb(): Promise<void> {
    const man = this.at('mainRole');
    const { x, y, scaleX, scaleY } = man;
    await this.#goUp();
    await this.changeScene(() => {
      Object.assign(man, { x, y, scaleX, scaleY, active: false });
      this.setText('loupai', '4楼');
    });
    await this.comesIn('mainRole', 'right', 0.6);
    this.playAnimation('mainRole', 'animation');
  }

  protected override react(id: number): Promise<void> {
    if (this.row(id)?.trap) this.#letThrough();
    else this.#turnBack();
    return super.react(id);
  }

  protected override async loseAnim(): Promise<void> {
    await this.tell('lose');
    await this.#goUp();
    this.hide('mainRole');
    await this.tell('lose2');
  }

  /** The fifth floor is the fifth one again. */
  #letThrough(): void {
    this.setText('loupai', '5楼');
    this.setText('floor', '5楼');
    this.hide('before_1');
    this.show('after_1');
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
