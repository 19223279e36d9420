/*
 * Plays a small BoxLevel with a simulated finger and checks which movements count as holding or
 * swiping, and that a floating thing can be carried and comes home. The `does` callbacks count
 * into fields of the level, and the tests read those fields after a gesture. Each test starts its
 * own level through `tryLevel` and ends it with `leave`.
 */
import { expect, test } from 'vitest';
import { tryLevel } from '../../player/trial.ts';
import { carried, touched } from '../../workshop/kit/boxes.ts';
import { component, group } from '../../workshop/kit/scene.ts';
import { story } from '../../workshop/kit/story.ts';
import { BoxLevel } from './BoxLevel.ts';

class Level extends BoxLevel {
  held = 0;
  wiped = 0;
  protected override readonly boxes = {
    balloon: { hold: 1, stays: true, does: () => void this.held++ },
    curtain: { swipe: 'left', stays: true, does: () => void this.wiped++ },
  } as const;
  override onLevelReady(): void {
    this.initNodeEvent(this.named('things'));
    this.state = 'waitTouch';
  }
}

const scene = story({
  id: 1,
  name: '',
  title: '',
  bubbles: {},
  lines: {},
  game: {
    things: group({
      balloon: carried('icon:balloon', { size: 100 }),
      curtain: touched('curtains', { at: [0, -450], size: 100 }),
      boat: carried('boat', { at: [0, -200], size: 100, has: [component('NodeAnimation', { motion: 'float' })] }),
    }),
  },
});

test('what is carried about for long is not held', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  let looks = 0;
  // The callback turns true at the 21st look, which keeps the balloon in the hand for a while.
  // That time must not count towards its `hold: 1`.
  await player.drag('balloon', [0, 200], () => ++looks > 20);
  expect((level as Level).held).toBe(0);
  await player.wait(1);
  await player.hold('balloon');
  expect((level as Level).held).toBe(1);
  leave();
});

test('what floats follows the finger up and down, and floats on at home', async () => {
  const { player, leave } = await tryLevel(scene, Level);
  const height = () => player.looksAt('things').find(({ name }) => name === 'boat')!.y;
  let highest = height();
  await player.drag('boat', [0, 150], () => (highest = height()) > 100);
  expect(highest).toBeGreaterThan(100);
  await player.wait(1);
  const before = height();
  await player.wait(0.4);
  expect(height()).not.toBe(before);
  // Home is y -200, so a boat at -215 gives 15 and passes, while one still at 150 would give 350.
  expect(Math.abs(height() + 200)).toBeLessThan(20);
  leave();
});

test('what only wants to be swiped goes whichever way it is wiped, but not when a finger sets out for another place', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  await player.swipe('curtain', 'up');
  expect((level as Level).wiped).toBe(1);
  // This goes upward too, from y -450 to 0, yet the count stays at 1.
  await player.drag('curtain', [0, 0]);
  expect((level as Level).wiped).toBe(1);
  leave();
});
