// Somebody has asked her out under a tree at full moon, and looks at her like dinner. She makes
// herself as unappetising as she can. Whoever also covers the moon sees him lose his appetite.

import { oval } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const MOON = [-288, 275] as const;
const darkCloud = drawProp('cloud', { color: '#34344f' });
const TREE = [245, -330] as const;
const TOFU = drawProp('tofu', { over: 'stink' });

/** Where an apple has hit her. */
const BUMP = drawing(() => oval(0, 0, 22, 18, '#f08a7a') + oval(-6, -7, 7, 4, '#ffd0c4'));
const girl = person('woman', {
  mood: 'worried',
  slots: {
    after_rain: { look: 'wet', hidden },
    after_3: { look: 'dirty', hidden },
    after_5: { icon: 'garlic', at: 'handLeft', size: 80, hidden },
    after_6: { icon: 'frog', at: 'head', size: 80, hidden },
    after_8: { icon: TOFU, at: 'handRight', size: 90, hidden },
    after_9: { icon: 'draw:roastChicken', at: 'handRight', size: 130, hidden },
    after_bump: { icon: BUMP, at: 'head', size: 46, dx: 34, hidden },
    gui: { look: 'fangs', hidden },
    bai: { look: 'makeup', hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    at_9: { motion: 'eat', mood: 'love' },
    at_9_2: { motion: 'still', mood: 'shocked' },
    at_turned: { motion: 'scared', mood: 'shocked' },
    at_lose: { motion: 'scared', mood: 'cry' },
    at_win: { motion: 'haunt', mood: 'evil', shows: ['gui', 'bai'] },
  },
});
const man = person('prince', {
  hair: 'slick',
  hairColor: 'black',
  mood: 'love',
  shoes: 'none',
  slots: {
    crown: { icon: 'rose', at: 'handLeft', size: 90 },
    before_4: { shoes: 'loafers', color: 'black' },
  },
  acts: {
    animation: { motion: 'idle', mood: 'hungry' },
    at_4: { motion: 'still', mood: 'shy' },
    while: { motion: 'no', mood: 'disgusted' },
  },
});
const beast = person('monster', {
  mood: 'hungry',
  skin: 'green',
  acts: { animation: { motion: 'haunt', mood: 'hungry' } },
});
const glows = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 2.4 });

