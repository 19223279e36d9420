// A ghost sits in the taxi and won't leave. When she has had enough, she
// stands at the roadside and waves for the next one: it is this one.

import { dot, line, rect, group as turned } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { carried, claws, partInfoScene, touched } from './partInfo.scene.ts';

const DASH = -420;
const LAMP = { at: [-40, 330], size: 130 } as const;
const BOX = { stands: [280, -640], size: 110 } as const;

/** It hangs from the windscreen. */
const rearView = drawing(
  () => rect(66, -26, 18, 34, '#3a3346', 6) + rect(0, 0, 150, 62, '#3a3346', 28) + rect(10, 9, 130, 44, '#bfe6ff', 20),
  () => ({ x: 0, y: -26, width: 150, height: 88 }),
);
const streetLamp = drawProp('streetLamp', { on: 1 });
/** Between the seats. */
const handBrake = (pulled: boolean) =>
  drawing(
    () =>
      rect(0, 84, 130, 26, '#a99fc0', 10) +
      turned(
        `rotate(${pulled ? -38 : 0} 28 88)`,
        line('28,88 98,30', '#e3ddee', 18),
        line('62,60 104,25', '#8a7ea6', 30),
        line('110,20 114,17', '#f2574f', 14),
      ),
    () => ({ x: 0, y: -30, width: 130, height: 140 }),
  );
const BRAKE = { at: [-210, -595], size: 118 } as const;
const speedGauge = drawing(
  () => dot(0, 0, 50, '#3a3346') + dot(0, 0, 42, '#fff4de') + line('-28,14 -22,-20 0,-32 22,-20 28,14', '#8a7ea6', 7),
);
const needle = drawing(
  () => line('0,0 14,-24', '#f2574f', 7) + dot(0, 0, 7, '#3a3346'),
  () => ({ x: -30, y: -30, width: 60, height: 60 }),
);

const ghost = person('ghost', {
  mood: 'smug',
  idle: 'animation',
  slots: {
    fu: { look: 'talisman', hidden: true },
    jing: { icon: rearView, at: 'handRight', size: 130, hidden: true },
    shenxian: { icon: 'draw:statue', at: 'handRight', size: 130, hidden: true },
    mojing: { look: 'sunglasses', hidden: true },
    jian: { icon: 'draw:sword', at: 'chest', size: 190, hidden: true },
    muyu: { icon: 'draw:woodenFish', at: 'handRight', size: 110, hidden: true },
    yueliang: { icon: 'draw:moon', at: 'handRight', size: 110, hidden: true },
    zhanglang: { icon: 'cockroach', at: 'chest', size: 90, hidden: true },
  },
  acts: {
    animation: { motion: 'haunt', mood: 'smug' },
    while_1: { motion: 'still', mood: 'bored', shows: ['fu'] },
    while_2: { motion: 'scared', mood: 'shocked', shows: ['jing'] },
    while_3: { motion: 'coverEars', mood: 'dizzy' },
    while_4: { motion: 'bow', mood: 'shy', shows: ['shenxian'] },
    while_5: { motion: 'cry', mood: 'cry' },
    while_6: { motion: 'crossArms', mood: 'angry', shows: ['mojing'] },
    while_7: { motion: 'shake', mood: 'scared', shows: ['jian'] },
    while_8: { motion: 'bow', mood: 'dizzy' },
    while_9: { motion: 'shake', mood: 'scared', shows: ['zhanglang'] },
    while_10: { motion: 'shake', mood: 'cold' },
    at_11: { motion: 'dance', mood: 'joy', shows: ['muyu'] },
    at_12: { motion: 'laugh', mood: 'evil', shows: ['yueliang'] },
    at_win: { motion: 'cry', mood: 'cry' },
  },
});
const afraid = { motion: 'shake', mood: 'scared', seconds: 0.5 } as const;
const driver = person('man', {
  pose: 'desk',
  hair: 'short',
  acts: {
    at_start3: afraid,
    at_win2: { motion: 'angry', mood: 'angry' },
    at_win4: { motion: 'still', mood: 'shocked' },
  },
});
const woman = person('beauty', {
  pose: 'desk',
  slots: { after_3: { icon: 'draw:woodenFish', at: 'handRight', size: 110, hidden: true } },
  acts: {
    at_start3: afraid,
    at_win3: { motion: 'lookAround', mood: 'shocked' },
    at_win2: { motion: 'still', mood: 'happy' },
  },
});
/** This one is let into the roof. */
const roofLamp = drawing(() => rect(0, 0, 130, 44, '#8d86a0', 20) + rect(12, 10, 106, 24, '#c9c4d6', 12));
const FISH = ['talk3', '我只会敲木鱼，别的不会'] as const;
const floats = component('NodeAnimation', { size: 10, seconds: 3 });

