import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-26794.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const SUITOR = 15;
const LAST_QUESTION = '6';
/** Whoever has struck steps back so much further: the other one's head lies there. */
const ROOM = 45;

export default class Level26794 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    peach: { id: 1, onto: 'tuzi' },
    pig: {
      id: SUITOR,
      hold: 1,
      when: () => this.curStep === this.stepCount,
      does: () => void this.dealShowPlayAnim('bianshenyanwu2'),
    },
  } as const;

  protected override initLevelNode() {
    super.initLevelNode();
    this.show('door_close');
  }

  /** While he changes she has only her hair to ask for. */
  protected override tell(...names: string[]) {
    return super.tell(...names.map(name => (name === LAST_QUESTION && this.isDone(SUITOR) ? 'hair' : name)));
  }
  override isQuestion(line: string) {
    return super.isQuestion(line === 'hair' ? LAST_QUESTION : line);
  }

  /** Whatever she becomes, she becomes in a puff. */
  protected override dress(name: string) {
    this.playRemoteSound(AUDIO_URL.SMOKE);
    this.dealShowPlayAnim('yanwu');
    super.dress(name);
  }

  /** She is perfect, and he is still a pig. */
  protected override get lastWords() {
    const isPerfect = this.myChoose.every(card => this.cards[card]?.isRight);
    return isPerfect && !this.isDone(SUITOR) ? 'zhu' : 'lose';
  }
  /** He has changed behind the door, and is seen when it opens. */
  protected override winAnim() {
    this.show('nan2');
    return super.winAnim();
  }
  /** Whoever has spoken strikes, and the other one falls. */
  protected override async loseAnim() {
    if (this.isDone(SUITOR)) this.show('nan2');
    await super.loseAnim();
    const suitor = this.isDone(SUITOR) ? 'nan2' : 'nan1';
    const [striker, struck] = this.lastWords === 'zhu' ? (['nv', 'nan1'] as const) : ([suitor, 'nv'] as const);
    const { x } = this.at(striker);
    await this.glide(striker, { x: (x + this.at(struck).x) / 2 }, 0.2);
    this.playAnimation(striker, 'chou', false);
    await this.wait(0.3);
    this.playRemoteSound(AUDIO_URL.HIT);
    this.playAnimation(struck, 'fei');
    this.glide(striker, { x: x + Math.sign(x - this.at(struck).x) * ROOM });
    await this.wait(1);
  }
}
