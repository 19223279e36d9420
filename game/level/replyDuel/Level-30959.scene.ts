// A boy eats the apples behind a statue, and answers whoever comes to pray. The statue listens, and likes it.

import { dot, line, oval, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { rightTalk } from './replyDuel.scene.ts';

const core = drawing(
  () =>
    line('0,-30 8,-50', '#7a4630', 5) +
    shape('-18,-28 18,-28 7,0 18,28 -18,28 -7,0', '#fff0cf') +
    oval(0, -28, 22, 9, '#e0303f') +
    oval(0, 28, 19, 8, '#e0303f') +
    dot(0, 2, 4, '#7a4630'),
  () => ({ x: -22, y: -52, width: 44, height: 90 }),
);

const ACTS = {
  shuohua: 'talk',
  kaixin: { motion: 'bow', mood: 'happy', seconds: 1.2, loop: false },
  beida: { motion: 'scared', mood: 'shocked' },
  shengqi: { motion: 'scared', mood: 'shocked' },
  da: { motion: 'attack', mood: 'angry' },
} as const;
const COMES = { at: [225, -465], scale: [-1.08, 1.08], hidden: true } as const;
const idle = { idle: 'daiji', acts: ACTS } as const;

export default conversation({
  id: 30959,
  name: '轮到谁说话了',
  title: '躲好了，替神仙答话',
  loses: { strictly: { at: 1, back: 'step', offer: '复活到错误的问题' } },
  levelType: '搞笑',
  view: { at: [0, -105], width: 750 },
  bubbles: {
    long5_talk: { at: [-205, -30], voice: 'boy', who: 'long5' },
    she_talk: { ...rightTalk('woman'), at: [195, 165], who: 'visitors' },
    kid_talk: { ...rightTalk('girl'), at: [195, 165], who: 'visitors' },
    he_talk: { ...rightTalk('man'), at: [195, 165], who: 'visitors' },
    old_talk: { ...rightTalk('oldMan'), at: [195, 165], who: 'visitors' },
    god_talk: { at: [-60, 175], voice: 'oldMan', mood: 'happy', who: 'god' },
  },
  asks: 'she_talk',
  replies: 'long5_talk',
  lines: {
    '10002': ['long5_talk', '别打别打，我就吃了三个'],
    '10003': ['long5_talk', '妈耶，他真会说话呀'],
    '10003_2': ['god_talk', '嘘，第四个是我吃的'],
  },
  steps: [
    {
      asks: '神仙，保佑我打麻将赢钱',
      replies: [
        ['心诚则灵', '心诚则灵，牌好则赢', '有道理，神仙也懂牌'],
        ['带我一个', '带我一个，我也想打', '神仙怎么是个小孩声'],
        ['我不会打', '我妈不让我打麻将', '神仙还有妈呀'],
      ],
    },
    {
      asks: '那给您供苹果，还是供梨',
      replies: [
        ['随缘', '随缘，两样都放下', '神仙真大方'],
        ['洗过没有', '苹果洗过没有呀', '神仙还怕拉肚子'],
        ['我要辣条', '有没有辣条', '神仙也吃辣条？'],
      ],
    },
    {
      asks: ['kid_talk', '神仙，明天我想考一百分'],
      replies: [
        ['答案在书里', '答案都在书里，回去找找', '原来得看书呀'],
        ['我才考八分', '一百分？我才考八分', '神仙也要考试呀'],
        ['抄同桌的', '你抄同桌的不就行了', '我同桌也是这么想的'],
      ],
    },
    {
      asks: ['kid_talk', '那您说，七乘八等于多少'],
      replies: [
        ['天机', '天机不可泄露', '懂了，我自己背'],
        ['七十八', '等于七十八', '神仙，你数学谁教的'],
        ['没学到呢', '我们老师还没讲到', '你是几年级的神仙'],
      ],
    },
    {
      asks: ['he_talk', '神仙，保佑我今晚别被抓住'],
      replies: [
        ['我在看着你', '你干什么，我都看着呢', '我，我这就去自首'],
        ['我也怕被抓', '我也怕被抓住', '原来是同行呀'],
        ['跑快点', '那你跑快点', '神仙教我跑，这神不正经'],
      ],
    },
    {
      asks: ['old_talk', '怪了，供的苹果怎么少了四个'],
      replies: [
        ['化作清风', '三个化作清风，还有一个我不知道', '清风里怎么有个嗝'],
        ['太甜了', '太甜了，没忍住', '这嗓子，像隔壁的小胖'],
        ['是猫吃的', '是猫吃的，喵', '神仙，您喵什么'],
      ],
    },
    {
      asks: ['old_talk', '那您说说，这苹果核是谁吐的'],
      replies: [
        ['是风吐的', '也是清风吐的', '行，我来看看风躲在哪'],
        ['不是我', '反正不是我', '那你是谁，出来'],
        ['我种树呢', '我在种苹果树', '在香炉里种呀'],
      ],
      deed: ['god_talk', '是我吐的，轮到我说话了吧'],
      tips: '双击偷笑的神像',
      trap: true,
    },
  ],
  game: {
    temple: picture(backdrop('palace')),
    long5: figure(
      person('boy', {
        idle: 'daiji',
        build: 'fat',
        pose: 'crouch',
        slots: { apple: { icon: 'red-apple', at: 'handLeft', size: 80 } },
        acts: {
          shuohua: 'talk',
          beida: { motion: 'scared', mood: 'scared', seconds: 1, loop: false },
          wen: { motion: 'scared', mood: 'shocked' },
        },
      }),
      { at: [-155, -405], scale: 1.1 },
    ),
    god: figure(
      person('oldMan', {
        idle: 'daiji',
        wears: 'emperor',
        color: 'gold',
        skin: 'pale',
        slots: { hat: { look: 'officialHat' }, beard: { look: 'longBeard' } },
        acts: {
          shuohua: { motion: 'talk', mood: 'joy' },
          touxiao: { motion: 'still', mood: 'wink', seconds: 1.2, loop: false },
          xiao: { motion: 'laugh', mood: 'wink' },
        },
      }),
      { at: [-60, -375], scale: 0.86 },
    ),
    altar: group({
      table: picture(drawProp('table', { cloth: '#c81e3c' }), { stands: [-60, -490], size: 340 }),
      incense: picture('incense', { stands: [-60, -340], size: 90 }),
      apple1: picture('icon:red-apple', { stands: [30, -340], size: 70 }),
      apple2: picture('icon:red-apple', { stands: [85, -340], size: 70 }),
      he: picture(core, { stands: [75, -515], size: 66 }),
    }),
    visitors: group({
      v1: figure(person('mother', { ...idle, color: 'pink', hair: 'curly' }), COMES),
      v2: figure(person('schoolgirl', idle), { ...COMES, scale: [-1.42, 1.42] }),
      v3: figure(person('thief', idle), COMES),
      v4: figure(person('oldMan', { ...idle, slots: { broom: { icon: 'broom', at: 'handLeft', size: 140 } } }), {
        ...COMES,
        at: [200, -465],
      }),
    }),
    imgNode: group({ box7: touched([200, 330], { at: [-60, -60] }) }),
  },
});
