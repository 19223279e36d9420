// A ghost wants to rent a flat, and it is far too bright and clean for her. Whatever makes it worse makes her feel at home.

import { oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, headOf, picture, seatIn } from '../../../workshop/kit/index.ts';
import { eventScene, onShelf, touched } from './eventScene.scene.ts';

const hidden = true;
const BED = { at: [-230, -440], scale: 0.78 } as const;
/** Somebody breathes under it. */
const breathes = component('NodeAnimation', { motion: 'beat', size: 5, seconds: 1.1 });
const blows = component('NodeAnimation', { motion: 'beat', size: 10, seconds: 0.7 });

/** On the hinges of the door, and below them. */
const rust = drawing(
  () =>
    [10, 125, 240]
      .map(
        y => rect(6, y, 20, 30, '#a4532a', 5) + oval(16, y + 36, 12, 18, '#b8622f') + oval(8, y + 58, 6, 14, '#b8622f'),
      )
      .join(''),
  () => ({ x: 0, y: 0, width: 32, height: 320 }),
);
const SUNLAMP = drawProp('floorLamp', { on: 1 });

const lady = person('ghost', {
  mood: 'scared',
  slots: { bag: { icon: 'handbag', at: 'handRight', size: 100 } },
  acts: {
    animation: { motion: 'float', mood: 'scared' },
    at_1: { motion: 'float', mood: 'happy' },
    at_2: { motion: 'float', mood: 'happy' },
    at_4: { motion: 'float', mood: 'love' },
    at_5: { motion: 'float', mood: 'joy' },
    at_8: { motion: 'float', mood: 'shocked' },
    at_9: { motion: 'coverEyes', mood: 'dizzy' },
    at_win: { motion: 'float', mood: 'worried' },
  },
});
const agent = person('clerk', {
  mood: 'worried',
  slots: { drops: { look: 'sweat' }, lease: { icon: 'scroll', at: 'handLeft', size: 90 } },
  acts: {
    at_start: { motion: 'scared', mood: 'scared' },
    at_start2: { motion: 'talk', mood: 'happy' },
    at_9: { motion: 'scared', mood: 'shocked' },
    at_win: { motion: 'scared', mood: 'shocked' },
    at_win2: { motion: 'scared', mood: 'dizzy', pose: 'floor' },
  },
});
const tenant = person('oldMan', {
  pose: 'desk',
  wears: 'pyjamas',
  color: 'white',
  skin: '#c3d3ee',
  mood: 'sleepy',
  acts: { at_3: { motion: 'shake', mood: 'cold' } },
});

