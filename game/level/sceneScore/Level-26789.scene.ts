// A mermaid wants to get ashore: into the civil service. After eight years she passes, and is sent to the ocean bureau.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, bannerPosts, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { carried, makeOverScene, together, touched } from './makeOver.scene.ts';

/**
 * Describes a make-over level as plain data and hands it to makeOverScene in one call. Two figures
 * are built first, each with named slots and acts; the seven steps then use the slot names to take
 * things off, and the cues use the act names to make the figures react to a card or a line. The
 * stage is layered separately, with hidden pictures that a cue later switches on. The level class
 * and the play script take their types from the default export, so a card, box or picture renamed
 * here has to be renamed there too, such as bag_move, thread, zhentou or renyu.
 */
const hidden = true;
/**
 * Shared by four trotter pictures: the pair the single trotter card puts on, and the pair in the
 * combined hands-and-feet card. Each pair stands at dx -34 and 34. With one depth for both, the
 * feet lie in the same layer whether they came alone or with the arms, beneath the long skirt that
 * was chosen a step earlier.
 */
const UNDER_SKIRT = 32;
/**
 * Used twice for the same garment: outfit draws it as the picture on the card, and the spread puts
 * it on her once the card is chosen. A change of colour or print here reaches both, so the card
 * keeps showing what she will really wear. The const assertion keeps values such as 'blue' and
 * 'long' as literal types instead of widening them to string.
 */
const SWEATER = { color: 'blue', sleeve: 'long', neck: 'high', print: 'stripes', printColor: 'white' } as const;

/**
 * Slot names are what the steps take off: haicao goes in the first step, clothes in the second,
 * shui in the fifth, while weiba1 goes only with the long skirt, which lists it as its last entry.
 * Cards that leave a problem unsolved have to put the hidden thing back themselves. Kelp gives her
 * the tangled green hair and the long fringe again, the ball of wool repeats the pink top with its
 * drop of 6, and the hair dryer repeats the wet look. Change how she starts and those cards must
 * follow.
 */
const mermaid = person('mermaid', {
  mood: 'worried',
  hair: 'tangled',
  hairColor: 'green',
  slots: {
    clothes: { wear: 'top', color: 'pink', neck: 'bare', sleeve: 'none', to: 'waist', drop: 6 },
    weiba1: { wear: 'fishTail' },
    haicao: { look: 'longFringe', color: 'green' },
    shui: { look: 'wet' },
  },
  acts: {
    animation1: { motion: 'idle', mood: 'worried' },
    animation3: { motion: 'hop', mood: 'joy' },
    animation5: { motion: 'idle', mood: 'happy' },
    lose: { motion: 'idle', mood: 'cry' },
    huijia: { motion: 'idle', mood: 'shocked' },
  },
});
/**
 * One definition serves two figures: nan at work during the game, and kaoguan1 in the closing
 * view. The view's mermaid is built separately, so a change to this clerk shows in both places
 * while a change to the mermaid above does not. The cues pick his acts by name: animation2 for a
 * right card, animation5 for a wrong one, animation4 for the win and animation3 for the loss.
 */
const examiner = person('clerk', {
  pose: 'desk',
  hair: 'slick',
  slots: { glasses: { look: 'glasses' } },
  acts: {
    animation: { motion: 'write', mood: 'bored' },
    animation2: { motion: 'nod', mood: 'happy' },
    animation3: { motion: 'point', mood: 'disgusted' },
    animation4: { motion: 'clap', mood: 'joy' },
    animation5: { motion: 'no', mood: 'disgusted' },
  },
});

/**
 * Mistakes count only at the end, and the way back leads to the first one: in the losing play
 * script half a pair is taken in step four, the red envelope ends step seven, and after the
 * revival play resumes at step four. In the sweater step "of" names just the wool, because its
 * other half is the thread box, which the level class lets out of the bag. A cue of true or false
 * shows or hides a picture: the hair dryer hides the examiner and the next question brings him
 * back. The red water shares position and anchor with waterCover, so they swap without a jump.
 */
