// A consort in her sedan chair and a village woman in the rain change
// places. Together they open an inn, and the emperor has to queue.

import { line, oval, rect } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, noted, picture, shadowless } from '../../../workshop/kit/index.ts';
import { confetti, halves, heads, pair, portrayed, sortingScene, swapPuffs, TAKES } from './sorting.scene.ts';

const hidden = true;
const FOOT = { stands: [0, 0] } as const;
const CHAIR = { at: [-170, -520], scale: 1.85 } as const;
const linen = { wears: 'palace', color: 'brown' } as const;

/** A book of slips, tied together. */
const bamboo = drawing(
  () =>
    [0, 1, 2, 3, 4, 5, 6].map(i => rect(i * 18, 0, 16, 110, i % 2 ? '#d9b36c' : '#e8c783', 4)).join('') +
    [0, 1, 2, 3, 4, 5].map(i => line(`${i * 18 + 8},38 ${i * 18 + 8},${66 + (i % 3) * 5}`, '#6b4a2b', 4)).join('') +
    line('0,22 124,22', '#a2402f', 5) +
    line('0,88 124,88', '#a2402f', 5),
  () => ({ x: 0, y: 0, width: 124, height: 110 }),
);

/** Three balls on a stick. */
const dango = drawing(
  () =>
    line('8,112 104,16', '#b98a55', 7) +
    oval(36, 84, 23, 23, '#7cc576') +
    oval(62, 58, 23, 23, '#f2c14e') +
    oval(88, 32, 23, 23, '#ff8fb0'),
);
/** What a doctor ties up in paper. */
const packet = drawing(
  () => rect(0, 0, 110, 80, '#dfc38c', 8) + line('55,0 55,80', '#a2402f', 5) + line('0,40 110,40', '#a2402f', 5),
);

/** Black as far as it has been in there. */
const needle = drawing(() => line('16,0 11,60', '#d7dde6', 7) + line('11,60 6,110', '#2b2733', 7));

const consort = person('consort', { mood: 'smug' });
const villager = person('servant', {
  ...linen,
  idle: 'daiji2',
  mood: 'angry',
  slots: { chutou: { icon: 'draw:hoe', at: 'handRight', size: 230 } },
  acts: { daiji4: { motion: 'pray', mood: 'evil' } },
});
const escort = person('eunuch', { acts: { animation2: 'shout' } });

/** The consort, in the village. */
const fallen = person('consort', {
  idle: 'daiji',
  mood: 'worried',
  slots: {
    toufa2: { hair: 'bun', color: 'black', hidden },
    toufa3: { hair: 'palace', color: 'black', hidden },
    toujin: { look: 'towelHat', color: 'green', hidden },
    fashi: { look: 'phoenixHat', hidden },
    yifu1: { wear: 'palace', color: 'brown', hidden },
    yifu2: { wear: 'palace', color: 'red', hidden },
    xiaolian: { face: 'happy', hidden },
    kulian: { face: 'sad', hidden },
  },
  acts: {
    ...TAKES,
    nanguo: { motion: 'carry', shows: ['kulian'], hides: ['face', 'xiaolian'] },
    ku: { motion: 'cry', mood: 'cry' },
    zaiyiqi2: { motion: 'hug', mood: 'joy' },
  },
});
/** The village woman, in the palace. */
const risen = person('servant', {
  ...linen,
  idle: 'daiji',
  mood: 'smug',
  slots: {
    toufa2: { hair: 'palace', color: 'black', hidden },
    toufa3: { hair: 'bun', color: 'black', hidden },
    fashi: { look: 'phoenixHat', hidden },
    yifu2: { wear: 'palace', color: 'red', hidden },
  },
  acts: {
    ...TAKES,
    shengqi: { motion: 'carry', mood: 'angry' },
    ku: { motion: 'cry', mood: 'cry' },
    zaiyiqi2: { motion: 'hug', mood: 'joy' },
  },
});

