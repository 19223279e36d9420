// A man's friend from the internet meets him only by candlelight. Who meets in the light dies, they say, and it isn't her.

import { oval, pair } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  component,
  figure,
  picture,
  portrait,
  shadowless,
  words,
} from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy } from './clueHunt.scene.ts';

/**
 * The man of the first scene, seen there as `lover1`. He has the same build and messy hair as
 * `lover` below, so that he is known again when he turns up in a suit; a change to the hair should
 * be made in both.
 */
const chatting = person('clerk', {
  hair: 'messy',
  wears: 'pyjamas',
  slots: { phone: { icon: 'mobile-phone' } },
  acts: { animation: { motion: 'phone', mood: 'love' } },
});
/**
 * The same man dressed for the date. He stands in the second and third scenes and is also the
 * portrait on the right of the phone window, where he is set beside `profile` to show how little
 * the two are alike, so a change of looks here reaches all three places. The ending plays `plead`
 * on `lover3` by that name.
 */
const lover = person('clerk', {
  hair: 'messy',
  wears: 'suit',
  mood: 'love',
  acts: { animation: { motion: 'wave', mood: 'love' }, plead: { motion: 'pray', mood: 'cry' } },
});
/** As he looks in his profile. */
const profile = person('groom', { hair: 'slick', mood: 'smug', slots: { shades: { look: 'sunglasses' } } });
/**
 * One drawing serves the figure on the chair, the portrait of the `makeup` clue and the large
 * figure under `wrong`. On the chair she stays hidden until the candle is lit. The ending plays
 * `flee` by name, so that act must keep its name even though nothing in the scene data mentions
 * it.
 */
const lady = person('ghost', {
  hair: 'wavy',
  mood: 'shy',
  acts: { animation: { motion: 'shake', mood: 'shocked' }, flee: { motion: 'leave', mood: 'scared' } },
});
/**
 * Each print is a sole with a heel 46 units below it, both in one colour so that no seam shows
 * where they meet. The side `s` moves a print across and also up or down, which puts one foot
 * ahead of the other: with s = 1 the sole is centred at (75, 26) and the heel at (75, 72), with s
 * = -1 at (25, 54) and (25, 100).
 */
const shoePrints = shadowless(
  drawing(() =>
    pair(s => oval(50 + s * 25, 40 - s * 14, 21, 34, '#3a2850') + oval(50 + s * 25, 86 - s * 14, 16, 16, '#3a2850')),
  ),
);
/**
 * Where the table's foot stands. The candle and the things on the table have places of their own,
 * so moving the table means moving them as well.
 */
const TABLE = [0, -440] as const;
/**
 * The common point of the unlit candle, the burning one, its glow and the area where the lighter
 * is dropped, so they move together. The drop area is centred 70 higher, at y = -185, and being
 * 210 tall it reaches from -290 to -80, well around the candle. Both candles must share a place,
 * because for a moment, while the flame comes up, both are visible.
 */
const CANDLE = [0, -255] as const;
/**
 * Offered after a wrong answer in any of the three scenes, so it has to suit every question.
 */
const DARK = '蜡烛灭了，是否复活';

/**
 * The names given here are the ones the level class and the play use, so renaming a clue, line or
 * sound means changing it there too. In the third scene only `menu` and `chicken` can be found at
 * first; the other four clues are hidden, and lighting the candle has to show every one of them or
 * the hunt can't be finished. `makeup` is marked unseen and tied to `s3_nvgui`, since the figure
 * itself is what the player sees and taps. Only scenes 1 and 3 have a `near` line, spoken before
 * their question.
 */
