import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { tween } from '../../engine/tween.ts';
import { ScrollView } from '../../engine/widgets/index.ts';

/** How far above the thing its card appears. */
const ABOVE = 10;
const FLIGHT_SECONDS = 0.2;

/** Shows the card of a thing where that was found, and lets it fly into its slot. The list scrolls there. */
export async function flyToList(card: Node, { x, y }: Point, slot: Node): Promise<void> {
  const row = slot.parent!;
  const view = row.parent!;
  view.get(ScrollView)!.scrollTo({ x: slot.x - row.box.x - view.width / 2 });
  Object.assign(card, { active: true, worldPosition: { x, y: y + ABOVE } });
  card.moveTo(slot);
  await tween(card).to(FLIGHT_SECONDS, { x: 0, y: 0 }).wait(FLIGHT_SECONDS).start().done();
}
