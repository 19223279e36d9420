// A girl brings noodles to a salon where a hairdresser waits for the model of his exam. Six steps later a goddess asks for five stars; the noodles are soft.

import { byItself, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { walkStoryScene } from './walkStory.scene.ts';

const her = person('woman', {
  hair: 'messy',
  hairColor: 'black',
  wears: 'overalls',
  color: 'yellow',
  mood: 'happy',
  slots: {
    kui: { look: 'builderHat', color: 'yellow' },
    you: { look: 'sweat' },
    yan: { look: 'eyeBags' },
    mian: { icon: 'takeout-box', at: 'handRight', size: 110 },
  },
  acts: {
    at_won: { motion: 'float', mood: 'smug' },
    at_won_2: { motion: 'give', mood: 'happy' },
    at_won_3: { motion: 'thumbsUp', mood: 'wink' },
    at_lost_2: { motion: 'still', mood: 'sad' },
  },
});
const barber = person('man', {
  hair: 'curly',
  hairColor: 'purple',
  wears: 'suit',
  color: 'black',
  slots: { jian: { icon: 'scissors', at: 'handLeft', size: 84 } },
  acts: {
    at_10001: { motion: 'clap', mood: 'joy' },
    at_won: { motion: 'clap', mood: 'joy' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'cry', mood: 'cry' },
  },
});

export default walkStoryScene({
  id: 27514,
  name: '六步变女神',
  title: '六步把她变成女神',
  levelType: '变美',
  view: { at: [20, 60], width: 700 },
  sounds: { bgm: { music: 'party' } },
  bubbles: {
    talk: { at: [-60, 235], voice: 'woman' },
    fa_talk: { at: [225, 215], tail: 'right', voice: 'man' },
  },
  lines: {
    '10000': ['talk', '您好，您点的牛肉面'],
    '10001': ['fa_talk', '我考试的模特来了，快开始'],
    '10002': ['talk', '等一下，我真是来送面的'],
    won: ['fa_talk', '六步变女神，我考过了'],
    won_2: ['talk', '先生，您的面坨了'],
    won_3: ['talk', '麻烦给个五星好评'],
    lost: ['fa_talk', '完了，考官给我打了零分'],
    lost_2: ['talk', '我这单也超时了'],
  },
  opening: '点击女孩',
  who: her,
  steps: [
    {
      asks: '他说先看头，头盔摘不摘呀',
      ends: '原来摘了头盔，能听见两边',
      choices: [
        [
          ['摘头盔', 'helmet', '头凉飕飕的，好像忘了谁', [], ['kui']],
          ['贴水钻', 'icon:gem-stone', '闪得红绿灯都看我', { icon: 'gem-stone', at: 'head', size: 70, dy: 26 }],
          ['插羽毛', 'icon:feather', '刹车的时候，它先到', { icon: 'feather', at: 'head', size: 120 }],
        ],
      ],
    },
    {
      asks: '头发压扁了，先洗再做型',
      ends: '好家伙，比我电动车还亮',
      choices: [
        [
          ['洗发水', 'pumpBottle', '洗出来一张去年的订单', { icon: 'sparkles', at: 'head', size: 60, dx: -44, dy: 30 }],
          ['醋', 'sauceBottle', '您的面里没放醋，都在我头上', { icon: 'draw:stink', at: 'head', size: 100 }],
        ],
        [
          [
            '大波浪',
            byItself({ hair: 'wavy', color: 'chestnut' }),
            '一浪接一浪，我有点晕船',
            { hair: 'wavy', color: 'chestnut' },
            ['hair'],
          ],
          [
            '爆炸头',
            byItself({ hair: 'curly', color: 'red' }),
            '头盔戴不上了，谁赔',
            { hair: 'curly', color: 'red' },
            ['hair'],
          ],
        ],
      ],
    },
    {
      asks: '跑了一天，满头的汗得吸掉',
      ends: '能看见自己的鼻子了，挺好',
      choices: [
        [
          ['吸油纸', 'sheet', '一张纸，够炒俩菜', [], ['you']],
          ['食用油', 'oilBottle', '你这是要把我下锅呀', { icon: 'draw:drops', at: 'face', size: 90 }],
          ['面粉', 'sack', '再加俩鸡蛋，我就是外卖', { look: 'facePaint', color: 'white' }],
        ],
      ],
      stays: true,
    },
    {
      asks: '他说女神不打哈欠，眼睛要亮',
      ends: '眼睛睁开了，好像迟到了',
      choices: [
        [
          ['眼膜', 'eyeMask', '凉凉的，差点在这儿下班', [], ['yan']],
          ['牙签', 'icon:chopsticks', '撑开了，就是不敢眨', { look: 'tears' }],
        ],
        [
          ['眼影盘', 'makeup', '红灯停绿灯行，都画上了', { look: 'makeup' }],
          ['荧光笔', 'marker', '晚上送餐，不用开车灯', { look: 'facePaint', color: 'yellow' }],
        ],
      ],
    },
    {
      asks: '女神的衣服，走路得带风',
      ends: '风有了，就是踩不着油门',
      choices: [
        [
          [
            '白长裙',
            outfit('evening', { color: 'white' }),
            '这裙子，能盖住一辆电动车',
            { wear: 'evening', color: 'white' },
            ['clothes'],
          ],
          ['雨衣', outfit('trenchCoat'), '带风，也带雨', { wear: 'trenchCoat' }, ['clothes']],
          ['围裙', 'apron', '这是要我把面也煮了', { wear: 'apron' }],
        ],
      ],
      stays: true,
    },
    {
      asks: '最后一步，身后得发光',
      ends: '太亮了，导航说我在天上',
      choices: [
        [
          ['翅膀', 'icon:wing', '早有这个，我一单都不超时', { look: 'wings' }],
          ['手电筒', 'icon:flashlight', '光是有了，像来抓人的', { icon: 'flashlight', at: 'handLeft', size: 90 }],
          [
            '红绿灯',
            'trafficLight',
            '红了，我不敢动了',
            { icon: 'draw:trafficLight', at: 'behind', size: 330, dy: -60 },
          ],
        ],
      ],
    },
  ],
  rooms: [
    {
      dian: picture(backdrop('shop')),
      pai: picture('sign', { stands: [-275, -330], size: 170 }),
      paiText: words('今日考试', { letters: 30 }, { at: [-275, -212], size: [140, 50] }),
      lifa: figure(barber, { at: [225, -330], scale: 0.95 }),
    },
    { jing: picture(backdrop('livingRoom')), lifa1: figure(barber, { at: [240, -330], scale: 0.95 }) },
    { xi: picture(backdrop('washroom')), lifa2: figure(barber, { at: [240, -330], scale: 0.95 }) },
    { hua: picture(backdrop('bedroom')), lifa3: figure(barber, { at: [240, -330], scale: 0.95 }) },
    { tai: picture(backdrop('stage')), lifa4: figure(barber, { at: [240, -330], scale: 0.95 }) },
  ],
});