export default propBoxScene({
  id: 29662,
  name: '月圆夜别出门',
  title: '月圆夜，把女孩变难吃',
  loses: { at: 1 },
  levelType: '动脑',
  counts: true,
  view: { at: [0, 155], width: 750 },
  bubbles: {
    talk1: { at: [-180, 160], who: 'mainRole' },
    talk2: { at: [60, 165], who: ['nan', 'before_end'], tail: 'right' },
    talk4: { at: [215, 105], who: 'eyes', tail: 'right', voice: 'monster' },
  },
  ownCues: ['turned', 'rain', 'bump'],
  lines: {
    start: ['talk2', '月亮一圆，我就特别饿'],
    start2: ['talk1', '他咽口水了，我得变难吃点'],
    start3: ['talk2', '给她吃点好的，胖了更香'],
    finish: ['talk1', '哥哥，我这样还能约会吗'],
    end: ['talk4', '不约了，直接开饭'],
    lose: ['talk4', '月亮这么亮，洗洗还能吃'],
    win: ['talk1', '天黑了呀，那我也饿了'],
    win2: ['talk4', '误会，我是棵树，我吃素'],
    wish_1: ['talk1', '我口袋里，啥在嗡嗡响'],
    wish_4: ['talk1', '他的鞋，一晚上没挪过窝'],
    wish_10: ['talk1', '月亮越亮，他口水越多'],
  },
  vain: {
    before_turned: ['talk2', '别管我，先把她喂胖点'],
    old_10: { yanhua: ['talk1', '乌云脸皮厚，炸不哭，找白的'] },
    yanhua: ['talk1', '白云胆小，就怕鞭炮响'],
    shitou: ['talk1', '石头搁我脚边，我准绊一跤'],
    brought: ['talk1', '放这没用，得让我变难吃'],
    else: ['talk1', '他还等着开饭呢，快点'],
  },
  room: {
    senlin: picture(backdrop('forest', 'moonless')),
    yueliang: picture('icon:full-moon', { at: MOON, size: 130, has: [glows] }),
    after_10: picture(darkCloud, { at: MOON, size: 255, hidden }),
    shu: picture('tree', { stands: TREE, size: 420 }),
    after_end: group(
      {
        shuyao: picture('tree', { stands: TREE, size: 520 }),
        eyes: picture('icon:eyes', { at: [TREE[0] - 12, 40], size: 110 }),
        mouth: picture('icon:mouth', { at: [TREE[0] - 12, -55], size: 100 }),
      },
      { hidden },
    ),
  },
  openers: {
    koudai: { by: 'up', was: [90, 90], at: [-160, -170], says: '口袋里还有部手机' },
    cao: { by: 'left', was: 'grass', stands: [-290, -470], size: 150, front: true },
    lajitong: { by: 'up', was: 'bin', stands: [325, -470], size: 132, front: true },
  },
  things: {
    yanhua: { what: 'icon:firecracker', at: [-260, -590], size: 100 },
    shitou: { what: 'stone', at: [-140, -590], size: 100 },
    suan: { what: 'icon:garlic', at: [-20, -590], size: 95 },
    jipin: { what: 'roastChicken', at: [130, -590], size: 130, word: '祭品' },
    hama: { what: 'icon:frog', at: [-290, -400], size: 100, behind: 'cao' },
    doufu: { what: TOFU, at: [325, -400], size: 90, behind: 'lajitong' },
  },
  goes: { finish: { mainRole: [-130, -330] } },
  game: {
    mainRole: figure(girl, { at: [-185, -330], scale: 0.95 }),
    before_turned: group({
      nan: figure(man, { at: [70, -335], scale: 0.95 }),
      after_4: picture('stink', { at: [70, -290], size: 120, hidden }),
    }),
    after_turned: group({ before_end: figure(beast, { at: [70, -335], scale: 0.9 }) }, { hidden }),
    bang: picture('firework', { at: [150, 260], size: 230, hidden }),
    wuyun: picture(darkCloud, { at: [150, 260], size: 150, hidden }),
    while_2: group(
      { cloud: picture(darkCloud, { at: [0, 190], size: 150 }), rain: picture('rain', { size: 240 }) },
      { at: [-150, 50], hidden },
    ),
    apple: picture('icon:red-apple', { at: [322, 60], size: 84, hidden }),
  },
  steps: [
    {
      id: 1,
      wishedUntil: 'koudai',
      tips: '上滑女孩的口袋，|点击手机',
      by: 'tap',
      at: [-160, -170],
      size: 74,
      was: 'phone',
      behind: 'koudai',
      front: true,
      says: '给我妈发定位了，她说别吃太晚',
      acts: ['smug', 'phone'],
    },
    {
      id: 2,
      tips: '拖动鞭炮到天上的云',
      takes: 'yanhua',
      at: [150, 260],
      size: 130,
      was: 'icon:cloud',
      says: '云炸哭了，我成落汤鸡了',
      acts: ['sad', 'shake'],
    },
    {
      id: 3,
      tips: '拖动石头到女孩脚边',
      takes: 'shitou',
      on: [-120, -455],
      size: 80,
      area: [210, 360, { at: [-185, -310] }],
      now: 'stone',
      says: '摔一身泥，正好裹层皮',
      acts: { motion: 'shake', mood: 'dizzy', pose: 'floor' },
    },
    {
      id: 4,
      tips: '下滑男人的鞋',
      by: 'down',
      area: [130, 110, { at: [70, -320] }],
      says: '他脚真臭，我都腌入味了',
      acts: ['disgusted', 'no'],
    },
    { id: 5, tips: '拖动大蒜给女孩', takes: 'suan', says: '吃头蒜，谁也别靠近我', acts: ['smug', 'eatLeft'] },
    {
      id: 6,
      tips: '左滑草丛，|拖动青蛙给女孩',
      takes: 'hama',
      says: '青蛙说它也不好吃',
      acts: ['shy', 'hug'],
    },
    {
      id: 7,
      tips: '下滑树上的苹果',
      by: 'down',
      at: [322, 60],
      size: 84,
      was: 'icon:red-apple',
      front: true,
      says: '砸了个包，咬着硌牙',
      acts: ['dizzy', 'shake'],
    },
    {
      id: 10,
      extra: true,
      tips: '上滑乌云遮住月亮',
      errorTips: '您已游戏失败，还应该上滑乌云遮住月亮',
      by: 'up',
      at: [-318, 160],
      size: 100,
      was: darkCloud,
      moves: 'float',
    },
    {
      id: 8,
      tips: '上滑垃圾桶，|拖动臭豆腐给女孩',
      takes: 'doufu',
      says: '臭豆腐，闻着臭，吃着也臭',
      acts: ['joy', 'eat'],
    },
    {
      id: 9,
      takes: 'jipin',
      trap: '您已游戏失败，不要拖动祭品给女孩',
      says: '给我的呀，那我不客气了',
      next: '祭品吃祭品，一桌齐了',
    },
  ],
});
