// A fox and a rabbit, five hundred years old, want to see the town. A priest and a granny ask them
// out, and they answer like children. Grown-ups may pass: both fit into the scarecrow's coat.

import { oval, path } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { area, backdrop, carried, conversation, figure, group, picture } from '../../../workshop/kit/index.ts';

const hidden = true;
/**
 * The ground line of five figures, so that scales from 0.86 to 1.5 still leave them level. The
 * scarecrow, the glass and the chicken have their own heights and don't follow when this changes.
 */
const FEET = -465;
const small = {
  animation1: { motion: 'talk', mood: 'happy' },
  while_right: { motion: 'happy', mood: 'joy' },
  while_wrong: { motion: 'scared', mood: 'scared' },
} as const;
/** Whoever drinks from a glass that is too large for him gets one. */
const milk = drawing(() =>
  path(
    'M-46,-6Q-30,-26 0,-14Q30,-26 46,-6Q50,14 34,10Q16,0 0,2Q-16,0 -34,10Q-50,14 -46,-6Z',
    '#ffffff',
    'stroke="#a9b8d6" stroke-width="5"',
  ),
);
/**
 * Takes the place of the full glass at x = -255. The white strip starts at 86 in a shape that ends
 * at 100, so a little milk is left at the bottom.
 */
const glass = drawing(
  () =>
    path('M4,4H76L66,100H14Z', '#d5ecf8', 'stroke="#a9cfe6" stroke-width="5"') + path('M14,86H66L65,97H15Z', '#ffffff'),
);
/**
 * One drop on each side of the middle: x = -16 gives a height of 0 and x = 16 gives 16, so the two
 * don't run level.
 */
const drool = drawing(() =>
  [-16, 16].map(x => oval(x, x > 0 ? 16 : 0, 8, 15, '#6fc3f2', 'stroke="#ffffff" stroke-width="3"')).join(''),
);
/**
 * The numbers in these keys are those of the steps, counted from one: the second asks about the
 * beard, the fourth offers the chicken. A step put in before them means new numbers here and in
 * the keys of the game below.
 */
const atMouth = {
  while_2: { icon: milk, at: 'face', size: 74, dy: 24, hidden },
  while_4: { icon: drool, at: 'face', size: 46, dy: 50, hidden },
} as const;
/**
 * Used twice, in the pair on the ground and in the one that is carried, so they look alike when
 * one gives way to the other.
 */
const fox = animal('fox', {
  slots: { yi: { wear: 'playsuit' }, ...atMouth },
  acts: { ...small, at_lose: { motion: 'scared', mood: 'scared' } },
});
/**
 * Cries on through the second line of a lost game. The fox has nothing for that line, because its
 * figure is kept under before_lose2 and the puff comes up at the same x of -180.
 */
const rabbit = animal('rabbit', {
  slots: { yi: { wear: 'sundress' }, ...atMouth },
  acts: { ...small, at_lose: { motion: 'cry', mood: 'cry' }, at_lose2: { motion: 'cry', mood: 'cry' } },
});
/**
 * Midway between the two animals: (-180 + -76) / 2 = -128. Measured from its middle, a box 270
 * high reaches down to -330 - 135 = -465, which is FEET, so this has to follow when the animals or
 * the ground line move.
 */
const TOWER = [-128, -330] as const;

/**
 * Wrong answers are collected until the end, and the way back leads to the first of them. In the
 * lose run '++-+=+' steps three and five go wrong; after the drag and the revive, four replies
 * cover steps three to six, and the drag comes again. The last step has a deed: even its first
 * reply loses, and what wins is luoluo dragged onto dayi. The level hides xiao during that drag,
 * so both figures on the ground have to stay in that group.
 */
