// A master looks for people with an evil aura, to make pills of them. Eight treasures hide it.
// The smell is his own: he hasn't washed. Any treasure hides the aura. A weapon brings it out.

import { dot, group, line } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture, queue, window } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const GROUND = -400;
const ROW = -515;
const SHELF = -603;
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size }) as const;
const CLEAN = '你身上没有魔气，可以离开了';
const clean = ['talk2', CLEAN, 3] as const;

/** A bottle with a head of hair on its label. */
const tonic = drawing(
  () => {
    const hair = byItself({ hair: 'curly', color: 'black' });
    const { x, y, width, height } = hair.box();
    const scale = 56 / Math.max(width, height);
    return (
      drawProp('pumpBottle').svg() +
      dot(0, -44, 33, '#fff6e0') +
      group(`translate(0 -44) scale(${scale}) translate(${-x - width / 2} ${-y - height / 2})`, hair.svg())
    );
  },
  () => drawProp('pumpBottle').box(),
);

/** The evil aura, as long as nothing hides it. */
const AURA = drawing(
  () =>
    [8, 38, 202, 232]
      .map(x => line(`${x},118 ${x + 14},88 ${x - 4},58 ${x + 10},${x % 4 ? 14 : 30}`, '#7b4bb5', 9))
      .join(''),
  () => ({ x: -4, y: 6, width: 258, height: 120 }),
);
const aura = { icon: AURA, at: 'head', size: 230, dy: 30, hidden } as const;
const waiting = { motion: 'idle', mood: 'worried', shows: ['aura'] } as const;

const POT = drawProp('cauldron', { open: 1 });

const PEOPLE = ['farmer', 'princess', 'scholar', 'oldMan', 'girl', 'soldier', 'oldWoman', 'boy'] as const;
const place = (i: number) =>
  i === 0
    ? ({ at: [40, GROUND], scale: 0.82 } as const)
    : ({ at: [130 + i * 36, -318 + i * 2], scale: 0.58 - i * 0.008 } as const);

const master = person('oldMan', {
  wears: 'scholar',
  color: 'purple',
  hair: 'none',
  mood: 'evil',
  slots: {
    beard: { look: 'longBeard' },
    aura,
    whisk: { icon: 'draw:whisk', at: 'handRight', size: 130 },
    after_shengfa: { icon: 'deciduous-tree', at: 'head', size: 150, hidden },
    taozi: { icon: 'peach', at: 'head', size: 60, dx: 34, dy: -70, z: 99, hidden },
  },
  acts: {
    animation: { motion: 'lookAround', mood: 'evil', hides: ['after_shengfa'] },
    at_shengfa: { motion: 'lookAround', mood: 'shocked' },
    at_6: { motion: 'still', mood: 'shocked' },
    at_11_2: { motion: 'laugh', mood: 'evil' },
    at_win: { motion: 'think', mood: 'worried', shows: ['aura'], hides: ['whisk', 'after_shengfa'] },
    at_win2: { motion: 'still', mood: 'shocked', shows: ['aura'], hides: ['after_shengfa'] },
    at_win3: { motion: 'coverEyes', mood: 'shy', shows: ['aura'], hides: ['whisk', 'after_shengfa'] },
  },
});

/** Each of them in the furnace: "caught_1" … */
const caught = Object.fromEntries(
  PEOPLE.map((who, i) => [
    `caught_${i + 1}`,
    figure(person(who, { mood: 'happy', slots: { towel: { icon: 'draw:towel', at: 'head', size: 80 } } }), {
      at: [0, -330],
      scale: 0.9,
      hidden,
    }),
  ]),
);

