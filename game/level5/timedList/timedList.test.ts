import { expect, test } from 'vitest';
import { Node } from '../../../engine/node.ts';
import { newWorld, pass, playThrough, quickHands } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';
import { openLevel } from '../../../player/room.ts';
import type { ZovivLevelBase } from '../../common/ZovivLevelBase.ts';
import { Countdown } from '../../stagecraft/Countdown.ts';
import { Hearts } from '../../stagecraft/Hearts.ts';
import type { ItemList } from '../../stagecraft/ItemList.ts';

const HOUSE = 23060;

test('a card is taken only in its own window; beside the picture and in others it goes home', async () => {
  const play = async (player: Player) => {
    await player.wait(1.5);
    await player.slide([0, 0], [0, -380]); // the highest floor comes into view
    await player.drag('item21', 'place23');
    await player.drag('item23', [0, 560]);
    expect(player.reads('countLabel')).toBe('10/26');
    await player.wait(0.5);
    await player.drag('item21', 'place21');
    expect(player.reads('countLabel')).toBe('11/26');
    throw new Error('seen enough');
  };
  expect((await playThrough(HOUSE, 'win', play)).problem).toBe('seen enough');
});

test('mistakes cost time and hearts; who goes on after the last one has all of them again', async () => {
  const problems = newWorld();
  const room = await openLevel(HOUSE);
  await pass(2);
  const level = room.component as unknown as ZovivLevelBase & {
    list: ItemList;
    _initLove(): void;
    takesTouches: boolean;
  };
  const root = level.dict.get('game')!.add(new Node('loveValueRoot'));
  for (const row of ['xuetiao1', 'kouxue1']) {
    root.add(new Node(row));
    for (const name of ['a', 'b']) root.child(row)!.add(new Node(name));
  }
  const hearts = root.put(new Hearts());
  level.dict.set('loveValueRoot', root);
  Object.assign(level, { useCountDown: true, deductTime: 20, revives: true });
  level._initLove();
  const clock = level.dict.get('lblTime')!;
  clock.active = true;
  const seconds = () => clock.get(Countdown)!.seconds;

  const [card] = level.list.cards;
  const drop = async () => {
    quickHands.down(card!.icon.worldPosition);
    for (const y of [500, 900]) quickHands.move({ x: 375, y });
    quickHands.up();
    await pass(0.5);
  };
  const full = seconds();
  await drop();
  expect(full - seconds()).toBeGreaterThanOrEqual(20);
  expect(hearts.left).toBe(1);
  await drop();
  await pass(1.5);
  expect(room.outcome()).toBe('offered a revive');
  room.revive();
  expect(seconds()).toBe(full);
  expect(hearts.left).toBe(2);
  expect(level.takesTouches).toBe(true);
  room.leave();
  expect(problems).toEqual([]);
});

/** Plays a part of a level and stops there. */
const begin = async (level: number, part: (player: Player) => Promise<void>) => {
  const play = async (player: Player) => {
    await part(player);
    throw new Error('seen enough');
  };
  expect((await playThrough(level, 'win', play)).problem).toBe('seen enough');
};

test('a card in the place of its like is seen there itself, and the other one goes where it belonged', () =>
  begin(29950, async player => {
    await player.drag('item1', 'place2');
    expect([player.sees('slot1'), player.sees('slot2')]).toEqual([true, false]);
    await player.drag('item2', 'place2'); // which has moved
    expect(player.sees('slot2')).toBe(true);
  }));

test('what needs another card first is refused at no cost', () =>
  begin(25782, async player => {
    await player.drag('item2', 'place2');
    expect(player.sees('slot2')).toBe(false);
    await player.drag('item1', 'place1');
    await player.drag('item2', 'place2');
    expect(player.sees('slot2')).toBe(true);
  }));

test('two cards become one, which has a place that neither of them had', () =>
  begin(29883, async player => {
    await player.drag('item14', 'place13');
    expect(player.sees('slot13')).toBe(false);
    await player.drag('item14', 'item15');
    await player.drag('item15', 'place13');
    expect(player.sees('slot13')).toBe(true);
  }));

test('a thing stays where it is until somebody asks for it', () =>
  begin(28592, async player => {
    await player.tap('melon');
    await player.wait(1);
    expect(player.sees('melon')).toBe(true);
    await player.tap('dryer');
    await player.tap('melon');
    await player.wait(1);
    expect(player.sees('melon')).toBe(false);
  }));

test('who loses a heart hears why', () =>
  begin(29801, async player => {
    await player.wait(6);
    expect(player.sees('mother')).toBe(false);
    await player.drag('item8', 'place1');
    await player.wait(1);
    expect(player.sees('mother')).toBe(true);
  }));

test('places that share a line say it with the last of them', () =>
  begin(28278, async player => {
    await player.wait(8); // until the opening has been told
    await player.slide([0, 0], [0, -400]);
    for (const id of [5, 6, 7] as const) {
      expect(player.reads('msg')).not.toContain('帝诏曰');
      await player.drag(`item${id}`, `place${id}`);
      await player.wait(0.5);
    }
    expect(player.reads('msg')).toContain('帝诏曰');
  }));

test('the hand of a tip shows the place that waits for a card', async () => {
  newWorld();
  const room = await openLevel(HOUSE);
  await pass(2);
  (room.component as unknown as { func_getTips(): string }).func_getTips();
  await pass(1);
  expect(room.level.find('tipHand')).toBeDefined();
  room.leave();
});
