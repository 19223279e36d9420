// A matchmaker finds each idiom somebody who takes it at its word: the alarm clock, the bald man with an umbrella,
// a letter that has lost its mouth, and one that falls silent with it. She herself isn't who makes people beautiful: beside her there
// is nobody, as it were.
// When all are married off, she is left, and so is the gardener, who has waited on the bench behind them all the time.
// She has told him, too, that their birth dates don't match.

import { path } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { wordHalvesScene } from './wordHalves.scene.ts';

const gardener = (pose: 'stand' | 'sit') =>
  person('oldMan', {
    wears: 'overalls',
    mood: 'shy',
    pose,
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
    gardener: figure(gardener('stand'), { at: [130, -290] }),
    thread: picture(redThread, { at: [4, -106], size: 130 }),
    sign: picture(drawProp('sign', { text: '八字/改好了' }), { stands: [270, -300], size: 200 }),
  },
  bubbles: { talkEnd: { at: [-130, 170], who: 'matchmaker' } },
  columns: 3,
  lines: {
    start: ['', '都单身，连数字都来相亲了'],
    no: ['', '八字不合，换一个'],
    红娘成人之美: ['', '别人是美了，你看看我身边'],
    呀有口难言: ['', '他话多着呢，还露牙'],
    咄有口难言: ['', '他那张口，天天想离家出走'],
    筷子唇齿相依: ['', '天天亲嘴，可不是一家人'],
    化妆师旁若无人: ['', '他身边排着队呢'],
    回唇齿相依: ['', '嘴倒有两张，牙呢'],
    end: ['talkEnd', '都成双了，那我呢'],
  },
  list: [
    ['光头撑伞', '无法无天', undefined, '头发没有，天也没有'],
    ['亚', '有口难言', undefined, '给他一张口，反倒哑了'],
    ['闹钟', '一鸣惊人', undefined, '然后挨一巴掌'],
    ['皇', '白玉无瑕', undefined, '玉来相亲，先把痣点了'],
    ['红娘', '旁若无人', undefined, '园丁又送花，我当没看见'],
    ['者', '有目共睹', undefined, '给他一只眼，就睹上了'],
    ['呀', '唇齿相依', undefined, '一张口一颗牙，天生一对'],
    ['回', '表里如一', undefined, '外头一张嘴，里头还一张'],
    ['瘪气球', '垂头丧气', undefined, '谁去吹它一口'],
    ['咄', '脱口而出', undefined, '口一脱，人就出来了'],
    ['筷子', '同甘共苦', undefined, '糖醋去过，苦瓜也去过'],
    ['尺子', '说长道短', undefined, '一厘米都要计较'],
    ['0000', '四大皆空', undefined, '存款倒是四位数'],
    ['破饺子', '皮开肉绽', undefined, '改叫面片汤了'],
    ['泵', '水落石出', undefined, '石头在上，水在底下'],
    ['好', '儿女双全', undefined, '还没见面，娃都有了'],
    ['夫', '出人头地', undefined, '天一出头，就当丈夫了'],
    ['2到9', '缺衣少食', undefined, '缺一少十，日子难过'],
    ['机长', '有机可乘', undefined, '上班不用买票'],
    ['化妆师', '成人之美', undefined, '见面那天，谁也没认出谁'],
  ],
  game: { park: picture(backdrop('park')), waits: figure(gardener('sit'), { at: [215, -312], scale: 0.5 }) },
});
