// A poster with 27 gods of the old novel, who have all sent numbered photos of themselves.
// What is written below them tells where the money went, and who paid for it is one of them.

import { group as inPlace, line, rect } from '../../../art/draw.ts';
import { animal, drawing, type PropName, person } from '../../../art/index.ts';
import { type Actor, type Art, backdrop, picture } from '../../../workshop/kit/index.ts';
import { chart, known } from './chart.scene.ts';

/**
 * Set on the face and lifted by 40, to sit above the two ordinary eyes. The const assertion keeps
 * the words as literals, where a plain object would widen them to string.
 */
const THIRD_EYE = { third: { icon: 'eye', at: 'face', size: 30, dy: -40 } } as const;
/** The god of wealth has paid for the film. */
const WEALTH = person('boss', { color: 'yellow', mood: 'happy' });
/**
 * Shared by the two generals who carry it, 李靖 and 黄飞虎, so a change here alters both portraits.
 */
const BEARD = { beard: { look: 'beard', color: 'black' } } as const;
/** It lies aslant, so that its strings can be seen on a small card. */
const zither = drawing(
  () =>
    inPlace(
      'rotate(-40 50 50)',
      rect(0, 30, 100, 40, '#7a4326', 14),
      [39, 46, 54, 61].map(y => line(`8,${y},0 92,${y},0`, '#f4e3c0', 3)).join(''),
      rect(14, 32, 6, 36, '#2f1a10', 2) + rect(78, 32, 6, 36, '#2f1a10', 2),
    ),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);

/**
 * The order matters in two ways. The place and item numbers in `vain` count these rows from 1, so
 * place13 with item10 is 土行孙 being offered the picture with the key, and a row put in between
 * would attach the jokes to the wrong gods. The row's index also decides the number on the photo.
 * `about` is shown on a line of its own under the name, and the small picture beside the portrait
 * is what it alludes to, so the two have to be changed together.
 */
const GODS: readonly (readonly [name: string, about: string, who: Actor, by: Art | PropName, says?: string])[] = [
  [
    '元始天尊',
    '坐最高',
    person('oldMan', { wears: 'scholar', color: 'white', mood: 'sleepy', slots: { beard: { look: 'longBeard' } } }),
    'icon:ladder',
    '全片就一句台词，还是嗯',
  ],
  ['姜子牙', '鱼钩是直的', person('oldMan', { wears: 'scholar' }), 'icon:straight-ruler', '七十二岁才转正'],
  ['哪吒', '出门不用鞋', person('boy', { hair: 'buns', wears: 'sundress', color: 'red' }), 'icon:fire', '别摸轮子，烫'],
  [
    '杨戬',
    '经常睁一只睡',
    person('man', { hair: 'topknot', wears: 'scholar', color: 'white', mood: 'smug', slots: THIRD_EYE }),
    'icon:sunglasses',
    '眼药水要买三瓶',
  ],
  ['哮天犬', '出场费能啃', animal('dog', { color: 'grey' }), 'icon:bone', '不要钱，一场戏两根'],
  ['妲己', '尾巴藏不住', person('consort', { color: 'wine', mood: 'wink' }), 'icon:keycap-9', '尾巴太多，坐不下'],
  ['纣王', '全年没醒过', person('emperor', { color: 'black', mood: 'smug' }), 'icon:sake', '他问，戏是不是还没开拍'],
  ['比干', '掏心给人看', person('official', { mood: 'happy' }), 'icon:red-heart', '体检那天，医生找了半天'],
  [
    '雷震子',
    '一出门就闪',
    person('man', { skin: 'tan', mood: 'angry' }),
    'icon:camera-with-flash',
    '晾衣服前，先问问他',
  ],
  [
    '李靖',
    '买了房随身带',
    person('man', { hair: 'topknot', wears: 'scholar', color: 'navy', mood: 'angry', slots: BEARD }),
    'icon:key',
    '塔不重，就是不敢放下',
  ],
  ['申公豹', '名字跑得最快', person('scholar', { color: 'black', mood: 'evil' }), 'icon:leopard', '道友请留步，别跑呀'],
  [
    '太乙真人',
    '拿藕盒拼徒弟',
    person('boss', { wears: 'scholar', color: 'teal', mood: 'joy' }),
    'icon:lotus',
    '拼剩下的几片，下锅炸了',
  ],
  [
    '土行孙',
    '回家不走门',
    person('man', { hair: 'messy', wears: 'scholar', color: 'brown', mood: 'happy' }),
    'icon:pick',
    '他家门铃，十年没响过',
  ],
  [
    '黄飞虎',
    '坐骑会耕地',
    person('man', { hair: 'topknot', wears: 'scholar', color: 'yellow', slots: BEARD }),
    'icon:ox',
    '收工了，他顺路把地耕了',
  ],
  [
    '闻太师',
    '饭点也训话',
    person('oldMan', { wears: 'scholar', color: 'red', mood: 'angry' }),
    'icon:megaphone',
    '他一嗓子，导演都站直了',
  ],
  ['伯邑考', '指甲不敢剪', person('scholar', { color: 'white' }), zither, '弹琴行，解扣子得找人'],
  [
    '姬昌',
    '明天早知道了',
    person('emperor', { color: 'teal', mood: 'happy' }),
    'icon:umbrella-with-rain-drops',
    '他早算到了，你会拖对',
  ],
  ['敖丙', '见哪吒就躲', person('prince', { hairColor: 'blue' }), 'icon:dragon-face', '合影时，他站到了隔壁剧组'],
  [
    '东海龙王',
    '被子没干过',
    person('emperor', { color: 'blue', mood: 'angry' }),
    'icon:droplet',
    '戏服晾了三天，还在滴水',
  ],
  ['石矶娘娘', '心肠特别硬', person('empress', { mood: 'angry' }), 'icon:rock', '哭戏拍八遍，掉了颗石子'],
  ['琵琶精', '一挠她就响', person('consort', { color: 'teal' }), 'pipa', '走到哪，自带伴奏'],
  [
    '雉鸡精',
    '天一亮就想叫',
    person('consort', { color: 'yellow', mood: 'joy' }),
    'icon:alarm-clock',
    '剧组的闹钟，全退货了',
  ],
  ['千里眼', '远视一千里', person('man', { mood: 'shocked' }), 'icon:glasses', '看得见南天门，看不见盒饭'],
  [
    '顺风耳',
    '嫌邻国太吵',
    person('man', { hair: 'slick', mood: 'worried' }),
    'icon:headphone',
    '悄悄话，别在他家楼下说',
  ],
  ['赵公明', '过年最忙', WEALTH, 'icon:money-bag', '进组那天，自带一箱钱'],
  ['孔宣', '见人就开屏', person('groom', { mood: 'smug' }), 'icon:mobile-phone', '别划走，开屏广告就五秒'],
  [
    '邓婵玉',
    '扔石头准',
    person('princess', { hairColor: 'black', mood: 'angry' }),
    'icon:bullseye',
    '片场的蚊子，都戴头盔',
  ],
];

