// A villain waits in his hall, and a swordswoman comes with 888 weapons.
// The fewer she has left, the more he trembles: he knows that look.

import { person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture, portrait } from '../../../workshop/kit/index.ts';
import { type Look, runScene } from './run.scene.ts';

/**
 * The keys are slot names, and the stages below list them as the last part of a right thing to say
 * which weapons it takes away. The first five walls together name all seven, so a weapon added or
 * renamed here needs its place in one of those lists, or it would stay on her back.
 */
const WEAPONS = {
  qiang: { icon: 'draw:spear', at: 'behind', size: 420, dx: 60, turn: 30 },
  jian: { icon: 'draw:sword', at: 'behind', size: 330, dx: -70, turn: -35 },
  chui: { icon: 'hammer', at: 'behind', size: 190, dx: -120, dy: -60 },
  gong: { icon: 'bow-and-arrow', at: 'behind', size: 190, dx: 125, dy: -40 },
  dun: { icon: 'shield', at: 'behind', size: 260, dy: 20 },
  fu: { icon: 'axe', at: 'handLeft', size: 150 },
  dao: { icon: 'dagger', at: 'handRight', size: 150 },
} as const;
/**
 * Kept as plain data so that heroine and pedlar are built from the same woman and differ in
 * nothing but the weapons.
 */
const swordswoman = {
  hair: 'topknot',
  wears: 'scholar',
  color: 'red',
  mood: 'angry',
  acts: { at_won: { motion: 'handsOnHips', mood: 'angry' }, at_won_3: { motion: 'point', mood: 'angry' } },
} as const;
/**
 * Has no weapons of her own, since the first look loads them on for the run. She is also the
 * portrait on the last wall, so a change to her shows there too.
 */
const heroine = person('woman', swordswoman);
/**
 * Carries the full load for good, as she appears only in the lost scene, where he takes her for a
 * street seller.
 */
const pedlar = person('woman', { ...swordswoman, slots: WEAPONS });
/** Each wall takes the weapon that it speaks of. The fewer are left, the more she shines: with her eyes alone she is best. */
const looks: readonly Look[] = [
  { has: WEAPONS },
  ...[788, 638, 570, 260, 200, 100, 50].map((at, i) => ({
    at,
    has: { guang: { icon: 'draw:aura', at: 'behind', size: 280 + i * 40 } } as const,
  })),
];
/** A jump with a spear. */
const vault = collage(['spear', 14, -6, 150, 32], ['icon:person-running', -24, 26, 92, -20]);
/**
 * His at_won and at_won_3 go with lines he speaks himself: he claps as he admires her and cries
 * once he knows his mother. won_2 is her line, and he has no act for it.
 */
const villain = person('man', {
  hair: 'spiky',
  wears: 'emperor',
  color: 'black',
  mood: 'smug',
  acts: {
    at_won: { motion: 'clap', mood: 'joy' },
    at_won_3: { motion: 'cry', mood: 'scared' },
    at_lost: { motion: 'no', mood: 'disgusted' },
  },
});

/**
 * With three good things caught before each wall and the right thing taken, the count goes 888 -
 * 30 - 100 = 758, then 618, 490, (490 - 30) / 2 = 230, 150, 120 and 120 - 30 - 89 = 1, which is
 * the goal. Halving beats -99 only above 198. On the last wall right and third both take 89, so
 * either one gets there.
 */
export default runScene({
  id: 29958,
  name: '越减越厉害',
  title: '兵器从888件减到1件',
  levelType: '搞笑',
  voice: 'woman',
  bubbles: {
    talkMo: { at: [170, 45], who: ['mo', 'mo3', 'mo2'], tail: 'right', mood: 'smug' },
    talkXia: { at: [-170, 45], who: ['runner1', 'runner2'] },
  },
  lines: {
    open: ['talkMo', '天下兵器，没有我怕的'],
    open_2: ['talkXia', '那我一件一件放下'],
    missed: ['', '漏了一个，兵器又掉回我背上'],
    caught: ['', '接它干嘛，我是来放下的'],
    nothing: ['talkRun', '先放下一件，不然走不动'],
    won: ['talkMo', '女侠好帅，还收徒弟吗'],
    won_2: ['talkXia', '魔教教主，作业写完了吗'],
    won_3: ['talkMo', '妈，作业让魔教的狗吃了'],
    lost: ['talkMo', '大婶，您这是来摆摊的吧'],
  },
  runner: heroine,
  looks,
  counts: 'icon:crossed-swords',
  from: 888,
  goal: 1,
  reach: 145,
  unit: -10,
  good: { 袋子: 'sack', 磁铁: 'icon:magnet' },
  bad: { 飞刀: 'icon:kitchen-knife', 飞镖: 'icon:boomerang' },
  runsOn: true,
  stages: [
    {
      falls: [3, 2],
      hint: '这把大锤，八十二斤',
      right: ['借去砸核桃', 'walnut', -100, '一锤下去，核桃连桌子都没了', [], ['chui']],
      wrong: ['再镀层金', 'icon:coin', 50, '镀完更重了，还招贼'],
    },
    {
      falls: [3, 3],
      right: ['借去切瓜', 'icon:watermelon', -110, '卖瓜的说，刀法真甜', [], ['dao']],
      wrong: ['再磨一磨', 'whetstone', 50, '磨成了两把'],
    },
    {
      falls: [3, 3],
      hint: '斧子老勾我头发',
      right: ['还给樵夫', 'icon:wood', -98, '他拿勺子砍柴，砍半天了', [], ['fu']],
      wrong: ['扔进河里', 'icon:water-wave', 60, '河神上来，多给了我两把'],
    },
    {
      falls: [3, 3],
      hint: '哪个放下得多，我数学不好',
      right: ['/2', '', '/2', '一半给了徒弟，徒弟扛不动', [], ['dun', 'gong']],
      wrong: ['-99', '', -99, '九十九把，都是水果刀'],
    },
    {
      falls: [3, 3],
      right: ['晾衣服', 'icon:t-shirt', -50, '枪杆子够长，挂得下全家', [], ['qiang', 'jian']],
      wrong: ['扛枪跳高', vault, 50, '跳过去了，枪也跟着过来了'],
    },
    {
      falls: [3, 3],
      hint: '有人要跟我换兵器，不想理',
      right: ['摆摆手', 'icon:waving-hand', 0, '手一摆，他以为是掌法'],
      wrong: ['一换二', 'icon:handshake', 80, '一换二，越换越多'],
      neither: '空着手过去，他自己先慌了',
    },
    {
      falls: [3, 2],
      hint: '什么兵器，都不如一双眼睛',
      right: ['瞪左眼', 'icon:eye', -89, '一只就够，当妈的都会'],
      wrong: ['眨右眼', 'icon:winking-face', 10, '他也眨了一下，还挺客气'],
      third: ['妈妈的眼神', portrait(heroine, '#ffd08a'), -89, '我儿子就怕这个'],
      firstWillDo: true,
    },
  ],
  road: { road: picture(backdrop('ancientStreet')) },
  before: {
    hall1: picture(backdrop('palace')),
    runner1: figure(heroine, { at: [-190, -470] }),
    mo: figure(villain, { at: [190, -470] }),
  },
  won: {
    hall2: picture(backdrop('palace')),
    runner2: figure(heroine, { at: [-190, -470] }),
    mo2: figure(villain, { at: [190, -470] }),
  },
  lost: {
    hall3: picture(backdrop('palace', 'evening')),
    xia3: figure(pedlar, { at: [-190, -470] }),
    mo3: figure(villain, { at: [190, -470] }),
  },
});
