import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-29640.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const [HOT, GOAL] = [50, 17];
/** The spray and the toilet cost so many degrees. */
const TRAP = 999;

/** Eleven times three degrees. A warm drink takes away only one, and then it is never seventeen. */
export default class Level29640 extends PropBoxLevelBase<typeof scene> {
  isWarm = false;
  protected override readonly deeds = {
    4: () => this.figure('mainRole').setSlot('vest', 1),
    11: (drink: string) => {
      this.isWarm = drink === 'kele';
      if (this.isWarm) this.tellMistake(this.row(11)!.errorTips!);
    },
  };

  protected override sayStep(id: number): Promise<void> {
    if (this.isTrap(id)) this.setText('lblValue', `${this.numValue - TRAP}°`);
    return id === 11 && this.isWarm ? this.tell('warm') : super.sayStep(id);
  }

  /** He gets the cola only when it is cold. */
  protected override wayTo(step: TipId): WayTo | undefined {
    const isWarm = Number(step) === 11 && !this.at('bingkele').active;
    return isWarm
      ? { thing: this.at('kele'), gesture: 'carry', onto: this.at('bingxiang'), before: 1 }
      : super.wayTo(step);
  }

  get numValue(): number {
    return HOT - 3 * this.curStep + (this.isWarm ? 2 : 0);
  }
  protected override showProgress() {
    super.showProgress();
    this.setText('lblValue', `${this.numValue}°`);
  }

  protected override get isLostInTheEnd() {
    return this.numValue !== GOAL;
  }
}
