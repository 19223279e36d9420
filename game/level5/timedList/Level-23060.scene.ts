// A house in which everybody knows everybody. Whoever comes home lights a window.

import { rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { listPicture } from './listPicture.scene.ts';

const FLOORS = ['一楼', '二楼', '三楼', '四楼', '五楼', '六楼', '天台'] as const;
const [WIDTH, HEIGHT, FLOOR] = [750, 1540, 210] as const;
/** The middle of a window, by floor from 1 and by its number from the left. */
const window = (floor: number, number: number) =>
  [-262 + (number - 1) * 175, -HEIGHT / 2 + FLOOR * (floor - 0.5) + 36] as const;

const house = drawing(
  () =>
    rect(0, 0, WIDTH, HEIGHT, '#f7dcb4') +
    rect(0, 0, WIDTH, FLOOR + 30, '#bfe3f5') +
    repeat(6, i => rect(0, FLOOR * (i + 1) + 30, WIDTH, FLOOR, i % 2 ? '#f9cfa6' : '#fbe3bd')) +
    repeat(7, i => rect(0, FLOOR * (i + 1) + 26, WIDTH, 8, '#d99f6c')),
  () => ({ x: 0, y: 0, width: WIDTH, height: HEIGHT }),
);

export default listPicture({
  id: 23060,
  name: '情景喜剧全家福',
  title: '送邻居们回家',
  levelType: '搞笑',
  view: { at: [0, -400], width: 720 },
  TimerNum: 300,
  teller: 'oldWoman',
  behind: { street: picture(backdrop('street', 'evening')) },
  map: {
    size: [WIDTH, HEIGHT],
    parts: {
      house: picture(house, { size: [WIDTH, HEIGHT] }),
      ...Object.fromEntries(
        FLOORS.map((name, i) => [
          `floor${i + 1}`,
          words(name, { letters: 22, color: '#b0713d' }, { at: [-338, -HEIGHT / 2 + FLOOR * (i + 1) - 24] }),
        ]),
      ),
    },
  },
  seats: [
    { id: 1, name: '爷爷', icon: portrait(person('oldMan')), at: window(1, 1), hint: '下棋输了的', given: true },
    { id: 2, name: '奶奶', icon: portrait(person('oldWoman')), at: window(1, 2), hint: '下棋赢了的', given: true },
    {
      id: 3,
      name: '狗子',
      icon: portrait(animal('dog')),
      at: window(1, 3),
      hint: '看大门的',
      says: '房产证上写的是它的名字',
    },
    {
      id: 4,
      name: '猫咪',
      icon: portrait(animal('cat')),
      at: window(1, 4),
      hint: '管狗的',
      says: '狗看门，它看狗有没有偷懒',
    },
    {
      id: 5,
      name: '爸爸',
      icon: portrait(person('father', { mood: 'worried' })),
      at: window(2, 1),
      hint: '藏私房钱的',
      given: true,
    },
    {
      id: 6,
      name: '妈妈',
      icon: portrait(person('mother', { mood: 'smug' })),
      at: window(2, 2),
      hint: '找私房钱的',
      given: true,
    },
    { id: 7, name: '女儿', icon: portrait(person('schoolgirl')), at: window(2, 3), hint: '写作业的', given: true },
    {
      id: 8,
      name: '宝宝',
      icon: portrait(person('baby', { mood: 'cry' })),
      at: window(2, 4),
      hint: '半夜唱歌的',
      says: '全楼的闹钟，不用电',
    },
    {
      id: 9,
      name: '新娘',
      icon: portrait(person('bride')),
      at: window(3, 1),
      hint: '今天嫁人的',
      says: '婚纱穿好了，新郎呢',
    },
    {
      id: 10,
      name: '新郎',
      icon: portrait(person('groom')),
      at: window(3, 2),
      hint: '今天娶人的',
      says: '刚才帮邻居搬冰箱去了',
    },
    { id: 11, name: '厨师', icon: portrait(person('chef')), at: window(3, 3), hint: '做喜酒的', given: true },
    {
      id: 12,
      name: '圣诞老人',
      icon: portrait(person('santa')),
      at: window(3, 4),
      hint: '爬烟囱的',
      says: '地址写错了，干脆住下了',
    },
    {
      id: 13,
      name: '医生',
      icon: portrait(person('doctor')),
      at: window(4, 1),
      hint: '量血压的',
      says: '隔壁老板一开会，他就有活干',
    },
    {
      id: 14,
      name: '老板',
      icon: portrait(person('boss')),
      at: window(4, 2),
      hint: '爱开会的',
      says: '在家也开会，和冰箱开',
    },
    {
      id: 15,
      name: '警察',
      icon: portrait(person('policeman')),
      at: window(4, 3),
      hint: '抓弟弟的',
      says: '抓了弟弟八回，还没抓完',
    },
    {
      id: 16,
      name: '小偷',
      icon: portrait(person('thief')),
      at: window(4, 4),
      hint: '躲哥哥的',
      says: '偷遍全楼，就是不敢偷隔壁',
    },
    {
      id: 17,
      name: '女鬼',
      icon: portrait(person('ghost')),
      at: window(5, 1),
      hint: '欠租三百年',
      says: '房东换了六代，没一个敢上门催',
    },
    {
      id: 18,
      name: '吸血鬼',
      icon: portrait(person('vampire')),
      at: window(5, 2),
      hint: '只喝番茄汁',
      says: '他晕血，这事别告诉别人',
    },
    {
      id: 19,
      name: '僵尸',
      icon: portrait(person('undead')),
      at: window(5, 3),
      hint: '跳着上班的',
      says: '楼下投诉了，他只好换上棉拖鞋',
    },
    { id: 20, name: '妖怪', icon: portrait(person('monster')), at: window(5, 4), hint: '住床底下的', given: true },
    {
      id: 21,
      name: '皇上',
      icon: portrait(person('emperor')),
      at: window(6, 1),
      hint: '退休的',
      says: '买根葱，还让人家跪着找零',
    },
    { id: 22, name: '皇后', icon: portrait(person('empress')), at: window(6, 2), hint: '管退休金的', given: true },
    {
      id: 23,
      name: '娘娘',
      icon: portrait(person('consort')),
      at: window(6, 3),
      hint: '花退休金的',
      says: '当了群主，不点赞的都打入冷宫',
    },
    {
      id: 24,
      name: '小李子',
      icon: portrait(person('eunuch')),
      at: window(6, 4),
      hint: '取快递的',
      says: '取了三十个，娘娘要退二十九个',
    },
    { id: 25, name: '天使', icon: portrait(person('angel')), at: window(7, 2), hint: '晒翅膀的', given: true },
    { id: 26, name: '恶魔', icon: portrait(person('devil')), at: window(7, 3), hint: '烤翅膀的', given: true },
  ],
  links: [
    [1, 2, '老伴'],
    [3, 4, '上司'],
    [5, 6, '怕'],
    [7, 8, '姐弟'],
    [9, 10, '新婚'],
    [13, 14, '气病'],
    [15, 16, '兄弟'],
    [17, 18, '饭友'],
    [19, 20, '同事'],
    [21, 22, '怕'],
    [23, 24, '跑腿'],
    [25, 26, '合租'],
  ],
});
