// The wedding is over, and everybody looks for a table. Once all
// eighteen sit, nobody brings the food: the cook sits with the exes.

import { drawProp, type Layer, outfit, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, standee, type Thing, words } from '../../../workshop/kit/index.ts';
import type { Item } from '../../common/scene.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { carried, eventScene, touched } from '../eventScene/eventScene.scene.ts';

const hidden = true;
const holds = (icon: string, size = 150): Layer => ({ icon, at: 'handRight', size });

const TABLES = { xiongdi: -280, jiashu: -93, qianren: 94, xiaohai: 281 } as const;
const TABLE_Y = 95;
type Who = Parameters<typeof standee>[0];
interface Guest {
  readonly who: Who;
  /** Between the feet, and how large. */
  readonly at: readonly [x: number, y: number, scale: number];
  /** From the middle of the table. */
  readonly seat?: readonly [table: keyof typeof TABLES, x: number];
  /** Dressed anew by an extra step. */
  readonly changes?: readonly [step: number, who: Who];
}

const dancer = { hair: 'spiky', hairColor: 'black', mood: 'joy' } as const;
const photographer = { wears: 'tshirt', color: 'black', mood: 'sleepy' } as const;
const GUESTS: Readonly<Record<number, Guest>> = {
  1: {
    who: person('man', { ...dancer, wears: 'sundress', acts: { animation: 'dance' } }),
    at: [-315, -165, 0.4],
    seat: ['xiongdi', -52],
    changes: [21, person('man', { ...dancer, wears: 'suit' })],
  },
  2: {
    who: person('athlete', { mood: 'happy', slots: { ball: holds('basketball', 130) } }),
    at: [-215, -165, 0.4],
    seat: ['xiongdi', 0],
  },
  6: {
    who: person('man', { wears: 'suit', color: 'wine', mood: 'sleepy', slots: { mic: holds('microphone', 90) } }),
    at: [-105, -165, 0.4],
  },
  8: {
    who: person('mother', {
      mood: 'worried',
      slots: { child: { icon: 'draw:babyBundle', at: 'chest', size: 150, dy: 50, z: 90 } },
    }),
    at: [-320, -335, 0.38],
    seat: ['qianren', -34],
  },
  9: {
    who: person('woman', { wears: 'evening', color: 'purple', pose: 'kneel', mood: 'worried' }),
    at: [-205, -345, 0.4],
    seat: ['qianren', 0],
  },
  4: {
    who: person('groom', { mood: 'joy' }),
    at: [30, -335, 0.38],
    seat: ['jiashu', 0],
    changes: [24, person('groom', { wears: 'tshirt', color: 'red', mood: 'joy' })],
  },
  3: {
    who: person('girl', { color: 'yellow', mood: 'smug', acts: { animation: 'holdUp' } }),
    at: [-42, -340, 0.42],
    seat: ['jiashu', -52],
  },
  5: {
    who: person('bride', { mood: 'joy' }),
    at: [135, -335, 0.38],
    seat: ['jiashu', 52],
    changes: [25, person('bride', { wears: 'sundress', color: 'red', mood: 'joy' })],
  },
  10: { who: person('boy', { mood: 'wink' }), at: [300, -335, 0.42], seat: ['xiaohai', -68] },
  11: {
    who: person('girl', { color: 'pink', mood: 'love', slots: { b: holds('basket', 110) } }),
    at: [-310, -500, 0.42],
    seat: ['xiaohai', -34],
  },
  12: {
    who: person('girl', { color: 'red', hair: 'buns', mood: 'happy', slots: { b: holds('basket', 110) } }),
    at: [-205, -500, 0.42],
    seat: ['xiaohai', 0],
  },
  13: {
    who: person('schoolgirl', { pose: 'floor', mood: 'kiss', slots: { p: holds('mobile-phone', 90) } }),
    at: [-40, -500, 0.42],
    seat: ['xiaohai', 34],
  },
  14: {
    who: person('man', { wears: 'suit', color: 'grey', mood: 'cry' }),
    at: [200, -510, 0.38],
    seat: ['qianren', 34],
  },
  15: {
    who: person('man', { wears: 'casual', color: 'green', mood: 'love', slots: { c: holds('leafy-green', 150) } }),
    at: [-320, -655, 0.38],
    seat: ['xiongdi', 52],
  },
  16: {
    who: person('woman', { wears: 'sundress', color: 'blue', hair: 'long', mood: 'shy' }),
    at: [-215, -655, 0.38],
    seat: ['qianren', 68],
  },
  17: {
    who: person('man', { ...photographer, slots: { k: holds('camera', 110) } }),
    at: [205, -655, 0.38],
  },
  18: {
    who: person('boy', { color: 'blue', mood: 'happy', slots: { m: { look: 'eyeMask' } } }),
    at: [315, -655, 0.42],
    seat: ['xiaohai', 68],
  },
  7: { who: person('chef', { mood: 'cry' }), at: [255, -180, 0.36], seat: ['qianren', -68] },
};

