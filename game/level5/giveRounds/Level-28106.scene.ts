// A girl has fallen on the rails, fetching a dog's ball. Two trains are coming, and
// whatever could help arrives one by one. The dog stays where he is: he thinks
// that she loves to fetch. A flower is from whoever is sorry, and whoever has the meat is followed.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, flash, group, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { giveRoundsScene } from './giveRounds.scene.ts';

const hidden = true;
const post = drawing(
  () => rect(-9, -190, 18, 190, '#8a6a4c', 6) + rect(-26, -10, 52, 12, '#6d5138', 5),
  () => ({ x: -45, y: -195, width: 90, height: 200 }),
);
const board = { size: [170, 84] } as const;
const sign = {
  ban: picture(ground('#e0344a', board).art!, board),
  zi: words('停车', { letters: 46, color: '#ffffff' }, { at: [0, 0] }),
};
const train = (x: number) => picture('icon:tram', { at: [x, 185], size: 190, scale: 0.18 });

const dog = animal('dog', {
  view: 'front',
  mood: 'sad',
  slots: {
    quan: { icon: 'ring-buoy', at: 'chest', size: 90, hidden },
    bao: { icon: 'draw:firstAidKit', at: 'feet', size: 80, dx: -96, hidden },
    qiu: { icon: 'softball', at: 'feet', size: 64, dx: 70, hidden },
    bengdai: { icon: 'adhesive-bandage', at: 'head', size: 80, hidden },
    yihuo: { icon: 'draw:question', at: 'head', size: 80, hidden },
    guai: { icon: 'crutch', at: 'face', size: 150, turn: 45, dy: 34, hidden },
    shao: { icon: 'draw:whistle', at: 'face', size: 64, dy: 44, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'sad' },
    animation2: { motion: 'happy', mood: 'joy' },
    at_win3: { motion: 'happy', mood: 'joy' },
    kaixin: { motion: 'idle', mood: 'joy' },
  },
});
const girl = person('woman', {
  hair: 'braid',
  wears: 'sundress',
  color: 'sky',
  pose: 'floor',
  slots: {
    laba: { icon: 'loudspeaker', at: 'handLeft', size: 80, hidden },
    shouji: { icon: 'draw:phone', at: 'handRight', size: 64, hidden },
    shouchuang: { icon: 'adhesive-bandage', at: 'handLeft', size: 54, hidden },
    hua: { icon: 'rose', at: 'head', size: 74, dx: 44, dy: 30, hidden },
    rou: { icon: 'meat-on-bone', at: 'handLeft', size: 80, hidden },
    bengdai: { look: 'bandage', hidden },
    shuahen: { look: 'dirty' },
    guai: { icon: 'crutch', at: 'handRight', size: 300, turn: -45, dx: 12, dy: 50, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'sad' },
    animation2: { motion: 'talk', mood: 'happy' },
    shengqi: { motion: 'no', mood: 'angry' },
    jingkong: { motion: 'scared', mood: 'shocked' },
    han: { motion: 'scared', mood: 'shocked', shows: ['laba'] },
    nvzhan: { motion: 'walk', mood: 'happy', pose: 'stand', shows: ['guai'] },
    at_win3: { motion: 'still', mood: 'shocked', pose: 'stand', shows: ['guai'] },
    zhan: { motion: 'idle', mood: 'worried', pose: 'stand', shows: ['guai'] },
  },
});
const sooty = (x: number, who: Parameters<typeof figure>[0]) => figure(who, { at: [x, -120], scale: 0.62 });

