// A man walks through town with his eyes on his phone, and somebody has to steer him. He walks
// into the woman whom he has been writing to. He looks at his phone, and the player at the road.

import { person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { laneStoryScene } from './laneStory.scene.ts';

const phone = { icon: 'mobile-phone', at: 'handRight', size: 60 } as const;
const man = { hair: 'short', hairColor: 'brown', wears: 'casual', color: 'orange' } as const;
const HERS = { hair: 'bob', hairColor: 'black', wears: 'sundress', color: 'sky' } as const;
const leaving = person('woman', { view: 'back', ...HERS, acts: { animation: 'walk' } });
const woman = person('woman', {
  ...HERS,
  slots: { shouji: phone },
  acts: {
    animation: { motion: 'write', mood: 'happy' },
    at_won: { motion: 'angry', mood: 'angry' },
    at_won_2: { motion: 'write', mood: 'bored' },
    at_won_3: { motion: 'write', mood: 'smug' },
    at_won_4: { motion: 'still', mood: 'shocked' },
  },
});

export default laneStoryScene({
  id: 30038,
  name: '撞上哪个算哪个',
  title: '他只看手机，你来带路',
  levelType: '搞笑',
  view: {
    at: [0, -130],
    width: 720,
    of: {
      street0: picture(backdrop('street')),
      deng0: picture('streetLamp', { stands: [190, -420], scale: 1.1 }),
      nan0: figure(
        person('man', {
          ...man,
          mood: 'love',
          slots: { shouji: phone },
          acts: { animation: { motion: 'write', mood: 'love' } },
        }),
        { at: [-60, -520] },
      ),
    },
  },
  counts: '缘分：',
  ground: ['#e3b58f', '#f3e2cb'],
  runner: person('man', {
    view: 'back',
    ...man,
    slots: { shouji: phone },
    acts: {
      at_won: { motion: 'still', mood: 'dizzy' },
      at_won_2: { motion: 'write', mood: 'bored' },
      at_won_3: { motion: 'write', mood: 'happy' },
      at_won_4: { motion: 'wave', mood: 'shy' },
      at_lost: { motion: 'write', mood: 'sad' },
      at_lost_2: { motion: 'still', mood: 'shocked' },
    },
  }),
  ends: { at: [-140, -550], scale: 0.98 },
  bubbles: {
    talk: { at: [0, -110], who: 'role' },
    jia_talk: { at: [-20, 20], who: 'nan1' },
    nan_talk: { at: [-150, 20], who: 'jiesuan' },
    nv_talk: { at: [170, 20], tail: 'right' },
  },
  lines: {
    begin: ['jia_talk', '聊了半年，网友说今天见面'],
    begin_2: ['jia_talk', '她说她穿蓝裙子，走路不抬头'],
    begin_3: ['jia_talk', '不管了，边走边聊，先回一句'],
    start: ['talk', '路你帮我看，我没空抬头'],
    over: ['talk', '她说到了，我咋没看见她'],
    won: ['nv_talk', '谁呀，走路不看路'],
    won_2: ['nan_talk', '你不也看手机呢'],
    won_3: ['nv_talk', '等下，我先跟网友说，撞上个呆子'],
    won_4: ['nan_talk', '叮，收到了，呆子是我'],
    lost: ['nan_talk', '她说等太久，先走了'],
    lost_2: ['nan_talk', '刚才过去的那个，裙子好蓝'],
    nothing: ['talk', '走正中间，差点跟自己撞上'],
  },
  steps: [
    {
      asks: '前面有两样东西，撞哪个不疼',
      things: [
        ['棉花糖摊', 'cottonCandy', '软的，还是甜的，继续聊', { icon: 'draw:cottonCandy', at: 'handLeft', size: 120 }],
        ['路灯', 'streetLamp', '对不起大哥，你真瘦', { look: 'bandage' }],
      ],
    },
    {
      asks: '有人遛动物，撞哪个不咬人',
      things: [
        ['小绵羊', 'icon:ewe', '谁的毛衣，这么暖和'],
        ['大鹅', 'icon:goose', '它追我两条街，我回了三条消息'],
      ],
    },
    {
      asks: '到商场了，哪个门不用抬头',
      things: [
        ['自动门', 'lift', '门真懂事，自己让开了'],
        ['干净的玻璃', 'window', '脸印上去了，挺像我'],
      ],
    },
    {
      asks: '地上湿了一片，好像有人在洗地',
      things: [
        ['踩上地毯', 'carpet', '脚底下软，我以为恋爱了'],
        ['踩上香蕉皮', 'bananaPeel', '我滑到三楼，没下楼梯'],
      ],
    },
    {
      asks: '两拨人在拉客，撞上就走不了',
      hides: ['棉花糖摊'],
      things: [
        ['发鲜花的', 'icon:bouquet', '手里多了束花，正好见面用', { icon: 'bouquet', at: 'handLeft', size: 110 }],
        ['相亲大妈', 'icon:old-woman', '她问我工资，我发成语音了'],
      ],
    },
    {
      asks: '左右都是人，扒开人缝有点蓝的',
      things: [
        ['广场舞队', 'loudspeaker', '跟着跳了三首，还领了舞'],
        ['旅游团', 'icon:triangular-flag', '导游数了数，把我带上车了'],
        ['蓝裙子姑娘', 'icon:dress', '低着头，就看见一条蓝裙子'],
      ],
      opening: 'split',
    },
  ],
  roadside: [
    picture('tree', { stands: [-372, -10], scale: 0.65 }),
    picture('bench', { stands: [340, -226], scale: 0.6 }),
    picture('sign', { stands: [-335, -376], scale: 0.6 }),
    picture('bin', { stands: [340, -590], scale: 0.6 }),
    picture('streetLamp', { stands: [-304, -706], scale: 0.6 }),
  ],
  pages: {
    begin: {
      jia: picture(backdrop('livingRoom')),
      nan1: figure(
        person('man', {
          ...man,
          slots: { shouji: phone },
          acts: {
            animation: { motion: 'write', mood: 'love' },
            at_begin_2: { motion: 'think', mood: 'worried' },
            at_begin_3: { motion: 'write', mood: 'joy' },
          },
        }),
        { at: [0, -540] },
      ),
    },
  },
  map2: {
    park: picture(backdrop('park')),
    before_lost: group({ nv: figure(woman, { at: [150, -550], scale: 0.98 }) }),
    after_lost: group({ nvZou: figure(leaving, { at: [75, -330], scale: 0.6 }) }, { hidden: true }),
  },
});
