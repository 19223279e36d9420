// After five years she wants to know whether he will ever propose. He has had a family photo taken, with
// her in the middle of it, and hides it behind the curtain. He must not say it yet, and she must not go.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, conversation, figure, hearts, picture, portrait } from '../../../workshop/kit/index.ts';
import { ON_LEFT, ON_RIGHT, PAIR, TALKS } from './replyDuel.scene.ts';

const hidden = true;
const HE = { wears: 'cardigan', color: 'brown' } as const;
const SHE = { wears: 'blouseAndSkirt', hair: 'ponytail' } as const;

const card = drawing(() => rect(0, 0, 300, 220, '#b07a4a', 12) + rect(14, 14, 272, 192, '#ffe9c9', 6));
/** Everybody is on it, his grandmother and the dog included. */
const family = collage(
  [card, 0, 0],
  [portrait(person('oldWoman', { mood: 'joy' })), -88, 36, 78],
  [portrait(person('father', { mood: 'happy' })), 0, 44, 78],
  [portrait(person('mother', { mood: 'happy' })), 88, 36, 78],
  [portrait(person('man', { ...HE, mood: 'joy' })), -46, -42, 92],
  [portrait(person('woman', { ...SHE, mood: 'asleep' })), 46, -42, 92],
);

export default conversation({
  id: 26670,
  name: '他怎么还不求婚',
  title: '别让她气跑了',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nan_talk: { at: [-185, 130], voice: 'man' },
    nv_talk: { at: [185, 130], tail: 'right', voice: 'woman' },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['nv_talk', '五年了，今天你得给我个说法'],
    '10002': ['nv_talk', '行李我收好了，窗帘留给你'],
    '10003': ['nv_talk', '这么大的事，你挑我闭眼那张'],
    '10003_2': ['nan_talk', '那重拍，先去领证拍一张'],
  },
  steps: [
    {
      asks: '这五年，你脑子里想什么呢',
      replies: [
        ['想你', '想你，上班想，下班也想'],
        ['都五年了吗', '都五年了吗', '你连这个都不记得'],
        ['想吃面', '想吃碗面', '那你跟面过去吧'],
      ],
    },
    {
      asks: '昨天我打个盹，你咔嚓一声干嘛',
      replies: [
        ['关灯呢', '关灯呢，怕晃着你睡觉'],
        ['拍你呢', '拍你呢，口水都拍上了', '口水你都拍，我走了'],
        ['你听错了', '你听错了吧', '我是睡着了，又没聋'],
      ],
    },
    {
      asks: '我妈问，咱俩算什么',
      replies: [
        ['算一家人', '算一家人，碗我都洗五年了'],
        ['算好朋友', '算好朋友', '我闺蜜都比你亲'],
        ['让阿姨猜', '让阿姨猜猜', '我妈不猜，我妈打人'],
      ],
    },
    {
      asks: '我这根手指，老觉得空',
      replies: [
        ['我给你捂着', '我给你捂着，先占个位'],
        ['涂护手霜', '那涂点护手霜', '我都涂五年了'],
        ['套个橡皮筋', '给你套个橡皮筋', '橡皮筋，你可真行'],
      ],
    },
    {
      asks: '周末你老往外跑，干嘛去了',
      replies: [
        ['练怎么笑', '去练怎么笑，怕照相不好看'],
        ['去钓鱼', '去钓鱼了', '鱼呢，五年没见过一条'],
        ['没干嘛', '没干嘛', '没干嘛，换了三件衬衫'],
      ],
    },
    {
      asks: '隔壁老李说，你去了照相馆',
      replies: [
        ['拍证件照', '趁着还有头发，拍张证件照'],
        ['他看错了', '他看错了吧', '老李卖眼镜的，他能看错'],
        ['跟别人拍的', '跟好几个人一起拍的', '好几个，你等着'],
      ],
    },
    {
      asks: '窗帘后面藏了啥，别又是惊喜',
      replies: [
        ['藏着你', '藏着你呢，怕你跑了'],
        ['你别看', '你千万别看', '你藏人了'],
        ['是个惊喜', '是个惊喜，你先别看', '上回的惊喜，是个拖把'],
      ],
    },
    {
      asks: '我要是走了，你怎么办',
      replies: [
        ['跟着走', '跟着走，行李我来拎'],
        ['给你叫车', '我给你叫个车', '你还挺周到'],
        ['在家等你', '我在家等你', '你连追都不追'],
      ],
    },
    {
      asks: '最后一次，有话你就说',
      replies: [
        ['我饿了', '我有点饿', '你跟冰箱过吧'],
        ['再等等', '再等一会', '我等不了了'],
        ['你先说', '你先说', '我说，再见'],
      ],
      deed: '全家都到齐了，就差你点头',
      takes: 'xiangkuang',
      onto: 'nv',
      tips: '左滑窗帘，拖动相框给女人',
    },
  ],
  openers: {
    chuanglian: {
      by: 'left',
      was: drawProp('curtains', { color: 'wine' }),
      now: drawProp('curtains', { color: 'wine', open: 1 }),
      at: [0, 215],
      size: [300, 300],
      after: 8,
    },
  },
  things: { xiangkuang: { what: family, at: [-95, 175], size: 120, behind: 'chuanglian' } },
  room: { room: picture(backdrop('room', 'festive')), chuang: picture('window', { at: [0, 215], size: [270, 290] }) },
  game: {
    hearts: hearts(1),
    nan: figure(
      person('man', {
        ...HE,
        slots: { glasses: { look: 'glasses' } },
        acts: {
          ...TALKS,
          at_904: { pose: 'kneel', motion: 'give', mood: 'love' },
          at_10002: { motion: 'scared', mood: 'scared' },
          at_10003_2: { motion: 'hug', mood: 'joy' },
        },
      }),
      ON_LEFT,
    ),
    nv: figure(
      person('woman', {
        ...SHE,
        mood: 'bored',
        slots: {
          after_10002: { icon: 'draw:suitcase', at: 'handLeft', size: 170, hidden },
          after_10003: { icon: family, at: 'handLeft', size: 110, hidden },
        },
        acts: {
          animation1: { motion: 'talk', mood: 'worried' },
          while_wrong: { motion: 'stomp', mood: 'angry' },
          at_904: { motion: 'still', mood: 'shocked' },
          at_10002: { motion: 'stomp', mood: 'angry' },
          at_10003: { motion: 'talk', mood: 'cry' },
          at_10003_2: { motion: 'hug', mood: 'cry' },
        },
      }),
      ON_RIGHT,
    ),
    closeUp: picture(family, { at: [0, -170], size: 620, hidden }),
  },
  goes: { '10003_2': { nan: [-150, -465], nv: [105, -465] } },
});