export default giveRoundsScene({
  id: 28106,
  name: '火车来了救谁',
  title: '火车快来了，给对东西',
  levelType: '动脑',
  view: { at: [0, -190], width: 740 },
  teller: 'man',
  messageAt: [0, 330],
  sounds: {
    once_cuo: { sound: 'girlCry' },
    bgm: { music: 'playful' },
    train: { sound: 'train' },
    dog2: { sound: 'dog' },
  },
  bubbles: {
    nodeTalk1: { at: [-165, -90], who: ['hei1', 'gou'], voice: 'boy' },
    nodeTalk2: { at: [165, -60], who: ['hei2', 'nv'], tail: 'right' },
  },
  lines: {
    10003: ['nodeTalk2', '捡个球，崴了脚磕了头，救命呀', 2.5],
    paizi: ['', '火车听不懂救命，它只识字', 2.5],
    cao: ['nodeTalk2', '草抱着柱子，不撒手'],
    ju: ['nodeTalk2', '我两手都占着，得找地方挂'],
    dao: ['', '吱，火车停了'],
    win: ['nodeTalk2', '车都停了，肉也不香了吗'],
    win2: ['nodeTalk1', '汪，等你呢，你不是爱捡球吗'],
    win3: ['nodeTalk1', '汪，扔好了，去吧'],
    hong: ['', '轰'],
    cuo: ['nodeTalk1', '汪，心没凑齐，座位有点烫'],
    cuo2: ['nodeTalk2', '下回买票，坐里面'],
  },
  hearts: { count: 4, left: [-205, -440], right: [205, -440] },
  gifts: [
    {
      what: 'icon:loudspeaker',
      tips: '喇叭给女孩',
      left: ['nodeTalk1', '汪汪汪，响是响，没人听得懂'],
      right: ['nodeTalk2', '喊哑了，一口气都不剩了'],
    },
    {
      what: 'whistle',
      tips: '口哨给狗狗',
      left: ['nodeTalk1', '汪，救援犬到岗，圈忘家里了'],
      right: ['nodeTalk2', '没气了，吹不响，它气还足着呢'],
    },
    {
      what: 'phone',
      tips: '手机给女孩',
      left: ['nodeTalk1', '汪，点了份骨头，忘喊救命了'],
      right: ['nodeTalk2', '喂，救命，我在几号轨道来着'],
    },
    {
      what: 'icon:ring-buoy',
      tips: '救生圈给狗狗',
      left: ['nodeTalk1', '汪，救援犬上岗'],
      right: ['nodeTalk2', '我又没落水，这是它的工作服'],
    },
    {
      what: 'icon:softball',
      tips: '小球给狗狗',
      left: ['nodeTalk1', '汪，还是我的球，她咋不理我了'],
      right: ['nodeTalk2', '就是它害我摔在这的'],
    },
    {
      what: 'icon:rose',
      tips: '鲜花给狗狗',
      left: ['nodeTalk1', '汪，害你摔了，这朵赔你'],
      right: ['nodeTalk2', '你又没惹我，谁惹的谁送'],
    },
    {
      what: 'bandage',
      tips: '绷带给女孩',
      left: ['nodeTalk1', '汪，我又没磕着，热'],
      right: ['nodeTalk2', '头包好了，狗狗，你咋叫不动'],
    },
    {
      what: 'icon:meat-on-bone',
      tips: '肉给女孩',
      left: ['nodeTalk1', '汪，吃饱了，就在这儿躺会'],
      right: ['nodeTalk2', '肉在我手里，看它跟不跟'],
    },
    {
      what: 'icon:crutch',
      tips: '拐杖给女孩',
      left: ['nodeTalk1', '汪，叼着了，可她还坐在铁轨上'],
      right: ['nodeTalk2', '能走了，狗狗，肉可走远了'],
    },
  ],
  scene: {
    caodi: picture(backdrop('meadow')),
    gui: picture('rails', { stands: [118, -448], scale: [0.6, 1.1] }),
    gui2: picture('rails', { stands: [-118, -448], scale: [-0.6, 1.1] }),
    che1: train(-200),
    che2: train(200),
    pai2: picture(post, { stands: [112, -405], hidden }),
    pai3: group({ ban3: sign.ban, zi3: sign.zi }, { at: [112, -195], hidden }),
    gou: figure(dog, { at: [-150, -370], scale: 0.8 }),
    nv: figure(girl, { at: [152, -390], scale: 0.86 }),
    qiu: picture('icon:softball', { at: [300, -400], size: 60, hidden }),
  },
  endings: {
    missed1: picture('icon:broken-heart', { at: [-205, -494], size: 50, hidden }),
    missed2: picture('icon:broken-heart', { at: [205, -494], size: 50, hidden }),
    after_win3: picture('icon:softball', { at: [112, -440], size: 64, hidden }),
    cao: picture('grass', {
      stands: [112, -425],
      size: 170,
      hidden,
      has: [component('NodeAnimation', { motion: 'swing', size: 4, seconds: 1.2 })],
    }),
    pai1: group(sign, { at: [112, -530], size: board.size, hidden }),
    fail: group(
      {
        lu: picture(backdrop('meadow', 'evening')),
        cheTou: picture('icon:tram', { at: [0, -360], size: 600 }),
        hei1: sooty(
          -120,
          animal('dog', {
            view: 'front',
            mood: 'dizzy',
            color: 'black',
            slots: { yan: { icon: 'draw:smoke', at: 'head', size: 110 } },
          }),
        ),
        hei2: sooty(
          120,
          person('woman', {
            hair: 'messy',
            hairColor: 'black',
            wears: 'raggedDress',
            mood: 'dizzy',
            slots: { hui: { look: 'dirty' }, yan: { icon: 'draw:smoke', at: 'head', size: 110, dy: -40 } },
          }),
        ),
      },
      { hidden },
    ),
    flash: flash(),
  },
});