/**
 * Photo numbers come from (i * 10) % 27 + 1, which mixes them up without chance: the first four
 * gods get 1, 11, 21 and 4. As 10 and 27 have no common divisor, each number from 1 to 27 turns up
 * exactly once. The 27 is the length of GODS written out, here and again in the tip; a 28th god
 * would get number 1 a second time, and with 28 as the divisor the step of 10 would no longer do,
 * both being even. Seven columns make three full rows and one of six. The finale shows the same
 * portrait and money bag as the card of 赵公明, which gives away who is speaking.
 */
export default chart({
  id: 30395,
  name: '神话海报认人',
  title: '给海报贴上神仙',
  levelType: '动脑',
  loses: { seconds: 340 },
  teller: 'man',
  bubbles: {},
  lines: {
    start: ['', '明天上映，海报上还没人'],
    late: ['', '来不及了，海报上就写敬请期待'],
    win: ['', '神仙齐了，特效下部再说'],
    win2: ['', '投资人呢，千万别让他看见'],
  },
  vain: {
    place13: { item10: ['', '他家没门，要啥钥匙'] },
    place10: { item13: ['', '带这个，那是拆房'] },
    place9: { item17: ['', '光下雨不算，他自己会亮'] },
    place19: { item17: ['', '有伞，被子还能湿'] },
    brought: [
      ['', '神仙摇头，说这不是我'],
      ['', '头像边上那个，得拐个弯想'],
    ],
    else: ['', '看名字底下那句，得拐个弯'],
  },
  around: { heaven: picture(backdrop('heaven')) },
  headline: '封神·全员到齐',
  reads: '经费全买盒饭了',
  sheet: ['#fbe3c0', '#b5452f'],
  columns: 7,
  hints: { letters: 28 },
  cell: [200, 238],
  cards: GODS.map(([name, about, who, by, says], i) => ({
    name: `${((i * 10) % 27) + 1}号`,
    icon: known(who, by),
    hint: `${name}\n${about}`,
    size: 112,
    tip: `${name}：${((i * 10) % 27) + 1}号`,
    ...(says && { says }),
  })),
  finale: [known(WEALTH, 'icon:money-bag'), '我早在海报上了，我那盒呢'],
});