export default partInfoScene({
  id: 30089,
  name: '后座多了一个人',
  title: '把后座的女鬼请下车',
  levelType: '动脑',
  view: { at: [0, -150], width: 700 },
  ownCues: ['drives'],
  sounds: { once_drives: { sound: 'car' }, once_lost: { sound: 'danger' } },
  bubbles: {
    talk1: { at: [20, 195], who: 'mainSk' },
    talk2: { at: [205, -115], who: 'nanSk', tail: 'right' },
    talk3: { at: [-205, -115], who: 'nvSk' },
    talk4: { at: [118, 262], who: 'after_win3', tail: 'right' },
  },
  lines: {
    start: ['talk2', '要去富强小区是吗美女', 1.5],
    start2: ['talk3', '对对对，快点开车', 1.5],
    start3: ['talk1', '想跑？可没那么容易', 2.5],
    win: ['talk1', '没见过这么难缠的活人，算了', 2.5],
    win2: ['talk2', '她走了，她还没给车费'],
    win3: ['talk3', '师傅，后面招手的那个，是不是她'],
    win4: ['talk4', '师傅，富强小区走吗'],
    lamp: ['talk2', '灯坏了，得来点亮的'],
    lift_moonBox: ['talk2', '别照后面，她就爱晒这个'],
    lift_woodenFishBox: ['talk3', '这个我会敲，我奶奶教的'],
    fish: FISH,
  },
  vain: {
    nanSk: ['talk2', '别碰我，我开着车呢'],
    moonBox: 'lift_moonBox',
    nvNode: 'fish',
    before_6: { lightNode: 'lamp', nvNode: [FISH, ['talk3', '她晒着月亮，脸色越来越好']] },
    woodenFishBox: 'lift_woodenFishBox',
    before_8: { handBrakeBox: ['talk2', '手刹有点紧，使劲往上拉'] },
    coverBox: ['talk2', '箱子里，好像有六条腿在跑步'],
  },
  steps: [
    { id: 1, tips: '拖动符咒给女鬼', says: ['talk1', '别贴了，这是张罚单'] },
    { id: 2, tips: '拖动后视镜给女鬼', says: ['talk1', '镜子里那个是谁，吓死我了'] },
    { id: 3, tips: '拖动木鱼给女人', says: ['talk1', '别敲了，我头都大了'] },
    { id: 4, tips: '拖动雕像给女鬼', says: ['talk1', '这位神仙，后座让您坐'] },
    { id: 5, tips: '拖动乌云给女鬼', says: ['talk1', '怎么下雨了，我刚梳的头'] },
    { id: 6, tips: '拖动月亮到车顶灯', says: ['talk1', '太亮了，我今天没化妆'] },
    { id: 7, tips: '拖动宝剑给女鬼', says: ['talk1', '剑上写着三岁以上，疼'] },
    { id: 8, tips: '上滑手刹', says: ['talk1', '急刹车，我没系安全带'] },
    { id: 10, tips: '点击空调旋钮', says: ['talk1', '空调开这么大，比我还凉'] },
    { id: 9, tips: '上滑储物盒，|拖动蟑螂给女鬼', says: ['talk1', '蟑螂，它怎么还会飞'] },
    { id: 11, says: ['talk1', '笃笃笃，这节奏我会跳'], errorTips: '您已游戏失败，不能拖动木鱼给女鬼' },
    { id: 12, says: ['talk1', '晒了月亮，我更有劲了'], errorTips: '您已游戏失败，不能拖动月亮给女鬼' },
  ],
  game: {
    roof: ground('#67689f', { at: [0, 840], size: [760, 140] }), // higher up than the car reaches on long phones
    car: picture(backdrop('carInside', 'night'), { at: [0, -110] }),
    street: window(
      [520, 266],
      {
        lamps: group(
          {
            left: picture(streetLamp, { stands: [-110, -72], size: 100 }),
            right: picture(streetLamp, { stands: [110, -72], size: 100, scale: [-1, 1] }),
          },
          { at: [0, -63], scale: 0.5 },
        ),
      },
      { at: [0, 155] },
    ),
    after_win3: figure(person('ghost', { acts: { animation: 'wave' } }), { at: [118, 66], scale: 0.34, hidden: true }),
    mainSk: figure(ghost, { at: [0, -340], scale: 1, hidden: true, has: [floats] }),
    mainNode: area([270, 380], { at: [0, -50] }),
    while_5: group(
      {
        rain: picture('rain', { at: [0, 165], size: 190 }),
        cloud: picture('icon:cloud-with-rain', { at: [0, 240], size: 120 }),
      },
      { hidden: true },
    ),
    lightNode: picture(roofLamp, LAMP),
    after_6: picture('glow', { at: [-40, 320], size: 220, opacity: 150, hidden: true }),
    nanSk: figure(driver, { at: [200, -500], scale: 1.1 }),
    wheel: picture('steeringWheel', { at: [202, -271], size: 180 }),
    nvSk: figure(woman, { at: [-200, -500], scale: 1.1 }),
    nvNode: area([220, 260], { at: [-205, -260] }),
    dashboard: picture(drawProp('counter', { color: 'plum' }), { at: [0, -540], size: [900, 390] }),
    after_drives: group(
      {
        speed: picture(speedGauge),
        needle: picture(needle, { has: [component('NodeAnimation', { motion: 'swing', size: 14, seconds: 0.6 })] }),
      },
      { at: [292, -452], hidden: true },
    ),
    after_8: picture(handBrake(true), { ...BRAKE, hidden: true }),
    cover: picture(drawProp('carton', { open: 1 }), { ...BOX, hidden: true }),
    loseNode: claws([200, -345], 2.2),
  },
  boxes: {
    cloudBox: carried('icon:cloud-with-rain', { at: [-260, 170], size: 120 }),
    moonBox: carried('moon', { at: [250, 180], size: 100 }),
    rearviewMirror1Box: carried(rearView, { at: [120, 285], size: 130 }),
    charmBox: carried('talisman', { stands: [-320, DASH - 90], size: 90 }),
    swordBox: carried('sword', { at: [-175, -475], size: 120, reach: [120, 80] }),
    statueBox: carried('statue', { stands: [-10, DASH - 90], size: 110 }),
    woodenFishBox: carried('woodenFish', { stands: [150, DASH - 90], size: 100 }),
    handBrakeBox: touched(handBrake(false), BRAKE),
    handleBox: touched('icon:control-knobs', { stands: [60, -655], size: 110 }),
    cockroachBox: carried('icon:cockroach', { stands: [280, -580], size: 90, hidden: true }),
    coverBox: touched('carton', BOX),
  },
});
