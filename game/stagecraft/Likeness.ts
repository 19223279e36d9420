import { Component } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';

/** Marks the copy of something in the scene that the hand holds instead of it (`inHand.ts`). */
export class Likeness extends Component {
  /** It is what somebody wore or held, and not himself. */
  isWorn = false;
}

export const isWorn = (part: Node): boolean => part.get(Likeness)?.isWorn === true;
