// The panda is on leave and the expert is at the door, so the keeper paints the whole zoo with one black
// marker, herself included. He has brought a bridegroom along, and under that fur there is somebody as well.

import { dot, line, scatter, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { door, doorScene } from './doorCheck.scene.ts';

/**
 * Marks what the marker or a later scene has yet to bring out. The unpainted twin stands in the
 * same place until then.
 */
const hidden = true;
/**
 * Both balls share outline, seams and box, so the swap at step 2 changes the colour without a
 * jump. The white disc is smaller and sits 1 higher than the grey one, which leaves an edge of 3
 * above and 5 below, like a shadow. The black goes on last to cover seam ends: the upright seam
 * runs from y 34, inside the middle patch, to y 6, inside the top dot.
 */
const ball = (isPainted: boolean) =>
  drawing(
    () =>
      dot(50, 50, 50, '#c9cdd8') +
      dot(50, 49, 46, '#ffffff') +
      line('50,34 50,6', '#c9cdd8', 4) +
      line('35,60 10,72', '#c9cdd8', 4) +
      line('65,60 90,72', '#c9cdd8', 4) +
      (isPainted
        ? shape('50,30,0 68,43,0 61,64,0 39,64,0 32,43,0', '#2b2635') +
          scatter('50,9 89,38 74,86 26,86 11,38', ([x, y]) => dot(x, y, 9, '#2b2635'))
        : ''),
    () => ({ x: 0, y: 0, width: 100, height: 100 }),
  );
/**
 * One place and size for each head that is worn, so that the panda fits exactly over the bear. The
 * high z keeps it in front of hair and face.
 */
const HEAD = { at: 'face', size: 196, dy: -12, z: 99 } as const;
/** White above, black below, as the marker left it. */
const painted = { wear: 'burglar', color: 'white', printColor: 'white' } as const;

/**
 * Her costume comes in pieces: 10 swaps white trousers for black, 9 adds the arms, 11 the bear's
 * head and 12 the panda's. Arms and trousers are separate slots, so 9 may come before or after 10.
 * The bear stays on under the panda; its z of 98 is written after the spread of HEAD and so
 * replaces 99. Put it before the spread and both heads would share one layer. When the steps are
 * done she wears the same as the bridegroom.
 */
const keeper = person('woman', {
  wears: 'nothing',
  hair: 'bun',
  shoes: 'slippers',
  shoeColor: 'pink',
  mood: 'worried',
  slots: {
    before_10: { wear: 'pyjamas', color: 'white', printColor: 'white' },
    after_10: { ...painted, hidden },
    after_9: { look: 'furryArms', color: 'black', hidden },
    after_11: { icon: 'polar-bear', ...HEAD, z: 98, hidden }, // the other one covers it
    after_12: { icon: 'panda', ...HEAD, hidden },
  },
  acts: {
    at_10: { motion: 'nod', mood: 'happy' },
    at_11: 'still',
    at_12: 'happy',
    at_win: 'wave',
    at_win2: 'still',
    at_lose: { motion: 'still', mood: 'shy' },
  },
});
/**
 * The finished costume without a head. Nothing in it is hidden, because those who use it have it
 * on from the start.
 */
const fur = { yi: painted, bi: { look: 'furryArms', color: 'black' } } as const;
/**
 * Comes in complete, head included, so that nothing gives him away before the page of win3.
 */
const groom = person('man', {
  wears: 'nothing',
  shoes: 'loafers',
  slots: { ...fur, tou: { icon: 'panda', ...HEAD } },
  acts: { at_win2: 'nod' },
});
/**
 * The same man with his head off, for the page of win3, where the two panda heads lie on the
 * ground. Body and shoes must match the groom, or it looks like a stranger.
 */
const bareGroom = person('man', {
  wears: 'nothing',
  shoes: 'loafers',
  slots: fur,
  acts: { animation: { motion: 'nod', mood: 'happy' } },
});
/**
 * The keeper unmasked, with the same bun and pink slippers so that she is recognised. She is
 * shocked while he owns up, and her act for win4 changes that when she answers; the page of win3
 * therefore has to stay up for that line.
 */
const bare = person('woman', {
  wears: 'nothing',
  hair: 'bun',
  shoes: 'slippers',
  shoeColor: 'pink',
  mood: 'shocked',
  slots: fur,
  acts: { animation: { motion: 'still', mood: 'shocked' }, at_win4: { motion: 'nod', mood: 'love' } },
});
/**
 * The keeper after a loss, back in working clothes. Her figure has the same key in the page of
 * lose2 as the bare one in win3, so bubble talk4 serves both endings.
 */
const washing = person('woman', {
  wears: 'overalls',
  color: 'green',
  hair: 'bun',
  mood: 'cry',
  slots: { bu: { icon: 'sponge', at: 'handRight', size: 80 } },
  acts: { animation: { motion: 'wave', mood: 'cry' } },
});
/**
 * He shares the guest group with the bridegroom and the bouquet, so one entrance brings in all
 * three. Their places count from the group: his 60, -240 in a group at 220, -185 comes to 280,
 * -425.
 */
const expert = person('oldMan', {
  wears: 'doctor',
  mood: 'happy',
  slots: { glasses: { look: 'glasses' } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'talk', mood: 'joy' },
    at_lose: { motion: 'still', mood: 'angry' },
  },
});

