/*
 * Runs scripted games of ten levels through `playThrough` and checks what can be seen and read in
 * the middle of them. Each script drags things and asserts as it goes, then throws `seen enough`,
 * which ends the game long before a win. The test expects exactly that text back as `problem`, so
 * a script that stops sooner for another reason fails the test too.
 */
import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';

const NAILS = 26931;
const MILK_TEA = 31771;
const PALACE_SUPPER = 30636;
const BEDCHAMBER = 28870;
const SNOW_SUIT = 29111;
const BISCUITS = 29032;
const STAR = 29184;
const PHONE = 27826;
const CARPET = 30667;
const EAR = 26975;
/**
 * Place of the scene first, then what is dragged onto it. String keys keep their written order in
 * `Object.entries`, so the owl's photo comes first and the books on the step last.
 */
const ALL_ELSE = {
  owl: ['photo'],
  bells: ['cotton', 'scissors'],
  top: ['feather', 'fan', 'cheese', 'stick', 'glove', 'spoon'],
  locks: ['hairpin', 'birthday', 'magnet'],
  dogArea: ['bone', 'quilt', 'song'],
  floor: ['broom', 'sack', 'socks', 'oil'],
  step: ['stool', 'books'],
};

test('a tool goes back as long as it is wanted, and two things are put together either way', async () => {
  const play = async (player: Player) => {
    const use = async (...tools: string[]) => {
      for (const tool of tools) await player.drag(tool, 'hand');
    };
    // One is dropped on the other, not on the hand. Both then disappear and `swab` stands in their
    // stead.
    await player.drag('alcohol', 'cotton');
    await player.wait(0.1); // its card comes
    expect(['alcohol', 'cotton', 'swab'].map(name => player.sees(name))).toEqual([false, false, true]);
    await use('rag', 'clippers');
    await player.wait(2);
    // Both tools have been used on the hand once. The rag is gone, while the clippers are back
    // because they are still wanted.
    expect(['rag', 'clippers'].map(name => player.sees(name))).toEqual([false, true]);
    throw new Error('seen enough');
  };
  expect((await playThrough(NAILS, 'win', play)).problem).toBe('seen enough');
});

test('a tool that would spoil something now is lifted with a warning, and later without', async () => {
  const WARNING = '一沾水全是泥';
  const play = async (player: Player) => {
    // The same move is made twice, once before the carpet is seen to and once after, so only the
    // state of the scene can make the difference in `talk1`.
    const lift = async () => {
      await player.drag('soap', 'grandpa');
      return player.reads('talk1');
    };
    expect(await lift()).toContain(WARNING);
    for (const tool of ['beater', 'magnet']) await player.drag(tool, 'carpet');
    expect(await lift()).not.toContain(WARNING);
    throw new Error('seen enough');
  };
  expect((await playThrough(CARPET, 'win', play)).problem).toBe('seen enough');
});

test('a thing of the scene dropped in vain costs a try, one off the shelves does not', async () => {
  const play = async (player: Player) => {
    await player.drag('ice', 'cowArea');
    expect(player.reads('remainLbl')).toBe('15');
    // The ice has left the count at 15, so the step down to 14 belongs to the hay alone.
    await player.drag('hay', 'cowArea');
    expect(player.reads('remainLbl')).toBe('14');
    throw new Error('seen enough');
  };
  expect((await playThrough(MILK_TEA, 'win', play)).problem).toBe('seen enough');
});

// The first column only fills `%s` in the title, hence the unused `_`. `as const` keeps `up` and
// `down` as literals instead of plain strings.
test.each([
  ['a thing that is put back on its shelf', PALACE_SUPPER, 'garlic', 'up', 60, 'who2'],
  ['a thing that is pulled down only a little', BEDCHAMBER, 'empress', 'down', 75, 'seat_7'],
] as const)('%s costs nothing, one for somebody else does', async (_, level, thing, way, units, other) => {
  const play = async (player: Player) => {
    await player.swipe(thing, way, units);
    expect(player.reads('remainLbl')).toBe('5');
    // The same thing is moved again, now onto another's place: the count goes 5, 5, 4.
    await player.drag(thing, other);
    expect(player.reads('remainLbl')).toBe('4');
    throw new Error('seen enough');
  };
  expect((await playThrough(level, 'win', play)).problem).toBe('seen enough');
});

test('where each thing has its own place, nobody wears it elsewhere', async () => {
  const play = async (player: Player) => {
    await player.drag('hat', 'feet');
    expect(player.sees('hat')).toBe(true);
    await player.drag('hat', 'crown');
    expect(player.sees('hat')).toBe(false);
    throw new Error('seen enough');
  };
  expect((await playThrough(SNOW_SUIT, 'win', play)).problem).toBe('seen enough');
});

test('what was ruined is told when nothing else can be done, and a revive leads before it', async () => {
  const play = async (player: Player) => {
    await player.drag('pot', 'owl');
    await player.drag('cloth', 'owl'); // the pot is in its way
    // These 21 things are dragged one after the other, each awaited. Only when they are used up
    // does the game have nothing left to do and offer the revive.
    for (const step of Object.entries(ALL_ELSE)) for (const thing of step[1]) await player.drag(thing, step[0]);
    expect(await player.outcome()).toBe('offered a revive');
    await player.revive();
    // Seeing both again shows that the revive goes back to before the pot was dropped, not just to
    // before the last move.
    expect(['pot', 'cloth'].map(name => player.sees(name))).toEqual([true, true]);
    throw new Error('seen enough');
  };
  expect((await playThrough(BISCUITS, 'win', play)).problem).toBe('seen enough');
});

test('what could be done now is in the wrong place, and not too early', async () => {
  const heard: string[] = [];
  const play = async (player: Player) => {
    await player.drag('sword', 'neck');
    await player.wait(0.5);
    // Both texts are kept outside the script, because they are compared only after the throw has
    // ended it. The empty `msg` is the half that says "not too early".
    heard.push(player.reads('talk1'), player.reads('msg'));
    throw new Error('seen enough');
  };
  expect((await playThrough(STAR, 'win', play)).problem).toBe('seen enough');
  expect(heard).toEqual(['挂错地方了，\n小心发型', '']);
});

test('a step that comes after a later one has a word for it', async () => {
  // Polls instead of reading once, since the words may come a while after the drag. The second
  // text names what was missing if they never do.
  const says = (player: Player, words: string) =>
    player.until(() => player.reads('talk1').includes(words), `not "${words}"`);
  const play = async (player: Player) => {
    await player.drag('board', 'phone');
    await says(player, '徒手掰开');
    for (const tool of ['alcohol', 'cotton', 'screwdriver', 'blower', 'canteen']) await player.drag(tool, 'phone');
    await says(player, '早掰开了');
    throw new Error('seen enough');
  };
  expect((await playThrough(PHONE, 'win', play)).problem).toBe('seen enough');
});

test('whoever wants the job done says so on a page of his own, and has the last word there', async () => {
  const play = async (player: Player) => {
    // The pair reads as main page, then page of his own. It goes from true and false to false and
    // true, and back again once the game is lost.
    const pages = () => ['page0', 'maskNode'].map(name => player.sees(name));
    await player.until(() => player.reads('talk1') !== '', 'nobody speaks');
    expect(pages()).toEqual([true, false]);
    await player.drag('cotton', 'ear');
    expect(pages()).toEqual([false, true]);
    await player.drag('pliers', 'ear');
    await player.until(() => player.isOver, 'not lost');
    expect(pages()).toEqual([true, false]);
    throw new Error('seen enough');
  };
  expect((await playThrough(EAR, 'win', play)).problem).toBe('seen enough');
});
