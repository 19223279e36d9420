import type { Node } from '../../../engine/node.ts';
import { random } from '../../../engine/random.ts';
import type { Touch } from '../../../engine/touch.ts';
import { type Tween, tween } from '../../../engine/tween.ts';
import { NamedGestureLevelBase } from '../../stagecraft/NamedGestureLevelBase.ts';
import { fillCard } from '../../stagecraft/pictures.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import { waveHand } from '../../stagecraft/waveHand.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-28280.scene.ts';

type Side = -1 | 1;
interface Sign {
  readonly id: string;
  readonly props: string;
  readonly icon: string;
  /** Where the one is who needs it. */
  readonly side: Side;
}

const FLIGHT_SECONDS = 6.5;
/** So much faster it comes to players who have asked, and look the right way. */
const HURRY = 3;
const TURN_SECONDS = 0.3;
const FAR = { x: 0, y: 300, scale: 0.5 };
const APART = 62;
const LANDS = { x: 235, y: -290 };
/** There the mother has her hands, and on the other side the baby. */
const HANDS = { x: 210, y: -200 };
/** There is one bottle for two, until the flower pot gives up another one. */
const OXYGEN = 7;
/** The family is pushed round like this, whichever way. */
const PUSH = 15;

/** A nurse throws what a mother and her baby need, anywhere. Whoever the family looks at gets it. */
export default class Level28280 extends NamedGestureLevelBase<typeof scene> {
  declare protected readonly table: StepTable & { readonly levelConfig: readonly Sign[] };
  protected override get offer() {
    return '点击复活按钮复活到错误操作前';
  }
  protected override readonly boxes = {
    doubleClickPengzai: {
      when: () => this.isS7Click && !this.isDoubleYangqi,
      does: () => this.#findBottle(),
    },
  } as const;
  /** From 1 on. */
  override curStep = 0;
  /** Which way the family looks. */
  nvPosType: Side = -1;
  /** The flower pot has been spoken of. */
  isS7Click = false;
  isDoubleYangqi = false;
  /** Where the thing comes down. */
  type: Side = 1;
  protected isTurning = false;
  #flight: Fleeting<Tween<Node> | undefined>;

  protected override async startGame(): Promise<void> {
    await this.tell('start', 'start_2');
    this.daojuMoveAnim();
  }

  override isQuestion(line: string): boolean {
    return line.startsWith('hint_');
  }

  private get item(): Sign {
    return this.getLevelData(this.table.levelConfig, this.curStep);
  }

  // ---- a thing comes -----------------------------------------------------------------------------

  /** The hint is said first. */
  protected async daojuMoveAnim(): Promise<void> {
    this.curStep++;
    this.type = random() < 0.5 ? -1 : 1;
    this.state = 'waitTouch';
    this.isS7Click = false;
    await this.tell(`hint_${this.curStep}`);
    if (this.isEnd) return; // the time was over
    this.isS7Click = this.curStep === OXYGEN;
    if (this.curStep <= 2 && this.item.side !== this.nvPosType) waveHand(this.at('guideHand'));
    this.#fly('middle_side', this.type, () => this.checkResult());
  }

