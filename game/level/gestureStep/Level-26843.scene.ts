// A villain swaps the souls of a chairman and his housekeeper. She has something
// to say to the butler, and now it is said by somebody who never hesitates.

import { byItself, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, lens, noted, picture, portrait } from '../../../workshop/kit/index.ts';
import { confetti, heads, pair, portrayed, sortingScene, swapPuffs, TAKES } from './sorting.scene.ts';

const hidden = true;
/** The colour of the lenses. */
const GREEN = '#3f9b8c';
const chairmanLook = { hair: 'slick', hairColor: 'black', wears: 'suit', color: 'navy' } as const;
const keeperLook = { hair: 'bun', hairColor: 'grey', wears: 'maid' } as const;

/** Time has stopped. */
const frozen = { at_10002: { motion: 'still', mood: 'shocked' } } as const;
const chairman = person('man', { ...chairmanLook, mood: 'smug', acts: frozen });
const housekeeper = person('woman', {
  ...keeperLook,
  mood: 'shy',
  slots: { mabu: { icon: 'draw:rag', at: 'handRight', size: 80 } },
  acts: frozen,
});
const villain = person('vampire', {
  acts: { animation2: { motion: 'laugh', mood: 'evil' }, animation6: { motion: 'stomp', mood: 'joy', loop: false } },
  slots: { zhong: { icon: 'mantelpiece-clock', at: 'handRight', size: 110 } },
});

/** The chairman, in the housekeeper's body. */
const chairmanInside = person('woman', {
  ...keeperLook,
  idle: 'daiji',
  mood: 'angry',
  slots: {
    yanjing: { look: 'glasses', hidden },
    pifa: { hair: 'long', color: 'grey', hidden },
  },
  acts: {
    ...TAKES,
    biaobai: { motion: 'point', mood: 'smug' },
    ku: { motion: 'cry', mood: 'cry' },
    ting: { motion: 'carry', mood: 'joy' },
  },
});
/** The housekeeper, in the chairman's. */
const keeperInside = person('man', {
  ...chairmanLook,
  idle: 'daiji',
  mood: 'shy',
  slots: {
    jiemao: { look: 'lashes', hidden },
    meitong: { face: 'happy', iris: GREEN, hidden },
    xianglian: { look: 'necklace', color: 'yellow', hidden },
    erhuan: { look: 'earrings', hidden },
  },
  acts: { ...TAKES, tiao: { motion: 'dance', mood: 'joy' }, xiao: { motion: 'happy', mood: 'love' } },
});

/** Dishes all over a table. */
const FEAST = collage(
  ['table', 0, -40, 230],
  ['steamedFish', -70, 30, 116],
  ['icon:poultry-leg', 78, 36, 90],
  ['icon:pot-of-food', 6, 46, 120],
);

const xu = person('man', {
  hair: 'short',
  hairColor: 'grey',
  wears: 'suit',
  mood: 'happy',
  slots: { huzi: { look: 'moustache', color: 'grey' } },
  acts: { at_10005: { motion: 'still', mood: 'shocked' }, at_10006: { motion: 'no', mood: 'bored' } },
});
const zhao = person('man', {
  hair: 'slick',
  hairColor: 'brown',
  wears: 'suit',
  color: 'wine',
  mood: 'bored',
  slots: { yanjing: { look: 'glasses' } },
});
const nana = person('woman', { hair: 'bob', wears: 'suit', color: 'teal', mood: 'happy' });
const jiaojiao = person('oldWoman', { wears: 'sundress', color: 'pink', mood: 'joy' });

