/*
 * Checks buttons, toggles, edit boxes, layouts, scroll and page views and edge alignment on the
 * real stage, with fingers and frames driven by hand. A test hangs nodes under `stage.root`, sends
 * touches through `fingers`, lets time pass with `stage.step`, and then reads positions, callbacks
 * or the shared log `said`. Nothing moves in time between two steps, so an expectation without a
 * step before it demands an immediate effect. Hooks around each test reset the shared state and
 * count what is still alive.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { clock } from '../clock.ts';
import { Component } from '../component.ts';
import { onError } from '../errors.ts';
import { Label } from '../label.ts';
import { Node } from '../node.ts';
import { copy, type NodeData, offerComponents, Prefab } from '../prefab.ts';
import { stage } from '../stage.ts';
import { fingers, type Touch } from '../touch.ts';
import { Button, type Click, EdgeAlign, EditBox, Layout, PageView, ScrollView, Toggle, turnWheelAt } from './index.ts';

/**
 * One log for the whole run, filled by handlers and listeners. It is emptied in place, because the
 * closures below hold this same array.
 */
const said: string[] = [];
beforeEach(() => {
  said.length = 0;
  stage.reset();
  EditBox.field = undefined;
  // Errors that the engine reports are thrown on, so that a failing handler fails its test instead
  // of passing unnoticed.
  onError(error => {
    throw error;
  });
});
afterEach(() => {
  stage.root.removeAllChildren();
  // A frame of no length between clearing and counting lets the stage finish its removals without
  // moving time on. Whatever a test leaves running, such as a tween or a listener, then fails it.
  stage.step(0);
  expect(stage.alive()).toEqual({ nodes: 0, tweens: 0, timers: 0, listeners: 0, sounds: 0 });
});

/**
 * Time passes in whole frames of 1/60 s, so 0.05 is three frames and 1.1 is 66.
 */
const play = (seconds: number) => {
  for (let t = 0; t < Math.round(seconds * 60); t++) stage.step(1 / 60);
};
/**
 * `look` is applied after the default size and before the node joins its parent, so components put
 * on later find the node complete.
 */
const node = (name: string, look: Partial<Node> = {}, parent: Node = stage.root) => {
  const made = Object.assign(new Node(name), { width: 100, height: 100, ...look });
  parent.add(made);
  return made;
};
/** A finger, by places relative to the middle of the screen. */
const at = ([x, y]: Place) => ({ x: x + 375, y: y + 667 });
/**
 * Measured from the middle of a screen of 750 × 1334, with y upwards: [-100, 0] becomes x 275, y
 * 667.
 */
type Place = [x: number, y: number];
/**
 * Leaves the finger down. Later moves and the lift find it by `id`, so tests with two fingers must
 * give them different ones.
 */
const press = (place: Place, id = 1) => fingers.start(stage.root, id, at(place));
const slide = (place: Place, id = 1) => fingers.move(id, at(place));
const lift = (id = 1) => fingers.end(id);
const tap = (place: Place, id = 1) => {
  press(place, id);
  lift(id);
};

