// Of two sisters one went to the palace and one to the farm, twenty years ago. Each wants what the other has, gets all of it, and regrets it by the evening.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture, window } from '../../../workshop/kit/index.ts';
import { giveRoundsScene } from './giveRounds.scene.ts';

const hidden = true;

const consort = person('consort', {
  mood: 'bored',
  slots: {
    buyi: { wear: 'rags', color: 'brown', hidden },
    caomao: { look: 'strawHat', hidden },
    liandao: { icon: 'draw:sickle', at: 'handRight', size: 110, hidden },
    hongshu: { icon: 'roasted-sweet-potato', at: 'handLeft', size: 80, hidden },
    muji: { icon: 'chicken', at: 'feet', size: 90, dx: -90, hidden },
    chutou: { icon: 'draw:hoe', at: 'feet', size: 130, dx: 90, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'bored' },
    animation2: { motion: 'happy', mood: 'joy' },
    yao: { motion: 'no', mood: 'disgusted' },
  },
});
const farmer = person('woman', {
  hair: 'braid',
  wears: 'rags',
  color: 'green',
  mood: 'worried',
  slots: {
    chouyi: { wear: 'palace', color: 'pink', hidden },
    yanzhi: { look: 'makeup', hidden },
    fengguan: { look: 'phoenixHat', hidden },
    shanzi: { icon: 'folding-hand-fan', at: 'handLeft', size: 110, hidden },
    xianglian: { look: 'necklace', hidden },
    pipa: { icon: 'draw:pipa', at: 'handRight', size: 130, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    animation2: { motion: 'dance', mood: 'joy' },
    yao: { motion: 'no', mood: 'bored' },
  },
});

export default giveRoundsScene({
  id: 26311,
  name: '二十年后谁后悔',
  title: '左右滑，给她们羡慕的东西',
  levelType: '动脑',
  view: { at: [0, -120], width: 740 },
  teller: 'oldWoman',
  messageAt: [0, -560],
  sounds: { bgm: { music: 'playful' } },
  bubbles: {
    nodeTalk1: { at: [-190, 80], voice: 'woman' },
    nodeTalk2: { at: [195, 80], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['', '二十年前，姐姐进了宫，妹妹种了地', 2.5],
    start2: ['nodeTalk1', '我后悔了，我想种地'],
    start3: ['nodeTalk2', '我后悔了，我想进宫'],
    win: ['nodeTalk1', '腰断了，宫里有人捶腿来着'],
    win2: ['nodeTalk2', '站一天了，地里能躺着来着'],
    win3: ['', '要不，再换回来'],
    lose: ['', '她早就有这些了，羡慕的是别人的'],
  },
  hearts: { count: 6, left: [-205, -440], right: [205, -440] },
  gifts: [
    {
      what: 'sickle',
      tips: '镰刀给宫里的姐姐',
      left: ['nodeTalk1', '终于能干点活了'],
      right: ['nodeTalk2', '割了二十年，手都弯了'],
    },
    {
      what: 'makeup',
      tips: '胭脂给种地的妹妹',
      left: ['nodeTalk1', '天天涂，脸都厚了一层'],
      right: ['nodeTalk2', '太阳晒的不算，这才叫红'],
    },
    {
      what: 'icon:folding-hand-fan',
      tips: '扇子给种地的妹妹',
      left: ['nodeTalk1', '我有八把，还是热'],
      right: ['nodeTalk2', '以前扇火，现在扇我'],
    },
    {
      what: 'icon:roasted-sweet-potato',
      tips: '烤红薯给宫里的姐姐',
      left: ['nodeTalk1', '不用试毒就能吃，真香'],
      right: ['nodeTalk2', '我一看见它就打嗝'],
    },
    {
      what: 'icon:womans-hat',
      tips: '草帽给宫里的姐姐',
      left: ['nodeTalk1', '真轻，凤冠有六斤'],
      right: ['nodeTalk2', '又一顶，我家鸡都戴上了'],
    },
    {
      what: 'icon:crown',
      tips: '凤冠给种地的妹妹',
      left: ['nodeTalk1', '放过我的脖子'],
      right: ['nodeTalk2', '沉，沉得高兴'],
    },
    {
      what: 'icon:chicken',
      tips: '母鸡给宫里的姐姐',
      left: ['nodeTalk1', '它不用请安，见我就跑'],
      right: ['nodeTalk2', '家里十二只，都比我起得早'],
    },
    {
      what: 'necklace',
      tips: '项链给种地的妹妹',
      left: ['nodeTalk1', '再戴就抬不起头了'],
      right: ['nodeTalk2', '终于不是草绳了'],
    },
    {
      what: 'pipa',
      tips: '琵琶给种地的妹妹',
      left: ['nodeTalk1', '弹了二十年，就一个听众'],
      right: ['nodeTalk2', '弹棉花我最会了'],
    },
    {
      what: 'hoe',
      tips: '锄头给宫里的姐姐',
      left: ['nodeTalk1', '御花园，我今晚就翻了它'],
      right: ['nodeTalk2', '拿走，我梦里都在刨'],
    },
    {
      what: 'icon:t-shirt',
      tips: '布衣给宫里的姐姐',
      left: ['nodeTalk1', '能蹲下了，二十年没蹲过'],
      right: ['nodeTalk2', '我这件还能再穿十年'],
    },
    {
      what: 'icon:kimono',
      tips: '绸衣给种地的妹妹',
      left: ['nodeTalk1', '穿它得两个人扶着'],
      right: ['nodeTalk2', '滑溜溜的，坐不住板凳'],
    },
  ],
  scene: {
    gong: picture(backdrop('palace')),
    di: window([375, 2400], { cun: picture(backdrop('village'), { at: [-187, 0] }) }, { at: [187, 0] }),
    nv1: figure(consort, { at: [-195, -400], scale: 0.86 }),
    nv2: figure(farmer, { at: [195, -400], scale: 0.86 }),
  },
  endings: {},
});
