/*
 * Plays the level preview through its own prefab: buttons are tapped by node name, level events
 * are emitted by hand, and the results are read from the nodes on the stage. Three invented levels
 * answer in place of real ones, while other files come from quickFiles. Stage, clock and storage
 * start afresh before each test. Within a test the storage lives on, so a second open acts as a
 * later visit by the same player.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { assets } from '../../engine/assets.ts';
import { clock } from '../../engine/clock.ts';
import { Component } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import { findComponentsWith, offerComponents } from '../../engine/prefab.ts';
import { stage } from '../../engine/stage.ts';
import { MemoryStore, storage } from '../../engine/storage.ts';
import { EditBox } from '../../engine/widgets/index.ts';
import { live, play, tap } from '../../player/house.ts';
import { quickFiles } from '../../workshop/quick.ts';
import { loadPrefab } from '../common/bundle.ts';
import { levelEvents } from '../common/levelEvents.ts';
import { findModule } from '../modules.ts';
import type { Game } from './Game.ts';

/**
 * The order here is not the order of play: the first test expects -9 to follow -5, although it
 * stands before it in this list.
 */
const LEVELS = [-9, -5, -20];
const WITH_A_PICTURE = -20;

/**
 * The component on each invented level. The first tip is what the WrongPanel has to show, and it
 * differs from what func_getTips and func_getAnswer return, so a test can tell which source a
 * button has used.
 */
class SomeLevel extends Component {
  readonly tipHelper = { tips: ['不能拖动辣椒给宝宝', '拖动牛奶给宝宝'], tips_record_id: ['1024', 2] };
  func_getTips = () => '拖动牛奶给宝宝';
  func_getAnswer = () => '拖动牛奶给宝宝\n长按宝宝';
}
// The level files made below name their component by the string 'SomeLevel', so the class has to
// be offered before a level is built.
offerComponents({ SomeLevel });

const files = quickFiles();
/**
 * The order of the checks matters. Level -5 is answered by the first one; level -1 passes it and
 * then meets the 404. An address without a level gives Number(undefined), which is NaN and in no
 * list, so it goes on to the table and the ordinary files.
 */
async function text(address: string): Promise<string> {
  const id = Number(/vulko_qiv_level(-\d+)/.exec(address)?.[1]);
  if (LEVELS.includes(id)) return JSON.stringify({ name: `level ${id}`, components: [{ type: 'SomeLevel' }] });
  if (address.endsWith('json/all.json')) return JSON.stringify(LEVELS.map(BaseID => ({ BaseID })));
  if (/vulko_qiv_(level|tip)-\d/.test(address)) throw new Error('404');
  return files.text(address);
}

const shown = () => live('Container')!.children.map(({ name }) => name);
/**
 * Nodes without a label add nothing, while a label with empty text still counts as one entry.
 */
const words = (panel: string) => [...live(panel)!.all()].flatMap(node => node.get(Label)?.text ?? []);

const LAST_LEVEL = 'zoviv_level_last_id';

/** `_levelID`: the level that this page was opened for. */
async function open(id?: number, _levelID?: number): Promise<void> {
  // Without an id the storage stays as the last visit left it. The _levelID is put on the root's
  // first component, which is Game, after the build but before the scene is shown, so it is there
  // when the page starts.
  if (id) storage.setItem(LAST_LEVEL, `${id}`);
  const scene = (await loadPrefab('local', 'prefab/levelPreview')).build();
  if (_levelID) Object.assign(scene.components[0]!, { _levelID });
  stage.show(scene);
  await play(0.5);
}