describe('buttons', () => {
  // Names the way down to a node without the root, as in "rating/sky/moon", so that the log tells
  // a copy from its model.
  const road = (node: Node): string =>
    node.parent && node.parent !== stage.root ? `${road(node.parent)}/${node.name}` : node.name;

  // Receives calls by name: `component` and `handler` in the data choose the class and the method.
  // `star` gets the click and the text, `music` the node of the toggle.
  class Screen extends Component {
    star(click: Click, data: string) {
      said.push(`${road(this.node)}: ${click.target.name} ${data}`);
    }
    music(toggle: Node) {
      said.push(`music ${toggle.get(Toggle)!.checked}`);
    }
  }

  test('a click reaches the method that the prefab names, also in a copy', async () => {
    // The data names its component types as text, so `Screen` has to be offered before the prefab
    // is loaded.
    offerComponents({ Screen });
    const star = { component: 'Screen', handler: 'star' };
    // The first call names no node and reaches the Screen on "rating", above the button. The
    // second names its receiver by a path and carries no data, which arrives as an empty text.
    const clicks = [
      { ...star, data: '3' },
      { ...star, node: { node: 'sky/moon' } },
    ];
    const data: NodeData = {
      name: 'rating',
      components: [{ type: 'Screen' }],
      children: [
        { name: 'sky', children: [{ name: 'moon', components: [{ type: 'Screen' }] }] },
        { name: 'star', width: 100, height: 100, components: [{ type: 'Button', set: { clicks } }] },
      ],
    };
    const rating = (await Prefab.load(data)).build();
    // Moved 200 aside, the copy's button covers 150 to 250 and the first one -50 to 50, so each
    // tap hits just one. The copy's calls must lead to its own nodes, "second" and
    // "second/sky/moon".
    const second = Object.assign(copy(rating), { name: 'second', x: 200 });
    stage.root.add(rating);
    stage.root.add(second);
    tap([0, 0]);
    tap([200, 0]);
    expect(said).toEqual(['rating: star 3', 'rating/sky/moon: star ', 'second: star 3', 'second/sky/moon: star ']);
  });

  // Each row gives what happens between press and lift, and the clicks expected. The button
  // reaches 50 to each side, so 300 is off it and 10 is on it again.
  test.each<[string, (button: Button) => void, number]>([
    ['lifted on it', () => {}, 1],
    ['lifted beside it', () => slide([300, 0]), 0],
    ['back on it after a detour', () => [300, 10].forEach(x => void slide([x, 0])), 1],
    ['pressing while it is switched off', button => void (button.interactable = false), 0],
    ['that saw it hidden and shown again', ({ node }) => [false, true].forEach(on => void (node.active = on)), 0],
    ['joined by a second one', () => tap([10, 0], 2), 1],
  ])('a finger %s', (_, meanwhile, clicks) => {
    const onClick = vi.fn();
    const button = node('button').put(new Button(), { onClick });
    press([0, 0]);
    meanwhile(button);
    lift();
    expect(onClick).toHaveBeenCalledTimes(clicks);
  });

  // Zoom multiplies the scale and keeps its sign: -2 × 1.2 is -2.4, so a mirrored button stays
  // mirrored.
  test('one that is pressed again and again, or hidden while pressed, keeps its size', () => {
    const button = node('button', { scaleX: -2, scaleY: 2 });
    button.put(new Button(), { zoom: 1.2 });
    press([0, 0]);
    play(0.1);
    expect([button.scaleX, button.scaleY]).toEqual([-2.4, 2.4]);
    lift();
    // Three frames are too short for the way back, so the next press meets a half-shrunk button.
    // Taking that size as the resting one would make the button drift with every quick press.
    play(0.05);
    press([0, 0]);
    play(0.05);
    lift();
    play(0.2);
    expect([button.scaleX, button.scaleY]).toEqual([-2, 2]);
    press([0, 0]);
    play(0.05);
    // No frame follows, so hiding must restore the size at once and not by a tween.
    button.active = false;
    expect([button.scaleX, button.scaleY]).toEqual([-2, 2]);
  });

  test('of two pressed at once only the first one clicks', () => {
    for (const [name, x] of [
      ['sign-in', -100],
      ['pack', 100],
    ] as const)
      node(name, { x }).put(new Button()).onClick = () => void said.push(name);
    press([-100, 0], 1);
    press([100, 0], 2);
    // The second finger lifts first, while the first still holds its button, and still gets no
    // click.
    lift(2);
    lift(1);
    expect(said).toEqual(['sign-in']);
    // Once both fingers are up, the other button works again: the first press must not block it
    // for good.
    tap([100, 0]);
    expect(said).toEqual(['sign-in', 'pack']);
  });

  test('a toggle shows its mark and tells only of what the player changed', () => {
    offerComponents({ Screen });
    const screen = node('settings');
    screen.put(new Screen());
    const box = node('music', {}, screen);
    // The mark must be called "on" and exist before the toggle is put on, since `onLoad` looks it
    // up and hides it to match the unchecked state.
    const mark = node('on', {}, box);
    const toggle = box.put(new Toggle(), { changes: [{ component: 'Screen', handler: 'music' }] });
    expect(mark.active).toBe(false);
    // The setter changes state and mark only; the calls are made in `click`, so the log stays
    // empty.
    toggle.checked = true;
    expect([mark.active, said]).toEqual([true, []]);
    // Turns true into false. The state is set before the calls go out, so the handler already
    // reads false.
    tap([0, 0]);
    expect([mark.active, said]).toEqual([false, ['music false']]);
  });

  test('an edit box shows its text or the placeholder, and ends the writing when it is hidden', () => {
    const box = node('search');
    const label = node('text', {}, box).put(new Label());
    const onChange = vi.fn();
    const field = { open: vi.fn(), close: vi.fn() };
    // Stands in for the device's text field and records when it is opened and closed.
    EditBox.field = field;
    const search = box.put(new EditBox(), { placeholder: '搜索', maxLength: 3, onChange });
    expect(label.text).toBe('搜索');
    // Cut to the three characters of `maxLength`. Text set by code does not call `onChange`.
    search.text = '一二三四';
    expect([label.text, onChange.mock.calls]).toEqual(['一二三', []]);
    tap([0, 0]);
    // After the cut this equals the text already there, so it is no change; only the next one is
    // reported.
    search.type('一二三五');
    search.type('猫');
    expect([label.text, onChange.mock.calls]).toEqual(['猫', [['猫']]]);
    expect([field.open.mock.calls, field.close.mock.calls.length]).toEqual([[[search]], 0]);
    box.active = false;
    expect(field.close).toHaveBeenCalledOnce();
  });
});

