import { Component } from '../../../engine/component.ts';
import { events } from '../../../engine/events.ts';
import { EdgeAlign } from '../../../engine/widgets/index.ts';
import { isLongScreen } from '../../common/window.ts';

/** Keeps its node further from the edges of long screens. */
export class longScreenUiCtl extends Component {
  longScreenTop = 0;
  longScreenBottom = 0;
  longScreenLeft = 0;
  longScreenRight = 0;
  #isLong = false;
  /** The margins of the other kind of screens: a phone may be turned. */
  #others: Pick<EdgeAlign, 'top' | 'bottom' | 'left' | 'right'> | undefined;

  override start(): void {
    const widget = this.node.get(EdgeAlign);
    if (!widget || isLongScreen() === this.#isLong) return;
    this.#isLong = !this.#isLong;
    const { top, bottom, left, right } = widget;
    const { longScreenTop, longScreenBottom, longScreenLeft, longScreenRight } = this;
    const long = { top: longScreenTop, bottom: longScreenBottom, left: longScreenLeft, right: longScreenRight };
    const next = this.#others ?? long;
    if (top !== undefined) widget.top = next.top;
    if (bottom !== undefined) widget.bottom = next.bottom;
    if (left !== undefined) widget.left = next.left;
    if (right !== undefined) widget.right = next.right;
    this.#others = { top, bottom, left, right };
    widget.align();
  }

  override onEnable(): void {
    events.on('resized', this.start, this);
  }
  override onDisable(): void {
    events.off('resized', this.start, this);
  }
}
