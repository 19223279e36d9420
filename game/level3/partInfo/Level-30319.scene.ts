// An evil immortal is at the door, and a boy hero upgrades all that
// he has. Nobody can beat him then, and his homework has grown, too.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { HERO, heroSlots } from './myths.scene.ts';
import { carried, landing, trayScene } from './partInfo.scene.ts';

type XY = readonly [number, number];
const FLOOR = -445;
const BACK = -240;
const hidden = true;

/** A thing, and the better one that it becomes. */
const upgrade = (
  id: number,
  stands: XY,
  [before, small]: readonly [Parameters<typeof picture>[0], number],
  [after, large]: readonly [Parameters<typeof picture>[0], number],
) => ({
  [`before_${id}`]: picture(before, { stands, size: small }),
  [`after_${id}`]: picture(after, { stands, size: large, hidden }),
});
const by = { voice: 'boy', speaks: [-70, -95] } as const;

const hero = person('boy', {
  ...HERO,
  mood: 'worried',
  slots: {
    ...heroSlots,
    after_10: { icon: 'draw:aura', at: 'behind', size: 330, hidden },
    after_11: { icon: 'draw:spear', at: 'handLeft', size: 240, turn: 32, hidden },
    after_14: { icon: 'draw:spear', at: 'handLeft', size: 240, turn: 32, hidden },
    after_13: { look: 'roundBelly', hidden },
    new_13: { look: 'puffyCheeks', hidden },
  },
  acts: {
    right: { motion: 'happy', mood: 'joy' },
    at_13: { motion: 'eat', mood: 'shy' },
    at_lose: { motion: 'scared', mood: 'scared' },
    at_win: { motion: 'happy', mood: 'angry' },
    kicks: { motion: 'attack', mood: 'angry', shows: ['after_11'] },
    rests: { motion: 'handsOnHips', mood: 'smug' },
    flies: { motion: 'flung', mood: 'shocked' },
  },
});
const immortal = person('official', {
  color: 'purple',
  hairColor: 'grey',
  mood: 'evil',
  slots: { beard: { look: 'longBeard', color: 'white' }, whisk: { icon: 'draw:whisk', at: 'handRight', size: 170 } },
  acts: {
    animation: 'knock',
    at_12: { motion: 'handsOnHips', mood: 'smug' },
    at_lose: { motion: 'argue', mood: 'angry' },
    flies: { motion: 'flung', mood: 'shocked' },
    strikes: { motion: 'attack', mood: 'evil', loop: false },
    at_win: { motion: 'scared', mood: 'shocked' },
  },
});
const floats = component('NodeAnimation', { size: 7, seconds: 1.8 });

