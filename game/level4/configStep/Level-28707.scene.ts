// She has lived in the show bedroom of a furniture shop for a month, and the manager
// unlocks. Everything gets a price, she too. He comes in pyjamas, from the show kitchen.

import { dot, line, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { backdrop, collage, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { clothesline, DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Lets an option say just `hidden`. The two tags of after_2 and the guest start out of sight this
 * way.
 */
const hidden = true;
/**
 * One drawing for the tag in the tray, the tags that stay on the goods and the big one on the page
 * lose2. The body begins at y 20 to leave room for the string, which rises to y 4. The lower,
 * darker body ends at 24 + 66 = 90 and the lighter one at 20 + 64 = 84, so a strip of 6 shows as
 * the edge. The lines in the middle form a yuan sign, and the three at the right stand for
 * writing.
 */
const tag = drawing(
  () =>
    rect(0, 24, 120, 66, '#e8a92c', 12) +
    rect(0, 20, 120, 64, '#ffd54a', 12) +
    dot(20, 52, 9, '#ffffff') +
    line('20,50 26,18 52,4', '#c0503a', 5) +
    line('50,38 62,54 74,38', '#c0392b', 7) +
    line('62,54 62,72', '#c0392b', 7) +
    line('52,56 72,56', '#c0392b', 5) +
    line('88,40 106,40', '#c0392b', 6) +
    line('88,54 106,54', '#c0392b', 6) +
    line('88,68 100,68', '#c0392b', 6),
  () => ({ x: 0, y: 0, width: 120, height: 92 }),
);

/** Whose it is can be read from the door. */
const label = drawing(() => rect(0, 0, 62, 36, '#ffffff', 5) + written('小美', 5, 4, 52, 28, '#c0392b'));
/**
 * The label is part of the picture, so the suitcase cannot be shown without her name on it. That
 * name is the reason for step 11: the lines no_11 and lose_11 and the wardrobe's own remark all
 * speak of it. The suitcase is 120 here and in the step, so the label keeps its 56.
 */
const labelled = collage(['suitcase', 0, 0, 120], [label, 0, -14, 56]);

/**
 * Spread into all six people of this scene. The ending rests on it: on win2 she asks the manager
 * why he is in pyjamas, and the win3 page shows that others live here as well. `as const` keeps
 * the two values as literal names instead of plain strings.
 */
const inPyjamas = { wears: 'pyjamas', shoes: 'slippers' } as const;

/**
 * Her face follows the steps. After the first tag, 9, she is worried, since one more would make
 * her a dummy that cannot take calls. She is shy while she puts her mother off at 12, and still
 * and neutral from 10 on, when she claims to be a dummy that does not blink.
 */
const lodger = person('woman', {
  ...inPyjamas,
  hair: 'tangled',
  mood: 'scared',
  acts: {
    at_9: { motion: 'still', mood: 'worried' },
    at_10: { motion: 'still', mood: 'neutral' },
    at_12: { motion: 'still', mood: 'shy' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'still', mood: 'cry' },
  },
});
/**
 * He comes in as the guest, hidden at first. The toothbrush in his hand prepares the line win,
 * where he asks for toothpaste instead of catching her. On lose he points angrily, and his pyjamas
 * go unexplained.
 */
const manager = person('boss', {
  ...inPyjamas,
  mood: 'sleepy',
  slots: { brush: { icon: 'toothbrush', at: 'handLeft' } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'wave', mood: 'sleepy' },
    at_win2: { motion: 'still', mood: 'shy' },
    at_lose: { motion: 'point', mood: 'angry' },
  },
});
/**
 * The manager once more, for the extra pages: he is dianzhang on win3 and dianzhang2 on lose2. The
 * bubble talk3 lists both names, so the same bubble can serve either page. He has only the talking
 * animation, as he does nothing else there.
 */
const cook = person('boss', { ...inPyjamas, mood: 'happy', acts: { animation: { motion: 'talk', mood: 'happy' } } });
/**
 * The lodger on the page win3. Pyjamas and tangled hair must stay the same as hers, or she would
 * look like another woman; only the mood and the noodles are new.
 */
const eater = person('woman', {
  ...inPyjamas,
  hair: 'tangled',
  mood: 'joy',
  slots: { mian: { icon: 'draw:cupNoodles', at: 'handRight', size: 80 } },
  acts: { animation: { motion: 'still', mood: 'joy' } },
});
/**
 * Lies over the sofa of the page win3, both at x 90, and makes sense of the line win4, which calls
 * the sofa the accountant's bed.
 */
const accountant = person('clerk', {
  pose: 'lie',
  mood: 'asleep',
  acts: { animation: { motion: 'sleep', mood: 'asleep' } },
  ...inPyjamas,
});
/**
 * Looks like the lodger on purpose: on lose2 the manager lets her stay if she works as a dummy by
 * day, and this is she, bored, with a price tag beside her.
 */
const dummy = person('woman', {
  ...inPyjamas,
  hair: 'tangled',
  acts: { animation: { motion: 'still', mood: 'bored' } },
});

/**
 * The ids are names, not the order of the list: 11 and 12 stand before 10. Keys such as after_2,
 * at_9, no_11 and lose_10, and the plays, refer to them, so renumbering a step means changing all
 * of these. The tray holds 12 tags for 13 steps, because step 11 takes the ribbon instead. Steps 9
 * and 10 both aim at the girl; `after: 9` keeps them apart. Step 10 is also a trap `unless` 12 is
 * done, since a dummy cannot answer a ringing phone. The door, 13, comes last.
 */
export default doorScene({
  id: 28707,
  name: '他马上进门',
  title: '贴完价签再开门',
  levelType: '动脑',
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [-60, 75], who: 'mainSk' },
    talk2: { at: [230, 95], who: 'guest', tail: 'right' },
    talk3: { at: [-170, 60], who: ['dianzhang2', 'dianzhang'] },
  },
  lines: {
    start: ['talk1', '完了，店长来开门了'],
    start2: ['talk1', '他不知道我住在样板间，快贴价签'],
    not_13: ['talk1', '假装没人，没价签的一看就是我的'],
    no_11: ['talk1', '等等，箱子上还写着我名字'],
    win: ['talk2', '早啊，借点牙膏'],
    win2: ['talk1', '店长，你怎么穿着睡衣'],
    win3: ['talk3', '我住隔壁样板厨房，灶台睡着暖和'],
    win4: ['talk3', '小声点，沙发是会计的床'],
    lose: ['talk2', '样板间还晾裤衩，你住这呢'],
    lose2: ['talk3', '住也行，白天得当假人'],
    nearly: ['talk2', '价签没贴全，你住这呢'],
    lose_10: ['talk2', '假人还有人打电话，你住这呢'],
    lose_11: ['talk2', '柜子里的行李箱，写着你名字'],
  },
  vain: { area_11: ['talk1', '这上头写着我名字，得包起来'], sidai: ['talk1', '这个不用包，拿来藏名字的'] },
  tray: { what: tag, count: 12, size: 100 },
  room: {
    shop: picture(backdrop('room'), { tint: '#fff1dc' }),
    sign: words('样板间', { letters: 44, color: '#c0503a' }, { at: [-60, 385] }),
    rope: picture(clothesline, { at: [-290, 208], size: 250 }),
    jiazi: picture('wallShelf', { at: [-40, 215], size: 300 }),
    men: door(),
    bed: picture('bed', { stands: [-215, -265], size: 300 }),
    zhaopian1: picture('photo', { at: [-160, 277], size: 88 }),
    zhaopian2: picture('photo', { at: [-85, 277], size: 88 }),
    after_2: group(
      { zuo: picture(tag, { at: [-160, 267], size: 56 }), you: picture(tag, { at: [-85, 267], size: 56 }) },
      { hidden },
    ),
  },
  openers: {
    guimen: {
      by: 'double',
      was: 'wardrobe',
      now: drawProp('wardrobe', { open: 1 }),
      stands: [95, -202],
      scale: 0.85,
      says: '行李箱上还写着我名字呢',
    },
  },
  things: { sidai: { what: 'icon:ribbon', at: [48, -165], size: 96, behind: 'guimen' } },
  pages: {
    win3: {
      chufang: picture(backdrop('kitchen')),
      dianzhang: figure(cook, { at: [-215, -420], scale: 0.9 }),
      nvhai: figure(eater, { at: [-20, -420], scale: 0.9 }),
      shafa: picture('sofa', { stands: [90, -610], size: 480 }),
      kuaiji: figure(accountant, { at: [90, -580], scale: 0.8 }),
    },
    lose2: {
      jie: picture(backdrop('shop')),
      jiaren: figure(dummy, { at: [60, -380], scale: 0.95 }),
      jiaqian: picture(tag, { at: [100, -230], size: 110 }),
      dianzhang2: figure(cook, { at: [-170, -420], scale: 0.9 }),
    },
  },
  scene: {
    mainSk: figure(lodger, { at: [-60, -420], scale: 0.9 }),
    mao: figure(animal('cat', { mood: 'bored' }), { at: [-190, -440], scale: 0.45 }),
    guest: figure(manager, { at: [230, -420], scale: 0.95, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动价签到床',
      says: '床上那个坑，是记忆棉',
      area: [300, 190, { at: [-215, -170] }],
      at: [-190, -200],
      gets: tag,
    },
    {
      id: 2,
      tips: '拖动价签到照片',
      says: '全家福，买一送一，送我二姨',
      area: [170, 110, { at: [-122, 277] }],
    },
    {
      id: 3,
      tips: '拖动价签到闹钟',
      says: '闹钟，每天八点五十赶我起床',
      on: [0, 230],
      size: 90,
      was: 'icon:alarm-clock',
      gets: tag,
    },
    {
      id: 4,
      tips: '拖动价签到牙刷',
      says: '牙刷，九成新，一成在我嘴里',
      on: [85, 230],
      size: 90,
      was: 'icon:toothbrush',
      gets: tag,
    },
    {
      id: 5,
      tips: '拖动价签到晾着的裤衩',
      says: '窗帘，小号的',
      at: [-290, 175],
      size: 100,
      was: 'icon:briefs',
      gets: tag,
    },
    {
      id: 6,
      tips: '拖动价签到泡面',
      says: '香薰，隔壁样板厨房半夜也这味',
      on: [-300, -440],
      size: 100,
      was: 'cupNoodles',
      gets: tag,
    },
    { id: 7, tips: '拖动价签到拖鞋', says: '地毯，分左右脚', on: [70, -445], size: 100, was: 'slippers', gets: tag },
    {
      id: 8,
      tips: '拖动价签到猫',
      says: '抱枕，自己会掉毛',
      area: [110, 120, { at: [-190, -370] }],
      at: [-190, -370],
      gets: tag,
      front: true,
    },
    {
      id: 9,
      tips: '拖动价签给女孩',
      says: '再贴一张我就是假人，不能接电话了',
      area: [130, 220, { at: [-60, -230] }],
      at: [-35, -265],
      gets: tag,
      front: true,
    },
    {
      id: 11,
      tips: '双击打开柜子，|拖动红丝带到行李箱',
      says: '礼盒装，拆了不退',
      on: [125, -215],
      size: 120,
      was: labelled,
      gets: 'icon:ribbon',
      takes: 'sidai',
      behind: 'guimen',
    },
    {
      id: 12,
      tips: '拖动价签到响着的手机',
      says: '妈，我是样机，晚点打给你',
      at: [-300, -120],
      size: 90,
      was: drawProp('phone', { on: 1 }),
      moves: 'beat',
      gets: tag,
    },
    {
      id: 10,
      tips: '再拖动价签给女孩',
      says: '我是假人，不卖，也不眨眼',
      area: [130, 300, { at: [-60, -190] }],
      at: [-62, -150],
      gets: tag,
      front: true,
      after: 9,
      trap: '您已游戏失败，手机还在响，不能让女孩先当假人',
      unless: 12,
    },
    { id: 13, tips: '最后拖动价签到门', area: DOOR },
  ],
});
