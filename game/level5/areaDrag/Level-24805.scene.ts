// The emperor's inspector comes tonight in plain clothes. The innkeeper
// has eight pieces of silver, and the one in gold only plays him. One beggar wears an official's boots, but has found them at
// the door: they belong to the barefoot one beside him, whose shadow still wears the hat.

import { dot, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { board, ceiling, renovationScene, strawMat } from './renovation.scene.ts';

/**
 * Ground heights of the two rows. Mat, table and singer stand on the first, the innkeeper and the
 * people around him on the second. The singer's scale is 0.42 against 0.5 to 0.62 in front, so
 * depth comes from height and scale together.
 */
const [BACK, FRONT] = [-250, -445];

/**
 * Rows of five, four and five tiles. A tile is 29 wide on a step of 30 and 24 high on a step of
 * 15, so each lower row covers 9 of the one above. The middle row is moved by 15 to hide the
 * joints: its tile 2 starts at 75 and lies across the joint at 90. With one tile fewer it stays
 * inside the 149 of the other rows.
 */
const patch = drawing(() =>
  repeat(3, row =>
    repeat(5 - (row % 2), i => rect(i * 30 + (row % 2) * 15, row * 15, 29, 24, row % 2 ? '#7d87a8' : '#66708f', 8)),
  ),
);
/**
 * He has an act only for the losing spot 9 and for the line win. win2 is spoken by him too, but
 * has no act of its own.
 */
const host = person('scholar', {
  color: 'teal',
  mood: 'worried',
  slots: { abacus: { icon: 'abacus', at: 'handLeft', size: 90 } },
  acts: { at_9: { motion: 'scared', mood: 'shocked' }, at_win: { motion: 'bow', mood: 'happy' } },
});
/**
 * The beard has a slot with a name so that the act for spot 9 can hide it just as he admits to
 * being a player. Spot 9 has neither was nor becomes, so this act is what shows the change on him
 * when the level is lost.
 */
const actor = person('official', {
  color: 'gold',
  mood: 'smug',
  slots: {
    stuck: { look: 'longBeard', color: 'black' },
    fan: { icon: 'folding-hand-fan', at: 'handLeft', size: 120 },
  },
  acts: { at_9: { motion: 'bow', mood: 'shy', hides: ['stuck'] } },
});
/**
 * Builds the old man for both sides of spot 8. Being fed changes his mood, fills the bowl and
 * uncovers the token in his other hand, which has to stay hidden before that or it would give him
 * away. The bare feet are the same in both: they are the clue that goes with the beggar's gold
 * boots, and his line afterwards asks for the boots back.
 */
const guest = (fed: boolean) =>
  person('oldMan', {
    hair: 'balding',
    wears: 'rags',
    mood: fed ? 'smug' : 'hungry',
    pose: 'floor',
    shoes: 'none',
    slots: {
      bowl: { icon: fed ? 'steaming-bowl' : 'bowl-with-spoon', at: 'handRight', size: 100 },
      token: { icon: 'draw:token', at: 'handLeft', size: 110, hidden: !fed },
    },
  });
/** His boots are too good for him. */
const beggar = person('oldMan', {
  hair: 'messy',
  wears: 'rags',
  mood: 'shy',
  pose: 'floor',
  shoes: 'boots',
  shoeColor: 'gold',
  slots: { bowl: { icon: 'bowl-with-spoon', at: 'handRight', size: 100 } },
});
/** On the wall, once there is light: one of the two has more on his head than one sees. */
const shadow = (hasHat: boolean) =>
  drawing(
    () =>
      shape('-52,0,0 -46,-44 -20,-62 20,-62 46,-44 52,0,0', '#4a3558') +
      dot(0, -92, 40, '#4a3558') +
      (hasHat
        ? oval(-66, -122, 32, 9, '#4a3558') + oval(66, -122, 32, 9, '#4a3558') + rect(-36, -152, 72, 42, '#4a3558', 14)
        : shape('-38,-104,0 -46,-136,0 -18,-124,0 0,-148,0 18,-124,0 46,-136,0 38,-104,0', '#4a3558')),
    () => ({ x: -98, y: -152, width: 196, height: 152 }),
  );
/** Worth more as it is. */
const antique = collage(
  ['landscapeScroll', 0, 0, 130],
  [drawing(() => dot(0, 0, 9, '#b9a58a') + dot(24, 22, 6, '#b9a58a') + dot(-22, 30, 7, '#b9a58a')), 4, 0],
);
/**
 * Her one act goes with spot 5, the pipa that stands next to her. The pipa is a picture of its
 * own, not a slot, and keeps its place and size when mended, so the notes and her dancing show the
 * change.
 */
const singer = person('consort', { mood: 'bored', acts: { at_5: { motion: 'dance', mood: 'joy' } } });

/** Said to silver in the wrong place, and to an empty hand. */
const MEND = ['talk1', '银子往破的地方放，我心疼也得放'] as const;

/**
 * Eight pieces of silver serve spots 1 to 8; 9 is the losing one. Spot 8 starts hidden and is
 * brought by spot 2, so until the soup is better, silver for the old man lands on oldSk, an area
 * of the same 140 by 230, and before_8 answers. not_1 goes with the reaction that makes the bed
 * wait for the roof. The two shadows are tied to after_4, when the lanterns hang. Both drawings
 * declare the same 196 by 152 box, so at size 150 the bare head isn't scaled up against the one
 * with the hat.
 */
export default renovationScene({
  id: 24805,
  name: '客栈来了大人物',
  title: '装修客栈，找到钦差',
  TimerNum: 180,
  levelType: '动脑',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-15, -60], who: 'mainSk' },
    talk2: { at: [280, -60], who: 'actorSk', tail: 'right' },
    talk3: { at: [-260, -190], who: ['pa_8', 'new_8'] },
    talk5: { at: [-130, -200], who: 'beggarSk' },
    talk4: { at: [150, 60], who: 'singerSk', tail: 'right' },
  },
  lines: {
    start: ['talk1', '钦差今晚到，银子哪儿破补哪儿'],
    start2: ['talk1', '听说他爱装穷，可从来装不像'],
    wish_8: ['talk1', '门口那双官靴，咋自己走了'],
    not_1: ['talk1', '刚铺好又湿了，水哪来的'],
    win: ['talk3', '店挺好，就是没人给我搬凳子'],
    win2: ['talk1', '凳子劈了，给您煮面了'],
  },
  vain: {
    before_8: { oldSk: ['talk3', '银子不能吃，有热汤吗'] },
    after_8: { oldSk: ['talk3', '我吃饱了，银子留着修店'] },
    beggarSk: ['talk5', '靴子门口捡的，里面还热乎'],
    antique: ['talk1', '别补，虫子咬过的才叫古董'],
    before_5: { singerSk: ['talk4', '银子给我的琴，它就剩一根弦'] },
    after_5: { singerSk: ['talk4', '琴好了，银子补别处去'] },
    mainSk: ['talk1', '我这身就行，银子留给客人'],
    brought: MEND,
    else: [['talk1', '光摸没用，得拿银子补'], MEND],
  },
  tray: { what: drawProp('ingot', { color: 'grey' }), count: 8, size: 116 },
  behind: {
    inn: picture(backdrop('room', 'evening')),
    ceiling: ceiling(300),
    antique: picture(antique, { at: [30, 70], angle: 5 }),
    after_4: group(
      {
        shadow1: picture(shadow(true), { stands: [-280, -150], size: 150 }),
        shadow2: picture(shadow(false), { stands: [-120, -150], size: 150 }),
      },
      { opacity: 70, hidden: true },
    ),
  },
  spots: [
    {
      id: 1,
      tips: '拖动银子到地上的草席',
      stands: [-265, BACK],
      reach: [170, 130],
      was: [strawMat, 170],
      becomes: ['bed', 190],
      says: ['talk1', '这床，睡了就不想上朝'],
    },
    {
      id: 2,
      tips: '拖动银子到清汤上',
      stands: [-115, BACK],
      reach: [170, 160],
      was: group({
        table: picture('table', { stands: [-115, BACK], size: 160 }),
        soup: picture('icon:bowl-with-spoon', { at: [-115, -140], size: 70 }),
      }),
      becomes: group({
        table: picture('table', { stands: [-115, BACK], size: 160 }),
        fish: picture('steamedFish', { at: [-165, -145], size: 80 }),
        chicken: picture('roastChicken', { at: [-110, -135], size: 80 }),
        noodles: picture('icon:steaming-bowl', { at: [-55, -135], size: 70 }),
      }),
      says: ['talk1', '以前那碗是刷锅水，别声张'],
    },
    {
      id: 3,
      tips: '拖动银子到漏雨的屋顶',
      at: [-240, 230],
      was: ['leak', 110],
      becomes: picture(patch, { at: [-240, 315], size: 150 }),
      says: ['talk1', '不漏了，昨晚的客人是游走的'],
    },
    {
      id: 4,
      tips: '拖动银子到小油灯',
      at: [-100, 190],
      was: [collage(['wallShelf', 0, -22, 120], ['icon:diya-lamp', 0, 11, 70]), 120],
      becomes: group({
        one: picture('icon:red-paper-lantern', { at: [-130, 252], size: 90 }),
        two: picture('icon:red-paper-lantern', { at: [-40, 252], size: 90 }),
      }),
      says: ['talk1', '亮了，咋影子比人还阔气'],
    },
    {
      id: 7,
      tips: '拖动银子到歪掉的招牌',
      at: [100, 215],
      reach: [170, 110],
      was: group({
        sign: picture(board('客找', '#8a6a4a'), { at: [105, 215], size: 170, angle: -12 }),
      }),
      becomes: group({
        sign: picture(board('客栈', '#e0313a'), { at: [105, 215], size: 190 }),
        shine: picture('sparkles', { at: [190, 245], size: 70 }),
      }),
      says: ['talk1', '写成客找了，难怪客人老在找'],
    },
    {
      id: 6,
      tips: '拖动银子给驴',
      at: [285, 60],
      reach: [150, 150],
      under: {
        stable: picture('window', { at: [285, 65], size: 190 }),
      },
      was: ['icon:donkey', 130],
      becomes: ['horse', 170],
      says: ['talk1', '换了匹马，驴说工钱还没结'],
    },
    {
      id: 5,
      tips: '拖动银子到断弦的琵琶',
      stands: [106, -203],
      reach: [100, 170],
      was: [drawProp('pipa'), 90],
      becomes: group({
        pipa: picture('pipa', { stands: [106, -203], size: 90 }),
        notes: picture('notes', { at: [92, -10], size: 80 }),
      }),
      says: ['talk4', '一根弦弹五年，都当我弹棉花'],
    },
    {
      id: 8,
      tips: '先换好汤，再|拖动银子给光脚的老头',
      stands: [-290, FRONT],
      reach: [140, 230],
      hidden: true,
      was: figure(guest(false), { at: [-290, FRONT], scale: 0.54 }),
      becomes: figure(guest(true), { at: [-290, FRONT], scale: 0.54 }),
      says: ['talk3', '面不错，就是脚冷，靴子还我'],
    },
    {
      id: 9,
      errorTips: '您已游戏失败，穿金袍的不是钦差',
      at: [275, -290],
      reach: [150, 290],
      says: ['talk2', '我是唱戏的，演钦差十年了'],
    },
  ],
  body: {
    oldSk: area([140, 230], { at: [-290, -340] }),
    beggarSk: figure(beggar, { at: [-140, FRONT], scale: 0.5 }),
    singerSk: figure(singer, { at: [165, BACK], scale: 0.42 }),
    mainSk: figure(host, { at: [6, FRONT], scale: 0.62 }),
    actorSk: figure(actor, { at: [270, FRONT], scale: 0.62 }),
  },
});