export default makeOverScene({
  id: 26789,
  name: '美人鱼想上岸',
  title: '帮她通过面试',
  TimerNum: 150,
  loses: { at: 'end', back: 'first', tells: 'last' },
  levelType: '变美',
  who: 'renyu',
  speaks: 'renyu_talk',
  view: {
    at: [0, -130],
    width: 740,
    of: {
      sea: picture(backdrop('seaside')),
      kaoguan1: figure(examiner, { at: [-200, -330], scale: 0.95 }),
      desk1: picture('desk', { stands: [-200, -350], size: 300 }),
      renyu1: figure(person('mermaid', { mood: 'joy' }), { at: [140, -480], scale: 1.02 }),
      sea1: picture('seaFront', { at: [0, -300], anchor: [0.5, 1] }),
    },
  },
  bubbles: {
    renyu_talk: { at: [165, 0], tail: 'right' },
    nan_talk: { at: [-255, 120] },
  },
  vain: {
    thread: ['renyu_talk', '有针有线，就差一团毛线'],
    kaoguan: ['nan_talk', '面试期间，请勿触摸考官'],
    haiou: ['renyu_talk', '别赶它，我考几年它蹲几年'],
  },
  lines: {
    '10001': ['renyu_talk', '考了八年，今年我一定要上岸'],
    '10002': ['nan_talk', '面试要求就一条，得像个人'],
    win: ['nan_talk', '恭喜上岸，你分到海洋局了'],
    win2: ['nan_talk', '明天下海报到'],
    win3: ['renyu_talk', '我考了八年，就为了回家'],
    lose: ['nan_talk', '你走错了，海鲜市场在隔壁'],
    lose2: ['renyu_talk', '没事，明年考第九次'],
  },
  steps: [
    {
      asks: '海草糊一脸，头发可一根不能掉',
      hides: ['hair', 'haicao'],
      cards: {
        梳子: ['梳子', 'comb', '梳下来三斤海草，够凉拌了', { hair: 'wavy', color: 'red' }],
        剪刀: ['剪刀', 'icon:scissors', '海草没了，头发也下海了', { hair: 'short', color: 'green' }],
        海带: [
          '海带',
          'kelp',
          '更多了，现在像一锅汤',
          [
            { hair: 'tangled', color: 'green' },
            { look: 'longFringe', color: 'green' },
          ],
        ],
      },
    },
    {
      asks: '考场冷，毛衣还得现织，针呢',
      tips: '上滑背包，|拖动针线到毛线团，|选“毛衣”',
      hides: ['clothes'],
      cards: {
        毛线团: [
          '毛线团',
          'wool',
          '这不是毛衣，是毛衣小时候',
          [
            { wear: 'top', color: 'pink', neck: 'bare', sleeve: 'none', to: 'waist', drop: 6 },
            { icon: 'draw:wool', at: 'chest', size: 110 },
          ],
        ],
        冰块: [
          '冰块',
          'iceBlock',
          '更冷了，我现在是冻带鱼',
          [
            { wear: 'top', color: 'sky', neck: 'bare', sleeve: 'none', to: 'waist', drop: 6 },
            { icon: 'snowflake', at: 'chest', size: 90 },
          ],
        ],
        救生圈: [
          '救生圈',
          'icon:ring-buoy',
          '我一条鱼，戴这个丢不丢人',
          [
            { wear: 'top', color: 'pink', neck: 'bare', sleeve: 'none', to: 'waist', drop: 6 },
            { icon: 'ring-buoy', at: 'chest', size: 190, dy: 60 },
          ],
        ],
      },
      of: ['毛线团'],
      made: { 毛衣: ['毛衣', outfit('top', SWEATER), '八年了，头一回觉得暖和', { wear: 'top', ...SWEATER }] },
    },
    {
      asks: '尾巴得藏好，我可就这一条',
      cards: {
        长裙: [
          '长裙',
          outfit('skirt', { color: 'navy', length: 0.96, flare: 26 }),
          '藏好了，就是走路得用蹦',
          { wear: 'skirt', color: 'navy', length: 0.96, flare: 26 },
          ['weiba1'],
        ],
        长裤: ['长裤', 'icon:jeans', '它有两条腿，我穿哪条', { icon: 'jeans', at: 'chest', size: 150, dy: 130 }],
        高跟鞋: [
          '高跟鞋',
          'icon:high-heeled-shoe',
          '买一双，还得扔一只',
          { icon: 'high-heeled-shoe', at: 'feet', size: 120 },
        ],
      },
    },
    {
      asks: '按手印老打滑，量鞋码又没脚',
      tips: '拖动猩猩到猪爪，|选“有手有脚”',
      cards: {
        猩猩: ['猩猩', 'icon:orangutan', '手有了，脚呢', { look: 'furryArms' }],
        猪爪: [
          '猪爪',
          'trotter',
          '脚有了，手还滑溜溜的',
          [
            { icon: 'draw:trotter', at: 'feet', size: 90, dx: -34, z: UNDER_SKIRT },
            { icon: 'draw:trotter', at: 'feet', size: 90, dx: 34, z: UNDER_SKIRT },
          ],
        ],
        章鱼: [
          '章鱼',
          'icon:octopus',
          '八只手一起写，人家说我作弊',
          { icon: 'octopus', at: 'chest', size: 180, dy: 30 },
        ],
      },
      of: ['猩猩', '猪爪'],
      isOneWay: true,
      made: {
        手脚: [
          '有手有脚',
          together('icon:orangutan', 'trotter'),
          '手脚都齐了，就是想吃香蕉',
          [
            { look: 'furryArms' },
            { icon: 'draw:trotter', at: 'feet', size: 90, dx: -34, z: UNDER_SKIRT },
            { icon: 'draw:trotter', at: 'feet', size: 90, dx: 34, z: UNDER_SKIRT },
          ],
        ],
      },
    },
    {
      asks: '他问我会不会憋气，吓得我直滴水',
      hides: ['shui'],
      cards: {
        毛巾: ['毛巾', 'towel', '擦干了，突然有点口渴'],
        吹风机: [
          '吹风机',
          'hairDryer',
          '一身水还插电，考官躲桌下了',
          [{ look: 'wet' }, { icon: 'high-voltage', at: 'chest', size: 100 }],
        ],
        保鲜膜: ['保鲜膜', 'clingFilm', '不滴了，就差贴个价签', { icon: 'label', at: 'chest', size: 100 }],
      },
    },
    {
      asks: '考官说，脸和头发，各扣我一半分',
      tips: '拖动头花到化妆品，|选“全套”',
      cards: {
        头花: ['头花', 'icon:hibiscus', '光戴花，像棵珊瑚', { icon: 'hibiscus', at: 'head', size: 80, dx: 50, dy: 20 }],
        化妆品: ['化妆品', 'makeup', '妆有了，头上还空着', { look: 'makeup' }],
        咸鱼: ['咸鱼', 'driedFish', '放下，这是我二姨', { icon: 'draw:driedFish', at: 'head', size: 110, dy: 10 }],
      },
      of: ['头花', '化妆品'],
      isOneWay: true,
      made: {
        全套: [
          '全套',
          together('icon:hibiscus', 'makeup'),
          '这张脸，准考证都不认识了',
          [{ icon: 'hibiscus', at: 'head', size: 80, dx: 50, dy: 20 }, { look: 'makeup' }],
        ],
      },
    },
    {
      asks: '考官闻了闻我，要了碟醋',
      tips: '拖动红花到香水，|选“花香”',
      cards: {
        红色的花: ['红花', 'icon:rose', '花是香的，我还是腥的', { icon: 'rose', at: 'handLeft', size: 100 }],
        香水: ['香水', 'perfume', '鱼味加香水，闻着像红烧的'],
        红包: [
          '红包',
          'icon:red-envelope',
          ['nan_talk', '快收起来，这个要上新闻的'],
          { icon: 'red-envelope', at: 'handLeft', size: 90 },
        ],
      },
      of: ['红色的花', '香水'],
      isOneWay: true,
      made: {
        花香: [
          '花香',
          together('icon:rose', 'perfume'),
          '好了，现在我是条香鱼',
          { icon: 'rose', at: 'handLeft', size: 100 },
        ],
      },
    },
  ],
  cues: {
    '1': { renyu: 'animation1' },
    right: { nan: 'animation2' },
    wrong: { nan: 'animation5' },
    ask: { nan: true },
    吹风机: { nan: false },
    红色的花: { huaban: true },
    香水: { yanwu: true, qi: false },
    红包: { qian: true, redwater: true, waterCover: false },
    花香: { huaban: true, yanwu: true, qi: false },
    win: { haiou: false, nan: 'animation4', renyu: { does: 'animation3', y: -300 } },
    win2: { nan: 'animation4' },
    win3: { renyu: 'huijia' },
    lose: { nan: 'animation3' },
    lose2: { renyu: 'lose' },
  },
  game: {
    beach: picture(backdrop('seaside')),
    gan: bannerPosts([-242, 90], 250, -300),
    sign: picture(
      'banner',
      { at: [-242, 112], size: 250 },
      { zi: words('海洋局面试处', { letters: 34, color: '#ffffff' }) },
    ),
    // Whose examination it is, nobody sees before the end.
    haiou: picture('icon:goose', { at: [-315, 124], size: 96 }),
    nan: figure(examiner, { at: [-262, -330], scale: 0.86 }),
    zhuozi: picture('desk', { stands: [-250, -350], size: 250 }),
    mianban: picture(ground('#b8784a', { size: [170, 110] }).art!, { at: [-285, -290], size: [170, 110] }),
    renyu: figure(mermaid, { at: [160, -700], scale: 1.02 }),
    qi: picture('stink', { at: [290, -220], size: 120 }),
    yanwu: picture('steam', { at: [290, -110], size: 100, opacity: 200, hidden }),
    huaban: group(
      {
        hua1: picture('icon:hibiscus', { at: [-10, 60], size: 56 }),
        hua2: picture('icon:hibiscus', { at: [280, 20], size: 64 }),
        hua3: picture('icon:hibiscus', { at: [300, -200], size: 50 }),
      },
      { hidden, has: [component('NodeAnimation', { motion: 'float', size: 12, seconds: 3 })] },
    ),
    qian: group(
      {
        qian1: picture('banknotes', { at: [-10, 60], size: 80, angle: 20 }),
        qian2: picture('banknotes', { at: [290, 10], size: 90, angle: -15 }),
        qian3: picture('banknotes', { at: [300, -200], size: 80, angle: 10 }),
      },
      { hidden, has: [component('NodeAnimation', { motion: 'float', size: 12, seconds: 3 })] },
    ),
    zhentou: picture('icon:sewing-needle', { at: [-27, -206], size: 62, angle: -20 }),
    waterCover: picture('seaFront', { at: [0, -300], anchor: [0.5, 1] }),
    redwater: picture(drawProp('seaFront', { color: 'red' }), { at: [0, -300], anchor: [0.5, 1], hidden }),
    bag: picture('icon:backpack', { at: [-45, -270], size: 104 }),
  },
  boxes: {
    kaoguan: touched([180, 260], { at: [-262, -80] }),
    thread: carried('icon:sewing-needle', { at: [-45, -262], size: 92, hidden }),
    bag_move: touched([140, 190], { at: [-40, -250] }),
  },
});
