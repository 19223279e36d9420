// A car drives off, and a man runs after it. He has something to say to the driver, and wants to look well when he does.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, component, figure, picture } from '../../../workshop/kit/index.ts';
import { laneRunnerScene } from './laneRunner.scene.ts';

/** The runner as he is and with muscles, from behind and from the front: all can wear whatever a wall brings. */
const man = (view: 'back' | 'front', build: 'slim' | 'muscular') =>
  person('man', {
    view,
    build,
    hair: 'messy',
    hairColor: 'brown',
    wears: 'jeans',
    shoes: 'loafers',
    shoeColor: 'brown',
    slots: {
      txu: { wear: 'top', sleeve: 'short', color: 'grey' },
      beixin: { wear: 'top', sleeve: 'none', neck: 'strap', color: 'green', hidden: true },
      xizhuang: { wear: 'suit', color: 'navy', hidden: true },
      qiqiu: { icon: 'balloon', at: 'handRight', size: 230, hidden: true },
      guangtou: { icon: 'sparkles', at: 'head', size: 90, hidden: true },
      youtou: { hair: 'slick', color: 'brown', hidden: true },
      shanguang: { shoes: 'sneakers', color: 'grey', hidden: true },
      shanguang2: { icon: 'sparkles', at: 'feet', size: 150, hidden: true },
      poxie: { shoes: 'none', hidden: true },
    },
    acts: {
      animation: view === 'back' ? 'run' : 'idle',
      stands: 'idle',
      gaoxing: { motion: 'run', seconds: 0.35 },
      jingya: { motion: 'walk', seconds: 1.4 },
    },
  });
const [thin, strong] = [man('back', 'slim'), man('back', 'muscular')];
const [thinFront, strongFront] = [man('front', 'slim'), man('front', 'muscular')];
const driver = person('beauty', {
  acts: { animation2: { motion: 'think', mood: 'love' }, animation3: { motion: 'scared', mood: 'disgusted' } },
});

const car = drawProp('carRear', { open: 1 });
const flickers = component('NodeAnimation', { motion: 'beat', size: 12, seconds: 0.4 });
const atTheLights = {
  street: picture(backdrop('street')),
  deng: picture(drawProp('trafficLight', { on: 'red' }), { stands: [-325, -335], scale: 0.75 }),
  carStands: picture(car, { stands: [40, -344], scale: 1.1 }),
  nv: figure(driver, { at: [215, -480], scale: 0.95 }),
  jiesuan1: figure(thinFront, { at: [-190, -500], scale: 0.95 }),
} as const;

export default laneRunnerScene({
  id: 29039,
  set: { endsEarly: true },
  still: 2,
  name: '边跑边变美',
  title: '边跑边打扮追上车',
  levelType: '变美',
  view: { at: [0, -140], width: 740, of: atTheLights },
  counts: '速度：',
  messageAt: [0, -612],
  bubbles: {
    talk: { at: [0, -120], who: 'role' },
    talkMan: { at: [-190, 30], who: 'jiesuan2' },
    talkNv: { at: [150, 20], who: 'nv', tail: 'right' },
  },
  lines: {
    begin: ['talk', '美女等等，我有句话要说'],
    start: ['talk', '她不停，准是嫌我土'],
    start_2: ['talk', '那我边跑边打扮，啥跑得快用啥'],
    over: ['talk', '红灯，追上了'],
    win0: ['talkNv', '好帅呀，要加好友吗'],
    won: ['talkMan', '不是，你后备箱没关'],
    lost: ['talkNv', '哪来的怪人，绿灯快亮吧'],
    // His lines to the first thing of a wall, to the second, to the third (0), and to nothing at all.
    '1_1': ['talk', '深吸一口，全是她的尾气'],
    '1_2': ['talk', '面太烫，吹了两公里'],
    '2_1': ['talk', '胳膊凉快了，谁掉了个西瓜'],
    '2_2': ['talk', '迈一步，裤子就开线了'],
    '3_1': ['talk', '辣得停不下来，后面着火了'],
    '3_2': ['talk', '它要往上，我要往前'],
    '4_1': ['talk', '红薯动力，环保，就是有味'],
    '4_2': ['talk', '香是香，后面跟了一群蜜蜂'],
    '5_1': ['talk', '头发没了，风也不挡我了'],
    '5_2': ['talk', '油太滑，发型先跑了'],
    '6_1': ['talk', '一步一闪，路灯都下班了'],
    '6_2': ['talk', '一折买的鞋，只跑了一步'],
    hint_7: ['', '就剩胳膊太细，敲车窗都没声'],
    '7_0': ['talk', '一口气练完了三年的量'],
    '7_1': ['talk', '举着哑铃跑，越跑越矮'],
    '7_2': ['talk', '噎住了，谁有水'],
  },
  steps: [
    { left: ['深呼吸', 'icon:wind-face'], right: ['先吃碗面', 'icon:steaming-bowl'], answer: 'left' },
    {
      left: ['背心', outfit('top', { sleeve: 'none', neck: 'strap', color: 'green' })],
      right: ['西装', 'suit'],
      answer: 'left',
    },
    { left: ['辣椒', 'icon:hot-pepper'], right: ['气球', 'icon:balloon'], answer: 'left' },
    { left: ['烤红薯', 'icon:roasted-sweet-potato'], right: ['香水', 'perfume'], answer: 'left' },
    { left: ['剃光头', 'shaver'], right: ['抹头油', 'oilBottle'], answer: 'left' },
    { left: ['闪光鞋', 'icon:running-shoe'], right: ['一折皮鞋', 'icon:mans-shoe'], answer: 'left' },
    {
      left: ['哑铃', 'dumbbell'],
      right: ['鸡蛋', 'icon:egg'],
      third: ['大肌肉', 'icon:flexed-biceps'],
      opening: 'merge',
      answer: 'third',
    },
  ],
  roadside: [
    picture('tree', { stands: [-372, -10], scale: 0.65 }),
    picture('streetLamp', { stands: [356, -186], scale: 0.6 }),
    picture('icon:watermelon', { stands: [-330, -404], size: 90 }),
    picture('tree', { stands: [372, -550], scale: 0.65 }),
    picture('stone', { stands: [-330, -758], scale: 0.6 }),
  ],
  map1: {
    carNode1: picture(car, { stands: [0, 60] }),
    carNode2: picture(car, { stands: [0, 395], scale: 0.3, hidden: true }),
  },
  runner: {
    mainRole: figure(thin, { scale: 0.9, starts: 'stands' }),
    mainRole2: figure(strong, { scale: 0.96, hidden: true }),
    huo: picture('fire', { at: [0, 205], size: 96, hidden: true, has: [flickers] }),
    pi: picture('stink', { at: [75, 190], size: 120, hidden: true, has: [flickers] }),
  },
  map2: {
    ...atTheLights,
    jiesuan2: figure(strongFront, { at: [-190, -500], scale: 1, hidden: true }),
  },
});
