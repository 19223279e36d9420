import { expect, test, vi } from 'vitest';
import { audio } from '../../engine/audio.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { stage } from '../../engine/stage.ts';
import { pass } from '../../player/play.ts';
import { TOOLS } from '../../player/room.ts';
import { tryLevel } from '../../player/trial.ts';
import { area, picture } from '../../workshop/kit/scene.ts';
import { story } from '../../workshop/kit/story.ts';
import { LevelSounds } from '../common/level/sounds.ts';
import { followed } from './cues.ts';
import { paperOf } from './talk.ts';
import { ZovivLevelBase } from './ZovivLevelBase.ts';

class Level extends ZovivLevelBase {
  protected override readonly loses = { at: 'end', back: 'first' } as const;
  override onLevelReady(): void {
    this.setTips([1, 2].map(id => ({ id, tips: `step ${id}` })));
    this.state = 'waitTouch';
  }
  declare readonly ongoing: Set<string>;
  declare saveDeed: () => void;
  declare sign: (thing: Node) => void;
  declare mistake: (tip: string) => Promise<boolean>;
  declare finish: () => Promise<void>;
  declare speak: (...lines: string[]) => Promise<void>;
  declare changeScene: (change: () => void) => Promise<void>;
}

const told = {
  id: 1,
  name: '',
  title: '',
  bubbles: { talk: { at: [-140, 0], who: '', tail: 'right', voice: 'man' } },
  lines: {
    long: ['talk', '我有一句很长很长的话要说给你们大家所有的人听', 1],
    short: ['talk', '好', 1],
    words: ['talk', '还以为今天窗户全开了', 1],
  },
  game: { here: area([100, 100]), bell: picture('icon:bell', { size: 100 }) },
} as const;
const scene = story(told);

test('the tip tells of the first mistake, and after a revive of the next one', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  const play = level as Level;
  await pass(0.5);
  play.saveDeed();
  play.mistake('not 1');
  play.mistake('not 2');
  expect(play.func_getTips()).toBe('not 1');
  play.finish();
  expect(await player.outcome()).toBe('offered a revive');
  await player.revive();
  expect(play.func_getTips()).toBe('step 1');
  play.mistake('not 2');
  expect(play.func_getTips()).toBe('not 2');
  leave();
});

test('a revive is a new play: what waited for the old one never comes, and what was to happen after a while still does', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  const play = level as Level;
  const happened: string[] = [];
  await pass(0.5);
  play.after(1, () => happened.push('a door falls shut'));
  play.saveDeed();
  play.wait(4).then(() => happened.push('the old story goes on'));
  play.speak('long').then(() => happened.push('somebody has had his say'));
  play.mistake('wrong');
  play.finish();
  play.state = 'waitTouch'; // too late: it is lost
  expect([await player.outcome(), play.state]).toEqual(['offered a revive', 'over']);
  happened.length = 0;
  await player.revive();
  await pass(6);
  expect([happened, play.takesTouches]).toEqual([['a door falls shut'], true]);
  leave();
});

test('a revive leaves nothing of the old play: things, bubbles, cues and what goes on are as they were before the mistake', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  const play = level as Level;
  const [bell, bubble] = [play.named('bell'), play.named('talk')];
  const seen = () => ({
    bell: bell.active,
    bubble: bubble.active,
    cues: [...followed(play.dict)],
    goesOn: [...play.ongoing],
  });
  await pass(0.5);
  const before = seen();
  play.saveDeed();
  bell.active = false;
  play.ongoing.add('rings');
  play.speak('words');
  await pass(0.5);
  expect(seen()).toEqual({ bell: false, bubble: true, cues: ['words'], goesOn: ['rings'] });
  play.mistake('wrong');
  play.finish();
  expect(await player.outcome()).toBe('offered a revive');
  await player.revive();
  await pass(3);
  expect(seen()).toEqual(before);
  leave();
});

