// Two meet in a mud fight and like each other. She washes for him until she shines, and he has rolled in the mud for her.

import { byItself, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { walkStoryScene } from './walkStory.scene.ts';

const her = person('girl', {
  hair: 'tangled',
  hairColor: 'brown',
  wears: 'overalls',
  color: 'brown',
  mood: 'love',
  slots: {
    ni: { look: 'dirty' },
    nikuai: { icon: 'draw:stain', at: 'chest', size: 120, dy: 20, color: 'brown' },
    zhi: { icon: 'fallen-leaf', at: 'head', size: 70, dx: -30, dy: 30 },
    chou: { icon: 'draw:flies', at: 'head', size: 150, dy: -30 },
  },
  acts: {
    at_won: { motion: 'dance', mood: 'shy' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'laugh', mood: 'joy' },
    at_lost: { motion: 'wave', mood: 'love' },
  },
});
const him = person('boy', {
  hair: 'messy',
  wears: 'overalls',
  color: 'blue',
  mood: 'happy',
  slots: {
    ni: { look: 'dirty' },
    after_won: { look: 'facePaint', color: 'brown', hidden: true },
    after_won_2: { icon: 'draw:stain', at: 'chest', size: 190, dy: 20, color: 'brown', hidden: true },
  },
  acts: {
    at_10000: { motion: 'wave', mood: 'joy' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'give', mood: 'shy' },
    at_lost_2: { motion: 'shake', mood: 'sick' },
  },
});

export default walkStoryScene({
  id: 27642,
  name: '洗香香再见他',
  title: '把女孩洗香再见他',
  levelType: '变美',
  view: { at: [30, -30], width: 680 },
  sounds: { bgm: { music: 'playful' } },
  bubbles: {
    talk: { at: [-60, 205], voice: 'girl' },
    ta_talk: { at: [215, 165], tail: 'right', voice: 'boy' },
  },
  lines: {
    '10000': ['ta_talk', '泥巴仗打得真好，下午还来吗'],
    '10001': ['talk', '他约我了，我得先洗香香'],
    '10002': ['talk', '香成这样，他肯定认不出我'],
    won: ['talk', '你看，我为你洗了六遍'],
    won_2: ['ta_talk', '啊，我为你又滚了三圈'],
    won_3: ['ta_talk', '要不你下来，我给你留了个坑'],
    lost: ['talk', '我来了，香不香'],
    lost_2: ['ta_talk', '我以为垃圾车来了'],
  },
  opening: '点击女孩',
  who: her,
  size: 1.15,
  steps: [
    {
      asks: '先冲一冲，一块一块的都在掉',
      ends: '地上那堆，比我还像我',
      choices: [
        [
          ['花洒', 'icon:shower', '冲下来两条蚯蚓，它们不肯走', [], ['nikuai']],
          ['铲子', 'shovel', '铲下来能盖个狗窝', { icon: 'draw:shovel', at: 'handLeft', size: 110 }],
          ['吹风机', 'hairDryer', '吹干了，我变成瓦片了', { look: 'facePaint', color: 'brown' }],
        ],
      ],
    },
    {
      asks: '脸和身上搓一搓，水要热的',
      ends: '水换了四次，鱼都搬走了',
      choices: [
        [
          ['香皂', 'icon:soap', '搓出来一个我，白的', [], ['ni']],
          ['臭豆腐', 'tofu', '滑倒是挺滑，邻居关窗了', { icon: 'draw:stink', at: 'beside', size: 130, dy: -150 }],
        ],
        [
          ['热水', 'kettle', '泡到手指起皱，像小核桃'],
          ['可乐', 'can', '噼里啪啦的，蚂蚁排好队了', { icon: 'ant', at: 'feet', size: 70, dx: -70 }],
        ],
      ],
      stays: true,
    },
    {
      asks: '头上还插着片叶子，谁的',
      ends: '头轻了，跑起来都往上飘',
      choices: [
        [
          ['梳子', 'comb', '叶子下面还压着一颗糖', { hair: 'twinTails', color: 'brown' }, ['hair', 'zhi']],
          ['浇花壶', 'wateringCan', '你别浇，它真会长', { icon: 'seedling', at: 'head', size: 90 }],
          ['草帽', byItself({ look: 'strawHat' }), '盖上就当没有，我妈教的', { look: 'strawHat' }],
        ],
      ],
    },
    {
      asks: '苍蝇老跟着我，得香得它害怕',
      ends: '苍蝇走了，还把蝴蝶介绍来了',
      choices: [
        [
          ['花瓣澡', 'icon:rose', '泡完打个嗝，都是玫瑰味', [], ['chou']],
          ['苍蝇拍', 'swatter', '打了八下，七下是我自己', { look: 'slap' }],
        ],
        [
          ['爽身粉', 'compact', '拍一拍，像刚出锅的年糕', { icon: 'butterfly', at: 'head', size: 70, dx: 46, dy: 20 }],
          ['咖喱粉', 'sauceJar', '香是香，就差一碗饭', { icon: 'curry-rice', at: 'handLeft', size: 80 }],
        ],
      ],
      stays: true,
    },
    {
      asks: '换身干净的，越白越好',
      ends: '白得我都不敢坐下',
      choices: [
        [
          [
            '白裙子',
            outfit('sundress', { color: 'white' }),
            '从现在起，我绕着水坑走',
            [
              { wear: 'sundress', color: 'white' },
              { shoes: 'flats', color: 'white' },
            ],
            ['clothes', 'shoes'],
          ],
          [
            '旧背带裤',
            outfit('overalls', { color: 'brown' }),
            '兜里的泥巴还是热的',
            { icon: 'draw:stain', at: 'chest', size: 90, dy: 30, color: 'brown' },
          ],
          ['床单', 'dustSheet', '白是白了，小狗见我就跑', { look: 'blanket', color: 'white' }],
        ],
      ],
    },
    {
      asks: '空着手去多不好，带点啥呢',
      ends: '走啦走啦，裙子别碰地',
      choices: [
        [
          ['一束花', 'icon:bouquet', '我俩并排站，看谁更香', { icon: 'bouquet', at: 'handRight', size: 96 }],
          ['大蒜', 'icon:garlic', '六遍，白洗了', { icon: 'garlic', at: 'handRight', size: 80 }],
          ['一桶泥', 'icon:bucket', '手怎么自己就伸过去了', { icon: 'bucket', at: 'handRight', size: 90 }],
        ],
      ],
    },
  ],
  rooms: [
    {
      cun: picture(backdrop('village')),
      shuikeng: picture(drawProp('puddle', { color: 'brown' }), { at: [205, -345], size: 330 }),
      ta: figure(him, { at: [215, -330], scale: 1.15 }),
    },
    { yushi: picture(backdrop('bathroom')) },
    { xishu: picture(backdrop('washroom')) },
    { woshi: picture(backdrop('bedroom')) },
    { men: picture(backdrop('hallway')) },
  ],
});
