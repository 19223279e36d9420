// There is something under the umbrella again: an egg. Two men hatch it, and it has her mother's horns. Now they are fathers.
// An egg, a small dragon, a larger one, and somebody who calls them father.

import { path } from '../../../art/draw.ts';
import { animal, drawing, drawProp } from '../../../art/index.ts';
import { figure, group, picture } from '../../../workshop/kit/index.ts';
import { heartBar, propBoxScene, touched } from './propBox.scene.ts';
import { BUBBLES, dragonLady, rain, speakers, street } from './umbrella.scene.ts';

const hidden = true;
/** The lower half of the egg. */
const SHELL = drawing(
  () => path('M0 20L14 4L28 20L42 4L56 20L70 4L84 20L98 4L112 20C110 62 86 78 56 78C26 78 2 62 0 20Z', '#f3ab5c'),
  () => ({ x: 0, y: 4, width: 112, height: 74 }),
);
const small = (size: number) => ({ at: [165, -400], scale: size }) as const;
const dragon = animal('dragon', {
  mood: 'hungry',
  acts: {
    animation: { motion: 'idle', mood: 'hungry' },
    at_1: { motion: 'hop', mood: 'sad' },
    at_2: { motion: 'happy', mood: 'joy' },
    at_3: { motion: 'eat', mood: 'joy' },
  },
});
const lady = dragonLady({
  animation: { motion: 'idle', mood: 'neutral' },
  at_each_5: { motion: 'nod', mood: 'shy' },
  at_each_5_2: { motion: 'happy', mood: 'happy' },
  at_each_5_3: { motion: 'laugh', mood: 'joy' },
  at_each_5_4: { motion: 'clap', mood: 'joy' },
  at_5: { motion: 'hug', mood: 'love' },
});

