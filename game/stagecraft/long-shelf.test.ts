/*
 * Plays levels whose eight things lie on one long shelf, through `player` or, where speed or a
 * moment within the stroke matters, through `quickHands`. `open` turns the wanted pairs into steps
 * and waits until the shelf is at rest. It returns `dict`, which finds a thing by its name and its
 * card by `card_` and that name. The last test needs no level and deals a bare `LongShelf`.
 */
import { expect, test } from 'vitest';
import { Node } from '../../engine/node.ts';
import { quickHands } from '../../player/play.ts';
import { tryLevel } from '../../player/trial.ts';
import { area, onLongShelf } from '../../workshop/kit/index.ts';
import { AUDIO_URL } from '../common/LevelConstant.ts';
import { eventScene } from '../level/eventScene/eventScene.scene.ts';
import { RegisterEventLevelBase } from '../level/eventScene/RegisterEventLevelBase.ts';
import { LongShelf } from './LongShelf.ts';

const NAMES = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h'] as const;
const ball = ['icon:basketball', '球'] as const;

class Level extends RegisterEventLevelBase {}

/** A clown behind a long shelf, which has shown its end. Wanted are these things, each with its place. */
async function open(wanted: readonly (readonly [thing: string, onto: string])[], Class: object = Level) {
  const scene = eventScene({
    id: 1,
    name: '',
    title: '',
    bubbles: {},
    lines: {},
    steps: wanted.map(([takes, onto], i) => ({ id: i + 1, tips: '', takes, onto })),
    game: {
      clown: area([200, 300], { at: [0, 100] }),
      shelf: onLongShelf({ a: ball, b: ball, c: ball, d: ball, e: ball, f: ball, g: ball, h: ball }),
    },
  });
  const { player, level, leave } = await tryLevel(scene, Class as never);
  // Touches are accepted before the shelf is at rest, so a further wait follows; places measured
  // earlier would still be moving.
  await player.until(() => level.takesTouches === true, 'it does not begin');
  await player.wait(2);
  const { dict } = level as unknown as { readonly dict: ReadonlyMap<string, Node> };
  return { player, level, leave, dict };
}

test('things on a long shelf are scrolled sideways, taken out upwards, and close up when one is gone', async () => {
  const { player, level, leave, dict } = await open([
    ['h', 'clown'],
    ['a', 'clown'],
    ['g', 'clown'],
  ]);
  const places = () => NAMES.map(name => dict.get(name)!.worldPosition.x);
  const before = places();
  await player.swipe('d', 'left', 200);
  await player.wait(1);
  const after = places();
  // Every card has to move, not just the one under the finger. The swipe covers 200 units, and
  // more than 100 of them must arrive.
  expect(after.every((x, i) => x < before[i]! - 100)).toBe(true);
  await player.drag('h', 'clown'); // has to be scrolled to
  await player.until(() => level.takesTouches === true, 'it waits for ever');
  await player.wait(1); // the others close up
  const name = dict.get('card_g')!.child('cardName')!;
  // The name is measured in the world, while `slide` gets points in the level's own space.
  const { x, y } = (level as unknown as { readonly node: Node }).node.toLocal(name.worldMiddle);
  await player.slide([x, y], [0, 100]); // a card is taken by its name as well
  await player.until(() => !player.sees('g'), 'the name is deaf');
  await player.drag('a', 'clown');
  expect(await player.outcome()).toBe('won');
  const rest = NAMES.filter(name => dict.get(name)!.live).map(name => dict.get(`card_${name}`)!.x);
  // The first card is compared with itself and gives 0, which `slice(1)` drops. Cards at 10, 130
  // and 250 give 0, 120 and 120, so one distinct gap is left when they are evenly spaced.
  const gaps = rest.toSorted((one, other) => one - other).map((x, i, all) => x - (all[i - 1] ?? x));
  // Three of the eight things were given away, so five cards remain.
  expect([rest.length, new Set(gaps.slice(1)).size]).toEqual([5, 1]);
  leave();
});

test('whoever pulls a thing towards another one that it can be joined with takes it, and whoever only scrolls does not', async () => {
  const { player, leave, dict } = await open([['b', 'c']]);
  const thing = dict.get('b')!;
  const [home, partner] = [thing.worldMiddle, dict.get('c')!.worldMiddle];
  // Pulls `b` towards `c` in steps 1/30 s apart. Steps of 20 make 600 units a second and reach
  // 100; steps of 8 make 240 and reach 112. The ways are nearly equal, so it is the speed that
  // tells a scroll from a pull.
  const isTakenAt = async (units: number) => {
    const way = Math.sign(partner.x - home.x);
    quickHands.down(home);
    for (let x = units; x < 120; x += units) {
      await player.wait(1 / 30);
      quickHands.move({ x: home.x + way * x, y: home.y });
    }
    // Asked while the finger is still down, since the thing lies in its card again later.
    const isTaken = thing.zIndex > 0;
    // Goes back to the start before letting go, so that the thing is not dropped on its partner.
    // The second stroke uses the same measured points and needs the shelf to lie as before.
    quickHands.move(home);
    await player.wait(0.3);
    quickHands.up();
    await player.wait(1);
    return isTaken;
  };
  expect([await isTakenAt(20), await isTakenAt(8)]).toEqual([false, true]);
  leave();
});

