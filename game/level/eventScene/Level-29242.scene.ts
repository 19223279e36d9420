// An oral exam in riddles on a Friday afternoon. The last question is who wants to go home most, and it isn't a pupil.

import { line, rect } from '../../../art/draw.ts';
import { type Drawing, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import {
  backdrop,
  CHAT,
  collage,
  conversation,
  figure,
  group,
  hearts,
  picture,
  standee,
} from '../../../workshop/kit/index.ts';

/** It hangs opposite the clock: eight in there is four out here. */
const glass = drawing(
  () => rect(-90, -104, 180, 208, '#d9a441', 24) + rect(-76, -90, 152, 180, '#bfe9f7', 14),
  () => ({ x: -90, y: -104, width: 180, height: 208 }),
);
/**
 * Two slanting white strokes, slightly see-through, so that the clock still shows where they cross
 * it.
 */
const shine = drawing(
  () => line('-66,-30 -20,-80', '#ffffff', 10, 'opacity=".8"') + line('-66,0 10,-80', '#ffffff', 5, 'opacity=".8"'),
);
/**
 * The layers go from back to front: the glass, then the clock, then the shine over both. Nothing
 * is flipped; the clock is simply set to the mirrored hour, 12 - 4 = 8, which works without
 * further care because the minutes are zero. The clock on the classroom wall shows the real four
 * o'clock and has to agree with it and with the right reply. Keep this as one constant: the page
 * builder compares by identity with `mirrored` to give it size 180 instead of 144.
 */
const mirrored = collage(
  [glass, 0, 0, 208],
  [drawProp('wallClock', { time: [8, 0], color: '#e58ca0' }), 0, -10, 136],
  [shine, -28, 46, 80],
);

/** What would hang in the air is drawn on a card. */
const card = drawing(
  () => rect(0, 0, 150, 150, '#e2a94f', 22) + rect(6, 6, 138, 138, '#86a9dc', 17),
  () => ({ x: 0, y: 0, width: 150, height: 150 }),
);
/**
 * The default of 116 leaves 17 on each side within the card's 150, and 11 within its blue panel of
 * 138. The candle asks for 138, as much as the panel itself.
 */
const onCard = (what: PropName | Drawing, size = 116) => collage([card, 0, 0, 150], [what, 0, 0, size]);

/** Where each question leads their thoughts, and what it is about. They come back when it is evening. */
const PAGES: readonly (readonly [place: Drawing, what: PropName | Drawing])[] = [
  [backdrop('street'), onCard('icon:running-shoe')],
  [backdrop('classroom'), collage([drawProp('sheet', { text: '89' }), 0, 0, 130, 180])],
  [backdrop('bedroom', 'night'), onCard(drawProp('waxCandle', { on: 1 }), 138)],
  [backdrop('office'), onCard('icon:calendar')],
  [backdrop('livingRoom'), standee(person('boy'), 0.5)],
  [backdrop('kitchen'), 'icon:egg'],
  [backdrop('livingRoom', 'evening'), mirrored],
  [backdrop('classroom', 'evening'), onCard('icon:bell')],
];

/** The page with somebody on it: he stands there. */
const HIM = 4;

/**
 * Steps and `PAGES` run in parallel: question n is shown with `page` plus n, which the level
 * switches on by that name, so adding or moving one means doing the same to the other. A reply
 * holds the button's text, what the boy says and what the teacher answers, with the right one
 * written first. The sheet reads 89 but is turned by 180 degrees and so looks like 68, which is
 * why 68 is among the wrong replies. Only the last page gets a handbag, for the `bag` line spoken
 * after the teacher has left.
 */
export default conversation({
  id: 29242,
  name: '脑筋急转弯考试',
  title: '答对八道急转弯',
  closes: 'bag',
  levelType: '动脑',
  column: true,
  view: { at: [0, 40], width: 740 },
  bubbles: {
    teacher_talk: { at: [-190, 205], who: 'teacher' },
    boy_talk: { at: [190, 155], tail: 'right', who: 'boy' },
  },
  asks: 'teacher_talk',
  replies: 'boy_talk',
  sounds: { bgm: { music: 'playful' } },
  lines: {
    start: ['teacher_talk', '周五口试，答完才放学'],
    lose: ['teacher_talk', '行，那咱俩都别走了'],
    win: ['teacher_talk', '答完了，放学，都别拦我'],
    bag: ['boy_talk', '老师，您的包还在这'],
  },
  steps: [
    {
      asks: '跑步超过了第二名，你第几',
      replies: [
        ['第二名', '第二，第一还在前头', '对，第一是我，在赶公交'],
        ['第一名', '第一', '第一名你都没碰着'],
        ['第三名', '第三', '你是倒着跑的吧'],
        ['最后一名', '最后一名', '那你超了谁呀'],
      ],
    },
    {
      asks: '卷子我拿倒了，到底几分',
      replies: [
        ['八十九', '八十九，我妈要请客了', '先别请，这是你同桌的'],
        ['六十八', '六十八', '我拿倒了，你也倒着看呀'],
        ['八十六', '八十六', '卷子掉个头，两个数也换位子'],
        ['九十八', '九十八', '想得美，转过来再念'],
      ],
    },
    {
      asks: '十支蜡烛吹灭三支，明早剩几支',
      replies: [
        ['三支', '三支，亮着的都烧没了', '对，再考下去，我也烧没了'],
        ['七支', '七支', '亮了一夜，还能剩下吗'],
        ['十支', '十支', '点着的那些，不用烧吗'],
        ['一支不剩', '一支都不剩', '吹灭的那几支，谁吃了'],
      ],
    },
    {
      asks: '哪个月有二十八天',
      replies: [
        ['每个月', '每个月都有，还多呢', '对，快答，我鞋带都系好了'],
        ['二月', '二月', '别的月能答应吗'],
        ['六月', '六月', '六月过到二十七号就没了？'],
        ['放假那月', '放假那个月', '不放假的月，也得过呀'],
      ],
    },
    {
      asks: '小明爸有三个娃，大毛二毛还有谁',
      replies: [
        ['小明', '小明呀，他爸嘛', '小明自己都答的三毛'],
        ['三毛', '三毛', '他爸听完又数了一遍'],
        ['小毛', '小毛', '题目头两个字，你再念念'],
        ['他妈', '他妈', '他妈是娃吗'],
      ],
    },
    {
      asks: '什么蛋不能吃，还得带回家',
      replies: [
        ['零蛋', '零蛋，我家有一筐', '你妈上周还跟我说呢'],
        ['鸡蛋', '鸡蛋', '那你早上吃的啥'],
        ['皮蛋', '皮蛋', '不吃，带回家孵吗'],
        ['恐龙蛋', '恐龙蛋', '你家冰箱放得下吗'],
      ],
    },
    {
      asks: '我从镜子里看钟，现在几点',
      replies: [
        ['四点', '四点，镜子里是反的', '四点？我的车要开了'],
        ['八点', '八点', '镜子里的八点，不归咱过'],
        ['两点', '两点', '那是倒立看的，这是照镜子'],
        ['十点', '十点', '那是掉水里的钟，这是照镜子'],
      ],
    },
    {
      asks: '最后一题，全校谁最想放学',
      replies: [
        ['老师', '老师，您鞋都换好了', '谁说的，我就是脚痒'],
        ['我', '我', '你顶多排第二'],
        ['全班', '全班', '全班加起来，也没他急'],
        ['门卫', '门卫大爷', '大爷就住这'],
      ],
    },
  ],
  game: {
    room: picture(backdrop('classroom')),
    clock: picture(drawProp('wallClock', { time: [4, 0] }), { at: [255, 250], size: 100 }),
    pages: group(
      Object.fromEntries(
        PAGES.map(([place, what], i) => [
          `page${i + 1}`,
          group(
            {
              place: picture(place),
              what: picture(
                what,
                i === HIM ? { stands: [0, -235], size: 104 } : { at: [0, 20], size: what === mirrored ? 180 : 144 },
              ),
              ...(i === PAGES.length - 1 && { bag: picture('icon:handbag', { at: [-262, -82], size: 96 }) }),
            },
            { hidden: true },
          ),
        ]),
      ),
    ),
    teacher: figure(
      person('teacher', {
        idle: 'daiji',
        shoes: 'sneakers',
        shoeColor: 'red',
        acts: { ...CHAT, at_win: { motion: 'happy', mood: 'joy' } },
      }),
      { at: [-190, -305], scale: 0.98 },
    ),
    boy: figure(
      person('schoolboy', { idle: 'daiji', acts: { ...CHAT, at_bag: { motion: 'idle', mood: 'shocked' } } }),
      { at: [190, -305], scale: [-1.1, 1.1] },
    ),
    hearts: hearts(3),
  },
});