test('a level ends once, whoever comes to the end later, and a revive opens the way to it again', async () => {
  let closings = 0;
  class Closing extends Level {
    protected override async ending(): Promise<void> {
      closings++;
    }
  }
  const { player, level, leave } = await tryLevel(scene, Closing);
  const play = level as Closing;
  await pass(0.5);
  play.saveDeed();
  play.mistake('wrong');
  for (let i = 0; i < 2; i++) play.finish();
  expect([await player.outcome(), closings]).toEqual(['offered a revive', 0]);
  await player.revive();
  for (let i = 0; i < 2; i++) play.finish();
  expect([await player.outcome(), closings]).toEqual(['won', 1]);
  leave();
});

test('a thing that gives way just then is straight again after a revive', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  const play = level as Level;
  const bell = play.named('bell');
  await pass(0.5);
  play.sign(bell);
  while (Math.abs(bell.angle) < 5) await pass(0.03);
  play.saveDeed();
  play.mistake('wrong');
  play.finish();
  await player.revive();
  await pass(2);
  expect(bell.angle).toBe(0);
  leave();
});

test('where the row says so, the tip tells of the last mistake, and the revive still goes back to the first', async () => {
  const { player, level, leave } = await tryLevel(
    story({ ...told, loses: { at: 'end', back: 'first', tells: 'last' } }),
    Level,
  );
  const play = level as Level;
  await pass(0.5);
  for (const tip of ['not 1', 'not 2']) {
    play.saveDeed();
    play.mistake(tip);
    expect(play.func_getTips()).toBe(tip);
  }
  play.finish();
  expect(await player.outcome()).toBe('offered a revive');
  expect(play.func_getTips()).toBe('not 2');
  await player.revive();
  expect(play.func_getTips()).toBe('step 1');
  leave();
});

test.each([
  ['counts for nothing', {}, 0, 'not 1'],
  ['counts like any other where nothing tells before the end', { silent: true }, 1, 'step 2'],
] as const)('a step that went wrong %s', async (_how, more, done, tip) => {
  const { player, level, leave } = await tryLevel(story({ ...told, loses: { at: 'end', ...more } }), Level);
  const play = level as Level;
  await pass(0.5);
  play.saveDeed();
  play.tipHelper!.delete(1);
  play.mistake('not 1');
  expect([play.tipHelper!.progress.done, play.func_getTips()]).toEqual([done, tip]);
  play.finish();
  expect([await player.outcome(), play.func_getTips()]).toEqual(['lost', 'not 1']);
  leave();
});

test('when the time is up it is lost for good, and nobody is blamed', async () => {
  const said: string[] = [];
  class Timed extends Level {
    override tell(...lines: string[]): Promise<void> {
      said.push(...lines);
      return super.tell(...lines);
    }
    override loseAnim(): Promise<void> {
      return this.tell('lose');
    }
  }
  const loses = { at: 1, back: 'mistake', seconds: 3 } as const;
  const { player, leave } = await tryLevel(story({ ...told, loses }), Timed);
  await player.wait(5);
  expect(player.reads('lblTime')).toBe('时间到了');
  expect([await player.outcome(), ...said]).toEqual(['lost', 'late']);
  leave();
});

test('a scene changes under the cover, which comes slowly though none was lifted before', async () => {
  const { level, leave } = await tryLevel(scene, Level);
  const play = level as Level;
  const cover = play.named('blackMask');
  let covered = 0;
  play.changeScene(() => (covered = cover.opacity));
  await pass(0.1);
  expect(cover.opacity).toBeLessThan(200);
  await pass(1);
  expect([covered, cover.active]).toEqual([255, false]);
  leave();
});

test('a bubble that had to move for a long line is back in its place for the next one', async () => {
  const { level, leave } = await tryLevel(scene, Level);
  const play = level as Level;
  const bubble = play.named('talk');
  const home = bubble.x;
  play.speak('long');
  await pass(0.5);
  expect(bubble.x).toBeGreaterThan(home);
  play.speak('short');
  await pass(0.5);
  expect(bubble.x).toBeCloseTo(home);
  leave();
});

