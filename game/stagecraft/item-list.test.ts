/*
 * Drives an `ItemList` with finger events on a node tree built by hand, and checks when a stroke
 * takes a picture out of its card and when it returns. Before each test the stage is reset, four
 * rows are added and the list is left to come to rest. `told` keeps the order of the touched and
 * returned callbacks, and `wait` moves the time on for flights and scrolling.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { onError } from '../../engine/errors.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';
import { stage } from '../../engine/stage.ts';
import { fingers } from '../../engine/touch.ts';
import { ItemList, type ItemRow } from './ItemList.ts';

/**
 * Without a height the node is square, so a single 100 makes it 100 by 100.
 */
const node = (name: string, parent: Node, width = 0, height = width) =>
  Object.assign(parent.add(new Node(name)), { width, height });
const rows: ItemRow[] = [1, 2, 3, 4].map(id => ({ id, name: `tool ${id}`, iconId: 'icon' }));
const wait = (seconds: number) => {
  // Time goes in whole frames of 1/60 s: `wait(0.05)` makes 3 steps.
  for (let t = 0; t < Math.round(seconds * 60); t++) stage.step(1 / 60);
};

let list: ItemList;
let told: string[];
/** Where the picture of a card is on the screen. */
const of = (id: number) => list.cardOf(id)!.icon.worldPosition;
const stroke = (finger: number, from: { x: number; y: number }, x: number, y: number) => {
  fingers.start(stage.root, finger, from);
  fingers.move(finger, { x: from.x + x, y: from.y + y });
};

beforeEach(() => {
  stage.reset();
  // Throws what the engine reports, so that an error fails the test instead of passing unnoticed.
  onError(error => {
    throw error;
  });
  const scene = node('scene', stage.root);
  const view = node('nodeList1', scene, 400, 150);
  node('content', view, 400, 150);
  const card = node('pre_listItem', scene, 120, 140);
  card.active = false;
  node('img_Icon', node('icon_Root', card, 100), 80);
  node('lbl_name', card).put(new Label());
  node('icon', node('iconSpriteNodes', scene), 40, 80).put(new Sprite());
  node('moveLayer', scene);
  list = view.put(new ItemList());
  told = [];
  for (const row of rows) list.add(row);
  list.touched = ({ row }) => void told.push(`touched ${row.id}`);
  list.returned = ({ row }) => void told.push(`returned ${row.id}`);
  wait(1.5); // the list shows its end first
});

test('a finger that goes up takes a thing out; sideways or a little up it does not', () => {
  // Returning true accepts the drop, and the card then leaves the list for good.
  const dropped = vi.fn(() => true);
  list.dropped = dropped;
  for (const [x, y] of [
    [-60, 0],
    [0, 5],
  ] as const) {
    stroke(1, of(2), x, y);
    fingers.end(1);
  }
  expect(dropped).not.toHaveBeenCalled();
  wait(1);
  stroke(1, of(2), 0, 300);
  expect(list.cardOf(2)!.icon.parent!.name).toBe('moveLayer');
  fingers.end(1);
  expect(dropped).toHaveBeenCalledOnce();
  expect(list.cardOf(2)).toBeUndefined();
  wait(0.5);
  expect(list.content.children.map(card => card.name)).toEqual(['item1', 'item3', 'item4']);
  // Both strokes that took nothing out still end with a return. The accepted drop has none, so the
  // last touch stands alone.
  expect(told).toEqual(['touched 2', 'returned 2', 'touched 2', 'returned 2', 'touched 2']);
});

test('where there is nothing to scroll to, any way takes a thing out', () => {
  // Four cards of 120 need at least 480 in a view of 400, but three need 360. With nothing left to
  // scroll, a sideways stroke is free to take the thing out.
  list.remove(list.cardOf(4)!);
  wait(1);
  stroke(1, of(2), -60, 0);
  expect(list.cardOf(2)!.icon.parent!.name).toBe('moveLayer');
  fingers.end(1);
});

// Three moves 0.05 s apart make 15 units a slow pull of 300 units a second and 60 a fling of 1200.
// Speed decides, although the fling goes farther.
test.each([
  ['carries it there', 15, 'moveLayer'],
  ['scrolls when it is flung', 60, 'item2'],
])('a finger that goes along the list to what the thing can be joined with %s', (_does, units, where) => {
  // Only thing 2 has a partner, card 1, and the finger moves towards smaller x to reach it.
  list.partnerOf = ({ id }) => (id === 2 ? 1 : undefined);
  const from = of(2);
  fingers.start(stage.root, 1, from);
  for (let i = 1; i <= 3; i++) {
    wait(0.05);
    fingers.move(1, { x: from.x - i * units, y: from.y });
  }
  expect(list.cardOf(2)!.icon.parent!.name).toBe(where);
  fingers.end(1);
});

test.each([
  ['nobody wants it', () => fingers.end(1)],
  ['the finger is taken away', () => fingers.cancel(1)],
  ['the list is hidden under it', () => (list.node.active = false)],
])('a thing is in its card again when %s', (_why, end) => {
  // This is the place within the card, so it can be compared even if the list itself has scrolled.
  const place = list.cardOf(1)!.icon.position;
  stroke(1, of(1), 50, 200);
  // The second finger comes down while the first still holds thing 1; it must neither take thing 3
  // nor report a touch on it.
  stroke(2, of(3), 0, 200); // one thing at a time
  end();
  wait(0.5);
  expect(list.cardOf(1)!.icon.parent).toBe(list.cardOf(1)!.node);
  expect(list.cardOf(1)!.icon.position).toEqual(place);
  expect(told[0]).toBe('touched 1');
  expect(told).not.toContain('touched 3');
});

test('a tap on the sign at the end of the list goes on, and touches no card below it', () => {
  const [scene, view] = [list.node.parent!, list.node];
  const sign = node('moreRight', scene, 44);
  // At 180 from the view's position the sign, 44 wide, lies over the cards near the end of the 400
  // wide view, so a tap could reach both.
  sign.worldPosition = { x: view.worldPosition.x + 180, y: view.worldPosition.y };
  wait(0.1);
  expect(sign.active).toBe(true);
  fingers.start(stage.root, 1, sign.worldPosition);
  fingers.end(1);
  wait(0.6);
  // The offset shows that the tap scrolled the list, and the empty record below shows that no card
  // heard it.
  expect(list.offset.x).toBeGreaterThan(100);
  expect(told.filter(what => what.startsWith('touched'))).toEqual([]);
});
