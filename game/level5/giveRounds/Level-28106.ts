import type { Touch } from '../../../engine/touch.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import * as LevelUtil from '../../common/LevelUtil.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import { inTurn, wordsFrom } from '../../stagecraft/tipWords.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { GiveRoundsLevelBase, type Side } from './GiveRoundsLevelBase.ts';
import type scene from './Level-28106.scene.ts';

const PULL = 40;
const BARKS_AFTER = 2;
/** How near the trains are by the third thing, by the fifth … and when they arrive. */
const NEARER = [
  { x: 197, y: 174, scale: 0.25 },
  { x: 193, y: 152, scale: 0.34 },
  { x: 188, y: 127, scale: 0.44 },
  { x: 182, y: 98, scale: 0.56 },
  { x: 167, y: 30, scale: 0.85 },
] as const;
const ARRIVED = NEARER.length - 1;

/** Each thing helps one of the two. When all of them have, the trains need a reason to stop. */
export default class Level28106 extends GiveRoundsLevelBase<typeof scene> {
  protected readonly receivers = ['gou', 'nv'] as const;
  protected readonly actionArrRight: readonly Side[] = [2, 1, 2, 1, 1, 1, 2, 2, 2];
  protected override readonly giveReach = 130;
  protected override readonly centre = { x: 0, y: -50 };
  protected override readonly turnSeconds = 2.6;
  isStopMissing = false;
  /** She can walk again, and is off the rails. */
  isNvGo = false;

  protected override readonly answers = [
    [() => this.#puzzle(), () => this.feels('nv', 'han', 2)],
    [() => this.wears('gou', ['yihuo', 'shao'], 2), () => this.feels('nv', 'jingkong', 2)],
    [() => this.#puzzle(), () => this.#has('nv', 'shouji')],
    [() => this.#goOnDuty(), () => this.wears('nv', ['shouchuang'])],
    [() => this.#has('gou', 'qiu'), () => this.#startle()],
    [() => this.#sorry(), () => this.#annoy()],
    [() => this.wears('gou', ['bengdai']), () => this.#bandage()],
    [() => this.playAnimation('gou', 'kaixin'), () => this.#has('nv', 'rou')],
    [() => this.#has('gou', 'guai'), () => this.#leave()],
  ] as const;

  override get takesTouches(): boolean {
    return super.takesTouches || (this.isStopMissing && !this.isEnd);
  }

  /** There is no time: the first thing is on its way while she calls. */
  protected override async introduction(): Promise<void> {
    this.playLevelSound('train');
    this.speak('10003');
  }

  /** Whoever should have had it shows that it is missing, until the end judges. */
  protected override actionAnimation(side: Side): Promise<void> {
    if (side === 1) this.after(BARKS_AFTER, () => this.playSound('dog2'));
    const wanted = this.actionArrRight[this.setUpIdx];
    if (wanted && wanted !== side) this.show(`missed${wanted}`);
    return super.actionAnimation(side);
  }

  #puzzle(): void {
    this.wears('gou', ['yihuo'], 2);
  }
  #has(who: 'gou' | 'nv', slot: string): void {
    this.figure(who).setSlot(slot, 1);
    this.feels(who, 'animation2', 2);
  }
  /** With all that a rescue dog carries. */
  #goOnDuty(): void {
    this.change('gou', { shows: ['bao'] });
    this.#has('gou', 'quan');
  }
  #startle(): void {
    this.show('qiu');
    this.feels('nv', 'jingkong', 2);
  }
  #annoy(): void {
    this.change('nv', { shows: ['hua'] });
    this.feels('nv', 'shengqi', 2);
  }
  /** He passes it on. */
  #sorry(): void {
    this.feels('gou', 'animation2', 2);
    this.#has('nv', 'hua');
  }
  #bandage(): void {
    this.change('nv', { hides: ['shuahen'] });
    this.#has('nv', 'bengdai');
  }
  async #leave(): Promise<void> {
    this.isNvGo = true;
    this.setShown('xue2', false);
    this.setShown('empty2', false);
    this.change('nv', { hides: ['shouji'] });
    this.playAnimation('nv', 'nvzhan');
    await this.glide('nv', { x: 275 }, 1);
    this.playAnimation('nv', 'zhan');
  }