/** Children, and whoever kneels: they sit higher, or the table would hide them. */
const SMALL = ['3', '9', '10', '11', '12', '18'];
/** She sits on the floor. */
const LOWEST = '13';

const guest = (id: number): Thing => {
  const { who, at, changes } = GUESTS[id]!;
  const [x, y, scale] = at;
  const height = 520 * scale;
  const place = { at: [0, -height / 2], scale } as const;
  return carried(
    undefined,
    { at: [x, y + height / 2], size: [88, height], hidden: id === 7 || id === 2 },
    changes
      ? {
          [`before_${changes[0]}`]: figure(who, place),
          [`after_${changes[0]}`]: figure(changes[1], { ...place, hidden }),
        }
      : { [`sk${id}`]: figure(who, place) },
  );
};
const guests = group(
  Object.fromEntries(
    Object.keys(GUESTS)
      .map(Number)
      .sort((one, other) => GUESTS[other]!.at[1] - GUESTS[one]!.at[1])
      .map(id => [`move${id}`, guest(id)]),
  ),
) as Thing<{ readonly [name in `move${number}`]: Item }>;

/** A table with its name, and whoever sits down there. */
const table = (name: keyof typeof TABLES, text: string) =>
  group(
    {
      ...Object.fromEntries(
        Object.entries(GUESTS).flatMap(([id, { who, seat, changes }]) =>
          seat?.[0] === name
            ? [
                [
                  `after_${id}`,
                  picture(standee(changes?.[1] ?? who, 0.3), {
                    stands: [seat[1], id === LOWEST ? 18 : SMALL.includes(id) ? -8 : -40],
                    hidden,
                  }),
                ],
              ]
            : [],
        ),
      ),
      [`${name}Top`]: picture(drawProp('table', { cloth: '#f2596f' }), { stands: [0, -66], size: [182, 104] }),
      [`${name}Sign`]: words(text, { letters: 30, color: '#ffffff', rim: '#b3343f' }, { at: [0, -22] }),
    },
    { at: [TABLES[name], TABLE_Y] },
  );

/** Whoever sits at a table speaks from there, and not whoever stands in front of it. */
const speaks = (id: number, voice: 'man' | 'woman' | 'boy' | 'girl') => {
  const [name, x] = GUESTS[id]!.seat!;
  const at = [TABLES[name] + x, 225] as const;
  return { at, tail: at[0] > 0 ? 'right' : 'left', who: `after_${id}`, voice } as const;
};
const seated = {
  seat1: speaks(1, 'man'),
  seat2: speaks(2, 'man'),
  seat3: speaks(3, 'girl'),
  seat4: speaks(4, 'man'),
  seat5: speaks(5, 'woman'),
  seat7: speaks(7, 'man'),
  seat8: speaks(8, 'woman'),
  seat9: speaks(9, 'woman'),
  seat10: speaks(10, 'boy'),
  seat11: speaks(11, 'girl'),
  seat12: speaks(12, 'girl'),
  seat13: speaks(13, 'girl'),
  seat14: speaks(14, 'man'),
  seat15: speaks(15, 'man'),
  seat16: speaks(16, 'woman'),
  seat18: speaks(18, 'boy'),
};

