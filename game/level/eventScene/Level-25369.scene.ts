// A child knows ten ways to a red packet. When he has ten of them,
// the little ones are at the door, and they know the ways as well.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const BACK = -255;
const pays = { motion: 'give', mood: 'worried' } as const;
const held = (icon: string, size = 120) => ({ icon, at: 'handRight', size, hidden: true }) as const;

const child = person('boy', {
  color: 'red',
  mood: 'smug',
  slots: {
    zidian: held('open-book'),
    jiandao: held('scissors'),
    shouji: held('draw:phone', 90),
    maobi: held('draw:writingBrush', 130),
    weijin: { look: 'scarf', color: 'gold', hidden: true },
    huatong: held('microphone'),
    saoba: held('broom', 190),
    bianpao: held('draw:firecrackers', 130),
  },
  acts: {
    at_1: { pose: 'kneel', motion: 'bow', mood: 'joy' },
    at_2: { motion: 'talk', mood: 'joy', shows: ['zidian'] },
    at_3: { motion: 'walk', mood: 'smug', shows: ['jiandao'], hides: ['zidian'] },
    at_4: { motion: 'idle', mood: 'wink', shows: ['shouji'], hides: ['jiandao'] },
    at_5: { motion: 'write', mood: 'happy', shows: ['maobi'], hides: ['shouji'] },
    at_6: { motion: 'kick', mood: 'angry', shows: ['weijin'], hides: ['maobi'] },
    at_7: { motion: 'dance', mood: 'joy', shows: ['huatong'], hides: ['weijin'] },
    at_8: { motion: 'point', mood: 'smug', hides: ['huatong'] },
    at_9: { motion: 'wipe', mood: 'happy', shows: ['saoba'], hides: ['huatong'] },
    at_10: { motion: 'holdUp', mood: 'joy', shows: ['bianpao'], hides: ['saoba'] },
    at_win: { motion: 'still', mood: 'happy' },
    at_win2: { motion: 'scared', mood: 'shocked' },
  },
});
const eldest = person('boss', {
  wears: 'cardigan',
  color: 'wine',
  slots: { ink: { look: 'moustache', color: 'black', hidden: true } },
  acts: {
    at_1: pays,
    at_2: { motion: 'fallAsleep', mood: 'sleepy' },
    ...Object.fromEntries([5, 8, 9].map(id => [`at_wish_${id}`, { motion: 'idle', mood: 'smug' }] as const)),
    at_5: pays,
    at_8: { motion: 'scared', mood: 'scared' },
  },
});
const second = person('man', {
  wears: 'hoodie',
  color: 'navy',
  mood: 'bored',
  acts: { at_3: { motion: 'scared', mood: 'shocked' }, at_4: pays, at_7: { motion: 'coverEars', mood: 'sick' } },
});
const third = person('clerk', {
  wears: 'casual',
  color: 'green',
  hair: 'curly',
  acts: { at_6: pays, at_9: pays, at_10: pays },
});
const grandmother = person('oldWoman', {
  mood: 'happy',
  slots: { scarf: { look: 'scarf', color: 'gold' } },
  acts: { at_6: { motion: 'clap', mood: 'joy', hides: ['scarf'] } },
});
const aunt = person('mother', { mood: 'angry' });
const cousin = (color: 'teal' | 'orange' | 'pink') =>
  person(color === 'pink' ? 'girl' : 'boy', {
    color,
    mood: 'happy',
    acts: { at_win: { pose: 'kneel', motion: 'bow', mood: 'joy' } },
  });

/** The ten packets, side by side at the lower edge, and the places where they will be. */
const packet = (i: number) => ({ at: [(i - 5.5) * 72, -610], size: 72 }) as const;
const packets = Object.fromEntries(
  Array.from({ length: 10 }, (_, i) => [
    `after_${i + 1}`,
    picture('icon:red-envelope', { ...packet(i + 1), hidden: true }),
  ]),
);
const places = Object.fromEntries(
  Array.from({ length: 10 }, (_, i) => [
    `place${i + 1}`,
    picture('icon:red-envelope', { ...packet(i + 1), tint: '#4a2a3a', opacity: 70 }),
  ]),
);

const DOOR = { stands: [280, BACK], size: [180, 380] } as const;

