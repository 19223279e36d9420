// Five consorts complain of each other to the emperor, in tears. He looks closely: on Wednesdays they quarrel, on Thursdays they poison, and on Fridays there's dinner for all. Nobody has told him about Fridays.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;

export default underGlass({
  id: 29240,
  name: '妃子们都在装',
  title: '揭穿后宫妃子们的伪装',
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  waits: 'first',
  buttons: ['打入冷宫', '直接离开'],
  voice: 'woman',
  bubbles: { talk1: { at: [-230, 100], voice: 'man' }, talk2: { at: [120, 140], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['talk1', '爱妃们又吵起来了，朕头疼'],
    start2: ['talk1', '谁是演的，打入冷宫'],
    nothing: ['one', '皇上，那里是垫肩'],
    wrong: ['talk1', '不对，她演到这里还没谢幕'],
    wrong_2: ['talk1', '朕看走眼了，镜子可没看走眼'],
    wrong_3: ['talk1', '她们在后面笑了，朕听见了'],
    lose: ['talk1', '朕劝了一天架，一场都不是真的'],
    win: ['talk1', '冷宫都坐满了，原来你们天天演'],
    win2: ['talk2', '皇上别走，该您演昏君了'],
    win3: ['talk1', '好，朕有几句词'],
  },
  checks: [
    {
      place: [backdrop('lake'), '湖边'],
      hello: ['talk1', '兰妃说，梅妃推她下水'],
      people: [
        {
          who: person('consort', {
            color: 'sky',
            mood: 'cry',
            slots: {
              pu: { icon: 'draw:puddle', at: 'feet', size: 150, z: 1, hidden },
              jiao: { icon: 'draw:slippers', at: 'feet', size: 110, z: 95, hidden },
              jing: { icon: 'diving-mask', at: 'head', size: 110, hidden },
              quan: { icon: 'ring-buoy', at: 'chest', size: 170, dy: 80, z: 90, hidden },
            },
          }),
          secrets: [
            { name: '头发', at: 'head', shows: ['jing'], act: ['still', 'shy'], says: '臣妾约了她，学游泳' },
            { name: '腰', at: 'belly', shows: ['quan'], act: ['happy', 'joy'], says: '她推之前，先给臣妾套了个圈' },
            { name: '裙摆', at: 'feet', shows: ['jiao'], act: ['dance', 'happy'], says: '拖鞋也换好了，就等她推' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '推得还挺有计划'],
    },
    {
      place: [backdrop('restaurant', 'evening'), '膳房'],
      hello: ['talk1', '菊嫔说，有人在她碗里下毒'],
      people: [
        {
          who: person('consort', {
            color: 'yellow',
            mood: 'cry',
            slots: {
              lian: { look: 'puffyCheeks', hidden },
              wan: { icon: 'draw:bowl', at: 'handLeft', size: 100 },
              nai: { icon: 'bubble-tea', at: 'handLeft', size: 120, hidden },
              ka: { icon: 'ticket', at: 'handRight', size: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '毒汤',
              at: 'left',
              hides: ['wan'],
              shows: ['nai'],
              act: ['drink', 'joy'],
              says: '她下的是珍珠，黑的，一颗颗的',
            },
            { name: '右手', at: 'right', shows: ['ka'], act: ['nod', 'happy'], says: '毒满十杯，送一杯' },
            { name: '嘴', at: 'face', shows: ['lian'], act: ['eat', 'love'], says: '毒还没咽，臣妾再嚼嚼' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '这毒，给朕也来一杯'],
    },
    {
      place: [backdrop('meadow'), '花园'],
      hello: ['talk1', '竹贵人说，她的猫被抢了'],
      people: [
        {
          who: person('consort', {
            color: 'green',
            mood: 'angry',
            slots: {
              li: { icon: 'cat', at: 'chest', size: 130, dy: 40, z: 90, hidden },
              xin: { icon: 'scroll', at: 'handLeft', size: 110, hidden },
              mao: { icon: 'paw-prints', at: 'face', size: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '左手',
              at: 'left',
              shows: ['xin'],
              act: ['argue', 'angry'],
              says: '台词八页，臣妾骂到第三页了',
            },
            { name: '脸', at: 'face', shows: ['mao'], act: ['cry', 'cry'], says: '猫爪是盖上去的，胭脂印的' },
            { name: '怀里', at: 'chest', shows: ['li'], act: ['hug', 'shy'], says: '猫在呢，它演被抢的那只' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '这猫，演得比你好'],
    },
    {
      place: [backdrop('room', 'festive'), '绣房'],
      hello: ['talk1', '梅妃说，她的新衣被剪了'],
      people: [
        {
          who: person('consort', {
            color: 'red',
            mood: 'cry',
            slots: {
              shou: { icon: 'gloves', at: 'handLeft', size: 100, hidden },
              jian: { icon: 'scissors', at: 'handRight', size: 90 },
              xian: { icon: 'yarn', at: 'handRight', size: 110, hidden },
              jin: { look: 'scarf', color: 'gold', hidden },
            },
          }),
          secrets: [
            {
              name: '剪刀',
              at: 'right',
              hides: ['jian'],
              shows: ['xian'],
              act: ['write', 'happy'],
              says: '剪下来的，我们织了三双袜子',
            },
            { name: '脖子', at: 'neck', shows: ['jin'], act: ['dance', 'love'], says: '还剩一条，好看吧' },
            { name: '左手', at: 'left', shows: ['shou'], act: ['wave', 'joy'], says: '手套是梅妃的，臣妾先试试' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '有朕的袜子吗'],
    },
    {
      place: [backdrop('palace'), '中宫'],
      hello: ['talk1', '皇后说，她们眼里没有她'],
      people: [
        {
          who: person('empress', {
            mood: 'angry',
            slots: {
              rou: { icon: 'meat-on-bone', at: 'handRight', size: 110, hidden },
              biao: { icon: 'clipboard', at: 'handLeft', size: 110, hidden },
              mao: { look: 'partyHat', hidden },
            },
          }),
          secrets: [
            { name: '袖子', at: 'left', shows: ['biao'], act: ['point', 'smug'], says: '周三吵架，周四下毒，周五聚餐' },
            { name: '凤冠', at: 'head', hides: ['crown'], shows: ['mao'], act: ['happy', 'joy'], says: '今天就是周五' },
            { name: '右手', at: 'right', shows: ['rou'], act: ['eat', 'joy'], says: '本宫先尝一块，替大家试试毒' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '周五聚餐，怎么没人叫朕'],
    },
  ],
  game: {
    after_end: picture(backdrop('palace'), { hidden }),
    mainSk: figure(
      person('emperor', {
        acts: {
          animation: { motion: 'still', mood: 'worried' },
          at_win: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'laugh', mood: 'evil' },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    after_win: figure(person('empress', { acts: { animation: 'bow', at_win2: { motion: 'give', mood: 'happy' } } }), {
      at: [120, -395],
      scale: 0.94,
      hidden,
    }),
  },
});
