// Seven neighbours come to the gate, and none is one: whoever hears of a need can't help selling something. The flats are for sale, too, all of them.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { makeOverScene } from './makeOver.scene.ts';

const hidden = true;
const HERE = { at: [60, -400], scale: 1, hidden } as const;

const guard = person('policeman', {
  mood: 'happy',
  acts: {
    wen: { motion: 'talk', mood: 'worried' },
    zhua: { motion: 'point', mood: 'smug' },
    li: { motion: 'thumbsUp', mood: 'joy' },
    meng: { motion: 'still', mood: 'shocked' },
  },
});
const boss = person('boss', {
  acts: {
    wen: { motion: 'handsOnHips', mood: 'smug' },
    xiao: { motion: 'laugh', mood: 'joy' },
    qi: { motion: 'shout', mood: 'angry' },
  },
});

export default makeOverScene({
  id: 27257,
  name: '找出小区的伪人',
  title: '找出小区的伪人',
  levelType: '搞笑',
  who: 'v1',
  speaks: 'ke_talk',
  view: {
    at: [-10, -20],
    width: 680,
    of: {
      jie1: picture(backdrop('street')),
      bao1: figure(guard, { at: [-190, -400], scale: 0.95 }),
      v3b: figure(
        person('man', {
          hair: 'curly',
          hairColor: 'pink',
          wears: 'suit',
          color: 'black',
          slots: { lou: { icon: 'draw:hairDryer', at: 'handLeft', size: 100 } },
        }),
        { at: [140, -400] },
      ),
    },
  },
  bubbles: {
    ke_talk: { at: [70, 175], tail: 'right', voice: 'man' },
    bao_talk: { at: [-215, 160], voice: 'oldMan' },
    lao_talk: { at: [60, 190], tail: 'right', voice: 'man' },
  },
  lines: {
    '10001': ['bao_talk', '七个伪人，全是来推销的'],
    '10002': ['bao_talk', '看他包里露出啥，我就说缺啥'],
    win: ['lao_talk', '守了半年，业主丢了几个'],
    win2: ['bao_talk', '报告老板，一个都没丢'],
    win3: ['lao_talk', '那当然，一套都还没卖出去'],
    lose: ['lao_talk', '谁放进去的，我买了三十个鸡蛋'],
    lose2: ['bao_talk', '我也买了，还办了张卡'],
  },
  steps: [
    {
      on: 'v1',
      asks: '我住三单元，忘带门卡了',
      tips: '看看他的包，选我没力气',
      cards: {
        liqi: [
          '我没力气',
          'icon:flexed-biceps',
          '办健身卡吗，今天对折',
          { icon: 'identification-card', at: 'handLeft', size: 100 },
        ],
        shuibuzhao: ['我睡不着', 'icon:sleeping-face', '我也是，快让我回家睡'],
        kouke: ['我口渴了', 'icon:tumbler-glass', '我家有水，开门就给你倒'],
      },
    },
    {
      on: 'v2',
      asks: '我来看孙子，他住五楼',
      tips: '看看她的篮子，选家里没鸡蛋',
      cards: {
        jidan: [
          '没鸡蛋了',
          'icon:cooking',
          '来听堂课，免费领三十个',
          { icon: 'megaphone', at: 'handRight', size: 100 },
        ],
        yaoteng: ['我腰疼', 'plasterPad', '年轻人哪有腰，开门吧'],
        meiqian: ['我没钱', 'wallet', '巧了，我也没带'],
      },
    },
    {
      on: 'v3',
      asks: '我是九楼的，收衣服去',
      tips: '看看他的头发，选我头发乱',
      cards: {
        touluan: ['我头发乱', 'comb', '办张卡，总监亲自给您剪', { icon: 'scissors', at: 'handRight', size: 96 }],
        yifuzang: ['我衣服脏', 'icon:t-shirt', '正好，我收完衣服告诉你咋洗'],
        xiezi: ['我鞋破了', 'icon:running-shoe', '破了凉快，开门吧'],
      },
    },
    {
      on: 'v4',
      asks: '我就住一楼，狗还等着我呢',
      tips: '看看她手里的伞，选我怕出事',
      cards: {
        pachushi: [
          '我怕出事',
          'icon:warning',
          '买份保险吧，一天两块',
          { icon: 'clipboard', at: 'handRight', size: 100 },
        ],
        pagou: ['我怕狗', 'icon:dog-face', '我家狗也怕你，扯平了'],
        pahei: ['我怕黑', 'icon:flashlight', '那你还上夜班，开门'],
      },
    },
    {
      on: 'v5',
      asks: '我妈喊我回家吃饭',
      tips: '看看他拿的手机，选我手机花了',
      cards: {
        shoujihua: [
          '我手机花了',
          'icon:mobile-phone',
          '贴膜十块，两张十五',
          { icon: 'draw:clingFilm', at: 'handRight', size: 110 },
        ],
        eleme: ['我也饿了', 'icon:steaming-bowl', '那你也回家找你妈'],
        xiangma: ['我想我妈', 'icon:red-heart', '别哭，先把门开了再想'],
      },
    },
    {
      on: 'v6',
      asks: '我回家写作业，快让我进去',
      tips: '看看她抱的书，选儿子不及格',
      cards: {
        bujige: [
          '儿子不及格',
          'exerciseBook',
          '补课吗叔叔，第一节免费',
          { icon: 'placard', at: 'handRight', size: 120 },
        ],
        laopo: ['老婆生气了', 'icon:pouting-face', '那你自己也回不了家呀'],
        yanhua: ['我眼睛花', 'icon:glasses', '那你看不清我，就当我进去了'],
      },
    },
    {
      on: 'v7',
      asks: '我住顶楼，真的，钥匙都在这儿',
      tips: '看看他的一串钥匙，选我没房子',
      cards: {
        meifang: [
          '我没房子',
          'icon:house',
          '就买这儿吧，随便挑',
          { icon: 'building-construction', at: 'handRight', size: 120 },
        ],
        meiche: ['我没车', 'icon:automobile', '没车好，这儿也没车位'],
        meiduixiang: ['我没对象', 'icon:broken-heart', '我也没有，开门一起难过'],
      },
    },
  ],
  cues: {
    '10001': { bao: 'wen' },
    '1': { v1: true, bao: 'animation' },
    '2': { v1: false, v2: true },
    '3': { v2: false, v3: true },
    '4': { v3: false, v4: true },
    '5': { v4: false, v5: true },
    '6': { v5: false, v6: true },
    '7': { v6: false, v7: true },
    right: { bao: 'zhua' },
    wrong: { bao: 'meng' },
    win: { v7: false, lao: true },
    win2: { bao: 'li' },
    win3: { lao: 'xiao', bao: 'meng' },
    lose: { v7: false, lao: true },
    lose2: { bao: 'meng' },
  },
  game: {
    jie: picture(backdrop('street')),
    menpai: picture('sign', { stands: [285, -330], size: 170 }),
    jiayuan: words('富贵家园', { letters: 30 }, { at: [285, -212], size: [140, 50] }),
    bao: figure(guard, { at: [-220, -400], scale: 0.95 }),
    v1: figure(
      person('athlete', {
        wears: 'casual',
        color: 'sky',
        slots: { lou: { icon: 'draw:dumbbell', at: 'handRight', size: 100 } },
      }),
      HERE,
    ),
    v2: figure(person('oldWoman', { slots: { lou: { icon: 'nest-with-eggs', at: 'handLeft', size: 110 } } }), HERE),
    v3: figure(
      person('man', {
        hair: 'curly',
        hairColor: 'pink',
        wears: 'suit',
        color: 'black',
        slots: { lou: { icon: 'draw:hairDryer', at: 'handLeft', size: 100 } },
      }),
      HERE,
    ),
    v4: figure(
      person('woman', {
        wears: 'blouseAndSkirt',
        color: 'blue',
        slots: { lou: { icon: 'umbrella', at: 'handLeft', size: 150 } },
      }),
      HERE,
    ),
    v5: figure(
      person('man', {
        wears: 'hoodie',
        color: 'orange',
        slots: { lou: { icon: 'mobile-phone', at: 'handLeft', size: 90 } },
      }),
      HERE,
    ),
    v6: figure(person('teacher', { slots: { lou: { icon: 'books', at: 'handLeft', size: 110 } } }), HERE),
    v7: figure(person('clerk', { mood: 'smug', slots: { lou: { icon: 'key', at: 'handLeft', size: 100 } } }), HERE),
    lao: figure(boss, HERE),
  },
});
