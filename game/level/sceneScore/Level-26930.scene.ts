// A haunted house looks for staff. Four come to the door, and only three of them had to be dressed up.

import { line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  figure,
  group,
  type Place,
  picture,
  window,
  words,
} from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import type { Items } from '../../common/scene.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

const hidden = true;
const DOOR = { at: [165, -475], scale: 1 } as const;
const acts = { xia: { motion: 'haunt', mood: 'evil' } } as const;
const lies = (x: number, size = 110) => ({ stands: [x, -650], size }) as const;

const boss = person('woman', {
  wears: 'suit',
  color: 'purple',
  hair: 'bob',
  hairColor: 'black',
  mood: 'bored',
  slots: { jia: { icon: 'clipboard', at: 'handRight', size: 100 }, pidai: { look: 'belt', color: 'red' } },
  acts: {
    haipa: { motion: 'scared', mood: 'scared' },
    xianqi: { motion: 'no', mood: 'bored' },
    zou: { motion: 'walk', mood: 'bored' },
    yun: { motion: 'faint', mood: 'dizzy' },
  },
});
const npc1 = person('man', {
  hair: 'short',
  mood: 'happy',
  slots: {
    nan2yifu: { wear: 'scholar', color: 'white', hidden },
    nan2maozi: { icon: 'roll-of-paper', at: 'head', size: 130, hidden },
    nan2shetou: { icon: 'draw:ribbon', color: 'red', at: 'face', size: 96, dy: 76, hidden },
    mojing: { look: 'sunglasses', hidden },
  },
  acts,
});
const npc2 = person('clerk', {
  mood: 'happy',
  slots: {
    nanyifu: { wear: 'scholar', color: 'navy', hidden },
    nantou2: { look: 'talisman', hidden },
    qiu: { icon: 'soccer-ball', at: 'head', size: 110, hidden },
  },
  acts: { ...acts, nanshenshou: { motion: 'haunt', mood: 'evil' } },
});
const npc3 = person('oldWoman', {
  mood: 'happy',
  slots: {
    maozi: { icon: 'draw:lampshade', at: 'head', size: 150, hidden },
    mianju: { icon: 'draw:carrot', at: 'face', size: 70, dy: 14, hidden },
    gunzi: { icon: 'broom', at: 'handRight', size: 160, hidden },
    xiong: { icon: 'teddy-bear', at: 'handLeft', size: 130, hidden },
  },
  acts,
});
const npc4 = person('ghost', {
  mood: 'happy',
  slots: { guang: { icon: 'draw:glow', at: 'behind', size: 420, hidden } },
  acts,
});

const opening = () => ({ x: 0, y: 0, width: 320, height: 660 });
const doorway = drawing(() => rect(0, 0, 320, 660, '#8d6a50', 10) + rect(14, 14, 292, 646, '#453b6e'), opening);
/** Everybody can be seen before the door is opened. */
const glass = drawing(
  () =>
    rect(14, 14, 292, 646, '#cfeeff', 0, 'opacity=".2"') +
    line('70,40 34,130', '#ffffff', 9, 'opacity=".7"') +
    line('100,40 34,210', '#ffffff', 5, 'opacity=".7"') +
    rect(24, 330, 13, 90, '#fcb62e', 6),
  opening,
);

/** The hallway from one height of the screen to another: its ceiling and ground stay when the next floor comes down. */
const hallway = (top: number, bottom: number) => {
  const middle = (top + bottom) / 2;
  return window([750, top - bottom], { flur: picture(backdrop('room'), { at: [0, -middle] }) }, { at: [0, middle] });
};
const [CEILING, GROUND] = [383, -667];
/** One floor of the house, with its own door. */
const floor = <const T extends Items>(number: number, things: T, place: Place = {}) =>
  group(
    {
      [`flur${number}`]: hallway(CEILING, GROUND),
      [`balken${number}`]: picture(ground('#b98a66', { size: [750, 16] }).art!, {
        at: [0, CEILING - 8],
        size: [750, 16],
      }),
      [`men${number}`]: picture(doorway, { at: [165, -165], size: [320, 660] }),
      ...things,
    } as T,
    place,
  );

const sample1 = person('man', {
  skin: 'pale',
  wears: 'scholar',
  color: 'white',
  mood: 'evil',
  slots: {
    mao: { look: 'topHat', color: 'white' },
    shetou: { look: 'forkedTongue' },
  },
});
const sample3 = person('witch', {
  slots: { sao: { icon: 'broom', at: 'handRight', size: 200 }, bi: { icon: 'carrot', at: 'face', size: 60, dy: 14 } },
});

const undead = person('undead', { acts: { animation: { motion: 'haunt' } } });
const sadGhost = person('ghost', { mood: 'sad' });

