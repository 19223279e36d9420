import type scene from './Level-30447.scene.ts';
import { given, PartInfoLevelBase, trap } from './PartInfoLevelBase.ts';

const BELL = 11;
/** From the bed to the window. */
const KNOTS = Array.from({ length: 10 }, (_, i) => ({ x: -95 + i * 35, y: -85 + i * 9 }));

/** Ten lengths of rope. The one with the bell brings her father to the window. */
export default class Level30447 extends PartInfoLevelBase<typeof scene> {
  protected override readonly boxes = {
    quiltBox: given(1),
    pasticBagBox: given(2),
    pillowBox: given(3),
    mouseBox: { ...given(4), ...this.drawn('mouseSk') },
    tieBox: { ...given(5), ...this.drawn('nanSk', 'tie') },
    plungerBox: given(6),
    hairBox: { ...given(7), ...this.drawn('mainSk', 'nvtoufa') },
    grassBox: given(8),
    bagBox: given(9),
    rope1Box: given(10),
    rope2Box: trap(BELL),
    trashbinBox: { swipe: 'left', makes: ['mouseSk', 'mouseBox'], does: () => this.#chaseMouse() },
    posterBox: { doubleTap: 'poster', brings: ['rope1Box'] },
    toiletBox: {
      doubleTap: 'toilet',
      stays: true,
      when: () => !this.completed.has(9) && !this.at('bagBox').active,
      brings: ['bagBox'],
      does: () => this.follow('bagOut'),
    },
  } as const;

  protected override async initSk() {
    await this.uncover();
    await this.speak('start');
    this.hide('doorway');
    await this.goesOut('startNanSk');
    await this.showTransition(() => this.hide('startNode'));
    await this.speak('reason', 'task');
    this.state = 'waitTouch';
  }

  async #chaseMouse() {
    this.show('mouse');
    await this.glide('mouse', { x: this.at('mouseBox').x }, 0.3);
    this.hide('mouse');
  }

  protected override async partAnim(id: number) {
    Object.assign(this.resultOf(id)!, KNOTS[this.completed.size - 1] ?? KNOTS[0]);
    if (id === BELL) this.swap('window', 'badManSk');
    await super.partAnim(id);
  }

  /** He has taken it away. */
  protected override async loseAnim(trap: number) {
    this.resultOf(trap)!.active = false;
    await super.loseAnim(trap);
  }

  protected override async winAnim() {
    await this.changeScene(() => {
      this.hide('imgNode'); // lies above the yard
      this.show('winNode');
    });
    await this.speak('win', 'win2', 'win3');
    this.suc();
  }
}
