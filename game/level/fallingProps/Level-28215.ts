import { tween } from '../../../engine/tween.ts';
import { FallingPropsLevelBase } from './FallingPropsLevelBase.ts';
import type scene from './Level-28215.scene.ts';

const TOO_LIGHT = 98;
const TOO_HEAVY = 106;
/** Degrees that the seesaw is tilted. */
const TILT = 16;

/** Nothing that she eats is a mistake. Only what she weighs in the end counts. */
export default class Level28215 extends FallingPropsLevelBase<typeof scene> {
  override currentWeight = 50;
  protected override readonly flight = {
    lanes: [-140.66, 0, 147],
    from: 800,
    to: 82.221,
    out: -854.267,
    seconds: 3,
    outSeconds: 0.8,
  } as const;
  protected readonly stages = [37, 56, 68, 74, 98, 106, 134];

  protected override get isLostInTheEnd(): boolean {
    return this.currentWeight <= TOO_LIGHT || this.currentWeight > TOO_HEAVY;
  }

  protected override async initS1() {
    await this.speak('10001', '10002');
    await this.glide('jiaolian_s1', { x: -560 }, 0.5);
  }

  /** Each look begins above its weight. */
  protected override stageOf(value: number): number {
    return 1 + this.stages.filter(most => value > most).length;
  }
  protected showStage(stage: number): void {
    for (const role of ['nv', 'nv_s3'] as const) this.playAnimation(role, `animation${stage + 1}` as 'animation2');
  }

  /** Right and wrong sound the same. */
  protected override setWrongTips(missed?: string): void {
    if (!missed) this.playSound('wrong_select');
  }

  protected override async initS3(isWon: boolean) {
    if (isWon) {
      this.playAnimation('nan_s3', 'animation3');
      await this.speak('10007');
      this.playAnimation('nv2_s3', 'animation3');
      return this.speak('cross', 'stuck');
    }
    const isLight = this.currentWeight <= TOO_LIGHT;
    this.tellMistake(this.getFailTips());
    if (!isLight) this.playAnimation('nan_s3', 'flies');
    tween(this.at('ban'))
      .to(0.5, { angle: isLight ? TILT : -TILT }, 'backOut')
      .start();
    await this.speak(isLight ? '10005' : '10006');
    for (const leaves of ['nan_s3', 'nv2_s3'] as const) this.playAnimation(leaves, 'animation2');
    this.glide('nv2_s3', { x: -549 }, 1);
    await this.glide('nan_s3', { x: -784 }, 1);
    await tween(this.at('ban')).to(0.4, { angle: -TILT }, 'backOut').start().done(); // nobody sits opposite any more
  }
}
