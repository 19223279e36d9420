// A plain man has stolen the looks of a handsome one. Nobody has told him that looks want to be looked after.

import { group as drawn, rect } from '../../../art/draw.ts';
import { drawIcon, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, noted, picture, words } from '../../../workshop/kit/index.ts';
import { heads, pair, portrayed, sortingScene, swapPuffs, TAKES } from './sorting.scene.ts';

/**
 * Of the four maps only map1 goes without it, so the story opens there and the others wait for
 * their turn.
 */
const hidden = true;
/**
 * Shared by player, who has these looks at first, and by fake, who has them after the swap. A
 * change here therefore carries over from map1 to map2.
 */
const handsome = { hair: 'spiky', hairColor: 'chestnut', wears: 'shorts', color: 'red' } as const;
/**
 * The other half of the swap, worn by envious and then by real. The slots toufa and yifu in map1
 * spell out the opposite looks by hand, messy black hair and grey casual for player, spiky
 * chestnut hair and red shorts for envious. Change either constant and those slots must be changed
 * too, or the looks that are swapped won't be the looks that arrive.
 */
const plain = { hair: 'messy', hairColor: 'black', wears: 'casual', color: 'grey', build: 'slim' } as const;
/**
 * In the sleeper's hand from the start, but hidden on real, who spreads it and adds the flag.
 */
const ball = { icon: 'basketball', at: 'handRight', size: 105 } as const;

/**
 * The can is drawn first, so the fries lie over it where they meet. The transform works from right
 * to left, shrinking before it shifts: a point at x 10 becomes 8.5 and then 60.5. In the other
 * order the shift would shrink too, to 52 × 0.85 = 44.2.
 */
const snack = drawing(
  () => drawn('translate(52 0) scale(0.85)', drawProp('can').svg()) + drawIcon('french-fries').svg(),
);
/** A sheet of paper with the cross of a hospital. */
const record = drawing(
  () => drawIcon('page-facing-up').svg() + rect(-26, -75, 20, 6, '#e0303f', 2) + rect(-19, -82, 6, 20, '#e0303f', 2),
);

/** Nobody sees what a month does to him. */
const curtain = drawing(
  () => rect(0, 0, 366, 704, '#4a3558', 18),
  () => ({ x: 0, y: 0, width: 366, height: 704 }),
);

/**
 * His new hair and clothes are slots laid ready over the old ones, so the swap can happen on the
 * same figure, without putting another in his place. He sleeps from the first moment, through the
 * act called animation.
 */
const player = person('man', {
  ...handsome,
  mood: 'asleep',
  acts: { animation: 'sleep' },
  slots: {
    qiu: ball,
    toufa: { hair: 'messy', color: 'black', hidden },
    yifu: { wear: 'casual', color: 'grey', hidden },
  },
});
/**
 * The red shorts in yifu are given the slim build because the body under them is the slim one of
 * plain; the handsome one's own need no such word. The jump of daiji5 plays once, while the prayer
 * of daiji3 leaves loop unset.
 */
const envious = person('man', {
  ...plain,
  idle: 'daiji2',
  mood: 'sad',
  slots: {
    yanjing: { look: 'glasses' },
    toufa: { hair: 'spiky', color: 'chestnut', hidden },
    yifu: { wear: 'shorts', color: 'red', build: 'slim', hidden },
  },
  acts: { daiji3: { motion: 'pray', mood: 'evil' }, daiji5: { motion: 'jump', mood: 'joy', loop: false } },
});
const fan = (hair: 'ponytail' | 'bob', color: 'pink' | 'sky', mocks = false) =>
  person('woman', {
    hair,
    wears: 'sundress',
    color,
    mood: 'love',
    idle: 'animation2',
    acts: {
      animation2: 'clap',
      at_101: mocks ? { motion: 'talk', mood: 'bored' } : 'clap',
      at_102: mocks ? 'clap' : 'talk',
    },
  });

