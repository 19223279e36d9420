// Every year the beasts of the mountain choose the best one among them, and a small dragon dresses up his friend. She wins: as the best beast.

import { animal, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const girl = person('girl', {
  wears: 'nothing',
  hair: 'none',
  mood: 'happy',
  slots: {
    before_1: { wear: 'playsuit', color: 'green' },
    after_1: { wear: 'rags', color: 'brown', hidden },
    before_2: { hair: 'twinTails', color: 'brown' },
    after_2: { hair: 'tangled', color: 'red', hidden },
    after_3: { look: 'shell', hidden },
    after_4: { look: 'fangs', hidden },
    after_5: { look: 'longNails', hidden },
    after_6: { icon: 'draw:antler', at: 'head', size: 150, hidden },
    after_7: { look: 'freckles', hidden },
    after_8: { look: 'furryArms', hidden },
    after_9: { look: 'wings', hidden },
    after_10: { icon: 'fire', at: 'handRight', size: 90, hidden },
  },
  acts: {
    while: { motion: 'shout', mood: 'joy' },
    at_win: { motion: 'shout', mood: 'evil' },
    at_win3: { motion: 'laugh', mood: 'joy' },
  },
});
const beast = animal('dragon', {
  color: 'teal',
  mood: 'happy',
  acts: { while: { motion: 'clap', mood: 'joy' }, at_win3: { motion: 'still', mood: 'shocked' } },
});

export default propBoxScene({
  id: 30488,
  name: '小兽也来打扮',
  title: '把女孩打扮成小兽',
  loses: {},
  levelType: '变美',
  counts: true,
  view: { at: [0, -150], width: 740 },
  bubbles: { talk1: { at: [-10, 90], voice: 'girl' }, talk2: { at: [235, 20], tail: 'right', voice: 'monster' } },
  lines: {
    start: ['talk2', '今晚神兽大会，人不让进'],
    start2: ['talk1', '那你把我扮成小兽呗'],
    win: ['talk1', '嗷呜，像不像'],
    win2: ['', '第一名，最像神兽奖，是她'],
    win3: ['talk2', '我才第二，我可是真的'],
  },
  vain: { area_beast: ['talk2', '我天生就有，给她'], else: ['talk1', '给我呀，我还不够像'] },
  steps: [
    { id: 1, tips: '拖动树叶裙给女孩', says: ['talk1', '凉快，就是招蚂蚁'] },
    { id: 2, tips: '拖动梳子给女孩，把头发弄乱', says: ['talk1', '妈妈梳了一早上，白梳了'] },
    { id: 3, tips: '拖动龟壳给女孩', says: ['talk1', '好沉，难怪乌龟走得慢'] },
    { id: 4, tips: '拖动玉米给女孩', says: ['talk1', '两粒玉米当牙，饿了能吃'] },
    { id: 5, tips: '拖动辣椒给女孩', says: ['talk1', '十根手指，十根辣椒，别揉眼'] },
    { id: 6, tips: '右滑大树，拖动树枝给女孩', says: ['talk1', '头上长树了，鸟来看房了'] },
    { id: 7, tips: '拖动泥巴给女孩', says: ['talk1', '点两下就行，别糊满'] },
    { id: 8, tips: '双击草丛，拖动干草给女孩', says: ['talk1', '毛茸茸的，有点扎'] },
    { id: 9, tips: '拖动荷叶给女孩', says: ['talk1', '翅膀有了，飞不飞另说'] },
    { id: 10, tips: '拖动火把给女孩', says: ['talk1', '喷火我不会，举着行吗'] },
  ],
  game: {
    forest: picture(backdrop('forest')),
    branch: picture('tree', { stands: [-270, -250], size: 330 }),
    slideBox_tree: touched([230, 380], { at: [-270, -60] }),
    propBox_6: carried('antler', { at: [-250, -300], size: 120, hidden }),
    mainRole: figure(girl, { at: [-20, -460], scale: 1.15 }),
    area_role: area([250, 450], { at: [-20, -250] }),
    beastSk: figure(beast, { at: [235, -455], scale: 0.95 }),
    area_beast: area([190, 330], { at: [235, -300] }),
    doubleBox_grass: touched('grass', { stands: [290, -640], size: 150 }),
    propBox_8: carried('icon:sheaf-of-rice', { stands: [290, -560], size: 95, hidden }),
    propBox_1: carried('icon:leafy-green', { stands: [-325, -650], size: 84 }),
    propBox_2: carried('comb', { at: [-240, -615], size: 76, reach: [84, 84] }),
    propBox_3: carried('turtleShell', { stands: [-150, -650], size: 92 }),
    propBox_4: carried('icon:ear-of-corn', { stands: [-60, -650], size: 80 }),
    propBox_5: carried('icon:hot-pepper', { stands: [20, -650], size: 80 }),
    propBox_7: carried('soil', { at: [105, -620], size: 90, reach: [90, 80] }),
    propBox_9: carried('icon:lotus', { stands: [190, -650], size: 84 }),
    propBox_10: carried('icon:fire', { stands: [205, -555], size: 76 }),
    sun: picture(drawProp('cloud', {}), { at: [60, 260], size: 130 }),
  },
});
