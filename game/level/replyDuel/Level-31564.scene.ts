// She lives between two windows, and from both somebody calls her at once, from morning to winter. In
// the end two children both want the large snowman: she hugs it until it is as small as the other one.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  component,
  conversation,
  figure,
  group,
  picture,
  touched,
  window,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';

const hidden = true;
/**
 * The looks that person accepts, taken from its own second parameter so that they follow any
 * change there.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * Neighbours and gossips share these. The level plays while_right by name on zuo6 and you6, so the
 * name has to stay the same in both places.
 */
const acts = {
  animation1: { motion: 'talk', mood: 'happy' },
  while_right: { motion: 'happy', mood: 'joy' },
  while_wrong: { motion: 'angry', mood: 'angry' },
} as const;
/**
 * Who is at a window: the role, what the right hand holds, and looks that may be left out, for
 * which neighbour falls back to {}.
 */
type One = readonly [Parameters<typeof person>[0], icon: string, how?: Options];
/**
 * The middles of the two windows, from which the drop areas and the snowmen zai1 and zai2 are
 * placed too. The signs matter as well, since at decides by them who is mirrored.
 */
const [LEFT, RIGHT] = [-230, 230] as const;
/**
 * Mirrors whoever is on the right: at(-230, -160) gives the scale 0.7, and at(230, -160) gives
 * [-0.7, 0.7], as tall but turned the other way.
 */
const at = (x: number, height: number) => ({ at: [x, height] as const, scale: x < 0 ? 0.7 : ([-0.7, 0.7] as const) });

/**
 * The darker strip runs from 560 to 560 + 60 = 620 and so ends level with the wall. If one height
 * changes, the other has to follow.
 */
const wall = drawing(() => rect(0, 0, 330, 620, '#e9c9a0', 12) + rect(0, 560, 330, 60, '#c79a6b', 8));
const sill = drawing(() => rect(0, 0, 280, 30, '#a9774a', 8));

/** Whoever lives at the windows makes room for the gossips. */
const [TO_LEFT, TO_RIGHT] = [
  [-450, -160],
  [465, -160],
] as const;
/**
 * A loss may come at any of the six steps, so all twelve neighbours are listed. Places count
 * within their own scene, so one pair of numbers serves all six: -450 and 465 lie outside the
 * view, which ends at 375 on either side, and -160 is the height they have already, so they go
 * straight sideways. A further scene needs its two names here as well.
 */
const PUSHED_OUT = {
  ...{ zuo1: TO_LEFT, zuo2: TO_LEFT, zuo3: TO_LEFT, zuo4: TO_LEFT, zuo5: TO_LEFT, zuo6: TO_LEFT },
  ...{ you1: TO_RIGHT, you2: TO_RIGHT, you3: TO_RIGHT, you4: TO_RIGHT, you5: TO_RIGHT, you6: TO_RIGHT },
} as const;

/** A time of the day, with somebody at each window. */
const scene = (number: number, ground: ReturnType<typeof backdrop>, left: One, right: One, more: Items = {}) => {
  // Builds one window from back to front, so that the sill covers the person's lower edge. The
  // names matter: speakersIn looks for the side plus the current step, so zuo3 has to be in scene
  // 3. how comes after pose and may change it, but slots and acts come later and replace what how
  // says. The wall is centred further out than the window, at 230 * 1.15 = 264.5, and reaches from
  // 99.5 to 429.5: past the edge of the view, with 199 left free between the houses for her.
  const neighbour = (side: 'zuo' | 'you', x: number, [role, icon, how = {}]: One) => ({
    [`qiang_${side}${number}`]: picture(wall, { at: [x * 1.15, 65], size: [330, 620] }),
    [`kuang_${side}${number}`]: picture('windowFrame', { at: [x, 75], size: [250, 300] }),
    [`${side}${number}`]: figure(
      person(role, { pose: 'desk', ...how, slots: { wu: { icon, at: 'handRight', size: 110 } }, acts }),
      at(x, -160),
    ),
    [`tai_${side}${number}`]: picture(sill, { at: [x, -98], size: [280, 50] }),
  });
  // Scenes stand 900 apart, so scene 3 is at 900 * 2 = 1800, and numbers have to start at 1 for
  // the first to be in view. jian comes first so that the scene's own ground and houses lie over
  // it, and more comes last, in front of the houses.
  return group(
    {
      [`jian${number}`]: picture(ground, { at: [450, 0] }), // between this scene and the next one
      [`di${number}`]: picture(ground),
      ...neighbour('zuo', LEFT, left),
      ...neighbour('you', RIGHT, right),
      ...more,
    },
    { at: [900 * (number - 1), 0] },
  );
};

