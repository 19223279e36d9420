/*
 * Lets the whole engine run through the face of `Torque` and compares the outcome with the
 * formulas of mechanics, or with rules that must hold at each step. Most tests build a world with
 * a floor by `newWorld`, or one without gravity by `empty`, append bodies and joints, and let
 * `run` pass the time in frames. Then they read the bodies, or what handlers have gathered during
 * the steps. Places drawn with `random` need a `seed` before them, or each run would build another
 * scene.
 */
import { describe, expect, test, vi } from 'vitest';
import { random, seed } from '../../engine/random.ts';
import type { Body } from './body/body.ts';
import { Torque } from './torque.ts';

const { body, joint, vector } = Torque;
/** Units a second, gained each second. */
const GRAVITY = 490;

/** A world with a floor at 100, in which things fall down. */
function newWorld(options: ConstructorParameters<typeof Torque>[2] = {}) {
  // Up is positive y. The 9.8 given here comes out as the 490 of GRAVITY, fifty times as much. Own
  // options come last and win.
  const world = new Torque(2000, 2000, { gravity: { x: 0, y: -9.8 }, ...options });
  const floor = body.Rect(0, 0, 2000, 100, { static: true, friction: 0.5 });
  world.append(floor);
  return { world, floor };
}
const empty = (options = {}) => new Torque(2000, 2000, { gravity: { x: 0, y: 0 }, ...options });

/**
 * The start itself brings one frame and the loop the others; a world that already runs is not
 * started again. The 1e-9 catches rounding: sixty times 1/60 may add up to slightly less than one,
 * and that would cost a frame too many.
 */
function run(world: Torque, seconds: number, frame = 1 / 60) {
  world.start();
  for (let t = 0; t < seconds - 1e-9; t += frame) world.advance(frame);
}
const speedOf = ({ velocity }: Body) => velocity.len();
/**
 * Moving, turning and height together; the height counts from y = 0, not from the floor.
 */
const energyOf = ({ mass, inertia, velocity, angularVelocity, position }: Body) =>
  (mass * velocity.len_s() + inertia * angularVelocity ** 2) / 2 + mass * GRAVITY * position.y;

/** Bodies of all kinds, thrown into a box. */
function heap(count: number, world: Torque) {
  world.append(body.Rect(0, 0, 100, 2000, { static: true }), body.Rect(700, 0, 100, 2000, { static: true }));
  // Thirteen in a row, 42 apart. With `random()` below one, neighbours stay at least 36 apart and
  // nothing is wider than 36, so no two overlap at the start.
  const things = Array.from({ length: count }, (_, i) => {
    const [x, y] = [130 + (i % 13) * 42 + random() * 6, 130 + Math.floor(i / 13) * 42];
    const size = 26 + random() * 10;
    return i % 2 ? body.Circle(x, y, size / 2) : body.Rect(x - size / 2, y - size / 2, size, size);
  });
  world.append(...things);
  return things;
}

