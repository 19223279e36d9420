// All fairy tales happen in one village, and everybody there knows the same prince. Red letters tell who he is: the one
// who leads the horse. The ladies drive off with the true prince.

import { dot, line, rect } from '../../../art/draw.ts';
import { animal, drawing, type PropName, person } from '../../../art/index.ts';
import { type Actor, backdrop, collage, fullLength, picture, portrait } from '../../../workshop/kit/index.ts';
import { chart, known } from './chart.scene.ts';

/** Carved, and longer with every lie. */
const WOODEN_NOSE = drawing(
  () => line('0,4 70,16', '#a86f3a', 15) + line('4,2 66,13', '#d9a468', 5),
  () => ({ x: -8, y: -6, width: 88, height: 32 }),
);
/**
 * Order matters here: the row's number is what vain means by place and item, so 6 is the sleeping
 * beauty and 18 the wooden boy, and a row put in between would send the later answers to the wrong
 * people. Names matter as well. The links use them, and FIVE looks up its ladies by name without a
 * check, so renaming one in this list alone stops the scene from loading. The hints hold the
 * letters of reads in turn: 白 in the first, 马 in the fourth, 才 in the sixth, 是 in the ninth.
 */
const PEOPLE: readonly (readonly [name: string, who: Actor, by: PropName, hint: string, says?: string])[] = [
  ['后妈', person('empress', { mood: 'smug' }), 'icon:mirror', '天天问谁白的', '魔镜呀，女婿咋又来收红包'],
  [
    '白雪公主',
    person('princess', { hair: 'bob', hairColor: 'black' }),
    'icon:red-apple',
    '噎着等人亲的',
    '他说，这辈子只亲过我一个',
  ],
  [
    '小矮人',
    person('oldMan', {
      build: 'fat',
      slots: { beard: { look: 'longBeard' }, cap: { look: 'beanieHat', color: 'red' } },
    }),
    'icon:pick',
    '床太挤的',
    '她说住两天，床占了七张',
  ],
  [
    '灰姑娘',
    person('poorGirl', { hair: 'twinTails', hairColor: 'chestnut', mood: 'happy' }),
    'icon:high-heeled-shoe',
    '半夜没马车的',
    '鞋还在他那，说是留个念想',
  ],
  ['仙女教母', person('angel', { hairColor: 'grey' }), 'icon:magic-wand', '半夜收马车的', '十二点一过，停车费照收'],
  [
    '睡美人',
    person('princess', { mood: 'asleep' }),
    'icon:sewing-needle',
    '亲了才肯起的',
    '他说等了我一百年，他才二十',
  ],
  ['小美人鱼', person('mermaid'), 'icon:fish', '有腿没嗓子的', '他说他最爱游泳，他下水了吗'],
  ['巫婆', person('witch'), 'icon:pot-of-food', '嗓子堆成山的', '他买情话药水，一次买五瓶'],
  [
    '王子',
    person('prince', { hair: 'slick', hairColor: 'brown', mood: 'smug' }),
    'icon:ring',
    '说谁都是唯一',
    '我忙着呢，一个一个来',
  ],
  ['白马', animal('horse', { color: 'white' }), 'icon:coin', '替王子跑断腿', '一天跑五家，蹄子都磨平了'],
  [
    '豌豆公主',
    person('princess', { hair: 'bun', mood: 'sad' }),
    'icon:pea-pod',
    '床太厚的',
    '床底下那豆，是别人的耳环吧',
  ],
  ['青蛙', animal('frog'), 'icon:crown', '王子小时候', '我那会儿，眼睛可老实了'],
  [
    '小红帽',
    person('girl', { color: 'red', slots: { hood: { look: 'hoodHat', color: 'red' } } }),
    'icon:basket',
    '见谁都报地址',
    '我家往东第三棵树，门没锁',
  ],
  ['大灰狼', animal('wolf'), 'icon:glasses', '睡衣不合身的', '眼镜度数太深，我也晕'],
  ['外婆', person('oldWoman'), 'icon:bed', '床让人占了的', '狼睡我床上，还嫌枕头矮'],
  ['猪小弟', animal('pig'), 'icon:brick', '兄弟就他有房', '房贷三十年，狼都替我愁'],
  [
    '皇帝',
    person('man', { wears: 'pyjamas', mood: 'smug', hair: 'topknot' }),
    'icon:thread',
    '以为自己穿了',
    '这料子透气',
  ],
  [
    '木头人',
    person('boy', {
      skin: 'tan',
      mood: 'worried',
      slots: { nose: { icon: WOODEN_NOSE, at: 'face', size: 84, dx: -36, dy: 20, z: 95 } },
    }),
    'icon:wood',
    '谎话能用尺量',
    '王子没结过婚，哎哟',
  ],
];

