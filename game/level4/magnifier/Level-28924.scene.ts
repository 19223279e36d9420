// No food in the cinema. Whoever brings some comes by the lift, through the toilet and over the roof;
// the guard has had no lunch, and his boss watches him on the phone. What is kept for the audience
// stands beside him for two hours. Then the film is over, and somebody wants her melon back.

import { oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  backdrop,
  collage,
  component,
  figure,
  group,
  photoOf,
  picture,
  SHOWS_COUNT,
  window,
  words,
} from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;
const screen = drawing(
  () => rect(0, 0, 106, 198, '#dff1ff'),
  () => ({ x: 0, y: 0, width: 106, height: 198 }),
);

/** The coat is buttoned over all that is under it. */
const BULGE = drawing(
  () =>
    oval(0, 3, 80, 64, '#a87a45') +
    oval(0, 0, 78, 61, '#c99a63') +
    rect(-2, -60, 4, 120, '#a87a45') +
    [-30, 0, 30].map(y => oval(12, y, 6, 6, '#7d5527')).join(''),
  () => ({ x: -80, y: -64, width: 160, height: 131 }),
);
const ROLLS = collage(
  ...[-60, -20, 20, 60].flatMap(x => [-24, 24].map(y => ['icon:roll-of-paper', x, y, 56] as const)),
);

