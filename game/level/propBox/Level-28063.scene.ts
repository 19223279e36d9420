// A ghost has followed a woman home and climbs out of her well, however
// often she falls back in. By then she has rice, oil and a fire down there.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const ROW = -585;
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size }) as const;

/** A lid of planks, seen from above. */
const lid = drawing(
  () =>
    dot(60, 60, 60, '#8a5a34') +
    dot(60, 60, 52, '#b98450') +
    [34, 58, 82].map(x => rect(x, 12, 4, 96, '#8a5a34')).join('') +
    rect(40, 54, 40, 12, '#5f3d24', 6),
  () => ({ x: 0, y: 0, width: 120, height: 120 }),
);
const ghost = person('ghost', {
  mood: 'happy',
  slots: { meal: { icon: 'draw:rice', at: 'handRight', size: 110, hidden } },
  acts: { at_win2: { motion: 'wave', mood: 'joy', shows: ['meal'] } },
});
const girl = person('woman', {
  wears: 'pyjamas',
  mood: 'scared',
  slots: {
    speaker: { ...held('loudspeaker'), hidden },
    stone: { ...held('draw:stone', 90), hidden },
    potato: { ...held('roasted-sweet-potato', 90), hidden },
  },
  acts: {
    animation: { motion: 'shake', mood: 'scared' },
    at_hongshu: { motion: 'eat', mood: 'joy', shows: ['potato'] },
    at_7: { motion: 'idle', mood: 'worried' },
    while_6: { motion: 'shout', mood: 'angry', shows: ['speaker'] },
    at_8: { motion: 'throw', mood: 'angry', shows: ['stone'] },
    at_8_2: { motion: 'shake', mood: 'scared' },
    at_lose: { motion: 'cry', mood: 'cry' },
    at_win: { motion: 'lookAround', mood: 'worried' },
    at_win3: { motion: 'happy', mood: 'hungry' },
  },
});

