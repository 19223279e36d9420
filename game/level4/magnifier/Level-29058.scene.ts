// A new hotel, and the receptionist lets nothing leave: no lamp, no curtain, no bed. When all is back in its room, the hotel next door asks after its furniture.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;

export default underGlass({
  id: 29058,
  name: '一个都别放过',
  title: '退房检查，别让东西溜走',
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  buttons: ['慢走', '放回去'],
  voice: 'man',
  bubbles: { talk1: { at: [-230, 110], voice: 'woman' }, talk2: { at: [120, 140], tail: 'right', voice: 'man' } },
  lines: {
    start: ['talk1', '开业第一天，客人们走得真沉'],
    start2: ['talk1', '先别走，我照一照'],
    nothing: ['one', '那是我自己的，从小带到大'],
    wrong: ['talk1', '错了，这件是客人的亲骨肉'],
    wrong_2: ['talk1', '不好意思，刚才灯没了，看不清'],
    wrong_3: ['talk1', '老板说再错一次，就把我也放回去'],
    lose: ['talk1', '酒店还在，里面空了'],
    win: ['talk1', '一样没少，全放回去了'],
    win2: ['talk2', '我是隔壁酒店的，来认认东西'],
    win3: ['talk1', '老板，快，假装停电'],
  },
  checks: [
    {
      hello: ['talk1', '八零一，这裙子真飘逸'],
      people: [
        {
          who: person('beauty', {
            color: 'red',
            slots: {
              gan: { icon: 'draw:curtains', at: 'chest', size: 250, dy: 120, z: 90, hidden },
              deng: { icon: 'light-bulb', at: 'head', size: 100, hidden },
            },
          }),
          secrets: [
            { name: '裙子', at: 'legs', shows: ['gan'], act: ['dance', 'shy'], says: '昨晚它还挂在窗上，它求我的' },
            { name: '发饰', at: 'head', shows: ['deng'], act: ['still', 'worried'], says: '头上这个，有点烫' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '怪不得八楼，全街都看得见'],
    },
    {
      hello: ['talk1', '八零二，老爷子，手里是啥'],
      people: [
        {
          who: person('oldMan', {
            slots: {
              ban: { icon: 'wrench', at: 'handRight', size: 100, hidden },
              ma: { icon: 'draw:faucet', at: 'handLeft', size: 110, hidden },
            },
          }),
          secrets: [
            { name: '左手', at: 'left', shows: ['ma'], act: ['give', 'neutral'], says: '坏的那个，新的我给你们装上了' },
            { name: '右手', at: 'right', shows: ['ban'], act: ['wipe', 'happy'], says: '门也不响了，床腿也垫了' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '大爷，您明天还住吗'],
      no: ['talk1', '别放回去，放回去又漏了'],
    },
    {
      hello: ['talk1', '八零三，您入住时没肚子'],
      people: [
        {
          who: person('boss', {
            color: 'brown',
            slots: {
              zhen: { icon: 'draw:pillow', at: 'chest', size: 160, dy: 60, z: 90, hidden },
              hu: { icon: 'draw:kettle', at: 'handLeft', size: 110, hidden },
            },
          }),
          secrets: [
            { name: '肚子', at: 'belly', shows: ['zhen'], act: ['hug', 'shy'], says: '早饭自助，多吃了两个枕头' },
            { name: '左手', at: 'left', shows: ['hu'], act: ['still', 'worried'], says: '水还没开，我带着它等' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '吐出来，还有一个羽绒的'],
    },
    {
      hello: ['talk1', '八零四，带孩子的，真不容易'],
      people: [
        {
          who: person('mother', {
            color: 'teal',
            slots: {
              wa: { icon: 'teddy-bear', at: 'handRight', size: 120, hidden },
              tie: { icon: 'framed-picture', at: 'handLeft', size: 120, hidden },
            },
          }),
          secrets: [
            { name: '右手', at: 'right', shows: ['wa'], act: ['hug', 'worried'], says: '熊是自己的，它住店没登记' },
            { name: '左手', at: 'left', shows: ['tie'], act: ['give', 'shy'], says: '儿子画墙上了，我买了框，送你们' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '挂大堂吧，比原来那幅好'],
    },
    {
      hello: ['talk1', '八零五，您背后，怎么方方的'],
      people: [
        {
          who: person('clerk', {
            color: 'grey',
            slots: {
              chuang: { icon: 'draw:bed', at: 'behind', size: 430, hidden },
              pai: { icon: 'hotel', at: 'handRight', size: 120, hidden },
            },
          }),
          secrets: [
            { name: '背后', at: 'behind', shows: ['chuang'], act: ['carry', 'sleepy'], says: '我没醒，是床跟着我走的' },
            { name: '右手', at: 'right', shows: ['pai'], act: ['coverEyes', 'shy'], says: '还有你们招牌，留个纪念' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '床放回去，您也放回去'],
    },
  ],
  game: {
    place: picture(backdrop('livingRoom', 'evening')),
    tai: picture('counter', { stands: [-230, -270], size: 260 }),
    mainSk: figure(
      person('woman', {
        wears: 'suit',
        color: 'wine',
        hair: 'bun',
        acts: {
          at_win: { motion: 'clap', mood: 'joy' },
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'phone', mood: 'scared' },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    after_win2: figure(
      person('man', {
        wears: 'suit',
        color: 'navy',
        slots: { dan: { icon: 'clipboard', at: 'handRight', size: 100 } },
        acts: { animation: 'lookAround' },
      }),
      { at: [120, -395], scale: 0.94, hidden },
    ),
  },
});