describe('by the laws of physics', () => {
  test('a body falls as far as gravity says', () => {
    const { world } = newWorld();
    const ball = body.Circle(500, 1500, 10);
    world.append(ball);
    // That makes 61 steps. The speeds add up as 1 + 2 + ... + 61 = 61 · 62 / 2, times 490 / 3600:
    // about 257.4, where a smooth fall of one second gives 245.
    run(world, 1);
    // The first frame comes with the start; each step moves by the speed it ends with.
    expect(1500 - ball.position.y).toBeCloseTo((GRAVITY / 2) * (61 / 60) * (62 / 60), 5);
  });

  test.each([false, true])('ten boxes on each other stand still and fall asleep, with memory: %s', enableCache => {
    const { world } = newWorld({ enableCache });
    const boxes = Array.from({ length: 10 }, (_, i) => body.Rect(900, 100 + i * 40, 40, 40));
    world.append(...boxes);
    run(world, 5);
    // Box i has its centre at (920, 120 + 40 · i), since `Rect` takes the lower left corner. Half
    // a unit is all that the tower may sag or lean.
    for (const [i, { position, sleeping }] of boxes.entries()) {
      expect([position.x - 920, position.y - 120 - i * 40].every(away => Math.abs(away) < 0.5)).toBe(true);
      expect(sleeping).toBe(true);
    }
  });

  /** Slopes fall to the right; things lie on them at (200, 1000). */
  const SLOPE = 0.3;
  // The first corner lies at (0, 1061.9), as 200 · tan 0.3 is about 61.9. So the upper side passes
  // through (200, 1000), where the things are put.
  const slope = (friction: number) =>
    body.Polygon(
      0,
      1000 - 200 * -Math.tan(SLOPE),
      [
        [0, 0],
        [1800, -1800 * Math.tan(SLOPE)],
        [0, -900],
      ],
      {
        static: true,
        friction,
      },
    );
  // Lifts the centre off the slope at a right angle by `height` and turns the thing along with it.
  // Otherwise a box would begin on one corner.
  const onSlope = (thing: Body, height: number) => {
    thing.setPosition(200 + Math.sin(SLOPE) * height, 1000 + Math.cos(SLOPE) * height);
    thing.rotate(-SLOPE);
    return thing;
  };
  // The last column is the share of gravity that is left along the slope. Friction of 0.4 exceeds
  // tan 0.3, about 0.31, so the box stays; with 0.1 it keeps 0.2955 - 0.0955 = 0.2. A rolling disc
  // puts a third of the pull into its turning.
  test.each([
    ['a box that is rough stays', () => body.Rect(0, 0, 40, 20, { friction: 0.4 }), 10, 0.4, 0],
    [
      'a box that is smooth slides',
      () => body.Rect(0, 0, 40, 20, { friction: 0.1 }),
      10,
      0.1,
      Math.sin(SLOPE) - 0.1 * Math.cos(SLOPE),
    ],
    ['a ball rolls', () => body.Circle(0, 0, 20, { friction: 0.4 }), 20, 0.4, (Math.sin(SLOPE) * 2) / 3],
  ])('on a slope %s', (_, make, height, friction, share) => {
    const { world } = newWorld();
    const thing = onSlope(make(), height);
    world.append(slope(friction), thing);
    run(world, 1.5);
    // Back from the way in x to the way along the slope. The sliding box should make 490 · 0.2 ·
    // 1.5² / 2, about 110.
    const way = (thing.position.x - 200 - Math.sin(SLOPE) * height) / Math.cos(SLOPE);
    // Four per cent of nothing would allow nothing, so the box that stays gets half a unit
    // instead.
    expect(Math.abs(way - (GRAVITY * share * 1.5 ** 2) / 2)).toBeLessThan(share ? 0.04 * way : 0.5);
    // Without slipping, the turn is the way divided by the radius, and rolling to the right is a
    // negative angle.
    if (thing.type === 'circle') expect(thing.rotation).toBeCloseTo(-way / 20, 0);
  });

  test('a pendulum keeps its length, its time and its height', () => {
    const { world } = newWorld();
    const [length, radius] = [300, 20];
    const weight = body.Circle(1000 + length * Math.sin(0.2), 1000 - length * Math.cos(0.2), radius);
    // The joint may come before its body: it is appended here while the weight is not yet in the
    // world.
    world.append(joint.create(joint.anchor(vector(1000, 1000)), weight));
    world.append(weight);
    const places: number[] = [];
    const lengths: number[] = [];
    world.on('afterUpdate', () => {
      places.push(weight.position.x - 1000);
      lengths.push(Math.hypot(weight.position.x - 1000, weight.position.y - 1000));
    });
    run(world, 20);
    expect(Math.max(...lengths.map(one => Math.abs(one - length)))).toBeLessThan(length / 100);
    expect(Math.max(...places)).toBeLessThan(length * Math.sin(0.2) * 1.01);
    // The steps at which the weight passes the middle from right to left, which happens once in
    // each full swing. First to last, divided by the swings between them, gives the time of one.
    const turns = places.flatMap((x, i) => (x < 0 && places[i - 1]! >= 0 ? i : []));
    const time = (turns.at(-1)! - turns[0]!) / (turns.length - 1) / 60;
    // The weight is a disc and not a point, hence the radius² / 2. It comes to about 4.92 seconds,
    // so twenty seconds hold several swings.
    const expected = 2 * Math.PI * Math.sqrt((length ** 2 + radius ** 2 / 2) / (GRAVITY * length));
    expect(time / expected).toBeCloseTo(1, 1);
  });

  test('who meets without friction keeps the common momentum, and takes no energy from nowhere', () => {
    const world = empty({ enableSleeping: false });
    const things = [
      body.Circle(500, 500, 30, { friction: 0, velocity: { x: 300, y: 20 } }),
      body.Rect(600, 480, 60, 40, { friction: 0, velocity: { x: -100, y: 0 } }),
      body.Circle(700, 520, 15, { friction: 0, velocity: { x: -400, y: 0 } }),
    ];
    world.append(...things);
    const sum = (value: (one: Body) => number) => things.reduce((all, one) => all + value(one), 0);
    const momentum = () => [sum(one => one.mass * one.velocity.x), sum(one => one.mass * one.velocity.y)];
    // Takes the height out again, for without gravity only movement counts.
    const energy = () => sum(one => energyOf(one) - one.mass * GRAVITY * one.position.y);
    const [before, energyBefore] = [momentum(), energy()];
    run(world, 1);
    expect(energy()).toBeLessThan(energyBefore * 0.9);
    // Both parts are measured against the first momentum in x, so that eight digits mean the same
    // whatever the masses are.
    for (const [i, one] of momentum().entries()) expect(one / before[0]!).toBeCloseTo(before[i]! / before[0]!, 8);
  });

  // The rows follow (overlap - 0.01) · 12: a hundredth is let be, and 0.11 gives 1.2. At 60 both
  // centres coincide and offer no direction, yet the bodies must part.
  test.each([
    [0.01, 0],
    [0.11, 1.2],
    [60, 719.88],
  ])('bodies that overlap by %d part at %d a second', (overlap, speed) => {
    const world = empty();
    const [left, right] = [body.Circle(500, 500, 30), body.Circle(560 - overlap, 500, 30)];
    world.append(left, right);
    world.start();
    expect(right.velocity.sub(left.velocity).len()).toBeCloseTo(speed);
  });

  test('two polygons remember what has held them apart, and a circle begins anew', () => {
    const { world } = newWorld({ enableSleeping: false });
    const [box, ball] = [body.Rect(500, 100, 40, 40), body.Circle(900, 120, 20)];
    world.append(box, ball);
    run(world, 1);
    const solver = vi.spyOn(world.engine.contactConstraint, 'preSolveVelocity');
    const impulses = new Map<Body, number>();
    // Stands in for the solver during one call, to see the impulses as they come in from the step
    // before. They are kept under `bodyB`, as the floor is `bodyA` in both pairs.
    solver.mockImplementationOnce(manifolds => {
      for (const { collision } of manifolds)
        impulses.set(collision.bodyB, Math.max(...collision.contacts.map(({ normalImpulse }) => normalImpulse)));
    });
    run(world, 1 / 60);
    expect(impulses.get(box)).toBeGreaterThan(0);
    expect(impulses.get(ball)).toBe(0);
  });

  test('a heap comes to rest, nobody sinks into others or through the floor', () => {
    seed(3);
    const { world } = newWorld();
    const things = heap(150, world);
    const start = things.reduce((sum, one) => sum + energyOf(one), 0);
    // Checked after each step, because a burst of energy in between could be gone by the end. A
    // failure here is thrown out of `advance` and so reaches the test.
    world.on('afterUpdate', () => {
      expect(things.reduce((sum, one) => sum + energyOf(one), 0)).toBeLessThan(start * 1.0001);
    });
    run(world, 12);
    expect(things.filter(({ sleeping }) => !sleeping)).toEqual([]);
    expect(Math.min(...things.map(({ bound }) => bound.min.y))).toBeGreaterThan(99);
  });
});

