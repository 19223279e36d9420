// Two tubs for nine yuan ninety, one too hot and one too cold, and what is handed in smells better and better. They sit in the sign of a hotpot place.

import { person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

const held = (icon: string, size = 96) => ({ icon, at: 'handRight', size }) as const;
const tub = (color: 'red' | 'white') =>
  ({ icon: 'draw:bathtub', at: 'feet', size: 292, dy: 38, z: 92, color }) as const;
const hot = person('boss', {
  wears: 'tshirt',
  color: 'yellow',
  pose: 'sit',
  mood: 'dizzy',
  slots: { gang: tub('red'), huo: { icon: 'fire', at: 'feet', size: 74, dy: 26, z: 93 }, han: { look: 'sweat' } },
  acts: { animation: { motion: 'idle', mood: 'dizzy' } },
});
const cold = person('oldMan', {
  wears: 'tshirt',
  color: 'sky',
  pose: 'sit',
  mood: 'cold',
  slots: { gang: tub('white') },
  acts: { animation: { motion: 'shake', mood: 'cold' } },
});

export default pairStoryScene({
  id: 30314,
  name: '浴缸冰火两重天',
  title: '让两人都泡舒服',
  levelType: '搞笑',
  view: {
    at: [0, -180],
    width: 720,
    of: {
      dian0: picture(backdrop('restaurant')),
      a0: figure(hot, { at: [-165, -520], scale: 1.1 }),
      b0: figure(cold, { at: [165, -520], scale: 1.1 }),
    },
  },
  calls: '热的那位',
  inHand: true,
  size: 1.1,
  people: [hot, cold],
  bubbles: {
    talk1: { at: [-165, 60], voice: 'man' },
    talk2: { at: [165, 60], tail: 'right', voice: 'oldMan' },
    fu_talk: { at: [0, 150], voice: 'girl' },
  },
  lines: {
    begin: ['talk1', '九块九泡个澡，这店真便宜'],
    begin_2: ['talk2', '就是浴缸有点圆'],
    start: ['talk1', '我这缸太热，底下好像有火'],
    start2: ['talk2', '我这缸还没点着呢'],
    won: ['talk2', '泡得真香，明天还来'],
    won_2: ['fu_talk', '两位，你们坐的是鸳鸯锅'],
    won_3: ['fu_talk', '澡堂在隔壁，葱花算我送的'],
    lost: ['talk1', '越泡越饿，怪了'],
    lost_2: ['fu_talk', '先生，您把汤底喝了'],
  },
  steps: [
    {
      asks: '先把水温救回来',
      left: ['一桶冰', 'icon:ice', held('ice')],
      right: ['一把干辣椒', 'icon:hot-pepper', held('hot-pepper')],
      first: 'left',
      says: ['咕嘟声终于停了', '屁股底下，有人放鞭炮'],
      wrong: ['红了红了，我整个人都红了', '我胡子上能滑冰了'],
    },
    {
      asks: '服务员送来两种浴片',
      left: ['老姜片', 'icon:ginger-root', held('ginger-root')],
      right: ['冰黄瓜片', 'icon:cucumber', held('cucumber')],
      first: 'right',
      says: ['敷一片吃一片，两不耽误', '这浴片劲大，背上冒汗了'],
      wrong: ['越泡越辣，谁家浴片这样', '凉飕飕的，像在拌凉菜'],
    },
    {
      asks: '枕头也有两款',
      left: ['冻豆腐枕', 'tofu', held('draw:tofu', 110)],
      right: ['刚出锅的馒头枕', 'steamedBun', held('draw:steamedBun', 110)],
      first: 'left',
      says: ['一躺一个坑，还吸汗', '枕着枕着，少了一口'],
      wrong: ['热气直往耳朵里钻', '耳朵冻在枕头上了'],
    },
    {
      asks: '再加点精油吧',
      left: ['牛油精油', 'icon:butter', held('butter')],
      right: ['薄荷精油', 'icon:herb', held('herb')],
      first: 'right',
      says: ['凉到脚底，脚趾头都笑了', '这精油真香，我想下碗面'],
      wrong: ['油汪汪的，我滑得站不住', '凉得我喊了一声妈'],
    },
    {
      asks: '泡久了，来点喝的',
      left: ['冰酸梅汤', 'icon:cup-with-straw', held('cup-with-straw')],
      right: ['滚烫骨头汤', 'soup', held('draw:soup', 110)],
      first: 'left',
      says: ['一口下去，耳朵不冒烟了', '这汤跟我缸里一个味'],
      wrong: ['外面煮，里面也煮', '喝完我说话掉冰碴子'],
    },
    {
      asks: '搓澡师傅问，用哪样搓',
      left: ['热丝瓜瓤', 'icon:sponge', held('sponge')],
      right: ['冰镇大白菜', 'greens', held('draw:greens', 120)],
      first: 'right',
      says: ['白菜搓背，又脆又凉快', '搓得噼里啪啦，像过年'],
      wrong: ['再搓我就脱骨了', '菜叶子粘在背上，冻住了'],
    },
    {
      asks: '怎么还有人往缸里递筷子',
      left: ['纸扇子', 'icon:folding-hand-fan', held('folding-hand-fan')],
      right: ['小火炉', 'stove', held('fire')],
      first: 'left',
      says: ['扇一扇，香味飘到街对面了', '缸底一亮，我原谅这家店了'],
      wrong: ['你是怕我不够熟吗', '一扇，我鼻涕成了冰溜子'],
    },
    {
      asks: '最后一步，热的那位两样都要',
      left: ['葱花', 'springOnion', held('draw:springOnion', 130)],
      right: ['香菜', 'icon:leafy-green', held('leafy-green')],
      both: ['葱花+香菜', 'icon:green-salad', [{ look: 'wreathHat' }]],
      opening: 'merge',
      first: 'both',
      says: ['戴在头上，凉快又体面', '给他吧，我不吃香菜'],
      wrong: ['就撒一样，味道出不来呀', '谁往我头上撒佐料'],
    },
  ],
  map1: {
    jie1: picture(backdrop('restaurant')),
    a1: figure(hot, { at: [-165, -520], scale: 1.1 }),
    b1: figure(cold, { at: [165, -520], scale: 1.1 }),
  },
  map2: { dian: picture(backdrop('restaurant')) },
  map3: {
    dian2: picture(backdrop('restaurant', 'evening')),
    pai: picture('banner', { at: [0, -625], size: 320 }, { zi: words('鸳鸯火锅', { letters: 42, color: '#ffffff' }) }),
    after_won_2: group(
      {
        fu: figure(
          person('maid', {
            slots: { kuai: { icon: 'chopsticks', at: 'handRight', size: 110 } },
            acts: { at_won_2: { motion: 'bow', mood: 'worried' } },
          }),
          {
            at: [0, -330],
            scale: 0.85,
          },
        ),
      },
      { hidden: true },
    ),
  },
  ends: [
    { at: [-205, -560], scale: 1.1 },
    { at: [205, -560], scale: 1.1 },
  ],
});
