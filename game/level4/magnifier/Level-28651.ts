import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { fisherYatesShuffle, follow, playSpineCallBack, touchEvent } from '../../common/LevelUtil.ts';
import type { NodeName } from '../../common/scene.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import { lean } from '../../stagecraft/verdictButtons.ts';
import { beforehand } from '../../stagecraft/ways.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { GlassLevelBase } from './GlassLevelBase.ts';
import type scene from './Level-28651.scene.ts';

type S = typeof scene;

type Side = 'left' | 'right';
const SIDES = ['left', 'right'] as const;
const BUBBLES = { left: 'talk2', right: 'talk3' } as const;
/** Lines of a candidate: the one to pick is uncovered, the other one is, the verdict was right, it was wrong. */
const SAYS = { right: 1, other: 2, judgedRight: 3, judgedWrong: 4 } as const;

/** Two who look alike come at each step, and the glass shows which of them to pick. At the last step it is both. */
export default class Level28651 extends GlassLevelBase<S> {
  declare protected readonly table: StepTable & { readonly rightAnimName: Readonly<Record<number, string>> };
  /** How everybody sees them, and the two truths, which are dealt anew in each play. */
  protected readonly looks = { seen: 'animation', true: ['animation2', 'animation3'] };

  override onLevelReady(): void {
    this.setTips(this.rows);
    for (const child of this.named('backNvLayer').children) child.active = false;
    for (const [index, button] of this.named('chooseBtns').children.entries()) this.initChooseBtn(button, index);
    this.#open();
  }

  async #open(): Promise<void> {
    await this.showHeroAndTalk('start');
    this.show(this.#node('shou'));
    this.initGlassTouchEvent();
    this.updateStep(1);
  }
  #node(name: string): NodeName<S> {
    return name as NodeName<S>;
  }

  // ---- talk ----------------------------------------------------------------------------------------

  /** The host speaks; the glass is put away meanwhile. */
  protected showHeroAndTalk(line: 'start' | 'win' | 'lose'): Promise<void> {
    this.show(this.#node('huangshang'));
    this.hide(this.#node('glassBox'), this.#node('shou'));
    return this.speakIn(this.#node('talk1'), line);
  }

  protected showStepTalk(side: Side, kind: keyof typeof SAYS): Promise<void> {
    return this.speakIn(this.#node(BUBBLES[side]), `${this.curStep}_${SAYS[kind]}`);
  }

  // ---- looks ---------------------------------------------------------------------------------------

  protected override updateStep(step: number): void {
    super.updateStep(step);
    this.hide(this.#node('huangshang'));
    this.show(this.#node('glassBox'));
    const dealt = fisherYatesShuffle([...this.looks.true]);
    for (const [i, side] of SIDES.entries()) {
      playSpineCallBack(this.behind(side), dealt[i]!, true);
      playSpineCallBack(this.front(side), this.looks.seen, true);
    }
    this.updateChooseBtns(false);
  }

  /** The name of an area ends with the side of its candidate. */
  protected override finishStepFindArea(area: Node): void {
    const side = area.name.split('_')[1] as Side;
    playSpineCallBack(this.front(side), lookOf(this.behind(side)), true);
    this.hide(this.#node('shou'));
    if (!this.named('chooseBtns').active) this.updateChooseBtns(true);
    this.playGlassBackAnim();
    this.showStepTalk(side, this.#isToPick(side) ? 'right' : 'other');
  }

  /** Only whoever has been looked at can be known as the right one. */
  #isToPick(side: Side): boolean {
    return lookOf(this.front(side)) === this.table.rightAnimName[this.curStep];
  }

  // ---- verdicts ------------------------------------------------------------------------------------

  protected updateChooseBtns(visible: boolean): void {
    this.named('chooseBtns').active = visible;
    if (visible && this.curStep === this.maxStep) lean(...this.named('chooseBtns').children.slice(0, 2));
  }

  /** At the last step, one candidate's button dropped on the other's gives the button for both. */
  protected initChooseBtn(button: Node, index: number): void {
    const home = button.position;
    const [first, second, both] = this.named('chooseBtns').children as [Node, Node, Node];
    const moves = () => this.curStep === this.maxStep && button !== both;
    touchEvent(button, {
      sFunc: () => {
        if (!moves()) return;
        for (const each of [first, second]) each.stopTweens();
        Object.assign(button, home, { zIndex: 1 });
      },
      mFunc: touch => moves() && follow(button, touch),
      eFunc: ({ lifted }) => {
        button.zIndex = 0;
        const moved = Math.hypot(button.x - home.x, button.y - home.y) > 1;
        if (moved && isOn(button, button === first ? second : first)) {
          for (const each of [first, second, both]) each.active = each === both;
        } else if (!moved && lifted) this.handleChooseClick(index);
        button.position = home;
      },
    });
  }

  /** First a look at both. */
  protected override wayTo(step: TipId): WayTo | undefined {
    if (Number(step) !== this.curStep) return undefined;
    const hidden = this.areas.find(area => !this.found.has(area));
    if (hidden) return beforehand(this.wayToArea(hidden), this.curStep === this.maxStep ? 2 : 1);
    const [first, second, both] = [this.named('choose1'), this.named('choose2'), this.named('choose3')];
    if (both.active) return { thing: both, gesture: 'tap' };
    if (this.curStep === this.maxStep) return { thing: first, gesture: 'carry', onto: second, before: 1 };
    return { thing: this.#isToPick('left') ? first : second, gesture: 'tap' };
  }

  protected async handleChooseClick(index: number): Promise<void> {
    if (this.state !== 'waitTouch') return;
    this.saveDeed();
    this.judged = this.curStep;
    this.state = 'checkWin';
    this.playClickSound();
    this.updateChooseBtns(false);
    const side = index === 0 ? 'left' : 'right';
    const picked = this.foundAll && (this.curStep === this.maxStep ? index === 2 : this.#isToPick(side));
    if (picked) this.playRightOnce(this.front(side));
    else this.playErrorOnce(this.front(side));
    await this.showStepTalk(side, picked ? 'judgedRight' : 'judgedWrong');
    const kept = this.named('backNvLayer').children[this.curStep - 1]!;
    kept.active = true;
    playSpineCallBack(kept, lookOf(this.front(side)), true);
    this.finishStep(picked);
  }

  protected async closing(won: boolean): Promise<void> {
    this.show(this.#node('huangshang'));
    playSpineCallBack(this.named('huangshang'), won ? this.looks.seen : this.looks.true[0]!, true);
    await this.showHeroAndTalk(won ? 'win' : 'lose');
  }
}

const lookOf = (figure: Node): string => figure.get(Skeleton)!.current!.name;
