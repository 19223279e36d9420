import { expect, test } from 'vitest';
import { Skeleton } from '../../../engine/skeleton.ts';
import { playThrough } from '../../../player/play.ts';
import type { Play, Player } from '../../../player/player.ts';
import { visitLevel } from '../../../player/trial.ts';
import { win } from './Level-28924.play.ts';
import { loseEarly as loseTwins } from './Level-30640.play.ts';
import { look } from './underGlass.play.ts';

const SEEN = 'seen enough';

test('the glass comes when the opening has been told, and what it finds is answered', async () => {
  const { player, leave } = await visitLevel(28531);
  await player.until(() => player.sees('talk1'), 'nobody speaks');
  expect([player.sees('glassBox'), player.sees('person1')]).toEqual([false, false]);
  await look(player, 'area111');
  await player.wait(0.5);
  expect(player.reads('one')).toContain('黑板太亮了');
  leave();
});

test('what lies deeper waits for what covers it', async () => {
  const play = async (player: Player) => {
    await look(player, 'area112');
    expect(player.sees('area114')).toBe(false); // his coat is still buttoned
    await player.swipe('spot113', 'right');
    expect(player.sees('area114')).toBe(true);
    throw new Error(SEEN);
  };
  expect((await playThrough(28690, 'win', play)).problem).toBe(SEEN);
});

test('a glass that is let go over something finds it when it is tapped', async () => {
  const { player, level, leave } = await visitLevel(28488);
  await player.drag('viewNode', 'area111');
  await player.wait(1);
  expect((level as unknown as { known: string[] }).known).toEqual([]);
  expect(player.sees('tipHand')).toBe(true);
  await player.tap('viewNode');
  expect((level as unknown as { known: string[] }).known).toEqual(['111']);
  leave();
});

test('a glass that covers what wants a finger goes home when it is tapped', async () => {
  const { player, level, leave } = await visitLevel(28924);
  await player.drag('viewNode', 'spot113');
  await player.tap('viewNode');
  await player.swipe('spot113', 'up');
  expect((level as unknown as { known: string[] }).known).toEqual(['113']);
  leave();
});

test('a glass that rests where a finger has to come first goes home', async () => {
  const { player, level, leave } = await visitLevel(28690);
  await player.until(() => player.sees('glassBox'), 'no glass comes');
  const glass = level.node.all().find(({ name }) => name === 'glassBox')!;
  const home = glass.position;
  for (const area of ['area111', 'area112']) await look(player, area);
  await player.drag('viewNode', 'spot113'); // what lies under his coat waits for that
  await player.wait(0.5);
  expect(glass.position).toEqual(home);
  leave();
});

test('whoever shows what he has does not turn round: the rest is found where it is seen', async () => {
  const { player, level, leave } = await visitLevel(29058);
  for (const area of ['area111', 'area112']) await look(player, area);
  await player.swipe('spot113', 'left');
  await look(player, 'area114');
  await player.tap('choose2');
  await look(player, 'area211');
  const people = ['roleLayer', 'roleMaskLayer'].map(layer => level.node.all().find(({ name }) => name === layer)!);
  const figures = people.map(layer => layer.find('step2/person1')!.get(Skeleton)!);
  expect(figures.map(({ current, isTurned }) => [current?.name, isTurned])).toEqual([
    ['found1', false],
    ['found1', false],
  ]);
  leave();
});

test('a revive does not leave the button pressed that was wrong', async () => {
  const { player, level, leave } = await visitLevel(30640);
  await (loseTwins as Play)(player);
  await player.revive();
  const button = level.node.all().find(({ name }) => name === 'choose1')!;
  expect([button.active, button.color]).toEqual([true, '#ffffff']);
  leave();
});

