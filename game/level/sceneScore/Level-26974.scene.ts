// A couple dresses up for a wedding all morning, and rides there on a scooter. With helmets on they are taken for a delivery.

import { byItself, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { carried, makeOverScene } from './makeOver.scene.ts';

/**
 * Marks what waits for its moment: the cues bring out jiudian and men on a win, caodui and boom in
 * fa2, and the acts outu show the bag in the slot dai.
 */
const hidden = true;
/**
 * Leaves the colour open, so that two helmets share one shape and place: pink in the wife's slot
 * toukui2, yellow in the deed of the last step. z 98 puts it over the pig's head at 97 and under
 * the plastic bag at 99.
 */
const HELMET = { icon: 'draw:helmet', at: 'head', size: 176, dy: 78, z: 98 } as const;
/**
 * Given by the cards fazan and kuaizi alike, so the two differ only in what is stuck through the
 * bun. The step hides her own hair; that is why the third card, jiaodai, has to bring the tangled
 * hair back along with its tape.
 */
const BUN = { hair: 'bun', color: 'chestnut' } as const;
/**
 * One source for the picture on the card hongqun and for the dress worn, so what is tapped is what
 * she gets.
 */
const DRESS = { color: 'red' } as const;
/** All who carry dishes wear it. */
const WAITER = { color: 'white', sleeve: 'long', collar: 'white', tie: 'black' } as const;
/**
 * Its white is not what is seen: the card beixin spreads this first and then sets color: 'sky', in
 * picture and garment alike, and the later key wins. Put the spread last and the vest turns white.
 */
const VEST = { color: 'white', sleeve: 'none', neck: 'strap' } as const;
/** So thin that hair comes through. */
const stockings = drawProp('silkStockings');

/** On a poster: nobody else wears white today. */
const bride = person('woman', { wears: 'wedding', hair: 'bun', mood: 'joy', slots: { sha: { look: 'longVeil' } } });
/**
 * Starts out with the troubles the steps mend. A step hides the old look and its card adds the
 * new, so the third step must name both the dress and the coat over it, and a wrong card that
 * cures nothing puts the trouble back itself, as siwa does with legHair. The name dai stands for
 * two things: the slot is the bag, shown by the act outu, while the act dai, played by the cue
 * did8, idles without it. Her act qi has the same pose and view as his, so both ride facing one
 * way.
 */
const wife = person('woman', {
  hair: 'tangled',
  hairColor: 'chestnut',
  wears: 'sundress',
  color: 'grey',
  slots: {
    pimao: { wear: 'coat', color: 'brown', length: 0.45 },
    maotui: { look: 'legHair' },
    yanquan: { look: 'eyeBags' },
    toukui2: { ...HELMET, color: 'pink', hidden },
    dai: { icon: 'draw:plasticBag', at: 'chest', size: 96, z: 99, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    hao: { motion: 'happy', mood: 'joy' },
    huai: { motion: 'no', mood: 'worried' },
    dai: { motion: 'idle', mood: 'happy' },
    leng: { motion: 'idle', mood: 'shocked' },
    outu: { motion: 'bow', mood: 'sick', shows: ['dai'] },
    hui: { motion: 'shake', mood: 'dizzy' },
    qi: { motion: 'still', mood: 'joy', pose: 'ride', view: 'left' },
  },
});
/**
 * His clothes are a slot over wears: 'nothing', so once the fourth step hides them he has no
 * garment but what the card brings. Hence beixin adds shorts and baichenshan adds trousers, while
 * the suit is one piece. The pig's head works the same way: the second step hides zhutou1, feizao
 * puts nothing in its place, jiandao puts it back at the same size of 210, and chuizi at 230, a
 * little swollen from the blows.
 */
const husband = person('man', {
  build: 'fat',
  wears: 'nothing',
  shoes: 'loafers',
  shoeColor: 'brown',
  hair: 'short',
  mood: 'neutral',
  slots: {
    clothes: { wear: 'casual', color: 'brown' },
    zhutou1: { icon: 'pig-face', at: 'face', size: 210, dy: -6, z: 97 },
    dai: { icon: 'draw:plasticBag', at: 'chest', size: 96, z: 99, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    hao: { motion: 'thumbsUp', mood: 'happy' },
    huai: { motion: 'think', mood: 'worried' },
    zou: { motion: 'wave', mood: 'worried' },
    outu: { motion: 'bow', mood: 'sick', shows: ['dai'] },
    hui: { motion: 'shake', mood: 'dizzy' },
    qi: { motion: 'still', mood: 'joy', pose: 'ride', view: 'left' },
  },
});
/**
 * Hidden until the cue win shows him together with the wedding hall. He has a single act, so the
 * cue needs only men: true. A scale of -0.92 across and 0.92 up mirrors him without stretching
 * him.
 */
const doorman = person('clerk', {
  color: 'wine',
  acts: { animation: { motion: 'point', mood: 'bored' } },
});

/**
 * A step without on dresses nv_1, named by who. Steps 2, 4, 7 and 8 are on nan, and their cards
 * name nan_talk because speaks is nv_talk. The last step differs: the winning play taps none of
 * its three cards but does its deed, dragging the box toukui to nan, in the same yellow as the
 * helmet he then wears. Dropped on nv_1 it has only a line under vain. The cue fa takes that box
 * away and sets both riding; fa2 puts the haystack in place of the scooter.
 */
export default makeOverScene({
  id: 26974,
  name: '两口子大变身',
  title: '打扮好去吃喜酒',
  TimerNum: 150,
  levelType: '变美',
  who: 'nv_1',
  speaks: 'nv_talk',
  view: { at: [-25, -60], width: 700 },
  bubbles: {
    nv_talk: { at: [-230, 200], who: 'nv_1' },
    nan_talk: { at: [-10, 200], tail: 'right' },
    men_talk: { at: [235, 128], tail: 'right' },
  },
  vain: {
    haibao: ['nv_talk', '新娘说了，今天就她一个穿白的'],
    nv_1: { toukui: ['nv_talk', '我有顶粉的，这顶是他的'] },
  },
  lines: {
    not_8: ['nan_talk', '先不戴，等打扮完了再说'],
    '10001': ['nv_talk', '去吃喜酒，谁也别抢新娘的风头'],
    '10002': ['nan_talk', '我饿了三天，就等这顿'],
    win: ['men_talk', '送外卖的吧，放门口就行'],
    win2: ['nan_talk', '我饿了三天，像送饭的吗'],
    win3: ['nv_talk', '早知道，头发不盘了'],
    lose: ['nv_talk', '咱俩这一身，我看着晕车'],
    lose2: ['nan_talk', '巧了，我也晕'],
    fa: ['nan_talk', '不戴头盔，真凉快呀'],
    fa2: ['nv_talk', '席没吃上，吃了一嘴草'],
  },
  steps: [
    {
      asks: '头发炸了，麻雀来看过两回房',
      hides: ['hair'],
      cards: {
        fazan: [
          '发簪',
          'hairpin',
          '盘好了，脖子都长出来了',
          [BUN, { icon: 'draw:hairpin', at: 'head', size: 84, dy: 24 }],
        ],
        jiaodai: [
          '胶带',
          'tape',
          '粘是粘住了，撕的时候叫我',
          [
            { hair: 'tangled', color: 'chestnut' },
            { icon: 'draw:tape', at: 'head', size: 80, dy: 30 },
          ],
        ],
        kuaizi: [
          '筷子',
          'icon:chopsticks',
          '他抽走一根，说先练练夹菜',
          [BUN, { icon: 'chopsticks', at: 'head', size: 110, dy: -10 }],
        ],
      },
    },
    {
      asks: '头套是隔壁借的，卡他头上了',
      on: 'nan',
      hides: ['zhutou1'],
      cards: {
        feizao: ['肥皂', 'icon:soap', ['nan_talk', '滑出来了，还是猪头好看点']],
        chuizi: [
          '锤子',
          'icon:hammer',
          ['nan_talk', '越敲越紧，里面还有回声'],
          { icon: 'pig-face', at: 'face', size: 230, dy: -6, z: 97 },
        ],
        jiandao: [
          '剪刀',
          'icon:scissors',
          ['nan_talk', '别剪，押金三百呢'],
          { icon: 'pig-face', at: 'face', size: 210, dy: -6, z: 97 },
        ],
      },
    },
    {
      asks: '三十度，我这大衣里能蒸包子',
      hides: ['clothes', 'pimao'],
      cards: {
        hongqun: ['红裙子', outfit('modern', DRESS), '喜庆，楼下问我单子送哪家', { wear: 'modern', ...DRESS }],
        baiqun: [
          '白裙子',
          outfit('sundress', { color: 'white' }),
          '凉快，就是新娘老盯着我',
          { wear: 'sundress', color: 'white' },
        ],
        mianao: [
          '红棉袄',
          outfit('downJacket', { color: 'red' }),
          '喜庆，就是人快蒸熟了',
          { wear: 'downJacket', color: 'red' },
        ],
      },
    },
    {
      asks: '他得像去随礼的，别像去端菜的',
      on: 'nan',
      hides: ['clothes'],
      cards: {
        xizhuang: ['西装', 'suit', ['nan_talk', '扣上扣子，就别让我喘气了'], { wear: 'suit', color: 'navy' }],
        beixin: [
          '老头衫',
          outfit('top', { ...VEST, color: 'sky' }),
          ['nan_talk', '像去随礼的，随两根葱那种'],
          [
            { wear: 'top', ...VEST, color: 'sky' },
            { wear: 'shorts', color: 'brown' },
          ],
        ],
        baichenshan: [
          '白衬衫',
          outfit('top', WAITER),
          ['nan_talk', '三号桌喊我，说鱼还没上'],
          [
            { wear: 'top', ...WAITER },
            { wear: 'trousers', color: 'black' },
          ],
        ],
      },
    },
    {
      asks: '我这脸色，像份子钱给多了',
      hides: ['yanquan'],
      cards: {
        huazhuang: ['化妆品', 'makeup', '有气色了，省得喝酒上脸', { look: 'makeup' }],
        mianmo: ['面膜', 'sheetMask', '比新娘还白，她妈瞪我了', { look: 'facePaint', color: 'white' }],
        lajiao: ['辣椒酱', 'chilliJar', ['nan_talk', '真香，有馒头没，我蘸一下'], { look: 'facePaint', color: 'red' }],
      },
    },
    {
      asks: '腿毛太硬，扎破八双袜子了',
      hides: ['maotui'],
      cards: {
        tuomao: ['刮毛刀', 'icon:razor', '刮完了，第九双袜子有救了'],
        siwa: ['丝袜', stockings, '第九双，毛又出来透气了', [{ look: 'stockings' }, { look: 'legHair' }]],
        hufasu: ['护发素', 'pumpBottle', '软是软了，还打了个卷', { look: 'legCurls' }],
      },
    },
    {
      asks: '他扣子缝了三回，还像要开炮',
      on: 'nan',
      cards: {
        yaodai: ['腰带', 'belt', ['nan_talk', '勒住了，今天只能吃凉菜'], { look: 'belt' }],
        zhenxian: [
          '针线',
          'icon:thread',
          ['nan_talk', '第四回了，线先受不了'],
          { icon: 'thread', at: 'chest', size: 80, dy: 60 },
        ],
        baozi: [
          '饺子',
          'dumplings',
          ['nan_talk', '先垫两盘，扣子打着灯了'],
          { icon: 'draw:dumplings', at: 'handLeft', size: 110 },
        ],
      },
    },
    {
      asks: ['nan_talk', '齐了，骑车走，头上是不是还差点啥'],
      tips: '拖动头盔给丈夫',
      errorTips: '您的操作已失误，正确操作为：拖动头盔给丈夫',
      on: 'nan',
      cards: {
        lifuMao: ['礼帽', byItself({ look: 'topHat' }), ['nan_talk', '风一吹，帽子先到了'], { look: 'topHat' }],
        hudiejie: ['蝴蝶结', 'icon:ribbon', ['nan_talk', '好看，就是不扛摔'], { look: 'bowHat' }],
        mojing: ['墨镜', byItself({ look: 'sunglasses' }), ['nan_talk', '帅，就是看不见红灯'], { look: 'sunglasses' }],
      },
      deed: [['nv_talk', '戴上吧，发型没有命要紧'], { ...HELMET, color: 'yellow' }],
    },
  ],
  cues: {
    ask: { nv_1: 'animation', nan: 'animation' },
    right: { nv_1: 'hao', nan: 'hao' },
    wrong: { nv_1: 'huai', nan: 'huai' },
    did8: { nv_1: 'dai' },
    win: { jiudian: true, men: true, che: false, haibao: false },
    win2: { nan: 'zou' },
    win3: { nv_1: 'leng' },
    lose: { nv_1: 'outu', haibao: false },
    lose2: { nan: 'outu' },
    fa: { haibao: false, nan: 'qi', nv_1: 'qi', toukui: false },
    fa2: { che: false, caodui: true, boom: true, nan: 'hui', nv_1: 'hui' },
  },
  game: {
    lu: picture(backdrop('village')),
    jie: picture(backdrop('street'), { hidden }),
    jiudian: group(
      {
        zhuang: picture(backdrop('wedding')),
        xi: picture(
          'banner',
          { at: [60, 245], size: 300 },
          { zi: words('喜结良缘', { letters: 40, color: '#ffffff' }) },
        ),
      },
      { hidden },
    ),
    haibao: group(
      {
        zhi: picture(ground('#e8434f', { size: [130, 200] }).art!, { size: [130, 200] }),
        xinniang: figure(bride, { at: [0, -56], scale: 0.3 }),
        xi: words('新娘', { letters: 32, color: '#fff2b8' }, { at: [0, -76] }),
      },
      { at: [285, 10], size: [130, 200] },
    ),
    nv_1: figure(wife, { at: [-230, -395], scale: 1.02 }),
    nan: figure(husband, { at: [-30, -395], scale: 1.02 }),
    che: picture('icon:motor-scooter', { stands: [220, -405], size: 270 }),
    men: figure(doorman, { at: [270, -400], scale: [-0.92, 0.92], hidden }),
    caodui: picture('haystack', { stands: [-130, -440], size: 470, hidden }),
    boom: picture('explosion', { at: [230, -130], size: 220, hidden }),
  },
  boxes: { toukui: carried(drawProp('helmet', { color: 'yellow' }), { at: [262, -228], size: 104 }) },
});
