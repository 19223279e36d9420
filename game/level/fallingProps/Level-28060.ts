/*
 * Runs the plank level on the shared base with the flight turned on its side: things come along x
 * while he moves along y. The total in `currentWeight` is counted in seconds and decides his look,
 * the genie's cheers and the ending. Each sign taken is remembered, because the check for a
 * hopeless run starts from the entry after it. At the end 3585 is enough, and 3600 only changes
 * what the genie says.
 */
import { FallingPropsLevelBase, type PropRecord, type Side } from './FallingPropsLevelBase.ts';
import { gives } from './gives.ts';
import type scene from './Level-28060.scene.ts';

const ENOUGH = 3585;
const HOUR = 3600;
/** From down there the genie watches. */
const BELOW = { y: -655, scale: 0.4 };

/** He planks on a carpet that flies up and down. What counts in the end are the seconds. */
export default class Level28060 extends FallingPropsLevelBase<typeof scene> {
  override currentWeight = 20;
  protected override readonly axis = 'y';
  protected override readonly flight = {
    lanes: [130, -140, -400],
    from: 544,
    to: -100,
    out: -515,
    seconds: 2.7,
    outSeconds: 0.5,
  } as const;
  protected override readonly edges = [-420, 150] as const;
  /**
   * Of the three lanes only -140 lies inside this span; 130 and -400 lie outside.
   */
  protected override readonly middle = [-263, 60] as const;
  protected readonly stages = [62, 74, 206, 442, 1082, 1200, 3045];

  protected override get isLostInTheEnd(): boolean {
    return this.currentWeight < ENOUGH;
  }

  protected lastSign: PropRecord | undefined;
  protected override taken(sign: PropRecord, side: Side): void {
    this.lastSign = sign;
    if (side !== 'middle') this.#react('pao');
  }
  /** Whether even the best of all that is still to come would be too little. */
  protected override get isSpoilt(): boolean {
    // indexOf compares by identity, so `lastSign` must be the very record from PlayConfig. Before
    // the first sign the whole run counts.
    const toCome = this.PlayConfig.slice(this.lastSign ? this.PlayConfig.indexOf(this.lastSign) + 1 : 0);
    // Folded in order, since `x2` is worth whatever has been gathered by then. After 300 at the
    // fifth sign he has 910; + 80, 512, 100 and 120 make 1722, doubled 3444: too little.
    const best = toCome.reduce((seconds, { type, value = 0, gives: gifts = {} }) => {
      if (type !== 'sign') return seconds + Math.max(0, value);
      // The 0 stands for the middle, when both sides would cost him.
      return seconds + Math.max(0, ...Object.values(gifts).map(gift => gives(gift, seconds)));
    }, this.currentWeight);
    return best < ENOUGH;
  }

  protected override async initS1() {
    await this.speak('10001', '10002');
    // Not awaited, so the hint begins while the genie is still leaving.
    this.#makeRoom();
    await this.speak('how');
  }

  async #makeRoom(): Promise<void> {
    await this.glide('qiche', { x: 560 }, 1);
    this.hide('qiche');
    Object.assign(this.at('qiche'), BELOW);
    this.show('qiche');
    await this.glide('qiche', { x: 290 }, 0.5);
  }

  protected override written(value: number): string {
    return `${value} s`;
  }

  stage = 1;
  protected showStage(stage: number): void {
    this.playAnimation('nan', `animation${stage > 1 ? stage : ''}` as 'animation2');
    // Stage 1 at the start sets his look without a cheer.
    if (stage === this.stage) return;
    this.stage = stage;
    this.#react('kaixin');
  }

  async #react(act: 'pao' | 'kaixin'): Promise<void> {
    await this.playAnimation('qiche', act, false);
    this.playAnimation('qiche', 'daiji');
  }

  protected override async initS3(isWon: boolean) {
    this.playAnimation('shen3', isWon ? 'kaixin' : 'shengqi');
    if (isWon) {
      await this.speak(this.currentWeight < HOUR ? '10003' : 'over', 'wish');
      this.playAnimation('shen3', 'wan');
      return this.speak('yao');
    }
    const grade = [74, 206, 1082].filter(least => this.currentWeight >= least).length;
    this.playAnimation('nan3', (['lost', 'lost2', 'lost3', 'lost4'] as const)[grade]!);
    await this.speak('10004');
    await Promise.all([this.glide('shen3', { x: 760 }, 0.5), this.glide('tan3', { x: 760 }, 0.5)]);
    await this.speak('10005');
  }
}
