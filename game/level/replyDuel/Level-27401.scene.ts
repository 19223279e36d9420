// Breakfast is for guests of the hotel only, and seven who are none
// have an appetite. So has the man who says that he is the boss.

import { path } from '../../../art/draw.ts';
import { animal, drawing, drawUi, person } from '../../../art/index.ts';
import {
  backdrop,
  carried,
  conversation,
  figure,
  group,
  picture,
  touched,
  window,
  words,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, SPRAY, SPRAYS } from './replyDuel.scene.ts';

/**
 * A shorthand for entries that start out of sight, among them the visitors through THERE, both
 * owners, the television, the two touch boxes of the deeds, and the slots that a found act brings
 * out.
 */
const hidden = true;
/**
 * The one spot where all seven visitors stand, one at a time, hence hidden. The spread comes
 * first, so at, scale and hidden here win over those of ON_RIGHT. The negative width mirrors the
 * figure, which turns it round to the guard on the left. Mirroring also reaches what lies inside a
 * group: in ren6 the dog has a scale of 1.5 of its own, so it ends up about 1.59 high and flipped.
 * Figures drawn one by one need no flip of their own.
 */
const THERE = { ...ON_RIGHT, at: [160, -465], scale: [-1.06, 1.06], hidden } as const;
/**
 * The fright of a visitor who is found out. It has the name of the act, so ren1 and ren7 take it
 * in shorthand, while ren4 and ren5 spread it and add what is shown and hidden: the old man loses
 * gun and gets shao. The others write their own, since the man with the suitcase stands still and
 * the one in the apron turns his back. In ren6 it belongs to the dog, not to the man in the coat.
 */
const found = { motion: 'scared', mood: 'shocked' } as const;
/**
 * Gives every speaker on stage the same talk act except the dog, which has its own with a merry
 * mood. It is spread first, so acts written after it, and those of SPRAYS for the guard, would win
 * if they had the same name.
 */
const ACTS = { talk: 'talk' } as const;

/**
 * Used twice, as the spoken news and as the text on the television, so voice and screen cannot
 * differ. Twelve characters at 40 are about 480 wide. Centred at x 510 they begin near 270, just
 * past the right edge of the window, which is 520 wide and ends at 260. A longer headline would
 * already show at rest and needs a larger x, and the 4 seconds set for the voice may need to grow
 * as well.
 */
const NEWS = '酒店早餐三分钟被外人吃光';

/** From his shoulder into the bin. */
const arm = drawing(
  () =>
    path('M0 0Q130 -20 108 150', 'none', 'stroke="#ffc83d" stroke-width="38" stroke-linecap="round"') +
    path('M108 150V236', 'none', 'stroke="#ffd3b0" stroke-width="24" stroke-linecap="round"'),
  () => ({ x: 0, y: 0, width: 130, height: 250 }),
);

/**
 * The visitors ren1 to ren7 follow the order of the steps. Several words lean on the pictures: the
 * first reply cites the sign with two floors, and the fourth names three lunch boxes, which are
 * the slots fanhe, fanhe2 and fanhe3, stacked 50 apart. In the sixth step the answer names
 * gou_talk, because the dog speaks there and not the man, and at_601 lets the guard hold out the
 * bone. Steps 5 and 7 are solved by their deeds, on guaizhang and by dragging waimaibao to
 * lajitong, so their replies do not lead on.
 */