/** It hangs on the wall, and is read from close by. */
const poster = (name: string, who: Parameters<typeof figure>[0], place: Place = { at: [-225, 212] }) =>
  picture(
    ground('#fff2b8', { size: [210, 250] }).art!,
    { size: [210, 250], ...place },
    {
      click: area([0, 0]),
      xiang: figure(who, { at: [0, -72], scale: 0.3 }),
      zi: words(`招${name}`, { letters: 34 }, { at: [0, -98] }),
    },
  );
const LARGE = { at: [0, -60], scale: 2.8, hidden } as const;
/** Beside the door. */
const [X, FLOOR] = [-62, -330];

const WARDROBE = { stands: [X, FLOOR], size: [130, 270] } as const;

export default sceneScoreScene({
  id: 26930,
  name: '开门前先检查',
  title: '照海报打扮好再开门',
  levelType: '找茬',
  view: { at: [0, -105], width: 740 },
  messageAt: [0, 320],
  bubbles: {
    nv_talk: { at: [-235, -104] },
    npc_talk: { at: [165, 165], who: ['npc2', 'npc3', 'npc1'], tail: 'right' },
    gui_talk: { at: [165, 165], who: ['npc4', 'endView'], tail: 'right' },
  },
  vain: {
    npc1: { brought: ['npc_talk', '这个跟海报上不像呀'] },
    npc2: { brought: ['npc_talk', '这个跟海报上不像呀'] },
    npc3: { brought: ['npc_talk', '这个跟海报上不像呀'] },
    cloth_cabinet_box: ['nv_talk', '柜子卡住了，得敲两下'],
    window_box: ['nv_talk', '那窗户，得使劲两下'],
    cabinet_cover: ['nv_talk', '钉死了，上面柜门里有斧子'],
    cabinet1: ['nv_talk', '这柜门得往下拉'],
    deng: ['nv_talk', '灯罩是缝上去的，得剪'],
    npc4: { brought: ['gui_talk', '不用给我东西，我不缺'] },
    nv: { brought: ['nv_talk', '别打扮我，我负责挨吓'] },
  },
  lines: {
    '10001': ['nv_talk', '鬼屋招人，照海报只许凑三样'],
    start: ['nv_talk', '第一位，来应聘无常的'],
    scene2: ['nv_talk', '下一位，来应聘僵尸的'],
    scene3: ['nv_talk', '下一位，来应聘女巫的'],
    scene4: ['nv_talk', '这位没化妆呀，先考她三样'],
    not_12: ['nv_talk', '先别关灯，看看电视'],
    mojing: ['npc_talk', '墨镜一戴，我成保镖了'],
    qiu: ['npc_talk', '顶个球，僵尸也得锻炼'],
    xiong: ['npc_talk', '抱着它，孩子就不怕我了'],
    lose4: ['gui_talk', '老板不行，我来当吧'],
    not_5: ['npc_talk', '先给我换身衣服，再教我举手'],
    pass1: ['nv_talk', '妈呀，明天来上班'],
    pass2: ['nv_talk', '别跳过来，你录取了'],
    pass3: ['nv_talk', '像，扫把顺便把地扫了'],
    win: ['gui_talk', '我不应聘，我来提个意见'],
    win2: ['gui_talk', '你们那个白无常，演得不像我哥'],
  },
  steps: [
    { id: 1, tips: '双击衣柜，|拖动床单给男人', says: ['npc_talk', '床单呀，那我今晚盖啥'] },
    { id: 2, tips: '双击窗户，|拖动卫生纸给男人', says: ['npc_talk', '高帽子有了，上厕所也不愁'] },
    { id: 3, tips: '拖动女老板的红腰带给男人', says: ['npc_talk', '舌头有了，老板的裤子也松了'] },
    { id: 4, tips: '下滑柜门，|拖动斧子到木板，|拖动长袍给男人', says: ['npc_talk', '这官服真凉快，底下漏风'] },
    { id: 5, tips: '上滑男人的手', says: ['npc_talk', '举着吧，还能帮你晾衣服'] },
    { id: 6, tips: '拖动便条给男人', says: ['npc_talk', '上面写着，下班买葱'] },
    { id: 7, tips: '下滑抽屉，|拖动剪刀到灯，|拖动灯罩给奶奶', says: ['npc_talk', '帽子有了，灯泡不肯跟来'] },
    { id: 8, tips: '拖动胡萝卜给奶奶', says: ['npc_talk', '鼻子饿了还能啃一口'] },
    { id: 9, tips: '拖动扫把给奶奶', says: ['npc_talk', '骑这个来，不用等公交'] },
    { id: 10, tips: '拖动镜子给白衣女人', says: ['nv_talk', '镜子里没人，这特效真贵'] },
    { id: 11, tips: '双击电视', says: ['nv_talk', '她怎么也在电视里，双胞胎呀'] },
    { id: 12, tips: '下滑墙上的开关', says: ['nv_talk', '电都断了，电视里她还在笑'] },
    {
      id: 13,
      trap: true,
      errorTips: '您的操作已失误，正确操作为【做对三样，不多不少，再点击开门】',
      says: ['nv_talk', '就这，我奶奶都不怕'],
    },
  ],
  game: {
    scene: group({
      scene_1: floor(1, {
        poster1: poster('无常', sample1),
        cloth_cabinet: picture(drawProp('wardrobe', { open: 1 }), { ...WARDROBE, hidden }),
        cloth_cabinet_box: touched('wardrobe', WARDROBE),
        chuangdan: carried(drawProp('quilt', { color: 'white' }), { at: [X, -215], size: 96, hidden }),
        window_open: picture(drawProp('window', { open: 1 }), { at: [X, 95], size: 130, hidden }),
        window_box: touched('window', { at: [X, 95], size: 130 }),
        window_mask: carried('icon:roll-of-paper', { at: [X, 75], size: 90, hidden }),
        npc1: figure(npc1, DOOR),
        boli1: picture(glass, { at: [165, -165], size: [320, 660] }),
        mojing: carried('icon:sunglasses', lies(-70)),
      }),
      scene_2: floor(
        2,
        {
          poster2: poster('僵尸', undead),
          cabinet2: picture('wardrobe', { stands: [X, FLOOR], size: [140, 290] }),
          li2: picture(ground('#6f4638', { size: [112, 240] }).art!, { at: [X, -185], size: [112, 240] }),
          axe: carried('icon:axe', { at: [X, -90], size: 100, hidden }),
          cabinet1: touched('crate', { at: [X, -90], size: [130, 96] }),
          cloth_blue: carried(outfit('scholar', { color: 'navy' }), { at: [X, -240], size: 110, hidden }),
          cabinet_cover: picture('crate', { at: [X, -240], size: [130, 150] }),
          npc2: figure(npc2, DOOR),
          boli2: picture(glass, { at: [165, -165], size: [320, 660] }),
          npc2_hand: touched([250, 120], { at: [165, -245] }),
          biantiao: carried('talisman', { at: [X, 95], size: 110 }),
          qiu: carried('icon:soccer-ball', lies(-70, 100)),
        },
        { hidden },
      ),
      scene_3: floor(
        3,
        {
          poster3: poster('女巫', sample3),
          deng2: picture(drawProp('floorLamp', { bare: 1 }), { stands: [X, FLOOR], size: [110, 330], hidden }),
          deng: picture('floorLamp', { stands: [X, FLOOR], size: [130, 360] }),
          dengzhao: carried('lampshade', { at: [X, -20], size: 110, hidden }),
          npc3: figure(npc3, DOOR),
          boli3: picture(glass, { at: [165, -165], size: [320, 660] }),
          luobo: carried('icon:carrot', lies(-320, 100)),
          saoba: carried('icon:broom', lies(-220, 115)),
          xiong: carried('icon:teddy-bear', lies(-120, 100)),
          chouti2: picture(drawProp('nightstand', { open: 1 }), { stands: [-15, -655], size: 130, hidden }),
          scissors: carried('icon:scissors', { stands: [-15, -560], size: 90, hidden }),
          chouti1: touched('nightstand', { stands: [-15, -655], size: 130 }),
        },
        { hidden },
      ),
      scene_4: floor(
        4,
        {
          poster4: poster('女鬼', sadGhost),
          tv4: touched('television', { at: [X, -215], size: 170 }),
          pc_ghost: window(
            [150, 84],
            { ta: figure(person('ghost', { mood: 'happy' }), { at: [0, -196], scale: 0.44 }) },
            { at: [X, -203], hidden },
          ),
          npc4: figure(npc4, DOOR),
          boli4: picture(glass, { at: [165, -165], size: [320, 660] }),
          jingzi: carried('mirror', lies(-80, 120)),
          switch_off: picture('lightSwitch', { at: [X, 90], size: 90, hidden }),
          switch_on: touched(drawProp('lightSwitch', { on: 1 }), { at: [X, 90], size: 90 }),
        },
        { hidden },
      ),
    }),
    decke: hallway(900, CEILING),
    boden: hallway(GROUND, -900),
    yewan: picture(backdrop('room', 'moonless'), { opacity: 120, hidden }),
    anniu: button('开门', [230, 96], { at: [165, -590] }),
    nv: figure(boss, { at: [-235, -560], scale: 0.86 }),
  },
  boxes: {
    belt: carried(undefined, {
      at: [-235, -338],
      size: [110, 76],
    }),
    btnOpenDoor: touched([230, 96], { at: [165, -590] }),
    da1: poster('无常', sample1, LARGE),
    da2: poster('僵尸', undead, LARGE),
    da3: poster('女巫', sample3, LARGE),
    da4: poster('女鬼', sadGhost, LARGE),
    endView: figure(
      person('ghost', { mood: 'smug', slots: { jia: { icon: 'clipboard', at: 'handRight', size: 100 } } }),
      {
        at: [-235, -560],
        scale: 0.86,
        hidden,
      },
    ),
  },
});
