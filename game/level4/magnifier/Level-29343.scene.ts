// A policeman stops five drivers in one night: a witch, Santa, a boy of five, a man with a horse and
// somebody without breath. All of them stay. So the only car left is his own, and his dog drives it.

import { animal, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  area,
  backdrop,
  figure,
  group,
  picture,
  portrait,
  shadowless,
  words,
} from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

/**
 * Shorthand for what waits out of sight: the goods before the dog, the licences and their card,
 * the car of the ending, and the policeman's gadgets. The gadgets come out through his acts:
 * `tests` shows `yi`, `alarms` shows `yi` and `shan`, `looksUp` shows `shouji`.
 */
const hidden = true;
const DOG = [-60, -330, 130, 170] as const;
/** Where the policeman and the driver stand: he holds it, the other one answers. */
const ROAD = [-45, -160, 620, 440] as const;
/**
 * The order counts, because `stop` makes one secret of each and a spot's number ends with its
 * place: `dai` is third, so at stop 3 it is 313. A new good in the list would push `chui` and
 * `zheng` from 6 and 7 to 8 and break the numbers in the plays. Each name also needs its tool, and
 * its `laid_` picture beside the dog.
 */
const GOODS = ['guo', 'wa', 'dai', 'cao', 'deng'] as const;
/**
 * Taken from the list itself, so a good added there is at once allowed as `needs` and in `says`,
 * and a misspelt one is refused by the type check.
 */
type Good = (typeof GOODS)[number];

/** Everything can be laid before the dog, and everybody can blow and show his licence. What decides is `needs`. */
const stop = (
  needs: Good | 'chui' | 'zheng' | undefined,
  says: { readonly [thing in Good | 'chui' | 'zheng']?: string },
) => [
  ...GOODS.map(by => ({
    name: '警犬面前',
    at: 'all' as const,
    by,
    where: DOG,
    ...(needs !== by && { spare: true as const }),
    says: says[by] ?? (['talk2', by === 'dai' ? '汪，汪汪，就它' : '汪，没味'] as const),
  })),
  {
    name: '司机面前',
    at: 'face' as const,
    by: 'chui' as const,
    where: ROAD,
    ...(needs !== 'chui' && { spare: true as const }),
    act: ['bow', 'kiss'] as const,
    says: says.chui ?? '呼，没喝',
  },
  {
    name: '司机面前',
    at: 'left' as const,
    by: 'zheng' as const,
    where: ROAD,
    ...(needs !== 'zheng' && { spare: true as const }),
    act: ['give', 'shy'] as const,
    says: says.zheng ?? '证件齐全，就是照片老了点',
  },
];

/** He raises his hand as he greets a driver, and then listens. */
const greetings = Object.fromEntries(
  [1, 2, 3, 4, 5].flatMap(step => [
    [`at_${step}`, 'wave'],
    [`at_hi_${step}`, 'idle'],
  ]),
) as Readonly<Record<string, 'wave' | 'idle'>>;

/** Before the dog's nose. */
const laid = (what: Art | PropName) => picture(shadowless(what), { stands: [0, -425], size: 80, hidden });

/**
 * One page of the licence card, with the face to the left of the middle and the words to the
 * right. The pages lie on top of each other in `jiazhao`, so each starts hidden; shown together
 * they would cover one another. Their numbers, `zheng1` to `zheng5`, follow the order of the
 * stops.
 */
const licence = (of: Parameters<typeof portrait>[0], expires: string) =>
  group(
    {
      face: picture(portrait(of), { at: [-160, 0], size: 200 }),
      text: words(`驾驶证\n${expires}`, { letters: 44 }, { at: [100, 0] }),
    },
    { hidden },
  );

/**
 * The same value stands at stop 3 and is portrayed on `zheng3`, so a change to his looks reaches
 * both. The car has a `z` of 95 to be drawn in front of him, as if he sat in it.
 */
const boy = person('boy', {
  slots: { mo: { look: 'sunglasses' }, che: { icon: 'automobile', at: 'feet', size: 190, dy: 10, z: 95 } },
});
/**
 * Used at the first stop and for the portrait on `zheng1`.
 */
const witch = person('witch', { slots: { zhou: { icon: 'broom', at: 'handRight', size: 190 } } });
/**
 * Used at the second stop and for `zheng2`. The low `z` of 2 keeps the sled further back than the
 * boy's car at 95, and `dx` moves it 60 to the side.
 */
