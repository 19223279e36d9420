// The silk is late, and nine ladies of the palace dress in what hangs in the emperor's room. When he gets up, it is rather bare.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

const lady = { role: 'consort', wears: 'pyjamas' } as const;
const room = backdrop('palace');

export default rolePagesScene({
  id: 27451,
  name: '娘娘们的新衣',
  title: '就地取材，打扮九位娘娘',
  TimerNum: 200,
  levelType: '变美',
  loses: {},
  bubbles: { maid: { at: [250, 90], tail: 'right', voice: 'girl' }, emperor: { at: [20, 130], voice: 'man' } },
  lines: {
    start: ['maid', '绸子没到，皇上屋里有啥用啥'],
    win: ['emperor', '朕的窗帘呢，被子呢，灯呢'],
    win2: ['emperor', '哦，都在跳舞呢，挺好看'],
  },
  pages: [
    {
      name: '怕冷的娘娘',
      who: { ...lady, mood: 'cold' },
      voice: 'woman',
      place: room,
      asks: '本宫怕冷，料子越厚越好',
      refuses: '漏风，下一件',
      thanks: '暖和，今晚跳舞不脱了',
      gifts: [
        { name: '龙被', icon: 'quilt', worn: { look: 'blanket', color: 'sky' } },
        {
          name: '炭炉',
          icon: 'cauldron',
          says: '顶在头上，热气往下走',
          worn: { icon: 'draw:cauldron', at: 'head', size: 120 },
        },
      ],
    },
    {
      name: '爱花的娘娘',
      who: { ...lady, color: 'pink', mood: 'happy' },
      voice: 'woman',
      place: room,
      asks: '本宫要花，身上头上都要',
      refuses: '没有花，蜜蜂不来',
      thanks: '蜜蜂来了，八只，救驾',
      gifts: [
        {
          name: '花窗帘',
          icon: 'curtains',
          worn: { wear: 'sundress', color: 'pink' },
          insteadOf: { wear: 'pyjamas', color: 'pink' },
        },
        {
          name: '整盆牡丹',
          icon: 'icon:potted-plant',
          says: '带土的，新鲜',
          worn: { icon: 'potted-plant', at: 'head', size: 130 },
        },
      ],
    },
    {
      name: '贪吃的娘娘',
      who: { ...lady, color: 'yellow', mood: 'hungry' },
      voice: 'woman',
      place: room,
      asks: '本宫的新衣，最好饿了能啃',
      refuses: '咬不动，不要',
      thanks: '首饰少了两件，别问，好吃',
      gifts: [
        { name: '大蛋糕', icon: 'icon:shortcake', worn: { icon: 'shortcake', at: 'handRight', size: 110 } },
        {
          name: '一笼包子',
          icon: 'steamer',
          says: '满头珠翠，皮薄馅大',
          worn: { icon: 'draw:steamer', at: 'head', size: 140 },
        },
      ],
    },
    {
      name: '爱亮的娘娘',
      who: { ...lady, color: 'purple', mood: 'smug' },
      voice: 'woman',
      place: backdrop('palace', 'night'),
      asks: '本宫走到哪儿，哪儿就得亮',
      refuses: '暗，太暗，衬不出本宫',
      thanks: '晚上不用点灯了，点本宫',
      gifts: [
        { name: '铜镜', icon: 'icon:mirror', worn: { icon: 'mirror', at: 'chest', size: 110 } },
        {
          name: '宫灯',
          icon: 'icon:red-paper-lantern',
          says: '低头会烧眉毛，那就不低头',
          worn: { icon: 'red-paper-lantern', at: 'head', size: 140 },
        },
      ],
    },
    {
      name: '皇后',
      who: { role: 'empress', wears: 'pyjamas', mood: 'neutral' },
      voice: 'woman',
      place: room,
      asks: '本宫不挑，最大的，最金的就行',
      refuses: '小了，也不够金',
      thanks: '重是重了点，面子不能轻',
      gifts: [
        {
          name: '金垫子',
          icon: drawProp('pillow', { color: 'gold' }),
          worn: { wear: 'emperor', color: 'gold' },
          insteadOf: { wear: 'pyjamas' },
        },
        {
          name: '金元宝',
          icon: 'ingot',
          says: '简简单单，一个就够',
          worn: { icon: 'draw:ingot', at: 'head', size: 140 },
        },
      ],
    },
    {
      name: '会武的娘娘',
      who: { ...lady, color: 'grey', mood: 'angry' },
      voice: 'woman',
      place: backdrop('palace', 'evening'),
      asks: '本宫将门之后，要硬的',
      refuses: '软绵绵，打不了架',
      thanks: '谁踩我裙角，先过它这关',
      gifts: [
        { name: '屏风', icon: 'screen', lies: { stands: [140, -335], size: 230 } },
        {
          name: '宝剑',
          icon: 'sword',
          says: '簪子，就是长了点',
          worn: { icon: 'draw:sword', at: 'head', size: 210, turn: 60, dy: 20 },
        },
      ],
    },
    {
      name: '爱睡的娘娘',
      who: { ...lady, color: 'sky', mood: 'sleepy' },
      voice: 'woman',
      place: backdrop('palace', 'night'),
      asks: '本宫，呼，随便，呼',
      refuses: '硌，呼，换一个',
      thanks: '呼，跳舞的时候，叫别人',
      gifts: [
        { name: '枕头', icon: 'pillow', worn: { look: 'pillow' } },
        { name: '眼罩', icon: 'eyeMask', says: '最美的配饰，是闭眼', worn: { look: 'eyeMask' } },
      ],
    },
    {
      name: '太后',
      who: { role: 'oldWoman', wears: 'pyjamas', mood: 'smug' },
      voice: 'oldWoman',
      place: room,
      asks: '哀家年纪大了，要会响的，人没到声先到',
      refuses: '不响，显不出哀家',
      thanks: '叮当一响，满屋子藏零食的手都缩了',
      gifts: [
        { name: '风铃', icon: 'icon:wind-chime', worn: { icon: 'wind-chime', at: 'handRight', size: 130 } },
        { name: '更锣', icon: 'gong', says: '咣，哀家驾到', worn: { icon: 'draw:gong', at: 'chest', size: 150 } },
      ],
    },
    {
      name: '小宫女',
      who: { role: 'servant', wears: 'pyjamas', mood: 'shy' },
      voice: 'girl',
      place: backdrop('palace', 'evening'),
      asks: '奴婢也有份呀，剩啥穿啥',
      refuses: '这个太贵，奴婢怕赔',
      thanks: '奴婢穿的，是皇上的圣旨',
      gifts: [
        {
          name: '圣旨',
          icon: 'icon:scroll',
          worn: { wear: 'palace', color: 'gold' },
          insteadOf: { wear: 'pyjamas' },
        },
        {
          name: '玉玺',
          icon: 'stampSeal',
          says: '头上沉甸甸的，像在做主',
          worn: { icon: 'draw:stampSeal', at: 'head', size: 100 },
        },
      ],
    },
  ],
  finale: {
    bare: picture(backdrop('room', 'evening')),
    emperorSk: figure(
      person('emperor', {
        wears: 'pyjamas',
        mood: 'cold',
        acts: { animation: { motion: 'scared', mood: 'cold' }, at_win2: { motion: 'clap', mood: 'love' } },
      }),
      { at: [10, -335], scale: 0.98 },
    ),
  },
});
