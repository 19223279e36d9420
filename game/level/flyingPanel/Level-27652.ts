import type { Node } from '../../../engine/node.ts';
import { SwipeWallLevelBase } from '../../stagecraft/SwipeWallLevelBase.ts';
import type scene from './Level-27652.scene.ts';

const OUTSIDE = -560;

/** A daughter goes back in time to get her mother ready for a date, and has to find her father for it. */
export default class Level27652 extends SwipeWallLevelBase<typeof scene> {
  protected override readonly boxes = {
    nver_move: { onto: 'kc_csm_box', does: () => this.#arrive() },
    ba_move: { onto: 'jiesuan_nv', does: () => this.#arrive() },
  } as const;
  /** The thing that has to be carried now, and where to. */
  #errand: { readonly thing: Node; readonly onto: Node; readonly tip: string } | undefined;
  #arrive = () => {};
  /** Both stand beside each other in the end. */
  areTogether = false;

  protected override initAllEvent(): void {
    super.initAllEvent();
    this.addBox(this.at('nver_move'));
    this.addBox(this.at('ba_move'));
  }

  protected override async opening(): Promise<void> {
    this.hide('HSlideRole');
    await this.comesIn('nver_move', 'left');
    await super.opening();
    await this.#carry('nver_move', 'kc_csm_box', '拖动女儿到时光门');
    await this.changeScene(() => {
      this.hide('jia');
      this.show('HSlideRole');
    });
    await this.tell('there', 'there_2');
  }

  #carry(thing: 'nver_move' | 'ba_move', onto: 'kc_csm_box' | 'jiesuan_nv', tip: string): Promise<void> {
    this.#errand = { thing: this.at(thing), onto: this.at(onto), tip };
    this.state = 'waitTouch';
    return new Promise(resolve => {
      this.#arrive = () => {
        this.#errand = undefined;
        this.playLevelSound('there');
        this.hide(thing);
        resolve();
      };
    });
  }

  protected override get extraTip() {
    return this.#errand && ({ ...this.#errand, gesture: 'carry' } as const);
  }

  /** Without a date she will not be born. */
  protected override follow(cue: string): void {
    super.follow(cue);
    if (cue === 'lost_3') this.at('nver2').opacity = 110;
  }

  protected override showResult(): void {
    super.showResult();
    this.hide('HSlideRole');
  }

  /** The rich man walks up to her before he speaks. */
  protected override async goToResult(): Promise<void> {
    await super.goToResult();
    await this.glide('jiesuan_nan1', { x: -220 }, 0.5);
  }

  /** The rich man is not the one. */
  protected override async finish(): Promise<void> {
    if (this.isLostInTheEnd) return super.finish();
    await this.goToResult();
    await this.tell('won', 'won_2', 'won_3', 'won_4');
    await this.glide('jiesuan_nan1', { x: OUTSIDE }, 0.6);
    this.show('ba_move', 'che');
    this.tell('who');
    await this.#carry('ba_move', 'jiesuan_nv', '拖动修车的男人到妈妈身边');
    this.areTogether = true;
    return super.finish();
  }
  protected override get isComplete(): boolean {
    return super.isComplete && (this.areTogether || this.isLostInTheEnd);
  }
  protected override async winAnim(): Promise<void> {
    this.show('ba');
    await this.tell('end', 'end_2', 'end_3');
    return this.suc(0.5);
  }
}
