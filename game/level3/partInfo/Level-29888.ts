import type scene from './Level-29888.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

const HAMMER = 11;
const DIVES: readonly number[] = [1, 3, 4, 7, 8, 9];
/** How long he looks round next door. */
const AWAY_SECONDS = 10.5;
const X = -215;

/** Ten things hide her. Then he leaves her alone for a moment, in which the mirror has to break. */
export default class Level29888 extends PartInfoLevelBase<typeof scene> {
  protected override readonly goes = {
    away: [['nanSk', { x: -620 }, 2]],
    back: [['nanSk', { x: X }, 1]],
    win: [['nanSk', { x: X }, 1]],
  } as const;
  isEndStage = false;
  /** He has come back, and the mirror is broken. */
  isBack = false;

  protected override readonly boxes = {
    duckBox: given(1),
    lampBox: { id: 2, stays: true },
    paperBox: given(3),
    flowersBox: given(4),
    cactusBox: { onto: 'ballBox', does: () => this.#prick() },
    ballBox: { ...given(5), behind: ['cactusBox'] },
    towelBox: { id: 6, onto: 'nanSkNode' },
    soapBox: given(7),
    plasticBagBox: given(8),
    pufferNode: { hold: 1, brings: ['pufferBox'] },
    pufferBox: given(9),
    geyserBox: {
      stays: true,
      when: () => !this.#isHot,
      brings: ['temperature'],
      does: () => this.follow('hot'),
    },
    showerHeadBox: {
      uses: [
        { id: 10, onto: 'nanSkNode', needs: ['temperature'] },
        { id: 12, onto: 'nanSkNode', when: () => !this.#isHot },
      ],
    },
    cabinetBox: { when: () => this.isEndStage, brings: ['cabinet', 'hammerBox'] },
    hammerBox: { id: HAMMER, onto: 'Mirror' },
  } as const;

  get #isHot() {
    return this.at('temperature').active;
  }

  /** Under water, while something floats above her. */
  protected override async partAnim(id: number) {
    if (DIVES.includes(id)) this.hide('mainSk');
    await super.partAnim(id);
  }

  #prick() {
    this.at('ballBox').scaleY = 0.62;
    this.follow('flat');
  }

  protected override checkWin() {
    this.show('mainSk');
    if (this.state === 'over') return;
    if (this.isBack) this.finish();
    else if (this.isEndStage)
      this.state = 'waitTouch'; // she waits for him
    else if (this.completed.size === HAMMER - 1) this.#leave();
    else super.checkWin();
  }

  /** He feels the cold water, too. */
  protected override spring(trap: number, told = async () => {}) {
    return super.spring(trap, async () => {
      await told();
      await this.tell('awake');
    });
  }

  protected override winAnim() {
    this.hide('mainSk');
    return super.winAnim();
  }

  async #leave() {
    await this.speak('away');
    this.isEndStage = true;
    this.state = 'waitTouch';
    this.#lookRound();
  }

  /** When he comes back the mirror tells. Who hasn't broken it gets no second chance. */
  async #lookRound() {
    this.speak('mirror');
    await this.wait(AWAY_SECONDS);
    this.isBack = this.completed.has(HAMMER);
    if (this.isBack && this.state === 'checkWin') return; // she is still speaking of it
    if (this.isBack) return this.finish();
    this.state = 'over';
    await this.speak('back');
    this.tellMistake(this.row(HAMMER)!.errorTips!);
    this.fail();
  }
}
