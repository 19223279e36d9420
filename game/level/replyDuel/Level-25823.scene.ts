// Sister and brother quarrel on the back seat about who may sit how far. They find peace when the dog
// gets the middle. The car has not left yet: no wind, no engine, and a tree that stays where it is. Nobody wins this quarrel, so somebody else gets the middle.

import { oval, rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import {
  AT_PEACE,
  area,
  backdrop,
  conversation,
  DUEL,
  figure,
  group,
  headOf,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { leftTalk, rightTalk } from './replyDuel.scene.ts';

/**
 * Shorthand for parts that start out of sight: the shadow of the third step, and the dog that sits
 * in the middle at the end.
 */
const hidden = true;
/**
 * Only the sister gets this. It is passed to child as animation3 and so takes the place of the
 * peaceful one that child sets by itself.
 */
const cries = { motion: 'cry', mood: 'cry' } as const;
/**
 * Builds both children alike, seated and with the same slots. The order of the spreads matters:
 * DUEL comes first, then the two entries set here, then acts, so whatever a caller passes wins.
 * The brother's own animation1 therefore stands whatever DUEL holds, and both children replace
 * animation3. Neither touches at_804, so both are happy together once the dog has its place.
 */
const child = (who: 'girl' | 'boy', acts: object = {}) =>
  person(who, {
    pose: 'sit',
    slots: STRUCK,
    acts: { ...DUEL, animation3: AT_PEACE, at_804: { motion: 'happy', mood: 'joy' }, ...acts },
  });

/** Hers, and it leans over to him. */
const shade = drawing(
  () => oval(62, 62, 62, 62, '#5b3f45', 'opacity=".28"') + rect(100, 34, 170, 84, '#5b3f45', 34, 'opacity=".28"'),
  () => ({ x: 0, y: 0, width: 270, height: 124 }),
);
/** The border between the seats. */
const spit = drawing(
  () => repeat(6, i => rect(-6, i * 48, 12, 34, '#7cc4f2', 6)),
  () => ({ x: -6, y: 0, width: 12, height: 274 }),
);

/**
 * Seven questions are settled by a reply, the eighth by dragging gou onto zhongjian, the area
 * between the children at x -205 and 205. 804 stands for that deed of step eight: the border goes
 * with before_804 and the dog comes with after_804. The shadow sits in two nested keys, after_3
 * inside before_4, so it is there for the third question only. A reply to the eighth question,
 * even the first one, is a miss: with two earlier misses it makes three and loses. Plain answers
 * are the brother's, since di_talk asks.
 */
export default conversation({
  id: 25823,
  name: '这架吵不完',
  title: '守住你的半边座位',
  loses: { at: 3 },
  levelType: '搞笑',
  set: { reactsToDeeds: false },
  view: { at: [0, -150], width: 750 },
  messageAt: [0, 215],
  bubbles: {
    jie_talk: leftTalk(70),
    di_talk: rightTalk(70),
  },
  asks: 'di_talk',
  replies: 'jie_talk',
  lines: {
    start: ['di_talk', '姐，你胳膊过线了'],
    lose: ['di_talk', '整排都是我的了，我先睡会'],
    win: ['di_talk', '爸，那棵树怎么老追咱们'],
    win2: ['', '爸爸：你俩吵完没有，吵完我就开车'],
    not_8: ['jie_talk', '旺财先趴着，他还没吵够呢'],
  },
  faces: { win: 'happy' },
  steps: [
    {
      asks: '线是我口水画的，过线的归对方',
      replies: [
        ['口水归我', '画到我这边了，口水归我', '还给我，那是我的口水'],
        ['好恶心', '好恶心，我往那边坐', '你过去一点，我过去两点'],
        ['我也画', '我也画一条，在你那边', '我先画的，后画的不算'],
      ],
    },
    {
      asks: '窗户关着，你头发咋飘我这边了',
      replies: [
        ['没有风', '哪有风，它自己飘不了', '咦，车跑着呢，咋没风'],
        ['收过路费', '你的风路过我，得交过路费', '路是我画的，我才收费'],
        ['剪了吧', '那你帮我剪了吧', '好呀，妈妈，剪刀呢'],
      ],
    },
    {
      asks: '你的影子也过线了，赖着不走',
      replies: [
        ['等它走', '车一开，影子自己就走了', '我盯半天了，它咋不走'],
        ['归太阳管', '影子归太阳管，你跟它说', '太阳在你那边，肯定向着你'],
        ['我缩一缩', '那我缩一缩', '缩了也还有，再缩'],
      ],
    },
    {
      asks: '谁呼哧呼哧的，肯定是你',
      replies: [
        ['后面那位', '你回头，看看谁张着嘴', '旺财，你也过线了'],
        ['是发动机', '那是发动机的声音', '发动机没响呀，就是你'],
        ['那我憋着', '那我憋着', '妈妈，姐姐变紫了'],
      ],
    },
    {
      asks: '别看我窗户，这棵树跟了咱们一路',
      replies: [
        ['我看的是树', '我看树，树又不是窗户', '那你看，它跑得可快了'],
        ['我闭眼', '好，我闭上眼', '闭眼也不行，你在想我的窗户'],
        ['给你五毛', '给你五毛钱，我看一眼', '我要一块，树要一块'],
      ],
    },
    {
      asks: '我数三下，把脚拿走',
      replies: [
        ['三后面呢', '三后面是几，你会吗', '三后面，三后面是吃饭'],
        ['马上拿', '马上拿走', '一，三，你输了'],
        ['我数五下', '那我数五下', '我数一百，一百比五大'],
      ],
    },
    {
      asks: '妈妈说了，大的要让小的',
      replies: [
        ['旺财最小', '旺财才三岁，你也得让它', '那，那它坐哪呀'],
        ['你饭量大', '你吃三碗饭，你才是大的', '吃三碗，也没你高'],
        ['让你一点', '好吧，让你一点', '一点不够，要一大点'],
      ],
    },
    {
      asks: '那你说，中间归谁',
      replies: [
        ['归我', '归我', '归我'],
        ['归你', '归你', '我不信，你有阴谋'],
        ['一人一半', '一人一半，再画条线', '用你的口水'],
      ],
      deed: '中间归旺财，它最小',
      takes: 'gou',
      onto: 'zhongjian',
      tips: '拖动小狗到两人中间',
    },
  ],
  things: { gou: { what: headOf(animal('dog', { mood: 'joy' })), at: [285, 154], size: 110 } },
  room: {
    car: picture(backdrop('carInside')),
    shu: picture('icon:deciduous-tree', { stands: [-70, 168], size: 100 }),
    before_804: picture(spit, { at: [0, -330] }),
    before_4: group({ after_3: picture(shade, { at: [-45, -345], hidden }) }),
  },
  game: {
    jie: figure(child('girl', { animation3: cries }), { at: [-205, -480], scale: 1.3 }),
    di: figure(
      child('boy', {
        animation1: { motion: 'argue', mood: 'smug' },
        animation3: { motion: 'still', mood: 'dizzy' }, // he gets sick before the car has left
        at_lose: { motion: 'sleep', mood: 'asleep' },
      }),
      {
        at: [205, -480],
        scale: [-1.3, 1.3],
      },
    ),
    zhongjian: area([260, 460], { at: [0, -260] }),
    after_804: figure(animal('dog', { mood: 'joy', acts: { at_win: { motion: 'nod', mood: 'joy' } } }), {
      at: [0, -500],
      scale: 1.1,
      hidden,
    }),
  },
});
