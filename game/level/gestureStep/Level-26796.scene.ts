// He drinks his milk tea with somebody else, and in the mirror she finds
// that she consists of his things. They go into a box, and she comes out.

import { oval } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, noted, onLongShelf, picture, window, words } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from '../eventScene/eventScene.scene.ts';

const hidden = true;

const his = {
  hair: 'tangled',
  hairColor: 'brown',
  wears: 'tshirt',
  color: 'grey',
  shoes: 'slippers',
  shoeColor: 'brown',
} as const;
const headgear = { maozi: { look: 'builderHat' }, erji: { look: 'headphones', color: 'blue' } } as const;
const blush = drawing(
  () => oval(24, 15, 24, 15, '#ff7f9c', 'opacity="0.6"') + oval(126, 15, 24, 15, '#ff7f9c', 'opacity="0.6"'),
  () => ({ x: 0, y: 0, width: 150, height: 30 }),
);
const heroine = person('woman', {
  wears: 'nothing',
  hair: 'none',
  shoes: 'none',
  mood: 'sad',
  slots: {
    maozi: { look: 'builderHat' },
    erji: { look: 'headphones', color: 'blue' },
    before_1: { hair: 'tangled', color: 'brown' },
    after_1: { hair: 'long', color: 'brown', hidden },
    after_2: { look: 'bowHat', hidden },
    before_3: { wear: 'casual', color: 'grey' },
    after_3: { wear: 'evening', color: 'red', hidden },
    before_4: { shoes: 'slippers', color: 'brown' },
    after_4: { shoes: 'heels', color: 'red', hidden },
    after_5: { look: 'lipstick', hidden },
    after_6: { icon: blush, at: 'face', size: 108, dy: 27, hidden },
    after_7: { look: 'earrings', hidden },
    after_8: { look: 'necklace', hidden },
    after_9: { icon: 'icon:handbag', at: 'handLeft', size: 110, hidden },
    after_10: { icon: 'icon:bubble-tea', at: 'handRight', size: 100, hidden },
    after_21: { icon: 'icon:socks', at: 'handLeft', size: 90, hidden },
    zhao: { icon: 'draw:photo', at: 'handRight', size: 100, hidden },
  },
  acts: {
    at_1: { motion: 'happy', mood: 'happy' },
    at_3: { motion: 'dance', mood: 'joy' },
    once_10: { motion: 'drink', mood: 'joy' },
    hele: { motion: 'idle', mood: 'smug' },
    at_14: { motion: 'handsOnHips', mood: 'smug' },
    at_10004: { motion: 'point', mood: 'smug' },
    at_10003: { motion: 'cry', mood: 'cry', hides: ['after_9', 'after_10', 'after_21'] },
    at_21: { motion: 'no', mood: 'shocked' },
    at_23: { motion: 'holdUp', mood: 'cry', shows: ['zhao'], hides: ['after_10'] },
  },
});
const boyfriend = person('man', {
  hair: 'slick',
  hairColor: 'black',
  mood: 'happy',
  acts: {
    at_win: { motion: 'wave', mood: 'love' },
    at_10004: { motion: 'scared', mood: 'shocked' },
    at_10003: { motion: 'point', mood: 'bored' },
  },
});
const other = person('woman', {
  hair: 'ponytail',
  wears: 'sundress',
  color: 'yellow',
  mood: 'happy',
  slots: { cha: { icon: 'icon:bubble-tea', at: 'handRight', size: 90 } },
  acts: { at_win2: { motion: 'run', mood: 'joy' } },
});

