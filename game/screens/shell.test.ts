import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { assets } from '../../engine/assets.ts';
import { audio } from '../../engine/audio.ts';
import { clock } from '../../engine/clock.ts';
import { Component } from '../../engine/component.ts';
import { onError } from '../../engine/errors.ts';
import { events } from '../../engine/events.ts';
import { Texture } from '../../engine/picture.ts';
import { type NodeData, offerComponents } from '../../engine/prefab.ts';
import { stage } from '../../engine/stage.ts';
import { MemoryStore, storage } from '../../engine/storage.ts';
import { notices, openPage, play, turn } from '../../player/house.ts';
import { compileScreen } from '../../workshop/compile.ts';
import { ManageCtl } from '../ManageCtl.ts';
import { build, type Target } from '../SdkConfig.ts';
import { qttS, USUAL_IV, USUAL_KEY } from '../services/cipher.ts';
import { network } from '../services/http.ts';
import { MyMsgCtl } from '../services/MyMsgCtl.ts';
import { startGame } from '../start.ts';
import mainSceneLook from './mainScene.scene.ts';
import { mainScene } from './mainScene.ts';
import { myPersistRootNode } from './myPersistRootNode.ts';
import { logoCtl } from './parts/logoCtl.ts';
import { myBtnClick } from './parts/myBtnClick.ts';
import { subpackages } from './start/MyLoadSubAssetsCtl.ts';
import splashSceneLook from './start/splashScene.scene.ts';
import { splashScene } from './start/splashScene.ts';

/** Stands for every screen that this file is not about. */
class SomeScreen extends Component {
  initData(record: object): void {
    told.push([this.node.name, record]);
  }
}
offerComponents({ SomeScreen, logoCtl, mainScene, myPersistRootNode, splashScene });

const told: [screen: string, record: object][] = [];
const SCENES: Readonly<Record<string, NodeData>> = {
  splashScene: compileScreen('prefab/splashScene', splashSceneLook, 'splashScene').prefab,
  mainScene: compileScreen('prefab/mainScene', mainSceneLook, 'mainScene').prefab,
};
const rows = (...levels: number[]) => Object.fromEntries(levels.map((BaseID, i) => [i + 1, { id: i + 1, BaseID }]));
const TABLES: Record<string, object> = {
  level_config: rows(-1, -2, -3),
  type_config: { 1: { levelType: 1 }, 2: { levelType: 2 }, 3: { levelType: 3 } },
  type1: rows(-1, -2, -3),
  type1_0: rows(-1, -2, -3),
  type3: rows(-3, -7),
  all: rows(-7, -8),
  task: { 1: { TaskType: 1, Target: 1 } },
};

/** Addresses with one of these words in them cannot be had. */
let broken: string[] = [];
let asked: string[] = [];
/** The operations server's answer, and after how many seconds; nothing when it is down. */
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
  if (address.includes('stat-info')) return Response.json({ data: qttS(launch.says, USUAL_KEY, USUAL_IV) });
  return Response.json({ data: address.includes('config/info') ? launch.says : {} });
}