const santa = person('santa', { slots: { qiao: { icon: 'sled', at: 'feet', size: 190, dx: 60, z: 2 } } });
/**
 * The old man without his horse, for the licence portrait and for `kept`.
 */
const RIDER = person('oldMan');
/**
 * The same old man as he is stopped, with the horse beside him. Both are built from `oldMan`, so a
 * change of clothes or colour has to be made twice, or the licence won't match the rider.
 */
const rider = person('oldMan', {
  slots: { ma: { icon: 'horse', at: 'beside', size: 340, dx: -87, flip: true, z: 2 } },
});
/**
 * The ghost without the sedan chair, for `kept` and for the licence portrait.
 */
const GHOST = person('ghost');
/**
 * As he comes up the road. The chair is 520 large and stands behind him, which is why the portrait
 * uses the plain figure.
 */
const ghost = person('ghost', { slots: { jiao: { icon: 'draw:sedanChair', at: 'behind', size: 520 } } });

/**
 * Holding the driver is right at each stop, so what makes the later ones harder is the proof: none
 * for the witch and Santa, then the sack before the dog, the breath test, and the licence. The
 * other things may be tried too and get an answer. The goods brought to the wrong place share one
 * line, made from `GOODS`; the two gadgets aren't among them, and the dog sends those on to the
 * driver. The police car and the dog are there twice, in `before_win2` by the road and in
 * `after_win2` with the dog at the wheel, and the bubbles `talk2` and `siji` belong to one dog
 * each.
 */
