// A matchmaker finds each idiom somebody who takes it at its word: the alarm clock, the bald man with an umbrella,
// seven divided by two, and a letter that has lost its mouth.
// When all are married off, she is left, and so is the gardener, who has waited on the bench behind them all the time.
// She has told him, too, that their birth dates don't match.

import { path } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { wordHalvesScene } from './wordHalves.scene.ts';

const gardener = person('oldMan', {
  wears: 'overalls',
  mood: 'shy',
  slots: { rose: { icon: 'rose', at: 'handLeft', size: 90 }, hat: { look: 'strawHat' } },
});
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
    away: picture(backdrop('park')),
    matchmaker: figure(matchmaker, { at: [-130, -290] }),
    gardener: figure(gardener, { at: [130, -290] }),
    thread: picture(redThread, { at: [4, -106], size: 130 }),
    sign: picture(drawProp('sign', { text: '八字/改好了' }), { stands: [270, -300], size: 200 }),
  },
  bubbles: { talkEnd: { at: [-130, 170], voice: 'oldWoman' } },
  columns: 3,
  lines: {
    start: ['', '都单身，连数字都来相亲了'],
    no: ['', '八字不合，换一个'],
    end: ['talkEnd', '都成双了，那我呢'],
  },
  list: [
    ['光头撑伞', '无法无天', undefined, '头发没有，天也没有'],
    ['1256', '丢三落四', undefined, '三和四呢，相亲忘带了'],
    ['闹钟', '一鸣惊人', undefined, '然后挨一巴掌'],
    ['7÷2', '不三不四', undefined, '三点五，这人我不敢介绍'],
    ['红娘', '成人之美', undefined, '园丁又送花，我说八字不合'],
    ['者', '有目共睹', undefined, '给他一只眼，就睹上了'],
    ['呀', '唇齿相依', undefined, '一张口一颗牙，天生一对'],
    ['3355', '三五成群', undefined, '别一块来，排队相亲'],
    ['瘪气球', '垂头丧气', undefined, '谁去吹它一口'],
    ['咄', '脱口而出', undefined, '口一脱，人就出来了'],
    ['1=365', '度日如年', undefined, '等他回消息那天'],
    ['尺子', '说长道短', undefined, '一厘米都要计较'],
    ['0000', '四大皆空', undefined, '存款倒是四位数'],
    ['破饺子', '皮开肉绽', undefined, '改叫面片汤了'],
    ['泵', '水落石出', undefined, '石头在上，水在底下'],
    ['电梯', '能上能下', undefined, '就爱停中间'],
    ['骡子', '非驴非马', undefined, '爸妈是谁，一看就懂'],
    ['2到9', '缺衣少食', undefined, '缺一少十，日子难过'],
    ['机长', '有机可乘', undefined, '上班不用买票'],
    ['拔河', '东拉西扯', undefined, '扯了一下午'],
  ],
  game: { park: picture(backdrop('park')), waits: figure(gardener, { at: [215, -290], scale: 0.6 }) },
});
