// A rich girl and her maid change places for a day, and each must get what belongs to the other's life. Her mother sees through it: she was a maid, too.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size }) as const;
const SILK = { color: 'pink', trim: 'gold' } as const;
const ROUGH = { color: 'brown', trim: 'cream' } as const;
const lady = { hair: 'palace', hairColor: 'black' } as const;
const maid = { hair: 'buns', hairColor: 'black' } as const;

export default pairStoryScene({
  id: 27851,
  name: '千金和丫鬟换命',
  title: '千金干活，丫鬟享福',
  levelType: '搞笑',
  view: {
    at: [0, -160],
    width: 700,
    of: {
      yard0: picture(backdrop('ancientStreet')),
      a0: figure(
        person('consort', {
          ...lady,
          wears: 'palace',
          color: 'brown',
          mood: 'worried',
          slots: { s: { icon: 'broom', at: 'handRight', size: 200 } },
        }),
        { at: [-140, -560] },
      ),
      b0: figure(
        person('consort', {
          ...maid,
          wears: 'palace',
          color: 'pink',
          mood: 'smug',
          slots: { s: { icon: 'folding-hand-fan', at: 'handRight', size: 100 } },
        }),
        { at: [140, -560] },
      ),
    },
  },
  calls: '千金小姐',
  inHand: true,
  people: [
    person('consort', {
      ...lady,
      wears: 'nothing',
      slots: { yifu: { wear: 'palace', ...SILK } },
      acts: { at_start: { motion: 'jump', mood: 'joy' } },
    }),
    person('consort', {
      ...maid,
      wears: 'nothing',
      slots: { yifu: { wear: 'palace', ...ROUGH } },
      acts: { at_start2: { motion: 'dance', mood: 'joy' } },
    }),
  ],
  bubbles: {
    talk1: { at: [-160, 10], voice: 'woman' },
    talk2: { at: [160, 10], tail: 'right', voice: 'girl' },
    niang_talk: { at: [10, 160], voice: 'oldWoman' },
    qian_talk: { at: [-285, -125], voice: 'woman' },
  },
  lines: {
    begin: ['talk1', '天天坐着绣花，闷死我了'],
    begin_2: ['talk2', '天天站着干活，累死我了'],
    start: ['talk1', '就换一天，我干活'],
    start2: ['talk2', '我享福，谁也别说漏嘴'],
    won: ['niang_talk', '你俩站住，当我看不出来'],
    won_2: ['qian_talk', '娘，咋看出来的'],
    won_3: ['niang_talk', '我当年也是丫鬟，忘了换回去'],
    lost: ['niang_talk', '小姐在享福，丫鬟在干活，挺好'],
    lost_2: ['qian_talk', '坏了，没换成，白高兴一场'],
  },
  steps: [
    {
      asks: '先换衣裳，小姐穿丫鬟的',
      hides: ['yifu'],
      left: ['粗布衣', outfit('palace', ROUGH), { wear: 'palace', ...ROUGH }],
      right: ['绸缎衣', outfit('palace', SILK), { wear: 'palace', ...SILK }],
      first: 'left',
      says: ['有点扎，跟穿了只刺猬似的', '太滑了，我坐下就出溜'],
      wrong: ['这不还是我那件吗', '我就说，哪有这种好事'],
    },
    {
      asks: '天亮了，手里该拿啥',
      left: ['团扇', 'icon:folding-hand-fan', held('folding-hand-fan')],
      right: ['大扫帚', 'icon:broom', held('broom', 200)],
      first: 'right',
      says: ['扫了三遍，叶子又回来了', '扇子是轻，扇一天也酸'],
      wrong: ['扇着扇着，地自己不会干净', '怎么又是你呀，老朋友'],
    },
    {
      asks: '该吃早饭了',
      left: ['冷馒头', 'steamedBun', held('draw:steamedBun')],
      right: ['燕窝', 'icon:bowl-with-spoon', held('bowl-with-spoon')],
      first: 'left',
      says: ['这个香，我能吃仨', '就一口呀，我舔了碗'],
      wrong: ['又是燕窝，鸟也吃腻了', '馒头你好，咱俩天天见'],
    },
    {
      asks: '上午有客人来',
      left: ['琵琶', 'pipa', held('draw:pipa', 170)],
      right: ['茶壶', 'icon:teapot', held('teapot')],
      first: 'right',
      says: ['倒茶真难，客人自己接住了', '我一弹，客人都想起有急事'],
      wrong: ['又弹这首，客人都会唱了', '茶倒好了，手已经不听话'],
    },
    {
      asks: '井边和绣楼，一人去一处',
      left: ['水桶', 'icon:bucket', held('bucket', 120)],
      right: ['绣花针', 'icon:sewing-needle', held('sewing-needle')],
      first: 'left',
      says: ['半桶水，一半在鞋里', '绣了只鸭子，夫人说是鸳鸯'],
      wrong: ['又扎手了，十个指头都认识它', '水桶说，今天你来晚了'],
    },
    {
      asks: '来个媒婆，谁躲谁见',
      left: ['红手帕', 'handkerchief', held('draw:handkerchief')],
      right: ['抹布', 'rag', held('draw:rag')],
      first: 'right',
      says: ['我擦桌子呢，看不见我', '捂着脸笑，我差点笑出声'],
      wrong: ['媒婆又量了一遍我的脚', '媒婆让我把她的茶杯也洗了'],
    },
    {
      asks: '下午天热，各忙各的',
      left: ['劈柴斧', 'icon:axe', held('axe', 130)],
      right: ['诗集', 'icon:open-book', held('open-book')],
      first: 'left',
      says: ['柴没开，鞋开了', '这字认识我，我不认识它'],
      wrong: ['床前明月光，我背到天亮', '劈完了，顺手把凳子也劈了'],
    },
    {
      asks: '走路的样子也得像',
      left: ['小碎步', 'icon:footprints', held('lotus', 90)],
      right: ['一路小跑', 'icon:dashing-away', held('basket', 120)],
      first: 'right',
      says: ['原来跑起来，风是凉的', '走了一个时辰，还没出门'],
      wrong: ['碎步走到门口，天黑了', '我跑得太快，鞋在后面喊我'],
    },
    {
      asks: '天黑了，各回各屋',
      left: ['油灯', 'icon:diya-lamp', held('diya-lamp')],
      right: ['夜明珠', 'icon:crystal-ball', held('crystal-ball')],
      first: 'left',
      says: ['头一沾枕头，就打呼噜了', '太亮了，一晚上没睡着'],
      wrong: ['又是亮堂堂的一夜', '灯里没油了，我也是'],
    },
  ],
  map1: {
    street: picture(backdrop('ancientStreet')),
    a1: figure(
      person('consort', {
        ...lady,
        wears: 'palace',
        color: 'pink',
        acts: { at_begin: { motion: 'stomp', mood: 'bored' } },
      }),
      { at: [-160, -540] },
    ),
    b1: figure(
      person('consort', {
        ...maid,
        wears: 'palace',
        color: 'brown',
        acts: { at_begin_2: { motion: 'wipe', mood: 'sleepy' } },
      }),
      { at: [160, -540] },
    ),
  },
  map2: { yard: picture(backdrop('ancientStreet', 'festive')) },
  map3: {
    night: picture(backdrop('ancientStreet', 'night')),
    niang: figure(
      person('oldWoman', {
        hair: 'palace',
        hairColor: 'grey',
        wears: 'palace',
        color: 'wine',
        acts: {
          at_won: { motion: 'handsOnHips', mood: 'smug' },
          at_won_3: { motion: 'talk', mood: 'wink' },
          at_lost: { motion: 'nod', mood: 'happy' },
        },
      }),
      { at: [0, -320], scale: 0.95 },
    ),
  },
  ends: [
    { at: [-200, -590], scale: 0.92 },
    { at: [200, -590], scale: 0.92 },
  ],
});
