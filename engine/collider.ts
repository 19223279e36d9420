import { Component } from './component.ts';
import type { Point } from './geometry.ts';

/**
 * A shape for tests of place; a node may have several. Points and offset
 * are handed out as they are: families use the offset differently.
 */
export class PolygonCollider extends Component {
  static override readonly copied = ['points', 'offset'];
  /** Relative to the node's anchor. */
  points: readonly Point[] = [];
  offset: Point = { x: 0, y: 0 };

  /** The points on the screen, the offset left aside. */
  worldPoints(): Point[] {
    return this.points.map(point => this.node.toWorld(point));
  }
}
