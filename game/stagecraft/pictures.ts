import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';

/** Shows the picture of a thing on another node, as large as the room allows. */
export function showPicture(on: Node, thing: Node, width: number, height: number): void {
  const scale = Math.min(width / thing.width, height / thing.height);
  Object.assign(on, { width: thing.width * scale, height: thing.height * scale });
  (on.get(Sprite) ?? on.put(new Sprite())).frame = thing.get(Sprite)!.frame;
}

/** The room for a picture on a card. */
export interface Room {
  readonly width: number;
  readonly height: number;
}
const ROOM: Room = { width: 140, height: 140 };

/** Writes on a card, and puts a thing's picture on it. */
export function fillCard(card: Node, name: string, thing?: Node, value = '', { width, height } = ROOM): void {
  for (const [part, text] of Object.entries({ name, value })) {
    const label = card.child(part)?.get(Label);
    if (label) label.text = text;
  }
  const icon = card.child('icon');
  if (!icon) return;
  icon.active = thing !== undefined;
  if (thing) showPicture(icon, thing, width, height);
}
