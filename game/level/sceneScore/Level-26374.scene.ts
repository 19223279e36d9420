// A cook looks for a pumpkin for his porridge. Without make-up she is a vegetable, with a candle in her a lantern.

import { byItself, drawProp, moving, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { carried, makeOverScene } from './makeOver.scene.ts';

const hidden = true;
const HAT = byItself({ look: 'witchHat' });

const pumpkin = moving(
  {
    gua: 'pumpkin',
    mao: { what: drawProp('strands', { color: '#ffd98a' }), at: [58, -164] },
    lian: { what: 'plainFace', at: [0, -84] },
    ku: { what: 'sadFace', at: [0, -84], hidden },
  },
  {
    daiji: 'sway',
    pa: { motion: 'shake', seconds: 0.6, shows: ['ku'], hides: ['lian'] },
    kaixin: 'hop',
    fei: 'leaveLeft',
  },
);
const melon = moving(
  {
    gua: 'winterMelon',
    lian: { what: 'plainFace', at: [0, -150] },
    xiao: { what: 'gladFace', at: [0, -150], hidden },
    ku: { what: 'sadFace', at: [0, -150], hidden },
  },
  {
    daiji: 'sway',
    hao: { motion: 'hop', shows: ['xiao'], hides: ['lian', 'ku'] },
    huai: { motion: 'sway', shows: ['ku'], hides: ['lian', 'xiao'] },
    huang: { motion: 'shake', shows: ['ku'], hides: ['lian', 'xiao'] },
  },
);
const cook = person('chef', {
  slots: {
    beard: { look: 'moustache' },
    shao: { icon: 'spoon', at: 'handRight', size: 130 },
  },
  acts: {
    animation: { motion: 'lookAround', mood: 'hungry' },
    kaixin: { motion: 'clap', mood: 'joy', hides: ['shao'] },
    daiji2: { motion: 'point', mood: 'smug' },
    daqiang: { motion: 'laugh', mood: 'hungry' },
  },
});

export default makeOverScene({
  id: 26374,
  name: '素颜不敢开门',
  title: '把南瓜变成灯',
  levelType: '变美',
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [0, -60], width: 740 },
  bubbles: {
    nv_talk: { at: [60, 205], tail: 'right', voice: 'girl' },
    nan_talk: { at: [-215, 165], voice: 'man' },
    gua_talk: { at: [285, 60], tail: 'right', voice: 'oldWoman' },
  },
  vain: {
    men: ['nan_talk', '里面有菜吗，我进来了'],
  },
  lines: {
    not_5: ['nv_talk', '先把妆化完，再点灯'],
    '10001': ['nan_talk', '我那个南瓜呢，今晚煮粥'],
    '10002': ['nv_talk', '我没化妆，他会当我是菜'],
    '10003': ['nv_talk', '快把我变成南瓜灯'],
    win: ['nan_talk', '这么好的灯，谁舍得煮呀'],
    win2: ['nan_talk', '那就煮冬瓜吧'],
    win3: ['gua_talk', '等一下，我也化个妆'],
    lose: ['nan_talk', '连调料都自己带好了，真懂事'],
    lose2: ['gua_talk', '明年见，妹妹'],
  },
  steps: [
    {
      asks: '要像灯，别像菜，先看头上',
      cards: {
        wushi: ['巫师帽', HAT, '戴上它，冬瓜都不敢跟我说话', { what: HAT, at: [0, -326] }],
        xiangcai: ['香菜', 'icon:herb', '闻着是香，谁在咽口水', { what: drawProp('icon:herb'), at: [0, -205] }],
        guogai: ['锅盖', 'lid', '再焖二十分钟，我就熟了', { what: 'lid', at: [0, -186] }],
      },
    },
    {
      asks: '我没脸见人，给我弄张脸',
      hides: ['lian', 'ku'],
      cards: {
        kedao: ['刻刀', 'icon:kitchen-knife', '好凶，妈都认不出我了', { what: 'lanternFace', at: [0, -86] }],
        hongzao: [
          '红枣',
          'icon:cherries',
          '两颗红枣，补血的',
          [
            { what: drawProp('icon:cherries'), at: [-40, -100] },
            { what: drawProp('icon:cherries'), at: [40, -100] },
          ],
        ],
        huanggua: ['黄瓜片', 'icon:cucumber', '敷完一看，成凉菜了', { what: drawProp('icon:cucumber'), at: [0, -80] }],
      },
    },
    {
      asks: '肚子里全是毛，灯得是空的',
      hides: ['mao'],
      cards: {
        shaozi: ['勺子', 'icon:spoon', '掏空了，说话都有回音'],
        nuomi: ['糯米', 'rice', '塞满了，我现在叫八宝饭', { what: 'rice', at: [0, -196] }],
        yan: ['盐', 'icon:salt', '腌上了，明天早饭有着落了', { what: drawProp('icon:salt'), at: [100, -120] }],
      },
    },
    {
      asks: '光有个头，灯还得有个身子',
      cards: {
        doupeng: ['斗篷', 'cloak', '有身子了，走路都带风', { what: 'cloak', at: [0, 158] }],
        shaguo: [
          '砂锅',
          'pot',
          '坐着挺暖和，等等，谁开的火',
          { what: drawProp('pot', { open: 1 }), at: [0, 26], scale: 2.3 },
        ],
        zhenglong: [
          '蒸笼',
          'steamer',
          '又热又湿，我有点熟了',
          { what: drawProp('steamer', { open: 1 }), at: [0, 26], scale: 2.2 },
        ],
      },
    },
    {
      asks: '是灯就得亮，我咋不亮呢',
      tips: '拖动蜡烛给南瓜',
      cards: {
        fengmi: ['蜂蜜', 'icon:honey-pot', '亮是亮了，是糖色', { what: drawProp('icon:honey-pot'), at: [0, -60] }],
        lajiao: ['辣椒油', 'sauceJar', '又红又亮，是水煮的', { what: drawProp('icon:hot-pepper'), at: [0, -60] }],
        huangyou: ['黄油', 'icon:butter', '油光满面，可以下锅了', { what: drawProp('icon:butter'), at: [0, -60] }],
      },
      deed: ['亮了亮了，肚子里暖暖的', { what: drawProp('lanternFace', { on: 1 }), at: [0, -86] }],
    },
  ],
  cues: {
    '10002': { nv: 'pa' },
    '1': { nv: 'daiji' },
    right: { donggua: 'hao' },
    wrong: { donggua: 'huai' },
    did5: { guang: true, ye: true },
    win: { men: false, nanMask: false, door: true, nan: 'kaixin' },
    win2: { nan: 'daiji2' },
    win3: { donggua: 'huang' },
    lose: { men: false, nanMask: false, door: true, nan: 'daqiang' },
    lose2: { nv: 'fei', donggua: 'huai' },
  },
  game: {
    kitchen: picture(backdrop('kitchen', 'evening')),
    ye: picture(backdrop('kitchen', 'night'), { hidden }),
    men: picture('door', { stands: [-215, -378], scale: 1.22 }),
    nanMask: window(
      [146, 176],
      { sky: ground('#ffe3c4', { size: [146, 176] }), kan: figure(cook, { at: [0, -370], scale: 0.8 }) },
      { at: [-215, 35] },
    ),
    door: group(
      {
        kai: picture(drawProp('door', { open: 1, beyond: '#f4c9a0' }), { stands: [9, -46], scale: 1.22 }),
        nan: figure(cook, { at: [0, -20], scale: 0.84 }),
      },
      { at: [-215, -330], hidden },
    ),
    zhuozi: picture('table', { stands: [90, -395], size: 430 }),
    guang: picture('glow', { at: [60, -100], size: 640, hidden }),
    nv: figure(pumpkin, { at: [60, -215], scale: 1.1 }),
    donggua: figure(melon, { at: [285, -215], scale: 0.74 }),
  },
  boxes: {
    candle: carried('icon:candle', { at: [-60, -180], size: 96 }),
  },
});
