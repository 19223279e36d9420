import type scene from './Level-29343.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

const SACK = '313';
const LICENCE = '17';

/** The dog may smell the sack before its driver comes, and remembers it. The phone becomes a licence until that is tapped. */
export default class Level29343 extends UnderGlassLevelBase<typeof scene> {
  protected override readonly boxes = {
    jiazhao: { tap: 30, stays: true, does: () => this.#showLicence(false) },
  } as const;
  protected override readonly repeats = true;

  /** There is nothing to try or to judge before the driver has spoken. */
  protected override async updateStep(step: number): Promise<void> {
    await super.updateStep(step, false);
    this.state = 'checkWin';
    await this.actOut(`${step}`, `hi_${step}`);
    this.state = 'waitTouch';
    for (const button of ['choose1', 'choose2']) this.setShown(button, true);
  }

  protected override async find(id: string): Promise<void> {
    this.#showLicence(id.endsWith(LICENCE));
    if (id.endsWith('13') && id !== SACK && !this.known.includes(SACK)) {
      this.known.push(SACK);
      this.tipHelper!.delete(Number(SACK));
    }
    await super.find(id);
  }

  protected override judge(button: number): Promise<void> {
    this.#showLicence(false);
    return super.judge(button);
  }

  #showLicence(isShown: boolean): void {
    for (const step of [1, 2, 3, 4, 5]) this.setShown(`zheng${step}`, step === this.curStep);
    this.setShown('jiazhao', isShown);
    this.setShown('tool_zheng', !isShown);
  }
}
