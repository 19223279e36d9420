import type scene from './Level-30447.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const BELL = 11;
const tied = (id: number) => ({ id, onto: 'mainNode' }) as const;
/** From the bed to the window. */
const KNOTS = Array.from({ length: 10 }, (_, i) => ({ x: -95 + i * 35, y: -85 + i * 9 }));

/** Ten lengths of rope. The one with the bell brings her father to the window. */
export default class Level30447 extends PartInfoLevelBase<typeof scene> {
  protected override readonly boxes = {
    quiltBox: tied(1),
    pasticBagBox: tied(2),
    pillowBox: tied(3),
    mouseBox: { ...tied(4), ...this.drawn('mouseSk') },
    tieBox: { ...tied(5), ...this.drawn('nanSk', 'tie') },
    plungerBox: tied(6),
    hairBox: { ...tied(7), ...this.drawn('mainSk', 'nvtoufa') },
    grassBox: tied(8),
    bagBox: tied(9),
    rope1Box: tied(10),
    rope2Box: { ...tied(BELL), unchecked: true },
    trashbinBox: { swipe: 'left', makes: ['mouseSk', 'mouseBox'], does: () => this.#chaseMouse() },
    posterBox: { doubleTap: 'poster', brings: ['rope1Box'] },
    toiletBox: {
      doubleTap: 'toilet',
      stays: true,
      when: () => !this.at('bagBox').active,
      brings: ['bagBox'],
    },
  } as const;

  protected override async initSk() {
    await this.uncover();
    await this.speak('start');
    await this.goesOut('startNanSk');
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

  protected override async winAnim() {
    await this.changeScene(() => {
      this.hide('imgNode'); // lies above the yard
      this.show('winNode');
    });
    await this.speak('win', 'win2', 'win3');
    this.suc();
  }
}