/** A gossip hears of trouble and pushes in at a window, in front of who lives there. */
const gossip = (name: 'zuo0' | 'you0', role: One[0], how: Options) => {
  // Left is -1 and right is 1; the window's place, the way in and the mirroring all follow from
  // it.
  const side = name === 'zuo0' ? -1 : 1;
  // The window reaches 130 from its middle, while the gossip waits at 340 on the outer side, for
  // zuo0 at -230 - 340 = -570. On a loss goes brings both to 0 at the same height, and the window
  // cuts off what is still outside it.
  return window(
    [260, 340],
    {
      [name]: figure(
        person(role, {
          pose: 'desk',
          ...how,
          slots: { guazi: { icon: 'draw:seeds', at: 'handLeft', size: 80 } },
          acts,
        }),
        {
          at: [side * 340, -337],
          scale: [-side * 1.12, 1.12],
        },
      ),
    },
    { at: [side * RIGHT, 110] },
  );
};

/**
 * One wrong answer loses, and the same step comes again. Step 6 is settled by the deed: the level
 * counts the gifts itself and calls deed after the second. xiao2 is hidden almost where daxueren
 * stands and is what the hug makes of it, 140 in place of 270 and so as large as xiao1. The left
 * side takes a small one at once, the right only when the large one is gone. The melted lines
 * belong to no step; the level tells them after the hug, with melted_fair if a child already has a
 * snowman.
 */
