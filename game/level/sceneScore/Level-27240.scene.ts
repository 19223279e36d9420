// Zombies are coming, and two friends get a boat and a train ready to flee. The zombies have tickets, and want their seats.

import { drawIcon, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { touched } from './sceneScore.scene.ts';
import { looks, upgradeContest } from './upgradeContest.scene.ts';

const hidden = true;
const zombie = (hand: 'handLeft' | 'handRight') =>
  person('zombie', {
    mood: 'hungry',
    slots: { xiangzi: { icon: 'luggage', at: hand, size: 120 } },
    acts: { animation: { motion: 'haunt', mood: 'hungry' } },
  });
const polite = (who: 'zombie' | 'undead') =>
  person(who, {
    mood: 'happy',
    slots: { piao: { icon: 'ticket', at: 'chest', size: 110 } },
    acts: { animation: { motion: 'wave', mood: 'happy' } },
  });
const [left, right] = [
  person('man', { mood: 'scared', acts: { animation: { motion: 'scared', mood: 'scared' } } }),
  person('athlete', { mood: 'scared', acts: { animation: { motion: 'scared', mood: 'scared' } } }),
];
/** Gold is heavier than what an anchor is usually made of. */
const golden = drawing(() =>
  drawIcon('anchor')
    .svg()
    .replace(/#[0-9a-f]{6}\b/gi, '#e8971e'),
);
const anchor = looks(110, [-300, -395], 'icon:anchor', golden, 'icon:trident-emblem');
/** Where both go has been written on them all the time. */
const called = (name: string, at: readonly [x: number, y: number], letters = 30, isHidden = false) =>
  words(name, { letters, color: '#ffffff', rim: '#4a3558' }, { at, hidden: isHidden });
const WRONG = '您已操作失误请重新开始：每一个道具都只能拖动升级1次';

export default upgradeContest({
  id: 27240,
  name: '僵尸来了快装备',
  title: '给船和火车各加4桶油',
  levelType: '动脑',
  wants: 4,
  props: { what: 'gasCan' },
  limits: ['chuan', 'huoche'],
  sides: {
    left: { who: '船', button: '开船', errorTips: WRONG },
    right: { who: '火车', button: '发车', errorTips: WRONG },
  },
  sounds: { win_left: { sound: 'splash' }, win_right: { sound: 'train' } },
  bubbles: {
    zuo_talk: { at: [-105, 190], who: ['zuo0', 'zuo1', 'zuo'], mood: 'scared' },
    you_talk: {
      at: [105, 190],
      who: ['you1', 'you', 'huoche2', 'huoche3'],
      tail: 'right',
      voice: 'boy',
      mood: 'scared',
    },
    js_talk: { at: [-285, 150], who: ['js1', 'js_zuo'] },
  },
  vain: {
    after_1: { after_3: { after_5: { after_7: { chuan: ['zuo_talk', '船这边都喝饱了'] } } } },
    after_2: { after_4: { after_6: { after_8: { huoche: ['you_talk', '火车这边都加满了'] } } } },
    after_3: { chuan: ['zuo_talk', '船喝饱了，别的东西还渴着'] },
    after_4: { huoche: ['you_talk', '火车满了，路上用的也得加油'] },
    chuanmao_box: ['zuo_talk', '箱子里当当响，先打开看看'],
    zuo: ['zuo_talk', '我不喝油，船喝'],
    you: ['you_talk', '别看我，火车比我渴'],
    js_zuo: ['js_talk', '不急，我们排队呢'],
    js_you: ['you_talk', '别回头，它还拎着箱子呢'],
  },
  lines: {
    wish_1: ['zuo_talk', '它们扶着那排木头，队排得真齐'],
    wish_2: ['you_talk', '它见了条纹就停，还等红灯'],
    wish_3: ['zuo_talk', '这船，只装得下我半个屁股'],
    wish_4: ['you_talk', '烧煤的，跑不过我奶奶'],
    wish_5: ['zuo_talk', '半路没油咋办，得现挖'],
    wish_6: ['you_talk', '站着逃太累，我想坐着逃'],
    wish_8: ['you_talk', '光跑直路多没劲，逃命也得刺激'],
    '10001': ['zuo_talk', '僵尸来了，八样东西，各加一桶油', 3.5],
    wish_7: ['zuo_talk', '船老想自己溜，得有个沉的拽着'],
    won_left: ['zuo_talk', '开船了，它们总不会游泳吧'],
    won_right: ['you_talk', '发车了，它们又没买票'],
    few_left: ['zuo_talk', '船没动，谁下去推一把'],
    few_right: ['you_talk', '火车不走，我先跑两步'],
    lost_left: ['zuo_talk', '油太多，船自己先跑了'],
    lost_right: ['you_talk', '打滑了，火车倒着开回来了'],
    win: ['js_talk', '我们不咬人，我们是回村过年的'],
    win2: ['js_talk', '票早买好了，你坐的是我的位子'],
  },
  steps: [
    {
      id: 1,
      side: 'left',
      betters: 'langan_left',
      tips: '拖动油桶到栅栏',
    },
    {
      id: 2,
      side: 'right',
      betters: 'langan_right',
      tips: '拖动油桶到路障',
    },
    {
      id: 3,
      side: 'left',
      betters: 'chuan',
      tips: '拖动油桶到小木船',
      says: ['zuo_talk', '船大了，它们咋还带着行李'],
    },
    { id: 4, side: 'right', betters: 'huoche', tips: '拖动油桶到火车头' },
    { id: 5, side: 'left', betters: 'bg_left', tips: '拖动油桶到土堆' },
    {
      id: 6,
      side: 'right',
      betters: 'bg_right',
      tips: '拖动油桶到长椅',
      says: ['you_talk', '座位升级了，上面咋写着别人名字'],
    },
    {
      id: 7,
      side: 'left',
      betters: 'chuanmao',
      tips: '双击木箱，|拖动油桶到船锚',
    },
    { id: 8, side: 'right', betters: 'chegui', tips: '拖动油桶到铁轨' },
  ],
  game: { hai: picture(backdrop('seaside', 'evening'), { at: [0, 150] }) },
  left: {
    js_zuo: figure(zombie('handRight'), { at: [-290, -80], scale: 0.45 }),
    langan_left: looks(170, [-285, -45], 'fence', drawProp('fence', { color: 'gold' }), 'icon:castle'),
    zuo: figure(left, { at: [-105, -180], scale: 0.64 }),
    wan: picture('puddle', { at: [-205, -280], size: [300, 120] }),
    chuan: looks(210, [-200, -245], 'boat', 'icon:motor-boat'),
    chuanming: called('回村号', [-200, -255]),
    bg_left: looks(140, [-110, -400], 'soil', drawProp('puddle', { color: 'black' }), 'icon:oil-drum'),
    chuanmao: { ...anchor, place: { ...anchor.place, hidden } },
    chuanmao_box: touched('crate', { at: [-300, -395], size: 120 }),
  },
  right: {
    js_you: figure(zombie('handLeft'), { at: [290, -80], scale: 0.45 }),
    langan_right: looks(140, [285, -45], 'icon:construction', 'icon:no-entry', 'icon:police-car-light'),
    you: figure(right, { at: [105, -180], scale: 0.64 }),
    huoche: looks(180, [215, -235], 'icon:locomotive', 'icon:bullet-train'),
    cheming: called('回村专列', [225, -262], 26),
    bg_right: looks(140, [295, -390], 'bench', 'sofa', 'throne'),
    zuoming: called('王小尸', [295, -402], 26, hidden),
    chegui: looks(130, [105, -395], 'rails', 'icon:roller-coaster', 'icon:ferris-wheel'),
  },
  ends: {
    win_left: {
      js1: figure(polite('zombie'), { at: [-310, -330], scale: 0.78, hidden }),
      zuo1: figure(left, { at: [-140, -290], scale: 0.84 }),
      wan1: picture('puddle', { at: [-190, -400], size: [370, 110] }),
      chuan1: picture('icon:motor-boat', { at: [-187, -290], size: 350 }),
      chuanming1: called('回村号', [-187, -310], 44),
    },
    win_right: {
      js2: figure(polite('zombie'), { at: [320, -330], scale: 0.78, hidden }),
      you1: figure(right, { at: [170, -290], scale: 0.84 }),
      huoche1: picture('icon:bullet-train', { at: [187, -320], size: 330 }),
      cheming1: called('回村专列', [187, -350], 40),
    },
    fail_left: {
      zuo0: figure(person('man', { mood: 'cry' }), { at: [-250, -430], scale: 1 }),
      you0: picture('puddle', { at: [-110, -400], size: 200 }),
    },
    few_right: {
      huoche2: picture('icon:locomotive', { at: [187, -170], size: 300 }),
      huoche3: picture('icon:bullet-train', { at: [187, -170], size: 300, hidden }),
      xiu: picture('zzz', { at: [250, 40], size: 110 }),
    },
  },
});
