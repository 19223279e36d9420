// Two swordsmen duel, and whoever laughs first has lost. One of them has not laughed
// for ten years. His master listens at the door. Bad jokes are punished at once.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, picture, STRUCK, touched } from '../../../workshop/kit/index.ts';
import { ON_LEFT, ON_RIGHT, PAIR } from './replyDuel.scene.ts';

const laughs = { motion: 'laugh', mood: 'joy' } as const;
const sword = { icon: 'draw:sword', at: 'handLeft', size: 170, turn: 45, grip: [0.14, 0.86] } as const;

export default conversation({
  id: 25962,
  name: '一句话定输赢',
  title: '把对面的大侠逗笑',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    zuo_talk: { at: [-185, 120], voice: 'man' },
    you_talk: { at: [185, 120], tail: 'right', voice: 'man' },
    xiao2_talk: { at: [245, -10], tail: 'right', voice: 'man' },
    shi_talk: { at: [-65, 170], voice: 'oldMan' },
  },
  asks: 'you_talk',
  replies: 'zuo_talk',
  lines: {
    '10001': ['you_talk', '今日比武不动手，谁先笑谁输'],
    '10002': ['you_talk', '你的笑话，比我的剑还冷'],
    '10003': ['xiao2_talk', '哈哈哈，我输了'],
    '10003_2': ['shi_talk', '哈哈哈，等等，我是裁判，我也笑了'],
  },
  steps: [
    {
      asks: '我十年没笑过，你来',
      replies: [
        ['脸上有鸟窝', '十年没动，你脸上的鸟都住八年了吧', '噗，咳，我嗓子不舒服'],
        ['讲个故事', '从前有座山，山里有座庙', '庙里讲什么，我会背'],
        ['求你了', '求你了，笑一个吧', '大侠从不受人威胁'],
      ],
    },
    {
      asks: '我这把剑，见过红',
      replies: [
        ['是番茄酱吧', '剑上那片是番茄酱吧，还带着葱', '噗，那是，那是早饭'],
        ['好吓人', '好吓人', '知道怕就好'],
        ['我也有剑', '我也有剑', '那你的剑会笑吗'],
      ],
    },
    {
      asks: '江湖人称我，冷面无情',
      replies: [
        ['那是凉面', '冷面无情，是不加醋的那种凉面吗', '你，你别说了，我饿了'],
        ['久仰大名', '久仰久仰', '客气客气，你也挺冷的'],
        ['我叫热心肠', '江湖人称我热心肠', '那咱俩中和了'],
      ],
    },
    {
      asks: '我的轻功，落地无声',
      replies: [
        ['你鞋掉了', '是无声，你鞋还挂在后面瓦上呢', '噗，我说怎么脚底凉'],
        ['真厉害', '真厉害', '不厉害能当大侠吗'],
        ['袜子破了', '是无声，风都从你袜子洞里漏了', '我光着脚呢，哪来的袜子'],
      ],
    },
    {
      asks: '我师父说，笑一次，白练三年',
      replies: [
        ['师父在笑', '你师父就在门口，都笑弯腰了', '师父，您怎么也来了'],
        ['那别练了', '那你别练了', '不练，我拿什么冷'],
        ['我师父也说', '我师父也这么说', '叫他来，大家一起冷'],
      ],
      by: 'tap',
      of: 'yumao',
      leads: true,
      tips: '选师父在笑，或者点击羽毛',
    },
    {
      asks: '我浑身上下，没一处好笑',
      replies: [
        ['价签没撕', '大侠，你剑上价签没撕，九块九'],
        ['一只鸭子', '从前有一只鸭子'],
        ['帽子歪了', '大侠，你帽子戴歪了'],
      ],
    },
  ],
  room: {
    street: picture(backdrop('ancientStreet', 'night')),
    xie: picture('icon:mans-shoe', { at: [0, 128], size: 64 }),
  },
  game: {
    shifu: figure(person('oldMan', { wears: 'scholar', color: 'white', acts: { animation: laughs } }), {
      at: [0, -165],
      scale: 0.27,
    }),
    zuo: figure(
      person('scholar', {
        color: 'sky',
        slots: { ...STRUCK, sword },
        acts: {
          animation1: { motion: 'argue', mood: 'smug' },
          animation2: {
            motion: 'shake',
            mood: 'dizzy',
            seconds: 1.1,
            loop: false,
            shows: ['soot', 'frizz', 'bolt'],
            hides: ['hair'],
          },
          while_right: laughs,
          at_10002: { motion: 'shake', mood: 'dizzy', shows: ['soot', 'frizz'], hides: ['hair'] },
        },
      }),
      ON_LEFT,
    ),
    you: figure(
      person('scholar', {
        color: 'plum',
        shoes: 'none',
        mood: 'bored',
        slots: {
          beard: { look: 'moustache' },
          sword,
          sauce: { icon: 'drop-of-blood', at: 'handLeft', size: 30, dx: 10, dy: -100 },
          onion: { icon: 'herb', at: 'handLeft', size: 26, dx: 6, dy: -124 },
          price: { icon: 'label', at: 'handLeft', size: 50, dx: 20, dy: 20 },
        },
        acts: {
          animation1: { motion: 'talk', mood: 'bored' },
          while_right: { motion: 'shake', mood: 'shy' },
          at_504: laughs,
        },
      }),
      ON_RIGHT,
    ),
    yumao: touched('icon:feather', { at: [0, -380], size: 120 }),
  },
  pages: {
    '10003': {
      street2: picture(backdrop('ancientStreet', 'night')),
      shi: figure(
        person('oldMan', { wears: 'scholar', color: 'white', acts: { animation: laughs, animation1: laughs } }),
        {
          at: [-65, -360],
        },
      ),
      xiao: figure(person('scholar', { color: 'sky', pose: 'floor', acts: { animation: laughs } }), {
        at: [-195, -540],
      }),
      xiao2: figure(
        person('scholar', {
          color: 'plum',
          shoes: 'none',
          pose: 'floor',
          slots: { beard: { look: 'moustache' } },
          acts: { animation: laughs, animation1: laughs },
        }),
        { at: [210, -540] },
      ),
    },
  },
});
