// Somebody raids the fridge every night, and he describes five people
// to the police. All five are his wife, who never eats after eight.

import { drawProp, type Layer, person } from '../../../art/index.ts';
import { type Art, area, backdrop, figure, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { type Dial, figureActs, partDialScene, worn } from './partDial.scene.ts';

const hidden = true;
type Look = Extract<Layer, { readonly look: unknown }>['look'];
const looks = (...names: readonly Look[]) => names.map(look => [{ look, color: 'chestnut' }] as const);
const dials: readonly Dial[] = [
  {
    name: '头发',
    choices: (['long', 'twinTails', 'bun', 'tangled', 'braid'] as const).map(hair => [{ hair, color: 'brown' }]),
  },
  { name: '刘海', choices: looks('bluntBangs', 'curtainBangs', 'choppyBangs', 'sweptBangs', 'curlBangs') },
  { name: '鬓角', choices: looks('straightLocks', 'curlyLocks', 'braidedLocks', 'flickedLocks', 'ringLocks') },
  {
    name: '头饰',
    choices: [
      [{ look: 'curlersHat' }],
      [{ look: 'partyHat' }],
      [{ look: 'bowHat' }],
      [{ look: 'beanieHat' }],
      [{ look: 'chefHat' }],
    ],
  },
];
/** Looks on the faces of the suspects. */
const HEADS = [
  { look: 'oily' },
  { look: 'cucumber' },
  { look: 'spots' },
  { look: 'puffyCheeks' },
  { look: 'facePaint', color: 'green' },
] as const;
const witness = (night: number) =>
  person('man', {
    wears: 'pyjamas',
    hair: 'messy',
    acts: {
      animation: { motion: 'idle', mood: 'worried' },
      looks: { motion: 'think', mood: 'neutral' },
      [`at_${night}_right`]: { motion: 'clap', mood: 'joy' },
      [`at_${night}_wrong`]: { motion: 'scared', mood: 'scared' },
      at_lose: { motion: 'cry', mood: 'cry' },
    },
  });
const suspect = (answer: string, head: number): Art =>
  portrait(
    person('woman', {
      hair: 'none',
      wears: 'pyjamas',
      slots: Object.fromEntries(
        [HEADS[head]!, ...[...answer].flatMap((choice, dial) => dials[dial]!.choices[Number(choice) - 1]!)].map(
          (layer, i) => [`x${i}`, layer],
        ),
      ),
    }),
  );
const ANSWERS = ['4511', '2143', '3354', '5232', '1425'] as const;
/** Three above two, each with the numbers of her dials. */
const wanted = (answer: string, i: number) => {
  const at = i < 3 ? ([(i - 1) * 172, 104] as const) : ([(i - 3.5) * 172, -96] as const);
  const numbers = words([...answer].join(' '), { letters: 30 }, { at: [0, -88] });
  return [`wanted${i + 1}`, group({ face: picture(suspect(answer, i), { size: 144 }), numbers }, { at })] as const;
};

export default partDialScene({
  id: 29283,
  name: '画出嫌疑人',
  title: '照他说的画出五个嫌疑人',
  levelType: '动脑',
  view: { at: [0, 0], width: 740 },
  tip: Object.fromEntries(ANSWERS.map(wanted)),
  bubbles: {
    nan_talk: {
      at: [150, 190],
      who: ['nan', 'visitor1', 'visitor2', 'visitor4', 'visitor5', 'visitor3'],
      tail: 'right',
    },
    jing_talk: { at: [-210, 186] },
    nv_talk: { at: [20, 186], who: 'qi', tail: 'right' },
  },
  lines: {
    win: ['jing_talk', '五个嫌疑人，同一套睡衣'],
    win2: ['nv_talk', '八点后我不吃东西，我那是梦游'],
    win3: ['nan_talk', '梦游还知道热一下'],
    lose: ['', '画像不像，冰箱今晚又空了'],
  },
  dials,
  visitors: [
    {
      who: witness(1),
      speaks: 'nan_talk',
      asks: '警察同志，第一晚冰箱前站着她',
      notes: ['像被雷劈过', '脑门上一个逗号', '挂着两根面条', '挂着几根香肠'],
      answer: ANSWERS[0],
      right: '就是她，我的鸡腿也是她吃的',
      wrong: '不像，那人看着更饿',
      tips: '第一张画像的顺序：4、5、1、1',
    },
    {
      who: witness(2),
      speaks: 'nan_talk',
      asks: '第二晚换了一个，蛋糕没了',
      notes: ['两把小扫帚', '齐得用尺子量过', '末尾往上翘', '停了只大蝴蝶'],
      answer: ANSWERS[1],
      right: '对，我一叫，她叫得比我响',
      wrong: '不对，这个看着会给我留一口',
      tips: '第二张画像的顺序：2、1、4、3',
    },
    {
      who: witness(3),
      speaks: 'nan_talk',
      asks: '第三晚又换人，巧克力也没了',
      notes: ['顶着个馒头', '像狗啃过', '两个大圈圈', '怕脑袋着凉'],
      answer: ANSWERS[2],
      right: '是她，睡衣还跟我老婆同款',
      wrong: '这是谁，我丈母娘吗',
      tips: '第三张画像的顺序：3、3、5、4',
    },
    {
      who: witness(4),
      speaks: 'nan_talk',
      asks: '第四晚这个，两边腮帮鼓着',
      notes: ['一根大麻花', '中间拉开的窗帘', '两根小麻花', '像在过生日'],
      answer: ANSWERS[3],
      right: '没错，嘴里塞的是我的月饼',
      wrong: '不是，那个人嚼得更快',
      tips: '第四张画像的顺序：5、2、3、2',
    },
    {
      who: witness(5),
      speaks: 'nan_talk',
      asks: '第五晚的脸是绿的，我不敢看',
      notes: ['长得能拖地', '全倒向一边', '挂着两根弹簧', '像刚做完饭'],
      answer: ANSWERS[4],
      right: '就是她，还让我把灯关了',
      wrong: '不对，这个我敢看',
      tips: '第五张画像的顺序：1、4、2、5',
    },
  ],
  scene: {
    ju: picture(backdrop('office', 'night')),
    body: area([250, 200], { at: [20, 65] }),
    zhi: picture('sheet', { at: [20, -165], size: [340, 590] }),
    ren: figure(
      person('woman', {
        hair: 'none',
        wears: 'pyjamas',
        slots: {
          ...Object.fromEntries(HEADS.map((head, i) => [`tou${i + 1}`, { ...head, hidden }])),
          ...worn(dials),
        } as unknown as Record<`tou${number}`, Layer>,
        acts: figureActs(5),
      }),
      { at: [20, -395], scale: 1 },
    ),
  },
  above: {
    winNode: group(
      {
        chufang: picture(backdrop('kitchen', 'night')),
        ...Object.fromEntries(
          ANSWERS.map((answer, i) => [
            `hua${i + 1}`,
            picture(suspect(answer, i), { at: [-290, 98 - i * 122], size: 118 }),
          ]),
        ),
        bing: picture(drawProp('fridge', { open: 1 }), { stands: [-20, -330], size: 280 }),
        jing: figure(person('policeman', { acts: { animation: { motion: 'think', mood: 'worried' } } }), {
          at: [-150, -440],
          scale: 0.88,
        }),
        qi: figure(
          person('woman', {
            hair: 'tangled',
            hairColor: 'brown',
            wears: 'pyjamas',
            slots: { tui: { icon: 'poultry-leg', at: 'handLeft', size: 110 } },
            acts: { animation: { motion: 'idle', mood: 'shy' } },
          }),
          { at: [55, -420], scale: 1 },
        ),
        nan: figure(
          person('man', {
            wears: 'pyjamas',
            hair: 'messy',
            acts: { animation: { motion: 'crossArms', mood: 'bored' } },
          }),
          {
            at: [265, -410],
            scale: 0.94,
          },
        ),
      },
      { hidden },
    ),
  },
});