const canvas = () => stage.root.child('Canvas')!;
const screens = () => canvas().children.flatMap(({ name, active }) => (active && name !== 'ground' ? [name] : []));
/** Starts the game as if the page had just been opened. */
async function open(target?: Target, seconds = 3): Promise<void> {
  openPage(target);
  told.length = 0;
  startGame();
  await play(seconds);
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

const tap = (message: 'showPopup_setView' | 'showPopup_inviteView') => ManageCtl.myMsgCtl.emit(message);

describe('the start', () => {
  test.each([
    ['opens the list of levels', { says: { isAuditing: 1 } }, ['levelView', 'mainPageView']],
    ['plays a level while a store looks at the game', { says: { isAuditing: 0 } }, ['gameView']],
    [
      'waits a little for a slow operations server',
      { says: { isAuditing: 1 }, after: 2 },
      ['levelView', 'mainPageView'],
    ],
    ['does not wait for a slower one', { says: { isAuditing: 1 }, after: 9 }, ['gameView']],
    ['does without a dead one', undefined, ['gameView']],
  ])('%s', async (_, server, shown) => {
    launch = server;
    await open(undefined, 5);
    expect([screens(), ManageCtl.gameData.getOpenGameCount()]).toEqual([shown, 1]);
    if (shown[0] === 'gameView') expect(ManageCtl.gameData.getCurDevId()).toBe(-1);
  });

  test('a dead operations server sends nobody back to the first level', async () => {
    TABLES.type1_0 = TABLES.type1 = rows(...Array.from({ length: 14 }, (_, i) => -1 - i));
    launch = undefined;
    await open(undefined, 5);
    const { gameData } = ManageCtl;
    for (let level = 1; level <= 11; level++) gameData.setPassLvByDevLv(-level);
    await open(undefined, 5);
    expect(ManageCtl.gameData.getCurDevId()).toBe(-12);
    expect(await ManageCtl.gameData.getNextDevLv(1, 12)).toMatchObject({ devLv: -13 });
    launch = { says: { isAuditing: 0 } };
    await open();
    expect(ManageCtl.gameData.getCurDevId()).toBe(-1);
    TABLES.type1_0 = TABLES.type1 = rows(-1, -2, -3);
  });

  test('asks the operations server until it speaks', async () => {
    launch = undefined;
    await open(undefined, 5);
    expect(ManageCtl.bmsCtl.getIsAuditing()).toBe(true);
    launch = { says: { isAuditing: 1 } };
    const card = { id: 1, position: 3, title: '救救我', image: 'card.png', weight: 1 };
    network.send = async address =>
      address.includes('share_list') ? Response.json({ data: { list: [card] } }) : answer(address);
    await play(20);
    expect([ManageCtl.bmsCtl.getIsAuditing(), ManageCtl.bmsCtl.getShareList()]).toEqual([false, [card]]);
  });

  test('what nobody has asked for yet waits until the line rests', async () => {
    await open();
    asked = [];
    let arrive = () => {};
    assets.during(new Promise<void>(resolve => void (arrive = resolve)));
    events.emit('touched');
    for (let t = 0; t < 100; t++) {
      await turn();
      stage.step(1 / 20);
    }
    expect(asked).toEqual([]);
    arrive();
    await play(5);
    expect(asked).toEqual(
      expect.arrayContaining(['gameView', 'buildView'].map(name => `bundle/local/prefab/${name}.json`)),
    );
  });

  test.each([
    ['to the list, and then out of the game', { says: { isAuditing: 1 } }, ['levelView', 'mainPageView']],
    ['out of the game where a store sees nothing but levels', { says: { isAuditing: 0 } }, ['gameView']],
    ['out of the game also while the operations server is silent', undefined, ['gameView']],
  ])('the way back leads through popups %s', async (_, server, last) => {
    launch = server;
    await open(undefined, 5);
    const back = () => {
      const step = { isTaken: false };
      events.emit('back', step);
      return step.isTaken;
    };
    tap('showPopup_setView');
    await play(0.2);
    expect(back()).toBe(true);
    await play(0.1);
    expect(screens()).toEqual(last);
    expect([back(), back()]).toEqual([true, false]);
  });

  test.each([
    ['ZJTD_morul', 'canGetWelfareLimited', ['完成从侧边栏进入游戏任务']],
    ['Bilibili', 'canGetWelfareLimited', []],
    ['KS_vemo', 'canGetWelfareLimited_ks', []],
  ] as const)(
    'whoever comes back to %s by the side bar has done its task, where there is one',
    async (target, way, told) => {
      await open(target);
      events.emit(way);
      await play(0.1);
      expect(notices()).toEqual(told);
    },
  );

  test('a task that nobody could collect is not done', async () => {
    await open('Bilibili');
    events.emit('canGetWelfareLimited');
    await play(0.1);
    expect([notices(), ManageCtl.gameData.checkTaskIsDone(1, 1)]).toEqual([[], false]);
  });

  test('goes on with the next level while a store looks at the game, and round again', async () => {
    launch = { says: { isAuditing: 0 } };
    await open();
    ManageCtl.gameData.setPassLvByDevLv(-1);
    await open();
    expect([ManageCtl.gameData.getCurDevId(), ManageCtl.gameData.getCurLevelId()]).toEqual([-2, 2]);
    for (const level of [-2, -3]) ManageCtl.gameData.setPassLvByDevLv(level); // the list has no fourth
    await open();
    expect(ManageCtl.gameData.getCurDevId()).toBe(-1);
  });

  test('begins in the first level at some hosts, and waits there for the code of all levels', async () => {
    const pieces: string[] = [];
    let failures = 2;
    vi.spyOn(subpackages, 'load').mockImplementation(async name => {
      if (name === 'levelScript' && failures-- > 0) throw new Error('offline');
      pieces.push(name);
    });
    await open('KS_belox');
    expect(screens()).toEqual(['gameView']);
    expect(pieces).toEqual([
      'mainScript',
      'commonScript',
      'level3Script',
      'levelScript',
      'level4Script',
      'level5Script',
    ]);
    await open('KS_belox');
    expect(screens()).toEqual(['levelView', 'mainPageView']);
  });

  test('waits for the iOS app to tell its record and version, but not for ever', async () => {
    const page = globalThis as {
      iOSSendUserMsg?: (record: unknown) => void;
      sendBMSVersion?: (version: string) => void;
    };
    await open('IOS', 5);
    page.iOSSendUserMsg!('{"_gold":5,"_openGameCount":2}');
    await play(1);
    expect(canvas()).toBeUndefined();
    page.sendBMSVersion!(build.BMS_VERSION);
    await play(1);
    expect([screens(), ManageCtl.gameData.getGold()]).toEqual([['levelView', 'mainPageView'], 5]);

    await open('IOS');
    page.sendBMSVersion!(build.BMS_VERSION);
    page.iOSSendUserMsg!(0); // a new player
    await play(1);
    expect([screens(), ManageCtl.gameData.getOpenGameCount()]).toEqual([['gameView'], 2]);

    await open('IOS', 12);
    expect([screens(), notices()]).toEqual([['gameView'], ['没有读到存档，先玩起来吧']]);
    ManageCtl.gameData.setPassLvByDevLv(-2);
    ManageCtl.gameData.addGold(3);
    page.iOSSendUserMsg!('{"_gold":5,"_passLvList":{"-1":1}}'); // late, but not too late
    expect([ManageCtl.gameData.getGold(), ManageCtl.gameData.getPassLvCount()]).toEqual([8, 2]);

    await open('IOS', 12);
    ManageCtl.gameData.setSignInDone();
    page.iOSSendUserMsg!('{"_gold":5,"_loginDay":3,"_lastLoginDate":1,"_signInInfo":{"index":2,"done":1}}'); // of another day
    expect(ManageCtl.gameData.getSignInInfo()).toMatchObject({ index: 3, done: 1 });

    await open('IOS', 12);
    page.iOSSendUserMsg!(0);
    expect(ManageCtl.gameData.getOpenGameCount()).toBe(2);

    await open('IOS_HW', 9); // no version either
    expect([screens(), notices(), ManageCtl.bmsCtl.getIsAuditing()]).toEqual([['gameView'], [], false]);
  });

  test('tells of a bad line and goes on when it is better', async () => {
    broken = ['type1_0', 'mainPageView'];
    await open(undefined, 1.5);
    expect([screens(), notices()]).toEqual([[], ['网络不太好，正在重试']]);
    broken = [];
    await play(15);
    expect([screens(), notices()]).toEqual([['levelView', 'mainPageView'], []]);
  });
});

describe('screens', () => {
  test('there is one of each, however often it is asked for', async () => {
    await open();
    for (let i = 0; i < 3; i++) tap('showPopup_setView');
    await play(0.2);
    tap('showPopup_setView');
    expect(screens().filter(name => name === 'popup_setView').length).toBe(1);
    expect(told.filter(([name]) => name === 'popup_setView').length).toBe(1);

    ManageCtl.uiManage.hideUI2('popup_setView');
    expect(screens()).not.toContain('popup_setView');
    tap('showPopup_setView');
    expect(screens().at(-1)).toBe('popup_setView');
    canvas().child('popup_setView')!.destroy(); // by somebody who forgot to say so
    tap('showPopup_setView');
    await play(0.1);
    expect(screens().at(-1)).toBe('popup_setView');
  });

  test('one that cannot be had keeps nobody from the others, and comes later', async () => {
    await open();
    broken = ['popup_setView'];
    tap('showPopup_setView');
    await play(1);
    expect(notices()).toEqual(['网络不太好，正在重试']);
    tap('showPopup_inviteView');
    await play(0.2);
    expect(screens().at(-1)).toBe('popup_inviteView');
    broken = [];
    await play(5);
    expect(screens()).toContain('popup_setView');
  });

  test('a page takes the place of the last one; where it only closes, the levels come back', async () => {
    await open();
    const { myMsgCtl, uiManage } = ManageCtl;
    myMsgCtl.emit('showGameView');
    await play(0.1);
    expect(screens()).toEqual(['gameView']);
    myMsgCtl.emit('showLevelView', { showPlotLv: true, plotId: 1 });
    await play(0.2);
    expect(screens()).toEqual(['levelView', 'plotView', 'mainPageView', 'popup_plotLevelView']);
    expect(told.at(-1)).toEqual(['popup_plotLevelView', { plotId: 1 }]);

    for (const name of ['popup_plotLevelView', 'plotView', 'levelView']) uiManage.gotoDestroyUI(name);
    await play(0.2);
    expect(screens()).toEqual(['levelView', 'mainPageView']);
  });

  test('of two pages that are still on their way the later one counts', async () => {
    await open();
    broken = ['plotView'];
    ManageCtl.myMsgCtl.emit('showPlotView');
    await play(0.1);
    ManageCtl.myMsgCtl.emit('showPopup_taskView');
    await play(0.1);
    broken = [];
    await play(3);
    expect(screens()).toEqual(['levelView', 'popup_taskView', 'mainPageView']);
  });
});

describe('small things', () => {
  test('a message reaches whoever listens, also those who come or go because of it', () => {
    const bus = new MyMsgCtl();
    const heard: string[] = [];
    const hear = (name: string, act = () => {}) => {
      const handler = (id: number) => {
        heard.push(`${name} ${id}`);
        act();
      };
      bus.on('clickModeItem', handler, heard);
      return handler;
    };
    const first = hear('first', () => {
      bus.off('clickModeItem', first, heard);
      bus.off('clickModeItem', second, heard);
      bus.on('clickModeItem', () => void heard.push('late'));
    });
    const second = hear('second');
    const third = hear('third');
    bus.on('clickModeItem', third, heard);
    bus.off('clickModeItem', third, 'somebody else');
    bus.emit('clickModeItem', 3);
    expect(heard).toEqual(['first 3', 'third 3', 'third 3', 'late']);
    bus.off('clickModeItem', third, heard);
    bus.emit('clickModeItem', 4);
    expect(heard.slice(4)).toEqual(['third 4', 'late']);
  });

  test.each([
    ['H5_NO_ADS_lirum', {}, 'type1_0'],
    ['H5_NO_ADS_lirum', { type1order: [0, 0, 5] }, 'type1_2'],
    ['H5_NO_ADS_lirum', { type1order: 'nonsense' }, 'type1_0'],
    ['WX', {}, 'type1'],
    ['WX', { type1weight: 0, type1_3weight: '5' }, 'type1_3'],
    ['WX', { type1weight: 0 }, 'type1'],
  ] as const)('on %s the server chooses the order of levels by %j, once', async (target, weights, order) => {
    launch = { says: { isAuditing: 1, ...weights } };
    await open(target);
    expect(ManageCtl.getModeNameByModeId(1)).toBe(order);
    launch = { says: { isAuditing: 1, type1order: [0, 1, 0], type1weight: 0, type1_1weight: 1 } };
    await open(target);
    expect(ManageCtl.getModeNameByModeId(1)).toBe(order);
    expect([-1, 7, 8].map(mode => ManageCtl.getModeNameByModeId(mode))).toEqual(['all', 'type7', '']);
  });

  test('notices rise, stay a moment and go; long ones wrap', async () => {
    await open();
    const { persistRootNode } = ManageCtl;
    for (const text of ['关卡加载中，请稍后重试', '现在还不能喂她，先去冰箱里找找有没有能吃的东西'])
      persistRootNode.showTipsUI(text);
    await play(0.3);
    const shown = persistRootNode.node.children.filter(({ name, live }) => name === 'tipsNode' && live);
    expect(shown.map(({ y }) => Math.round(y))).toEqual([150, 150]);
    expect(shown.map(node => node.find('bg_tip/lbTips')!.width < 650)).toEqual([true, false]);
    await play(1.2);
    expect(notices()).toEqual([]);
    for (let i = 0; i < 9; i++) persistRootNode.showTipsUI('又来了');
    await play(1.5);
    expect(persistRootNode._tipsPool.size).toBe(3);
  });

  test('a button acts once in its guard time, and always sounds', async () => {
    await open();
    const sound = vi.spyOn(ManageCtl.persistRootNode, 'playBtnSound');
    const press = () => myBtnClick.instance.baseBtnClick('someView-btnGo');
    expect([press(), press(), myBtnClick.instance.baseBtnClick('someView-btnClose')]).toEqual([true, false, true]);
    clock.advance(999);
    expect(press()).toBe(false);
    clock.advance(1);
    expect([press(), sound.mock.calls.length]).toEqual([true, 5]);
  });

  test('the sound of buttons comes later when it could not be had at the start', async () => {
    broken = ['click', 'CLICK'];
    await open();
    const { persistRootNode } = ManageCtl;
    expect(persistRootNode.buttonSound).toBeUndefined();
    broken = [];
    persistRootNode.playBtnSound();
    await play(0.1);
    const sound = vi.spyOn(audio, 'play');
    persistRootNode.playBtnSound();
    expect(sound).toHaveBeenCalledOnce();
  });

  test.each([
    [0, true, []],
    [1, false, ['播放中途退出']],
    [-1, false, ['暂无广告，敬请期待']],
    [-2, false, []],
    [-3, false, ['暂无广告，敬请期待']],
  ] as const)('a video that ends with %i', async (code, paid, words) => {
    await open();
    const heard: string[] = [];
    for (const event of ['dexo_pause_game', 'dexo_resume_game']) events.on(event, () => heard.push(event));
    vi.spyOn(ManageCtl, 'ads', 'get').mockReturnValue({ ...ManageCtl.ads, playVideo: answer => answer(code) });
    const reward = vi.fn();
    ManageCtl.playVideo(reward);
    await play(0.1);
    expect([reward.mock.calls.length === 1, notices(), heard]).toEqual([
      paid,
      words,
      ['dexo_pause_game', 'dexo_resume_game'],
    ]);
  });

  test('music waits for its switch, and keeps silent in a level that began while it was on its way', async () => {
    await open();
    const { audioManager } = ManageCtl;
    const start = vi.spyOn(audio, 'playMusic');
    const volumes = () => start.mock.calls.map(([, volume]) => volume);
    audioManager.resumeBGM(); // nothing was asked for yet
    audioManager.isMusicOn = false;
    await audioManager.PlayBGM('a_homeBg');
    expect(volumes()).toEqual([]);
    audioManager.isMusicOn = true;
    audioManager.resumeBGM();
    await play(0.5);
    await audioManager.PlayBGM('a_homeBg');
    expect(volumes()).toEqual([0.7, 0.5]);

    audioManager.PlayBGM('a_bg2');
    audioManager.pauseBGM();
    await play(0.5);
    expect([volumes().length, audio.count]).toEqual([2, 0]);
  });

  test('developers jump to a level by its BaseID, and try again where there is none', async () => {
    await open();
    const { gameData } = ManageCtl;
    const place = () => [gameData.getCurModeId(), gameData.getCurDevId(), gameData.getCurLevelId()];
    events.emit('showDebugView', '-7');
    await play(0.2);
    expect([place(), screens()]).toEqual([[3, -7, 2], ['gameView']]);
    events.emit('showDebugView', -99);
    await play(0.2);
    expect([place(), screens(), notices()]).toEqual([[3, -7, 2], ['gameView', 'debugView'], ['没有此开发关卡']]);
  });

  test('love fades while the player is away', async () => {
    await open();
    const { gameData } = ManageCtl;
    gameData.addLoveCount(10);
    gameData.setLoveInfoOfflineTime(Math.floor(clock.now() / 1000) - 5400);
    events.emit('shown');
    events.emit('shown');
    expect(gameData.getLoveInfo()).toEqual({ count: expect.closeTo(2.5, 2), offline: -1 });
  });
});
