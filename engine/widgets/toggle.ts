import { Button } from './button.ts';
import { type Call, makeCalls } from './call.ts';

/** A button that is on or off and changes with each click. While it is on, its child "on" shows. */
export class Toggle extends Button {
  static override readonly copied = [...Button.copied, 'checked', 'changes'];

  /** The prefab's calls after a player's change, with the toggle's node and a text. */
  changes: readonly Call[] = [];
  /** After a player's change; not when code sets the state. */
  onChange: ((checked: boolean) => void) | undefined;
  #checked = false;

  override onLoad(): void {
    this.checked = this.#checked;
  }

  get checked(): boolean {
    return this.#checked;
  }
  set checked(checked: boolean) {
    this.#checked = checked;
    const mark = this.node.child('on');
    if (mark) mark.active = checked;
  }

  protected override click(): void {
    this.checked = !this.#checked;
    super.click();
    makeCalls(this.changes, this.node, this.node);
    this.onChange?.(this.#checked);
  }
}
