import { Label } from '../label.ts';
import { Button } from './button.ts';
import { type Call, makeCalls } from './call.ts';

/** Calls that a device must offer to be written on. Without it, `type` is the only way to write. */
export interface TextField {
  /** Lets the player write in the box's place. Tells the box with `type` of each change and with `close` of the end. */
  open(box: EditBox): void;
  /** The box is gone or has been finished by code. */
  close(): void;
}

const PLACEHOLDER_OPACITY = 110;

/** A line that the player writes. It is shown by the first label on the node or below it. */
export class EditBox extends Button {
  static field: TextField | undefined;
  static override readonly copied = [...Button.copied, 'placeholder', 'maxLength', 'changes', 'text'];

  maxLength = Number.POSITIVE_INFINITY;
  /** The prefab's calls, with the text and a text of its own. */
  changes: readonly Call[] = [];
  /** After each change by the player; not when code sets the text. */
  onChange: ((text: string) => void) | undefined;
  #text = '';
  #placeholder = '';
  #writing = false;

  override onEnable(): void {
    super.onEnable();
    this.#show();
  }

  override onDisable(): void {
    super.onDisable();
    this.close();
  }

  get text(): string {
    return this.#text;
  }
  set text(text: unknown) {
    this.#text = [...String(text ?? '')].slice(0, this.maxLength).join('');
    this.#show();
  }

  /** Shown while there is no text. */
  get placeholder(): string {
    return this.#placeholder;
  }
  set placeholder(placeholder: string) {
    this.#placeholder = placeholder;
    this.#show();
  }

  get label(): Label | undefined {
    for (const node of this.node.all()) {
      const label = node.get(Label);
      if (label) return label;
    }
    return undefined;
  }

  /** The player has changed the text to this. */
  type(text: string): void {
    const before = this.#text;
    this.text = text;
    if (this.#text === before) return;
    makeCalls(this.changes, this.node, this.#text);
    this.onChange?.(this.#text);
  }

  /** Ends the writing. */
  close(): void {
    if (!this.#writing) return;
    this.#writing = false;
    EditBox.field?.close();
    this.#show();
  }

  protected override click(): void {
    super.click();
    if (!EditBox.field || this.#writing) return;
    this.#writing = true;
    EditBox.field.open(this);
    this.#show();
  }

  #show(): void {
    const label = this.node && this.label;
    if (!label) return;
    label.text = this.#text || this.#placeholder;
    // While the player writes, the device shows the text.
    label.node.opacity = this.#writing ? 0 : this.#text ? 255 : PLACEHOLDER_OPACITY;
  }
}
