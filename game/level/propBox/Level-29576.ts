import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import { corrected, toPress } from '../../stagecraft/tipWords.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-29576.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const LAST = 9;
const ON_LAST = '您的操作已失误，正确操作为【下滑金箍，长按大圣】';
const ON_OTHERS = corrected(toPress('请走'));
/** Into her cave, or down the hill. */
const WAYS = {
  in: [
    { x: -95, y: -290, scale: 0.65 },
    { x: -95, y: -255, scale: 0.45 },
  ],
  away: [
    { x: 240, y: -560, scale: 0.7 },
    { x: 520, y: -700, scale: 0.5 },
  ],
} as const;
type Answer = 'in' | 'away' | 'bound';

/** A visitor who has shown what he is waits for her word. Only the last one is let in, with his ring tightened, or tied up at once. */
export default class Level29576 extends VisitorLevelBase<typeof scene> {
  #answer: ((answer: Answer) => void) | undefined;
  protected isTight = false;
  protected hasAnsweredLast = false;
  /** The fate of the last one, if she has lost him. */
  protected lost: 'gone' | 'fled' | undefined;

  protected override readonly boxes = {
    lfBtnBox: { tap: 40, stays: true, does: () => this.#choose('in') },
    rgBtnBox: { tap: 40, stays: true, does: () => this.#choose('away') },
    zhouBox: { swipe: 'down', brings: ['kunBox'], does: () => this.#tighten() },
    kunBox: { hold: 1, does: () => this.#choose('bound') },
  } as const;

  #choose(answer: Answer): void {
    this.answered(); // she answers a moment later
    this.#answer?.(answer);
    this.#answer = undefined;
  }
  #tighten(): void {
    this.isTight = true;
    this.tell('zhou');
  }

  /** Nothing else is tried on somebody who waits for an answer. */
  protected override allows(use: Use<NodeName<typeof scene>>): boolean {
    return super.allows(use) && (use.id === undefined || !this.#answer);
  }

  protected override get extraTip() {
    if (!this.#answer) return undefined;
    const isLast = this.at('zhouBox').active || this.isTight;
    const name = isLast ? (this.isTight ? 'kunBox' : 'zhouBox') : 'rgBtnBox';
    const tip = { rgBtnBox: toPress('请走'), zhouBox: '下滑金箍，长按大圣', kunBox: '长按大圣' }[name];
    return { ...this.wayWith(name)!, tip };
  }

  /** The last one has to be answered as well. */
  protected override get isComplete(): boolean {
    return super.isComplete && this.hasAnsweredLast;
  }

  protected override async updateRoleState(): Promise<void> {
    const isLast = this._curPropId === LAST;
    if (isLast) await this.tell('sage');
    this.show('chooseBtns');
    if (isLast) this.show('zhouBox');
    const answer = await new Promise<Answer>(resolve => {
      this.#answer = resolve;
      this.state = 'waitTouch';
    });
    this.hasAnsweredLast = isLast;
    this.state = 'checkWin';
    this.hide('chooseBtns', 'zhouBox', 'kunBox');
    const isRight = isLast ? answer === 'bound' || (answer === 'in' && this.isTight) : answer === 'away';
    if (!isRight) this.mistakes.add(isLast ? ON_LAST : ON_OTHERS);
    if (isLast && !isRight) this.lost = answer === 'away' ? 'gone' : 'fled';
    await this.tell(answer === 'bound' ? 'bound' : answer === 'in' ? 'lfBtn' : isLast ? 'rgLast' : 'rgBtn');
    this.#openDoor(answer !== 'away');
    if (isLast && isRight) return this.#goIn();
    const [first, second] = WAYS[answer === 'in' ? 'in' : 'away'];
    Object.assign(this.at('pos1'), first);
    Object.assign(this.at('pos2'), second);
    await super.updateRoleState();
    this.#openDoor(false);
  }

  #openDoor(isOpen: boolean): void {
    this.setShown('openDoor', isOpen);
    this.setShown('closedDoor', !isOpen);
  }
  /** Behind the door it is darker, and what stands before it stays outside. */
  async #goIn(): Promise<void> {
    const guest = this.served!;
    for (const { x, y, scale } of WAYS.in)
      await tween(guest).to(0.3, { x, y, scaleX: scale, scaleY: scale }).start().done();
    await this.changeScene(() => {
      Object.assign(guest, this.home);
      this.hide('openDoor');
      for (const name of ['after_men', 'after_chouti']) this.setShown(name, false);
      this.show('inside');
    });
  }

  protected override loseAnim(): Promise<void> {
    this.follow('lose');
    return this.tell(this.lost ?? 'lose');
  }
}
