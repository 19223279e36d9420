// A girl warms her flat to 25 degrees. Her flatmate is a snowman; he looks for a cool place, and finds one.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const burns = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 0.7 });
const HIS_PLACE = [245, -340] as const;

const snowman = (melted: number) =>
  drawing(() => {
    const [wide, high] = [1 + melted * 0.25, 1 - melted * 0.28];
    return (
      `<g transform="scale(${wide} ${high})">` +
      dot(0, -62, 76, '#cfe2f7') +
      dot(-4, -66, 70, '#ffffff') +
      dot(0, -180, 58, '#cfe2f7') +
      dot(-3, -183, 53, '#ffffff') +
      dot(-20, -194, 7, '#402a32') +
      dot(20, -194, 7, '#402a32') +
      shape('-2,-184 52,-176 -2,-166', '#ff8f3d') +
      line(melted > 0.3 ? '-16,-148 0,-154 16,-148' : '-18,-154 0,-144 18,-154', '#402a32', 5) +
      line('-48,-128 0,-116 48,-128', '#e8304f', 18) +
      rect(-42, -246, 84, 14, '#3a3346', 6) +
      rect(-28, -292, 56, 50, '#3a3346', 6) +
      '</g>'
    );
  });

const girl = person('girl', {
  hair: 'twinTails',
  wears: 'pyjamas',
  mood: 'cold',
  slots: {
    after_2: { look: 'scarf', color: 'red', hidden },
    after_8: { icon: 'icon:socks', at: 'feet', size: 90, hidden },
    after_11: { icon: 'hot-beverage', at: 'handRight', size: 84, hidden },
  },
  acts: {
    animation: { motion: 'scared', mood: 'cold' },
    while_each: { motion: 'hop', mood: 'happy' },
    at_6: { motion: 'still', mood: 'happy' },
    at_11: { motion: 'still', mood: 'joy' },
  },
});

