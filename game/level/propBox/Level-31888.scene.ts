// A boy packs his bicycle for a journey with his dog, and it gets fuller and fuller. There is room for one on it. The dog is quicker.

import { animal, byItself, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, onTwoShelves, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const boy = person('boy', {
  color: 'orange',
  mood: 'happy',
  slots: { after_2: { look: 'builderHat', hidden }, after_5: { look: 'sunglasses', hidden } },
  acts: {
    while: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'wave', mood: 'joy' },
    at_win2: { motion: 'run', mood: 'shocked' },
  },
});
const dog = animal('dog', {
  mood: 'happy',
  slots: { after_4: { look: 'scarf', color: 'red', hidden } },
  acts: { while: { motion: 'jump', mood: 'joy' }, at_win2: { motion: 'happy', mood: 'smug' } },
});
const loaded = (what: Parameters<typeof picture>[0], x: number, y: number, size = 90, angle = 0) =>
  picture(what, { at: [x, y], size, angle, hidden });

export default propBoxScene({
  id: 31888,
  name: '骑车带狗去旅行',
  title: '给自行车装好十样东西',
  loses: { at: 10, back: 'mistake' },
  levelType: '动脑',
  counts: true,
  view: { at: [0, -122], width: 740 },
  bubbles: {
    talk1: { at: [-230, 40], voice: 'boy' },
    talk2: { at: [245, -60], tail: 'right', voice: 'monster' },
    talk3: { at: [40, 55], voice: 'monster' },
  },
  lines: {
    start: ['talk1', '旺财，咱骑车去看海'],
    start2: ['talk2', '汪，海在哪个方向，我先跑'],
    not_8: ['talk1', '筐还没装，放地上拖着吗'],
    not_1: ['talk1', '漏气的地方没补，白打'],
    lose: ['talk2', '汪，海不去了，我回窝'],
    win: ['talk1', '都装好了，出发'],
    win2: ['talk3', '汪，没你的位置了，我先走'],
    win3: ['talk1', '旺财，那是我的车'],
  },
  vain: { area_dog: ['talk2', '汪，这个不能吃'], else: ['talk1', '往车上装呀'] },
  steps: [
    { id: 10, tips: '拖动创可贴到车胎', says: ['talk1', '贴好了，它说不疼'] },
    { id: 1, tips: '拖动打气筒到自行车', says: ['talk1', '车有气了，我没气了'] },
    { id: 2, tips: '拖动头盔给男孩', says: ['talk1', '工地借的，安全第一'] },
    { id: 3, tips: '拖动篮子到自行车', says: ['talk1', '这是你的座，靠窗的'] },
    { id: 4, tips: '拖动红围巾给小狗', says: ['talk2', '汪，风一吹，我是队长'] },
    { id: 5, tips: '拖动墨镜给男孩', says: ['talk1', '太阳大，装也装得像'] },
    { id: 6, tips: '拖动帐篷到自行车', says: ['talk1', '晚上你站岗，我睡觉'] },
    { id: 7, tips: '拖动水壶到自行车', says: ['talk1', '一口我的，一口你的'] },
    { id: 8, tips: '拖动骨头到篮子', says: ['talk2', '汪，可以出发了，真的'] },
    { id: 9, tips: '点击车铃试试', says: ['talk1', '叮，前面的蚂蚁让一让'] },
  ],
  game: {
    road: picture(backdrop('meadow')),
    boySk: figure(boy, { at: [-240, -325], scale: 0.95 }),
    area_boy: area([170, 330], { at: [-245, -170] }),
    dogSk: figure(dog, { at: [240, -325], scale: 0.8 }),
    bike: group({
      frame: picture('icon:bicycle', { at: [0, -210], size: 280 }),
      after_1: loaded('icon:dashing-away', 110, -290, 60),
      after_8: loaded('icon:bone', 105, -95, 70),
      after_3: loaded('icon:basket', 105, -130, 100),
      after_6: loaded('tent', -110, -125, 110),
      after_7: loaded('waterBottle', -5, -225, 40, 20),
      after_10: loaded('icon:adhesive-bandage', -95, -285, 60),
      clickBox_9: touched('icon:bell', { at: [-22, -88], size: 70 }),
    }),
    area_role: area([290, 300], { at: [0, -190] }),
    area_dog: area([150, 250], { at: [245, -210] }),
    list: onTwoShelves({
      propBox_5: ['icon:sunglasses', '墨镜'],
      propBox_3: ['icon:basket', '篮子'],
      propBox_8: ['icon:bone', '骨头'],
      propBox_10: ['icon:adhesive-bandage', '创可贴'],
      propBox_2: [byItself({ look: 'builderHat' }), '头盔'],
      propBox_6: ['tent', '帐篷'],
      propBox_4: ['icon:scarf', '红围巾'],
      propBox_1: ['bicyclePump', '打气筒'],
      propBox_7: ['waterBottle', '水壶'],
    }),
  },
});
