// A young swordsman has inherited a blade with "天下第一刀" under its rust.
// There are two more characters on it, and they are about noodles, like one on his father's sign.

import { dot, line, scatter } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, bannerPosts, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { toolTrayScene } from './toolTray.scene.ts';

/**
 * The point in its group where each state of the blade stands. As they all share it, one can be
 * hidden and the next shown without the knife jumping. In the work scene it is spread next to
 * `hidden`, so those states start unseen.
 */
const FOOT = { stands: [0, 0] } as const;
/**
 * One lettering for the motto, the two characters found later and the whole name on the finished
 * sword. At about 55 a character, the motto around -42 ends near 95, and the pair around 150
 * begins near 95, so they read as one line. Change the size and both positions must change with
 * it.
 */
const ENGRAVED = { letters: 55, color: '#4a3558' };
/**
 * The same rust in the tray's view, the intro and the work scene, so that it is plainly one knife.
 */
const RUST = '#96603a';
/**
 * Used by both `dull` and `straight`. They differ only in `dead`, which the first has and the
 * second lacks, so the colour alone doesn't tell the two states apart.
 */
const DULL = '#a3a9b8';

/** On a noodle maker's knife. */
const onions = drawing(
  () => scatter('8,20 52,6 96,30 150,10 204,26 248,8', ([x, y]) => dot(x, y, 13, '#3fae49') + dot(x, y, 6, '#d9f3c4')),
  () => ({ x: -5, y: -8, width: 270, height: 52 }),
);
/**
 * The points run from 6 to 92 in height and the stroke is 12 thick, so half of it on either end
 * gives 0 to 98, the height of the bounds. In the knife group it waits hidden at x 226, the same x
 * as the hilt, because it drops out when the old one comes off.
 */
const noodle = drawing(
  () => line('14,6 8,26 22,48 8,70 20,92', '#f6dfa0', 12),
  () => ({ x: 0, y: 0, width: 30, height: 98 }),
);

/**
 * One man for the tray's view, the intro, the work and both endings, so a change of clothes shows
 * in all of them. His hilt is a hidden slot that only `bare` brings out. The lost scene starts him
 * in that act, holding a grip with no blade, which is what the master's line there laughs at.
 */
const hero = person('man', {
  hair: 'topknot',
  wears: 'scholar',
  color: 'blue',
  slots: {
    grip: { icon: 'draw:hilt', at: 'handRight', size: 110, hidden: true },
  },
  acts: {
    daiji: { motion: 'think', mood: 'worried' },
    pleased: { motion: 'idle', mood: 'joy' },
    amazed: { motion: 'idle', mood: 'shocked' },
    sly: { motion: 'idle', mood: 'smug' },
    sorry: { motion: 'idle', mood: 'scared' },
    bare: { motion: 'idle', mood: 'scared', shows: ['grip'] },
  },
});
/**
 * He starts with `waits` on both stages. Neither of his acts lists the bowl in `shows`, so
 * starting an act isn't enough to bring it out.
 */
const master = person('oldMan', {
  hair: 'topknot',
  wears: 'scholar',
  color: 'white',
  slots: { bowl: { icon: 'steaming-bowl', at: 'handLeft', size: 110, hidden: true } },
  acts: { waits: { motion: 'idle', mood: 'smug' }, daiji3: { motion: 'idle', mood: 'hungry' } },
});
/**
 * Worn and without its finish, and used in three places: the tray's view, the intro and the work
 * scene. It stands at the same spot as the new hilt, so one can take the place of the other on the
 * blade. The screws, at 270 and 350, are placed to sit on it and have to move along if it does.
 */
const oldHilt = picture(drawProp('hilt', { color: '#7d6a5a', bare: 1, dirty: 1 }), { stands: [226, 6] });
/**
 * The finished sword shows this one as it is. The work scene needs it hidden at first and so
 * spreads a copy, with a copy of its `place` too. Setting `hidden` on the shared object would make
 * the hilt vanish from the winning scene as well.
 */
const hilt = picture('hilt', { stands: [226, 6] });
/**
 * Both endings play in the same street, so the outcome is told by the people and the sword alone.
 */
const stage = picture(backdrop('ancientStreet'));