describe('layout', () => {
  /** The children in drawing order, and where they stand. */
  const places = (parent: Node) =>
    parent.children
      .filter(child => child.active)
      .map(({ name, x, y }) => `${name} ${x} ${y}`)
      .join(', ');
  // Children are 100 × 100 and start at y 7, which shows whether a kind writes y: a row leaves it
  // at 7, a column and a grid replace it.
  const list = (kind: Layout['kind'], more: Partial<Layout> = {}, look: Partial<Node> = {}) => {
    const parent = node('list', { width: 250, height: 100, ...look });
    for (const name of ['a', 'b', 'c']) node(name, { y: 7 }, parent);
    const layout = new Layout();
    parent.put(layout, { kind, spacingX: 10, spacingY: 20, ...more });
    return { parent, layout };
  };

  // The first row is 5 + 3 × 100 + 2 × 10 = 325 wide; its left edge is at -162.5, so a stands at
  // -162.5 + 5 + 50 = -107.5. In the grid, two cells take 210 of the 250 and a third would need
  // 320, so c wraps. Without resizing the width stays 250 and c reaches beyond it.
  test.each<[Layout['kind'], Partial<Layout>, string, string]>([
    ['row', { padding: { left: 5 } }, '325 × 100', 'a -107.5 7, b 2.5 7, c 112.5 7'],
    ['column', { padding: 5 }, '250 × 350', 'a 0 120, b 0 0, c 0 -120'],
    ['grid', {}, '250 × 220', 'a -75 60, b 35 60, c -75 -60'],
    ['grid', { columns: 1 }, '100 × 340', 'a 0 120, b 0 0, c 0 -120'],
    ['row', { resizes: false }, '250 × 100', 'a -75 7, b 35 7, c 145 7'],
  ])('a %s with %o', (kind, more, size, expected) => {
    const { parent } = list(kind, more);
    expect(`${parent.width} × ${parent.height}`).toBe(size);
    expect(places(parent)).toBe(expected);
  });

  test('follows the drawing order and closes gaps by the next frame', () => {
    const { parent } = list('row', {}, { anchorX: 0 });
    // A higher zIndex draws a last and so places it last; the hidden b takes no room. That leaves
    // c at 50 and a at 50 + 100 + 10 = 160.
    parent.child('a')!.zIndex = 5;
    parent.child('b')!.active = false;
    stage.step(1 / 60);
    expect(places(parent)).toBe('c 50 7, a 160 7');
    parent.child('c')!.destroy();
    stage.step(1 / 60);
    expect([places(parent), parent.width]).toEqual(['a 50 7', 100]);
  });

  test('leaves a moved child alone until something changes, and everything while it is switched off', () => {
    const { parent, layout } = list('row', {}, { anchorX: 0 });
    const b = parent.child('b')!;
    // Moving a child is no reason to lay out again, so code may animate one inside a list.
    b.x = 500;
    play(0.1);
    expect(b.x).toBe(500);
    layout.enabled = false;
    parent.child('a')!.destroy();
    play(0.1);
    expect(b.x).toBe(500);
    // Switching on lays out at once, without a frame: with a gone, b is first and stands at 50.
    layout.enabled = true;
    expect(b.x).toBe(50);
  });

  test('a level that freezes it while loading finds the children in their places', () => {
    const hearts = new Node('hearts');
    hearts.anchorX = 0;
    for (const name of ['a', 'b']) node(name, {}, hearts);
    const layout = hearts.put(new Layout());
    const level = new Node('level');
    // Switches the layout off during loading. The children must be placed all the same, or both
    // would still stand at 0.
    level.put(new (class extends Component {})(), { onLoad: () => void (layout.enabled = false) });
    level.add(hearts);
    stage.root.add(level);
    expect(places(hearts)).toBe('a 50 0, b 150 0');
  });
});

