// Five consorts complain of each other to the emperor, in tears. He looks closely: on Wednesdays they quarrel,
// on Thursdays they poison, and on Fridays there's dinner for all. Nobody has told him about Fridays.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

/**
 * Lets `hidden` be written as a shorthand property. In the checks it marks what a find reveals,
 * and each such slot is named in `shows` of one of the same person's secrets; a new hidden slot
 * without such a mention would have nothing here to bring it out. Slots without it, such as `cha`,
 * `jian` or `hei`, are there from the start and go when a secret lists them in `hides`. The pieces
 * `after_end` and `after_win` in `game` start out of sight too.
 */
const hidden = true;

/**
 * The verdict is the same in all five checks: `right: 0` is the first button. A find that turns
 * one thing into another needs both lists: spot 211 hides `cha` and shows `jiu` at the same hand,
 * and without `hides` the cup would stay there with the jar. Slot names count only within one
 * person, so `jing` is a mask in the first check and a muted speaker in the third. The empress
 * loses `crown` before she wears `mao`, at spot 512 and again in both acts of `after_win`, since
 * that is a separate figure which keeps nothing from the fifth check.
 */
export default underGlass({
  id: 29240,
  name: '妃子们都在装',
  title: '揭穿后宫妃子们的伪装',
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  waits: 'first',
  reacts: { caught: ['stomp', 'cry'], wronged: ['angry', 'angry'], spared: ['laugh', 'joy'] },
  returns: true,
  buttons: ['打入冷宫', '直接离开'],
  voice: 'woman',
  bubbles: {
    talk1: { at: [-230, 100], who: 'mainSk' },
    talk2: { at: [120, 140], who: 'after_win', tail: 'right' },
  },
  lines: {
    start: ['talk1', '爱妃们又吵起来了，朕头疼'],
    start2: ['talk1', '谁是演的，打入冷宫'],
    nothing: ['one', '皇上，那儿真没藏什么'],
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
      place: [backdrop('lakeside'), '湖边'],
      hello: ['talk1', '兰妃说，梅妃推她下水'],
      people: [
        {
          who: person('consort', {
            color: 'sky',
            mood: 'cry',
            slots: {
              jiao: { icon: 'draw:slippers', at: 'feet', size: 80, dy: 50, z: 95, hidden },
              jing: { icon: 'diving-mask', at: 'head', size: 110, hidden },
              quan: { icon: 'ring-buoy', at: 'chest', size: 170, dy: 80, z: 90, hidden },
            },
          }),
          secrets: [
            { name: '头发', at: 'head', shows: ['jing'], act: ['still', 'shy'], says: '臣妾约了她，学游泳' },
            { name: '腰', at: 'belly', shows: ['quan'], act: ['happy', 'joy'], says: '她推之前，先给臣妾套了个圈' },
            {
              name: '裙摆',
              at: 'feet',
              shows: ['jiao'],
              act: ['dance', 'happy'],
              says: '拖鞋也换好了，就等她推',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '推得还挺有计划'],
    },
    {
      place: [backdrop('restaurant', 'evening'), '膳房'],
      hello: ['talk1', '菊嫔说，她跟御厨学泡茶'],
      people: [
        {
          who: person('consort', {
            color: 'yellow',
            mood: 'sad',
            slots: {
              hong: { look: 'puffyCheeks', hidden },
              cha: { icon: 'teacup-without-handle', at: 'handLeft', size: 90 },
              jiu: { icon: 'draw:wineJar', at: 'handLeft', size: 120, hidden },
              chu: { icon: 'man-cook', at: 'feet', dx: 170, dy: -190, size: 170, z: 1 },
              zhuo: { icon: 'draw:table', at: 'feet', dx: 170, size: 210, z: 2 },
              yun: { icon: 'draw:dizzy', at: 'feet', dx: 170, dy: -345, size: 100, z: 3, hidden },
              tan: { icon: 'draw:wineJar', at: 'feet', dx: 180, dy: -150, size: 100, z: 3, hidden },
            },
          }),
          secrets: [
            {
              name: '茶杯',
              at: 'left',
              hides: ['cha'],
              shows: ['jiu'],
              act: ['drink', 'joy'],
              says: '茶里有桂花，桂花里有点酒',
            },
            {
              name: '旁边的御厨',
              at: 'all',
              where: [285, -230, 170, 220],
              shows: ['tan', 'yun'],
              act: ['still', 'shy'],
              says: '御厨也醉了，他先试的茶',
            },
            { name: '脸', at: 'face', shows: ['hong'], act: ['still', 'dizzy'], says: '脸红是晒的，月亮晒的' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '这茶，给朕也泡一坛'],
    },
    {
      place: [backdrop('meadow'), '花园'],
      hello: ['talk1', '竹贵人说，她唱歌像黄莺'],
      people: [
        {
          who: person('consort', {
            color: 'green',
            mood: 'smug',
            slots: {
              feng: { icon: 'draw:loudspeaker', at: 'chest', size: 120, dy: 70, z: 90, hidden },
              yin: { icon: 'musical-notes', at: 'head', size: 100, dx: 115, dy: -50, hidden },
              ci: { icon: 'scroll', at: 'handLeft', size: 110, hidden },
              jing: { icon: 'muted-speaker', at: 'face', size: 72, dy: 36, z: 92, hidden },
            },
          }),
          secrets: [
            { name: '左边的手', at: 'left', shows: ['ci'], act: ['still', 'shy'], says: '歌词八页，臣妾只认得标点' },
            {
              name: '嘴',
              at: 'face',
              shows: ['jing'],
              act: ['talk', 'worried'],
              says: '嘴是对上去的，慢了半拍',
            },
            {
              name: '腰上的小蜜蜂',
              at: 'belly',
              shows: ['feng', 'yin'],
              act: ['dance', 'joy'],
              says: '黄莺住腰上，是小蜜蜂，能响八个时辰',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '去冷宫唱，那里回音好'],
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
              jin: { look: 'scarf', color: 'sky', hidden },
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
            {
              name: '脖子',
              at: 'neck',
              where: [120, -80, 130, 130],
              shows: ['jin'],
              act: ['dance', 'love'],
              says: '还剩一条，好看吧',
            },
            { name: '左边的手', at: 'left', shows: ['shou'], act: ['wave', 'joy'], says: '手套是给兰妃的，臣妾先试试' },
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
              hei: { icon: 'black-cat', at: 'handRight', size: 120 },
              li: { icon: 'cat', at: 'handRight', size: 120, hidden },
              biao: { icon: 'clipboard', at: 'handLeft', size: 110, hidden },
              mao: { look: 'partyHat', hidden },
            },
          }),
          secrets: [
            { name: '袖子', at: 'left', shows: ['biao'], act: ['point', 'smug'], says: '周三推人，周四唱歌，周五聚餐' },
            { name: '凤冠', at: 'head', hides: ['crown'], shows: ['mao'], act: ['happy', 'joy'], says: '今天就是周五' },
            {
              name: '黑猫',
              at: 'right',
              hides: ['hei'],
              shows: ['li'],
              act: ['still', 'love'],
              says: '是狸猫染的，本来要换太子，养熟了',
            },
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
          at_next: { motion: 'still', mood: 'worried' },
          at_right: { motion: 'point', mood: 'smug' },
          at_wrong: { motion: 'coverEyes', mood: 'sad' },
          at_lose: { motion: 'still', mood: 'sad' },
          at_win: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'laugh', mood: 'evil' },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    after_win: figure(
      person('empress', {
        slots: { mao: { look: 'partyHat' } }, // it is still Friday
        acts: {
          animation: { motion: 'bow', hides: ['crown'] },
          at_win2: { motion: 'give', mood: 'happy', hides: ['crown'] },
        },
      }),
      { at: [120, -395], scale: 0.94, hidden },
    ),
  },
});
