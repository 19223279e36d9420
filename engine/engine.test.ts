import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { clock } from './clock.ts';
import { PolygonCollider } from './collider.ts';
import { Component } from './component.ts';
import { onError } from './errors.ts';
import { readSkeleton } from './figure/read.ts';
import { polygonsMeet } from './geometry.ts';
import { Label } from './label.ts';
import { Mask } from './mask.ts';
import { Node } from './node.ts';
import { copy, offerComponents, Prefab } from './prefab.ts';
import { parsePropertyList } from './property-list.ts';
import { Skeleton } from './skeleton.ts';
import { stage } from './stage.ts';
import { breakLines } from './text.ts';
import { BlockInput, fingers, type Touch } from './touch.ts';
import { tween } from './tween.ts';

const said: string[] = [];
beforeEach(() => {
  said.length = 0;
  stage.reset();
  onError(error => {
    throw error;
  });
});
afterEach(() => stage.reset());

/** A box of 100 × 100 on the stage, (0, 0) being the middle of the screen. */
const box = (name: string, x = 0, y = 0, parent = stage.root) =>
  Object.assign(parent.add(new Node(name)), { width: 100, height: 100, x, y });
const play = (seconds: number) => {
  for (let t = 0; t < Math.round(seconds * 60); t++) stage.step(1 / 60);
};

class Teller extends Component {
  override onLoad = () => void said.push(`load ${this.node.name}`);
  override onEnable = () => void said.push(`enable ${this.node.name}`);
  override onDisable = () => void said.push(`disable ${this.node.name}`);
  override onDestroy = () => void said.push(`destroy ${this.node.name}`);
}

describe('life', () => {
  test('parents load before their children, at once when they come on the stage', () => {
    const [parent, child, hidden] = [new Node('parent'), new Node('child'), new Node('hidden')];
    for (const node of [parent, child, hidden]) node.put(new Teller());
    parent.add(child);
    parent.add(hidden);
    hidden.active = false;
    stage.root.add(parent);
    expect(said).toEqual(['load parent', 'enable parent', 'load child', 'enable child']);
    parent.active = false;
    hidden.active = true;
    parent.active = true;
    expect(said.slice(4)).toEqual([
      'disable parent',
      'disable child',
      'enable parent',
      'enable child',
      'load hidden',
      'enable hidden',
    ]);
  });

  test('a destroyed node is gone at once for players and at the end of the frame for its parent', () => {
    const node = box('node');
    node.put(new Teller());
    const late = vi.fn();
    node.put(new (class extends Component {})()).after(0.1, late);
    tween(node).to(1, { x: 100 }).start();
    node.destroy();
    expect([node.valid, node.live, stage.root.children.length]).toEqual([false, false, 1]);
    play(1);
    expect(stage.root.children).toEqual([]);
    expect(said.at(-1)).toBe('destroy node');
    expect(late).not.toHaveBeenCalled();
    expect(stage.alive()).toEqual({ nodes: 0, tweens: 0, timers: 0, listeners: 0, sounds: 0 });
  });

  test('a destroyed node stays gone when its parent is hidden and shown in the same frame', () => {
    const parent = box('parent');
    const node = box('node', 0, 0, parent);
    node.put(new Teller());
    node.destroy();
    parent.active = false;
    parent.active = true;
    expect([node.live, parent.live, said.at(-1)]).toEqual([false, true, 'disable node']);
  });

  test('timers wait one interval, stop on cancel and stand still while the node is hidden', () => {
    const ticks: number[] = [];
    const node = box('node');
    const clockwork = node.put(new (class extends Component {})());
    const tick = () => void ticks.push(Math.round(ticks.length + 1));
    clockwork.every(1, tick);
    play(2.5);
    node.active = false;
    play(3);
    node.active = true;
    play(0.6);
    expect(ticks.length).toBe(3);
    clockwork.cancel(tick);
    play(3);
    expect(ticks.length).toBe(3);
  });

  test('a frame that takes long ends, and all comes in its order and at its time', () => {
    const node = box('node');
    const clockwork = node.put(new (class extends Component {})());
    const tell = (what: string) => void said.push(`${what} ${Math.round(clock.elapsed - begun)}`);
    const begun = clock.elapsed;
    const again = () => {
      if (said.length > 20) throw new Error('the frame never ends');
      clockwork.after(0.05, again);
      tell('again');
    };
    clockwork.after(0.05, again);
    clockwork.after(0.2, () => tell('last'));
    clockwork.after(0.1, () => tell('first'));
    tween(node)
      .wait(0.15)
      .call(() => tell('moved'))
      .start();
    stage.step(0.25);
    const order = [
      'again 50',
      'first 100',
      'again 100',
      'again 150',
      'moved 150',
      'last 200',
      'again 200',
      'again 250',
    ];
    expect(said).toEqual(order);
  });

  test('what a touch begins while a frame takes long lasts its whole time', () => {
    let date = 1000;
    clock.device = () => date;
    const node = box('node');
    const clockwork = node.put(new (class extends Component {})());
    node.on('touchStart', () => clockwork.after(0.2, () => void said.push('now')));
    stage.step(1 / 60);
    date += 180;
    fingers.start(stage.root, 1, node.worldPosition);
    date += 60;
    stage.step(0.24);
    expect(said).toEqual([]);
    play(0.15);
    expect(said).toEqual(['now']);
    clock.device = undefined;
  });

  test('while the game is away the date goes on, and nobody has waited', () => {
    let date = 1000;
    clock.device = () => date;
    const late = vi.fn();
    clock.after(1000, late);
    play(0.5);
    date += 60_000;
    expect(clock.now()).toBe(61_000); // before the first frame after the return
    stage.step(60);
    expect(late).not.toHaveBeenCalled();
    play(0.5);
    expect(late).toHaveBeenCalledOnce();
    clock.device = undefined;
  });
});

