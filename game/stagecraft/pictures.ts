import type { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';

/** Shows the picture of a thing on another node, as large as the room allows. */
export function showPicture(on: Node, thing: Node, width: number, height: number): void {
  const scale = Math.min(width / thing.width, height / thing.height);
  Object.assign(on, { width: thing.width * scale, height: thing.height * scale });
  (on.get(Sprite) ?? on.put(new Sprite())).frame = thing.get(Sprite)!.frame;
}
