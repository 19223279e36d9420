// The landlord stands at the door, and she hasn't paid. Nobody is at home, only a statue. He has come to give money back.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, touched } from './makeOver.scene.ts';

const hidden = true;
const MARBLE = '#f3efe7';

const her = person('woman', {
  wears: 'pyjamas',
  hair: 'messy',
  mood: 'worried',
  slots: {
    ti: { body: 'normal' },
    hair: { hair: 'messy', color: 'brown' },
    juanfa: { look: 'curlersHat' },
    mao: { look: 'catHair' },
    qian: { icon: 'draw:banknotes', at: 'handLeft', size: 100, hidden },
    chou: { icon: 'draw:stink', at: 'beside', size: 190, dy: -90, z: 95 },
  },
  acts: {
    daiji: { motion: 'idle', mood: 'worried' },
    huang: { motion: 'scared', mood: 'scared' },
    ding: { motion: 'still', mood: 'neutral' },
    sha: { motion: 'idle', mood: 'shocked', shows: ['qian'] },
    tifei: { motion: 'faint', mood: 'dizzy' },
  },
});
const him = person('man', {
  hair: 'balding',
  hairColor: 'black',
  wears: 'cardigan',
  color: 'brown',
  slots: {
    beard: { look: 'moustache' },
    qian: { icon: 'draw:banknotes', at: 'handRight', size: 90, hidden },
  },
  acts: {
    animation2: { motion: 'laugh', mood: 'smug', shows: ['qian'] },
    animation3: { motion: 'give', mood: 'happy', shows: ['qian'] },
    kong: { motion: 'wave', mood: 'happy', hides: ['qian'] },
  },
});