test('who stands high up speaks below the task, and a lower bubble stays where it is', async () => {
  const { level, leave } = await tryLevel(scene, Level);
  const play = level as Level;
  await pass(0.5);
  const bubble = play.named('talk');
  const task = play.node.add(Object.assign(new Node('title'), { width: 490, height: 76 }), { x: 0, y: 480 });
  play.titleNode = task;
  const bottom = task.worldPosition.y - task.height / 2;
  const homes = [bottom - 60, bottom - 400];
  const said: number[] = [];
  for (const y of homes) {
    bubble.worldPosition = { x: task.worldPosition.x, y };
    play.speak('long');
    await pass(0.5);
    said.push(bubble.worldPosition.y);
  }
  expect(said[0]! + bubble.height).toBeLessThan(bottom + 20);
  expect(said[1]).toBeCloseTo(homes[1]!);
  leave();
});

test('what is said beside the task is not hidden by the buttons there', async () => {
  const places = [
    [330, 200],
    [330, 90],
    [-330, 350],
    [-330, 200],
  ] as const;
  const corner = story({
    id: 1,
    name: '',
    title: '',
    bubbles: Object.fromEntries(
      places.map(([x, y], i) => [`talk${i}`, { at: [x, y], who: '', voice: 'man', ...(x > 0 && { tail: 'right' }) }]),
    ),
    lines: Object.fromEntries(places.map((_, i) => [`line${i}`, [`talk${i}`, '我站得高，你们听得见吗', 1]])),
    game: { here: area([100, 100]) },
  });
  const { level, leave } = await tryLevel(corner, Level);
  const play = level as Level;
  for (const i of places.keys()) {
    play.speak(`line${i}`);
    await pass(0.3);
    const { x, y, width, height } = paperOf(play.named(`talk${i}`));
    const [middle, up] = [x + width / 2 - stage.width / 2, y + height / 2 - stage.height / 2];
    const hidden = TOOLS.filter(
      tool =>
        Math.abs(tool.x - middle) < (tool.width + width) / 2 - 40 &&
        Math.abs(tool.y - up) < (tool.height + height) / 2 - 30,
    );
    expect(hidden, `line${i}`).toEqual([]);
    await pass(2);
  }
  leave();
});

test('a line without a pause ends between two words', async () => {
  const { level, leave } = await tryLevel(scene, Level);
  const play = level as Level;
  play.speak('words');
  await pass(0.5);
  expect(play.named('talk').child('text')!.get(Label)!.text).toBe('还以为今天\n窗户全开了');
  leave();
});

test('a scene is heard: its music, an effect the first time its line is said, and another at a loss', async () => {
  const heard = vi.spyOn(LevelSounds.prototype, 'playLevelSound');
  const [door, thunder] = [{ sound: 'door' }, { sound: 'thunder' }] as const;
  const sounds = { bgm: { music: 'home' }, once_short: door, once_lost: thunder } as const;
  const { player, level, leave } = await tryLevel(story({ ...told, sounds }), Level);
  const play = level as Level;
  await pass(0.5);
  play.speak('short', 'words', 'short');
  await pass(9);
  play.saveDeed();
  play.mistake('not 1');
  play.finish();
  expect(await player.outcome()).toBe('offered a revive');
  expect(heard.mock.calls.map(([name]) => name).filter(name => name in sounds)).toEqual([
    'bgm',
    'once_short',
    'once_lost',
  ]);
  expect(play.takes).toMatchObject({ bgm: 'audio/common/music_home', once_short: 'audio/common/door' });
  leave();
});

test.each(['won', 'lost'] as const)('the music of a level that is %s ends with the result', async result => {
  const sounds = { bgm: { music: 'home' } } as const;
  const { player, level, leave } = await tryLevel(story({ ...told, sounds, loses: { at: 'end' } }), Level);
  const play = level as Level;
  await pass(0.5);
  expect(audio.count).toBe(1);
  if (result === 'lost') play.mistake('wrong');
  play.finish();
  expect(await player.outcome()).toBe(result);
  await pass(3); // effects come to their end by themselves
  expect(audio.count).toBe(0);
  leave();
});