export default propBoxScene({
  id: 30924,
  name: '谁身上有魔气',
  title: '帮八个人压住魔气',
  loses: { at: 1, back: 'mistake', seconds: 180 },
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -100], width: 740 },
  bubbles: {
    talk1: { at: [40, 15], who: ['caught_1', 'anybody'], tail: 'right', voice: 'man' },
    talk2: { at: [-250, 80], who: 'shifu' },
  },
  lines: {
    tooWeak: ['talk1', '这个压不住魔气'],
    spear: ['talk1', '一摸这枪，我就想打架'],
    start: ['talk2', '谁身上有魔气，就抓来炼丹', 2.5],
    start2: ['talk1', '别动刀枪，快把魔气压下去', 3],
    lose: ['talk1', '这颗丹，我刚搓下来的'],
    win: ['talk2', '人都走了，怎么还有魔气'],
    win2: ['', '是您自己，三个月没洗澡了'],
    win3: ['talk2', '把丹炉烧上，我泡个澡'],
    wish_5: ['talk1', '天上谁在打呼噜'],
    wish_6: ['talk2', '本座从前头发多，像棵树'],
  },
  vain: {
    before_shengfa: { shifu: ['talk2', '本座啥都不缺，就缺头发'] },
    before_6: { shifu: ['talk2', '头上这桃，谁馋谁摘走'] },
    roleLayer: {
      qiang: 'spear',
      shengfa: 'tooWeak',
      brought: ['talk1', '排着队呢，先给我'],
    },
    zhu: ['talk1', '这珠子见啥吸啥，连鼻涕都吸'],
    qiang: 'spear',
    shengfa: 'tooWeak',
    brought: ['talk1', '给我，我拿来压魔气'],
    else: ['talk1', '别乱碰，师父正闻着呢'],
  },
  openers: {
    koudai: { by: 'up', was: 'icon:clutch-bag', at: [-310, ROW], size: 95, front: true },
    guizi: { by: 'tap', was: 'cupboard', at: [-60, ROW], size: 100, front: true },
    bu: { by: 'up', was: 'dustSheet', at: [-185, ROW], size: 113, front: true },
    yun: { by: 'hold', was: 'cloud', at: [120, 225], size: 190, says: ['talk1', '云里有条龙，它还没睡醒'] },
    shengfa: {
      by: 'carry',
      was: tonic,
      at: [-60, SHELF],
      size: 110,
      onto: 'shifu',
      front: true,
      says: ['talk2', '本座长头发了？怎么还结果'],
    },
  },
  things: {
    yu: { what: 'bracelet', at: [-310, ROW], size: 90, behind: 'koudai' },
    xiandan: { what: 'elixir', at: [-60, ROW], size: 80, behind: 'guizi' },
    jing: { what: 'icon:open-book', at: [50, ROW], size: 84, behind: 'guizi' },
    quan: { what: 'hulaHoop', at: [-185, ROW], size: 100, behind: 'bu' },
    zhu: { what: 'icon:crystal-ball', at: [-310, SHELF], size: 95 },
    zhen: { what: 'icon:sewing-needle', at: [-185, SHELF], size: 90 },
    long: { what: 'icon:dragon', at: [120, 225], size: 110, behind: 'yun' },
    taozi: { what: 'icon:peach', at: [-220, 100], size: 84, behind: 'shengfa', worn: true },
    qiang: { what: 'spear', at: [60, SHELF], size: 100 },
  },
  steps: [
    {
      id: 1,
      tips: '点击柜子，|拖动仙丹给排队的人',
      takes: 'xiandan',
      gone: true,
      says: '吃下去了，魔气从后面走了，噗',
      acts: ['shy', 'eat'],
      next: clean,
    },
    {
      id: 2,
      tips: '上滑布，|拖动圈给排队的人',
      takes: 'quan',
      says: '套住了，魔气出不来，我也是',
      acts: ['happy', 'dance'],
      has: { icon: 'draw:hulaHoop', at: 'chest', size: 190, dy: 60, z: 90 },
      next: clean,
    },
    {
      id: 3,
      tips: '拖动珠子给排队的人',
      takes: 'zhu',
      says: '吸干净了，珠子咋还往师父那儿滚',
      acts: ['joy', 'still'],
      has: { icon: 'crystal-ball', at: 'handLeft', size: 100 },
      next: clean,
    },
    {
      id: 4,
      tips: '拖动针给排队的人',
      takes: 'zhen',
      says: '扎一针，漏气了，嘶',
      acts: ['dizzy', 'shake'],
      has: held('sewing-needle', 90),
      next: clean,
    },
    {
      id: 5,
      tips: '长按白云，|拖动龙给排队的人',
      takes: 'long',
      says: '龙一口吸走，打了个嗝',
      acts: ['shocked', 'still'],
      has: { icon: 'dragon', at: 'handRight', size: 130 },
      next: clean,
    },
    {
      id: 6,
      wishedUntil: 'shengfa',
      tips: '拖动生发水给师父，|拖动桃子给排队的人',
      takes: 'taozi',
      says: '真甜，师父，您头上还有吗',
      acts: ['joy', 'eat'],
      has: held('peach', 90),
      next: clean,
    },
    {
      id: 7,
      tips: '上滑小包，|拖动玉给排队的人',
      takes: 'yu',
      says: '戴玉避邪，玻璃的也管用',
      acts: ['smug', 'still'],
      has: { icon: 'draw:bracelet', at: 'handRight', size: 60 },
      next: clean,
    },
    {
      id: 8,
      tips: '点击柜子，|拖动书给排队的人',
      takes: 'jing',
      says: '念了两句，魔气听睡着了',
      acts: ['sleepy', 'talk'],
      has: held('open-book', 100),
      next: clean,
    },
    {
      id: 11,
      takes: 'qiang',
      trap: '您已游戏失败，不能拖动长枪给排队的人',
      says: '这枪真威风，我冒黑烟了',
      acts: ['evil', 'holdUpLeft'],
      has: { icon: 'draw:spear', at: 'handLeft', size: 200 },
      next: ['talk2', '乖乖给我炼成丹吧！', 2],
    },
  ],
  pages: {
    lose: {
      cave: picture(backdrop('cave')),
      fire: picture('fire', { at: [0, -430], size: 260 }),
      inside: picture(POT, { stands: [0, -420], size: 360 }),
      ...caught,
      // Without its rim, from which he looks out.
      stove: window([380, 306], { front: picture(POT, { stands: [0, -133], size: 360 }) }, { at: [0, -287] }),
      steam: picture('steam', { at: [150, 60], size: 160 }),
      pill: picture('elixir', { at: [-230, -400], size: 120 }),
    },
  },
  room: { hall: picture(backdrop('meadow')) },
  game: {
    pos1: area([10, 10], { at: [-470, -190], scale: 0.6 }),
    dan: picture('elixir', { at: [-140, -260], size: 60, hidden }),
    lu: picture('cauldron', { stands: [-140, -330], size: 130 }),
    while_11: picture('smoke', { at: [40, 30], size: 330, tint: '#6a6078', hidden }),
    roleLayer: queue(
      PEOPLE.map(who =>
        person(who, {
          mood: 'worried',
          slots: { aura },
          acts: { animation: waiting },
        }),
      ),
      place,
    ),
    shifu: figure(master, { at: [-255, GROUND], scale: 0.85 }), // before those who leave behind him
    area_role: area([190, 530], { at: [40, GROUND + 265] }), // with the smoke above his head
  },
});
