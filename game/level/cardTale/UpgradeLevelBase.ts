import { Label } from '../../../engine/label.ts';
import { Sprite } from '../../../engine/sprite.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { showPicture } from '../../stagecraft/pictures.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import type { Use } from '../../stagecraft/uses.ts';
import { MakeOverLevelBase } from '../sceneScore/MakeOverLevelBase.ts';

/**
 * Something in the scene makes the first card of any step into something better. It may be given to whichever comes, and counts
 * in the end: only the last card needs it.
 */
export abstract class UpgradeLevelBase<S extends Scene = Scene> extends MakeOverLevelBase<S> {
  /** What does it, the last card, and what that becomes. */
  protected abstract readonly tool: NodeName<S>;
  protected abstract readonly last: NodeName<S>;
  protected abstract readonly better: NodeName<S>;
  /** No revive takes it back by itself. */
  #isUpgraded: Fleeting = false;
  /** Puts a card back to what it was. */
  #undo = () => {};

  protected uses(cards: readonly NodeName<S>[]): { readonly uses: readonly Use<NodeName<S>>[] } {
    return {
      uses: cards.map((card, i) => ({
        onto: card,
        when: () => this.curStep === i + 1,
        ...(card === this.last && { brings: [this.better] }),
        does: () => this.#upgrade(card),
      })),
    };
  }

  #upgrade(card: NodeName<S>): void {
    this.#isUpgraded = true;
    if (card !== this.last) this.#relabel(card);
  }

  /** It is called and looks like the better one, until the next cards come. */
  #relabel(card: NodeName<S>): void {
    const [label, picture] = [this.named(`${card}_name`).get(Label)!, this.named(`${card}_sp`)];
    const { width, height } = picture;
    const [{ text }, { frame }] = [label, picture.get(Sprite)!];
    label.text = this.named(`${this.better}_name`).get(Label)!.text;
    showPicture(picture, this.named(`${this.better}_sp`), width, height);
    this.#undo = () => {
      label.text = text;
      picture.get(Sprite)!.frame = frame;
      Object.assign(picture, { width, height });
    };
  }

  protected override updateChooseView(): void {
    this.#undo();
    super.updateChooseView();
    if (this.#isUpgraded && this.named(this.last).parent!.parent === this.group)
      this.reveal(this.better, this.at(this.last));
  }

  /** After a revive it has to be given once more. */
  protected takeBack(): void {
    this.#isUpgraded = false;
    this.putBack(this.tool);
  }
  /** … or is still used up. */
  protected override resume(): void {
    if (this.#isUpgraded) this.hide(this.tool);
    super.resume();
  }
}
