// Eight people queue for an old doctor who prescribes a book of sums, a carpet,
// a cat. What any other doctor would give them is on the shelf as well.

import { type Layer, person, type Recipe } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, picture, type Said, type Thing } from '../../../workshop/kit/index.ts';
import { forbidden } from '../../stagecraft/tipWords.ts';
import { toolJobScene } from '../listInventory/toolJob.scene.ts';

/**
 * Allows the shorthand `hidden` in slots and groups that are to start out of sight.
 */
const hidden = true;
/**
 * All eight guests are set on this one spot, and the `role` areas use the same `HERE`, so that the
 * place to drop a thing lies over whoever is in front. The doctor shares only the `GROUND`.
 */
const [HERE, GROUND] = [165, -345];
type Look = NonNullable<Parameters<typeof person>[1]>;
type Act = NonNullable<Look['acts']>[string];
/**
 * One entry feeds several parts of the scene: the small figure in the queue, the large one in
 * front, the question, and the two steps of a chapter, one right and one wrong.
 */
interface Patient {
  /**
   * The look is used twice, bare for the queue and with the slots and acts of `patient` added for
   * the front.
   */
  readonly who: readonly [Parameters<typeof person>[0], Look];
  readonly asks: string;
  /** A thing that helps, what is said then, and what he does with it. */
  readonly says: string;
  readonly has: Layer;
  /**
   * Laid over a happy default, so only what differs has to be given; without it he is simply glad.
   */
  readonly act?: Act;
  /** A thing that doesn't, what he says to it, and the doctor. */
  readonly wrong: readonly [says: string, doctor: string];
}

/**
 * Two stains on a carpet, for the shelf only. What the woman holds afterwards is the plain
 * `draw:carpet`, so it has visibly been beaten clean.
 */
const DIRTY = collage(['carpet', 0, 0, 130], ['stain', -18, 2, 60], ['stain', 34, -8, 40]);
const inHand = (icon: string, size = 120): Layer => ({ icon, at: 'handRight', size });
/**
 * The position is the number by which everything else finds a patient. `ILLS`, `RIGHT`, `WRONG`
 * and `WRONGLY` run in the same order, and `not_4`, `not_8` and the keys in `vain` name positions
 * by hand, so whoever moves an entry has to move all of these with it.
 */
const PATIENTS: readonly Patient[] = [
  {
    who: ['man', { hair: 'messy', wears: 'pyjamas', mood: 'bored' }],
    asks: '先生，羊我数了三天，还没睡着',
    says: '小明有八个苹果，呼',
    has: inHand('blue-book'),
    act: { motion: 'still', mood: 'asleep' },
    wrong: ['数到一千只，它们全睡了', '你数得太认真'],
  },
  {
    who: ['woman', { hair: 'bun', wears: 'modern', mood: 'angry' }],
    asks: '家里脏得我想揍人，压不住',
    says: '打完了，地毯干净了，我也干净了',
    has: { icon: 'draw:carpet', at: 'handRight', size: 140 },
    wrong: ['正好，先拿你练练', '我就不该站这么近'],
  },
  {
    who: ['boy', { mood: 'scared' }],
    asks: '我怕黑，床底下有东西',
    says: '现在是床底下的怕我了',
    has: inHand('cat', 140),
    wrong: ['照到了，真有东西', '它冲我挥手呢'],
  },
  {
    who: ['oldWoman', { mood: 'sad' }],
    asks: '孩子们忙，半年没来电话',
    says: '网一断，全家都来了，还带了菜',
    has: { icon: 'draw:router', at: 'handRight', size: 120 },
    wrong: ['响了，是推销的，我买了八台', '您给我也留一台'],
  },
  {
    who: [
      'clerk',
      {
        slots: { down: { face: 'worried', gaze: 'down', hidden } },
        acts: { animation: { motion: 'still', shows: ['down'] } },
      },
    ],
    asks: '我脖子硬，只会往下看',
    says: '天上还有云呢，什么时候装的',
    has: inHand('kite', 160),
    act: { motion: 'lookAround', mood: 'joy' },
    wrong: ['谁给的枕头，头更抬不起来了', '完了，低得更低了'],
  },
  {
    who: ['girl', { hair: 'twinTails', mood: 'cry' }],
    asks: '他们说我走路像鸭子',
    says: '它跟着我走，说我走得最好看',
    has: { icon: 'duck', at: 'beside', size: 110 },
    wrong: ['哒哒哒，现在像马了', '这药下得有点猛'],
  },
  {
    who: ['boss', { mood: 'smug' }],
    asks: '我啥都有了，就是不高兴',
    says: '就一颗呀，真甜，上次吃是六岁',
    has: inHand('candy', 90),
    act: { motion: 'eat', mood: 'love' },
    wrong: ['第九千块了，没地方放，更烦了', '那，那放我这儿'],
  },
  {
    who: ['man', { wears: 'hoodie', color: 'orange', mood: 'neutral' }],
    asks: '我没病，我看人多就排了',
    says: '坐着排，舒服，下一个队在哪',
    has: { icon: 'draw:stool', at: 'feet', size: 118, dy: -58, z: 1 },
    act: { pose: 'sit', motion: 'still', mood: 'joy' },
    wrong: ['不用排了，那我明天去哪', '这病我治不了'],
  },
];
/**
 * What he holds after the wrong gift, in the order of `WRONG`: the first is the ewe for `sheep`,
 * the third the flashlight for `torch`.
 */
