/*
 * Puts nodes with a Body on the stage, steps it frame by frame for some seconds and checks where
 * they end up. The stage and the clock start afresh for each test, and random is seeded before
 * stones are strewn. Single bodies are held against heights worked out by hand, the pile against
 * loose limits and against a second play.
 */
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { clock } from './clock.ts';
import { Node } from './node.ts';
import { Body } from './physics.ts';
import { random, seed } from './random.ts';
import { stage } from './stage.ts';

const FRAME = 1 / 60;
const run = (seconds: number, frame = FRAME) => {
  // The small margin swallows rounding: thirty frames of 1/60 may add up to just under 0.5, which
  // would otherwise bring one more step.
  for (let t = 0; t < seconds - 1e-9; t += frame) stage.step(frame);
};

/** Places count from the middle of the screen. */
function put(x: number, y: number, size: Partial<Node>, body: Partial<Body>): Node {
  const node = stage.root.add(Object.assign(new Node(), size), { x, y });
  node.put(new Body(), body);
  return node;
}
const ball = (x: number, y: number, radius = 20, more: Partial<Body> = {}) => put(x, y, {}, { radius, ...more });
const box = (x: number, y: number, width: number, height: number, more: Partial<Body> = {}) =>
  put(x, y, { width, height }, more);
/**
 * Here y is the top of the floor: the middle lies 20 lower and the box is 40 high.
 */
const floor = (y = -100, width = 700) => box(0, y - 20, width, 40, { fixed: true });

beforeEach(() => {
  clock.reset(0);
  stage.reset();
});
afterEach(() => stage.reset());

describe('one body', () => {
  test('falls as far as gravity says, on any machine', () => {
    // Half a second is 60 ticks of 1/120, whether one, two or four of them fall into a frame, so
    // the places agree exactly.
    const fallen = [1 / 120, 1 / 60, 1 / 30].map(frame => {
      const one = ball(0, 0, 20, { gravity: 1000, velocity: { x: 50, y: 0 } });
      run(0.5, frame);
      const { x, y } = one;
      one.destroy();
      run(FRAME);
      return [x, y];
    });
    expect(fallen[1]).toEqual(fallen[0]);
    expect(fallen[2]).toEqual(fallen[0]);
    expect(fallen[0]![0]).toBeCloseTo(25, 5);
    // Half of 1000 times 0.5 squared is 125. Speed is gained before each move, so 60 ticks give
    // about 127, and the precision of -1 allows a difference of 5.
    expect(fallen[0]![1]).toBeCloseTo(-125, -1);
  });

  // The height is the floor's top at -100 plus half of the thing's own height: 20 for the ball and
  // the box, 10 for the ball at half scale.
  test.each([
    ['a ball', () => ball(0, 0), -80],
    ['a box', () => box(0, 0, 60, 40), -80],
    ['a scaled ball', () => Object.assign(ball(0, 0), { scale: 0.5 }), -90],
  ])('%s comes to rest on what is fixed, and falls on when that is hidden', (_, make, height) => {
    const held = floor();
    const one = make();
    run(2);
    expect(Math.abs(one.y - height)).toBeLessThan(1);
    const { x, y, angle } = one;
    run(1);
    expect(Math.hypot(one.x - x, one.y - y) + Math.abs(one.angle - angle)).toBeLessThan(0.1);
    held.active = false;
    run(0.5);
    expect(one.y).toBeLessThan(height - 100);
  });

  test('goes on from where the level puts it, and is not there while it is inactive', () => {
    floor();
    const lower = ball(0, 0);
    run(1);
    lower.active = false;
    // Starts where the first ball did; if that one still counted, this one could stop on top of it
    // near -40 instead of reaching -80.
    const upper = ball(0, 0);
    run(1);
    expect(upper.y).toBeCloseTo(-80, 0);
    upper.position = { x: 100, y: 50 };
    run(1);
    expect(upper.position.x).toBeCloseTo(100, 0);
    expect(upper.y).toBeCloseTo(-80, 0);
  });

  test('a ball rolls down a slope, and turns the way it rolls', () => {
    Object.assign(box(0, -100, 700, 40, { fixed: true }), { angle: -20 });
    const one = ball(-100, 0);
    run(1.2);
    expect(one.x).toBeGreaterThan(0);
    expect(one.angle).toBeLessThan(-30);
  });
});

/** A bin with a floor of separate boxes, and a hundred stones above it. */
function pile() {
  // Rows of 14, with 44 from stone to stone: number 15 starts near x -246 and at y 44.
  const stones = Array.from({ length: 100 }, (_, i) =>
    ball((i % 14) * 44 - 290 + random() * 6, Math.floor(i / 14) * 44, 13 + random() * 3, {
      friction: 0.1,
      velocity: { x: 300, y: -80 },
    }),
  );
  const boxes = Array.from({ length: 11 }, (_, i) => box((i - 5) * 60, -130, 60, 60, { fixed: true }));
  for (const x of [-360, 360]) box(x, 200, 60, 900, { fixed: true });
  return { stones, boxes };
}

describe('a hundred stones', () => {
  test('pile up, lie still and stay apart', () => {
    seed(3);
    const { stones } = pile();
    run(6);
    const places = stones.map(stone => stone.position);
    run(1);
    const moved = stones.map((stone, i) => Math.hypot(stone.x - places[i]!.x, stone.y - places[i]!.y));
    expect(Math.max(...moved)).toBeLessThan(2);
    expect(Math.min(...stones.map(stone => stone.y))).toBeGreaterThan(-90);
    // Takes each pair once: both radii less the distance between the middles, which is above zero
    // where they overlap.
    const overlaps = stones.flatMap((a, i) =>
      stones.slice(i + 1).map(b => a.get(Body)!.radius + b.get(Body)!.radius - Math.hypot(a.x - b.x, a.y - b.y)),
    );
    expect(Math.max(...overlaps)).toBeLessThan(2);
  });

  test('drop through the hole that a missing box leaves, and always the same ones', () => {
    const plays = [1, 2].map(() => {
      stage.reset();
      clock.reset(0);
      seed(3);
      const { stones, boxes } = pile();
      run(3);
      // The middle box reaches from x -30 to 30, so a hole 60 wide opens under the settled pile.
      boxes[5]!.active = false;
      run(3);
      return stones.map(stone => stone.y);
    });
    expect(plays[1]).toEqual(plays[0]);
    expect(plays[0]!.filter(y => y < -200).length).toBeGreaterThan(10);
    expect(plays[0]!.some(y => y > -100)).toBe(true);
  });
});
