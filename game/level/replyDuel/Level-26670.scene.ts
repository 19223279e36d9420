// After five years she wants to know whether he will ever propose. He has had a family photo taken, with
// her in the middle of it, and hides it behind the curtain. He must not say it yet, and she must not go.
// Three things she has heard too often stand on the wall. They come back in disguise, and in the end nothing else is left.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  backdrop,
  collage,
  conversation,
  figure,
  hearts,
  picture,
  portrait,
  words,
} from '../../../workshop/kit/index.ts';
import { ON_LEFT, ON_RIGHT, PAIR, TALKS } from './replyDuel.scene.ts';

/**
 * Shorthand for what appears late: her suitcase after a loss, the photo in her hand and the photo
 * in close view.
 */
const hidden = true;
/**
 * Worn by the man in the room and by the one in the photo, so that he can be recognised there. A
 * change of clothes belongs here and not in one of the two.
 */
const HE = { wears: 'cardigan', color: 'brown' } as const;
/**
 * Shared with her portrait in the same way. Only the mood differs: in the photo her eyes are
 * closed, which the second question prepares with a click during her nap and the win line
 * complains about.
 */
const SHE = { wears: 'blouseAndSkirt', hair: 'ponytail' } as const;

/**
 * The light field is set in by 14 all round: 14 + 272 + 14 = 300 and 14 + 192 + 14 = 220. It backs
 * both the family photo and the sign on the wall.
 */
const card = drawing(() => rect(0, 0, 300, 220, '#b07a4a', 12) + rect(14, 14, 272, 192, '#ffe9c9', 6));
/**
 * One style for the three sentences on the sign, which stand 40 apart. They must keep their
 * wording and order, because the last three replies repeat them and her retorts name the first,
 * second and third line.
 */
const HEARD = { letters: 32, color: '#8a4a2f' } as const;
/** Everybody is on it, his grandmother included. */
const family = collage(
  [card, 0, 0],
  [portrait(person('oldWoman', { mood: 'joy' })), -88, 36, 78],
  [portrait(person('father', { mood: 'happy' })), 0, 44, 78],
  [portrait(person('mother', { mood: 'happy' })), 88, 36, 78],
  [portrait(person('man', { ...HE, mood: 'joy' })), -46, -42, 92],
  [portrait(person('woman', { ...SHE, mood: 'asleep' })), 46, -42, 92],
);

/**
 * To the first eight questions the first reply is right, and the wrong ones come back to waiting,
 * being busy or hot water. The ninth has no right reply, so the curtain, which opens after 8, has
 * to be swiped left and the photo dragged to her. The frame lies behind the curtain: centred at
 * -20 with a size of 120 it reaches from -80 to 40, well within the curtain's -150 to 150. The
 * curtain shares its centre with the window and is a little larger, to cover it. For win2 the two
 * move closer, to -150 and 105, for the hug.
 */
