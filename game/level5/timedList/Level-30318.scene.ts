// The stars, and who knows whom. Of each two that belong together, one has what the other one needs.

import { type PropName, person } from '../../../art/index.ts';
import { type Actor, backdrop, picture } from '../../../workshop/kit/index.ts';
import { chart, known, type Link } from './chart.scene.ts';

type Star = readonly [name: string, who: Actor, by: PropName, hint: string, says?: string];
/** Two who stand side by side, and what they are to each other. */
const PAIRS: readonly (readonly [Star, Star, is: string])[] = [
  [
    ['王大嗓', person('boss', { mood: 'joy' }), 'icon:microphone', '邻居全搬走了'],
    ['李静静', person('beauty', { mood: 'bored' }), 'icon:headphone', '听他唱歌总微笑', '结婚十年，没听过他唱歌'],
    '夫妻',
  ],
  [
    ['张一滴', person('princess', { mood: 'cry' }), 'icon:droplet', '导演一喊就下雨'],
    ['小赵', person('clerk', { mood: 'worried' }), 'towel', '雨一停他就上', '一部戏拧干八十条毛巾'],
    '跟班',
  ],
  [
    ['陈替身', person('worker', { mood: 'dizzy' }), 'icon:adhesive-bandage', '挨打的都是他'],
    ['周大侠', person('groom', { mood: 'smug' }), 'icon:sunglasses', '打赢了才出场', '出场三秒，吹头发两秒'],
    '替身',
  ],
  [
    ['钱多多', person('boss', { color: 'wine', mood: 'smug' }), 'icon:money-bag', '十块钱，他拿八块'],
    ['孙小红', person('girl', { mood: 'sad' }), 'icon:purse', '十块钱，她拿两块', '两成里，还要请他吃饭'],
    '老板',
  ],
  [
    [
      '吴导',
      person('man', { mood: 'angry', slots: { cap: { look: 'beanieHat' }, beard: { look: 'beard' } } }),
      'icon:clapper-board',
      '再来一条，不是鱼',
    ],
    ['郑编剧', person('teacher', { mood: 'sleepy' }), 'icon:pencil', '女主死活归他管', '女主死了三回，又活了四回'],
    '吵架',
  ],
  [
    ['冯狗仔', person('detective', { mood: 'smug' }), 'icon:camera-with-flash', '蚊子认识他全家'],
    [
      '何低调',
      person('beauty', { hair: 'bob', mood: 'smug' }),
      'icon:umbrella',
      '最怕没人认出她',
      '没人拍她，她就自己喊',
    ],
    '偷拍',
  ],
  [
    ['蒋厨神', person('chef', { mood: 'smug' }), 'icon:cooking', '上菜才系围裙'],
    ['沈师傅', person('worker', { color: 'yellow' }), 'icon:motor-scooter', '一敲门菜就好了', '他家的锅，还没撕标签'],
    '熟客',
  ],
  [
    ['韩豆豆', person('baby', { mood: 'joy' }), 'icon:lollipop', '养着他爸爸'],
    ['韩爸爸', person('father', { mood: 'happy' }), 'icon:baby-bottle', '每周领零花钱', '上周惹儿子哭，扣了五块'],
    '父子',
  ],
  [
    ['杨跑调', person('prince', { mood: 'joy' }), 'icon:musical-note', '原唱听了报警'],
    ['朱师傅', person('oldMan', { mood: 'dizzy' }), 'icon:wrench', '没他就没法听', '追了一宿，跑得太远'],
    '恩人',
  ],
  [
    ['秦第一', person('athlete', { mood: 'smug' }), 'icon:1st-place-medal', '家里柜子不够用'],
    [
      '尤第二',
      person('man', { mood: 'angry' }),
      'icon:2nd-place-medal',
      '会背别人的感言',
      '去年他先上的台，被请下来了',
    ],
    '死对头',
  ],
  [
    ['许情歌', person('scholar', { wears: 'suit', mood: 'sad' }), 'icon:broken-heart', '分手一次出张专辑'],
    ['吕小姐', person('woman', { mood: 'angry' }), 'icon:ring', '听完专辑才结的婚', '歌迷天天盼他俩吵架'],
    '现任',
  ],
  [
    ['施保安', person('policeman'), 'icon:no-entry', '没票谁也不让进'],
    [
      '马天王',
      person('groom', { hair: 'slick', hairColor: 'blonde', mood: 'shocked', slots: { chain: { look: 'necklace' } } }),
      'icon:ticket',
      '自己的演唱会买票进',
      '黄牛卖他的，还贵了两倍',
    ],
    '不认识',
  ],
];
const STARS = PAIRS.flatMap(pair => pair.slice(0, 2) as unknown as readonly [Star, Star]);

export default chart({
  id: 30318,
  name: '圈里谁认识谁',
  title: '理清圈里的关系',
  levelType: '搞笑',
  teller: 'girl',
  bubbles: {},
  lines: {
    start: ['', '圈子就这么大，谁都认识谁'],
    start2: ['', '两指一捏能缩小，边上还挤着人'],
    win: ['', '全连上了，就我没人认识'],
    win2: ['', '门口保安说，他认识我'],
  },
  vain: {
    place1: { item17: ['', '他一唱，跑的是调，不是邻居'] },
    place3: { item12: ['', '她只打伞，不下雨'] },
    place9: { item13: ['', '他喊再来一条，真是鱼'] },
    place12: { item3: ['', '她哭成那样，谁都认得'] },
    place15: { item16: ['', '倒是想养，工资是儿子发'] },
    place17: { item1: ['', '他只是响，调还在'] },
    place21: { item22: ['', '她结婚了，没出过专辑'] },
    else: [
      ['', '他俩不熟，别硬拉合影'],
      ['', '看看旁边那位缺啥'],
    ],
  },
  around: { stage: picture(backdrop('stage')) },
  headline: '今年最热关系网',
  sheet: ['#fbeef7', '#c77fb0'],
  columns: 6,
  cell: [206, 208],
  cards: STARS.map(([name, who, by, hint, says]) => ({
    name,
    icon: known(who, by),
    hint,
    sign: name,
    signAt: -62,
    ...(says && { says }),
  })),
  links: [
    ...PAIRS.map(([[one], [other], is]): Link => [one, other, is]),
    ['张一滴', '吴导', '挨骂', '#8a63c9'],
    ['周大侠', '冯狗仔', '供照片', '#8a63c9'],
    ['吴导', '杨跑调', '表哥', '#8a63c9'],
    ['韩豆豆', '秦第一', '干儿子', '#8a63c9'],
    ['朱师傅', '马天王', '修过音', '#8a63c9'],
  ],
  finale: [known(person('policeman', { mood: 'happy' }), 'icon:red-heart'), '我认识你，你欠停车费'],
});
