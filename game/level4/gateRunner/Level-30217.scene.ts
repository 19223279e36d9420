// A girl of six sells lemonade and owes her brother a hundred sweets. She signs a contract with grandmother's dancing group. Then she
// is the boss, and somebody has to squeeze ten thousand lemons.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, runStoryScene } from './runStory.scene.ts';

const girl = (view: 'front' | 'back') =>
  person('girl', { view, mood: 'happy', acts: { at_won_2: { motion: 'handsOnHips', mood: 'smug' } } });
const brother = person('boy', {
  hair: 'messy',
  wears: 'hoodie',
  color: 'blue',
  mood: 'smug',
  acts: { at_won_2: { motion: 'no', mood: 'shocked' }, at_won_3: { motion: 'cry', mood: 'cry' } },
});
const grandma = person('oldWoman', {
  wears: 'casual',
  color: 'red',
  mood: 'joy',
  acts: { at_won: { motion: 'dance', mood: 'joy' } },
});

export default runStoryScene({
  id: 30217,
  name: '还清贷款签大单',
  title: '还清100颗糖，赚到9999颗',
  levelType: '搞笑',
  sounds: { bgm: { music: 'playful' } },
  view: { at: [0, -170], width: 740 },
  voice: 'girl',
  speaksAt: [0, -210],
  bubbles: {
    talkNv: { at: [-170, -90], voice: 'girl' },
    talkGe: { at: [190, -90], tail: 'right', voice: 'boy', mood: 'smug' },
    talkNai: { at: [20, 10], voice: 'oldWoman' },
  },
  lines: {
    open: ['talkGe', '欠我一百颗糖，啥时候还'],
    open_2: ['talkNv', '我这是创业贷款，别催'],
    more: ['talkRun', '账上还差点，再捡捡'],
    nothing: ['talkRun', '做生意，不能啥也不选'],
    won: ['talkNai', '广场舞队，一天一万杯'],
    won_2: ['talkNv', '哥，你被录用了，去挤柠檬'],
    won_3: ['talkGe', '糖我不要了，行不行'],
    lost: ['talkGe', '利息涨了，现在欠两百颗'],
  },
  runner: girl('back'),
  counts: 'icon:candy',
  from: -100,
  goal: 9999,
  unit: 10,
  good: { 柠檬: 'icon:lemon', 糖果: 'icon:candy' },
  bad: { 苍蝇: 'icon:fly', 账单: 'icon:receipt' },
  calls: '女孩',
  stages: [
    {
      falls: [3, 2],
      right: ['卖酸的', 'icon:lemon', 60, '不甜不要钱，他们酸得说不出话'],
      wrong: ['自己先尝', 'icon:face-savoring-food', -30, '尝一口，再尝一口，卖完了'],
    },
    {
      falls: [3, 3],
      right: ['摆在滑梯口', 'icon:playground-slide', 90, '滑下来一个，撞上一杯'],
      wrong: ['摆在家门口', 'icon:house', -20, '来的全是我爸，还不给钱'],
    },
    {
      falls: [3, 3],
      right: ['开会员卡', 'icon:identification-card', 120, '会员可以叫我王总'],
      wrong: ['买一送一', 'icon:cup-with-straw', -40, '他们只要送的那杯'],
    },
    {
      falls: [3, 3],
      right: ['请狗代言', 'icon:dog', 150, '它喝了一口，表情全网都在传'],
      wrong: ['请哥哥代言', 'icon:boy', -60, '他说柠檬没他酸'],
    },
    {
      falls: [3, 3],
      right: ['排队的托', 'icon:teddy-bear', 200, '熊排前面，人就跟着排'],
      wrong: ['雇我妈', 'icon:woman', -80, '她一来，就叫我回家吃饭'],
    },
    {
      falls: [3, 2],
      right: ['出西瓜味', 'icon:watermelon', 200, '柠檬切成西瓜样，一样酸'],
      wrong: ['出大蒜味', 'icon:garlic', -90, '喝过的人，都没朋友了'],
    },
    {
      hint: '奶奶递来一张合同，快拿给我',
      right: ['再卖一杯', 'icon:beverage-box', 10, '卖到天黑，才九千杯的零头'],
      wrong: ['收摊回家', 'icon:bed', -10, '一躺下，大单就飞了'],
      third: ['合同', 'icon:page-with-curl', 9000, '字不会写，我画了个柠檬'],
      brings: 'icon:page-with-curl',
    },
  ],
  road: endlessWay(
    ['#bfe3a0', '#f2d9c2', '#ffffff'],
    [
      picture('tree', { stands: [-372, 0], scale: 0.6 }),
      picture('bench', { stands: [345, -226], scale: 0.6 }),
      picture('streetLamp', { stands: [-304, -346], scale: 0.6 }),
      picture('tree', { stands: [372, -540], scale: 0.6 }),
      picture('plant', { stands: [-340, -750], scale: 0.7 }),
    ],
  ),
  before: {
    park1: picture(backdrop('park')),
    stall: picture('stall', { stands: [-20, -450], scale: 0.9 }),
    runner1: figure(girl('front'), { at: [-190, -490] }),
    ge: figure(brother, { at: [200, -490] }),
  },
  won: {
    park2: picture(backdrop('park')),
    nai: figure(grandma, { at: [20, -440] }),
    ning: picture('icon:lemon', { stands: [110, -560], size: 130 }),
    runner2: figure(girl('front'), { at: [-200, -500] }),
    ge2: figure(brother, { at: [220, -500] }),
  },
  lost: {
    park3: picture(backdrop('park', 'evening')),
    runner3: figure(girl('front'), { at: [-170, -490] }),
    ge3: figure(brother, { at: [180, -490] }),
  },
});
