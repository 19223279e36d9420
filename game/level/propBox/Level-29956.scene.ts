// The man who ate eleven bowls of rice is hungry again. Today he makes do with whatever people say that others have eaten.

import { person } from '../../../art/index.ts';
import { area, backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { carried, propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden }) as const;
const eats = { motion: 'eat', pose: 'desk' } as const;

const glutton = person('man', {
  wears: 'tshirt',
  color: 'yellow',
  pose: 'desk',
  mood: 'hungry',
  slots: {
    gourd: held('draw:bitterGourd', 130),
    egg: held('egg'),
    ink: held('fountain-pen'),
    grass: held('herb', 130),
    weight: held('draw:scaleWeight'),
    pill: held('pill'),
    stove: held('draw:hotpot', 130),
    crab: held('crab'),
    ticket: held('receipt'),
    porridge: held('draw:porridge'),
    dust: held('dashing-away'),
  },
  acts: {
    animation: { motion: 'lookAround', pose: 'desk', mood: 'hungry' },
    while_1: { ...eats, mood: 'cry', shows: ['gourd'] },
    while_2: { ...eats, mood: 'sad', shows: ['egg'] },
    while_3: { ...eats, mood: 'smug', shows: ['ink'] },
    while_4: { ...eats, mood: 'happy', shows: ['grass'] },
    while_5: { ...eats, mood: 'dizzy', shows: ['weight'] },
    while_6: { ...eats, mood: 'happy', shows: ['pill'] },
    while_7: { ...eats, mood: 'love', shows: ['stove'] },
    while_8: { ...eats, mood: 'shocked', shows: ['crab'] },
    while_9: { ...eats, mood: 'angry', shows: ['ticket'] },
    while_10: { ...eats, mood: 'love', shows: ['porridge'] },
    while_11: { ...eats, mood: 'disgusted', shows: ['dust'] },
    at_win: { motion: 'sleep', pose: 'desk', mood: 'happy' },
    at_win3: { motion: 'still', pose: 'desk', mood: 'shocked' },
  },
});
const girl = person('woman', {
  wears: 'apron',
  color: 'pink',
  mood: 'happy',
  acts: { while_10: { motion: 'handsOnHips', mood: 'smug' }, at_win2: { motion: 'wave', mood: 'joy' } },
});
const rice = (x: number, y: number) => picture('rice', { stands: [x, y], size: 92 });

export default propBoxScene({
  id: 29956,
  name: '大胃王又饿了',
  title: '给他找点别人吃过的',
  loses: { at: 'end' },
  levelType: '动脑',
  counts: true,
  view: { at: [0, -80], width: 740 },
  bubbles: {
    talk1: { at: [-60, 105], voice: 'man' },
    talk2: { at: [235, 95], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '又饿了，别人都吃过啥'],
    start2: ['talk1', '吃苦吃灰，给我也来点'],
    win: ['talk1', '吃得真饱，一样正经菜没有'],
    win2: ['talk2', '来了来了，菜上齐了'],
    win3: ['talk2', '一共十一个，吃不完得打包'],
  },
  vain: {
    area_nv: ['talk2', '我不吃，他才是饭桶'],
    else: ['talk1', '往我嘴里放，别客气'],
  },
  steps: [
    { id: 1, tips: '拖动苦瓜给男人', says: ['talk1', '吃得苦中苦，想我妈了'] },
    { id: 2, tips: '拖动零分试卷边上的鸭蛋给男人', says: ['talk1', '考试吃鸭蛋，头一回吃热的'] },
    { id: 3, tips: '拖动钢笔给男人', says: ['talk1', '肚子里总算有点墨水了'] },
    { id: 4, tips: '左滑小马，拖动它身后的草给男人', says: ['talk1', '好马不吃回头草，我又不是马'] },
    { id: 5, tips: '拖动秤砣给男人', says: ['talk1', '吃了秤砣，铁了心再来一碗'] },
    { id: 6, tips: '拖动定心丸给男人', says: ['talk1', '定心丸下肚，天塌了先吃饭'] },
    { id: 7, tips: '双击打开柜子，拖动小灶给男人', says: ['talk1', '老师给我开的小灶，真香'] },
    { id: 8, tips: '拖动螃蟹给男人', says: ['talk1', '第一个吃螃蟹的人，嘴疼'] },
    { id: 9, tips: '拖动罚单给男人', says: ['talk1', '吃了张罚单，两百块一口'] },
    { id: 10, tips: '拖动软饭给男人', says: ['talk2', '软饭好吃吧，吃完把碗洗了'] },
    { id: 11, tips: '点击风扇，拖动灰给男人', says: ['talk1', '跑第二名的，一路都吃灰'] },
  ],
  game: {
    restaurant: picture(backdrop('restaurant')),
    paper: picture('icon:page-facing-up', { at: [-280, 210], size: 130 }),
    zero: words('0', { letters: 64, color: '#d8323f' }, { at: [-280, 205] }),
    propBox_2: carried('icon:egg', { at: [-230, 140], size: 84 }),
    propBox_9: carried('icon:receipt', { at: [110, 220], size: 90 }),
    girlSk: figure(girl, { at: [245, -440], scale: 0.98 }),
    area_nv: area([180, 430], { at: [250, -240] }),
    mainRole: figure(glutton, { at: [-70, -455], scale: 1.15 }),
    table: picture('table', { stands: [-70, -510], size: [470, 220] }),
    bowls: picture('dishPile', { stands: [-240, -300], size: 110 }),
    rice1: rice(60, -300),
    area_role: area([330, 330], { at: [-70, -150] }),
    propBox_11: carried('icon:dashing-away', { at: [-215, -70], size: 90, hidden }),
    clickBox_fan: touched('fan', { stands: [-310, -180], size: 110 }),
    propBox_4: carried('icon:herb', { stands: [-290, -545], size: 90, hidden }),
    slideBox_horse: touched('icon:horse', { stands: [-290, -560], size: 130 }),
    propBox_7: carried('hotpot', { stands: [300, -545], size: 90, hidden }),
    doubleBox_7: touched('nightstand', { stands: [300, -650], size: 110 }),
    propBox_1: carried('bitterGourd', { stands: [-200, -650], size: 90 }),
    propBox_3: carried('icon:fountain-pen', { stands: [-110, -650], size: 84 }),
    propBox_5: carried('scaleWeight', { stands: [-20, -650], size: 84 }),
    propBox_6: carried('icon:pill', { stands: [70, -650], size: 80 }),
    propBox_8: carried('icon:crab', { stands: [155, -650], size: 90 }),
    propBox_10: carried('porridge', { at: [175, -235], size: 95, reach: [110, 100] }),
  },
});
