// No food in the cinema, and the guard looks into hair, prams and violin cases. All that he keeps for the audience stands beside him for two hours. Then the film is over, and somebody wants her melon back.

import { person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;

export default underGlass({
  id: 28924,
  name: '保安盯上你了',
  title: '影院禁带零食，照一照',
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  buttons: ['进场', '寄存'],
  voice: 'woman',
  bubbles: { talk1: { at: [-230, 110], voice: 'man' }, talk2: { at: [120, 140], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['talk1', '零食一律寄存，我来保管'],
    start2: ['talk1', '我中午没吃饭，鼻子特别灵'],
    nothing: ['one', '照吧，那里只有棉花'],
    wrong: ['talk1', '看错了，饿花眼了'],
    wrong_2: ['talk1', '这个不能吃，我试过了'],
    wrong_3: ['talk1', '客人投诉我流口水了'],
    lose: ['talk1', '里面在涮火锅，外面就我没吃'],
    win: ['talk1', '都在这，我一口没动'],
    win2: ['talk2', '散场了，我的西瓜呢'],
    win3: ['talk1', '它等不及，先走了'],
  },
  checks: [
    {
      hello: ['talk1', '这位先生，发型真蓬松'],
      people: [
        {
          who: person('man', {
            wears: 'tshirt',
            color: 'purple',
            hair: 'curly',
            hairColor: 'blonde',
            slots: {
              mi: { icon: 'popcorn', at: 'head', size: 170, dy: 40, hidden },
              ke: { icon: 'cup-with-straw', at: 'handLeft', size: 100, hidden },
            },
          }),
          secrets: [
            { name: '头发', at: 'head', hides: ['hair'], shows: ['mi'], act: ['eat', 'shy'], says: '爆炸头，焦糖味的' },
            { name: '左手', at: 'left', shows: ['ke'], act: ['drink', 'worried'], says: '这是发胶，冰的，带吸管' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '头放这，人进去'],
    },
    {
      hello: ['talk1', '这位妈妈，宝宝真圆'],
      people: [
        {
          who: person('mother', {
            color: 'yellow',
            slots: {
              bao: { icon: 'draw:babyBundle', at: 'chest', size: 130, dy: 60, z: 90 },
              gua: { icon: 'watermelon', at: 'chest', size: 150, dy: 60, z: 90, hidden },
              shao: { icon: 'spoon', at: 'handRight', size: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '宝宝',
              at: 'belly',
              hides: ['bao'],
              shows: ['gua'],
              act: ['hug', 'shy'],
              says: '像他爸，一拍还响',
            },
            { name: '右手', at: 'right', shows: ['shao'], act: ['still', 'worried'], says: '勺子是给他梳头的' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '我来抱，放心，我会哄瓜'],
    },
    {
      hello: ['talk1', '这位大衣里，塞得满满的'],
      people: [
        {
          who: person('man', {
            wears: 'trenchCoat',
            mood: 'sad',
            slots: {
              zhi: { icon: 'roll-of-paper', at: 'chest', size: 130, dy: 40, z: 90, hidden },
              zhao: { icon: 'framed-picture', at: 'handRight', size: 100, hidden },
            },
          }),
          secrets: [
            { name: '大衣', at: 'chest', shows: ['zhi'], act: ['cry', 'cry'], says: '听说很感人，我带了八卷纸' },
            { name: '右手', at: 'right', shows: ['zhao'], act: ['still', 'sad'], says: '还没检票，我已经用了两卷' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '进去吧，是喜剧，您忍着点'],
    },
    {
      hello: ['talk1', '这位拉琴的，琴盒在冒烟'],
      people: [
        {
          who: person('beauty', {
            color: 'plum',
            slots: {
              qin: { icon: 'violin', at: 'handLeft', size: 140 },
              guo: { icon: 'draw:hotpot', at: 'handLeft', size: 150, hidden },
              kuai: { icon: 'chopsticks', at: 'handRight', size: 120, hidden },
            },
          }),
          secrets: [
            {
              name: '琴盒',
              at: 'left',
              hides: ['qin'],
              shows: ['guo'],
              act: ['wipe', 'happy'],
              says: '恐怖片，我手凉，得涮着看',
            },
            { name: '琴弓', at: 'right', shows: ['kuai'], act: ['eat', 'joy'], says: '两根弓，夹着拉' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '毛肚别煮老了，我看着火'],
    },
    {
      hello: ['talk1', '老太太，饭盒藏身后没用'],
      people: [
        {
          who: person('oldWoman', {
            color: 'green',
            slots: {
              he: { icon: 'bento-box', at: 'handLeft', size: 120, hidden },
              tiao: { icon: 'love-letter', at: 'handRight', size: 90, hidden },
            },
          }),
          secrets: [
            { name: '身后的手', at: 'left', shows: ['he'], act: ['give', 'happy'], says: '不是我吃，是给看门那孩子的' },
            { name: '字条', at: 'right', shows: ['tiao'], act: ['nod', 'love'], says: '你妈写的，说你中午准没吃' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '您进，坐第一排，我哭一会'],
      no: ['talk1', '不用寄存，这本来就是我的'],
    },
  ],
  game: {
    place: picture(backdrop('stage', 'evening')),
    mainSk: figure(
      person('policeman', {
        slots: { lian: { look: 'puffyCheeks', hidden } },
        acts: {
          animation: { motion: 'still', mood: 'hungry' },
          at_win: { motion: 'still', mood: 'smug', shows: ['lian'] },
          at_win3: { motion: 'lookAround', mood: 'shy', shows: ['lian'] },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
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
      {
        at: [120, -395],
        scale: 0.94,
        hidden,
      },
    ),
  },
});
