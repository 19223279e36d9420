import type { NodeName, SlotsOf } from '../../common/scene.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type scene from './Level-25679.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

type Slot = SlotsOf<typeof scene, 'nv'>;

/** For each choice: on which side the right thing is, what she wears then, and what otherwise; and what she takes off for it. */
const CHOICES: readonly (readonly [side: 'leftNode' | 'rightNode', right: Slot, wrong: Slot, off?: Slot])[] = [
  ['rightNode', 'toufa1', 'toufa2', 'hair'],
  ['rightNode', 'fashi1', 'fashi2'],
  ['leftNode', 'yifu1', 'yifu2', 'clothes'],
  ['rightNode', 'shouchi1', 'shouchi2'],
  ['leftNode', 'huazhuang1', 'huazhuang2'],
  ['rightNode', 'xiezi1', 'xiezi2', 'shoes'],
];
const AXE = 7;
const WRONG = 10;

/** Six choices, and one thing that nobody offers her. What was wrong shows on the hill. */
export default class Level25679 extends RegisterEventLevelBase<typeof scene> {
  curStep = 1;

  protected override readonly boxes = {
    leftNode: { uses: this.#offers('leftNode') },
    rightNode: { uses: this.#offers('rightNode') },
    chuanglian1: { swipe: 'right', past: 8, brings: ['chuanglian2', 'futou'] },
    futou: {
      id: AXE,
      onto: 'roleArea',
      hides: ['penzai', 'after_unarmed'],
      does: () => this.change('nv', { shows: ['futou'] }),
    },
  } as const;

  get isDressed() {
    return this.curStep > CHOICES.length;
  }

  #offers(side: 'leftNode' | 'rightNode') {
    return CHOICES.map(([rightSide, right, wrong, off], i) => {
      const isRight = rightSide === side;
      const does = () => this.change('nv', { shows: [isRight ? right : wrong], hides: off ? [off] : [] });
      return {
        id: i + 1 + (isRight ? 0 : WRONG),
        tap: 50,
        stays: true,
        when: () => this.curStep === i + 1,
        does,
      } as const;
    });
  }

  /** The last choice ends it: the axe comes first. */
  protected override wayTo(step: TipId) {
    return Number(step) === CHOICES.length && !this.completed.has(AXE) ? undefined : super.wayTo(step);
  }

  protected override async opening() {
    await this.speak('start', 'start2', 'ask1');
  }

  protected override async takeStep(id: number) {
    this.completed.add(id);
    this.tipHelper!.delete(id % WRONG);
    this.state = 'checkWin';
    if (id !== AXE) this.#nextOffer();
    await this.tellDeed(id <= WRONG, this.row(id)!.errorTips!, () => this.sayStep(id));
    if (this.isDressed) return this.#leave();
    this.state = 'waitTouch';
    const isUnarmed = this.curStep === CHOICES.length && !this.completed.has(AXE);
    this.tell(...(id === AXE ? [] : [`ask${this.curStep}`]), ...(isUnarmed ? ['unarmed'] : []));
  }

  protected override get isComplete() {
    return this.isDressed;
  }

  #nextOffer() {
    this.hide(`l${this.curStep}` as NodeName<typeof scene>, `r${this.curStep}` as NodeName<typeof scene>);
    this.curStep++;
    if (this.isDressed) this.hide('leftNode', 'rightNode');
    else this.show(`l${this.curStep}` as NodeName<typeof scene>, `r${this.curStep}` as NodeName<typeof scene>);
  }

  async #leave() {
    this.state = 'over';
    if (!this.completed.has(AXE)) await this.mistake('您的操作已失误，正确操作为【右滑窗帘，拖动斧头给女孩】');
    await this.changeScene(() => {
      this.show('hill');
      this.hide(
        'door',
        'di',
        'penzai',
        'after_unarmed',
        'futou',
        'chuanglian1',
        'chuanglian2',
        'leftNode',
        'rightNode',
      );
      this.at('nv').x = -190;
      if (this.completed.has(WRONG + 2)) this.change('nv', { shows: ['weiba'] }); // what has cat's ears grows a tail
    });
    this.playSound('bear');
    await this.speak('bear');
    this.finish();
  }

  /** The bear was larger than he is. */
  #showBoy() {
    this.at('xiong').scale = 1;
    this.playAnimation('xiong', 'boy');
  }

  protected override async winAnim() {
    this.playAnimation('nv', 'brave');
    await this.wait(1);
    this.#showBoy();
    this.playAnimation('nv', 'animation');
    await this.speak('win', 'win2');
    this.suc();
  }

  protected override async loseAnim() {
    this.playAnimation('nv', 'flees');
    await this.glide('nv', { x: -760 }, 1);
    this.#showBoy();
    await super.loseAnim();
  }
}