export default makeOverScene({
  id: 26373,
  name: '他在门口等着呢',
  title: '把她变成雕像',
  levelType: '变美',
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [-20, 20], width: 700 },
  bubbles: {
    nv_talk: { at: [110, 228], tail: 'right', voice: 'woman' },
    nan_talk: { at: [-215, 165], voice: 'man' },
  },
  vain: {
    men: ['nan_talk', '我听见了，屋里有动静'],
    mao_shui: ['nv_talk', '别碰它，它一叫就露馅了'],
  },
  lines: {
    '10001': ['nan_talk', '小林开门，我知道你在家'],
    '10002': ['nv_talk', '房东来了，快把我变成雕像'],
    win: ['nan_talk', '没人呀，多收的房租放雕像手里吧'],
    win2: ['nv_talk', '早说呀，我面粉都抹完了'],
    lose: ['nan_talk', '装雕像呀，上个租客还装过冰箱'],
    lose2: ['nan_talk', '本来是来退钱的，现在不想退了'],
  },
  steps: [
    {
      asks: '雕像头上都戴个啥',
      hides: ['juanfa'],
      cards: {
        yezi: ['树叶', 'icon:herb', '有那味了，就是有点香菜味', { look: 'wreathHat' }],
        shengri: ['生日帽', 'icon:party-popper', '三千岁的雕像，谁给它过生日', { look: 'partyHat' }],
        erji: ['耳机', 'icon:headphone', '石头听歌，听的是摇滚吧', { look: 'headphones' }],
      },
    },
    {
      asks: '我刚吃完臭豆腐，雕像可没味',
      hides: ['chou'],
      cards: {
        feizao: ['肥皂', 'icon:soap', '搓三遍，现在闻着像块石头'],
        liulian: [
          '榴莲',
          'durian',
          '以毒攻毒，结果两个都没死',
          [
            { icon: 'draw:stink', at: 'beside', size: 230, dy: -90, z: 95 },
            { icon: 'fly', at: 'head', size: 60, dx: 70, dy: -30 },
          ],
        ],
        xiangshui: [
          '香水',
          'perfume',
          '这么香，他以为我要相亲',
          { icon: 'butterfly', at: 'head', size: 80, dx: 60, dy: -20 },
        ],
      },
    },
    {
      asks: '沾了一身猫毛，雕像可不掉毛',
      hides: ['mao'],
      cards: {
        jiaodai: ['胶带', 'tape', '粘下来的毛，能再织一只猫'],
        maoxian: ['毛线', 'icon:yarn', '毛更多了，猫都认我当妈了', { look: 'catHair' }],
        fengmi: [
          '蜂蜜',
          'icon:honey-pot',
          '这下毛不掉了，蚂蚁也不走了',
          [{ look: 'catHair' }, { icon: 'ant', at: 'chest', size: 60, dy: 40 }],
        ],
      },
    },
    {
      asks: '雕像身上，就裹一块布',
      hides: ['clothes', 'shoes'],
      cards: {
        chuangdan: [
          '床单',
          'sheet',
          '昨天是床单，今天是艺术',
          { wear: 'dress', color: 'white', neck: 'strap', sleeve: 'none', length: 0.92, flare: 16 },
        ],
        yurong: ['大衣', 'icon:coat', '雕像还怕冷呀', { wear: 'trenchCoat' }],
        qiuyi: [
          '球衣',
          'icon:running-shirt',
          '这雕像，一看就会扣篮',
          [
            { wear: 'tshirt', color: 'red' },
            { wear: 'shorts', color: 'red' },
          ],
        ],
      },
    },
    {
      asks: '就差颜色了，雕像得从头白到脚',
      tips: '右滑橱柜门，拖动面粉给她',
      hides: ['ti', 'hair'],
      cards: {
        gali: [
          '咖喱',
          'icon:curry-rice',
          '上色了，再来碗米饭就能出锅',
          [
            { body: 'normal', skin: '#f6cb3c' },
            { hair: 'messy', color: 'black' },
          ],
        ],
        fanqie: [
          '番茄酱',
          'sauceJar',
          '红成这样，像刚发现房租涨了',
          [
            { body: 'normal', skin: '#ee6a50' },
            { hair: 'messy', color: 'red' },
          ],
        ],
        bocai: [
          '菠菜汁',
          'icon:leafy-green',
          '别人是雕像，我是生锈了',
          [
            { body: 'normal', skin: '#8fc46b' },
            { hair: 'messy', color: 'green' },
          ],
        ],
      },
      deed: [
        '别打喷嚏，别打喷嚏',
        [
          { body: 'normal', skin: MARBLE },
          { hair: 'bun', color: 'white' },
        ],
      ],
    },
  ],
  cues: {
    '10002': { nv: 'huang' },
    '1': { nv: 'daiji' },
    did5: { nv: 'ding' },
    win: { men: false, maoyan: false, door: true, nan: 'animation3' },
    win2: { nan: 'kong', nv: 'sha' },
    lose: { men: false, maoyan: false, door: true, nan: 'animation2' },
    lose2: { nv: 'tifei' },
  },
  game: {
    room: picture(backdrop('room')),
    men: picture('door', { stands: [-215, -378], scale: 1.22 }),
    maoyan: picture(portrait(him), { at: [-215, 50], size: 140 }),
    door: group(
      {
        kai: picture(drawProp('door', { open: 1, beyond: '#cfe3f2' }), { stands: [9, -46], scale: 1.22 }),
        nan: figure(him, { at: [0, -20], scale: 0.86 }),
      },
      { at: [-215, -330], hidden },
    ),
    hua: picture('icon:framed-picture', { at: [270, 60], size: 140 }),
    chugui: picture('cupboard', { stands: [250, -318], size: 270 }),
    flourDoor: picture(drawProp('cupboard', { open: 1, inside: ['bowl', 'cup', 'pot'] }), {
      stands: [250, -318],
      size: 312,
      hidden,
    }),
    fen: picture('puff', {
      at: [250, -300],
      size: 110,
      hidden,
      has: [component('NodeAnimation', { motion: 'beat', size: 8, seconds: 1 })],
    }),
    nv: figure(her, { at: [80, -395], scale: 1.08 }),
    mao_shui: picture('cat', { stands: [-62, -395], size: 120 }),
  },
  boxes: {
    flour_box: touched([230, 170], { at: [250, -235], hidden }),
    flour: carried('sack', { at: [250, -240], size: 116, hidden }),
  },
});
