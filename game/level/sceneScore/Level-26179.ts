import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type scene from './Level-26179.scene.ts';
import { type Side, UpgradeContestLevelBase } from './UpgradeContestLevelBase.ts';

/** How far the buttons lean towards each other. */
const LEAN = 45;
const SIDES = ['left', 'right'] as const;
const REPAYS: { readonly [id: number]: Side } = { 101: 'left', 102: 'right' };
const BUTTONS = { left: 'btnLeft', right: 'btnRight' } as const;
const CUBS = { left: ['bao', 'baoTuo'], right: ['huli', 'huTuo'] } as const;

/**
 * Two buttons ask for one of them. Nobody says that they can't be pushed into one. Ten years later both want to repay him, and
 * are hungry: first they have to go to the mountain.
 */
export default class Level26179 extends UpgradeContestLevelBase<typeof scene> {
  readonly out: Side[] = [];

  protected override readonly boxes = {
    btn1: {
      uses: [
        { onto: 'btn3', hides: ['btn1', 'btn3'], brings: ['btn2'] },
        { tap: 30, stays: true, does: () => this.#refuse('btn1', 105) },
      ],
    },
    btn3: {
      uses: [
        { onto: 'btn1', hides: ['btn1', 'btn3'], brings: ['btn2'] },
        { tap: 30, stays: true, does: () => this.#refuse('btn3', 106) },
      ],
    },
    btn2: { id: 100, tap: 30, does: () => this.#takeIn() },
    baoTuo: this.#wayOut('left'),
    huTuo: this.#wayOut('right'),
  } as const;
  protected override readonly changes = {
    4: () => this.change('bao', { shows: ['lingjie'] }),
    14: () => this.change('bao', { shows: ['yifu'] }),
    9: () => this.change('huli', { shows: ['lingjie'] }),
    19: () => this.change('huli', { shows: ['yifu'] }),
  };

  /** The two buttons would like to be one. */
  protected override async opening() {
    this.state = 'checkWin';
    await super.opening();
    this.show('btn1', 'btn3');
    this.state = 'waitTouch';
    const lean = (name: 'btn1' | 'btn3', way: number) => {
      const { x } = this.at(name);
      const move = tween(this.at(name));
      for (let i = 0; i < 2; i++) move.to(0.3, { x: x + way * LEAN }, 'sineInOut').to(0.3, { x }, 'sineInOut');
      return move.start().done();
    };
    await Promise.all([lean('btn1', 1), lean('btn3', -1)]);
  }
  /** No hand leads to a reward before they have been away. */
  override gestureOn(thing: Node) {
    const isReward = Object.values(BUTTONS).some(name => name === thing.name);
    return isReward && this.out.length < SIDES.length ? undefined : super.gestureOn(thing);
  }

  /** From the last thing that was spent on, even before its line ends, until both cubs have been away. */
  get #areHungry() {
    return this.areAllSpent && this.out.length < SIDES.length;
  }
  protected override wayTo(step: TipId) {
    const side = this.#areHungry ? REPAYS[Number(step)] : undefined;
    return side ? this.wayWith(CUBS[side][1]) : super.wayTo(step);
  }
  override func_getTips(): string {
    const text = super.func_getTips();
    return this.#areHungry && !this.tipHelper?.isFailTips
      ? toDrag(this.out.includes('left') ? '小狐' : '小豹', '窗外')
      : text;
  }

  /** The spirit scolds whoever wants one cub alone, and offers neither any more. */
  async #refuse(button: 'btn1' | 'btn3', id: number): Promise<void> {
    const scolds = this.chooseOne(id);
    await tween(this.at(button)).to(0.1, { scale: 1.2 }).to(0.1, { scale: 1 }).start().done();
    this.hide('btn1', 'btn3');
    await scolds;
  }
  async #takeIn(): Promise<void> {
    await this.changeScene(() => {
      this.enterRoom();
      this.show('room');
    }, 1);
    await this.tell('both');
  }

  /** Ten years later. Whoever had less can't be sent anywhere, and the other one won't go. */
  protected override follow(cue: string): void {
    super.follow(cue);
    if (cue !== 'years' || this.out.length > 0) return;
    this.show('chuang');
    if (this.endOf('left') === 'won') this.show('baoTuo', 'huTuo');
    for (const side of SIDES) {
      const end = this.endOf(side);
      if (end !== 'won') this.playAnimation(CUBS[side][0], end === 'lost' ? 'spoilt' : 'neglected');
    }
  }
  protected override async allSpent(): Promise<void> {
    await super.allSpent();
    const spoilt = SIDES.find(side => this.endOf(side) === 'lost');
    if (spoilt) await this.tellFor(`lost_${spoilt}`);
  }

  #wayOut(side: Side) {
    const [cub] = CUBS[side];
    return {
      onto: 'chuang',
      lifted: () => this.hide(cub),
      putBack: () => this.show(cub),
      does: () => this.#sendOut(side),
    } as const;
  }
  async #sendOut(side: Side): Promise<void> {
    this.out.push(side);
    this.hide(BUTTONS[side]);
    await this.tellFor(`out_${side}`);
    if (this.out.length < SIDES.length) return;
    await this.changeScene(() => this.hide('chuang'), 1, '十年后...');
    this.show('btnLeft', 'btnRight', 'bao', 'huli');
    this.tell('home');
  }

  protected override takeStep(id: number): void {
    const side = REPAYS[id];
    if (side && this.out.length < SIDES.length) this.#repayTooEarly(side);
    else super.takeStep(id);
  }
  async #repayTooEarly(side: Side): Promise<void> {
    if (this.endOf(side) === 'few') return this.tell(`few_${side}`);
    this.state = 'over';
    this.tellMistake('您已游戏失败，先把两只小妖拖到窗外修炼');
    await this.tellFor(`eats_${side}`);
    await this.lose();
  }

  /** An angry cub has claws. */
  protected override loseAnim(): Promise<void> {
    this.playRemoteSound(AUDIO_URL.JUMPSCARE);
    return super.loseAnim();
  }

  protected override async winAnim() {
    const grow = () => {
      this.hide('border');
      this.show('laoren');
    };
    await this.changeScene(grow, 0.8, '五十年后');
    await super.winAnim();
  }
}
