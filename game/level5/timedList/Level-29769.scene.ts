// Relatives who have drifted apart, by blood test. All of it is true, the banana too.

import { rect } from '../../../art/draw.ts';
import type { PropName } from '../../../art/index.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { type Art, backdrop, picture, portrait } from '../../../workshop/kit/index.ts';
import { chart } from './chart.scene.ts';

/**
 * The name is more than a label: `links` finds both cards of a pair by it, so it has to be unique
 * among all 32. The icon is mostly the name of a prop; the host alone is a drawn portrait, because
 * he is a person with a shocked face.
 */
type Kin = readonly [name: string, icon: Art | PropName];
/** Each pair: who is there, who is missed, what is known of him, what they are, and what one of them says. */
const KIN: readonly (readonly [here: Kin, missed: Kin, hint: string, is: string, says: string])[] = [
  [['母鸡', 'chicken'], ['霸王龙', 'icon:t-rex'], '后背痒挠不着', '表亲', '哥，你手还是那么短'],
  [
    ['河马', 'icon:hippopotamus'],
    ['鲸鱼', 'icon:spouting-whale'],
    '皮也厚，腿没了',
    '表亲',
    '说好泡一会儿，你咋不上来',
  ],
  [['蜘蛛', 'icon:spider'], ['蝎子', 'icon:scorpion'], '八条腿，不织网', '兄弟', '快数数，你也八条腿'],
  [['蜗牛', 'icon:snail'], ['章鱼', 'icon:octopus'], '把房子卖了', '兄弟', '哥，你房子呢'],
  [['马', 'icon:horse'], ['犀牛', 'icon:rhinoceros'], '自称独角兽的', '表亲', '你这衣服，几年没换了'],
  [['土豆', 'icon:potato'], ['番茄', 'icon:tomato'], '冒充水果的妹妹', '姐妹', '咱俩分开长，薯条里见'],
  [['草莓', 'icon:strawberry'], ['玫瑰', 'icon:rose'], '好看不好吃', '姐妹', '姐，人家都送你，不送我'],
  [['水母', 'icon:jellyfish'], ['珊瑚', 'icon:coral'], '一辈子没挪窝', '兄弟', '我飘遍全世界，你还在这'],
  [['小狗', 'icon:dog'], ['海豹', 'icon:seal'], '会顶球，不看门', '表亲', '你家门口那片海，谁看着'],
  [['西瓜', 'icon:watermelon'], ['黄瓜', 'icon:cucumber'], '天天给人敷脸', '兄弟', '你咋瘦的，教教我'],
  [['胡萝卜', 'icon:carrot'], ['香菜', 'icon:herb'], '一半人不让放', '姐妹', '放我就行，别放她'],
  [['辣椒', 'icon:hot-pepper'], ['茄子', 'icon:eggplant'], '拍照都喊他', '兄弟', '合个影，喊你还是喊我'],
  [['螃蟹', 'icon:crab'], ['蟑螂', 'icon:cockroach'], '上岸住厨房了', '远亲', '别跟人说咱俩认识'],
  [['小鸟', 'icon:bird'], ['鳄鱼', 'icon:crocodile'], '哭得不真心', '表亲', '哥，你笑一个，算了'],
  [['老鼠', 'icon:mouse'], ['猴子', 'icon:monkey'], '上了树没下来', '远亲', '那边那位主持人，也该认认我'],
  [
    ['主持人', portrait(person('groom', { mood: 'shocked' }))],
    ['香蕉', 'icon:banana'],
    '一半和我一样',
    '亲戚',
    '节目先停一下，我打个电话',
  ],
];

/**
 * Each pair yields two cards in a row: pair i, from 0, gives card 2i + 1, already in place, and
 * card 2i + 2, to be placed. The hippopotamus is 3 and the whale 4. So the answers in `vain` are
 * for even places and items, while the odd slots, made from KIN, all share the line that sends the
 * player to the circle beside. A pair put in or taken out shifts all later numbers, also that of
 * `after_32`, the phone that goes with the banana, the last card. With four columns there are two
 * pairs to a row.
 */
export default chart({
  id: 29769,
  name: '谁和谁是亲戚',
  title: '帮它们找到亲戚',
  levelType: '动脑',
  view: { at: [0, -40], width: 740, of: { sheet1: picture(drawing(() => rect(-400, -300, 800, 600, '#eef8f0'))) } },
  teller: 'man',
  bubbles: {},
  lines: {
    start: ['', '认亲大会，验过血的才能上'],
    win: ['', '妈，咱家是不是姓香'],
    win2: ['', '她说怪不得我爱弯着腰'],
    beside: ['', '认亲得进旁边那个圈'],
  },
  vain: {
    ...Object.fromEntries(KIN.map((_, i) => [`slot${2 * i + 1}`, { brought: 'beside' as const }])),
    place2: { item28: ['', '鳄鱼痒了，叫小鸟来挠'] },
    place4: { item10: ['', '犀牛四条腿，一条没少'], item18: ['', '海豹的脚还在，还留着指甲'] },
    place6: { item8: ['', '章鱼那八条，他说是手'] },
    place8: { item26: ['', '蟑螂不买房，他住你家'] },
    place10: { item2: ['', '他头上没角，只有脾气'] },
    place12: { item20: ['', '黄瓜不冒充，他敷脸'] },
    place14: { item16: ['', '珊瑚好看，可它是动物'] },
    place20: { item12: ['', '番茄敷脸，像刚打完架'] },
    place28: { item18: ['', '海豹哭不哭，都要条鱼'] },
    place30: { item32: ['', '香蕉熟了就下来，老鼠等着呢'] },
    place32: { item30: ['', '猴子和我，可不止一半一样'] },
    brought: [
      ['', '验过了，不是一家'],
      ['', '血都说了，不认识'],
    ],
  },
  around: { stage: picture(backdrop('stage')) },
  headline: '失散多年认亲大会',
  sheet: ['#eef8f0', '#7fb58f'],
  columns: 4,
  cell: [176, 204],
  cards: KIN.flatMap(([[here, face], [name, icon], hint, , says]) => [
    { name: here, icon: face, hint: here, given: true as const },
    { name, icon, hint, says },
  ]),
  links: KIN.map(([[here], [missed], , is]) => [here, missed, is] as const),
  above: { after_32: picture('icon:mobile-phone', { at: [46, -752], size: 52, hidden: true }) },
  finale: [portrait(animal('monkey', { mood: 'sad' })), '猴子：香蕉都认了，不认我'],
});
