// Six in the morning: mother wants her up, a sheep wants her to sleep on, and she falls into two halves that
// answer together. The telephone under the pillow knows what day it is. What she says has to please both halves.

import { animal, person } from '../../../art/index.ts';
import { area, backdrop, conversation, figure, hearts, picture, window } from '../../../workshop/kit/index.ts';
import { half, QUILT } from './replyDuel.scene.ts';

/**
 * Mother and the sheep stand at this height and so share one floor. The halves are given only an x
 * of -12 or 12 here and get their height from half, while the sleeper in the after_lose window and
 * those on the win2 page have numbers of their own. A change here therefore moves just mother and
 * the sheep.
 */
const FEET = -465;
/**
 * Makes the girl anew for each place that shows her: happy for zuo, sleepy for before_lose, shui
 * and nv2. The mood goes into animation1 as well, so that each half keeps its own face while it
 * talks; one fixed mood there would make the halves look alike. The other acts are the same for
 * both, since they react as one. The telephone is in her left hand from the start but hidden, and
 * its after_704 goes with at_704, where she is as shocked as her mother.
 */
const girl = (mood: 'happy' | 'sleepy') =>
  person('woman', {
    wears: 'pyjamas',
    color: 'pink',
    hair: 'long',
    hairColor: 'brown',
    mood,
    slots: { after_704: { icon: 'mobile-phone', at: 'handLeft', size: 80, hidden: true } },
    acts: {
      animation1: { motion: 'talk', mood },
      while_right: { motion: 'nod', mood: 'joy' },
      while_wrong: { motion: 'shake', mood: 'dizzy' },
      at_704: { motion: 'still', mood: 'shocked' },
      at_win: { motion: 'nod', mood: 'joy' },
    },
  });

/**
 * Three hearts match loses at 3: '+-+=++' still wins with two mistakes, and '-+=+-' ends at step
 * 5, which is then asked again. A reply holds the button, the full sentence and the answer, which
 * mother gives unless a pair names another bubble. The way out of step 7 is the deed: the pillow
 * goes up and the telephone behind it is dragged onto shen. On a loss a window from x 45 to 175
 * replaces the right half, with shui at 110 - 65 = 45, its left edge, so that half of her shows.
 */
