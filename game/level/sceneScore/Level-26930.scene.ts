// A haunted house looks for staff. Four come to the door, and only three of them had to be dressed up.

import { line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, button, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

const hidden = true;
const DOOR = { at: [165, -475], scale: 1 } as const;
const acts = { xia: { motion: 'haunt', mood: 'evil' }, ku: { motion: 'cry', mood: 'cry' } } as const;
const lies = (x: number, size = 110) => ({ stands: [x, -650], size }) as const;

const boss = person('woman', {
  wears: 'suit',
  color: 'purple',
  hair: 'bob',
  hairColor: 'black',
  mood: 'bored',
  slots: { jia: { icon: 'clipboard', at: 'handRight', size: 100 } },
  acts: {
    haipa: { motion: 'scared', mood: 'scared' },
    xianqi: { motion: 'no', mood: 'bored' },
    yun: { motion: 'faint', mood: 'dizzy' },
  },
});
const npc1 = person('man', {
  hair: 'short',
  mood: 'happy',
  slots: {
    nan2yifu: { wear: 'scholar', color: 'white', hidden },
    nan2maozi: { icon: 'roll-of-paper', at: 'head', size: 130, hidden },
    nan2shetou: { icon: 'draw:handkerchief', color: 'red', at: 'face', size: 76, dy: 66, hidden },
  },
  acts,
});
const npc2 = person('clerk', {
  mood: 'happy',
  slots: {
    nanyifu: { wear: 'scholar', color: 'navy', hidden },
    nantou2: { look: 'talisman', hidden },
  },
  acts: { ...acts, nanshenshou: { motion: 'haunt', mood: 'evil' } },
});
const npc3 = person('oldWoman', {
  mood: 'happy',
  slots: {
    maozi: { icon: 'draw:lampshade', at: 'head', size: 150, hidden },
    mianju: { icon: 'draw:carrot', at: 'face', size: 70, dy: 14, hidden },
    gunzi: { icon: 'broom', at: 'handRight', size: 210, hidden },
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

const poster = (name: string, who: Parameters<typeof figure>[0]) =>
  picture(
    ground('#fff2b8', { size: [210, 250] }).art!,
    { at: [-225, 212], size: [210, 250] },
    {
      [`${name}_sp`]: figure(who, { at: [0, -72], scale: 0.34 }),
      [`${name}_zi`]: words(`招${name}`, { letters: 34 }, { at: [0, -98] }),
    },
  );

export default sceneScoreScene({
  id: 26930,
  name: '开门前先检查',
  title: '照海报打扮好再开门',
  levelType: '找茬',
  view: { at: [0, -105], width: 740 },
  messageAt: [0, 320],
  bubbles: {
    nv_talk: { at: [-235, -104], voice: 'woman' },
    npc_talk: { at: [165, 165], tail: 'right', voice: 'man' },
    gui_talk: { at: [165, 165], tail: 'right', voice: 'ghost' },
  },
  vain: {
    npc1: { mojing: ['npc_talk', '墨镜一戴，我成保镖了'], else: ['npc_talk', '这个跟海报上不像呀'] },
    npc2: { qiu: ['npc_talk', '僵尸只会跳，不会踢'], else: ['npc_talk', '这个跟海报上不像呀'] },
    npc3: { xiong: ['npc_talk', '拿着它，孩子们不怕我了'], else: ['npc_talk', '这个跟海报上不像呀'] },
    npc4: ['gui_talk', '不用给我东西，我不缺'],
  },
  lines: {
    '10001': ['nv_talk', '鬼屋招人，吓不着我的不要'],
    scene2: ['nv_talk', '下一位，来应聘僵尸的'],
    scene3: ['nv_talk', '下一位，来应聘女巫的'],
    scene4: ['nv_talk', '这位没化妆呀，先考考她'],
    not_5: ['npc_talk', '先给我换身衣服，再教我举手'],
    pass1: ['nv_talk', '妈呀，明天来上班'],
    pass2: ['nv_talk', '别跳过来，你录取了'],
    pass3: ['nv_talk', '像，扫把顺便把地扫了'],
    win: ['gui_talk', '我不应聘，我来提个意见'],
    win2: ['gui_talk', '你们那个白无常，演得不像我哥'],
  },
  steps: [
    { id: 1, tips: '拖动床单给男人', says: ['npc_talk', '床单呀，那我今晚盖啥'] },
    { id: 2, tips: '拖动卫生纸给男人', says: ['npc_talk', '高帽子有了，上厕所也不愁'] },
    { id: 3, tips: '拖动红手绢给男人', says: ['npc_talk', '舌头有了，就是说话漏风'] },
    { id: 4, tips: '拖动长袍给男人', says: ['npc_talk', '这官服真凉快，底下漏风'] },
    { id: 5, tips: '拖动长袍给男人，再上滑他的手', says: ['npc_talk', '举着吧，还能帮你晾衣服'] },
    { id: 6, tips: '拖动便条给男人', says: ['npc_talk', '上面写着，下班买葱'] },
    { id: 7, tips: '拖动灯罩给奶奶', says: ['npc_talk', '这帽子好，一拉绳就亮'] },
    { id: 8, tips: '拖动胡萝卜给奶奶', says: ['npc_talk', '鼻子饿了还能啃一口'] },
    { id: 9, tips: '拖动扫把给奶奶', says: ['npc_talk', '骑这个来，不用等公交'] },
    { id: 10, tips: '拖动镜子给白衣女人', says: ['nv_talk', '镜子里没人，这特效真贵'] },
    { id: 11, tips: '拖动热茶给白衣女人', says: ['nv_talk', '茶直接漏地上了，咋做到的'] },
    { id: 12, tips: '下滑墙上的开关', says: ['nv_talk', '关了灯还发光，省电费'] },
    {
      id: 13,
      trap: true,
      errorTips: '您的操作已失误，正确操作为【照海报打扮好，再点击开门】',
      says: ['nv_talk', '就这，我奶奶都不怕'],
    },
  ],
  game: {
    house: picture(backdrop('hallway')),
    men: picture(doorway, { at: [165, -165], size: [320, 660] }),
    scene: group({
      scene_1: group({
        poster1: poster('无常', sample1),
        npc1: figure(npc1, DOOR),
        chuangdan: carried('sheet', lies(-310)),
        lingdai: carried(drawProp('handkerchief', { color: 'red' }), lies(-195, 96)),
        zhi: carried('icon:roll-of-paper', lies(-90, 100)),
        mojing: carried('icon:sunglasses', { stands: [-315, -545], size: 110 }),
      }),
      scene_2: group(
        {
          poster2: poster('僵尸', person('undead', { acts: { animation: { motion: 'haunt' } } })),
          npc2: figure(npc2, DOOR),
          npc2_hand: touched([250, 120], { at: [165, -245] }),
          cloth_blue: carried(outfit('scholar', { color: 'navy' }), { at: [-310, -570], size: 110 }),
          biantiao: carried('talisman', lies(-185, 96)),
          qiu: carried('icon:soccer-ball', lies(-80, 100)),
        },
        { hidden },
      ),
      scene_3: group(
        {
          poster3: poster('女巫', sample3),
          npc3: figure(npc3, DOOR),
          dengzhao: carried('lampshade', lies(-310)),
          luobo: carried('icon:carrot', lies(-200, 100)),
          saoba: carried('icon:broom', lies(-95, 115)),
          xiong: carried('icon:teddy-bear', { stands: [-325, -535], size: 96 }),
        },
        { hidden },
      ),
      scene_4: group(
        {
          poster4: poster('女鬼', person('ghost', { mood: 'sad' })),
          npc4: figure(npc4, DOOR),
          jingzi: carried('mirror', lies(-300, 110)),
          cha: carried('icon:teacup-without-handle', lies(-180, 100)),
          switch_on: touched('lightSwitch', { at: [-20, 60], size: 90 }),
        },
        { hidden },
      ),
    }),
    boli: picture(glass, { at: [165, -165], size: [320, 660] }),
    anniu: button('开门', [230, 96], { at: [165, -590] }),
    nv: figure(boss, { at: [-235, -560], scale: 0.86 }),
  },
  boxes: { btnOpenDoor: touched([230, 96], { at: [165, -590] }) },
});
