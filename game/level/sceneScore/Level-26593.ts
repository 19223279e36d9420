import type { Node } from '../../../engine/node.ts';
import type scene from './Level-26593.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26593 extends MakeOverLevelBase<typeof scene> {
  protected override readonly hitWith = ['lose2', 'shell2'];
  protected override readonly boxes = {
    guike: {
      id: 15,
      swipe: 'any',
      past: 75,
      when: () => this.curStep === 5,
      lifted: () => this.change('guiren', { hides: ['guike'] }),
      putBack: () => this.change('guiren', { shows: ['guike'] }),
    },
  } as const;

  /** Nobody is shown how to carry what can't be moved yet. */
  override gestureOn(thing: Node) {
    return thing.name === 'guike' && this.curStep !== 5 ? undefined : super.gestureOn(thing);
  }

  /** With all the rest right, the last words tell what is wrong. */
  protected override get lastWords(): string {
    const isOnlyTheShell = !this.completed.has(15) && this.myChoose.every(card => this.cards[card]!.isRight);
    return isOnlyTheShell ? 'shell' : 'lose';
  }
}