  #come(near: number): Promise<void> {
    const { x, y, scale } = NEARER[near]!;
    this.playLevelSound('train');
    this.drive('che2', { x, y, scale }, 1);
    return this.drive('che1', { x: -x, y, scale }, 1);
  }

  /** The trains are a little nearer with every second thing. */
  protected override async setupPoss(): Promise<void> {
    const come = this.setUpIdx + 1;
    if (come > 0 && come % 2 === 0) this.#come(come / 2 - 1);
    await super.setupPoss();
  }

  // ---- the stop ----------------------------------------------------------------------------------

  protected override finale(): void {
    if (this.isLostInTheEnd) return void this.finish();
    this.show('pai2', 'cao', 'pai1');
    this.setTips([{ id: 10, tips: '拖动站牌到柱子' }]);
    this.isStopMissing = true;
    LevelUtil.touchEvent(this.at('cao'), { eFunc: touch => this.#pull(touch) });
    LevelUtil.touchEvent(this.at('pai1'), {
      mFunc: touch => LevelUtil.follow(this.at('pai1'), touch),
      eFunc: () => this.#drop(),
    });
    this.speak('paizi');
  }

  override gestureOn(thing: Parameters<GiveRoundsLevelBase['gestureOn']>[0]): Gesture | undefined {
    if (thing === this.at('cao')) return 'up';
    if (thing === this.at('pai1')) return 'carry';
    return this.isStopMissing ? undefined : super.gestureOn(thing); // nothing is left to be given
  }
  protected override wayTo(step: TipId): WayTo | undefined {
    if (!this.isStopMissing) return super.wayTo(step);
    const isHidden = this.at('cao').active;
    return isHidden
      ? { thing: this.at('cao'), gesture: 'up' }
      : { thing: this.at('pai1'), gesture: 'carry', onto: this.at('pai2') };
  }

  override func_getTips(): string {
    const text = super.func_getTips();
    return this.isStopMissing && this.at('cao').active ? wordsFrom(inTurn('上滑草丛', text)) : text;
  }

  #pull(touch: Touch): void {
    if (touch.at.y - touch.startAt.y < PULL) return void this.speak('cao');
    this.hide('cao');
    this.playRemoteSound(AUDIO_URL.SUC);
  }

  #drop(): void {
    const isThere = isOn(this.at('pai1'), this.at('pai2'));
    if (isThere && !this.at('cao').active) return void this.finish();
    const isHeldUp = (['che1', 'che2', 'gou', 'nv'] as const).some(one => isOn(this.at('pai1'), this.at(one)));
    this.glide('pai1', { x: 112, y: -530 }, 0.1);
    if (isThere) this.speak('cao');
    else if (isHeldUp) this.speak('ju');
  }

  protected override async winAnim(): Promise<void> {
    this.isStopMissing = false;
    this.hide('pai1');
    this.show('pai3');
    await this.#come(ARRIVED);
    await this.speak('dao');
    this.playAnimation('gou', 'animation');
    await this.speak('win', 'win2');
    this.change('gou', { hides: ['qiu'] });
    await this.speak('win3');
    this.playRight(undefined, 1);
  }

  /** A white flash, and then they sit on the engine. */
  protected override async loseAnim(): Promise<void> {
    await this.#come(ARRIVED);
    await this.wait(0.4);
    this.playRemoteSound(AUDIO_URL.COLLISION);
    this.show('flash');
    await this.speak('hong');
    this.show('fail');
    this.setShown('hei2', !this.isNvGo);
    await this.playFadeOutAnim('flash', 0.5);
    this.at('nodeTalk1').position = { x: -110, y: 130 };
    this.at('nodeTalk2').position = { x: 125, y: 250 };
    await this.speak('cuo');
    if (!this.isNvGo) await this.speak('cuo2');
  }
}
