// The meeting has lasted since Tuesday, and everybody listens. Under the glass
// eyes are painted on, and a suit sits there without its man. So does the speaker.

import { person as standing } from '../../../art/index.ts';
import { backdrop, figure, photoOf, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

/** All sit, as the meeting has lasted since Tuesday. */
const person = ((kind: 'man', told: object) => standing(kind, { pose: 'sit', ...told })) as typeof standing;
const hidden = true;
const face = (mood: 'asleep' | 'sleepy' | 'joy' | 'cry') => ({ truth: { face: mood, hidden } }) as const;
const man = { wears: 'suit', mood: 'happy' } as const;
const bao = { icon: 'briefcase', at: 'feet', size: 110, z: 95 } as const;

export default underGlass({
  id: 28488,
  name: '放大镜底下见',
  title: '照出装作听会的人',
  loses: { at: 'end', back: 'first' },
  levelType: '真假',
  view: { at: [0, 15], width: 640 },
  waits: 'all',
  reacts: { caught: ['scared', 'shocked'], wronged: ['no', 'sad'] },
  deals: true,
  buttons: ['装的', '装的'],
  voice: 'man',
  bubbles: {
    talk1: { at: [0, 176], who: ['after_win3', 'before_win3'], tail: 'right' },
    talk2: { at: [185, 140], who: 'after_win2', tail: 'right' },
  },
  lines: {
    start: ['talk1', '会都开三天了，没一个喊累的'],
    start2: ['talk1', '不喊累，有点不像真的'],
    nothing: ['one', '我听着呢，别照这'],
    known: ['one', '你是怎么识破我的伪装的'],
    denied: ['one', '我都说了我不是坏人'],
    wrong: ['talk1', '冤枉人了，人家是真在听'],
    wrong_2: ['talk1', '又冤枉一个，我都不好意思了'],
    wrong_3: ['talk1', '再冤枉下去，就剩我自己了'],
    lose: ['talk1', '还有装的没照出来，会从头开'],
    win: ['talk1', '装的出去，剩下的接着开'],
    win2: ['talk2', '领导，您的嘴怎么对不上'],
    win3: ['talk1', '本录音共八十小时，请勿离场'],
  },
  checks: [
    {
      hello: ['talk1', '第一排这两位，眼睛睁得真大'],
      people: [
        {
          who: person('man', { ...man, color: 'blue', slots: face('asleep') }),
          secrets: [
            { name: '左边的眼睛', at: 'face', hides: ['face'], shows: ['truth'], says: '说得好，呼，再来一条，呼' },
          ],
        },
        {
          who: person('man', {
            ...man,
            color: 'blue',
            slots: { bi: { icon: 'memo', at: 'handRight', size: 100, hidden } },
          }),
          secrets: [
            {
              name: '右边的手',
              at: 'right',
              shows: ['bi'],
              act: ['write', 'worried'],
              says: '记到八百条了，手不听我的',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '眼睛画得不错，请到外面睡'],
    },
    {
      hello: ['talk1', '这两位，一直在微笑'],
      people: [
        {
          who: person('woman', {
            wears: 'suit',
            color: 'plum',
            mood: 'happy',
            slots: { bei: { icon: 'hot-beverage', at: 'handLeft', size: 90, hidden } },
          }),
          secrets: [
            { name: '左边的手', at: 'left', shows: ['bei'], act: ['still', 'sleepy'], says: '第九杯了，我能听见颜色' },
          ],
        },
        {
          who: person('woman', {
            wears: 'suit',
            color: 'plum',
            mood: 'happy',
            slots: { er: { look: 'headphones', hidden }, ...face('joy') },
          }),
          secrets: [
            {
              name: '右边的头发',
              at: 'head',
              hides: ['face'],
              shows: ['er', 'truth'],
              act: ['dance', 'joy'],
              says: '嘘，正唱到副歌',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '唱得挺好，就是没点您'],
    },
    {
      hello: ['talk1', '坐得最直的，是这两位'],
      people: [
        {
          who: person('man', {
            ...man,
            color: 'grey',
            acts: { caught: 'scared' }, // there is no face in the suit
            slots: { ren: { body: 'normal' }, jia: { icon: 'draw:coatHanger', at: 'neck', size: 120, z: 2, hidden } },
          }),
          secrets: [
            {
              name: '左边的西装',
              at: 'behind', // the missing head is a find, too
              shows: ['jia'],
              hides: ['face', 'hair', 'ren', 'shoes'],
              says: '西装在开会，我在楼下吃面',
            },
          ],
        },
        {
          who: person('man', {
            ...man,
            color: 'grey',
            slots: { ma: { icon: 'high-voltage', at: 'feet', size: 80, dy: -70, z: 96, hidden } },
          }),
          secrets: [
            { name: '右边的腿', at: 'legs', shows: ['ma'], act: ['shake', 'cry'], says: '腿麻到腰了，我没敢动' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '面给我带一碗，放葱'],
    },
    {
      hello: ['talk1', '点头点得最勤的，是你们俩'],
      people: [
        {
          who: person('man', { ...man, color: 'green', slots: { tie: { look: 'scarf', color: 'white', hidden } } }),
          secrets: [
            { name: '左边的脖子', at: 'neck', shows: ['tie'], act: ['nod', 'cry'], says: '落枕了，点一下疼一下' },
          ],
        },
        {
          who: person('man', {
            ...man,
            color: 'green',
            slots: { huang: { icon: 'gear', at: 'neck', size: 90, z: 90, hidden } },
          }),
          secrets: [
            {
              name: '右边的脖子',
              at: 'neck',
              shows: ['huang'],
              act: ['nod', 'asleep'],
              says: '全自动的，一分钟点六十下',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '这个给我也装一个，开会用'],
    },
    {
      hello: ['talk1', '这两位，手一直在忙'],
      people: [
        {
          who: person('mother', {
            color: 'pink',
            mood: 'happy',
            slots: { xian: { icon: 'yarn', at: 'handLeft', size: 110, hidden } },
          }),
          secrets: [
            { name: '左边的手', at: 'left', shows: ['xian'], act: ['write', 'happy'], says: '会再长点，袖子就织完了' },
          ],
        },
        {
          who: person('mother', {
            color: 'pink',
            mood: 'happy',
          }),
          secrets: [
            {
              name: '右边的手',
              at: 'right',
              where: [290, -105, 150, 270],
              act: ['wave', 'worried'],
              says: '我想提问，周二就举手了',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '领口开大点，我头大'],
    },
    {
      hello: ['talk1', '谁那边有股香味，滋，有股香味'],
      people: [
        {
          who: person('clerk', {
            color: 'wine',
            mood: 'happy',
            slots: { dai: { icon: 'draw:pillow', at: 'feet', size: 150, hidden } },
          }),
          secrets: [
            {
              name: '左边的脚下',
              at: 'feet',
              shows: ['dai'],
              act: ['still', 'worried'],
              says: '铺盖带来了，怕漏听一句',
            },
          ],
        },
        {
          who: person('clerk', {
            color: 'wine',
            mood: 'happy',
            slots: {
              guo: { icon: 'draw:hotpot', at: 'feet', size: 150, hidden },
              yan: { icon: 'draw:steam', at: 'feet', size: 110, dy: -100, z: 96, hidden },
            },
          }),
          secrets: [
            {
              name: '右边的脚下',
              at: 'feet',
              shows: ['guo', 'yan'],
              act: ['eat', 'joy'],
              says: '那不是烟，是我在思考',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '思考得有点辣，先端出去'],
    },
    {
      hello: ['talk1', '这两位都感动哭了'],
      people: [
        {
          who: person('woman', {
            wears: 'blouseAndSkirt',
            color: 'teal',
            mood: 'cry',
            slots: { cong: { icon: 'onion', at: 'handLeft', size: 90, hidden } },
          }),
          secrets: [
            { name: '左边的手', at: 'left', shows: ['cong'], act: ['still', 'smug'], says: '洋葱真好用，一个哭半天' },
          ],
        },
        {
          who: person('woman', {
            wears: 'blouseAndSkirt',
            color: 'teal',
            mood: 'cry',
            slots: { piao: { icon: 'ticket', at: 'handRight', size: 100, hidden } },
          }),
          secrets: [
            { name: '右边的手', at: 'right', shows: ['piao'], act: ['still', 'cry'], says: '我回家的票，是昨天的' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '洋葱留下，食堂缺一个'],
    },
    {
      hello: ['talk1', '两位的包，一直不离脚'],
      people: [
        {
          who: person('man', {
            ...man,
            color: 'brown',
            slots: { bao, ben: { icon: 'spiral-notepad', at: 'feet', size: 90, dy: -36, z: 96, hidden } },
          }),
          secrets: [
            {
              name: '左边的包',
              at: 'feet',
              shows: ['ben'],
              act: ['still', 'worried'],
              says: '您咳嗽我都记了，一个字没漏',
            },
          ],
        },
        {
          who: person('man', {
            ...man,
            color: 'brown',
            slots: {
              bao,
              hua: {
                icon: photoOf([standing('boss', { color: 'navy' })]),
                at: 'feet',
                size: 100,
                dy: -36,
                z: 96,
                hidden,
              },
            },
          }),
          secrets: [
            {
              name: '右边的包',
              at: 'feet',
              shows: ['hua'],
              act: ['write', 'love'],
              says: '我在写生，您别动，鼻子没画完',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '鼻子画小一点，行不行'],
    },
    {
      hello: ['talk1', '最后两位，一直在偷笑'],
      people: [
        {
          who: person('clerk', {
            color: 'navy',
            mood: 'happy',
            slots: { ji: { icon: 'mobile-phone', at: 'handLeft', size: 80, hidden } },
          }),
          secrets: [{ name: '左边的手', at: 'left', shows: ['ji'], act: ['still', 'joy'], says: '我在跟他聊天' }],
        },
        {
          who: person('clerk', {
            color: 'navy',
            mood: 'happy',
            slots: { ji: { icon: 'mobile-phone', at: 'handRight', size: 80, hidden } },
          }),
          secrets: [{ name: '右边的手', at: 'right', shows: ['ji'], act: ['phone', 'joy'], says: '他在跟我聊你' }],
        },
      ],
      right: 2,
      bye: ['talk1', '出去接着聊，门带上'],
    },
  ],
  game: {
    place: picture(backdrop('office')),
    chair1: picture('officeChair', { stands: [-185, -385], scale: 0.95 }),
    chair2: picture('officeChair', { stands: [185, -385], scale: 0.95 }),
    before_win3: figure(
      standing('boss', {
        color: 'navy',
        mood: 'neutral',
        acts: { animation: 'talk', at_lose: { motion: 'talk', mood: 'sad' } },
      }),
      {
        at: [0, -250],
        scale: 0.74,
      },
    ),
    after_win2: figure(
      standing('mother', {
        color: 'pink',
        acts: { animation: { motion: 'point', mood: 'worried' }, at_win3: { motion: 'still', mood: 'shocked' } },
      }),
      {
        at: [185, -395],
        scale: 0.94,
        hidden,
      },
    ),
    after_win3: picture('loudspeaker', { stands: [0, -250], size: 230, hidden }),
  },
});
