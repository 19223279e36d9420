import { Label } from '../../../engine/label.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import { FallingPropsLevelBase, type PropRecord, type Side } from './FallingPropsLevelBase.ts';
import type scene from './Level-28689.scene.ts';

const HEALED = 6;
const WARMTH = '30';

/** A frozen grandmother is pushed to the hospital. On the way she thaws. */
export default class Level28689 extends FallingPropsLevelBase<typeof scene> {
  protected override readonly flight = {
    lanes: [-145, 0, 145],
    from: 800,
    to: -48.465,
    out: -854.267,
    seconds: 3.3,
    outSeconds: 0.9,
  } as const;
  protected override readonly middle = [-50, 50] as const;
  protected readonly stages = [6, 18, 33, 61, 100];
  /** What falls on the girl or the stretcher is not lost. */
  protected override readonly helps = [70, 20] as const;
  _isWarm = false;

  override onLevelReady(): void {
    onClickEvent(this.named('step5ClickBox'), () => this.#warmUp());
    super.onLevelReady();
    this.playAnimation('nai', 'cold'); // not frozen yet
    this.hide('danjia', 'laonainai_hp');
  }

  protected override async initS1() {
    await this.speak('start');
    this.playLevelSound('freezes');
    this.playAnimation('nai', 'a1');
    await this.wait(1);
    this.show('danjia', 'laonainai_hp');
    await this.speak('start2', 'start3');
  }

  #warmUp() {
    if (this._isWarm) return;
    this._isWarm = true;
    this.playClickSound();
    this.show('hot');
    this.at('kongtiao').find('right_side/title')!.get(Label)!.text = '空调25°';
  }

  protected override isReady({ shows }: PropRecord): boolean {
    return shows !== 'kongtiao' || this._isWarm;
  }

  /** Out of the warm air conditioner comes warm air on both sides. */
  protected override textOf(sign: PropRecord, side: Side): string {
    return sign.shows === 'kongtiao' && this._isWarm ? WARMTH : super.textOf(sign, side);
  }

  protected override taken({ shows }: PropRecord, side: Side): void {
    if (shows !== 'bao' || side === 'middle') return;
    for (const role of ['nai', 'nai3'] as const)
      this.change(role, { shows: [side === 'left' ? 'chuangketie' : 'bengdai'] });
  }

  protected override written(value: number): string {
    return `${value}/${this.stages.at(-1)}`;
  }

  protected override updateTZValue(change: number): void {
    super.updateTZValue(Math.max(-this.currentWeight, change));
  }

  /** Once she is well she needs the stretcher no more. */
  protected showStage(stage: number): void {
    for (const role of ['nai', 'nai3'] as const) this.playAnimation(role, `a${stage as 1}`);
    if (stage < HEALED) return;
    this.hide('danjia', 'danjia3', 'laonainai_hp');
    this.playAnimation('sunnv', 'at_10003');
  }

  protected override async initS3(isWon: boolean) {
    if (!isWon) return super.initS3(false);
    await this.speak('10003', 'bing', 'yao');
  }
}
