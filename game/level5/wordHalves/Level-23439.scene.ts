// A matchmaker finds each idiom somebody who takes it at its word: the pilot, the alarm clock, the bald man with an umbrella.
// When all are married off, she is left, and so is the gardener.

import { path } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { wordHalvesScene } from './wordHalves.scene.ts';

/** Goes round both of them, with a bow in the middle. */
const redThread = drawing(
  () =>
    path(
      'M10 40C60 4 110 10 170 34S290 70 330 36M10 40C70 80 120 66 170 34S280 0 330 36',
      'none',
      'stroke="#e0364a" stroke-width="6" stroke-linecap="round"',
    ) +
    path(
      'M170 34C140 4 128 40 170 34C212 40 200 4 170 34M170 34L150 66M170 34L190 66',
      'none',
      'stroke="#e0364a" stroke-width="6" stroke-linecap="round"',
    ),
  () => ({ x: 0, y: 0, width: 340, height: 76 }),
);
const matchmaker = person('oldWoman', {
  color: 'red',
  mood: 'wink',
  slots: { fan: { icon: 'folding-hand-fan', at: 'handRight', size: 130 } },
});

export default wordHalvesScene({
  id: 23439,
  name: '词语找对象',
  title: '给二十个成语找到另一半',
  levelType: '搞笑',
  view: {
    at: [0, -80],
    width: 640,
    of: {
      park: picture(backdrop('park')),
      matchmaker: figure(matchmaker, { at: [-120, -400] }),
      heart: picture('icon:red-heart', { at: [150, -60], size: 200 }),
    },
  },
  teller: 'oldWoman',
  who: matchmaker,
  endPage: {
    matchmaker: figure(matchmaker, { at: [-130, -290] }),
    gardener: figure(
      person('oldMan', {
        wears: 'overalls',
        mood: 'shy',
        slots: { rose: { icon: 'rose', at: 'handLeft', size: 90 }, hat: { look: 'strawHat' } },
      }),
      { at: [130, -290] },
    ),
    thread: picture(redThread, { at: [4, -106], size: 130 }),
  },
  bubbles: { talkEnd: { at: [-130, 170], voice: 'oldWoman' } },
  columns: 3,
  lines: {
    start: ['', '这些成语都单身，我来说媒'],
    no: ['', '八字不合，换一个'],
    end: ['talkEnd', '都成双了，那我呢'],
  },
  list: [
    ['飞行员', '有机可乘', undefined, '上班不用买票'],
    ['光头撑伞', '无法无天', undefined, '头发没有，天也没有'],
    ['导游', '引人入胜', undefined, '门票另算'],
    ['闹钟', '一鸣惊人', undefined, '然后挨一巴掌'],
    ['红娘', '成人之美', undefined, '园丁老给我送花，图啥'],
    ['拔河', '东拉西扯', undefined, '扯了一下午'],
    ['彩电', '有声有色', undefined, '就是遥控器找不着'],
    ['理发师', '头头是道', undefined, '越讲越短'],
    ['双胞胎', '一模一样', undefined, '相亲得看身份证'],
    ['拉肚子', '一泻千里', undefined, '让一让，快让一让'],
    ['瘪气球', '垂头丧气', undefined, '谁去吹它一口'],
    ['煮破饺子', '皮开肉绽', undefined, '改叫面片汤了'],
    ['钓鱼', '愿者上钩', undefined, '三年了，没人愿意'],
    ['拳击手', '大打出手', undefined, '见面先别握手'],
    ['跑步机', '原地踏步', undefined, '跑了十里，还在家'],
    ['卖伞的', '未雨绸缪', undefined, '天天给龙王点赞'],
    ['化妆', '改头换面', undefined, '老公差点报警'],
    ['尺子', '说长道短', undefined, '一厘米都要计较'],
    ['镜子', '以貌取人', undefined, '它也没说实话'],
    ['电梯', '能上能下', undefined, '就爱停中间'],
  ],
  game: { park: picture(backdrop('park')) },
});