test('the verdict waits where the scene says so', async () => {
  const play = async (player: Player) => {
    await look(player, 'area111');
    await player.wait(1);
    expect(player.sees('choose1')).toBe(false);
    await look(player, 'area121');
    await player.wait(2);
    expect(player.sees('choose1')).toBe(true);
    throw new Error(SEEN);
  };
  expect((await playThrough(28488, 'win', play)).problem).toBe(SEEN);
});

test('a diary on which the glass only rests has not been read', async () => {
  const play = async (player: Player) => {
    await player.drag('viewNode', 'area114');
    await player.wait(2);
    await (win as Play)(player);
  };
  expect((await playThrough(28924, 'win', play)).problem).toBeUndefined();
});

test('whoever looks for more when all has been found is shown the only button', async () => {
  const play = async (player: Player) => {
    for (const area of ['area111', 'area112']) await look(player, area);
    await player.swipe('spot113', 'right');
    await look(player, 'area114');
    for (let i = 0; i < 4; i++) {
      await player.tap('body');
      await player.wait(1);
    }
    await player.tap('choose1');
    throw new Error(SEEN);
  };
  expect((await playThrough(28690, 'win', play)).problem).toBe(SEEN);
});

test('his back can only be seen when two of his secrets are known, in whatever order', async () => {
  const play = async (player: Player) => {
    for (const [right, ...areas] of [
      ['choose2', 'area111', 'area112', 'area113'],
      ['choose1', 'area211', 'area212', 'area213'],
      ['choose2', 'area311', 'area312', 'area313'],
    ] as const) {
      for (const area of areas) await look(player, area);
      await player.tap(right);
    }
    await player.drag('tool_shui', 'spot413'); // his face is washed before anything else
    expect(player.sees('area414')).toBe(true);
    for (const area of ['area411', 'area412', 'area414']) await look(player, area);
    await player.tap('choose2');
    await look(player, 'area512');
    expect(player.sees('spot513')).toBe(false);
    await look(player, 'area511');
    expect(player.sees('spot513')).toBe(true);
    throw new Error(SEEN);
  };
  expect((await playThrough(28535, 'lose', play)).problem).toBe(SEEN);
});

test('whoever is let into the lift stands in it, rightly or not', async () => {
  const play = async (player: Player) => {
    await look(player, 'area111');
    await player.tap('choose2');
    await look(player, 'area211');
    await player.tap('choose1');
    await look(player, 'area311');
    expect(player.looksAt('inside')).toHaveLength(1);
    throw new Error(SEEN);
  };
  expect((await playThrough(28652, 'lose', play)).problem).toBe(SEEN);
});

test('the dog remembers the sack that it has smelled too early', async () => {
  const play = async (player: Player) => {
    await player.drag('tool_dai', 'spot113');
    for (let i = 0; i < 3; i++) await player.tap('choose1');
    await player.drag('tool_chui', 'spot416');
    await player.tap('choose1');
    await player.drag('tool_zheng', 'spot517');
    await player.tap('choose1');
  };
  expect((await playThrough(29343, 'win', play)).problem).toBeUndefined();
});

test('a driver blows as often as he is asked to', async () => {
  const play = async (player: Player) => {
    for (let i = 0; i < 2; i++) {
      await player.drag('tool_chui', 'spot116');
      await player.until(() => player.looksAt('talk').some(({ name }) => name === 'one'), 'he does not answer');
      await player.wait(4);
    }
    throw new Error(SEEN);
  };
  expect((await playThrough(29343, 'win', play)).problem).toBe(SEEN);
});

test('over a dummy no heart beats but that of the clerk himself, and he says so', async () => {
  const { player, level, leave } = await visitLevel(29320);
  const hears = async (place: string) => {
    let beats: unknown;
    const listen = () => {
      beats = (level as unknown as { isBeating: boolean }).isBeating;
      return true;
    };
    await player.drag('tool_ting', place, listen);
    return beats;
  };
  expect([await hears('spot112'), await hears('mainSk')]).toEqual([false, true]);
  await player.until(() => player.reads('talk1').includes('我自己'), 'he does not say so');
  leave();
});
