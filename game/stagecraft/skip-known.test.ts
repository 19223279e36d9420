/*
 * Plays one small level again and again and times its opening, first untouched, then touched, then
 * touched with a line added. The order counts: a line is known only once an earlier run has spoken
 * it, and `hasMore` is shared by all runs.
 */
import { expect, test } from 'vitest';
import { pass, quickHands } from '../../player/play.ts';
import { openLevel } from '../../player/room.ts';
import { tryLevel } from '../../player/trial.ts';
import { story } from '../../workshop/kit/story.ts';
import { ZovivLevelBase } from './ZovivLevelBase.ts';

const scene = story({
  id: 1,
  name: '',
  title: '',
  bubbles: { talk1: { at: [0, 200], who: '', voice: 'girl' } },
  lines: { start: ['talk1', '我先说两句', 4], start2: ['talk1', '再说两句', 4], more: ['talk1', '这是新的', 4] },
  game: {},
});

let hasMore = false;
class Level extends ZovivLevelBase<typeof scene> {
  override async onLevelReady() {
    this.state = 'init';
    await this.wait(3);
    await this.speak('start', 'start2');
    if (hasMore) await this.speak('more');
    this.state = 'waitTouch';
  }
}

/** How long the opening takes whoever touches the screen at its beginning, or doesn't. */
async function opening(touches: boolean): Promise<number> {
  const { component, leave } = await openLevel(1);
  // The touch falls into the wait of 3 seconds, before the first line. As the touched opening must
  // end within 1.5, that wait has to be cut short as well.
  await pass(0.1);
  if (touches) {
    quickHands.down({ x: 10, y: 10 });
    quickHands.up();
  }
  let seconds = 0;
  // Counts from after the touch, in steps of 0.1.
  for (; !component.takesTouches; seconds += 0.1) await pass(0.1);
  leave();
  return seconds;
}

test('who plays again runs through what he knows at the first touch, and hears what is new', async () => {
  const { leave } = await tryLevel(scene, Level);
  leave();
  expect(await opening(false)).toBeGreaterThan(10);
  expect(await opening(true)).toBeLessThan(1.5);
  hasMore = true;
  expect(await opening(true)).toBeGreaterThan(2.5);
});
