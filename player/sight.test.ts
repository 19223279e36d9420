import { beforeEach, expect, test } from 'vitest';
import { Node } from '../engine/node.ts';
import { stage } from '../engine/stage.ts';
import { BlockInput } from '../engine/touch.ts';
import { hindrance, tooSmall, touchPlace } from './sight.ts';

beforeEach(() => stage.reset());

/** Something that takes touches, with its place from the middle of the screen. */
function thing(name: string, size: number, at: { x: number; y: number } = { x: 0, y: 0 }, parent = stage.root): Node {
  const node = Object.assign(parent.add(new Node(name), at), { width: size, height: size });
  node.on('touchEnd', () => {});
  return node;
}

test.each([
  ['behind a cover', '"cake" is behind "cover"', () => thing('cover', 500).put(new BlockInput())],
  ['half covered', undefined, () => thing('cover', 100, { x: 60, y: 0 })],
  ['beneath something that lets touches through', undefined, () => (thing('cover', 500).touchThrough = true)],
  ['off the screen', '"cake" is off the screen', (cake: Node) => (cake.x = 2000)],
  ['hidden', '"cake" is not to be seen', (cake: Node) => (cake.active = false)],
  ['in a hidden box', '"cake" is not to be seen, as "box" is hidden', (cake: Node) => (cake.parent!.active = false)],
  ['eaten', '"cake" is gone', (cake: Node) => cake.destroy()],
])('a thing %s', (_, why, change) => {
  const cake = thing('cake', 100, { x: 0, y: 0 }, stage.root.add(new Node('box')));
  change(cake);
  expect([hindrance(cake), touchPlace(cake) !== undefined]).toEqual([why, why === undefined]);
});

test('a thumb misses what is small on the screen, whatever its own size', () => {
  const shelf = Object.assign(stage.root.add(new Node('shelf')), { scale: 0.5 });
  thing('cup', 100, { x: 0, y: 0 }, shelf);
  thing('plate', 130, { x: 200, y: 0 }, shelf);
  expect(tooSmall(stage.root)).toEqual(['"cup" is only 50 × 50: a thumb would miss it']);
});
