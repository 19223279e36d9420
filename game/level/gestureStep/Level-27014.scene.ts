// Two women share a flat and one air conditioner. One freezes and one
// melts, so they part and move as far from each other as they can.

import { byItself, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { confetti, halves, heads, pair, portrayed, sortingScene, TAKES } from './sorting.scene.ts';

const hidden = true;
const suitcase = { icon: 'luggage', at: 'beside', size: 190, hidden } as const;

const cold = person('woman', {
  hair: 'long',
  wears: 'cardigan',
  color: 'purple',
  idle: 'daiji',
  mood: 'cold',
  slots: {
    weijin: { look: 'scarf', color: 'red', hidden },
    maozi: { look: 'beanieHat', color: 'red', hidden },
    gua: { icon: 'watermelon', at: 'head', size: 56, dy: 28, z: 90, hidden },
    xuedixue: { shoes: 'boots', color: 'red', hidden },
    xiangzi: suitcase,
  },
  acts: {
    ...TAKES,
    animation2: { motion: 'shake', mood: 'cold' },
    ku: { motion: 'cry', mood: 'cry' },
    jing: { motion: 'scared', mood: 'shocked' },
  },
});
const hot = person('woman', {
  hair: 'bun',
  wears: 'sundress',
  color: 'yellow',
  idle: 'daiji',
  mood: 'bored',
  slots: {
    han: { look: 'sweat' },
    mojing: { look: 'sunglasses', hidden },
    liangtuoxie: { shoes: 'slippers', color: 'blue', hidden },
    xiangzi: suitcase,
  },
  acts: {
    ...TAKES,
    animation2: { motion: 'wipe', mood: 'dizzy' },
    ku: { motion: 'cry', mood: 'cry' },
    jing: { motion: 'scared', mood: 'shocked' },
  },
});

export default sortingScene({
  id: 27014,
  name: '这件归谁',
  title: '一个怕冷一个怕热',
  closes: '10006',
  levelType: '搞笑',
  view: portrayed(backdrop('livingRoom'), cold, hot),
  sounds: { e2: { sound: 'swipe' }, door: { sound: 'door' } },
  bubbles: {
    nodeTalk: { at: [-235, 75], who: 'kv_nv1', mood: 'sad' },
    nodeTalk2: { at: [235, 75], who: 'kv_nv2', tail: 'right', voice: 'girl', mood: 'angry' },
    ...heads({ voice: 'woman', mood: 'sad' }, { voice: 'girl' }, 110),
  },
  lines: {
    '10001': ['nodeTalk', '二十六度，我快冻僵了'],
    '10002': ['nodeTalk2', '二十六度，我都快熟了'],
    '10003': ['talkLeft', '不合租了，东西分一分，各走各的'],
    ready: ['talkLeft', '分完了，箱子好沉，送送我们吧'],
    bye1: ['talkLeft', '我找了个没有冬天的地方'],
    bye2: ['talkRight', '我找了个没有夏天的地方'],
    '10004': ['talkLeft', '春城没有冬天，咋还有你'],
    '10006': ['talkRight', '春城也没有夏天呀，遥控器给我'],
    '10005': ['talkLeft', '有样东西分错了，我一宿没睡'],
    '10007': ['talkRight', '我也是，换回来得坐两天火车'],
  },
  items: [
    {
      name: '热水袋',
      what: 'hotWaterBottle',
      to: 'left',
      left: '抱着它，我能活到春天',
      right: '你是想把我煮熟吧',
    },
    {
      name: '冰淇淋',
      what: 'icon:ice-cream',
      to: 'right',
      left: '看它一眼，我牙都打架',
      right: '凉快，就是一口没了',
    },
    {
      name: '卖冰棍的棉被',
      what: collage(['popsicle', -34, 46, 80, 14], ['popsicle', 34, 46, 80, -14], ['quilt', 0, 0, 120]),
      to: 'right',
      left: '一掀开，两根冰棍看着我',
      right: '棉被底下全是冰棍，真凉快',
    },
    {
      name: '电风扇',
      what: 'fan',
      to: 'right',
      left: '风一来，我只能抱着桌腿',
      right: '开到最大，我就是仙女下凡',
    },
    {
      name: '雪人的围巾',
      what: collage(['icon:snowman', -30, 14, 110], ['icon:scarf', 28, -14, 84]),
      to: 'left',
      left: '它又不怕冷，先借我围围',
      right: '勒着太热，拿去拖地吧',
    },
    {
      name: '冰西瓜',
      what: collage(['icon:watermelon', 0, 0, 110], ['icon:ice', 40, -32, 54]),
      to: 'right',
      left: '谁切谁冷，我不切',
      right: '抱着它睡，半夜醒了还能吃',
    },
    {
      name: '火锅',
      what: 'hotpot',
      to: 'left',
      left: '吃到第三锅，手才伸得直',
      right: '我坐着不动，自己就开锅了',
    },
    {
      name: '墨镜',
      what: 'icon:sunglasses',
      to: 'right',
      left: '太阳好不容易出来，我得看着它',
      right: '太阳太热情了，我装没看见',
    },
    {
      name: '加冰的姜茶',
      what: collage(['icon:teapot', 0, 0, 110], ['icon:ice', 38, -34, 56], ['icon:ice', -30, -36, 48]),
      to: 'right',
      left: '姜都冻得说不出话了',
      right: '先辣后冰，后脑勺都醒了',
    },
    {
      name: '凉拖鞋',
      what: 'icon:thong-sandal',
      to: 'right',
      left: '五个脚趾头，冻掉了算谁的',
      right: '脚也得喘口气',
    },
    {
      name: '西瓜毛线帽',
      what: collage(['knittedHat', 0, 0, 116], ['icon:watermelon', 6, -34, 56]),
      to: 'left',
      left: '看着凉快，戴着冒汗，我喜欢',
      right: '说好的西瓜，怎么是毛线的',
    },
    {
      name: '没点火的炉子',
      what: 'stove',
      to: 'right',
      left: '火都没有，你拿来气我的吧',
      right: '铁凉凉的，今晚我抱着它睡',
    },
    {
      name: '雪地靴',
      what: byItself({ shoes: 'boots', color: 'red' }),
      to: 'left',
      left: '走路像只熊，暖和就行',
      right: '脚在里面蒸桑拿',
    },
    {
      name: '带插头的凉席',
      what: collage([drawProp('yogaMat', { color: '#a8752c' }), 0, 0, 110], ['icon:electric-plug', 42, -30, 60]),
      to: 'left',
      left: '说是凉席，插上电就成炕了',
      right: '谁给凉席通的电，我熟了一面',
    },
    {
      name: '吹热风的电扇',
      what: collage(['fan', -14, 0, 120], ['icon:fire', 40, 20, 56]),
      to: 'left',
      left: '说是电扇，吹出来的全是夏天',
      right: '我求它吹风，它给我烫头',
    },
    {
      name: '雪人',
      what: 'icon:snowman',
      to: 'right',
      left: '它看我一眼，我就感冒了',
      right: '终于有个不喊冷的室友了',
    },
  ],
  last: {
    LSlide17: ['左滑左边的女生', area([300, 600], { at: [-185, -130], hidden })],
    RSlide18: ['右滑右边的女生', area([300, 600], { at: [185, -130], hidden })],
  },
  game: {
    map1: group({
      room: picture(backdrop('livingRoom')),
      kongtiao: picture('airConditioner', { at: [0, 225], size: 230 }),
      kv_nv1: figure(cold, { at: [-185, -395], scale: 0.88, starts: 'animation2' }),
      kv_nv2: figure(hot, { at: [185, -395], scale: 0.88, starts: 'animation2' }),
    }),
    map2: group(
      {
        room: picture(backdrop('livingRoom')),
        kongtiao: picture('airConditioner', { at: [0, 225], size: 230, name: 'kongtiao2' }),
        ...pair(cold, hot, ['怕冷的', '怕热的']),
      },
      { hidden },
    ),
    map3: group(
      {
        flat: picture(backdrop('room')),
        kongtiao: picture('airConditioner', { at: [0, 225], size: 230, name: 'kongtiao3' }),
        shiningParticle: confetti(),
      },
      { hidden },
    ),
    map4: group(
      {
        places: halves(backdrop('seaside'), backdrop('village')),
        xue1: picture('snow', { at: [190, 215], size: [350, 253] }),
        xue2: picture('snow', { at: [190, -40], size: [350, 253] }),
        xue3: picture('snow', { at: [190, -295], size: [350, 253] }),
      },
      { hidden },
    ),
  },
});