export default clueHunt({
  id: 25477,
  name: '点亮那根蜡烛',
  levelType: '找茬',
  view: { at: [0, -100], width: 740 },
  TimerNum: 300,
  teller: 'man',
  bubbles: {
    talkLady: { at: [190, 110], who: 's3_nvgui', tail: 'right', mood: 'sad' },
    talkLover: { at: [-200, 80], who: 'lover3', mood: 'sad' },
  },
  lines: {
    busy: ['', '阿强让我别吵，她正在输入'],
    near1: ['', '一个只在天黑以后上线的姑娘'],
    near3: ['', '蜡烛一亮，她比阿强先吓了一跳'],
    close: ['', '阿强见到了她\n她也见到了阿强', 3],
    win1: ['talkLady', '你跟照片差太多了，我胆子小'],
    win2: ['talkLover', '别走呀，我把蜡烛吹了还不行吗'],
  },
  vain: { unlit: ['', '蜡烛还没点，看谁都是空椅子'] },
  sounds: { flame: { sound: 'fire' }, boo: { sound: 'haunt' } },
  scenes: {
    1: {
      title: '查查阿强的女网友',
      opens: ['我室友阿强网恋了\n姑娘只在半夜上线，从不开视频', 3],
      picture: {
        flat: picture(backdrop('bedroom', 'night')),
        lover1: figure(chatting, { at: [220, -430], scale: 0.95 }),
      },
      clues: {
        picture1: clue(
          drawProp('tablet', { color: 'white' }),
          { at: [-150, -185], size: 120 },
          '她的头像',
          '她的头像一片黑，说是夜景',
          '点击床上的平板',
        ),
        age: clue(
          drawProp('sheet', { text: '多大/保密/见过/皇上' }),
          { at: [-290, 60], size: 110 },
          '聊天记录',
          '他把聊天记录贴墙上，她说见过皇上',
          '点击左边墙上的聊天记录',
        ),
        parcel: clue(
          'icon:receipt',
          { at: [60, -404], size: 84 },
          '外卖单',
          '给她点的奶油蛋糕，送到后山第三排',
          '点击地上的外卖单',
        ),
        flowers: clue(
          'icon:bouquet',
          { at: [-230, -385], size: 110 },
          '花',
          '他买了百合，她让换成菊花',
          '点击地上的花',
        ),
        key: clue(
          'icon:key',
          { at: [-80, -404], size: 84 },
          '车钥匙',
          '他跟她说开跑车，这是电动车的钥匙',
          '点击地上的车钥匙',
        ),
      },
      question: {
        asks: '她为什么从不开视频',
        right: '怕见光',
        wrong: '怕费流量',
        answer: '流量我有的是，三百年没用过',
        revive: DARK,
      },
    },
    2: {
      title: '跟着阿强去约会',
      opens: ['她约阿强半夜见面\n地点在后山，说那里安静', 3],
      picture: {
        wood: picture(backdrop('forest', 'night')),
        chair2: picture('sedanChair', { stands: [190, -310], scale: 0.75 }),
        lover2: figure(lover, { at: [-240, -430], scale: 0.92 }),
      },
      clues: {
        sedan: clue(
          'sedanChair',
          { stands: [190, -310], size: 260, unseen: true, of: 'chair2' },
          '轿子',
          '她叫的专车是顶轿子，就是没看见司机',
          '点击右边的轿子',
        ),
        signpost: clue(
          'sign',
          { stands: [-95, -305], size: 110 },
          '路牌',
          '路牌写着：前方没有人，是真没有',
          '点击路边的路牌',
        ),
        prints: clue(
          shoePrints,
          { at: [30, -360], size: 100 },
          '脚印',
          '一路只有他的脚印，她走路真轻',
          '点击路上的脚印',
        ),
        invitation: clue(
          'icon:love-letter',
          { at: [-100, -404], size: 90 },
          '请帖',
          '请帖末尾一句：看完请烧，我才收得到',
          '点击地上的请帖',
        ),
        perfume: clue(
          'perfume',
          { stands: [290, -425], size: 70 },
          '香水',
          '她的香水是檀香味的，闻着像进了庙',
          '点击右下角的香水',
        ),
      },
      question: {
        asks: '她订的是什么餐',
        right: '烛光晚餐',
        wrong: '露天烧烤',
        answer: '烧烤那么亮，你想晒死我呀',
        page: true,
        revive: DARK,
      },
    },
    3: {
      title: '看看她长什么样',
      opens: ['餐厅里黑漆漆的\n阿强对着空椅子笑了半小时', 3],
      picture: {
        room3: picture(backdrop('restaurant', 'night')),
        s3_dark_bg: picture(backdrop('restaurant', 'creepy'), { hidden: true }),
        lover3: figure(lover, { at: [-240, -430], scale: 0.92 }),
        emptyChair: picture('chair', { stands: [235, -425] }),
        s3_nvgui: figure(lady, { at: [235, -430], scale: 0.95, hidden: true }),
        table3: picture('roundTable', { stands: TABLE, scale: 1.1 }),
      },
      clues: {
        menu: clue(
          'icon:scroll',
          { at: [185, 215], size: 110 },
          '菜单',
          '菜单上就一道菜：香火，微辣',
          '点击墙上的菜单',
        ),
        chicken: clue(
          'roastChicken',
          { at: [-95, -222], size: 100 },
          '烧鸡',
          '她那只鸡一口没动，就是没味了',
          '点击桌上的烧鸡',
        ),
        makeup: clue(
          portrait(lady),
          { at: [235, 20], size: 140, unseen: true, of: 's3_nvgui', hidden: true },
          '女网友',
          '她来了，为今晚化了三百年的妆',
          '拖动打火机到蜡烛，|点击女网友',
        ),
        glass: clue(
          'icon:wine-glass',
          { at: [165, -205], size: 96, hidden: true },
          '酒杯',
          '她一口没喝，光顾着发抖了',
          '点击桌上的酒杯',
        ),
        profile3: clue(
          drawProp('phone', { on: 1 }),
          { at: [85, -225], size: 70, hidden: true },
          '她的手机',
          '她手机里存着阿强的照片，每天都看',
          '点击桌上的手机，|看完再点一下',
          {
            before: picture(portrait(profile), { at: [-160, 60], size: 310 }),
            after: picture(portrait(lover), { at: [160, 60], size: 310 }),
            beforeWords: words('照片', { letters: 48, color: '#ffffff' }, { at: [-160, -150] }),
            afterWords: words('本人', { letters: 48, color: '#ffffff' }, { at: [160, -150] }),
          },
        ),
        shoe: clue(
          'icon:flat-shoe',
          { at: [130, -404], size: 84, hidden: true },
          '鞋',
          '她悄悄把鞋脱了，想跑快点',
          '点击地上的鞋',
        ),
      },
      above: {
        lazhu_box: area([150, 210], { at: [CANDLE[0], CANDLE[1] + 70] }),
        unlit: picture('waxCandle', { stands: [CANDLE[0], CANDLE[1] + 12], scale: 0.8 }),
        dianlazhu: figure(
          moving({ lit: drawProp('waxCandle', { on: 1 }) }, { animation2: 'pop', animation3: 'still' }),
          {
            at: CANDLE,
            scale: 0.8,
            hidden: true,
          },
        ),
        glow: picture('glow', {
          at: [CANDLE[0], CANDLE[1] + 110],
          size: 420,
          hidden: true,
          opacity: 120,
          through: true,
          has: [component('NodeAnimation', { motion: 'beat', size: 6 })],
        }),
        huoji: picture('lighter', { at: [-60, -404], size: 60 }),
      },
      question: {
        asks: '今晚见光死的是谁',
        right: '阿强',
        wrong: '女网友',
        answer: '我都死三百年了\n还要我再死一次',
        revive: DARK,
      },
    },
  },
  wrong: {
    scene3_fail_anim: figure(lady, { at: [0, -640], scale: 1.3, hidden: true }),
  },
  kill: struckBy('icon:ghost'),
});
