// A kidnapper holds a woman, and a policeman asks her the questions of his form. The kidnapper is vain and wants to
// hear nice things. He goes down over his own shoelace. He wants to be liked, and he has not looked at his shoes.

import { dot, line } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { PAIR, TALKS } from './replyDuel.scene.ts';

/**
 * Shorthand for an options object whose part starts out of sight. LACE takes it up, so the loose
 * lace is not on show from the first question.
 */
const hidden = true;
/**
 * The pimple on his nose: a big red dot with a small pale one up and to the left, as a shine. The
 * red dot has its centre at 10, 10 and a radius of 10, so it runs from 0 to 20 on both axes and
 * needs no box of its own. The lace goes below zero and so brings one.
 */
const spot = drawing(() => dot(10, 10, 10, '#e8304f') + dot(7, 7, 3, '#ffd0d0'));
/**
 * What he carries wherever he appears. Both the duel figure and the one walking in the street
 * after a loss spread it, so a change here shows in both places. The spot starts hidden and its
 * key belongs to the third step, where he owns up to it just as the policeman wants to draw him.
 * The cucumber is there from the start, because the fourth and fifth steps are about what he
 * holds.
 */
const villain = {
  slots: {
    gua: { icon: 'cucumber', at: 'handRight', size: 130 },
    after_3_1: { icon: spot, at: 'face', size: 17, dy: 14, hidden: true },
  },
} as const;
/** It has two ends and no knot. */
const lace = drawing(
  () =>
    ['0,-18 -22,-10 -38,12 -62,10', '0,-18 20,-6 30,16 60,18']
      .map(way => line(way, '#4a3558', 13) + line(way, '#ffffff', 7))
      .join('') +
    line('-62,10 -74,9', '#e8304f', 11) +
    line('60,18 72,18', '#e8304f', 11),
  () => ({ x: -80, y: -86, width: 160, height: 112 }),
);
/**
 * One place for two things: the lace that can be tapped, after_8, and the plain picture that
 * follows it, after_done_8. As both read the same position and size, the lace does not jump when
 * one gives way to the other. It lies at x 266, just beside the kidnapper at 240 and near his
 * feet, so whoever moves him has to move this too.
 */
const LACE = { at: [266, -444], size: 130, hidden } as const;

/**
 * Nine steps, with the good reply listed first. The policeman asks, so every reaction of the
 * kidnapper names dt_talk itself. Numbers in after_3_1, after_8, after_done_8 and no_9 are step
 * positions counted from one; adding or moving a step means renaming them. The lace comes loose
 * with step eight and can be tapped then or during step nine. Once it has been tapped, any last
 * reply wins, even a '-'. Without the tap he answers with no_9: nine good replies still win, but
 * two earlier misses and that one make three, and the level is lost.
 */
