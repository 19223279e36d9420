// A reader wakes up as the villainess of the novel that she laughed at.
// The emperor wants her out, until he hears three words of English.

import { byItself, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, seatIn, window, words } from '../../../workshop/kit/index.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { carried, eventScene, touched } from '../eventScene/eventScene.scene.ts';
import { wordCards } from './wordCards.scene.ts';

/**
 * Lets an object literal say just `hidden`. It marks what the opening or a later step reveals,
 * such as the cards, the changed things and the standing reader.
 */
const hidden = true;
/**
 * The sleeper and both halves of the bed are placed from this one point, so the bed moves as a
 * whole. The halves stand 5 lower, at y -260, and share the scale 1.05 with the seat. The sleeper
 * is listed between the back and the front, which lets the front cover her.
 */
const BED = [-205, -255] as const;

const sleeper = person('consort', {
  hair: 'tangled',
  wears: 'pyjamas',
  color: 'white',
  mood: 'asleep',
  pose: 'desk',
  acts: { at_10004: { motion: 'still', mood: 'worried' } },
});
/**
 * The heroine once she is up. Her four slots start hidden, and the level reveals them one at a
 * time: the hair at step 2, the dress at step 3, the crown at step 9 and the makeup at step 10.
 * The first two also hide the parts called hair and clothes that they replace, while crown and
 * makeup simply go on top. The picture in `view` uses the same person, so there she wears her
 * pyjamas with all four slots still hidden.
 */
const reader = person('consort', {
  hair: 'tangled',
  wears: 'pyjamas',
  color: 'white',
  mood: 'worried',
  slots: {
    nvtou2: { hair: 'palace', color: 'black', hidden },
    nvshenti2: { wear: 'palace', color: 'red', hidden },
    nvtouguan: { look: 'phoenixHat', hidden },
    nvzhuang: { look: 'makeup', hidden },
  },
  acts: { at_10007: { motion: 'wave', mood: 'happy' }, at_10008: { motion: 'happy', mood: 'joy' } },
});
/**
 * Used both for the picture in `view` and for the figure that step 11 brings in. His acts are
 * named after lines; 10006 has none of its own. The book is not hidden, so he holds it in both
 * places.
 */
const emperor = person('emperor', {
  mood: 'sleepy',
  slots: { shu: { icon: 'open-book', at: 'handLeft', size: 110 } },
  acts: {
    at_10005: { motion: 'point', mood: 'angry' },
    at_10008: { motion: 'happy', mood: 'cry' },
    at_10009: { motion: 'happy', mood: 'joy' },
  },
});
/**
 * The reader in her own bedroom, seen only inside map1. Two acts are named after her lines, while
 * yun belongs to no line: the opening plays it by name after she has spoken and before map1 is
 * hidden.
 */
const fan = person('woman', {
  hair: 'long',
  wears: 'pyjamas',
  color: 'sky',
  mood: 'smug',
  slots: { xiaoshuo: { icon: 'mobile-phone', at: 'handRight', size: 90 } },
  acts: {
    at_10001: { motion: 'laugh', mood: 'joy' },
    at_10002: { motion: 'idle', mood: 'love' },
    yun: { motion: 'faint', mood: 'love' },
  },
});

/**
 * The closed and the open door share this place, so that swapping them looks like one door moving.
 * It stands on y -215 and is 300 high, which puts its middle at -65, where area11 lies to catch
 * the card. Moving the door means moving that area too, as well as the point in the level where
 * the visitors come and go.
 */
const DOOR = { stands: [310, -215], size: [150, 300] } as const;
/**
 * Shared by the closed and the open dressing table, which trade places when the drawer has been
 * held long enough. The open one is drawn with nothing inside, since the compact is a picture of
 * its own, area10, that has to react to a card and then give way to fenhe at the same spot.
 */
const TABLE = { stands: [55, -215], size: 170 } as const;

/**
 * The number of a step links its parts: before_5 is what she finds, area5 catches the card and
 * after_5 is what it becomes. Ten cards are dealt for ten uses: steps 1 to 8, the compact and the
 * door. Step 9 needs the crown instead and step 10 ends with fenhe, so neither is finished by a
 * card. area2 and area3 stay hidden until she stands there, and area8 until the shutters are open.
 * `goes` moves nodeTalk3 at steps 1 and 11, as the speaker herself changes place.
 */
