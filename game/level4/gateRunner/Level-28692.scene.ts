// The trousers were too large last year, and today the button is a hand away from its hole. She runs until it closes. Her son has been
// looking for those trousers all day.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, runStoryScene } from './runStory.scene.ts';

const woman = (view: 'front' | 'back') =>
  person('woman', {
    view,
    hair: 'ponytail',
    wears: 'casual',
    color: 'pink',
    shoes: 'sneakers',
    mood: 'happy',
    slots: {
      bingqilin: { icon: 'soft-ice-cream', at: 'handRight', size: 110 },
      hanbao: { icon: 'hamburger', at: 'handLeft', size: 100 },
    },
    acts: {
      pulls: { motion: 'pull', mood: 'worried' },
      at_won: { motion: 'handsOnHips', mood: 'joy' },
      at_won_3: { motion: 'think', mood: 'shy' },
    },
  });
const son = person('boy', {
  wears: 'shorts',
  color: 'white',
  mood: 'worried',
  acts: { at_won_2: { motion: 'point', mood: 'worried' } },
});

export default runStoryScene({
  id: 28692,
  name: '裤子扣不上了',
  title: '从差88毫米跑到扣上',
  levelType: '搞笑',
  view: {
    at: [0, -90],
    width: 740,
    of: {
      room: picture(backdrop('bedroom')),
      burger: picture('icon:hamburger', { at: [-240, -150], size: 170 }),
      woman: figure(woman('front'), { at: [0, -480], starts: 'pulls' }),
      trousers: picture('icon:jeans', { at: [230, -110], size: 220 }),
    },
  },
  sounds: { bgm: { music: 'playful' } },
  voice: 'woman',
  bubbles: {
    talkMa: { at: [-110, 30], voice: 'woman' },
    talkEr: { at: [235, -90], tail: 'right', voice: 'boy' },
  },
  lines: {
    open: ['talkMa', '去年还松呢，今年扣不上了'],
    open_2: ['talkMa', '我出去跑两圈，回来再扣'],
    more: ['talkRun', '扣子看见洞了，再跑跑'],
    nothing: ['talkRun', '光跑不选，裤子不答应'],
    won: ['talkMa', '扣上了，还能喘半口气'],
    won_2: ['talkEr', '妈，那是我的校裤'],
    won_3: ['talkMa', '那我那条，谁在穿'],
    lost: ['talkMa', '扣子飞了，把灯打灭了'],
  },
  runner: woman('back'),
  counts: 'icon:straight-ruler',
  from: 88,
  goal: 0,
  unit: -1,
  good: { 黄瓜: 'icon:cucumber', 跳绳: 'skippingRope' },
  bad: { 奶茶: 'icon:bubble-tea', 蛋糕: 'icon:shortcake' },
  stages: [
    {
      falls: [3, 2],
      right: ['跟着狗跑', 'icon:dog', -12, '不是我跟它，是它追我'],
      wrong: ['跟着奶奶跑', 'icon:old-woman', 5, '跑到一半，她带我去喝早茶'],
    },
    {
      falls: [3, 3],
      right: ['绕开小吃街', 'icon:no-entry', -14, '我绕开了，香味又追上来'],
      wrong: ['穿过小吃街', 'icon:oden', 8, '穿过去用了三个小时'],
    },
    {
      falls: [3, 3],
      hint: '手里拿着吃的，跑不快',
      right: ['都给鸽子', 'icon:dove', -14, '它们吃完，飞不动了', [], ['hanbao', 'bingqilin']],
      wrong: ['吃完再跑', 'icon:face-savoring-food', 9, '吃完了，忘了为什么要跑'],
    },
    {
      falls: [3, 3],
      hint: '有人搭讪，别停下来',
      right: ['免费试吃', 'icon:dumpling', 8, '试了八家，家家都要比较一下'],
      wrong: ['扫码送鸡蛋', 'icon:egg', 5, '送三十个，得跑回家放'],
      neither: '谢谢不用，裤子在等我',
    },
    {
      falls: [3, 3],
      right: ['爬楼梯', 'icon:ladder', -14, '爬到十八楼，才想起家在三楼'],
      wrong: ['坐电梯', 'icon:elevator', 4, '电梯里有人拎着炸鸡'],
    },
    {
      hint: '就差一点点，两招一起使',
      right: ['吸口气', 'icon:face-exhaling', 1, '一说话，又松回去了'],
      wrong: ['往上一跳', 'icon:kangaroo', 1, '跳起来了，裤子没跳'],
      third: ['边跳边吸', 'icon:person-cartwheeling', -10, '咔哒一声，天籁呀'],
    },
  ],
  road: endlessWay(
    ['#cfe8c2', '#e3836b', '#ffffff'],
    [
      picture('tree', { stands: [-372, 0], scale: 0.6 }),
      picture('streetLamp', { stands: [361, -186], scale: 0.6 }),
      picture('bench', { stands: [-340, -386], scale: 0.6 }),
      picture('tree', { stands: [372, -540], scale: 0.6 }),
      picture('bin', { stands: [-340, -743], scale: 0.5 }),
    ],
  ),
  before: {
    room1: picture(backdrop('bedroom')),
    runner1: figure(woman('front'), { at: [-40, -480], starts: 'pulls' }),
  },
  won: {
    room2: picture(backdrop('livingRoom')),
    runner2: figure(woman('front'), { at: [-120, -480] }),
    er: figure(son, { at: [215, -480] }),
  },
  lost: {
    room3: picture(backdrop('bedroom', 'night')),
    runner3: figure(woman('front'), { at: [-40, -480], starts: 'pulls' }),
  },
});
