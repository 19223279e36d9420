// A walnut and a hopping corpse have met online, and each makes itself human
// for the other. The waiter asks whether anybody is allergic to nuts.

import { dot, group as moved, path, rect } from '../../../art/draw.ts';
import { byItself, type Drawing, drawing, drawProp, moving, outfit, person } from '../../../art/index.ts';
import { drawActor } from '../../../workshop/kit/figure.ts';
import {
  type Actor,
  area,
  backdrop,
  carried,
  component,
  figure,
  group,
  picture,
  touched,
} from '../../../workshop/kit/index.ts';
import { twoSides } from './twoSides.scene.ts';

const hidden = true;
/** Where somebody is cut apart, from the ground up: left, top, width, height. Arms hang beside the trunk. */
const CUTS = {
  tou: [
    [-130, -590, 260, 212],
    [-24, -380, 48, 26],
  ],
  ti: [[-57, -368, 114, 160]],
  shou: [
    [-140, -382, 83, 236],
    [57, -382, 83, 236],
  ],
  tui: [[-57, -210, 114, 222]],
  /** The wide part of a gown, below the hands. */
  bai: [[-100, -150, 200, 162]],
  /** A hem that leaves the shins bare. */
  bian: [[-57, -210, 114, 120]],
} as const;
type Cut = keyof typeof CUTS;
/** Head, trunk, hands or legs of somebody, each in its place. */
const part = (who: Actor, ...cuts: readonly Cut[]): Drawing => {
  const rects = cuts.flatMap(cut => CUTS[cut] as readonly (readonly [number, number, number, number])[]);
  const [x, y] = [Math.min(...rects.map(one => one[0])), Math.min(...rects.map(one => one[1]))];
  const [right, low] = [Math.max(...rects.map(one => one[0] + one[2])), Math.max(...rects.map(one => one[1] + one[3]))];
  const id = `cut${count++}`;
  return drawing(
    () =>
      `<clipPath id="${id}">${rects.map(one => rect(...one, '#000000')).join('')}</clipPath>` +
      `<g clip-path="url(#${id})">${moved('translate(0 -560)', drawActor(who))}</g>`,
    () => ({ x, y, width: right - x, height: low - y }),
  );
};
let count = 0;

const he = (mood: 'happy' | 'angry') => person('man', { build: 'muscular', wears: 'shorts', color: 'navy', mood });
const she = (mood: 'happy' | 'angry') => person('woman', { hair: 'bun', wears: 'playsuit', color: 'pink', mood });
const [HE, SHE] = [he('happy'), she('happy')];
const corpse = { hair: 'bun', hairColor: 'black', wears: 'scholar', color: 'navy', shoes: 'boots' } as const;
const UNDEAD = person('zombie', { ...corpse, mood: 'shy', slots: { mao: { look: 'officialHat' } } });
/** Her things make him steel. */
const STEEL = person('man', { build: 'muscular', skin: '#b9c6d3', hair: 'none', wears: 'shorts', color: 'navy' });
const GROOM = person('man', { build: 'muscular', wears: 'suit', color: 'navy' });
/** The same suit on a trunk that is not his, and on steel. */
const PINK_GROOM = person('man', { build: 'muscular', wears: 'suit', color: 'pink' });
const STEEL_GROOM = person('man', { build: 'muscular', skin: '#b9c6d3', hair: 'none', wears: 'suit', color: 'navy' });
const BARE = person('woman', { hair: 'none', wears: 'nothing' });
const LADY = person('woman', { hair: 'bun', wears: 'evening', color: 'pink' });
/** A trunk as in a shop window: nobody sees whose it was. */
const TRUNK = drawing(
  () =>
    path('M40 -4h20v10l20 6q10 4 13 16l6 22l-15 5l-7-19v74h-54v-74l-7 19l-15-5l6-22q3-12 13-16l20-6z', '#54406e') +
    dot(50, 84, 4, '#8d7aa8'),
  () => ({ x: 0, y: -4, width: 100, height: 118 }),
);
/** What his hands shrink to on her. */
const claws = drawing(
  () =>
    path(
      'M-52 -340L-92 -282M-92 -282L-126 -274M-92 -282L-110 -248M-92 -282L-84 -246M52 -340L92 -282M92 -282L126 -274M92 -282L110 -248M92 -282L84 -246',
      'none',
      'stroke="#f0a02c" stroke-width="11" stroke-linecap="round"',
    ),
  () => ({ x: -132, y: -346, width: 264, height: 106 }),
);
const head = part(HE, 'tou');
const face = part(SHE, 'tou');
const nutHead = drawing(
  () =>
    moved('translate(0 -372) scale(1.5)', drawProp('walnut').svg()) +
    moved('translate(0 -420) scale(1.1)', drawProp('gladFace').svg()),
  () => ({ x: -82, y: -530, width: 164, height: 170 }),
);

