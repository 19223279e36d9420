// One night on a mountain, and father carries all that the family needs, the fridge included. He gets rid of it on the
// way; his wife comes by cable car and has picked it all up. A man carries all that his family needs for one night.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

/**
 * The runner from behind, and the same man in the won and lost pictures. He carries nothing of his
 * own: the load comes from the slots in looks, while laden, dressed alike, has it built in for the
 * opening. Keep the clothes of the two the same, or he changes on the way.
 */
const father = (view: 'front' | 'back') =>
  person('father', {
    view,
    wears: 'casual',
    color: 'orange',
    shoes: 'sneakers',
    mood: 'happy',
    acts: { at_lost: { motion: 'faint', mood: 'dizzy' } },
  });
/** Seen from the front, all of it is behind him. */
const laden = person('father', {
  wears: 'casual',
  color: 'orange',
  shoes: 'sneakers',
  mood: 'dizzy',
  slots: {
    zhangpeng: { icon: 'draw:tent', at: 'behind', size: 260, dy: -290 },
    bingxiang: { icon: 'draw:fridge', at: 'behind', size: 380, dy: -40 },
    xiangzi: { icon: 'draw:suitcase', at: 'behind', size: 190, dx: 140, dy: 190 },
    guo: { icon: 'draw:pan', at: 'behind', size: 170, dx: 175, dy: 60 },
    deng: { icon: 'draw:floorLamp', at: 'behind', size: 400, dx: -125, dy: -30 },
    xigua: { icon: 'draw:melon', at: 'chest', size: 130, dy: 30 },
    dai: { icon: 'draw:sack', at: 'behind', size: 170, dx: -165, dy: 210 },
  },
  acts: { at_open_2: { motion: 'still', mood: 'worried' } },
});
/**
 * The first size is for the start, and the others follow the five weights in looks by i + 1: 150
 * at 798, 132 at 648, down to 84 at 220. A weight added there needs a size added here, because the
 * exclamation mark keeps the compiler quiet about a missing one. A perfect run comes down through
 * 728, 548, 418, 398, 148 and 128 to 8, so the sack, which goes at 120, lasts until the final
 * wall.
 */
const SACK = [170, 150, 132, 116, 100, 84] as const;
/** Each wall takes what it speaks of off his back, and his sack gets smaller with all that he is rid of. */
const looks: readonly Look[] = [
  {
    has: {
      bingxiang: { icon: 'draw:fridge', at: 'chest', size: 290, dy: -10, z: 91 },
      xiangzi: { icon: 'draw:suitcase', at: 'chest', size: 190, dx: 105, dy: 20, z: 90 },
      xigua: { icon: 'draw:melon', at: 'chest', size: 120, dx: -95, dy: 50, z: 92 },
      zhangpeng: { icon: 'draw:tent', at: 'chest', size: 240, dy: -130, z: 93 },
      guo: { icon: 'draw:pan', at: 'handRight', size: 170 },
      deng: { icon: 'draw:floorLamp', at: 'handLeft', size: 330 },
      dai: { icon: 'draw:sack', at: 'chest', size: SACK[0], dx: 10, dy: 95, z: 94 },
    },
  },
  ...[798, 648, 570, 400, 220].map((at, i) => ({
    at,
    has: { dai: { icon: 'draw:sack', at: 'chest', size: SACK[i + 1]!, dx: 10, dy: 95, z: 94 } } as const,
  })),
  { at: 120, has: { dai: 'none' } },
];
/**
 * The ground of the summit in the won picture. The lighter strip, 16 high, is added second so that
 * it shows as the upper edge of the rock, and the box repeats the rectangle's size.
 */
const rock = drawing(
  () => rect(0, 0, 750, 420, '#c6ab95') + rect(0, 0, 750, 16, '#dcc6b2'),
  () => ({ x: 0, y: 0, width: 750, height: 420 }),
);
/**
 * She speaks first in the opening and last in the won picture, and waves only at won_3, when it
 * comes out that she has picked everything up.
 */
const mother = person('mother', { wears: 'sundress', color: 'yellow', mood: 'happy', acts: { at_won_3: 'wave' } });
/**
 * He appears only at the summit, and waves while he asks his question in won_2.
 */
const son = person('boy', { wears: 'shorts', color: 'green', mood: 'happy', acts: { at_won_2: 'wave' } });

/**
 * The sum comes out exactly. Sixteen light things at -10 and three at -1 make -163, the right
 * cards make -717, and 888 - 880 = 8. The last stage has its own unit because at -10 its three
 * things would end the run at -19. The list closing a card names the slots it takes off him, so
 * those names must match looks; the empty list before it holds the place of things to put on. Both
 * good answers at the last wall take guo and count -117, so either will do. What he gave away
 * waits hidden in after_won_3 for his wife's line.
 */
