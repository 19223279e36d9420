// Brother and sister ask each other ten questions, and whoever has the
// better answer has the pillow. In the end their mother has one question.

import { line, path } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, hearts, picture } from '../../../workshop/kit/index.ts';
import { BETWEEN, leftTalk, PAIR, rightTalk } from './replyDuel.scene.ts';

const fighter = (who: 'schoolgirl' | 'schoolboy', color: 'pink' | 'sky') =>
  person(who, {
    wears: 'pyjamas',
    color,
    idle: 'daiji',
    slots: { zhentou: { icon: 'draw:pillow', at: 'handRight', size: 130, grip: [0.5, 0.12] } },
    acts: {
      daiji: { motion: 'idle', mood: 'smug' },
      shuohua: { motion: 'talk', mood: 'happy' },
      da: { motion: 'attack', mood: 'joy', seconds: 0.7, loop: false },
      beida: { motion: 'shake', mood: 'shocked', seconds: 0.8, loop: false },
      kaixin: { motion: 'happy', mood: 'joy' },
      yun: { motion: 'shake', mood: 'dizzy' },
    },
  });

const feather = drawing(
  () =>
    path('M6,94Q-8,40 40,6Q92,-6 88,30Q80,78 22,82Z', '#ffffff', 'stroke="#c9d3e6" stroke-width="4"') +
    line('4,98 66,26', '#c9d3e6', 4),
  () => ({ x: 0, y: 0, width: 94, height: 100 }),
);

export default conversation({
  id: 29627,
  name: '灵魂十连问',
  title: '用枕头说服哥哥',
  loses: { at: 2 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    girl_talk: { ...leftTalk('girl', 120), who: 'nv' },
    boy_talk: { ...rightTalk('boy', 120), who: 'nan' },
    ma_talk: { at: [0, 200], tail: 'right', voice: 'woman', mood: 'angry', who: 'last' },
  },
  asks: 'boy_talk',
  replies: 'girl_talk',
  lines: {
    '10002': ['boy_talk', '叫哥，顺便倒杯水'],
    '10003': ['girl_talk', '赢了，遥控器拿来'],
    '10003_2': ['ma_talk', '我藏枕头里的蛋糕呢，谁拆的'],
    '10003_3': ['girl_talk', '哥拆的'],
  },
  steps: [
    {
      asks: '遥控器凭啥归你',
      replies: [
        ['沙发认人', '沙发是我坐热的，它认人'],
        ['我小', '我小，你得让我', '我大，你得听我'],
        ['我抢到的', '我先抢到的', '那我再抢回来'],
      ],
    },
    {
      asks: '作业写完没有',
      replies: [
        ['它睡了', '写一半它困了，别吵它'],
        ['写完了', '早写完了', '拿来我抄，不，检查'],
        ['你管呀', '要你管呀', '妈让我管的'],
      ],
    },
    {
      asks: '最后一块蛋糕谁吃的，嗝',
      replies: [
        ['嗝是甜的', '你这嗝，跟枕头一个奶油味'],
        ['怕过期', '它怕过期，自己走的', '它长腿了呀，嗝'],
        ['狗吃的', '狗吃的', '咱家没狗'],
      ],
    },
    {
      asks: '你咋老穿我衣服',
      replies: [
        ['替你试毒', '替你试试有没有虫'],
        ['好看呀', '好看呀', '好看就付钱'],
        ['借一下', '就借一下', '这一下，借了三年'],
      ],
    },
    {
      asks: '妈为啥老夸你',
      replies: [
        ['有你衬着', '有你在旁边衬着呀'],
        ['我乖', '因为我乖', '那饼干桶咋空了'],
        ['不知道', '我哪知道', '那我去告诉妈'],
      ],
    },
    {
      asks: '凭啥我刷碗，你擦桌子',
      replies: [
        ['桌子大', '桌子比碗大，我吃亏'],
        ['妈定的', '妈定的', '妈还让你闭嘴呢'],
        ['换换', '那咱俩换', '行，碗都在这了'],
      ],
    },
    {
      asks: '谁动我机器人了',
      replies: [
        ['它先动手', '它先动的手，胳膊就掉了'],
        ['没动', '我没动', '没动，头咋在你兜里'],
        ['赔你', '我赔你', '赔，八百'],
      ],
    },
    {
      asks: '压岁钱借我五十',
      replies: [
        ['在妈那', '在妈那存着，你先去要'],
        ['不借', '不借', '小气鬼'],
        ['没有', '我没有', '没有？存钱罐都响了'],
      ],
    },
    {
      asks: '咱俩到底谁是捡来的',
      replies: [
        ['看照片', '看照片，抱你的是超市阿姨'],
        ['你是', '你是', '你才是'],
        ['我是', '行行，我是', '承认了吧'],
      ],
    },
    {
      asks: '最后问一句，服不服',
      replies: [
        ['问枕头', '你问问枕头服不服'],
        ['服', '服了服了', '服了就叫哥'],
        ['不服', '就不服', '那再来十题'],
      ],
    },
  ],
  game: {
    woshi: picture(backdrop('bedroom', 'night')),
    yao: picture('remote', { at: [0, -500], size: 90, angle: 60 }),
    last: figure(
      person('mother', {
        idle: 'daiji',
        wears: 'pyjamas',
        mood: 'angry',
        acts: { shuohua: { motion: 'argue', mood: 'angry' } },
      }),
      BETWEEN,
    ),
    nv: figure(fighter('schoolgirl', 'pink'), { at: [-190, -465], scale: 1.3 }),
    nan: figure(fighter('schoolboy', 'sky'), { at: [190, -465], scale: [-1.36, 1.36] }),
    yumao: picture(feather, { at: [0, 60], size: 200, hidden: true }),
    after_10003: group(
      {
        f1: picture(feather, { at: [-300, -530], size: 70 }),
        f2: picture(feather, { at: [-60, -555], size: 84, angle: 70 }),
        f3: picture(feather, { at: [90, -520], size: 64, angle: 200 }),
        f4: picture(feather, { at: [290, -550], size: 76, angle: 130 }),
      },
      { hidden: true },
    ),
    hearts: hearts(2),
  },
});
