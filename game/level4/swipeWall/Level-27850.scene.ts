// A consort sits in an office, and a clerk in the palace. It is the same job in two centuries. Then the emperor applies: he has heard of weekends.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size }) as const;
const clerk = { hair: 'bob', hairColor: 'brown' } as const;

export default pairStoryScene({
  id: 27850,
  name: '娘娘来上班了',
  title: '娘娘上班，小王进宫',
  levelType: '搞笑',
  view: {
    at: [0, -160],
    width: 700,
    of: {
      office0: picture(backdrop('office')),
      a0: figure(
        person('consort', { mood: 'smug', slots: { pai: { icon: 'identification-card', at: 'chest', size: 90 } } }),
        { at: [-140, -560] },
      ),
      b0: figure(person('woman', { ...clerk, wears: 'blouseAndSkirt', mood: 'shocked' }), { at: [140, -560] }),
    },
  },
  calls: '娘娘',
  inHand: true,
  caption: '第二天一早',
  people: [
    person('consort', { acts: { at_start: { motion: 'lookAround', mood: 'shocked' } } }),
    person('woman', {
      ...clerk,
      wears: 'blouseAndSkirt',
      color: 'navy',
      acts: { at_start2: { motion: 'lookAround', mood: 'shocked' } },
    }),
  ],
  bubbles: {
    talk1: { at: [-160, 0], voice: 'woman' },
    talk2: { at: [160, 0], tail: 'right', voice: 'woman' },
    ban_talk: { at: [-250, 40], voice: 'man' },
    di_talk: { at: [250, 30], tail: 'right', voice: 'man' },
    niang_talk: { at: [-60, 20], voice: 'woman', mood: 'happy' },
  },
  lines: {
    begin: ['talk1', '在宫里等皇上，等得腿麻'],
    begin_2: ['talk2', '在公司等老板，等到天黑'],
    start: ['talk1', '这是哪个宫，怎么都坐着'],
    start2: ['talk2', '我在宫里了，工位是个蒲团'],
    won: ['ban_talk', '娘娘，来了个新人，说不要钱'],
    won_2: ['di_talk', '朕听说，你们这周末双休'],
    won_3: ['niang_talk', '皇上，先去后面排队'],
    lost: ['ban_talk', '娘娘，这个月绩效垫底'],
    lost_2: ['niang_talk', '本宫在哪个朝代都垫底'],
  },
  steps: [
    {
      asks: '娘娘进公司，小王进宫，都得验牌',
      left: ['工牌', 'icon:identification-card', { icon: 'identification-card', at: 'chest', size: 80 }],
      right: ['腰牌', 'token', { icon: 'draw:token', at: 'chest', size: 80, dy: 40 }],
      first: 'left',
      says: ['滴一声，门自己给本宫请安', '腰牌三斤重，比工牌体面'],
      wrong: ['门不认识本宫，关得死死的', '侍卫拿着我的工牌照镜子'],
    },
    {
      asks: '早上先写点东西',
      left: ['毛笔', 'writingBrush', held('draw:writingBrush', 120)],
      right: ['键盘', 'icon:keyboard', held('keyboard')],
      first: 'right',
      says: ['按一下一个字，奴才真听话', '写了一上午，就写了个安'],
      wrong: ['本宫把屏幕写黑了', '皇上问我，这块砖敲给谁听'],
    },
    {
      asks: '困了，各来一杯提神的',
      left: ['参茶', 'icon:teacup-without-handle', held('teacup-without-handle')],
      right: ['冰咖啡', 'icon:cup-with-straw', held('cup-with-straw')],
      first: 'right',
      says: ['苦的，谁给本宫下药了', '喝完三天没合眼，皇上也没有'],
      wrong: ['喝了参茶，鼻血滴键盘上了', '太监说，冰是娘娘才有的'],
    },
    {
      asks: '上面要看你干了啥',
      left: ['周报', 'icon:bar-chart', held('bar-chart')],
      right: ['请安折子', 'scrollPainting', held('scroll')],
      first: 'left',
      says: ['本周请安零次，同比降了', '写了八百字，他批了个阅'],
      wrong: ['念到皇上吉祥，老板站起来了', '皇上说，这根柱子画得不直'],
    },
    {
      asks: '开会了，轮到你出个声',
      left: ['扩音喇叭', 'icon:loudspeaker', held('loudspeaker')],
      right: ['铜锣', 'gong', held('draw:gong', 120)],
      first: 'left',
      says: ['本宫只说一句，散会', '敲一下，三宫六院都起来了'],
      wrong: ['敲完锣，全公司下楼排队了', '公公摸着喇叭，以为我藏了人'],
    },
    {
      asks: '中午了，饭在哪',
      left: ['御膳', 'icon:pot-of-food', held('pot-of-food')],
      right: ['外卖', 'icon:takeout-box', held('takeout-box')],
      first: 'right',
      says: ['送膳的要本宫给他五颗星', '八十八道菜，凉了八十七道'],
      wrong: ['一百道菜，工位摆到电梯里', '骑手到宫门口，让人扣下了'],
    },
    {
      asks: '脚上也得合规矩',
      hides: ['shoes'],
      left: ['高跟鞋', 'alone', { shoes: 'heels', color: 'black' }],
      right: ['绣花鞋', 'alone', { shoes: 'flats', color: 'red' }],
      first: 'left',
      says: ['比花盆底稳，就是不能种花', '走一步数一步，宫里真大'],
      wrong: ['走得太轻，老板吓一跳', '嗒嗒嗒，皇上说有刺客'],
    },
    {
      asks: '有急事，怎么告诉别人',
      left: ['信鸽', 'icon:dove', held('dove', 120)],
      right: ['手机', 'phone', held('mobile-phone', 80)],
      first: 'right',
      says: ['一个群，六十个人说收到', '鸽子飞错宫了，全宫都知道了'],
      wrong: ['鸽子落在打印机上，下蛋了', '没信号，宫墙太厚'],
    },
    {
      asks: '熬到年底，该发点什么了',
      left: ['金元宝', 'ingot', held('draw:ingot')],
      right: ['超市卡', 'icon:credit-card', held('credit-card')],
      first: 'right',
      says: ['本宫能换四桶油，谢主隆恩', '元宝是真的，就是出不了宫'],
      wrong: ['收银员咬了一口，报警了', '皇上问，超市是哪位爱妃'],
    },
  ],
  map1: {
    night: picture(backdrop('palace', 'night')),
    a1: figure(person('consort', { acts: { at_begin: { motion: 'cry', mood: 'sleepy' } } }), { at: [-160, -540] }),
    b1: figure(
      person('woman', {
        ...clerk,
        wears: 'blouseAndSkirt',
        color: 'navy',
        acts: { at_begin_2: { motion: 'wipe', mood: 'sleepy' } },
      }),
      { at: [160, -540] },
    ),
  },
  map2: { office: picture(backdrop('office')) },
  map3: {
    office2: picture(backdrop('office', 'evening')),
    ban: figure(
      person('boss', {
        acts: { at_won: { motion: 'bow', mood: 'happy' }, at_lost: { motion: 'angry', mood: 'angry' } },
      }),
      { at: [-250, -500], scale: 0.86 },
    ),
    di: figure(
      person('emperor', {
        slots: { jianli: { icon: 'page-facing-up', at: 'handLeft', size: 90 } },
        acts: { at_won_2: { motion: 'give', mood: 'happy' }, at_won_3: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [240, -560], scale: 0.95 },
    ),
    niang: figure(
      person('consort', {
        slots: { pai: { icon: 'identification-card', at: 'chest', size: 80 } },
        acts: { at_won_3: { motion: 'point', mood: 'smug' }, at_lost_2: { motion: 'cry', mood: 'cry' } },
      }),
      { at: [-20, -580], scale: 0.95 },
    ),
  },
});
