import type { Node } from '../node.ts';
import { Button } from './button.ts';
import { type Call, makeCalls } from './call.ts';

/** A button that is on or off and changes with each click. */
export class Toggle extends Button {
  static override readonly copied = [...Button.copied, 'mark', 'checked', 'changes'];

  /** The prefab's calls after a player's change, with the toggle's node and a text. */
  changes: readonly Call[] = [];
  /** After a player's change; not when code sets the state. */
  onChange: ((checked: boolean) => void) | undefined;
  #checked = false;
  #mark: Node | undefined;

  get checked(): boolean {
    return this.#checked;
  }
  set checked(checked: boolean) {
    this.#checked = checked;
    if (this.#mark) this.#mark.active = checked;
  }

  /** Shown while the toggle is on. */
  get mark(): Node | undefined {
    return this.#mark;
  }
  set mark(mark: Node | undefined) {
    this.#mark = mark;
    this.checked = this.#checked;
  }

  protected override click(): void {
    this.checked = !this.#checked;
    super.click();
    makeCalls(this.changes, this.node, this.node);
    this.onChange?.(this.#checked);
  }
}
