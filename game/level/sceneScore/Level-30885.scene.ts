// A man fights a fish that is larger than he is, and never sees its other fin. It holds a rod, too.

import { line } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { backdrop, component, figure, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene } from './makeOver.scene.ts';

const hidden = true;
const angler = person('man', {
  wears: 'casual',
  color: 'green',
  mood: 'worried',
  slots: {
    hat: { look: 'strawHat' },
    gan: { icon: 'draw:fishingRod', at: 'handRight', size: 330, dx: 60, dy: -60 },
  },
  acts: {
    la: { motion: 'pull', mood: 'angry' },
    xi: { motion: 'pull', mood: 'joy' },
    ku: { motion: 'pull', mood: 'cry' },
    ying: { motion: 'happy', mood: 'joy', hides: ['gan'] },
    dai: { motion: 'still', mood: 'shocked', hides: ['gan'] },
  },
});
const fish = moving(
  {
    yu: 'icon:fish',
    gan: { what: 'fishingRod', at: [-22, 26], scale: 0.28, hidden },
    xiangji: { what: drawProp('icon:camera'), at: [-8, 30], scale: 0.34, hidden },
  },
  {
    daiji: 'sway',
    zheng: { motion: 'shake', seconds: 0.8 },
    taotao: 'leaveRight',
    shuai: { motion: 'hop', shows: ['gan'] },
    pai: { motion: 'hop', shows: ['gan', 'xiangji'] },
  },
);
/** From the tip of his rod to its mouth. */
const string = drawing(
  () => line('50,-170 20,0 -50,166', '#7a86a8', 4),
  () => ({ x: -54, y: -172, width: 108, height: 342 }),
);
const ripples = component('NodeAnimation', { size: 10, seconds: 1.8 });

export default makeOverScene({
  id: 30885,
  name: '这鱼比我还大',
  title: '把大鱼拉上来',
  loses: { at: 1, back: 'step' },
  levelType: '动脑',
  who: 'nan',
  speaks: 'nan_talk',
  view: { at: [0, 45], width: 740 },
  bubbles: {
    nan_talk: { at: [-170, 175], voice: 'man' },
    yu_talk: { at: [190, 130], tail: 'right', voice: 'oldMan' },
  },
  vain: { yuSk: ['yu_talk', '别摸，我在用力'], nan: ['nan_talk', '别拍我，拍鱼去'] },
  lines: {
    '10001': ['nan_talk', '上钩了，这鱼比我还大'],
    '10002': ['yu_talk', '上钩了，这人比我还小'],
    win: ['nan_talk', '我钓到了，快帮我俩拍一张'],
    win2: ['yu_talk', '谁钓谁呀，你看我手里是什么'],
    win3: ['nan_talk', '那这张照片，算谁的'],
    lose: ['yu_talk', '线一松，你就游走了，可惜'],
  },
  steps: [
    {
      asks: '它劲太大，我脚底打滑',
      cards: {
        shitou: ['大石头', 'stone', '抱块石头，现在是二打一', { icon: 'draw:stone', at: 'chest', size: 150, dy: 60 }],
        xiangjiao: ['香蕉皮', 'icon:banana', '这下滑得更顺了', { icon: 'banana', at: 'feet', size: 110 }],
        huaban: ['滑板', 'icon:skateboard', '它拉着我，我在岸上冲浪', { icon: 'skateboard', at: 'feet', size: 170 }],
      },
    },
    {
      asks: '鱼竿弯成一个圈了，得换根又韧又轻的',
      hides: ['gan'],
      cards: {
        yigan: [
          '晾衣杆',
          'bambooPipe',
          '晾过全家的被子，它怕谁',
          { icon: 'draw:bambooPipe', at: 'handRight', size: 300, dx: 60, dy: -60 },
        ],
        jintiao: [
          '纯金鱼竿',
          drawProp('goldBar'),
          '太沉了，先下水的是我',
          { icon: 'draw:goldBar', at: 'handRight', size: 130 },
        ],
        mianbao: [
          '法棍',
          'icon:baguette-bread',
          '它吃上来了，竿没了',
          { icon: 'baguette-bread', at: 'handRight', size: 210 },
        ],
      },
    },
    {
      asks: '线吱吱响，快换根结实的',
      cards: {
        shengzi: ['拴牛的绳', 'rope', '牛都跑不了，何况你', { icon: 'draw:rope', at: 'handRight', size: 120 }],
        maoxian: ['毛线', 'icon:yarn', '它游两圈，织了条围巾', { icon: 'yarn', at: 'handLeft', size: 110 }],
        miantiao: ['面条', 'noodles', '它顺着吃，吃到我手上了', { icon: 'draw:noodles', at: 'handLeft', size: 120 }],
      },
    },
    {
      asks: '我拉了一天，饿得没劲了',
      cards: {
        hanbao: [
          '汉堡',
          'icon:hamburger',
          '吃饱了，肚子也能帮着拉',
          { icon: 'hamburger', at: 'handLeft', size: 110, dx: 50 },
        ],
        yaling: ['哑铃', 'dumbbell', '练好了再拉，它都退休了', { icon: 'draw:dumbbell', at: 'handLeft', size: 130 }],
        zhentou: ['枕头', 'pillow', '睡一觉，梦里它上来了', { icon: 'draw:pillow', at: 'head', size: 140 }],
      },
    },
    {
      asks: '它死活不露面，怎么让它自己出来',
      cards: {
        xiangji: [
          '照相机',
          'icon:camera',
          '来，靠近点，笑一个',
          { icon: 'camera', at: 'handLeft', size: 110, dx: 50 },
          ['hanbao'],
        ],
        jiandao: ['剪刀', 'icon:scissors', '咔嚓，线断了，我图啥', { icon: 'scissors', at: 'handLeft', size: 110 }],
        chuizi: ['锤子', 'icon:hammer', '我敲它一下，它敲我三下', { icon: 'hammer', at: 'handLeft', size: 120 }],
      },
    },
  ],
  cues: {
    '1': { nan: 'la' },
    right: { yuSk: 'zheng', nan: 'xi' },
    wrong: { yuSk: 'daiji', nan: 'ku' },
    win: { xian: false, shui: false, yuSk: { x: 170, y: -120 }, nan: 'ying' },
    win2: { yuSk: 'shuai' },
    win3: { nan: 'dai', yuSk: 'pai' },
    lose: { xian: false, shui: false, yuSk: { x: 560 } },
  },
  game: {
    lake: picture(backdrop('lake')),
    shui: picture('icon:sweat-droplets', { at: [80, -20], size: 120, has: [ripples] }),
    xian: picture(string, { at: [108, 62] }),
    yuSk: figure(fish, { at: [190, -200], scale: 3 }),
    ma: picture('plank', { at: [-190, -360], size: 330 }),
    nan: figure(angler, { at: [-170, -345], scale: 0.95, starts: 'la' }),
  },
});
