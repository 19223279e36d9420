// The twelve animals of the zodiac have sat down in each other's places, and above each it says what
// somebody is like. There are thirteen lunches. The cat arrives last: the rat had promised to wake it.

import { line, rect } from '../../../art/draw.ts';
import { animal, drawing } from '../../../art/index.ts';
import {
  type Art,
  artOf,
  backdrop,
  collage,
  figure,
  group,
  picture,
  triesLeft,
  words,
} from '../../../workshop/kit/index.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { changing } from './changePlaces.scene.ts';
import { eventScene } from './eventScene.scene.ts';

/** From the rat to the pig: their habits, and what each says in his seat. */
const SEATS = [
  ['老鼠', '搭便车还拿第一', '第一，总觉得忘了叫谁'],
  ['牛', '一路觉得背上痒', '第二，我说背怎么这么痒'],
  ['老虎', '脑门上刻着姓', '第三，王字是自己写的'],
  ['兔子', '这回路上没睡觉', '第四，吸取教训了'],
  ['龙', '谁也没见过真的', '第五，下雨的加班费还没结'],
  ['蛇', '走了一路，没费过鞋', '第六，省了一笔鞋钱'],
  ['马', '站着就把觉睡了', '第七，本来第六是我'],
  ['羊', '见谁都喊妹妹', '第八，我喊的是咩'],
  ['猴子', '有个亲戚后来做了人', '第九，亲戚发达了，也不来往'],
  ['公鸡', '从不迟到，还招人烦', '第十，起得最早有啥用'],
  ['狗', '门铃一响，他比铃响', '第十一，路上捡了根骨头，值'],
  ['猪', '吃完三顿才来', '第十二，差点吃第四顿'],
] as const;
/** Nobody can count his way to a seat: these are the cells of the rat, the ox … */
const CELLS = [7, 2, 10, 5, 0, 8, 3, 11, 6, 1, 9, 4];
const [WIDTH, HEIGHT] = [238, 206] as const;
const seatAt = (i: number) => [((CELLS[i]! % 3) - 1) * 244, 178 - Math.floor(CELLS[i]! / 3) * 212] as const;

const stall = drawing(
  () => rect(0, 0, WIDTH, HEIGHT, '#c98d5a', 20) + rect(7, 7, WIDTH - 14, HEIGHT - 16, '#fff3dc', 15),
  () => ({ x: 0, y: 0, width: WIDTH, height: HEIGHT }),
);
/** Its stripes say 王. */
const tiger = collage(
  ['icon:tiger-face', 0, 0, 100],
  [
    drawing(
      () =>
        rect(-17, -17, 34, 32, '#ff822d', 8) +
        line('-12,-12 12,-12', '#3a2430', 5) +
        line('-9,-1 9,-1', '#3a2430', 5) +
        line('-13,11 13,11', '#3a2430', 5) +
        line('0,-12 0,11', '#3a2430', 5),
    ),
    0,
    29,
  ],
);
const face = (name: string): Art => artOf(`icon:${name}` as Parameters<typeof artOf>[0]);

const cat = animal('cat', { mood: 'angry' });
const CAT = { at: [300, -660], scale: 0.36, hidden: true } as const;

const zodiac = changing(
  SEATS.map((_, i) => [seatAt(i)[0], seatAt(i)[1] - 24, i + 1] as const),
  {
    animal1: { who: face('rat'), pair: 1, at: 4, size: 112 },
    animal2: { who: face('ox'), pair: 2, at: 7, size: 112 },
    animal3: { who: tiger, pair: 3, at: 9, size: 112 },
    animal4: { who: face('rabbit-face'), pair: 4, at: 0, size: 112 },
    animal5: { who: face('dragon-face'), pair: 5, at: 11, size: 112 },
    animal6: { who: face('snake'), pair: 6, at: 2, size: 112 },
    animal7: { who: face('horse-face'), pair: 7, at: 10, size: 112 },
    animal8: { who: face('ram'), pair: 8, at: 1, size: 112 },
    animal9: { who: face('monkey-face'), pair: 9, at: 5, size: 112 },
    animal10: { who: face('rooster'), pair: 10, at: 3, size: 112 },
    animal11: { who: face('dog-face'), pair: 11, at: 6, size: 112 },
    animal12: { who: face('pig-face'), pair: 12, at: 8, size: 112 },
  },
  { size: [132, 132], numbered: true, mark: 'icon:check-mark-button', markAt: [92, -52] },
);
const stalls = SEATS.map(([, caption], i) => [
  `stall${i + 1}`,
  group(
    {
      board: picture(stall),
      text: words(caption, { letters: 25 }, { at: [0, 74], size: [WIDTH - 24, 32] }),
    },
    { at: seatAt(i) },
  ),
]);

export default eventScene({
  id: 31577,
  name: '全都坐错格子',
  title: '让十二生肖坐对格子',
  loses: { at: 3, back: 'mistake', offer: '点击复活按钮恢复到错误操作前' },
  levelType: '动脑',
  data: zodiac.data,
  view: { at: [-122, 178], width: 490 },
  teller: 'oldMan',
  messageAt: [0, 333],
  bubbles: { talkCat: { at: [250, -500], who: 'after_win2', tail: 'right', voice: 'boy', mood: 'angry' } },
  lines: {
    start: ['', '座位乱了，盒饭还多订了一份'],
    wrong: ['', '都没坐对，先想格子上说的谁'],
    lose: ['', '别换了，猫都来了，散会吧'],
    win: ['', '齐了，那第十三份盒饭谁的'],
    win2: ['talkCat', '老鼠，说好的叫我起床呢'],
  },
  vain: {
    brought: [
      ['', '先看格子上面写的谁'],
      ['', '它说这座位硌屁股'],
    ],
    else: ['', '先看格子上面写的谁'],
  },
  steps: SEATS.map(([animal, caption, says], i) => ({
    id: i + 1,
    tips: toDrag(animal, quoted(caption)),
    says: ['', says] as const,
  })),
  game: {
    hall: picture(backdrop('heaven')),
    tries: triesLeft(3, [0, 402], '剩余错误次数:'),
    stalls: group(Object.fromEntries(stalls)),
    places: zodiac.places,
    marks: zodiac.marks,
    imgNode: zodiac.guests,
    after_lose: figure(cat, CAT),
    after_win: picture('icon:bento-box', { at: [200, -618], size: 92, hidden: true }),
    after_win2: figure(cat, CAT),
  },
});
