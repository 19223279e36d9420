import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import { Hearts } from '../../stagecraft/Hearts.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import { type CardRow, MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** His feelings for her when she has chosen him. */
const START = 2;
/** So long a hand points at each of the two. */
const POINT_SECONDS = 1.6;
const SIDES = ['backLeft', 'backRight'] as const;
const ROSE = { x: -125, y: -360 } as const;

/**
 * Somebody between two suitors. The first step backs one of them, with the cards "backLeft" and "backRight"; from
 * then on what suits him is right, and shows in his "hearts". "nan1" and "nan2" can be glad, "xi", and can mind,
 * "suan". The first card of a step is for the left one, the second for the right one, the others are for neither.
 */
export class SuitorsLevelBase<S extends Scene = Scene> extends MakeOverLevelBase<S> {
  /** The rose that falls down when the bell is rung is for whom she has chosen. */
  protected override readonly boxes: { readonly [box in NodeName<S>]?: Handling<NodeName<S>> } = {
    ling: { swipe: 'down', when: () => this.curStep > 1, does: () => this.#drop() },
    meigui: {
      uses: [
        { onto: 'nan1', id: 11, when: () => !this.backsRight },
        { onto: 'nan2', id: 11, when: () => this.backsRight },
      ],
    },
  } as never;

  /** A present that is pulled to one of them goes home: she may have backed the other. */
  protected override get pullChooses(): boolean {
    return false;
  }

  #drop(): void {
    this.show('meigui' as NodeName<S>);
    this.glide('meigui' as NodeName<S>, ROSE);
  }

  protected get backsRight(): boolean {
    return this.myChoose[0] === 'backRight';
  }

  protected override get cards(): Readonly<Record<string, CardRow | undefined>> {
    const cards = super.cards;
    const names = Object.keys(cards);
    const suits = (name: string, { step, isRight }: CardRow) => {
      if (step === 1) return true;
      const [forLeft, forRight] = names.filter(other => cards[other]!.step === step);
      const isMade = names.some(other => cards[other]!.makes && cards[other]!.step === step);
      return isMade ? isRight : name === (this.backsRight ? forRight : forLeft);
    };
    return Object.fromEntries(names.map(name => [name, { ...cards[name]!, isRight: suits(name, cards[name]!) }]));
  }

  protected override dress(name: string): void {
    super.dress(name);
    const { step, isRight } = this.cards[name]!;
    if (step > 1) this.#mind(name);
    this.#hold(name, 1);
    const hearts = this.named('hearts').get(Hearts)!;
    this.setShown('hpRoot', true);
    hearts.leave(step === 1 ? START : hearts.left + (isRight ? 1 : -1));
  }

  /** Whoever a present suits is glad of it, and the other one isn't. */
  #mind(name: string): void {
    const { cards } = this;
    const here = Object.keys(cards).filter(other => cards[other]!.step === cards[name]!.step);
    const [backed, other] = this.backsRight ? ['nan2', 'nan1'] : ['nan1', 'nan2'];
    const isLast = here.some(card => cards[card]!.makes);
    const isForBoth = isLast && cards[name]!.isRight;
    if (isLast && !isForBoth) return;
    const act = (who: string, isGlad: boolean) => this.playAnimation(who as never, (isGlad ? 'xi' : 'suan') as never);
    const { isRight } = cards[name]!;
    act(backed, isRight);
    act(other, isForBoth || (!isRight && here.indexOf(name) < 2));
  }
  /** What a man holds when his present is chosen is a slot with its name. */
  #hold(card: string, alpha: 0 | 1): void {
    for (const who of ['nan1', 'nan2']) {
      const man = this.figure(who as NodeName<S>);
      if (man.slots.includes(card)) man.setSlot(card, alpha);
    }
  }

  /** Both cards pulse, and a hand goes from one to the other until one is chosen. */
  #offer(): void {
    for (const side of SIDES)
      tween(this.named(side)).to(0.5, { scale: 1.06 }).to(0.5, { scale: 1 }).to(0.5, { scale: 0.94 }).forever().start();
    this.#pointAt(0);
  }
  async #pointAt(side: 0 | 1): Promise<void> {
    if (this.curStep !== 1 || !this.isAsking) return;
    this.guide({ thing: this.named(SIDES[side]), gesture: 'tap' });
    await this.wait(POINT_SECONDS);
    this.#pointAt(side === 0 ? 1 : 0);
  }

  /** She puts the last present away before the next question, and so does he. */
  #putAway(card: string): void {
    this.#hold(card, 0);
    const { who, shows } = this.cards[card]!;
    this.change(who as NodeName<S>, { hides: shows as SlotsOf<S, NodeName<S>>[] });
  }

  protected override updateChooseView(): void {
    const last = this.myChoose.at(-1);
    if (last) this.#putAway(last);
    for (const who of this.curStep > 2 ? ['nan1', 'nan2'] : []) this.playAnimation(who as never, 'animation' as never);
    super.updateChooseView();
    if (this.curStep === 1) this.#offer();
  }

  /** The words of the one who has been let down. */
  protected override get lastWords(): string {
    return this.backsRight ? 'lost' : 'lose';
  }
}
