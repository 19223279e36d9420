import { tween } from '../../../engine/tween.ts';
import { FallingPropsLevelBase } from './FallingPropsLevelBase.ts';
import type scene from './Level-28215.scene.ts';

const TOO_LIGHT = 98;
const TOO_HEAVY = 106;
/** Degrees that the seesaw is tilted, and how large the cub is at its first and at each further stage. */
const TILT = 16;
const SMALL = 1.15;
const GROWS = 0.1;
const ON_THE_SEESAW = 0.65;

/** Nothing that a cub eats is a mistake. Only what it weighs in the end counts. */
export default class Level28215 extends FallingPropsLevelBase<typeof scene> {
  override currentWeight = 30;
  protected override readonly flight = {
    lanes: [-140.66, 0, 147],
    from: 800,
    to: -60,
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

  protected showStage(stage: number): void {
    this.at('nv').scale = SMALL + GROWS * stage;
  }

  protected override setWrongTips(): void {}

  protected override async initS3(isWon: boolean) {
    const isLight = this.currentWeight <= TOO_LIGHT;
    this.at('nv_s3').scale = this.at('nv').scaleX * ON_THE_SEESAW;
    if (isWon) {
      await this.speak('10007', 'stuck');
      return this.suc();
    }
    this.tellMistake(this.getFailTips());
    this.playAnimation(isLight ? 'nv_s3' : 'nan_s3', 'falls');
    tween(this.at('ban'))
      .to(0.5, { angle: isLight ? TILT : -TILT }, 'backOut')
      .start();
    await this.speak(isLight ? '10005' : '10006');
    await this.wait(0.5);
    await this.lose();
  }
}
