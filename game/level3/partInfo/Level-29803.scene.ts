// A woman sits behind nine locks, each with a weakness, and is tied up as well. Her
// captor walks past with the knife that would cut her rope, and minds every noise.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  component,
  figure,
  group,
  picture,
  shadowless,
  shelf,
  type Thing,
  words,
} from '../../../workshop/kit/index.ts';
import { carried, partInfoScene } from './partInfo.scene.ts';

/** It says something that gives its weakness away. */
const lock = (says: string, x: number, y: number): Thing<Record<never, never>> =>
  area(
    [112, 128],
    { at: [x, y] },
    {
      suo: picture('icon:locked', { at: [0, 16], size: 88 }),
      zi: words(says, { letters: 30, color: '#ffffff', rim: '#8a2f2f', rimWidth: 9 }, { at: [0, -42] }),
    },
  ) as Thing<Record<never, never>>;
/** It stays open for as long as it is spoken of. */
const opened = (x: number, y: number) =>
  picture(shadowless('icon:unlocked'), { at: [x, y + 16], size: 88, hidden: true });

const woman = person('woman', {
  mood: 'worried',
  slots: { before_10: { look: 'rope' }, dao: { icon: 'kitchen-knife', at: 'handRight', size: 110, hidden: true } },
  acts: {
    animation: { motion: 'still', mood: 'worried' },
    at_10: { motion: 'idle', mood: 'joy', shows: ['dao'] },
    at_win: { motion: 'idle', mood: 'joy', shows: ['dao'] },
    at_win2: { motion: 'sneak', mood: 'smug', shows: ['dao'] },
  },
});
const rescuer = person('man', {
  slots: {
    shouji: { icon: 'draw:phone', at: 'handRight', size: 90 },
    chunyin: { look: 'kissMark' },
  },
  acts: {
    right: { motion: 'sneak', mood: 'smug' },
    at_11: { motion: 'still', mood: 'scared' },
    at_12: { motion: 'still', mood: 'scared' },
    at_lose: { motion: 'scared', mood: 'scared' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'sneak', mood: 'smug' },
  },
});
const captor = person('thief', {
  mood: 'smug',
  slots: { cedao: { icon: 'kitchen-knife', at: 'chest', size: 120, dx: -36, dy: 120, turn: 205 } },
  acts: {
    animation: { motion: 'walk', mood: 'smug' },
    searches: { motion: 'lookAround', mood: 'worried' },
    at_lose: { motion: 'shout', mood: 'angry' },
    at_win2: { motion: 'lookAround', mood: 'shocked' },
  },
});
const jailer = person('thief', { mood: 'evil', acts: { animation: { motion: 'laugh', mood: 'evil' } } });
const runs = component('NodeAnimation', { size: 12, seconds: 0.7 });
const SHELF = -575;
/** He walks below, and the rescuer hides above, further back. */
const gallery = drawing(
  () =>
    rect(20, 20, 18, 400, '#94603f') +
    rect(202, 20, 18, 400, '#94603f') +
    rect(0, 0, 270, 28, '#b97a4d', 6) +
    rect(0, 20, 270, 10, '#94603f', 4),
  () => ({ x: 0, y: 0, width: 270, height: 420 }),
);

