import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { Sprite } from '../../../engine/sprite.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { showPicture } from '../../stagecraft/pictures.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import { type ChoiceTable, MakeOverLevelBase } from '../sceneScore/MakeOverLevelBase.ts';

export interface Upgrade<Name extends string> {
  readonly tool: Name;
  /** Cards that it can be given to, step by step. */
  readonly cards: readonly Name[];
  /** The thing that the last card becomes. */
  readonly better: Name;
  /** After any revive; otherwise only at the last card. */
  readonly comesBack?: true;
}
export interface UpgradeTable extends ChoiceTable {
  readonly upgrade: Upgrade<string>;
}

/**
 * Something in the scene makes the first card of any step into something better. It may be given to whichever comes, and counts
 * in the end: only the last card needs it.
 */
export class UpgradeLevelBase<S extends Scene = Scene> extends MakeOverLevelBase<S> {
  declare protected readonly table: UpgradeTable;
  /** No revive takes it back by itself. */
  #isUpgraded: Fleeting = false;
  /** Puts a card back to what it was. */
  #undo = () => {};
  /** A card's own name, and what it is called as long as it is the better one. */
  #renamed: Fleeting<readonly [name: string, now: string]> = ['', ''];

  get #upgrades(): Upgrade<NodeName<S>> {
    return this.table.upgrade as Upgrade<NodeName<S>>;
  }
  get #last(): NodeName<S> {
    return this.#upgrades.cards.at(-1)!;
  }

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    return node.name === this.#upgrades.tool ? this.#tool : super.boxOf(node);
  }
  get #tool(): Handling<NodeName<S>> {
    const { cards, better } = this.#upgrades;
    return {
      uses: cards.map((card, i) => ({
        onto: card,
        when: () => this.curStep === i + 1,
        ...(card === this.#last && { brings: [better] }),
        does: () => this.#upgrade(card),
      })),
    };
  }

  #upgrade(card: NodeName<S>): void {
    this.#isUpgraded = true;
    if (card !== this.#last) this.#relabel(card);
  }

  /** It is called and looks like the better one, until the next cards come. */
  #relabel(card: NodeName<S>): void {
    const [label, picture] = [this.named(`${card}_name`).get(Label)!, this.named(`${card}_sp`)];
    const { width, height } = picture;
    const [{ text }, { frame }] = [label, picture.get(Sprite)!];
    label.text = this.named(`${this.#upgrades.better}_name`).get(Label)!.text;
    this.#renamed = [text, label.text];
    showPicture(picture, this.named(`${this.#upgrades.better}_sp`), width, height);
    this.#undo = () => {
      this.#renamed = ['', ''];
      label.text = text;
      picture.get(Sprite)!.frame = frame;
      Object.assign(picture, { width, height });
    };
  }

  override func_getTips(): string {
    return super.func_getTips().replace(...this.#renamed);
  }

  protected override updateChooseView(): void {
    this.#undo();
    super.updateChooseView();
    if (this.#isUpgraded && this.named(this.#last).parent!.parent === this.group)
      this.reveal(this.#upgrades.better, this.at(this.#last));
  }

  /** After a revive it is still used up, or has to be given once more. */
  protected override resume(): void {
    const { tool, cards, comesBack } = this.#upgrades;
    if (comesBack || this.curStep === cards.length) {
      this.#isUpgraded = false;
      this.putBack(tool);
    }
    if (this.#isUpgraded) this.hide(tool);
    super.resume();
  }
}