export default eventScene({
  id: 27298,
  name: '穿书成恶毒妃子',
  title: '把寝宫和自己都变好',
  closes: '10009',
  sounds: { magic: { sound: 'sparkle' } },
  levelType: '变美',
  view: {
    at: [0, -75],
    width: 720,
    of: {
      room: picture(backdrop('palace')),
      nv: figure(reader, { at: [-130, -440], scale: 0.95 }),
      huangdi: figure(emperor, { at: [150, -440], scale: 0.95 }),
    },
  },
  bubbles: {
    nodeTalk: { at: [-235, -20], who: 'before_1' },
    nodeTalk2: { at: [275, 85], who: 'taijian', tail: 'right', mood: 'smug' },
    nodeTalk3: { at: [-235, -20], who: ['before_1', 'nv'] },
    talkFan: { at: [60, 110], who: 'duzhe' },
    talkEmperor: { at: [300, 105], who: 'huangdi', tail: 'right', mood: 'angry' },
  },
  lines: {
    '10001': ['talkFan', '这么俗的小说也能拍成剧，还爆了'],
    '10002': ['talkFan', '不过这个男二，是真的帅'],
    '10003': ['nodeTalk2', '娘娘醒醒，皇上今晚翻了您的牌子'],
    '10004': ['nodeTalk', '我穿进书里了，还是活不过一章的坏妃子'],
    wish_5: ['nodeTalk3', '有样东西，皇上看见准吃醋'],
    wish_10: ['nodeTalk3', '脸太素，粉都在梳妆台里'],
    wish_8: ['nodeTalk3', '窗外有人念诗，书里就他害我'],
    wish_11: ['nodeTalk3', '都收拾好了，皇上咋还不进来'],
    not_2: ['nodeTalk', '人还躺着呢，先把我变起来'],
    not_3: ['nodeTalk', '人还躺着呢，先把我变起来'],
    not_LSlide8: ['nodeTalk', '人还躺着呢，够不着窗户'],
    not_RSlide9: ['nodeTalk', '人还躺着呢，够不着帘子'],
    not_longClick10: ['nodeTalk', '人还躺着呢，够不着抽屉'],
    not_11: ['nodeTalk3', '别开门，还有东西没收拾完'],
    win: ['talkEmperor', '爱妃，快来讲故事，念到第三页了'],
    '10005': ['talkEmperor', '咋又是你，拖出去'],
    '10006': ['talkEmperor', '算了，旁边打个地铺'],
    '10007': ['nodeTalk3', 'How are you'],
    '10008': ['talkEmperor', 'Fine, thank you. And you'],
    '10009': ['talkEmperor', '老乡呀，那个SOS是朕写的'],
  },
  vain: {
    hua: ['nodeTalk3', '皇上画的汉堡，好着呢，不用变'],
    area10: ['nodeTalk3', '这点粉不够用，先变一变'],
    before_4: ['nodeTalk3', '皱成这样没法穿，连床一起变'],
    area11: { else: ['nodeTalk3', '光敲不行，门也得变个样'] },
    LSlide8: ['nodeTalk3', '窗户往左边推，外面好像有人'],
    RSlide9: ['nodeTalk3', '帘子后面金光闪闪的，往右拉开'],
    longClick10: ['nodeTalk3', '抽屉卡住了，得按久一点'],
    brought: ['nodeTalk3', '这个不用变，书里没写它坏'],
  },
  goes: { 1: { nodeTalk3: [155, 60] }, 11: { nv: [45, -500], nodeTalk3: [45, 60] } },
  steps: chapter(1, [
    { id: 1, tips: '拖动变给女生', says: ['nodeTalk3', '先起床，我得活到第二章'] },
    { id: 2, tips: '拖动变给右边女生的头', says: ['nodeTalk3', '刚才那头发，小鸟都想住进来'] },
    { id: 3, tips: '拖动变给右边女生的衣服', says: ['nodeTalk3', '红的好，剧情再坏也喜庆'] },
    { id: 4, tips: '拖动变给乱糟糟的床', says: ['nodeTalk3', '衣服叠好，像个好人睡过的床'] },
    { id: 5, tips: '拖动变给化妆桌上的情书', says: ['nodeTalk3', '写给王爷的信，变成花就没证据了'] },
    { id: 6, tips: '拖动变给地上的碎片（碎瓷器）', says: ['nodeTalk3', '她发脾气摔的，一个够我半年工资'] },
    { id: 7, tips: '拖动变给地上巨大的SOS', says: ['nodeTalk3', '谁写的SOS，难道还有人穿来过'] },
    { id: 8, tips: '左滑打开窗，|拖动变给窗外的男人', says: ['nodeTalk3', '男主靠不住，换成女主当闺蜜'] },
    { id: 9, tips: '右滑门帘，|拖动金饰品给女生的头', says: ['nodeTalk3', '隔三条街，都知道是我来了'] },
    {
      id: 10,
      tips: '长按打开化妆镜下的抽屉，|拖动变给粉盒。然后|将粉盒拖动给女主',
      says: ['nodeTalk3', '书上说皇上爱浓妆，晚上省灯笼'],
    },
    {
      id: 11,
      after: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
      tips: '拖动变给门',
      says: ['nodeTalk3', '都收拾好了，让他进来吧'],
    },
  ]),
  game: {
    room: picture(backdrop('room', 'festive')),
    frame: picture('windowFrame', { at: [-205, 175], size: [245, 220] }),
    outside: window(
      [190, 190],
      {
        garden: picture(backdrop('village', 'evening'), { scale: 0.45, at: [0, -40] }),
        before_8: figure(person('scholar', { mood: 'smug' }), { at: [0, -265], scale: 0.6 }),
        after_8: figure(person('servant', { mood: 'joy' }), { at: [0, -265], scale: 0.6, hidden }),
      },
      { at: [-205, 175] },
    ),
    area8: area([190, 190], { at: [-205, 175], hidden }),
    LSlide8: touched('shutters', { at: [-205, 175], size: 225 }),
    niche: picture('wallShelf', { stands: [40, 150], size: 170 }),
    move9: carried(byItself({ look: 'phoenixHat' }), { at: [40, 215], size: 120, hidden }),
    RSlide9: touched(drawProp('curtains', { color: 'red' }), { at: [40, 225], size: [190, 170] }),
    // Painted by somebody who comes from where she comes from.
    hua: picture('pictureFrame', { at: [215, 185], size: 130 }, { bao: picture('icon:hamburger', { size: 64 }) }),
    before_11: picture('door', DOOR),
    after_11: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden }),
    area11: area([130, 300], { at: [315, -65] }),
    bedBack: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] - 5], scale: 1.05 }),
    before_1: figure(sleeper, seatIn('bed', BED, sleeper, 1.05)),
    bedFront: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] - 5], scale: 1.05 }),
    before_4: picture(outfit('palace', { color: 'green' }), { at: [-160, -180], size: 120, angle: 80 }),
    after_4: picture(drawProp('quilt', { folded: 1, color: 'green' }), { stands: [-170, -215], size: 120, hidden }),
    area1: area([130, 150], { at: [-290, -120] }),
    area4: area([210, 130], { at: [-170, -215] }),
    taizi: picture('dressingTable', TABLE),
    kaitai: picture(drawProp('dressingTable', { open: 1, inside: [] }), { ...TABLE, hidden }),
    before_5: picture('icon:love-letter', { at: [25, -115], size: 78 }),
    after_5: picture('icon:rose', { at: [-6, -104], size: 62, hidden }),
    area5: area([90, 90], { at: [25, -115] }),
    longClick10: touched([120, 60], { at: [55, -170] }),
    before_6: picture('shards', { at: [-60, -455], size: 150 }),
    after_6: picture('vase', { stands: [-60, -490], size: 90, hidden }),
    area6: area([150, 90], { at: [-60, -435] }),
    before_7: words('SOS', { letters: 96, color: '#d8232f' }, { at: [-250, -430], angle: 8 }),
    area7: area([200, 110], { at: [-250, -430] }),
    nv: figure(reader, { at: [212, -500], scale: 0.82, hidden }),
    area3: area([150, 230], { at: [212, -330], hidden }),
    area2: area([150, 170], { at: [212, -120], hidden }),
    area10: picture('compact', { at: [62, -150], size: 74, hidden }),
    fenhe: carried('makeup', { at: [62, -150], size: 90, hidden }),
    ren3: figure(person('servant'), { at: [150, -455], scale: 0.72, hidden }),
    taijian: figure(person('eunuch'), { at: [275, -430], scale: 0.78, hidden }),
    huangdi: figure(emperor, { at: [300, -330], scale: 0.8, hidden }),
    cards: { ...wordCards('变', 10, [0, -590]), place: { hidden } },
    map1: group({
      home: picture(backdrop('bedroom', 'night')),
      duzhe: figure(fan, { at: [0, -420], scale: 1.05 }),
    }),
  },
});