export default conversation({
  id: 25821,
  name: '歹徒你冷静点',
  title: '哄住歹徒，救出人质',
  loses: { at: 3 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    jing_talk: { at: [-245, 110] },
    nv_talk: { at: [60, 120] },
    dt_talk: { at: [240, 150], tail: 'right' },
    hun_talk: { at: [160, 95] },
  },
  asks: 'jing_talk',
  replies: 'nv_talk',
  sounds: { once_lose: { sound: 'fight' }, once_win: { sound: 'fight' }, once_win2: { sound: 'crash' } },
  lines: {
    start: ['dt_talk', '都别过来，我绑了四遍才绑好看'],
    no_9: ['dt_talk', '少来，骗我低头是吧'],
    lose: ['dt_talk', '不聊了，没一句我爱听的'],
    lose2: ['hun_talk', '晚饭吃什么呀'],
    win: ['dt_talk', '等等，我鞋带还真开了'],
    win2: ['nv_talk', '走你'],
    win3: ['jing_talk', '您先别走，满意度还没打分'],
  },
  steps: [
    {
      asks: '小姐，先登记一下，他凶不凶',
      replies: [
        ['手很巧', '不凶，绑绳子还打蝴蝶结', ['dt_talk', '嗨，不对称我难受']],
        ['凶得威风', '凶，凶得可威风了', ['dt_talk', '凶？那蝴蝶结我白打了']],
        ['没他凶', '不凶，还没我妈凶', ['dt_talk', '那你让你妈来']],
      ],
    },
    {
      asks: '下一栏，他要多少钱',
      also: ['dt_talk', '三天了，头一回有人问我话'],
      replies: [
        ['想聊天', '他不图钱，就想有人陪他说话', ['dt_talk', '你，你怎么知道']],
        ['三百万', '他这么能干，得要三百万', ['dt_talk', '三百万，又不会跟我说话']],
        ['白送', '他大方，一分不要，白送', ['dt_talk', '谁要走了，再坐会呀']],
      ],
    },
    {
      asks: '他长什么样，我画个像',
      also: ['dt_talk', '等等，我鼻子上有颗痘'],
      replies: [
        ['画侧脸', '画侧脸，他侧脸像明星', ['dt_talk', '懂我，左边那半更像']],
        ['画大点', '正脸画大点，特别精神', ['dt_talk', '那痘，不也画大了']],
        ['看不清', '蒙着脸，看不清', ['dt_talk', '我专门化了妆的']],
      ],
    },
    {
      asks: '他手里拿的什么凶器',
      also: ['dt_talk', '说准点，我早上现洗的'],
      replies: [
        ['是黄瓜', '是根黄瓜，他怕伤着我', ['dt_talk', '识货，顶花带刺的']],
        ['是把宝刀', '是把宝刀，可威风了', ['dt_talk', '早上刚买的黄瓜，你看不起它']],
        ['我不敢看', '我不敢看', ['dt_talk', '看看嘛，挺新鲜的']],
      ],
    },
    {
      asks: '要不要送饭，他手里那根够吃吗',
      replies: [
        ['吃凶器', '不用，我们俩吃凶器就行', ['dt_talk', '一人一半，我还带了酱']],
        ['我饿死了', '送，我快饿死了', ['dt_talk', '人质还点上菜了']],
        ['先给他送', '先给他送，他肯定饿了', ['dt_talk', '我洗好的黄瓜，你嫌弃']],
      ],
    },
    {
      asks: '他还有什么要求',
      also: ['dt_talk', '忙一天了，连句好话都没有'],
      replies: [
        ['说声辛苦', '他就想听一句，辛苦了', ['dt_talk', '是呀，谁容易呀']],
        ['放他下班', '放他下班吧，忙一天了', ['dt_talk', '下了班，谁还理我']],
        ['加点工钱', '给他加点工钱', ['dt_talk', '又提钱，俗不俗']],
      ],
    },
    {
      asks: '他是一个人作案吗',
      replies: [
        ['他一个人扛', '就他一个，从踩点到绑人全包', ['dt_talk', '还没有年终奖，真的']],
        ['兄弟可多了', '他兄弟可多了，能坐八桌', ['dt_talk', '八桌，活可全是我一个人干的']],
        ['还有一个', '还有一个，在你后面', ['dt_talk', '哪呢，吓死我了']],
      ],
    },
    {
      asks: '快填完了，你再坚持一下',
      replies: [
        ['不着急', '不着急，跟他聊天挺有意思', ['dt_talk', '是吧，我以前卖保险的']],
        ['快点呀', '你快点呀', ['dt_talk', '急什么，跟我待着委屈你了']],
        ['我站累了', '我站累了', ['dt_talk', '我也站着呢，我说什么了']],
      ],
      by: 'tap',
      of: 'after_8',
      leads: true,
      anytime: true, // he doesn't tie it meanwhile
      tips: '点击歹徒松开的鞋带',
    },
    {
      asks: '好了，表填完了，我们要冲过来了',
      replies: [
        ['鞋带开了', '大哥，你鞋带开了'],
        ['别绊着', '大哥，低头，别绊着'],
        ['打蝴蝶结', '大哥，你这儿也得打个蝴蝶结'],
      ],
      any: 'after_8',
      tips: '点击歹徒松开的鞋带，|选“鞋带开了”',
    },
  ],
  room: { street: picture(backdrop('rooftop')) },
  game: {
    jing: figure(
      person('policeman', {
        slots: { biao: { icon: 'clipboard', at: 'handRight', size: 90 } },
        acts: { ...TALKS, at_lose2: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [-245, -465], scale: 0.96 },
    ),
    dt: figure(
      person('thief', {
        ...villain,
        acts: {
          animation: { motion: 'handsOnHips', mood: 'evil' },
          animation1: { motion: 'argue', mood: 'smug' },
          while_right: { motion: 'idle', mood: 'shy' },
          while_wrong: { motion: 'stomp', mood: 'angry' },
          at_win: { motion: 'bow', mood: 'shocked' },
          at_win2: { motion: 'flung', mood: 'shocked' },
        },
      }),
      { at: [240, -465], scale: [-1.08, 1.08] },
    ),
    nv: figure(
      person('woman', {
        wears: 'blouseAndSkirt',
        mood: 'worried',
        slots: { sheng: { look: 'rope' }, jie: { icon: 'ribbon', at: 'chest', size: 96, dy: 14, z: 95 } },
        acts: {
          animation1: { motion: 'nod', mood: 'happy' }, // her arms are tied
          at_win2: { motion: 'kick', mood: 'angry', loop: false, hides: ['sheng', 'jie'] },
          at_win3: { motion: 'happy', mood: 'joy', hides: ['sheng', 'jie'] },
        },
      }),
      { at: [60, -465], scale: 0.98 },
    ),
    // He has not tied it meanwhile, and takes it with him.
    before_win2: group({ after_8: touched(lace, LACE), after_done_8: picture(lace, LACE) }),
  },
  pages: {
    lose2: {
      ye: picture(backdrop('street', 'night')),
      dt3: figure(
        person('thief', { ...villain, mood: 'shocked', acts: { animation: { motion: 'walk', mood: 'worried' } } }),
        {
          at: [-80, -500],
          scale: [-1, 1],
        },
      ),
      hun: figure(
        person('ghost', {
          hair: 'wavy',
          hairColor: 'chestnut',
          mood: 'happy',
          acts: { animation: 'float', animation1: { motion: 'float', mood: 'hungry' } },
        }),
        {
          at: [160, -270],
          scale: 0.68,
        },
      ),
    },
  },
});