export default eventScene({
  id: 26796,
  name: '分手后我变美了',
  title: '把他的东西换成自己的',
  loses: { at: 'end' },
  levelType: '变美',
  view: { at: [0, 0], width: 740 },
  bubbles: {
    qi_talk: { at: [-215, 110], who: ['nv_cuowu', 'nv'], mood: 'angry' },
    nan_talk: { at: [60, 130] },
    bie_talk: { at: [265, 95], tail: 'right', mood: 'happy' },
    nv_talk: { at: [20, 205], who: ['nv_jingzi', 'nv'] },
  },
  lines: {
    wish_12: ['nv_talk', '今晚没人打呼噜，我想听听有多静'],
    wish_15: ['nv_talk', '都换好了，该出门见他了'],
    wish_11: ['nv_talk', '心里轻多了，头咋还这么沉'],
    '10001': ['qi_talk', '他说在加班，加到奶茶店来了'],
    '10002': ['nv_talk', '镜子里全是他的东西，换完再出门'],
    '10003': ['nan_talk', '我有新人了，你走吧，别挡着排队'],
    squeezed: ['nv_talk', '发带套帽子外面，像个修桥的'],
    win: ['nan_talk', '你今天真好看，咱们和好吧'],
    '10004': ['qi_talk', '箱子拿走，现在是你配不上我'],
    win2: ['bie_talk', '姐姐等我，他的袜子我也不洗'],
  },
  vain: {
    xiangzi: { brought: ['nv_talk', '这是我的，箱子只装他的'] },
    youxiji: ['nv_talk', '说是送我的，我一次都没摸到'],
    erji: ['nv_talk', '要不是他打呼噜，我戴它干嘛'],
    else: ['nv_talk', '他的放箱子，我的给我'],
  },
  last: 15,
  steps: [
    {
      id: 11,
      tips: '拖动头上的帽子到箱子',
      says: ['nv_talk', '他工地发的，我戴了两年'],
      takes: 'maozi',
      onto: 'xiangzi',
    },
    { id: 12, tips: '拖动耳机到箱子', says: ['nv_talk', '耳朵退休了，今晚睡个好觉'], takes: 'erji', onto: 'xiangzi' },
    { id: 13, tips: '拖动游戏机到箱子', says: ['nv_talk', '它陪他的时间比我长'], takes: 'youxiji', onto: 'xiangzi' },
    { id: 14, tips: '拖动袜子到箱子', says: ['nv_talk', '袜子自己站着，省得叠'], takes: 'wazi', onto: 'xiangzi' },
    { id: 1, tips: '拖动梳子给女人', says: ['nv_talk', '梳通了，想通了'], takes: 'shuzi', onto: 'nv' },
    {
      id: 2,
      tips: '拖动发带给女人',
      says: ['nv_talk', '他说发带幼稚，我三岁我乐意'],
      takes: 'fadai',
      onto: 'nv',
      unless: 11,
      trap: '您的操作已失误，正确操作为：先拖动头上的帽子到箱子',
    },
    { id: 3, tips: '拖动裙子给女人', says: ['nv_talk', '买了两年，吊牌才剪'], takes: 'qunzi', onto: 'nv' },
    { id: 4, tips: '拖动红鞋给女人', says: ['nv_talk', '比他高了，难怪他不让穿'], takes: 'xie', onto: 'nv' },
    { id: 5, tips: '拖动口红给女人', says: ['nv_talk', '以前亲他掉色，现在不掉了'], takes: 'kouhong', onto: 'nv' },
    { id: 6, tips: '拖动腮红给女人', says: ['nv_talk', '脸红不靠他，靠这个'], takes: 'saihong', onto: 'nv' },
    { id: 7, tips: '拖动耳环给女人', says: ['nv_talk', '叮叮当当，比他的话好听'], takes: 'erhuan', onto: 'nv' },
    { id: 8, tips: '拖动项链给女人', says: ['nv_talk', '自己买的，不用谢谁'], takes: 'xianglian', onto: 'nv' },
    { id: 9, tips: '拖动包包给女人', says: ['nv_talk', '总算不用装他的充电器了'], takes: 'baobao', onto: 'nv' },
    { id: 10, tips: '拖动奶茶给女人', says: ['nv_talk', '第一次一整杯都归我'], takes: 'naicha', onto: 'nv' },
    { id: 15, tips: '点击门，去见他', says: ['nv_talk', '走，把话说清楚'], by: 'tap', of: 'men' },
    {
      id: 22,
      extra: true,
      says: ['nv_talk', '合影里没有我，正好不用剪'],
      takes: 'zhaopian',
      onto: 'xiangzi',
    },
    {
      id: 23,
      extra: true,
      trap: '您已游戏失败，不能拖动他的照片给女人',
      says: ['nv_talk', '再看一眼，就一眼，坏了'],
      takes: 'zhaopian',
      onto: 'nv',
    },
    {
      id: 21,
      extra: true,
      trap: '您已游戏失败，不能拖动袜子给女人',
      says: ['nv_talk', '完了，我顺手又给他洗了'],
      takes: 'wazi',
      onto: 'nv',
    },
  ],
  game: {
    map1: group({
      park: picture(backdrop('park')),
      stall: picture('stall', { stands: [150, -260], size: 330 }),
      cha1: picture('icon:bubble-tea', { at: [12, -85], size: 84 }),
      cha2: picture('icon:bubble-tea', { at: [178, -85], size: 84 }),
      zhaopai: words('奶茶店', { letters: 56, color: '#ffffff', rim: '#b3343f' }, { at: [170, 125] }),
      nannv: group({
        nan: figure(boyfriend, { at: [90, -420], scale: 0.98 }),
        bie: figure(other, { at: [265, -425], scale: 0.92 }),
      }),
      after_10004: picture(
        'carton',
        { stands: [-60, -470], size: 190, hidden },
        { whose2: words('他的', { letters: 40, color: '#ffffff', rim: '#8a5a3c' }, { at: [0, -22] }) },
      ),
      nv_cuowu: figure(
        person('woman', {
          ...his,
          mood: 'shocked',
          slots: headgear,
          acts: { animation: { motion: 'point', mood: 'angry' } },
        }),
        { at: [-215, -420], scale: 0.98 },
      ),
    }),
    map2: group(
      {
        bath: picture(backdrop('bathroom')),
        glass: picture('mirror', { at: [0, -30], size: [420, 620] }),
        inGlass: window(
          [300, 520],
          {
            nv_jingzi: figure(person('woman', { ...his, mood: 'shocked', slots: headgear }), {
              at: [-270, -225],
              scale: 0.8,
            }),
          },
          { at: [0, -40] },
        ),
      },
      { hidden },
    ),
    map3: group(
      {
        bedroom: picture(backdrop('bedroom')),
        after_15: picture(drawProp('door', { open: 1 }), { stands: [-265, -270], size: 175, hidden }),
        men: touched('door', { stands: [-265, -270], size: 175 }),
        xiangzi: picture(
          drawProp('carton', { open: 1 }),
          { stands: [250, -345], size: 230 },
          { whose: words('他的', { letters: 46, color: '#ffffff', rim: '#8a5a3c' }, { at: [0, -35] }) },
        ),
        after_11: picture(byItself({ look: 'builderHat' }), { at: [185, -165], size: 90, hidden }),
        after_14: picture('icon:socks', { at: [235, -160], size: 70, hidden }),
        after_13: picture('icon:video-game', { at: [280, -165], size: 80, hidden }),
        after_22: picture('photo', { at: [205, -145], size: 80, hidden }),
        after_12: picture(byItself(headgear.erji), { at: [325, -160], size: 70, hidden }),
        nv: figure(heroine, { at: [0, -340], scale: 1 }),
        maozi: carried(undefined, { at: [0, 150], size: [150, 84] }),
        erji: carried(undefined, { at: [0, 80], size: [180, 72] }),
        shelves: onLongShelf({
          shuzi: ['comb', '梳子'],
          fadai: [noted('icon:ribbon', '他嫌幼稚'), '发带'],
          qunzi: [outfit('evening', { color: 'red' }), '裙子'],
          xie: [noted('icon:high-heeled-shoe', '他不让穿'), '红鞋'],
          kouhong: ['icon:lipstick', '口红'],
          saihong: ['compact', '腮红'],
          erhuan: [noted('earrings', '他说像门铃'), '耳环'],
          xianglian: [noted('necklace', '我的工资'), '项链'],
          baobao: [noted('icon:handbag', '装他充电器'), '包包'],
          naicha: [noted('icon:bubble-tea', '第二杯半价'), '奶茶'],
          youxiji: [noted('icon:video-game', '说是送我'), '游戏机'],
          wazi: [noted('icon:socks', '四十三码'), '袜子'],
          zhaopian: ['photo', '他的照片'],
        }),
      },
      { hidden },
    ),
  },
});