export default eventScene({
  id: 25369,
  name: '讨红包有绝招',
  title: '帮孩子讨到十个红包',
  levelType: '动脑',
  view: { at: [0, -60], width: 740 },
  bubbles: {
    hai_talk: { at: [10, -185], who: 'haizi' },
    dabo_talk: { at: [-230, 120] },
    erbo_talk: { at: [-85, 125] },
    nainai_talk: { at: [195, 60], tail: 'right' },
    bomu_talk: { at: [285, 130], tail: 'right', mood: 'angry' },
    di_talk: { at: [-190, -290], who: 'di2', voice: 'baby', mood: 'happy' },
  },
  lines: {
    start: ['dabo_talk', '红包有是有，看你本事了'],
    wish_2: ['dabo_talk', '吉祥话就一句？词太少，不给'],
    wish_3: ['erbo_talk', '大正月的，别跟我提剪头'],
    wish_5: ['dabo_talk', '夸我别光用嘴，得看得见'],
    wish_6: ['nainai_talk', '我孙子围上这个，像个大侠'],
    wish_7: ['erbo_talk', '我啥都不怕，就怕亲戚唱歌'],
    wish_9: ['dabo_talk', '你伯母的扫把厉害，啥都扫得出来'],
    wish_4: ['erbo_talk', '我没现金，钱都在手心里捏着'],
    wish_10: ['erbo_talk', '大过年的，墙上那串可别碰'],
    wish_8: ['dabo_talk', '小点声，别让你伯母听见'],
    standing: ['hai_talk', '站进来了，往下一磕，准响'],
    win: ['di_talk', '哥哥新年好，我们也会磕'],
    win2: ['hai_talk', '坏了，我咋也成长辈了'],
  },
  steps: [
    { id: 1, tips: '拖动铁盆给孩子，再|下滑孩子', says: ['hai_talk', '大伯新年好，给您磕个响的'] },
    {
      id: 2,
      tips: '双击打开窗户，|拖动字典给孩子',
      says: [
        ['hai_talk', '祝大伯吃得香睡得香，打牌把把赢'],
        ['hai_talk', '腰不酸腿不疼，头发一根不掉'],
        ['hai_talk', '翻页，后面还有八百个词'],
      ],
    },
    { id: 3, tips: '拖动剪刀给孩子', says: ['hai_talk', '不给是吧，我剪头去，让我舅来找您'] },
    { id: 4, tips: '拖动二伯的手机给孩子', says: ['hai_talk', '别动，我自己给自己发一个'] },
    { id: 5, tips: '拖动毛笔给孩子', says: ['hai_talk', '祝大伯长命百岁，写您脸上了'] },
    { id: 6, tips: '拖动奶奶的围巾给孩子', says: ['hai_talk', '哈，红包交出来'] },
    { id: 7, tips: '拖动话筒给孩子', says: ['hai_talk', '给钱我就不唱'] },
    { id: 8, tips: '双击打开房门', says: ['hai_talk', '大伯，伯母问您私房钱呢'] },
    { id: 9, tips: '双击打开房门，|拖动伯母的扫把给孩子', says: ['hai_talk', '地扫好了，三叔藏的彩票我可没说'] },
    { id: 10, tips: '拖动鞭炮给孩子', says: ['hai_talk', '这鞭炮插电的，没红包它不停'] },
  ],
  vain: {
    dabo: { brought: ['dabo_talk', '给孩子拿着，让他来求我'], else: ['dabo_talk', '别掏我兜，红包得靠嘴'] },
    erbo: { brought: ['erbo_talk', '给我干啥，又不是我讨红包'], else: ['erbo_talk', '我没带现金，手机也没带'] },
    juanzi: ['dabo_talk', '三十八分，那红包你得倒找我'],
    before_5: { juanzi: { maobi: ['dabo_talk', '改成八十三？大伯眼还没花呢'] } },
    cunqian: ['hai_talk', '这个得藏好，他们以为我有钱了'],
    sanshu: ['erbo_talk', '他比我还穷，别看他'],
    nainai: {
      brought: ['nainai_talk', '给我孙子，他会用'],
      else: ['nainai_talk', '奶奶的红包，早给你妈收走了'],
    },
    bomu: ['bomu_talk', '他兜里有多少，我比他清楚'],
    hai: ['hai_talk', '磕头还是唱歌，我都行'],
    pen2: ['hai_talk', '盆放好了，往下磕就行'],
    places: ['hai_talk', '还空着呢，一个都不能少'],
    packets: ['hai_talk', '这个已经归我了'],
    chuang: ['hai_talk', '窗台外面晾着本厚书'],
    chuang_kai: ['hai_talk', '窗户别关，我一会儿还要喊'],
    men_kai: ['bomu_talk', '开着，我看他往哪跑'],
  },
  game: {
    room: picture(backdrop('room', 'festive')),
    chuang_kai: picture(drawProp('window', { open: 1 }), { at: [95, 265], size: 190, hidden: true }),
    zidian: carried('icon:blue-book', { at: [95, 250], size: 96, hidden: true }),
    chuang: touched('window', { at: [95, 265], size: 190 }),
    men_kai: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden: true }),
    bomu: figure(aunt, { at: [285, BACK], scale: 0.62, hidden: true }),
    men: touched('door', DOOR),
    dabo: figure(eldest, { at: [-285, BACK], scale: 0.66 }),
    erbo: figure(second, { at: [-130, BACK], scale: 0.66 }),
    sanshu: figure(third, { at: [25, BACK], scale: 0.66 }),
    nainai: figure(grandmother, { at: [165, BACK - 20], scale: 0.66 }),
    saoba: carried('icon:broom', { at: [232, -138], size: 130, angle: 28, hidden: true }),
    shouji: carried('phone', { at: [-86, -95], size: 40, reach: [84, 110] }),
    weijin: carried(undefined, { at: [165, -95], size: [100, 80] }),
    after_win: group(
      {
        di1: figure(cousin('teal'), { at: [-290, -560], scale: 0.56 }),
        di2: figure(cousin('pink'), { at: [-165, -570], scale: 0.56 }),
        di3: figure(cousin('orange'), { at: [145, -570], scale: 0.56 }),
      },
      { hidden: true },
    ),
    pen2: picture(drawProp('basin', { color: 'grey' }), { at: [0, -530], size: 190, hidden: true }),
    hai: touched([170, 330], { at: [0, -380] }),
    haizi: figure(child, { at: [0, -530], scale: 0.78 }),
    daoju: group({
      pen: carried(drawProp('basin', { color: 'grey' }), { at: [-285, -490], size: 160 }),
      jiandao: carried('icon:scissors', { at: [-170, -440], size: 92 }),
      maobi: carried('writingBrush', { at: [-270, -365], size: 110 }),
      huatong: carried('icon:microphone', { at: [180, -440], size: 100 }),
      bianpao: carried('firecrackers', { at: [-185, 245], size: 92 }),
      juanzi: carried(drawProp('poster', { text: '38分' }), { at: [285, -450], size: 110 }),
      cunqian: carried('piggyBank', { at: [290, -330], size: 90 }),
    }),
    places: group(places),
    packets: group(packets as { readonly after_1: ReturnType<typeof picture> }),
  },
});