beforeEach(() => {
  stage.reset();
  clock.reset();
  storage.store = new MemoryStore();
  findComponentsWith(findModule);
  // A tip picture exists for level -20 alone, and the others are refused as missing. The one that
  // exists is drawn from dg.png, a picture that the files do have.
  const texture = (address: string) =>
    /tips\/cf20000/.test(address) && !address.includes(`${WITH_A_PICTURE}.png`)
      ? Promise.reject(new Error('404'))
      : files.texture(address.replace(/tips\/cf20000\/.*/, 'resources/vulko_qiv/level/dg.png'));
  assets.files = { ...files, text, texture };
  for (const channel of ['info', 'warn', 'error'] as const) vi.spyOn(console, channel).mockImplementation(() => {});
});

// Goes from an empty storage to a won level, a later visit, a step back and a jump to a level that
// does not exist. That last one leaves words in Container where the level's node would be.
test('a won level makes room for the next one, which is there at the next visit', async () => {
  await open();
  expect(shown()).toEqual([]);
  await open(-5);
  levelEvents.emit('game_success2');
  await play(0.5);
  expect(shown()).toEqual(['level -9']);
  await open();
  expect(shown()).toEqual(['level -9']);
  await tap('Button Prev');
  expect(shown()).toEqual(['level -5']);
  live('Editbox Level')!.get(EditBox)!.text = '-1';
  await tap('Button Jump');
  expect(words('Container')).toEqual(['关卡资源不存在']);
});

// The storage says -9 and the page says -5. The page wins, and it also writes its own level into
// the storage.
test('a page that was opened for a level shows it, whatever another page has opened last', async () => {
  await open(-9, -5);
  expect([shown(), storage.getItem(LAST_LEVEL)]).toEqual([['level -5'], '-5']);
});

// After the tap the panel is gone, so the second revive is called on the game itself, and the
// callback must still have run just once. The new level has the same name as the old one; that the
// old node is no longer valid is what proves a fresh start.
test('a lost level is revived once, or begins again', async () => {
  await open(-5);
  const revive = vi.fn();
  levelEvents.emit('levelFailEvent', '', revive);
  expect(words('RevivePanel')).toContain('是否复活');
  await tap('Revive');
  (globalThis as { zoviv_level?: Game }).zoviv_level!.revive();
  expect([revive.mock.calls.length, live('RevivePanel')]).toEqual([1, undefined]);
  const before = live('Container')!.children[0];
  levelEvents.emit('levelFailEvent', '被发现了', revive);
  await tap('Cancel');
  expect([live('RevivePanel'), before!.valid, shown()]).toEqual([undefined, false, ['level -5']]);
});

// The node called Button is the gear that slides the tools in, so it is tapped before Button
// WrongHere. For level -20 the tip still comes in words, and the answer opens the picture panel.
test('a level tells its tip, its answer and its mistake, in words or in a picture', async () => {
  await open(-5);
  await tap('Button Tips');
  expect([words('Toast'), live('TipsPanel')]).toEqual([['拖动牛奶给宝宝'], undefined]);
  await tap('Button Answer');
  expect(words('Toast')).toEqual(['拖动牛奶给宝宝\n长按宝宝']);
  await tap('Button');
  await tap('Button WrongHere');
  expect(words('WrongPanel')).toEqual(['不能拖动辣椒给宝宝']);
  await open(WITH_A_PICTURE);
  await tap('Button Tips');
  expect(live('TipsPanel')).toBeUndefined();
  await tap('Button Answer');
  expect(live('TipsPanel')).toBeDefined();
});

// The fourth step shows that the change goes by the present colour and not by a count of taps:
// after FFFFFF is written, an empty field gives cream, though cream was also the last colour the
// empty field gave.
test('the background has the colour that was written, and without one it changes from white to cream and back', async () => {
  await open(-5);
  await tap('Button');
  const colours = [];
  for (const text of ['ff0000', '', '', 'FFFFFF', '', '']) {
    live('Editor BackgroundColor')!.get(EditBox)!.text = text;
    await tap('Button SwitchBackground');
    colours.push(live('Sprite Background')!.color);
  }
  expect(colours).toEqual(['#ff0000', '#ffffff', '#f5ebcf', '#ffffff', '#f5ebcf', '#ffffff']);
});