test('walls that close in on a heap shoot nobody out of it', () => {
  seed(4);
  const { world } = newWorld();
  const balls = Array.from({ length: 60 }, (_, i) =>
    body.Circle(420 + (i % 12) * 32 + random(), 120 + Math.floor(i / 12) * 32, 11 + random() * 4, { mass: 50 }),
  );
  const walls = [body.Rect(300, 100, 100, 600, { static: true }), body.Rect(800, 100, 100, 600, { static: true })];
  world.append(...walls, ...balls);
  // Lets the heap settle first, so that `fastest` doesn't count the fall.
  run(world, 2);
  let fastest = 0;
  world.on('beforeUpdate', () => {
    // Each wall moves in by 0.1 a step. The 1200 steps of twenty seconds bring the centres from
    // 500 to about 260 apart, which the 270 below confirms.
    for (const [i, { position }] of walls.entries()) walls[i]!.setPosition(position.x + (i ? -0.1 : 0.1), position.y);
    fastest = Math.max(fastest, ...balls.map(speedOf));
  });
  run(world, 20);
  expect(walls[1]!.position.x - walls[0]!.position.x).toBeLessThan(270);
  expect(fastest).toBeLessThan(300);
  expect(Math.min(...balls.map(({ bound }) => bound.min.y))).toBeGreaterThan(97);
});

