import type { Touch } from '../../../engine/touch.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import * as LevelUtil from '../../common/LevelUtil.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import { GiveRoundsLevelBase, type Side } from './GiveRoundsLevelBase.ts';
import type scene from './Level-28106.scene.ts';

const PULL = 40;
const PLATFORM = { x: 30, y: -190, scale: 1.4 };
const BEYOND = { x: 0, y: -900, scale: 3 };

/** Each thing is for who can use it by the sea. When both have packed, the train needs a reason to stop. */
export default class Level28106 extends GiveRoundsLevelBase<typeof scene> {
  protected readonly receivers = ['gou', 'nv'] as const;
  protected readonly actionArrRight: readonly Side[] = [1, 2, 1, 2, 1, 2, 1, 2, 1];
  protected override readonly turnSeconds = 2.6;
  isStopMissing = false;

  protected override readonly answers = [
    [() => this.#has('gou', 'gutou'), () => this.feels('nv', 'yao', 2)],
    [() => this.feels('gou', 'yao', 2), () => this.#has('nv', 'mao')],
    [() => this.#has('gou', 'qiu'), () => this.feels('nv', 'yao', 2)],
    [() => this.feels('gou', 'yao', 2), () => this.#has('nv', 'mo')],
    [() => this.#has('gou', 'sheng'), () => this.feels('nv', 'yao', 2)],
    [() => this.feels('gou', 'yao', 2), () => this.#has('nv', 'quan')],
    [() => this.#has('gou', 'shu'), () => this.feels('nv', 'yao', 2)],
    [() => this.feels('gou', 'yao', 2), () => this.#has('nv', 'xiang')],
    [() => this.#has('gou', 'piao'), () => this.feels('nv', 'yao', 2)],
  ] as const;

  override get takesTouches(): boolean {
    return super.takesTouches || (this.isStopMissing && !this.isEnd);
  }

  protected override async introduction(): Promise<void> {
    await this.speak('10003');
  }

  #has(who: 'gou' | 'nv', slot: string): void {
    this.figure(who).setSlot(slot, 1);
    this.feels(who, 'animation2', 2);
  }

  /** The train is a little nearer with every second thing. */
  protected override async setupPoss(): Promise<void> {
    const come = this.setUpIdx + 1;
    if (come > 0 && come % 2 === 0) {
      this.playLevelSound('train');
      this.drive('che1', { x: 155 - come * 7, y: 180 - come * 14, scale: 0.2 + come * 0.05 }, 1);
    }
    await super.setupPoss();
  }

  // ---- the stop ----------------------------------------------------------------------------------

  protected override finale(): void {
    if (this.isLostInTheEnd) return void this.lose();
    this.show('pai2', 'cao', 'pai1');
    this.setTips([{ id: 10, tips: '上滑草丛，拖动站牌到柱子' }]);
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
    return thing === this.at('pai1') ? 'carry' : super.gestureOn(thing);
  }
  protected override wayTo(): WayTo | undefined {
    if (!this.isStopMissing) return undefined;
    const isHidden = this.at('cao').active;
    return isHidden
      ? { thing: this.at('cao'), gesture: 'up', isInSight: true }
      : { thing: this.at('pai1'), gesture: 'carry', onto: this.at('pai2'), isInSight: true };
  }

  #pull(touch: Touch): void {
    if (touch.at.y - touch.startAt.y < PULL) return;
    this.hide('cao');
    this.playRemoteSound(AUDIO_URL.SUC);
  }

  #drop(): void {
    if (!this.at('cao').active && isOn(this.at('pai1'), this.at('pai2'))) this.#stop();
    else this.glide('pai1', { x: 70, y: -470 }, 0.1);
  }

  async #stop(): Promise<void> {
    this.state = 'over';
    this.isStopMissing = false;
    this.hide('pai1');
    this.show('pai3');
    this.playLevelSound('train');
    this.speak('dao');
    await this.drive('che1', PLATFORM, 2);
    for (const who of ['gou', 'nv'] as const) this.playAnimation(who, 'animation2');
    await this.wait(0.6);
    await this.speak('win', 'win2');
    this.playRight(undefined, 1);
  }

  protected override async loseAnim(): Promise<void> {
    this.playLevelSound('train');
    this.drive('che1', BEYOND, 2);
    await this.speak('cuo');
  }
}