export default runScene({
  id: 28857,
  name: '越跑越轻松',
  title: '行李从888斤减到8斤',
  levelType: '搞笑',
  voice: 'man',
  bubbles: {
    talkMum: { at: [-180, 45], who: ['ma', 'ma2'] },
    talkDad: { at: [120, 60], who: ['ba', 'runner3', 'runner2'], tail: 'right' },
    talkSon: { at: [255, 50], who: 'er', tail: 'right' },
  },
  lines: {
    open: ['talkMum', '就住一晚，我只带了必需品'],
    open_2: ['talkDad', '冰箱也是必需品吗'],
    start: ['talkRun', '轻的一个别漏，重的一个别沾'],
    missed: ['', '漏了一个轻的，肩膀记着呢'],
    missed_2: ['', '又漏一个，腰也记下了'],
    caught: ['', '谁又往我包里塞重的'],
    nothing: ['talkRun', '腿都软了，得选一个'],
    won: ['talkDad', '山顶到了，一身轻松'],
    won_2: ['talkSon', '爸，那晚上睡哪儿'],
    won_3: ['talkMum', '我坐缆车，一路都捡回来了'],
    lost: ['talkDad', '我先躺会儿，别叫醒行李'],
  },
  runner: father('back'),
  looks,
  counts: 'icon:luggage',
  from: 888,
  goal: 8,
  unit: -10,
  good: { 气球: 'icon:balloon', 羽毛: 'icon:feather' },
  bad: { 哑铃: 'dumbbell', 石头: 'boulder' },
  calls: '爸爸',
  runsOn: true,
  stages: [
    {
      falls: [3, 2],
      hint: '手里这盏灯晃得我晕',
      right: ['还给路灯', 'icon:light-bulb', -130, '它们站一块，像两兄弟', [], ['deng']],
      wrong: ['打开照路', 'icon:flashlight', 60, '大白天的，还得背块电池'],
    },
    {
      falls: [3, 3],
      hint: '现在把冰箱解决了',
      right: ['送给松鼠', 'icon:chipmunk', -150, '它说存坚果正好缺个冰箱', [], ['bingxiang']],
      wrong: ['装满再背', 'icon:meat-on-bone', 100, '冰箱满了，心里踏实，腿不踏实'],
    },
    {
      falls: [3, 3],
      hint: '西瓜有二十斤呢',
      right: ['吃进肚子', 'icon:face-savoring-food', -100, '进了肚子，就不算行李了', [], ['xigua']],
      wrong: ['切成两半', 'icon:kitchen-knife', 20, '一个西瓜变两个，更多了'],
    },
    {
      falls: [2, 3],
      hint: '儿子说他走不动了',
      right: ['牵着他走', 'icon:handshake', 0, '走了三步，变成他牵我了'],
      wrong: ['背他的书包', 'icon:backpack', 90, '里面全是他捡的石头'],
      neither: '爸爸也走不动，咱俩一起走',
    },
    {
      falls: [3, 3],
      hint: '起风了，缆车上谁在冲我笑',
      right: ['当风筝放', 'icon:kite', -220, '帐篷上天了，箱子也挂上去了', [], ['zhangpeng', 'xiangzi']],
      wrong: ['先搭起来', 'tent', 60, '搭好了才发现，背不动了'],
    },
    {
      falls: [2, 3],
      hint: '路边有人送东西，不要钱',
      right: ['说声谢谢', 'icon:folded-hands', 0, '谢了三遍，手没伸出去'],
      wrong: ['送的都要', 'icon:wrapped-gift', 90, '送了个秤砣，说能压帐篷'],
      neither: '我低头系鞋带，系了一百米',
    },
    {
      falls: [3, 2],
      unit: -1,
      hint: '猴子在看香蕉，能不能凑一块',
      right: ['给根香蕉', 'icon:banana', -117, '它吃完，把锅戴头上跑了', [], ['guo']],
      wrong: ['抱上猴子', 'icon:monkey', 30, '它空着手，坐我肩膀上了'],
      third: ['挑山猴', 'icon:gorilla', -117, '一根香蕉一公里，不讲价', [], ['guo']],
      firstWillDo: true,
    },
  ],
  road: endlessWay(
    ['#a5d98a', '#e7d3a5', '#f6ead0'],
    [
      picture('tree', { stands: [-372, -10], scale: 0.65 }),
      picture('icon:mushroom', { stands: [330, -238], size: 80 }),
      picture('bamboo', { stands: [-345, -339], scale: 0.6 }),
      picture('streetLamp', { stands: [361, -550], scale: 0.6 }),
      picture('grass', { stands: [-340, -764], scale: 0.7 }),
    ],
  ),
  before: {
    foot: picture(backdrop('forest')),
    ma: figure(mother, { at: [-190, -480] }),
    ba: figure(laden, { at: [110, -490] }),
  },
  won: {
    peak: picture(backdrop('cliff')),
    yan: picture(rock, { at: [0, -640] }),
    runner2: figure(father('front'), { at: [60, -480], scale: 0.95 }),
    er: figure(son, { at: [255, -490], scale: 0.9 }),
    ma2: figure(mother, { at: [-130, -490] }),
    after_won_3: group(
      {
        bing: picture('fridge', { stands: [-272, -470], scale: 0.7 }),
        deng2: picture('floorLamp', { stands: [-335, -480], scale: 0.7 }),
        xiang: picture('suitcase', { stands: [-250, -540], scale: 0.8 }),
        zhang: picture('tent', { stands: [-120, -650], size: 250 }),
      },
      { hidden: true },
    ),
  },
  lost: {
    foot2: picture(backdrop('forest', 'evening')),
    xing3: picture('suitcase', { stands: [-290, -405] }),
    runner3: figure(father('back'), { at: [-80, -480] }),
  },
});