  #fly(name: 'left_side' | 'middle_side' | 'right_side', side: Side, arrive = () => {}): void {
    const sign = this.at(name);
    sign.stopTweens();
    fillCard(sign, this.item.props, this.named('iconSpriteNodes').child(this.item.icon));
    const apart = name === 'middle_side' ? 0 : APART * side;
    Object.assign(sign, { ...FAR, x: apart, opacity: 255, active: true });
    this.#flight = tween(sign)
      .to(FLIGHT_SECONDS, { x: LANDS.x * side, y: LANDS.y, scale: 1 })
      .call(arrive)
      .start();
  }

  /** Now there is one for each side. */
  #findBottle(): void {
    this.isDoubleYangqi = true;
    this.at('middle_side').stopTweens();
    this.hide('middle_side', 'yangqi');
    this.#fly('left_side', -1, () => this.checkResult());
    this.#fly('right_side', 1);
  }

  /** Whichever way they look now, each gets one. */
  protected override get isComplete(): boolean {
    return this.isDoubleYangqi;
  }

  // ---- the family turns --------------------------------------------------------------------------

  /** A swipe turns them once, however long it takes. */
  #hasTurned: Fleeting = false;
  protected override addTouchEvent(thing: Node): void {
    super.addTouchEvent(thing);
    thing.on('touchStart', () => this.#begin(), this);
    if (thing.name === 'HSlideRole') thing.on('touchMove', (touch: Touch) => this.#push(touch), this);
  }
  #begin(): void {
    this.#hasTurned = false;
    if (this.state === 'waitTouch') this.hide('guideHand');
  }
  #push(touch: Touch): void {
    const isFar = Math.abs(touch.at.x - touch.startAt.x) > PUSH;
    if (this.state !== 'waitTouch' || this.isTurning || this.#hasTurned || !isFar) return;
    this.#hasTurned = true;
    this.answered();
    this.turn();
  }

  protected async turn(): Promise<void> {
    this.isTurning = true;
    this.nvPosType = -this.nvPosType as Side;
    const family = this.at('nan_box');
    await tween(family)
      .to(TURN_SECONDS, { scaleX: Math.abs(family.scaleY) * this.nvPosType })
      .start()
      .done();
    this.isTurning = false;
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    if (Number(step) !== this.curStep) return undefined;
    const isReady = this.isDoubleYangqi || this.item.side === this.nvPosType;
    if (isReady && (this.isDoubleYangqi || step !== `${OXYGEN}`))
      return { thing: this.at('nan_box'), gesture: 'sideways', waits: `不用转身，等着接${this.item.props}` };
    if (step === `${OXYGEN}`) return this.wayWith('doubleClickPengzai'); // once it has been spoken of
    return { thing: this.at('nan_box'), gesture: 'sideways' };
  }

  /** A family that looks the right way already need not wait for long. */
  override func_getTips(): string {
    if (this.#flight && this.wayTo(`${this.curStep}`)?.waits) this.#flight.speed = HURRY;
    return super.func_getTips();
  }

  // ---- it is there -------------------------------------------------------------------------------

  protected async checkResult(): Promise<void> {
    this.state = 'checkWin';
    const step = this.curStep;
    const isWanted = this.isDoubleYangqi || this.item.side === this.nvPosType;
    const isRight = step === OXYGEN ? this.isDoubleYangqi : isWanted;
    this.saveDeed();
    if (!isRight) this.wrong(step);
    this.verdict(isRight, this.at('nan_box'));
    this.hide('msg');
    this.#handOver();
    await this.tell(this.isDoubleYangqi ? 'both' : `${step}_${isWanted ? 1 : 0}`);
    if (isRight) this.tipsDelete(step);
    await this.wait(0.4);
    if (step < OXYGEN) this.daojuMoveAnim();
    else this.finish();
  }

  /** To the one whom they look at, or one for each. */
  #handOver(): void {
    for (const name of ['left_side', 'middle_side', 'right_side'] as const) {
      const sign = this.at(name);
      if (!sign.active) continue;
      const side = name === 'middle_side' ? this.nvPosType : Math.sign(sign.x);
      tween(sign)
        .to(0.35, { x: HANDS.x * side, y: HANDS.y, scale: 0.2 }, 'quadIn')
        .set({ active: false })
        .start();
    }
  }

  protected override async winAnim(): Promise<void> {
    await this.tell('won', 'won_2', 'won_3');
    return this.suc(0.5);
  }
  protected override loseAnim(): Promise<void> {
    return this.tell('lost', 'lost_2');
  }

  protected override resume(): void {
    super.resume();
    const family = this.at('nan_box');
    family.scaleX = Math.abs(family.scaleY) * this.nvPosType; // they may have been turning
    this.isTurning = false;
    this.hide('left_side', 'right_side', 'middle_side');
    this.curStep--;
    this.daojuMoveAnim();
  }
}