export default sortingScene({
  id: 26843,
  name: '醒来成了王妈',
  title: '不看身子，看灵魂',
  closes: '10007',
  levelType: '真假',
  view: portrayed(backdrop('livingRoom'), housekeeper, chairman),
  sounds: { magic: { sound: 'sparkle' }, e2: { sound: 'swipe' }, clock: { sound: 'clock' } },
  bubbles: {
    nodeTalk: { at: [45, 165], who: 'kaichang', voice: 'monster', mood: 'smug' },
    talkXu: { at: [60, 105], who: ['butler', 'nanpu2'], tail: 'right', mood: 'happy' },
    ...heads({ voice: 'woman', mood: 'angry' }, { voice: 'man', mood: 'happy' }),
  },
  lines: {
    '10001': ['nodeTalk', '算你们倒霉，碰上反派了'],
    '10002': ['nodeTalk', '时间停下，灵魂对换，公司归我'],
    '10003': ['talkLeft', '我是董事长，怎么穿着围裙'],
    '10009': ['talkRight', '我是王妈，谁给我系的领带'],
    '10004': ['talkLeft', '徐管家，王妈喜欢你十年了'],
    '10005': ['talkXu', '其实我也，等等，那你是谁'],
    '10007': ['talkRight', '婚假三个月，我自己批了'],
    '10006': ['talkXu', '王妈，你这个月奖金没了'],
    '10008': ['talkLeft', '这规矩谁定的，哦，是我'],
  },
  fails: tips => `您已操作失误请重新开始：需要${tips}`,
  vain: {
    area1: { else: ['talkLeft', '围裙是她的，脑子是我的'] },
    area2: { else: ['talkRight', '西装是他的，手艺是我的'] },
  },
  items: [
    {
      name: '眼镜',
      what: noted('icon:glasses', '看报表用'),
      to: 'left',
      left: '报表看清楚了，地板也没擦干净',
      right: '我眼神好，灰尘躲不过我',
    },
    {
      name: '美瞳',
      what: noted(lens(GREEN), '想被他看见'),
      to: 'right',
      left: '我看报表，用不着放电',
      right: '戴上它，徐管家总该看我一眼了',
    },
    {
      name: '披发',
      what: noted(byItself({ hair: 'long', color: 'grey' }), '不会扎才披'),
      to: 'left',
      left: '王妈的头发我不会扎，就披着吧',
      right: '董事长头发短，披不起来',
    },
    {
      name: '抹布',
      what: 'rag',
      to: 'right',
      left: '我签过十个亿，没拧过这个',
      right: '不擦到半夜，我睡不着',
      rests: { at: [325, -505], size: 76 },
    },
    {
      name: '娜娜',
      what: noted(portrait(nana), '等着汇报'),
      to: 'left',
      left: '换了身子，秘书照样追着我汇报',
      right: '她汇报半天，我只听懂了开饭',
    },
    {
      name: '徐管家',
      what: noted(portrait(xu), '见他就脸红'),
      to: 'right',
      left: '他递给我一个拖把，说早上好',
      right: '两个管家，我眼里就他一个',
    },
    {
      name: '一桌子菜',
      what: noted(FEAST, '谁做谁不吃'),
      to: 'left',
      left: '不是我做的，那我吃得下',
      right: '做了二十年，我坐下反而吃不香',
    },
    {
      name: '珠宝首饰',
      what: noted(collage(['necklace', 0, -24, 120], ['earrings', 0, 52, 70]), '馋了二十年'),
      to: 'right',
      left: '这些我买的，从来都是送人',
      right: '做梦都想戴，今天全戴上',
    },
    {
      name: '男厕所',
      what: noted('icon:mens-room', '走惯了的'),
      to: 'left',
      left: '我习惯了，里面的人还没习惯',
      right: '在门口站了一刻钟，死活不敢进',
    },
    {
      name: '0:00电子钟',
      what: noted('digitalClock', '刚擦完地'),
      to: 'right',
      left: '过了十点，天塌了也别叫我',
      right: '十二点了，往常我刚擦完地',
    },
    {
      name: '王妈笔记',
      what: noted('icon:notebook', '新手必读'),
      to: 'left',
      left: '第一条，老板的话别当真',
      right: '我写的，老手不用看',
      rests: { at: [-225, -505], size: 76 },
    },
    {
      name: '蹦迪彩灯',
      what: noted('icon:mirror-ball', '广场舞专用'),
      to: 'right',
      left: '关了它，我的股票要休息',
      right: '关上大灯，客厅就是小广场',
    },
    {
      name: '会议纪要',
      what: 'icon:page-facing-up',
      to: 'left',
      left: '终于有我看得懂的字了',
      right: '三十页，写的都是下次再说',
    },
    {
      name: '涨薪',
      what: noted('icon:chart-increasing-with-yen', '老板已签字'),
      to: 'right',
      left: '先别涨，发钱的那个人是我',
      right: '王妈涨一倍，我签字，我同意',
    },
    {
      name: '高雅音乐',
      what: 'icon:violin',
      to: 'left',
      left: '闭上眼睛，地就不用拖了',
      right: '听三秒就睡着，比数羊快',
    },
    {
      name: '土味音乐',
      what: 'icon:radio',
      to: 'right',
      left: '再放一遍，我就把喇叭厂买下来',
      right: '动次打次，我腿自己动了',
    },
    {
      name: '赵管家',
      what: noted(portrait(zhao), '只管账本'),
      to: 'left',
      left: '他管我的账，只认我的签名',
      right: '老赵从来不笑，还是徐管家好',
    },
    {
      name: '梗娇娇',
      what: noted(portrait(jiaojiao), '广场舞领队'),
      to: 'right',
      left: '每个字我都懂，连起来就不懂了',
      right: '我跳广场舞的搭子，快进来坐',
    },
  ],
  game: {
    map1: group({
      room: picture(backdrop('livingRoom')),
      wangma: figure(housekeeper, { at: [-240, -520], scale: 0.85 }),
      dongshi: figure(chairman, { at: [240, -520], scale: 0.85 }),
      kaichang: figure(villain, { at: [0, -310], scale: 0.85 }),
      magic: swapPuffs([-240, -490], [240, -490], 2.3),
    }),
    map2: group(
      {
        room: picture(backdrop('livingRoom')),
        ...pair(chairmanInside, keeperInside, ['董事长的魂', '王妈的魂']),
      },
      { hidden },
    ),
    map3: group(
      {
        room: picture(backdrop('livingRoom', 'festive')),
        nanpu2: figure(xu, { at: [110, -330], scale: 0.78 }),
        shiningParticle: confetti(),
      },
      { hidden },
    ),
    map4: group(
      {
        room: picture(backdrop('livingRoom', 'evening')),
        butler: figure(xu, { at: [110, -395], scale: 0.88 }),
      },
      { hidden },
    ),
  },
});
