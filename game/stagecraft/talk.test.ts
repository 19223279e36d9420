import { expect, test } from 'vitest';
import { person } from '../../art/index.ts';
import { distance } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { quickHands } from '../../player/play.ts';
import { tryLevel } from '../../player/trial.ts';
import { backdrop } from '../../workshop/kit/art.ts';
import { figure, group, picture } from '../../workshop/kit/scene.ts';
import { story } from '../../workshop/kit/story.ts';
import { tailEnd } from './bubbles.ts';
import { sightsIn } from './sights.ts';
import { write } from './talk.ts';
import { ZovivLevelBase } from './ZovivLevelBase.ts';

test.each([
  ['嫁给我，自行车后座永远是你的', '自行车后座'],
  ['终于能让冲水键歇会儿了', '冲水键'],
  ['名单上只有小翠没打勾', '小翠'],
  ['早起三个月，脸回来了，对象也有了', '脸回来了'],
])('%s: no line ends within “%s”', (text, word) => {
  const plate = new Node('bubble');
  const label = plate.add(new Node('text')).put(new Label());
  label.node.width = 310;
  write(plate, text);
  expect(label.lines).toHaveLength(2);
  expect(label.lines.join('/')).toContain(word);
});

class Level extends ZovivLevelBase {
  declare speak: (...lines: string[]) => Promise<void>;
}

test('in a crowd a bubble goes on pointing at its speaker', async () => {
  const crowd = Array.from({ length: 28 }, (_, i) => [
    `one${i}`,
    figure(person('boy'), { at: [((i % 7) - 3) * 95, 60 - Math.floor(i / 7) * 130], scale: 0.33 }),
  ]);
  const scene = story({
    id: 1,
    name: '',
    title: '',
    bubbles: { bubble: { at: [0, 0], voice: 'boy' } },
    lines: { asks: ['bubble', '轮到我了吗', 3] },
    game: Object.fromEntries(crowd),
  });
  const { level, leave } = await tryLevel(scene, Level);
  const play = level as Level;
  const faces = () =>
    sightsIn(play.scenery).map(({ node, box }) => ({ name: node.name, x: box.x + box.width / 2, y: box.y }));
  const plate = play.named('bubble');
  await quickHands.wait(1);
  for (const speaker of ['one10', 'one16', 'one19']) {
    const face = faces().find(({ name }) => name === speaker)!;
    plate.worldPosition = { x: face.x, y: face.y + 45 };
    play.speak('asks');
    await quickHands.wait(1);
    const tail = tailEnd(plate);
    const [nearest] = faces().sort((one, other) => distance(tail, one) - distance(tail, other));
    expect(nearest!.name).toBe(speaker);
    await quickHands.wait(5);
  }
  leave();
});

const woman = (x: number) => figure(person('woman'), { at: [x, -300], scale: 0.8 });

test('a voice from elsewhere points at nobody, and who is still on his way in points at no neighbour', async () => {
  const scene = story({
    id: 1,
    name: '',
    title: '',
    bubbles: {
      hers: { at: [0, 220], voice: 'woman', who: 'one' },
      radio: { at: [0, 220], voice: 'man', who: '' },
      late: { at: [0, 220], voice: 'man', who: 'other' },
    },
    lines: { one: ['hers', '谁在说话', 1], two: ['radio', '我是收音机', 1], three: ['late', '等等我', 1] },
    game: { one: woman(0), other: woman(900) },
  });
  const { level, leave } = await tryLevel(scene, Level);
  const play = level as Level;
  await quickHands.wait(1);
  const pointing: boolean[] = [];
  for (const [line, name] of [
    ['one', 'hers'],
    ['two', 'radio'],
    ['three', 'late'],
  ] as const) {
    play.speak(line);
    await quickHands.wait(0.6);
    pointing.push(play.named(name).child('talkTail')!.active);
    await quickHands.wait(4);
  }
  leave();
  expect(pointing).toEqual([true, false, false]);
});

test('a line points at its speaker as soon as he has come', async () => {
  const scene = story({
    id: 1,
    name: '',
    title: '',
    bubbles: { bubble: { at: [0, 0], voice: 'boy' } },
    lines: { asks: ['bubble', '我来晚了吗', 3] },
    game: { late: figure(person('boy'), { at: [0, -400], hidden: true }) },
  });
  const { level, leave } = await tryLevel(scene, Level);
  const play = level as Level;
  const isPointing = () => play.named('bubble').child('talkTail')!.active;
  await quickHands.wait(1);
  play.speak('asks');
  await quickHands.wait(0.3);
  expect(isPointing()).toBe(false);
  play.named('late').active = true;
  await quickHands.wait(1);
  expect(isPointing()).toBe(true);
  leave();
});

test('people behind an opening scene are in nobody’s way', async () => {
  const scene = story({
    id: 1,
    name: '',
    title: '',
    bubbles: {},
    lines: {},
    game: { hidden: woman(0), opening: group({ street: picture(backdrop('street')), seen: woman(100) }) },
  });
  const { level, leave } = await tryLevel(scene, Level);
  await quickHands.wait(1);
  const faces = sightsIn((level as Level).scenery).map(({ node }) => node.name);
  leave();
  expect(faces).toEqual(['seen']);
});