export default trayScene({
  id: 30319,
  name: '哪吒升级备战',
  title: '把宝贝都升级，再开门迎战',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  view: { at: [0, -190], width: 750 },
  bubbles: {
    talk1: { at: [-280, -95], who: 'human2', voice: 'oldMan' },
    talk2: { at: [-70, -95], who: 'mainSk' },
    talk3: { at: [-120, -70], who: 'human2', voice: 'oldMan' },
  },
  lines: {
    start: ['talk1', '小英雄，我找你来了', 2.5],
    start2: ['talk2', '坏仙人法宝多，我的可不能差', 2.5],
    no_10: ['talk2', '枪太沉，吃了仙丹才拿得动'],
    lose: ['talk3', '对付你，我一只手就够了', 2.5],
    win: ['talk2', '坏仙人，看枪', 1.5],
    win2: ['talk3', '别呀，我是来帮你写作业的'],
    feast: ['talk2', '奶酪升级，够吃一年'],
    none: ['talk2', '箭头用光了，拿什么开门'],
  },
  vain: {
    human2: ['talk1', '快开门，我连笔都带来了'],
    after_13: { elixirBox: ['talk2', '肚子都撑圆了，仙丹也白搭'] },
  },
  tray: { what: 'icon:up-arrow', count: 10, size: 88 },
  steps: [
    {
      id: 1,
      tips: '拖动升级箭头到葫芦',
      area: [100, 120, { at: [60, 115] }],
      who: 'mainSk',
      says: '葫芦升级，吐了颗仙丹',
      ...by,
    },
    {
      id: 2,
      tips: '拖动升级箭头到轮胎',
      area: [105, 120, { at: [70, -385] }],
      who: 'mainSk',
      says: '轮胎升级，这下不怕堵车',
      ...by,
    },
    {
      id: 3,
      tips: '拖动升级箭头到小猫',
      area: [110, 130, { at: [65, -180] }],
      who: 'mainSk',
      says: '小猫升级，还是只要罐头',
      ...by,
    },
    {
      id: 4,
      tips: '拖动升级箭头到小鱼',
      area: [110, 110, { at: [185, 115] }],
      who: 'mainSk',
      says: '小鱼升级，鱼缸不够住了',
      ...by,
    },
    {
      id: 5,
      tips: '拖动升级箭头到凳子',
      area: [130, 160, { at: [295, -165] }],
      who: 'mainSk',
      says: '凳子升级，坐着都威风',
      ...by,
    },
    {
      id: 6,
      tips: '拖动升级箭头到木棍',
      area: [110, 140, { at: [310, -375] }],
      who: 'mainSk',
      says: '木棍升级，是杆长枪',
      ...by,
    },
    {
      id: 7,
      tips: '拖动升级箭头到作业本',
      area: [110, 120, { at: [190, -385] }],
      who: 'mainSk',
      says: '手滑了，这个能退吗',
      ...by,
    },
    {
      id: 8,
      tips: '拖动升级箭头到奶酪',
      area: [110, 100, { at: [-90, 175] }],
      who: 'mainSk',
      says: '奶酪升级，老鼠都搬家了',
      ...by,
    },
    {
      id: 9,
      tips: '拖动升级箭头到老鼠',
      area: [100, 100, { at: [180, -195] }],
      who: 'mainSk',
      says: '老鼠升级，成牛了',
      ...by,
    },
    { id: 10, tips: '拖动仙丹给哪吒', who: 'mainSk', says: '浑身发热，像穿了秋裤', ...by },
    { id: 11, after: 10, tips: '拖动长枪给哪吒', who: 'mainSk', says: '枪在手，腰板都直了', ...by },
    {
      id: 12,
      tips: '全部升级后，|拖动升级箭头到门上',
      area: [60, 420, { at: [-187, -230] }],
      who: 'mainSk',
      says: '门也升级，自动的',
      ...by,
    },
    {
      id: 13,
      tips: '',
      errorTips: '您已游戏失败，不能拖动升级箭头给哪吒',
      area: [150, 300, { at: [-70, -300] }],
      who: 'mainSk',
      says: '升了一级，全升在肚子上',
      ...by,
    },
    { id: 14, tips: '', who: 'mainSk', says: '枪在手，可肚子先到', ...by },
  ],
  game: {
    room: picture(backdrop('palace')),
    shelf1: picture('wallShelf', { at: [125, 45], size: 250 }),
    shelf2: picture('wallShelf', { at: [-70, 110], size: 215 }),
    ...upgrade(1, [60, 60], ['gourd', 60], ['gourd', 90]),
    ...upgrade(4, [185, 60], ['fishTank', 92], ['icon:dragon', 140]),
    ...upgrade(8, [-90, 125], ['icon:cheese-wedge', 70], ['icon:cheese-wedge', 125]),
    ...upgrade(5, [295, BACK], ['stool', 90], ['throne', 150]),
    ...upgrade(3, [65, BACK], ['icon:cat', 90], ['icon:tiger', 170]),
    rat: group({ ...upgrade(9, [0, 0], ['icon:mouse', 80], ['icon:ox', 150]) }, { at: [180, BACK] }),
    ...landing(
      { human2: figure(immortal, { at: [-285, FLOOR], scale: 0.7 }) },
      12,
      FLOOR - 20,
      backdrop('ancientStreet'),
    ),
    mainSk: figure(hero, { at: [-70, FLOOR + 5], scale: 0.85 }),
    ...upgrade(2, [70, FLOOR], [drawProp('tyre', { full: 1 }), 100], ['fireWheel', 125]),
    before_7: picture('exerciseBook', { stands: [190, FLOOR], size: 72 }),
    after_7: group(
      Object.fromEntries(
        Array.from({ length: 7 }, (_, i) => [
          `book${i}`,
          picture('exerciseBook', {
            at: [190 + ((i * 5) % 3) * 7 - 7, FLOOR + 156 - i * 22],
            size: [84, 60],
            angle: (i % 3) * 5 - 5,
          }),
        ]),
      ),
      { hidden },
    ),
    before_6: picture('stick', { at: [310, -375], size: 100 }),
    mainNode: area([170, 330], { at: [-70, -290] }),
  },
  boxes: {
    elixirBox: carried('elixir', { at: [60, 200], size: 84, hidden, has: [floats] }),
    spearBox: carried('spear', { at: [300, -360], size: 150, reach: [110, 160], hidden }),
  },
});
