import { Skeleton } from '../../../engine/skeleton.ts';
import type scene from './Level-29343.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

type Good = 'guo' | 'wa' | 'dai' | 'cao' | 'deng';
const SACK = '313';
const DRUNK = '416';
const TRY_SECONDS = 1.8;
const LOOK_SECONDS = 0.7;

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
    this.#showLicence(false);
    if (id.endsWith('13') && id !== SACK && !this.known.includes(SACK)) {
      this.known.push(SACK);
      this.tipHelper!.delete(Number(SACK));
    }
    const { by } = this.table.secrets[id]!;
    if (by === 'chui') await this.#tries('tool_chui', 'mainSk', id === DRUNK ? 'alarms' : 'tests', id);
    else if (by === 'zheng') {
      this.state = 'checkWin';
      this.setShown('tool_zheng', false);
      this.at('mainSk').get(Skeleton)!.play('looksUp');
      await this.wait(LOOK_SECONDS);
      this.#showLicence(true);
      this.state = 'waitTouch';
      await super.find(id);
    } else {
      const thing = `laid_${by as Good}` as const;
      this.show(thing);
      await this.#tries(`tool_${by as Good}`, 'gouSk', by === 'dai' ? 'barks' : 'sniffs', id);
      this.hide(thing);
    }
  }

  /** The thing is where it is tried, and then in its place again. */
  async #tries(tool: `tool_${Good | 'chui'}`, by: 'mainSk' | 'gouSk', act: string, id: string): Promise<void> {
    this.setShown(tool, false);
    const figure = this.at(by).get(Skeleton)!;
    const before = figure.current?.name ?? 'animation';
    figure.play(act, true);
    await Promise.all([super.find(id), this.wait(TRY_SECONDS)]);
    if (figure.current?.name === act) figure.play(before, true);
    this.setShown(tool, true);
  }

  protected override judge(button: number): Promise<void> {
    this.#showLicence(false);
    return super.judge(button);
  }

  #showLicence(isShown: boolean): void {
    for (const step of [1, 2, 3, 4, 5]) this.setShown(`zheng${step}`, step === this.curStep);
    this.setShown('jiazhao', isShown);
    const officer = this.at('mainSk').get(Skeleton)!;
    if (!isShown && officer.current?.name === 'looksUp') officer.play('at_next', true);
    this.setShown('tool_zheng', !isShown);
  }
}
