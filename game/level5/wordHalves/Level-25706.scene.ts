// Twenty sayings with a wage in them, put together on payday. They are the wage: a sign behind the words has pointed at them all
// the time.

import { rect, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture, shadowless, words } from '../../../workshop/kit/index.ts';
import { wordHalvesScene } from './wordHalves.scene.ts';

const clerk = person('man', {
  wears: 'suit',
  mood: 'joy',
  slots: { pay: { icon: 'money-bag', at: 'handLeft', size: 120 } },
});

/** It hangs over the finished words. */
const sign = drawing(
  () =>
    shape('70,50,0 110,50,0 110,66,0 128,66,0 90,96,0 52,66,0 70,66,0', '#b3343f') + rect(0, 0, 180, 54, '#fffdf4', 10),
  () => ({ x: 0, y: 0, width: 180, height: 96 }),
);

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
      }),
      { at: [-170, -290] },
    ),
    boss: figure(
      person('boss', {
        mood: 'smug',
        acts: { animation: 'give' },
      }),
      { at: [170, -290] },
    ),
  },
  bubbles: { talkEnd: { at: [150, 200], tail: 'right', voice: 'man' } },
  columns: 4,
  data: { asks: true },
  lines: {
    start: ['', '老板说，工资一个子儿不扣'],
    no: ['', '这个词，财务不认'],
    end: ['talkEnd', '二十个词，一个字没扣，你点点'],
  },
  list: [
    ['薪满', '意足', undefined, '发工资那天，看谁都顺眼'],
    ['钱程', '似锦', undefined, '老板给我画了条路，金光闪闪'],
    ['薪灰', '意冷', undefined, '扣完剩个零头，不想动了'],
    ['归薪', '似箭', undefined, '工资刚来，嗖地飞走了'],
    ['停滞', '不钱', undefined, '五年了，工资条一个样'],
    ['薪惊', '肉跳', undefined, '老板磨着剪刀，说聊聊工资'],
    ['勇往', '直钱', undefined, '哪家给得多，往哪冲'],
    ['三薪', '二意', undefined, '打三份工，迟到两份'],
    ['不同', '凡饷', undefined, '到账那一声，就是好听'],
    ['一酬', '莫展', undefined, '房租和吃饭，先选一个'],
    ['奖错', '就错', undefined, '多发了一千，我没吭声'],
    ['恩奖', '仇报', undefined, '救了公司，奖我一箱烂橘子'],
    ['俸陪', '到底', undefined, '加班到几点都行，先说给多少'],
    ['力不', '从薪', undefined, '活多了一倍，钱没跟上'],
    ['史无', '钱例', undefined, '头一回没扣钱，我截图了'],
    ['克己', '俸公', undefined, '公司灯泡坏了，我自己掏钱'],
    ['多酬', '善感', undefined, '工资发多了，我哭得停不下来'],
    ['资资', '不倦', undefined, '一天看八回工资卡，还没看够'],
    ['焕然', '一薪', undefined, '涨完工资，先换个发型'],
    ['放薪', '不下', undefined, '工资袋拎到家，手都不敢松'],
  ],
  game: {
    room: picture(backdrop('office')),
    sign: picture(
      shadowless(sign),
      { at: [0, -239] },
      { text: words('本月工资', { letters: 36, color: '#b3343f' }, { at: [0, 21] }) },
    ),
  },
});