export default conversation({
  id: 27401,
  name: '又来一批假旅客',
  title: '查出来混早餐的人',
  set: { doubleTapSeconds: 0.6 },
  loses: { at: 'end' },
  levelType: '真假',
  view: {
    at: [0, -80],
    width: 750,
    of: {
      hotel0: picture(backdrop('restaurant')),
      guard0: figure(person('policeman', { mood: 'neutral' }), { at: [-230, -465], scale: 1.02 }),
      boss0: figure(
        person('boss', { mood: 'smug', slots: { bun: { icon: 'draw:steamedBun', at: 'face', dy: 62, size: 84 } } }),
        {
          at: [20, -450],
        },
      ),
      dog0: figure(animal('dog', { mood: 'happy' }), { at: [250, -440], scale: 1.4 }),
    },
  },
  bubbles: {
    boy_talk: { ...leftTalk(140), who: 'baoan' },
    girl_talk: { at: [160, 150], tail: 'right', who: 'anybody' },
    gou_talk: { at: [160, 150], tail: 'right', voice: 'man', who: 'anybody' },
    laoban_talk: { at: [60, 140], tail: 'right', who: 'laoban' },
    zhen_talk: { at: [260, 140], tail: 'right', who: 'zhenlaoban' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  sounds: {
    bgm: { music: 'playful' },
    shengshou: { sound: 'boing' },
    news: { says: NEWS, voice: 'woman', seconds: 4 },
  },
  lines: {
    start: ['laoban_talk', '早餐只给住店的吃，一个外人也别放'],
    start2: ['boy_talk', '老板放心，我眼睛尖着呢'],
    found: ['boy_talk', '又一个混早饭的'],
    clear: ['boy_talk', '没问题，里面请，包子刚出锅'],
    lose: ['laoban_talk', '六十个包子，就给我剩一个'],
    win: ['laoban_talk', '干得好，这下没人跟我抢了'],
    win2: ['boy_talk', '老板慢用，六十个包子都是你的'],
    win3: ['zhen_talk', '他是谁，我才是老板呀'],
    win4: ['laoban_talk', '别急，我打包完就走'],
  },
  steps: [
    {
      asks: '我住五楼，风景可好了',
      replies: [
        ['问楼层', '五楼？牌子上写着本店共两层', '那，那我住的是隔壁楼'],
        ['问早饭', '你早饭想吃什么', '包子，一看就是住店的吧'],
        ['问天气', '昨晚下雨了没有', '下了，淋了我一，一会'],
      ],
    },
    {
      asks: '我刚退房，箱子里全是衣服',
      replies: [
        ['开箱子', '箱子轻飘飘的，打开看看', '空的，这不是来装包子嘛'],
        ['看机票', '机票给我看看', '我坐的是船'],
        ['夸衣服', '你这身衣服不错', '谢谢，就这一件'],
      ],
    },
    {
      asks: '我是来开会的，就不转身了',
      replies: [
        ['请转身', '麻烦你转个身', '面馆的围裙，忘了解'],
        ['请坐下', '你先坐下歇会', '坐下好，离包子近'],
        ['请签到', '在这签个到', '签好了，领导，开饭吧'],
      ],
    },
    {
      asks: '我就吃一小口，你看我多瘦',
      replies: [
        ['掏口袋', '口袋鼓鼓的，掏出来看看', '三个饭盒，一个装一小口'],
        ['称体重', '你有多重', '早上九十，中午一百'],
        ['看牙口', '张嘴看看', '啊，你看，能吃能喝'],
      ],
    },
    {
      asks: '大爷腿脚不好，全靠这根拐棍',
      replies: [
        ['扶进去', '大爷，我扶您进去', '好孩子，先扶到粥那边'],
        ['搬椅子', '大爷，给您搬把椅子', '搬到包子边上就行'],
        ['问年纪', '大爷今年多大了', '吃饱了再告诉你'],
      ],
      deed: '这拐棍一抽开，是把大勺子',
      tips: '双击大爷的拐棍',
    },
    {
      asks: '我是人，汪，往里走走行不行',
      replies: [
        ['扔骨头', '看，骨头', ['gou_talk', '汪，我不装了']],
        ['问名字', '你叫什么名字', '免贵姓汪，汪先生'],
        ['握个手', '来，握个手', '手凉，隔着袖子握吧'],
      ],
    },
    {
      asks: '送外卖的，这份给二楼客人',
      replies: [
        ['让他上楼', '行，上楼右转', '右转是餐厅，我熟'],
        ['问菜名', '送的什么菜', '还没装呢，我是说，保密'],
        ['给他倒水', '辛苦了，喝口水', '不喝，留着肚子'],
      ],
      deed: '空盒子，我帮你扔了',
      tips: '拖动外卖袋到垃圾桶',
    },
  ],
  game: {
    hotel: picture(backdrop('restaurant')),
    paizi: picture(
      drawUi('pill', 230, 66),
      { at: [-130, 366] },
      { louceng: words('本店共两层', { letters: 36, color: '#ffd23f' }, { at: [0, 2] }) },
    ),
    changshou: picture(arm, { at: [205, -120], anchor: [0, 1], hidden }),
    waimaidai2: picture('icon:takeout-box', { at: [313, -350], size: 120, hidden }),
    lajitong: picture('bin', { stands: [318, -470], size: 110 }),
    visitors: group({
      ren1: figure(
        person('woman', {
          wears: 'pyjamas',
          slots: { card: { icon: 'key', at: 'handLeft', size: 70 } },
          acts: { ...ACTS, found },
        }),
        THERE,
      ),
      ren2: figure(
        person('man', {
          wears: 'trenchCoat',
          slots: {
            xiangzi: { icon: 'draw:suitcase', at: 'handLeft', size: 190, grip: [0.5, 0.03] },
            xiangzi2: { icon: 'draw:suitcase', drawn: { open: 1, inside: [] }, at: 'handLeft', size: 190, hidden },
          },
          acts: { ...ACTS, found: { motion: 'still', mood: 'shocked', shows: ['xiangzi2'], hides: ['xiangzi'] } },
        }),
        THERE,
      ),
      ren3: figure(
        person('chef', {
          wears: 'suit',
          slots: { hat: { look: 'glasses' }, weiqun: { wear: 'apron', color: 'white', hidden } },
          acts: { ...ACTS, found: { motion: 'still', view: 'back', shows: ['weiqun'] } },
        }),
        THERE,
      ),
      ren4: figure(
        person('woman', {
          hair: 'bun',
          wears: 'modern',
          color: 'teal',
          slots: {
            dou1: { icon: 'bento-box', at: 'chest', size: 74, dx: 48, dy: 120 },
            fanhe: { icon: 'bento-box', at: 'handLeft', size: 120, hidden },
            fanhe2: { icon: 'bento-box', at: 'handLeft', size: 120, dy: -50, hidden },
            fanhe3: { icon: 'bento-box', at: 'handLeft', size: 120, dy: -100, hidden },
          },
          acts: { ...ACTS, found: { ...found, shows: ['fanhe', 'fanhe2', 'fanhe3'], hides: ['dou1'] } },
        }),
        THERE,
      ),
      ren5: figure(
        person('oldMan', {
          slots: {
            gun: { icon: 'white-cane', at: 'handRight', size: 180, turn: 36 },
            shao: { icon: 'spoon', at: 'handLeft', size: 120, hidden },
          },
          acts: { ...ACTS, found: { ...found, shows: ['shao'], hides: ['gun'] } },
        }),
        THERE,
      ),
      ren6: group(
        {
          h6: figure(
            person('man', {
              wears: 'trenchCoat',
              hair: 'messy',
              hairColor: 'brown',
              slots: {
                mao: { look: 'detectiveHat' },
                wei: { icon: 'draw:furTail', color: 'brown', at: 'feet', size: 150, dx: -70, dy: -110, z: -30 },
              },
              acts: ACTS,
            }),
          ),
          a6: figure(animal('dog', { acts: { talk: { motion: 'talk', mood: 'joy' }, found: 'jump' } }), {
            scale: 1.5,
            hidden,
          }),
        },
        { ...THERE, size: [260, 560], anchor: [0.5, 0] },
      ),
      ren7: figure(
        person('worker', {
          wears: 'hoodie',
          color: 'yellow',
          slots: {
            hat: { look: 'builderHat', color: 'yellow' },
            bao: { icon: 'takeout-box', at: 'handRight', size: 120 },
          },
          acts: { ...ACTS, found, shengshou: { pose: 'hide', motion: 'still', mood: 'smug' } },
        }),
        THERE,
      ),
    }),
    laoban: figure(
      person('boss', {
        slots: { bao: { icon: 'draw:steamedBun', at: 'handRight', size: 80 } },
        acts: {
          ...ACTS,
          at_lose: { motion: 'stomp', mood: 'angry' },
          at_win3: { motion: 'eat', mood: 'shocked' },
          at_win4: { motion: 'eat', mood: 'joy' },
        },
      }),
      { at: [55, -450], scale: 1, hidden },
    ),
    zhenlaoban: figure(person('teacher', { acts: { ...ACTS, at_win4: { motion: 'angry', mood: 'angry' } } }), {
      at: [270, -465],
      scale: 1,
      hidden,
    }),
    baoan: figure(
      person('policeman', {
        slots: { ...SPRAY, gu: { icon: 'bone', at: 'handRight', size: 90, hidden } },
        acts: {
          ...ACTS,
          ...SPRAYS,
          at_lose: { motion: 'still', mood: 'shy' },
          at_601: { motion: 'give', mood: 'smug', shows: ['gu'] },
          at_win3: { motion: 'still', mood: 'shocked' },
        },
      }),
      ON_LEFT,
    ),
    zhuo: picture('counter', { stands: [-200, -520], size: [310, 200] }),
    before_lose: picture('steamer', { stands: [-305, -328], size: 90 }),
    dianshi: group(
      {
        ji: picture('television', { at: [0, -60], size: 700 }),
        xinwen: window(
          [520, 70],
          { gun_txt: words(NEWS, { letters: 40, color: '#ffd23f' }, { at: [510, 0], size: [1000, 60] }) },
          { at: [0, -60] },
        ),
      },
      { hidden },
    ),
    imgNode: group({
      guaizhang: touched([290, 330], { at: [75, -330], hidden }),
      waimaibao: carried(undefined, { at: [50, -245], size: [130, 130], hidden }),
    }),
  },
});