export default propBoxScene({
  id: 30884,
  name: '伞下有个蛋',
  title: '看看伞下孵出了啥',
  loses: {},
  levelType: '搞笑',
  view: {
    at: [0, 30],
    width: 740,
    of: {
      street: street(),
      rain: rain(),
      ...speakers(),
      san: picture('icon:umbrella', { at: [165, 75], size: 340 }),
      egg: picture('icon:egg', { stands: [165, -300], size: 230 }),
    },
  },
  bubbles: BUBBLES,
  sounds: {
    once_1: { sound: 'crunch' },
    once_2: { sound: 'boing' },
    once_4: { sound: 'smoke' },
    bgm: { music: 'playful' },
  },
  lines: {
    start: ['talk1', '谁把伞撑在这儿，底下有个蛋'],
    start2: ['talk2', '谁家的，捂捂，别冻着'],
    each_5: ['talk3', '对对，就是这儿'],
    each_5_2: ['talk3', '再挠一下，就一下'],
    each_5_3: ['talk3', '左边的角也要'],
    each_5_4: ['talk3', '妈妈说，谁孵的谁养'],
    win: ['talk3', '两个爸爸，我饿了'],
    win2: ['talk1', '爸爸？我俩？'],
  },
  vain: {
    before_1: {
      area_1: { maojin: ['talk1', '它不让裹，说毛巾没有手心'], dengzi: ['talk2', '蛋坐不住凳子，冷得直滚'] },
    },
    after_2: { xiaolong: { maojin: ['talk2', '它又不洗澡'], dengzi: ['talk2', '它说站着长得快'] } },
    after_1: {
      area_2: { maojin: ['talk1', '它不冷了，它嫌自己矮'], dengzi: ['talk1', '站凳子上不算，得自己抽条'] },
    },
    after_3: { before_4: { aiSk: ['talk2', '别拍我，袖子里硬邦邦的'] } },
    aiSk: { brought: ['talk2', '给它，别给我'], else: ['talk2', '我连鸡蛋都煎糊，别指望我'] },
    gaoSk: { brought: ['talk1', '我够高了，给它'], else: ['talk1', '我没事，伞底下那个有事'] },
    nvSk: ['talk3', '痒的是长角的地方，再往上'],
  },
  openers: {
    gaoge: {
      by: 'any',
      was: [190, 450],
      at: [-275, -165],
      behind: 2,
      says: ['talk1', '找着了，仙丹，地摊买的'],
    },
    zuoxiu: { by: 'any', was: [80, 130], at: [-165, -260], behind: 3, says: ['talk2', '左边袖子里是空的'] },
    youxiu: { by: 'any', was: [125, 130], at: [-33, -260], behind: 3, says: ['talk2', '右边袖子里，藏着一把伞'] },
  },
  things: {
    maojin: { what: 'towel', at: [110, -560], size: 105 },
    dengzi: { what: 'stool', at: [270, -560], size: 105 },
    xiandan: { what: 'elixir', at: [-265, -540], size: 100, behind: 'gaoge' },
    san7: { what: drawProp('icon:umbrella'), at: [-60, -540], size: 130, behind: 'youxiu' },
  },
  steps: [
    {
      id: 1,
      tips: '长按伞下的蛋',
      by: 'hold',
      on: [165, -400],
      size: 190,
      was: 'icon:egg',
      says: ['talk1', '裂了，钻出来就骂我手凉'],
      next: ['talk2', '它嫌自己矮，够不着伞'],
    },
    {
      id: 2,
      tips: '上滑小龙',
      by: 'up',
      behind: 1,
      at: [165, -300],
      size: 230,
      says: ['talk1', '一拉就长高，你小时候怎么不行'],
      next: ['talk1', '还缺点仙气，我地摊上买过'],
    },
    {
      id: 3,
      tips: '点击高个子，|拖动仙丹给小龙',
      takes: 'xiandan',
      onto: 'xiaolong',
      after: 2,
      says: ['talk2', '这伞漏雨，怪了，我胳膊咋弯不了'],
    },
    {
      id: 4,
      tips: '点击矮个子的右边袖子，|拖动伞给小龙',
      takes: 'san7',
      onto: 'xiaolong',
      after: 3,
      ends: ['maojin', 'dengzi'],
      says: [
        ['talk2', '哪来的黄布，把它盖住了'],
        ['talk1', '坏了，黄布冒烟了'],
        ['talk3', '长大了，角好痒'],
      ],
    },
    {
      id: 5,
      tips: '点击她的头五次',
      by: 'tap',
      times: 5,
      of: 'tou',
      after: 4,
      says: ['talk3', '舒服，就认你们俩了'],
    },
  ],
  room: {
    street: street(),
    before_4_2: picture('icon:umbrella', { at: [165, -120], size: 480 }), // behind whatever comes out of the egg
  },
  game: {
    rain: rain(),
    after_2_2: group({ before_gaoge: picture('elixir', { at: [-322, -282], size: 90 }) }, { hidden }),
    after_3: group({ before_youxiu: picture('icon:closed-umbrella', { at: [-50, -262], size: 110 }) }, { hidden }),
    gaoren: group(speakers()),
    before_4_3: group({
      after_1: group(
        {
          before_2: group({ baby: figure(dragon, small(0.5)) }),
          shell: picture(SHELL, { at: [165, -390], size: 130 }),
        },
        { hidden },
      ),
      xiaolong: group(
        {
          after_2: group({ before_3: figure(dragon, { at: [0, -190], scale: 0.75 }) }, { hidden }),
          after_3: figure(dragon, { at: [0, -190], scale: 1, hidden }),
        },
        { at: [165, -210], size: [230, 400] },
      ),
      after_4: group(
        {
          hers: picture('icon:umbrella', { at: [165, 110], size: 360 }),
          cloth: picture(drawProp('dustSheet', { color: 'yellow' }), { at: [165, -190], size: [300, 460] }),
        },
        { hidden },
      ),
      after_4_2: picture('smoke', { at: [165, -150], size: 420, hidden }),
    }),
    after_4_3: group(
      {
        hers2: picture('icon:umbrella', { at: [165, 110], size: 380 }),
        nvSk: figure(lady, { at: [165, -440], scale: 1.1 }),
        bar1: heartBar(5, 5, [330, -180]),
        tou: touched([200, 240], { at: [165, 70] }),
      },
      { hidden },
    ),
  },
});
