// A burglar lets a girl order her dinner. She orders it from the police, who understand her better with every dish.

import { drawUi, person } from '../../../art/index.ts';
import {
  backdrop,
  CHAT,
  conversation,
  figure,
  group,
  hearts,
  picture,
  touched,
  window,
} from '../../../workshop/kit/index.ts';

const SPOON = { icon: 'spoon', at: 'handRight', size: 120, grip: [0.7, 0.74] } as const;
const PHONE = { icon: 'mobile-phone', at: 'handRight', size: 62, dx: 16 } as const;

const operator = person('policewoman', {
  idle: 'daiji',
  slots: { hat: { look: 'headphones' } },
  acts: { ...CHAT, kaixin: { motion: 'thumbsUp', mood: 'wink' } },
});
const girl = person('woman', {
  idle: 'daiji',
  hair: 'ponytail',
  wears: 'pyjamas',
  mood: 'worried',
  slots: {
    phone: PHONE,
    bao3: { icon: 'handbag', at: 'handRight', size: 130, hidden: true },
  },
  acts: {
    daiji: 'phone',
    shuohua: { motion: 'phone', mood: 'shy' },
    yundao: { motion: 'scared', mood: 'scared' },
    at_704: { motion: 'give', mood: 'shy', shows: ['bao3'], hides: ['phone'] },
    da: { motion: 'attack', mood: 'angry', loop: false, shows: ['bao3'], hides: ['phone'] },
  },
});
const burglar = person('thief', {
  idle: 'daiji',
  slots: { spoon: SPOON },
  acts: { ...CHAT, shuohua: { motion: 'talk', mood: 'smug' } },
});

const LEFT = { at: [-185, -465], scale: 0.88 } as const;
const RIGHT = { at: [190, -465], scale: [-0.88, 0.88] } as const;

