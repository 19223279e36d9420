// Twenty sayings, put together on payday, and each gets one wage: one that is spelt right has none, and some would take two.
// They are the wage: a sign behind the words has pointed at them all the time.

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
  bubbles: { talkEnd: { at: [150, 200], who: 'boss', tail: 'right' } },
  columns: 4,
  asks: true,
  lines: {
    start: ['', '工资一人一份，一个子儿不扣'],
    no: ['', '财务数了数，对不上账'],
    洋洋得意: ['', '字全对，可一分工资没发'],
    丰富多彩: ['', '词写对了，钱呢'],
    end: ['talkEnd', '二十个词，一个字没扣，你点点'],
  },
  list: [
    ['薪满', '意足', undefined, '发工资那天，看谁都顺眼'],
    ['洋洋', '资得', undefined, '比同桌多五块，走路都晃'],
    ['三薪', '二意', undefined, '打三份工，迟到两份'],
    ['停滞', '不钱', undefined, '五年了，工资条一个样'],
    ['丰富', '多财', undefined, '发完米和油，居然还发了钱'],
    ['归薪', '似箭', undefined, '工资刚来，嗖地飞走了'],
    ['恩奖', '仇报', undefined, '救了公司，奖我一箱烂橘子'],
    ['资由', '散漫', undefined, '这儿花点，那儿花点，没了'],
    ['一酬', '莫展', undefined, '房租和吃饭，先选一个'],
    ['力不', '从薪', undefined, '活多了一倍，钱没跟上'],
    ['资鸣', '得意', undefined, '到账那一声，全车厢都听见了'],
    ['史无', '钱例', undefined, '头一回没扣钱，我截图了'],
    ['奖错', '就错', undefined, '多发了一千，我没吭声'],
    ['酬躇', '满志', undefined, '数完工资，想把公司买下来'],
    ['俸陪', '到底', undefined, '加班到几点都行，先说给多少'],
    ['逍遥', '资在', undefined, '躺在沙滩上，工资照发'],
    ['薪惊', '肉跳', undefined, '老板磨着剪刀，说聊聊工资'],
    ['多资', '多彩', undefined, '五张工资卡，五个颜色'],
    ['克己', '俸公', undefined, '公司灯泡坏了，我自己掏钱'],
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
