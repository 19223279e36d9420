// Her mother finds fault with everything that she wears to work. Only a
// wedding dress pleases her, and that is what her daughter wears at work.

import { dot } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, component, figure, fitted, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, touched } from './makeOver.scene.ts';

/**
 * Shorthand for parts and pictures that are in the scene from the start but don't show yet. The
 * level brings them out by name, as with yigui_kai, hunsha and book when the wardrobe opens.
 */
const hidden = true;
const LOST = '您已游戏失败，去重新开始游戏';
/**
 * Used in two ways: picked(BLOUSE) draws it for the card and for what her mother holds up, while
 * BLOUSE itself is what the daughter puts on. One change here keeps them alike. The const
 * assertion keeps the literal types, so that wear stays 'top' and not just a string.
 */
const BLOUSE = { wear: 'top', color: 'yellow', sleeve: 'short', print: 'flowers', printColor: 'red' } as const;
const JACKET = { wear: 'top', color: 'black', sleeve: 'long', neck: 'v', collar: 'grey' } as const;
/**
 * Length and flare tell the skirts apart: 0.92 with a flare of 20 here, 0.36 with 14 for the short
 * one.
 */
const LONG = { wear: 'skirt', color: 'teal', length: 0.92, flare: 20 } as const;
const SHORT = { wear: 'skirt', color: 'pink', length: 0.36, flare: 14 } as const;
/**
 * Hair has no wear key, so it goes through byItself and not through picked when it is drawn alone.
 * On her head the same object is used as it is.
 */
const TAIL = { hair: 'ponytail', color: 'brown' } as const;
const LOOSE = { hair: 'long', color: 'brown' } as const;
/**
 * A ring without filling. Half of its stroke of 11 lies outside the radius of 44, so it reaches
 * 49.5 and just fits the box from -50 to 50. A thicker stroke needs a larger box. Card, offer and
 * both ears share this drawing.
 */
const HOOP = drawing(
  () => dot(0, 0, 44, 'none', 'stroke="#ffc23d" stroke-width="11"'),
  () => ({ x: -50, y: -50, width: 100, height: 100 }),
);
/** She raises a hand for it. */
const CHOSEN = ['zuo_talk', '那就这个', 1] as const;
/**
 * outfit wants the kind of garment apart from its cut, so wear is split off: picked(LONG) becomes
 * outfit('skirt', { color: 'teal', length: 0.92, flare: 20 }).
 */
const picked = ({ wear, ...cut }: typeof BLOUSE | typeof JACKET | typeof LONG | typeof SHORT) => outfit(wear, cut);

/** As she wears it. */
const GOWN = outfit('wedding', {});

/**
 * She sits unless an act says otherwise. After the change of place the armchair is hidden, so the
 * level plays zhan or zhanku there, which make her stand. ju and juZuo are one gesture with
 * different hands, the second for a card on the left. The slots pan, toufa and hunsha3 come out
 * together when the dress is dropped on her, and ben when the book is.
 */