test('what is taken out is seen before all cards, and they lie as before when it is back', async () => {
  const { player, leave, dict } = await open([['h', 'clown']]);
  // The shelf is dealt anew, so the test picks the second card by its place; `card_b` only leads
  // to the row that holds them all.
  const { children } = dict.get('card_b')!.parent!;
  const order = () => dict.get('card_b')!.parent!.children.map(({ name, x }) => `${name} ${Math.round(x)}`);
  const before = order();
  const at = children[1]!.worldMiddle;
  quickHands.down(at);
  // The way up takes the thing out; the way sideways then carries it along the shelf past its own
  // card.
  quickHands.move({ x: at.x, y: at.y + 60 });
  quickHands.move({ x: at.x + 120, y: at.y + 60 });
  await player.wait(0.1);
  // The held card moves to the end of the children and is drawn last, while each x stays: cards 1,
  // 2, 3 become 1, 3, 2 without closing the gap.
  expect(order()).toEqual([...before.filter((_, i) => i !== 1), before[1]]);
  quickHands.up();
  await player.wait(1);
  expect(order()).toEqual(before);
  leave();
});

test('a trap that has just slid to where another card lay costs nothing, and springs a moment later', async () => {
  let sprung = 0;
  class Trapped extends Level {
    protected override boxOf(thing: Node) {
      // Every thing but `a` becomes a trap for the clown, even the wanted `c`, so it does not
      // matter which card slides into the gap.
      const trap = { onto: 'clown', harms: true, stays: true, does: () => void sprung++ } as const;
      return thing.name === 'a' ? super.boxOf(thing) : (trap as never);
    }
  }
  const { player, level, leave, dict } = await open(
    [
      ['a', 'clown'],
      ['c', 'clown'],
    ],
    Trapped,
  );
  // Measured once and kept, so that the same stroke later takes whatever has slid to where `a`
  // lay.
  const { x, y } = (level as unknown as { readonly node: Node }).node.toLocal(dict.get('a')!.worldMiddle);
  const takeFirst = () => player.slide([x, y], [0, 100], [x, y + 110]);
  await takeFirst();
  // Goes on the moment the empty card is switched off, so the next stroke comes right after the
  // slide.
  await player.until(() => !dict.get('card_a')!.active, 'the others do not close up');
  await takeFirst();
  expect(sprung).toBe(0);
  // After a second of rest the same stroke counts as meant, and the trap springs exactly once.
  await player.wait(1);
  await takeFirst();
  expect(sprung).toBe(1);
  leave();
});

test('a tap on the sign at its end scrolls a long shelf, and is not refused', async () => {
  const heard: string[] = [];
  class Listening extends Level {
    override playRemoteSound(path: string) {
      // Notes each sound and still passes it on, so the level plays as usual.
      heard.push(path);
      return super.playRemoteSound(path);
    }
  }
  const { player, leave, dict } = await open([['h', 'clown']], Listening);
  const before = dict.get('a')!.worldPosition.x;
  quickHands.down(dict.get('moreRight')!.worldMiddle);
  // A short press without any movement, so that it is a tap and not the start of a scroll.
  await player.wait(0.06);
  quickHands.up();
  await player.wait(1);
  expect(dict.get('a')!.worldPosition.x).toBeLessThan(before - 100);
  expect(heard).not.toContain(AUDIO_URL.NUDGE);
  leave();
});

test('a shelf is dealt anew each time, with what belongs together side by side', () => {
  const shelf = new LongShelf();
  const [view, content] = [new Node('shelf'), new Node('content')];
  view.add(content);
  for (const name of NAMES) content.add(new Node(`card_${name}`));
  view.put(shelf);
  const order = () => {
    // The two pairs share `h`, so they join into one run: `a`, `h` and `d` have to lie together in
    // this order.
    shelf.mix([
      ['a', 'h'],
      ['h', 'd'],
    ]);
    return content.children.map(({ name }) => name.slice(-1)).join('');
  };
  const orders = Array.from({ length: 8 }, order);
  expect(orders.every(one => one.includes('ahd'))).toBe(true);
  // The run and the five other cards are six blocks with 720 possible orders, so eight equal deals
  // would hardly come about by chance.
  expect(new Set(orders).size).toBeGreaterThan(1);
});
