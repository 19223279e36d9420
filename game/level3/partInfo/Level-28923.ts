import type scene from './Level-28923.scene.ts';
import { oneByOne, PartInfoLevelBase } from './PartInfoLevelBase.ts';

const BEATS = [1, 2, 3, 4, 5, 6, 7, 8, 9];
const HOP = 26;
const [LET_GO, TOO_EARLY] = [10, 11];

/** Each part stands where the one before it can push it. In the end all of them do, and nobody can build on once he has let go. */
export default class Level28923 extends PartInfoLevelBase<typeof scene> {
  protected override readonly partInfo = oneByOne(LET_GO);
  protected override readonly uncounted = [LET_GO];
  protected override readonly boxes = {
    qiu: { id: 1, onto: 'ying1' },
    huaban: { id: 2, onto: 'ying2' },
    shu: { id: 3, onto: 'ying3' },
    jiazi: { id: 4, onto: 'ying4' },
    qiqiu: { id: 5, onto: 'ying5' },
    gongji: { id: 6, onto: 'ying6' },
    shuitong: { id: 7, onto: 'ying7' },
    mao: { id: 8, onto: 'ying8' },
    yugan: { id: 9, onto: 'ying9' },
    songshou: {
      uses: [
        { id: LET_GO, tap: 30, stays: true },
        { id: TOO_EARLY, tap: 30, stays: true, when: () => !this.check(LET_GO) },
      ],
    },
  } as const;

  protected override async winAnim(): Promise<void> {
    for (const beat of BEATS) {
      const thing = `after_${beat}` as 'after_win';
      const { y } = this.named(thing);
      this.playClickSound();
      await this.glide(thing, { y: y + HOP }, 0.12);
      await this.glide(thing, { y }, 0.1);
    }
    await super.winAnim();
  }
}
