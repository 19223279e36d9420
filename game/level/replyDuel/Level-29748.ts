import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-29748.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** So small, the whole village is on the screen. */
const [OVERVIEW, SECONDS, ASIDE] = [0.3, 0.5, 700] as const;
/** The others live to the left. */
const GO_RIGHT = [2, 6, 7];

/** Eight villagers stand on the road; a right reply asks them something that they would rather not hear. */
export default class Level29748 extends ReplyDuelLevel<typeof scene> {
  /** A villager who has got something out of her stays. */
  protected override visitorFor(step: number) {
    const { children } = this.named('visitors');
    return step > 1 && this.isRight ? children[this.gone.size + 1] : this.visitor;
  }
  protected override async visitorLeaves(visitor: Node) {
    this.gone.add(visitor);
    const { x } = visitor;
    this.setShown('after_5', false); // the smoke stays behind, with her house
    for (const one of this.named('visitors').children) if (one !== visitor) one.get(Skeleton)!.play(this.acts.idle); // nobody else was meant
    await tween(visitor)
      .to(SECONDS, { x: x + (GO_RIGHT.includes(visitor.siblingIndex + 1) ? ASIDE : -ASIDE), opacity: 0 })
      .set({ active: false })
      .start()
      .done();
    const next = this.named('visitors').children[this.gone.size];
    if (next && next.x < x) this.at('nv').scaleX *= -1; // on her way back to the left
  }
  /** She turns to her right again, where the next one stands. */
  protected override follow(cue: string): void {
    super.follow(cue);
    const her = this.at('nv');
    her.scaleX = Math.abs(her.scaleX);
  }

  /** The last villager is handed the milk, and no pillow. */
  protected override async chooseRight(index: number): Promise<void> {
    if (!this.isLastStep) return super.chooseRight(index);
    this.change('nv', { hides: ['after_804'] });
    this.playAnimation('nv', 'animation');
    const villager = this.visitor!.get(Skeleton)!;
    villager.setSlot('nai', 1);
    villager.play('thanks');
  }

  protected override async showPrologue() {
    const village = this.named('cun');
    const { x, y } = this.visitor!;
    const [there, below] = this.visits.road![1]!;
    Object.assign(village, { scale: OVERVIEW, x: 0, y: 0 });
    this.hide('nv');
    await this.tell('start');
    await tween(village)
      .to(SECONDS, { scaleX: 1, scaleY: 1, x: there - x, y: below - y }, 'sineInOut')
      .start()
      .done();
    this.show('nv');
  }
}
