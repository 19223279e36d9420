import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { assets } from '../../../engine/assets.ts';
import { audio } from '../../../engine/audio.ts';
import { clock } from '../../../engine/clock.ts';
import { Component } from '../../../engine/component.ts';
import { onError } from '../../../engine/errors.ts';
import { events } from '../../../engine/events.ts';
import { boxHolds } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import { Node } from '../../../engine/node.ts';
import { findComponentsWith } from '../../../engine/prefab.ts';
import { seed } from '../../../engine/random.ts';
import { stage } from '../../../engine/stage.ts';
import { MemoryStore, storage } from '../../../engine/storage.ts';
import { fingers, takersAt } from '../../../engine/touch.ts';
import { live, notices, openPage, play, read, shown, tap, turn } from '../../../player/house.ts';
import { ORDER } from '../../../workshop/order.ts';
import { quickFiles } from '../../../workshop/quick.ts';
import { levelEvents } from '../../common/levelEvents.ts';
import { buttonColumns } from '../../common/window.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { findModule } from '../../modules.ts';
import { MyConstans } from '../../SdkConfig.ts';
import { network } from '../../services/http.ts';
import { current } from '../../stagecraft/ZcTipHelper.ts';
import type { ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';
import { startGame } from '../../start.ts';
import { subpackages } from '../start/MyLoadSubAssetsCtl.ts';

const [FIRST, SECOND] = ORDER as readonly [number, number];
/** Two minutes to find everybody. */
const TIMED = 24866;
/** It counts down by itself. */
const WITH_ITS_OWN_TIME = 30281;
const WITH_A_PICTURE_TIP = 28809;
const CARRIED = 28687;
const WITH_ITS_OWN_MUSIC = 25487;
const [WITHOUT_TIPS, WITH_SLOW_DOWN] = [29186, 27651];

/** Addresses with this in them cannot be had. */
let broken: string | undefined;
const popups = () => shown().filter(name => name.startsWith('popup_'));

async function enter(level: number): Promise<void> {
  const { gameData, myMsgCtl } = ManageCtl;
  gameData.setCurModeId(1);
  gameData.setCurDevId(-level);
  gameData.setCurLevelId(ORDER.indexOf(level) + 1);
  myMsgCtl.emit('showGameView');
  await play(4);
}

beforeEach(async () => {
  clock.reset(Date.UTC(2026, 0, 15, 10));
  seed(1);
  storage.store = new MemoryStore();
  broken = undefined;
  findComponentsWith(findModule);
  network.send = async address => Response.json({ data: address.includes('config/info') ? { isAuditing: 1 } : {} });
  const files = quickFiles();
  const text = (address: string) =>
    broken && address.includes(broken) ? Promise.reject(new Error('404')) : files.text(address);
  assets.files = { ...files, text };
  onError(error => {
    throw error;
  });
  for (const channel of ['info', 'warn', 'log'] as const) vi.spyOn(console, channel).mockImplementation(() => {});
  openPage();
  startGame();
  await play(4);
});
afterEach(() => void vi.restoreAllMocks());

test('the time stands still under a popup, and a video gives more of it when it is up', async () => {
  await enter(TIMED);
  const before = read('lbTime');
  await play(10);
  expect([before, read('lbTime')]).toEqual(['倒计时:00:57', '倒计时:00:47']);
  await tap('btnBack');
  const stopped = read('lbTime');
  await play(30);
  expect([popups(), read('lbTime')]).toEqual([['popup_gameBackView'], stopped]);
  await tap('btnClose');
  await play(107);
  expect([popups(), read('lbTime')]).toEqual([['popup_gameTimeOutView'], '倒计时:00:00']);
  await tap('btnAddTime', 1.6, live('popup_gameTimeOutView'));
  expect(popups()).toEqual([]);
  await play(5);
  expect(read('lbTime')).toMatch(/^倒计时:00:2\d$/);
});

test('the time begins when the level is seen', async () => {
  const { texture } = assets.files;
  const held: (() => void)[] = [];
  assets.files.texture = async address => {
    await new Promise<void>(resolve => held.push(resolve));
    return texture(address);
  };
  const { gameData, myMsgCtl } = ManageCtl;
  gameData.setCurDevId(-TIMED);
  myMsgCtl.emit('showGameView');
  const wait = async (seconds: number) => {
    for (let t = 0; t < seconds * 20; t++) {
      await turn();
      if (!live('contentNode')?.children.length) for (const letGo of held.splice(0)) letGo(); // of the screen
      stage.step(1 / 20);
    }
  };
  await wait(20);
  expect([live('contentNode')!.children[0]!.opacity, read('lbTime')]).toEqual([0, '倒计时:01:00']);
  assets.files.texture = texture;
  for (const letGo of held) letGo();
  await play(10);
  expect(read('lbTime')).toMatch(/^倒计时:00:5\d$/);
});

test.each([
  [390, 844],
  [750, 1334],
  [1920, 1080],
])('in a window of %i × %i the buttons lie where levels leave room for them', async (width, height) => {
  stage.fit(width, height);
  await enter(TIMED);
  for (const [i, names] of [
    ['btnBack', 'btnAddTime'],
    ['btnTip', 'btnSkip'],
  ].entries()) {
    const room = buttonColumns()[i]!;
    const corners = names.flatMap(name => live(name)!.worldCorners());
    expect(corners.filter(corner => !boxHolds(room, corner))).toEqual([]);
  }
});

test('time that comes late, when it is up already, brings the player back to the level', async () => {
  let arrive: (() => void) | undefined;
  vi.spyOn(ManageCtl, 'playVideo').mockImplementation(watched => void (arrive = () => watched!(true)));
  await enter(TIMED);
  await tap('btnAddTime');
  await play(120);
  expect(popups()).toEqual(['popup_gameTimeOutView']);
  arrive!();
  await play(0.1);
  expect([popups(), read('lbTime')]).toEqual([[], '倒计时:00:30']);
});

test('where pieces lie about, the time begins with the first one that is picked up', async () => {
  await enter(22754);
  await play(20);
  const before = read('lbTime');
  const { x, y } = live('item1')!.worldMiddle;
  fingers.start(stage.root, 1, { x, y });
  fingers.move(1, { x: x + 30, y: y + 30 });
  fingers.end(1, { x: x + 30, y: y + 30 });
  await play(10);
  expect([before, read('lbTime')]).toEqual(['倒计时:02:00', '倒计时:01:50']);
});

test('a level that counts down by itself shows its time', async () => {
  await enter(WITH_ITS_OWN_TIME);
  expect(live('lblTime')).toBeDefined();
});

describe('a tip', () => {
  test('costs a tip of the bag, and a video when that is empty', async () => {
    const { gameData } = ManageCtl;
    const video = vi.spyOn(ManageCtl, 'playVideo');
    gameData.addPropById(MyConstans.propId.tip, 1);
    await enter(FIRST);
    for (const _ of ['bought', 'still there']) await tap('btnTip');
    expect([gameData.getPropCountById(MyConstans.propId.tip), video.mock.calls.length]).toEqual([0, 0]);
    expect(read('lbTip')).toBeTruthy();
    levelEvents.emit('zc_tips_delete', true);
    await tap('btnTip');
    expect(video).toHaveBeenCalledOnce();
  });

  test('that is not there costs nothing', async () => {
    const video = vi.spyOn(ManageCtl, 'playVideo');
    await enter(FIRST);
    const helper = current.ZcTipsHelper!;
    for (const step of [...helper.idList]) helper.delete(step); // all is done, and the closing scene plays
    await tap('btnTip', 0.3);
    expect([notices(), video.mock.calls.length, live('tipNode')]).toEqual([['暂无提示'], 0, undefined]);
  });

  test('comes when something can be done, stays until that is done, and is kept if nothing can', async () => {
    const { gameData } = ManageCtl;
    gameData.addPropById(MyConstans.propId.tip, 2);
    await enter(FIRST);
    const level = live('contentNode')!.children[0]!.components[0] as unknown as ZovivLevelBase;
    const speaks = vi.spyOn(level, 'isBusy', 'get').mockReturnValue(true);
    const helper = current.ZcTipsHelper!;
    await tap('btnTip');
    const promise = read('lbTip');
    live('tipNode')!.active = false; // as after a loss
    await tap('btnTip');
    expect(gameData.getPropCountById(MyConstans.propId.tip)).toBe(1); // nobody pays for it twice
    speaks.mockReturnValue(false);
    await play(0.1);
    const text = read('lbTip');
    expect([promise, text]).toEqual(['提示马上就来', helper.get([helper.told!])]);
    helper.delete(helper.idList.find(id => id !== helper.told)!);
    expect(read('lbTip')).toBe(text);
    helper.delete(helper.told!);
    expect(live('tipNode')).toBeUndefined();
    speaks.mockReturnValue(true);
    await tap('btnTip');
    levelEvents.emit('game_success2');
    expect([gameData.getPropCountById(MyConstans.propId.tip), live('tipNode')]).toEqual([1, undefined]);
  });

  test('may be a picture', async () => {
    await enter(WITH_A_PICTURE_TIP);
    await tap('btnTip');
    const tip = live(`vulko_qiv_tip-${WITH_A_PICTURE_TIP}`)!;
    expect(popups()).toEqual(['popup_gameTipsView']);
    expect([...tip.all()].flatMap(node => node.get(Label)?.text ?? [])).toContain('60');
    await tap('btnOk');
    expect(popups()).toEqual([]);
  });
});

describe('helps', () => {
  test('are not sold where there is nothing to help with', async () => {
    const video = vi.spyOn(ManageCtl, 'playVideo').mockImplementation(() => {});
    await enter(TIMED);
    const level = live('contentNode')!.children[0]!;
    Object.assign(level.components[0]!, { state: 'over' }); // the ending is told
    await tap('btnAddTime', 0.5);
    level.destroy(); // the next one is on its way
    await play(1);
    await tap('btnAddTime', 0.5);
    expect([notices(), video.mock.calls.length]).toEqual([['暂不可用'], 0]);
  });

  test('of a level that was begun again meanwhile pay for later', async () => {
    const helps = [vi.fn(), vi.fn()] as const;
    const arrive: (() => void)[] = [];
    vi.spyOn(ManageCtl, 'playVideo').mockImplementation(watched => void arrive.push(() => watched!(true)));
    await enter(FIRST);
    levelEvents.emit('rewardVideo', helps[0], 'StopMove10s');
    arrive.shift()!();
    levelEvents.emit('rewardVideo', helps[1], 'StopMove10s');
    levelEvents.emit('onRestartBtn2');
    await play(2);
    arrive.shift()!();
    expect(helps.map(help => help.mock.calls.length)).toEqual([1, 0]);
    expect(ManageCtl.gameData.getPropCountById(MyConstans.propId.tip)).toBe(1);
  });

  test.each([
    ['with a clock of the game has more time to sell', 27494, 'btnAddTime', 'btnSlowDown'],
    ['without one can be slowed down', 28047, 'btnSlowDown', 'btnAddTime'],
  ])('of a level whose walls come by themselves: one %s', async (_, level, sold, other) => {
    await enter(level);
    expect([live(sold) !== undefined, live(other) !== undefined]).toEqual([true, false]);
  });

  test('are there again after a level without them, and let touches through when they are hidden', async () => {
    openPage('H5_NO_ADS');
    startGame();
    await play(4);
    await enter(WITHOUT_TIPS);
    expect(live('btnTip')).toBeUndefined();
    ManageCtl.gameData.setCurDevId(-WITH_SLOW_DOWN);
    ManageCtl.myMsgCtl.emit('gameNextLevel');
    await play(4);
    const takesTouches = () => {
      const { node } = live('btnTip')!.components[0]!;
      return [...takersAt(stage.root, node.worldMiddle)].includes(node);
    };
    const seen: boolean[] = [takesTouches()];
    for (const _ of ['hidden', 'back']) {
      await tap('toggleHideBtn');
      seen.push(takesTouches());
    }
    expect(seen).toEqual([true, false, true]);
  });
});

test('a level that is skipped plays no music any more', async () => {
  await enter(FIRST);
  await tap('btnSkip', 4); // other sounds have an end
  expect(audio.count).toBe(0);
});

test('where a mode has its own music, that of its levels is silent, and the home goes back to its own', async () => {
  openPage('H5_NO_ADS_morul');
  startGame();
  await play(4);
  const { gameData, audioManager, myMsgCtl } = ManageCtl;
  gameData.setCurModeId(5);
  gameData.setCurDevId(-WITH_ITS_OWN_MUSIC);
  const begin = vi.spyOn(audio, 'play');
  myMsgCtl.emit('showGameView');
  await play(4);
  const loops = begin.mock.calls.flatMap(([, options]) => (options?.loop ? [options.volume] : []));
  expect([audioManager.m_curMusicPath, loops]).toEqual(['a_bg2', [0]]);
  myMsgCtl.emit('showBuildView');
  await play(1);
  expect(audioManager.m_curMusicPath).toBe('a_homeBg');
});

test('a loss offers what there is: to go on from the mistake, or only to try again', async () => {
  const revive = vi.fn();
  await enter(SECOND);
  levelEvents.emit('levelFailEvent', '被妈妈抓到了', revive);
  await play(1);
  expect([read('lbText'), live('btnRevive') !== undefined]).toEqual(['被妈妈抓到了', true]);
  await tap('btnRevive');
  expect([popups(), revive.mock.calls.length]).toEqual([[], 1]);
  levelEvents.emit('levelFailEvent', '');
  await play(1);
  expect([read('lbText'), live('btnRevive')]).toEqual(['你失败了', undefined]);
  const lost = live('contentNode')!.children[0]!;
  await tap('btnReplay');
  expect([popups(), lost.valid, live('contentNode')!.children.length]).toEqual([[], false, 1]);
});

test('a second tap on 哪里错了 does not press the button that comes under the finger', async () => {
  const revive = vi.fn();
  await enter(SECOND);
  levelEvents.emit('level_setFailTips', '拖动拳套到教鞭，'.repeat(10));
  levelEvents.emit('levelFailEvent', '', revive);
  await play(1);
  const place = live('btnWhatWrong')!.worldMiddle;
  await tap('btnWhatWrong', 0.3);
  fingers.start(stage.root, 1, place);
  fingers.end(1);
  await play(1);
  expect([popups(), revive.mock.calls.length]).toEqual([['popup_gameLoseView'], 0]);
  await tap('btnRevive');
  expect(revive).toHaveBeenCalledOnce();
});

test('whoever goes on from a mistake of the last seconds has time to play, and is not told of it again', async () => {
  await enter(TIMED);
  await play(55);
  levelEvents.emit('level_setFailTips', '拖动拳套到教鞭');
  levelEvents.emit('levelFailEvent', '', () => {});
  await play(1.5); // the next second has just begun
  await tap('btnRevive', 0.1);
  expect([popups(), read('lbTime')]).toEqual([[], '倒计时:00:30']);
  levelEvents.emit('levelFailEvent', '');
  await play(1);
  expect([popups(), live('btnWhatWrong')]).toEqual([['popup_gameLoseView'], undefined]);
});

test.each([
  ['lost', () => levelEvents.emit('levelFailEvent', '')],
  ['won', () => levelEvents.emit('game_success2')],
  ['out of time', () => ManageCtl.myMsgCtl.emit('showPopup_gameTimeOutView')],
  ['broken off, as a file is missing,', () => levelEvents.emit('game_asset_download_fail')],
])('the way back leads from a level that is %s to the list', async (_, end) => {
  await enter(SECOND);
  end();
  await play(5);
  events.emit('back', { isTaken: false });
  await play(1);
  expect(shown()).toEqual(['levelView', 'mainPageView']);
});

test('behind a popup nothing moves, and goes on after it', async () => {
  await enter(FIRST);
  const level = live('contentNode')!.children[0]!;
  let [frames, seconds] = [0, 0];
  const watch = level.put(
    new (class extends Component {
      override update() {
        frames++;
      }
    })(),
  );
  watch.every(1, () => void seconds++);
  await tap('btnBack');
  const before = [frames, seconds];
  await play(5);
  expect([frames, seconds]).toEqual(before);
  await tap('btnClose');
  await play(2);
  expect([frames > before[0]!, seconds > before[1]!]).toEqual([true, true]);
});

test('what is carried when a popup comes up is back in its place, and nobody has let go of it', async () => {
  await enter(CARRIED);
  const thing = live('gold1')!;
  const home = thing.worldPosition;
  fingers.start(stage.root, 2, thing.worldMiddle);
  fingers.move(2, live('area_1')!.worldMiddle);
  await play(0.1);
  expect(thing.worldPosition).not.toEqual(home);
  await tap('btnBack');
  fingers.end(2, live('area_1')!.worldMiddle);
  await tap('btnClose');
  await play(2);
  expect([popups(), current.ZcTipsHelper!.delete_ids, thing.worldPosition]).toEqual([[], [], home]);
});

test('the time stands still as soon as the level is decided', async () => {
  await enter(TIMED);
  const level = live('contentNode')!.children[0]!.components[0] as { state?: string };
  level.state = 'over';
  await play(1);
  const left = read('lbTime');
  await play(130);
  expect([popups(), read('lbTime')]).toEqual([[], left]);
  levelEvents.emit('game_success2');
  await play(2);
  expect(popups()).toContain('popup_gameWinView');
});

test('when the time is up nobody goes on playing, and the popup comes as soon as the last move is told', async () => {
  await enter(TIMED);
  const root = live('contentNode')!.children[0]!;
  const level = root.components[0] as { state?: string };
  level.state = 'checkWin';
  await play(130);
  expect([popups(), read('lbTime')]).toEqual([[], '倒计时:00:00']);
  expect(takersAt(stage.root, { x: 375, y: 600 }).next().value!.name).toBe('ended');
  level.state = 'waitTouch';
  await play(0.1);
  expect(popups()).toEqual(['popup_gameTimeOutView']);
  await play(0.5);
  await tap('btnAddTime', 1.6, live('popup_gameTimeOutView'));
  expect([popups(), root.child('ended')]).toEqual([[], undefined]);
});

test('whoever goes on before the next level is known gets there, with his gold', async () => {
  const { gameData } = ManageCtl;
  await enter(FIRST);
  const gold = gameData.getGold();
  let tell: (() => void) | undefined;
  const find = gameData.getNextDevLv.bind(gameData);
  vi.spyOn(gameData, 'getNextDevLv').mockImplementation(async (...place) => {
    await new Promise<void>(resolve => {
      tell = resolve;
    });
    return find(...place);
  });
  levelEvents.emit('game_success2');
  await play(1);
  await tap('btnNext');
  expect([popups(), gameData.getGold() - gold]).toEqual([expect.arrayContaining(['popup_gameWinView']), 100]);
  tell!();
  await play(2);
  expect([popups(), gameData.getCurDevId()]).toEqual([[], -SECOND]);
});

test('a video that comes when another level is played pays for later and leaves that one alone', async () => {
  const { gameData, ads } = ManageCtl;
  const arrive: (() => void)[] = [];
  vi.spyOn(ManageCtl, 'ads', 'get').mockReturnValue({
    ...ads,
    playVideo: answer => void arrive.push(() => answer(0)),
  });
  await enter(FIRST);
  await tap('btnTip');
  await tap('btnSkip');
  gameData.setCurDevId(-SECOND);
  ManageCtl.myMsgCtl.emit('gameNextLevel');
  await play(4);
  const tell = vi.spyOn(ManageCtl.platform.instance, 'sendEventShuShu');
  for (const come of arrive) come();
  await play(0.2);
  expect(tell.mock.calls).toEqual([
    ['reward_btn', expect.objectContaining({ devid: -FIRST, scene: 'tip' })],
    ['reward_btn', expect.objectContaining({ devid: -FIRST, scene: 'skip' })],
  ]);
  expect([arrive.length, popups(), live('tipNode')]).toEqual([2, [], undefined]);
  expect([gameData.getPropCountById(MyConstans.propId.tip), read('lbPropTip')]).toEqual([2, '2']);
});

test('a pass is paid once and opens the next level', async () => {
  const { gameData } = ManageCtl;
  await enter(FIRST);
  const gold = gameData.getGold();
  for (const button of ['btnReplay', 'btnNext']) {
    levelEvents.emit('game_success2');
    await play(2);
    expect([popups(), gameData.getGold() - gold]).toEqual([expect.arrayContaining(['popup_gameWinView']), 100]);
    await tap(button);
  }
  await play(2);
  expect([gameData.getCurDevId(), gameData.getPassLvCount(), popups()]).toEqual([-SECOND, 1, []]);
  expect(live('contentNode')!.children.map(({ name }) => name)).toEqual([`Level-${SECOND}`]);
});

describe('a won level whose popup does not come', () => {
  test.each([
    ['goes home', () => tap('btnBack'), 'btnClose2'],
    ['goes home by the way back of the device', () => events.emit('back', { isTaken: false }), 'btnClose2'],
    ['begins again', () => tap('btnBack'), 'btnReplay'],
  ])('has brought all that it brings, once, to whoever %s', async (_, leave, button) => {
    const { gameData } = ManageCtl;
    await enter(FIRST);
    const gold = gameData.getGold();
    const brought = () => [
      gameData.getMainPassLvCount(),
      gameData.getGold() - gold,
      gameData.checkDevLvIsUnlock(-SECOND),
      gameData.getCurWaitBuildId(),
    ];
    expect(brought()).toEqual([0, 0, false, 1]);
    broken = 'popup_gameWinView';
    levelEvents.emit('game_success2');
    await play(1);
    await leave();
    await play(1);
    await tap(button, 3);
    expect(brought()).toEqual([1, 100, true, 2]);
    broken = undefined;
    await play(20);
    expect(popups()).toEqual([]); // a late one would cover what is played now
    await enter(FIRST);
    levelEvents.emit('game_success2');
    await play(2);
    expect([popups(), brought()]).toEqual([['popup_gameWinView'], [1, 100, true, 2]]);
  });

  test('is kept for whoever leaves while its mark is still to be seen', async () => {
    const { gameData } = ManageCtl;
    await enter(FIRST);
    (live('contentNode')!.children[0]!.components[0] as ZovivLevelBase).playRight(undefined, 1);
    await play(0.5);
    for (const button of ['btnBack', 'btnClose2']) await tap(button);
    await play(2);
    expect([popups(), gameData.getMainPassLvCount(), gameData.checkDevLvIsUnlock(-SECOND)]).toEqual([[], 1, true]);
  });

  test('counts for the challenge of the day and for a story', async () => {
    const { gameData } = ManageCtl;
    broken = 'popup_gameWinView';
    await enter(FIRST);
    gameData.isPlotLvFlag = true;
    levelEvents.emit('game_success2');
    gameData.isChallengeFlag = true;
    levelEvents.emit('game_success2');
    expect([gameData.getPlotDataById(1).passLv, gameData.dailyChallengeIsDone(), gameData.getGold()]).toEqual([
      1,
      true,
      0,
    ]);
  });
});

test('a picture tip whose popup is still on its way is paid once, and kept by whoever leaves', async () => {
  const { gameData } = ManageCtl;
  const tips = () => gameData.getPropCountById(MyConstans.propId.tip);
  gameData.addPropById(MyConstans.propId.tip, 2);
  await enter(WITH_A_PICTURE_TIP);
  broken = 'popup_gameTipsView';
  for (const _ of ['bought', 'asked for again']) await tap('btnTip');
  expect(tips()).toBe(1);
  levelEvents.emit('onRestartBtn2');
  expect(tips()).toBe(2);
  await play(4);
  await tap('btnTip');
  broken = undefined;
  await play(20);
  expect([tips(), popups()]).toEqual([1, ['popup_gameTipsView']]);
});

test('a new player who comes before the code of the levels sees that it is on its way', async () => {
  let arrive = () => {};
  const isThere = new Promise<void>(resolve => (arrive = resolve));
  vi.spyOn(subpackages, 'load').mockImplementation(name => (name === 'mainScript' ? Promise.resolve() : isThere));
  storage.store = new MemoryStore();
  openPage('KS');
  startGame();
  await play(6);
  const isWaiting = () => live('busyNode') !== undefined;
  expect([shown(), live('contentNode')!.children.length, isWaiting()]).toEqual([['gameView'], 0, true]);
  arrive();
  await play(4);
  expect([live('contentNode')!.children.length, isWaiting()]).toEqual([1, false]);
});

test('a node more in a screen stops no level, and a popup does', async () => {
  await enter(FIRST);
  const content = live('contentNode')!;
  for (const screen of [live('gameView')!, live('gameView')!.parent!]) screen.add(new Node('something'));
  await play(0.1);
  expect(content.still).toBe(false);
  ManageCtl.myMsgCtl.emit('showPopup_setView');
  await play(0.5);
  expect(content.still).toBe(true);
});

test('a video leads past a level that cannot be had', async () => {
  broken = `level-${FIRST}`;
  await enter(FIRST);
  await tap('btnSkip');
  expect(popups()).toContain('popup_gameWinView');
});

test('a level that cannot be had is told, and comes when the line is better', async () => {
  broken = `level-${FIRST}`;
  const told = vi.spyOn(ManageCtl.persistRootNode, 'tellOfBadLine');
  await enter(FIRST);
  const isWaiting = () => live('busyNode') !== undefined;
  expect([live('contentNode')!.children, told.mock.calls.length > 0, isWaiting()]).toEqual([[], true, true]);
  broken = undefined;
  await play(20);
  expect([live('contentNode')!.children.length, isWaiting()]).toEqual([1, false]);
});

test('a popup that comes late is about the last touch, and never comes over a level', async () => {
  const { myMsgCtl, gameData } = ManageCtl;
  const ask = (level: number) => myMsgCtl.emit('showPopup_unlockLvView', { devLv: -level, levelId: 1 });
  const startAnew = async () => {
    broken = 'popup_unlockLvView';
    openPage();
    startGame();
    await play(4);
  };
  await startAnew();
  ask(FIRST);
  await play(3);
  ask(SECOND);
  await play(1);
  broken = undefined;
  await play(20);
  const name = live('lbLevelName', live('popup_unlockLvView'))?.get(Label)?.text;
  expect(name).toBe(gameData.getLevelInfoByDevLv(-SECOND)!.Name);
  await startAnew();
  ask(FIRST);
  await enter(SECOND);
  broken = undefined;
  await play(20);
  expect(popups()).toEqual([]);
});

test('the next mode begins with its first level, also where a list to play again is on and empty', async () => {
  openPage('H5_NO_ADS');
  startGame();
  await play(4);
  const { gameData, myMsgCtl } = ManageCtl;
  gameData.setResetLvFlag(1);
  const last = Object.values((await myJsonCtl.getJson('type2'))!).at(-1)!;
  gameData.setCurModeId(2);
  gameData.setCurDevId(last.BaseID);
  gameData.setCurLevelId(last.id);
  myMsgCtl.emit('showGameView');
  await play(4);
  levelEvents.emit('game_success2');
  await play(2);
  await tap('btnNext');
  expect([gameData.getCurModeId(), gameData.getCurLevelId()]).toEqual([3, 1]);
});
