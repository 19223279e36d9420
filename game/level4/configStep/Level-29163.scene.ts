// A consort is said to cast spells at night, and she has only knitted. The emperor would have preferred the spells.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture, touched } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene, ledge, spot, turns } from './doorCheck.scene.ts';

const hidden = true;
const HERE = [-80, -60] as const;

const consort = person('consort', {
  mood: 'worried',
  color: 'purple',
  slots: {
    before_7: { look: 'witchHat' },
    after_8: { look: 'glasses', hidden },
    maoxian: { icon: 'yarn', at: 'handLeft', size: 100, hidden },
    zhen: { icon: 'chopsticks', at: 'handRight', size: 110, hidden },
  },
  acts: {
    at_9: { motion: 'write', mood: 'happy' },
    at_win: { motion: 'give', mood: 'love' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
const emperor = person('emperor', {
  mood: 'angry',
  acts: {
    at_come: { motion: 'walk', mood: 'angry' },
    at_win: { motion: 'no', mood: 'sick' },
    at_lose: { motion: 'scared', mood: 'scared' },
  },
});

export default doorScene({
  id: 29163,
  name: '娘娘是被冤枉的',
  title: '用毛线洗清冤枉再开门',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  TimerNum: 120,
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [0, 115], voice: 'woman' },
    talk2: { at: [230, 95], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk2', '爱妃开门，有人说你半夜作法'],
    start2: ['talk1', '冤枉呀，臣妾只是在织毛衣'],
    not_10: ['talk1', '先别开，这屋子我自己看着都像'],
    win: ['talk2', '原来爱妃在给朕织秋裤'],
    win2: ['talk1', '皇上快穿上，一共织了八条'],
    win3: ['talk2', '朕宁可你是在作法'],
    lose: ['talk2', '朕忽然想起来，还有奏折没看'],
  },
  vain: { chouti: ['talk1', '抽屉里有副老花镜，点一下'], mainSk: ['talk1', '帽子没摘，眼镜没戴，哪像织毛衣的'] },
  openers: { chouti: { by: 'tap', was: 'nightstand', now: 'drawer', stands: [-290, -300], size: 140 } },
  things: { yanjing: { what: 'icon:glasses', at: [-290, -110], size: 110, behind: 'chouti' } },
  steps: [
    { id: 1, tips: '拖动毛线到布娃娃', says: ['talk1', '小人是模特，专门试毛衣的'], area: spot([-290, -385]) },
    { id: 2, tips: '拖动毛线到墙上的符', says: ['talk1', '黄纸是图样，照着织围巾'], area: spot([-270, 190], 150) },
    { id: 3, tips: '拖动毛线到水晶球', says: ['talk1', '什么水晶球，明明是个线团'], area: spot([60, 285], 130) },
    { id: 4, tips: '拖动毛线到丹炉', says: ['talk1', '炉子穿上毛衣，就是个茶壶'], area: spot([100, -390], 150) },
    { id: 5, tips: '拖动毛线到黑猫', says: ['talk1', '黑猫套件毛衣，就不黑了'], area: spot([250, -390], 130) },
    { id: 6, tips: '拖动毛线到蜡烛', says: ['talk1', '点蜡烛是怕织错，不是招魂'], area: spot([-110, 290], 120) },
    {
      id: 7,
      by: 'up',
      of: 'maozi',
      tips: '上滑娘娘的尖帽子',
      says: ['talk1', '这帽子是织坏的袜子'],
      area: spot([-80, 110], 120),
    },
    {
      id: 8,
      takes: 'yanjing',
      tips: '点击抽屉，拖动眼镜给娘娘',
      says: ['talk1', '戴上眼镜，像不像你奶奶'],
      area: [170, 220, { at: HERE }],
    },
    {
      id: 9,
      after: [7, 8],
      tips: '拖动毛线给娘娘',
      says: ['talk1', '上一针，下一针，皇上过冬不用愁'],
      area: [170, 220, { at: HERE }],
    },
    { id: 10, tips: '最后拖动毛线到门', area: DOOR },
  ],
  tray: { what: 'icon:yarn', count: 8 },
  scene: {
    room: picture(backdrop('room', 'evening')),
    men: door('palaceGate'),
    ledge,
    back: turns({
      2: ['talisman', 'icon:scarf', [-270, 190], 130],
      3: ['icon:crystal-ball', 'icon:yarn', [60, 285], 110],
      6: ['icon:candle', 'icon:light-bulb', [-110, 290], 100],
    }),
    mainSk: figure(consort, { at: [-80, -420], scale: 0.95 }),
    guest: figure(emperor, { at: [230, -420], scale: 0.95, hidden }),
    front: turns({
      1: ['ragDoll', 'icon:teddy-bear', [-290, -385], 130],
      4: ['cauldron', 'icon:teapot', [100, -390], 130],
      5: ['icon:black-cat', 'icon:cat', [250, -390], 120],
    }),
    maozi: touched([150, 110], { at: [-80, 110] }),
  },
});
