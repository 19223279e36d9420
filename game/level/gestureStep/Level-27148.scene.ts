// A rich girl is sick of being shown to suitors, and a woman whose husband wants a rich girl takes her place. The first suitor is her husband.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, window, words } from '../../../workshop/kit/index.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { carried, eventScene, touched } from '../eventScene/eventScene.scene.ts';

const hidden = true;
const charm = drawing(
  () => rect(0, 0, 100, 130, '#c2202f', 12) + rect(7, 7, 86, 116, '#ffd84d', 8),
  () => ({ x: 0, y: 0, width: 100, height: 130 }),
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
    huazhuang: { look: 'makeup', hidden },
    toufa2: { hair: 'palace', color: 'black', hidden },
    yifu1: { wear: 'palace', color: 'pink', hidden },
    bian: { icon: 'draw:whip', at: 'handRight', size: 120, hidden },
    shu: { icon: 'draw:certificate', at: 'handLeft', size: 110, hidden },
  },
  acts: {
    at_1: { motion: 'happy', mood: 'happy' },
    at_3: { motion: 'wave', mood: 'happy' },
    at_5: { motion: 'handsOnHips', mood: 'smug' },
    at_6: { motion: 'dance', mood: 'joy' },
    at_11: { motion: 'still', mood: 'smug' },
    at_win: { motion: 'crossArms', mood: 'shocked' },
    at_win3: { motion: 'give', mood: 'smug', shows: ['shu'] },
  },
});
const husband = person('man', {
  ...suitor,
  mood: 'smug',
  acts: { at_win2: { motion: 'bow', mood: 'love' }, at_win3: { motion: 'scared', mood: 'shocked' } },
});

const WIPE = '您的操作已失误，正确操作为：先拖动毛巾给站着的女生';

