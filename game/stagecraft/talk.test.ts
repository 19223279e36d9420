/*
 * Writes on bare plates and plays small scenes, to check how talk is broken into lines, whom a
 * bubble points at and which voice is heard. Most tests build a scene with `story`, open it with
 * `tryLevel`, start a line without awaiting it and look at the screen while it is still being
 * spoken. `quickHands.wait` lets the time go by between the steps, so each look depends on the
 * seconds before it. The class `Level` gives the tests access to members of the base, and notes
 * the names of sounds instead of playing them.
 */
import { expect, test, vi } from 'vitest';
import { animal, person } from '../../art/index.ts';
import { assets } from '../../engine/assets.ts';
import { type Box, distance } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { stage } from '../../engine/stage.ts';
import { quickHands } from '../../player/play.ts';
import { tryLevel } from '../../player/trial.ts';
import { compileLevel } from '../../workshop/compile.ts';
import { backdrop } from '../../workshop/kit/art.ts';
import { figure, group, picture } from '../../workshop/kit/scene.ts';
import { story } from '../../workshop/kit/story.ts';
import { tailEnd } from './bubbles.ts';
import { shareUnder, sightsIn, wholeHeadOf } from './sights.ts';
import { ceilingsOf, paperOf, write } from './talk.ts';
import { ZovivLevelBase } from './ZovivLevelBase.ts';

test.each([
  ['嫁给我，自行车后座永远是你的', '自行车后座'],
  ['终于能让冲水键歇会儿了', '冲水键'],
  ['名单上只有小翠没打钩', '小翠'],
  ['早起三个月，脸回来了，对象也有了', '脸回来了'],
])('%s: no line ends within “%s”', (text, word) => {
  // The plate has no sprite and so no insets: `write` returns once the lines are broken, before it
  // fits the plate to them.
  const plate = new Node('bubble');
  const label = plate.add(new Node('text')).put(new Label());
  label.node.width = 310;
  write(plate, text);
  expect(label.lines).toHaveLength(2);
  // The slash stands for the line break. A text broken as 自行/车后座 no longer contains 自行车后座, so a
  // word cut in two is noticed.
  expect(label.lines.join('/')).toContain(word);
});

class Level extends ZovivLevelBase {
  /**
   * With `declare` these are types only. Real fields could be set on each instance and hide what
   * the base class has.
   */
  declare speak: (...lines: string[]) => Promise<void>;
  declare moment: () => () => void;
  declare speaker: Node | undefined;
  /** Voices that are heard now. */
  readonly voices = new Set<string>();
  /**
   * A name stays in the set until the level itself stops that sound. A voice nobody silences is
   * thus still there, however much time has passed.
   */
  override playSound(name: string): void {
    this.voices.add(name);
  }
  override stopLevelSound(name: string): void {
    this.voices.delete(name);
  }
}

/** Twenty-eight boys in four rows. */
const crowd = Object.fromEntries(
  Array.from({ length: 28 }, (_, i) => [
    `one${i}`,
    figure(person('boy'), { at: [((i % 7) - 3) * 95, 60 - Math.floor(i / 7) * 130], scale: 0.33 }),
  ]),
);
const asking = (who: string) =>
  story({
    id: 1,
    name: '',
    title: '',
    bubbles: { bubble: { at: [0, 0], who, voice: 'boy' } },
    lines: { asks: ['bubble', '轮到我了吗', 3] },
    game: crowd,
  });

/** Whom a bubble points at. */
function pointedAt(play: Level): string {
  // Takes the face whose lower edge has its middle nearest to the tip of the tail. Where nobody is
  // seen at all this throws, so a test can't pass on an empty scene.
  const tail = tailEnd(play.named('bubble'));
  const away = (box: Box) => distance(tail, { x: box.x + box.width / 2, y: box.y });
  return sightsIn(play.scenery).toSorted((one, other) => away(one.box) - away(other.box))[0]!.node.name;
}

