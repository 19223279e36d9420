// Cast off by her husband, she takes the name of the only one who was
// kind to her. That one has died over it, and wants her dinner back.

import { line, oval, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, window, words } from '../../../workshop/kit/index.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { carried, eventScene, touched } from '../eventScene/eventScene.scene.ts';

const hidden = true;
const charm = drawing(
  () => rect(0, 0, 100, 130, '#c2202f', 12) + rect(7, 7, 86, 116, '#ffd84d', 8),
  () => ({ x: 0, y: 0, width: 100, height: 130 }),
);
const willow = drawing(
  () =>
    rect(-8, -70, 16, 70, '#8a5a3c', 4) +
    oval(0, -104, 46, 24, '#6fae4e') +
    repeat(9, i =>
      line(
        [
          [i * 11 - 44, -100],
          [i * 13 - 52, -62],
          [i * 13.5 - 54, -22 - (i % 3) * 8],
        ],
        i % 2 ? '#7fc05c' : '#5f9c42',
        7,
      ),
    ),
  () => ({ x: -60, y: -130, width: 120, height: 130 }),
);
const basin = drawProp('basin', { dirty: 1, full: 1 });
/** Brown water. */
const dirtyBasin = drawing(
  () => basin.svg().replaceAll('#8fdcff', '#9a7f5c').replaceAll('#e3f7ff', '#b79d78'),
  basin.box,
);
const DOOR = [285, -250] as const;

const heroine = { hair: 'braid', hairColor: 'black', wears: 'raggedDress', color: 'grey' } as const;
const suitor = { hair: 'topknot', hairColor: 'black', wears: 'scholar', color: 'teal' } as const;
const lady = { hair: 'palace', hairColor: 'black', wears: 'palace', color: 'pink' } as const;

const nv1 = person('woman', {
  ...heroine,
  mood: 'sad',
  slots: {
    dirty: { look: 'dirty' },
    shui: { look: 'wet', hidden },
    huazhuang: { look: 'makeup', hidden },
    toufa2: { hair: 'palace', color: 'black', hidden },
    yifu1: { wear: 'palace', color: 'pink', hidden },
    bian: { icon: 'draw:whip', at: 'handRight', size: 120, hidden },
    after_9: { icon: 'hibiscus', at: 'head', size: 70, dx: 46, dy: 16, hidden },
    after_10: { icon: 'draw:scratches', color: 'red', at: 'face', size: 40, dx: 36, dy: 24, hidden },
  },
  acts: {
    at_10006: { motion: 'angry', mood: 'angry' },
    at_10009: { motion: 'idle', mood: 'sad' },
    at_1: { motion: 'happy', mood: 'happy' },
    at_3: { motion: 'wave', mood: 'happy' },
    at_5: { motion: 'handsOnHips', mood: 'smug' },
    at_6: { motion: 'dance', mood: 'joy' },
    at_11: { motion: 'still', mood: 'smug' },
    at_lose: { motion: 'scared', mood: 'shocked' },
    at_10008: { motion: 'handsOnHips', mood: 'angry' },
  },
});
/** Her flower and her scar are what the heroine still lacks. */
const known = {
  hua: { icon: 'hibiscus', at: 'head', size: 70, dx: 46, dy: 16 },
  ba: { icon: 'draw:scratches', color: 'red', at: 'face', size: 40, dx: 36, dy: 24 },
} as const;
const ghost = person('woman', {
  ...lady,
  slots: { ...known, halo: { look: 'haloHat' } },
  acts: { animation: { motion: 'float', mood: 'neutral' }, at_win2: { motion: 'float', mood: 'hungry' } },
});

const WIPE = '您的操作已失误请重新开始，需要在变脸前用毛巾把脸擦干净';