export default eventScene({
  id: 27108,
  name: '前任坐哪桌',
  title: '送十八位客人入座',
  levelType: '搞笑',
  view: { at: [0, -330], width: 740 },
  teller: 'man',
  messageAt: [0, 330],
  bubbles: {
    ...seated,
    dancer: { at: [-315, 45], who: 'move1' },
    groom: { at: [30, -135], who: 'move4', mood: 'happy' },
    bride: { at: [135, -135], who: 'move5', mood: 'happy' },
    deng_talk: { at: [95, -480], who: 'after_17', tail: 'right' },
  },
  lines: {
    start: ['', '礼成了，大家各回各桌吃席'],
    start2: ['', '谁是谁我也分不清，点一下问问'],
    wish_2: ['', '谁在拍球呀，也该上桌了'],
    no_21: ['dancer', '穿裙子咋上桌，车上有衣服'],
    no_24: ['groom', '穿西装咋啃肘子，先去门口换'],
    no_25: ['bride', '这裙子坐不下，先去门口换'],
    win: ['seat4', '人齐了，厨师咋还不上菜'],
    win2: ['seat7', '新娘归你了，菜也归你炒'],
  },
  vain: {
    longClick7: ['', '车底下好像有双脚'],
    USlide2: ['', '气球后面有人拍球，往上推'],
    move1: ['', '我是新郎室友，打赌输了才穿裙子'],
    after_21: { move1: ['', '我是新郎室友，裤子刚穿回来'] },
    move2: ['', '我和新郎一个球队的'],
    move3: ['', '我是新郎的亲妹妹'],
    move4: ['', '我跟家里人坐'],
    move5: ['', '我跟家里人坐'],
    move6: ['', '我是司仪，下班了，门在哪'],
    move7: ['', '新娘以前最爱吃我炒的菜'],
    move8: ['', '我跟新郎谈过，娃是我姐的'],
    move9: ['', '我跟新郎也谈过，三天'],
    move10: ['', '我五岁，你没看见我'],
    move11: ['', '我四岁，会撒花'],
    move12: ['', '我也四岁，会吃花'],
    move13: ['', '我还在上学，没上过大人桌'],
    move14: ['', '新娘是我的初恋'],
    move15: ['', '我和新郎穿一条裤子长大的'],
    move16: ['', '新郎写给我的情书，错别字真多'],
    move17: ['', '我是干活的，有个凳子就行'],
    move18: ['', '我六岁，谁找到我了'],
  },
  steps: chapter(1, [
    { id: 21, extra: true, says: ['dancer', '总算能把裙子还给他妹了'] },
    {
      id: 1,
      after: [21],
      tips: '拖动车上的衣服给左上角跳舞的女生，然后拖动他到兄弟桌',
      says: ['seat1', '跳完了，你们输我的饮料呢'],
    },
    { id: 2, tips: '拖动左上角玩篮球的男生到兄弟桌', says: ['seat2', '我会打球会唱歌，最会吃席'] },
    { id: 3, tips: '拖动挽着新郎手的黄衣少女到家属桌', says: ['seat3', '我哥说了，鸡腿都归我'] },
    { id: 24, extra: true, says: ['groom', '换好了，裤腰是松紧的'] },
    {
      id: 4,
      after: [24],
      tips: '先将新郎拖动到出入平安，然后|将换好衣服的新郎拖动到家属桌',
      says: ['seat4', '今天我结婚，我先动筷子'],
    },
    { id: 25, extra: true, says: ['bride', '换好了，能吃八碗'] },
    {
      id: 5,
      after: [25],
      tips: '先将新娘拖动到出入平安，然后|将换好衣服的新娘拖动到家属桌',
      says: ['seat5', '笑了一天，脸都酸了'],
    },
    {
      id: 6,
      tips: '拖动司仪到出入平安',
      says: [
        ['', '下班咯，祝二位白头到老'],
        ['', '还有，麻烦把尾款结一下'],
      ],
    },
    { id: 7, tips: '长按汽车，|拖动车底的人到前任桌', says: ['seat7', '车底挺好的，没人看见我哭'] },
    { id: 8, tips: '拖动左边抱孩子的女人到前任桌', says: ['seat8', '你放心吃，孩子我看着'] },
    { id: 9, tips: '拖动跪在楼梯旁边的女人到前任桌', says: ['seat9', '我没求他，我在找耳环'] },
    { id: 10, tips: '拖动躲在花丛中的小男孩到小孩桌', says: ['seat10', '我藏了一上午，咋没人找我'] },
    { id: 11, tips: '拖动拿着花篮的小孩到小孩桌', says: ['seat11', '新娘子真好看，像蛋糕'] },
    { id: 12, tips: '拖动拿着花篮的小孩到小孩桌', says: ['seat12', '花我尝了，没有糖好吃'] },
    { id: 13, tips: '拖动坐在红毯上自拍的大学生到小孩桌', says: ['seat13', '没结婚的都坐这桌，我懂'] },
    { id: 14, tips: '拖动抹眼泪的男生到前任桌', says: ['seat14', '看见他俩好，我多吃两碗'] },
    { id: 15, tips: '拖动左下角拿白菜求婚的男生到兄弟桌', says: ['seat15', '姑娘，忘了他，看看我的白菜'] },
    { id: 16, tips: '拖动左下角蓝裙子的女生到前任桌', says: ['seat16', '白菜先放这，人我再想想'] },
    { id: 17, tips: '拖动右下角的黑衣服摄影师到板凳', says: ['deng_talk', '先吃盒饭，还有三百张合影'] },
    { id: 18, tips: '拖动右下角蒙着眼睛的小孩到小孩桌', says: ['seat18', '我闻见糊味了，厨房没人吗'] },
  ]),
  game: {
    garden: picture(backdrop('wedding'), { at: [0, 340], scale: 1.45 }),
    xiongdi: area([180, 190], { at: [TABLES.xiongdi, TABLE_Y + 30] }),
    jiashu: area([180, 190], { at: [TABLES.jiashu, TABLE_Y + 30] }),
    qianren: area([180, 190], { at: [TABLES.qianren, TABLE_Y + 30] }),
    xiaohai: area([180, 190], { at: [TABLES.xiaohai, TABLE_Y + 30] }),
    table1: table('xiongdi', '兄弟桌'),
    table2: table('jiashu', '家属桌'),
    table3: table('qianren', '前任桌'),
    table4: table('xiaohai', '小孩桌'),
    stairs: picture('stairs', { stands: [-150, -345], size: 110 }),
    carpet: picture('carpet', { at: [-40, -505], size: 210 }),
    menkou: picture(
      'carpet',
      { at: [-55, -615], size: [190, 84] },
      { mat: words('出入平安', { letters: 30, color: '#ffe08a', rim: '#8a2330' }) },
    ),
    bandeng: picture('bench', { stands: [100, -655], size: 120 }),
    after_17: picture(
      standee(person('man', { ...photographer, pose: 'sit', slots: { he: holds('bento-box', 130) } }), 0.38),
      { stands: [100, -650], hidden },
    ),
    feet: group({
      one: picture('icon:running-shoe', { at: [192, -152], size: 46 }),
      other: picture('icon:running-shoe', { at: [236, -152], size: 46 }),
    }),
    car: picture('car', { stands: [215, -170], size: 280 }),
    longClick7: touched('car', { stands: [215, -170], size: 280 }),
    guests,
    USlide2: group(
      {
        click: area([0, 0]),
        ball2: picture('icon:basketball', { at: [0, -80], size: 56 }),
        q1: picture('icon:balloon', { at: [-22, -10], size: 90 }),
        q2: picture('icon:balloon', { at: [22, 20], size: 96 }),
        q3: picture('icon:balloon', { at: [-8, 55], size: 90 }),
      },
      { at: [-215, -65], size: [110, 220] },
    ),
    flowers: picture('icon:hibiscus', { at: [300, -272], size: 84, through: true }),
    flowers2: picture('icon:hibiscus', { at: [262, -300], size: 90, through: true }),
    flowers3: picture('icon:hibiscus', { at: [338, -300], size: 90, through: true }),
    yifu: carried(outfit('suit'), { at: [205, -38], size: 52, angle: 82, reach: [96, 66] }),
  },
});
