// A girl sits behind nine locks, each with a weakness, and a villain with a sack walks past. It is his flat, and that is his rubbish.

import { person } from '../../../art/index.ts';
import { area, backdrop, figure, picture, shelf, type Thing, words } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene } from './partInfo.scene.ts';

/** It says what it can't resist. */
const lock = (weakness: string, x: number, y: number): Thing<Record<never, never>> =>
  area(
    [112, 128],
    { at: [x, y] },
    {
      suo: picture('icon:locked', { at: [0, 16], size: 88 }),
      zi: words(weakness, { letters: 30, color: '#ffffff', rim: '#8a2f2f', rimWidth: 9 }, { at: [0, -42] }),
    },
  ) as Thing<Record<never, never>>;

const girl = person('girl', {
  mood: 'worried',
  acts: { right: { motion: 'happy', mood: 'joy' }, at_win2: { motion: 'think', mood: 'shy' } },
});
const boy = person('boy', {
  mood: 'neutral',
  acts: {
    right: 'sneak',
    at_lose: { motion: 'scared', mood: 'scared' },
    at_win: { motion: 'scared', mood: 'shocked' },
  },
});
const villain = person('thief', {
  mood: 'bored',
  slots: { dai: { icon: 'draw:rubbishBag', at: 'handLeft', size: 170 } },
  acts: {
    animation: { motion: 'walk', mood: 'bored' },
    at_lose: { motion: 'shout', mood: 'angry' },
    at_win: { motion: 'happy', mood: 'cry' },
  },
});
const [high, low] = [-525, -625];

export default partInfoScene({
  id: 29803,
  name: '嘘别惊动坏人',
  title: '悄悄打开九把锁救女孩',
  levelType: '动脑',
  view: { at: [0, -100], width: 740 },
  teller: 'boy',
  messageAt: [-30, 262],
  bubbles: {
    talk1: { at: [-70, 130], voice: 'girl' },
    talk3: { at: [215, -215], tail: 'right', voice: 'boy' },
    talk4: { at: [235, 165], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk1', '快救我，九把锁，把把都有脾气'],
    start2: ['talk3', '嘘，小点声，坏人就在后面'],
    lose: ['talk4', '谁在砸门，砸坏了你赔呀'],
    win: ['talk4', '倒个垃圾，把自己关外面三天了'],
    win2: ['talk1', '我来给他装锁，装完出不去了'],
  },
  vain: { tiechuang: ['talk3', '锁上写着字呢，喜欢啥给它啥'] },
  steps: [
    { id: 1, tips: '拖动羽毛到怕痒的锁', says: ['', '它笑开了，还好没笑出声'] },
    { id: 2, tips: '拖动围巾到怕冷的锁', says: ['', '暖和了，它就不抱那么紧了'] },
    { id: 3, tips: '拖动枕头到犯困的锁', says: ['', '嘘，它睡着了，嘴还张着'] },
    { id: 4, tips: '拖动棒棒糖到嘴馋的锁', says: ['', '嘴一张，门就少一道'] },
    { id: 5, tips: '拖动镜子到臭美的锁', says: ['', '照着照着，忘了自己是把锁'] },
    { id: 6, tips: '拖动纸巾到爱哭的锁', says: ['', '不哭了不哭了，咱不干这行了'] },
    { id: 7, tips: '拖动老鼠到胆小的锁', says: ['', '它吓跑了，老鼠也吓跑了'] },
    { id: 8, tips: '拖动照片到刷脸的锁', says: ['', '照片修成这样，它也认'] },
    { id: 9, tips: '拖动硬币到贪财的锁', says: ['', '一块钱就开，防谁呢'] },
    { id: 10, says: ['', '完了，隔壁狗都醒了'], errorTips: '您已游戏失败，不能拖动锤子到锁' },
  ],
  game: {
    room: picture(backdrop('room', 'evening')),
    badManSk: figure(villain, { at: [255, -185], scale: 0.62 }),
    nvSk: figure(girl, { at: [-70, -400], scale: 1.25 }),
    tiechuang: picture('bars', { at: [-70, -100], size: [430, 620] }),
    before_1: lock('怕痒', -250, 170),
    before_2: lock('怕冷', -250, 20),
    before_3: lock('犯困', -250, -130),
    before_4: lock('嘴馋', -250, -280),
    before_5: lock('臭美', 110, 170),
    before_6: lock('爱哭', 110, 20),
    before_7: lock('胆小', 110, -130),
    before_8: lock('刷脸', 110, -280),
    before_9: lock('贪财', -70, -330),
    mainNode: area([480, 640], { at: [-70, -80] }),
    mainSk: figure(boy, { at: [265, -445], scale: 0.62 }),
    shelf,
  },
  boxes: {
    featherBox: carried('icon:feather', { at: [290, high], size: 90 }),
    scarfBox: carried('icon:scarf', { at: [0, high], size: 90 }),
    pillowBox: carried('pillow', { at: [-290, low], size: 110, reach: [110, 90] }),
    lollipopBox: carried('icon:lollipop', { at: [145, low], size: 90 }),
    mirrorBox: carried('icon:mirror', { at: [-145, high], size: 95 }),
    tissueBox: carried('icon:roll-of-paper', { at: [290, low], size: 90 }),
    mouseBox: carried('icon:mouse', { at: [-145, low], size: 95 }),
    photoBox: carried('photo', { at: [145, high], size: 95 }),
    coinBox: carried('icon:coin', { at: [-290, high], size: 85 }),
    hammerBox: carried('icon:hammer', { at: [0, low], size: 95 }),
  },
});
