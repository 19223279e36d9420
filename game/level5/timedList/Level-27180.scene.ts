// The palace is a place where nobody gets enough to eat. Everybody carries a clue, and it is edible,
// except for the empress, who has held the lost key in plain sight all the time. One letter below each of nine people tells why.

import { line, oval } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import { backdrop, picture } from '../../../workshop/kit/index.ts';
import { chart, known } from './chart.scene.ts';
import { type Courtier, courtier, faceOf } from './palace.scene.ts';

/** Each person, what is known of him, and what the eunuch whispers when he is found. */
const PEOPLE: readonly (readonly [who: Courtier, hint: string, says?: string])[] = [
  ['胖王爷', '分鸡他先挑腿', '一共两条腿，他挑了两条'],
  ['瘦王爷', '旺财见他就护碗', '他和胖王爷一桌，只剩骨头'],
  ['太后', '只盼八月十五的', '去年的，今年的，明年的'],
  ['姜嬷嬷', '越老越辣'],
  ['太医', '药方全是菜谱', '一日三次，饭前饭后都是饭'],
  ['画师', '专门画大饼', '画得越香，大家越饿'],
  ['状元', '最怕考着早饭的', '零蛋吃进肚，就考不着了'],
  ['谏官', '劝皇上先敷脸'],
  ['丞相', '年年都有剩的', '年年有余，都在他袖子里'],
  ['皇上', '饿得啃奏折'],
  ['皇后', '嘴上说不饿'],
  ['御厨', '黑锅最后归他背', '锅锁了三天，就皇后不着急'],
  ['馒公公', '见了热气就发福'],
  ['小勺子', '一尝，汤减半碗', '再尝一口，就剩锅了'],
  ['将军', '一出场人人流泪', '不是感动，是洋葱'],
  ['太子', '换牙了还舔糖'],
  ['饺贵妃', '脸皮薄，肚子肥'],
  ['面妃', '一年只得宠一天', '皇上一年过了六回生日'],
  ['粥嫔', '生病才想起她'],
  ['豆花', '南北为她吵了十年'],
  ['小筷子', '少一根全下岗'],
  ['瓜公主', '宫里吵架她必到', '没热闹，她就自己闹'],
  ['饭团郡主', '一捏就成三角的'],
  ['糖贵人', '一笑就捂腮帮子'],
  ['辣常在', '开口就冒火'],
  ['柠答应', '看谁得宠都酸'],
  ['蒜美人', '皇上陪她得开窗', '皇上每次来都憋着气'],
  ['小葱', '什么菜都跟着'],
  ['冰妃', '只得宠三个月'],
  ['刺客', '送饭的比谁都饿', '撸完三串，忘了刺谁'],
  ['御猫', '五品，专管虾'],
  ['旺财', '守着肉不睡觉'],
];
/**
 * Three leaves fan out from one point at 50,70. The white stalk is drawn after them and starts at
 * 66, so it covers the joint, and the bulb covers the lower end of the stalk. It goes with the
 * portrait of 小葱 through known, where the others have faceOf alone.
 */
const scallion = drawing(
  () =>
    line('50,70 40,36 14,6', '#2f9a4c', 12) +
    line('50,70 56,32 50,0', '#56bf5f', 12) +
    line('50,70 66,40 90,14', '#2f9a4c', 12) +
    line('50,66 50,96', '#f4f7e3', 14) +
    oval(50, 100, 11, 10, '#ffffff', 'stroke="#b9c9a4" stroke-width="3"'),
  () => ({ x: 6, y: -8, width: 92, height: 122 }),
);
/**
 * These nine become cards with given set, so the player doesn't have to place them. THERE in the
 * play file lists the same people by their position in PEOPLE, counted from 1: 太后 is 3, 皇上 is 10,
 * 旺财 is 32. Whoever changes this list, or the order of PEOPLE, has to change those numbers too.
 */
const THERE_ALREADY: readonly Courtier[] = ['皇上', '皇后', '太后', '太医', '画师', '粥嫔', '饭团郡主', '御猫', '旺财'];

/**
 * Keys such as place15 and item27 count positions in PEOPLE from 1, so that pair is 蒜美人 laid on
 * the place of 将军; moving a row shifts the answers to wrong moves. The nine characters of reads
 * stand in hints of people who aren't given, in list order: 皇 in the hint of 谏官, 后 in that of 御厨,
 * 减 in that of 小勺子, and so on to 饿 in that of 刺客. Check that sentence before rewording a hint.
 * Cards without says or given lack the key altogether, since spreading undefined or false adds
 * nothing.
 */
