// A phone is taken apart and mended for a whole afternoon. It starts, and has one per cent left.
// What holds the cover comes off first, and is put back last.

import { dot, line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const HERE = [45, -120] as const;

const body = (inside: string) =>
  drawing(
    () => rect(-122, -215, 244, 430, '#3a3346', 34) + rect(-108, -200, 216, 400, '#2a2336', 24) + inside,
    () => ({ x: -125, y: -218, width: 250, height: 436 }),
  );
const black = body(line('-60,-160 -20,-190', '#574d6b', 10));
const open = drawing(
  () =>
    rect(-122, -215, 244, 430, '#8d8aa3', 34) +
    rect(-108, -200, 216, 400, '#2f8f6b', 22) +
    rect(-84, -20, 100, 190, '#3a3346', 10) +
    rect(34, -180, 56, 56, '#1f5f4a', 8) +
    dot(62, -152, 20, '#8fd4ff') +
    rect(-86, -176, 84, 50, '#1f5f4a', 6) +
    line('-60,-110 -60,-40', '#ffd04a', 5) +
    line('40,-100 40,60 90,60', '#ffd04a', 5) +
    [0, 1, 2, 3].map(i => rect(40 + (i % 2) * 28, 90 + Math.floor(i / 2) * 34, 18, 22, '#e8e4f5', 3)).join(''),
  () => ({ x: -125, y: -218, width: 250, height: 436 }),
);
const screen = body(
  rect(-108, -200, 216, 400, '#8fd4ff', 24) +
    dot(0, -40, 60, '#ffffff') +
    dot(-20, -52, 8, '#402a32') +
    dot(20, -52, 8, '#402a32') +
    line('-22,-26 0,-12 22,-26', '#402a32', 6),
);
const empty = body(
  rect(-46, -28, 92, 46, 'none', 8, 'stroke="#e8304f" stroke-width="8"') +
    rect(48, -16, 9, 22, '#e8304f', 3) +
    rect(-38, -20, 9, 30, '#e8304f'),
);
const noodle = drawing(() => line('-60,0 -40,-24 -20,6 0,-22 20,8 40,-20 60,4', '#ffdf8a', 13));

const master = person('oldMan', {
  wears: 'overalls',
  mood: 'smug',
  slots: { glasses: { look: 'glasses' } },
  acts: {
    while_each: { motion: 'nod', mood: 'happy' },
    at_win: { motion: 'handsOnHips', mood: 'smug' },
    at_win3: { motion: 'thumbsUp', mood: 'smug' },
  },
});
const girl = person('girl', {
  mood: 'cry',
  acts: {
    while_each: { motion: 'still', mood: 'shy' },
    at_win: { motion: 'jump', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});

export default toolJobScene({
  id: 27826,
  name: '手机开不了机',
  title: '让手机开机',
  levelType: '动脑',
  view: { at: [0, -80], width: 740 },
  bubbles: {
    talk1: { at: [-265, 35], voice: 'oldMan' },
    talk2: { at: [285, -30], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['talk2', '师傅，它一声不吭一整天了'],
    start2: ['talk1', '放这儿，我修过大哥大'],
    no_1: ['talk1', '先擦擦，黏得我手都甩不掉'],
    no_4: ['talk1', '胶还硬着，吹热了再撬'],
    no_5: ['talk1', '后盖没开，隔着墙修不了'],
    no_10: ['talk1', '电池还没装，盖啥盖'],
    no_11: ['talk1', '先把盖子粘回去'],
    no_2: ['talk1', '酒精还没干，先擦擦'],
    no_3: ['talk1', '螺丝还拧着呢'],
    no_6: ['talk1', '里面还有一根面条'],
    no_7: ['talk1', '里面还有大米，吹一吹'],
    no_8: ['talk1', '里面还有沙子，刷一刷'],
    no_9: ['talk1', '线还断着呢，先接上'],
    no_20: ['talk1', '卡还没放进卡托呢'],
    win: ['talk2', '亮了亮了，它冲我笑'],
    win2: ['talk2', '百分之一，又黑了'],
    win3: ['talk1', '修好八十，充电另算五块'],
  },
  vain: {
    card: ['talk1', '卡得坐着卡托进去'],

    else: ['talk2', '师傅，轻点，里面有我的猫'],
    brought: ['talk1', '不是用在这儿的，换个地方'],
  },
  tools: {
    alcohol: ['medicineBottle', '酒精'],
    cotton: [drawProp('foam', { color: '#ffd9e6' }), '棉片'],
    screwdriver: ['icon:screwdriver', '螺丝刀'],
    blower: ['hairDryer', '热风筒'],
    crowbar: ['crowbar', '撬棒'],
    tweezers: ['tweezers', '镊子'],
    brush: ['icon:paintbrush', '小刷子'],
    pump: ['bicyclePump', '气筒'],
    solder: ['welder', '电焊笔'],
    battery: ['icon:battery', '新电池'],
    glue: ['glue', '胶水'],
    card: [drawing(() => rect(-30, -40, 60, 80, '#ffd04a', 8) + rect(-16, -16, 32, 32, '#c99a2a', 5)), '电话卡'],
    tray: [drawing(() => rect(-46, -30, 92, 60, '#b9b4cc', 8) + rect(-28, -18, 56, 36, '#fff4de', 5)), '卡托'],
    ready: [drawing(() => rect(-46, -30, 92, 60, '#b9b4cc', 8) + rect(-28, -18, 56, 36, '#ffd04a', 5)), '装好的卡'],
  },
  places: { phone: '手机' },
  mixes: { ready: ['card', 'tray'] },
  steps: [
    {
      id: 1,
      takes: 'alcohol',
      onto: 'phone',
      works: 'pour',
      tips: '使用酒精',
      says: ['talk1', '擦掉三层，奶茶，指纹，还是奶茶'],
    },
    {
      id: 2,
      takes: 'cotton',
      onto: 'phone',
      works: 'rub',
      after: 1,
      tips: '使用棉片',
      says: ['talk2', '原来我的手机是黑的'],
    },
    {
      id: 3,
      takes: 'screwdriver',
      onto: 'phone',
      works: 'shake',
      after: 2,
      tips: '使用螺丝刀',
      says: ['talk1', '两颗螺丝，数好了，就两颗'],
    },
    {
      id: 4,
      takes: 'blower',
      onto: 'phone',
      works: 'shake',
      after: 3,
      tips: '使用热风筒',
      says: ['talk1', '吹到鸡蛋能熟，胶就软了'],
    },
    {
      id: 5,
      takes: 'crowbar',
      onto: 'phone',
      works: 'dab',
      after: 4,
      tips: '使用撬棒',
      says: ['talk1', '开了，你这里面够吃一顿'],
    },
    {
      id: 6,
      takes: 'tweezers',
      onto: 'phone',
      works: 'dab',
      after: 5,
      tips: '使用镊子',
      says: ['talk2', '面条，是上次边吃边聊'],
    },
    {
      id: 7,
      takes: 'pump',
      onto: 'phone',
      works: 'hit',
      after: 5,
      tips: '使用气筒',
      says: ['talk2', '大米，是上次进水埋米缸里'],
    },
    {
      id: 8,
      takes: 'brush',
      onto: 'phone',
      works: 'rub',
      after: 5,
      tips: '使用小刷子',
      says: ['talk2', '沙子，是上次给海浪打电话'],
    },
    {
      id: 9,
      takes: 'solder',
      onto: 'phone',
      works: 'dab',
      after: [6, 7, 8],
      tips: '使用电焊笔',
      says: ['talk1', '线接上了，我这胡子也焦了'],
    },
    {
      id: 10,
      takes: 'battery',
      onto: 'phone',
      after: 9,
      tips: '使用新电池',
      says: ['talk1', '全新的，刚从库房躺了八年'],
    },
    {
      id: 11,
      takes: 'glue',
      onto: 'phone',
      works: 'dab',
      after: 10,
      tips: '使用胶水',
      says: ['talk1', '粘上了，多出来一颗螺丝，送你'],
    },
    {
      id: 14,
      takes: 'ready',
      onto: 'phone',
      unless: [11],
      tips: '拖动电话卡到卡托，拖动装好的卡到手机',
      says: ['talk1', '都装好了，闭上眼，按开机'],
    },
    {
      id: 13,
      trap: true,
      takes: 'tray',
      onto: 'phone',
      errorTips: '您已操作失败，不能直接使用卡槽',
      says: ['talk1', '卡托进去了，卡还在我手里'],
    },
  ],
  game: {
    street: picture(backdrop('shop')),
    master: figure(master, { at: [-265, -345], scale: 0.86 }),
    girl: figure(girl, { at: [290, -345], scale: 0.8 }),
    table: picture('table', { stands: [45, -352], size: [330, 70] }),
    lying: group(
      {
        before_5: picture(black),
        from5to11: picture(open, { hidden }),
        after_11: picture(black, { hidden }),
        after_win: picture(screen, { hidden }),
        after_win2: picture(empty, { hidden }),
        after_win3: picture(black, { hidden }),
        from10to11: picture('icon:battery', { at: [-34, -74], size: 130, hidden }),
      },
      { at: HERE },
    ),
    before_11: group({
      after_5b: group(
        {
          before_6: picture(noodle, { at: [10, 130] }),
          before_7: picture('icon:cooked-rice', { at: [-30, -80], size: 90 }),
          before_8: picture('soil', { at: [60, -150], size: 110 }),
        },
        { at: HERE, hidden },
      ),
    }),
    before_2: picture('stain', { at: [60, -60], size: 180, opacity: 230 }),
    after_2: picture('sparkles', { at: [130, 60], size: 70, hidden }),
    phone: area([280, 460], { at: HERE }),
  },
});
