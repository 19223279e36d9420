// A thin man and a strong one have swapped bodies, but not what they like to do. A month later each looks as he did before.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

const lazy = { hair: 'messy', hairColor: 'brown', wears: 'tshirt', color: 'yellow' } as const;
const sporty = { hair: 'spiky', hairColor: 'black', wears: 'tshirt', color: 'red' } as const;
const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size }) as const;

export default pairStoryScene({
  id: 27714,
  name: '我和壮汉换身体',
  title: '身体换了，爱好没换',
  levelType: '搞笑',
  view: {
    at: [0, -165],
    width: 720,
    of: {
      gym0: picture(backdrop('gym')),
      zhuang0: figure(person('man', { ...lazy, build: 'muscular', mood: 'shocked' }), { at: [-140, -560] }),
      shou0: figure(person('man', { ...sporty, build: 'slim', mood: 'shocked' }), { at: [140, -560] }),
    },
  },
  calls: '壮的那位',
  inHand: true,
  caption: '第二天早上',
  people: [
    person('man', {
      ...lazy,
      build: 'muscular',
      acts: { at_start: { motion: 'still', mood: 'shocked' }, at_start2: 'idle' },
    }),
    person('man', { ...sporty, build: 'slim', acts: { at_start2: { motion: 'scared', mood: 'shocked' } } }),
  ],
  bubbles: {
    talk1: { at: [-160, 0], voice: 'man' },
    talk2: { at: [160, 0], tail: 'right', voice: 'man' },
    mao_talk: { at: [-80, -390], voice: 'girl' },
  },
  lines: {
    begin: ['talk1', '要是我有你那身肌肉就好了'],
    begin_2: ['talk2', '要是我能像你那么躺着就好了'],
    start: ['talk1', '我一伸懒腰，床塌了'],
    start2: ['talk2', '我的肌肉呢，谁给穿走了'],
    won: ['talk1', '躺了一个月，又瘦回来了'],
    won_2: ['talk2', '练了一个月，又壮回来了'],
    won_3: ['mao_talk', '喵，那你俩换了个啥'],
    lost: ['talk1', '天天举铁，我都饿瘦了'],
    lost_2: ['talk2', '奶茶喝多了，胳膊都鼓了'],
  },
  steps: [
    {
      asks: '早饭来了，各喝各爱喝的',
      left: ['奶茶', 'icon:bubble-tea', held('bubble-tea')],
      right: ['蛋白粉', 'milkCarton', held('draw:milkCarton')],
      first: 'left',
      says: ['杯子一捏就扁，我得轻点', '粉冲好了，摇不动，谁来摇摇'],
      wrong: ['这粉糊嗓子，我要珍珠', '这么甜，我的教练会哭'],
    },
    {
      asks: '上午没事，玩点啥',
      left: ['哑铃', 'dumbbell', held('draw:dumbbell', 120)],
      right: ['毛线', 'wool', held('draw:wool', 110)],
      first: 'right',
      says: ['织围巾呢，针又捏弯了', '举不起来，我推着它走'],
      wrong: ['挺轻的，正好压泡面盖', '织到第三针，我睡着了'],
    },
    {
      asks: '有点累了，上哪待着',
      left: ['跑步机', 'treadmill', held('running-shoe')],
      right: ['沙发', 'sofa', held('draw:pillow', 120)],
      first: 'right',
      says: ['沙发塌了，不耽误我躺', '跑了三步，歇了三回'],
      wrong: ['跑这么快，可我不想去哪', '陷进去了，谁拉我一把'],
    },
    {
      asks: '到点了，中午吃啥',
      left: ['炸鸡', 'icon:poultry-leg', held('poultry-leg')],
      right: ['水煮西兰花', 'icon:broccoli', held('broccoli')],
      first: 'left',
      says: ['这肚子真好，装得下两只', '嚼了一中午，腮帮子壮了'],
      wrong: ['一点味都没有，像在吃树', '油滴下来了，我心都碎了'],
    },
    {
      asks: '下午各忙各的',
      left: ['健美杂志', 'magazine', held('draw:magazine')],
      right: ['游戏机', 'icon:video-game', held('video-game')],
      first: 'right',
      says: ['又捏碎一个手柄，第五个了', '封面是我，上个月的我'],
      wrong: ['这封面谁呀，还挺眼熟', '玩了一局，大拇指抽筋了'],
    },
    {
      asks: '天黑了，来点睡前活动',
      left: ['打沙袋', 'punchingBag', held('draw:boxingGlove')],
      right: ['抱猫', 'icon:cat', held('cat', 130)],
      first: 'right',
      says: ['猫在我胳膊上跑圈', '沙袋没动，我飞出去了'],
      wrong: ['轻轻一下，沙袋去隔壁了', '猫一伸腿，我就坐地上了'],
    },
  ],
  map1: {
    gym: picture(backdrop('gym', 'evening')),
    a1: figure(person('man', { ...lazy, build: 'slim', acts: { at_begin: { motion: 'think', mood: 'sad' } } }), {
      at: [-150, -540],
    }),
    a2: figure(
      person('man', { ...sporty, build: 'muscular', acts: { at_begin_2: { motion: 'wipe', mood: 'sleepy' } } }),
      { at: [150, -540] },
    ),
  },
  map2: { room: picture(backdrop('livingRoom')) },
  map3: {
    gym2: picture(backdrop('gym')),
    b1: figure(
      person('man', {
        ...lazy,
        build: 'slim',
        acts: {
          at_won: { motion: 'still', mood: 'shocked' },
          at_won_3: { motion: 'still', mood: 'shocked' },
          at_lost: { motion: 'cry', mood: 'cry' },
        },
      }),
      { at: [-160, -540] },
    ),
    b2: figure(
      person('man', {
        ...sporty,
        build: 'muscular',
        acts: {
          at_won_2: { motion: 'still', mood: 'shocked' },
          at_won_3: { motion: 'still', mood: 'shocked' },
          at_lost_2: { motion: 'still', mood: 'worried' },
        },
      }),
      { at: [160, -540] },
    ),
    mao: figure(animal('cat', { acts: { at_won_3: { motion: 'talk', mood: 'smug' } } }), {
      at: [0, -610],
      scale: 0.55,
    }),
  },
});
