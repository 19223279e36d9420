// A woman swaps her chicken for a champion cat. The jury is fast asleep when
// the show begins, and only one of the two knows what to do about that.

import { animal, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { confetti, heads, pair, portrayed, sortingScene, swapPuffs, TAKES } from './sorting.scene.ts';

const hidden = true;
const PETS = { y: -440, scale: 0.52 } as const;

const cat = animal('cat', { mood: 'smug', slots: { jiangpai: { icon: 'sports-medal', at: 'chest', size: 90 } } });
const chicken = animal('chicken', { mood: 'happy' });
const envious = person('woman', {
  hair: 'curly',
  wears: 'cardigan',
  color: 'purple',
  idle: 'daiji2',
  mood: 'sad',
  acts: { daiji4: { motion: 'pray', mood: 'evil' }, daiji5: { motion: 'jump', mood: 'joy', loop: false } },
});

const woman = person('woman', {
  hair: 'curly',
  wears: 'cardigan',
  color: 'purple',
  idle: 'daiji',
  mood: 'smug',
  acts: {
    ...TAKES,
    xiao: { motion: 'laugh', mood: 'joy' },
    jing: { motion: 'scared', mood: 'shocked' },
    at_10007: { motion: 'pray', mood: 'cry' },
  },
});
const girl = person('girl', {
  color: 'sky',
  idle: 'daiji',
  mood: 'happy',
  acts: { ...TAKES, ku: { motion: 'cry', mood: 'cry' }, bao: { motion: 'hug', mood: 'joy' } },
});

export default sortingScene({
  id: 26926,
  name: '拿鸡换了冠军猫',
  title: '猫和鸡，谁要哪样',
  closes: '10007',
  levelType: '真假',
  view: portrayed(backdrop('stage'), envious, cat, [0.88, 1.25]),
  sounds: { magic: { sound: 'sparkle' }, e2: { sound: 'swipe' }, cock: { sound: 'hen' }, meow: { sound: 'cat' } },
  bubbles: {
    nodeTalk: { at: [-120, 60], who: 'kaichang_nv', mood: 'sad' },
    nodeTalk2: { at: [250, -10], who: 'rightSpine1', tail: 'right', mood: 'happy' },
    nodeTalk3: { at: [-235, 75], who: 'leftSpine1', mood: 'scared' },
    talkJury: { at: [265, 135], who: 'jury', tail: 'right' },
    talkLeft: heads({ voice: 'woman', mood: 'smug' }, { voice: 'girl' }).talkLeft,
    talkRight: { at: [250, -10], who: 'rightSpine1', tail: 'right', mood: 'happy' },
  },
  lines: {
    '10001': ['nodeTalk', '别人的猫拿奖，我的鸡只会下蛋'],
    '10002': ['nodeTalk', '换一下，她应该看不出来'],
    '10003': ['nodeTalk2', '我的猫怎么变成鸡了，那我也养'],
    '10004': ['talkLeft', '会挣钱的猫，谁喂都一样'],
    '10005': ['talkRight', '我没哭，是鸡想猫了'],
    look: ['talkRight', '那只猫怎么老看我，我想过去'],
    found: ['talkRight', '原来你在这儿，鸡也跟我走吧'],
    '10006': ['talkJury', '我睡着了，就它把我叫醒了'],
    '10007': ['nodeTalk3', '妈错了，跟我回家，沙发归你睡'],
  },
  items: [
    {
      name: '小鱼干',
      what: 'driedFish',
      to: 'left',
      left: '吃完，把我的手也舔干净了',
      right: '鸡看看鱼，鱼也看看鸡',
    },
    {
      name: '玉米',
      what: 'icon:ear-of-corn',
      to: 'right',
      left: '它不吃，滚着玩，滚进沙发底了',
      right: '它一粒一粒吃，比我做题认真',
    },
    {
      name: '孵不出的蛋',
      what: 'icon:yarn',
      to: 'left',
      left: '绕了三圈，整个客厅归它了',
      right: '小鸡坐上去，想把它孵出来',
    },
    {
      name: '会跑的面条',
      what: 'icon:worm',
      to: 'right',
      left: '冠军猫晕过去了，让我先擦地',
      right: '它追着面条跑，一口一根',
    },
    {
      name: '下午看的电视',
      what: 'fishTank',
      to: 'left',
      left: '它看了一下午，口水擦了三回',
      right: '小鸡不看，它怕水',
      rests: { at: [-300, -560], size: 120 },
    },
    {
      name: '带早饭的床',
      what: 'icon:empty-nest',
      to: 'right',
      left: '扎屁股，它只睡我的枕头',
      right: '它起床一看，早饭真在床上',
      rests: { at: [310, -560], size: 100 },
    },
    {
      name: '梳毛球的梳子',
      what: 'comb',
      to: 'left',
      left: '梳下来的毛，够再做一只猫',
      right: '梳完掉了一根毛，它哭了一早上',
    },
    {
      name: '洗澡的沙子',
      what: 'sandPile',
      to: 'right',
      left: '它当成厕所了，埋得还挺认真',
      right: '它在沙里打滚，洗得比我干净',
    },
    {
      name: '空纸箱',
      what: 'carton',
      to: 'left',
      left: '八千块的窝不睡，睡箱子，叫不醒',
      right: '太深了，它在里头迷路了',
      rests: { at: [-180, -570], size: 110 },
    },
    {
      name: '早上的讲台',
      what: 'fence',
      to: 'right',
      left: '一跳就过来了，白围',
      right: '天没亮就站篱笆上，喊我起床',
    },
    {
      name: '叫懒虫的闹钟',
      what: 'icon:alarm-clock',
      to: 'left',
      left: '它一天睡十六个钟头，得有人叫',
      right: '它自己就是闹钟，用不上',
    },
    {
      name: '不能拍的球',
      what: 'icon:egg',
      to: 'right',
      left: '滚下桌碎了，猫说是蛋先动的手',
      right: '它坐在上面，让我小声点',
    },
    {
      name: '冠军的镜子',
      what: 'icon:mirror',
      to: 'left',
      left: '照了一上午，比我还臭美',
      right: '它以为来客人了，鞠了三个躬',
    },
    {
      name: '冒充猫砂的米',
      what: 'rice',
      to: 'right',
      left: '全撒了，它在上面滑冰',
      right: '它跳进碗里，说今天就住这儿',
    },
    {
      name: '八千块磨甲板',
      what: 'sofa',
      to: 'left',
      left: '新沙发，挠了三分钟就旧了',
      right: '它找不到扶手，还是回我怀里',
    },
    {
      name: '练嗓子的喇叭',
      what: 'icon:megaphone',
      to: 'right',
      left: '猫捂着耳朵，去隔壁告我了',
      right: '练练嗓子，全村都起来上班了',
    },
  ],
  vain: { after_look: { leftSpine2: ['talkRight', '它懒得动，还是我过去'] } },
  last: { move17: ['拖动小女孩到猫旁边', area([220, 420], { at: [225, -200], hidden })] },
  game: {
    map1: group({
      show: picture(backdrop('stage')),
      winner: figure(person('girl', { color: 'sky', mood: 'joy' }), { at: [240, -330], scale: 0.85 }),
      champion: figure(cat, { at: [95, -340], scale: 0.55 }),
      kaichang_nv: figure(envious, { at: [-170, -520], scale: 0.95 }),
      hen: figure(chicken, { at: [15, -540], scale: 0.5 }),
      magic: swapPuffs([95, -320], [15, -520], 1.7),
    }),
    map2: group(
      {
        garden: picture(backdrop('village')),
        ...pair(woman, girl, ['养猫的', '养鸡的']),
        leftSpine2: figure(cat, { at: [-55, PETS.y], scale: PETS.scale }),
        rightSpine2: figure(chicken, { at: [75, PETS.y], scale: PETS.scale }),
      },
      { hidden },
    ),
    map4: group({ street: picture(backdrop('park')) }, { hidden }),
    map3: group(
      {
        show: picture(backdrop('stage', 'festive')),
        jury: figure(person('oldMan', { wears: 'suit', mood: 'happy' }), { at: [255, -330], scale: 0.8 }),
        winner: figure(
          animal('chicken', {
            mood: 'joy',
            slots: {
              huangguan: { icon: 'crown', at: 'head' },
              jiangbei: { icon: 'trophy', at: 'handRight', size: 120, dx: 45 },
            },
          }),
          { at: [30, -440], scale: 0.9 },
        ),
        shiningParticle: confetti(),
      },
      { hidden },
    ),
  },
});
