import { Component } from '../component.ts';
import { events } from '../events.ts';
import { stage } from '../stage.ts';

/** Keeps its node at a distance from edges of the parent or the screen. With both of two opposite edges it stretches. */
export class EdgeAlign extends Component {
  static override readonly copied = ['top', 'bottom', 'left', 'right', 'to'];

  /** Distances inwards; an edge without one does not count. */
  top: number | undefined;
  bottom: number | undefined;
  left: number | undefined;
  right: number | undefined;
  to: 'parent' | 'stage' = 'parent';

  override onEnable(): void {
    events.on('resized', this.align, this);
    this.align();
  }

  override onDisable(): void {
    events.off('resized', this.align, this);
  }

  align(): void {
    const { node, top, bottom, left, right } = this;
    const { parent } = node;
    if (!parent) return;
    const { x, y, width, height } = parent.box;
    const [low, high] =
      this.to === 'parent'
        ? [
            { x, y },
            { x: x + width, y: y + height },
          ]
        : [parent.toLocal({ x: 0, y: 0 }), parent.toLocal({ x: stage.width, y: stage.height })];

    const [scaleX, scaleY] = [Math.abs(node.scaleX) || 1, Math.abs(node.scaleY) || 1]; // it may still grow from nothing
    if (left !== undefined && right !== undefined) node.width = (high.x - right - low.x - left) / scaleX;
    if (bottom !== undefined && top !== undefined) node.height = (high.y - top - low.y - bottom) / scaleY;
    const [wide, tall] = [node.width * scaleX, node.height * scaleY];
    if (left !== undefined) node.x = low.x + left + node.anchorX * wide;
    else if (right !== undefined) node.x = high.x - right - (1 - node.anchorX) * wide;
    if (bottom !== undefined) node.y = low.y + bottom + node.anchorY * tall;
    else if (top !== undefined) node.y = high.y - top - (1 - node.anchorY) * tall;
  }
}