describe('asleep', () => {
  test('a body lies until something moves it, and is not shown again meanwhile', () => {
    const { world } = newWorld();
    const box = body.Rect(500, 100, 40, 40, { mass: 5 });
    let shown = 0;
    box.setRender(() => shown++);
    world.append(box);
    run(world, 2);
    expect([box.sleeping, speedOf(box)]).toEqual([true, 0]);
    const before = shown;
    run(world, 1);
    expect(shown).toBe(before);
    // The box has its centre at 520, so the 521 below asks for more than one unit of way.
    box.applyForce(vector(2e5, 0));
    run(world, 0.1);
    expect(box.sleeping).toBe(false);
    expect(box.position.x).toBeGreaterThan(521);
  });

  test('a body wakes when a joint takes hold of it', () => {
    const { world } = newWorld();
    const box = body.Rect(500, 100, 40, 40);
    world.append(box);
    run(world, 2);
    const crane = body.Rect(480, 300, 40, 40, { kinetic: true, velocity: { x: 0, y: 100 } });
    world.append(crane, joint.create(crane, box));
    run(world, 1);
    // The crane rises by about 100 in the second and the box must follow from 120 to 220. A
    // precision of -1 allows five units either way.
    expect(box.position.y).toBeCloseTo(220, -1);
  });

  test('it falls when what it lies on is taken away or moved away', () => {
    for (const away of ['remove', 'move', 'fall'] as const) {
      const { world } = newWorld();
      const shelf = body.Rect(480, 500, 80, 20, { static: away !== 'fall', ignoreGravity: true });
      const [lower, upper] = [body.Rect(500, 520, 40, 40), body.Circle(520, 580, 20)];
      world.append(shelf, lower, upper);
      // Both must sleep by now, or the fall would not show that anything has woken them.
      run(world, 4);
      expect([lower.sleeping, upper.sleeping]).toEqual([true, true]);
      if (away === 'remove') world.remove(shelf);
      else if (away === 'move') shelf.setPosition(1000, 510);
      else world.remove(lower);
      run(world, 0.5);
      expect(upper.position.y).toBeLessThan(away === 'fall' ? 560 : 540);
    }
  });
});

