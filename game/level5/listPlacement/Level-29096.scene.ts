// Most people have an order for dressing, and one of them saves the world with his pants outside.
// Somebody cries for help outside: he dresses in the only lavatory, and she has a space suit on.
// Who goes to the office today is not the one in the suit: he can't read his calendar without glasses.

import { dot, line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { onCloth, rolePagesScene } from './rolePages.scene.ts';

/** A glass helmet: whoever wears it looks out of it. */
const glassHelmet = drawing(
  () =>
    dot(0, 0, 108, '#bfe6ff', 'opacity=".2"') +
    dot(0, 0, 108, 'none', 'stroke="#ffffff" stroke-width="13"') +
    shape('-70,-52 -34,-84 -22,-76 -58,-40', '#ffffff', 'opacity=".8"') +
    oval(0, 100, 76, 17, '#e4e8f2') +
    line('-62,100 0,110 62,100', '#ff8a3c', 7),
);

/** It hangs there all the time. */
const calendar = drawing(() => rect(-68, -62, 136, 124, '#ffffff', 8) + rect(-68, -62, 136, 34, '#e8304f', 8));

/**
 * Worn in three places: the opening view, the astronaut's third gift and the finale, so she looks
 * alike in all of them. The gift waits for both the nappy and the long-sleeved top, because this
 * covers them and nothing could go under it afterwards. The orange collar goes with the orange
 * cord drawn at the foot of the glass helmet. The hero's tights use the same soldier cut, but
 * without ease and loose.
 */
const SPACE_SUIT = {
  wear: 'soldier',
  color: 'white',
  print: 'stripes',
  printColor: '#d5dbe8',
  collar: 'orange',
  ease: 7,
  loose: 1,
} as const;
/**
 * Centred on the face, not on top of the head, because the drawing is a ball around its own
 * origin: radius 108, filled at an opacity of 0.2 so that her face shows through. The same drawing
 * serves as the icon of the gift. It comes after the suit, which could not be pulled over it.
 */
const GLOBE = { icon: glassHelmet, at: 'face', size: 250, dy: -8 } as const;
/**
 * Pinned to the chest as a picture, so it doesn't replace a garment as a wear entry does. That
 * suits the knight, who keeps his grey pyjamas on in the view, on his page and in the finale. His
 * gifts have no after, so they can be given in any order.
 */
const ARMOUR = { icon: 'draw:armour', at: 'chest', size: 190, dy: 10 } as const;
/**
 * The cooking pot from the list, turned by 180 so that it sits upside down on his head. The gift's
 * icon is the plain pot, the right way up, and only what he wears uses this version. The offset of
 * -96 belongs to this size and turn: change either and the pot has to be placed again.
 */
const HELMET = { icon: drawProp('pot', { open: 1 }), at: 'head', size: 180, turn: 180, dy: -96 } as const;

/** Whoever puts them on can't see it. */
const oddSocks = drawing(() =>
  [-1, 1]
    .map(side => {
      // One sock is yellow and the other blue, so they can't pass for a pair. For side -1 the leg
      // runs from -45 to -15, for side 1 from 15 to 45. The foot is centred at 34, 4 further out
      // than the leg, so the toes point apart, and with a radius of 25 the feet stay 18 from each
      // other. The sock gift names this drawing under without, tied to the leather shoes, which
      // hide it.
      const colour = side < 0 ? '#ffc62e' : '#3f8fe0';
      return rect(side * 30 - 15, -22, 30, 22, colour, 8) + oval(side * 34, -4, 25, 12, colour);
    })
    .join(''),
);

/**
 * Carried by the man in the opening view, yet it is a gift of the fourth person, and the man on
 * the first page declines it. The view is therefore no full guide to who gets what.
 */
const BRIEFCASE = { icon: 'briefcase', at: 'handRight', size: 120 } as const;
/**
 * Held on her page and in the finale, but not in the opening view, where her slots stop at the
 * suit and the helmet.
 */
const FLAG = { icon: 'triangular-flag', at: 'handRight', size: 120 } as const;
/**
 * Goes in the right hand, which leaves the left one free for the scratcher. He ends up holding
 * both.
 */
const SWORD = { icon: 'draw:sword', at: 'handRight', size: 210 } as const;
/**
 * The left hand is needed here, as the sword has the right one, and either may be given first.
 */
const SCRATCHER = { icon: 'draw:backScratcher', at: 'handLeft', size: 110 } as const;

/**
 * The order of dressing lives in after, and each gift that has it also has an early line for being
 * offered too soon. The tie waits for the shirt and the jacket for the tie, so shirt, tie, jacket
 * is the one order for those three, while the glasses fit in anywhere. People who wear nothing get
 * their first clothes from insteadOf, such as the pyjamas that the shirt replaces. Keys in after,
 * without and declines are exact gift names. The hero in the finale repeats the tights, shorts and
 * cape of page four as literals, so change them in both places.
 */
export default rolePagesScene({
  id: 29096,
  name: '先穿哪件好',
  title: '按顺序穿好四个人',
  TimerNum: 200,
  levelType: '搞笑',
  view: {
    at: [0, 10],
    width: 740,
    of: {
      room: picture(backdrop('bedroom')),
      early: figure(person('man', { wears: 'suit', color: 'navy', mood: 'sleepy', slots: { case: BRIEFCASE } }), {
        at: [-235, -330],
        scale: 0.92,
      }),
      starry: figure(
        person('woman', { hair: 'short', wears: 'nothing', mood: 'happy', slots: { suit: SPACE_SUIT, globe: GLOBE } }),
        { at: [0, -330], scale: 0.92 },
      ),
      knightly: figure(
        person('man', { hair: 'long', wears: 'pyjamas', color: 'grey', mood: 'smug', slots: { ARMOUR, HELMET } }),
        { at: [235, -330], scale: 0.92 },
      ),
    },
  },
  loses: {},
  bubbles: {
    hero: { at: [-240, 110], who: 'heroSk' },
    astronaut: { at: [-20, 120], who: 'astronautSk', tail: 'right' },
  },
  lines: {
    win: ['hero', '来了来了，谁喊的救命'],
    win2: ['astronaut', '我，你占着厕所换衣服'],
    win3: ['astronaut', '让开，哎，先脱哪件来着'],
  },
  pages: [
    {
      name: '赶早班的小伙',
      who: { role: 'man', wears: 'nothing', shoes: 'none', mood: 'sleepy' },
      place: backdrop('bedroom'),
      behind: {
        calendar: picture(calendar, { at: [215, 92], scale: 0.85 }),
        sunday: words('星期天', { letters: 29, color: '#e8304f' }, { at: [215, 81] }),
      },
      asks: '三分钟后出门，今天肯定上班',
      refuses: '这不是我的，我室友的吧',
      declines: {
        公文包: '包里还有上周的包子，不带',
        紧身衣: '穿这个上班，楼下得喊救命',
        秋衣: '像我妈挑的，我要带扣子的',
      },
      thanks: '齐了，今天星期天',
      gifts: [
        {
          name: '衬衫',
          icon: 'shirtFront',
          says: '昨晚熨好的，早上多睡两分钟',
          worn: { wear: 'casual', color: 'white', sleeve: 'long', collar: 'cream', buttons: 'grey' },
          insteadOf: { wear: 'pyjamas' },
        },
        {
          name: '领带',
          icon: 'necktie',
          after: '衬衫',
          early: '光脖子打领带，像狗遛自己',
          worn: { icon: 'draw:necktie', at: 'chest', size: 90 },
        },
        {
          name: '西装',
          icon: 'suit',
          after: '领带',
          early: '西装一扣，里面就塞不进去了',
          worn: { wear: 'suit', color: 'navy' },
        },
        {
          name: '袜子',
          icon: 'icon:socks',
          says: '左边有，右边也有，算一双',
          worn: { shoes: 'flats', color: 'sky' },
          without: { name: '皮鞋', worn: { icon: oddSocks, at: 'feet', size: 100, dy: 28 } },
        },
        {
          name: '皮鞋',
          icon: 'icon:mans-shoe',
          after: '袜子',
          early: '光脚穿皮鞋，一走一个响',
          worn: { shoes: 'loafers', color: 'brown' },
        },
        { name: '眼镜', icon: 'icon:glasses', says: '看清了，不敢信', worn: { look: 'glasses' } },
      ],
      done: { back: picture('icon:zzz', { at: [150, -120], size: 120 }) },
    },
    {
      name: '宇航员',
      who: { role: 'woman', hair: 'short', wears: 'nothing', shoes: 'boots', mood: 'happy' },
      place: backdrop('meadow', 'evening'),
      behind: { rocket: picture('icon:rocket', { at: [185, -120], size: 360, angle: 45 }) },
      asks: '五分钟后升空，穿错了不能回来换',
      refuses: '上天用不着这个',
      declines: { 红裤衩: '好看，可它装不下六个小时', 铁帽: '戴上一片黑，月亮在哪呢' },
      thanks: '都穿好了，哎，我想上厕所',
      cheers: { motion: 'scared', mood: 'worried' },
      gifts: [
        {
          name: '纸尿裤',
          icon: 'diaper',
          says: '别笑，六个小时呢',
          worn: { wear: 'shorts', color: 'white' },
          insteadOf: { wear: 'trousers', color: 'denim' },
        },
        {
          name: '秋衣',
          icon: outfit('top', { color: 'red', sleeve: 'long' }),
          says: '我妈说，天上没暖气',
          worn: { wear: 'top', color: 'red', sleeve: 'long' },
          insteadOf: { wear: 'tshirt', color: 'sky' },
        },
        {
          name: '航天服',
          icon: 'spaceSuit',
          after: ['纸尿裤', '秋衣'],
          early: '等等，里面两样还没穿齐',
          worn: SPACE_SUIT,
        },
        {
          name: '头盔',
          icon: glassHelmet,
          after: '航天服',
          early: '先戴头盔，衣服就套不过头了',
          says: '鼻子痒，早说呀',
          worn: GLOBE,
        },
        {
          name: '小红旗',
          icon: 'icon:triangular-flag',
          says: '插月亮上，占个车位',
          worn: FLAG,
        },
      ],
      done: { toilet: picture('toilet', { stands: [-250, -335], size: 190 }) },
    },
    {
      name: '骑士',
      who: { role: 'man', hair: 'long', wears: 'pyjamas', color: 'grey', shoes: 'loafers', mood: 'smug' },
      place: backdrop('meadow'),
      behind: { steed: picture('icon:horse', { stands: [210, -335], size: 260 }) },
      asks: '睡衣不换了，外面全套铁的就行',
      refuses: '骑士不带这个上阵',
      declines: { 披风: '马说，要飞你找别人' },
      thanks: '威风，就是上不去马',
      gifts: [
        {
          name: '铁甲',
          icon: 'armour',
          says: '隔着睡衣，嘶，还是凉',
          worn: ARMOUR,
        },
        {
          name: '铁帽',
          icon: 'pot',
          says: '早上还煮过粥',
          worn: HELMET,
        },
        { name: '宝剑', icon: 'sword', worn: SWORD },
        {
          name: '痒痒挠',
          icon: 'backScratcher',
          says: '铁甲一穿，后背准痒',
          worn: SCRATCHER,
        },
      ],
      done: { stool: picture('stool', { stands: [55, -335], size: 90 }) },
    },
    {
      name: '飞侠叔叔',
      who: { role: 'father', wears: 'nothing', shoes: 'boots', mood: 'worried' },
      place: backdrop('washroom'),
      asks: '门外喊救命，先穿哪件来着',
      refuses: '带着它飞不快',
      thanks: '换好了，谁敲门敲得这么急',
      declines: { 眼镜: '一起飞就掉，上回砸了只鸽子' },
      things: {
        raw_19: group({
          jacket: picture(outfit('suit', { color: 'grey' }), { at: [160, -285], size: 165, angle: 78 }),
          tie: picture('necktie', { at: [190, -265], size: 76, angle: 60 }),
        }),
      },
      gifts: [
        {
          name: '紧身衣',
          icon: onCloth(outfit('soldier', { color: 'sky' })),
          says: '吸气，再吸，好了别呼',
          worn: { wear: 'soldier', color: 'sky', collar: 'sky', buttons: 'sky', to: 'waist', drop: 14 },
          insteadOf: { wear: 'pyjamas' },
        },
        {
          name: '红裤衩',
          icon: drawProp('shorts', { color: 'red' }),
          after: '紧身衣',
          early: '裤衩先穿，那是普通人',
          worn: { icon: 'draw:shorts', color: 'red', at: 'chest', size: 122, dy: 92 },
        },
        {
          name: '披风',
          icon: drawProp('cape', { color: 'gold' }),
          after: '紧身衣',
          early: '披风下面总得有点啥',
          worn: { look: 'cape', color: 'gold' },
        },
        {
          name: '公文包',
          icon: 'icon:briefcase',
          after: '紧身衣',
          early: '穿睡衣拎包，像被老板赶出来的',
          says: '救完人，还得回去开会',
          worn: BRIEFCASE,
        },
      ],
      done: { knocks: picture('exclamation', { at: [-250, 60], size: 130 }) },
    },
  ],
  finale: {
    lavatory: picture(backdrop('washroom')),
    heroSk: figure(
      person('father', {
        wears: 'nothing',
        shoes: 'boots',
        mood: 'smug',
        slots: {
          suit: { wear: 'soldier', color: 'sky', collar: 'sky', buttons: 'sky', to: 'waist', drop: 14 },
          pants: { icon: 'draw:shorts', color: 'red', at: 'chest', size: 122, dy: 92 },
          cape: { look: 'cape', color: 'gold' },
          briefcase: BRIEFCASE,
        },
        acts: { animation: 'handsOnHips', at_win2: { motion: 'still', mood: 'shy' } },
      }),
      { at: [-275, -335], scale: 0.78 },
    ),
    astronautSk: figure(
      person('woman', {
        hair: 'short',
        wears: 'nothing',
        shoes: 'boots',
        mood: 'scared',
        slots: { suit: SPACE_SUIT, globe: GLOBE, flag: FLAG },
        acts: { animation: { motion: 'shake', mood: 'scared' }, at_win3: { motion: 'scared', mood: 'worried' } },
      }),
      { at: [-55, -335], scale: 0.78 },
    ),
    knightSk: figure(
      person('man', {
        hair: 'long',
        wears: 'pyjamas',
        color: 'grey',
        shoes: 'loafers',
        mood: 'worried',
        slots: { armour: ARMOUR, helmet: HELMET, sword: SWORD, scratcher: SCRATCHER },
        acts: { animation: { motion: 'still', mood: 'worried' } },
      }),
      { at: [165, -335], scale: 0.76 },
    ),
  },
});
