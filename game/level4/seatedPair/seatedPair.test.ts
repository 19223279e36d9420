import { expect, test } from 'vitest';
import { Skeleton } from '../../../engine/skeleton.ts';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';
import { visitLevel } from '../../../player/trial.ts';
import type { ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';

test('a verdict comes before the next test, and the empty bowl ends the golden one and loses at the end', async () => {
  const play = async (player: Player) => {
    await player.drag('prop_1', 'leftNode');
    await player.drag('prop_2', 'leftNode'); // the first pair has not been judged
    await player.wait(1);
    expect(player.sees('prop_2')).toBe(true);
    await player.tap('choose1');
    await player.swipe('drawerBox', 'down');
    await player.drag('moveBox_8', 'leftNode'); // paint is for the bowl
    await player.wait(1);
    expect(player.sees('moveBox_8')).toBe(true);
    await player.drag('prop_10', 'leftNode');
    await player.tap('choose1');
    for (const id of [2, 3, 6, 7, 9]) {
      await player.drag(`prop_${id}`, 'rightNode');
      await player.tap('choose1');
    }
    await player.drag('prop_5', 'handNode');
    await player.tap('choose1');
    await player.doubleTap('old_4');
    await player.tap('choose1');
    await player.revive();
    expect([player.sees('mark1'), player.sees('mark2'), player.sees('prop_10')]).toEqual([true, false, true]);
    throw new Error('seen enough');
  };
  expect((await playThrough(29882, 'lose', play)).problem).toBe('seen enough');
});

test('after several wrong verdicts the tip tells the first test by its number', async () => {
  const { player, level, leave } = await visitLevel(29891);
  const helper = () => (level as unknown as ZovivLevelBase).tipHelper!;
  const tips: string[] = [];
  for (const id of [10, 7, 3, 6]) {
    await player.drag(`prop_${id}`, 'leftNode');
    await player.tap('choose2');
    await player.wait(8);
    tips.push(helper().show(1));
  }
  const told = (id: number) => helper().getData(id)!.errorTips;
  expect(tips).toEqual([told(10), told(7), told(3), told(3)]);
  leave();
});

test('a forbidden thing is no progress, and whoever has lost by it is still shown the test that nobody sees', async () => {
  const play = async (player: Player) => {
    const test = async (deed: Promise<void>) => {
      await deed;
      await player.tap('choose1');
      await player.wait(2);
    };
    await test(player.drag('prop_3', 'leftNode')); // the phone is for the waitress
    expect(player.reads('count')).toBe('0/10');
    await player.swipe('chouti', 'down');
    for (const id of [1, 2, 4, 5, 8]) await test(player.drag(`prop_${id}`, 'leftNode'));
    await test(player.doubleTap('old_7'));
    await test(player.doubleTap('old_9'));
    expect(player.sees('glint')).toBe(false);
    await test(player.drag('prop_10', 'leftNode'));
    await player.until(() => player.sees('glint'), 'nobody points at their sleeves');
    await player.swipe('part_6_1', 'up');
    await player.tap('choose1');
    expect(await player.outcome()).toBe('offered a revive');
    throw new Error('seen enough');
  };
  expect((await playThrough(27617, 'lose', play)).problem).toBe('seen enough');
});

test('nobody points at their legs as long as something else is left to be seen', async () => {
  const { player, level, leave } = await visitLevel(28239);
  await player.drag('prop_1', 'leftNode');
  await player.tap('choose1');
  await player.wait(1);
  await player.until(() => level.takesTouches === true, 'no other pair comes');
  await player.wait(0.3);
  expect([player.sees('mark1'), player.sees('glint')]).toEqual([true, false]);
  leave();
});

test('who tests them himself holds the thing only as long as he speaks of it, and the hen stays where it is let go', async () => {
  const play = async (player: Player) => {
    await player.drag('prop_3', 'leftNode');
    await player.until(() => player.reads('host') !== '', 'nobody speaks of the fan');
    expect(player.sees('hand_3')).toBe(true);
    await player.until(() => player.reads('left') + player.reads('right') !== '', 'nobody answers');
    expect(player.sees('hand_3')).toBe(false);
    await player.tap('choose1');
    await player.swipe('jilong', 'up');
    await player.wait(1);
    await player.drag('prop_6', [0, 200]);
    await player.wait(1);
    expect(player.looksAt('imgNode').find(({ name }) => name === 'prop_6')!.y).toBeCloseTo(200, -1);
    await player.drag('prop_6', 'handNode');
    expect(player.sees('while_6')).toBe(true);
    throw new Error('seen enough');
  };
  expect((await playThrough(28214, 'lose', play)).problem).toBe('seen enough');
});

test('the host shows the photo of the pair until the verdict', async () => {
  const { player, level, leave } = await visitLevel(27768);
  const host = level.node
    .all()
    .find(({ name }) => name === 'hostSk')!
    .get(Skeleton)!;
  await player.drag('prop_4', 'handNode');
  await player.until(() => /^(left|right)_4_1$/.test(host.current!.name), 'nobody shows the photo');
  await player.tap('choose1');
  await player.until(() => player.sees('mark1'), 'nobody is caught');
  expect(host.current!.name).toBe('animation');
  leave();
});

test('a swipe up from the middle of a pocket, or of the body around it, does the test of that part', async () => {
  for (const [part, test] of [
    ['part_5_1', 5],
    ['part_6_1', 6],
  ] as const) {
    const { player, level, leave } = await visitLevel(29664);
    const room = level as unknown as ZovivLevelBase & { readonly round: number };
    const { x, y } = room.node.toLocal(room.named(part).worldMiddle);
    await player.slide([x, y], [x, y + 150]);
    expect(room.round).toBe(test);
    leave();
  }
});

test('a button that is carried to somebody picks him, and one that is only pushed picks nobody', async () => {
  const { player, level, leave } = await visitLevel(29593);
  const room = level as unknown as ZovivLevelBase & { places: Record<string, string>; verdicts: boolean[] };
  await player.drag('prop_1', 'leftNode');
  await player.until(() => player.sees('choose1'), 'nobody can be picked');
  const { x, y } = room.node.toLocal(room.named('choose1').worldMiddle);
  await player.slide([x, y], [x + 40, y + 10]);
  await player.wait(1);
  expect(player.sees('choose1')).toBe(true);
  await player.drag('choose1', `${room.places.real}Node`);
  await player.until(() => room.verdicts.length > 0, 'nobody is picked');
  expect(room.verdicts).toEqual([false]);
  await player.drag('prop_2', 'leftNode');
  await player.until(() => player.sees('choose1'), 'nobody can be picked');
  expect(room.node.toLocal(room.named('choose1').worldMiddle).y).toBeCloseTo(y); // not where it was let go
  leave();
});