describe('collisions', () => {
  test('are told once when they begin, in each step while they last, and once when they end', () => {
    const { world, floor } = newWorld({ enableSleeping: false });
    const ball = body.Circle(500, 150, 20);
    world.append(ball);
    const told: string[] = [];
    const names = ['collisionStart', 'collisionActive', 'collisionEnd'] as const;
    for (const name of names) world.on(name, ([hit]) => told.push(`${name} ${hit!.id} ${hit!.timeCreated > 0}`));
    run(world, 1);
    const id = `${floor.id}.${ball.id}`;
    expect(told[0]).toBe(`collisionStart ${id} true`);
    // The set folds all repeats into one: after the start there is neither a second start nor an
    // end.
    expect(new Set(told.slice(1))).toEqual(new Set([`collisionActive ${id} true`]));
    const { manifoldTable } = world.engine;
    expect(ball.contactBodies[floor.stringId]).toBe(floor);
    const first = manifoldTable.table[id];
    told.length = 0;
    // Three units above the floor: enough to end the contact, and little enough to fall back at
    // once. The pair then gets the same manifold as before.
    ball.setPosition(500, 123);
    run(world, 0.4);
    expect([told[0], told[1]]).toEqual([`collisionEnd ${id} true`, `collisionStart ${id} true`]);
    expect(manifoldTable.table[id]).toBe(first);
    // In 1.2 seconds it falls only some 350 units and stays clear of the floor. By then the unused
    // manifold must be gone.
    ball.setPosition(500, 1500);
    run(world, 1.2);
    expect([manifoldTable.list, ball.contactBodies]).toEqual([[], {}]);
  });

  // Two circles that overlap by ten from the start, so whether they meet depends on their options
  // and their place alone.
  const two = (a: object, b: object, x = 500) => {
    const world = empty();
    let count = 0;
    world.on('collisionStart', () => count++);
    world.append(body.Circle(x, 500, 20, a), body.Circle(x + 30, 500, 20, b));
    run(world, 0.1);
    return count;
  };
  // Equal masks keep bodies apart, but having none at all does not. At 1985 both circles still
  // reach into the world, which ends at 2000; at 2025 the left one begins at 2005, outside.
  test.each([
    ['of no group', {}, {}, 500, 1],
    ['of one group', { mask: 3 }, { mask: 3 }, 500, 0],
    ['of two groups', { mask: 3 }, { mask: 4 }, 500, 1],
    ['that stays, and one that moves by itself', { static: true }, { kinetic: true }, 500, 0],
    ['that moves by itself, and one that is moved', { kinetic: true }, {}, 500, 1],
    ['at the edge of the world', {}, {}, 1985, 1],
    ['outside of the world', {}, {}, 2025, 0],
  ])('meet bodies %s: %j %j', (_, a, b, x, count) => {
    expect(two(a, b, x)).toBe(count);
  });

  test('shapes that only seem near do not touch, and a ball on a thin wedge lies on its upper side', () => {
    const world = empty();
    const wedge = body.Polygon(
      500,
      500,
      [
        [-300, 5],
        [-100, -5],
        [100, -5],
        [300, 5],
      ],
      { static: true },
    );
    // The upper side lies at 505 and the ball reaches down to 504. The wedge is only about six
    // thick here, so the way out below is near as well; nothing but the contact moves the ball.
    const ball = body.Circle(680, 507, 3);
    world.append(wedge, ball);
    run(world, 1);
    expect(ball.position.y).toBeGreaterThan(507);
    const other = empty();
    let hits = 0;
    other.on('collisionStart', () => hits++);
    // The long sides lie on x + y = 1100 and x + y = 1104. The boxes around the triangles overlap,
    // but a gap of about 2.8 remains between the shapes.
    const triangle = [
      [0, 0],
      [100, 0],
      [0, 100],
    ] as const;
    other.append(
      body.Polygon(500, 500, triangle),
      body.Polygon(
        602,
        602,
        triangle.map(([x, y]) => [-x, -y] as const),
      ),
    );
    run(other, 0.1);
    expect(hits).toBe(0);
  });

  test.each(['remove', 'destroy'] as const)('a handler may %s whom it hears of', how => {
    const { world } = newWorld();
    const balls = [0, 1, 2, 3].map(i => body.Circle(500 + i * 50, 130, 20));
    world.append(...balls);
    // The handlers change the world in the middle of a step, while the engine still works with the
    // pairs it reports.
    for (const name of ['collisionStart', 'collisionActive', 'collisionEnd'] as const)
      world.on(name, ([hit]) =>
        how === 'destroy' ? world.destroy() : world.remove(hit!.bodyA.static ? hit!.bodyB : hit!.bodyA),
      );
    run(world, 2);
    expect(world.getBodies()).toHaveLength(how === 'destroy' ? 0 : 1);
    // A newcomer shows that the world still works and that nothing of the old pairs comes back.
    world.append(body.Circle(500, 200, 20));
    run(world, 2);
    expect([world.engine.manifoldTable.list, ...balls.map(({ contactBodies }) => contactBodies)]).toEqual([
      [],
      ...balls.map(() => ({})),
    ]);
  });

  test('a shelf that weighs endlessly carries others', () => {
    const { world } = newWorld();
    const ball = body.Circle(500, 530, 20);
    // Infinity divided by itself is not a number, and one such result would reach the ball; the
    // check below fails on it too.
    world.append(body.Rect(400, 500, 200, 10, { static: true, mass: Number.POSITIVE_INFINITY }), ball);
    run(world, 1);
    expect(ball.position.y).toBeCloseTo(530, 0);
  });

  test('a body without a size, a place or a speed disturbs nobody', () => {
    const { world } = newWorld();
    const box = body.Rect(500, 300, 40, 40);
    const lost = body.Circle(Number.NaN, 300, 20, { mass: 1 });
    const broken = body.Circle(515, 250, 20, { mass: 1 });
    const point = [
      body.Circle(520, 110, 0, { mass: 1 }),
      body.Rect(510, 110, 0, 0, { mass: 1 }),
      body.Polygon(520, 105, []),
    ];
    world.append(lost, ...point, broken, box, body.Rect(505, 200, 30, 0), body.Circle(520, 200, Number.NaN));
    run(world, 0.1);
    // Breaks a body that is already taking part, as opposed to `lost`, which arrives broken.
    broken.velocity.set(Number.NaN, 0);
    broken.setPosition(Number.NaN, 3);
    run(world, 3);
    expect(Number.isFinite(broken.position.y)).toBe(true);
    expect(box.position.y).toBeGreaterThan(119);
    expect(box.position.y).toBeLessThan(170);
    expect(box.sleeping).toBe(true);
  });
});

