// The next eight heroes come out of the bath. They are of four old novels, and each has left a whole chapter in the locker.
// The landlady has labelled it all again: the horse called Red Hare is a red hare.
// Two of them aren't who they seem: a monk's shadow has a tail, and the bride has torn out a pillar. The landlady has written the
// sign of the house as well: hot soup.

import { dot, line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { MONKEY_KING } from './monkeyKing.scene.ts';
import { onCloth, rolePagesScene } from './rolePages.scene.ts';

/**
 * The flakes look strewn but are worked out from i, so the window comes out the same each time.
 * For i = 5 the x is 305 % 150 - 75 = -70, the y is 185 % 150 - 75 = -40 and the radius is 4 + 2 =
 * 6. Centres stay between -75 and 74 and no radius is above 6, so no flake reaches past 81, and
 * the glass ends at 84. The drift and the two bars come after the flakes and cover those in their
 * way. Three pages hang it at the same spot, each under a key of its own.
 */
const snowyWindow = drawing(
  () =>
    rect(-98, -98, 196, 196, '#ffffff', 8) +
    rect(-84, -84, 168, 168, '#9db2cc') +
    repeat(16, i => dot(((i * 61) % 150) - 75, ((i * 37) % 150) - 75, 4 + (i % 3), '#ffffff')) +
    shape('-84,84,0 -84,60 -30,52 20,62 84,50 84,84,0', '#f6f9ff') +
    rect(-5, -84, 10, 168, '#ffffff') +
    rect(-84, -5, 168, 10, '#ffffff'),
);
/**
 * It is drawn upwards from its foot: y runs from -446 at the cap to 4 at the lowest splinter, so
 * the broken end is about where it stands on the floor. The shaft covers -430 to -30. The cap
 * reaches down to -420 and the rubble starts at -40, so each overlaps the shaft by 10 and no gap
 * shows, and both must be drawn after it. The page gives it a width and a height, 120 by 440,
 * close to its own 128 by 450. A much different pair would stretch or shrink it.
 */
const pillar = drawing(
  () =>
    rect(-34, -430, 68, 400, '#c8434a', 6) +
    rect(-22, -430, 14, 400, '#e0686c') +
    rect(-50, -446, 100, 26, '#ffb02e', 5) +
    shape('-56,-40,0 56,-40,0 66,0,0 30,-10,0 8,4,0 -20,-8,0 -62,0,0', '#b9b3c4'),
);
/** A spade at one end, a crescent at the other. */
const monkSpade = drawing(
  () =>
    line('-62,78 62,-62', '#8a5a2b', 14) +
    shape('54,-86,0 92,-124 118,-92 86,-50,0', '#aab2c8') +
    line('-96,62 -92,104 -48,112', '#aab2c8', 17) +
    oval(56, -58, 12, 12, '#ffb02e'),
);
/** A red cord, and the jade that he was born with. */
const jade = drawing(
  () =>
    line('-40,-74 -22,-30 0,-18 22,-30 40,-74', '#e8304f', 9) +
    oval(0, 24, 46, 40, '#5fb592') +
    oval(0, 22, 36, 30, '#9fe0c0') +
    oval(-12, 12, 12, 7, '#ffffff'),
);
/** His second bath. */
const AGAIN: Readonly<Record<string, { readonly name: string; readonly says?: string }>> = {
  金箍: { name: '头疼发箍', says: '戴回去，头又疼了，踏实' },
  金箍棒: { name: '能长的牙签' },
  虎皮裙: { name: '猫皮围裙', says: '洗缩水了，老虎看了都笑' },
  一撮猴毛: { name: '七个替身', says: '吹一口，变七个俺排队搓澡' },
};

/** Somebody dresses behind it. */
const screen = drawing(
  () =>
    repeat(3, i => rect(i * 118 - 177, -372 + (i % 2) * 10, 118, 366, '#8a5a2b', 6)) +
    repeat(3, i => rect(i * 118 - 167, -360 + (i % 2) * 10, 98, 342, '#fff1d0', 3)) +
    shape('-76,-28,0 -48,-190 0,-206 48,-190 76,-28,0', '#8f7f78') +
    shape('-44,-188 -104,-104 -92,-74,0 -40,-112,0', '#8f7f78') +
    shape('44,-188 104,-104 92,-74,0 40,-112,0', '#8f7f78') +
    dot(0, -240, 46, '#8f7f78') +
    line('50,-44 120,-38 152,-92 128,-148 158,-180', '#8f7f78', 15),
);

/** It hangs on every wall. */
const soup = (i: number) => ({
  [`soup${i}`]: picture(
    drawing(() => rect(-85, -38, 170, 76, '#8a5a2b', 8) + rect(-78, -31, 156, 62, '#fff1d0', 5)),
    { at: [190, 130], size: 170 },
    { [`soupWord${i}`]: words('热汤', { letters: 50, color: '#b3343f' }) },
  ),
});

/**
 * One bathroom for all eight pages; the finale has a street at night instead. What differs on the
 * wall comes from behind, where each page calls soup with its own page number. soup(3) gives a
 * picture under the key soup3 with the words inside it under soupWord3, so no two pages share a
 * key. A page put in between needs a number that isn't taken yet. The three snowy windows do the
 * same with snowing2, snowing and snowing8, and hang at y 343, above the sign at 130, so that the
 * two don't cover each other.
 */
const place = backdrop('bathroom');
/**
 * What seven of the eight wear at first; the monkey king has his own who from MONKEY_KING. Hair,
 * beard and mood are written after the spread, so they would win if a key were ever in both. The
 * const assertion keeps the words as literal types and not plain strings. Six of the robes that
 * replace the pyjamas have the same scholar cut, and colour alone tells them apart: green, white,
 * red, yellow, navy and brown. Give two of them one colour and the players can't tell whose is
 * whose by the picture.
 */
const bare = { wears: 'pyjamas', shoes: 'slippers' } as const;

/**
 * Gifts count on through the pages: 5 + 3 + 3 + 3 + 4 makes 18, so the monkey king's four are 19
 * to 22 and the monk with the spade begins at 28. The keys around the screen and the red veil
 * carry these numbers and must move if an earlier page gains or loses a gift. AGAIN is spread over
 * each of his gifts: the first gets a new name and new words, the second just a name and keeps the
 * rest. The names in declines and without must match gifts letter for letter; without names one of
 * the same page.
 */
export default rolePagesScene({
  id: 28691,
  name: '八位英雄缺兵器',
  title: '帮八位英雄找回行头',
  levelType: '动脑',
  quotes: 'things',
  TimerNum: 200,
  loses: {},
  bubbles: {
    keeper: { at: [-130, 190], who: 'keeperSk', voice: 'woman' },
    guest: { at: [190, 190], who: 'guestSk', tail: 'right' },
  },
  lines: {
    start: ['who1', '标签又是老板娘写的，马写成兔'],
    win: ['keeper', '怪了，洗完都问我要勺子'],
    win2: ['guest', '老板娘，热汤来一百零八碗'],
  },
  pages: [
    {
      name: '关羽',
      who: {
        role: 'man',
        ...bare,
        slots: { beard: { look: 'longBeard', color: 'black' }, red: { look: 'facePaint' } },
        mood: 'neutral',
      },
      place,
      behind: soup(1),
      asks: '脸烫红了，手里没刀，谁信是我',
      refuses: '关某不认得此物',
      declines: {
        铲雪的: '也带月牙，可关某不铲雪',
        红毛拖把: '这个是扎人的，关某用砍的',
        黑窗帘: '关某脸红，黑的不配',
      },
      thanks: '告辞，脸本来就红，别误会',
      gifts: [
        { name: '切西瓜的', icon: 'glaive', worn: { icon: 'draw:glaive', at: 'handRight', size: 260 } },
        {
          name: '红兔子',
          wants: '一天跑一千里的也丢了',
          icon: 'icon:horse',
          lies: { stands: [130, -330], size: 190 },
          says: '它也搓了澡，红的掉色了',
        },
        {
          name: '红桌布',
          wants: '背后漏风，要跟脸一个色的',
          icon: 'cape',
          worn: { look: 'cape', color: 'red' },
        },
        {
          name: '绿头巾',
          wants: '头上凉，要能裹两圈的',
          icon: 'headcloth',
          worn: { icon: 'draw:headcloth', at: 'head', size: 150, dy: 40 },
          says: '脸红头绿，关某像个西瓜',
        },
        {
          name: '绿睡袍',
          wants: '要跟头上一个色的',
          icon: outfit('scholar', { color: 'green' }),
          worn: { wear: 'scholar', color: 'green' },
        },
      ],
    },
    {
      name: '诸葛亮',
      who: { role: 'man', ...bare, slots: { beard: { look: 'beard' } }, mood: 'smug' },
      place,
      behind: { ...soup(2), snowing2: picture(snowyWindow, { at: [183, 343], size: 200 }) },
      asks: '早算到会丢，大冬天手里没得扇',
      refuses: '不是，亮再算算',
      declines: { 小号皇冠: '亮不当皇上，亮要方的', 红桌布: '太艳，城楼上一眼就看见亮' },
      thanks: '一切尽在掌握，除了晚饭',
      gifts: [
        {
          name: '半只鹅',
          icon: 'featherFan',
          worn: { icon: 'draw:featherFan', at: 'handRight', size: 130 },
          says: '冬天也扇，别问',
        },
        {
          name: '方块帽',
          wants: '头上得方方正正',
          icon: 'scholarCap',
          worn: { icon: 'draw:scholarCap', at: 'head', size: 120, dy: 26 },
        },
        {
          name: '白浴袍',
          wants: '空城那天穿的，素的',
          icon: onCloth(outfit('scholar', { color: 'white' })),
          worn: { wear: 'scholar', color: 'white' },
        },
      ],
    },
    {
      name: '林黛玉',
      who: { role: 'consort', ...bare, mood: 'cry' },
      place,
      behind: soup(3),
      things: {
        petal1: picture('icon:cherry-blossom', { at: [60, -32], size: 46 }),
        petal2: picture('icon:cherry-blossom', { at: [165, -24], size: 54 }),
        petal3: picture('icon:cherry-blossom', { at: [285, -34], size: 44 }),
      },
      asks: '花落了一缸，拿什么埋它',
      refuses: '单给我的，还是别人都有',
      declines: { 铲雪的: '这么大，是埋花还是埋我' },
      thanks: '水里还漂着花，我去葬了它',
      gifts: [
        {
          name: '挖土豆的',
          icon: 'hoe',
          worn: { icon: 'draw:hoe', at: 'handRight', size: 170 },
          without: { name: '哭湿的裙子', worn: { icon: 'draw:hoe', at: 'handRight', size: 170, turn: 180 } },
        },
        {
          name: '香垃圾袋',
          wants: '埋花也得先装起来',
          icon: 'flowerBag',
          worn: { icon: 'draw:flowerBag', at: 'handLeft', size: 110 },
        },
        {
          name: '哭湿的裙子',
          wants: '身上那件，还没拧干',
          icon: outfit('palace', { color: 'teal' }),
          worn: { wear: 'palace', color: 'teal' },
        },
      ],
    },
    {
      name: '贾宝玉',
      who: { role: 'schoolboy', ...bare, hair: 'topknot', mood: 'worried' },
      place,
      behind: soup(4),
      asks: '玉没了，祖母要打断我爹的腿',
      refuses: '这个姐姐见过，不是我的',
      declines: { 一串核桃: '我含的是一块，含不下一串' },
      thanks: '林妹妹还在隔壁吗',
      gifts: [
        {
          name: '新郎的袄',
          wants: '拜堂那件红的，也泡没了',
          icon: outfit('scholar', { color: 'red' }),
          worn: { wear: 'scholar', color: 'red' },
        },
        {
          name: '一块石头',
          wants: '我生下来嘴里就含着它',
          icon: jade,
          worn: { icon: jade, at: 'chest', size: 70 },
          says: '它自己会说话，说水凉了',
        },
        {
          name: '小号皇冠',
          wants: '头上还缺个亮的',
          icon: 'icon:crown',
          worn: { icon: 'crown', at: 'head', size: 80 },
        },
      ],
    },
    {
      name: '唐僧',
      who: { role: 'man', ...bare, hair: 'none', mood: 'happy' },
      place,
      behind: soup(5),
      asks: '走路没声，妖怪都不知道我来了',
      refuses: '阿弥陀佛，施主拿错了',
      declines: { 头疼发箍: '嘘，这个是给徒弟准备的', 红桌布: '红是红，可没打格子' },
      thanks: '贫僧来化缘，怎么洗上了',
      gifts: [
        {
          name: '挂钥匙的',
          icon: 'ringStaff',
          worn: { icon: 'draw:ringStaff', at: 'handRight', size: 250 },
          says: '走一步响九下，猪睡不好',
        },
        {
          name: '格子毯子',
          wants: '披上才像出家人',
          icon: 'kasaya',
          worn: { icon: 'draw:kasaya', at: 'chest', size: 270, dy: 96 },
        },
        {
          name: '莲花灯罩',
          wants: '头上得开朵花',
          icon: 'lotusCrown',
          worn: { icon: 'draw:lotusCrown', at: 'head', size: 130, dy: 16 },
        },
        {
          name: '黄睡袍',
          wants: '里头还空着，风大',
          icon: outfit('scholar', { color: 'yellow' }),
          worn: { wear: 'scholar', color: 'yellow' },
        },
      ],
    },
    {
      ...MONKEY_KING,
      gifts: MONKEY_KING.gifts.map(gift => ({ ...gift, ...AGAIN[gift.name]! })),
      place,
      behind: soup(6),
      things: {
        raw_19_without20: group({ raw_21_without22: picture(screen, { stands: [-125, -350], scale: 0.92 }) }),
      },
      asks: '贫僧还没穿好，施主别进来',
      refuses: '阿弥陀佛，贫僧不要这个',
      declines: { 格子毯子: '这是俺师父的，不，贫僧的', 莲花灯罩: '师父戴的，贫僧，贫僧不冷' },
      thanks: '这家光给热汤，不给勺',
    },
    {
      name: '林冲',
      who: { role: 'man', ...bare, mood: 'sad' },
      voice: 'man',
      place,
      behind: { ...soup(7), snowing: picture(snowyWindow, { at: [183, 343], size: 200 }) },
      asks: '都逼我，连扎人的那杆也没了',
      refuses: '俺忍了，可这个真不是',
      declines: { 红桌布: '雪地里披红的，等人来抓俺' },
      thanks: '风雪这么大，正好去趟梁山',
      gifts: [
        {
          name: '红毛拖把',
          icon: 'spear',
          worn: { icon: 'draw:spear', at: 'handRight', size: 220, grip: [0.25, 0.75] },
          without: {
            name: '蓝棉睡袍',
            worn: { icon: 'draw:spear', at: 'handRight', size: 220, grip: [0.25, 0.75], turn: 90 },
          },
        },
        {
          name: '蓝棉睡袍',
          wants: '雪大，得有棉花的',
          icon: outfit('scholar', { color: 'navy' }),
          worn: { wear: 'scholar', color: 'navy' },
        },
        {
          name: '剩半口的',
          wants: '太冷了，得喝口热的',
          icon: 'gourd',
          worn: { icon: 'draw:gourd', at: 'handLeft', size: 110 },
          says: '还剩半口，给雪里留的',
        },
        {
          name: '黑窗帘',
          wants: '背后灌风',
          icon: drawProp('cape', { color: 'black' }),
          worn: { look: 'cape', color: 'black' },
        },
        {
          name: '大锅盖',
          wants: '雪全落头上了',
          icon: 'bambooHat',
          worn: { icon: 'draw:bambooHat', at: 'head', size: 190, dy: 42 },
        },
      ],
    },
    {
      name: '鲁智深',
      who: {
        role: 'boss',
        ...bare,
        hair: 'none',
        slots: { beard: { look: 'beard' }, raw_28_without29: { look: 'redVeil' } },
        mood: 'joy',
      },
      place,
      things: { pulled: picture(pillar, { stands: [235, -335], size: [120, 440] }) },
      behind: { ...soup(8), snowing8: picture(snowyWindow, { at: [183, 343], size: 200 }) },
      asks: '奴家力气小，坐等新郎来掀盖头',
      refuses: '别给奴家，一捏就坏',
      thanks: '痛快，柱子给你插回去',
      gifts: [
        {
          name: '铲雪的',
          icon: monkSpade,
          worn: { icon: monkSpade, at: 'handRight', size: 230, grip: [0.22, 0.78] },
          says: '新郎是强盗，洒家替新娘等他',
        },
        {
          name: '特大号睡袍',
          wants: '嫁衣撑破了，要大的',
          icon: outfit('scholar', { color: 'brown' }),
          worn: { wear: 'scholar', color: 'brown' },
        },
        {
          name: '一串核桃',
          wants: '念经念到几了，得数数',
          icon: 'icon:prayer-beads',
          worn: { icon: 'prayer-beads', at: 'chest', size: 120 },
          says: '一百零八颗，数着数着就饿',
        },
      ],
    },
  ],
  finale: {
    door: picture(backdrop('street', 'night')),
    snowfall1: picture('snow', { at: [-190, 90], size: 400 }),
    snowfall2: picture('snow', { at: [200, 20], size: 420 }),
    soupSign: picture(drawProp('sign', { text: '热汤' }), { stands: [15, -395], size: 225 }),
    keeperSk: figure(
      person('oldWoman', {
        mood: 'happy',
        acts: { animation: 'wave', at_win2: { motion: 'scared', mood: 'shocked' } },
      }),
      {
        at: [-150, -345],
        scale: 0.95,
      },
    ),
    guestSk: figure(
      person('farmer', {
        mood: 'joy',
        slots: { bowl: { icon: 'draw:bowl', at: 'handLeft', size: 110 } },
        acts: { animation: 'wave' },
      }),
      { at: [190, -345], scale: 1 },
    ),
  },
});
