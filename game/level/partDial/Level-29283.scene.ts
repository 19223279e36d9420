// Somebody raids the fridge every night, and he describes three people to the police. All three are his wife, who never eats after eight.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { type Dial, partDialScene, worn } from './partDial.scene.ts';

const hidden = true;
const dials: readonly Dial[] = [
  {
    name: '头发',
    choices: [
      [{ hair: 'long', color: 'brown' }],
      [{ hair: 'twinTails', color: 'brown' }],
      [{ hair: 'bun', color: 'brown' }],
      [{ hair: 'tangled', color: 'brown' }],
    ],
  },
  {
    name: '眼睛',
    choices: [[{ look: 'glasses' }], [{ look: 'sunglasses' }], [{ look: 'eyeMask' }], [{ look: 'eyeBags' }]],
  },
  {
    name: '嘴巴',
    choices: [[{ look: 'lipstick' }], [{ look: 'moustache' }], [{ look: 'pacifier' }], [{ look: 'leafOnTeeth' }]],
  },
  {
    name: '头顶',
    choices: [[{ look: 'curlersHat' }], [{ look: 'partyHat' }], [{ look: 'bowHat' }], [{ look: 'beanieHat' }]],
  },
];
const witness = person('man', {
  wears: 'pyjamas',
  hair: 'messy',
  acts: { animation: { motion: 'scared', mood: 'scared' } },
});
const suspect = (...slots: Parameters<typeof worn>[0][number]['choices'][number]) =>
  portrait(
    person('woman', {
      hair: 'none',
      wears: 'pyjamas',
      slots: Object.fromEntries(slots.map((layer, i) => [`x${i}`, layer])),
    }),
  );

export default partDialScene({
  id: 29283,
  name: '画出嫌疑人',
  title: '照他说的画出三个嫌疑人',
  levelType: '动脑',
  view: { at: [0, 0], width: 740 },
  bubbles: {
    nan_talk: { at: [150, 190], tail: 'right', voice: 'man' },
    jing_talk: { at: [-210, 186], voice: 'man' },
    nv_talk: { at: [20, 186], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['nan_talk', '警察同志，有人夜里偷吃我家冰箱'],
    win: ['jing_talk', '三个嫌疑人，同一套睡衣'],
    win2: ['nv_talk', '八点后我不吃东西，我那是梦游'],
    win3: ['nan_talk', '梦游还知道热一下'],
    lose: ['', '画像不像，冰箱今晚又空了'],
  },
  dials,
  visitors: [
    {
      who: witness,
      speaks: 'nan_talk',
      asks: '第一晚，冰箱的光里站着个人',
      notes: ['像被雷劈过', '晚上还怕晒', '牙上有片菜', '挂着几根香肠'],
      answer: '4241',
      right: '就是她，鸡腿还在她手里',
      wrong: '不像，那人看着更饿',
      tips: '第一张画像的顺序：4、2、4、1',
    },
    {
      who: witness,
      speaks: 'nan_talk',
      asks: '第二晚换了一个，蛋糕没了',
      notes: ['两把小扫帚', '蒙着，走得还挺准', '叼着个奶嘴', '停了只大蝴蝶'],
      answer: '2333',
      right: '对，我一叫，她叫得比我响',
      wrong: '不对，这个看着会给我留一口',
      tips: '第二张画像的顺序：2、3、3、3',
    },
    {
      who: witness,
      speaks: 'nan_talk',
      asks: '第三晚又换人，连巧克力都不剩',
      notes: ['顶着个馒头', '挂着两个茶包', '两撇巧克力胡子', '像在过生日'],
      answer: '3422',
      right: '是她，临走还跟我说晚安',
      wrong: '这是谁，我丈母娘吗',
      tips: '第三张画像的顺序：3、4、2、2',
    },
  ],
  scene: {
    ju: picture(backdrop('office', 'night')),
    zhi: picture('sheet', { at: [20, -110], size: 340 }),
    ren: figure(
      person('woman', {
        hair: 'none',
        wears: 'pyjamas',
        slots: { ...worn(dials) },
        acts: { animation: { motion: 'still', mood: 'neutral' } },
      }),
      { at: [20, -395], scale: 1 },
    ),
  },
  above: {
    winNode: group(
      {
        chufang: picture(backdrop('kitchen', 'night')),
        hua1: picture(suspect({ hair: 'tangled', color: 'brown' }, { look: 'sunglasses' }, { look: 'curlersHat' }), {
          at: [-240, 60],
          size: 150,
        }),
        hua2: picture(suspect({ hair: 'twinTails', color: 'brown' }, { look: 'eyeMask' }, { look: 'bowHat' }), {
          at: [-240, -100],
          size: 150,
        }),
        hua3: picture(suspect({ hair: 'bun', color: 'brown' }, { look: 'moustache' }, { look: 'partyHat' }), {
          at: [-240, -260],
          size: 150,
        }),
        bing: picture(drawProp('fridge', { open: 1 }), { stands: [-20, -330], size: 400 }),
        qi: figure(
          person('woman', {
            hair: 'tangled',
            hairColor: 'brown',
            wears: 'pyjamas',
            slots: { tui: { icon: 'poultry-leg', at: 'handLeft', size: 110 } },
            acts: { animation: { motion: 'idle', mood: 'shy' } },
          }),
          { at: [20, -420], scale: 1 },
        ),
        nan: figure(
          person('man', {
            wears: 'pyjamas',
            hair: 'messy',
            acts: { animation: { motion: 'crossArms', mood: 'bored' } },
          }),
          {
            at: [240, -410],
            scale: 0.94,
          },
        ),
      },
      { hidden },
    ),
  },
});