describe('joints', () => {
  test('a chain hangs together, and what is removed lets go of the rest', () => {
    const { world } = newWorld();
    const nail = joint.anchor(vector(500, 1500));
    const links = [1, 2, 3, 4].map(i => body.Circle(500 + i * 50, 1500, 10));
    const all = links.map((link, i) => joint.create(i ? links[i - 1]! : nail, link));
    world.append(...links, ...all);
    run(world, 5);
    for (const [i, link] of links.entries()) {
      const before = i ? links[i - 1]!.position : nail.position;
      expect(Math.abs(link.position.sub(before).len() - 50)).toBeLessThan(1.5);
      expect(link.sleeping).toBe(false);
    }
    // Takes the second and third joints along, as both hold this link. The first link stays on the
    // nail, and the last two fall together.
    world.remove(links[1]);
    run(world, 1);
    expect(links[0]!.position.sub(nail.position).len()).toBeCloseTo(50, 0);
    expect(links[2]!.position.y).toBeLessThan(1250);
    expect(world.engine.joints).toEqual([all[0], all[3]]);
    world.destroy();
    expect([world.getBodies(), world.engine.joints]).toEqual([[], []]);
  });

  test('holds two anchors in one place, a body by the point where it was taken, and nothing that cannot move', () => {
    const { world } = newWorld();
    const board = body.Rect(500, 1000, 200, 20, { mass: 5 });
    const hook = joint.anchor(vector(-90, 0), board);
    // The board's centre is (600, 1010), so the hook at -90 lies exactly on the nail and the joint
    // has no length. Then it is fully stiff, whatever was asked for, and isn't drawn.
    const held = joint.create(joint.anchor(vector(510, 1010)), hook, 0.5)!;
    expect(held).toMatchObject({ stiffness: 1, bodyB: board, needRender: false });
    expect(hook.discard).toBe(true);
    const stones = [body.Rect(0, 1000, 10, 10, { static: true }), body.Rect(50, 1000, 10, 10, { static: true })];
    // Neither stone can give way, so their joint has nothing to move; a division by zero would
    // show in their places.
    world.append(board, held, joint.create(stones[0]!, stones[1]!), ...stones);
    run(world, 4);
    // The end stays where the nail is, whatever way it swings.
    expect(Math.hypot(board.position.x - 510, board.position.y - 1010)).toBeCloseTo(90, 0);
    expect(stones.map(({ position }) => position.x)).toEqual([5, 55]);
  });
});