const WRONGLY = [
  'ewe',
  'boxing-glove',
  'flashlight',
  'mobile-phone',
  'draw:pillow',
  'high-heeled-shoe',
  'draw:ingot',
  'ticket',
] as const;
/**
 * Slots and acts carry the ids of the steps. The boy is number 3: the cat sits in `after_3` and
 * the flashlight in `after_13`, with `at_3` and `at_13` as his acts, matching steps 3 and 13 of
 * his chapter. His own `act` is spread last so that it wins over the happy default. In `at_win3`
 * the gift is hidden again, which for the eighth man means that he stands up and his stool is
 * gone.
 */
const patient = ({ who: [role, look], has, act = {} }: Patient, id: number): Recipe =>
  person(role, {
    ...look,
    slots: {
      ...look.slots,
      [`after_${id}`]: { ...has, hidden },
      [`after_${10 + id}`]: { ...inHand(WRONGLY[id - 1]!), hidden },
    },
    acts: {
      ...look.acts,
      [`at_${id}`]: { motion: 'happy', mood: 'joy', ...(act as object) },
      [`at_${10 + id}`]: { motion: 'stomp', mood: 'angry' },
      at_win3: { pose: 'stand', motion: 'give', mood: 'joy', hides: [`after_${id}`] },
    },
  });
/**
 * The `seat` appears in `at_win3`, the same moment in which the last patient gives up his stool,
 * so that it seems to pass from one to the other.
 */
const doctor = person('oldMan', {
  hairColor: 'white',
  wears: 'robe',
  color: 'green',
  mood: 'happy',
  slots: {
    beard: { look: 'longBeard' },
    seat: { icon: 'draw:stool', at: 'feet', size: 196, dy: -42, z: 1, hidden },
  },
  acts: {
    while_each: { motion: 'nod', mood: 'smug' },
    at_lose: { motion: 'think', mood: 'worried' },
    at_win: { motion: 'think', mood: 'neutral' },
    at_win3: { pose: 'sit', motion: 'still', mood: 'joy', shows: ['seat'] },
  },
});

const ILLS = ['睡不着的', '想发火的', '怕黑的', '等电话的', '脖子硬的', '像鸭子的', '不高兴的', '跟着排队的'] as const;
/**
 * Keys of `tools`. Entry `i` is taken by step `i + 1`, and the winning run drags them in this
 * order too.
 */
const RIGHT = ['sums', 'carpet', 'cat', 'router', 'kite', 'duck', 'candy', 'stool'] as const;
/**
 * Entry `i` is the trap of the same patient, in step `11 + i`.
 */
const WRONG = ['sheep', 'gloves', 'torch', 'phone', 'pillow', 'heels', 'ingot', 'ticket'] as const;
/**
 * Gives `start2` for the first, `scene2` for the second and `scene8` for the last. The `question`
 * of the level builds the same names from its chapter, so the two have to agree.
 */
const meets = (i: number) => (i === 0 ? 'start2' : `scene${i + 1}`);

/** He steps out of the queue, and goes when the next one does. */
function inFront(one: Patient, i: number): Record<string, Thing> {
  const guest = { [`guest${i + 1}`]: figure(patient(one, i + 1), { at: [HERE, GROUND], scale: 0.95 }) };
  const isLast = i === PATIENTS.length - 1;
  // The last guest gets no such wrapping, as nobody comes after him and he is still needed for the
  // talk at the end.
  const here = isLast ? guest : { [`before_${meets(i + 1)}`]: group(guest) };
  // The second guest becomes `after_scene2` around `before_scene3` around `guest2`. The first is
  // there from the start and so has no outer group, while the others begin hidden. In the queue
  // the second patient's small figure is also called `before_scene2`, so he leaves the row by the
  // same name by which the first guest leaves the front.
  return (i === 0 ? here : { [`after_${meets(i)}`]: group(here, { hidden }) }) as Record<string, Thing>;
}

