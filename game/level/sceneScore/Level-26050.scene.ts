// A snowman meets her tonight, and asks what to eat to look his best. He is afraid that he might melt at the sight of her; she comes with an ice-cream van.

import { dark, dot } from '../../../art/draw.ts';
import { drawing, drawProp, moving, type PropName, person } from '../../../art/index.ts';
import { block } from '../../../art/things/forms.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene } from './makeOver.scene.ts';

const hidden = true;
type XY = readonly [number, number];

/** A thing by its middle, on the snowman. */
function on(name: PropName, [x, y]: XY, size: number) {
  const what = drawProp(name);
  const box = what.box();
  const scale = size / Math.max(box.width, box.height);
  return { what, at: [x, y - (box.y + box.height / 2) * scale] as const, scale };
}
const both = (name: PropName, [x, y]: XY, size: number) => [on(name, [-x, y], size), on(name, [x, y], size)];

/** Still without a face. */
const head = drawing(
  () =>
    dot(0, -84, 84, dark('#ffffff', 0.12)) +
    dot(-4, -88, 78, '#ffffff') +
    block(130, 14, '#4f6fd0', 0, -150, 6) +
    block(90, 66, '#4f6fd0', 0, -158, 10) +
    block(90, 16, '#fcb62e', 0, -162, 2),
);
const snowman = moving(
  {
    shenti: 'snowmanBody',
    tou: { what: head, at: [0, -190] },
    han: { what: 'sweat', at: [96, -300], hidden: true },
  },
  {
    animation: 'sway',
    hao: 'hop',
    huai: { motion: 'shake', shows: ['han'] },
    hua: { motion: 'shake', shows: ['han'] },
  },
);
const her = person('woman', {
  hair: 'ponytail',
  wears: 'maid',
  color: 'sky',
  mood: 'joy',
  slots: { ice: { icon: 'soft-ice-cream', at: 'handRight', size: 110 } },
  acts: { animation: 'wave', xi: { motion: 'hug', mood: 'love' }, zhao: { motion: 'lookAround', mood: 'sad' } },
});

export default makeOverScene({
  id: 26050,
  name: '见网友前吃啥',
  title: '帮雪人吃得精精神神',
  levelType: '变美',
  who: 'nan1',
  speaks: 'nan_talk',
  view: { at: [0, -70], width: 740 },
  bubbles: {
    nan_talk: { at: [-20, 90], voice: 'man' },
    nv_talk: { at: [255, 100], tail: 'right', voice: 'woman' },
  },
  lines: {
    '10001': ['nan_talk', '今晚见网友，我连张脸都没有'],
    '10002': ['nan_talk', '给我吃点啥，吃啥长啥'],
    win: ['nv_talk', '你就是那个说见我会化的人'],
    win2: ['nan_talk', '我怕是真的会化'],
    win3: ['nv_talk', '不怕，我卖冰棍的，上车吧'],
    lose: ['nv_talk', '人呢，地上怎么一摊水'],
    lose2: ['nan_talk', '我在这儿，你踩着我了'],
  },
  steps: [
    {
      asks: '先长个鼻子，闻闻她香不香',
      cards: {
        huluobo: ['胡萝卜', 'icon:carrot', '又直又挺，兔子都看我', on('icon:carrot', [14, -268], 80)],
        tudou: ['土豆', 'icon:potato', '鼻子堵了，闻啥都是土', on('icon:potato', [0, -262], 70)],
        miantiao: ['面条', 'icon:spaghetti', '鼻涕流出来了，吸溜', on('icon:spaghetti', [0, -262], 90)],
      },
    },
    {
      asks: '眼睛要又黑又亮，会放电',
      cards: {
        putao: ['黑葡萄', 'icon:blueberries', '亮了，原来我一直站在路中间', both('icon:blueberries', [36, -305], 46)],
        jidan: ['荷包蛋', 'icon:cooking', '看谁都是黄的', both('icon:cooking', [36, -305], 62)],
        yangcong: ['洋葱', 'icon:onion', '还没见面，我先哭了', both('icon:onion', [36, -305], 56)],
      },
    },
    {
      asks: '一笑得露出一排好牙',
      cards: {
        yumi: ['玉米', 'icon:ear-of-corn', '二十八颗，还是甜的', on('icon:ear-of-corn', [0, -212], 76)],
        doufu: ['豆腐', 'tofu', '一笑就碎，我不敢笑了', on('tofu', [0, -212], 70)],
        haitai: ['海苔', 'icon:rice-ball', '牙上有海苔，全是海苔', on('icon:rice-ball', [0, -212], 70)],
      },
    },
    {
      asks: '树枝手扎人，换双甜一点的',
      cards: {
        tanghulu: ['糖葫芦', 'tanghulu', '牵一次少一颗，她舍不得放', both('tanghulu', [128, -150], 150)],
        jizhua: ['螃蟹', 'icon:crab', '夹住就不放，太霸道了', both('icon:crab', [128, -150], 110)],
        mianhuatang: ['棉花糖', 'cottonCandy', '一握就没了，跟做梦一样', both('cottonCandy', [128, -150], 120)],
      },
    },
    {
      asks: '光着身子不礼貌，来件衣服',
      cards: {
        heizhima: [
          '巧克力豆',
          'icon:cookie',
          '扣子有了，这叫西装',
          [on('icon:cookie', [0, -140], 40), on('icon:cookie', [0, -90], 40)],
        ],
        bocai: ['青菜', 'icon:leafy-green', '就一片叶子，更不礼貌了', on('icon:leafy-green', [0, -80], 110)],
        baozi: ['粽子', 'zongzi', '捆得真紧，我喘不上气', on('zongzi', [0, -100], 150)],
      },
    },
    {
      asks: '这帽子戴了三个冬天，换一顶',
      cards: {
        mogu: ['大蘑菇', 'icon:mushroom', '礼帽，进口的，雨后长的', on('icon:mushroom', [0, -385], 120)],
        liulian: ['榴莲', 'durian', '她还没到，路人先走了', on('durian', [0, -390], 120)],
        lajiao: ['辣椒', 'icon:hot-pepper', '头顶发烫，我在变矮', on('icon:hot-pepper', [0, -380], 90)],
      },
    },
    {
      asks: '一想她就发热，吃点啥稳住',
      cards: {
        bingun: ['冰棍', 'popsicle', '稳住了，心里拔凉拔凉的', on('popsicle', [62, -222], 80)],
        huoguo: ['火锅', 'hotpot', '好吃，就是我的脚呢', on('hotpot', [0, -30], 150)],
        recha: ['热茶', 'icon:hot-beverage', '从里往外化，暖心了', on('icon:hot-beverage', [62, -222], 80)],
      },
    },
  ],
  cues: {
    right: { nan1: 'hao' },
    wrong: { nan1: 'huai' },
    ask: { nan1: 'animation' },
    win: { che: true, nv1: true, nan1: 'hao' },
    win3: { nv1: 'xi' },
    lose: { nv1: true, nan1: false, shui: true },
    lose2: { nv1: 'zhao' },
  },
  game: {
    street: picture(backdrop('park', 'night')),
    snow: picture('snowField', { at: [0, -560], size: [1500, 620] }),
    lamp: picture('streetLamp', { stands: [-270, -330], size: 100 }),
    che: picture('icon:delivery-truck', { stands: [235, -300], size: 330, hidden }),
    shui: picture('puddle', { at: [-30, -430], size: 260, hidden }),
    nan1: figure(snowman, { at: [-30, -440], scale: 1.25 }),
    nv1: figure(her, { at: [240, -440], scale: 0.82, hidden }),
  },
});
