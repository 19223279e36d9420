import { expect, test } from 'vitest';
import { drawIcon, drawing, drawProp, moving } from '../art/index.ts';
import { random, seed } from '../engine/random.ts';
import { figureIn, type Texts } from '../game/common/level/store.ts';
import { compileLevel, measured } from './compile.ts';
import { make } from './index.ts';
import { figure, group, holdOf, type LevelScene, picture } from './kit/scene.ts';
import { glanceAt, outlines } from './outlines.ts';
import { pack } from './pack.ts';
import { tables } from './tables.ts';
import { takeAt, takeOf } from './takes.ts';

test('pictures on a sheet keep clear of each other and of its edges', () => {
  seed(1);
  const sizes = Array.from({ length: 60 }, () => ({ width: 1 + random() * 400, height: 0.5 + random() * 300 }));
  const { places, sheet } = pack(sizes);
  const boxes = places.map((place, i) => ({ ...place, ...sizes[i]! }));
  for (const [i, a] of boxes.entries()) {
    expect(a.x > 0 && a.y > 0 && a.x + a.width < sheet.width && a.y + a.height < sheet.height).toBe(true);
    for (const b of boxes.slice(i + 1)) {
      const apart = a.x + a.width < b.x || b.x + b.width < a.x || a.y + a.height < b.y || b.y + b.height < a.y;
      expect(apart, JSON.stringify([a, b])).toBe(true);
    }
  }
});

const scene = (game: LevelScene['game']): LevelScene => ({ id: 1, name: '', title: '', lines: {}, game });

const wall = drawing(
  () => '',
  () => ({ x: 0, y: 0, width: 700, height: 90 }),
);
test('a picture that is used twice is one file, and a large one has its own', () => {
  const { prefab, files } = compileLevel(
    scene({ cola: picture('icon:egg'), more: picture('icon:egg'), wall: picture(wall) }),
    {},
  );
  expect(prefab.children![0]!.children!.map(({ name }) => name)).toEqual(['a#1=cola', 'a#1=more', '2=wall']);
  expect([...files.keys()]).toEqual(['texture/f1/f1_a', 'texture/f1/f1_2']);
});

test('an open door has the frame of the shut one', () => {
  for (const name of ['door', 'fridge', 'wardrobe', 'window'] as const)
    for (const place of [
      { stands: [90, -200], size: 150 },
      { at: [90, -200], size: [150, 330] },
      { at: [9, 9] },
    ] as const) {
      const [shut, open] = [drawProp(name), drawProp(name, { open: 1 })];
      const frameIn = (art: typeof open) => {
        const { size, at } = measured(picture(art, place));
        const [whole, frame] = [art.box(), shut.box()];
        const [wide, high] = [size[0] / whole.width, size[1] / whole.height];
        const left = at[0] + (frame.x - whole.x) * wide - size[0] / 2;
        const top = at[1] - (frame.y - whole.y) * high + size[1] / 2;
        return [left, top, frame.width * wide, frame.height * high].map(Math.round);
      };
      expect(open.box().width).toBeGreaterThan(shut.box().width);
      expect(frameIn(open), name).toEqual(frameIn(shut));
    }
});

test('twins share a figure, and things that only look different do not', () => {
  const tool = (art: ReturnType<typeof drawIcon>) => figure(moving({ tool: art }, { animation: 'dab' }));
  const { files } = compileLevel(
    scene({ spoon: tool(drawIcon('spoon')), another: tool(drawIcon('spoon')), feather: tool(drawIcon('feather')) }),
    {},
  );
  expect([...files.keys()]).toEqual(['spine/f1/s1', 'spine/f1/s2']);
});

test('figures of a level share the movements that they have in common, and each is whole when it is read', async () => {
  const folder = 'bundle/level/prefab/level/vulko_qiv_level-';
  const prefab = JSON.parse((await make(`${folder}30042.json`)) as string);
  const { texts } = prefab.components[0].set as { texts: Texts };
  const addresses = Object.keys(texts).filter(address => address.endsWith('.json'));
  const shared = addresses.flatMap(address => Object.values((texts[address] as { animations: object }).animations));
  expect(shared.some(animation => typeof animation === 'string')).toBe(true);
  for (const address of addresses) {
    const whole = await make(`wb_webview/zoviv_level_asset_depository/${address}`);
    expect(JSON.stringify(figureIn(texts, address))).toBe(whole);
  }
});

test('numbers among other names would change the drawing order', () => {
  expect(() => compileLevel(scene({ room: group({}), 7: group({}) }), {})).toThrow("name: '7'");
});

test('in the message box everybody has his own voice, which does not say his name', () => {
  const told = (text: string, voices: LevelScene['voices']) =>
    [...compileLevel({ ...scene({}), lines: { '1': { text, seconds: 2 } }, voices: voices! }, {}).files.keys()].filter(
      name => name.startsWith('audio/'),
    );
  const voices = { 妈妈: { voice: 'oldWoman' }, '': { voice: 'boy' } } as const;
  expect(told('妈妈：吃饭了', voices)).toEqual(told('吃饭了', { '': { voice: 'oldWoman' } }));
  expect(told('时间：三点', voices)).toEqual(told('时间：三点', { '': { voice: 'boy' } }));
});

test('a voice babbles for as long as its line is read', () => {
  for (const line of [
    '好',
    '吃饭了',
    '你妈妈还没看到',
    '我说你家的小猫昨天又来吃面了',
    '快去开门吧别让人家在外面等得太久啦',
  ]) {
    const seconds = holdOf(line);
    expect(holdOf(takeAt(takeOf(line, seconds, { voice: 'man' }))!.says), line).toBe(seconds);
  }
});

test('every level gives its player some last words to take home: `closes` in a scene names the line', async () => {
  const ends = Object.entries((await tables()).level_end!);
  expect(ends.filter(([, { PassText }]) => !PassText).map(([level]) => level)).toEqual([]);
});

test('before the levels are read, the texts of nearly all tell their names', async () => {
  const levels = await outlines();
  const unknown = levels.filter(({ id, name }) => JSON.parse(glanceAt(id)).name !== name);
  expect(unknown.length / levels.length).toBeLessThan(0.02);
});
