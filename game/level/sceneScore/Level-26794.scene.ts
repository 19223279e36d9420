// The moon fairy is out, and her rabbit has to receive a suitor in her place. He has come for the rabbit.

import { animal, byItself, drawProp, moving, outfit, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, touched } from './makeOver.scene.ts';

/**
 * Sets out a make-over in which a rabbit becomes a fairy in six steps while her suitor waits at
 * the door. Both sides are pairs of figures standing on one spot, rabbit and fairy on the left,
 * pig and general on the right, and a change of shape is one figure hidden and the other shown
 * under a puff of smoke. The cues do part of this and the level class the rest, so the picture and
 * act names here are shared with that class.
 */
const hidden = true;
/**
 * Serves both as the picture on the right hair card and as the hair she then wears, so the two
 * cannot drift apart.
 */
const BUN = { hair: 'palace', color: 'black' } as const;

/**
 * On stage only until the peach is eaten: the did1 cue hides tuzi and shows nv at the same
 * position, so she seems to change where she stands.
 */
const rabbit = animal('rabbit', {
  mood: 'worried',
  acts: { shuohua: { motion: 'talk', mood: 'scared' }, jingkong: { motion: 'scared', mood: 'scared' } },
});
/**
 * The ears exist twice. The visible er goes when the fifth step begins to dress her head, and the
 * top hat and bow cards add the same ears again because they fail to cover them. The hidden erduo
 * is brought out by the xiu act, which the win cue plays, so the ears pop up although the right
 * card had put them away. The acts chou and fei let her strike or fall in the losing scene.
 */