test('in a crowd a bubble points at whoever has the word, and at the same one after a revive', async () => {
  const { level, leave } = await tryLevel(asking('anybody'), Level);
  const play = level as Level;
  const seen: string[] = [];
  // Without a name the speaker stays whoever he was, which lets the last call show whom `goBack`
  // has restored. The look comes after 1 second, in the midst of the line, and 5 more let it end
  // before the next one.
  const ask = async (speaker?: string) => {
    if (speaker) play.speaker = play.named(speaker);
    play.speak('asks');
    await quickHands.wait(1);
    seen.push(pointedAt(play));
    await quickHands.wait(5);
  };
  await ask('one10');
  // Has to be taken between the two speakers: it keeps the moment at which `one10` had the word.
  // `one10` stands at [0, -70] and `one16` at [-95, -200], far enough apart for the tail to tell
  // them from each other.
  const goBack = play.moment();
  await ask('one16');
  goBack();
  await ask();
  expect(seen).toEqual(['one10', 'one16', 'one10']);
  leave();
});

test.each([
  ['one29', /"one29"/],
  [undefined, /who/],
])('a scene whose bubble is spoken by %s is not built', (who, complaint) => {
  // The crowd goes from `one0` to `one27`, so `one29` is nobody. The cast lets `undefined` past
  // the type, and the arrow function is needed for `expect` to catch what is thrown while the
  // scene is built.
  expect(() => asking(who as string)).toThrow(complaint);
});

test('who begins to speak silences the other, also when that was a question', async () => {
  class Asking extends Level {
    override isQuestion = (line: string) => line === 'asks';
  }
  const scene = story({
    id: 1,
    name: '',
    title: '',
    bubbles: { bubble: { at: [0, 0], who: '', voice: 'boy' } },
    lines: { asks: ['bubble', '轮到我了吗', 3], answers: ['', '还没有', 3] },
    game: {},
  });
  const { level, leave } = await tryLevel(scene, Asking);
  const play = level as Asking;
  play.speak('asks');
  await quickHands.wait(3);
  // Three seconds on the question is still in the set, so the next line really has something to
  // silence.
  expect([...play.voices]).toEqual(['asks']);
  play.speak('answers');
  await quickHands.wait(0.5);
  // The whole set is compared: it would not do for the answer to be added while the question
  // stays.
  expect([...play.voices]).toEqual(['answers']);
  leave();
});

test('in a shared bubble everybody has the voice of his body, and a dog that of the bubble', async () => {
  // The spy still calls the real method. It is set before the level opens, so that no request for
  // a sound is missed.
  const heard = vi.spyOn(assets, 'sound');
  const people = { boySk: person('boy'), grandmaSk: person('oldWoman'), dogSk: animal('dog') };
  const names = Object.keys(people);
  const scene = story({
    id: 1,
    name: '',
    title: '',
    bubbles: { talk: { at: [0, 0], who: 'anybody', voice: 'monster' }, hers: { at: [0, 0], who: 'grandmaSk' } },
    lines: Object.fromEntries([...names.map(name => [name, ['talk', '我是谁', 1]]), ['own', ['hers', '奶奶呀', 1]]]),
    game: Object.fromEntries(names.map((name, i) => [name, figure(people[name as 'dogSk'], { at: [i * 90, -300] })])),
  });
  // Extends the base and not `Level`, whose `playSound` keeps sounds to itself: nothing would
  // reach `assets.sound`.
  class Speaking extends ZovivLevelBase {
    declare speak: (line: string) => Promise<void>;
    declare speaker: Node;
  }
  const { level, leave } = await tryLevel(scene, Speaking);
  const play = level as Speaking;
  for (const line of [...names, 'own']) {
    // `own` is no figure, so the dog is still the speaker when it is said. Its bubble names
    // `grandmaSk`, and her voice has to win.
    if (line in people) play.speaker = play.named(line);
    play.speak(line);
    await quickHands.wait(3);
  }
  leave();
  const recorded = [...compileLevel(scene, {}).files.keys()];
  const takes = heard.mock.calls.map(([address]) => /audio\/voice\/[^.]+/.exec(address)![0]);
  // Split at slashes and underscores, `audio/voice/boy_…` has the voice as its third piece. The
  // dog falls back on `monster`, the voice of the shared bubble, and `hers` names no voice and
  // takes that of her body.
  expect(takes.map(take => take.split(/[/_]/)[2])).toEqual(['boy', 'oldWoman', 'monster', 'oldWoman']);
  // Whatever the game asks for while playing must be among the files that compiling the level
  // yields.
  expect(recorded).toEqual(expect.arrayContaining(takes));
});

/**
 * Only the place differs: 0 is in the middle, 900 outside the level, and 385 at its edge, where
 * half of the face is still seen.
 */
