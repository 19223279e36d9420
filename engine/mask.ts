import { Component } from './component.ts';
import { boxHolds, type Point } from './geometry.ts';
import type { Node } from './node.ts';
import type { SpriteFrame } from './picture.ts';

type MaskKind = 'rectangle' | 'picture' | 'drawn';

/** A shape that is drawn into a mask, in the mask node's own coordinates. */
export type StencilShape =
  | { readonly circle: Point; readonly radius: number }
  | { readonly corner: Point; readonly width: number; readonly height: number };

/** Shows its node's children only inside a shape: the node's rectangle, a picture, or what code draws. */
export class Mask extends Component {
  static override readonly copied = ['kind', 'frame', 'inverted', 'shapes'];
  #kind: MaskKind = 'rectangle';
  #inverted = false;
  #frame: SpriteFrame | undefined;
  #shapes: readonly StencilShape[] = [];

  get kind(): MaskKind {
    return this.#kind;
  }
  set kind(kind: MaskKind) {
    this.#kind = kind;
    this.node?.changed();
  }

  /** Shows what lies outside the shape instead. */
  get inverted(): boolean {
    return this.#inverted;
  }
  set inverted(inverted: boolean) {
    this.#inverted = inverted;
    this.node?.changed();
  }

  get frame(): SpriteFrame | undefined {
    return this.#frame;
  }
  set frame(frame: SpriteFrame | undefined) {
    this.#frame = frame;
    this.node?.changed();
  }

  /** The drawn stencil. Without shapes a plain mask hides everything and an inverted one nothing. */
  get shapes(): readonly StencilShape[] {
    return this.#shapes;
  }
  set shapes(shapes: readonly StencilShape[]) {
    this.#shapes = shapes;
    this.node?.changed();
  }

  /** Whether a touch at this place meets nothing of the node: drawn stencils let all touches in. */
  cuts(place: Point): boolean {
    return this.enabled && this.kind !== 'drawn' && !boxHolds(this.node.box, this.node.toLocal(place));
  }
}

/** Whether a node isn't cut off at this place by a mask around it. */
export function isInWindow(node: Node, place: Point): boolean {
  for (let above: Node | undefined = node; above; above = above.drawnUnder?.parent ?? above.parent)
    if (above.get(Mask)?.cuts(place)) return false;
  return true;
}
