import { expect, test } from 'vitest';
import type { Node } from '../../../engine/node.ts';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';
import { visitLevel } from '../../../player/trial.ts';

const IMMORTALS = 31769;
const LOVERS = 28886;
const MARKET = 31763;
const HONEYMOON = 28776;
const BOAT = 31648;
const STUDIO = 28867;
const BATHHOUSE = 28691;
const PALACE = 27451;

test('whatever is let go over the scene in vain costs a try, and a revive keeps what is placed', async () => {
  const play = async (player: Player) => {
    const tries = () => player.reads('remainLbl');
    const drop = async (onto: Parameters<Player['drag']>[1]) => {
      await player.drag('item4', onto);
      await player.wait(0.3); // it flies home
    };
    await drop('item3');
    await player.tap('item4');
    expect(tries()).toBe('3');
    await player.drag('item1', 'ren1');
    await drop('ren1');
    expect(tries()).toBe('2');
    expect(player.reads('monkey')).toContain('又是圈'); // a word for this very thing
    await drop([0, 400]); // nobody is there
    expect(tries()).toBe('1');
    await drop('raw_2');
    await player.revive();
    expect([tries(), player.sees('raw_1'), player.sees('raw_2')]).toEqual(['3', false, true]);
    throw new Error('seen enough');
  };
  expect((await playThrough(IMMORTALS, 'lose', play)).problem).toBe('seen enough');
});

test('pages can be served in any order; the first open one comes next, whatever is done meanwhile', async () => {
  const play = async (player: Player) => {
    const serve = async (page: number, ...items: number[]) => {
      await player.wait(5);
      for (const item of items) await player.drag(`item${item}`, `ren${page}`);
    };
    for (let page = 1; page < 6; page++) {
      await player.tap('rightBtn');
      await player.wait(1);
    }
    await serve(6, 11, 12);
    await player.drag('item3', 'ren6'); // its last word is cut short
    await serve(1, 1, 2);
    await serve(2, 3, 4);
    await serve(3, 5, 6);
    await serve(4, 7, 8);
    await serve(5, 9, 10);
  };
  expect((await playThrough(IMMORTALS, 'win', play)).problem).toBeUndefined();
});

test('nobody leaves a page that still says that it has everything; then the first open one comes', async () => {
  const play = async (player: Player) => {
    const turners = () => [player.sees('leftBtn'), player.sees('rightBtn')];
    await player.tap('rightBtn');
    await player.wait(1);
    expect(turners()).toEqual([true, true]);
    for (const item of ['item3', 'item4'] as const) await player.drag(item, 'ren2');
    expect(turners()).toEqual([false, false]);
    await player.wait(6);
    expect([player.sees('ren1'), ...turners()]).toEqual([true, false, true]);
    throw new Error('seen enough');
  };
  expect((await playThrough(IMMORTALS, 'win', play)).problem).toBe('seen enough');
});

test('where the pages never turn by themselves, the player can turn them while somebody still speaks', async () => {
  const play = async (player: Player) => {
    await player.wait(3);
    for (const item of ['item1', 'item2'] as const) await player.drag(item, 'ren1');
    expect([player.sees('done_1'), player.sees('rightBtn')]).toEqual([true, true]);
    throw new Error('seen enough');
  };
  expect((await playThrough(PALACE, 'win', play)).problem).toBe('seen enough');
});

test('where the scene says so, what is dropped beside everybody costs nothing', async () => {
  const play = async (player: Player) => {
    await player.wait(8);
    for (const [onto, left] of [
      [[0, 380], '5'],
      ['ren1', '4'],
    ] as const) {
      await player.drag('item3', onto);
      await player.wait(0.5);
      expect(player.reads('remainLbl')).toBe(left);
    }
    throw new Error('seen enough');
  };
  expect((await playThrough(LOVERS, 'lose', play)).problem).toBe('seen enough');
});

test.each([
  [HONEYMOON, 'item9', '太长了', '5'],
  [HONEYMOON, 'item8', '先沉的是我', '4'],
  [BOAT, 'item3', '它不叫我爸', '2'],
])(
  'in %i a sensible try with %s is answered for what is wanted just then, and costs a try unless the scene forgives it',
  async (id, item, answer, left) => {
    const play = async (player: Player) => {
      await player.wait(8);
      await player.drag(item, 'ren1');
      await player.wait(0.5);
      expect(player.reads('who1')).toContain(answer);
      expect(player.reads('remainLbl')).toBe(left);
      throw new Error('seen enough');
    };
    expect((await playThrough(id, 'lose', play)).problem).toBe('seen enough');
  },
);