describe('scrolling', () => {
  /** A window of 300 × 100 in the middle of the screen onto ten cells of 100 × 100. */
  const tray = (more: Partial<ScrollView> = {}, view = new ScrollView()) => {
    const window = node('tray', { width: 300 });
    const content = node('content', {}, window);
    for (let i = 0; i < 10; i++) node(`cell${i}`, {}, content);
    content.put(new Layout());
    window.put(view, { horizontal: true, ...more });
    for (const event of ['scrolling', 'scroll-ended', 'page-turn']) {
      // Repeats of the same event are logged once, so a scroll of many frames reads as a single
      // "scrolling".
      window.on(event, () => void (said.at(-1) !== event && said.push(event)));
    }
    return { view, content, window };
  };
  // Steps one frame after each move, which gives the finger a speed, and leaves it down: the
  // caller has to lift.
  const drag = (...places: Place[]) => {
    press(places[0]!);
    for (const place of places.slice(1)) {
      slide(place);
      stage.step(1 / 60);
    }
  };

  test('opens at its start and follows the finger; other listeners get the same touches', () => {
    const { view, content, window } = tray();
    const heard: string[] = [];
    for (const each of [content, window]) {
      for (const kind of ['touchStart', 'touchMove', 'touchEnd']) {
        each.on(kind, (touch: Touch) => void heard.push(`${each.name} ${touch.kind}`));
      }
    }
    // Ten cells make 1000, less the window of 300 leaves 700 to scroll. The window begins at 375 -
    // 150 = 225, so the middle of the first cell is at 275.
    expect([view.offset.x, view.largestOffset.x, content.child('cell0')!.worldPosition.x]).toEqual([0, 700, 275]);
    drag([0, 0], [-50, 10]);
    expect(view.offset.x).toBe(50);
    expect(content.y).toBe(0);
    lift();
    expect(heard).toEqual(['Start', 'Move', 'End'].flatMap(kind => [`content touch${kind}`, `tray touch${kind}`]));
  });

  test('a trembling finger and one that goes up move nothing; a flick runs on and comes to rest', () => {
    const { view } = tray();
    // Six units are too little to begin a scroll, and the way up then does not count for a
    // horizontal view.
    drag([0, 0], [-6, 0], [-6, 40]);
    lift();
    play(1);
    expect([view.offset.x, said]).toEqual([0, []]);
    drag([0, 0], [-20, 0], [-40, 0], [-60, 0]);
    lift();
    expect(said).toEqual(['scrolling']);
    play(1.1);
    expect(view.offset.x).toBeGreaterThan(200);
    expect(said).toEqual(['scrolling', 'scroll-ended']);
  });

  test('a flick runs on as far, however long the frames take', () => {
    let date = 0;
    clock.device = () => date;
    const ends = [0, 1, 4].map(framesLost => {
      stage.reset();
      const { view } = tray();
      press([0, 0]);
      for (let i = 1; i <= 5; i++) {
        date += 1000 / 60;
        slide([-15 * i, 0]);
        // The first step makes up for the lost frames: with four lost, only the fifth move is
        // followed by one, of 5/60 s. Each run covers the same 75 units in the same device time,
        // so the speed must not depend on the number of frames.
        if (i > framesLost) stage.step((i === framesLost + 1 ? i : 1) / 60);
      }
      lift();
      play(1.1);
      return view.offset.x;
    });
    // Put back before the expectations, so that a failed one does not leave the false time to
    // later tests.
    clock.device = undefined;
    expect(ends[0]).toBeGreaterThan(200);
    for (const end of ends) expect(end).toBeCloseTo(ends[0]!);
  });

  // The number is the offset while the finger still pulls: of 100 units beyond the start, 35 are
  // given. With 0 nothing has scrolled, so no event is expected either.
  test.each<[string, Partial<ScrollView>, number]>([
    ['gives way and springs back', {}, -35],
    ['stands firm without elasticity', { elastic: false }, 0],
  ])('pulled over its edge it %s', (_, more, pulled) => {
    const { view } = tray(more);
    drag([0, 0], [100, 0]);
    expect(view.offset.x).toBeCloseTo(pulled);
    lift();
    play(0.4);
    expect(view.offset.x).toBeCloseTo(0);
    expect(said.at(-1)).toBe(pulled ? 'scroll-ended' : undefined);
  });

  test.each<[string, (view: ScrollView, on: boolean) => void]>([
    ['a direction', (view, on) => void (view.horizontal = on)],
    ['the view', (view, on) => void (view.enabled = on)],
  ])('switching %s off stops it there and then, until a new touch', (_, turn) => {
    const { view, content } = tray();
    // Turns the view off at the third place, where the finger is 30 up. The offset stays at 50 and
    // does not follow to 90.
    content.on('touchMove', ({ at, startAt }: Touch) => void (at.y - startAt.y > 20 && turn(view, false)));
    drag([0, 0], [-50, 0], [-90, 30], [-200, 60]);
    expect([view.offset.x, said]).toEqual([50, ['scrolling', 'scroll-ended']]);
    turn(view, true);
    // At only 10 up, the listener does not switch off again, yet the old touch must not take up
    // the scroll.
    slide([-250, 10]);
    lift();
    play(1);
    expect(view.offset.x).toBe(50);
    drag([0, 0], [-50, 0]);
    expect(view.offset.x).toBe(100);
    lift();
  });

  test('cancels the button under the finger, unless it is told not to', () => {
    const { view, content } = tray();
    const onClick = vi.fn();
    for (const cell of content.children) cell.put(new Button(), { onClick });
    tap([0, 0]);
    expect(onClick).toHaveBeenCalledTimes(1);
    // Twenty units are enough to scroll while the finger stays over the same cell, so only
    // cancelling can prevent the click. Going back to the start gives each call the same
    // conditions.
    const short = () => {
      drag([20, 0], [0, 0]);
      lift();
      view.scrollToStart();
    };
    short();
    drag([0, -20], [0, 20]); // as other lists scroll
    lift();
    expect(onClick).toHaveBeenCalledTimes(1);
    view.cancelsButtons = false;
    short();
    expect(onClick).toHaveBeenCalledTimes(2);
  });

  test('code scrolls at once or in its time, and counts what was added in the same frame', () => {
    const { view, content } = tray();
    view.scrollToShare({ x: 0.5 });
    expect(view.offset.x).toBe(350);
    // Held to the largest offset, 700. The time of 1 s ends within the two plays of 0.5 and 0.6.
    view.scrollTo({ x: 9999 }, 1);
    play(0.5);
    expect(view.offset.x).toBeGreaterThan(350);
    tap([0, 0]); // a tap does not break off what code began
    play(0.6);
    expect(view.offset.x).toBe(700);
    // The eleventh cell makes the content 1100 wide, and the end must be 800 before any frame has
    // laid it out.
    node('more', {}, content);
    view.scrollToEnd();
    expect(view.offset.x).toBe(800);
    turnWheelAt(at([0, 0]), 0, -100);
    expect(view.offset.x).toBe(700);
    view.setContentPosition({ x: 3, y: 0 });
    expect([content.x, said.at(-1)]).toEqual([3, 'scroll-ended']);
  });

  test('keeps the same cells in sight when others go, and never shows what lies beyond the end', () => {
    const { view, content } = tray();
    view.scrollTo({ x: 200 });
    // Content shrinks from 1000 to 900, which must not shift the cells in sight: the third one
    // still leads.
    content.child('cell9')!.destroy();
    stage.step(1 / 60);
    expect([view.offset.x, content.child('cell2')!.worldPosition.x]).toEqual([200, 275]);
    // Four cells remain, 400 wide, so the largest offset falls to 100 and the view is drawn back
    // from 200.
    for (const cell of content.children.slice(4)) cell.destroy();
    stage.step(1 / 60);
    expect(view.offset.x).toBe(100);
  });

  describe('pages', () => {
    const book = () => {
      const view = new PageView();
      const { content, window } = tray({}, view);
      // Pages as wide as the window put page n at offset n × 300; the frame after this lets the
      // layout take up the new widths.
      for (const page of content.children) page.width = 300;
      stage.step(1 / 60);
      return { view, content, window };
    };

    // The repeated places let the finger rest, so speed no longer counts: 100 of 300 turns the
    // page and 30 does not. The flicks also cover only 30 but are lifted in motion.
    test.each<[string, number[], number]>([
      ['a long pull', [0, -40, -80, -100, -100, -100, -100, -100], 3],
      ['a flick', [0, -15, -30], 3],
      ['a flick back', [0, 15, 30], 1],
      ['a short pull', [0, -30, -30, -30, -30, -30, -30], 2],
    ])('%s', (_, pull, page) => {
      const { view } = book();
      view.page = 2;
      // Forgets the events of the jump to page 2, so that only those of the pull are compared.
      said.length = 0;
      drag(...pull.map((x): Place => [x, 0]));
      lift();
      play(0.4);
      expect([view.page, view.offset.x]).toEqual([page, page * 300]);
      expect(said).toEqual(['scrolling', 'scroll-ended', ...(page === 2 ? [] : ['page-turn'])]);
    });

    test('stays on its page when the pages grow', () => {
      const { view, content, window } = book();
      view.page = 4;
      // Page 4 moves from offset 1200 to 1600; an unchanged offset would now show page 3.
      for (const sheet of [window, ...content.children]) sheet.width = 400;
      stage.step(1 / 60);
      stage.step(1 / 60);
      expect([view.page, view.offset.x]).toEqual([4, 1600]);
    });

    test('a locked view turns for code only; the event comes when the page has arrived', () => {
      const { view, window } = book();
      const arrived: number[] = [];
      window.on('page-turn', () => void arrived.push(view.offset.x));
      drag([0, 0], [-100, 0]);
      // Locked in the middle of a pull, the view must still settle on a whole page, whichever it
      // is, and not stop between two.
      view.locked = true;
      lift();
      play(0.4);
      expect([view.page, view.offset.x % 300]).toEqual([view.page, 0]);
      // `page` names the goal at once, while the event waits until offset 600 is reached.
      view.turnTo(2);
      expect([view.page, arrived.includes(600)]).toEqual([2, false]);
      play(0.4);
      drag([0, 0], [-150, 0]);
      lift();
      play(0.4);
      expect([view.page, arrived.at(-1)]).toEqual([2, 600]);
      // Held to the last of ten pages, counted from 0; a time of 0 turns without a frame.
      view.turnTo(99, 0);
      expect(view.page).toBe(9);
    });
  });
});

test('edges hold a node to its parent or the screen, stretch it, and follow the window', () => {
  const bar = node('bar', { scaleX: 2, scaleY: 2 });
  const mark = node('mark', { width: 20, height: 20 }, bar);
  bar.put(new EdgeAlign(), { to: 'stage', left: 10, right: 30, top: 5 });
  mark.put(new EdgeAlign(), { right: 5, bottom: -4 });
  // Distances count on the screen, the width in the bar's own scale: (750 - 10 - 30) / 2 = 355.
  // The top is 667 - 5 - 100 = 562, where 100 is half the doubled height.
  expect([bar.width, bar.x, bar.y]).toEqual([355, -10, 562]);
  // Here the parent's unscaled size counts: 177.5 - 5 - 10 = 162.5. A negative distance reaches
  // outside: -50 - 4 + 10 = -44.
  expect([mark.x, mark.y]).toEqual([162.5, -44]);
  // No frame follows, so both nodes must adapt during the call, the bar before the mark that
  // depends on its width.
  stage.fit(1000, 1000);
  expect(bar.width * 2).toBe(stage.width - 40);
  expect(mark.x).toBe(bar.width / 2 - 15);
});
