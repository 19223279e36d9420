// Praise makes father so light that he rises, and work so heavy that he sinks. Mother pulls him down with a word each time, and his
// daughter needs him up there: the ball is on the roof. When he flies too far, the dishes bring him back.

import { oval } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import {
  area,
  BEATEN,
  backdrop,
  conversation,
  figure,
  group,
  hearts,
  picture,
  shadowless,
  window,
} from '../../../workshop/kit/index.ts';

/**
 * Lets the word stand alone as a property below. Two things begin unseen: the father of after_704,
 * who already has ball and dishes in his hands, and the ball in the hand of the flying one. Shown
 * from the start, the first would put two fathers on the stage and the second would give away the
 * ball while it still lies on the roof.
 */
const hidden = true;
/**
 * FEET is the ground for the daughter and for the father who has come down; mother stands at the
 * same height. The flying father starts a little lower, at -490, and that number stands twice:
 * where he is placed, and in goes under lose. The level class lifts him by 18 for each first
 * reply, so after four of them he is at -418, and losing has to bring him back down to where he
 * began. Change both places together, or he will lie down in the air or below the ground.
 */
const [FEET, MOTHER] = [-465, [-15, -465]] as const;
/** Below him, so that he is seen to float. */
const shadow = drawing(() => oval(0, 0, 85, 14, '#4f7f4a', 'opacity=".45"'));

/**
 * In each step the first reply praises, the second gives him work and the third does neither; both
 * of the latter cost a heart. Three lost hearts don't stop the talk, as the loss waits for the
 * end. There the deed saves even a run like -=+-++ with three mistakes, while a seventh reply in
 * its place loses. A revive starts over with the hearts still lost, so then only the deed can win.
 * It takes two drags in order: ba to tiankong, which the level class handles, then ma to shuichi.
 * Her bubble at 704 shares the x of 205 at which that class puts her down.
 */
