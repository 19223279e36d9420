// Somebody in the park looks at her through binoculars every day, so she makes herself lovely. He watches birds, and there was one in her hair.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { walkStoryScene } from './walkStory.scene.ts';

const her = person('woman', {
  hair: 'tangled',
  hairColor: 'brown',
  wears: 'hoodie',
  color: 'green',
  mood: 'shy',
  slots: {
    wo: { icon: 'nest-with-eggs', at: 'head', size: 130, dy: 6 },
    niao: { icon: 'bird', at: 'head', size: 76, dx: 6, dy: -62 },
    lian: { look: 'dirty' },
    mei: { look: 'monobrow' },
  },
  acts: {
    at_won: { motion: 'dance', mood: 'wink' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'still', mood: 'angry' },
    at_lost: { motion: 'wave', mood: 'shy' },
  },
});
const watcher = person('man', {
  wears: 'trenchCoat',
  hair: 'messy',
  slots: { jing: { icon: 'telescope', at: 'handLeft', size: 110 }, mao: { look: 'strawHat' } },
  acts: {
    animation: { motion: 'lookAround', mood: 'happy' },
    at_won_2: { motion: 'lookAround', mood: 'shocked' },
    at_won_3: { motion: 'cry', mood: 'cry' },
    at_lost_2: { motion: 'still', mood: 'love' },
  },
});

export default walkStoryScene({
  id: 27311,
  name: '逆袭从洗头开始',
  title: '帮女孩变美见帅哥',
  levelType: '变美',
  view: { at: [20, 60], width: 700 },
  sounds: { bgm: { music: 'playful' } },
  bubbles: {
    talk: { at: [-60, 235], voice: 'girl' },
    kan_talk: { at: [225, 205], tail: 'right', voice: 'man' },
  },
  lines: {
    '10000': ['talk', '他天天拿望远镜看我'],
    '10001': ['talk', '头发三个月没洗了，快带我去'],
    '10002': ['talk', '走，回公园让他看个够'],
    won: ['talk', '看吧，今天不用望远镜'],
    won_2: ['kan_talk', '你头上那只鸟呢'],
    won_3: ['kan_talk', '我守了三个月，它明天就孵蛋了'],
    lost: ['talk', '你老看我，是不是喜欢我'],
    lost_2: ['kan_talk', '嘘，别动，它在打瞌睡'],
  },
  opening: '点击女孩',
  who: her,
  steps: [
    {
      asks: '先洗头，再把头发理顺',
      ends: '轻了三斤，脖子都长了',
      choices: [
        [
          ['洗发水', 'pumpBottle', '怎么还有人在上面骂我', [], ['wo', 'niao']],
          [
            '鸟食',
            'seeds',
            '头顶热闹起来了，谁在开饭',
            { icon: 'front-facing-baby-chick', at: 'head', size: 70, dx: -54 },
          ],
          ['定型胶', 'glue', '大风来了也不怕，窝更稳了', { icon: 'draw:sparkles', at: 'head', size: 130 }],
        ],
        [
          ['梳子', 'comb', '梳下来四根树枝一片瓦', { hair: 'wavy', color: 'brown' }, ['hair']],
          ['耙子', 'rake', '顺便翻了翻土，能种葱了', { hair: 'messy', color: 'brown' }, ['hair']],
        ],
      ],
    },
    {
      asks: '坐太久了，动一动有精神',
      ends: '心跳得好快，一定是因为他',
      choices: [
        [
          ['跳绳', 'skippingRope', '跳了十个，八个是绳子跳的', { look: 'headphones', color: 'pink' }],
          ['沙发', 'sofa', '运动完了，翻了两次身', { icon: 'zzz', at: 'head', size: 90 }],
          [
            '麻将',
            'icon:mahjong-red-dragon',
            '手指练得真结实',
            { icon: 'mahjong-red-dragon', at: 'handLeft', size: 70 },
          ],
        ],
      ],
    },
    {
      asks: '脸上有灰，得洗了再擦',
      ends: '毛巾说它今天先下班了',
      choices: [
        [
          ['洗面奶', 'tube', '原来我有两个酒窝，一直埋着', [], ['lian']],
          ['鸡毛掸子', 'featherDuster', '灰没走，换了个地方坐', { icon: 'draw:dust', at: 'face', size: 110 }],
        ],
        [
          ['毛巾', 'towel', '擦完，毛巾能当抹布了', { icon: 'sparkles', at: 'face', size: 50, dx: 44, dy: -10 }],
          ['砂纸', 'sandpaper', '停停停，我是脸，不是桌子', { look: 'slap' }],
        ],
      ],
    },
    {
      asks: '眉毛连一块了，嘴上也没颜色',
      ends: '眉毛分家了，谁也不理谁',
      choices: [
        [
          ['眉镊', 'tweezers', '拔出一条路来，鼻子通风了', { look: 'lashes' }, ['mei']],
          ['毛笔', 'writingBrush', '这下连刘海都省了', { look: 'longFringe', color: 'black' }],
        ],
        [
          ['口红', 'icon:lipstick', '蜜蜂以为我是朵花', { look: 'lipstick' }],
          ['辣椒', 'icon:hot-pepper', '嘴是红了，还肿了', { look: 'tears' }],
        ],
      ],
      stays: true,
    },
    {
      asks: '换身裙子，再带点小香味',
      ends: '镜子问我找谁',
      choices: [
        [
          [
            '碎花裙',
            outfit('sundress', { color: 'yellow' }),
            '转个圈，公园又开了一朵',
            { wear: 'sundress', color: 'yellow' },
            ['clothes'],
          ],
          ['迷彩服', outfit('soldier'), '往草里一站，他找不着我了', { wear: 'soldier' }, ['clothes']],
        ],
        [
          ['香水', 'perfume', '闻着像春天，第一排的', { icon: 'cherry-blossom', at: 'head', size: 60, dx: 44, dy: 22 }],
          ['花露水', 'sprayBottle', '像夏天晚上的楼道', { icon: 'mosquito', at: 'beside', size: 80, dy: -260 }],
        ],
      ],
    },
  ],
  rooms: [
    { gongyuan: picture(backdrop('park')), guanniao: figure(watcher, { at: [225, -330], scale: 0.92 }) },
    { yushi: picture(backdrop('bathroom')) },
    { jianshen: picture(backdrop('gym')) },
    { xishu: picture(backdrop('washroom')) },
    { woshi: picture(backdrop('bedroom')), zhuang: picture('dressingTable', { stands: [230, -310] }) },
  ],
});
