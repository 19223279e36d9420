import { expect, test } from 'vitest';
import { newWorld, pass, playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';
import { openLevel } from '../../../player/room.ts';
import { tryLevel } from '../../../player/trial.ts';
import { area } from '../../../workshop/kit/index.ts';
import { chart, nameFor } from './chart.scene.ts';
import { ListPictureLevelBase } from './ListPictureLevelBase.ts';
import { placeAll, reach } from './placing.play.ts';
import { placing } from './placing.scene.ts';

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

class Level extends ListPictureLevelBase {
  override deductTime = 20;
}
const scene = placing({
  id: 1,
  name: '',
  title: '',
  loses: { at: 2, back: 'mistake', seconds: 60, lateToo: true },
  bubbles: {},
  lines: {},
  behind: {},
  cards: [
    { id: 1, name: 'a', icon: 'icon:socks', at: [-250, 200] },
    { id: 2, name: 'b', icon: 'icon:cat', at: [0, 200] },
    { id: 3, name: 'c', icon: 'icon:herb', at: [250, 200] },
  ],
});

test('mistakes cost time and hearts; who goes on after the last one has all of them again, and what was placed', async () => {
  const { player, leave } = await tryLevel(scene, Level);
  const seconds = () => Number(player.reads('lblTime').replace(/\D/g, ''));
  const hearts = () => player.looksAt('xuetiao1').length;
  await player.wait(5);
  expect([seconds(), hearts()]).toEqual([60, 2]); // looking takes no time
  await player.drag('item2', 'place2');
  await player.drag('item1', 'place3');
  expect(seconds()).toBeLessThanOrEqual(40);
  expect(hearts()).toBe(1);
  await player.wait(1);
  await player.drag('item1', 'place3');
  await player.revive();
  expect([seconds(), hearts(), player.sees('slot2')]).toEqual([60, 2, true]);
  await player.wait(70);
  expect(hearts()).toBe(2); // to be late is no mistake
  await player.revive();
  expect(seconds()).toBe(60);
  for (const id of [1, 3]) await player.drag(`item${id}`, `place${id}`);
  expect(await player.outcome()).toBe('won');
  leave();
});

/** Plays a part of a level and stops there. */
const begin = async (level: number, part: (player: Player) => Promise<void>) => {
  const play = async (player: Player) => {
    await part(player);
    throw new Error('seen enough');
  };
  expect((await playThrough(level, 'win', play)).problem).toBe('seen enough');
};

test('a card in the place of its like is seen there itself, and the other one goes where it belonged', async () => {
  const cards = [
    { id: 1, name: 'a', icon: 'icon:socks', kind: 'x', at: [-250, 200] },
    { id: 2, name: 'b', icon: 'icon:cat', kind: 'x', at: [0, 200] },
  ] as const;
  const { player, leave } = await tryLevel(
    placing({ id: 1, name: '', title: '', bubbles: {}, lines: {}, behind: {}, cards }),
    Level,
  );
  await player.wait(5);
  await player.drag('item1', 'place2');
  expect([player.sees('slot1'), player.sees('slot2')]).toEqual([true, false]);
  await player.drag('item2', 'place2'); // which has moved
  expect(player.sees('slot2')).toBe(true);
  leave();
});

test('who only scrolls the list places nothing, though the picture goes on beneath it', async () => {
  const cards = [1, 2, 3, 4, 5, 6, 7, 8].map(id => ({
    id,
    name: `${id}`,
    icon: 'icon:socks' as const,
    at: [id * 80 - 360, -566] as const,
  }));
  const { player, leave } = await tryLevel(
    placing({ id: 1, name: '', title: '', bubbles: {}, lines: {}, behind: {}, cards }),
    Level,
  );
  await player.wait(5);
  await player.slide([250, -566], [-250, -566]);
  await player.slide([-250, -566], [250, -566]);
  expect(cards.filter(({ id }) => player.sees(`slot${id}`))).toEqual([]);
  leave();
});

test('a card counts on its place, on what is written there, and on whoever misses it', async () => {
  const cards = [
    { id: 1, name: 'a', icon: 'icon:socks', at: [-250, 200], hint: 'cold\nfeet' },
    { id: 2, name: 'b', icon: 'icon:cat', at: [0, 200], onto: 'owner' },
  ] as const;
  const behind = { owner: area([150, 150], { at: [200, -200], through: true }) };
  const { player, leave } = await tryLevel(
    placing({ id: 1, name: '', title: '', bubbles: {}, lines: {}, behind, cards }),
    Level,
  );
  await player.wait(5);
  await player.drag('item1', 'owner');
  await player.drag('item1', 'hint1');
  await player.drag('item2', 'owner');
  expect(await player.outcome()).toBe('won');
  leave();
});

/** Three cards with their places, and three hearts. */
async function openChart() {
  const cards = ['a', 'b', 'c'].map(name => nameFor(name, 'icon:socks'));
  const { player, leave } = await tryLevel(
    chart({
      ...{ id: 1, name: '', title: '', bubbles: {}, lines: {}, around: {}, headline: 'feet', columns: 3, cards },
      ...{ loses: { at: 3, back: 'mistake' }, set: { near: 60 } },
    }),
    Level,
  );
  const hearts = () => player.looksAt('xuetiao1').length;
  await player.wait(5);
  return { player, hearts, leave };
}

test('in a chart a name counts where it will be written, and costs nothing on the headline', async () => {
  const { player, hearts, leave } = await openChart();
  await player.drag('item1', 'hint1');
  expect([player.sees('slot1'), hearts()]).toEqual([true, 3]);
  await player.drag('item2', 'headline1');
  await player.wait(1);
  expect(hearts()).toBe(3);
  await player.drag('item2', 'hint3');
  expect(hearts()).toBe(2);
  leave();
});

test('a card beside its place is meant for that, and far from all of them it costs nothing', async () => {
  const { player, hearts, leave } = await openChart();
  const { x, y } = player.looksAt('cardPlaces').find(({ name }) => name === 'place2')!;
  await player.drag('item1', [x, y - 300]);
  await player.wait(1);
  expect([player.sees('slot1'), hearts()]).toEqual([false, 3]);
  await player.drag('item2', [x + 76, y]);
  await player.wait(1);
  expect([player.sees('slot2'), hearts()]).toEqual([true, 3]);
  await player.drag('item1', [x + 76, y]);
  expect(hearts()).toBe(2);
  leave();
});

test('two cards become one, which has a place that neither of them had', () =>
  begin(29883, async player => {
    await player.wait(2);
    await player.slide([0, 0], [300, 0]);
    await player.drag('item29', 'place28');
    expect(player.sees('slot28')).toBe(false);
    await player.drag('item29', 'item30');
    await player.drag('item28', 'place28');
    expect(player.sees('slot28')).toBe(true);
  }));

test('a card that is held at the edge of a large picture pushes it on', () =>
  begin(27180, async player => {
    await player.wait(2);
    const x = () => player.looksAt('cardPlaces').find(({ name }) => name === 'place4')!.x;
    const before = x();
    await player.drag('item1', [360, 0], () => x() < before - 200);
    expect(x()).toBeLessThan(before - 200);
  }));

test('the loupe shows the whole picture, and then the same part again', () =>
  begin(27180, async player => {
    await player.wait(4);
    await player.slide([0, 0], [-200, -100]);
    const places = () => player.looksAt('cardPlaces').map(({ x, y }) => [Math.round(x), Math.round(y)]);
    const near = places();
    await player.tap('loupe');
    await player.wait(1);
    expect(places().every(([x]) => Math.abs(x!) < 375)).toBe(true);
    await player.tap('loupe');
    await player.wait(1);
    expect(places()).toEqual(near);
  }));

test('pages are turned by buttons, and end with the last one', () =>
  begin(30679, async player => {
    const x = () => Math.round(player.looksAt('cardPlaces')[0]!.x);
    await player.wait(1);
    const first = x();
    expect(player.sees('pageBefore')).toBe(false);
    for (let page = 1; page < 4; page++) {
      await player.tap('pageAfter');
      await player.wait(0.5);
      expect(x()).toBe(first - 750 * page);
    }
    expect([player.sees('pageBefore'), player.sees('pageAfter')]).toEqual([true, false]);
  }));

test('a card in a wrong rank hears which way to go', () =>
  begin(27178, async player => {
    await player.wait(5);
    await player.drag('item2', 'place5');
    await player.wait(0.5);
    expect(player.reads('msg')).toContain('往前');
    await player.drag('item5', 'place2');
    await player.wait(0.5);
    expect(player.reads('msg')).toContain('往后');
  }));

test('a tempting card in a wrong rank has a line of its own', () =>
  begin(27179, async player => {
    await player.wait(5);
    await player.drag('item2', 'place1');
    await player.wait(0.5);
    expect(player.reads('msg')).toContain('他也以为');
  }));

test('who is needed again stays in the list, and a cover gives way only when the rest is there', () =>
  begin(27388, async player => {
    await placeAll(player, [1, 2]);
    expect(player.sees('item1')).toBe(true);
    for (const cards of [[3, 4], [5, 6], [7, 8, [5, 9]], [10]] as const) {
      await player.until(() => player.sees(`place${[cards[0]].flat()[0]}`), 'the next picture does not come');
      await player.wait(1);
      await placeAll(player, cards);
    }
    await player.wait(3);
    await player.hold('cake', 1);
    expect(player.sees('place12')).toBe(false);
    await placeAll(player, [11]);
    await player.hold('cake', 1);
    expect(player.sees('place12')).toBe(true);
  }));

test('a thing stays where it is until somebody asks for it', () =>
  begin(28592, async player => {
    await player.tap('melon');
    await player.wait(1);
    expect(player.sees('melon')).toBe(true);
    await player.tap('dryer');
    await player.tap('melon');
    await player.wait(4); // she holds it until all is said about it
    expect(player.sees('melon')).toBe(false);
  }));

test('a tap between two things is meant for the one that is asked for', () =>
  begin(28592, async player => {
    const hearts = player.looksAt('xuetiao1').length;
    await player.tap('dryer');
    await player.wait(5);
    await player.slide([-139, 178], [-139, 178]); // the remote control is a little nearer
    await player.wait(4);
    expect([player.sees('melon'), player.looksAt('xuetiao1').length]).toEqual([false, hearts]);
  }));

test('a thing that nobody has asked for costs nothing when it is only pushed, or missed', () =>
  begin(28592, async player => {
    const hearts = player.looksAt('xuetiao1').length;
    for (let push = 0; push < 2; push++) {
      await player.slide([-312, 13], [-312, -112]); // the umbrella
      await player.wait(3);
      expect(player.sees('tipHand')).toBe(false);
    }
    await player.slide([-248, 3], [-248, 3]); // between the umbrella and the fan
    await player.wait(1);
    expect(player.looksAt('xuetiao1').length).toBe(hearts);
    await player.tap('fan');
    await player.wait(1);
    expect(player.looksAt('xuetiao1').length).not.toBe(hearts);
  }));

test('of a kind that is called out twice any thing will do the first time', () =>
  begin(30118, async player => {
    const take = async (kind: string, ...names: readonly string[]) => {
      for (const name of names.map(name => `${kind}_${name}`)) {
        await reach(player, name, 'things');
        await player.tap(name);
        await player.wait(0.5);
      }
      await player.wait(2);
    };
    await player.wait(3);
    await reach(player, '停电才想起的_candle', 'things');
    await player.tap('停电才想起的_candle');
    expect([player.reads('countLabel'), player.reads('says')]).toEqual(['剩余:180', '人家是停电才想起的']);
    await take('水果', 'peach', 'banana', 'grapes', 'red-apple');
    await take('娃总挑出来的', 'carrot', 'broccoli', 'eggplant', 'cucumber');
    await take('夏天不请自来的', 'fly', 'honeybee', 'butterfly', 'mosquito');
    await take('挂着不用钉的', 'sun', 'full-moon', 'rainbow', 'cloud');
    await take('一吹邻居就敲墙的', 'trumpet', 'saxophone', 'flute', 'postal-horn');
    await take('弹三天就落灰的', 'guitar', 'violin', 'banjo', 'musical-keyboard');
    await take('砸过邻居玻璃的', 'baseball', 'tennis', 'volleyball', 'basketball');
    expect([player.reads('countLabel'), player.reads('typeString')]).toEqual(['剩余:152', '砸过邻居玻璃的:']);
    await take('砸过邻居玻璃的', 'soccer-ball');
    expect(player.reads('typeString')).toBe('爸爸说他会用的:');
  }));

test('who loses a heart hears which row is the right one', () =>
  begin(29801, async player => {
    await player.wait(6);
    await player.drag('item8', 'place1');
    await player.wait(1);
    expect(player.reads('pupil')).toContain('往下');
    await player.drag('item8', 'place29');
    await player.wait(1);
    expect(player.reads('teacher')).toContain('往上');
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

test('of three alike each goes anywhere, and what is written below a place stays there', () =>
  begin(22521, async player => {
    await player.drag('item13', 'place12');
    await player.wait(1);
    expect(player.sees('before_13')).toBe(false);
    expect([player.reads('before_12'), player.reads('before_14')]).toEqual(['替左边挡着', '替左边挡着']);
  }));

test('a revive after mistakes gives all tries back, and no time', () =>
  begin(30665, async player => {
    const seconds = () => Number(player.reads('lblTime').replace(/\D/g, ''));
    await placeAll(player, [1]);
    await player.wait(40);
    await placeAll(player, [
      [3, 2],
      [2, 3],
      [3, 2],
    ]);
    await player.revive();
    await player.wait(1);
    expect(player.reads('remainLbl')).toBe('3');
    expect(seconds()).toBeLessThan(80);
  }));
