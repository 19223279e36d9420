// A shoe has lain under the bed for years, and tomorrow she meets her other half. She makes herself so beautiful that they are no pair any more.

import { line } from '../../../art/draw.ts';
import { drawing, drawProp, moving } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, together } from './makeOver.scene.ts';

const hidden = true;
const shoe = drawProp('icon:running-shoe');
const on = (what: Parameters<typeof drawProp>[0], at: readonly [number, number], scale = 0.8) =>
  ({ what: drawProp(what), at, scale }) as const;

const sole = drawing(
  () => line('-168,-240 -70,-130 140,12', '#2f7a4a', 34) + line('-168,-248 -70,-138 138,2', '#5fc06c', 18),
  () => ({ x: -190, y: -262, width: 352, height: 296 }),
);

const her = moving(
  {
    xie: { what: shoe, scale: 3.6 },
    ni: { what: drawProp('stain'), at: [-40, -70], scale: 1.4 },
    zui: { what: drawProp('crack'), at: [110, -30], scale: 0.8 },
    wei: { what: drawProp('stink'), at: [-130, -210], scale: 0.9 },
    lian: { what: 'sadFace', at: [60, -90] },
    xiao: { what: 'gladFace', at: [60, -90], hidden },
  },
  {
    daiji: 'sway',
    hao: { motion: 'hop', shows: ['xiao'], hides: ['lian'] },
    huai: { motion: 'shake', seconds: 0.5, shows: ['lian'], hides: ['xiao'] },
    wen: { motion: 'sway', shows: ['xiao'], hides: ['lian'] },
  },
);
const him = moving(
  {
    xie: { what: shoe, scale: 2.9 },
    ni: { what: drawProp('stain'), at: [-30, -60], scale: 1.1 },
    lian: { what: 'plainFace', at: [50, -76] },
    xiao: { what: 'gladFace', at: [50, -76], hidden },
  },
  { daiji: 'sway', xiaole: { motion: 'hop', shows: ['xiao'], hides: ['lian'] } },
);

export default makeOverScene({
  id: 29043,
  name: '另一半看呆了',
  title: '把右脚鞋打扮好去见左脚',
  loses: { at: 'end', back: 'first' },
  levelType: '变美',
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [0, -160], width: 740 },
  bubbles: {
    nv_talk: { at: [20, 60], voice: 'woman' },
    nan_talk: { at: [255, 0], tail: 'right', voice: 'man' },
    zhu_talk: { at: [-250, 170], voice: 'girl' },
  },
  vain: { qian: ['nv_talk', '钱要花在底子上'] },
  lines: {
    '10001': ['nv_talk', '床底下躺了三年，明天就出门了'],
    '10002': ['nv_talk', '左脚那位，不知道还记不记得我'],
    win: ['nan_talk', '你好，见过我的另一半吗'],
    win2: ['nv_talk', '就是我呀，我打扮了一下'],
    win3: ['zhu_talk', '一只新一只旧，这双真潮'],
    lose: ['nan_talk', '这位是，哪个垃圾桶的'],
    lose2: ['nv_talk', '我还是回床底下吧'],
  },
  steps: [
    {
      asks: '一身泥，他会以为我是土豆',
      hides: ['ni'],
      cards: {
        shuazi: ['刷子', 'scrubBrush', '刷掉二两土，还长了棵草'],
        jiangyou: ['酱油', 'sauceBottle', '颜色是匀了，闻着下饭', on('stain', [-20, -70], 2)],
        huapen: ['花盆', 'plant', '土别浪费，种上了', on('plant', [-70, -150], 0.9)],
      },
    },
    {
      asks: '鞋带断了，像没睡醒',
      cards: {
        sidai: ['红丝带', 'icon:ribbon', '系个蝴蝶结，精神了', on('icon:ribbon', [-10, -190], 0.9)],
        miantiao: ['面条', 'noodles', '系好了，门口来了三条狗', on('noodles', [-10, -180], 0.9)],
        dianxian: ['电线', 'wire', '麻麻的，原来这叫心动', on('wire', [-10, -180], 0.9)],
      },
    },
    {
      asks: '鞋头开胶了，一走路就张嘴',
      hides: ['zui'],
      cards: {
        jiaoshui: ['胶水', 'glue', '嘴闭上了，矜持'],
        yagao: ['牙膏', 'toothpaste', '嘴没合上，口气倒清新了', on('toothpaste', [150, -60], 0.7)],
        kouzhao: ['口罩', 'faceMask', '挡住了，他会问我是不是感冒', on('faceMask', [140, -60], 0.8)],
      },
    },
    {
      asks: '还有股味，他鼻子就在我旁边',
      hides: ['wei'],
      cards: {
        chaye: ['茶叶包', 'icon:teapot', '茶香，安安静静的'],
        xiangshui: ['香水', 'perfume', '臭味穿上西装，还是臭味', on('stink', [-130, -210], 0.9)],
        liulian: ['榴莲', 'durian', '以毒攻毒，毒赢了', on('durian', [-60, -190], 0.8)],
      },
    },
    {
      asks: '底磨平了，站都站不稳',
      tips: '拖动钱到旧轮胎，点击新鞋底',
      cards: {
        luntai: ['旧轮胎', 'tyre', '比我还平，一起滑倒吧', on('tyre', [-20, 10], 0.7)],
        zhuantou: ['砖头', 'brick', '高了，就是抬不动脚', on('brick', [-20, 20], 1.2)],
        xiangpi: ['肥皂', 'icon:soap', '一步到位，到大街对面了', on('icon:soap', [-20, 10], 0.8)],
      },
      of: ['luntai'],
      made: {
        xindi: ['新鞋底', sole, '花钱补的底子，踏实', { what: sole, at: [0, 0] }],
      },
    },
    {
      asks: '晚上出门，得让他远远看见我',
      tips: '拖动灯泡到电池，点击小夜灯',
      cards: {
        dengpao: ['灯泡', 'icon:light-bulb', '不亮，像长了个包', on('icon:light-bulb', [-130, -150], 0.6)],
        dianchi: ['电池', 'icon:battery', '有劲没处使', on('icon:battery', [-130, -150], 0.6)],
        bianpao: ['鞭炮', 'firecrackers', '一步一响，全街都看见了', on('firecrackers', [-130, -110], 0.8)],
      },
      of: ['dengpao', 'dianchi'],
      made: {
        yedeng: [
          '小夜灯',
          together('icon:light-bulb', 'icon:battery'),
          '一闪一闪的，他不会走丢了',
          on('sparkles', [-120, -150], 1.2),
        ],
      },
    },
  ],
  cues: {
    right: { nv: 'hao' },
    wrong: { nv: 'huai' },
    win: { zuo: true, nv: 'wen' },
    win3: { zuo2: 'xiaole', nv: 'hao' },
    lose: { zuo: true, nv: 'huai' },
  },
  game: {
    room: picture(backdrop('bedroom')),
    tan: picture('carpet', { at: [0, -330], size: 600 }),
    zuo: group({ zuo2: figure(him, { at: [255, -250], scale: 0.72 }) }, { hidden }),
    nv: figure(her, { at: [-40, -290], scale: 0.95 }),
  },
  boxes: { qian: carried('banknotes', { at: [280, -350], size: 110 }) },
});
