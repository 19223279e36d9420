// A noodle shop of a hundred years opened last week. Under the magnifying glass nothing in it is real, except how bad it tastes.

import { person } from '../../../art/index.ts';
import { backdrop, carried, figure, picture, portrait, touched, words } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene, spot, turns } from './doorCheck.scene.ts';

const hidden = true;
const SIGN = { letters: 52, color: '#ffe27a', rim: '#8a2f2f', rimWidth: 10 } as const;

const owner = person('chef', {
  mood: 'smug',
  slots: {
    after_7: { look: 'longBeard', hidden },
    after_9: { icon: 'takeout-box', at: 'head', size: 120, hidden },
  },
  acts: {
    at_8: { motion: 'think', mood: 'smug' },
    at_9: { motion: 'scared', mood: 'shocked' },
    at_win: { motion: 'pray', mood: 'cry' },
    at_lose: { motion: 'laugh', mood: 'joy' },
  },
});
const inspector = person('policewoman', {
  slots: { benzi: { icon: 'memo', at: 'handLeft', size: 110 } },
  acts: {
    at_come: { motion: 'walk', mood: 'neutral' },
    at_win: { motion: 'angry', mood: 'angry' },
    at_lose: { motion: 'thumbsUp', mood: 'happy' },
  },
});

const founder = person('chef', { mood: 'happy', slots: { huzi: { look: 'longBeard' } } });

export default doorScene({
  id: 28687,
  name: '黑心老板现形',
  title: '照出店里的假货再开门',
  loses: { at: 1, back: 'mistake' },
  levelType: '真假',
  TimerNum: 120,
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [-10, 105], voice: 'man' },
    talk2: { at: [230, 95], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '百年老店，假一样赔十样'],
    start2: ['talk2', '开门，有人说你家全是假的'],
    not_10: ['talk1', '想开就开呀，还有假的没照出来呢'],
    win: ['talk2', '你这店，有一样是真的吗'],
    win2: ['talk1', '冤枉呀，难吃是真的'],
    win3: ['talk2', '这个我能作证，我是老顾客'],
    lose: ['talk2', '看着挺老实，给你发个奖状'],
  },
  vain: { huzi: ['talk1', '胡子别乱扔，那是祖传的'] },
  steps: [
    { id: 1, tips: '拖动放大镜到招牌', says: ['talk1', '上周也是很久以前呀'], area: [330, 90, { at: [-50, 315] }] },
    { id: 2, tips: '拖动放大镜到手工面', says: ['talk1', '撕袋子也是手工活'], area: spot([100, -395], 150) },
    { id: 3, tips: '拖动放大镜到大龙虾', says: ['talk1', '虾米离近点看，就是龙虾'], area: spot([-290, -390], 150) },
    { id: 4, tips: '拖动放大镜到老汤', says: ['talk1', '水龙头用了十年，也是老汤'], area: spot([-285, -115], 130) },
    { id: 5, tips: '拖动放大镜到奖杯', says: ['talk1', '吃面比赛第一，也是跟面有关'], area: spot([250, -385], 130) },
    {
      id: 6,
      tips: '拖动放大镜到老爷爷的画像',
      says: ['talk1', '祖师爷的胡子，怎么掉了'],
      area: [150, 180, { at: [-285, 165] }],
    },
    {
      id: 7,
      takes: 'huzi',
      after: 6,
      tips: '拖动画像的胡子给老板',
      says: ['talk1', '别说，我和祖师爷还挺像'],
      area: [170, 200, { at: [-80, -60] }],
    },
    {
      id: 8,
      tips: '拖动放大镜给老板',
      says: ['talk1', '看我干嘛，我可是真的老板'],
      area: [170, 200, { at: [-80, -60] }],
    },
    {
      id: 9,
      by: 'up',
      of: 'maozi',
      tips: '上滑老板的高帽子',
      says: ['talk1', '面是隔壁点的，别告诉隔壁'],
      area: spot([-80, 60], 120),
    },
    { id: 10, tips: '最后拖动放大镜到门', area: DOOR },
  ],
  tray: { what: 'magnifier', count: 8 },
  scene: {
    shop: picture(backdrop('room', 'evening')),
    old_1: words('百年老店', SIGN, { at: [-50, 315] }),
    new_1: words('上周开张', SIGN, { at: [-50, 315], hidden }),
    zhuozi: picture('nightstand', { stands: [-285, -300], size: 140 }),
    men: door(),
    back: turns({
      4: ['pot', 'faucet', [-285, -115], 120],
      6: [portrait(founder), portrait(person('chef', { mood: 'shy' })), [-285, 165], 170],
    }),
    mainSk: figure(owner, { at: [-80, -420], scale: 0.95 }),
    guest: figure(inspector, { at: [230, -420], scale: 0.95, hidden }),
    front: turns({
      2: ['noodles', 'cupNoodles', [100, -395], 130],
      3: ['icon:lobster', 'icon:shrimp', [-290, -390], 130],
      5: ['icon:trophy', 'icon:chopsticks', [250, -385], 120],
    }),
    maozi: touched([150, 130], { at: [-80, 85] }),
    huzi: carried('moustache', { at: [-285, 110], size: 110, reach: [110, 80], hidden }),
  },
});