/** The handsome one, with the looks of the other. */
const real = person('man', {
  ...plain,
  idle: 'daiji',
  mood: 'worried',
  slots: {
    yanjing: { look: 'glasses' },
    heiyanquan: { look: 'eyeBags' },
    xiaolian: { face: 'happy', hidden },
    shuaitou: { hair: 'spiky', color: 'chestnut', hidden },
    lanyi: { wear: 'hoodie', color: 'sky', build: 'slim', hidden },
    qiu: { ...ball, hidden },
  },
  acts: { ...TAKES, ku: { motion: 'cry', mood: 'cry' } },
});
/** The plain one, with the looks of the other. */
const fake = person('man', {
  ...handsome,
  idle: 'daiji',
  mood: 'smug',
  slots: {
    hongyi: { wear: 'suit', color: 'red', hidden },
    mojing: { look: 'sunglasses', hidden },
    shenti: { body: 'normal' },
    shentipang: { body: 'round', hidden },
    hongyipang: { wear: 'suit', color: 'red', build: 'round', hidden },
    xiepang: { shoes: 'sneakers', color: 'red', build: 'round', hidden },
    doudou: { look: 'spots', hidden },
    choulian: { face: 'sleepy', hidden },
  },
  acts: { ...TAKES, xiao: { motion: 'laugh', mood: 'joy' }, fahuo: { motion: 'argue', mood: 'angry' } },
});

/**
 * Real stands on the left and fake on the right, and to says whose each item is: eight for either
 * side. Every item has a reply for both, so the wrong side has something to say as well. An item's
 * name is also its key for the play file, which lists the left ones by name, so renaming one there
 * or here breaks the match. Those with rests stay in view at the feet of their owner, negative x
 * for left and positive for right. The curtain, 366 wide around x 188, runs from 5 to 371 and so
 * covers just the right half.
 */
