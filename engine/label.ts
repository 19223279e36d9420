// Words. Sizes are the same on every device: they come from the font's own widths and not from the browser.

import { Component } from './component.ts';
import { advance, breakLines } from './text.ts';

/** The ways of a text that needs more room than its node has. */
type Overflow = 'grow' | 'growDown' | 'shrink' | 'clip';

export interface Outline {
  readonly color: string;
  readonly width: number;
}

type Align = 'left' | 'center' | 'right';
type AlignY = 'top' | 'center' | 'bottom';

export class Label extends Component {
  /** The text comes last: a label that grows takes its size from it. */
  static override readonly copied = ['overflow', 'fontSize', 'lineHeight', 'align', 'alignY', 'outline', 'text'];

  /** Every text passes through this on its way to a label, and every label when it loads. */
  static prepare: (text: string, label: Label) => string = text => text;

  #text = '';
  #fontSize = 34;
  #lineHeight = 0;
  #overflow: Overflow = 'grow';
  #outline: Outline | undefined;
  #align: Align = 'center';
  #alignY: AlignY = 'center';
  /** The lines as they are drawn, and the size of their letters. */
  lines: readonly string[] = [];
  shownSize = 34;

  override onLoad(): void {
    this.text = this.#text;
  }

  get text(): string {
    return this.#text;
  }
  /** Numbers and anything else are shown as text. */
  set text(text: unknown) {
    this.#text = Label.prepare(String(text ?? ''), this);
    this.#measure();
  }

  get fontSize(): number {
    return this.#fontSize;
  }
  set fontSize(size: number) {
    this.#fontSize = size;
    this.#measure();
  }

  /** 0 stands for the usual height of the letters' size. */
  get lineHeight(): number {
    return this.#lineHeight || this.#fontSize * 1.3;
  }
  set lineHeight(height: number) {
    this.#lineHeight = height;
    this.#measure();
  }

  get overflow(): Overflow {
    return this.#overflow;
  }
  set overflow(overflow: Overflow) {
    this.#overflow = overflow;
    this.#measure();
  }

  get align(): Align {
    return this.#align;
  }
  set align(align: Align) {
    this.#align = align;
    this.node?.changed();
  }

  get alignY(): AlignY {
    return this.#alignY;
  }
  set alignY(align: AlignY) {
    this.#alignY = align;
    this.node?.changed();
  }

  get outline(): Outline | undefined {
    return this.#outline;
  }
  set outline(outline: Outline | undefined) {
    this.#outline = outline;
    this.node?.changed();
  }

  #measure(): void {
    const { node } = this;
    if (!node || (this.#text === '' && this.lines.length === 0)) return;
    const width = this.#overflow === 'grow' ? Number.POSITIVE_INFINITY : node.width;
    this.shownSize = this.#fontSize;
    this.lines = breakLines(this.#text, this.shownSize, width);
    if (this.#overflow === 'shrink') {
      const room = () => this.lines.length * this.lineHeight * (this.shownSize / this.#fontSize);
      while (this.shownSize > 10 && room() > Math.max(node.height, this.#fontSize)) {
        this.shownSize--;
        this.lines = breakLines(this.#text, this.shownSize, width);
      }
    }
    if (this.#overflow === 'grow') node.width = Math.max(0, ...this.lines.map(line => advance(line) * this.shownSize));
    if (this.#overflow === 'grow' || this.#overflow === 'growDown') node.height = this.lines.length * this.lineHeight;
    node.changed();
  }
}
