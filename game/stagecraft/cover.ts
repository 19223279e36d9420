// The black cover over a scene: what changes behind it, and what stands on it.

import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { tween } from '../../engine/tween.ts';

/** Fades to the cover, changes the scene behind it, and fades back. */
export async function changeBehind(cover: Node, change: () => void, hold: number, fade: number): Promise<void> {
  if (!cover.active) Object.assign(cover, { active: true, opacity: 0 });
  await tween(cover)
    .to(fade, { opacity: 255 })
    .call(change)
    .wait(hold)
    .to(fade, { opacity: 0 })
    .set({ active: false })
    .start()
    .done();
}

/** Takes the cover away, and what is written on it. */
export async function lift(cover: Node, seconds: number): Promise<void> {
  await tween(cover).to(seconds, { opacity: 0 }).set({ active: false }).start().done();
  writeOn(cover, '');
}

export function writeOn(cover: Node, text: string): Node {
  const caption = cover.child('caption')!;
  caption.get(Label)!.text = text;
  return caption;
}