/**
 * The tray has 14 markers for 15 steps, because 11 is a swipe on the hanging head. The door is
 * step 13 and not the last id, hence letsIn. Steps 10, 11 and 12 are chained through after. The
 * banner's old words keep a full-width space where the missing character goes, so the new words
 * fill the gap and the others stay put. The areas on the keeper are stacked and barely overlap:
 * the arms span y -230 to -100, the trousers -405 to -225, the head -105 to 45.
 */
export default doorScene({
  id: 29624,
  name: '快补个妆',
  title: '扮好熊猫再开门',
  set: { swipeReach: 90 },
  levelType: '搞笑',
  view: { at: [-20, -120], width: 750 },
  bubbles: {
    talk1: { at: [-10, 25], who: 'mainSk' },
    talk2: { at: [275, 45], who: 'zhuanjia', tail: 'right' },
    talk3: { at: [130, 70], who: 'duixiang', tail: 'right' },
    talk4: { at: [-130, 70], who: 'ta' },
  },
  lines: {
    start: ['talk1', '熊猫休年假，专家偏偏今天来'],
    start2: ['talk1', '只好我顶班，幸亏有支黑笔'],
    no_10: ['talk1', '头套先等等，裤子还是白的'],
    no_11: ['talk1', '先戴头套，再画熊猫脸'],
    not_13: ['talk1', '先别开，还有地方是白的'],
    win: ['talk2', '好熊猫，我给它带了个对象'],
    win2: ['', '你俩聊，我不打扰'],
    win3: ['talk3', '别装了，我也是顶班的'],
    win4: ['talk4', '那竹子，你也吃不下吧'],
    nearly: ['', '这熊猫园，怎么还差一笔'],
    lose: ['', '这熊猫园，怎么还没上完色'],
    lose2: ['talk4', '罚我给斑马洗澡，条纹洗不掉呀'],
  },
  vain: { old_11: { brought: ['talk1', '挂着画不匀，戴上了再画'] }, men: 'not_13' },
  tray: { what: 'marker', count: 14, size: 92 },
  letsIn: 13,
  room: {
    zoo: picture(backdrop('zoo')),
    men: door(),
    gou: picture('nail', { at: [-112, 256], size: 36 }),
    pai: picture('banner', { at: [105, 310], size: 210 }),
    old_3: words('大　猫', { letters: 40, color: '#ffe08a' }, { at: [105, 310] }),
    new_3: words('大熊猫', { letters: 40, color: '#ffe08a' }, { at: [105, 310], hidden }),
    kuang: picture('pictureFrame', { at: [-270, 285], size: 140 }),
    jia: picture('wallShelf', { at: [-250, 95], size: 220 }),
  },
  pages: {
    win3: {
      ye: picture(backdrop('zoo', 'night')),
      ta: figure(bare, { at: [-130, -400], scale: 0.92 }),
      duixiang: figure(bareGroom, { at: [130, -400], scale: 0.92 }),
      tou1: picture('icon:panda', { at: [-270, -400], size: 120 }),
      tou2: picture('icon:panda', { at: [275, -400], size: 120 }),
      zhuzi: picture('bamboo', { at: [0, -400], size: 80 }),
    },
    lose2: {
      yuan: picture(backdrop('zoo')),
      ma: picture('icon:zebra', { at: [130, -230], size: 330 }),
      pao: picture('foam', { at: [170, -150], size: 150 }),
      ta: figure(washing, { at: [-130, -400], scale: 0.92 }),
    },
  },
  scene: {
    mainSk: figure(keeper, { at: [-20, -420], scale: 0.86 }),
    guest: group(
      {
        zhuanjia: figure(expert, { at: [60, -240], scale: 0.84 }),
        duixiang: figure(groom, { at: [-65, -240], scale: 0.8 }),
        hua: picture('icon:bouquet', { at: [-65, -90], size: 80 }),
      },
      { at: [220, -185], size: [300, 480], hidden },
    ),
  },
  steps: [
    {
      id: 1,
      tips: '拖动黑笔到骨头',
      says: '骨头画几节，就是竹子',
      on: [-315, -455],
      size: 95,
      was: 'icon:bone',
      now: ['bamboo', 110],
    },
    {
      id: 2,
      tips: '拖动黑笔到白球',
      says: '涂几块黑的，球也算国宝',
      on: [-195, -455],
      size: 90,
      was: ball(false),
      now: ball(true),
    },
    {
      id: 3,
      tips: '拖动黑笔到掉字的横幅',
      says: '少个熊字，差点成了大猫',
      area: [210, 110, { at: [105, 310] }],
    },
    {
      id: 4,
      tips: '拖动黑笔到照片',
      says: '证件照画好，隔壁园的熊猫也休假呢',
      at: [-270, 285],
      size: 92,
      was: 'icon:polar-bear',
      now: 'icon:panda',
    },
    {
      id: 5,
      tips: '拖动黑笔给马',
      says: '马画成斑马，工资涨一倍',
      on: [-265, -260],
      size: 190,
      was: 'icon:horse',
      now: 'icon:zebra',
    },
    {
      id: 6,
      tips: '拖动黑笔给鸭子',
      says: '鸭子演企鹅，走路本来就像',
      on: [-312, 110],
      size: 92,
      was: 'icon:duck',
      now: 'icon:penguin',
    },
    {
      id: 7,
      tips: '拖动黑笔给猫',
      says: '点几个点，就是豹子了',
      on: [-222, 110],
      size: 92,
      was: 'icon:cat',
      now: 'icon:leopard',
    },
    {
      id: 8,
      tips: '拖动黑笔到救生圈',
      says: '涂黑就是轮胎，熊猫爱荡',
      at: [112, 85],
      size: 110,
      was: 'icon:ring-buoy',
      now: 'tyre',
    },
    {
      id: 9,
      tips: '拖动黑笔到女人的胳膊',
      says: '袖子涂黑，显瘦',
      area: [190, 130, { at: [-20, -165] }],
    },
    {
      id: 10,
      tips: '拖动黑笔到女人的裤子',
      says: '黑裤子耐脏，头还露着呢',
      area: [150, 180, { at: [-20, -315] }],
    },
    {
      id: 11,
      tips: '涂黑裤子，|下滑头套',
      says: '坏了，这头套是白熊的',
      at: [-112, 185],
      size: 112,
      was: 'icon:polar-bear',
      by: 'down',
      after: 10,
    },
    {
      id: 12,
      tips: '戴好头套，|拖动黑笔到女人的头',
      says: '黑眼圈不用画，我天天加班',
      area: [170, 150, { at: [-20, -30] }],
      after: 11,
    },
    { id: 13, tips: '最后拖动黑笔到门', area: [120, 200, { at: [310, -60] }] },
    {
      id: 14,
      tips: '拖动黑笔给兔子',
      says: '兔子演熊猫宝宝，先别蹦',
      on: [95, -455],
      size: 95,
      was: 'icon:rabbit-face',
      now: 'icon:panda',
    },
    {
      id: 15,
      tips: '拖动黑笔给绵羊',
      says: '羊演奶牛，明早挤奶别慌',
      on: [195, -455],
      size: 95,
      was: 'icon:ewe',
      now: 'icon:cow',
    },
  ],
});