export default conversation({
  id: 31510,
  name: '左脑右脑打架',
  title: '一句话让两边都同意',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: { at: [0, -100], width: 750 },
  bubbles: {
    ma_talk: { at: [-250, 130], who: 'ma' },
    nv_talk: { at: [-30, 135], voice: 'girl', who: 'half-1', together: ['half1'] },
    yang_talk: { at: [250, 40], tail: 'right', voice: 'baby', who: ['yang', 'yang2'] },
  },
  asks: 'ma_talk',
  replies: 'nv_talk',
  lines: {
    start: ['nv_talk', '左边想起床，右边想睡觉，我裂开了'],
    start2: ['yang_talk', '咩，你还没数完我呢，睡吧'],
    lose: ['ma_talk', '起来半个也行，半个也得去'],
    lose2: ['yang_talk', '剩下那半个，归我了'],
    win: ['ma_talk', '星期六呀，那我也回去睡'],
    win2: ['yang_talk', '往里挪挪，挤一挤'],
  },
  steps: [
    {
      asks: '六点了，起来跑步',
      also: ['yang_talk', '天都没亮呢'],
      replies: [
        ['在床上跑', '先在床上跑两步，热热身', ['yang_talk', '躺着跑，我同意']],
        ['去跑步', '好，起来跑步', ['yang_talk', '救命，她要冻死我']],
        ['不跑了', '算了，不跑了', '你昨天也算了'],
      ],
    },
    {
      asks: '早饭吃青菜',
      also: ['yang_talk', '青菜，那接着睡'],
      replies: [
        ['青菜卷炸鸡', '青菜卷着炸鸡吃，谁也看不见', ['yang_talk', '卷厚点，我醒一只眼']],
        ['吃青菜', '好，吃青菜', ['yang_talk', '青菜，有枕头软吗']],
        ['吃炸鸡', '我要吃炸鸡', '你裤子有话要说'],
      ],
    },
    {
      asks: '快迟到了',
      also: ['yang_talk', '五分钟，就五分钟'],
      replies: [
        ['先坐起来', '先坐起来，坐着也能睡五分钟', ['yang_talk', '坐着睡，也是睡']],
        ['就五分钟', '好，就五分钟', '上回五分钟，是三小时'],
        ['马上起', '不行，马上起', ['yang_talk', '腿归我管，腿不同意']],
      ],
    },
    {
      asks: '我掀被子了啊',
      also: ['yang_talk', '冷，冷，冷'],
      replies: [
        ['披着被子走', '那我披着被子走', ['yang_talk', '带上我，我就是被子']],
        ['别掀', '别掀，别掀', '一，二'],
        ['掀吧', '掀吧', ['yang_talk', '叛徒']],
      ],
    },
    {
      asks: '同学在楼下等你，怪了，没背书包',
      also: ['yang_talk', '叫他也回家睡'],
      replies: [
        ['上来吃早饭', '喊他上来吃早饭，慢慢吃', ['yang_talk', '慢慢两个字，我爱听']],
        ['让他先走', '让他先走吧', '他天天等你，哪天走过'],
        ['马上下楼', '我马上下楼', ['yang_talk', '下楼，枕头同意了吗']],
      ],
    },
    {
      asks: '太阳晒屁股了',
      also: ['yang_talk', '正好，暖和'],
      replies: [
        ['翻个面', '那我翻个面，晒匀了就起', ['yang_talk', '翻面好，翻面不用睁眼']],
        ['没有太阳', '今天没有太阳', '那是你没睁眼'],
        ['拉上窗帘', '先拉上窗帘，再起来', ['yang_talk', '谁刚说暖和来着，冷死了']],
      ],
    },
    {
      asks: '看看都几点了',
      also: ['yang_talk', '别看枕头底下'],
      replies: [
        ['不看', '我不看', '不看，它也七点了'],
        ['七点了', '七点了', ['yang_talk', '七点，是昨天的吧']],
        ['你俩猜拳', '那你俩猜拳吧', ['yang_talk', '我只会出蹄子']],
      ],
      deed: '等等，今天是星期六',
      takes: 'shouji',
      onto: 'shen',
      tips: '上滑枕头，|拖动手机给女孩',
    },
  ],
  goes: {
    lose: { zuo: [-115, -112] },
    win: { zuo: [-65, -155], before_lose: [65, -155] },
    win2: { yang_talk: [250, 110] },
  },
  vain: { shouji: ['nv_talk', '屏幕亮了，拿近点，我睁不开眼'] },
  openers: { zhentou: { by: 'up', was: 'pillow', at: [0, -395], size: 190, after: 6, front: true } },
  things: { shouji: { what: 'icon:mobile-phone', at: [0, -380], size: 110, behind: 'zhentou' } },
  room: {
    wo: picture(backdrop('room', 'night')),
    after_6: picture(backdrop('room'), { hidden: true }),
    chuang: picture('bed', { stands: [0, -420], size: 560 }),
  },
  game: {
    shen: area([260, 470], { at: [0, -200] }),
    ma: figure(
      person('mother', {
        acts: {
          animation1: { motion: 'argue', mood: 'angry' },
          while_right: { motion: 'nod', mood: 'happy' },
          at_704: { motion: 'still', mood: 'shocked' },
          at_win: { motion: 'talk', mood: 'sleepy' },
        },
      }),
      { at: [-255, FEET], scale: 0.98 },
    ),
    zuo: half(girl('happy'), -1, { x: -12 }),
    before_lose: half(girl('sleepy'), 1, { x: 12 }),
    after_lose: window(
      [130, 240],
      { shui: figure(girl('sleepy'), { at: [-65, -398] }) },
      { at: [110, -300], hidden: true },
    ),
    bei: picture(QUILT, { at: [0, -375], size: [400, 200] }),
    yang: figure(
      animal('sheep', {
        mood: 'sleepy',
        acts: {
          animation1: { motion: 'talk', mood: 'sleepy' },
          while_right: { motion: 'nod', mood: 'joy' },
          at_lose2: { motion: 'happy', mood: 'joy' },
        },
      }),
      { at: [255, FEET], scale: [-1.3, 1.3] },
    ),
    hearts: hearts(3, [0, 395]),
  },
  pages: {
    win2: {
      tian: picture(backdrop('room')),
      dachuang: picture('bed', { stands: [0, -440], size: 740 }),
      ma2: figure(person('mother', { mood: 'asleep' }), { at: [-210, -440], scale: 0.98 }),
      nv2: figure(girl('sleepy'), { at: [0, -440], scale: 0.98 }),
      yang2: figure(animal('sheep', { mood: 'joy' }), { at: [215, -335], scale: [-1.2, 1.2] }),
      bei: picture(QUILT, { at: [0, -330] }),
    },
  },
});
