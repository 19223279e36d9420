import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { assets } from '../../engine/assets.ts';
import { audio } from '../../engine/audio.ts';
import { onError } from '../../engine/errors.ts';
import { events } from '../../engine/events.ts';
import { Mask } from '../../engine/mask.ts';
import { Node } from '../../engine/node.ts';
import { Texture } from '../../engine/picture.ts';
import { type NodeData, offerComponents, Prefab } from '../../engine/prefab.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { stage } from '../../engine/stage.ts';
import { MotionStreak } from '../../engine/streak.ts';
import { fingers } from '../../engine/touch.ts';
import { notices } from '../services/notices.ts';
import { ZovivLevelBase } from '../stagecraft/ZovivLevelBase.ts';
import { AUDIO_URL, domain, localLevels } from './LevelConstant.ts';
import { _analysisNodeAssetInfo } from './level/names.ts';
import { LevelSounds, obeySwitches } from './level/sounds.ts';
import { _parsePlist } from './level/sprite-sheet.ts';
import { resetSwitches, switches } from './switches.ts';

/** Tells its hooks in the order of their calls. */
class Told extends ZovivLevelBase {
  override onLevelInitial = () => void told.push('initial');
  override onLevelAssetsLoaded = (file: string) => void told.push(`loaded ${file}`);
  override onLevelLoad = () => void told.push('load');
  override onLevelImportantReady = () => void told.push('important');
  override onAssetLoadedAllFinishHandle = () => void told.push('finish');
  override onLevelAllAssetsLoaded = () => void told.push('all');
  override onLevelReady = () => void told.push('ready');
}
offerComponents({ Told });

const told: string[] = [];
/** Addresses on the asset server, without its own; null for files that do not exist. */
let special: Record<string, string | null> = {};
let asked: string[] = [];
/** With a list, files wait here until they are let go. */
let held: (() => void)[] | undefined;

async function answer<T>(address: string, make: (found: string) => T): Promise<T> {
  const file = address.replace(domain, '');
  asked.push(file);
  if (held) await new Promise<void>(resolve => held!.push(resolve));
  if (special[file] === null) throw new Error('404');
  return make(special[file] ?? '');
}

const turn = () => new Promise(resolve => setImmediate(resolve));
const play = async (seconds: number) => {
  await turn();
  for (let t = 0; t < Math.round(seconds * 60); t++) stage.step(1 / 60);
  await turn();
};

const picture = (name: string): NodeData => ({ name, components: [{ type: 'Sprite' }] });

async function level(
  game: readonly NodeData[],
  id = -1,
  more: readonly NodeData[] = [],
  set = {},
): Promise<ZovivLevelBase> {
  const marks = ['cw', 'dg'].map(name => ({ ...picture(name), x: 7, width: 90, height: 90 }));
  const prefab = await Prefab.load({
    name: 'level',
    components: [{ type: 'Told', set: { levelID: id, folder: `f${-id}`, ...set } }],
    children: [{ name: 'game', children: game }, ...marks, { name: 'title' }, ...more],
  });
  return stage.root.add(prefab.build()).get(ZovivLevelBase)!;
}

