// Monsters are back from their holidays and wait for their luggage. The last suitcase snores: in it sleeps the pilot who ought
// to have flown them.

import { dot, rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { type Actor, backdrop, collage, figure, group, picture, triesLeft } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { inTurn } from './turns.scene.ts';

const belt = drawing(
  () =>
    rect(-400, -40, 800, 80, '#4a4560', 12) +
    repeat(14, i => rect(-392 + i * 58, -34, 50, 56, '#5d5876', 6)) +
    repeat(9, i => dot(-360 + i * 90, 34, 14, '#8f8aa0')),
);
const suitcase = (what: Parameters<typeof carried>[0], size = 130) =>
  carried(what, { at: [-200, -520], size, hidden: true });
const stands = (who: Actor, x: number, y: number, scale = 0.5) => figure(who, { at: [x, y], scale });
const spot = (x: number, y: number) => touched([150, 250], { at: [x, y + 120] });
const door = (x: number, color: '#6b5a8f' | '#8fc7ee' | '#f2a94b') =>
  touched(drawProp('door', { color }), { stands: [x, 30], size: 150 });

export default eventScene({
  id: 31191,
  name: '传送带别漏了',
  title: '把行李送到主人手里',
  loses: { at: 10, back: 'mistake' },
  levelType: '动脑',
  view: { at: [0, -130], width: 740 },
  messageAt: [0, 340],
  bubbles: {
    belt: { at: [-200, -430], voice: 'woman' },
    a: { at: [-290, -60], voice: 'woman' },
    b: { at: [-100, -60], voice: 'woman' },
    c: { at: [90, -60], tail: 'right', voice: 'oldMan' },
    d: { at: [280, -60], tail: 'right', voice: 'ghost' },
    e: { at: [-240, 270], voice: 'man' },
    f: { at: [0, 270], voice: 'boy' },
    g: { at: [240, 270], tail: 'right', voice: 'man' },
    h: { at: [280, -330], tail: 'right', voice: 'boy' },
  },
  ...inTurn(
    [
      {
        to: 'witch',
        asks: ['belt', '一口锅，外面还冒泡'],
        tips: '拖动锅给女巫',
        says: ['a', '汤洒了一路，海关都睡着了'],
      },
      {
        to: 'mermaid',
        asks: ['belt', '一箱水，里面还有鱼'],
        tips: '拖动鱼缸给美人鱼',
        says: ['b', '这是我表弟，不算超重'],
      },
      {
        to: 'vampire',
        test: 9,
        asks: ['belt', '一个长箱子，自带枕头'],
        tips: '点击左边的门，拖动棺材给吸血鬼',
        says: ['e', '头等舱的床，不如自己带'],
      },
      {
        to: 'santa',
        asks: ['belt', '一大袋，全是别人的名字'],
        tips: '拖动袋子给圣诞老人',
        says: ['c', '去海边也忘不了上班'],
      },
      {
        to: 'ghost',
        asks: ['belt', '空箱子，特别轻，还叹气'],
        tips: '拖动空箱子给女鬼',
        says: ['d', '我就带了点寂寞'],
      },
      {
        to: 'snowman',
        test: 10,
        asks: ['belt', '这个箱子冻手，快来拿'],
        tips: '点击中间的门，拖动冰块给雪人',
        says: ['f', '我去了趟海南，瘦了八十斤'],
      },
      { to: 'dog', asks: ['belt', '一根骨头，贴着易碎'], tips: '拖动骨头给小狗', says: ['h', '汪，托运费比骨头贵'] },
      {
        to: 'pilot',
        test: 11,
        asks: ['belt', '最后一个，怎么在打呼噜'],
        tips: '点击右边的门，拖动打呼噜的箱子给机长',
        says: ['g', '副驾驶找着了，那昨晚谁开的'],
      },
    ],
    {
      start: ['belt', '妖怪航班到了，请认领行李'],
      miss_witch: ['a', '我的会冒泡，这个不会'],
      miss_mermaid: ['b', '干的我不要'],
      miss_vampire: ['e', '不是这个，快关门，晒'],
      miss_santa: ['c', '上面没写我的名字'],
      miss_ghost: ['d', '太沉了，我手都穿过去了'],
      miss_snowman: ['f', '热的，拿走拿走'],
      miss_dog: ['h', '汪，闻着不像'],
      miss_pilot: ['g', '我的箱子会喘气'],
      not_3: ['belt', '主人怕光，在左边门里'],
      not_6: ['belt', '主人怕热，在中间门里'],
      not_8: ['belt', '机组的，在右边门里'],
      lose: ['belt', '送错三件，全拉去仓库了'],
      win: ['h', '汪，是我开的'],
    },
    [
      { id: 9, tips: '点击左边的门', says: ['e', '轻点开，太阳下山没'] },
      { id: 10, tips: '点击中间的门', says: ['f', '快关上，冷气跑了'] },
      { id: 11, tips: '点击右边的门', says: ['g', '嘘，机组休息室'] },
    ],
  ),
  game: {
    hall: picture(backdrop('office')),
    after_9: group(
      {
        room1: picture(drawProp('door', { open: 1 }), { stands: [-240, 30], size: 190 }),
        vampireSk: stands(person('vampire'), -228, 36, 0.4),
      },
      { hidden: true },
    ),
    after_10: group(
      {
        room2: picture(drawProp('door', { open: 1 }), { stands: [0, 30], size: 190 }),
        snowmanSk: picture(collage(['snowmanBody', 0, 0, 100], ['snowmanHead', 0, 62, 56]), { stands: [12, 40] }),
      },
      { hidden: true },
    ),
    after_11: group(
      {
        room3: picture(drawProp('door', { open: 1 }), { stands: [240, 30], size: 190 }),
        pilotSk: stands(person('captain'), 252, 36, 0.4),
      },
      { hidden: true },
    ),
    witchSk: stands(person('witch', { slots: { shades: { look: 'sunglasses' } } }), -290, -310),
    mermaidSk: stands(person('mermaid', { mood: 'happy' }), -100, -310),
    santaSk: stands(person('santa', { wears: 'shorts' }), 90, -310),
    ghostSk: stands(person('ghost'), 280, -310),
    dogSk: stands(animal('dog', { mood: 'happy' }), 300, -500, 0.36),
    witch: spot(-290, -310),
    mermaid: spot(-100, -310),
    santa: spot(90, -310),
    ghost: spot(280, -300),
    vampire: touched([140, 220], { at: [-230, 130] }),
    snowman: touched([140, 220], { at: [10, 130] }),
    pilot: touched([140, 220], { at: [250, 130] }),
    darkDoor: door(-240, '#6b5a8f'),
    coldDoor: door(0, '#8fc7ee'),
    crewDoor: door(240, '#f2a94b'),
    belt0: picture(belt, { at: [0, -600] }),
    dog: touched([110, 150], { at: [312, -430] }),
    come1: suitcase('cauldron'),
    come2: suitcase('fishTank', 150),
    come3: suitcase('coffin', 110),
    come4: suitcase('sack'),
    come5: suitcase('suitcase', 110),
    come6: suitcase('iceBlock'),
    come7: suitcase('icon:bone'),
    come8: suitcase(collage(['suitcase', 0, 0, 120], ['icon:zzz', 60, 60, 70])),
    tries: triesLeft(10),
  },
});