export default partInfoScene({
  id: 29803,
  ownCues: ['unlocked'],
  name: '嘘别惊动坏人',
  title: '悄悄打开锁，救出女孩',
  loses: { at: 1, back: 'mistake', unmarked: true },
  levelType: '动脑',
  view: { at: [0, -100], width: 740 },
  messageAt: [-30, 262],
  sounds: { once_before: { sound: 'door' }, work_hit: { sound: 'hammer' } },
  bubbles: {
    talk1: { at: [-95, 70], who: 'nvSk' },
    talk3: { at: [200, 285], tail: 'right', who: 'mainSk' },
    talk4: { at: [250, 0], tail: 'right', mood: 'angry', who: 'badManSk' },
    talk5: { at: [170, 90], who: 'startSk', tail: 'right', mood: 'happy' },
  },
  lines: {
    before: ['talk5', '九把锁，神仙来了也得加班'],
    start: ['talk3', '别怕，我来救你了', 1.5],
    start2: ['talk1', '我被绑着，动不了', 1.5],
    lose: ['talk4', '这么大动静，当我聋呀', 1.5],
    win: ['talk1', '快走，小点声'],
    win2: ['talk4', '我刀呢，谁看见我刀了'],
    rope: ['talk1', '绳子太紧，得有把刀'],
  },
  vain: {
    tiechuang: ['talk1', '锁上写着心里话，看准了再给'],
    after_unlocked: { tiechuang: 'rope' },
    nvSk: 'rope',
    badManSk: ['talk4', '谁拍我，哦，没人'],
  },
  steps: [
    { id: 1, tips: '拖动羽毛到怕痒的锁', says: ['talk3', '它笑开了，没出声'] },
    { id: 2, tips: '拖动枕头到犯困的锁', says: ['talk3', '嘘，它睡着了，嘴还张着'] },
    { id: 3, tips: '拖动棒棒糖到嘴馋的锁', says: ['talk3', '嘴一张，门就少一道'] },
    { id: 4, tips: '拖动纸巾到爱哭的锁', says: ['talk3', '不哭了，咱不干这行了'] },
    { id: 5, tips: '拖动老鼠到胆小的锁', says: ['talk3', '它吓跑了，老鼠也吓跑了'] },
    { id: 6, tips: '拖动便便到爱干净的锁', says: ['talk3', '它说不住了，这就搬家'] },
    { id: 7, tips: '拖动男人的手机到刷脸的锁', says: ['talk3', '照片修成这样，它也认'] },
    { id: 8, tips: '拖动男人脸上的口红印到缺爱的锁', says: ['talk3', '那是我妈亲的，便宜它了'] },
    { id: 9, tips: '拖动硬币到贪财的锁', says: ['talk3', '一块钱就开，防谁呢'] },
    { id: 10, tips: '拖动坏人的刀给女孩', says: ['talk1', '绳子断了，刀先别还他'] },
    { id: 11, says: ['talk3', '完了，隔壁狗都醒了'], errorTips: '您已游戏失败，不能拖动锤子到锁' },
    { id: 12, says: ['talk3', '完了，刀撬锁更响'], errorTips: '您已游戏失败，不能拖动刀到锁' },
  ],
  game: {
    room: picture(backdrop('room', 'evening')),
    nvSk: figure(woman, { at: [-95, -400], scale: 0.84 }),
    tiechuang: picture('bars', { at: [-95, -100], size: [430, 620] }),
    before_1: lock('别挠我', -275, 170),
    before_2: lock('昨晚没睡', -275, 20),
    before_3: lock('有吃的吗', -275, -130),
    before_4: lock('呜呜呜', -275, -280),
    before_5: lock('怕吱吱叫', 85, 170),
    before_6: lock('刚洗澡', 85, 20),
    before_7: lock('先看脸', 85, -130),
    before_8: lock('没人亲', 85, -280),
    before_9: lock('给钱就开', -95, -345),
    while_1: opened(-275, 170),
    while_2: opened(-275, 20),
    while_3: opened(-275, -130),
    while_4: opened(-275, -280),
    while_5: opened(85, 170),
    while_6: opened(85, 20),
    while_7: opened(85, -130),
    while_8: opened(85, -280),
    while_9: opened(-95, -345),
    mainNode: area([480, 640], { at: [-95, -80] }),
    herNode: area([190, 260], { at: [-95, -160] }),
    after_9: area([150, 130], { at: [-95, -345], hidden: true }), // her legs, no longer behind that lock
    gallery: picture(gallery, { at: [285, -207] }),
    mainSk: figure(rescuer, { at: [235, 8], scale: 0.5 }),
    shelf,
  },
  boxes: {
    phoneBox: carried(undefined, { at: [288, 117], size: [80, 90] }),
    lipPrintBox: carried(undefined, { at: [215, 207], size: [80, 70], inHand: 'lipPrint' }), // the real one is lost under a finger
    mouseBox: carried('icon:mouse', { at: [-315, -420], size: 84, has: [runs] }),
    shitBox: carried('icon:pile-of-poo', { at: [-215, -425], size: 74 }),
    featherBox: carried('icon:feather', { at: [-300, SHELF], size: 90 }),
    pillowBox: carried('pillow', { at: [-180, SHELF], size: 110, reach: [110, 90] }),
    lollipopBox: carried('icon:lollipop', { at: [-60, SHELF], size: 90 }),
    tissueBox: carried('icon:roll-of-paper', { at: [60, SHELF], size: 90 }),
    coinBox: carried('icon:coin', { at: [180, SHELF], size: 85 }),
    hammerBox: carried('icon:hammer', { at: [300, SHELF], size: 95 }),
    badMan: group(
      {
        badManSk: figure(captor, { scale: 0.8 }),
        knifeBox: carried(undefined, { at: [0, 150], size: [110, 120] }),
      },
      { at: [270, -445] },
    ),
    startNode: group({
      cellar: picture(backdrop('room', 'night')),
      her: figure(person('woman', { mood: 'scared', acts: { animation: 'scared' } }), { at: [-160, -420] }),
      grate: picture('bars', { at: [-160, -170], size: [340, 560] }),
      chains: group(
        Object.fromEntries(
          Array.from({ length: 9 }, (_, i) => [
            `chain${i}`,
            picture('icon:locked', {
              at: i === 8 ? [-160, -400] : [i % 2 ? 0 : -320, 60 - Math.floor(i / 2) * 130],
              size: 88,
            }),
          ]),
        ),
      ),
      startSk: figure(jailer, { at: [180, -420] }),
    }),
  },
});
