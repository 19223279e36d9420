// A mother looks for nine thieves, and all of them are family: one
// steals biscuits, one steals a nap. The last one is after her heart.

import { animal, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, cover, figure, picture, portrait, window, words } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, results, somebody, touched } from './partInfo.scene.ts';

const WALL = -270;
const CURTAINS = { at: [-250, 110], size: [200, 280] } as const;
const BED = [-190, -606] as const;
const PICTURE = [-60, 190] as const;
const DOOR = { stands: [278, WALL + 59], scale: 0.72 } as const;
const SWITCH = { at: [-110, 5], size: 70 } as const;

const stamp = (text: string, x: number, y: number) =>
  words(text, { letters: 40, color: '#e0313a', rim: '#ffffff', rimWidth: 10 }, { at: [x, y], angle: 12 });
const aunt = (isPainted: boolean) =>
  person('woman', {
    mood: isPainted ? 'kiss' : 'neutral',
    slots: { lipstick: { look: 'lipstick', hidden: !isPainted }, makeup: { look: 'makeup', hidden: !isPainted } },
  });

const laughing = person('boss', { mood: 'joy', acts: { animation: 'laugh' } });

export default partInfoScene({
  id: 27339,
  name: '九个小偷在哪',
  title: '找出家里的九个小偷',
  closes: 'bill',
  levelType: '找茬',
  view: { at: [0, -430], width: 750 },
  sounds: {
    pulls: { sound: 'planks' },
    swishes: { sound: 'swipe' },
    puffs: { sound: 'smoke' },
    dusts: { sound: 'sparkle' },
    lights: { sound: 'electric' },
    tickles: { sound: 'boing' },
  },
  bubbles: {
    talk1: { at: [0, -300], who: 'anybody', voice: 'man' },
    talk2: { at: [74, -305], who: 'mainSk' },
    talk3: { at: [-290, -330], who: 'anybody', voice: 'man' },
  },
  lines: {
    start: ['talk2', '偷吃的偷懒的，都给我出来'],
    quilt: ['talk2', '被子里那个小的，就认香味'],
    painting: ['talk2', '画里这位说，没化妆不见人'],
    dark: ['talk2', '黑里有排白牙，开关一松就没了'],
    end: ['talk2', '心都被你偷走了，全放了吧'],
    bill: ['talk2', '饼干钱从爸爸那儿扣'],
  },
  vain: {
    before_9: { bedNode: 'quilt' },
    before_7: { picture1: 'painting' },
    dim: 'dark',
    mainSk: { brought: ['talk2', '别想收买我，我在抓贼'], else: ['talk2', '我是来抓贼的，别抓我'] },
  },
  steps: [
    { id: 1, tips: '点击看信的爷爷', says: ['talk1', '我没偷看，是它自己打开的'] },
    { id: 2, tips: '点击鼓着嘴的男孩', says: ['talk1', '我没偷吃，饼干先动的嘴'] },
    { id: 3, tips: '点击靠着拖把的爸爸', says: ['talk1', '我没偷懒，拖把在充电'] },
    { id: 4, tips: '下滑桌子，|点击桌后的女孩', says: ['talk1', '我没玩，我在偷偷学习'] },
    { id: 5, tips: '左滑窗帘，|点击窗帘后面的邻居', says: ['talk1', '我没偷听，是你家嗓门大'] },
    { id: 6, tips: '下滑枕头，|点击枕头下面的小狗', says: ['talk3', '是袜子求我的'] },
    { id: 7, tips: '拖动化妆刷到画上，|点击画里的人', says: ['talk1', '我没偷化妆，画里自带的'] },
    { id: 8, tips: '长按开关，|点击门里的人', says: ['talk1', '我没偷笑，我牙就这么白'] },
    { id: 9, tips: '拖动花瓶到床上，|点击床上的宝宝', says: ['talk1', '妈妈，我只偷你的心'] },
  ],
  game: {
    room: picture(backdrop('room')),
    window: picture('window', { at: [-250, 120], size: 170 }),
    neighbour: window(
      [140, 150],
      { outside: figure(person('oldWoman', { hair: 'curly', mood: 'smug' }), { at: [0, -150], scale: 0.4 }) },
      { at: [-250, 118], hidden: true },
    ),
    curtain2: picture(drawProp('curtains', { open: 1 }), { ...CURTAINS, hidden: true }),
    curtain1: picture('curtains', CURTAINS),
    picture1: area([150, 150], { at: PICTURE }),
    frame: picture(portrait(aunt(false), '#f6dfa8'), { at: PICTURE, size: 140 }),
    dark: picture(drawProp('door', { open: 1 }), DOOR),
    dim: figure(laughing, { at: [290, -240], scale: 0.4, opacity: 70 }),
    shelf: picture('wallShelf', { at: [30, 50], size: [200, 44] }),
    switch1: picture('lightSwitch', SWITCH),
    switch2: picture('lightSwitch', { ...SWITCH, tint: '#ffe07a', hidden: true }),
    bed: picture('bed', { stands: BED, scale: 1.15 }),
    quilt: figure(moving({ quilt: 'quilt' }, { animation: 'shake', still: 'still' }), { at: [-120, -540], scale: 0.5 }),
    bedNode: area([320, 150], { at: [-170, -470] }),
    flowerSk: figure(moving({ flowers: 'vase' }, { animation: 'dab' }), { at: [-120, -430], hidden: true }),
    screenBlack: cover({ opacity: 95 }),
    mainSk: figure(person('mother', { mood: 'angry', acts: { melts: { motion: 'hug', mood: 'love' } } }), {
      at: [74, -590],
      scale: [-0.52, 0.52],
    }),
  },
  boxes: {
    thief1Box: somebody(person('oldMan', { mood: 'shy', slots: { letter: { icon: 'love-letter' } } }), {
      at: [-55, -180],
      size: [100, 230],
      scale: 0.44,
    }),
    thief4Box: somebody(person('schoolgirl', { mood: 'joy', slots: { tablet: { icon: 'video-game' } } }), {
      at: [108, -150],
      size: [110, 190],
      scale: 0.44,
      hidden: true,
    }),
    desk: touched('tablecloth', { stands: [108, -290], size: 210 }),
    thief5Box: touched([130, 190], { at: [-250, 100], hidden: true }),
    curtainBox: touched([200, 280], { at: [-250, 110] }),
    thief7Box: touched(portrait(aunt(true), '#f6dfa8'), { at: PICTURE, size: 140, hidden: true }),
    cosmeticBrushBox: carried('icon:paintbrush', { at: [-20, 105], size: 80 }),
    thief8Box: somebody(laughing, {
      at: [290, -135],
      size: [110, 210],
      scale: 0.4,
      hidden: true,
    }),
    switchBox: touched([110, 110], { at: SWITCH.at }),
    thief2Box: somebody(
      person('boy', { mood: 'worried', slots: { full: { look: 'puffyCheeks' }, cookie: { icon: 'cookie' } } }),
      {
        at: [180, -500],
        size: [110, 200],
        scale: 0.5,
      },
    ),
    thief3Box: somebody(person('father', { mood: 'sleepy', slots: { mop: { icon: 'draw:mop', size: 260 } } }), {
      at: [300, -460],
      size: [120, 270],
      scale: 0.5,
    }),
    thief6Box: somebody(
      animal('dog', { mood: 'shy', slots: { sock: { icon: 'socks', at: 'face', size: 120, dx: 112, dy: 20 } } }),
      {
        at: [-300, -440],
        size: [110, 120],
        scale: 0.36,
        hidden: true,
      },
    ),
    pillowBox: touched('pillow', { at: [-300, -440], size: 140 }),
    thief9Box: somebody(person('baby', { mood: 'love' }), {
      at: [-130, -400],
      size: [120, 150],
      scale: 0.5,
      hidden: true,
    }),
    flowerBottleBox: carried('vase', { stands: [75, 68], size: 80 }),
    itemRoot: results({
      1: stamp('偷看', -55, -250),
      2: stamp('偷吃', 180, -570),
      3: stamp('偷懒', 300, -570),
      4: stamp('偷玩', 108, -250),
      5: stamp('偷听', -250, 30),
      6: stamp('偷袜', -300, -480),
      7: stamp('偷妆', PICTURE[0], PICTURE[1] - 60),
      8: stamp('偷笑', 290, -205),
      9: stamp('偷心', -130, -450),
    }),
  },
});