export default toolJobScene({
  id: 29639,
  name: '冰窖变暖房',
  title: '把温度上升到25°',
  levelType: '暖心',
  view: { at: [0, -130], width: 740 },
  bubbles: {
    talk1: { at: [-60, 60], voice: 'girl' },
    talk2: { at: [240, 10], tail: 'right', voice: 'man' },
    fridge: { at: [240, 50], tail: 'right', voice: 'man', mood: 'happy' },
  },
  lines: {
    not_5: ['talk1', '炉子是空的，点谁呀'],
    not_9: ['talk1', '被子最后裹，手还得用'],
    start: ['talk1', '零下三十度，鼻涕都站住了'],
    start2: ['talk2', '挺舒服呀，这房子我选的'],
    no_1: ['talk1', '窗户破着，烧多少都给了外面'],
    no_5: ['talk1', '炉子没着，放啥都是冰的'],
    no_10: ['talk1', '凉的，等水开了再冲'],
    no_9: ['talk1', '手还哆嗦，裹上被子再端'],
    no_2: ['talk1', '脖子还光着呢'],
    no_8: ['talk1', '脚丫子还没穿袜子'],
    win: ['talk1', '二十五度，雪人，你还好吗'],
    win2: ['fridge', '门关好，别把冷气放跑了'],
  },
  vain: {
    roommate: ['talk2', '我不用，我自带冷气'],
    else: [
      ['talk1', '这个放那儿，不暖和'],
      ['talk2', '对，别暖和'],
    ],
  },
  tools: {
    tape: ['tape', '胶带'],
    scarf: ['icon:scarf', '围巾'],
    curtain: ['curtains', '厚窗帘'],
    carpet: ['carpet', '地毯'],
    match: ['match', '火柴'],
    wood: ['icon:wood', '木柴'],
    lamp: ['lamp', '台灯'],
    socks: ['icon:socks', '毛袜'],
    quilt: ['quilt', '棉被'],
    kettle: ['kettle', '水壶'],
    coffee: ['icon:hot-beverage', '热可可'],
    bucket: ['icon:bucket', '水桶'],
  },
  places: { window: '破窗户', girl: '给女孩', floor: '地板', stove: '炉子', table: '桌子' },
  steps: [
    { id: 1, takes: 'tape', onto: 'window', works: 'rub', says: ['talk1', '粘住了，风在外面骂我'] },
    { id: 2, takes: 'scarf', onto: 'girl', says: ['talk1', '脖子先回到春天'] },
    { id: 3, takes: 'curtain', onto: 'window', after: 1, says: ['talk2', '我的风景，没了'] },
    { id: 4, takes: 'carpet', onto: 'floor', says: ['talk1', '脚丫子说谢谢'] },
    { id: 7, takes: 'wood', onto: 'stove', says: ['talk2', '那是我预备当胳膊的'] },
    { id: 5, takes: 'match', onto: 'stove', after: 7, says: ['talk1', '着了，他往后退了一步'] },
    { id: 6, takes: 'lamp', onto: 'table', says: ['talk2', '你开灯就开灯，别照我'] },
    { id: 8, takes: 'socks', onto: 'girl', says: ['talk1', '左脚热了，右脚吃醋'] },
    { id: 9, takes: 'quilt', onto: 'girl', after: [2, 8], says: ['talk1', '我现在是个馅'] },
    { id: 10, takes: 'kettle', onto: 'stove', after: 5, says: ['talk2', '它开了，我也快了'] },
    { id: 11, takes: 'coffee', onto: 'girl', unless: [10, 9], says: ['talk1', '热的，你要不要来一口'] },
    {
      id: 12,
      trap: true,
      takes: 'bucket',
      onto: 'stove',
      works: 'pour',
      errorTips: '您已操作错误步骤,请重新开始游戏',
      says: ['talk2', '你往炉子里倒水，是站我这边的呀'],
    },
  ],
  game: {
    hut: picture(backdrop('room', 'night')),
    before_1: picture(drawProp('window', { night: 1, broken: 1 }), { at: [-60, 215], size: 210 }),
    after_1: picture(drawProp('window', { night: 1 }), { at: [-60, 215], size: 210, hidden }),
    before_3: picture('icon:snowflake', { at: [-150, 90], size: 56, has: [component('NodeAnimation', { size: 18 })] }),
    after_3: picture('curtains', { at: [-60, 215], size: 260, hidden }),
    window: area([230, 220], { at: [-60, 215] }),
    gauge: group(
      {
        plate: picture(drawing(() => rect(-84, -40, 168, 80, '#fff6e3', 20) + rect(-84, 26, 168, 14, '#f3d9b1', 7))),
        degrees: words('-30°', { letters: 50, color: '#3f7fd6' }, { at: [0, 6] }),
      },
      { at: [-268, 190] },
    ),
    after_4: picture('carpet', { at: [-10, -330], size: [430, 90], hidden }),
    floor: area([340, 90], { at: [30, -330] }),
    stoveBody: picture(
      drawing(
        () =>
          rect(-75, -170, 150, 156, '#5d5470', 16) +
          rect(-53, -128, 106, 84, '#2a2336', 12) +
          rect(-60, -16, 18, 18, '#3a3346') +
          rect(42, -16, 18, 18, '#3a3346') +
          rect(-18, -480, 36, 312, '#8d8aa3'),
      ),
      { stands: [-275, -340] },
    ),
    after_7: picture('icon:wood', { at: [-275, -265], size: 70, hidden }),
    after_5: picture('icon:fire', { at: [-275, -250], size: 90, hidden, has: [burns] }),
    after_10: picture('kettle', { stands: [-275, -172], size: 84, hidden, has: [burns] }),
    stove: area([170, 260], { at: [-275, -230] }),
    tableTop: picture('nightstand', { stands: [110, -322], size: 110 }),
    after_6: picture(drawProp('lamp', { on: 1 }), { stands: [110, -215], size: 90, hidden }),
    table: area([130, 220], { at: [110, -240] }),
    girl: figure(girl, { at: [-70, -345], scale: 0.92 }),
    after_9: picture('quilt', { at: [-70, -250], size: [230, 190], hidden }),
    roommate: group(
      {
        before_5: picture(snowman(0), { stands: [0, 0] }),
        from5to10: picture(snowman(0.35), { stands: [0, 0], hidden }),
        after_10b: picture(snowman(0.8), { stands: [0, 0], hidden }),
        after_10c: picture('sweat', { at: [70, 120], size: 70, hidden }),
      },
      { at: HIS_PLACE, size: [170, 300] },
    ),
    after_win: group(
      {
        fridgeDoor: picture(drawProp('fridge', { open: 1 }), { stands: [0, 0], size: 330 }),
        cold: picture(snowman(0), { stands: [14, 79], scale: 0.72 }),
      },
      { at: [240, -345], hidden },
    ),
  },
});