export default eventScene({
  id: 27148,
  name: '被休后成了千金',
  title: '帮她变成千金小姐',
  loses: { at: 'end', tells: 'last' },
  levelType: '变美',
  view: { at: [0, -60], width: 740 },
  sounds: { bgm1: { music: 'tense' }, bgm2: { music: 'playful' }, knock: { sound: 'knock' } },
  bubbles: {
    nodeTalk: { at: [-170, 130], who: 'qi', mood: 'cry' },
    nodeTalk2: { at: [190, 150], who: 'cj1_nan', tail: 'right', mood: 'smug' },
    nodeTalk3: { at: [170, 130], who: 'cj2_nv2', tail: 'right', voice: 'girl' },
    nodeTalk4: { at: [280, 95], who: ['before_11', 'cj3_apo'], tail: 'right' },
    nodeTalk5: { at: [0, 140], who: 'nv1' },
    nodeTalk6: { at: [-110, 212], who: 'gui', voice: 'girl', mood: 'sad' },
  },
  lines: {
    wish_11: ['nodeTalk6', '这扇木门，一看就不是我家的'],
    wish_10: ['nodeTalk6', '再看看我，你身上还少一样'],
    wish_9: ['nodeTalk6', '婆婆眼花，认我全靠鼻子'],
    wish_8: ['nodeTalk5', '谁在窗外嘀咕，他俩见过我'],
    wish_7: ['nodeTalk5', '小姐平时想些啥，我得背下来'],
    '10001': ['nodeTalk', '刚休了我，你怎么还不放过我'],
    '10002': ['nodeTalk2', '你活着，我就娶不了公主'],
    '10003': ['nodeTalk3', '姐姐别哭，瞎的是他，不是你'],
    '10004': ['nodeTalk3', '明天我给你带药，还有红烧肉'],
    '10005': ['nodeTalk4', '开门，我们来接小姐回府'],
    '10006': ['nodeTalk5', '她为我没了，我擦把脸就去报仇'],
    '10009': ['nodeTalk6', '红烧肉也没了，一块儿报'],
    no_1: ['nodeTalk5', '脸还没擦，变完也是花猫'],
    lose: ['nodeTalk4', '你不是小姐，我这就回去报丧'],
    win: ['nodeTalk4', '是这花香，疤也对，小姐回府吧'],
    '10008': ['nodeTalk5', '欠我们的，我一个一个来收'],
    win2: ['nodeTalk6', '先收红烧肉，要肥一点的'],
  },
  vain: {
    gui: '10009',
    longClick7: ['nodeTalk5', '抽屉有点紧，得按久一点'],
    LSlide8: ['nodeTalk5', '窗外有两个人，推开看看'],
    bianzi: ['nodeTalk5', '真打多疼，我蘸了胭脂，画的'],
    maojin: ['nodeTalk5', '毛巾给我，我先擦把脸'],
    before_3: ['nodeTalk5', '她的衣服不拿，给我变一身'],
    after_6: { before_3: ['nodeTalk5', '让她好好睡，睡在花里'] },
    before_7: { benzi: ['nodeTalk5', '这本一个字没写，我背啥'] },
    after_3: { before_9: { chuang: ['nodeTalk6', '这花我睡着呢，别摘'] } },
  },
  steps: chapter(1, [
    { id: 1, tips: '拖动毛巾给站着的女生', says: ['nodeTalk5', '好多天没洗脸，毛巾都咸了'] },
    { id: 2, after: [1], tips: '拖动变给脏水盆', says: ['nodeTalk5', '脏水没了，谁也看不出我受过伤'] },
    { id: 3, tips: '拖动变给床上躺着的人', says: ['nodeTalk5', '你先睡花里，报完仇名字还你'] },
    { id: 4, tips: '拖动变给站着的女生的头发', says: ['nodeTalk5', '小姐的发型，比仇还重三斤'] },
    { id: 5, after: [1], tips: '拖动变给站着的女生的脸', says: ['nodeTalk5', '头一回回娘家，妆得画全套'] },
    { id: 6, tips: '拖动变给站着的女生的衣服', says: ['nodeTalk5', '府里今年时兴这个，真勒'] },
    {
      id: 7,
      tips: '长按打开抽屉，|拖动变给抽屉里的普通本子变成日记',
      says: ['nodeTalk5', '这日记要背熟，原来你也怕背诗'],
    },
    { id: 8, tips: '左滑打开窗口，|拖动变给窗外的男女', says: ['nodeTalk5', '你俩的事我知道，我的事别说'] },
    { id: 9, tips: '拖动变给窗外的柳树林', says: ['nodeTalk5', '花香也有了，闻着更像你'] },
    { id: 10, tips: '拖动鞭子给站着的女生', says: ['nodeTalk5', '她有疤我也有，胭脂画的'] },
    { id: 11, tips: '拖动变给门', says: ['nodeTalk5', '从今往后，我就是府里小姐'] },
    { id: 21, unless: [1], extra: true, trap: true, errorTips: WIPE, says: ['nodeTalk5', '脸还没擦，变完也是花猫'] },
    { id: 22, unless: [1], extra: true, trap: true, errorTips: WIPE, says: ['nodeTalk5', '先别变，水没了我拿啥洗脸'] },
  ]),
  game: {
    map1: group({
      street: picture(backdrop('ancientStreet')),
      qi: figure(person('woman', { ...heroine, mood: 'cry', acts: { at_10001: 'cry' } }), {
        at: [-170, -420],
        scale: 1,
      }),
      cj1_nan: figure(person('man', { ...suitor, mood: 'smug', acts: { at_10002: 'handsOnHips' } }), {
        at: [170, -420],
        scale: 1,
      }),
    }),
    map2: group(
      {
        village: picture(backdrop('village')),
        qi2: figure(person('woman', { ...heroine, mood: 'cry' }), { at: [-170, -420], scale: 1 }),
        cj2_nv2: figure(
          person('woman', { ...lady, mood: 'worried', acts: { at_10004: { motion: 'wave', mood: 'wink' } } }),
          {
            at: [535, -420],
            scale: 0.98,
          },
        ),
      },
      { hidden },
    ),
    map3: group(
      {
        room: picture(backdrop('room', 'evening')),
        frame: picture('windowFrame', { at: [-235, 165], size: [291, 236] }),
        outside: window(
          [230, 210],
          {
            sky: picture(backdrop('village'), { scale: 0.42 }),
            before_9: group({
              tree1: picture(willow, { stands: [-75, -80], size: 120 }),
              tree2: picture(willow, { stands: [-15, -70], size: 110 }),
            }),
            after_9: group(
              {
                hua1: picture('icon:hibiscus', { at: [-80, -40], size: 60 }),
                hua2: picture('icon:cherry-blossom', { at: [-30, -60], size: 60 }),
                hua3: picture('icon:hibiscus', { at: [-45, 0], size: 50 }),
              },
              { hidden },
            ),
            before_8: group({
              nan: figure(person('man', { wears: 'scholar', mood: 'evil' }), { at: [18, -190], scale: 0.36 }),
              nv: figure(person('woman', { wears: 'palace', color: 'green', mood: 'evil' }), {
                at: [60, -190],
                scale: 0.36,
              }),
            }),
            after_8: group(
              {
                goose1: picture('icon:goose', { stands: [14, -98], size: 60 }),
                goose2: picture('icon:goose', { stands: [62, -98], size: 60 }),
              },
              { hidden },
            ),
          },
          { at: [-235, 165] },
        ),
        linzi: area([110, 200], { at: [-290, 165], hidden }),
        nannv: area([110, 200], { at: [-175, 165], hidden }),
        LSlide8: touched('shutters', { at: [-235, 165], size: [260, 236] }),
        before_11: picture('door', { stands: DOOR, size: [170, 340] }),
        after_11: picture('palaceGate', { stands: DOOR, size: [230, 350], hidden }),
        men: area([180, 340], { at: [285, -80] }),
        bed: picture(drawProp('bed', { part: 'back' }), { stands: [-225, -330], size: 330 }),
        before_3: figure(person('woman', { ...lady, pose: 'lie', mood: 'asleep', slots: known }), {
          at: [-200, -262],
          scale: 0.54,
        }),
        after_3: group(
          {
            hua4: picture('icon:bouquet', { at: [-290, -200], size: 90 }),
            hua5: picture('icon:tulip', { at: [-215, -195], size: 90 }),
            hua6: picture('icon:bouquet', { at: [-140, -200], size: 90 }),
          },
          { hidden },
        ),
        gui: figure(ghost, { at: [-100, -10], scale: 0.42, opacity: 190, hidden }),
        chuang: area([320, 130], { at: [-225, -215] }),
        chouti: picture(drawProp('nightstand', { open: 1 }), { stands: [165, -330], size: 130, hidden }),
        benzi: group(
          {
            ben: picture('exerciseBook', { size: 80 }),
            after_7: picture('icon:notebook-with-decorative-cover', { size: 96, hidden }),
          },
          { at: [165, -175], size: [100, 110], hidden },
        ),
        longClick7: touched('nightstand', { stands: [165, -330], size: 130 }),
        nv1: figure(nv1, { at: [0, -430], scale: 1.02 }),
        yifu: area([190, 260], { at: [0, -230] }),
        toufa: area([190, 110], { at: [0, 70] }),
        lian: area([130, 100], { at: [0, -15] }),
        before_2: picture(dirtyBasin, { stands: [255, -470], size: 150 }),
        after_2: picture('fishTank', { stands: [255, -470], size: 160, hidden }),
        pen: area([160, 120], { at: [255, -420] }),
        cj3_apo: figure(
          person('oldWoman', {
            wears: 'scholar',
            color: 'wine',
            mood: 'happy',
            acts: { at_lose: { motion: 'argue', mood: 'angry' } },
          }),
          {
            at: [280, -330],
            scale: 0.8,
            hidden,
          },
        ),
        map3Money: group(
          {
            maojin: carried('towel', { at: [-230, -575], size: 120 }),
            fu: carried(charm, { at: [0, -575] }, { word: words('变', { letters: 66, color: '#c2202f' }) }),
            bianzi: carried(
              'whip',
              { at: [230, -575], size: 130 },
              { hong: picture('icon:lipstick', { at: [45, -35], size: 60 }) },
            ),
          },
          { hidden },
        ),
      },
      { hidden },
    ),
  },
});