const woman = (x: number) => figure(person('woman'), { at: [x, -300], scale: 0.8 });

test('a voice from elsewhere points at nobody, who is still on his way in at no neighbour, and half a face is enough', async () => {
  const scene = story({
    id: 1,
    name: '',
    title: '',
    bubbles: {
      hers: { at: [0, 220], voice: 'woman', who: 'one' },
      radio: { at: [0, 220], voice: 'man', who: '' },
      late: { at: [0, 220], voice: 'man', who: 'other' },
      edge: { at: [0, 220], voice: 'woman', who: 'half' },
    },
    lines: {
      one: ['hers', '谁在说话', 1],
      two: ['radio', '我是收音机', 1],
      three: ['late', '等等我', 1],
      four: ['edge', '我只有半张脸', 1],
    },
    game: { one: woman(0), other: woman(900), half: woman(385) },
  });
  const { level, leave } = await tryLevel(scene, Level);
  const play = level as Level;
  await quickHands.wait(1);
  const pointing: boolean[] = [];
  for (const [line, name] of [
    ['one', 'hers'],
    ['two', 'radio'],
    ['three', 'late'],
    ['four', 'edge'],
  ] as const) {
    play.speak(line);
    // The tail is looked at while the line is on the screen, and the 4 seconds afterwards keep one
    // line from running into the next.
    await quickHands.wait(0.6);
    pointing.push(play.named(name).child('talkTail')!.active);
    await quickHands.wait(4);
  }
  leave();
  // In the order of the lines: `late` has a speaker who isn't seen yet, and must rather go without
  // a tail than point at a neighbour.
  expect(pointing).toEqual([true, false, false, true]);
});

test('a line points at its speaker as soon as he has come', async () => {
  const scene = story({
    id: 1,
    name: '',
    title: '',
    bubbles: { bubble: { at: [0, 0], who: 'late', voice: 'boy' } },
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
  // He appears 0.3 seconds into the line. The second look comes at 1.3, during the same line, so
  // the tail has to be put right without a new call of `speak`.
  play.named('late').active = true;
  await quickHands.wait(1);
  expect(isPointing()).toBe(true);
  leave();
});

test('whoever jumps while he speaks doesn’t jump into his bubble', async () => {
  const scene = story({
    id: 1,
    name: '',
    title: '',
    bubbles: { bubble: { at: [0, 130], who: 'he', voice: 'man' } },
    lines: { asks: ['bubble', '这顶帽子真高，借我戴戴行不行', 3] },
    game: { he: figure(person('man', { acts: { at_asks: 'jump' } }), { at: [0, -400], scale: 1.1 }) },
  });
  const { level, leave } = await tryLevel(scene, Level);
  const play = level as Level;
  const he = play.named('he').get(Skeleton)!;
  await quickHands.wait(0.5);
  play.speak('asks');
  let covered = 0;
  // Looks about twenty times in two seconds and keeps the worst share, as a single look could miss
  // the top of the jump. `paperOf` leaves out the tail, which may come near his head.
  for (let time = 0; time < 2; time += 0.1) {
    await quickHands.wait(0.1);
    covered = Math.max(covered, shareUnder(wholeHeadOf(he)!, paperOf(play.named('bubble'))));
  }
  leave();
  expect(covered).toBeLessThan(0.1);
});

test('hearts are a ceiling only where they hang above', () => {
  const hearts = (y: number) => {
    // A width of 0 is how `ceilingsOf` knows a row of hearts from a task. The box that it measures
    // then comes from the heart inside.
    const row = Object.assign(new Node('hearts'), { width: 0, height: 0 });
    row.add(Object.assign(new Node('heart'), { width: 50, height: 50 }));
    row.position = { x: 300, y };
    stage.root.add(row);
    // Without anything overhead there is still the level's upper edge. Taking that away leaves the
    // row's own share: 2 - 1 = 1 for hearts at 400, and 1 - 1 = 0 at -500.
    return ceilingsOf([row]).length - ceilingsOf([]).length;
  };
  expect([hearts(400), hearts(-500)]).toEqual([1, 0]);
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
  // Both women are in the scene and active, but the street of the opening is drawn over the first
  // one, and only the second stands in front of it.
  const faces = sightsIn((level as Level).scenery).map(({ node }) => node.name);
  leave();
  expect(faces).toEqual(['seen']);
});