export default conversation({
  id: 26670,
  name: '他怎么还不求婚',
  title: '别让她气跑了',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nan_talk: { at: [-185, 130] },
    nv_talk: { at: [200, 114] },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  lines: {
    start: ['nv_talk', '五年了，墙上这三句，我听够了'],
    lose: ['nv_talk', '行李我收好了，窗帘留给你'],
    win: ['nv_talk', '这么大的事，你挑我闭眼那张'],
    win2: ['nan_talk', '那重拍，先去领证拍一张'],
  },
  vain: { chuanglian: ['nv_talk', '右边卡住五年了，你也没修'] },
  steps: [
    {
      asks: '这五年，你脑子里想什么呢',
      replies: [
        ['想吃面', '想吃你做的面', '五年了，也就我的面没变'],
        ['想开会', '想着明天还得开会', '那不就是忙吗'],
        ['想好再说', '等我想好了，第一个告诉你', '等，又是等'],
      ],
    },
    {
      asks: '昨天我打个盹，你咔嚓一声干嘛',
      replies: [
        ['关灯呢', '关灯呢，怕晃着你', '你还挺贴心'],
        ['烧水呢', '给你烧壶水', '又是热水，我走了'],
        ['回头告诉你', '回头我再告诉你', '回头，那不还是等'],
      ],
    },
    {
      asks: '我妈问，咱俩算什么',
      replies: [
        ['一家人', '一家人，碗我都洗五年了', '这话我得录给我妈听'],
        ['先请她喝茶', '先请阿姨喝杯好茶', '茶也是热水泡的'],
        ['过两天说', '过两天，我当面跟她说', '两天，你说了五年的两天'],
      ],
    },
    {
      asks: '我这根手指，老觉得空',
      replies: [
        ['给我留的', '那是给我留的位', '算你还有点数'],
        ['暖水袋', '冷吧，给你灌个暖水袋', '热水装袋子里，还是热水'],
        ['过年买', '过年给你买个圈套上', '现在才三月'],
      ],
    },
    {
      asks: '周末你老往外跑，干嘛去了',
      replies: [
        ['练怎么笑', '去练怎么笑，怕照相不好看', '练成这样，白练了'],
        ['泡温泉', '去泡了个温泉', '连你自己都泡热水里了'],
        ['谈生意', '去谈个大生意', '你看看墙上第二行'],
      ],
    },
    {
      asks: '隔壁老李说，你去了照相馆',
      replies: [
        ['拍证件照', '趁着还有头发，拍张证件照', '那倒是得抓紧'],
        ['帮人修灯', '帮人家修灯去了', '你就对我没空'],
        ['洗出来再看', '照片洗出来你就知道了', '几时洗出来，明年吗'],
      ],
    },
    {
      asks: '窗帘后面藏了啥',
      replies: [
        ['藏着你', '藏着你呢，怕你跑了', '油嘴滑舌'],
        ['新水壶', '一个新水壶，烧得可快了', '五年了，你给我换了个壶'],
        ['晚点再看', '晚点再给你看', '晚点是几点'],
      ],
    },
    {
      asks: '我要是走了，你怎么办',
      replies: [
        ['跟着走', '跟着走，行李我来拎', '那我走个什么劲'],
        ['在家等你', '我在家等你', '你就会等'],
        ['路上多喝水', '那你路上多喝水', '热的吧，我就知道'],
      ],
    },
    {
      asks: '最后一次，有话你就说',
      replies: [
        ['再等等', '再等等', '墙上第一行'],
        ['我在忙', '我在忙', '墙上第二行'],
        ['喝点热水', '先喝点热水', '墙上第三行，再见'],
      ],
      deed: '全家都到齐了，就差你点头',
      takes: 'xiangkuang',
      onto: 'nv',
      tips: '左滑窗帘，|拖动相框给女人',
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
  things: { xiangkuang: { what: family, at: [-20, 114], size: 120, behind: 'chuanglian' } },
  room: {
    room: picture(backdrop('room', 'festive')),
    chuang: picture('window', { at: [0, 215], size: [270, 290] }),
    pai: picture(
      card,
      { at: [-252, 222], size: 190 },
      {
        yi: words('再等等', HEARD, { at: [0, 40] }),
        er: words('我在忙', HEARD, { at: [0, 0] }),
        san: words('喝点热水', HEARD, { at: [0, -40] }),
      },
    ),
  },
  game: {
    hearts: hearts(1),
    nan: figure(
      person('man', {
        ...HE,
        slots: { glasses: { look: 'glasses' } },
        acts: {
          ...TALKS,
          at_904: { pose: 'kneel', motion: 'give', mood: 'love' },
          at_lose: { motion: 'scared', mood: 'scared' },
          at_win2: { motion: 'hug', mood: 'joy' },
        },
      }),
      ON_LEFT,
    ),
    nv: figure(
      person('woman', {
        ...SHE,
        mood: 'bored',
        slots: {
          after_lose: { icon: 'draw:suitcase', at: 'handLeft', size: 170, hidden },
          after_904: { icon: family, at: 'handLeft', size: 110, flip: true, hidden },
        },
        acts: {
          animation1: { motion: 'talk', mood: 'worried' },
          while_wrong: { motion: 'stomp', mood: 'angry' },
          at_904: { motion: 'still', mood: 'shocked' },
          at_lose: { motion: 'stomp', mood: 'angry' },
          at_win: { motion: 'talk', mood: 'cry' },
          at_win2: { motion: 'hug', mood: 'cry' },
        },
      }),
      ON_RIGHT,
    ),
    closeUp: picture(family, { at: [0, -170], size: 620, hidden }),
  },
  goes: { win2: { nan: [-150, -465], nv: [105, -465] } },
});
