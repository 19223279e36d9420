// A new teacher takes over a class of ghosts, and finds for each what keeps it quiet. In the end they warn her of their parents.

import { drawProp, person, type RoleName } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, openable, partInfoScene } from './partInfo.scene.ts';

const BACK = -85;
const FRONT = -345;
const FLOOR = -650;
const hidden = true;

type Options = NonNullable<Parameters<typeof person>[1]>;
type Act = {
  readonly motion:
    | 'idle'
    | 'hop'
    | 'cry'
    | 'argue'
    | 'jump'
    | 'shake'
    | 'haunt'
    | 'sleep'
    | 'nod'
    | 'eat'
    | 'write'
    | 'fallAsleep'
    | 'dance'
    | 'happy'
    | 'think';
  readonly mood: NonNullable<Options['mood']>;
};

/** A pupil as it is, while it gets its thing, and afterwards. */
const pupil = (who: RoleName, options: Options, wild: Act, tamed: Act) =>
  person(who, {
    ...options,
    acts: {
      animation: wild,
      animation2: { motion: 'happy', mood: 'joy' },
      animation3: tamed,
      at_win2: { motion: 'idle', mood: 'shy' },
    },
  });
const seat = (x: number, y: number) => ({ at: [x, y], scale: 0.52 }) as const;
/** Its chair stands behind the pupil, its top before him. */
const desk = (part: 'back' | 'front', x: number, y: number) =>
  picture(drawProp('schoolDesk', { part }), { stands: [x, y - 45], scale: 0.62 });
const chairs = (y: number, ...places: readonly number[]) =>
  group(Object.fromEntries(places.map((x, i) => [`chair${i}`, desk('back', x, y)])));
const desks = (y: number, ...places: readonly number[]) =>
  group(Object.fromEntries(places.map((x, i) => [`desk${i}`, desk('front', x, y)])));
const node = (x: number, y: number, height = 260) => area([175, height], { at: [x, y - 30 + height / 2] });

const teacher = person('teacher', {
  mood: 'angry',
  acts: {
    animation: 'argue',
    while: { motion: 'point', mood: 'smug' },
    while_8: { motion: 'scared', mood: 'shocked' },
    at_win: { motion: 'thumbsUp', mood: 'happy' },
    at_win3: { motion: 'scared', mood: 'scared' },
  },
});
const blows = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 0.9 });