/** Parts for both: of each pair one thing makes him human and one her. The wrong one makes him steel, and her a monster. */
const parts = {
  tui1: { what: part(HE, 'tui'), hidden },
  tui2: { what: part(SHE, 'tui'), hidden },
  tui3: { what: drawProp('icon:horse'), at: [-44, 0], scale: 0.97, hidden },
  tui4: { what: part(STEEL, 'tui'), hidden },
  kuzi: { what: part(GROOM, 'tui'), hidden },
  duanku: { what: part(GROOM, 'bian'), hidden },
  ti1: { what: part(HE, 'ti'), hidden },
  ti2: { what: part(SHE, 'ti'), hidden },
  xizhuang: { what: part(GROOM, 'ti'), hidden },
  fenzhuang: { what: part(PINK_GROOM, 'ti'), hidden },
  shou1: { what: part(HE, 'shou'), hidden },
  shou2: { what: part(BARE, 'shou'), hidden },
  shou3: { what: claws, hidden },
  shou4: { what: part(STEEL, 'shou'), hidden },
  xiuzi: { what: part(GROOM, 'shou'), hidden },
  tiexiuzi: { what: part(STEEL_GROOM, 'shou'), hidden },
  lifu: { what: part(LADY, 'ti', 'tui', 'bai'), hidden },
  duanlifu: { what: part(LADY, 'ti', 'bian'), hidden },
  tou1: { what: head, hidden },
  tou2: { what: face, hidden },
  qi1: { what: part(he('angry'), 'tou'), hidden },
  qi2: { what: part(she('angry'), 'tou'), hidden },
  tou4: { what: part(STEEL, 'tou'), hidden },
  tou3: {
    what: part(
      person('zombie', { ...corpse, mood: 'evil', slots: { mao: { look: 'officialHat' }, ya: { look: 'fangs' } } }),
      'tou',
    ),
    hidden,
  },
} as const;
const acts = { animation: 'sway', animation2: { motion: 'shake', seconds: 0.4 } } as const;

/** So near to the middle that they fit a man's trunk as well as a nut. */
const nearer = (what: 'shortLegs' | 'twoArms', share: number): Drawing =>
  drawing(
    () => moved(`scale(${share} 1)`, drawProp(what).svg()),
    () => {
      const { x, width, ...rest } = drawProp(what).box();
      return { x: x * share, width: width * share, ...rest };
    },
  );
