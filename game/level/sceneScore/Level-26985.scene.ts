// A bear wakes up in spring and enters a beauty contest. She is after the prize, a jar of honey, and shares it with nobody.

import { animal, drawProp, outfit } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { makeOverScene, together } from './makeOver.scene.ts';

const hidden = true;
const GOWN = { color: 'wine', neck: 'bare' } as const;

const bear = animal('bear', {
  mood: 'sleepy',
  idle: 'daiji',
  slots: {
    mogu: { icon: 'mushroom', at: 'head', size: 70, dx: 40, dy: 6 },
    zangdongxi: { look: 'dirty' },
    tuimao: { look: 'catHair', color: '#6f4020' },
    duzi: { look: 'roundBelly', color: '#e8bd8c' },
    feng: { icon: 'honey-pot', at: 'handRight', size: 110, hidden },
  },
  acts: {
    daiji: { motion: 'idle', mood: 'worried' },
    shui: { motion: 'idle', mood: 'sleepy' },
    ti: { motion: 'kick', mood: 'angry', loop: false, shows: ['feng'] },
    chi: { motion: 'eat', mood: 'joy', shows: ['feng'] },
    fei: { motion: 'fallAsleep', mood: 'asleep' },
  },
});
const judge = animal('fox', {
  slots: {
    tie: { icon: 'bow-and-arrow', at: 'neck', size: 1, hidden },
    feng: { icon: 'honey-pot', at: 'handLeft', size: 100 },
  },
  acts: {
    animation: { motion: 'idle', mood: 'smug' },
    hao: { motion: 'clap', mood: 'happy' },
    huai: { motion: 'no', mood: 'bored' },
    daiji2: { motion: 'give', mood: 'happy' },
    chan: { motion: 'idle', mood: 'hungry', hides: ['feng'] },
    feizou: { motion: 'leave', mood: 'dizzy', hides: ['feng'] },
    tui: { motion: 'push', mood: 'bored' },
  },
});
const rival = animal('rabbit', {
  slots: { hua: { look: 'bowHat', color: 'red' } },
  acts: {
    animation: { motion: 'idle', mood: 'smug' },
    feizou: { motion: 'leave', mood: 'shocked' },
  },
});