/**
 * The wheels stand 90 from either end and are painted over the body. With a radius of 40 round y
 * 90 they reach from 50 to 130, so they cover its lowest 30 and end just at the box's edge. A
 * bigger wheel needs a higher box. In FIVE the ladies' heads are set 74 apart above it.
 */
const CART = drawing(
  () => rect(0, 0, 460, 80, '#e8743b', 20) + dot(90, 90, 40, '#8a5a34') + dot(370, 90, 40, '#8a5a34'),
  () => ({ x: 0, y: 0, width: 460, height: 130 }),
);
/** All whom the prince has told the same. */
const FIVE = collage(
  [fullLength(animal('horse', { color: 'white' })), -250, 10, 260],
  ...['白雪公主', '灰姑娘', '睡美人', '小美人鱼', '豌豆公主'].map(
    (name, i) => [portrait(PEOPLE.find(([one]) => one === name)![1]), i * 74 - 74, 24, 92] as const,
  ),
  [CART, 40, -70],
  [fullLength(person('prince', { hair: 'slick', hairColor: 'brown', mood: 'sad' })), 330, -30, 210],
);

/**
 * The links fit a chart of five columns. They join numbers that follow each other, such as 1 and
 * 2, or that are five apart and so stand one above the other, such as 4 and 9. The frog and the
 * pig, 12 and 16, are the exception, with the pig in the short last row of three. Another number
 * of columns or another order of people would make the lines run across strangers. The name serves
 * both as the card's name and as the sign under the portrait. In vain, else and the second line of
 * brought say the same and are best changed together.
 */
export default chart({
  id: 23441,
  name: '童话里的八卦',
  title: '理清童话里的八卦',
  levelType: '搞笑',
  teller: 'woman',
  bubbles: {},
  lines: {
    start: ['', '童话村开大会，谁跟谁是啥关系'],
    win: ['', '怪不得每回，都是马先到'],
    win2: ['', '那个牵马的，戒指先还回来'],
  },
  vain: {
    place2: { item6: ['', '她没噎着，她是真困'] },
    place6: { item2: ['', '她不困，是苹果卡住了'], item12: ['', '青蛙也等人亲，可它不睡'] },
    place3: { item15: ['', '外婆一个人睡，不挤'], item11: ['', '她的床不挤，就是硌'] },
    place11: { item15: ['', '外婆的床薄，一躺一个坑'], item3: ['', '床不厚，厚的是人'] },
    place15: { item11: ['', '她那床太硌，没人抢'], item6: ['', '她的床，她自己占了一百年'] },
    place14: { item17: ['', '他说这身是定做的，很合身'] },
    place17: { item14: ['', '狼穿的那身，人人看得见'] },
    place4: { item5: ['', '车就是她的，她走得了'] },
    place5: { item4: ['', '她是坐车的，不是开车的'] },
    place7: { item8: ['', '她嗓子多着呢，都是别人的'] },
    place9: { item18: ['', '他一说这话，鼻子就顶到门'] },
    place18: { item9: ['', '他撒谎，脸上看不出来'] },
    place10: { item18: ['', '木头腿，跑不断'] },
    else: ['', '头旁边那个，你再看看'],
    brought: [
      ['', '串门了，那是隔壁童话'],
      ['', '头旁边那个，你再看看'],
    ],
  },
  around: { woods: picture(backdrop('forest')) },
  headline: '童话村关系图',
  reads: '白马才是王子',
  sheet: ['#f3f8e6', '#8fb56a'],
  columns: 5,
  cell: [193, 212],
  hints: { letters: 30 },
  cards: PEOPLE.map(([name, who, by, hint, says]) => ({
    name,
    icon: known(who, by),
    hint,
    sign: name,
    signAt: -62,
    signLetters: 29,
    ...(says && { says }),
  })),
  links: [
    ['后妈', '白雪公主', '下毒'],
    ['白雪公主', '小矮人', '房客'],
    ['灰姑娘', '仙女教母', '借车'],
    ['白雪公主', '小美人鱼', '情敌'],
    ['小美人鱼', '巫婆', '欠腿'],
    ['巫婆', '王子', '卖药'],
    ['灰姑娘', '王子', '还鞋'],
    ['王子', '白马', '欠工钱'],
    ['仙女教母', '白马', '雇过'],
    ['睡美人', '豌豆公主', '比床'],
    ['豌豆公主', '青蛙', '吵醒'],
    ['小红帽', '大灰狼', '骗饭'],
    ['大灰狼', '外婆', '抢睡衣'],
    ['青蛙', '猪小弟', '邻居'],
    ['皇帝', '木头人', '夸衣服'],
  ],
  finale: [FIVE, '白马：五位坐稳，牵马的走路'],
});
