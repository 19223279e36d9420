// Twenty sayings with a wage in them, put together on payday. Everybody at the office understands
// each of them, above all the boss, who keeps his word. Sayings that sound as always, and all are about money.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { wordHalvesScene } from './wordHalves.scene.ts';

const clerk = person('man', {
  wears: 'suit',
  mood: 'joy',
  slots: { pay: { icon: 'money-bag', at: 'handLeft', size: 120 } },
});

export default wordHalvesScene({
  id: 25706,
  name: '谐音梗不扣钱',
  title: '拼出二十个发薪成语',
  levelType: '搞笑',
  view: {
    at: [0, -80],
    width: 640,
    of: {
      office: picture(backdrop('office')),
      clerk: figure(clerk, { at: [-120, -400] }),
      wings: picture('icon:money-with-wings', { at: [160, -20], size: 210 }),
    },
  },
  teller: 'man',
  who: clerk,
  endPage: {
    clerk: figure(
      person('man', {
        wears: 'suit',
        mood: 'shocked',
        slots: { slip: { icon: 'receipt', at: 'handRight', size: 70 } },
        acts: { animation: 'give' },
      }),
      { at: [-170, -290] },
    ),
    boss: figure(
      person('boss', {
        mood: 'smug',
        slots: { cuts: { icon: 'scissors', at: 'handLeft', size: 100 } },
        acts: { animation: 'talk' },
      }),
      { at: [150, -290] },
    ),
  },
  bubbles: { talkEnd: { at: [150, 200], tail: 'right', voice: 'man' } },
  columns: 4,
  lines: {
    start: ['', '老板说，谐音梗不扣钱，随便拼'],
    no: ['', '这个词，公司不认'],
    end: ['talkEnd', '放心，不扣钱，扣薪'],
  },
  list: [
    ['薪满', '意足', undefined, '发工资那天，看谁都顺眼'],
    ['薪花', '怒放', undefined, '手机一响，工资到账了'],
    ['薪想', '事成', undefined, '想涨工资，涨了五块'],
    ['薪急', '如焚', undefined, '月底了，工资还没影'],
    ['薪灰', '意冷', undefined, '扣完一看，剩个零头'],
    ['薪惊', '肉跳', undefined, '老板磨着剪刀，说聊聊工资'],
    ['薪平', '气和', undefined, '一问同事，工资跟我一样低'],
    ['薪不', '在焉', undefined, '上班就想着，几号发钱'],
    ['薪有', '余悸', undefined, '上个月差点没发'],
    ['一薪', '一意', undefined, '就这一份工资，不敢乱跑'],
    ['专薪', '致志', undefined, '一天看八回工资卡'],
    ['三薪', '二意', undefined, '打三份工，迟到两份'],
    ['归薪', '似箭', undefined, '工资刚来，嗖地飞走了'],
    ['力不', '从薪', undefined, '活多了一倍，钱没跟上'],
    ['问薪', '无愧', undefined, '敢问工资，脸皮练出来了'],
    ['大快', '人薪', undefined, '年终奖，人人有份'],
    ['刻骨', '铭薪', undefined, '头一回领工资，记到现在'],
    ['喜薪', '厌旧', undefined, '那家给得多，这家再见'],
    ['焕然', '一薪', undefined, '涨完工资，先换个发型'],
    ['人薪', '隔肚皮', undefined, '谁也别问谁挣多少'],
  ],
  game: { room: picture(backdrop('office')) },
});
