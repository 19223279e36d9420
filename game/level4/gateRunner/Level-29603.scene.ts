// A genie has come out of his lamp for a wish, and stayed for a week of street food. He is 888 pounds of cloud, and the lamp holds 140.
// When he fits, there is a name plate on it: it has been let.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { runStoryScene } from './runStory.scene.ts';

const genie = person('man', {
  skin: 'blue',
  hair: 'topknot',
  wears: 'shorts',
  color: 'purple',
  shoes: 'none',
  mood: 'happy',
  slots: {
    yun: { icon: 'cloud', at: 'feet', size: 300, z: 95 },
    huzi: { look: 'beard' },
    erhuan: { look: 'earrings' },
  },
  acts: {
    at_open_2: { motion: 'think', mood: 'worried' },
    at_won_2: { motion: 'no', mood: 'shocked' },
    at_lost: { motion: 'cry', mood: 'cry' },
  },
});
const boy = person('boy', {
  wears: 'casual',
  color: 'green',
  mood: 'worried',
  acts: { at_won: { motion: 'wave', mood: 'happy' } },
});
const mouse = person('baby', { mood: 'smug' });

export default runStoryScene({
  id: 29603,
  name: '瘦到一百四',
  title: '灯神瘦到140斤才能回灯',
  levelType: '搞笑',
  voice: 'man',
  speaksAt: [0, -90],
  bubbles: {
    talkShen: { at: [-120, 60], voice: 'man' },
    talkHai: { at: [215, -90], tail: 'right', voice: 'boy' },
    talkXin: { at: [130, -250], tail: 'right', voice: 'ghost', mood: 'smug' },
  },
  lines: {
    open: ['talkHai', '你该回灯里了'],
    open_2: ['talkShen', '夜市太香，我吃成一朵云了'],
    more: ['talkRun', '灯口还卡着肚子，再瘦点'],
    nothing: ['talkRun', '干站着，只会越飘越大'],
    won: ['talkShen', '一百四，刚好进门'],
    won_2: ['talkXin', '你谁呀，这灯我租了三年'],
    won_3: ['talkShen', '能合租吗，我还会实现愿望'],
    lost: ['talkShen', '卡住了，要不你把灯买大点'],
  },
  runner: genie,
  sizes: [1.25, 0.55],
  counts: 'icon:balance-scale',
  from: 888,
  goal: 140,
  unit: -10,
  good: { 清风: 'icon:dashing-away', 薄荷: 'icon:herb' },
  bad: { 烤串: 'icon:oden', 奶茶: 'icon:bubble-tea' },
  calls: '灯神',
  stages: [
    {
      falls: [3, 2],
      right: ['打个饱嗝', 'icon:face-with-open-mouth', -120, '嗝，送走一条街的味道'],
      wrong: ['喝碗消食汤', 'icon:pot-of-food', 40, '汤里有丸子，没忍住'],
    },
    {
      falls: [3, 3],
      right: ['帮人吹蜡烛', 'icon:birthday-cake', -130, '一口气，吹灭了一百岁'],
      wrong: ['帮人吃蛋糕', 'icon:shortcake', 60, '寿星就舔了个勺'],
    },
    {
      falls: [3, 3],
      right: ['实现个愿望', 'icon:star', -120, '他要六块腹肌，我分他了'],
      wrong: ['给自己许愿', 'icon:shooting-star', 50, '嘴比脑子快，许了只烤鸭'],
    },
    {
      falls: [3, 3],
      hint: '夜市老板在叫我，快走快走',
      right: ['第二份半价', 'icon:french-fries', 60, '第一份是为了第二份'],
      wrong: ['大份免费', 'icon:steaming-bowl', 80, '免费的，吃完我还打了个包'],
      neither: '我闭着眼走的，鼻子哭了',
    },
    {
      falls: [3, 3],
      right: ['给气球打气', 'icon:balloon', -130, '肚子里那点气，够开店了'],
      wrong: ['给轮胎打气', 'tyre', 20, '轮胎给我打气了'],
    },
    {
      hint: '一招不够，两招并一招',
      right: ['呼气', 'icon:wind-face', 5, '一呼，门口的帽子全飞了'],
      wrong: ['扭腰', 'hulaHoop', 5, '扭是扭细了，松手又圆了'],
      third: ['变龙卷风', 'icon:tornado', -40, '转着转着，肚子先下班了'],
    },
  ],
  road: { street: picture(backdrop('ancientStreet', 'night')) },
  before: {
    street1: picture(backdrop('ancientStreet', 'night')),
    runner1: figure(genie, { at: [-130, -500], scale: 1.1 }),
    deng: picture('icon:diya-lamp', { stands: [90, -540], size: 130 }),
    hai: figure(boy, { at: [225, -490] }),
  },
  won: {
    street2: picture(backdrop('ancientStreet', 'night')),
    deng2: picture('icon:diya-lamp', { stands: [90, -550], size: 260 }),
    xin: figure(mouse, { at: [110, -430], scale: 0.6 }),
    runner2: figure(genie, { at: [-160, -500], scale: 0.85 }),
  },
  lost: {
    street3: picture(backdrop('ancientStreet', 'night')),
    runner3: figure(genie, { at: [-80, -500], scale: 1.15 }),
    deng3: picture('icon:diya-lamp', { stands: [170, -540], size: 130 }),
  },
});