const fairy = person('woman', {
  skin: 'fair',
  hair: 'short',
  hairColor: 'white',
  wears: 'nothing',
  shoes: 'none',
  slots: {
    mao: { wear: 'dress', color: 'white', sleeve: 'long', hem: 'wavy', length: 0.4, flare: 12 },
    er: { look: 'bunnyEarsHat', color: 'white' },
    erduo: { look: 'bunnyEarsHat', color: 'white', hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    chou: { motion: 'kick', mood: 'angry', loop: false },
    fei: { motion: 'faint', mood: 'dizzy' },
    xiu: { motion: 'idle', mood: 'shocked', shows: ['erduo'] },
  },
});
/**
 * Needs both chou and fei, since a pig who has not changed can end either way: he strikes her when
 * her outfit is wrong, and is struck when it is perfect.
 */
const pig = animal('pig', {
  mood: 'happy',
  slots: { hua: { icon: 'draw:carrot', at: 'handLeft', size: 130 } },
  acts: {
    shuohua1: { motion: 'talk', mood: 'happy' },
    daiji1: { motion: 'idle', mood: 'happy' },
    xiao: { motion: 'happy', mood: 'joy' },
    yi: { motion: 'think', mood: 'worried' },
    chou: { motion: 'slap', mood: 'angry', loop: false },
    fei: { motion: 'faint', mood: 'dizzy' },
  },
});
/**
 * Shares the act name xiao with the pig because the cue for a right card addresses both. He has
 * chou but no fei: once he has changed, the losing scene makes him the one who strikes. The snout
 * and the carrot carry over from the pig.
 */
const general = person('prince', {
  hair: 'topknot',
  hairColor: 'black',
  wears: 'scholar',
  color: 'wine',
  slots: {
    crown: { icon: 'pig-nose', at: 'face', size: 44, dy: 22 },
    hua: { icon: 'draw:carrot', at: 'handLeft', size: 130 },
  },
  acts: {
    daiji: { motion: 'idle', mood: 'happy' },
    xiao: { motion: 'happy', mood: 'joy' },
    kaixin: { motion: 'lookAround', mood: 'love' },
    da: { motion: 'no', mood: 'disgusted' },
    chou: { motion: 'slap', mood: 'angry', loop: false },
  },
});

/**
 * Only x differs between the two puffs: -150 covers rabbit and fairy, 205 covers the suitor's
 * place. They start hidden and do not loop; the level class sets each off by its picture name when
 * something changes.
 */
const smoke = (x: number) =>
  figure(moving({ puff: 'puff' }, { animation: 'pop' }), { at: [x, -330], scale: 2.4, hidden, loop: false });

/**
 * The number 15 ties the suitor's change together: the extra, the last step's "after", before_15,
 * no_15, once_15 and the cue must all agree with SUITOR in the level class. That cue shuts the
 * door and hides the pig; the win and lose cues open it again. A cue ending in _2 belongs to a
 * card's second line: xianqun pleases him first, then xianqun_2 makes him pensive as he speaks.
 * The first step has no cards, as dragging the peach is its deed. The tuft card takes off all
 * three kinds of headgear, since any of them may have been chosen a step before.
 */
export default makeOverScene({
  id: 26794,
  name: '玉兔假扮仙女',
  title: '把玉兔扮成仙女',
  touchedInPart: ['pig'], // the door that shuts is no part of it
  TimerNum: 150,
  levelType: '变美',
  sounds: { once_1: { sound: 'smoke' }, once_15: { sound: 'smoke' } },
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [0, -105], width: 740 },
  bubbles: {
    nv_talk: { at: [-150, 110], who: ['tuzi', 'nv'] },
    nan_talk: { at: [215, 128], who: ['nan2', 'nan1', 'door_close'], tail: 'right' },
  },
  vain: {
    peach: ['nan_talk', '我不饿，给仙女留着'],
    before_15: { carrot: ['nan_talk', '别拿，这是我的见面礼'] },
    pig: ['nan_talk', '别挠我痒痒，我在相亲'],
  },
  lines: {
    '10001': ['nan_talk', '有人在家吗，我来相亲了'],
    '10002': ['nv_talk', '仙女出去玩了，让我顶班'],
    hair: ['nv_talk', '趁他变身，快给我弄个头发'],
    win: ['nan_talk', '兔子！胡萝卜我给你抱了一路'],
    win2: ['nv_talk', '你找我呀，那我白打扮了'],
    no_15: ['nv_talk', '头发好了，可门口还蹲着头猪'],
    lose: ['nan_talk', '打扮成这样，我都认不出是谁了'],
    zhu: ['nv_talk', '我等的是元帅，你是哪来的猪'],
  },
  extras: [{ id: 15, says: ['nan_talk', '一紧张忘了变身，谢谢提醒'] }],
  steps: [
    {
      asks: '吃个仙桃，我就能变成人',
      tips: '拖动桃子给兔子',
      deed: ['变了变了，就是耳朵没跟上'],
    },
    {
      asks: '衣服得飘，我就是来顶个班',
      hides: ['mao'],
      cards: {
        xianqun: [
          '仙裙',
          outfit('palace', { color: 'sky' }),
          [
            ['nv_talk', '真好看，就是尾巴那儿鼓个包'],
            ['nan_talk', '姐姐好，屋里没别人了吗'],
          ],
          { wear: 'palace', color: 'sky' },
        ],
        jiayi: ['红嫁衣', outfit('palace', { color: 'red' }), '茶还没喝，我先嫁了', { wear: 'palace', color: 'red' }],
        weiqun: [
          '围裙',
          'apron',
          '相亲呢，不是相厨子',
          [
            { wear: 'tshirt', color: 'white' },
            { wear: 'apron', color: 'pink' },
          ],
        ],
      },
    },
    {
      asks: '手里也得飘，可我轻，一拽就走',
      cards: {
        piaodai: ['绸带', 'ribbon', '飘起来了，差点绊我一跤', { look: 'streamer', color: 'pink' }],
        fengzheng: [
          '风筝',
          'icon:kite',
          '风一来，谁放谁还不一定呢',
          { icon: 'kite', at: 'handLeft', size: 130, dy: -40 },
        ],
        qiqiu: ['气球', 'icon:balloon', '它要上天，把我也捎上了', { icon: 'balloon', at: 'handLeft', size: 110 }],
      },
    },
    {
      asks: '仙女走路不响也不颠，我一路蹦',
      cards: {
        yun: [
          '云',
          'cloud',
          [
            ['nv_talk', '不蹦了，他咋带胡萝卜来相亲'],
            ['nan_talk', '咦，刚才那只兔子呢'],
          ],
          { icon: 'draw:cloud', at: 'feet', size: 170, dy: 40 },
        ],
        tuoxie: ['棉拖鞋', 'slippers', '没声了，还是一蹦一蹦的', { shoes: 'slippers', color: 'pink' }],
        huaban: [
          '滑板',
          'icon:skateboard',
          '不颠了，一路响到南天门',
          { icon: 'skateboard', at: 'feet', size: 150, dy: 14 },
        ],
      },
    },
    {
      asks: '耳朵太长，藏起来，还得贵气',
      hides: ['er'],
      cards: {
        fengguan: [
          '凤冠',
          byItself({ look: 'phoenixHat' }),
          [
            ['nv_talk', '藏好了，就是听不太清'],
            ['nan_talk', '刚才那对耳朵，多好看呀'],
          ],
          { look: 'phoenixHat' },
        ],
        lifumao: [
          '礼帽',
          byItself({ look: 'topHat' }),
          '戴上它，人家准让我变兔子',
          [{ look: 'bunnyEarsHat', color: 'white' }, { look: 'topHat' }],
        ],
        hudiejie: [
          '蝴蝶结',
          'icon:ribbon',
          '更长了，还多了个标记',
          [{ look: 'bunnyEarsHat', color: 'white' }, { look: 'bowHat' }],
        ],
      },
    },
    {
      asks: '他还是头猪，我哪有心思弄头发',
      tips: '长按猪，让它变成人，|选“发髻”',
      after: [15],
      hides: ['hair'],
      cards: {
        faji: ['发髻', byItself(BUN), '好了，一根兔毛都没露', BUN],
        baozha: [
          '爆炸头',
          byItself({ hair: 'curly', color: 'purple' }),
          '炼丹炉又炸了吗',
          { hair: 'curly', color: 'purple' },
        ],
        chongtian: [
          '冲天辫',
          byItself({ hair: 'tuft', color: 'red' }),
          '这下像个萝卜了，我有点饿',
          [{ hair: 'tuft', color: 'red' }],
          ['fengguan', 'lifumao', 'hudiejie'],
        ],
      },
    },
  ],
  comes: { '10001': { nan1: 420 } },
  cues: {
    '10001': { nan1: 'shuohua1' },
    '10002': { door_close: false, door_open: true, nan1: 'daiji1', tuzi: 'shuohua' },
    '1': { tuzi: 'jingkong' },
    did1: { tuzi: false, nv: true },
    right: { nan1: 'xiao', nan2: 'xiao' },
    wrong: { nan1: 'yi', nan2: 'da' },
    // The better she looks, the more he misses the rabbit.
    xianqun_2: { nan1: 'yi' },
    yun_2: { nan1: 'yi' },
    fengguan_2: { nan1: 'yi' },
    '15': { door_close: true, door_open: false, nan1: false },
    win: { door_close: false, door_open: true, nan2: 'kaixin', nv: 'xiu' },
    lose: { door_close: false, door_open: true, nan1: 'yi', nan2: 'da' },
  },
  game: {
    moon: picture(backdrop('heaven', 'evening')),
    door_open: picture(drawProp('door', { open: 1, color: 'pink', beyond: '#ffe6c9' }), {
      stands: [196, -395],
      scale: [-1.3, 1.3],
      hidden,
    }),
    tuzi: figure(rabbit, { at: [-150, -395], scale: 1.2 }),
    nv: figure(fairy, { at: [-150, -395], hidden }),
    nan1: figure(pig, { at: [205, -395], scale: 1.1 }),
    nan2: figure(general, { at: [205, -395], scale: 0.94, hidden }),
    carrot: area([70, 150], { at: [127, -276], through: true }),
    door_close: picture(drawProp('door', { color: 'pink' }), { stands: [205, -395], scale: 1.3, hidden }),
    yanwu: smoke(-150),
    bianshenyanwu2: smoke(205),
  },
  boxes: {
    pig: touched([230, 420], { at: [205, -190] }),
    peach: carried('icon:peach', { at: [20, -350], size: 110 }),
  },
});
