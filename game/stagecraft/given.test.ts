/*
 * Plays a small scene with a simulated hand and checks what the girl's `GIVEN` slot shows once
 * something has been dragged. Each run opens its own trial of the level, lets it start, drags,
 * lets the handing over finish and then leaves. The table compares the slot's alpha for five
 * things, and the knife test measures where the picture lies relative to the hand.
 */
import { expect, test } from 'vitest';
import { person } from '../../art/index.ts';
import { GIVEN } from '../../engine/figure/slot.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { pass } from '../../player/play.ts';
import { tryLevel } from '../../player/trial.ts';
import { carried } from '../../workshop/kit/boxes.ts';
import { area, figure, group, picture } from '../../workshop/kit/scene.ts';
import { story } from '../../workshop/kit/story.ts';
import { StepLevel } from './StepLevel.ts';

/**
 * The hat has a hidden slot of its own on her, so after step 2 it is worn there and `GIVEN` stays
 * at 0.
 */
const girl = person('girl', { slots: { after_2: { look: 'strawHat', hidden: true } } });
const thing = (x: number) => carried('icon:red-apple', { at: [x, -450], size: 90 });
const knife = carried('icon:kitchen-knife', { at: [0, -550], size: 90 });
/**
 * The table's cases differ here: the pill's step says `gone`, and the water goes to the pot
 * instead of to her.
 */
const scene = story({
  id: 1,
  name: '',
  title: '',
  bubbles: {},
  lines: {},
  steps: [
    { id: 1, tips: '拖动手机给女孩', takes: 'phone', onto: 'her' },
    { id: 2, tips: '拖动草帽给女孩', takes: 'hat', onto: 'her' },
    { id: 3, tips: '拖动药给女孩', takes: 'pill', onto: 'her', gone: true },
    { id: 4, tips: '拖动梳子到女孩头上', takes: 'comb', onto: 'her' },
    { id: 5, tips: '拖动水给花', takes: 'water', onto: 'pot' },
    { id: 6, tips: '拖动刀给女孩', takes: 'knife', onto: 'her' },
  ],
  game: {
    girlSk: figure(girl, { at: [0, -250], scale: 0.8 }),
    her: area([160, 300], { at: [0, -50] }),
    plant: picture('plant', { at: [250, 0], size: 120 }),
    pot: area([120, 120], { at: [250, 0] }),
    things: group({ phone: thing(-300), hat: thing(-150), pill: thing(0), comb: thing(150), water: thing(300), knife }),
  },
});

class Level extends StepLevel {
  override onLevelReady() {
    this.setTips(this.rows);
    this.initNodeEvent(this.named('things'));
    this.state = 'waitTouch';
  }
}

test.each([
  ['phone', 'her', 1, 'is kept in the hand'],
  ['hat', 'her', 0, 'is worn, as the scene shows'],
  ['pill', 'her', 0, 'is gone'],
  ['comb', 'her', 0, 'is only a tool'],
  ['water', 'pot', 0, 'is for somebody else'],
] as const)('what is given: %s to %s', async (thing, place, shown, _why) => {
  const { level, player, leave } = await tryLevel(scene, Level);
  await pass(0.5);
  const figure = (level as Level).named('girlSk').get(Skeleton)!;
  // Nothing has been given yet, so a 1 further down can come only from the drag.
  expect(figure.shownAlpha(GIVEN)).toBe(0);
  await player.drag(thing as never, place as never);
  await pass(1);
  // The dragged node is inactive in all five cases; only the slot tells the kept phone from the
  // rest.
  expect((level as Level).named(thing).active).toBe(false);
  expect(figure.shownAlpha(GIVEN)).toBe(shown);
  leave();
});

test('a knife is held by its handle, and points away from the body', async () => {
  const { level, player, leave } = await tryLevel(scene, Level);
  await pass(0.5);
  const figure = (level as Level).named('girlSk').get(Skeleton)!;
  // Looked up anew on each call, because the box changes once the slot holds the knife.
  const given = () => figure.worldBoxOf(figure.pose()!.slots.find(({ name }) => name === GIVEN)!);
  const hand = given();
  await player.drag('knife' as never, 'her' as never);
  await pass(1);
  const { x, y, width, height } = given();
  // The corner of the box before the drag serves as the hand's point. If the knife's box starts at
  // x = 50 and is 100 wide, that point must lie below 80; with y = 0 and a height of 100 it must
  // lie above 70.
  expect((hand.x - x) / width).toBeLessThan(0.3);
  expect((hand.y - y) / height).toBeGreaterThan(0.7);
  leave();
});