describe('time', () => {
  test('the same start gives the same end, whatever the frame rate', () => {
    const ends = [1 / 144, 1 / 60, 1 / 30, 1 / 7].map(frame => {
      seed(5);
      const { world } = newWorld();
      const things = heap(60, world);
      run(world, 2, frame);
      // The loop runs once for anything up to a frame, so this is one whole frame of 1/60 for all
      // four worlds.
      run(world, 1 / 120);
      return things.map(({ position, rotation }) => [position.x, position.y, rotation]);
    });
    for (const end of ends) expect(end).toEqual(ends[0]);
  });

  test('runs from the start to the pause, or for so many frames', () => {
    const world = empty();
    const heard: string[] = [];
    const names = [
      'start',
      'tickStart',
      'beforeUpdate',
      'afterUpdate',
      'beforeRender',
      'afterRender',
      'tickEnd',
      'pause',
    ];
    for (const name of names) world.on(name as 'start', () => heard.push(name));
    // A pause before the start is not told, nor is the second start. The first frame runs inside
    // `start(3)`, so `advance` has two left, however much time it is given.
    world.pause();
    world.start(3);
    world.start();
    expect(heard).toEqual(names.slice(0, -1));
    world.advance(1);
    expect(heard).toEqual([names[0], ...[1, 2, 3].flatMap(() => names.slice(1, -1)), 'pause']);
  });

  test('who pauses or starts it inside of a step has his will', () => {
    const { world } = newWorld();
    let steps = 0;
    world.on('beforeUpdate', () => {
      if (++steps === 5) world.pause();
      if (steps === 3) {
        world.pause();
        world.start();
      }
    });
    run(world, 1);
    expect(steps).toBe(5);
    // The handler replaces itself before it starts the world again, or each pause would lead to
    // another start. Three steps up to the limit and three after the restart make 11 out of 5.
    world.on('pause', () => {
      world.on('pause', () => {});
      world.start();
    });
    world.start(3);
    run(world, 1);
    expect(steps).toBe(11);
  });

  test('a handler that fails does not stop the world', () => {
    const { world } = newWorld();
    let steps = 0;
    world.on('beforeUpdate', () => {
      if (++steps === 2) throw new Error('oh');
    });
    world.start();
    expect(() => world.advance(1 / 60)).toThrow('oh');
    // The step that failed counts as the second, and this one must be the third.
    world.advance(1 / 60);
    expect(steps).toBe(3);
  });

  test('the rate is what was asked for, until it has been measured', () => {
    const world = empty({ fps: 30 });
    run(world, 0.5);
    // Half a second is too short for a measurement. Later the rate is that of the frames passed
    // in, 60, and no longer the 30 of the options.
    expect(world.getFPS()).toBe(30);
    run(world, 1);
    expect(world.getFPS()).toBeCloseTo(60);
  });
});
