import { Component } from '../../../engine/component.ts';
import { stage } from '../../../engine/stage.ts';
import { EdgeAlign } from '../../../engine/widgets/index.ts';

/** How much longer than 16:9 a screen must be to have notches and rounded corners. */
const LONGER = 0.1;
export const isLongScreen = (): boolean => stage.height / stage.width - 16 / 9 > LONGER;
/** Room that screens keep free for them there, in units. */
export const [NOTCH, CORNER] = [40, 20];

/** Keeps its node further from the edges of long screens. */
export class longScreenUiCtl extends Component {
  longScreenTop = 0;
  longScreenBottom = 0;
  longScreenLeft = 0;
  longScreenRight = 0;

  override start(): void {
    const widget = this.node.get(EdgeAlign);
    if (!widget || !isLongScreen()) return;
    if (widget.top !== undefined) widget.top = this.longScreenTop;
    if (widget.bottom !== undefined) widget.bottom = this.longScreenBottom;
    if (widget.left !== undefined) widget.left = this.longScreenLeft;
    if (widget.right !== undefined) widget.right = this.longScreenRight;
    widget.align();
  }
}