export default sortingScene({
  id: 26612,
  name: '我偷了他的帅',
  title: '帮真帅哥帅回来',
  closes: '10005',
  loses: { at: 'end', back: 'first', offer: '', tells: 'last' },
  levelType: '变美',
  view: portrayed(backdrop('gym'), envious, player),
  sounds: { magic: { sound: 'sparkle' }, e2: { sound: 'swipe' } },
  bubbles: {
    nodeTalk: { at: [-215, 60], who: ['other', 'cj_3'], voice: 'girl', mood: 'love' },
    nodeTalk3: { at: [-120, 60], who: 'cj_4', voice: 'girl' },
    nodeTalk2: { at: [85, -165], who: 'cj_1', tail: 'right', mood: 'sad' },
    talkBack: { at: [-10, 0], who: 'leftSpine1', mood: 'joy' },
    ...heads({ voice: 'man', mood: 'sad' }, { voice: 'boy', mood: 'smug' }),
  },
  lines: {
    '101': ['nodeTalk3', '戴副眼镜，还来打篮球'],
    '102': ['nodeTalk', '别这么说，帅哥还没醒，晚点再来'],
    '103': ['nodeTalk2', '凭啥他睡着了也有人看'],
    '104': ['nodeTalk2', '我也要左边一个，右边一个'],
    '201': ['talkLeft', '一觉醒来，脸没了，只剩早起的命'],
    '10001': ['talkLeft', '我这么努力，怎么还是这张脸'],
    '10002': ['talkRight', '人见人爱，一天要累死我'],
    '10003': ['talkBack', '早起一个月，脸回来了，对象也有了'],
    '10004': ['talkRight', '早说呀，你白天睡觉是练累的'],
    '10005': ['nodeTalk', '两位让一让，挡着我们看球了'],
  },
  // Both limits are exclusive: ids 5 to 14 end with the full-width bracket, while 4 and 15 end
  // with the narrow one. The tips go in unchanged.
  fails: (tips, id) => `您已操作失误，请重新开始(${tips}${id > 4 && id < 15 ? '）' : ')'}`,
  vain: {
    area1: { else: ['talkLeft', '苦的累的都归我'] },
    area2: { else: ['talkRight', '没人看，我可不动'] },
  },
  items: [
    {
      name: '护肤品',
      what: noted('icon:lotion-bottle', '去黑眼圈'),
      to: 'left',
      left: '先把黑眼圈还给熊猫',
      right: '脸是偷来的，又不用我保养',
      rests: { at: [-320, -500], size: 76 },
    },
    {
      name: '毛巾',
      what: noted('towel', '只擦给人看'),
      to: 'right',
      left: '我是真出汗，擦不过来',
      right: '我擦一下汗，她们喊三声',
    },
    {
      name: '书本',
      what: 'icon:books',
      to: 'left',
      left: '脸丢了，脑子得跟上',
      right: '长我这样还看书，多浪费',
      rests: { at: [-235, -505], size: 76 },
    },
    {
      name: '酒吧广告',
      what: noted(drawProp('poster', { show: 'mirror-ball', color: 'purple' }), '帅脸免单'),
      to: 'right',
      left: '门口看了看我，说要收钱',
      right: '刷脸免单，刷的是他的脸',
    },
    {
      name: '图书馆',
      what: noted('icon:classical-building', '不许说话'),
      to: 'left',
      left: '这里好，凉快还不收钱',
      right: '里面不让说话，那谁来夸我',
    },
    {
      name: '电影票',
      what: noted('icon:admission-tickets', '一人送五张'),
      to: 'right',
      left: '五张都给我，我也只有一个人',
      right: '五个女生陪我，刚好坐一排',
      rests: { at: [320, -505], size: 76 },
    },
    {
      name: '哑铃',
      what: 'dumbbell',
      to: 'left',
      left: '举完腿软，今天是跑不动了',
      right: '快拿走，压坏我的发型',
      rests: { at: [-320, -590], size: 86 },
    },
    {
      name: '蛋白粉',
      what: noted('icon:jar', '没有珍珠'),
      to: 'left',
      left: '喝了一勺，哑铃轻了二两',
      right: '我只喝奶茶，这个没有珍珠',
      rests: { at: [-225, -590], size: 76 },
    },
    {
      name: '跑步',
      what: noted('icon:man-running', '绕女生楼'),
      to: 'right',
      left: '刚举完哑铃，腿不归我管',
      right: '跑一圈，整栋楼都开窗了',
    },
    {
      name: '薯条可乐',
      what: noted(snack, '明天再减'),
      to: 'right',
      left: '拿远点，我怕我伸手',
      right: '吃吧，长痘也是他的脸',
      rests: { at: [228, -505], size: 76 },
    },
    {
      name: '体检单',
      what: noted('icon:clipboard', '样样达标'),
      to: 'left',
      left: '医生说我样样好，就是缺觉',
      right: '体检要空腹，我刚吃第三顿',
    },
    {
      name: '病历单',
      what: noted(record, '笑到抽筋'),
      to: 'right',
      left: '我天天早起，病都追不上我',
      right: '医生说我笑多了，脸抽筋',
    },
    {
      name: '运动休闲装',
      what: noted(outfit('hoodie', { color: 'sky' }), '没有亮片'),
      to: 'left',
      left: '穿上它，说跑就能跑',
      right: '一个亮片都没有，谁看得见我',
    },
    {
      name: '红色精神小伙套装',
      what: outfit('suit', { color: 'red' }),
      to: 'right',
      left: '太红了，楼下的牛会追我',
      right: '我往路口一站，绿灯都不敢亮',
    },
    {
      name: '健身卡',
      what: noted('icon:identification-card', '五点开门'),
      to: 'left',
      left: '年卡呀，那我住那儿了',
      right: '五点，我刚躺下',
    },
    {
      name: '笔记本电脑',
      what: noted('laptop', '通宵专用'),
      to: 'right',
      left: '不能碰，一碰就到天亮了',
      right: '打游戏和照镜子，人生两大乐事',
    },
  ],
  game: {
    map1: group({
      court: picture(backdrop('gym')),
      cj_3: figure(fan('ponytail', 'pink'), { at: [-275, -330], scale: 0.75 }),
      cj_4: figure(fan('bob', 'sky', true), { at: [-140, -330], scale: 0.75 }),
      cj_2: figure(player, { at: [215, -330], scale: 0.85 }),
      cj_1: figure(envious, { at: [35, -690], scale: 0.92 }),
      magic: swapPuffs([215, -300], [35, -650]),
    }),
    map2: group(
      {
        room: picture(backdrop('washroom')),
        ...pair(real, fake, ['真帅哥', '假帅哥']),
        later: picture(
          curtain,
          { at: [188, -122], hidden },
          { text: words('一个月后', { letters: 54, color: '#ffffff' }) },
        ),
      },
      { hidden },
    ),
    map3: group(
      {
        court: picture(backdrop('gym')),
        one: figure(fan('ponytail', 'pink'), { at: [-290, -330], scale: 0.75 }),
        other: figure(fan('bob', 'sky'), { at: [-175, -330], scale: 0.75 }),
        shiningParticle: picture('confetti', { at: [0, 350], size: 640, hidden, has: [component('NodeAnimation')] }),
      },
      { hidden },
    ),
    map4: group(
      {
        court: picture(backdrop('gym')),
        one: figure(fan('ponytail', 'pink'), { at: [60, -330], scale: 0.75 }),
        other: figure(fan('bob', 'sky'), { at: [310, -330], scale: 0.75 }),
      },
      { hidden },
    ),
  },
});
