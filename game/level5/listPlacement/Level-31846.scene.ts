// The matchmaker has run out of red thread. Any line will do, as long as it has two ends: a noodle, a lead, a cable.
// Ten lines, and each joins only two. The red one on the floor has been his robe.

import { dot, line, oval, repeat, shape } from '../../../art/draw.ts';
import { animal, drawIcon, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, fullLength, group, picture, shadowless, window } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';
import { chargingCable } from './things.scene.ts';

/** A line from hand to hand, with something at each end, or at one. */
const thread = (colour: `#${string}`, width: number, ends = '') =>
  drawing(() => line('-130,-24 -65,28 0,-24 65,28 130,-24', colour, width) + ends);
/**
 * The two dots sit exactly on the ends of the line, at -130,-24 and 130,-24, and thread adds them
 * after the line, so they cover its bare tips. If the curve in thread gets other end points, these
 * have to move too. On the first page it lies at [0, 70] with size 290, between the heads of two
 * people standing at -190 and 190.
 */
const earphones = thread('#4a4f66', 14, dot(-130, -24, 24, '#6d7488') + dot(130, -24, 24, '#6d7488'));
/**
 * The one thread with nothing at its ends that also stands for the whole level: it is on the
 * cover, is the tenth page's gift and lies in the finale. A new colour or width shows in all
 * three. The trail on the floor is drawn separately but repeats the colour #e8324a, so the two
 * must be changed together to look like one thread.
 */
const redThread = thread('#e8324a', 16);
/**
 * This thick version serves as the icon in the list, where a thin line would be hard to see. The
 * noodle the two of them eat from is thinNoodle.
 */
const noodle = thread('#eab03a', 22);
/**
 * Same curve and colour as noodle, but 8 wide instead of 22, because it is shown large: new_2 has
 * size 371, almost the 380 between the two at -190 and 190. At that size the 22 stroke would be
 * 2.75 times as thick as this one, more rope than noodle.
 */
const thinNoodle = thread('#eab03a', 8);
/**
 * The hook starts at 130,-24, where the line ends, drops to y 62 and turns back up to 24; in
 * drawings y grows downwards. The red dot marks the other end. Left and right matter here: on the
 * sixth page the girl stands on the left and the man she catches on the right, so the hook has to
 * stay on the right end. There the line is tilted by 41 to climb from her towards his collar.
 */
const hookedLine = thread(
  '#4a6fb5',
  12,
  line('130,-24 130,40 108,62 84,44 86,24', '#6d7488', 13) + dot(-130, -24, 20, '#e8324a'),
);
/**
 * The handle hangs from the middle of the line, not from an end. The curve in thread has its
 * middle peak at 0,-24, the handle starts at that point and the dot at 0,-26 is painted last to
 * cover the joint. Should the curve lose that peak, the handle would hang in the air beside it.
 */
const zipLine = thread('#6d7488', 16, line('0,-24 0,40 28,56 42,32', '#ffb02e', 18) + dot(0, -26, 24, '#ffb02e'));

/**
 * The icon of the fifth page's gift. The sixth page shows the lost kite in its tree as 'icon:kite'
 * and not through this constant, so a change here leaves that one as it was.
 */
const kite = drawIcon('kite');
/**
 * The string is tall and narrow, and its upper end is at x 0 while the lower one is at -20, so it
 * leans towards the mermaid. On the fifth page it is 240 high around y 0 and reaches from -120 up
 * to 120. The kite, 130 in size around y 165, begins at about 100, so the string ends inside it
 * and no gap shows.
 */
const string = drawing(() => line('-20,120 -8,20 6,-60 0,-120', '#6d7488', 5));
/**
 * Only the strand between the two old people, shown as new_9 at size 236. The gift's icon and the
 * ball in her hand are other pictures, 'wool' and 'yarn', so the blue chosen here should go with
 * theirs.
 */
const wool = thread('#5fa8e8', 13);
/** A lead that two dogs have run round two people. */
const leads = drawing(() =>
  repeat(3, i =>
    line(
      [
        [-160, i * 30],
        [0, i * 30 + 22],
        [160, i * 30 + 6],
      ],
      '#a8703c',
      12,
    ),
  ),
);
/**
 * The outer ring has a stroke and no fill, so the scene shows through it; only the small inner
 * oval is solid. The fifth page puts it at [200, -168] for a reason: the mermaid's window is 330
 * high around y -5, so it cuts her off at -170, and the ripples lie right over that cut. They are
 * listed after the two windows so that they are painted in front. Move the window and the ripples
 * must follow.
 */
