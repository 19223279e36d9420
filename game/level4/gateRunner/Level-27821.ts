/*
 * Turns picks into a cleaner river. For one wall, `gain` sets the percentage added, `happens`
 * removes dirt from the panel, and `looks` swaps the tool she carries. All three go by step and
 * pick, and `answer` tells the good pick from the poor one.
 */
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-27821.scene.ts';
import { type Pick, SpeedGateLevelBase } from './SpeedGateLevelBase.ts';

/** The river below gets cleaner with each thing; the wrong one leaves half of the dirt. */
export default class Level27821 extends SpeedGateLevelBase<typeof scene> {
  protected override readonly answer = [1, 1, 1, 1, 1, 3] as const;
  protected readonly looks = {
    1: { 1: { shows: ['bianzi'] }, 2: { shows: ['xichenqi'] } },
    2: { 1: { shows: ['mao'], hides: ['bianzi', 'xichenqi'] }, 2: { shows: ['wang'], hides: ['bianzi', 'xichenqi'] } },
    3: { 1: { shows: ['zuan'], hides: ['mao', 'wang'] }, 2: { shows: ['saoba'], hides: ['mao', 'wang'] } },
    4: { 1: { shows: ['xiangshui'], hides: ['zuan', 'saoba'] }, 2: { shows: ['xiaodu'], hides: ['zuan', 'saoba'] } },
    5: {
      1: { shows: ['nvpu'], hides: ['xiangshui', 'xiaodu'] },
      2: { shows: ['mingfan'], hides: ['xiangshui', 'xiaodu'] },
    },
    6: {
      1: { shows: ['che'], hides: ['nvpu', 'mingfan'] },
      2: { shows: ['citie'], hides: ['nvpu', 'mingfan'] },
      3: { shows: ['che', 'dianci'], hides: ['nvpu', 'mingfan'] },
    },
  } as const;
  protected override readonly seconds = 5;
  protected override readonly goesBack = true;

  protected override opening() {
    return this.speak('start');
  }
  protected override gain(step: number, pick: Pick) {
    // Pick 9 earns nothing, and in `happens` it leaves both pieces of dirt.
    if (pick === 9) return 0;
    // Six good picks add 5 × 16 + 20 = 100. One poor pick at wall 3 adds 8 instead of 16, so the
    // sum is 92.
    return pick === this.answer[step - 1] ? (step === 6 ? 20 : 16) : 8;
  }
  protected override scoreText() {
    return `河水干净${this.curScore}%`;
  }

  /** The race is swum, whatever the river is like. */
  protected override async leave(): Promise<void> {
    // The race has to be on screen before it can glide, so this is awaited first.
    await this.changeScene(() => this.show('swimNode'));
    await this.glide('race', { x: -600 }, 2.5);
  }

  protected override happens(step: number, pick: Pick) {
    const dirt = (which: 1 | 2) => `dirty${step}_${which}` as NodeName<typeof scene>;
    if (pick !== 9) this.hide(dirt(2));
    if (pick === this.answer[step - 1]) this.hide(dirt(1));
  }
}
