// The voice of a man's satnav sits beside him one night. She has asked him to turn round for eight years, and whatever he does, she finds a new way.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const hidden = true;
const [HERS, HIS, SEAT] = [-195, 200, -500];
const wheel = { icon: 'draw:steeringWheel', at: 'handLeft', size: 150, dx: 20, dy: 20 } as const;

const guide = {
  wears: 'suit',
  color: 'navy',
  hair: 'bun',
  pose: 'desk',
} as const;
const woman = person('woman', {
  ...guide,
  mood: 'neutral',
  slots: {
    headphones: { look: 'headphones' },
    after_2: { icon: 'icon:handbag', at: 'handRight', size: 110, hidden },
    after_4: { icon: 'icon:ribbon', at: 'head', size: 90, hidden },
    after_5: { icon: 'icon:spider', at: 'chest', size: 80, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    at_3: { motion: 'coverEyes', mood: 'disgusted' },
    at_5: { motion: 'scared', mood: 'shocked' },
    at_8: { motion: 'dance', mood: 'joy' },
    at_9: { motion: 'shake', mood: 'dizzy' },
  },
});
const driver = person('man', {
  pose: 'desk',
  hair: 'messy',
  mood: 'worried',
  slots: { wheel },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    right: { motion: 'lookAround', mood: 'smug' },
    at_3: { motion: 'eat', mood: 'happy' },
    at_8: { motion: 'coverEars', mood: 'cry' },
    at_9: { motion: 'scared', mood: 'shocked' },
  },
});
const armrest = drawing(
  () => rect(0, 0, 110, 190, '#7a4f63', 30) + rect(8, 8, 94, 60, '#94657b', 24) + rect(38, 84, 34, 8, '#5d3a4b', 4),
  () => ({ x: 0, y: 0, width: 110, height: 190 }),
);
const beats = component('NodeAnimation', { motion: 'beat', size: 12, seconds: 1.2 });

export default partInfoScene({
  id: 31513,
  name: '副驾坐着谁',
  title: '摆脱副驾上的女人',
  levelType: '动脑',
  view: { at: [0, -130], width: 740 },
  bubbles: {
    talk1: { at: [205, 5], tail: 'right', voice: 'man' },
    talk2: { at: [-205, 20], voice: 'woman' },
    // once they have changed seats
    talk3: { at: [-205, 5], voice: 'man' },
    talk4: { at: [205, 20], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk2', '前方三百米，请掉头'],
    start2: ['talk1', '谁在说话，我车上就我一个人呀'],
    more: ['talk2', '已为您重新规划路线，请掉头'],
    more_2: ['talk2', '您已偏航，我也偏了一下'],
    more_3: ['talk2', '路线已更新，我还在副驾'],
    not_7: ['talk1', '让她开，再让我挣扎一下'],
    win: ['talk4', '您已到达目的地，用时八年'],
    win2: ['talk3', '原来我家就在你说的掉头那儿'],
    lose: ['talk2', '您已驶入河中，请掉头'],
    her: ['talk2', '请勿与导航聊天'],
    him: ['talk1', '我开得好好的，她非让我掉头'],
  },
  vain: {
    nvNode: 'her',
    nanBox: { nvNode: ['talk1', '中间有扶手挡着，挤不过去'], else: 'him' },
    sweetPotatoBox: { nvNode: ['talk2', '导航不吃碳水'] },
    gasCanBox: { nvNode: ['talk2', '我用电，您的车才用油'] },
  },
  steps: [
    { id: 1, tips: '下滑拉杆', says: ['talk2', '前方是天花板，请坐直'] },
    { id: 2, tips: '拖动包给女人', says: ['talk2', '包里有张地图，比我老'] },
    { id: 3, tips: '上滑男人的口袋，拖动红薯给男人', says: ['talk2', '车内起雾，请开窗绕行'] },
    { id: 4, tips: '左滑男人的袖子，拖动蝴蝶结给女人', says: ['talk2', '视野良好，您还是开错了'] },
    { id: 5, tips: '拖动蜘蛛给女人', says: ['talk2', '前方有障碍，八条腿'] },
    { id: 6, tips: '点击打开储物盒，拖动油桶到油表', says: ['talk2', '油已加满，够您再错八年'] },
    { id: 7, tips: '上滑扶手，拖动男人到副驾', says: ['talk3', '行行行，你行你来开'] },
    { id: 8, errorTips: '您已游戏失败，不能拖动钱给女人', says: ['talk2', '收到打赏，下面为您唱首歌'] },
    { id: 9, errorTips: '您已游戏失败，不能拖动符咒给女人', says: ['talk2', '信号丢失，请凭感觉直行'] },
  ],
  game: {
    car: picture(backdrop('carInside', 'evening')),
    spider: picture('icon:spider-web', { at: [-300, 250], size: 120 }),
    nvSk: figure(woman, { at: [HERS, SEAT], scale: 1.1 }),
    nvNode: area([260, 380], { at: [HERS, -270] }, { click: area([0, 0]) }),
    after_7: group(
      {
        drives: figure(
          person('woman', {
            ...guide,
            mood: 'smug',
            slots: { headphones: { look: 'headphones' }, wheel },
            acts: { animation: 'drive' },
          }),
          { at: [HIS, SEAT], scale: 1.1 },
        ),
        rides: figure(person('man', { pose: 'desk', hair: 'messy', mood: 'shy' }), { at: [HERS, SEAT], scale: 1.1 }),
      },
      { hidden },
    ),
    dashboard: picture(drawProp('counter', { color: 'plum' }), { at: [0, -600], size: [900, 300] }),
    gauge: picture('icon:fuel-pump', { at: [310, -500], size: 100, has: [beats] }),
    gaugeNode: area([130, 130], { at: [320, -500] }),
    glove2: picture(drawProp('carton', { open: 1 }), { stands: [-280, -655], size: 130, hidden }),
  },
  boxes: {
    nanBox: figure(driver, { at: [HIS, SEAT], scale: 1.1 }, { move: area([0, 0]) }),
    coverBox: touched(armrest, { at: [0, -370] }),
    pocketBox: touched('icon:roasted-sweet-potato', { at: [262, -345], size: 80 }),
    sleeveBox: touched('icon:ribbon', { at: [110, -305], size: 80 }),
    barBox: touched('pointsLever', { at: [-305, -430], size: 100 }),
    bagBox: carried('icon:handbag', { at: [-60, -560], size: 110 }),
    spiderBox: carried('icon:spider', { at: [-300, 215], size: 90 }),
    sweetPotatoBox: carried('icon:roasted-sweet-potato', { at: [260, -350], size: 90, hidden }),
    hairTieBox: carried('icon:ribbon', { at: [110, -330], size: 90, hidden }),
    gasCanBox: carried('gasCan', { stands: [-280, -600], size: 100, hidden }),
    boxBox: touched('carton', { stands: [-280, -655], size: 130 }),
    paperMoneyBox: carried('banknotes', { at: [80, -570], size: 100 }),
    charmBox: carried('talisman', { at: [200, -590], size: 80 }),
  },
});