export default sortingScene({
  id: 26654,
  name: '贵妃变村姑',
  title: '按现在的身份分东西',
  closes: '10010',
  loses: { at: 'end', back: 'first', offer: '', tells: 'last' },
  levelType: '真假',
  view: portrayed(backdrop('village'), consort, villager),
  sounds: { magic: { sound: 'sparkle' }, e2: { sound: 'swipe' }, rain: { sound: 'rain' } },
  bubbles: {
    nodeTalk: { at: [265, 10], who: 'kc_jiaofu', tail: 'right', mood: 'angry' },
    nodeTalk2: { at: [120, -155], who: 'kc_nv2', tail: 'right', mood: 'angry' },
    talkEmperor: { at: [265, 95], who: 'huangdi', tail: 'right', mood: 'sad' },
    ...heads({ voice: 'girl', mood: 'sad' }, { voice: 'woman', mood: 'smug' }, 115),
  },
  lines: {
    '10001': ['nodeTalk', '贵妃娘娘回娘家，都让一让'],
    '10002': ['nodeTalk', '下雨了，我们去拿伞，娘娘别动'],
    '10003': ['nodeTalk2', '我锄一天地，她坐一天轿子'],
    '10004': ['nodeTalk2', '换换吧，让她也腰疼一回'],
    '10005': ['talkLeft', '轿子变锄头，咋没人喊我起床了'],
    sorry: ['talkRight', '姐姐我错了，拉我去睡懒觉吧'],
    together: ['talkLeft', '来吧，我这儿正缺人收钱'],
    '10006': ['talkLeft', '当官的冤枉我，连鸡都抄走了'],
    '10007': ['talkRight', '皇上，冤枉呀，我就坐了下椅子'],
    '10008': ['talkLeft', '咱姐妹联手开创盛世，先睡到中午'],
    '10009': ['talkEmperor', '朕也想睡懒觉，前面还有几个'],
    '10010': ['talkRight', '皇上，您排八十七号'],
  },
  fails: tips => `您已操作失误请重新开始：需要${tips}`,
  vain: {
    area1: { else: ['talkLeft', '宫里我可不回去，这儿没人喊起床'] },
    area2: { else: ['talkRight', '当贵族真好，站着就有人送东西'] },
  },
  items: [
    {
      name: '短盘发',
      what: byItself({ hair: 'bun', color: 'black' }),
      to: 'left',
      left: '盘紧点，一会儿还要爬树打枣',
      right: '这么矮，撑不起我现在的身份',
    },
    {
      name: '华贵的高盘发',
      what: noted(byItself({ hair: 'palace', color: 'black' }), '贵妃旧发型'),
      to: 'right',
      left: '以前天天顶着，现在进不了鸡窝',
      right: '头发比宫墙高，风一吹我就歪',
    },
    {
      name: '头巾',
      what: noted(byItself({ look: 'towelHat', color: 'green' }), '村姑旧物'),
      to: 'left',
      left: '能遮太阳，还能包三个红薯',
      right: '我以前的，现在不认识它',
    },
    {
      name: '华丽的发饰',
      what: byItself({ look: 'phoenixHat' }),
      to: 'right',
      left: '拿去换银子，全村屋顶都不漏了',
      right: '七斤重，点个头就算锻炼了',
    },
    {
      name: '粟米杂粮',
      what: 'icon:sheaf-of-rice',
      to: 'left',
      left: '真香，才煮一锅，门口来了六个人',
      right: '这是喂鸡的吧，鸡呢',
      rests: { at: [-325, -505], size: 80 },
    },
    {
      name: '精致的糕点',
      what: noted(dango, '娘娘趁热吃'),
      to: 'right',
      left: '这么精致，藏起来过年再吃',
      right: '咬一口，得夸三句才能咽',
    },
    {
      name: '粗布麻衣',
      what: noted(outfit('palace', { color: 'brown' }), '村姑的尺寸'),
      to: 'left',
      left: '有点扎人，可弯腰不崩线',
      right: '穿它上朝，门口叫我去挑水',
    },
    {
      name: '华丽的裙子',
      what: noted(outfit('palace', { color: 'red' }), '贵妃的尺寸'),
      to: 'right',
      left: '是我的，可一穿全村都来看',
      right: '她的尺寸，我一口气憋到现在',
    },
    {
      name: '箩筐',
      what: 'icon:basket',
      to: 'left',
      left: '装了一筐菜，县官先搬走半筐',
      right: '放下放下，这是宫女背的',
      rests: { at: [-235, -505], size: 84 },
    },
    {
      name: '竹简书籍',
      what: noted(bamboo, '贵妃批注过'),
      to: 'right',
      left: '我批的，那时候闲，现在烧火用',
      right: '我拿反了，也没人敢吭声',
      rests: { at: [325, -505], size: 76 },
    },
    {
      name: '赋税单子',
      what: noted('icon:receipt', '村口第一家'),
      to: 'left',
      left: '税这么重，原来都让我花了',
      right: '别给我看账，我只管花',
    },
    {
      name: '皇帝的牌子',
      what: noted('nameTally', '今晚陪吃饭'),
      to: 'right',
      left: '别叫我，今天我要睡到鸡都醒了',
      right: '皇上请我吃饭，我先饿三顿',
    },
    {
      name: '药方包',
      what: noted(collage(['icon:herb', 0, 44, 90], [packet, 0, -16, 110]), '泡脚用'),
      to: 'left',
      left: '村里大夫说，泡个脚就好了',
      right: '就几根草，太医知道了要笑的',
    },
    {
      name: '药水',
      what: noted(collage(['gourd', -16, 0, 110], [needle, 44, 0, 100]), '银针变黑'),
      to: 'right',
      left: '这一小口，要卖我家三头牛',
      right: '银针都黑了，宫里的水真难喝',
    },
    {
      name: '织布机',
      what: noted('loom', '村姑的嫁妆'),
      to: 'left',
      left: '咔咔咔，比听大臣吵架有意思',
      right: '我的嫁妆，可宫里不让响',
      rests: { at: [-315, -600], size: 96 },
    },
    {
      name: '玉雕',
      what: noted(drawProp('statue', { color: '#7fcfa4' }), '能压咸菜'),
      to: 'right',
      left: '压咸菜太滑，不如石头',
      right: '摆着就行，别问我这是啥',
      rests: { at: [240, -520], size: 96 },
    },
    {
      name: '鱼',
      what: noted('icon:fish', '刚下河捞的'),
      to: 'left',
      left: '鱼汤一开锅，门口排到八十六个',
      right: '活的，快来十个人按住它',
      rests: { at: [-215, -600], size: 84 },
    },
    {
      name: '兵符',
      what: noted(drawProp('token', { color: 'gold' }), '管十万张嘴'),
      to: 'right',
      left: '十万人来我家，哪有那么多碗',
      right: '十万人听我的，先帮姐姐收麦子',
    },
  ],
  last: { LSlide19: ['左滑右边的假贵族', area([300, 600], { at: [185, -130], hidden })] },
  game: {
    map1: group({
      road: picture(backdrop('village')),
      xiayu: picture('rain', { at: [0, 100], size: [750, 800], hidden }),
      chairBack: group({ back: picture(drawProp('sedanChair', { part: 'back' }), FOOT) }, CHAIR),
      guifei: figure(consort, { at: [-170, -505], scale: 0.86 }),
      chairFront: group({ front: picture(drawProp('sedanChair', { part: 'front', open: 1 }), FOOT) }, CHAIR),
      kc_jiaofu: figure(escort, { at: [250, -420], scale: 0.8 }),
      kc_nv2: figure(villager, { at: [130, -690], scale: 0.9, hidden }),
      magic: swapPuffs([-170, -360], [130, -650]),
    }),
    map2: group(
      {
        places: halves(backdrop('village'), backdrop('palace')),
        hoe: picture(shadowless('hoe'), { at: [-335, -325], size: 230, angle: 40 }), // all that is left of the sedan chair
        ...pair(fallen, risen, ['真贵族', '假贵族']),
        after_right_14: picture('gourd', { at: [320, -610], size: 62, angle: 100, hidden }),
        smoke: swapPuffs([-130, -360], [60, -360], 3),
      },
      { hidden },
    ),
    map3: group(
      {
        inn: picture(backdrop('village')),
        sign: picture(drawProp('sign', { text: '客栈' }), { stands: [245, -620], size: 200 }),
        queue1: figure(person('servant', { mood: 'sleepy' }), { at: [-112, -325], scale: 0.62 }),
        queue2: figure(person('oldMan', { wears: 'scholar', mood: 'bored' }), { at: [125, -325], scale: 0.66 }),
        huangdi: figure(person('emperor', { mood: 'sleepy' }), { at: [250, -340], scale: 0.75 }),
        shiningParticle: confetti(),
      },
      { hidden },
    ),
    map4: group({ places: halves(backdrop('village', 'night'), backdrop('palace', 'night')) }, { hidden }),
  },
});
