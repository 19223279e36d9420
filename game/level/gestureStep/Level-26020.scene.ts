// The neighbours' committee promises a prize once twelve hoops turn
// in one flat. There are twelve who live in it, if one looks closely.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  component,
  figure,
  group,
  picture,
  shadowless,
  shelf,
  window,
} from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from '../eventScene/eventScene.scene.ts';

const hidden = true;
const turns = { has: [component('NodeAnimation', { motion: 'swing', size: 7, seconds: 0.7 })] };

/** A window of one pane. */
const frame = drawing(
  () =>
    rect(0, 0, 200, 14, '#fffdf6', 4) +
    rect(0, 0, 14, 200, '#fffdf6', 4) +
    rect(186, 0, 14, 200, '#fffdf6', 4) +
    rect(-10, 184, 220, 18, '#fffdf6', 4),
  () => ({ x: -10, y: 0, width: 220, height: 202 }),
);
/** The half of a hoop that is seen before somebody's waist, and the one behind it. */
const front = ([x, y]: readonly [number, number], size: number) =>
  picture(drawProp('hulaHoop', { part: 'front' }), { stands: [x, y - size * 0.265], size, hidden, ...turns });
const back = ([x, y]: readonly [number, number], size: number) =>
  picture(drawProp('hulaHoop', { part: 'back' }), { stands: [x, y - size * 0.265], size, hidden, ...turns });

/** Two rows of six, with room for a thumb round each. */
const hoops = group(
  Object.fromEntries(
    Array.from({ length: 12 }, (_, i) => [
      `hoop${i + 1}`,
      carried('hulaHoop', { at: [(i % 6) * 118 - 295, i < 6 ? -518 : -612], size: 106, reach: [112, 88] }),
    ]),
  ) as { readonly [name in `hoop${number}`]: ReturnType<typeof carried> },
);

const spins = { motion: 'dance', mood: 'joy' } as const;
const father = person('father', { mood: 'cold', acts: { at_2: spins } });
const mother = person('mother', {
  mood: 'bored',
  slots: { mop: { icon: 'draw:mop', at: 'handRight', size: 330, turn: 140, grip: [0.12, 0.88] } },
  acts: { animation: 'wipe', at_4: spins, at_win: { motion: 'handsOnHips', mood: 'smug' } },
});
const god = person('official', { color: 'red', mood: 'sleepy', acts: { at_5: spins } });
const streamer = person('woman', {
  hair: 'ponytail',
  wears: 'tshirt',
  color: 'pink',
  build: 'fat',
  mood: 'joy',
  acts: { at_6: spins },
});
const daughter = person('girl', { mood: 'bored', acts: { at_8: spins } });
const neighbour = person('oldMan', { mood: 'happy', acts: { at_11: spins, at_win2: { motion: 'clap', mood: 'joy' } } });

const FRIDGE = { stands: [150, -250], size: [150, 300] } as const;
const DOOR = { stands: [300, -250], size: [150, 330] } as const;

