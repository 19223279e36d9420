import { expect, test } from 'vitest';
import { person } from '../art/index.ts';
import { Skeleton } from '../engine/skeleton.ts';
import { tween } from '../engine/tween.ts';
import { sightsIn } from '../game/stagecraft/sights.ts';
import { write } from '../game/stagecraft/talk.ts';
import { ZovivLevelBase } from '../game/stagecraft/ZovivLevelBase.ts';
import { figure, picture } from '../workshop/kit/scene.ts';
import { story } from '../workshop/kit/story.ts';
import { quickHands } from './play.ts';
import type { Room } from './room.ts';
import { unmeant, watch } from './seen.ts';
import { tryLevel } from './trial.ts';

class Level extends ZovivLevelBase {
  declare speak: (...lines: string[]) => Promise<void>;
  declare follow: (cue: string) => void;
}

const man = person('man', { acts: { at_scolds: 'point', falls: 'faint' } });
const scene = story({
  id: 1,
  name: '',
  title: '',
  bubbles: { bubble: { at: [150, -60], who: 'he', tail: 'right', voice: 'man' } },
  ownCues: ['gift', 'gone'],
  lines: { scolds: ['bubble', '你把我的蛋糕藏哪儿去了', 3] },
  game: {
    cake: picture('icon:birthday-cake', { at: [0, -500], size: 90 }),
    crate: picture('crate', { at: [0, -500], size: 200 }),
    shoe: picture('icon:high-heeled-shoe', { at: [380, -500], size: 100 }),
    before_gone: picture('icon:high-heeled-shoe', { at: [-200, -500], size: 100 }),
    after_gift: picture('icon:wrapped-gift', { at: [900, 0], size: 100, hidden: true }),
    child: figure(person('boy'), { at: [-60, -400], scale: 0.8 }),
    he: figure(man, { at: [170, -400], scale: 0.9 }),
  },
});

async function open() {
  const { level, leave } = await tryLevel(scene, Level);
  const watching = watch({ level: level.node, firstLoss: () => undefined } as unknown as Room, quickHands);
  const { wait } = watching.hands;
  await wait(0.4);
  const told = () => watching.faults().map(({ who }) => who);
  return { play: level as Level, wait, watching, told, leave };
}

test('what is said covers no face, and whoever scolds turns to the one he means', async () => {
  const { play, wait, told, leave } = await open();
  play.speak('scolds');
  await wait(2);
  expect(play.named('he').get(Skeleton)!.isTurned).toBe(true);
  expect(told()).toEqual([]);
  play.named('child').x = 330; // now he is on the other side
  await wait(2);
  expect(play.named('he').get(Skeleton)!.isTurned).toBe(false);
  leave();
});

test('a player would complain of what he cannot see', async () => {
  const { play, wait, watching, told, leave } = await open();
  const face = sightsIn(play.scenery).find(({ node }) => node.name === 'child')!.box;
  const plate = play.named('bubble');
  write(plate, '你把我的蛋糕藏哪儿去了');
  Object.assign(plate, { active: true, worldPosition: { x: face.x + 60, y: face.y - 60 } });
  await wait(1.2);
  play.named('after_gift').active = true;
  await wait(4);
  for (const step of ['tap cake', 'drag shoe onto crate']) await watching.onStep(step);
  expect(new Set(told())).toEqual(new Set(['child', 'after_gift', 'cake', 'shoe']));
  leave();
});

test('what should move is not hidden by then', async () => {
  const { play, wait, told, leave } = await open();
  const cake = play.named('cake');
  await wait(0.4);
  play.follow('gone');
  for (const name of ['cake', 'before_gone']) tween(play.named(name)).to(0.3, { y: 0 }).start();
  await wait(2);
  tween(cake).to(0.3, { opacity: 0 }).start(); // it only goes
  cake.active = false;
  await wait(2);
  expect(told()).toEqual(['before_gone']);
  leave();
});

test('a scene says what is badly seen on purpose, and nothing else', () => {
  const faults = ['cake', 'shoe'].map(who => ({ who, text: `no ${who}` }));
  expect(unmeant(faults, ['cake'])).toEqual(['no shoe']);
  expect(unmeant(faults, ['cake', 'shoe', 'hat'])).toEqual([expect.stringContaining('"hat"')]);
});

test('whoever faints at the edge of the screen falls into the picture', async () => {
  const { play, leave } = await open();
  const he = play.named('he');
  for (const [x, isTurned] of [
    [330, true],
    [0, false],
    [-330, false],
  ] as const) {
    he.x = x;
    he.get(Skeleton)!.play('falls');
    expect(he.get(Skeleton)!.isTurned, `${x}`).toBe(isTurned);
  }
  leave();
});