beforeEach(() => {
  stage.reset();
  resetSwitches();
  told.length = 0;
  [special, asked, held] = [{}, [], undefined];
  assets.files = {
    text: address => answer(address, text => text),
    texture: address => answer(address, () => new Texture(address, 60, 40)),
    sound: address => answer(address, () => ({ seconds: 2 })),
  };
  onError(error => {
    throw error;
  });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => void vi.restoreAllMocks());

describe('names', () => {
  const insets = (nsgrid: string) => ({ nsgrid: nsgrid.split(',') });
  test.each([
    ['16=scene_2', 'texture/f1/f1_16', {}],
    ['3013.41=msg', 'texture/3013/3013_41', {}],
    ['common.bg_clue04', 'texture/common/bg_clue04', {}],
    ['c.dexo.msg,250,250,0,0=msg', 'texture/common/dexo/msg', insets('250,250,0,0')],
    ['f30541.8,0,0,10,10=redBar', 'texture/f30541/f30541_8', insets('0,0,10,10')],
    ['trig.s4.7,1', 'texture/f1/f1_7', insets('1')],
    ['a.b.c.d', 'texture/f1/f1_a.b.c.d', {}],
    ['!2=done', 'texture/f1/f1_2', {}, 1],
    ['?!2', 'texture/f1/f1_2', {}, 1],
    ['!?2', 'texture/f1/f1_?2', {}, 1],
    ['?f9.!2', 'texture/f9/f9_2', {}, 2],
    ['icons#cat=pet', 'texture/f1/f1_icons', { textureName: 'f1_cat' }],
    ['c.icons#cat', 'texture/common/icons', { textureName: 'cat' }],
  ])('picture %s', (name, url, extra, seq?: number) => {
    expect(_analysisNodeAssetInfo(name, 'SPRITE_FRAME', 'f1')).toEqual({ url, extra, seq });
  });

  test.each([
    ['long,nanshou=mainSk', 'spine/f1/long', { animationName: 'nanshou' }],
    ['xuan,idle,yecaihua=anim', 'spine/f1/xuan', { animationName: 'idle', skinName: 'yecaihua' }],
    ['c.zhuhen=spine', 'spine/common/zhuhen', {}],
    ['a,b,c,d', 'spine/f1/a,b,c,d', {}],
  ])('figure %s', (name, url, extra) => {
    expect(_analysisNodeAssetInfo(name, 'SKELETON_DATA', 'f1')).toEqual({ url, extra, seq: undefined });
  });

  test('the deeper node keeps its name, copies stay out, and the spare nodes come last', async () => {
    const { dict, node } = await level(
      [
        { name: 'box', children: [{ name: '1=msg' }, { name: 'a=b=c' }] },
        { name: '2=msg', x: 5 },
        { name: '3=card copy', children: [{ name: 'inCopy' }] },
        { name: 'temp' },
      ],
      -1,
      [{ name: 'temp', children: [{ name: 'spare' }] }],
    );
    expect([...dict.keys()].sort()).toEqual(['b', 'box', 'game', 'inCopy', 'msg', 'spare', 'temp']);
    expect(dict.get('msg')!.parent!.name).toBe('box');
    expect(dict.get('temp')).toBe(node.child('temp'));
    expect(node.find('game')!.children.map(({ name }) => name)).toEqual(['box', 'msg', '3=card copy', 'temp']);
  });
});

describe('art', () => {
  const READY = ['finish', 'all', 'ready'];

  test('hooks run in order, and files that are there already are told before the level is loaded', async () => {
    await level([picture('1=a')]);
    expect(told).toEqual(['initial', 'load']);
    await play(0.1);
    expect(told.splice(0)).toEqual(['initial', 'load', 'loaded f1_1', ...READY]);

    await level([picture('1=a')]);
    expect(told).toEqual(['initial', 'loaded f1_1', 'load']);
    await play(0.1);
    expect(told.splice(0).slice(3)).toEqual(READY);

    await level([{ name: 'nothing to load' }]);
    await play(0.1);
    expect(told).toEqual(['initial', 'loaded ', 'load', ...READY]);
  });

  test('20 downloads at a time', async () => {
    held = [];
    await level(Array.from({ length: 45 }, (_, i) => picture(`${i}`)));
    const started = () => asked.filter(file => file.startsWith('texture/')).length;
    expect(started()).toBe(20);
    for (const expected of [40, 45, 45]) {
      for (const letGo of held.splice(0)) letGo();
      await turn();
      expect(started()).toBe(expected);
    }
    await play(0.1);
    expect(told.at(-1)).toBe('ready');
  });

  test('important files come first and alone; then the pipe is as wide as ever', async () => {
    held = [];
    await level([...Array.from({ length: 27 }, (_, i) => picture(`${i}`)), ...['!a', '!b', '!c', '?d'].map(picture)]);
    const files = () =>
      asked.filter(file => file.startsWith('texture/')).map(file => file.slice('texture/f1/f1_'.length));
    expect(files()).toEqual(['a.png', 'b.png', 'c.png']);
    for (const letGo of held.splice(0)) letGo();
    await play(0.1);
    expect(told.at(-1)).toBe('important');
    expect(files().length).toBe(23);
    expect(files()[3]).toBe('d.png');
  });

  test('a level that does not wait for its art is ready at once, and only once', async () => {
    held = [];
    const one = await level([picture('1=a'), picture('2=b')], -1, [], { preloadAsset: false });
    await play(0.1);
    expect(told.splice(0)).toEqual(['initial', 'loaded ', 'load', ...READY]);
    for (const letGo of held.splice(0)) letGo();
    await play(0.1);
    expect(told).toEqual(['loaded f1_1', 'loaded f1_2']);
    expect(one.named('b').get(Sprite)!.frame).toBeDefined();
  });

  test('a missing .png may be a .jpg; what is missing altogether is reported once and the level goes on', async () => {
    const failed = vi.fn();
    events.on('game_asset_download_fail', failed);
    special = { 'texture/f1/f1_1.png': null, 'texture/f1/f1_2.png': null, 'texture/f1/f1_2.jpg': null };
    const one = await level([picture('1=photo'), picture('2=lost'), picture('2=lostToo')]);
    await play(0.1);
    const frames = ['photo', 'lost'].map(name => one.named(name).get(Sprite)!.frame?.texture.address);
    expect(frames).toEqual([`${domain}texture/f1/f1_1.jpg`, undefined]);
    expect(failed).toHaveBeenCalledOnce();
    expect(told.at(-1)).toBe('ready');
  });

  test('a level is seen when all that it opens with is there, and shows until then that it is on its way', async () => {
    held = [];
    const rested = vi.fn();
    notices.root = { showBusy: () => rested, showTipsUI() {}, tellOfBadLine() {} };
    const nextPage = { name: 'page', opacity: 0, children: [picture('2=later')] };
    const { node } = await level([picture('1=here'), nextPage]);
    await play(0.1);
    expect(node.opacity).toBe(0);
    const letGo = (file: string) => held![asked.indexOf(`texture/f1/f1_${file}.png`)]!();
    letGo('1');
    await play(0.1);
    expect([node.opacity, told.includes('ready'), rested.mock.calls.length]).toEqual([255, false, 0]);
    letGo('2');
    await play(0.1);
    expect([told.at(-1), rested.mock.calls.length]).toEqual(['ready', 1]);
    notices.root = undefined;
  });

  test('a level that fades in by itself shows nothing before, not even its count', async () => {
    held = [];
    const { node } = await level([{ name: 'map', opacity: 0, children: [picture('1=here')] }, { name: 'count' }]);
    await play(0.1);
    expect(node.opacity).toBe(0);
    for (const letGo of held.splice(0)) letGo();
    await play(0.1);
    expect(node.opacity).toBe(255);
  });

  test('a missing file is asked for again, and put in its place when it comes after all', async () => {
    special = { 'texture/f1/f1_1.png': null, 'texture/f1/f1_1.jpg': null };
    const one = await level([picture('1=photo')]);
    await play(0.1);
    expect([one.node.opacity, one.named('photo').get(Sprite)!.frame]).toEqual([255, undefined]);
    special = {};
    await play(1);
    expect(one.named('photo').get(Sprite)!.frame).toBeDefined();
  });

  test('a file of a level that was left fails without a word', async () => {
    const failed = vi.fn();
    events.on('game_asset_download_fail', failed);
    [special, held] = [{ 'texture/f1/f1_1.png': null, 'texture/f1/f1_1.jpg': null }, []];
    const { node } = await level([picture('1=photo')]);
    node.destroy();
    while (held.length > 0) {
      for (const letGo of held.splice(0)) letGo();
      await play(0.1);
    }
    expect(failed).not.toHaveBeenCalled();
  });

  test('while a store looks at the game the first levels come out of the build, and others as ever', async () => {
    switches.game_offlineLevel = true;
    localLevels.areThere = true;
    special = { 'bundle/localLv/texture/f1/f1_2.png': null, 'bundle/localLv/texture/f1/f1_2.jpg': null };
    const one = await level([picture('1=here'), picture('2=elsewhere')]);
    await play(0.1);
    const addresses = ['here', 'elsewhere'].map(name => one.named(name).get(Sprite)!.frame?.texture.address);
    expect(addresses).toEqual(['bundle/localLv/texture/f1/f1_1.png', `${domain}texture/f1/f1_2.png`]);
    switches.game_offlineLevel = false;
    localLevels.areThere = false;
  });

  test('every sixth level lets go of what the earlier ones left', async () => {
    for (let id = 1; id <= 6; id++) {
      const { node } = await level([picture('1'), picture('c.shared')], -id);
      await play(0.1);
      if (id < 6) node.destroy();
      await play(0.1);
    }
    expect([...switches.ZovivLevelBaseCaches.keys()].sort()).toEqual(['texture/common/shared', 'texture/f6/f6_1']);
  });

  test('pictures, masks and figures get what their names say', async () => {
    special = {
      'spine/f1/cat.json': JSON.stringify({
        bones: [{ name: 'root' }],
        slots: ['cat', 'tail'].map(name => ({ name, bone: 'root', attachment: name })),
        skins: [{ name: 'default', attachments: { cat: { cat: {} }, tail: { tail: {} } } }],
        animations: { idle: {}, run: { events: [{ time: 3, name: 'ends' }] } },
      }),
      'spine/f1/cat.atlas': 'cat.png\ncat\nbounds:0,0,1,1\n\ncat2.png\ntail\nbounds:0,0,1,1\n',
    };
    const one = await level([
      picture('1,1,2,3,4=bar'),
      picture('2,one=glow'),
      { name: '3=hole', components: [{ type: 'Mask', set: { kind: 'picture' } }] },
      { name: '3=tail', components: [{ type: 'MotionStreak' }] },
      { name: 'cat,run=cat', components: [{ type: 'Skeleton' }] },
      { name: 'cat=busyCat', components: [{ type: 'Skeleton' }] },
    ]);
    const busy = one.named('busyCat').get(Skeleton)!;
    busy.play('run', false); // before the figure has come
    await play(0.1);
    expect(one.named('bar').get(Sprite)!.frame!.insets).toEqual({ left: 1, right: 2, top: 3, bottom: 4 });
    expect(one.named('glow').get(Sprite)!.addsLight).toBe(true);
    expect([one.named('tail').width, one.named('tail').get(MotionStreak)!.texture!.height]).toEqual([60, 40]);
    expect([one.named('hole').width, one.named('hole').get(Mask)!.frame!.texture.height]).toEqual([60, 40]);
    const cat = one.named('cat').get(Skeleton)!;
    const pages = cat.pose()!.slots.map(slot => slot.shape!.region!.page.address.split('/').at(-1));
    expect([cat.current?.name, ...pages]).toEqual(['run', 'cat.png', 'cat2.png']);
    expect(busy.current).toMatchObject({ name: 'run', loop: false, seconds: 3 });
  });

  test('sprite sheets of all forms', () => {
    const texture = new Texture('sheet', 100, 100);
    const area = { x: 1, y: 2, width: 3, height: 4 };
    const read = (format: number, row: object) =>
      _parsePlist({ metadata: { format }, frames: { 'cat.png': row } }, texture).frames.get('cat');
    const usual = { texture, name: 'cat', area, sourceWidth: 9, sourceHeight: 8, offsetX: -1.5, offsetY: 0 };
    const [rect, size, offset] = ['{{1,2},{3,4}}', '{9,8}', '{-1.5}'];
    expect(read(0, { ...area, originalWidth: 9, originalHeight: 8, offsetX: -1.5 })).toMatchObject(usual);
    expect(read(2, { frame: rect, sourceSize: size, offset, rotated: true })).toMatchObject({
      ...usual,
      rotated: true,
    });
    const row = { textureRect: rect, spriteSourceSize: size, spriteOffset: offset, textureRotated: false };
    const mesh = { triangles: '0 1 2', vertices: '0 0 5 0 5 6', verticesUV: '1 2 3 4 5 6' };
    expect(read(3, { ...row, ...mesh })).toMatchObject({
      ...usual,
      mesh: { triangles: [0, 1, 2], x: [0, 5, 5], y: [0, 0, 6], u: [1, 3, 5], v: [2, 4, 6] },
    });
  });

  test('a level left while it loads is never told that it is ready, and leaves nothing behind', async () => {
    held = [];
    const { node } = await level([picture('1')]);
    node.destroy();
    stage.step(0.1);
    for (const letGo of held.splice(0)) letGo();
    await play(0.1);
    expect(told).toEqual(['initial', 'load']);
    expect([...switches.ZovivLevelBaseCachesDefs.values()].every(count => count === 0)).toBe(true);
    expect(stage.alive()).toEqual({ nodes: 0, tweens: 0, timers: 0, listeners: 0, sounds: 0 });
  });
});

describe('sounds', () => {
  test('play when they have come, unless they were stopped meanwhile', async () => {
    const one = new LevelSounds(await level([]));
    held = [];
    const both = Promise.all([one.playLevelSound('line'), one.playRemoteSound(AUDIO_URL.CLICK)]);
    one.stopLevelSound('line');
    await turn();
    for (const letGo of held.splice(0)) letGo();
    const [line, click] = await both;
    expect(asked.slice(-2)).toEqual(['audio/f1/f1_line.mp3', 'audio/common/click.mp3']);
    expect([line, click! > 0, audio.count, one._audioCaches.length]).toEqual([-1, true, 1, 1]);
    await play(2.1);
    expect([audio.count, one._audioCaches.length]).toEqual([0, 0]);
  });

  test.each([
    ['music off', { game_musicOpen: 0 }, { bgm: undefined, Bgm1: 1, line: 1 }],
    ['sound off', { game_audioOpen: 0 }, { bgm: 0, Bgm1: 0, line: 0 }],
    ['music muted', { musicMute: true }, { bgm: 0, Bgm1: 0, line: 1 }],
    ['effects muted', { effectMute: true }, { bgm: 1, Bgm1: 1, line: 0 }],
  ])('%s', async (_, set, volumes) => {
    Object.assign(switches, set);
    const one = await level([]);
    const start = vi.spyOn(audio, 'play');
    for (const [name, volume] of Object.entries(volumes)) {
      start.mockClear();
      await one.playLevelSound(name);
      expect([name, start.mock.calls[0]?.[1]?.volume]).toEqual([name, volume]);
    }
  });

  test('music that was off when it was to begin is heard once it is switched on, unless it was stopped', async () => {
    switches.game_musicOpen = 0;
    const one = await level([]);
    for (const name of ['bgm', 'bgm_2']) await one.playLevelSound(name, true);
    one.stopLevelSound('bgm');
    expect(audio.count).toBe(0);
    switches.game_musicOpen = 1;
    obeySwitches();
    await play(0.1);
    expect([audio.count, asked.at(-1)]).toEqual([1, 'audio/f1/f1_bgm_2.mp3']);
  });

  test.each([
    ['the sixth level', [1, 2, 3, 4, 5], 6],
    ['the next other level, if the sixth is the fifth again', [1, 2, 3, 4, 5, 5], 6],
  ])('of earlier levels are let go by %s', async (_, earlier, last) => {
    for (const id of earlier) (await level([], -id)).playClickSound();
    await turn();
    expect(switches.ZovivLevelBaseCaches.has(AUDIO_URL.CLICK)).toBe(true);
    await level([], -last);
    expect(switches.ZovivLevelBaseCaches.has(AUDIO_URL.CLICK)).toBe(false);
  });

  test('a missing one is silence, and a level takes its music along when it goes', async () => {
    special = { 'audio/f1/f1_lost.mp3': null };
    const one = await level([]);
    expect(await one.playLevelSound('lost')).toBe(-1);
    await one.playRemoteSound(`${domain}audio/f1/f1_bgm.mp3`, true);
    expect([asked.at(-1), audio.count]).toEqual(['audio/f1/f1_bgm.mp3', 1]);
    one.node.destroy();
    stage.step(0.1);
    expect(audio.count).toBe(0);
  });
});

describe('results', () => {
  let results: unknown[][];
  beforeEach(() => {
    results = [];
    events.on('game_success2', (...rest) => void results.push(['won', ...rest]));
    events.on('levelFailEvent', (...rest) => void results.push(['lost', ...rest]));
  });

  test('the first result counts, after its delay and when its mark was seen', async () => {
    const one = await level([]);
    one.playRight(undefined, 2);
    one.playError();
    one.playRight();
    await play(1.9);
    expect([results, one.node.find('ended/dg')]).toEqual([[], undefined]);
    await play(0.5);
    expect([results, one.node.find('ended/dg')!.x]).toEqual([[], 7]);
    await play(3);
    expect([results, one.node.find('ended/cw')]).toEqual([[['won']], undefined]);
  });

  test('a mark without an end leaves the level to a later result', async () => {
    const one = await level([]);
    one.playErrorOnce();
    one.playErrorOnce();
    await play(0.5);
    expect(one.node.children.filter(({ name, active }) => name === 'cw' && active).length).toBe(2);
    await play(1);
    expect(one.node.children.filter(({ name }) => name === 'cw').length).toBe(1);
    one.playError();
    await play(1);
    expect(results).toEqual([['lost', '']]);
    one.isEnd = false; // revived
    one.playRight();
    await play(1);
    expect(results[1]).toEqual(['won']);
  });

  test('the mark stands where the target was, and nothing in the level can be touched any more', async () => {
    const one = await level([{ name: 'door', width: 100, height: 100 }]);
    const tapped = vi.fn();
    one.named('door').on('touchStart', tapped);
    const spot = one.named('game').add(new Node('spot'), { x: 30, y: -40 });
    const place = spot.worldPosition;
    one.playError(spot);
    spot.destroy();
    await play(0.5);
    expect(one.node.find('ended/cw')!.worldPosition).toEqual(place);
    fingers.start(stage.root, 1, one.named('door').worldPosition);
    expect(tapped).not.toHaveBeenCalled();
  });

  test('marks take their pictures from the game itself, or else from the server', async () => {
    special = { 'resources/vulko_qiv/level/dg.png': null };
    const one = await level([]);
    await play(0.1);
    expect([one.cwNode, one.dgNode].map(mark => mark!.get(Sprite)!.frame!.texture.address)).toEqual([
      'resources/vulko_qiv/level/cw.png',
      `${domain}texture/common/dg.png`,
    ]);
    expect(switches.ZovivLevelBaseCachesDefs.get('texture/common/dg')).toBe(1);
  });
});