const daughter = person('woman', {
  pose: 'sit',
  hair: 'tangled',
  hairColor: 'brown',
  wears: 'pyjamas',
  mood: 'worried',
  slots: {
    pan: { hair: 'bun', color: 'brown', hidden },
    toufa: { look: 'longVeil', hidden },
    hunsha3: { wear: 'wedding', hidden },
    ben: { icon: 'closed-book', at: 'handRight', size: 90, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    mei: { motion: 'idle', mood: 'happy' },
    shangban: { motion: 'wave', mood: 'joy', pose: 'stand' },
    ju: { motion: 'holdUp', mood: 'worried' },
    juZuo: { motion: 'holdUpLeft', mood: 'worried' },
    ku: { motion: 'idle', mood: 'cry' },
    zhanku: { motion: 'idle', mood: 'cry', pose: 'stand' },
    zhan: { motion: 'idle', mood: 'happy', pose: 'stand' },
  },
});
/**
 * ti is her bearing while she makes an offer. What she offers is not a slot of hers but lies in
 * the group tizhe, at x -322 and -158, which is 82 to either side of her own -240. Whoever moves
 * her must move those too. at_win4 looks the same as ma and shares its name with the line win4.
 */
const mother = person('mother', {
  acts: {
    animation: { motion: 'crossArms', mood: 'bored' },
    ti: { motion: 'idle', mood: 'bored' },
    biaoqing1: { motion: 'handsOnHips', mood: 'angry' },
    ma: { motion: 'point', mood: 'disgusted' },
    xi: { motion: 'clap', mood: 'joy' },
    leng: { motion: 'idle', mood: 'shocked' },
    at_win4: { motion: 'point', mood: 'disgusted' },
  },
});

/** The clothes that her mother holds up at each step. */
const OFFERS = [
  [picked(BLOUSE), picked(JACKET)],
  [picked(LONG), picked(SHORT)],
  ['icon:handbag', 'icon:purse'],
  [HOOP, 'icon:gem-stone'],
  [byItself(TAIL), byItself(LOOSE)],
] as const;

/**
 * The wardrobe to be touched and the open one share this, so that one appears just where the other
 * stands. Sheet, dress and book have coordinates of their own and don't follow when it is moved.
 */
const WARDROBE = { stands: [272, -330], size: 250 } as const;

/**
 * A card lists its name, its picture, what is said and what she then wears. A top brings sky
 * trousers as its second piece; the skirt step hides yifu1_2 and yifu2_2, so that the skirt
 * replaces them and the top stays. OFFERS must keep the order of the steps, because its index plus
 * one names ti1 to ti5 and the level compares that position with the current step. The extras 20
 * to 22 are the way to win, and their numbers must match the constants in the level class.
 */
export default makeOverScene({
  id: 27303,
  name: '怎么穿都挨骂',
  title: '让妈妈挑不出毛病',
  TimerNum: 150,
  levelType: '变美',
  who: 'nv_zuo',
  speaks: 'nv_talk',
  view: { at: [0, 0], width: 740 },
  bubbles: {
    zuo_talk: { at: [50, 212], who: 'nv_zuo', tail: 'right', voice: 'girl' },
    nv_talk: { at: [-230, 178] },
  },
  lines: {
    '10001': ['zuo_talk', '妈，我上班要迟到了，穿哪件'],
    '10002': ['nv_talk', '随便，反正我都有意见'],
    lose: ['nv_talk', '这身，比昨天那身还难看'],
    lose2: ['zuo_talk', '妈，昨天也是这身'],
    hua: ['nv_talk', '你把咱家窗帘穿走了'],
    hua2: ['nv_talk', '早穿柜子里那件白的，不就没事了'],
    hei: ['nv_talk', '上半身开会，下半身蹦迪'],
    hei2: ['nv_talk', '早穿柜子里那件白的，不就没事了'],
    win: ['nv_talk', '没毛病，明天就摆八桌'],
    win2: ['zuo_talk', '妈，我在婚纱店上班'],
    win3: ['zuo_talk', '这是工作服，本子打卡用的'],
    win4: ['nv_talk', '工作服呀，那我又有意见了'],
  },
  vain: { after_2: { yigui_box: ['nv_talk', '衣服都上身了，还翻啥柜子'] } },
  extras: [
    { id: 20, tips: '长按打开衣柜' },
    { id: 21, tips: '拖动婚纱给女儿', gone: true },
    { id: 22, tips: '拖动红本子给女儿' },
  ],
  steps: [
    {
      asks: '这两件都不行，柜子里那件白的呢',
      tips: '',
      errorTips: LOST,
      hopeless: true,
      hides: ['clothes'],
      cards: {
        yifu1: [
          '花衬衫',
          picked(BLOUSE),
          [CHOSEN, ['nv_talk', '花成这样，蜜蜂都跟着你']],
          [BLOUSE, { wear: 'trousers', color: 'sky' }],
        ],
        yifu2: [
          '黑外套',
          picked(JACKET),
          [CHOSEN, ['nv_talk', '黑乎乎的，去要账呀']],
          [JACKET, { wear: 'trousers', color: 'sky' }],
        ],
      },
    },
    {
      asks: '裙子呢，我看你能挑出个啥',
      tips: '',
      errorTips: LOST,
      hopeless: true,
      hides: ['yifu1_2', 'yifu2_2'],
      cards: {
        qunzi1: ['长裙', picked(LONG), [CHOSEN, ['nv_talk', '这么长，楼道都不用拖了']], LONG],
        qunzi2: ['短裙', picked(SHORT), [CHOSEN, ['nv_talk', '这么短，膝盖跟你有仇呀']], SHORT],
      },
    },
    {
      asks: '包拿哪个，你自己说',
      tips: '',
      errorTips: LOST,
      hopeless: true,
      cards: {
        baobao1: [
          '大包',
          'icon:handbag',
          [CHOSEN, ['nv_talk', '这么大，你要离家出走呀']],
          { icon: 'handbag', at: 'handLeft', size: 150 },
        ],
        baobao2: [
          '小包',
          'icon:purse',
          [CHOSEN, ['nv_talk', '这么小，装得下我的唠叨吗']],
          { icon: 'purse', at: 'handLeft', size: 60 },
        ],
      },
    },
    {
      asks: '耳环，我先不说话',
      tips: '',
      errorTips: LOST,
      hopeless: true,
      cards: {
        ershi1: [
          '大耳环',
          HOOP,
          [CHOSEN, ['nv_talk', '耳朵上挂俩呼啦圈']],
          [
            { icon: HOOP, at: 'face', size: 52, dx: -62, dy: 44, z: 96 },
            { icon: HOOP, at: 'face', size: 52, dx: 62, dy: 44, z: 96 },
          ],
        ],
        ershi2: [
          '小耳钉',
          'icon:gem-stone',
          [CHOSEN, ['nv_talk', '这么小，戴给蚂蚁看呀']],
          [
            { icon: 'gem-stone', at: 'face', size: 26, dx: -62, dy: 10, z: 96 },
            { icon: 'gem-stone', at: 'face', size: 26, dx: 62, dy: 10, z: 96 },
          ],
        ],
      },
    },
    {
      asks: '头发，你随便弄，我随便说',
      tips: '',
      errorTips: LOST,
      hopeless: true,
      hides: ['hair'],
      cards: {
        faxing1: ['扎起来', byItself(TAIL), [CHOSEN, ['nv_talk', '扎这么紧，眼睛都吊上去了']], TAIL],
        faxing2: ['披着', byItself(LOOSE), [CHOSEN, ['nv_talk', '披头散发，像刚吵完架']], LOOSE],
      },
    },
  ],
  cues: {
    wrong: { nv: 'ma', nv_zuo: 'ju' },
    ask: { nv: 'ti', nv_zuo: 'animation' },
    '21': { nv_zuo: 'mei' },
    win: { nv: 'xi' },
    win2: { nv: 'leng', nv_zuo: 'shangban' },
    lose: { nv: 'biaoqing1' },
    lose2: { nv_zuo: 'ku' },
    hua: { nv: 'biaoqing1' },
    hei: { nv: 'biaoqing1' },
  },
  game: {
    bedroom: picture(backdrop('room')),
    jiedao: picture(backdrop('street'), { hidden }),
    bangong: picture(backdrop('office'), { hidden }),
    hunshadian: group(
      {
        qiang: picture(backdrop('hallway')),
        pai: picture('banner', { at: [0, 300], size: 300 }, { zi: words('婚纱店', { letters: 42, color: '#ffffff' }) }),
        yi: picture('weddingDress', { stands: [250, -300], size: 270 }),
      },
      { hidden },
    ),
    yigui_kai: picture(drawProp('wardrobe', { open: 1 }), { ...WARDROBE, hidden }),
    nv: figure(mother, { at: [-240, -395], scale: 1 }),
    tizhe: group(
      Object.fromEntries(
        OFFERS.map((pair, i) => [
          `ti${i + 1}`,
          group(
            {
              [`zuo${i + 1}`]: picture(pair[0], { at: [-322, -232], size: fitted(pair[0], 96) }),
              [`you${i + 1}`]: picture(pair[1], { at: [-158, -232], size: fitted(pair[1], 96) }),
            },
            { hidden },
          ),
        ]),
      ),
    ),
    yizi: picture('armchair', { stands: [10, -400], scale: 1.25 }),
    nv_zuo: figure(daughter, { at: [10, -400], scale: 1.08 }),
  },
  boxes: {
    yigui_box: touched('wardrobe', WARDROBE),
    sha: group(
      { sha1: picture(drawProp('dustSheet', { color: 'white' }), { size: 86 }) },
      { at: [272, -318], has: [component('NodeAnimation', { motion: 'float', size: 7, seconds: 1.4 })] },
    ),
    hunsha: carried(GOWN, { at: [235, -130], size: fitted(GOWN, 180), hidden }),
    book: carried('icon:closed-book', { at: [305, -275], size: 90, hidden }),
  },
});