const ripples = drawing(
  () => oval(0, 0, 84, 13, 'none', 'stroke="#e8f7f7" stroke-width="7"') + oval(0, 0, 50, 6, '#c4eaef'),
);

/** From where the path ends to the summit on the other side. */
const ravine = drawing(
  () =>
    shape('-70,165,0 -52,215,0 -66,280,0 -40,350,0 -48,490,0 375,490,0 375,165,0', '#b5d8e6') +
    shape(
      '-76,164,0 -44,172,0 -26,230,0 -38,290,0 -8,360,0 -14,490,0 -54,490,0 -46,350,0 -72,280,0 -58,215,0',
      '#9a8470',
    ) +
    oval(50, 440, 70, 26, '#ffffff', 'opacity=".7"') +
    shape('100,490,0 122,330,0 146,220,0 176,135,0.3 300,135,0.3 345,230,0 375,300,0 375,490,0', '#a79f93') +
    shape('166,156,0.3 178,128,0.4 298,128,0.4 312,156,0.3 270,166 236,152 202,168', '#8fbf7a'),
  () => ({ x: -75, y: 120, width: 450, height: 370 }),
);

/** It lies on the floor all the time, and on the last page one sees whose it is. */
const trail = (page: number) => ({
  [`trail${page}`]: picture(
    drawing(
      () => line(page === 10 ? '-375,0 -290,9 -225,4 -205,-32' : '-375,0 -190,9 0,-4 190,8 375,0', '#e8324a', 7),
      () => ({ x: -375, y: -170, width: 750, height: 190 }),
    ),
    { at: [0, -287] },
  ),
});
/**
 * Where the one who asks stands, on all ten pages, on the cover and in the finale. In the scene y
 * grows upwards, so -335 is a floor near the bottom. "as const" keeps it a pair of two numbers;
 * without it the type would be an array of any length.
 */
const left = [-190, -335] as const;
/**
 * The mirror image of left, so the gap between the two is 380 wide and centred on 0, which the
 * lines laid between them count on. The area alsoHers is fitted to it as well: 390 wide around 85,
 * it spans -110 to 280 and so includes 190, and 480 high around -95, it starts exactly at the
 * floor, -335. A new spot here calls for a new area there.
 */
const right = [190, -335] as const;
/** Whoever stands on the right takes the line as well, and so does the gap between the two. */
const alsoHers = area([390, 480], { at: [85, -95] });
/** Both eat with them. */
const sticks = { icon: 'chopsticks', at: 'handRight', size: 90 } as const;
/**
 * The mood is a parameter because the fifth page needs her twice, bored before the kite and in
 * love after it. The type allows just these two moods, and bathes uses the same word as the key of
 * the picture in its window, so the two versions get different keys.
 */
const mermaid = (mood: 'bored' | 'love') => fullLength(person('mermaid', { mood }));
/** The water hides her tail. */
const bathes = (mood: 'bored' | 'love') =>
  window([250, 330], { [mood]: picture(mermaid(mood), { at: [0, -130], size: 190 }) }, { at: [200, -5] });
/**
 * The same woman appears before and after the dogs have run, at 190 in raw_3 and at -10 in new_3,
 * so she is made once and can't change clothes on the way. The second group repeats the keys she,
 * dog1 and dog2 and therefore gives those three names of their own: caught, tired1 and tired2.
 */
const stroller = person('woman', { hair: 'long', wears: 'trenchCoat', mood: 'shy' });
/**
 * What the cook of the tenth page and the wife of the finale have in common, so that one
 * recognises her. "as const" keeps 'robe', 'pink' and 'happy' as exact words in the type instead
 * of plain strings.
 */
const wife = { wears: 'robe', color: 'pink', mood: 'happy' } as const;
/**
 * The wife with a ladle in her left hand. She is placed as other10, and the bubble called cook
 * points at that key, so her lines meet_10 and no_10_110 come from her. The spread comes first and
 * adds the clothes; the finale builds her from wife alone, without the ladle.
 */
const cook = person('oldWoman', {
  ...wife,
  slots: { ladle: { icon: 'draw:ladle', at: 'handLeft', size: 130 } },
});
/**
 * He stands at 190 in raw_6 and at 95 in new_6_he, half as far from the middle, as if the hook had
 * pulled him over. Sharing one figure makes it the same man in both.
 */
