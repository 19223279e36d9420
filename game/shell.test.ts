import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { assets } from '../engine/assets.ts';
import { audio } from '../engine/audio.ts';
import { clock } from '../engine/clock.ts';
import { Component } from '../engine/component.ts';
import { onError } from '../engine/errors.ts';
import { events } from '../engine/events.ts';
import { Label } from '../engine/label.ts';
import { Node } from '../engine/node.ts';
import { Texture } from '../engine/picture.ts';
import { type NodeData, offerComponents } from '../engine/prefab.ts';
import { stage } from '../engine/stage.ts';
import { MemoryStore, storage } from '../engine/storage.ts';
import { compileScreen } from '../workshop/compile.ts';
import { baseCompont } from './baseCompont.ts';
import { BmsCtl } from './common/BmsCtl.ts';
import { network } from './common/http.ts';
import { MyMsgCtl } from './common/MyMsgCtl.ts';
import { myBtnClick } from './common/myBtnClick.ts';
import { resetSwitches, switches } from './common/switches.ts';
import { UIManage } from './common/uiManage/UIManage.ts';
import { myJsonCtl } from './config/myJsonCtl.ts';
import { gameData } from './data/gameData.ts';
import { ManageCtl } from './ManageCtl.ts';
import mainSceneLook from './mainScene.scene.ts';
import { mainScene } from './mainScene.ts';
import { myPersistRootNode } from './myPersistRootNode.ts';
import { buildFor, type Target } from './SdkConfig.ts';
import splashSceneLook from './splashScene.scene.ts';
import { splashScene } from './splashScene.ts';
import { startGame } from './start.ts';

/** Stands for every screen that this file is not about. */
class SomeScreen extends Component {
  initData(record: object): void {
    told.push([this.node.name, record]);
  }
}
offerComponents({ SomeScreen, mainScene, myPersistRootNode, splashScene });

const told: [screen: string, record: object][] = [];
const SCENES: Readonly<Record<string, NodeData>> = {
  splashScene: compileScreen('prefab/splashScene', splashSceneLook, 'splashScene').prefab,
  mainScene: compileScreen('prefab/mainScene', mainSceneLook, 'mainScene').prefab,
};
const rows = (...levels: number[]) => Object.fromEntries(levels.map((BaseID, i) => [i + 1, { id: i + 1, BaseID }]));
const TABLES: Record<string, object> = {
  level_config: rows(-1, -2, -3),
  type_config: { 1: { levelType: 1 }, 3: { levelType: 3 } },
  type1: rows(-1, -2, -3),
  type1_0: rows(-1, -2, -3),
  type3: rows(-3, -7),
  all: rows(-7, -8),
};

/** Addresses with one of these words in them cannot be had. */
let broken: string[] = [];
let asked: string[] = [];
/** What the operations server says, and after how many seconds; nothing when it is down. */
let launch: { says: object; after?: number } | undefined;

function find<T>(address: string, file: T | undefined): Promise<T> {
  asked.push(address);
  const isThere = file !== undefined && !broken.some(word => address.includes(word));
  return isThere ? Promise.resolve(file) : Promise.reject(new Error(`no ${address}`));
}

function text(address: string): Promise<string> {
  const name = /(\w+)\.json$/.exec(address)?.[1] ?? '';
  const screen: NodeData = { name, components: [{ type: 'SomeScreen' }] };
  const data = address.startsWith('bundle/json/') ? TABLES[name] : (SCENES[name] ?? screen);
  return find(address, data && JSON.stringify(data));
}

async function answer(address: string): Promise<Response> {
  if (!launch) throw new Error('nobody there');
  await clock.wait((launch.after ?? 0) * 1000);
  return Response.json({ data: address.includes('config/info') ? launch.says : {} });
}

const turn = () => new Promise(resolve => setImmediate(resolve));
async function play(seconds: number): Promise<void> {
  for (let t = 0; t < Math.round(seconds * 20); t++) {
    await turn();
    stage.step(1 / 20);
  }
  await turn();
}

const canvas = () => stage.root.child('Canvas')!;
const screens = () => canvas().children.flatMap(({ name, active }) => (active && name !== 'ground' ? [name] : []));
const notices = () =>
  [...stage.root.all()].flatMap(node => (node.name === 'lbTips' && node.live && node.get(Label)?.text) || []);

/** Starts the game as if the page had just been opened. */
async function open(target?: Target): Promise<void> {
  stage.reset();
  resetSwitches();
  buildFor(target);
  told.length = 0;
  UIManage.GetInstance().clear();
  MyMsgCtl.GetInstance()._msgMap.clear();
  myJsonCtl.jsonList.clear();
  myBtnClick.instance._btnClickList.clear();
  vi.spyOn(gameData, 'GetInstance').mockReturnValue(new gameData());
  vi.spyOn(BmsCtl, 'GetInstance').mockReturnValue(new BmsCtl());
  startGame();
  await play(3);
}

beforeEach(() => {
  clock.reset();
  storage.store = new MemoryStore();
  [broken, asked] = [[], []];
  launch = { says: { isAuditing: 1 } };
  network.send = answer;
  assets.files = {
    text,
    texture: address => find(address, new Texture(address, 60, 40)),
    sound: address => find(address, { seconds: 1 }),
  };
  onError(error => {
    throw error;
  });
  for (const channel of ['info', 'warn'] as const) vi.spyOn(console, channel).mockImplementation(() => {});
});
afterEach(() => void vi.restoreAllMocks());

describe('the start', () => {
  test.each([
    ['opens the list of levels', { says: { isAuditing: 1 } }, ['levelView', 'mainPageView']],
    ['plays a level while a store looks at the game', { says: { isAuditing: 0 } }, ['gameView']],
    ['does not wait for a slow operations server', { says: { isAuditing: 1 }, after: 9 }, ['gameView']],
    ['does without a dead one', undefined, ['gameView']],
  ])('%s', async (_, server, shown) => {
    launch = server;
    await open();
    expect(screens()).toEqual(shown);
    expect([gameData.GetInstance().getCurDevId(), gameData.GetInstance().getOpenGameCount()]).toEqual([
      shown[0] === 'gameView' ? -1 : 1,
      1,
    ]);
  });
});
