// She is seventy, and her boss still won't let her go. Milk makes everything young, and in the end he is the one who warms it.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture, touched } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene, spot, turns } from './doorCheck.scene.ts';

const hidden = true;
const HERE = { at: [-75, -420], scale: 0.95 } as const;
const her = (middle: number) => [170, 220, { at: [-75, middle] }] as const;
const lose = { motion: 'cry', mood: 'cry' } as const;

const boss = person('boss', {
  slots: { naiping: { icon: 'baby-bottle', at: 'handLeft', size: 110, hidden } },
  acts: {
    at_come: { motion: 'walk', mood: 'smug' },
    at_win: { motion: 'idle', mood: 'worried', shows: ['naiping'] },
    at_lose: { motion: 'point', mood: 'joy' },
  },
});

export default doorScene({
  id: 28685,
  name: '老板来前变年轻',
  title: '给全屋喂奶变年轻再开门',
  loses: { at: 1, back: 'mistake' },
  levelType: '变美',
  TimerNum: 120,
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [-10, 90], voice: 'oldWoman' },
    talk2: { at: [230, 95], tail: 'right', voice: 'man' },
    talk3: { at: [-70, -150], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['talk2', '王奶奶开门，公司没您可不行'],
    start2: ['talk1', '我七十了还不让退休，我得变小'],
    not_10: ['talk1', '别开，他一看就知道是我'],
    win: ['talk2', '这么小，我可不敢用童工'],
    win2: ['talk3', '那你帮我冲个奶，要温的'],
    win3: ['talk2', '好嘞，等下，咱俩谁是老板'],
    lose: ['talk2', '哟，精神这么好，走，加班去'],
  },
  vain: { laozhong: ['talk1', '指针往左拨，时间就倒着走'] },
  steps: [
    { id: 1, tips: '拖动奶瓶到母鸡', says: ['talk1', '喝一口奶，鸡毛都嫩了'], area: spot([110, -400]) },
    { id: 2, tips: '拖动奶瓶到红酒', says: ['talk1', '八二年的酒，变回葡萄了'], area: spot([-290, -110], 120) },
    { id: 3, tips: '拖动奶瓶到蝴蝶', says: ['talk1', '蝴蝶变虫子，它有点想不开'], area: spot([-90, 290], 120) },
    { id: 4, tips: '拖动奶瓶到面包', says: ['talk1', '面包年轻的时候，也是根草'], area: spot([-290, -385]) },
    {
      id: 5,
      by: 'left',
      of: 'laozhong',
      tips: '左滑墙上的钟',
      says: ['talk1', '时间倒着走，正好不用做晚饭'],
      area: spot([-275, 190], 150),
    },
    {
      id: 6,
      tips: '拖动奶瓶给奶奶',
      says: ['talk1', '四十岁了，腰不疼了，还能再小点'],
      area: [170, 220, { at: [-75, -60] }],
    },
    { id: 7, after: 6, tips: '再拖动奶瓶给女人', says: ['talk1', '二十岁，正是能加班的年纪，不行'], area: her(-60) },
    { id: 8, after: 7, tips: '再拖动奶瓶给姑娘', says: ['talk3', '八岁了，作业谁替我写'], area: her(-120) },
    { id: 9, after: 8, tips: '再拖动奶瓶给小女孩', says: ['talk3', '这下牙也没了，跟七十岁一样'], area: her(-200) },
    { id: 10, tips: '最后拖动奶瓶到门', area: DOOR },
  ],
  tray: { what: 'icon:baby-bottle', count: 9 },
  scene: {
    room: picture(backdrop('room')),
    zhuozi: picture('nightstand', { stands: [-290, -300], size: 140 }),
    men: door(),
    back: turns({
      2: ['wineBottle', 'icon:grapes', [-290, -105], 110],
      3: ['icon:butterfly', 'icon:bug', [-90, 290], 100],
      5: ['wallClock', drawProp('wallClock', { time: [1, 50] }), [-275, 190], 140],
    }),
    old_6: figure(person('oldWoman', { mood: 'worried', acts: { at_lose: lose } }), HERE),
    new_6: figure(person('mother', { mood: 'happy', acts: { at_lose: lose } }), { ...HERE, hidden }),
    new_7: figure(person('woman', { mood: 'joy', acts: { at_lose: lose } }), { ...HERE, hidden }),
    new_8: figure(person('girl', { mood: 'shocked', acts: { at_lose: lose } }), { ...HERE, hidden }),
    new_9: figure(person('baby', { mood: 'joy', acts: { at_win: { motion: 'clap', mood: 'joy' }, at_lose: lose } }), {
      ...HERE,
      hidden,
    }),
    guest: figure(boss, { at: [230, -420], scale: 0.95, hidden }),
    front: turns({
      1: ['icon:hen', 'icon:hatching-chick', [110, -400], 120],
      4: ['icon:bread', 'icon:sheaf-of-rice', [-290, -385], 120],
    }),
    laozhong: touched([150, 150], { at: [-275, 190] }),
  },
});