export default eventScene({
  id: 26020,
  name: '蜘蛛也转呼啦圈',
  title: '让十二个呼啦圈都转起来',
  levelType: '搞笑',
  view: { at: [0, -290], width: 740 },
  bubbles: {
    spider_talk: { at: [-100, 205], tail: 'right', voice: 'girl' },
    baba_talk: { at: [-230, 215] },
    dog_talk: { at: [-130, -290], voice: 'boy' },
    mama_talk: { at: [-230, -85] },
    shen_talk: { at: [150, 125], voice: 'oldMan' },
    tv_talk: { at: [-40, 40], voice: 'woman', mood: 'happy' },
    worm_talk: { at: [40, -330], who: ['worm', 'USlide7'], voice: 'boy' },
    nver_talk: { at: [150, -130], tail: 'right' },
    penguin_talk: { at: [150, 20], who: ['penguin', 'click9'], tail: 'right', voice: 'boy' },
    fish_talk: { at: [290, -340], tail: 'right', voice: 'oldMan' },
    wang_talk: { at: [290, 70], who: ['wang', 'LSlide11'], tail: 'right', voice: 'man' },
    mouse_talk: { at: [0, -130], voice: 'boy' },
  },
  lines: {
    wish_1: ['mama_talk', '墙上那个钟，咋有八根针'],
    wish_9: ['mama_talk', '冰箱里咋有脚步声'],
    wish_7: ['mama_talk', '家里还有谁，花盆咋自己在扭'],
    start: ['mama_talk', '社区说了，家里转满十二个圈有大奖'],
    no_3: ['dog_talk', '柜子我看着呢，先给我一个圈'],
    win: ['mama_talk', '十二个全转了，大奖呢'],
    win2: ['wang_talk', '恭喜，奖品是一百个呼啦圈'],
  },
  vain: {
    before_6: { click6: ['mama_talk', '电视还没打开呢，点一下'] }, // with a time of its own it counts before the cupboard below
    USlide7: ['worm_talk', '花盆底下有人，往上提'],
    DSlide8: ['nver_talk', '我坐着咋转，拉我下来'],
    click9: ['penguin_talk', '谁呀，冰箱里有人'],
    LSlide11: ['wang_talk', '开门呀，门往左边推'],
    before_13: { LSlide12: ['mouse_talk', '柜子后面还有我，往左挪'] },
    after_13: { before_12: { area12: ['mouse_talk', '我腰最细，圈还没到'] } },
    fengshan: ['mama_talk', '风扇天天转，它不算'],
    brought: ['mama_talk', '一人一个圈，看看谁还没转'],
    before_2: { baba: { else: ['baba_talk', '我在窗外都看见了，就缺我的圈'] } },
    before_4: { mama: { else: ['mama_talk', '手占着，腰可闲着呢'] } },
    before_5: { shen: { else: ['shen_talk', '别拜了，给我活动活动腰'] } },
  },
  steps: [
    { id: 1, tips: '拖动呼啦圈给蜘蛛', says: ['spider_talk', '八条腿，先扭哪条呀'] },
    { id: 2, tips: '拖动呼啦圈给窗外的爸爸', says: ['baba_talk', '忘带钥匙，正好转转暖和下'] },
    { id: 3, tips: '拖动呼啦圈给狗子', says: ['dog_talk', '尾巴没追上，转圈倒练会了'] },
    { id: 4, tips: '拖动呼啦圈给拖地的妈妈', says: ['mama_talk', '边拖边转，地拖得还挺圆'] },
    { id: 5, tips: '拖动呼啦圈给神像', says: ['shen_talk', '站了一千年，腰早就僵了'] },
    { id: 6, tips: '点击电脑屏幕，|拖动呼啦圈给电视里的胖女人', says: ['tv_talk', '谢谢家人送的圈，真送进来了'] },
    { id: 7, tips: '上划花盆，|拖动呼啦圈给蚯蚓', says: ['worm_talk', '等下，我哪一段是腰'] },
    { id: 8, tips: '下滑坐在椅子上的女儿，|拖动呼啦圈给女儿', says: ['nver_talk', '妈，我上体育呢，作业明天写'] },
    { id: 9, tips: '点击打开冰箱，|拖动呼啦圈给企鹅', says: ['penguin_talk', '快关门，别把热气放进来'] },
    { id: 10, tips: '拖动呼啦圈给死河豚', says: ['fish_talk', '我没死，我就是懒得动'] },
    { id: 11, tips: '左滑开门，|拖动呼啦圈给王叔', says: ['wang_talk', '我是社区的，圈多得没处放'] },
    { id: 12, tips: '左滑挪开柜子，|拖动呼啦圈给老鼠', says: ['mouse_talk', '头一回有人给我圈，不是夹子'] },
    { id: 13, extra: true, after: [3] },
  ],
  game: {
    room: picture(backdrop('room', 'evening')),
    outside: window(
      [176, 176],
      {
        street: picture(backdrop('street', 'evening'), { scale: 0.4 }),
        behind_2: back([0, -45], 150),
        baba: figure(father, { at: [0, -315], scale: 0.62 }),
        after_2: front([0, -45], 150),
      },
      { at: [-265, 130] },
    ),
    frame: picture(frame, { at: [-265, 130] }),
    area2: area([200, 200], { at: [-265, 130] }),
    zhong: picture('wallClock', { at: [-90, 300], size: 150 }),
    behind_1: back([-90, 300], 150),
    spider: picture('icon:spider', { at: [-90, 300], size: 92 }),
    after_1: front([-90, 300], 150),
    altar: picture('wallShelf', { stands: [85, 175], size: 190 }),
    behind_5: back([85, 285], 150),
    shen: figure(god, { at: [85, 200], scale: 0.36, tint: '#ffd873' }),
    after_5: front([85, 285], 150),
    fridge: picture(drawProp('fridge', { open: 1 }), { ...FRIDGE, hidden }),
    penguin: group(
      { behind_9: back([0, -20], 130), bird: picture('icon:penguin', { size: 120 }), after_9: front([0, -20], 130) },
      { at: [135, -90], size: [150, 200], hidden },
    ),
    click9: touched('fridge', FRIDGE),
    fengshan: picture('fan', { stands: [150, 46], size: [62, 108] }),
    landing: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden }),
    wang: group(
      {
        behind_11: back([0, -20], 170),
        wangSk: figure(neighbour, { at: [0, -160], scale: 0.6 }),
        after_11: front([0, -20], 170),
      },
      { at: [290, -110], size: [140, 300], hidden },
    ),
    LSlide11: touched('door', DOOR),
    behind_12: back([40, -225], 130),
    mouse: picture('mouse', { stands: [40, -262], size: 80 }),
    after_12: front([40, -225], 130),
    area12: area([130, 150], { at: [40, -190], hidden }),
    LSlide12: group(
      {
        cupboard: picture('cupboard', { stands: [0, -120], size: 200 }),
        tv: picture('television', { stands: [0, 10], size: 190 }),
        area6: group(
          {
            show: window(
              [172, 96],
              {
                studio: picture(backdrop('gym'), { scale: 0.3 }),
                behind_6: back([0, -28], 84),
                tvSk: figure(streamer, { at: [0, -88], scale: 0.26 }),
                after_6: front([0, -28], 84),
              },
              { at: [0, 4] },
            ),
          },
          { at: [0, 70], size: [190, 120], hidden },
        ),
        click6: touched([190, 130], { at: [0, 70] }),
        click: area([0, 0]),
      },
      { at: [-30, -130], size: [200, 250] },
    ),
    behind_4: back([-265, -265], 190),
    mama: figure(mother, { at: [-265, -440], scale: 0.64 }),
    after_4: front([-265, -265], 190),
    behind_3: back([-150, -385], 170),
    dog: picture('dog', { stands: [-150, -450], size: 130 }),
    after_3: front([-150, -385], 170),
    area7: group(
      { behind_7: back([0, 0], 130), worm: picture('icon:worm', { size: 90 }), after_7: front([0, 0], 130) },
      { at: [0, -400], size: [130, 130], hidden },
    ),
    USlide7: touched('plant', { stands: [0, -450], size: 110, ...turns }),
    chair: picture('chair', { stands: [150, -420], size: 130 }),
    DSlide8: group(
      {
        sits: figure(person('girl', { mood: 'bored', pose: 'sit' }), { at: [0, -130], scale: 0.62 }),
        click: area([0, 0]),
      },
      { at: [150, -300], size: [140, 250] },
    ),
    nver: group(
      {
        behind_8: back([0, -20], 170),
        nverSk: figure(daughter, { at: [0, -140], scale: 0.66 }),
        after_8: front([0, -20], 170),
      },
      { at: [150, -310], size: [140, 260], hidden },
    ),
    plate: picture('plate', { stands: [290, -455], size: 150 }),
    behind_10: back([290, -395], 150),
    fish: picture(shadowless('icon:blowfish'), { at: [290, -395], size: 100, angle: 180 }),
    after_10: front([290, -395], 150),
    shelf,
    hoops,
  },
});