describe('tree', () => {
  test('children stand in the order of zIndex, then of arrival', () => {
    const parent = box('parent');
    const [a, b, c] = ['a', 'b', 'c'].map(name => box(name, 0, 0, parent));
    a!.zIndex = 5;
    expect(parent.children.map(node => node.name)).toEqual(['b', 'c', 'a']);
    c!.siblingIndex = 0;
    expect(parent.children.map(node => node.name)).toEqual(['c', 'b', 'a']);
    b!.siblingIndex = 999;
    expect(parent.children.map(node => node.name)).toEqual(['c', 'b', 'a']);
  });

  test('places survive turned and mirrored parents', () => {
    const parent = Object.assign(box('parent', 50, 80), { angle: 90, scaleX: -2, scaleY: 2 });
    const child = box('child', 10, 0, parent);
    const place = child.worldPosition;
    expect(child.toLocal(child.toWorld({ x: 7, y: 9 }))).toEqual({ x: expect.closeTo(7), y: expect.closeTo(9) });
    child.moveTo(stage.root);
    expect(child.worldPosition).toEqual({ x: expect.closeTo(place.x), y: expect.closeTo(place.y) });
    box('far', 500, 0, child);
    expect(child.worldBox().width).toBeCloseTo(600);
  });

  test('what lies on something goes with it, as often as it moves', () => {
    const [cart, shelf] = [box('cart', 100), box('shelf', 0, 300)];
    const cup = box('cup', 10, 50, box('tray', 5, 0, cart));
    const place = () => stage.root.toLocal(cup.worldPosition);
    expect(place()).toEqual({ x: 115, y: 50 });
    cart.x = 200;
    expect(place()).toEqual({ x: 215, y: 50 });
    cart.scaleX = -1;
    cup.y = 60;
    expect(place()).toEqual({ x: 185, y: 60 });
    shelf.add(cup.parent!);
    expect(place()).toEqual({ x: 15, y: 360 });
    shelf.destroy();
    stage.step(0);
    expect(cup.worldPosition).toEqual({ x: 15, y: 360 }); // no longer from the middle of the stage
  });

  test('polygons meet when edges cross, touch, or one holds the other', () => {
    const square = (x: number, size: number) => [
      { x, y: 0 },
      { x: x + size, y: 0 },
      { x: x + size, y: size },
      { x, y: size },
    ];
    expect([5, 10, 11].map(x => polygonsMeet(square(0, 10), square(x, 10)))).toEqual([true, true, false]);
    expect(
      polygonsMeet(square(-50, 100), [
        { x: 1, y: 1 },
        { x: 2, y: 1 },
        { x: 2, y: 2 },
      ]),
    ).toBe(true);
  });
});