export default eventScene({
  id: 27148,
  name: '被休后成了千金',
  title: '帮她变成千金小姐',
  loses: { at: 'end' },
  levelType: '变美',
  view: { at: [0, -60], width: 740 },
  bubbles: {
    nodeTalk: { at: [-170, 130], voice: 'woman', mood: 'cry' },
    nodeTalk2: { at: [190, 150], tail: 'right', voice: 'man', mood: 'smug' },
    nodeTalk3: { at: [170, 130], tail: 'right', voice: 'girl' },
    nodeTalk4: { at: [280, 95], tail: 'right', voice: 'oldWoman' },
    nodeTalk5: { at: [0, 140], voice: 'woman' },
    nodeTalk6: { at: [130, 150], tail: 'right', voice: 'man', mood: 'love' },
  },
  lines: {
    '10001': ['nodeTalk', '相公，饭是我做的，你吃完才休我'],
    '10002': ['nodeTalk2', '我得娶个千金小姐，你不是'],
    '10003': ['nodeTalk3', '姐姐别哭，我是千金，我也烦'],
    '10004': ['nodeTalk3', '家里天天逼我相亲，咱俩换换'],
    '10005': ['nodeTalk4', '小姐开门，回府相亲啦'],
    '10006': ['nodeTalk5', '她睡得真香，我替她去'],
    no_1: ['nodeTalk5', '脸还没擦，变完也是花猫'],
    not_11: ['nodeTalk4', '小姐，你换好了没呀'],
    lose: ['nodeTalk4', '小姐，你脸上有泥，你是谁呀'],
    win: ['nodeTalk4', '小姐真俊，这位公子等半天了'],
    win2: ['nodeTalk6', '小姐，你比我前娘子强多了'],
    win3: ['nodeTalk5', '巧了，休书我刚学会写'],
  },
  vain: {
    longClick7: ['nodeTalk5', '抽屉有点紧，得按久一点'],
    LSlide8: ['nodeTalk5', '窗外有人说我闲话，推开看看'],
    bianzi: ['nodeTalk5', '鞭子给我，小姐天天骑马'],
    maojin: ['nodeTalk5', '毛巾给我，我先擦把脸'],
  },
  steps: chapter(1, [
    { id: 1, tips: '拖动毛巾给站着的女生', says: ['nodeTalk5', '哭了三天，毛巾都咸了'] },
    { id: 2, needs: [1], tips: '拖动变给脏水盆', says: ['nodeTalk5', '脏水变金鱼，大户人家都养这个'] },
    { id: 3, tips: '拖动变给床上躺着的人', says: ['nodeTalk5', '变成猫，你想睡多久睡多久'] },
    { id: 4, tips: '拖动变给站着的女生的头发', says: ['nodeTalk5', '这头发好看，就是重了三斤'] },
    { id: 5, needs: [1], tips: '拖动变给站着的女生的脸', says: ['nodeTalk5', '眉毛一画，我都不认识我了'] },
    { id: 6, tips: '拖动变给站着的女生的衣服', says: ['nodeTalk5', '料子真滑，坐下会溜走'] },
    {
      id: 7,
      tips: '长按打开抽屉，拖动变给抽屉里的普通本子变成日记',
      says: ['nodeTalk5', '日记写着，小姐最怕背诗'],
    },
    { id: 8, tips: '左滑打开窗口，拖动变给窗外的男女', says: ['nodeTalk5', '嘴这么碎，当鹅正合适'] },
    { id: 9, tips: '拖动变给窗外的柳树林', says: ['nodeTalk5', '小姐出门，得有马车'] },
    { id: 10, tips: '拖动鞭子给站着的女生', says: ['nodeTalk5', '小姐爱骑马，我先会拿鞭子'] },
    { id: 11, tips: '拖动变给门', says: ['nodeTalk5', '门都换了，谁还认得我'] },
    { id: 21, needs: [1], trap: true, errorTips: WIPE, says: ['nodeTalk5', '脸还没擦，变完也是花猫'] },
    { id: 22, needs: [1], trap: true, errorTips: WIPE, says: ['nodeTalk5', '水变没了，我拿啥洗脸'] },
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
        outside: window(
          [230, 210],
          {
            sky: picture(backdrop('village'), { scale: 0.42 }),
            before_9: group({
              tree1: picture('tree', { stands: [-75, -60], size: 90 }),
              tree2: picture('tree', { stands: [-20, -50], size: 90 }),
            }),
            after_9: picture('carriage', { stands: [-45, -60], size: 130, hidden }),
            before_8: group({
              nan: figure(person('man', { wears: 'scholar', mood: 'evil' }), { at: [45, -190], scale: 0.36 }),
              nv: figure(person('woman', { wears: 'palace', color: 'green', mood: 'evil' }), {
                at: [88, -190],
                scale: 0.36,
              }),
            }),
            after_8: group(
              {
                goose1: picture('icon:goose', { stands: [40, -98], size: 60 }),
                goose2: picture('icon:goose', { stands: [88, -98], size: 60 }),
              },
              { hidden },
            ),
          },
          { at: [-235, 165] },
        ),
        linzi: area([110, 200], { at: [-290, 165], hidden }),
        nannv: area([110, 200], { at: [-175, 165], hidden }),
        frame: picture('windowFrame', { at: [-235, 165], size: [250, 230] }),
        LSlide8: touched('shutters', { at: [-235, 165], size: [260, 236] }),
        before_11: picture('door', { stands: DOOR, size: [170, 340] }),
        after_11: picture('palaceGate', { stands: DOOR, size: [230, 350], hidden }),
        men: area([180, 340], { at: [285, -80] }),
        bed: picture(drawProp('bed', { part: 'back' }), { stands: [-225, -330], size: 330 }),
        before_3: figure(person('woman', { ...lady, pose: 'lie', mood: 'asleep' }), { at: [-200, -262], scale: 0.54 }),
        after_3: picture('cat', { stands: [-250, -235], size: 110, hidden }),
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
        before_2: picture(drawProp('basin', { dirty: 1 }), { stands: [255, -470], size: 150 }),
        after_2: picture('fishTank', { stands: [255, -470], size: 160, hidden }),
        pen: area([160, 120], { at: [255, -420] }),
        cj3_apo: figure(person('oldWoman', { wears: 'cardigan', color: 'wine', mood: 'happy' }), {
          at: [280, -330],
          scale: 0.8,
          hidden,
        }),
        cj3_nan: figure(husband, { at: [150, -430], scale: 0.98, hidden }),
        map3Money: group(
          {
            maojin: carried('towel', { at: [-230, -575], size: 120 }),
            fu: carried(charm, { at: [0, -575] }, { word: words('变', { letters: 66, color: '#c2202f' }) }),
            bianzi: carried('whip', { at: [230, -575], size: 130 }),
          },
          { hidden },
        ),
      },
      { hidden },
    ),
  },
});