export default propBoxScene({
  id: 28063,
  name: '井里爬出个人',
  title: '把女鬼赶回井里八次',
  set: { doubleTapSeconds: 0.3 },
  loses: { at: 1, back: 'mistake', seconds: 180, unmarked: true },
  levelType: '搞笑',
  counts: true,
  view: {
    at: [0, -20],
    width: 740,
    of: {
      yard: picture(backdrop('village', 'night')),
      girl: figure(girl, { at: [-200, -400], scale: 1 }),
      ghost: figure(ghost, { at: [165, -340], scale: 0.9 }),
      well: picture('well', { stands: [165, -460], size: 270 }),
    },
  },
  sounds: {
    ...Object.fromEntries([1, 2, 4, 5, 6, 7, 8].map(id => [`once_back_${id}`, { sound: 'zip' } as const])),
    falls: { sound: 'drop' },
    once_win: { sound: 'drop' },
    once_broken: { sound: 'planks' },
    once_8_2: { sound: 'splash' },
  },
  bubbles: {
    talk1: { at: [160, 90], who: ['gui0', 'gui', 'before_broken', 'mainRole'], tail: 'right' },
    talk2: { at: [-220, 60], who: 'nvSk' },
  },
  ownCues: ['broken'],
  lines: {
    calls: ['talk1', '小姐姐，别走，等等我', 1.5],
    start: ['talk2', '她跟上来了，快点把她弄下去', 2.5],
    start2: ['talk1', '谁给我热乎的，再送块石头，我跟谁过'],
    late: ['talk1', '赶不走吧，我住下了'],
    lose: ['talk1', '你就留在这里陪着我吧', 1.5],
    win: ['talk2', '八次了，她怎么不上来了'],
    win2: ['talk1', '饭好了，米和油都是你送的'],
    win3: ['talk2', '有肉吗，有肉我下来'],
    wish_1: ['talk2', '她全靠手爬，要是手滑就好了'],
    wish_3: ['talk2', '这井咋没个盖，谁都能上来'],
    wish_5: ['talk2', '她那发型，好像谁也碰不得'],
    wish_8: ['talk2', '递我点啥扔井里，她准下去救'],
    wish_6: ['talk2', '三百岁的，算不算旧货'],
    wish_7: ['talk2', '我肚子里，其实还有一招'],
  },
  vain: {
    nvSk: {
      hongshu: ['talk2', '还管饭呀，她更不走了'],
      shitou: ['talk2', '石头别送，她会当信物'],
      brought: ['talk2', '别给我，给她'],
      else: ['talk2', '别看我，快把她弄下去'],
    },
    brought: ['talk1', '小姐姐，这个是给我的吗'],
    else: ['talk1', '小姐姐，搭把手呀'],
  },
  openers: {
    chuang: { by: 'double', was: drawProp('window', { night: 1 }), at: [-40, 0], size: 154 },
    hongshu: {
      by: 'carry',
      was: 'icon:roasted-sweet-potato',
      at: [190, ROW],
      size: 90,
      onto: 'nvSk',
      front: true,
      says: ['talk2', '真香，等下，肚子有动静'],
    },
  },
  things: {
    nuomi: { what: 'sack', at: [-310, ROW], size: 100 },
    jinggai: { what: lid, at: [-190, ROW], size: 100 },
    jian: { what: 'sword', at: [-65, ROW], size: 105 },
    laba: { what: 'icon:loudspeaker', at: [60, ROW], size: 95 },
    shitou: { what: 'stone', at: [310, ROW], size: 95 },
    you: { what: 'oilBottle', at: [-75, 0], size: 90, behind: 'chuang' },
    chuifeng: { what: 'hairDryer', at: [5, 0], size: 80, behind: 'chuang' },
    pi: { what: 'icon:dashing-away', at: [-110, -330], size: 90, behind: 'hongshu' },
  },
  steps: [
    {
      id: 1,
      tips: '双击窗户，|拖动花生油给女鬼',
      takes: 'you',
      says: '哎，滑，抓不住，我下去了',
      acts: ['shocked', 'shake'],
      has: { look: 'wet' },
      back: '油别浪费，我存着了',
    },
    {
      id: 2,
      tips: '拖动糯米给女鬼',
      takes: 'nuomi',
      says: '糯米烫脚，烫烫烫',
      acts: ['shocked', 'hop'],
      back: '泡了泡，不烫了，还挺糯',
    },
    {
      id: 3,
      tips: '拖动井盖给女鬼',
      takes: 'jinggai',
      says: '谁关的灯',
      acts: ['dizzy', 'shake'],
      back: '你家井盖碎了，不用赔我',
    },
    {
      id: 4,
      tips: '拖动剑给女鬼',
      takes: 'jian',
      says: '铁的，我过敏，阿嚏',
      acts: ['sick', 'shake'],
      has: held('draw:sword', 130),
      back: '拿来切菜，正好',
    },
    {
      id: 5,
      tips: '双击窗户，|拖动吹风筒给女鬼',
      takes: 'chuifeng',
      says: '别吹，我这发型留了两百年',
      acts: ['cold', 'coverEyes'],
      back: '这风能生火，我也留下了',
    },
    {
      id: 6,
      tips: '拖动喇叭给女孩',
      takes: 'laba',
      onto: 'nvSk',
      says: ['talk2', '收旧冰箱，旧彩电，旧女鬼'],
      acts: ['scared', 'coverEars'],
      next: ['talk1', '我不旧，我才三百岁'],
      back: '收废品的走了没',
    },
    {
      id: 7,
      tips: '拖动红薯给女孩，|拖动屁给女鬼',
      takes: 'pi',
      gone: true,
      says: '什么味，我又要死一次',
      acts: ['disgusted', 'shake'],
      back: '红薯是好红薯，还有吗',
    },
    {
      id: 8,
      tips: '拖动石头给女孩',
      takes: 'shitou',
      onto: 'nvSk',
      says: ['talk2', '走你'],
      acts: ['shocked', 'lookAround'],
      next: ['talk1', '扑通一声，谁掉井里了，我去捞'],
      back: '是块石头，正好垫锅',
    },
    {
      id: 9,
      takes: 'hongshu',
      trap: '您已经游戏失败，不可以拖动红薯给女鬼',
      says: '小姐姐真好，还给我带饭',
      acts: ['love', 'eat'],
      has: held('roasted-sweet-potato', 90),
    },
    {
      id: 10,
      takes: 'shitou',
      trap: '您已经游戏失败，不可以拖动石头给女鬼',
      says: '定情信物？我收下了',
      acts: ['love', 'hug'],
      has: held('draw:stone', 100),
    },
  ],
  goes: { win: { mainRole: [0, -900] }, win2: { mainRole: [0, -435] } },
  pages: {
    begin: {
      sea: picture(backdrop('underwater')),
      gui0: figure(ghost, { at: [160, -360], scale: 0.9 }),
    },
    lose: {
      water: picture(backdrop('underwater')),
      nv: figure(girl, { at: [-170, -420], scale: 0.95 }),
      gui: figure(ghost, { at: [170, -420], scale: 0.95 }),
      table: picture('table', { stands: [0, -440], size: 190 }),
      tiles: picture('icon:mahjong-red-dragon', { at: [0, -300], size: 80 }),
    },
  },
  room: {
    yard: picture(backdrop('village', 'night')),
    house: picture('farmhouse', { stands: [-119, -161], size: 420 }),
    after_chuang: group(
      {
        pane: window([138, 130], { inside: picture(backdrop('room', 'night')) }),
        frame: picture('windowFrame', { size: 154 }),
      },
      { at: [-40, 0], hidden },
    ),
  },
  game: {
    nvSk: figure(girl, { at: [-220, -440], scale: 0.95 }),
    // Nothing of her is seen below the rim.
    kou: window([570, 850], { mainRole: figure(ghost, { at: [0, -435], scale: 0.9 }) }, { at: [165, 75] }),
    jing: picture('well', { stands: [165, -460], size: 270 }),
    before_broken: picture(lid, { at: [165, -364], size: [226, 60], hidden }),
    after_broken: group(
      {
        one: window([52, 100], { half: picture(lid, { at: [26, 0], size: 100 }) }, { at: [-40, 0], angle: 20 }),
        other: window([52, 100], { half: picture(lid, { at: [-26, 0], size: 100 }) }, { at: [30, -8], angle: -25 }),
      },
      { at: [20, -450], hidden },
    ),
    after_win2: picture('steam', { at: [165, -150], size: 180, hidden }),
  },
});
