// A kidnapper has gone shopping, and she tries six plans to get away. The door was open: he has hoped for three days that she goes.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

const COAT = { color: 'black', length: 0.5 } as const;

const woman = person('woman', {
  hair: 'wavy',
  hairColor: 'red',
  wears: 'evening',
  color: 'pink',
  slots: { shengzi: { look: 'rope' } },
  acts: {
    at_start_2: { motion: 'still', mood: 'smug' },
    at_over: { motion: 'walk', mood: 'smug' },
    at_won_2: { motion: 'handsOnHips', mood: 'smug' },
    at_won_3: { motion: 'wave', mood: 'joy' },
    at_lost: { motion: 'still', mood: 'shocked' },
    at_lost_2: { motion: 'handsOnHips', mood: 'bored' },
  },
});
const kidnapper = person('thief', {
  slots: {
    cai: { icon: 'leafy-green', at: 'handLeft', size: 110 },
    dianhua: { icon: 'mobile-phone', at: 'handRight', size: 60, hidden: true },
  },
  acts: {
    at_start: { motion: 'point', mood: 'angry' },
    at_won: { motion: 'clap', mood: 'joy' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'phone', mood: 'cry', shows: ['dianhua'] },
    at_lost: { motion: 'cry', mood: 'cry' },
  },
});

export default dressUpScene({
  id: 28064,
  name: '绑匪出门了',
  title: '趁绑匪买菜逃出去',
  levelType: '搞笑',
  view: {
    at: [0, -170],
    width: 700,
    of: {
      garage0: picture(backdrop('garage')),
      nv0: figure(woman, { at: [-130, -560] }),
      fei0: figure(kidnapper, { at: [150, -560] }),
    },
  },
  bubbles: {
    nv_talk: { at: [0, 0], voice: 'woman' },
    fei_talk: { at: [270, -60], tail: 'right', voice: 'man', mood: 'angry' },
    nv_talk2: { at: [-160, 10], voice: 'woman' },
    fei_talk2: { at: [190, 10], tail: 'right', voice: 'man' },
  },
  speaks: 'nv_talk',
  lines: {
    start: ['fei_talk', '老实待着，我去买菜'],
    start_2: ['nv_talk', '行，记得买排骨，我不吃葱'],
    over: ['nv_talk', '计划都用完了，走人'],
    won: ['fei_talk2', '门开了三天，你可算出来了'],
    won_2: ['nv_talk2', '排骨买了没，那我吃完再走'],
    won_3: ['fei_talk2', '喂，警察吗，有人赖在我家'],
    lost: ['fei_talk2', '你怎么还在，菜又不够了'],
    lost_2: ['nv_talk2', '床太硬，明天给我换一张'],
    nothing: ['nv_talk', '先发会呆，反正他走得慢'],
  },
  steps: [
    {
      asks: '手绑着，先从绳子里出来',
      hides: ['shengzi'],
      left: ['用牙咬', 'icon:tooth', '绳子没断，牙缝干净了', { look: 'rope' }],
      right: ['洗洁精', 'detergent', '一滑就出来了，还是柠檬味'],
      answer: 'right',
    },
    {
      asks: '饿着肚子，跑不远',
      left: ['吃空冰箱', 'fridge', '吃饱了，他的冰箱也轻了', { icon: 'poultry-leg', at: 'handRight', size: 90 }],
      right: [
        '喝一肚子水',
        'waterBottle',
        '一跑就咣当响，像个水桶',
        { icon: 'draw:waterBottle', at: 'handRight', size: 90 },
      ],
      answer: 'left',
    },
    {
      asks: '门口那条狗，盯着我呢',
      left: ['跟它讲理', 'icon:speech-balloon', '它听完了，说汪'],
      right: ['叫它坐下', 'icon:dog-face', '它坐下了，还替我看着门'],
      answer: 'right',
    },
    {
      asks: '这是哪呀，总得认认路',
      left: ['问外卖小哥', 'icon:takeout-box', '出门左拐，他让我给个好评'],
      right: ['看墙上的画', 'pictureFrame', '画的是他妈，路没画'],
      answer: 'left',
    },
    {
      asks: '别让他在路上认出来',
      left: ['套个纸箱', 'carton', '走两步，撞三次墙', { icon: 'draw:carton', at: 'head', size: 170, dy: 40, z: 99 }],
      right: ['他的大衣', outfit('coat', COAT), '兜里有钱，打车够了', { wear: 'coat', ...COAT }],
      answer: 'right',
    },
    {
      asks: '门和把手就在眼前，合一块想想',
      left: ['撞门', 'door', '肩膀疼，门一点事没有'],
      right: ['铁丝撬锁', 'wire', '撬了半天，给锁上了'],
      third: ['拧一下把手', 'icon:door', '咦，吱呀一声就开了'],
      opening: 'merge',
      answer: 'third',
    },
  ],
  s1: {
    garage: picture(backdrop('garage')),
    before_start_2: figure(kidnapper, { at: [285, -500], scale: 0.85 }),
    nv: figure(woman, { at: [-10, -540] }),
  },
  s2: {
    street: picture(backdrop('hallway')),
    fei: figure(kidnapper, { at: [165, -540] }),
    jiesuan_nv: figure(woman, { at: [-150, -540] }),
  },
});
