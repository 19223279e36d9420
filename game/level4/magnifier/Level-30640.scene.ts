// Twins eat at half price today, and seven pairs have come. In each somebody is glued, stuffed or on stilts; the last two are twins, but not of each other. So are the two at the till.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;
const woman = { wears: 'playsuit', hair: 'twinTails' } as const;

export default underGlass({
  id: 30640,
  name: '双胞胎里有假的',
  title: '双胞胎半价，找出凑数的',
  loses: { at: 'end', back: 'first' },
  levelType: '真假',
  view: { at: [0, 15], width: 640 },
  buttons: ['凑数的', '凑数的'],
  voice: 'woman',
  bubbles: { talk1: { at: [0, 176], tail: 'right', voice: 'woman' }, talk2: { at: [-180, 140], voice: 'woman' } },
  lines: {
    start: ['talk1', '今天双胞胎半价，来了七对'],
    start2: ['talk1', '长得像的，还有粘上去的'],
    nothing: ['one', '这里是真长一样'],
    denied: ['one', '我俩真是一个妈'],
    wrong: ['talk1', '这位是真的，假的在偷笑'],
    wrong_2: ['talk1', '冤枉了，送她一碟花生米'],
    wrong_3: ['talk1', '真的走了，假的说她要打包'],
    lose: ['talk1', '半价的全吃饱了，店也没了'],
    win: ['talk1', '凑数的都走了，恢复原价'],
    win2: ['talk2', '姐，到我上班了'],
    win3: ['talk1', '嘘，老板以为我们是一个人'],
  },
  checks: [
    {
      hello: ['talk1', '两位，谁是姐姐'],
      people: [
        {
          who: person('woman', {
            ...woman,
            color: 'pink',
            slots: { hu: { look: 'moustache', hidden }, guang: { hair: 'balding', color: 'grey', hidden } },
          }),
          secrets: [
            {
              name: '左边的头发',
              at: 'head',
              hides: ['hair'],
              shows: ['guang', 'hu'],
              act: ['still', 'shy'],
              says: '我是她爸，长得像不犯法',
            },
          ],
        },
        {
          who: person('woman', {
            ...woman,
            color: 'pink',
            slots: { pai: { icon: 'identification-card', at: 'chest', size: 110, dy: 40, z: 90, hidden } },
          }),
          secrets: [
            {
              name: '右边的胸口',
              at: 'chest',
              shows: ['pai'],
              act: ['think', 'worried'],
              says: '我叫小双，大双还没生出来',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '叔叔，胡子沾到汤里了'],
    },
    {
      hello: ['talk1', '这两位，一样高'],
      people: [
        {
          who: person('girl', {
            hair: 'ponytail',
            slots: { hua: { icon: 'lollipop', at: 'handLeft', size: 90, hidden } },
          }),
          secrets: [
            { name: '左边的手', at: 'left', shows: ['hua'], act: ['eat', 'happy'], says: '姐姐给我糖，让我别说话' },
          ],
        },
        {
          who: person('girl', {
            hair: 'ponytail',
            slots: { da: { icon: 'receipt', at: 'handRight', size: 90, hidden } },
          }),
          secrets: [
            {
              name: '右边的手',
              at: 'right',
              shows: ['da'],
              act: ['crossArms', 'bored'],
              says: '我三十八了，长得显小，刚下班',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '阿姨，儿童椅还给人家'],
    },
    {
      hello: ['talk1', '这对怎么有一个毛茸茸的'],
      people: [
        {
          who: person('woman', {
            ...woman,
            color: 'sky',
            slots: { wei: { icon: 'draw:furTail', at: 'feet', size: 150, dx: 60, dy: -30, z: 2, hidden } },
          }),
          secrets: [
            { name: '左边的裙子后面', at: 'legs', shows: ['wei'], act: ['happy', 'joy'], says: '汪，我是说，姐' },
          ],
          kept: animal('dog', { mood: 'joy' }),
        },
        {
          who: person('woman', {
            ...woman,
            color: 'sky',
            slots: { sheng: { icon: 'bone', at: 'handRight', size: 90, hidden } },
          }),
          secrets: [
            {
              name: '右边的手',
              at: 'right',
              shows: ['sheng'],
              act: ['hug', 'love'],
              says: '我俩一张床睡大的，是真姐妹',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '宠物不打折，骨头送一根'],
    },
    {
      hello: ['talk1', '左边说一句，右边学一句'],
      people: [
        {
          who: person('clerk', {
            color: 'orange',
            slots: { he: { icon: 'hot-beverage', at: 'handLeft', size: 90, hidden } },
          }),
          secrets: [
            { name: '左边的手', at: 'left', shows: ['he'], act: ['drink', 'bored'], says: '我弟话少，一路没喘气' },
          ],
        },
        {
          who: person('clerk', {
            color: 'orange',
            slots: { qi: { icon: 'draw:bicyclePump', at: 'handRight', size: 130, hidden } },
          }),
          secrets: [
            {
              name: '右边的手',
              at: 'right',
              shows: ['qi'],
              act: ['float', 'happy'],
              says: '我是充气的，麻烦别给我叉子',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '他漏气了，快，端到窗外'],
    },
    {
      hello: ['talk1', '两位的头发，一模一样'],
      people: [
        {
          who: person('beauty', {
            color: 'teal',
            slots: {
              duan: { hair: 'short', color: 'black', hidden },
              ling: { icon: 'draw:necktie', at: 'neck', size: 90, z: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '左边的头发',
              at: 'head',
              hides: ['hair'],
              shows: ['duan', 'ling'],
              act: ['still', 'shy'],
              says: '我是她男朋友，省钱要什么面子',
            },
          ],
        },
        {
          who: person('beauty', {
            color: 'teal',
            slots: { qian: { icon: 'coin', at: 'handRight', size: 80, hidden } },
          }),
          secrets: [
            { name: '右边的手', at: 'right', shows: ['qian'], act: ['nod', 'smug'], says: '省了二十八，裙子租了三十' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '先生，您腿比她好看'],
    },
    {
      hello: ['talk1', '这两位，连笑都一样'],
      people: [
        {
          who: person('oldWoman', { color: 'wine', slots: { ya: { look: 'missingTeeth', hidden } } }),
          secrets: [
            { name: '左边的嘴', at: 'face', shows: ['ya'], act: ['laugh', 'joy'], says: '我俩一副牙，今天轮到她戴' },
          ],
        },
        {
          who: person('oldWoman', {
            color: 'wine',
            slots: { zhi: { icon: 'framed-picture', at: 'chest', size: 140, dy: 40, z: 90, hidden } },
          }),
          secrets: [
            {
              name: '右边的怀里',
              at: 'chest',
              shows: ['zhi'],
              act: ['still', 'neutral'],
              says: '我是挂历，翻到三月就不笑了',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '挂历留下，墙上正缺一张'],
    },
    {
      hello: ['talk1', '最后这对，不会也是假的吧'],
      people: [
        {
          who: person('maid', {
            hair: 'braid',
            slots: { pai: { icon: 'busts-in-silhouette', at: 'chest', size: 110, dy: 40, z: 90, hidden } },
          }),
          secrets: [
            { name: '左边的胸口', at: 'chest', shows: ['pai'], act: ['nod', 'happy'], says: '我是双胞胎，我妹在家' },
          ],
        },
        {
          who: person('maid', {
            hair: 'braid',
            slots: { pai: { icon: 'busts-in-silhouette', at: 'chest', size: 110, dy: 40, z: 90, hidden } },
          }),
          secrets: [
            {
              name: '右边的胸口',
              at: 'chest',
              shows: ['pai'],
              act: ['nod', 'happy'],
              says: '我也是双胞胎，我姐也在家',
            },
          ],
        },
      ],
      right: 2,
      bye: ['talk1', '都是真的，就是没配对'],
    },
  ],
  game: {
    place: picture(backdrop('restaurant', 'festive')),
    mainSk: figure(
      person('woman', {
        wears: 'blouseAndSkirt',
        color: 'red',
        hair: 'bun',
        acts: { at_win: 'clap', at_win3: { motion: 'coverEyes', mood: 'shy' } },
      }),
      { at: [0, -250], scale: 0.74 },
    ),
    after_win2: figure(
      person('woman', {
        wears: 'blouseAndSkirt',
        color: 'red',
        hair: 'bun',
        acts: { animation: 'wave', at_win3: { motion: 'still', mood: 'smug' } },
      }),
      { at: [-185, -320], scale: 0.74, hidden },
    ),
  },
});
