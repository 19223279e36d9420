// Eight brides in red veils knock at a groom's door, one after the other. Seven of them give away what they are. The eighth has waited too long.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, onShelf, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const HERE = { at: [150, -430], scale: 1, hidden } as const;

/** Under the veil sits a head that no bride has. */
const bride = <Id extends 1 | 2 | 3 | 4 | 5 | 6 | 7>(id: Id, head: string) =>
  figure(
    person('consort', {
      wears: 'palace',
      color: 'red',
      mood: 'smug',
      slots: { veil: { look: 'redVeil' }, beast: { icon: head, at: 'head', size: 210, dy: 105, z: 98, hidden } },
      acts: {
        animation: 'idle',
        walk: { motion: 'walk', mood: 'happy' },
        [`while_${id}`]: { motion: 'scared', mood: 'shocked', shows: ['beast'], hides: ['veil'] },
      } as { readonly [act in 'walk' | `while_${Id}`]: 'walk' },
    }),
    HERE,
  );
const veiled = person('consort', { wears: 'palace', color: 'red', slots: { veil: { look: 'redVeil' } } });
const groom = person('scholar', {
  wears: 'emperor',
  color: 'red',
  mood: 'worried',
  acts: {
    animation: { motion: 'think', mood: 'worried' },
    while: { motion: 'scared', mood: 'shocked' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win3: { motion: 'knock', mood: 'cry' },
    at_lose: { motion: 'run', mood: 'scared' },
  },
});

export default propBoxScene({
  id: 30612,
  name: '八个新娘敲门',
  title: '给真正的新娘开门',
  levelType: '真假',
  counts: true,
  view: {
    at: [0, -60],
    width: 740,
    of: {
      yard: picture(backdrop('ancientStreet')),
      groom: figure(groom, { at: [-235, -430] }),
      brides: group({
        third: figure(veiled, { at: [290, -410], scale: 0.85 }),
        second: figure(veiled, { at: [165, -420], scale: 0.92 }),
        first: figure(veiled, { at: [25, -430] }),
      }),
    },
  },
  bubbles: {
    talk1: { at: [160, 125], tail: 'right', voice: 'woman' },
    talk2: { at: [-230, 110], voice: 'man' },
  },
  lines: {
    start: ['talk2', '今天娶亲，咋来了八个新娘'],
    start2: ['talk2', '听她们说话，一个个试'],
    ask_1: ['talk1', '相公，我刚从鸡窝，不，花轿下来'],
    ask_2: ['talk1', '人家不挑食，哼哼，有口菜就行'],
    ask_3: ['talk1', '我一蹦一蹦来的，跑得眼睛都红了'],
    ask_4: ['talk1', '门不开，我从树上进来行不行'],
    ask_5: ['talk1', '相公，我电量还有百分之三'],
    ask_6: ['talk1', '快点开门，天亮我就得走'],
    ask_7: ['talk1', '你们地球的门，真高级'],
    ask_8: ['talk1', '敲了八遍了，我手都红了'],
    lose: ['talk1', '相公，让我咬，让我亲一口'],
    win: ['talk2', '娘子，可算是你'],
    win2: ['talk1', '你试完了，该我试你了'],
    win3: ['talk2', '娘子开门，外面好多新娘'],
  },
  vain: {
    area_nan: ['talk2', '给门外那位，不是给我'],
    else: ['talk1', '这是啥，人家要你开门'],
  },
  steps: [
    { id: 1, tips: '提到鸡窝的，拖动烧鸡给她', says: ['talk1', '哎呀真香，尾巴露出来了'] },
    { id: 2, tips: '哼哼叫的，拖动白菜给她', says: ['talk1', '我拱一口，就一口'] },
    { id: 3, tips: '一蹦一蹦的，拖动胡萝卜给她', says: ['talk1', '咔嚓咔嚓，谁是兔子呀'] },
    { id: 4, tips: '要上树的，拖动香蕉给她', says: ['talk1', '有香蕉不早说，谁稀罕嫁你'] },
    { id: 5, tips: '没电的，拖动插头给她', says: ['talk1', '滴，正在充电，请勿拜堂'] },
    { id: 6, tips: '怕天亮的，拖动太阳灯给她', says: ['talk1', '好亮呀，咦，我的影子呢'] },
    { id: 7, tips: '说地球的，拖动飞碟给她', says: ['talk1', '接我的来了，这婚下次再结'] },
    { id: 8, tips: '点击大门，给最后一位开门', says: ['talk1', '再不开，我就嫁隔壁了'] },
    { id: 9, trap: true, errorTips: '您已游戏失败，还没看清是谁就开门了', says: ['talk2', '娘子，你手上怎么有毛'] },
  ],
  game: {
    yard: picture(backdrop('ancientStreet')),
    before_8: picture(drawProp('palaceGate', {}), { stands: [-30, -330], size: 250 }),
    after_8: picture(drawProp('palaceGate', { open: 1 }), { stands: [-30, -330], size: 250, hidden }),
    groomSk: figure(groom, { at: [-235, -430], scale: 1 }),
    area_nan: area([190, 450], { at: [-235, -210] }),
    gate: touched([180, 330], { at: [-50, -170] }),
    guest1: bride(1, 'fox'),
    guest2: bride(2, 'pig-face'),
    guest3: bride(3, 'rabbit-face'),
    guest4: bride(4, 'monkey-face'),
    guest5: bride(5, 'robot'),
    guest6: bride(6, 'ghost'),
    guest7: bride(7, 'alien'),
    guest8: figure(
      person('consort', {
        wears: 'palace',
        color: 'red',
        mood: 'angry',
        slots: { veil: { look: 'redVeil' } },
        acts: {
          walk: { motion: 'stomp', mood: 'angry' },
          while_8: { motion: 'handsOnHips', mood: 'angry', hides: ['veil'] },
          at_win2: { motion: 'point', mood: 'smug', hides: ['veil'] },
        },
      }),
      HERE,
    ),
    area_role: area([230, 450], { at: [150, -210] }),
    list: onShelf({
      propBox_5: ['icon:electric-plug', '插头'],
      propBox_2: ['icon:leafy-green', '白菜'],
      propBox_6: ['icon:sun', '太阳灯'],
      propBox_1: ['roastChicken', '烧鸡'],
      propBox_4: ['icon:banana', '香蕉'],
      propBox_7: ['icon:flying-saucer', '飞碟'],
      propBox_3: ['carrot', '胡萝卜'],
    }),
  },
});
