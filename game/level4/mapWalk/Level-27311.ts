import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import type scene from './Level-27311.scene.ts';
import { MapWalkLevelBase } from './MapWalkLevelBase.ts';

const DRESSING = 1;
const EXERCISE = 2;
const BATH = 3;
type Scene = typeof scene;
/** The number of the tip for what she wears. */
const CLOTHES = 2;

/** She hides behind a newspaper, and is led to the sign. Who dresses wrongly for sport only notices by her face, after it. */
export default class Level27311 extends MapWalkLevelBase<Scene> {
  hasWrongClothes = false;
  /** The newspaper is down. */
  isFound = false;
  protected override readonly boxes = {
    DSlide101: { for: 1, stays: true, does: () => this.#isSeen() },
    moveRole: { id: 1, onto: 'lu', stays: true, when: () => this.isFound, does: () => this.nextMap() },
  } as never;

  /** What washes or dries her may as well be put into the bathtub. */
  protected override boxOf(thing: Node): Handling<NodeName<Scene>> {
    const box = super.boxOf(thing);
    const isRight = this.rightList[BATH - 1]!.includes(thing.name);
    const inBath = usesOf(box).flatMap(use =>
      use.onto === 'box' ? { ...use, onto: 'yugang' as string as NodeName<Scene> } : [],
    );
    return isRight ? { ...box, uses: [...usesOf(box), ...inBath] } : box;
  }

  /** Whoever wants to lead her away first is shown the newspaper. */
  protected override initAllEvent(): void {
    super.initAllEvent();
    const showPaper = () => {
      if (!this.isFound && this.state === 'waitTouch') this.showWay(this.named('DSlide101'), 'down');
    };
    for (const kind of ['touchEnd', 'touchCancel'] as const) this.named('box').on(kind, showPaper, this);
    this.named('lu').on('touchEnd', () => this.#showSign(), this);
  }
  /** She doesn't go to the sign by herself when it is tapped. */
  #showSign(): void {
    if (this.state !== 'waitTouch') return;
    this.answered();
    if (this.isFound) this.guide({ thing: this.named('moveRole'), gesture: 'carry', onto: this.named('lu') });
    else this.guide({ thing: this.named('DSlide101'), gesture: 'down' });
  }

  #isSeen(): void {
    this.isFound = true;
    this.glide('DSlide101', { y: -850 });
    this.addBox(this.named('moveRole'));
  }

  protected override async doEnd(): Promise<void> {
    if (this.curStep === EXERCISE && this.hasWrongClothes) this.change('nv', { shows: ['hongzhong'] as never[] });
    return super.doEnd();
  }

  protected override hasAll(step: number): boolean {
    return super.hasAll(step) && !(step === EXERCISE && this.hasWrongClothes);
  }

  protected override async checkWin(): Promise<void> {
    if (this.curStep === EXERCISE && this.hasWrongClothes) await this.tell('swollen');
    if (this.curStep !== DRESSING || this.hasAll(DRESSING)) return super.checkWin();
    this.hasWrongClothes = true;
    this.tellMistake(this.row(CLOTHES)!.errorTips!);
    await this.tell('2001');
    await this.nextMap();
    return this.finishCurStep();
  }

  protected override resume(): void {
    this.hasWrongClothes = false;
    super.resume();
  }
}