const nut = moving(
  {
    tui0: { what: nearer('shortLegs', 0.56), scale: 1.76 },
    shou0: { what: nearer('twoArms', 0.76), at: [0, -180], scale: 0.95 },
    ti0: { what: 'walnut', at: [0, -190], scale: 1.75 },
    ...parts,
    tou0: nutHead,
  },
  acts,
);
/** His chest on her, and a pink top over it. */
const bandeau = drawing(
  () => parts.ti1.what.svg() + rect(-50, -344, 100, 38, '#ff7fa8', 10) + rect(-50, -314, 100, 6, '#ff9a5c'),
  () => parts.ti1.what.box(),
);
const hers = {
  tui0: part(UNDEAD, 'tui'),
  ti0: part(UNDEAD, 'ti'),
  shou0: part(UNDEAD, 'shou'),
  ...parts,
  ti1: { what: bandeau, hidden },
  tou0: part(UNDEAD, 'tou'),
} as const;
const zombie = moving(hers, acts);
/** Beside a walnut she comes out in spots. */
const spotted = (look: Drawing, spots: readonly (readonly [x: number, y: number, size: number])[]) => ({
  what: drawing(
    () => look.svg() + spots.map(([x, y, size]) => dot(x, y, size, '#e2453c')).join(''),
    () => look.box(),
  ),
  hidden,
});
const itching = moving(
  {
    ...hers,
    shou2: spotted(parts.shou2.what, [
      [-62, -284, 4],
      [-65, -262, 6],
      [-71, -238, 5],
      [64, -286, 4],
      [70, -260, 5],
      [75, -236, 6],
    ]),
    tou2: spotted(parts.tou2.what, [
      [-48, -404, 7],
      [-34, -388, 5],
      [-20, -468, 4],
      [16, -465, 5],
      [46, -396, 7],
      [34, -384, 5],
      [52, -416, 5],
    ]),
  },
  acts,
);
const waves = component('NodeAnimation', { motion: 'swing', size: 6, seconds: 1 });

const WINDOW = { at: [-215, 250], size: 210 } as const;

