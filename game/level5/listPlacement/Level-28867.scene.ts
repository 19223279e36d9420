// Sixteen people have their pictures taken as somebody else, two at a time. The photographer charges by the head.
// In five of the pairs the wrong one seems to be meant: the girl writes like a doctor, and the birds take granny for a tree.

import { dot, line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { byItself, drawing, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { onCloth, rolePagesScene } from './rolePages.scene.ts';
import { roundTray } from './things.scene.ts';

/**
 * Painted from the back forward, so the order of the three parts matters: the dark disc of radius
 * 40 first, then the lighter one of radius 31, which leaves a rim 9 wide, and the grip bar last.
 * With the discs swapped, the larger would cover the smaller. The bar runs from -14 to 14 and from
 * -4 to 4, and its corner of 4 is half its height, so its ends are round. All of it is centred on
 * 0, 0, so whoever places the cap is placing its middle.
 */
const cap = drawing(() => dot(0, 0, 40, '#2b2233') + dot(0, 0, 31, '#3f3550') + rect(-14, -4, 28, 8, '#7a7090', 4));
/**
 * Camera and cap are joined into one icon, because the photographer holds it in a single slot,
 * lens, and the two have to move together when he waves. The cap comes after the camera so that it
 * lies over it, 6 off the centre and at 66 against the camera's 150, which leaves the body showing
 * around it. This is the clue to the ending: he has it in his hand from the start of the finale,
 * before win2 says the cap was never taken off and the black prints of after_win2 turn up.
 */
const capped = collage(['icon:camera', 0, 0, 150], [cap, 0, -6, 66]);

/** They sit down on whatever doesn't move. */
const sparrow = drawing(
  () =>
    line('-6,24 -8,36', '#e8951e', 5) +
    line('8,24 8,36', '#e8951e', 5) +
    shape('24,-6,0 66,-24,0 62,-2,0 28,14,0', '#6e4426') +
    oval(4, 4, 34, 24, '#a9683c') +
    oval(-4, 13, 22, 14, '#f3dcc0') +
    shape('2,-8 34,-4,0 20,14', '#6e4426') +
    dot(-24, -18, 19, '#a9683c') +
    dot(-22, -10, 9, '#f3dcc0') +
    shape('-40,-20,0 -56,-12,0 -40,-8,0', '#ffb02e') +
    dot(-28, -22, 4, '#2b2233'),
);

/** What the day's work looks like. */
const black = drawing(() =>
  repeat(6, i => {
    // Turns the running number into a place in a grid of three columns and two rows: i % 3 picks
    // the column at -96, 0 or 96, and the whole part of i / 3 the row at -60 or 60. For i = 4 that
    // is column 1 and row 1, so x = 0 and y = 60. A white card of 84 by 108 leaves gaps of 12 both
    // ways. The dark part is 8 in from the left, right and top but 22 from the bottom, like an
    // instant print. A seventh card would start a row at 180 and push the whole off centre.
    const [x, y] = [(i % 3) * 96 - 96, Math.floor(i / 3) * 120 - 60];
    return rect(x - 42, y - 54, 84, 108, '#ffffff', 4) + rect(x - 34, y - 46, 68, 78, '#17121f', 2);
  }),
);

/**
 * What all sixteen have on before they get anything, so that the gifts make the whole difference:
 * the first gift on each page replaces the T-shirt through wear, and the second adds something to
 * it. The pages spread this last, after the role, so its keys win over those written before it.
 * The white given to the bride and the angel survives because no colour is set here, but a mood
 * put in front of the spread would be lost; a page that needs its own mood or clothes has to name
 * them after it.
 */
const plain = { wears: 'tshirt', mood: 'happy' } as const;

/**
 * Sixteen pages of two gifts make 32, counted page by page: the second gift of page 2, her veil,
 * is 2 + 2 = 4, the item4 of the lose play. The order list holds each number from 1 to 32 once, so
 * a page added or removed changes it too. Pages go in twos that share a backdrop, and a page
 * slipped in between would split the couples after it. The keys of declines are gift names and
 * follow a renaming. Names also tie the ending together: line win3 speaks through the bubble
 * scarecrow, whose who is the hidden figure after_win3.
 */
export default rolePagesScene({
  id: 28867,
  name: '行头凑一对',
  title: '给十六个人凑齐行头',
  levelType: '变美',
  quotes: 'things',
  loses: { at: 5, back: 'mistake' },
  order: [
    3, 12, 7, 10, 5, 9, 32, 8, 23, 28, 30, 31, 18, 25, 20, 21, 14, 2, 29, 4, 1, 27, 19, 26, 22, 15, 16, 6, 24, 17, 11,
    13,
  ],
  inPairs: true,
  sounds: { lifts: { sound: 'pick' }, works: { sound: 'put' }, bgm: { music: 'playful' } },
  bubbles: {
    camera: { at: [-60, 190], who: 'photographer' },
    scarecrow: { at: [-250, 10], who: 'after_win3' },
    caller: { at: [320, 240], tail: 'right', voice: 'man', who: '' },
  },
  vain: Object.fromEntries(
    ['sits1', 'sits2', 'sits3', 'sits4'].map(bird => [bird, ['', '叽叽，就数这根站得稳'] as const]),
  ),
  lines: {
    start: ['caller', '一套两件，我这镜头今天真黑'],
    lose: ['here', '摄影师下班了，我还是我自己'],
    win: ['camera', '十六位都拍好了，来结账'],
    win2: ['camera', '镜头盖没摘，各位明天再来'],
    win3: ['scarecrow', '那我现在能去尿尿不'],
  },
  pages: [
    {
      name: '新郎',
      who: { role: 'clerk', ...plain },
      place: backdrop('weddingRoom'),
      asks: '老板只批三天，第四天得上班',
      refuses: '这样去，她不嫁',
      thanks: '摄影师怎么老擦眼睛',
      gifts: [
        { name: '面试那套', icon: onCloth(outfit('suit')), worn: { wear: 'suit' } },
        { name: '心口那朵', icon: 'icon:rosette', worn: { icon: 'rosette', at: 'chest', size: 60 } },
      ],
    },
    {
      name: '新娘',
      who: { role: 'woman', hair: 'bun', color: 'white', ...plain },
      place: backdrop('weddingRoom'),
      asks: '我先试试，又不是真嫁',
      refuses: '这样拍，人家当我走错门',
      declines: {
        云上穿的: '白是白，藏不下三个伴娘',
        压脖子的: '太沉了，说愿意都点不了头',
        请安穿的: '还没过门呢，先不请安',
        心口那朵: '花给他戴，省得他走丢',
      },
      thanks: '裙子好大，能藏三个伴娘',
      gifts: [
        { name: '能藏三人', icon: onCloth(outfit('wedding')), worn: { wear: 'wedding' } },
        { name: '头上蚊帐', icon: onCloth(byItself({ look: 'longVeil' })), worn: { look: 'longVeil' } },
      ],
    },
    {
      name: '警察',
      who: { role: 'man', ...plain },
      place: backdrop('street'),
      asks: '我追公交都追不上，今天得追上他',
      refuses: '带这个追，人家当我晨跑',
      declines: { 不能动的: '是叫他别动，不是叫我' },
      thanks: '不许动，笑一个',
      gifts: [
        { name: '不许动的', icon: onCloth(outfit('police')), worn: { wear: 'police' } },
        { name: '讲理的棍', icon: 'stick', worn: { icon: 'draw:stick', at: 'handRight', size: 110 } },
      ],
    },
    {
      name: '小偷',
      who: { role: 'schoolboy', ...plain },
      place: backdrop('street'),
      asks: '他追他的，我偷听一下他喘不喘',
      refuses: '带着这个，谁都认得我',
      declines: { 省一只眼: '只遮一只，一半人认得我', 偷听的: '我偷东西，不偷心跳' },
      thanks: '他一笑，我就招了',
      gifts: [
        { name: '越狱同款', icon: onCloth(outfit('burglar')), worn: { wear: 'burglar' } },
        { name: '别认出我', icon: onCloth(byItself({ look: 'thiefMask' })), worn: { look: 'thiefMask' } },
      ],
    },
    {
      name: '左边那位',
      who: { role: 'woman', ...plain },
      place: backdrop('restaurant'),
      asks: '他一进厨房，消防队就到，还是我来',
      refuses: '客人见了这个，面都要退',
      declines: { 越穿越累: '这身我穿了十年，今天换他', 不许吃的: '端盘子归他，谁叫他输了' },
      thanks: '老公，上菜，跑两步',
      gifts: [
        { name: '沾油点的', icon: onCloth(outfit('chef')), worn: { wear: 'chef' } },
        { name: '装头发的', icon: onCloth(byItself({ look: 'chefHat' })), worn: { look: 'chefHat' } },
      ],
    },
    {
      name: '右边那位',
      who: { role: 'father', ...plain },
      place: backdrop('restaurant'),
      asks: '打赌输了，这个月家务全归我',
      refuses: '这个太闲，老婆不答应',
      declines: { 沾油点的: '上回一开火，眉毛没了', 装头发的: '戴上就得炒菜，我怕火' },
      thanks: '裙子挺凉快，别发朋友圈',
      gifts: [
        { name: '越穿越累', icon: onCloth(outfit('maid')), worn: { wear: 'maid' } },
        { name: '不许吃的', icon: roundTray, worn: { icon: roundTray, at: 'handLeft', size: 120 } },
      ],
    },
    {
      name: '左边那位',
      who: { role: 'oldMan', ...plain },
      place: backdrop('hospital'),
      asks: '孙子打针，我回回骗他像蚊子叮',
      refuses: '孙子见了这个，哭得更响',
      declines: { 字难认的: '我的字一笔一划，谁都认得', 偷听的: '我耳朵背，听了也白听' },
      thanks: '真不疼，哎，你别跑呀',
      gifts: [
        { name: '说不疼的', icon: onCloth(outfit('nurse')), worn: { wear: 'nurse' } },
        { name: '屁股怕的', icon: 'icon:syringe', worn: { icon: 'syringe', at: 'handRight', size: 110 } },
      ],
    },
    {
      name: '右边那位',
      who: { role: 'girl', ...plain },
      place: backdrop('hospital'),
      asks: '老师捧着我的作业，看了一节课',
      refuses: '带上这个，作业也写不快',
      declines: { 说不疼的: '我最怕疼，我一说就哭', 屁股怕的: '拿走拿走，我也怕它' },
      thanks: '药方开好了，我也不认得',
      gifts: [
        { name: '字难认的', icon: onCloth(outfit('doctor')), worn: { wear: 'doctor' } },
        { name: '偷听的', icon: onCloth(byItself({ look: 'stethoscope' })), worn: { look: 'stethoscope' } },
      ],
    },
    {
      name: '左边那位',
      who: { role: 'mother', ...plain },
      place: backdrop('palace'),
      asks: '我们家谁说了算，你问他',
      refuses: '朕带着这个，太监都敢请假',
      declines: { 压脖子的: '太沉了，留给爱妃戴', 请安穿的: '请安？他给我请' },
      thanks: '爱妃，去把碗洗了',
      gifts: [
        {
          name: '没人敢笑',
          icon: onCloth(outfit('emperor', { color: 'yellow' })),
          worn: { wear: 'emperor', color: 'yellow' },
        },
        { name: '说了算的', icon: 'icon:crown', worn: { icon: 'crown', at: 'head', size: 90 } },
      ],
    },
    {
      name: '右边那位',
      who: { role: 'boss', ...plain },
      place: backdrop('palace'),
      asks: '别看我，家里我排第三，猫第二',
      refuses: '带这个进宫，当天就得出宫',
      declines: { 没人敢笑: '这身得她穿，我穿了没饭吃', 说了算的: '说了算？我在家没算过' },
      thanks: '臣妾这就去，碗放哪了',
      gifts: [
        { name: '请安穿的', icon: onCloth(outfit('palace', { color: 'red' })), worn: { wear: 'palace', color: 'red' } },
        { name: '压脖子的', icon: onCloth(byItself({ look: 'phoenixHat' })), worn: { look: 'phoenixHat' } },
      ],
    },
    {
      name: '左边那位',
      who: { role: 'father', ...plain },
      place: backdrop('seaside'),
      asks: '我晕船，一上船就想往水里跳',
      refuses: '这个下水会沉',
      declines: { 藏地图的: '穿这个得上船，我先吐会儿', 省一只眼: '两只眼都晕，省哪只' },
      thanks: '坏了，回家也得蹦着回',
      gifts: [
        { name: '只能蹦的', icon: onCloth(outfit('mermaid')), worn: { wear: 'mermaid' } },
        { name: '能听海的', icon: 'icon:spiral-shell', worn: { icon: 'spiral-shell', at: 'head', size: 80, dy: 16 } },
      ],
    },
    {
      name: '右边那位',
      who: { role: 'girl', ...plain },
      place: backdrop('seaside'),
      asks: '我一下水就沉，得抢条船',
      refuses: '带它上船，鱼都得笑翻',
      declines: { 只能蹦的: '蹦着怎么抢，让爸爸蹦' },
      thanks: '爸，把私房钱的藏宝图交出来',
      gifts: [
        { name: '藏地图的', icon: onCloth(outfit('trenchCoat')), worn: { wear: 'trenchCoat' } },
        { name: '省一只眼', icon: onCloth(byItself({ look: 'eyepatch' })), worn: { look: 'eyepatch' } },
      ],
    },
    {
      name: '圣诞老人',
      who: { role: 'oldMan', ...plain },
      place: backdrop('livingRoom', 'festive'),
      asks: '孙子说我瘦了不像',
      refuses: '带上这个，孙子不信',
      thanks: '礼物没有，红包也没有',
      gifts: [
        { name: '钻烟囱的', icon: onCloth(outfit('santa')), worn: { wear: 'santa' } },
        { name: '一年一戴', icon: onCloth(byItself({ look: 'longBeard' })), worn: { look: 'longBeard' } },
      ],
    },
    {
      name: '天使',
      who: { role: 'schoolgirl', color: 'white', ...plain },
      place: backdrop('livingRoom', 'festive'),
      asks: '老师说我是魔鬼，我拍给他看',
      refuses: '飞不起来',
      thanks: '翅膀掉毛，别告诉别人',
      gifts: [
        {
          name: '云上穿的',
          icon: onCloth(outfit('evening', { color: 'white' })),
          worn: { wear: 'evening', color: 'white' },
        },
        { name: '鸡想要的', icon: onCloth(byItself({ look: 'wings' })), worn: { look: 'wings' } },
      ],
    },
    {
      name: '左边那位',
      who: { role: 'boy', ...plain },
      place: backdrop('meadow'),
      things: {
        gone1: picture(sparrow, { at: [-330, 190], size: 66, angle: 25 }),
        gone2: picture(sparrow, { at: [-40, 200], size: 58, angle: 30 }),
      },
      asks: '我就挠了一下痒，它们全飞了',
      refuses: '这个拿着，我更站不住',
      declines: { 不能动的: '不能动？我已经动了', 叫早的: '早上都是别人叫我' },
      thanks: '一只都不敢来，我能动了吧',
      gifts: [
        { name: '麻雀嫌破', icon: onCloth(outfit('rags')), worn: { wear: 'rags' } },
        { name: '吓鸟的', icon: onCloth(byItself({ look: 'strawHat' })), worn: { look: 'strawHat' } },
      ],
    },
    {
      name: '右边那位',
      who: { role: 'oldWoman', ...plain },
      place: backdrop('meadow'),
      waits: 'still',
      cheers: { motion: 'still', mood: 'joy' },
      things: {
        sits1: picture(sparrow, { at: [86, -66], size: 78 }),
        sits2: picture(sparrow, { at: [246, -66], size: 78 }),
        sits3: picture(sparrow, { at: [82, -312], size: 78 }),
        sits4: picture(sparrow, { at: [262, -308], size: 78 }),
      },
      asks: '我四点就醒了，一直站到现在',
      refuses: '轻点，别把它们吵醒',
      declines: { 吓鸟的: '吓它们干啥，都处熟了', 麻雀嫌破: '它们不嫌我，站得挺稳' },
      thanks: '我站着睡的，别告诉队长',
      gifts: [
        { name: '不能动的', icon: onCloth(outfit('soldier')), worn: { wear: 'soldier' } },
        { name: '叫早的', icon: 'icon:trumpet', worn: { icon: 'trumpet', at: 'handRight', size: 100 } },
      ],
    },
  ],
  finale: {
    studio: picture(backdrop('stage')),
    after_win2: picture(black, { at: [232, 40], hidden: true }),
    photographer: figure(
      person('man', {
        mood: 'happy',
        slots: { lens: { icon: capped, at: 'handRight', size: 130, grip: [0.08, 0.8] } },
        acts: { animation: { motion: 'wave', mood: 'happy' }, at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [-60, -345], scale: 1.05 },
    ),
    after_win3: figure(
      person('boy', {
        wears: 'rags',
        shoes: 'sneakers',
        shoeColor: 'red',
        mood: 'worried',
        slots: { hat: { look: 'strawHat' } },
        acts: { animation: { motion: 'hop', mood: 'worried' } },
      }),
      { at: [-270, -345], scale: 0.75, hidden: true },
    ),
  },
});