export default conversation({
  id: 25802,
  name: '悄悄报个警',
  title: '悄悄报警救女孩',
  closes: 'caught',
  levelType: '动脑',
  view: { at: [0, -165], width: 750 },
  bubbles: {
    role1_talk: { at: [40, 200] },
    role2_talk: { at: [-170, 22], voice: 'girl', mood: 'worried' },
    role3_talk: { at: [175, 45], tail: 'right', mood: 'smug' },
    near_talk: { at: [190, 205], tail: 'right', mood: 'smug', who: 'role3' },
    police_talk: { at: [-250, 30], mood: 'happy', who: 'police' },
    caught_talk: { at: [225, -125], tail: 'right', mood: 'sad', who: 'caught' },
    ghost_talk: { at: [160, 95], who: 'haunts' },
  },
  asks: 'role1_talk',
  replies: 'role2_talk',
  lines: {
    start: ['role3_talk', '别想报警，手机只能点外卖'],
    comes: ['near_talk', '点个外卖这么久，手机没收'],
    cries: ['role2_talk', '那我的麻辣烫呢'],
    haunts: ['ghost_talk', '晚饭吃什么呀'],
    arrives: ['police_talk', '您好，您点的外卖到了'],
    caught: ['caught_talk', '怎么还送手铐呀'],
  },
  steps: [
    {
      asks: '您好，这里是报警台',
      replies: [
        ['来份麻辣烫', '你好，来份麻辣烫，很急', '明白了，您不方便说话'],
        ['救命呀', '救命呀，家里进坏人了', ['role3_talk', '点个外卖喊什么救命']],
        ['打错了', '不好意思，打错了', '没事，下次别打错了'],
      ],
    },
    {
      asks: '坏人有几个',
      replies: [
        ['一人份', '就要一人份，要大份的', '懂了，一个，饭量不小'],
        ['在我旁边', '就一个，在我旁边呢', ['role3_talk', '我旁边哪有麻辣烫']],
        ['全家桶', '来个全家桶吧', '一家子都来了呀'],
      ],
    },
    {
      asks: '他手里拿着什么',
      replies: [
        ['给个勺子', '餐具给个勺子就行', '勺子呀，那您先别怕'],
        ['给副刀叉', '餐具要刀叉', '有刀呀，那我们得多叫点人'],
        ['我的勺子', '他拿着我的勺子', ['role3_talk', '借用一下，这么小气']],
      ],
    },
    {
      asks: '他长什么样',
      replies: [
        ['加五花肉', '加五花肉，一道黑一道白的', '记下了，穿条纹衣服'],
        ['戴着眼罩', '戴着眼罩，衣服挺难看', ['role3_talk', '你说谁衣服难看']],
        ['看着给', '随便，你们看着给', '看着抓呀，那可不行'],
      ],
    },
    {
      asks: '您家住在哪',
      replies: [
        ['说地址', '送到三楼，左边那家', '好嘞，这句您没绕弯子'],
        ['我自己取', '不用送，我自己去取', ['role3_talk', '你还想出门呀']],
        ['老地方', '老地方，你们来过的', '您是头一回报警呀'],
      ],
    },
    {
      asks: '路上有点堵，您能拖住他吗',
      replies: [
        ['超时也等', '没事，超时我也等', '您真是个好顾客'],
        ['要退单', '那我不要了，退单', '行，那我们掉头了'],
        ['跑着来', '别开车了，你们跑着来', ['role3_talk', '你们是谁，来几个人']],
      ],
    },
    {
      asks: ['role3_talk', '点完了吧，把包扔给我'],
      replies: [
        ['没带钱', '包里没钱，都点外卖了', ['role3_talk', '那我也得看看']],
        ['等外卖', '先等外卖吧', ['role3_talk', '我等得了，包等不了']],
        ['不给', '不给，这包我排了一年队', ['role3_talk', '那更得给我了']],
      ],
      deed: '给你，接稳了',
      tips: '上滑地上的包',
    },
  ],
  game: {
    room: picture(backdrop('livingRoom', 'evening')),
    call: group(
      {
        frame: picture(drawUi('card', 206, 206)),
        screen: window([174, 174], {
          office: picture(backdrop('office'), { at: [0, -80], scale: 0.5 }),
          role1: figure(operator, { at: [0, -300], scale: 0.74 }),
        }),
      },
      { at: [-120, 279] },
    ),
    hearts: hearts(3, [0, 404]),
    role3: figure(burglar, RIGHT),
    role2: figure(girl, LEFT),
    imgNode: group({ action: touched('icon:handbag', { stands: [-40, -480], size: 130 }) }),
    jj2: group(
      {
        room: picture(backdrop('livingRoom', 'evening')),
        burglar: figure(person('thief', { mood: 'dizzy', slots: { spoon: SPOON }, acts: { animation: 'hit' } }), {
          at: [60, -620],
          scale: [-1.5, 1.5],
        }),
        bang: picture('explosion', { at: [60, 10], size: 420 }),
        bag: picture('icon:handbag', { at: [50, 10], size: 260, angle: 25 }),
      },
      { hidden: true },
    ),
    jj3: group(
      {
        room: picture(backdrop('livingRoom', 'evening')),
        police: figure(
          person('policeman', {
            idle: 'daiji',
            mood: 'happy',
            slots: { box: { icon: 'takeout-box', at: 'handRight', size: 110 } },
            acts: CHAT,
          }),
          { at: [-265, -465], scale: 0.88 },
        ),
        saved: figure(
          person('woman', {
            hair: 'ponytail',
            wears: 'pyjamas',
            mood: 'joy',
            slots: { food: { icon: 'steaming-bowl', at: 'handRight' } },
          }),
          { at: [-90, -450], scale: 0.88 },
        ),
        caught: figure(
          person('thief', {
            idle: 'daiji',
            pose: 'floor',
            mood: 'cry',
            slots: {
              bump: { look: 'bandage' },
              cuffs: { icon: 'draw:handcuffs', at: 'chest', size: 110, dy: 20, z: 95 },
            },
            acts: { daiji: 'pray', shuohua: { motion: 'pray', mood: 'cry' } },
          }),
          { at: [190, -490], scale: 0.88 },
        ),
      },
      { hidden: true },
    ),
    jj4: group(
      { dark: picture(backdrop('livingRoom', 'night')), fight: picture('fightCloud', { at: [0, -200], size: 560 }) },
      { hidden: true },
    ),
    jj1: group(
      {
        room: picture(backdrop('livingRoom', 'night')),
        carrier: figure(person('thief', { idle: 'daiji', mood: 'shocked', slots: { phone: PHONE } }), {
          at: [-80, -500],
        }),
        haunts: figure(
          person('ghost', {
            idle: 'daiji',
            hair: 'ponytail',
            hairColor: 'chestnut',
            wears: 'pyjamas',
            mood: 'happy',
            acts: { shuohua: { motion: 'float', mood: 'hungry' } },
          }),
          { at: [160, -270], scale: 0.68 },
        ),
      },
      { hidden: true },
    ),
  },
});