export default makeOverScene({
  id: 26985,
  name: '变美也要配方',
  title: '帮小熊选美得第一',
  levelType: '变美',
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [0, -95], width: 740 },
  bubbles: {
    nv_talk: { at: [-150, 178], voice: 'girl' },
    nan_talk: { at: [165, 128], tail: 'right', voice: 'man' },
  },
  lines: {
    '10001': ['nan_talk', '森林选美，第一名奖蜂蜜一罐'],
    '10002': ['nv_talk', '谁说蜂蜜，我醒了'],
    win: ['nan_talk', '第一名小熊，蜂蜜归你'],
    win2: ['nan_talk', '拿来大家一起尝尝吧'],
    win3: ['nv_talk', '书上说了，靠自己，吃自己的'],
    lose: ['nan_talk', '你还是回去接着睡吧'],
    lose2: ['nv_talk', '行，明年有蜂蜜再叫我'],
  },
  steps: [
    {
      asks: '睡了五个月，身上都长蘑菇了',
      hides: ['mogu', 'zangdongxi'],
      cards: {
        yuqiu: ['浴球', 'icon:sponge', '搓下来的泥，够种一棵树'],
        maojin: ['毛巾', 'towel', '没洗先擦，脏得更均匀了', { look: 'dirty' }],
        shui: ['清水', 'icon:bucket', '以前是脏熊，现在是湿的脏熊', [{ look: 'dirty' }, { look: 'wet' }]],
      },
    },
    {
      asks: '冬天的毛还没换，热死我了',
      hides: ['tuimao'],
      cards: {
        tuomaogao: ['脱毛膏', 'tube', '一抹就掉，鸟都来捡去搭窝'],
        lazhi: [
          '脱毛蜡纸',
          'strands',
          '撕了一下，整座山都醒了',
          [{ look: 'catHair', color: '#6f4020' }, { look: 'plaster' }],
        ],
        maoyizhen: [
          '毛衣针',
          'icon:yarn',
          '织成毛衣，又穿回身上了',
          { wear: 'top', color: '#6f4020', sleeve: 'long', print: 'stripes' },
        ],
      },
    },
    {
      asks: '冬天存的肉，光吃草光运动都不行',
      tips: '拖动哑铃到低碳餐，点击合理减肥',
      hides: ['duzi'],
      cards: {
        c_yaling: [
          '哑铃',
          'dumbbell',
          '胳膊有劲了，肚子没听见',
          [
            { look: 'roundBelly', color: '#e8bd8c' },
            { icon: 'draw:dumbbell', at: 'handLeft', size: 90 },
          ],
        ],
        c_food: [
          '低碳餐',
          'icon:green-salad',
          '全是草，我又不是隔壁兔子',
          [
            { look: 'roundBelly', color: '#e8bd8c' },
            { icon: 'green-salad', at: 'handLeft', size: 90 },
          ],
        ],
        tiaosheng: [
          '跳绳',
          'skippingRope',
          '跳了一下，山那边报地震了',
          [
            { look: 'roundBelly', color: '#e8bd8c' },
            { icon: 'draw:skippingRope', at: 'chest', size: 190, dy: 90, z: 90 },
          ],
        ],
      },
      of: ['c_yaling', 'c_food'],
      made: { jianfei: ['合理减肥', together('dumbbell', 'icon:green-salad'), '又吃又动，肚子总算下班了'] },
    },
    {
      asks: '上台得穿件压得住场的',
      cards: {
        lifu: ['晚礼服', outfit('evening', GOWN), '后背是露的，便宜蚊子了', { wear: 'evening', ...GOWN }],
        weiqun: ['围裙', 'apron', '穿这个，人家当我是做饭的', { wear: 'apron', color: 'pink' }],
        bengdai: ['绷带', 'bandage', '我是冬眠，不是下葬', { look: 'swaddle' }],
      },
    },
    {
      asks: '评委要问理想，我想谁也不靠',
      cards: {
        kaoziji: ['靠自己', drawProp('magazine', { color: 'teal' }), '第一页就写着，别分给别人'],
        qingshang: [
          '高情商',
          drawProp('magazine', { color: 'orange' }),
          '学会了，动手前先说谢谢',
          { icon: 'draw:magazine', at: 'handLeft', size: 90 },
        ],
        tianchong: [
          '甜甜恋爱',
          drawProp('magazine', { color: 'pink' }),
          '看完想谈恋爱，蜂蜜都忘了',
          { icon: 'red-heart', at: 'head', size: 80, dx: 60 },
        ],
      },
    },
    {
      asks: '一支口红太嫩，三支一起才镇得住',
      tips: '拖动红口红和橘口红到粉口红，点击御姐妆容',
      cards: {
        red: ['红口红', drawProp('lipstick', { color: 'red' }), '像刚偷吃了草莓', { look: 'lipstick', color: 'red' }],
        orange: [
          '橘口红',
          drawProp('lipstick', { color: 'orange' }),
          '像刚偷吃了橘子',
          { look: 'lipstick', color: 'orange' },
        ],
        pink: [
          '粉口红',
          drawProp('lipstick', { color: 'pink' }),
          '像刚偷吃了桃子',
          { look: 'lipstick', color: 'pink' },
        ],
      },
      of: ['red', 'orange', 'pink'],
      made: {
        yujie: [
          '御姐妆容',
          'makeup',
          '现在我看谁，谁就站直',
          [{ look: 'makeup' }, { look: 'lipstick', color: 'wine' }],
        ],
      },
    },
  ],
  cues: {
    '10001': { nv: 'shui' },
    '10002': { nv: 'daiji' },
    right: { nan: 'hao' },
    wrong: { nan: 'huai' },
    win: { nan: 'daiji2' },
    win2: { nan: 'chan', nv: 'chi' },
    lose: { nan: 'tui' },
    lose2: { nv: 'fei' },
  },
  game: {
    forest: picture(backdrop('forest')),
    fu: picture('banner', { at: [205, 125], size: 320 }, { zi: words('森林选美', { letters: 40, color: '#ffffff' }) }),
    nv2: figure(rival, { at: [305, -350], scale: 0.88 }),
    nan: figure(judge, { at: [160, -390], scale: 1.12 }),
    nv: figure(bear, { at: [-150, -395], scale: 1.4 }),
  },
});