test('two lists lie in the order that the scene gives', async () => {
  const { level, player, leave } = await visitLevel(STUDIO);
  await player.wait(1);
  const { dict } = level as unknown as { readonly dict: ReadonlyMap<string, Node> };
  const cards = ['shelfCards1', 'shelfCards2'].map(name => dict.get(name)!.child('content')!.children);
  expect(cards.map(all => all.slice(0, 4).map(({ name }) => name.replace('card_item', '')))).toEqual([
    ['21', '1', '5', '3'],
    ['18', '20', '28', '8'],
  ]);
  leave();
});

test('a page of two turns when both have had their say', async () => {
  const play = async (player: Player) => {
    await player.wait(3);
    for (const [item, onto] of [
      ['item1', 'ren1'],
      ['item15', 'ren2'],
      ['item8', 'ren1'],
      ['item2', 'ren2'],
    ] as const)
      await player.drag(item, onto);
    const pageAt = () => player.looksAt('pageView')[0]!.x;
    const first = pageAt();
    const seen = new Set<number>();
    for (; player.sees('who2'); await player.wait(0.2)) seen.add(pageAt());
    expect([...seen]).toEqual([first]);
    await player.wait(3);
    expect(pageAt()).not.toBe(first);
    throw new Error('seen enough');
  };
  expect((await playThrough(LOVERS, 'win', play)).problem).toBe('seen enough');
});

test('whoever has everything complains no more, whatever he gets', async () => {
  const { player, leave } = await visitLevel(LOVERS);
  await player.wait(3);
  const last = () => player.reads('who1').replace('\n', '');
  await player.drag('item2', 'ren1');
  await player.until(() => last() === '我哪来的相公', 'he refuses nothing');
  for (const item of ['item1', 'item8']) await player.drag(item, 'ren1');
  await player.wait(6);
  await player.drag('item2', 'ren1');
  await player.until(() => player.sees('who1'), 'he says nothing');
  expect(last()).toBe('她拿这个一划，划出一条河');
  leave();
});

test('nobody is heard on a page that was left', async () => {
  const play = async (player: Player) => {
    while (!player.sees('who1')) await player.wait(0.2);
    await player.tap('rightBtn');
    await player.wait(0.1);
    expect(player.sees('who1')).toBe(false);
    throw new Error('seen enough');
  };
  expect((await playThrough(MARKET, 'win', play)).problem).toBe('seen enough');
});

test('who waits for a thing that is opened on another page is only heard on his own', async () => {
  const { player, leave } = await visitLevel(MARKET);
  await player.wait(5);
  await player.doubleTap('item109');
  await player.wait(0.5);
  expect(player.sees('who9')).toBe(false);
  leave();
});

test('whoever gets one of several things asks for the next one only while he is seen', async () => {
  const { player, leave } = await visitLevel(BATHHOUSE);
  await player.drag('item1', 'ren1'); // he says no thanks for it
  await player.until(() => player.reads('who1').replace('\n', '') === '一天跑一千里的也丢了', 'he wants nothing more');
  await player.drag('item2', 'ren1');
  await player.until(() => player.sees('who1'), 'he says no thanks');
  await player.tap('rightBtn');
  for (let seconds = 0; seconds < 4; seconds += 0.5) {
    await player.wait(0.5);
    expect(player.sees('who1')).toBe(false);
  }
  leave();
});

test('what somebody asked to be made is not asked for again', async () => {
  const { player, leave } = await visitLevel(MARKET);
  for (let page = 1; page < 9; page++) {
    await player.tap('rightBtn');
    await player.wait(1);
  }
  await player.doubleTap('item109');
  await player.tap('leftBtn');
  await player.wait(1);
  await player.tap('rightBtn');
  await player.until(() => player.reads('who9') !== '', 'she says nothing');
  expect(player.reads('who9').replace('\n', '')).toBe('老六，谁把你当茶叶蛋了');
  leave();
});