export default underGlass({
  id: 28924,
  name: '保安盯上你了',
  title: '影院禁带零食，照一照',
  levelType: '真假',
  view: { at: [0, -10], width: 740 },
  isFinal: true,
  reacts: { caught: ['stomp', 'cry'], innocent: ['angry', 'angry'], wronged: ['angry', 'angry'] },
  buttons: ['进场', '寄存'],
  voice: 'woman',
  bubbles: {
    talk1: { at: [-230, 110], who: 'mainSk' },
    talk2: { at: [120, 140], who: 'after_win2', tail: 'right' },
    boss: { at: [290, 106], who: 'laoban', tail: 'right', voice: 'oldMan' },
  },
  lines: {
    start: ['talk1', '零食一律寄存，我来保管'],
    start2: ['boss', '查完再判，私事别看，我盯着你'],
    nothing: ['one', '照吧，那里真啥也没有'],
    win: ['boss', '一粒瓜子都没混进去，好样的'],
    win2: ['talk2', '散场了，我的西瓜呢'],
    win3: ['talk1', '它等不及，先走了'],
    lose: ['talk1', '散场了，就我一口没吃'],
    lose2: ['boss', '明天你看电影，我来看门'],
  },
  checks: [
    {
      place: [backdrop('street', 'evening'), '大门'],
      hello: ['talk1', '发型真蓬松，衣服底下是啥'],
      people: [
        {
          who: person('man', {
            wears: 'tshirt',
            color: 'purple',
            hair: 'curly',
            hairColor: 'blonde',
            slots: {
              mi: { icon: 'popcorn', at: 'head', size: 170, dy: 40, hidden },
              fa: { icon: 'lotion-bottle', at: 'handLeft', size: 90 },
              ke: { icon: 'cup-with-straw', at: 'handLeft', size: 100, hidden },
              bing: { icon: 'pizza', at: 'chest', size: 130, dy: 70, z: 90, hidden },
              jiao: { icon: 'pizza', at: 'chest', size: 120, dy: 84, z: 42 },
              ben: { icon: 'notebook-with-decorative-cover', at: 'handRight', size: 84, hidden },
            },
          }),
          secrets: [
            { name: '头发', at: 'head', hides: ['hair'], shows: ['mi'], act: ['eat', 'shy'], says: '爆炸头，焦糖味的' },
            {
              name: '左边的手',
              at: 'left',
              where: [48, -160, 150, 190], // his hands are in front of him
              hides: ['fa'],
              shows: ['ke'],
              act: ['drink', 'worried'],
              says: '发胶呀，带吸管的那种',
            },
            {
              name: '上衣',
              at: 'belly',
              by: 'up',
              hides: ['jiao'],
              shows: ['bing'],
              act: ['still', 'smug'],
              says: '腹肌，八块，芝士的',
            },
            {
              name: '日记',
              at: 'right',
              private: ['那是日记，别点开', '您的操作已失误，不能看先生的日记'],
              shows: ['ben'],
              act: ['coverEyes', 'shocked'],
              says: '别念，三月五号又胖了两斤',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '头放这，人进去'],
      early: ['one', '就查一半，凭啥扣我'],
      no: ['talk1', '进去吧，咋一路掉爆米花'],
    },
    {
      place: [backdrop('liftInside'), '电梯'],
      hello: ['talk1', '坐电梯也得照，宝宝真圆'],
      people: [
        {
          who: person('mother', {
            pose: 'cradle',
            color: 'yellow',
            slots: {
              bao: { icon: 'draw:babyBundle', at: 'chest', size: 130, dy: 60, z: 90 },
              gua: { icon: 'draw:melon', at: 'chest', size: 150, dy: 60, z: 90, hidden },
              mao: { icon: 'billed-cap', at: 'chest', size: 96, dy: 0, z: 92 },
              shao: { icon: 'spoon', at: 'handRight', size: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '宝宝的帽子到篮子',
              at: 'chest',
              takeOff: 'lan',
              hides: ['mao'],
              act: ['no', 'worried'],
              says: '别摘，他得冷藏',
            },
            {
              name: '宝宝',
              at: 'belly',
              deeper: '睡着了，帽子别给他碰掉',
              hides: ['bao'],
              shows: ['gua'],
              act: ['hugSelf', 'shy'],
              says: '像他爸，一拍还响',
            },
            {
              name: '右边的手',
              at: 'right',
              where: [150, -110, 150, 180], // her arms are round the child
              shows: ['shao'],
              act: ['still', 'worried'],
              says: '勺子是给他梳头的',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '我来抱，放心，我会哄瓜'],
      early: ['one', '你抢孩子呀'],
      no: ['talk1', '慢走，宝宝咋还带籽'],
    },
    {
      place: [backdrop('washroom'), '厕所'],
      hello: ['talk1', '躲厕所里哭啥，大衣鼓鼓的'],
      people: [
        {
          who: person('man', {
            wears: 'casual',
            color: 'grey',
            mood: 'cry',
            slots: {
              yi: { wear: 'trenchCoat', build: 'fat' },
              gu: { icon: BULGE, at: 'chest', size: 150, dy: 84, z: 91 },
              kai: { look: 'cape', color: '#c99a63', hidden },
              zhi: { icon: ROLLS, at: 'chest', size: 150, dy: 70, z: 90, hidden },
              piao: { icon: 'ticket', at: 'handLeft', size: 90, hidden },
              zhao: { icon: photoOf([person('beauty', { mood: 'wink' })]), at: 'handRight', size: 100, hidden },
            },
          }),
          secrets: [
            {
              name: '大衣',
              at: 'chest',
              by: 'right',
              hides: ['yi', 'gu'],
              shows: ['kai', 'zhi'],
              act: ['cry', 'cry'],
              says: '听说很感人，我带了八卷纸',
            },
            { name: '左边的手', at: 'left', shows: ['piao'], act: ['still', 'sad'], says: '票有，就一张，一个人' },
            {
              name: '照片',
              at: 'right',
              private: ['前女友的照片，您别点', '您的操作已失误，不能看先生的照片'],
              shows: ['zhao'],
              act: ['cry', 'cry'],
              says: '您一点，我又想起来了',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '进去吧，是喜剧，您忍着点'],
      no: ['one', '纸你也吃呀'],
    },
    {
      place: [backdrop('rooftop', 'evening'), '天台'],
      hello: ['talk1', '天台风这么大，帽子咋不掉'],
      people: [
        {
          who: person('beauty', {
            color: 'plum',
            slots: {
              mao: { icon: 'womans-hat', at: 'head', size: 170, dy: 34 },
              wan: { icon: 'bowl-with-spoon', at: 'head', size: 110, dy: 12, hidden },
              qin: { icon: 'violin', at: 'handLeft', size: 140 },
              guo: { icon: 'draw:hotpot', at: 'handLeft', size: 150, hidden },
              kuai: { icon: 'chopsticks', at: 'handRight', size: 120, hidden },
            },
          }),
          secrets: [
            {
              name: '琴',
              at: 'left',
              hides: ['qin'],
              shows: ['guo'],
              act: ['wipe', 'happy'],
              says: '恐怖片，我手凉，得涮着看',
            },
            { name: '右边的手', at: 'right', shows: ['kuai'], act: ['eat', 'joy'], says: '两根弓，夹着拉' },
            {
              name: '帽子到篮子',
              at: 'head',
              takeOff: 'lan',
              hides: ['mao'],
              shows: ['wan'],
              act: ['still', 'smug'],
              says: '蘸料，顶了六层楼没洒',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '毛肚别煮老了，我看着火'],
      early: ['one', '不懂音乐就别乱扣'],
      no: ['talk1', '您请，这曲子咋是麻辣的'],
    },
    {
      place: [backdrop('stage', 'evening'), '放映厅'],
      hello: ['talk1', '老太太，饭盒藏身后没用'],
      people: [
        {
          who: person('oldWoman', {
            color: 'green',
            slots: {
              he: { icon: 'bento-box', at: 'handLeft', size: 120, hidden },
              wei: { look: 'scarf', color: 'red' },
              xin: { icon: 'love-letter', at: 'chest', size: 84, dy: 6, z: 90, hidden },
            },
          }),
          secrets: [
            { name: '左边的手', at: 'left', shows: ['he'], act: ['nod', 'happy'], says: '给看门那孩子带的' },
            {
              name: '围巾',
              at: 'neck',
              by: 'down',
              hides: ['wei'],
              shows: ['xin'],
              act: ['nod', 'happy'],
              says: '信也是给他的，让他照',
            },
            {
              name: '信',
              at: 'chest',
              deeper: '围巾底下有东西，你拉开看',
              act: ['nod', 'love'],
              says: '你妈写的，说你中午准没吃',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '您进，坐第一排，我哭一会'],
      no: ['talk1', '不用寄存，这本来就是我的'],
    },
  ],
  game: {
    after_end: picture(backdrop('street', 'night'), { hidden }),
    mainSk: figure(
      person('policeman', {
        slots: { lian: { look: 'puffyCheeks', hidden } },
        acts: {
          animation: { motion: 'still', mood: 'hungry' },
          at_next: { motion: 'still', mood: 'hungry' },
          at_right: { motion: 'nod', mood: 'joy' },
          at_bye_5: { motion: 'cry', mood: 'cry' },
          at_wrong: { motion: 'shake', mood: 'shocked' },
          at_win: { motion: 'still', mood: 'smug', shows: ['lian'] },
          at_win3: { motion: 'lookAround', mood: 'shy', shows: ['lian'] },
          at_lose: { motion: 'cry', mood: 'cry' },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    lan: picture('icon:basket', { at: [-305, -480], size: 130 }),
    after_found_211: picture('icon:billed-cap', { at: [-325, -440], size: 74, hidden }),
    after_found_413: picture('icon:womans-hat', { at: [-285, -440], size: 84, hidden }),
    after_win: group(
      {
        tong: picture('icon:popcorn', { stands: [-60, -460], size: 110 }),
        guo: picture('hotpot', { stands: [60, -470], size: 130 }),
      },
      { hidden },
    ),
    after_win2: figure(
      person('mother', {
        color: 'yellow',
        acts: { animation: 'handsOnHips', at_win3: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [120, -395], scale: 0.94, hidden },
    ),
    phone: group(
      {
        frame: picture(drawProp('phone', { on: 1 }), { size: [118, 226] }),
        call: window(
          [106, 198],
          {
            light: picture(screen),
            laoban: figure(
              person('boss', {
                acts: {
                  animation: { motion: 'lookAround', mood: 'neutral' },
                  at_next: { motion: 'lookAround', mood: 'neutral' },
                  at_right: { motion: 'thumbsUp', mood: 'joy' },
                  at_wrong: { motion: 'angry', mood: 'angry' },
                  at_win: { motion: 'thumbsUp', mood: 'joy' },
                  at_lose: { motion: 'angry', mood: 'angry' },
                },
              }),
              { at: [0, -238], scale: 0.6 },
            ),
            foot: picture(screen, { at: [0, -128] }),
          },
          { at: [0, -4] },
        ),
        found: words('', { letters: 38, color: '#4a3558' }, { at: [0, -76], has: SHOWS_COUNT }),
      },
      { at: [308, -20], has: [component('NodeAnimation', { motion: 'float', size: 5 })] },
    ),
  },
});
