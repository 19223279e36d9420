// A girl has moved into a strange house, and at midnight all her neighbours want to borrow something. Only one of them is afraid: he brings her supper.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, onTwoShelves, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden }) as const;
const HERE = { at: [170, -325], scale: 0.95, hidden } as const;
const walk = { motion: 'walk', mood: 'neutral' } as const;

const tenant = person('woman', {
  wears: 'pyjamas',
  color: 'purple',
  hair: 'short',
  mood: 'sleepy',
  slots: { hat: { look: 'witchHat', hidden } },
  acts: {
    animation: { motion: 'idle', mood: 'sleepy' },
    while: { motion: 'nod', mood: 'sleepy' },
    at_win2: { motion: 'wave', mood: 'smug', shows: ['hat'] },
    at_lose: { motion: 'sleep', mood: 'asleep' },
  },
});

const vampire = person('vampire', {
  mood: 'hungry',
  slots: { sauce: held('draw:sauceBottle') },
  acts: { walk, while_1: { motion: 'drink', mood: 'joy', shows: ['sauce'] } },
});

const gorgon = person('woman', {
  wears: 'evening',
  color: 'green',
  hair: 'tangled',
  mood: 'bored',
  slots: {
    snake1: { icon: 'snake', at: 'head', size: 90, dx: -70 },
    snake2: { icon: 'snake', at: 'head', size: 90, dx: 70 },
    comb: held('draw:comb', 90),
  },
  acts: { walk, while_8: { motion: 'happy', mood: 'happy', shows: ['comb'] } },
});

