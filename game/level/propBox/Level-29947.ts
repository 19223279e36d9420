import { tween } from '../../../engine/tween.ts';
import type scene from './Level-29947.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** At the end of the street. */
const FAR = { x: 466, y: -230, scaleX: 0.5, scaleY: 0.5 };

const [CALL, LAMP] = [1, 10];

/** She comes from far off. In the end he loses patience in any case, and what comes of it, the lamp decides. */
export default class Level29947 extends VisitorLevelBase<typeof scene> {
  protected override readonly deeds = { [CALL]: () => this.figure('mainRole').setSlot('after_koudai', 0) };

  protected override async startGame(): Promise<void> {
    const her = this.at('mainRole');
    const { x, y, scaleX, scaleY } = her;
    Object.assign(her, FAR);
    await this.tell('start');
    const figure = this.figure('mainRole');
    figure.play('walk');
    await tween(her).to(1, { x, y, scaleX, scaleY }).start().done();
    figure.play('animation');
    await this.tell('start2', 'start3');
    this.state = 'waitTouch';
  }

  protected override async winAnim(): Promise<void> {
    await this.tell('win', 'win2', 'win3');
    this.follow('marks');
    this.suc();
  }
  protected override async loseAnim(): Promise<void> {
    if (this.isFinish()) await this.tell('win');
    if (!this.isDone(LAMP)) return super.loseAnim();
    this.follow('lose');
    await this.tell('dark', 'lose2');
  }
}
