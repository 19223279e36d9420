// They move house, and mother calls for things by riddles. What has hands and feet and does no work is found last.

import { type PropName, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { asking } from './asking.scene.ts';

/** Places in the heap, from its upper left corner. */
const heap = (place: number, angle = 0) =>
  [((place % 6) - 2.5) * 119, 212 - Math.floor(place / 6) * 112, 92, angle] as const;
const item = (name: string, icon: PropName, place: number, angle = 0) =>
  ({ name, icon, at: heap(place, angle) }) as const;

export default asking({
  id: 30118,
  name: '找出全部物品',
  title: '找出全部物品',
  levelType: '动脑',
  askAt: [0, 320],
  shelves: [160, 48, -64, -176],
  basket: [0, -440],
  view: { at: [0, -250], width: 740 },
  bubbles: {
    mother: { at: [-220, -262], voice: 'woman' },
    father: { at: [170, -300], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['mother', '搬家了，我说谜面你装箱'],
    round_6: ['mother', '还有一件最沉的'],
    win: ['father', '我有心帮忙，真的'],
    win2: ['mother', '那冰箱归你，六楼没电梯'],
  },
  vain: { sofaMan: ['father', '别动我，我帮你们看着箱子'], else: ['mother', '再想想，我说的是谜语'] },
  behind: {
    room: picture(backdrop('room')),
    motherSk: figure(person('mother', { acts: { at_round_6: { motion: 'handsOnHips', mood: 'angry' } } }), {
      at: [-230, -590],
      scale: 0.6,
    }),
    box1: picture('carton', { at: [-60, -420], size: 130 }),
    sofa: picture('sofa', { stands: [200, -434], scale: 0.62 }),
    fatherSk: figure(
      person('father', {
        mood: 'sleepy',
        pose: 'sit',
        acts: { at_win: { motion: 'idle', mood: 'smug' }, at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      {
        at: [200, -470],
        scale: 0.5,
      },
    ),
  },
  rounds: [
    { asks: '有牙，从不咬人', picks: ['comb', 'saw', 'gear', 'rake'] },
    { asks: '有脚，从不走路', picks: ['chair', 'stool', 'table', 'bed'] },
    { asks: '有嘴，从不还嘴', picks: ['teapot', 'bottle', 'wateringCan', 'trumpet'] },
    { asks: '有眼，啥也看不见', picks: ['needle', 'potato', 'lotus', 'socket'] },
    { asks: '有心，从不想你', picks: ['apple', 'candle', 'pencil', 'card'] },
    { asks: '有手有脚，从不干活', picks: ['sofaMan'] },
  ],
  goods: {
    comb: item('梳子', 'comb', 3, 20),
    saw: item('锯子', 'icon:carpentry-saw', 14, -10),
    gear: item('齿轮', 'icon:gear', 9),
    rake: item('钉耙', 'rake', 18, 60),
    chair: item('椅子', 'chair', 0),
    stool: item('凳子', 'stool', 10),
    table: item('桌子', 'table', 16),
    bed: item('床', 'icon:bed', 20),
    teapot: item('茶壶', 'icon:teapot', 5),
    bottle: item('瓶子', 'icon:baby-bottle', 12, 30),
    wateringCan: item('洒水壶', 'wateringCan', 7),
    trumpet: item('小号', 'icon:trumpet', 22),
    needle: item('针', 'icon:sewing-needle', 1),
    potato: item('土豆', 'icon:potato', 21),
    lotus: item('莲藕', 'lotusRoot', 13),
    socket: item('插座', 'socket', 4),
    apple: item('苹果', 'icon:red-apple', 15),
    candle: item('蜡烛', 'icon:candle', 6),
    pencil: item('铅笔', 'icon:pencil', 23, 15),
    card: item('红桃牌', 'icon:heart-suit', 2),
    sofaMan: { name: '沙发上的爸爸', icon: [150, 190], at: [200, -370] },
  },
});
