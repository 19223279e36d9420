// A policeman has to look like a gangster before he knocks at the gang's
// door. Behind it sit four people, and all of them are policemen in disguise.

import { dot, line, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, carried, collage, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { renovationScene } from './renovation.scene.ts';

const hidden = true;
const [BACK, FRONT] = [-245, -445];

/** Behind the gang's door there is no light. */
const dark = drawing(
  () => rect(0, 0, 100, 200, '#3c3350'),
  () => ({ x: 0, y: 0, width: 100, height: 200 }),
);
const mud = drawProp('stain', { color: '#8d9440' });
const MUDDY = collage(
  ['icon:mans-shoe', 0, 0, 110],
  [mud, -26, -18, 66],
  [mud, 28, -24, 56],
  [mud, 12, 6, 36],
  ['icon:fly', 36, 40, 26],
);
const FLOWERY = outfit('top', { color: 'green', print: 'flowers', printColor: 'pink' });

/** The shirt is as loud over a belly as it is without one. */
const dots = drawing(() =>
  repeat(23, i => {
    const [row, column] = [Math.floor(i / 5), i % 5];
    return dot(column * 22 + (row % 2) * 11 - 48, row * 22, 5, '#ff9fbd');
  }),
);
const loud = (hidden: boolean) => ({
  round: { look: 'roundBelly', color: 'green', hidden } as const,
  hua: { icon: dots, at: 'chest', size: 92, dy: 34, z: 66, hidden } as const,
});

/** Without its cap, or it would pass for a bottle. */
const marker = drawing(
  () =>
    line('-44,44 20,-20', '#ffffff', 30) +
    line('-20,20 -6,6', '#3c3350', 30) +
    line('20,-20 32,-32', '#3c3350', 20) +
    line('32,-32 46,-46', '#3c3350', 9),
);

const policeman = person('man', {
  hair: 'short',
  wears: 'casual',
  color: 'sky',
  mood: 'worried',
  slots: {
    hat: { look: 'policeHat' },
    belly: { look: 'roundBelly', color: 'sky', hidden },
    shirt: { wear: 'top', color: 'green', print: 'flowers', printColor: 'pink', hidden },
    ...loud(true),
    tattoo: { look: 'tattoo', hidden },
    beard: { look: 'beard', color: 'black', hidden },
    boots: { shoes: 'loafers', color: 'brown', hidden },
    horn: { icon: 'megaphone', at: 'handRight', size: 80, hidden },
    mud: { icon: mud, at: 'feet', size: 84, dy: 10, z: 99, hidden },
  },
  acts: {
    while_start: 'think',
    at_7: { motion: 'handsOnHips', mood: 'smug' },
  },
});
const disguised = person('man', {
  hair: 'none',
  wears: 'casual',
  mood: 'shocked',
  slots: {
    shirt: { wear: 'top', color: 'green', print: 'flowers', printColor: 'pink' },
    ...loud(false),
    tattoo: { look: 'tattoo' },
    boots: { shoes: 'loafers', color: 'brown' },
    beard: { look: 'beard', color: 'black' },
    badge: { look: 'policeHat', hidden },
    horn: { icon: 'megaphone', at: 'handLeft', size: 80 },
    mud: { icon: mud, at: 'feet', size: 84, dy: 10, z: 99, hidden },
  },
  acts: {
    animation: 'still',
    knock: { motion: 'knock', mood: 'happy' },
    kick: { motion: 'kick', mood: 'angry' },
    at_lose: { motion: 'scared', mood: 'scared' },
    at_win3: { motion: 'laugh', mood: 'joy', shows: ['badge'] },
  },
});
const gangster = (hair: 'none' | 'slick' | 'curly' | 'messy', color: 'red' | 'purple' | 'green') =>
  person('man', {
    hair,
    wears: 'casual',
    color,
    mood: 'angry',
    slots: {
      sunglasses: { look: 'sunglasses' },
      badge: { look: 'policeHat', hidden },
    },
    acts: {
      animation: 'crossArms',
      at_lose: { motion: 'shout', mood: 'angry' },
      at_win2: { motion: 'wave', mood: 'joy', shows: ['badge'], hides: ['sunglasses'] },
    },
  });

const WARDROBE = { stands: [-255, BACK], size: 220 } as const;

export default renovationScene({
  id: 25824,
  name: '卧底别露馅',
  title: '把警察打扮成大哥',
  TimerNum: 180,
  levelType: '搞笑',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-50, 40], who: 'nanren' },
    talk3: { at: [-200, 0], who: 'him' },
    talk4: { at: [180, 60], who: 'kicker', tail: 'right' },
    talk2: { at: [120, 70], who: 'two', tail: 'right' },
  },
  lines: {
    start: ['talk1', '我去黑帮卧底，谁看我都像警察'],
    start2: ['talk1', '听说那儿的大哥，谁也没见过'],
    not_8: ['talk1', '现在敲门，人家得先敬礼'],
    10: ['talk4', '大哥在家吗，小弟来报到'],
    11: ['talk4', '开开门呀'],
    12: ['talk4', '送外卖的，也不开？'],
    13: ['talk4', '行，我数到三，三'],
    lose: ['talk2', '鞋底带着派出所的泥，抓住他'],
    win: ['talk2', '来得正好，我们也刚报到'],
    win2: ['talk2', '别装了，这屋里全是卧底'],
    win3: ['talk3', '怪不得，大哥谁也没见过'],
  },
  vain: {
    mabu: ['talk1', '我不脏，脏的是鞋'],
    kicker: ['talk4', '手敲麻了，往左给它一脚'],
    damen: ['talk4', '铁的，手没用，得上脚'],
    nanren: { mabu: ['talk1', '我不脏，脏的是鞋'], brought: ['talk1', '这个不像大哥用的'] },
    before_1: { nanren: { else: ['talk1', '摘了帽子，发型还是警察'] } },
    after_9: { nanren: { mabu: ['talk1', '穿都穿上了，懒得擦'] } },
  },
  tray: { what: 'banknotes', count: 0 },
  loses: { at: 'end' },
  onShelf: {
    props: group({
      jiandao: carried('icon:scissors', { at: [-280, -566], size: 100 }),
      zhentou: carried('pillow', { at: [-140, -566], size: 120 }),
      mabu: carried('rag', { at: [0, -566], size: 110 }),
      zangxie: carried(MUDDY, { at: [140, -566], size: 110, reach: [120, 100] }),
      pixie: carried('icon:mans-shoe', { at: [140, -566], size: 110, hidden }),
      bao: touched('icon:briefcase', { at: [280, -566], size: 110 }),
      bianshengqi: carried('icon:megaphone', { at: [280, -566], size: 105, hidden }),
    }),
  },
  behind: {
    room: picture(backdrop('room', 'evening')),
    yiguikai: picture(drawProp('wardrobe', { open: 1 }), { ...WARDROBE, hidden }),
  },
  spots: [
    { id: 1, tips: '拖动剪刀给男人', says: ['talk1', '凉快，大哥都不费洗发水'] },
    { id: 2, tips: '右滑打开衣柜，|拖动花衬衫给男人', says: ['talk1', '越花越狠，这是规矩'] },
    { id: 3, tips: '拖动枕头给男人', says: ['talk1', '有了肚子，说话都慢半拍'] },
    { id: 4, tips: '左滑垃圾桶，|拖动马克笔给男人', says: ['talk1', '左青龙右白虎，画成了俩爱心'] },
    { id: 5, tips: '拖动剪下的头发给男人', says: ['talk1', '头发还能用，贴脸上'] },
    { id: 6, tips: '先用抹布擦干净鞋子，再拖给男人', says: ['talk1', '亮得能照镜子，走路带响'] },
    { id: 7, tips: '双击公文包，|拖动变声器给男人', says: ['talk1', '喂喂，谁敢动我的奶茶'] },
    { id: 8, tips: '打扮好了，|点击门' },
    { id: 14, tips: '左滑男人的脚，踢开防盗门' },
    {
      id: 9,
      errorTips: '操作已失误，请重新开始（先用抹布擦干净鞋子，再拖给男人）',
      says: ['talk1', '脏就脏吧，有鞋穿就行'],
    },
  ],
  body: {
    yigui: touched('wardrobe', WARDROBE),
    huachenshan: carried(FLOWERY, { at: [-255, -55], size: 130, hidden }),
    men: touched('door', { stands: [245, BACK], size: 205 }),
    nanren: figure(policeman, { at: [-60, FRONT], scale: 0.8 }),
    nanrenTarget: area([190, 420], { at: [-60, -240] }),
    lajidao: group(
      {
        tong: picture('bin', { at: [290, FRONT + 45], size: 90, angle: 80 }),
        laji: picture('rubbish', { stands: [215, FRONT - 5], size: 110 }),
      },
      { hidden },
    ),
    makebi: carried(marker, { at: [140, -410], size: 84, hidden }),
    lajitong: touched('bin', { at: [245, -380], size: 100 }),
    toufa: carried(drawProp('wig', { color: '#3a2f45' }), { at: [50, -415], size: 90, hidden }),
    scene2: group(
      {
        hall: picture(backdrop('hallway')),
        inside: picture(dark, { at: [0, 30], size: [240, 470] }),
        damen: picture(drawProp('door', { color: '#6f7391' }), { at: [0, 30], size: [260, 490] }),
        kicker: figure(disguised, { at: [200, FRONT], scale: [-0.8, 0.8], starts: 'knock' }),
        jiao: touched([230, 150], { at: [200, FRONT + 50], hidden }),
      },
      { hidden },
    ),
    new_win: group(
      {
        room: picture(backdrop('restaurant', 'evening')),
        one: figure(gangster('none', 'red'), { at: [0, FRONT + 60], scale: 0.6 }),
        two: figure(gangster('slick', 'purple'), { at: [130, FRONT + 60], scale: 0.6 }),
        three: figure(gangster('curly', 'green'), { at: [260, FRONT + 60], scale: 0.6 }),
        him: figure(disguised, { at: [-210, FRONT], scale: 0.7 }),
      },
      { hidden },
    ),
  },
});
