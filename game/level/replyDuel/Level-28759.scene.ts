// Ten in the evening, and one guest after the other comes to stay. She can't send them away, so she makes each of
// them want to leave. The last one sleeps on his feet, and he is her husband. Refusing helps nobody.
// Each has a reason to be elsewhere, and tells it himself.

import { person } from '../../../art/index.ts';
import { area, backdrop, conversation, figure, group, hearts, picture } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk, VISITING } from './replyDuel.scene.ts';

/**
 * Marks what starts out of sight: the husband awake, his rubbish bag, and the three guests who are
 * back after a loss.
 */
const hidden = true;
/**
 * The options that person takes as its second argument, read off the function itself so that guest
 * keeps up with it. NonNullable strips the undefined of an argument that may be left out.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * What a guest does unless his own acts say otherwise. A right reply frightens him and a wrong one
 * delights him, the reverse of what the hostess does under the same two keys. Without as const the
 * motions and moods would widen to plain strings.
 */
const acts = {
  animation1: { motion: 'talk', mood: 'happy' },
  while_right: { motion: 'scared', mood: 'shocked' },
  while_wrong: { motion: 'happy', mood: 'joy' },
  zou: { motion: 'walk', mood: 'neutral' },
} as const;
/**
 * Builds a guest with one thing in the right hand. The order of the spreads matters: slots comes
 * after how, so slots passed in how are dropped, while how.acts comes after acts, so a guest can
 * replace single acts and keep the rest. With offended, while_right turns from scared to stomp,
 * and animation1, while_wrong and zou stay as they are. Whoever is built here stands on the same
 * spot, VISITING.
 */
const guest = (role: Parameters<typeof person>[0], icon: string, how: Options = {}) =>
  figure(
    person(role, { ...how, slots: { wu: { icon, at: 'handRight', size: 110 } }, acts: { ...acts, ...how.acts } }),
    VISITING,
  );
/** For those who leave in anger. */
const offended = { while_right: { motion: 'stomp', mood: 'angry' } } as const;
/**
 * Shared by the sleeper r8 and by after_804, who is awake, so that the two figures pass for one
 * man. r8 isn't built with guest, because his hands are empty, he sleeps on while he talks, and
 * his zou is a sneak.
 */
const husband = { wears: 'pyjamas', hair: 'messy' } as const;

/**
 * The eight steps and r1 to r8 follow the same order, so move a step and its visitor together.
 * Steps five and six hang together as well: the fifth guest blurts out three to nil, and hearing
 * it drives off the sixth. In the eighth no reply works; r8 has to be dragged to menkou. A loss
 * waits for the end: with '-+=+-++' steps one, three and five go wrong, which makes three, yet the
 * rest is played and r8 dragged all the same. The people in after_lose wear the clothes of r1, r2
 * and r6 and must change with them.
 */