const catcher = person('man', { mood: 'shy' });

/**
 * Within a page raw_ marks what is there before the gift, new_ what comes with it, and other what
 * stays. So the ninth page has the old man twice on one spot, first cold, then shy. Keys under
 * declines and almost are names of gifts from other pages and must match them exactly. The tenth
 * page has no asks, because the cook speaks for him in meet_10, and its gift begins as a tangle,
 * described under "was". The lines no_9_110 and no_10_110 answer that tangle being offered too
 * early. In the finale he has lost the red robe he wore there.
 */
export default rolePagesScene({
  id: 31846,
  name: '给他俩牵根线',
  title: '给十对人各牵一根线',
  levelType: '暖心',
  view: {
    at: [0, -30],
    width: 740,
    of: {
      sky: picture(backdrop('heaven', 'evening')),
      he: figure(person('man', { wears: 'hoodie', mood: 'shy' }), { at: left, scale: 0.95 }),
      she: figure(person('woman', { hair: 'long', mood: 'happy' }), { at: right, scale: 0.95 }),
      thread: picture(redThread, { at: [0, -60], size: 190 }),
    },
  },
  captions: 'name',
  larger: 1.8,
  inOneList: 'shuffled',
  bubbles: {
    elder: { at: [0, 215], voice: 'oldMan', who: '' },
    owner: { at: [-125, 190], who: 'elderSk' },
    wife: { at: [190, 130], who: 'wifeSk', tail: 'right' },
    cook: { at: [190, 130], who: 'other10', tail: 'right' },
  },
  lines: {
    start: ['elder', '红线用完了，是线就行，腿咋这么凉'],
    win: ['wife', '老头子，地上捡的，红线又有了'],
    win2: ['owner', '那是我的袍子'],
    meet_10: ['cook', '老头子那团有俩结，一个敲一下'],
    new_10: ['who10', '解开了，可我这头还空着'],
    no_9_110: ['who9', '都是死结，织到明年他更冷'],
    no_10_110: ['cook', '还缠成一团呢，他牵哪头'],
  },
  pages: [
    {
      name: '隔壁的小伙',
      who: { role: 'man', wears: 'cardigan', color: 'teal', mood: 'shy' },
      place: backdrop('hallway'),
      at: left,
      cheers: { motion: 'nod', mood: 'joy' },
      asks: '她一个人偷着乐，我也想乐',
      refuses: '牵上了，可还是她一个人乐',
      declines: { 充电线: '她不缺电，她在听歌' },
      gifts: [
        {
          name: '耳机线',
          icon: earphones,
          says: '一人一只，歌词刚好各听一半',
          lies: { at: [0, 70], size: 290 },
        },
      ],
      things: {
        ...trail(1),
        raw_1: alsoHers,
        other1: figure(
          person('woman', {
            hair: 'ponytail',
            wears: 'hoodie',
            color: 'pink',
            mood: 'happy',
            slots: { phone: { icon: 'mobile-phone', at: 'handLeft', size: 80 } },
          }),
          { at: right, scale: 0.92 },
        ),
      },
    },
    {
      name: '吃面的小伙',
      who: { role: 'man', wears: 'hoodie', mood: 'hungry', slots: { sticks } },
      place: backdrop('restaurant'),
      at: left,
      cheers: { motion: 'nod', mood: 'joy' },
      asks: '就剩最后一口，她也举着筷子',
      refuses: '这个吸溜不动',
      declines: { 长香肠: '咬得动，可屋顶那只猫要哭' },
      gifts: [
        {
          name: '一根长面条',
          icon: noodle,
          says: '你吃那头，我吃这头，谁也别咬断',
        },
      ],
      things: {
        ...trail(2),
        raw_2: alsoHers,
        other2: figure(person('woman', { hair: 'bob', mood: 'hungry', slots: { sticks } }), { at: right, scale: 0.92 }),
        new_2: picture(thinNoodle, { at: [10, -14], size: 371, angle: -2 }),
      },
    },
    {
      name: '遛狗的先生',
      who: { role: 'man', wears: 'trenchCoat', mood: 'neutral' },
      place: backdrop('park'),
      at: left,
      cheers: { motion: 'nod', mood: 'shy' },
      asks: '狗早好上了，我俩还隔着三米',
      refuses: '狗跑两圈，这个也绕不住她',
      declines: { 长香肠: '狗都过来了，她没过来' },
      gifts: [{ name: '狗绳', icon: 'rope', says: '绕了三圈，分不开了，你好' }],
      things: {
        ...trail(3),
        raw_3_between: alsoHers,
        raw_3: group({
          she: figure(stroller, { at: right, scale: 0.92 }),
          dog1: picture('dog', { stands: [-50, -340], size: 120 }),
          dog2: picture('dog', { stands: [70, -340], size: 100 }),
        }),
        new_3: group({
          she: figure(stroller, { at: [-10, -335], scale: 0.92, name: 'caught' }),
          leads: picture(leads, { at: [-95, -245], size: 350 }),
          dog1: picture('dog', { stands: [130, -340], size: 120, name: 'tired1' }),
          dog2: picture('dog', { stands: [250, -340], size: 100, name: 'tired2' }),
        }),
      },
    },
    {
      name: '手机没电的姑娘',
      who: {
        role: 'woman',
        hair: 'bob',
        wears: 'cardigan',
        mood: 'cry',
        slots: { phone: { icon: 'mobile-phone', at: 'handRight', size: 80 } },
      },
      place: backdrop('office', 'evening'),
      at: left,
      cheers: { motion: 'nod', mood: 'joy' },
      asks: '只剩百分之一了，他就在对面',
      refuses: '插是插上了，不来电',
      gifts: [
        {
          name: '充电线',
          icon: chargingCable('#3f78e0'),
          says: '充上了，你别走，线只有一米',
          lies: { at: [0, -150], size: 230 },
        },
      ],
      things: {
        ...trail(4),
        raw_4: alsoHers,
        other4: figure(
          person('clerk', { mood: 'happy', slots: { bank: { icon: 'draw:powerBank', at: 'handLeft', size: 90 } } }),
          { at: right, scale: 0.92 },
        ),
      },
    },
    {
      name: '钓鱼的小伙',
      who: {
        role: 'man',
        wears: 'overalls',
        mood: 'bored',
        slots: {
          hat: { look: 'strawHat' },
          rod: { icon: 'draw:fishingRod', at: 'handRight', size: 240, grip: [0.15, 0.85] },
        },
      },
      place: backdrop('seaside'),
      at: left,
      cheers: { motion: 'nod', mood: 'joy' },
      asks: '鱼没钓着，她说水里待腻了，想上天',
      refuses: '她看了一眼，叹口气',
      gifts: [
        {
          name: '风筝',
          icon: kite,
          says: '她放上风筝了，我鱼都忘了钓',
          almost: { 鱼线: '带钩的她嫌扎嘴' },
          lies: { at: [215, 165], size: 130 },
        },
      ],
      things: {
        ...trail(5),
        raw_5: alsoHers,
        raw_5_she: bathes('bored'),
        new_5_she: bathes('love'),
        ripples: picture(ripples, { at: [200, -168], size: 190 }),
        new_5_string: picture(string, { at: [243, 0], size: [60, 240] }),
      },
    },
    {
      name: '丢风筝的姑娘',
      who: {
        role: 'woman',
        hair: 'ponytail',
        wears: 'hoodie',
        color: 'yellow',
        mood: 'worried',
        slots: { spool: { icon: 'draw:lineSpool', at: 'handRight', size: 80 } },
      },
      place: backdrop('meadow'),
      at: left,
      cheers: { motion: 'nod', mood: 'joy' },
      asks: '风筝落他头顶树上了，他也够不着',
      refuses: '甩过去，又滑下来了',
      declines: { 滑索: '我滑过去了，风筝还在树上' },
      gifts: [
        {
          name: '鱼线',
          icon: shadowless(hookedLine),
          says: '钩住了，钩的是他领子',
          almost: { 风筝: '这个再飞上去，树上就有俩了' },
          lies: { at: [-5, -87], size: 242, angle: 41 },
        },
      ],
      things: {
        ...trail(6),
        tree: picture('tree', { stands: [255, -335], size: 560 }),
        stuck: picture('icon:kite', { at: [215, 205], size: 120 }),
        raw_6_between: alsoHers,
        raw_6: figure(catcher, { at: right, scale: 0.92 }),
        new_6_he: figure(catcher, { at: [95, -335], scale: 0.92 }),
      },
    },
    {
      name: '猫',
      who: { animal: 'cat', mood: 'love' },
      voice: 'boy',
      place: backdrop('rooftop', 'night'),
      at: left,
      behind: {
        toy1: picture('icon:yarn', { stands: [318, -345], size: 74 }),
        toy2: picture('icon:teddy-bear', { stands: [268, -335], size: 96 }),
        toy3: picture('icon:soccer-ball', { stands: [292, -262], size: 66 }),
      },
      cheers: { motion: 'nod', mood: 'love' },
      asks: '隔壁那只白的，玩具堆成山，不看我',
      refuses: '她闻了闻，没味，不理我',
      gifts: [
        {
          name: '长香肠',
          icon: 'sausage',
          says: '她咬那头了，她看我了',
          almost: { 毛线: '毛线她有一团了，没拆封' },
          lies: { at: [-64, -128], size: 190, angle: -32 },
        },
      ],
      things: {
        ...trail(7),
        raw_7_between: alsoHers,
        raw_7: figure(animal('cat', { color: '#f4f4fa', mood: 'smug' }), { at: right, scale: 0.92 }),
        new_7_cat: figure(animal('cat', { color: '#f4f4fa', mood: 'love' }), { at: [60, -335], scale: 0.92 }),
      },
    },
    {
      name: '爬山的姑娘',
      who: { role: 'woman', hair: 'braid', wears: 'hoodie', color: 'orange', mood: 'worried' },
      place: backdrop('cliff'),
      at: left,
      asks: '他在对面山头喊我，路断了',
      refuses: '绳子有了，我手抓哪儿',
      gifts: [{ name: '滑索', icon: zipLine, says: '挂稳了，你让开，我没刹车', lies: { at: [72, 35], size: 270 } }],
      behind: { ravine: picture(ravine, { at: [150, -305] }) },
      things: {
        ...trail(8),
        raw_8: alsoHers,
        other8: figure(
          person('man', { wears: 'hoodie', color: 'green', mood: 'scared', acts: { animation: 'wave' } }),
          { at: [232, -136], scale: 0.55 },
        ),
      },
    },
    {
      name: '奶奶',
      who: { role: 'oldWoman', mood: 'neutral' },
      place: backdrop('livingRoom', 'evening'),
      at: left,
      cheers: { motion: 'nod', mood: 'joy' },
      asks: '他冷了一辈子，嘴硬说不冷',
      refuses: '穿不上身，他还是嘴硬',
      gifts: [
        {
          name: '毛线',
          icon: 'wool',
          says: '手伸过来绕线，别动，绕一辈子',
          worn: { icon: 'yarn', at: 'handRight', size: 100 },
        },
      ],
      things: {
        ...trail(9),
        raw_9: alsoHers,
        new_9: picture(wool, { at: [0, -178], size: 236 }),
        raw_9_he: figure(person('oldMan', { mood: 'cold' }), { at: right, scale: 0.92 }),
        new_9_he: figure(person('oldMan', { mood: 'shy' }), { at: right, scale: 0.92 }),
      },
    },
    {
      name: '月老',
      isAway: true,
      who: {
        role: 'oldMan',
        hairColor: 'white',
        wears: 'robe',
        color: 'red',
        mood: 'sad',
        slots: { beard: { look: 'longBeard' } },
      },
      place: backdrop('heaven', 'evening'),
      at: left,
      refuses: '不是这根，我只牵红的',
      gifts: [
        {
          name: '解开的红线',
          icon: redThread,
          says: '那头有人拽，越拽我越凉快',
          lies: { at: [0, -105], size: 270 },
          was: { name: '一团乱线', icon: drawProp('wool', { color: 'red' }), tips: '双击解开乱线' },
        },
      ],
      things: {
        ...trail(10),
        raw_10: alsoHers,
        other10: figure(cook, { at: right, scale: 0.92 }),
      },
    },
  ],
  finale: {
    sky2: picture(backdrop('heaven', 'evening')),
    elderSk: figure(
      person('oldMan', {
        hairColor: 'white',
        wears: 'playsuit',
        color: 'white',
        mood: 'cold',
        slots: { beard: { look: 'longBeard' } },
      }),
      { at: left, scale: 0.92 },
    ),
    wifeSk: figure(person('oldWoman', wife), { at: right, scale: 0.92 }),
    tied: picture(shadowless(redThread), { at: [-40, -205], size: 170, angle: 10 }),
    ball: picture(shadowless(drawProp('wool', { color: 'red' })), { at: [90, -215], size: 150 }),
  },
});
