// His troupe has left, and he plays the whole opera alone. A mop is the horse, the beard and the ensemble.
// Six things, and each of them is something else in every act.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

export default rolePagesScene({
  id: 28766,
  name: '一幕换一身',
  title: '用六样东西演完七折戏',
  levelType: '搞笑',
  loses: { at: 5, back: 'mistake' },
  data: { besideIsFree: true },
  bubbles: { mum: { at: [190, 110], tail: 'right', voice: 'oldWoman' }, star: { at: [-130, 200], voice: 'man' } },
  lines: {
    win: ['mum', '好，演得真好，拖把演得最好'],
    win2: ['star', '妈，那是您家的，我给您扛回去'],
  },
  pages: [
    {
      name: '演新娘的他',
      who: { role: 'man', hair: 'topknot', hairColor: 'black', wears: 'robe', color: 'white', mood: 'shy' },
      voice: 'man',
      place: backdrop('stage'),
      asks: '第一折，新娘上轿，头上得盖个红的',
      refuses: '新娘不带这个出门',
      thanks: '吹吹打打，轿夫也是我',
      gifts: [
        { name: '红布', icon: 'redVeil', says: '盖好了，还差一顶轿子', worn: { look: 'redVeil' } },
        { name: '板凳', icon: 'bench', says: '坐稳了，手里拿个扇子遮羞', lies: { stands: [110, -335], size: 170 } },
        {
          name: '扇子',
          icon: 'icon:folding-hand-fan',
          says: '羞死人了，下一折',
          worn: { icon: 'folding-hand-fan', at: 'handRight', size: 150 },
        },
      ],
    },
    {
      name: '演将军的他',
      who: { role: 'man', hair: 'topknot', hairColor: 'black', wears: 'robe', color: 'white', mood: 'angry' },
      voice: 'man',
      place: backdrop('stage', 'evening'),
      asks: '第二折，将军骑马，先来匹长毛的马',
      refuses: '这个不会跑，也没毛',
      thanks: '杀，踩到马尾巴了，哎哟',
      gifts: [
        { name: '拖把', icon: 'mop', says: '驾，再来面盾牌', lies: { stands: [80, -335], size: 260 } },
        {
          name: '锅盖',
          icon: 'lid',
          says: '当，挡住了，披风呢',
          worn: { icon: 'draw:lid', at: 'handLeft', size: 150 },
        },
        { name: '红布', icon: 'redVeil', says: '威风，昨天还是盖头', worn: { look: 'cape', color: 'red' } },
      ],
    },
    {
      name: '演老神仙的他',
      who: { role: 'man', hair: 'topknot', hairColor: 'black', wears: 'robe', color: 'white', mood: 'happy' },
      voice: 'man',
      place: backdrop('stage'),
      asks: '第三折，神仙下凡，胡子得拖到地',
      refuses: '挂下巴上，不飘',
      thanks: '神仙打了个喷嚏，胡子飞了',
      gifts: [
        {
          name: '拖把',
          icon: 'mop',
          says: '长，湿的，刚拖完地',
          worn: { icon: 'draw:mop', at: 'face', size: 190, dy: 60 },
        },
        {
          name: '扫把',
          icon: 'icon:broom',
          says: '拂尘有了，再来朵云',
          worn: { icon: 'broom', at: 'handRight', size: 220 },
        },
        { name: '板凳', icon: 'bench', says: '站上去，腾云了，别晃', lies: { stands: [110, -335], size: 170 } },
      ],
    },
    {
      name: '演老虎的他',
      who: { role: 'man', hair: 'topknot', hairColor: 'black', wears: 'robe', color: 'white', mood: 'neutral' },
      voice: 'monster',
      place: backdrop('stage', 'evening'),
      asks: '第四折，猛虎下山，得有条大尾巴',
      refuses: '老虎不长这个',
      thanks: '嗷，武松呢，武松也是我',
      gifts: [
        {
          name: '扫把',
          icon: 'icon:broom',
          says: '甩起来了，张嘴要有红舌头',
          worn: { icon: 'broom', at: 'behind', size: 230, dx: 90 },
        },
        {
          name: '红布',
          icon: 'redVeil',
          says: '舌头有了，再圆睁一只眼',
          worn: { icon: 'ribbon', at: 'face', size: 70, dy: 60 },
        },
        { name: '锅盖', icon: 'lid', says: '吼，前排别哭，是我', worn: { icon: 'draw:lid', at: 'head', size: 120 } },
      ],
    },
    {
      name: '演书生的他',
      who: { role: 'man', hair: 'topknot', hairColor: 'black', wears: 'robe', color: 'white', mood: 'sad' },
      voice: 'man',
      place: backdrop('stage', 'night'),
      asks: '第五折，书生赶考，月亮得升起来',
      refuses: '这个挂天上，会砸人',
      thanks: '考了九年，还是第五折',
      gifts: [
        { name: '锅盖', icon: 'lid', says: '月亮圆了，扇子拿来装斯文', lies: { at: [180, 190], size: 190 } },
        {
          name: '扇子',
          icon: 'icon:folding-hand-fan',
          says: '风雅，就是饿，来张书桌',
          worn: { icon: 'folding-hand-fan', at: 'handRight', size: 150 },
        },
        { name: '板凳', icon: 'bench', says: '磨墨，墨也是我', lies: { stands: [110, -335], size: 170 } },
      ],
    },
    {
      name: '演大火的他',
      who: { role: 'man', hair: 'topknot', hairColor: 'black', wears: 'robe', color: 'white', mood: 'shocked' },
      voice: 'man',
      place: backdrop('stage'),
      asks: '第六折，火烧连营，先把火点起来',
      refuses: '这个点不着场子',
      thanks: '着了，观众递上来一杯水',
      gifts: [
        { name: '红布', icon: 'redVeil', says: '火苗有了，得有人扇', lies: { stands: [120, -335], size: 230 } },
        {
          name: '扇子',
          icon: 'icon:folding-hand-fan',
          says: '呼呼的，快来个救火的',
          worn: { icon: 'folding-hand-fan', at: 'handRight', size: 150 },
        },
        {
          name: '扫把',
          icon: 'icon:broom',
          says: '扑，扑，火说它是布',
          worn: { icon: 'broom', at: 'handLeft', size: 220 },
        },
      ],
    },
    {
      name: '谢幕的他',
      who: { role: 'man', hair: 'topknot', hairColor: 'black', wears: 'robe', color: 'white', mood: 'cry' },
      voice: 'man',
      place: backdrop('stage', 'evening'),
      asks: '最后一折，全剧组谢幕，人不够',
      refuses: '这个上不了台',
      thanks: '台下一个观众，是我妈',
      gifts: [
        { name: '拖把', icon: 'mop', says: '这位演马，也演胡子', lies: { stands: [70, -335], size: 260 } },
        { name: '扫把', icon: 'icon:broom', says: '这位演尾巴，今天瘦了', lies: { stands: [170, -335], size: 260 } },
        {
          name: '锅盖',
          icon: 'lid',
          says: '月亮，眼睛，盾牌，辛苦了',
          worn: { icon: 'draw:lid', at: 'handRight', size: 150 },
        },
      ],
    },
  ],
  finale: {
    theatre: picture(backdrop('stage')),
    starSk: figure(
      person('man', {
        hair: 'topknot',
        hairColor: 'black',
        wears: 'robe',
        color: 'white',
        mood: 'shy',
        slots: { mop: { icon: 'draw:mop', at: 'handRight', size: 260 } },
      }),
      { at: [-140, -335], scale: 0.95 },
    ),
    mumSk: figure(person('oldWoman', { mood: 'joy', acts: { animation: 'clap' } }), { at: [190, -335], scale: 0.9 }),
  },
});
