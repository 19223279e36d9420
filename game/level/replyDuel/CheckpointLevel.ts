import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { ReplyLevel } from '../../stagecraft/ReplyLevel.ts';

/** Past the guard, and away. */
const PAST = -330;
const INSIDE = -580;

/**
 * Travellers come one by one, and none is what he seems. The right thing to inspect shows it: whoever stands second in a
 * traveller's group, or what he does when he is "found". The guard sprays him away. Whoever is not found walks in, and shows it behind the guard's back.
 */
export abstract class CheckpointLevel<S extends Scene = Scene> extends ReplyLevel<S> {
  protected override readonly acts = { idle: 'animation', talk: 'talk', hit: 'animation' };
  /** The traveller who is there has been found out. */
  isFound = false;

  protected override get served(): Node | undefined {
    const { visitor } = this;
    return visitor?.children.find(one => one.active) ?? visitor;
  }

  protected override async showTalk(bubble: NodeName<S>, text: string, sound: string, hold?: number): Promise<void> {
    if (sound === `${this.curStep}01_1` && !this.step?.deed) this.reveal();
    const talk = super.showTalk(bubble, text, sound, hold);
    if (this.isFound && !this.visitor?.children.length) this.#showFound(this.visitor); // what he hid stays in sight
    return talk;
  }

  /** Now everybody sees it. */
  protected reveal(): void {
    this.isFound = true;
    this.#unmask();
  }
  #unmask(): void {
    this.playRemoteSound(AUDIO_URL.SMOKE);
    const [mask, real] = this.visitor?.children ?? [];
    if (mask && real) {
      mask.active = false;
      real.active = true;
    }
    this.#showFound(real ?? this.visitor);
  }
  #showFound(who: Node | undefined): void {
    const figure = who?.get(Skeleton);
    if (figure?.animations.includes('found')) figure.play('found');
  }

  protected override chooseRight(): Promise<void> {
    if (!this.isFound) this.reveal();
    return this.tell('found');
  }
  protected override chooseWrong(): Promise<void> {
    return this.tell('clear');
  }

  /** He is sprayed and vanishes, or walks in. */
  protected override async visitorLeaves(visitor: Node): Promise<void> {
    if (this.isFound) {
      this.#showFound(this.served);
      this.gone.add(visitor);
      const guard = this.speakerOf('boy_talk');
      guard?.play('sprays');
      await tween(visitor).wait(0.7).to(0.5, { opacity: 0 }).set({ active: false }).start().done();
      guard?.play(this.acts.idle);
    } else {
      await tween(visitor).to(0.6, { x: PAST }, 'quadIn').start().done();
      this.#unmask();
      await tween(visitor).wait(0.5).to(0.5, { x: INSIDE }, 'quadIn').set({ active: false }).start().done();
    }
    this.isFound = false;
  }

  protected override async winAnim(): Promise<void> {
    if (this.visitor) await this.visitorLeaves(this.visitor);
    await super.winAnim();
  }
  protected override async loseAnim(): Promise<void> {
    if (this.visitor) await this.visitorLeaves(this.visitor);
    await super.loseAnim();
  }
}