export default conversation({
  id: 31270,
  name: '众人围着问',
  title: '别让大师看出你们是妖怪',
  loses: { at: 'end', back: 'first', strictly: { at: 1, back: 'first' } },
  levelType: '搞笑',
  view: { at: [0, -110], width: 750 },
  bubbles: {
    shi_talk: { at: [250, 115], tail: 'right', who: 'shi' },
    nai_talk: { at: [-285, 85], who: 'nai' },
    yao_talk: { at: [-130, -20], voice: 'girl', who: ['before_lose2', 'tu'], together: ['tu'] },
    ba_talk: { at: [-130, 120], voice: 'man', who: 'after_704' },
  },
  asks: 'shi_talk',
  replies: 'yao_talk',
  lines: {
    start: ['shi_talk', '站住，城里最近混进了妖怪'],
    lose: ['shi_talk', '全记下了，现出原形吧'],
    lose2: ['yao_talk', '哇，就差一步，就吃上糖葫芦了'],
    win: ['ba_talk', '两位好，我是他们的爸爸'],
    win2: ['nai_talk', '这位先生，您肚子怎么在打喷嚏'],
  },
  steps: [
    {
      asks: '你们两个，是从哪来的',
      also: ['nai_talk', '头回进城吧'],
      replies: [
        ['隔壁村', '隔壁村的，来走亲戚', ['nai_talk', '隔壁村呀，那村的人毛都长']],
        ['城里', '我们就是城里人', '城里人还进什么城，我记下了'],
        ['后面山上', '后面山上下来的', '山上没有人家，只有洞，我记下了'],
      ],
    },
    {
      asks: '嘴边怎么有胡子',
      also: ['nai_talk', '我刚放这儿的牛奶呢'],
      replies: [
        ['喝了牛奶', '对不起，牛奶是我们喝的', ['nai_talk', '跟我孙子一样，喝完不擦嘴']],
        ['画着玩的', '画着玩的', '我擦擦，擦不掉，我记下了'],
        ['妈妈也有', '我们妈妈也有', '妈妈也有，我记下了'],
      ],
    },
    {
      asks: '耳朵为什么那么长',
      also: ['nai_talk', '还会自己动'],
      replies: [
        ['听妈妈话', '妈妈说，要竖起耳朵听话', ['nai_talk', '多听话的孩子']],
        ['是帽子', '这是帽子', '帽子自己会动，我记下了'],
        ['风吹的', '风吹的', '稻草人动都没动，我记下了'],
      ],
    },
    {
      asks: '饿了吧，这有只鸡',
      also: ['nai_talk', '流口水了'],
      replies: [
        ['先洗手', '谢谢奶奶，我们先去洗手', ['nai_talk', '会洗手，肯定不是妖怪']],
        ['不用筷子', '谢谢奶奶，我们不用筷子', '骨头都没吐，我记下了'],
        ['不饿', '我们不饿', '那口水流一地，我记下了'],
      ],
    },
    {
      asks: '今年几岁，属什么的',
      also: ['nai_talk', '我孙子八岁，属鸡'],
      replies: [
        ['也属鸡', '我们也八岁，也属鸡', ['nai_talk', '难怪一见鸡就亲']],
        ['属猫', '八岁，属猫', '十二生肖里没有猫，我记下了'],
        ['属狐狸', '八岁，属狐狸', '没问你是什么，不过我记下了'],
      ],
    },
    {
      asks: '后面那个，一甩一甩的是什么',
      also: ['nai_talk', '毛茸茸的，灰都扫起来了'],
      replies: [
        ['鸡毛掸子', '鸡毛掸子，帮奶奶掸灰的', ['nai_talk', '哎哟，真勤快']],
        ['是围巾', '是围巾', '围巾系在那儿，我记下了'],
        ['没有呀', '什么都没有呀', '没有，那它怎么还在甩'],
      ],
    },
    {
      asks: '小孩不能自己进城',
      also: ['nai_talk', '叫大人来，高个子那种'],
      replies: [
        ['在后面', '大人在后面走着呢', '后面只有一个稻草人'],
        ['我们就是', '我们就是大人', '才到我膝盖，我记下了'],
        ['在冬眠', '大人在家冬眠', '冬眠，我记下了'],
      ],
      deed: true,
      takes: 'luoluo',
      onto: 'dayi',
      tips: '拖动狐狸和兔子到稻草人的大衣',
    },
  ],
  room: { cun: picture(backdrop('village')) },
  game: {
    before_704: picture('scarecrow', { stands: [75, -430], size: 400 }),
    dayi: area([200, 420], { at: [80, -160] }),
    after_704: figure(
      animal('rabbit', {
        mood: 'smug',
        slots: { yi: { wear: 'trenchCoat' }, mao: { look: 'detectiveHat' }, hu: { look: 'moustache', color: 'black' } },
        acts: { animation1: { motion: 'talk', mood: 'smug' } },
      }),
      { at: [-130, FEET], scale: 1.5, hidden },
      { after_win2: picture('icon:fox', { at: [0, 92], size: 62, hidden }) },
    ),
    shi: figure(
      person('scholar', {
        color: 'yellow',
        slots: {
          hu: { look: 'longBeard', color: 'black' },
          jian: { icon: 'draw:sword', at: 'handRight', size: 190 },
          fu: { icon: 'draw:talisman', at: 'handLeft', size: 90 },
        },
        acts: {
          animation1: { motion: 'talk', mood: 'neutral' },
          at_lose: { motion: 'attack', mood: 'angry' },
          at_win: { motion: 'bow', mood: 'happy' },
        },
      }),
      { at: [265, FEET], scale: [-0.92, 0.92] },
    ),
    nai: figure(
      person('oldWoman', {
        acts: { animation1: { motion: 'talk', mood: 'happy' }, at_lose: { motion: 'scared', mood: 'shocked' } },
      }),
      {
        at: [-306, FEET],
        scale: 0.88,
      },
    ),
    before_2: picture('icon:glass-of-milk', { stands: [-255, -500], size: 76 }),
    after_2: picture(glass, { at: [-255, -455], size: [74, 90], hidden }),
    before_5: group({ after_4: picture('roastChicken', { at: [135, -452], size: 130, hidden }) }),
    xiao: group({
      before_lose2: figure(fox, { at: [-180, FEET], scale: 0.86 }),
      tu: figure(rabbit, { at: [-76, FEET], scale: 0.86 }),
      after_lose2: picture('puff', { at: [-180, -380], size: 190, hidden }),
    }),
    after_7: group(
      {
        luoluo: carried(
          undefined,
          { at: TOWER, size: [230, 270] },
          {
            sp: group(
              { h: figure(fox, { at: [0, -190], scale: 0.8 }), t: figure(rabbit, { at: [0, -20], scale: 0.8 }) },
              { hidden },
            ),
          },
        ),
      },
      { hidden },
    ),
  },
});