export default underGlass({
  id: 29343,
  name: '查车遇上怪司机',
  title: '让狗闻闻，查五个怪司机',
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  buttons: ['扣下', '放行'],
  hasGlass: false,
  opening: backdrop('office', 'night'),
  waits: 'all',
  reacts: { caught: ['stomp', 'cry'], wronged: ['angry', 'angry'] },
  tools: {
    guo: ['cauldron', '锅'],
    wa: ['icon:socks', '袜子'],
    dai: ['sack', '袋子'],
    cao: ['icon:carrot', '萝卜'],
    deng: ['icon:red-paper-lantern', '灯笼'],
    chui: ['icon:pager', '酒精仪'],
    zheng: ['icon:mobile-phone', '手机'],
  },
  voice: 'man',
  bubbles: {
    dianhua: { at: [-230, 110], who: 'mainSk', voice: 'oldMan' },
    talk1: { at: [-230, 110], who: 'mainSk' },
    talk2: { at: [-60, -190], who: 'gouSk', voice: 'boy' },
    siji: { at: [45, -215], who: 'zhangwo', voice: 'boy' },
  },
  lines: {
    start: ['dianhua', '你好好检查一下司机们，最近不大太平', 3.5],
    denied: ['one', '凭啥扣我，证据呢'],
    spared: ['one', '谢谢警官，你真好说话'],
    wrong: ['talk1', '放跑了？他把路牌也带走了'],
    wrong_2: ['talk1', '证据呢，光凭我的眼神不行'],
    lose: ['talk1', '没全查对，狗都睡着了'],
    win: ['talk1', '五辆全扣了，收工，开车回家'],
    win2: ['siji', '汪，滴滴，汪'],
    win3: ['talk1', '等等，它有证吗'],
  },
  vain: {
    ...Object.fromEntries(GOODS.map(good => [`tool_${good}`, ['talk1', '我感冒了，啥也闻不出来']] as const)),
    gouSk: { brought: ['talk2', '汪，这个没味，拿去给司机'], else: ['talk2', '汪，东西拿来，我懒得动'] },
  },
  checks: [
    {
      hello: ['talk1', '您好，例行检查', 1.5],
      hi: '我在扫天，没超速',
      last: '那我换拖把，行不行',
      people: [{ who: witch, secrets: stop(undefined, { guo: '别舔，那是明天的天气', zheng: '我离地才八百米' }) }],
      right: 0,
      bye: ['talk1', '扫地证不能上天，扣下'],
      no: ['talk1', '她刚起飞，撞了月亮'],
    },
    {
      hello: ['talk1', '您好，例行检查', 1.5],
      hi: '鹿请假了，我自己拉的',
      last: '礼物你来送，烟囱可窄了',
      people: [{ who: santa, secrets: stop(undefined, { wa: '袜子洗过，洗过的', zheng: '今天不是那天，我先踩踩点' }) }],
      right: 0,
      bye: ['talk1', '超载八亿件，下来歇歇'],
      no: ['talk1', '放了，他从我家烟囱下来了'],
    },
    {
      hello: ['talk1', '您好，例行检查', 1.5],
      hi: '叔叔，看下面，我五岁了',
      last: '饼干分你一半，别告诉我妈',
      people: [{ who: boy, secrets: stop('dai', { dai: '别闻，幼儿园的饼干，全园的' }) }],
      right: 0,
      bye: ['talk1', '人赃俱获，叫你妈来领'],
      no: ['talk1', '全园的小朋友，都在哭'],
    },
    {
      hello: ['talk1', '您好，例行检查', 1.5],
      hi: '没晃，马在走猫步',
      last: '马说，它要请律师',
      people: [{ kept: RIDER, who: rider, secrets: stop('chui', { chui: '嗝，是马喝的，我陪着' }) }],
      right: 0,
      bye: ['talk1', '酒后骑马，马也一起扣'],
      no: ['talk1', '马回来了，他没回来'],
    },
    {
      hello: ['talk1', '您好，例行检查', 1.5],
      hi: '门不用开，我渗出来的',
      last: '扣吧，轿子的停车费你出',
      people: [
        {
          kept: GHOST,
          who: ghost,
          secrets: stop('zheng', { chui: '吹不动，喘气我早戒了', zheng: '到明朝，就是明早，没过期' }),
        },
      ],
      right: 0,
      bye: ['talk1', '皇帝都换没了，扣下，别穿墙'],
      no: ['talk1', '他从我身上开过去了，有点凉'],
    },
  ],
  game: {
    place: picture(backdrop('street', 'night')),
    before_win2: group({
      jingche: picture('policeCar', { stands: [-60, -285], size: 320 }),
      gouSk: figure(
        animal('dog', {
          slots: { hat: { look: 'policeHat' } },
          acts: {
            animation: { motion: 'sleep', mood: 'asleep' },
            sniffs: { motion: 'nod', mood: 'neutral' },
            barks: { motion: 'shout', mood: 'angry' },
          },
        }),
        { at: [-60, -395], scale: 0.6 },
      ),
      laid_guo: laid('cauldron'),
      laid_wa: laid('icon:socks'),
      laid_dai: laid('sack'),
      laid_cao: laid('icon:carrot'),
      laid_deng: laid('icon:red-paper-lantern'),
    }),
    mainSk: figure(
      person('policeman', {
        slots: {
          before_next: { icon: 'mobile-phone', size: 60 },
          shouji: { icon: 'mobile-phone', size: 70, hidden },
          yi: { icon: 'pager', size: 80, hidden },
          shan: { icon: 'police-car-light', size: 60, dy: -46, z: 99, hidden },
        },
        acts: {
          animation: 'phone',
          at_next: 'idle',
          ...greetings,
          tests: { motion: 'give', shows: ['yi'] },
          alarms: { motion: 'give', mood: 'shocked', shows: ['yi', 'shan'] },
          looksUp: { motion: 'holdUp', shows: ['shouji'] },
          at_win: { motion: 'nod', mood: 'bored' },
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'run', mood: 'scared' },
          at_lose: { motion: 'still', mood: 'sad' },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    after_win2: group(
      {
        che: picture('policeCar', { at: [60, -330], size: 430 }),
        zhangwo: picture(portrait(animal('dog', { mood: 'joy', slots: { hat: { look: 'policeHat' } } })), {
          at: [40, -285],
          size: 95,
        }),
      },
      { hidden },
    ),
  },
  desk: {
    jiazhao: group(
      {
        click: area([0, 0]),
        card: picture('sheet', { size: [560, 340] }),
        zheng1: licence(witch, '限地面使用'),
        zheng2: licence(santa, '每年用一天'),
        zheng3: licence(boy, '大班小红花'),
        zheng4: licence(RIDER, '马也有一张'),
        zheng5: licence(GHOST, '有效期到明朝'),
      },
      { at: [0, -130], size: [560, 340], hidden },
    ),
  },
});