describe('tween', () => {
  test('steps follow each other without drift and land exactly', () => {
    const node = box('node');
    const ends: number[] = [];
    const begun = clock.now();
    const end = () => void ends.push(Math.round((clock.now() - begun) / 10) / 100);
    tween(node).to(0.15, { opacity: 0 }).wait(2).to(0.15, { opacity: 255, x: 33.3 }, 'backOut').call(end).start();
    play(2.4);
    expect([node.opacity, node.x]).toEqual([255, 33.3]);
    expect(ends).toEqual([2.3]);
  });

  test('a stopped chain never goes on; one that hides its node still runs the calls after it', () => {
    const node = box('node');
    const after = vi.fn();
    tween(node).wait(0.1).set({ active: false }).call(after).start();
    play(0.2);
    expect(after).toHaveBeenCalledOnce();
    const never = vi.fn();
    node.active = true;
    tween(node).wait(0.1).call(never).start();
    node.stopTweens();
    play(0.5);
    expect(never).not.toHaveBeenCalled();
  });

  test('a chain that is stopped and begun again in one frame, as by a revive, keeps its pace', () => {
    const road = box('road');
    const rolling = tween(road).by(1, { x: 60 }).forever().start();
    for (let revives = 0; revives < 3; revives++) {
      play(0.5);
      const goBack = rolling.remember();
      road.stopTweens();
      goBack();
    }
    const from = road.x;
    play(0.5);
    expect(road.x - from).toBeCloseTo(30);
  });

  test('a chain that begins itself anew at its end goes on in the next frame', () => {
    const node = box('node');
    let rounds = 0;
    const round = tween(node)
      .to(0.1, { x: 10 })
      .call(() => {
        if (++rounds > 9) throw new Error('the frame never ends');
        node.x = 0;
        round.start();
      })
      .start();
    play(0.25);
    expect(rounds).toBe(2);
    expect(node.x).toBeGreaterThan(0);
    expect(node.x).toBeLessThan(10);
  });

  test('chains run together, repeat, and follow their speed', () => {
    const node = box('node');
    const slow = tween(node).by(1, { y: 10 }).repeat(3).start();
    slow.speed = 0.5;
    tween(node)
      .together(tween(node).to(0.5, { x: 10 }), tween(node).to(1, { angle: 90 }))
      .call(() => void said.push('both'))
      .start();
    play(0.9);
    expect([node.x, said]).toEqual([10, []]);
    play(1.2);
    expect(said).toEqual(['both']);
    expect(node.y).toBeCloseTo(10.5, 0);
    play(4);
    expect(node.y).toBe(30);
  });
});

