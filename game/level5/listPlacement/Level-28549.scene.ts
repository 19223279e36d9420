// Seven children want to be heroes, each of his own kind, and their armour comes from the kitchen. Then it is time to cook.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

const yard = backdrop('village');
const evening = backdrop('village', 'evening');
const scale = 1.12;

export default rolePagesScene({
  id: 28549,
  name: '七位大侠丢装备',
  title: '帮七位大侠凑齐装备',
  TimerNum: 200,
  levelType: '暖心',
  loses: {},
  bubbles: {
    mother: { at: [-130, 190], voice: 'woman', mood: 'angry' },
    hero: { at: [190, 60], tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['who1', '江湖有难，可装备都丢了'],
    win: ['mother', '谁把我厨房搬空了，晚饭不吃啦'],
    win2: ['hero', '退出江湖，先吃饭'],
  },
  pages: [
    {
      name: '铁大侠',
      who: { role: 'boy', mood: 'angry' },
      voice: 'boy',
      place: yard,
      scale,
      asks: '我是铁大侠，只穿铁的',
      refuses: '不是铁的，敲着没声',
      thanks: '走路咣当响，坏人早跑了',
      gifts: [
        { name: '铁锅', icon: 'pan', worn: { icon: 'draw:pan', at: 'head', size: 150, dy: 4 } },
        { name: '锅盖', icon: 'lid', worn: { icon: 'draw:lid', at: 'handLeft', size: 130 } },
        { name: '锅铲', icon: 'spatula', worn: { icon: 'draw:spatula', at: 'handRight', size: 170 } },
        {
          name: '铁托盘',
          icon: 'squarePan',
          says: '护心镜，有点油',
          worn: { icon: 'draw:squarePan', at: 'chest', size: 110 },
        },
      ],
    },
    {
      name: '水果女侠',
      who: { role: 'girl', hair: 'twinTails', mood: 'happy' },
      voice: 'girl',
      place: yard,
      scale,
      asks: '我是水果女侠，一身都是甜的',
      refuses: '不甜，打不过坏人',
      thanks: '坏人来了，先吃一口再打',
      gifts: [
        { name: '半个西瓜皮', icon: 'icon:watermelon', worn: { icon: 'watermelon', at: 'head', size: 130 } },
        { name: '香蕉', icon: 'icon:banana', worn: { icon: 'banana', at: 'handRight', size: 110 } },
        { name: '菠萝', icon: 'icon:pineapple', worn: { icon: 'pineapple', at: 'handLeft', size: 120 } },
        {
          name: '葡萄',
          icon: 'icon:grapes',
          says: '暗器，自带三十发',
          worn: { icon: 'grapes', at: 'chest', size: 90 },
        },
      ],
    },
    {
      name: '毛毛大侠',
      who: { role: 'schoolboy', mood: 'smug' },
      voice: 'boy',
      place: evening,
      scale,
      asks: '我是毛毛大侠，越毛越厉害',
      refuses: '一根毛都没有，不算',
      thanks: '我先痒了，坏人等我挠完',
      gifts: [
        { name: '鸡毛掸子', icon: 'featherDuster', worn: { icon: 'draw:featherDuster', at: 'handRight', size: 170 } },
        { name: '拖把头', icon: 'mop', worn: { icon: 'draw:mop', at: 'head', size: 160, turn: 180, grip: [0.5, 0.4] } },
        { name: '毛线球', icon: 'icon:yarn', worn: { icon: 'yarn', at: 'handLeft', size: 100 } },
        { name: '毛巾', icon: 'towel', says: '披风，去年澡堂的', worn: { look: 'cape', color: 'sky' } },
      ],
    },
    {
      name: '叮当女侠',
      who: { role: 'schoolgirl', mood: 'happy' },
      voice: 'girl',
      place: yard,
      scale,
      asks: '我是叮当女侠，全身都要响',
      refuses: '摇了摇，没声',
      thanks: '隔壁王奶奶说，求求你别行侠了',
      gifts: [
        { name: '铃铛', icon: 'icon:bell', worn: { icon: 'bell', at: 'neck', size: 80 } },
        { name: '小鼓', icon: 'icon:drum', worn: { icon: 'drum', at: 'handLeft', size: 120 } },
        { name: '喇叭', icon: 'icon:trumpet', worn: { icon: 'trumpet', at: 'handRight', size: 130 } },
        {
          name: '闹钟',
          icon: 'icon:alarm-clock',
          says: '七点整，江湖也得起床',
          worn: { icon: 'alarm-clock', at: 'head', size: 100 },
        },
      ],
    },
    {
      name: '瞌睡大侠',
      who: { role: 'boy', wears: 'pyjamas', hair: 'messy', mood: 'sleepy' },
      voice: 'boy',
      place: backdrop('village', 'night'),
      scale,
      asks: '我是瞌睡，大侠，要软的',
      refuses: '硬，醒了，换一个',
      thanks: '敌人看着我，也困了，都躺下了',
      cheers: { motion: 'still', mood: 'asleep' },
      gifts: [
        { name: '枕头', icon: 'pillow', worn: { look: 'pillow' } },
        { name: '眼罩', icon: 'eyeMask', worn: { look: 'eyeMask' } },
        { name: '小被子', icon: 'quilt', worn: { look: 'blanket', color: 'sky' } },
        {
          name: '小熊',
          icon: 'icon:teddy-bear',
          says: '这是我师父',
          worn: { icon: 'teddy-bear', at: 'handRight', size: 110 },
        },
      ],
    },
    {
      name: '防水大侠',
      who: { role: 'boy', hair: 'slick', wears: 'playsuit', mood: 'scared' },
      voice: 'boy',
      place: backdrop('lake'),
      scale,
      asks: '我是防水大侠，我怕洗澡',
      refuses: '这个会淋湿',
      thanks: '妈妈提着盆追来了，撤',
      gifts: [
        { name: '雨伞', icon: 'icon:umbrella', worn: { icon: 'umbrella', at: 'handRight', size: 170 } },
        { name: '水桶', icon: 'icon:bucket', worn: { icon: 'bucket', at: 'head', size: 120 } },
        { name: '救生圈', icon: 'icon:ring-buoy', worn: { icon: 'ring-buoy', at: 'chest', size: 190, dy: 50 } },
        { name: '水枪', icon: 'icon:water-pistol', worn: { icon: 'water-pistol', at: 'handLeft', size: 100 } },
        {
          name: '泳镜',
          icon: 'icon:goggles',
          says: '看见了，她还拿着搓澡巾',
          worn: { icon: 'goggles', at: 'face', size: 110 },
        },
      ],
    },
    {
      name: '宝宝大侠',
      who: { role: 'baby', mood: 'angry' },
      voice: 'baby',
      place: evening,
      scale: 1.3,
      asks: '哇呀，宝宝大侠，断奶前最强',
      refuses: '哇，这是大人的',
      thanks: '嗝，江湖无聊，要抱抱',
      gifts: [
        { name: '奶瓶', icon: 'icon:baby-bottle', worn: { icon: 'baby-bottle', at: 'handRight', size: 90 } },
        { name: '奶嘴', icon: 'icon:ring', worn: { look: 'pacifier' } },
        { name: '围嘴', icon: 'apron', worn: { look: 'cape', color: 'red' } },
        { name: '磨牙饼干', icon: 'icon:cookie', worn: { icon: 'cookie', at: 'handLeft', size: 80 } },
        {
          name: '小碗',
          icon: 'bowl',
          says: '帽，米糊味的',
          worn: { icon: 'draw:bowl', at: 'head', size: 100, turn: 180, grip: [0.5, 0.3] },
        },
      ],
    },
  ],
  finale: {
    dusk: picture(backdrop('village', 'evening')),
    motherSk: figure(person('mother', { mood: 'angry', acts: { animation: 'handsOnHips' } }), {
      at: [-140, -335],
      scale: 0.95,
    }),
    heroSk: figure(
      person('boy', {
        mood: 'shy',
        slots: { pot: { icon: 'draw:pan', at: 'head', size: 150, dy: 4 } },
        acts: { at_win2: { motion: 'run', mood: 'hungry' } },
      }),
      { at: [190, -335], scale: 0.95 },
    ),
  },
});
