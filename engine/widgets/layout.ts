import { Component, HAIR } from '../component.ts';
import type { Node } from '../node.ts';
import type { Insets } from '../picture.ts';

/** A child's scale is none of them: a pressed button that grows must not push the others. */
type Fact = Pick<Node, 'id' | 'width' | 'height' | 'anchorX' | 'anchorY'>;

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
  /** The facts that decided the places at the last look, the node's own size first. */
  #seen: Fact[] = [];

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
    const { width, height } = node;
    if (this.resizes) {
      if (kind === 'row' || (kind === 'grid' && columns)) node.width = reach + pad('right');
      if (kind !== 'row') node.height = y + lineHeight + pad('bottom');
    }
    const [left, top] = [-node.anchorX * node.width, (1 - node.anchorY) * node.height];
    for (const [i, child] of children.entries()) {
      if (kind !== 'column') child.x = left + places[i]!.x;
      if (kind !== 'row') child.y = top - places[i]!.y;
    }
    this.#hasChanged();
    if (node.width !== width || node.height !== height) node.emit('resized');
  }

  /** Whether something that decides the places is different from the last look. */
  #hasChanged(): boolean {
    const { node } = this;
    let changed = this.#differs(0, node);
    let count = 1;
    for (const child of node.children) if (isShown(child) && this.#differs(count++, child)) changed = true;
    if (this.#seen.length !== count) changed = true;
    this.#seen.length = count;
    return changed;
  }

  #differs(place: number, { id, width, height, anchorX, anchorY }: Node): boolean {
    const seen = this.#seen[place];
    if (
      seen?.id === id &&
      seen.width === width &&
      seen.height === height &&
      seen.anchorX === anchorX &&
      seen.anchorY === anchorY
    ) {
      return false;
    }
    this.#seen[place] = { id, width, height, anchorX, anchorY };
    return true;
  }
}

const isOnStage = (node: Node): boolean => node.live || (node.parent !== undefined && isOnStage(node.parent));