/**
 * Tool ids tie the lines together: wish_9, not_3 and no_15 belong to the tools with those numbers.
 * The ids aren't the order of use, since 9, 3, 13 and 14 go to the hilt in that order. In the
 * knife group blade_box ends at x 231 and hilt_box begins at 235, so they never overlap. On the
 * sign, four characters of 42 put the third at about 21, and the nest at 22 covers just that one.
 * So he can take his noodle shop for a martial arts school until the winning scene shows the sign
 * uncovered.
 */
export default toolTrayScene({
  id: 26997,
  name: '锈刀重见天日',
  title: '磨亮祖传宝刀',
  levelType: '动脑',
  view: {
    at: [0, -120],
    width: 740,
    of: {
      home: picture(backdrop('village')),
      heir: figure(hero, { at: [0, -570], scale: 1.18 }),
      blade: group(
        { rusty: picture(drawProp('blade', { color: RUST, dead: 1, dirty: 1 }), FOOT), grip: oldHilt },
        { at: [-66, -310], scale: 0.92 },
      ),
    },
  },
  bubbles: {
    nan_talk: { at: [70, 160], who: 'owner' },
    nan1_talk: { at: [-40, 150], who: 'ren1' },
    hero_talk: { at: [-190, 100], who: ['ren3', 'ren4'] },
    master_talk: { at: [190, 100], who: ['rival3', 'rival'], tail: 'right' },
  },
  vain: {
    blade_box: {
      brought: ['nan_talk', '这是刀把那头的事，往右挪挪'],
      else: ['nan_talk', '光用手不行，家伙在下面'],
    },
    owner: ['nan_talk', '别弄我，我比刀干净'],
    paizi: ['nan_talk', '我家武馆，客人都自带筷子'],
    hilt_box: {
      item2: ['nan_talk', '这个治锈，治不了螺丝嘴硬'],
      brought: ['nan_talk', '刀把不吃这套，它就认螺丝'],
    },
    after_3: { before_13: { hilt_box: { brought: ['nan_talk', '这头空着，就等新刀把'] } } },
  },
  lines: {
    start: ['nan1_talk', '明天比武，爷爷传了我一把宝刀'],
    start2: ['nan1_talk', '传是传了，锈得像条咸鱼'],
    wish_9: ['nan_talk', '螺丝咬得真紧，得哄哄'],
    wish_2: ['nan_talk', '剩下这层锈，咬死了不松口'],
    wish_4: ['nan_talk', '下一步得泡着，桌子可受不了'],
    wish_10: ['nan_talk', '字是有了，刀面坑得像月亮'],
    wish_12: ['nan_talk', '糊得像块蛋糕，还照不见人'],
    wish_14: ['nan_talk', '这把一甩，刀准先到对面'],
    wish_8: ['nan_talk', '我总觉得，锈下面写着字'],
    wish_5: ['nan_talk', '泡个澡吧，越酸越好'],
    warn_item15: ['nan_talk', '慢着，刀把还晃呢，磨完就来不及了'],
    no_15: ['nan_talk', '刀把没拧牢，一挥刀就飞了'],
    not_2: ['nan_talk', '锈这么厚，先得掉层皮'],
    not_3: ['nan_talk', '螺丝锈死了，硬拧拧不动'],
    not_5: ['nan_talk', '洗澡还没备齐，醋先别下锅'],
    not_6: ['nan_talk', '干刷刷不动，得先泡软'],
    not_7: ['nan_talk', '还没刷呢，冲了也是锈水'],
    not_8: ['nan_talk', '还没洗干净，一喷溅我一脸'],
    not_10: ['nan_talk', '别急着磨，万一下面有字呢'],
    not_11: ['nan_talk', '坑坑洼洼的，抹了也白抹'],
    not_12: ['nan_talk', '刀都喊疼了，得滑溜点'],
    not_13: ['nan_talk', '旧刀把还没拆呢'],
    not_14: ['nan_talk', '新刀把呢，总不能钉我手里'],
    not_15: ['nan_talk', '磨刀石急啥，它排最后'],
    lose: ['master_talk', '小兄弟，你就带了个把来'],
    lose2: ['hero_talk', '刀先走一步，它比较急'],
    win: ['hero_talk', '天下第一刀，削面？'],
    win2: ['master_talk', '来两碗，多放香菜'],
  },
  tools: [
    {
      id: 1,
      name: '刮刀',
      icon: 'scraper',
      sound: 'scratch',
      tips: '拖动刮刀到刀身',
      says: ['nan_talk', '刮下半斤锈，里头咋有葱花'],
    },
    {
      id: 2,
      name: '除锈剂',
      icon: drawProp('detergent', { color: 'orange' }),
      sound: 'pour',
      tips: '拖动除锈剂到刀身',
      says: ['nan_talk', '它在冒泡，我在冒汗'],
    },
    {
      id: 3,
      name: '螺丝刀',
      icon: 'icon:screwdriver',
      sound: 'scratch',
      tips: '拖动螺丝刀到旧刀把',
      says: ['nan_talk', '刀把拆了，掉出半根面条'],
    },
    {
      id: 4,
      name: '容器',
      icon: 'basin',
      sound: 'drop',
      tips: '拖动容器到刀身',
      says: ['nan_talk', '先给宝刀准备个澡盆'],
    },
    {
      id: 5,
      name: '醋酸溶液',
      icon: 'sauceBottle',
      sound: 'pour',
      tips: '拖动醋酸溶液到刀身',
      says: ['nan_talk', '酸得我想包饺子了'],
    },
    {
      id: 6,
      name: '刷子',
      icon: 'scrubBrush',
      sound: 'scratch',
      tips: '拖动刷子到刀身',
      says: ['nan_talk', '一刷，怎么有股牛肉汤味'],
    },
    {
      id: 7,
      name: '水枪',
      icon: 'icon:water-pistol',
      sound: 'splash',
      tips: '拖动水枪到刀身',
      says: ['nan_talk', '刀洗了澡，我也洗了'],
    },
    {
      id: 8,
      name: '喷砂枪',
      icon: drawProp('pressureWasher', { color: 'orange' }),
      sound: 'wind',
      tips: '拖动喷砂枪到刀身',
      says: ['nan_talk', '天下第一刀！我要出名了'],
    },
    {
      id: 9,
      name: 'wd40',
      icon: drawProp('sprayBottle', { color: 'blue' }),
      sound: 'smoke',
      tips: '拖动wd40到旧刀把',
      says: ['nan_talk', '螺丝咬了三十年，总算松口了'],
    },
    {
      id: 10,
      name: '砂轮机',
      icon: 'grinder',
      sound: 'electric',
      tips: '拖动砂轮机到刀身',
      says: ['nan_talk', '火星直冒，隔壁以为过年了'],
    },
    {
      id: 11,
      name: '抛光膏',
      icon: 'creamJar',
      sound: 'pop',
      tips: '拖动抛光膏到刀身',
      says: ['nan_talk', '我抹脸都没这么讲究'],
    },
    {
      id: 12,
      name: '抛光机',
      icon: 'polisher',
      sound: 'electric',
      tips: '拖动抛光机到刀身',
      says: ['nan_talk', '亮得能照见我，还有背后那招牌'],
    },
    {
      id: 13,
      name: '刀把',
      icon: 'hilt',
      sound: 'drop',
      tips: '拖动刀把到刀的右边',
      says: ['nan_talk', '一握住它，我就想行走江湖'],
    },
    {
      id: 14,
      name: '螺丝钉',
      icon: 'screw',
      sound: 'hammer',
      tips: '拖动螺丝钉到新刀把',
      says: ['nan_talk', '拧紧了，飞刀是另一门功夫'],
    },
    {
      id: 15,
      name: '磨刀石',
      icon: 'whetstone',
      sound: 'scratch',
      tips: '拖动磨刀石到刀身',
      says: ['nan_talk', '磨好了，咦，后面还有两个字'],
    },
  ],
  intro: {
    home: picture(backdrop('village')),
    chest: picture('chest', { stands: [190, -527], scale: 1.1 }),
    ren1: figure(hero, { at: [-60, -520], scale: 1.15, starts: 'daiji' }),
    heirloom: group(
      { old: picture(drawProp('blade', { color: RUST, dead: 1, dirty: 1 }), FOOT), grip1: oldHilt },
      { at: [0, -600], scale: 0.8 },
    ),
  },
  work: {
    yard: picture(backdrop('village')),
    gan: bannerPosts([-232, 190], 250, -230),
    // He takes the hidden one for another.
    paizi: picture(
      'banner',
      { at: [-232, 215], size: 250 },
      {
        guan: words('王家面馆', { letters: 42, color: '#ffffff' }),
        chao: picture('icon:nest-with-eggs', { at: [22, 4], size: 66 }),
      },
    ),
    owner: figure(hero, { at: [0, -500], scale: 1.18 }),
    bench: picture('table', { stands: [0, -520], size: [760, 270] }),
    knife: group(
      {
        tub: picture('basin', { stands: [-20, -16], size: [640, 132], hidden: true }),
        rusty: picture(drawProp('blade', { color: RUST, dead: 1, dirty: 1 }), FOOT),
        scraped: picture(drawProp('blade', { color: '#b07a4e', dead: 1 }), { ...FOOT, hidden: true }),
        conghua: picture(onions, { at: [-60, 66], hidden: true }),
        dull: picture(drawProp('blade', { color: DULL, dead: 1 }), { ...FOOT, hidden: true }),
        straight: picture(drawProp('blade', { color: DULL }), { ...FOOT, hidden: true }),
        shiny: picture(drawProp('blade', { shiny: 1 }), { ...FOOT, hidden: true }),
        miantiao: picture(noodle, { at: [226, -24], hidden: true }),
        motto: words('天下第一刀', ENGRAVED, { at: [-42, 68], hidden: true }),
        more: words('削面', ENGRAVED, { at: [150, 68], hidden: true }),
        oldHilt,
        newHilt: { ...hilt, place: { ...hilt.place, hidden: true } },
        screws: group(
          { one: picture('screw', { at: [270, 46], size: 34 }), two: picture('screw', { at: [350, 46], size: 34 }) },
          { hidden: true },
        ),
        oil: picture('drops', { at: [310, 50], size: 90, hidden: true }),
        suds: group(
          { left: picture('foam', { at: [-150, 70], size: 180 }), right: picture('foam', { at: [60, 76], size: 200 }) },
          { hidden: true },
        ),
        vinegar: picture('bubbles', { at: [-10, 60], size: 240, hidden: true }),
        wet: group(
          {
            left: picture('drops', { at: [-120, 50], size: 80 }),
            right: picture('drops', { at: [90, 60], size: 80 }),
          },
          { hidden: true },
        ),
        jianshui: picture('drops', { at: [76, 290], size: 120, hidden: true }),
        huoxing: group(
          {
            left: picture('spark', { at: [-110, 90], size: 90 }),
            right: picture('spark', { at: [70, 100], size: 110 }),
          },
          { hidden: true },
        ),
        wax: picture('foam', { at: [-20, 64], size: [380, 90], opacity: 150, hidden: true }),
        blade_box: area([490, 170], { at: [-14, 62] }),
        hilt_box: area([170, 150], { at: [320, 50] }),
      },
      { at: [-66, -330], scale: 0.92 },
    ),
  },
  lost: {
    stage,
    ren3: figure(hero, { at: [-190, -520], starts: 'bare' }),
    rival3: figure(master, { at: [200, -520], starts: 'waits' }),
  },
  won: {
    stage,
    zhaopai: picture(
      'banner',
      { at: [0, 250], size: 300 },
      { mian: words('王家面馆', { letters: 50, color: '#ffffff' }) },
    ),
    ren4: figure(hero, { at: [-190, -520], starts: 'amazed' }),
    rival: figure(master, { at: [200, -520], starts: 'waits' }),
    sword: group(
      {
        steel: picture(drawProp('blade', { shiny: 1 }), FOOT),
        whole: words('天下第一刀削面', ENGRAVED, { at: [0, 68] }),
        hilt,
        left: picture('screw', { at: [270, 46], size: 34 }),
        right: picture('screw', { at: [350, 46], size: 34 }),
      },
      { at: [-60, -560], scale: 0.92 },
    ),
  },
});