export default partInfoScene({
  id: 29575,
  name: '我教一班鬼怪',
  title: '帮助调教鬼怪学生',
  levelType: '动脑',
  view: { at: [95, 85], width: 560 },
  bubbles: {
    talk1: { at: [-240, -290], who: 'mainSk' },
    talk2: { at: [0, 0], who: 'anybody', voice: 'ghost' },
    talk3: { at: [10, -280], who: 'mum' },
    talk4: { at: [0, -120], who: 'people6Sk' },
    hops: { at: [-280, 140], voice: 'ghost', who: 'people1Sk' },
    weeps: { at: [-95, 140], who: 'people2Sk' },
    shouts: { at: [95, 140], voice: 'monster', who: 'people3Sk' },
    dances: { at: [280, 140], tail: 'right', voice: 'ghost', who: 'people4Sk' },
    haunts: { at: [-190, -120], who: 'people5Sk' },
    sleeps: { at: [190, -120], tail: 'right', voice: 'monster', who: 'people7Sk' },
  },
  lines: {
    start: ['talk1', '全楼就你们班最闹，我来治'],
    lose: ['talk1', '人呢，全班都逛街去了'],
    win: ['talk1', '今天怎么这么乖'],
    win2: ['talk2', '老师，待会儿开家长会'],
    win3: ['talk3', '老师好，我家孩子听话吧'],
    money: ['talk1', '给了钱，谁还上课呀'],
    not_6: ['talk4', '我脸上全是墨水，先洗洗'],
    mirror: ['talk4', '我脸上全是墨水，先洗洗'],
    else: ['talk1', '留给更用得着的同学吧'],
  },
  vain: {
    paperMoneyBox: 'money',
    node6: { mirrorBox: 'mirror' },
    brought: 'else',
    before_1: { node1: ['hops', '腿停不下来，谁给按个暂停'] },
    before_2: { node2: ['weeps', '妆都花了，没脸见人'] },
    before_3: { node3: ['shouts', '我嘴停不住，除非有人吓我'] },
    before_4: { node4: ['dances', '白天该睡觉，可我就是不困'] },
    before_5: { node5: ['haunts', '谁关的灯，我啥也看不见'] },
    before_6: { node6: ['talk4', '谁敢看我，我就吓死谁'] },
    before_7: { node7: ['sleeps', '三百年了，也没人叫我'] },
  },
  steps: [
    { id: 1, tips: '上滑铅笔盒，|拖动符给蹦跳的僵尸', says: ['talk2', '贴上就不蹦了，腿也酸了'] },
    {
      id: 2,
      takes: 'cosmeticsBox',
      onto: ['lips', 'node2'],
      works: 'rub',
      tips: '上滑书包，|拖动口红给哭的女鬼',
      says: ['talk2', '化好妆了，再哭就花了'],
    },
    { id: 3, tips: '拖动故事书给吵闹的恶魔', says: ['talk2', '书里有诡，吓得我不敢说话'] },
    { id: 4, tips: '拖动数学书给吸血鬼', says: ['talk2', '一看数学书，我站着都能睡'] },
    {
      id: 5,
      takes: 'scissorsBox',
      onto: ['fringe', 'node5'],
      works: 'dab',
      tips: '拖动剪刀给长头发的女鬼',
      says: ['talk2', '原来我有同桌呀，八十年了'],
    },
    { id: 6, tips: '拖动水杯给小怪兽，|拖动镜子给小怪兽', says: ['talk2', '是我吓着我了，我坐好'] },
    {
      id: 7,
      takes: 'clockBox',
      onto: 'node7',
      works: 'shake',
      tips: '拖动闹钟给睡觉的学生',
      says: ['talk2', '睡了三百年，头回没迟到'],
    },
    { id: 8, says: ['talk2', '发钱了，同学们放学'], errorTips: '您已操作失误，不能拖动纸钱给学生' },
  ],
  game: {
    classroom: picture(backdrop('classroom', 'creepy')),
    chairs1: chairs(BACK, -280, -95, 95, 280),
    people1Sk: figure(
      pupil(
        'undead',
        { slots: { talisman: { look: 'talisman', hidden: true } } },
        { motion: 'hop', mood: 'angry' },
        { motion: 'idle', mood: 'happy' },
      ),
      seat(-280, BACK),
    ),
    people2Sk: figure(
      pupil(
        'ghost',
        { hair: 'twinTails', slots: { after_2: { look: 'lipstick', hidden } } },
        { motion: 'cry', mood: 'cry' },
        { motion: 'idle', mood: 'love' },
      ),
      seat(-95, BACK),
    ),
    people3Sk: figure(
      pupil('devil', {}, { motion: 'argue', mood: 'evil' }, { motion: 'shake', mood: 'scared' }),
      seat(95, BACK),
    ),
    people4Sk: figure(
      pupil('vampire', {}, { motion: 'dance', mood: 'smug' }, { motion: 'sleep', mood: 'asleep' }),
      seat(280, BACK),
    ),
    desks1: desks(BACK, -280, -95, 95, 280),
    chairs2: chairs(FRONT, -190, 0, 190),
    people5Sk: figure(
      pupil(
        'ghost',
        { slots: { veil: { look: 'longFringe' } } },
        { motion: 'haunt', mood: 'sad' },
        { motion: 'write', mood: 'joy' },
      ),
      seat(-190, FRONT),
    ),
    people6Sk: figure(
      pupil(
        'monster',
        { slots: { ink: { look: 'dirty', color: 'navy' } } },
        { motion: 'jump', mood: 'evil' },
        { motion: 'idle', mood: 'shy' },
      ),
      seat(0, FRONT),
    ),
    people7Sk: figure(
      pupil('zombie', {}, { motion: 'sleep', mood: 'asleep' }, { motion: 'write', mood: 'happy' }),
      seat(190, FRONT),
    ),
    desks2: desks(FRONT, -190, 0, 190),
    waterSk: picture('splash', { at: [0, FRONT + 170], size: 150, hidden, has: [blows] }),
    node1: node(-280, BACK),
    node2: node(-95, BACK),
    node3: node(95, BACK),
    node4: node(280, BACK),
    node5: node(-190, FRONT, 320),
    node6: node(0, FRONT, 320),
    node7: node(190, FRONT, 320),
    lips: area([100, 70], { at: [-95, BACK + 195] }),
    fringe: area([100, 70], { at: [-190, FRONT + 255] }),
    after_win3: group(
      {
        mum: figure(person('monster', { mood: 'joy', acts: { animation: 'wave' } }), { at: [10, FLOOR], scale: 0.66 }),
        dad: figure(person('devil', { mood: 'joy', acts: { animation: 'wave' } }), { at: [175, FLOOR], scale: 0.66 }),
      },
      { hidden },
    ),
    mainSk: figure(teacher, { at: [-290, FLOOR], scale: 0.58 }),
  },
  boxes: {
    ...openable('pencilBox', 'icon:clutch-bag', { at: [-280, BACK + 40], size: 90 }),
    ...openable('schoolBag', 'icon:backpack', { at: [-95, BACK + 45], size: 84 }),
    charmBox: carried('talisman', { at: [-280, BACK + 90], size: 60, reach: [90, 110], hidden }),
    cosmeticsBox: carried('lipstick', { at: [-95, BACK + 90], size: 50, reach: [90, 110], hidden }),
    fictionBox: carried('icon:green-book', { at: [-160, -600], size: 90 }),
    mathBookBox: carried('exerciseBook', { at: [-60, -600], size: 90 }),
    scissorsBox: carried('icon:scissors', { at: [35, -600], size: 85 }),
    cupBox: carried('cup', { at: [130, -600], size: 80 }),
    mirrorBox: carried('icon:mirror', { at: [220, -600], size: 85 }),
    clockBox: carried('icon:alarm-clock', { at: [315, -600], size: 85 }),
    paperMoneyBox: carried('paperMoney', { at: [310, -470], size: 95 }),
  },
});
