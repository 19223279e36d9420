// A walnut and a zombie have met online, and each makes itself human for the other. The waiter asks whether anybody is allergic to nuts.

import { drawProp, moving, person } from '../../../art/index.ts';
import { backdrop, carried, component, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { twoSides } from './twoSides.scene.ts';

const hidden = true;
type What = Parameters<typeof drawProp>[0];
const on = (what: What, at: readonly [number, number], scale = 1) => ({ what: drawProp(what), at, scale }) as const;
const worn = (...thing: Parameters<typeof on>) => ({ ...on(...thing), hidden });

const nut = moving(
  {
    tui: on('shortLegs', [0, 0]),
    shou: on('twoArms', [0, -92]),
    ke: on('walnut', [0, -104], 2.3),
    used3: worn('suit', [0, -86], 1.12),
    used7: worn('necktie', [0, -112], 0.55),
    lian: on('gladFace', [0, -256], 1.1),
    used1: worn('wig', [0, -300], 1),
    used5: worn('sparkles', [84, -190], 0.8),
    used9: worn('icon:rose', [-128, -110], 0.9),
  },
  { animation: 'sway', animation2: { motion: 'shake', seconds: 0.4 } },
);
const zombie = person('zombie', {
  hair: 'long',
  slots: {
    used2: { look: 'lipstick', hidden },
    used4: { look: 'makeup', hidden },
    used8: { wear: 'sundress', color: 'pink', hidden },
    used10: { icon: 'umbrella', at: 'handRight', size: 230, dy: 60, hidden },
    used6: { icon: 'draw:sparkles', at: 'beside', size: 110, dx: -70, hidden },
  },
  acts: { animation: { motion: 'idle', mood: 'shy' }, animation2: { motion: 'throw', mood: 'disgusted' } },
});
const waves = component('NodeAnimation', { motion: 'swing', size: 6, seconds: 1 });

export default twoSides({
  id: 27560,
  name: '坚果爱上僵尸',
  title: '男装给坚果，女装给僵尸',
  levelType: '变美',
  view: { at: [0, -90], width: 740 },
  left: ['左边坚果', nut],
  right: ['右边僵尸', zombie],
  bubbles: {
    zuo_talk: { at: [-200, 110], voice: 'man' },
    you_talk: { at: [195, 110], tail: 'right', voice: 'girl' },
    fu_talk: { at: [30, 190], tail: 'right', voice: 'woman' },
  },
  vain: {
    man2Node: {
      item4Box: ['talk2', '盒子还没拆呢，双击一下'],
      item10Box: ['talk2', '伞得撑开，长按一下'],
    },
  },
  lines: {
    start: ['zuo_talk', '今晚见网友，晒晒太阳就站起来'],
    start2: ['you_talk', '闻点花香，我就能爬起来见他'],
    xing1: ['zuo_talk', '终于有个人型了', 1.5],
    xing2: ['you_talk', '终于有个人型了', 1.5],
    win: ['zuo_talk', '僵僵妹妹，你简直美得不可言语', 2.5],
    win2: ['you_talk', '我的天你真帅，我非你不嫁', 2.5],
    win3: ['fu_talk', '两位，有人对坚果过敏吗'],
    lose: ['zuo_talk', '你这臭僵尸，丑不拉几的，过来打架呀', 2.5],
    lose2: ['you_talk', '你这只死坚果，居然是你', 1.5],
  },
  gifts: [
    { name: '短假发', what: 'wig', left: '头顶不反光了', right: '我有头发，就是不太牢' },
    { name: '口红', what: 'lipstick', left: '抹哪，我浑身都是嘴纹', right: '有嘴唇了，昨天还没有' },
    { name: '西装', what: 'suit', left: '扣子一扣，壳响了一声', right: '肩膀这么宽，能住两个我' },
    {
      name: '礼盒',
      what: 'icon:wrapped-gift',
      ready: ['compact', '粉底', '双击打开'],
      left: '盖不住，我是烤过的颜色',
      right: '白里透红，红是刚画的',
    },
    { name: '剃须刀', what: 'shaver', left: '刮得溜光，纹路都亮了', right: '我那不是胡子，是线头' },
    { name: '香水', what: 'perfume', left: '不用，我自带坚果香', right: '三瓶下去，苍蝇不认识我了' },
    { name: '领带', what: 'necktie', left: '脖子在哪，就系哪吧', right: '别系，我头会松' },
    { name: '连衣裙', what: 'icon:dress', left: '穿上像包好的粽子', right: '缝线都遮住了，我身上的' },
    { name: '玫瑰', what: 'icon:rose', left: '手里有花，就不抖了', right: '我一碰，它就谢了' },
    {
      name: '太阳伞',
      what: 'icon:closed-umbrella',
      ready: ['icon:umbrella', '太阳伞', '长按撑开'],
      left: '我就爱晒，越晒越香',
      right: '撑着走，一晒我就掉渣',
    },
  ],
  scene: {
    wu: picture(backdrop('room')),
    chuang: picture('window', { at: [-215, 120], size: 210 }),
    chuang2: picture(drawProp('window', { open: 1 }), { at: [-215, 120], size: 250, hidden }),
    men: picture('door', { stands: [200, -268], scale: 0.9 }),
    men2: picture(drawProp('door', { open: 1, beyond: '#bfe6a8' }), { stands: [196, -269], scale: 0.9, hidden }),
    zao1: picture('walnut', { stands: [-200, -400], size: 150, has: [waves] }),
    zao2: group(
      {
        toufa: picture('wig', { at: [0, 60], size: 120, has: [waves] }),
        tu: picture('soil', { at: [0, 0], size: 230 }),
      },
      { at: [200, -370], size: [230, 160] },
    ),
  },
  above: {
    chuangBox: touched([200, 240], { at: [-215, 120] }),
    menBox: touched([200, 330], { at: [200, -110] }),
    sunBox: carried('icon:sun-with-face', { at: [-215, 120], size: 120, hidden }),
    flowerBox: carried('icon:bouquet', { at: [200, -100], size: 120, hidden }),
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
        guo: figure(
          moving(
            {
              tui: on('shortLegs', [0, 0]),
              shou: on('twoArms', [0, -92]),
              ke: on('walnut', [0, -104], 2.3),
              yi: on('suit', [0, -86], 1.12),
              ling: on('necktie', [0, -112], 0.55),
              lian: on('gladFace', [0, -256], 1.1),
              fa: on('wig', [0, -300], 1),
            },
            { animation: 'sway' },
          ),
          { at: [-205, -420], scale: 0.94 },
        ),
        jiang: figure(
          person('zombie', {
            hair: 'long',
            wears: 'sundress',
            color: 'pink',
            slots: { k: { look: 'lipstick' } },
            acts: { animation: { motion: 'idle', mood: 'love' } },
          }),
          { at: [225, -420], scale: 0.94 },
        ),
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