export default conversation({
  id: 31564,
  name: '左邻右舍都喊你',
  title: '两边邻居谁也别得罪',
  sounds: { once_lose3: { sound: 'scratch' } },
  loses: { at: 1, back: 'step' },
  levelType: '搞笑',
  view: {
    at: [0, -50],
    width: 750,
    of: {
      jia0: scene(1, backdrop('village'), ['oldWoman', 'steaming-bowl'], ['mother', 'dumpling']),
      nv0: figure(person('woman', { wears: 'casual', color: 'pink', hair: 'ponytail', mood: 'worried' }), {
        at: [0, -330],
        scale: 0.74,
      }),
    },
  },
  visits: { road: ['lu', [0, 0]] },
  bubbles: {
    zuo_talk: { at: [-262, 245], who: 'anybody' },
    you_talk: { at: [262, 245], who: 'anybody', tail: 'right', voice: 'woman' },
    zuo0_talk: { at: [-262, 245] },
    you0_talk: { at: [262, 245], tail: 'right' },
    nv_talk: { at: [-40, -200], who: ['ku', 'nv'] },
  },
  asks: 'zuo_talk',
  replies: 'nv_talk',
  lines: {
    start: ['nv_talk', '我家夹在中间，一开门两边都喊'],
    lose: ['zuo0_talk', '听说了吗，这姑娘得罪人了'],
    lose2: ['you0_talk', '听说了，全村都来听了'],
    lose3: ['nv_talk', '左一句右一句，我要抓狂了'],
    melted: ['zuo_talk', '一样大了，快抱上来给我'],
    melted_fair: ['zuo_talk', '跟我的一样大了'],
    melted_2: ['you_talk', '我的也抱上来'],
    win: ['zuo_talk', '一样大，谁也不吃亏'],
    win2: ['you_talk', '姐姐，它俩说，想挨在一起'],
    win3: ['nv_talk', '我抱了半小时，阿嚏'],
  },
  steps: [
    {
      asks: '姑娘，来吃面',
      also: ['you_talk', '来我家吃饺子，一口汤都没有'],
      replies: [
        ['端出来吃', '都端出来，院子里一起吃', ['you_talk', '行，桌子现成的，我拿醋去']],
        ['先吃面', '先吃面，再吃饺子', ['you_talk', '哦，那饺子凉了喂狗吧']],
        ['面里下饺子', '饺子下到面里，一锅端', ['you_talk', '我的饺子，凭啥泡她的汤']],
      ],
    },
    {
      asks: '你说，唱戏好听吧',
      also: ['you_talk', '跳舞才好看'],
      replies: [
        ['边唱边跳', '您唱着，她跳着，就差卖票了', ['you_talk', '那我跳前排，你坐中间']],
        ['您跳她唱', '换着来，您跳，让她唱', '我这老腰，跳完直接住院'],
        ['我耳朵不好', '我耳朵不好', '那我去你床边唱'],
      ],
    },
    {
      asks: '我家猫可爱，还是他家狗可爱',
      also: ['you_talk', '狗，快说狗'],
      replies: [
        ['它俩好上了', '它俩早好上了，就你们还在吵', ['you_talk', '旺财，你抢着出门，就为这个']],
        ['赛跑', '让它俩赛跑，谁赢谁可爱', '猫哪跑得过狗，你偏心'],
        ['我怕毛', '我怕毛，哪个都不看', ['you_talk', '旺财，记住她的脸']],
      ],
    },
    {
      asks: '帮我看看，我瘦了没有',
      also: ['you_talk', '先看我，我练过'],
      replies: [
        ['窗户变大了', '你们两家的窗户，怎么都变大了', ['you_talk', '真的呀，那晚上吃顿好的']],
        ['差不多', '你俩差不多', '谁跟他差不多'],
        ['要被风吹跑', '你俩瘦得，风一吹就跑了', ['you_talk', '吹跑？那我这胸肌白练了']],
      ],
    },
    {
      asks: '我儿子缺个对象，你来吧',
      also: ['you_talk', '我儿子先缺的'],
      replies: [
        ['让他俩做伴', '让他俩先做个伴，打打球', ['you_talk', '对呀，省得天天躺着']],
        ['过两年再说', '过两年再说吧', '过两年，我儿子都五十了'],
        ['两个都要', '两个都要，我家里地多', '可我儿子，麦苗当韭菜割'],
      ],
    },
    {
      asks: '大雪人归我',
      also: ['you_talk', '小的是我抱化的，我要大的'],
      replies: [
        ['归左边', '大的归左边', ['you_talk', '哇，姐姐偏心']],
        ['锯成两半', '那锯成两半', '哇，雪人疼'],
        ['归我', '那大的归我', '哇，大人抢雪人'],
      ],
      deed: true,
      tips: '长按大雪人，再|拖动两个雪人给两边的孩子',
    },
  ],
  goes: {
    lose: { zuo0: [0, -337], you0: [0, -337], ...PUSHED_OUT },
    lose3: { nv_talk: [0, 150] },
  },
  pages: {
    lose3: {
      xue: picture(backdrop('village', 'evening')),
      qiang: picture(wall, { at: [265, 65], size: [330, 620] }),
      zhua: picture(drawProp('scratches', { color: '#6b5a86' }), { at: [240, 20], size: 150 }),
      ku: figure(
        person('woman', {
          wears: 'casual',
          color: 'pink',
          hair: 'ponytail',
          acts: { animation: { motion: 'cry', mood: 'cry' } },
        }),
        {
          at: [0, -500],
          scale: 1.1,
        },
      ),
    },
  },
  room: {
    lu: group({
      visitors: group({
        s1: scene(1, backdrop('village'), ['oldWoman', 'steaming-bowl'], ['mother', 'dumpling'], {
          zhuozi: picture('roundTable', { stands: [185, -440], size: 170 }),
        }),
        s2: scene(
          2,
          backdrop('village', 'evening'),
          ['oldMan', 'microphone'],
          ['woman', 'musical-notes', { wears: 'modern', color: 'purple', hair: 'curly' }],
        ),
        s3: scene(
          3,
          backdrop('village'),
          ['oldWoman', 'fish', { color: 'teal' }],
          ['man', 'bone', { wears: 'hoodie' }],
          {
            wangcai: picture('icon:dog', { stands: [170, -440], size: 120 }),
            mimi: picture('icon:cat', { stands: [285, -440], scale: [-1, 1], size: 104 }),
            xin: picture('hearts', { at: [228, -300], size: 70 }),
          },
        ),
        s4: scene(
          4,
          backdrop('village', 'evening'),
          ['woman', 'avocado', { wears: 'shorts', hair: 'bun' }],
          ['man', 'draw:dumbbell', { wears: 'shorts', color: 'red' }],
        ),
        s5: scene(
          5,
          backdrop('village'),
          ['oldWoman', 'love-letter', { color: 'wine' }],
          ['oldWoman', 'rose', { color: 'green', hair: 'curly' }],
        ),
        s6: scene(
          6,
          backdrop('village', 'night'),
          ['girl', 'gloves', { wears: 'hoodie' }],
          ['boy', 'sled', { wears: 'hoodie' }],
          { xuedi: picture(drawProp('snowField', { color: '#8fa6d2' }), { stands: [0, -680], size: [900, 440] }) },
        ),
      }),
    }),
  },
  game: {
    after_6: group(
      {
        xue: picture('snow', { at: [0, 130], size: 330 }),
        zuoqu: area([240, 320], { at: [LEFT, 20] }),
        youqu: area([240, 320], { at: [RIGHT, 20] }),
        daxueren: touched('icon:snowman', {
          at: [225, -400],
          size: 270,
          has: [component('NodeAnimation', { size: 5, seconds: 2 })],
        }),
        xiao1: carried('icon:snowman', { at: [-225, -405], size: 140 }),
        xiao2: carried('icon:snowman', { at: [225, -405], size: 140, hidden }),
        zai1: picture('icon:snowman', { at: [LEFT - 88, -25], size: 105, hidden }),
        zai2: picture('icon:snowman', { at: [RIGHT + 88, -25], size: 105, hidden }),
      },
      { hidden },
    ),
    tingZuo: gossip('zuo0', 'oldWoman', { wears: 'apron', color: 'red', hair: 'curly' }),
    tingYou: gossip('you0', 'oldMan', { color: 'green' }),
    nv: figure(
      person('woman', {
        wears: 'casual',
        color: 'pink',
        hair: 'ponytail',
        acts: {
          animation: { motion: 'lookAround', mood: 'worried' },
          animation1: { motion: 'talk', mood: 'happy' },
          bao: { motion: 'hug', mood: 'cold' },
          at_lose: { motion: 'cry', mood: 'cry' },
          at_win3: { motion: 'shake', mood: 'cold' },
        },
      }),
      { at: [0, -520], scale: 0.64 },
    ),
  },
});