describe('touch', () => {
  /** Presses at a place relative to the middle of the screen, moves by steps, lifts. */
  const swipe = (...places: [number, number][]) => {
    const [first, ...rest] = places.map(([x, y]) => ({ x: x + 375, y: y + 667 }));
    fingers.start(stage.root, 1, first!);
    for (const place of rest) fingers.move(1, place);
    fingers.end(1);
  };
  const listen = (node: Node) => {
    for (const kind of ['touchStart', 'touchMove', 'touchEnd', 'touchCancel']) {
      node.on(kind, (touch: Touch) => void said.push(`${node.name} ${touch.kind}`));
    }
    return node;
  };

  test('the topmost node keeps the touch; its ancestors hear of it', () => {
    const map = listen(box('map'));
    listen(box('below', 0, 0, map));
    listen(box('above', 0, 0, map)).opacity = 0;
    swipe([0, 0], [10, 0]);
    expect(said).toEqual([
      'above touchStart',
      'map touchStart',
      'above touchMove',
      'map touchMove',
      'above touchEnd',
      'map touchEnd',
    ]);
  });

  test.each([
    ['lets touches through', (node: Node) => void (node.touchThrough = true), ['top touchStart', 'under touchStart']],
    ['blocks input', (node: Node) => void node.put(new BlockInput()), ['top touchStart']],
    ['is hidden', (node: Node) => void (node.active = false), ['under touchStart']],
  ])('a node that %s', (_, prepare, expected) => {
    listen(box('under'));
    prepare(listen(box('top')));
    swipe([0, 0]);
    expect(said.filter(line => line.includes('Start'))).toEqual(expected);
  });

  test('a raised node lies over all else but its sign, whatever it lies in, and goes back with the sign', () => {
    const window = box('window');
    window.put(new Mask());
    window.height = 2;
    const raised = listen(box('raised', 0, 0, window));
    listen(box('wall'));
    const sign = listen(box('sign', 80));
    const order = () => stage.root.all().map(({ name }) => name);
    raised.drawnUnder = sign;
    swipe([0, 20]);
    expect(order().slice(1)).toEqual(['window', 'wall', 'raised', 'sign']);
    sign.destroy();
    stage.step(0);
    swipe([0, 20]);
    expect(order().slice(1)).toEqual(['window', 'raised', 'wall']);
    expect(said.filter(line => line.includes('Start'))).toEqual(['raised touchStart', 'wall touchStart']);
  });

  test('who leaves a touch to what lies beneath hears no more of it, unless nobody takes it there', () => {
    const top = listen(box('top'));
    top.on('touchStart', (touch: Touch) => touch.letThrough());
    swipe([0, 0], [10, 0]);
    listen(box('under')).siblingIndex = 0;
    swipe([0, 0], [10, 0]);
    expect(said).toEqual([
      ...['top touchStart', 'top touchMove', 'top touchEnd'],
      ...['top touchStart', 'under touchStart', 'under touchMove', 'under touchEnd'],
    ]);
  });

  test('a thumb just beside a thing has meant it, unless it lies on another one', () => {
    listen(box('right', 60));
    swipe([0, 0]);
    swipe([-10, 0]);
    listen(box('left', -60));
    swipe([-12, 0]);
    expect(said.filter(line => line.includes('End'))).toEqual(['right touchEnd', 'left touchEnd']);
  });

  test('a finger lifted outside is a cancel that says so; a node hidden meanwhile hears nothing, its parent a cancel', () => {
    const map = listen(box('map'));
    const card = listen(box('card', 0, 0, map));
    const lifted: boolean[] = [];
    card.on('touchCancel', (touch: Touch) => void lifted.push(touch.lifted));
    swipe([0, 0], [300, 0]);
    expect(lifted).toEqual([true]);
    said.length = 0;
    card.on('touchMove', () => void (card.active = false));
    swipe([0, 0], [10, 0], [20, 0]);
    expect(said.slice(2)).toEqual(['card touchMove', 'map touchMove', 'map touchCancel']);
  });

  test('a thing beside somebody takes the finger that only meets the empty edge of his box', () => {
    const data = readSkeleton({
      bones: [{ name: 'root' }],
      slots: [{ name: 'body', bone: 'root', attachment: 'body' }],
      skins: [{ name: 'default', attachments: { body: { body: { width: 20, height: 100 } } } }],
    });
    listen(box('hat', 30));
    const man = listen(box('man'));
    man.width = 200;
    man.put(new Skeleton()).data = data;
    for (const x of [5, 30, -30]) swipe([x, 0]);
    expect(said.filter(line => line.includes('Start'))).toEqual(['man touchStart', 'hat touchStart', 'man touchStart']);
  });
});

