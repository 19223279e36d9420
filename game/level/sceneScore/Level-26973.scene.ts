// A man writes to somebody every day, and has her drawn before they meet. Three
// women of his family hang on the wall, and one of them is she. She calls him to dinner.

import { byItself, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, photoOf, picture, portrait, window, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { carried, makeOverScene } from './makeOver.scene.ts';

/**
 * Keeps things out of sight until they are called: the facts, nainai and jk_frame by cues,
 * jk_cloth by the level when that photo is tapped.
 */
const hidden = true;
/**
 * Worn by granny and given by the card juan, so the right answer and the woman on the wall cannot
 * drift apart. The card's picture is made from it as well.
 */
const CURLS = { hair: 'curly', color: 'grey' } as const;
/**
 * Ties granny to the card huayi in the same way. It is only a top, so granny, who wears nothing
 * beneath, has her trousers in a slot of their own.
 */
const FLOWERS = { wear: 'top', color: 'red', sleeve: 'long', print: 'flowers', printColor: 'yellow' } as const;

/**
 * The one to be drawn: bald, in a white shirt and standing still. She is girl in the window, the
 * id named by who, so the cards dress her. The third step hides clothes, or the white shirt would
 * stay with the new garment.
 */
const drawn = person('woman', {
  hair: 'none',
  wears: 'tshirt',
  color: 'white',
  mood: 'neutral',
  acts: { animation: { motion: 'still' } },
});
/**
 * Used twice, for the photo jk_frame and for meinv in the window, both on #ffd9e6, so the one
 * chosen is the one who appears.
 */
const beauty = person('schoolgirl', {
  mood: 'wink',
  hair: 'long',
  hairColor: 'pink',
  acts: { animation: { motion: 'still' } },
});
/**
 * The cues right, wrong and ask turn him to hao, huai and daiji; the endings use the other three.
 * Rename an act and its cue must follow.
 */
const man = person('man', {
  color: 'teal',
  slots: { shouji: { icon: 'mobile-phone', at: 'handRight', size: 80 } },
  acts: {
    daiji: { motion: 'idle', mood: 'happy' },
    hao: { motion: 'nod', mood: 'joy' },
    huai: { motion: 'no', mood: 'worried' },
    kaixin: { motion: 'think', mood: 'happy' },
    jing: { motion: 'scared', mood: 'shocked' },
    shengqi: { motion: 'handsOnHips', mood: 'angry' },
  },
});
/**
 * Holds all five right answers: curls, glasses, the flowered top, the yarn and the missing teeth.
 * She is both the photo zhaopian and the figure nainai who comes in at the end, so a change here
 * changes the clue and the person together.
 */
const granny = person('oldWoman', {
  wears: 'nothing',
  mood: 'happy',
  slots: {
    ku: { wear: 'trousers', color: 'brown' },
    yi: FLOWERS,
    ya: { look: 'missingTeeth' },
    hair: CURLS,
    glasses: { look: 'glasses' },
    maoxian: { icon: 'yarn', at: 'handRight', size: 100 },
  },
  acts: { at_win2: { motion: 'wave', mood: 'joy' }, at_lose2: { motion: 'no', mood: 'bored' } },
});

/** Some of what he tells is true of them, too. */
const mother = person('woman', {
  wears: 'evening',
  color: 'red',
  hair: 'wavy',
  hairColor: 'chestnut',
  mood: 'smug',
  slots: { mo: { look: 'sunglasses' }, chun: { look: 'lipstick', color: 'red' } },
});
/**
 * Supplies wrong answers: her pink twin tails are the card mawei and her fangs the card huya.
 * Mother does the same for bolang, mojing, hongxiu and hongchun.
 */
const sister = person('girl', { hair: 'twinTails', hairColor: 'pink', mood: 'wink', slots: { ya: { look: 'fangs' } } });

/**
 * The order counts: fact i becomes xinxi(i + 1), which the cues 10002 to 10006 bring out one by
 * one, and the steps ask in the same order. Its height is 80 - i * 40, so the first stands at 80,
 * the third at 0 and the fifth at -80, on a note 212 high. A sixth would fall at -120, off the
 * note, and would need a cue and a place in the type as well.
 */
const FACTS = [
  '头发像没泡开的泡面',
  '看手机要拿远',
  '天一亮穿红的去广场跳',
  '猫抢她的，越抢越长',
  '笑起来漏风',
] as const;

/**
 * The frame kuang is 344 by 404 and the window 308 by 368, both at [140, 68], which leaves a rim
 * of 18 all round. jk_cloth has a pink sheet of the window's full size, so once shown it covers
 * the drawing. The photo is a lure of the fifth step and a box at once: a tap chooses it, a pull
 * throws it away. Both endings remove it, and clear infoLayout as nainai comes in.
 */
export default makeOverScene({
  id: 26973,
  name: '网友到底长啥样',
  title: '画出他的网友',
  TimerNum: 150,
  levelType: '变美',
  who: 'girl',
  speaks: 'nan_talk',
  view: { at: [0, 0], width: 740 },
  bubbles: {
    nan_talk: { at: [-215, 175] },
    nai_talk: { at: [90, -178], who: 'nainai' },
  },
  vain: {
    zhaopian: ['nan_talk', '我奶奶，天天抱着手机傻笑'],
    zhaopian2: ['nan_talk', '我妈，跳舞爱穿红的，中午才起'],
    zhaopian3: ['nan_talk', '我妹，自拍老嫌胳膊短'],
  },
  lines: {
    '10001': ['nan_talk', '天天聊的网友，今晚见面'],
    '10002': ['nan_talk', '她说她头发像没泡开的泡面', 2.5],
    '10003': ['nan_talk', '看个手机，胳膊都嫌短', 2],
    '10004': ['nan_talk', '天刚亮就去广场跳舞，穿最红的', 2.5],
    '10005': ['nan_talk', '猫老抢她手里的，越抢越长', 2],
    '10006': ['nan_talk', '笑起来有点漏风', 1.5],
    win: ['nan_talk', '画是画好了，咋这么眼熟'],
    win2: ['nai_talk', '网友，过来吃饭了'],
    win3: ['nan_talk', '奶奶，甜甜小公主是你呀'],
    lose: ['nan_talk', '这跟她说的不一样呀'],
    lose2: ['nai_talk', '画的谁呀，这可不是我'],
  },
  steps: [
    {
      hides: ['hair'],
      cards: {
        juan: ['小卷头', byItself(CURLS), '', CURLS],
        bolang: ['大波浪', byItself({ hair: 'wavy', color: 'chestnut' }), '', { hair: 'wavy', color: 'chestnut' }],
        mawei: ['双马尾', byItself({ hair: 'twinTails', color: 'pink' }), '', { hair: 'twinTails', color: 'pink' }],
      },
    },
    {
      cards: {
        yanjing: ['眼镜', 'icon:glasses', '', { look: 'glasses' }],
        mojing: ['墨镜', byItself({ look: 'sunglasses' }), '', { look: 'sunglasses' }],
        fangdajing: [
          '放大镜',
          'icon:magnifying-glass-tilted-left',
          '',
          { icon: 'magnifying-glass-tilted-left', at: 'face', size: 96, dx: 30, dy: -10, z: 96 },
        ],
      },
    },
    {
      hides: ['clothes'],
      cards: {
        huayi: ['红花衣', outfit('top', FLOWERS), '', FLOWERS],
        hongxiu: ['红礼服', outfit('evening', { color: 'red' }), '', { wear: 'evening', color: 'red' }],
        heiyi: ['黑风衣', outfit('trenchCoat', { color: 'black' }), '', { wear: 'trenchCoat', color: 'black' }],
      },
    },
    {
      cards: {
        maoxian: ['毛线球', 'icon:yarn', '', { icon: 'yarn', at: 'chest', size: 74, dx: 58, dy: -34, z: 90 }],
        yugan: ['小鱼干', 'driedFish', '', { icon: 'draw:driedFish', at: 'chest', size: 74, dx: 58, dy: -34, z: 90 }],
        zipai: [
          '自拍杆',
          'selfieStick',
          '',
          { icon: 'draw:selfieStick', at: 'chest', size: 90, dx: 58, dy: -40, z: 90 },
        ],
      },
    },
    {
      cards: {
        loufeng: ['缺牙笑', byItself({ look: 'missingTeeth' }), '', { look: 'missingTeeth' }],
        huya: ['小虎牙', 'icon:tiger-face', '', { look: 'fangs' }],
        hongchun: ['大红唇', byItself({ look: 'lipstick' }), '', { look: 'lipstick', color: 'red' }],
      },
      lures: { jk_frame: [''] },
    },
  ],
  cues: {
    '10002': { xinxi1: true },
    '10003': { xinxi2: true },
    '10004': { xinxi3: true },
    '10005': { xinxi4: true },
    '10006': { xinxi5: true },
    right: { nan: 'hao' },
    wrong: { nan: 'huai' },
    ask: { nan: 'daiji' },
    '5': { jk_frame: true },
    win: { nan: 'kaixin', jk_frame: false },
    win2: { nainai: true, infoLayout: false },
    win3: { nan: 'jing' },
    lose: { nan: 'shengqi', jk_frame: false },
    lose2: { nainai: true, infoLayout: false },
  },
  game: {
    room: picture(backdrop('livingRoom')),
    ban: picture(ground('#e6c79a', { size: [306, 152] }).art!, { at: [112, 338], size: [306, 152] }),
    // She has been there all the time.
    zhaopian: picture(portrait(granny), { at: [112, 338], size: 94 }),
    zhaopian2: picture(portrait(mother), { at: [16, 338], size: 94 }),
    zhaopian3: picture(portrait(sister), { at: [208, 338], size: 94 }),
    nan: figure(man, { at: [-215, -395], scale: 1.02 }),
    kuang: picture(ground('#c98a4b', { size: [344, 404] }).art!, { at: [140, 68], size: [344, 404] }),
    hua: window(
      [308, 368],
      {
        zhi: picture(ground('#fff8ea', { size: [308, 368] }).art!, { size: [308, 368] }),
        girl: figure(drawn, { at: [0, -610], scale: 1.44 }),
        jk_cloth: group(
          {
            zhi2: picture(ground('#ffd9e6', { size: [308, 368] }).art!, { size: [308, 368] }),
            meinv: figure(beauty, { at: [0, -400], scale: 1.44 }),
          },
          { hidden },
        ),
      },
      { at: [140, 68] },
    ),
    infoLayout: group(
      {
        zhi3: picture(ground('#fff2b8', { size: [330, 212] }).art!, { size: [330, 212] }),
        ...(Object.fromEntries(
          FACTS.map((fact, i) => [`xinxi${i + 1}`, words(fact, { letters: 30 }, { at: [0, 80 - i * 40], hidden })]),
        ) as { readonly [line in `xinxi${1 | 2 | 3 | 4 | 5}`]: ReturnType<typeof words> }),
      },
      { at: [140, -265] },
    ),
    nainai: figure(granny, { at: [70, -640], scale: 0.95, hidden }),
  },
  boxes: {
    jk_frame: carried(photoOf([beauty], '#ffd9e6'), { at: [-8, -72], size: 120, angle: 8, hidden }),
  },
});