export default propBoxScene({
  id: 29576,
  name: '九位怪客敲门',
  title: '给九位邻居借东西',
  loses: { at: 'end' },
  levelType: '搞笑',
  counts: true,
  view: {
    at: [0, 20],
    width: 740,
    of: {
      hallway: picture(backdrop('hallway', 'night')),
      vampire: figure(vampire, { at: [-230, -325], scale: 0.9 }),
      tenant: figure(tenant, { at: [0, -345], scale: 0.9 }),
      gorgon: figure(gorgon, { at: [230, -325], scale: 0.9 }),
    },
  },
  bubbles: {
    talk1: { at: [165, 205], tail: 'right', voice: 'monster' },
    talk2: { at: [-200, 195], voice: 'woman' },
  },
  lines: {
    start: ['talk2', '刚搬来第一晚，谁半夜敲门'],
    ask_1: ['talk1', '有番茄酱吗，别的红的也行'],
    ask_2: ['talk1', '头上这张符旧了，借点纸'],
    ask_3: ['talk1', '借个刮胡刀，月亮一出来就长'],
    ask_4: ['talk1', '借件外套，我捂不热自己'],
    ask_5: ['talk1', '我没脸见人，借支笔画一个'],
    ask_6: ['talk1', '借条裤子，我今天想走路'],
    ask_7: ['talk1', '夏天还得穿这身，借点冰'],
    ask_8: ['talk1', '借把梳子，它们又打架了'],
    ask_9: ['talk1', '您好，您的外卖，这楼好黑呀'],
    lose: ['talk1', '开会开会，她家有大蒜'],
    win: ['talk1', '姐，你这些邻居，都挺好的吧'],
    win2: ['talk2', '都好，车借我用下，我扫把坏了'],
  },
  vain: {
    area_nv: ['talk2', '我不用借，这都是我的'],
    else: ['talk1', '不是这个，再找找'],
  },
  steps: [
    { id: 1, tips: '要红的，拖动番茄酱给他', says: ['talk1', '甜的，比上一家好喝'] },
    { id: 2, tips: '头上贴纸的，拖动卫生纸给他', says: ['talk1', '三层的，这下封得住我了'] },
    { id: 3, tips: '长胡子的，拖动刮胡刀给他', says: ['talk1', '明天初一，还你'] },
    { id: 4, tips: '捂不热的，拖动大衣给他', says: ['talk1', '还是凉的，但是精神多了'] },
    { id: 5, tips: '没脸的，拖动眉笔给她', says: ['talk1', '画歪了，歪的也是我的'] },
    { id: 6, tips: '想走路的，拖动牛仔裤给她', says: ['talk1', '两条腿塞一条，也行'] },
    { id: 7, tips: '穿太多的，拖动冰块给他', says: ['talk1', '凉快，胡子都站起来了'] },
    { id: 8, tips: '头发打架的，拖动梳子给她', says: ['talk1', '都坐好，一条一条来'] },
    { id: 9, tips: '送外卖的，拖动手电筒给他', says: ['talk1', '谢谢，刚才那位咋没有脚'] },
    { id: 10, trap: true, errorTips: '您已游戏失败，不能拖动大蒜给邻居', says: ['talk1', '大蒜？你什么意思'] },
  ],
  game: {
    hallway: picture(backdrop('hallway', 'night')),
    door: picture(drawProp('door', { open: 1 }), { stands: [-20, -335], size: 210 }),
    tenantSk: figure(tenant, { at: [-225, -325], scale: 0.95 }),
    area_nv: area([190, 430], { at: [-230, -110] }),
    guest1: figure(vampire, HERE),
    guest2: figure(
      person('undead', {
        mood: 'worried',
        slots: { paper: held('roll-of-paper') },
        acts: { walk, while_2: { motion: 'happy', mood: 'joy', shows: ['paper'] } },
      }),
      HERE,
    ),
    guest3: figure(
      person('man', {
        wears: 'rags',
        mood: 'worried',
        slots: { fur: { look: 'furryArms' }, beard: { look: 'longBeard' }, ears: { look: 'catEarsHat' } },
        acts: { walk, while_3: { motion: 'happy', mood: 'joy', hides: ['beard'] } },
      }),
      HERE,
    ),
    guest4: figure(
      person('zombie', {
        mood: 'cold',
        slots: { coat: held('coat', 150) },
        acts: { walk, while_4: { motion: 'hug', mood: 'happy', shows: ['coat'] } },
      }),
      HERE,
    ),
    guest5: figure(
      person('ghost', {
        mood: 'sad',
        slots: { blank: { look: 'mask' } },
        acts: { walk: { motion: 'float', mood: 'sad' }, while_5: { motion: 'float', mood: 'smug', hides: ['blank'] } },
      }),
      HERE,
    ),
    guest6: figure(
      person('mermaid', {
        mood: 'happy',
        slots: { trousers: held('jeans', 150) },
        acts: {
          walk: { motion: 'hop', mood: 'happy' },
          while_6: { motion: 'happy', mood: 'joy', shows: ['trousers'] },
        },
      }),
      HERE,
    ),
    guest7: figure(
      person('santa', {
        mood: 'worried',
        slots: { sweat: { look: 'sweat' }, ice: held('ice') },
        acts: { walk, while_7: { motion: 'hug', mood: 'joy', shows: ['ice'], hides: ['sweat'] } },
      }),
      HERE,
    ),
    guest8: figure(gorgon, HERE),
    guest9: figure(
      person('worker', {
        color: 'yellow',
        mood: 'scared',
        slots: { food: { icon: 'takeout-box', at: 'handLeft', size: 110 }, torch: held('flashlight') },
        acts: {
          walk: { motion: 'sneak', mood: 'scared' },
          while_9: { motion: 'nod', mood: 'worried', shows: ['torch'] },
          at_win2: { motion: 'faint', mood: 'dizzy', loop: false },
        },
      }),
      HERE,
    ),
    area_role: area([230, 430], { at: [165, -110] }),
    list: onTwoShelves({
      propBox_4: ['icon:coat', '大衣'],
      propBox_7: ['icon:ice', '冰块'],
      propBox_1: ['sauceBottle', '番茄酱'],
      propBox_8: ['comb', '梳子'],
      propBox_10: ['icon:garlic', '大蒜'],
      propBox_9: ['icon:flashlight', '手电筒'],
      propBox_3: ['shaver', '刮胡刀'],
      propBox_5: ['browPencil', '眉笔'],
      propBox_2: ['icon:roll-of-paper', '卫生纸'],
      propBox_6: ['icon:jeans', '牛仔裤'],
    }),
  },
});