describe('skeleton', () => {
  const data = readSkeleton({
    bones: [{ name: 'root' }],
    slots: [
      { name: 'face', bone: 'root', attachment: 'face' },
      { name: 'tears', bone: 'root', attachment: 'tears', color: 'ffffff00' },
    ],
    skins: [{ name: 'default', attachments: { face: { face: {} }, tears: { tears: {} } } }],
    animations: {
      idle: { events: [{ time: 1, name: 'ends' }] },
      cry: { slots: { tears: { alpha: [{ value: 1 }, { time: 0.5, value: 1 }] } } },
      faint: { events: [{ time: 1, name: 'stays' }] },
    },
  });

  test('completes each round, goes on to what is queued, and never hangs on an unknown name', () => {
    const figure = box('figure').put(new Skeleton());
    figure.onComplete = () => void said.push(figure.current!.name);
    Skeleton.unknown = (_, name) => void said.push(`no ${name}`);
    figure.data = data;
    figure.play('idle');
    play(2.1);
    expect(said).toEqual(['idle', 'idle']);
    figure.play('cry', false);
    figure.queue('idle');
    play(0.6);
    expect([said.at(-1), figure.current?.name]).toEqual(['idle', 'idle']);
    figure.play('dance', false);
    play(1.1);
    expect(said.slice(3)).toEqual(['no dance', 'idle']);
    figure.onEvent = event => void said.push(`${event.name} at ${event.time}`);
    figure.play('faint');
    play(3.1);
    expect(said.slice(5)).toEqual(['stays at 1', 'faint']);
  });

  test('what code sets on a slot outlives animations', () => {
    const figure = box('figure').put(new Skeleton());
    figure.setSlot('face', 0);
    figure.data = data;
    expect([figure.slotAlpha('face'), figure.slotAlpha('tears'), figure.shownAlpha('tears')]).toEqual([0, 0, 0]);
    figure.play('cry');
    expect([figure.slotAlpha('face'), figure.shownAlpha('tears')]).toEqual([0, 1]);
    figure.setSlot('tears', 0);
    expect(figure.shownAlpha('tears')).toBe(0);
  });
});

describe('prefabs', () => {
  class Door extends Component {
    target: Node | undefined;
    steps: readonly number[] = [];
  }

  test('references reach nodes of the same tree, in the prefab and in each copy', async () => {
    offerComponents({ Door });
    const prefab = await Prefab.load({
      name: 'house',
      components: [{ type: 'Door', set: { target: { node: 'room/chair' }, steps: [1, 2] } }],
      children: [
        {
          name: 'room',
          children: [
            { name: 'chair', x: 5, active: false, components: [{ type: 'PolygonCollider', set: { points: [] } }] },
          ],
        },
      ],
    });
    const house = prefab.build();
    expect(house.get(Door)!.target).toBe(house.find('room/chair'));
    const twin = copy(house);
    expect(twin.get(Door)!.target).toBe(twin.find('room/chair'));
    expect([twin.find('room/chair')!.x, twin.find('room/chair')!.active, twin.get(Door)!.steps]).toEqual([
      5,
      false,
      [1, 2],
    ]);
    expect(twin.find('room/chair')!.get(PolygonCollider)).toBeDefined();
  });

  test('property lists', () => {
    const xml = `<?xml version="1.0"?><!DOCTYPE plist PUBLIC "x" "y"><plist version="1.0"><dict><key>frames</key><dict><key>a&amp;b.png</key>
      <dict><key>frame</key><string>{{1,2},{3,4}}</string><key>rotated</key><false/><key>empty</key><string></string><key>n</key><integer>3</integer></dict></dict>
      <key>list</key><array><real>1.5</real><true/></array></dict></plist>`;
    const frame = { frame: '{{1,2},{3,4}}', rotated: false, empty: '', n: 3 };
    expect(parsePropertyList(xml)).toEqual({ frames: { 'a&b.png': frame }, list: [1.5, true] });
  });
});

test('a label knows its size at once and never begins a line with a closing mark, nor leaves a sign alone', () => {
  const label = Object.assign(box('label'), { width: 150 }).put(new Label(), { fontSize: 50, overflow: 'growDown' });
  label.text = '一二三，四';
  expect(label.lines).toEqual(['一二三，', '四']);
  expect(label.node.height).toBeCloseTo(130);
  label.text = '我和你吃';
  expect(label.lines).toEqual(['我和', '你吃']);
});

test.each([
  ['a word that would be torn begins a new line', '您的操作已失误', ['您的', '操作已', '失误']],
  ['a word is torn where the text would grow', '操作操作操作', ['操作操', '作操作']],
])('%s', (_, text, lines) => {
  expect(breakLines(text, 50, 150)).toEqual(lines);
});