export default twoSides({
  id: 27560,
  name: '核桃去见网友',
  title: '男款给核桃，女款给僵尸',
  levelType: '变美',
  view: { at: [0, -90], width: 740 },
  left: ['左边核桃', nut],
  right: ['右边僵尸', zombie],
  bubbles: {
    nut_talk: { at: [-170, -195], who: 'zao1', voice: 'man' },
    grave_talk: { at: [170, -235], tail: 'right', who: 'zao2', voice: 'girl' },
    talk1: { at: [-218, 100], who: 'head1', voice: 'man' },
    talk2: { at: [218, 100], tail: 'right', who: 'head2', voice: 'girl' },
    zuo_talk: { at: [-200, 110], who: 'win1', voice: 'man' },
    you_talk: { at: [195, 110], tail: 'right', who: 'win2', voice: 'girl' },
    angry1_talk: { at: [-200, 110], who: 'lose1', voice: 'man' },
    angry2_talk: { at: [195, 110], tail: 'right', who: 'lose2', voice: 'girl' },
    fu_talk: { at: [30, 190], tail: 'right' },
  },
  vain: {
    zao1: { flowerBox: ['nut_talk', '花先留着，我还没晒太阳'], else: ['nut_talk', '别盘我，窗户外头有太阳'] },
    zao2: { sunBox: ['grave_talk', '快拿走，我晒了起不来'], else: ['grave_talk', '别挖，我没化妆，先拿花来'] },
    man1Node: {
      flowerBox: ['talk1', '我自己送自己呀，她还躺着呢'],
      item10Box: ['talk1', '这个穿上，我就是粽子'],
      brought: ['talk1', '这儿装好了，再装就多一个'],
      else: 'xing1_2',
    },
    man2Node: {
      sunBox: ['talk2', '拿远点，我怕晒黑'],
      item9Box: ['talk2', '这么宽，能住两个我'],
      brought: ['talk2', '我这儿有了，给他留着吧'],
      else: 'xing2_2',
    },
  },
  lines: {
    start: ['nut_talk', '今晚见网友，晒晒太阳就站起来'],
    start2: ['grave_talk', '闻点花香，我就能爬起来见他'],
    xing1: ['talk1', '终于有个人型了', 1.5],
    xing1_2: ['talk1', '身上零件全是二手的'],
    xing2: ['talk2', '终于有个人型了', 1.5],
    xing2_2: ['talk2', '换零件先问谁用过'],
    win: ['zuo_talk', '僵僵妹妹，你简直美得不可言语', 2.5],
    win2: ['you_talk', '我的天你真帅，我非你不嫁', 2.5],
    win3: ['fu_talk', '两位，有人对坚果过敏吗'],
    lose: ['angry1_talk', '怎么是你，昨天撞我头的那个'],
    lose2: ['angry2_talk', '明明是你的头，先撞的我'],
  },
  // Whose they were is told by the relatives: only a husband has a mother-in-law on his wife's side.
  gifts: [
    {
      name: '丈母娘夸过的脸',
      what: 'icon:bust-in-silhouette',
      left: '有脸了，终于能刷脸付钱',
      right: '一戴上，长出两颗獠牙',
    },
    {
      name: '礼盒',
      what: 'icon:wrapped-gift',
      ready: [face, '美人脸', '双击打开'],
      raw: '盒子没拆，硌出两颗獠牙',
      left: '一碰就成铁脑袋，当当响',
      right: '照了镜子，镜子没碎',
    },
    { name: '小舅子羡慕的肚子', what: TRUNK, left: '六块，敲着邦邦响', right: '肚子长了六块，裙子扣不上' },
    { name: '跟妯娌比过的腰', what: TRUNK, left: '一扭腰，壳掉了两片', right: '弯腰捡东西，头没掉' },
    {
      name: '给岳母剥虾的手',
      what: 'icon:raised-hand',
      left: '剥惯了壳，老想剥我自己',
      right: '到我身上，怎么缩成鸡爪了',
    },
    {
      name: '给婆婆捶背的手',
      what: 'icon:raised-hand',
      left: '捶背捶成铁手了，握手得赔钱',
      right: '手嫩了，就是一碰坚果就痒',
    },
    { name: '追连襟练出的腿', what: 'icon:leg', left: '能跑了，再也不怕松鼠', right: '毛这么多，原来是匹马的' },
    {
      name: '长箱子',
      what: 'carton',
      ready: [part(SHE, 'tui'), '美腿', '长按拆开'],
      raw: '没拆就穿，嘚儿驾',
      left: '装上成铁腿了，走路哐哐响',
      right: '走路不蹦了，楼下送来锦旗',
    },
    { name: '西装', what: 'suit', left: '扣上扣子，谁知道我是干果', right: '' },
    { name: '礼服', what: outfit('evening', { color: 'pink' }), left: '', right: '穿上它，看着也就三百岁' },
  ],
  scene: {
    wu: picture(backdrop('room')),
    head1: area([130, 130], { at: [-218, -15] }),
    head2: area([130, 130], { at: [218, -15] }),
    chuang: picture('window', WINDOW),
    chuang2: picture(drawProp('window', { open: 1 }), { ...WINDOW, hidden }),
    men: picture('door', { stands: [200, -268], scale: 0.9 }),
    men2: picture(drawProp('door', { open: 1, beyond: '#bfe6a8' }), { stands: [196, -269], scale: 0.9, hidden }),
    zao1: picture('walnut', { stands: [-200, -400], size: 150, has: [waves] }),
    zao2: group(
      {
        maozi: picture(byItself({ look: 'officialHat' }), { at: [0, 66], size: 150, has: [waves] }),
        tu: picture('soil', { at: [0, 0], size: 230 }),
      },
      { at: [200, -370], size: [230, 160] },
    ),
  },
  above: {
    chuangBox: touched([200, 240], { at: WINDOW.at }),
    menBox: touched([200, 330], { at: [200, -110] }),
    sunBox: carried('icon:sun-with-face', { at: WINDOW.at, size: 120, hidden }),
    flowerBox: carried('icon:bouquet', { at: [200, -206], size: 120, hidden }),
    winNode: group(
      {
        can: picture(backdrop('restaurant', 'evening')),
        fu: figure(
          person('maid', {
            slots: { p: { icon: 'draw:plate', at: 'handLeft', size: 110 } },
            acts: { animation: { motion: 'talk', mood: 'happy' } },
          }),
          {
            at: [20, -350],
            scale: 0.9,
          },
        ),
        win1: figure(nut, { at: [-205, -420], scale: 0.94 }),
        win2: figure(itching, { at: [225, -420], scale: 0.94 }),
      },
      { hidden },
    ),
    loseNode: group(
      {
        can2: picture(backdrop('restaurant', 'evening')),
        lose1: figure(nut, { at: [-205, -420], scale: 0.94 }),
        lose2: figure(zombie, { at: [225, -420], scale: 0.94 }),
        dajia: picture('fightCloud', { at: [0, -200], size: 560, hidden }),
      },
      { hidden },
    ),
  },
});
