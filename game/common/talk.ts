// Talk bubbles and message boxes: plates that grow with what is said in them.

import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';
import { advance, breakLines } from '../../engine/text.ts';

/** The widest line of a bubble: eight or nine characters. */
const BUBBLE_WIDTH = 310;

/** Writes a text on a plate and makes the plate fit, growing from its anchor. A plate's edges are its margins. */
export function write(plate: Node, text: string): void {
  const label = plate.child('text')?.get(Label);
  if (!label) throw new Error(`"${plate.name}" has no child "text" to write on`);
  const insets = plate.get(Sprite)?.frame?.insets;
  if (!insets) {
    label.text = text;
    return;
  }
  label.overflow = 'grow';
  // Even lines read better than a full one and a single letter.
  const rows = Math.ceil((advance(text) * label.fontSize) / BUBBLE_WIDTH);
  const room = Math.max((advance(text) * label.fontSize) / rows + label.fontSize * 0.6, BUBBLE_WIDTH / 2);
  label.text = breakLines(text, label.fontSize, Math.min(room, BUBBLE_WIDTH + label.fontSize)).join('\n');
  plate.width = label.node.width + insets.left + insets.right;
  plate.height = label.node.height + insets.top + insets.bottom;
  label.node.x = insets.left + label.node.width / 2 - plate.anchorX * plate.width;
  label.node.y = insets.bottom + label.node.height / 2 - plate.anchorY * plate.height;
}