export default conversation({
  id: 30664,
  name: '爸爸要上天了',
  title: '把爸爸夸上天拿球',
  loses: { at: 3, inTheEnd: true, back: 'start', keeps: true },
  levelType: '搞笑',
  view: { at: [0, -38], width: 750 },
  bubbles: {
    ma_talk: { at: [-72, 95], tail: 'right', who: 'ma' },
    nv_talk: { at: [-240, 115], who: 'nv' },
    ba_talk: { at: [240, 185], tail: 'right', who: 'ba' },
    xi_talk: { at: [30, 130], who: 'after_704' },
  },
  asks: 'ma_talk',
  replies: 'nv_talk',
  faces: { lose: 'shocked' },
  lines: {
    start: ['nv_talk', '球在屋顶上，爸爸一夸就飘，一派活就沉'],
    lose: ['ba_talk', '我怎么这么沉，动不了了'],
    lose2: ['ba_talk', '扶我去躺会，顺便数数我的缺点'],
    win: ['xi_talk', '球拿到了，我怎么下来的'],
    win2: ['ma_talk', '碗还没洗，你能去哪'],
    not_ba: ['nv_talk', '还没夸够呢，他飘不了那么高'],
    not_7: ['ma_talk', '碗先放着，我还没数落完他'],
    fei: ['ba_talk', '拿到球了，再飞一会'],
    fei_2: ['ma_talk', '有样东西，一提他就腿沉，扶我过去'],
    xiwan: ['ma_talk', '碗别搬，把我搬过去'],
  },
  steps: [
    {
      asks: '水龙头又滴水了',
      also: ['ba_talk', '我昨天刚修好的'],
      replies: [
        ['龙都没您行', '爸爸，龙见了您都要排队求修', ['ba_talk', '嘿，脚，脚怎么离地了']],
        ['再修一个', '爸爸真棒，厕所的也修修', ['ba_talk', '还，还有呀，腿沉了']],
        ['妈妈也会', '妈妈也会修', ['ba_talk', '哦，那下次她来']],
      ],
    },
    {
      asks: '你跑两步就喘',
      also: ['ba_talk', '我年轻时跑第一'],
      replies: [
        ['风在后面喘', '怪不得，风到现在还在您后面喘', ['ba_talk', '哈哈，风，风托着我呢']],
        ['快去买菜', '您跑第一，快去买趟菜', ['ba_talk', '买，买菜呀，我脚疼']],
        ['几个人跑', '几个人跑的', ['ba_talk', '就，就两个人']],
      ],
    },
    {
      asks: '蛋炒饭又糊了',
      also: ['ba_talk', '那叫香'],
      replies: [
        ['鸡都自豪', '鸡听说是您炒，走路都抬着头', ['ba_talk', '这鸡，有眼光']],
        ['天天您做', '真香，以后饭都您做', ['ba_talk', '都，都我做呀']],
        ['有蛋壳', '里面还有蛋壳', ['ba_talk', '补，补钙的，咳']],
      ],
    },
    {
      asks: '开车开到海里去了',
      also: ['ba_talk', '我从来不迷路'],
      replies: [
        ['路迷路了', '爸爸不迷路，是路自己走丢了', ['ba_talk', '对，那条路真笨']],
        ['您送我上学', '您开得真好，天天送我上学', ['ba_talk', '天，天天六点起呀']],
        ['车呢', '那车呢', ['ba_talk', '车，鱼在开']],
      ],
    },
    {
      asks: '你唱歌，狗都跑了',
      also: ['ba_talk', '我差点当了歌星'],
      replies: [
        ['狗去买票了', '狗是跑去买您的票', ['ba_talk', '哈哈，给它留前排']],
        ['边唱边洗碗', '您边唱边洗碗，最帅了', ['ba_talk', '别提碗，碗最沉了']],
        ['差多少', '差多少呀', ['ba_talk', '差，差一副嗓子']],
      ],
    },
    {
      asks: '下棋，输给八岁小孩',
      also: ['ba_talk', '我那是让着他'],
      replies: [
        ['让得真像', '您让得真像，八岁都没看出来', ['ba_talk', '演，演技也就一般好']],
        ['教我算数', '您真聪明，教我做算数', ['ba_talk', '做，做到几点呀']],
        ['他才七岁', '他才七岁', ['ba_talk', '七，七岁呀']],
      ],
    },
    {
      asks: '你咋不上天呢',
      also: ['ba_talk', '我就差人推一把'],
      replies: [
        ['加油', '爸爸加油', ['ba_talk', '加了，还差一把']],
        ['跳一下', '您跳一下试试', ['ba_talk', '脚下没东西，怎么跳']],
        ['算了', '算了，下来吧', ['ba_talk', '我也想下来']],
      ],
      deed: ['ma_talk', '碗洗了没有'],
      saves: true,
      takes: 'ma',
      onto: 'shuichi',
      tips: '拖动爸爸到天上，再|拖动妈妈到脏碗旁边',
    },
  ],
  goes: { lose: { ba: [230, -490] }, fei: { ba_talk: [150, 262] }, '704': { ma_talk: [205, 125] } },
  room: {
    village: picture(backdrop('meadow')),
    fang: picture('farmhouse', { stands: [20, -220], size: 400 }),
    before_fei: group({
      qiu: picture('icon:soccer-ball', { at: [110, 122], size: 76 }),
      ying: picture(shadowless(shadow), { at: [230, -500], size: 170 }),
    }),
  },
  game: {
    tiankong: area([420, 260], { at: [100, 270] }),
    shuichi: area([220, 320], { at: [280, -440] }),
    before_704: picture('dishPile', { stands: [300, -512], size: 120 }),
    nv: figure(
      person('girl', {
        wears: 'playsuit',
        acts: {
          animation1: { motion: 'talk', mood: 'happy' },
          while_right: { motion: 'jump', mood: 'joy' },
          at_lose2: { motion: 'cry', mood: 'cry' },
        },
      }),
      { at: [-240, FEET], scale: 1.15 },
    ),
    ma: figure(
      person('mother', {
        acts: {
          animation: { motion: 'handsOnHips', mood: 'bored' },
          animation1: { motion: 'talk', mood: 'bored' },
          at_win2: { motion: 'handsOnHips', mood: 'smug' },
        },
      }),
      { at: MOTHER },
      { move: area([0, 0]) },
    ),
    after_704: figure(
      person('father', {
        mood: 'sad',
        slots: {
          qiu: { icon: 'soccer-ball', at: 'handLeft', size: 90 },
          xi: { icon: 'draw:dishPile', at: 'handRight', size: 110 },
        },
        acts: { animation1: { motion: 'idle', mood: 'shocked' } },
      }),
      { at: [20, FEET], hidden },
    ),
    // Behind a window he throws no shadow of his own, right below his feet.
    kong: window([1500, 1334], {
      ba: figure(
        person('father', {
          slots: { after_fei: { icon: 'soccer-ball', at: 'handLeft', size: 130, hidden } },
          acts: {
            animation1: { motion: 'talk', mood: 'happy' },
            while_wrong: { motion: 'shake', mood: 'sad' },
            piao: { motion: 'float', mood: 'joy' },
            at_lose2: { ...BEATEN, mood: 'sad' },
          },
        }),
        { at: [230, -490], scale: [-1, 1] },
        { move: area([0, 0]) },
      ),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
