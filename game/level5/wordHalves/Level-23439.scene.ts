// A matchmaker for idioms that have an animal in them and have lost their other half. Whoever looks tempting
// is the wrong one. When all are married off, she is left, and so is the gardener.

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
      snake: picture('icon:snake', { at: [150, -60], size: 200 }),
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
  columns: 4,
  lines: {
    start: ['', '这些成语都单身，我来说媒'],
    no: ['', '八字不合，换一个'],
    end: ['talkEnd', '都成双了，那我呢'],
  },
  list: [
    ['画蛇', '添足', undefined, '蛇说它不买鞋'],
    ['画龙', '点睛', undefined, '终于看清路了'],
    ['狐假', '虎威', undefined, '全靠后台硬'],
    ['守株', '待兔', undefined, '兔子今天请假'],
    ['亡羊', '补牢', undefined, '羊没了，门是新的'],
    ['对牛', '弹琴', undefined, '牛给了差评'],
    ['井底', '之蛙', undefined, '天就这么大'],
    ['鹤立', '鸡群', undefined, '合影站最后一排'],
    ['鸡飞', '狗跳', undefined, '邻居又来敲门了'],
    ['马到', '成功', undefined, '马到了，人还堵着'],
    ['打草', '惊蛇', undefined, '它正睡午觉呢'],
    ['杯弓', '蛇影', undefined, '喝口茶都能吓着'],
    ['虎头', '蛇尾', undefined, '像我的暑假作业'],
    ['龙飞', '凤舞', undefined, '这是签名，不是画'],
    ['如鱼', '得水', undefined, '它本来就在水里'],
    ['惊弓', '之鸟', undefined, '看见彩虹都绕着飞'],
    ['叶公', '好龙', undefined, '龙来了，他在床底'],
    ['塞翁', '失马', undefined, '丢一匹，回来两匹'],
    ['指鹿', '为马', undefined, '鹿都听糊涂了'],
    ['老马', '识途', undefined, '没信号，问它'],
  ],
  game: { park: picture(backdrop('park')) },
});
