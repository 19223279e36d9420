import type scene from './Level-28659.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

const DOOR = 12;
/** There and back. */
const JUMPS = [
  [14, 22],
  [-14, -22],
  [20, 16],
  [-20, -16],
  [14, 22],
  [-14, -22],
] as const;

/**
 * Things with a tie belong to a man with a job. Opening the door before all is ready loses; afterwards it opens by itself.
 */
export default class Level28659 extends TrayLevelBase<typeof scene> {
  protected override readonly door = DOOR;
  protected override readonly boxes = {
    men: { id: DOOR, tap: 60 },
    doumaobang: {
      id: 10,
      onto: 'niao',
      makes: ['zhaopian'],
      when: () => this.completed.has(9),
      does: () => this.#play(),
    },
    zhaopian: { id: 11, onto: 'xiangkuang' },
  } as const;

  /** The bird jumps at the toy, and its tie with it. It keeps the toy. */
  async #play(): Promise<void> {
    this.show('wan');
    for (const [x, y] of JUMPS) {
      const jump = (name: 'niao' | 'after_9') =>
        this.glide(name, { x: this.at(name).x + x, y: this.at(name).y + y }, 0.2);
      await Promise.all([jump('niao'), jump('after_9')]);
    }
  }

  protected override async winAnim(): Promise<void> {
    this.setShown('before_12', false);
    await this.comeIn();
    await super.winAnim();
  }
}
