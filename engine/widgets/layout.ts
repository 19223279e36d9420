import { Component, HAIR } from '../component.ts';
import type { Node } from '../node.ts';
import type { Insets } from '../picture.ts';

/** What decides the places. A child's scale does not: a pressed button that grows must not push the others. */
const FACTS = ['id', 'width', 'height', 'anchorX', 'anchorY'] as const;

const isShown = (child: Node) => child.active && child.valid;

/** Puts the active children side by side, in drawing order. Switched off, it leaves them where they are. */
export class Layout extends Component {
  static override readonly copied = ['kind', 'padding', 'spacingX', 'spacingY', 'columns', 'resizes'];

  /** A row leaves the children's heights alone, a column their places sideways. */
  kind: 'row' | 'column' | 'grid' = 'row';
  /** Free edges, all the same or each its own. */
  padding: number | Partial<Insets> = 0;
  spacingX = 0;
  spacingY = 0;
  /** Children in a line of a grid; 0 for as many as the width holds. */
  columns = 0;
  /** Whether the node takes the size of what it holds. It tells so by "resized". */
  resizes = true;
  /** The facts at the last look. */
  #seen: number[] = [];

  override onEnable(): void {
    this.arrange();
  }

  override lateUpdate(): void {
    if (this.#hasChanged()) this.arrange();
  }

  override get enabled(): boolean {
    return super.enabled;
  }
  override set enabled(enabled: boolean) {
    // A level may freeze the places while it loads, before the first frame has given any.
    if (!enabled && this.enabled && this.#seen.length === 0 && this.node && isOnStage(this.node)) this.arrange();
    super.enabled = enabled;
  }

  /** Places the children at once instead of in the next frame. */
  arrange(): void {
    const { node, kind, spacingX, spacingY, columns } = this;
    const children = node.children.filter(isShown);
    for (const child of children) {
      const inner = child.get(Layout);
      if (inner?.enabled) inner.arrange();
    }
    const edge = typeof this.padding === 'number' ? undefined : this.padding;
    const pad = (side: keyof Insets) => (edge ? (edge[side] ?? 0) : (this.padding as number));

    // From the upper left corner, which only stands when the node has its size.
    let [x, y, lineHeight, reach] = [pad('left'), pad('top'), 0, pad('left')];
    const places = children.map((child, i) => {
      const full = columns ? i % columns === 0 : x + child.width > node.width - pad('right') + HAIR;
      if (i > 0 && (kind === 'column' || (kind === 'grid' && full))) {
        x = pad('left');
        y += lineHeight + spacingY;
        lineHeight = 0;
      }
      const place = { x: x + child.anchorX * child.width, y: y + (1 - child.anchorY) * child.height };
      reach = Math.max(reach, x + child.width);
      lineHeight = Math.max(lineHeight, child.height);
      x += child.width + spacingX;
      return place;
    });
    if (this.resizes) {
      const { width, height } = node;
      if (kind === 'row' || (kind === 'grid' && columns)) node.width = reach + pad('right');
      if (kind !== 'row') node.height = y + lineHeight + pad('bottom');
      if (node.width !== width || node.height !== height) node.emit('resized');
    }
    const [left, top] = [-node.anchorX * node.width, (1 - node.anchorY) * node.height];
    for (const [i, child] of children.entries()) {
      if (kind !== 'column') child.x = left + places[i]!.x;
      if (kind !== 'row') child.y = top - places[i]!.y;
    }
    this.#hasChanged();
  }

  /** Whether something that decides the places is different from the last look. */
  #hasChanged(): boolean {
    const seen = this.#seen;
    let changed = false;
    let count = 0;
    const { children } = this.node;
    for (let i = -1; i < children.length; i++) {
      const node = i < 0 ? this.node : children[i]!;
      if (i >= 0 && !isShown(node)) continue;
      for (const fact of FACTS) {
        if (seen[count] !== node[fact]) changed = true;
        seen[count++] = node[fact];
      }
    }
    if (seen.length !== count) changed = true;
    seen.length = count;
    return changed;
  }
}

const isOnStage = (node: Node): boolean => node.live || (node.parent !== undefined && isOnStage(node.parent));
