import { expect, test } from 'vitest';
import { person } from '../../art/index.ts';
import { tryLevel } from '../../player/trial.ts';
import { carried } from '../../workshop/kit/boxes.ts';
import { area, figure, group } from '../../workshop/kit/scene.ts';
import { story } from '../../workshop/kit/story.ts';
import { StepLevel } from './StepLevel.ts';

const thing = (x: number) => carried('icon:red-apple', { at: [x, -500], size: 100 });
const scene = story({
  id: 1,
  name: '',
  title: '',
  bubbles: { says: { at: [0, 200], who: '', voice: 'girl' } },
  lines: {
    wish_1: ['says', '还差一', 1],
    wish_2: ['says', '还差二', 1],
    wish_3: ['says', '还差三', 1],
    wish_4: ['says', '还差四', 1],
  },
  steps: [
    { id: 1, tips: '拖动一给她', takes: 'one', onto: 'her' },
    { id: 2, tips: '拖动二给她', takes: 'two', onto: 'her', after: 3 },
    { id: 3, tips: '拖动三给她', takes: 'three', onto: 'her' },
    { id: 4, tips: '拖动四给她', takes: 'four', onto: 'her' },
    { id: 5, tips: '拖动五给她', takes: 'five', onto: 'her' },
  ],
  game: {
    her: area([160, 300], { at: [0, -50] }),
    him: figure(person('man'), { at: [-250, -300], scale: 0.5 }),
    things: group({ one: thing(-300), two: thing(-150), three: thing(0), five: thing(300) }),
    nextRoom: group({ four: thing(150) }, { hidden: true }),
  },
});

class Level extends StepLevel {
  readonly heard: string[] = [];
  readonly remarks: string[] = [];
  override onLevelReady() {
    this.setTips(this.rows);
    this.initNodeEvent(this.named('game'));
    this.state = 'waitTouch';
  }
  protected override hear(line: string) {
    this.heard.push(line);
    super.hear(line);
  }
  override remark(line: string) {
    this.remarks.push(line);
    super.remark(line);
  }
}

test('after a step somebody wishes, once, for what is missing and can be done here', async () => {
  const { level, player, leave } = await tryLevel(scene, Level);
  const { heard } = level as Level;
  const said: string[][] = [];
  for (const name of ['five', 'one', 'three', 'two']) {
    await player.drag(name as never, 'her' as never);
    await player.wait(3);
    said.push(heard.splice(0));
  }
  expect(said).toEqual([['wish_1'], ['wish_3'], ['wish_2'], []]);
  leave();
});

test('a tap on anybody brings the last open wish back', async () => {
  const { level, player, leave } = await tryLevel(scene, Level);
  const { remarks } = level as Level;
  const tapHim = () => player.slide([-250, -200], [-250, -200]);
  await tapHim(); // nobody has wished yet
  await player.drag('five' as never, 'her' as never);
  await player.wait(3);
  await tapHim();
  await player.drag('three' as never, 'her' as never);
  await player.wait(3);
  await tapHim();
  expect(remarks).toEqual(['wish_1', 'wish_2']);
  leave();
});
