import { expect, test, vi } from 'vitest';
import { person } from '../../art/index.ts';
import { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { stage } from '../../engine/stage.ts';
import { BlockInput } from '../../engine/touch.ts';
import { quickHands } from '../../player/play.ts';
import { TOOLS } from '../../player/room.ts';
import { touchPlace } from '../../player/sight.ts';
import { tryLevel, visitLevel } from '../../player/trial.ts';
import { backdrop, carried, figure, picture } from '../../workshop/kit/index.ts';
import { onClickEvent } from '../common/LevelUtil.ts';
import { insideLevel, levelBox } from '../common/window.ts';
import { eventScene } from '../level/eventScene/eventScene.scene.ts';
import { RegisterEventLevelBase } from '../level/eventScene/RegisterEventLevelBase.ts';
import { paperOf } from './talk.ts';

const [PHONE, LONG_PHONE, DESK, TABLET] = [
  [750, 1334],
  [390, 844],
  [1920, 1080],
  [1024, 768],
] as const;

const scene = eventScene({
  id: 1,
  name: '',
  title: '',
  bubbles: { talk: { at: [330, 0], who: 'boy' } },
  lines: {
    asks: ['talk', '我站在最边上，你们看得见我说的话吗', 30],
    told: ['', '最边上站着一个人', 30],
  },
  steps: [{ id: 1, tips: '', takes: 'ball', onto: 'boy' }],
  game: {
    room: picture(backdrop('room')),
    chair: picture('chair', { stands: [-100, -400] }),
    ball: carried('icon:basketball', { at: [-200, -100] }),
    boy: figure(person('boy', { acts: { animation: 'idle', hangs: 'dangle' } }), { at: [330, -450] }),
    box: carried('icon:package', { at: [150, -250], size: 200 }),
  },
});

/** Whatever is let go stays where it is. */
class Level extends RegisterEventLevelBase {
  declare speak: (...lines: string[]) => Promise<void>;
  protected override back(box: Node): void {
    this.leaveThere(box);
  }
}

async function open(size: readonly [number, number]) {
  const { level, player, leave } = await tryLevel(scene, Level as never);
  stage.fit(...size);
  await player.until(() => level.takesTouches === true, 'it does not begin');
  return { level: level as unknown as Level, player, leave };
}

test.each([
  ['asks', 'talk'],
  ['told', 'msg'],
])('the line "%s" can be read at the edge, and stays there while the window changes its size', async (line, plate) => {
  const { level, player, leave } = await open(DESK);
  level.speak(line);
  await player.wait(1);
  const node = level.named(plate);
  const first = node.x;
  for (const size of [TABLET, PHONE, DESK]) {
    stage.fit(...(size as [number, number]));
    await player.wait(1);
    const { x, y, width, height } = paperOf(node);
    const corners = [
      { x, y },
      { x: x + width, y: y + height },
    ];
    expect(corners, `${size}`).toEqual(corners.map(corner => insideLevel(corner)));
    expect(node.x, `${size}`).toBeCloseTo(first);
  }
  leave();
});

test('things keep their shadows when the window changes its size, and whoever hangs has none', async () => {
  const { level, player, leave } = await open(PHONE);
  const shadows = () => level.named('room').children.filter(({ name, live }) => name === 'groundShadow' && live).length;
  await player.wait(1);
  const before = shadows();
  expect(before).toBeGreaterThan(1);
  stage.fit(...DESK);
  await player.wait(1);
  expect(shadows()).toBe(before);
  level.named('boy').get(Skeleton)!.play('hangs');
  await player.wait(0.3);
  expect(shadows()).toBe(before - 1);
  leave();
});

test.each([
  ['under a button on a phone', PHONE, TOOLS[0]],
  ['under another button on a phone', PHONE, TOOLS[1]],
  ['at the edge of a long phone', LONG_PHONE, { x: 375, y: 0 }],
  ['beside the level on a desk', DESK, { x: -700, y: 200 }],
  ['far beside it on a tablet', TABLET, { x: 890, y: -600 }],
] as const)('a thing let go %s can be taken again', async (_where, size, to) => {
  const { level, player, leave } = await open(size);
  const { x, width } = levelBox();
  for (const side of [-1, 1])
    Object.assign(stage.root.add(new Node('wing')), { x: side * (width / 2 + 600), width: 1200, height: 2000 }).put(
      new BlockInput(),
    );
  await player.slide([-200, -100], [to!.x, to!.y]);
  await player.wait(1);
  const ball = level.named('ball');
  const place = touchPlace(ball)!;
  expect(ball.holds(place)).toBe(true);
  expect([place.x >= x, place.x <= x + width]).toEqual([true, true]);
  leave();
});

test('the game has buttons beside the level, and they work', async () => {
  const { player, leave } = await open(DESK);
  const button = stage.root.add(Object.assign(new Node('button'), { x: -700, width: 100, height: 100 }));
  const press = vi.fn();
  onClickEvent(button, press);
  quickHands.down(button.worldMiddle);
  await player.wait(0.06);
  quickHands.move({ x: button.worldMiddle.x + 5, y: button.worldMiddle.y });
  quickHands.up();
  expect(press).toHaveBeenCalledOnce();
  leave();
});

test('what is let go under a larger thing flies back, as nobody could take it there', async () => {
  const { level, player, leave } = await open(PHONE);
  const ball = level.named('ball');
  for (const x of [-50, 150]) {
    await player.drag('ball', [x, -250]);
    await player.wait(1);
    expect(level.node.toLocal(ball.worldMiddle).x).toBeCloseTo(-50);
  }
  leave();
});

test.each([
  [31919, 'item2'],
  [30281, 'item21'],
  [30636, 'rice'],
])('in level %i nobody loses a try who lets a thing go beside the level', async (id, thing) => {
  const { level, player, leave } = await visitLevel(id);
  stage.fit(...DESK);
  for (let tries = 5; tries > 0; tries--) await player.drag(thing, [-600, 0]);
  await player.until(() => level.takesTouches === true, 'it is lost');
  leave();
});
