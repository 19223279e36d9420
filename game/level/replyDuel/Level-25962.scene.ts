// Two swordsmen duel, and whoever laughs first has lost. One of them has not laughed
// for ten years. Only what can be seen on him is funny. His master has laughed from the beginning, and so has lost.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, picture, STRUCK, touched } from '../../../workshop/kit/index.ts';
import { ON_LEFT, ON_RIGHT, PAIR } from './replyDuel.scene.ts';

/**
 * The master has it from the start. The two swordsmen get it only on the winning page, so that
 * during the duel nobody but the old man laughs openly. His rival merely shakes and looks shy
 * after a good joke.
 */
const laughs = { motion: 'laugh', mood: 'joy' } as const;
/**
 * Both swordsmen hold the same one. On the rival's sword lie the sauce, the onion and the price
 * label. They are slots of their own at the same hand, placed by offsets: the sauce 100 up from
 * the hand, the onion 124, the label 20 down. They do not follow the sword, so a new size, turn or
 * grip means placing them again, or the jokes about them lose their proof. On the winning page
 * both have put it down.
 */
const sword = { icon: 'draw:sword', at: 'handLeft', size: 170, turn: 45, grip: [0.14, 0.86] } as const;
/** It has hatched on his head. */
const CHICK = { icon: 'icon:hatching-chick', at: 'head', size: 74, dx: 40, dy: 30 } as const;
/** It hangs on the roof. */
const SHOE = picture('icon:mans-shoe', { at: [0, 128], size: 64 });

/**
 * Six jokes, and a single miss loses. The good reply comes first and names something that can be
 * seen on the rival or around him; the others name what is not there, such as a loose lace on a
 * man with bare feet. The feather can stand in for the reply to step five: after four good jokes
 * and a tap, only the sixth is left. 504 is that tap, and he shakes at it as he does at a good
 * joke. The winning page draws everybody anew, so shoe, chick and moustache are repeated there,
 * and xiao2_talk and shi_talk are placed for its figures.
 */
export default conversation({
  id: 25962,
  name: '一句话定输赢',
  title: '把对面的大侠逗笑',
  loses: { at: 1 },
  sounds: { works: { sound: 'laugh' } },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    zuo_talk: { at: [-185, 120] },
    you_talk: { at: [185, 120], tail: 'right' },
    xiao2_talk: { at: [245, -10], tail: 'right' },
    shi_talk: { at: [-65, 170] },
  },
  asks: 'you_talk',
  replies: 'zuo_talk',
  lines: {
    start: ['you_talk', '谁先笑谁输，瞎编的可不好笑'],
    lose: ['you_talk', '你的笑话，比我的剑还冷'],
    win: ['xiao2_talk', '哈哈哈，我输了'],
    win2: ['shi_talk', '哈哈哈，傻徒弟，我一开始就在笑'],
  },
  steps: [
    {
      asks: '我十年没笑过，你来',
      replies: [
        ['头上有鸡', '大侠，您头上孵出一只鸡', '噗，咳，我嗓子不舒服'],
        ['牙上有葱', '大侠，您牙上有片葱', '瞎编，葱在我剑上'],
        ['鼻子上有虫', '大侠，您鼻子上有只虫', '瞎编，那是我胡子'],
      ],
    },
    {
      asks: '我这把剑，见过红',
      replies: [
        ['是番茄酱吧', '那片红的是番茄酱吧，还带葱', '噗，那是，那是早饭'],
        ['那是锈吧', '那是生锈了吧', '新买的，锈什么锈'],
        ['流鼻血了', '那是您流的鼻血吧', '鼻血里能长葱吗'],
      ],
    },
    {
      asks: '江湖人称我，冷面无情',
      replies: [
        ['面是热的', '冷面，您脚边那碗还冒气呢', '噗，你，你别说了，我饿了'],
        ['那是凉面吧', '是不加醋的那种凉面吗', '瞎编，刚出锅的'],
        ['没有朋友吧', '无情，那是没朋友吧', '我师父天天跟着我'],
      ],
    },
    {
      asks: '我的轻功，落地无声',
      replies: [
        ['鞋掉了', '是无声，鞋还挂在瓦上呢', '噗，我说怎么脚底凉'],
        ['袜子破了', '是无声，风都从袜子洞里漏了', '我光着脚，哪来的袜子'],
        ['踩着猫了', '是无声，猫叫得可响了', '瞎编，哪来的猫'],
      ],
    },
    {
      asks: '我师父更厉害，一辈子没笑过',
      replies: [
        ['师父在笑', '您师父就在门口，腰都笑弯了', '师父，您怎么也来了'],
        ['师父在哭', '您师父就在门口，都气哭了', '你再看看，那是哭吗'],
        ['师父走了', '您师父听不下去，走了', '他哪走了，门口站着呢'],
      ],
      by: 'tap',
      of: 'yumao',
      leads: true,
      tips: '选“师父在笑”，或者点击羽毛',
    },
    {
      asks: '我浑身上下，没一处好笑',
      replies: [
        ['价签没撕', '大侠，您剑上价签没撕，九块九'],
        ['鞋带开了', '大侠，您鞋带开了', '我光着脚呢'],
        ['扇子拿反了', '大侠，您扇子拿反了', '这是剑'],
      ],
    },
  ],
  room: {
    street: picture(backdrop('ancientStreet', 'night')),
    xie: SHOE,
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
          while_right: { motion: 'idle', mood: 'smug' },
          at_lose: { motion: 'shake', mood: 'dizzy', shows: ['soot', 'frizz'], hides: ['hair'] },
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
          ji: CHICK,
          sword,
          sauce: { icon: 'drop-of-blood', at: 'handLeft', size: 30, dx: 10, dy: -100 },
          onion: { icon: 'herb', at: 'handLeft', size: 26, dx: 6, dy: -124 },
          price: { icon: 'label', at: 'handLeft', size: 50, dx: 20, dy: 20 },
        },
        acts: {
          animation1: { motion: 'talk', mood: 'bored' },
          while_right: { motion: 'shake', mood: 'shy' },
          at_504: { motion: 'shake', mood: 'shy' },
        },
      }),
      ON_RIGHT,
    ),
    mian: picture('noodles', { at: [318, -452], size: 84 }),
    qi: picture('icon:dashing-away', { at: [322, -395], size: 50, angle: 90 }),
    yumao: touched('icon:feather', { at: [0, -380], size: 120 }),
  },
  pages: {
    win: {
      street2: picture(backdrop('ancientStreet', 'night')),
      xie2: SHOE,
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
          slots: { beard: { look: 'moustache' }, ji: CHICK },
          acts: { animation: laughs, animation1: laughs },
        }),
        { at: [210, -540], scale: [-1, 1] },
      ),
    },
  },
});