export default conversation({
  id: 28759,
  name: '今天谁来做客',
  title: '让客人自己想走',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: {
    ...PAIR,
    of: {
      ting0: picture(backdrop('hallway', 'night')),
      nv0: figure(person('woman', { wears: 'cardigan', color: 'pink', hair: 'bun', mood: 'bored' }), ON_LEFT),
      ke0: figure(
        person('oldWoman', { mood: 'joy', slots: { xiang: { icon: 'luggage', at: 'handRight', size: 120 } } }),
        {
          at: [185, -465],
          scale: [-1, 1],
        },
      ),
    },
  },
  bubbles: {
    nv_talk: { ...leftTalk(), who: 'nv' },
    ke_talk: { ...rightTalk(), who: 'anybody' },
    lao_talk: { at: [60, 130], who: 'after_804' },
  },
  asks: 'ke_talk',
  replies: 'nv_talk',
  lines: {
    start: ['nv_talk', '十点了，老公睡了，客人来了八个'],
    lose: ['nv_talk', '怎么又都回来了，我去睡浴缸'],
    win: ['lao_talk', '老婆，我也是客人吗，怎么连我也送'],
    win2: ['nv_talk', '你都到门口了，顺便倒个垃圾'],
  },
  steps: [
    {
      asks: '表妹，酒店太贵，我来住两天',
      replies: [
        ['两天八百', '欢迎，两天八百，早饭另算', '比酒店还贵，我走'],
        ['没地方住', '家里没地方住', '没事，冰箱顶上也能睡'],
        ['住酒店吧', '你还是住酒店吧', '酒店哪有表妹亲'],
      ],
    },
    {
      asks: '大姨来教你带孩子',
      replies: [
        ['还没生', '大姨，我还没生呢', '没生呀，那我先教别人去'],
        ['我会带', '我会带', '你会，那我看着你带'],
        ['孩子睡了', '孩子睡了', '正好，我从哄睡教起'],
      ],
    },
    {
      asks: '姐，我新剪的头发，好看吧',
      replies: [
        ['后面没剪', '好看，就是后面还没剪', '没剪完呀，我找他去'],
        ['不好看', '不好看', '那你陪我重剪，现在就去'],
        ['好看', '真好看', '那我转一圈，再转一圈'],
      ],
    },
    {
      asks: '阿姨，我要玩你的口红',
      replies: [
        ['作业拿来', '行，先把作业拿来，我再加两页', '阿姨再见'],
        ['不行', '不行，会弄断的', '那我玩你的冰箱'],
        ['玩吧', '拿去玩吧', '我在墙上画个大太阳'],
      ],
    },
    {
      asks: '三比零，高兴，瞒着老婆来喝酒',
      replies: [
        ['她在楼下', '你老婆好像在楼下停车', '快，你家后门在哪'],
        ['没酒了', '家里没酒了', '我车里还有八瓶'],
        ['我不会喝', '我不会喝酒', '我教你，先来三瓶'],
      ],
    },
    {
      asks: '别告诉我比分，我来你家看球',
      replies: [
        ['三比零', '三比零', '谁让你说的，谁让你说的'],
        ['零比三', '零比三', '瞎说，我们队能输吗'],
        ['电视坏了', '电视坏了', '我会修，修到天亮'],
      ],
    },
    {
      asks: '我刚学会唱歌，给你唱一首',
      replies: [
        ['隔壁爱听', '隔壁三家都爱听，就等你了', '三家呀，我这就去'],
        ['太难听了', '你唱得太难听了', '那更得多练，啊，啊'],
        ['小点声', '那小点声唱', '小声的，得唱两遍'],
      ],
    },
    {
      asks: '呼，喊我没用，还是门口凉快',
      replies: [
        ['醒醒', '醒醒，你是谁呀', '呼，再来一碗'],
        ['着火了', '着火了', '呼，别浪费，烤点串'],
        ['发工资了', '发工资了', '呼，打我卡上'],
      ],
      deed: '这位也请出去',
      takes: 'r8',
      onto: 'menkou',
      tips: '拖动睡着的男人到门口',
    },
  ],
  room: { room: picture(backdrop('hallway', 'night')) },
  game: {
    menkou: area([210, 420], { at: [20, -60] }),
    after_804: figure(
      person('man', {
        ...husband,
        mood: 'shocked',
        slots: { after_win2: { icon: 'draw:rubbishBag', at: 'handRight', size: 110, hidden } },
        acts: { animation1: { motion: 'talk', mood: 'shocked' } },
      }),
      {
        at: [40, -300],
        scale: 0.86,
        hidden,
      },
    ),
    after_lose: group(
      {
        biao: figure(person('man', { wears: 'hoodie', color: 'orange', mood: 'joy' }), { at: [110, -350], scale: 0.8 }),
        yi: figure(person('oldWoman', { color: 'wine', mood: 'joy' }), { at: [215, -350], scale: 0.8 }),
        qiu: figure(person('man', { wears: 'shorts', color: 'red', hair: 'spiky', mood: 'joy' }), {
          at: [315, -350],
          scale: 0.8,
        }),
      },
      { hidden },
    ),
    nv: figure(
      person('woman', {
        wears: 'cardigan',
        color: 'pink',
        hair: 'bun',
        shoes: 'slippers', // his are the same
        shoeColor: 'pink',
        acts: {
          animation1: { motion: 'talk', mood: 'happy' },
          while_right: { motion: 'handsOnHips', mood: 'smug' },
          while_wrong: { motion: 'scared', mood: 'shocked' },
          at_lose: { motion: 'cry', mood: 'cry' },
          at_win2: { motion: 'point', mood: 'smug' },
        },
      }),
      ON_LEFT,
    ),
    visitors: group({
      r1: guest('man', 'luggage', { wears: 'hoodie', color: 'orange', acts: offended }),
      r2: guest('oldWoman', 'baby-bottle', { color: 'wine', acts: offended }),
      r3: guest('woman', 'mirror', { wears: 'sundress', hair: 'tangled', hairColor: 'pink', acts: offended }),
      r4: guest('girl', 'crayon'),
      r5: guest('man', 'bottle-with-popping-cork', { wears: 'suit', hair: 'slick' }),
      r6: guest('man', 'soccer-ball', { wears: 'shorts', color: 'red', hair: 'spiky', acts: offended }),
      r7: guest('beauty', 'microphone'),
      r8: figure(
        person('man', {
          ...husband,
          mood: 'asleep',
          acts: {
            animation: { motion: 'sleep', mood: 'asleep' },
            animation1: { motion: 'sleep', mood: 'asleep' },
            zou: { motion: 'sneak', mood: 'asleep' },
          },
        }),
        VISITING,
        { move: area([0, 0]) },
      ),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
