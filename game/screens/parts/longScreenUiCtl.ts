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
  /** Its margins on all other screens. */
  #usual: Pick<EdgeAlign, 'top' | 'bottom' | 'left' | 'right'> | undefined;

  /** A phone may be turned, also while the node is hidden. */
  override onEnable(): void {
    events.on('resized', this.#align, this);
    this.#align();
  }
  override onDisable(): void {
    events.off('resized', undefined, this);
  }

  #align(): void {
    const widget = this.node.get(EdgeAlign);
    if (!widget) return;
    this.#usual ??= { top: widget.top, bottom: widget.bottom, left: widget.left, right: widget.right };
    const { top, bottom, left, right } = this.#usual;
    const isLong = isLongScreen();
    if (top !== undefined) widget.top = isLong ? this.longScreenTop : top;
    if (bottom !== undefined) widget.bottom = isLong ? this.longScreenBottom : bottom;
    if (left !== undefined) widget.left = isLong ? this.longScreenLeft : left;
    if (right !== undefined) widget.right = isLong ? this.longScreenRight : right;
    widget.align();
  }
}