/**
 * Each patient makes a chapter of two steps. For the first, step 1 takes `sums` and names 11 in
 * `ends`, and step 11 takes `sheep` and is the trap; with ten between them the two kinds of ids
 * can't collide for eight patients. In `vain` the nested keys narrow an answer down to a chapter,
 * a place and a thing, and the bare `brought` at the end is the general one.
 */
export default toolJobScene({
  id: 27565,
  name: '八个人等着呢',
  title: '给八个人开对方子',
  loses: { at: 1, back: 'mistake' },
  levelType: '暖心',
  view: { at: [0, 5], width: 740 },
  bubbles: {
    talk1: {
      at: [165, 190],
      who: ['guest1', 'guest2', 'guest3', 'guest4', 'guest5', 'guest6', 'guest7', 'guest8'],
      tail: 'right',
    },
    talk2: { at: [-200, 180], who: 'doctor' },
  },
  lines: {
    start: ['talk2', '八个人等着呢，我的方子怪，但管用'],
    ...(Object.fromEntries(PATIENTS.map(({ asks }, i) => [meets(i), ['talk1', asks]])) as Record<
      string,
      Said<'talk1'>
    >),
    ...(Object.fromEntries(PATIENTS.map((_, i) => [`no_${i + 1}`, ['talk2', '这个是给后面的人留的']])) as Record<
      string,
      Said<'talk2'>
    >),
    not_4: ['talk2', '网先别断，后面有人等电话'],
    not_8: ['talk2', '凳子留着，最后那位站得最久'],
    win: ['talk2', '看完了，怎么我有点腰疼'],
    win2: ['talk1', '先生，您这病我见过'],
    win3: ['talk1', '站久了，这凳子您坐'],
  },
  vain: {
    doctorArea: ['talk2', '我没病，我只有年纪'],
    before_1: { role1: { pillow: ['talk1', '枕头我有八个，就缺个看了犯困的'] } },
    after_2: { before_3: { role3: { gloves: ['talk1', '打谁呀，我都不敢低头看'] } } },
    after_4: { before_5: { role5: { phone: ['talk1', '又是个往下看的'] } } },
    before_7: {
      front: {
        brought: [
          ['talk2', '这病不吃这味药'],
          ['talk1', '这个不对症吧'],
        ],
      },
    },
    after_7: { front: { brought: ['talk1', '我就排个队，用不上'] } },
    queue: { brought: ['talk2', '一个一个来，先看这位'] },
    brought: ['talk1', '这个不对症吧'],
  },
  tools: {
    sums: ['icon:blue-book', '数学书'],
    carpet: [DIRTY, '脏地毯'],
    cat: ['cat', '一只猫'],
    router: ['router', '断网器'],
    kite: ['icon:kite', '风筝'],
    duck: ['icon:duck', '小鸭子'],
    candy: ['icon:candy', '一颗糖'],
    stool: ['stool', '小板凳'],
    sheep: ['icon:ewe', '绵羊'],
    gloves: ['icon:boxing-glove', '拳击手套'],
    torch: ['icon:flashlight', '手电筒'],
    phone: ['icon:mobile-phone', '新手机'],
    pillow: ['pillow', '软枕头'],
    heels: ['icon:high-heeled-shoe', '高跟鞋'],
    ingot: ['ingot', '金元宝'],
    ticket: ['icon:ticket', '免排队票'],
  },
  places: Object.fromEntries(ILLS.map((ill, i) => [`role${i + 1}`, `给${ill}人`])),
  steps: PATIENTS.flatMap(({ says, wrong }, i) => [
    { id: i + 1, chapter: i + 1, takes: RIGHT[i]!, onto: `role${i + 1}`, ends: 11 + i, says: ['talk1', says] as const },
    {
      id: 11 + i,
      chapter: i + 1,
      takes: WRONG[i]!,
      onto: `role${i + 1}`,
      trap: forbidden(`把这个给${ILLS[i]}人`),
      says: [
        ['talk1', wrong[0]],
        ['talk2', wrong[1]],
      ] as const,
    },
  ]),
  game: {
    street: picture(backdrop('ancientStreet')),
    queue: group(
      Object.fromEntries(
        PATIENTS.slice(1).map(({ who: [role, look] }, i) => [
          `before_${meets(i + 1)}`,
          figure(person(role, look), { at: [-95 + i * 68, -225], scale: 0.4 }),
        ]),
      ) as Record<string, Thing>,
    ),
    doctor: figure(doctor, { at: [-225, GROUND], scale: 0.95 }),
    doctorArea: area([190, 430], { at: [-230, -130] }),
    front: group(Object.assign({}, ...PATIENTS.map(inFront)) as Record<string, Thing>),
    ...(Object.fromEntries(PATIENTS.map((_, i) => [`role${i + 1}`, area([230, 430], { at: [HERE, -130] })])) as Record<
      string,
      Thing
    >),
  },
});