export default eventScene({
  id: 24494,
  name: '女鬼来看房',
  title: '把新房布置得让女鬼满意',
  loses: { at: 1, back: 'mistake' },
  levelType: '搞笑',
  view: { at: [0, -60], width: 740 },
  bubbles: {
    lady_talk: { at: [-45, 130] },
    agent_talk: { at: [230, 120], tail: 'right' },
    old_talk: { at: [-190, -120], who: 'tenant' },
  },
  lines: {
    start: ['lady_talk', '这屋太亮太干净，我住着害怕'],
    start2: ['agent_talk', '姐，您喜欢啥样的，我现给您弄'],
    wish_1: ['lady_talk', '头顶一片白，我飘着都没处躲'],
    wish_2: ['lady_talk', '那边有个女的脸好白，老盯着我'],
    wish_5: ['lady_talk', '沙发上没个黑影，我睡不踏实'],
    wish_7: ['lady_talk', '外面那个太阳，天天都来吗'],
    wish_3: ['lady_talk', '被窝咋是热的，我躺不住'],
    wish_4: ['lady_talk', '窗帘一动不动，是不欢迎我吗'],
    wish_6: ['lady_talk', '开门一点声没有，别人咋知道我来了'],
    lift_sun: ['lady_talk', '别开灯，我晒不了太阳'],
    thin: ['lady_talk', '窗帘太薄，这儿还是太晒'],
    win: ['agent_talk', '合同签这儿就行，这屋咋越来越凉'],
    win2: ['lady_talk', '隔壁住的是活人吗，那得换把锁'],
  },
  vain: {
    lady: {
      quilt: ['lady_talk', '我不冷，我就是凉的'],
      hammer: ['lady_talk', '砸我没用，手会穿过去'],
      cat: ['lady_talk', '抱过来没用，它得有个窝'],
      else: [
        ['lady_talk', '我就看看房，东西你摆'],
        ['lady_talk', '再阴间一点就好了'],
      ],
    },
    agent: [
      ['agent_talk', '脚不沾地的客户，鞋套都省了'],
      ['agent_talk', '越破她越喜欢，我算看明白了'],
    ],
    before_3: {
      bed: {
        quilt: ['lady_talk', '被窝本来就热，再盖要熟了'],
        fan: ['lady_talk', '吹过来的是热风，被窝里咋有热气'],
      },
    },
    after_3: { bed: { quilt: ['lady_talk', '刚凉下来，别又给捂热了'] } },
    bed: {
      cat: ['lady_talk', '猫不肯上去，它说床上有人'],
      hammer: ['agent_talk', '别砸床，我咋听见它哎哟一声'],
    },
    window: {
      cobweb: ['lady_talk', '网眼太大，太阳全漏进来了'],
      hammer: ['lady_talk', '砸开了不是更亮吗'],
      fan: ['lady_talk', '窗户不会飘，布才会飘'],
    },
    sofa: {
      quilt: ['lady_talk', '太暖和了，像活人家'],
      ice: ['lady_talk', '坐一屁股水，人家以为我吓的'],
    },
    glass: {
      quilt: ['lady_talk', '盖住了，她还在里面喘气'],
      cobweb: ['lady_talk', '她戴上面纱，更好看了，不行'],
    },
    before_6: {
      door: {
        hammer: ['agent_talk', '门砸了，您半夜敲啥'],
        cat: ['lady_talk', '它走路也没声，吓不着人'],
      },
    },
    lamp: ['lady_talk', '灯留着，不然没人看见我'],
    hammer: ['agent_talk', '姐，这个不能砸，砸了没法租'],
    ice: ['lady_talk', '冰放那儿可惜了，我睡觉要用'],
    before_7: { window: 'thin', before_4: 'thin', blown: 'thin' },
    else: ['lady_talk', '还是太像家了，再阴森一点'],
  },
  steps: [
    { id: 1, tips: '拖动蜘蛛网到天花板', says: ['lady_talk', '这吊顶有品味'] },
    { id: 2, tips: '拖动锤子到镜子', says: ['lady_talk', '刚才那面太清楚，吓我一跳'] },
    { id: 3, tips: '拖动冰块到床', says: ['lady_talk', '被窝凉了，咋还有人打哆嗦'] },
    { id: 4, tips: '拖动风扇到窗帘', says: ['lady_talk', '窗帘自己会动，懂事'] },
    { id: 5, tips: '拖动黑猫到沙发', says: ['lady_talk', '邻居眼神真好'] },
    { id: 6, tips: '拖动水到房门', says: ['lady_talk', '生锈了，吱呀一声，像到家了'] },
    { id: 7, tips: '拖动被子到窗户', says: ['lady_talk', '这才叫采光好'] },
    { id: 8, tips: '上滑床上的被子', says: ['old_talk', '合租吗，房租一人一半'] },
    {
      id: 9,
      trap: true,
      errorTips: '您已游戏失败，不能拖动太阳灯到新房',
      says: ['lady_talk', '太晒了，押金退我'],
    },
  ],
  game: {
    room: picture(backdrop('room')),
    window: picture('window', { at: [-235, 90], size: 220 }),
    after_7: group(
      { dusk: picture(backdrop('room', 'night')), quilted: picture('quilt', { at: [-235, 90], size: [250, 230] }) },
      { hidden },
    ),
    flat: area([740, 800], { at: [0, 30] }),
    ceiling: area([740, 700], { at: [0, 340] }),
    after_1: picture('icon:spider-web', { at: [-215, 335], size: 180, hidden }),
    lamp: touched(drawProp('ceilingLamp', { on: 1 }), { at: [30, 300], size: 140 }),
    before_4: picture(drawProp('curtains', { open: 1 }), { at: [-235, 105], size: [310, 290] }),
    after_4: group(
      {
        blown: picture(drawProp('curtains', { open: 1 }), { at: [-235, 105], size: [310, 290], has: [blows] }),
        blower: picture('fan', { stands: [-320, -215], size: 150 }),
      },
      { hidden },
    ),
    glass: area([70, 230], { at: [100, -60] }),
    before_2: group({
      whole: picture('mirror', { stands: [100, -215], size: 140 }),
      pale: picture(headOf(person('ghost', { mood: 'scared' })), { at: [100, -35], size: 84, opacity: 150 }),
    }),
    after_2: picture(drawProp('mirror', { cracked: 1 }), { stands: [100, -215], size: 150, hidden }),
    door: group({
      before_6: picture('door', { stands: [285, -215], size: 180 }),
      after_6: group(
        {
          ajar: picture(drawProp('door', { open: 1 }), { stands: [285, -215], size: 180 }),
          rust: picture(rust, { at: [204, -50] }),
        },
        { hidden },
      ),
    }),
    sofa: picture('sofa', { stands: [140, -330], size: 250 }),
    after_5: picture('icon:black-cat', { at: [140, -215], size: 110, hidden }),
    bed: group({ back: picture(drawProp('bed', { part: 'back' }), { stands: [0, 0] }) }, BED),
    after_8: group(
      {
        tenant: figure(tenant, seatIn('bed', BED.at, tenant, BED.scale)),
        turnedDown: picture(drawProp('bed', { part: 'front' }), { stands: [-230, -426], scale: BED.scale }),
      },
      { hidden },
    ),
    cover: touched(drawProp('bed', { part: 'front' }), { stands: [-230, -426], scale: BED.scale, has: [breathes] }),
    after_3: picture('iceCrystals', { at: [-230, -350], size: 200, hidden }),
    after_9: group(
      { shine: picture('glow', { at: [0, 270], size: 420 }), sunlamp: picture(SUNLAMP, { stands: [0, 0], size: 330 }) },
      { at: [-150, -440], hidden },
    ),
    lady: figure(lady, { at: [-55, -430], scale: 0.74 }),
    agent: figure(agent, { at: [270, -445], scale: 0.78 }),
    list: onShelf({
      cobweb: ['icon:spider-web', '蜘蛛网'],
      hammer: ['icon:hammer', '锤子'],
      ice: ['icon:ice', '冰块'],
      fan: ['fan', '风扇'],
      cat: ['icon:black-cat', '黑猫'],
      water: ['waterBottle', '水'],
      quilt: ['quilt', '被子'],
      sun: [SUNLAMP, '太阳灯'],
    }),
  },
});