export default chart({
  id: 27180,
  name: '后宫关系网',
  title: '理清宫里的关系',
  levelType: '动脑',
  teller: 'man',
  bubbles: {},
  lines: {
    start: ['', '御膳房钥匙丢了，全宫饿了三天'],
    start2: ['', '谁爱吃啥，就知道谁是谁'],
    win: ['', '人都理清了，钥匙到底在哪'],
    win2: ['', '娘娘，您手里举的是啥'],
  },
  vain: {
    place1: { item2: ['', '这位来晚了，只捡着骨头'], item13: ['', '公公只挑馒头，不挑腿'] },
    place4: { item25: ['', '她还年轻，辣得早'] },
    place13: { item1: ['', '王爷见了热气，先伸筷子'] },
    place15: { item27: ['', '她一来人是跑，来不及哭'], item25: ['', '她是自己冒火，不是你流泪'] },
    place16: { item24: ['', '她牙早换完了，又全坏了'] },
    place17: { item18: ['', '面妃是细长的，没肚子'], item13: ['', '公公皮厚，没馅'] },
    place18: { item29: ['', '她能得宠一整个夏天'], item17: ['', '她从三十吃到十五，不止一天'] },
    place22: { item25: ['', '她是吵架的，不是看吵架的'] },
    place29: { item22: ['', '瓜也甜在夏天，可她不会化'] },
    place24: { item16: ['', '太子没牙，疼不着'] },
    place25: { item4: ['', '嬷嬷是老了才辣'] },
    place26: { item27: ['', '她不酸，她是冲'] },
    place27: { item25: ['', '她冒火，皇上递水，不开窗'], item29: ['', '她怕热，窗都钉死了'] },
    place2: { item30: ['', '旺财没见过他，他蒙着脸'] },
    place30: {
      item12: ['', '厨子送饭，不用蒙着脸'],
      item14: ['', '他送的汤只剩半碗，可他不饿'],
      item2: ['', '他只抢饭，从不送'],
    },
    brought: [
      ['', '人家不吃这口'],
      ['', '再看看，手里拿的啥'],
      ['', '坐错了，要掉脑袋的'],
    ],
    slot11: { else: ['', '娘娘手里的，奴才不敢看'] },
    else: ['', '看看底下那行字，说的是谁'],
  },
  around: { palace: picture(backdrop('palace')) },
  headline: '《半饱宫》人物关系图',
  reads: '皇后减肥全宫陪着饿',
  columns: 7,
  cell: [194, 204],
  cards: PEOPLE.map(([name, hint, says]) => ({
    name,
    icon: name === '小葱' ? known(courtier(name), scallion) : faceOf(name),
    hint,
    sign: name,
    signAt: -62,
    ...(says && { says }),
    ...(THERE_ALREADY.includes(name) && { given: true as const }),
  })),
  links: [
    ['胖王爷', '瘦王爷', '抢饭'],
    ['太后', '姜嬷嬷', '望风'],
    ['太后', '皇上', '母子'],
    ['姜嬷嬷', '太医', '供姜'],
    ['画师', '状元', '画饼'],
    ['谏官', '丞相', '吵架'],
    ['丞相', '皇上', '蹭饭'],
    ['皇上', '皇后', '讨饭'],
    ['皇后', '御厨', '锁锅'],
    ['御厨', '馒公公', '偷吃'],
    ['馒公公', '小勺子', '师徒'],
    ['小勺子', '小筷子', '搭伙'],
    ['将军', '太子', '教翻墙'],
    ['太子', '饺贵妃', '母子'],
    ['皇上', '饺贵妃', '宠'],
    ['饺贵妃', '面妃', '死对头'],
    ['面妃', '粥嫔', '拼桌'],
    ['粥嫔', '豆花', '主仆'],
    ['瓜公主', '饭团郡主', '换饭'],
    ['糖贵人', '辣常在', '冷战'],
    ['辣常在', '柠答应', '吵架'],
    ['蒜美人', '小葱', '主仆'],
    ['冰妃', '刺客', '包庇'],
    ['刺客', '御猫', '抢虾'],
    ['御猫', '旺财', '世仇'],
  ],
  finale: [faceOf('皇后'), '皇后：三天了，才瘦二两'],
});
