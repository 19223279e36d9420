// A consort is back from the cold palace and gathers people against the empress. Some of them
// are the empress's. Then there is a thunderstorm, and it strikes whoever wears the long golden
// hairpin. She gathers people, and whoever was never hers goes over to the empress in the end.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';
import type { Person } from './gifts.scene.ts';

/**
 * Named so that slots and figures below can take it by shorthand. What carries it starts out of
 * sight, and an act's `shows` or the node's own name, such as after_8_0, ties it to its moment.
 */
const hidden = true;
/**
 * The wall picture of step 3 and the dress she then puts on are both made from this, so the two
 * can't drift apart. The gold flats that come with the dress are written out in the step, so a new
 * trim colour has to be matched there by hand.
 */
const ROBE = { color: 'plum', trim: 'gold', sash: 'gold' } as const;
/**
 * The wrong dress of step 3, shared by wall and wearer in the same way, with its grey shoes also
 * set in the step.
 */
const PLAIN = { color: 'grey', trim: 'white' } as const;
/** Looks of somebody who has been struck. */
const STRUCK = {
  hei: { look: 'dirty', hidden },
  dian: { icon: 'draw:lightning', at: 'head', size: 190, dy: -90, hidden },
} as const;
/**
 * Needs the slots `hei` and `dian`, so whoever gets this act must have STRUCK among the slots. It
 * is used at won_3 and lost_3, the lines that have the thunder sound.
 */
const struck = { motion: 'shake', mood: 'dizzy', shows: ['hei', 'dian'] } as const;

/**
 * She wears nothing as a base because her rags are the slot `yifu`, which step 3 can hide by name;
 * `zang` is hidden the same way by step 2. That soot is apart from `hei`, which has the same look
 * but waits for the lightning of lost_3, so washing her face early doesn't touch it. The hairpin
 * is in her hand only at won, before the empress has it on.
 */
const consort = person('consort', {
  hair: 'tangled',
  wears: 'nothing',
  slots: {
    yifu: { wear: 'raggedDress', color: 'grey' },
    zang: { look: 'dirty' },
    jinzan: { icon: 'draw:hairpin', at: 'handRight', size: 130, hidden },
    ...STRUCK,
  },
  acts: {
    at_start: { motion: 'handsOnHips', mood: 'smug' },
    at_over: { motion: 'point', mood: 'smug' },
    at_won: { motion: 'give', mood: 'smug', shows: ['jinzan'] },
    at_won_2: { motion: 'handsOnHips', mood: 'smug' },
    at_won_3: { motion: 'still', mood: 'happy' },
    at_won_4: { motion: 'laugh', mood: 'joy' },
    at_lost: { motion: 'still', mood: 'shocked' },
    at_lost_2: { motion: 'handsOnHips', mood: 'smug' },
    at_lost_3: struck,
  },
});
/**
 * The hairpin `zan` comes up at won_2, one line after the consort holds hers out, so it seems to
 * change hands. A `shows` written after a spread replaces the whole list, so won_3 has to name
 * `hei` and `dian` again beside `zan`. At won_4 the lightning is left out, while the soot and the
 * hairpin stay.
 */
const empress = person('empress', {
  slots: {
    zan: { icon: 'draw:hairpin', at: 'head', size: 160, dx: 96, dy: -72, turn: -42, hidden },
    ...STRUCK,
  },
  acts: {
    at_won: { motion: 'point', mood: 'smug' },
    at_won_2: { motion: 'handsOnHips', mood: 'smug', shows: ['zan'] },
    at_won_3: { ...struck, shows: ['zan', 'hei', 'dian'] },
    at_won_4: { motion: 'still', mood: 'shocked', shows: ['zan', 'hei'] },
    at_lost: { motion: 'laugh', mood: 'joy' },
    at_lost_2: { motion: 'point', mood: 'smug' },
    at_lost_3: { motion: 'clap', mood: 'joy' },
  },
});
/**
 * Has no `shows` of its own, so RIVAL can spread it at won_4 and add just the soot.
 */
const shocked = { motion: 'scared', mood: 'shocked' } as const;
const cheers = { motion: 'clap', mood: 'joy' } as const;
/**
 * The mirror of RIVAL: these people are struck at lost_3 and look on at won_3. They clap one line
 * after the lightning, at won_4, when the consort laughs too. The acts name STRUCK's slots, so a
 * new ally needs those as well.
 */
const ALLY = { at_won_3: shocked, at_won_4: cheers, at_lost: shocked, at_lost_3: struck } as const;
/**
 * For whoever belongs to the empress. They are struck with her at won_3, keep the soot without the
 * lightning at won_4, and clap at lost_3 while the consort and her allies are struck.
 */
const RIVAL = {
  at_won_3: struck,
  at_won_4: { ...shocked, shows: ['hei'] },
  at_lost: { motion: 'wave', mood: 'smug' },
  at_lost_3: cheers,
} as const;
/** The empress's people all wear her red flower. */
const hua = { icon: 'draw:silkFlower', at: 'head', size: 70, dx: 48, dy: -14 } as const;

/**
 * The right maid of step 4. She is drawn from the same base as the false one, and what tells them
 * apart is the pink dress and the red flower, so she must never get `hua`.
 */
const maid = person('servant', { slots: STRUCK, acts: ALLY });
/**
 * Built on the same base as the runner, so the spear and the wine colour are what make him a
 * guard.
 */
const guard = person('scholar', {
  color: 'wine',
  slots: { mao: { icon: 'draw:spear', at: 'handLeft', size: 260 }, ...STRUCK },
  acts: ALLY,
});
const runner = person('scholar', {
  color: 'orange',
  slots: { cai: { icon: 'steaming-bowl', at: 'handRight', size: 140 }, ...STRUCK },
  acts: ALLY,
});
/**
 * She is the hidden third choice of step 8, so her parts end in 0: after_8_0 on the way and
 * end_8_0 at the palace. Her sentence there has its own bubble, `tai_talk`, which is tied to
 * after_8_0.
 */
const dowager = person('oldWoman', {
  hair: 'palace',
  hairColor: 'grey',
  wears: 'palace',
  color: 'gold',
  slots: STRUCK,
  acts: ALLY,
});
/**
 * The flower is the clue that start_2 gives the player, so each of the five with RIVAL acts wears
 * it and none of the four allies does. The same object serves for the portrait on the wall, the
 * walk and the palace, so one change here reaches all three.
 */
const falseMaid = person('servant', { color: 'pink', slots: { hua, ...STRUCK }, acts: RIVAL });
const eunuch = person('eunuch', { slots: { hua, ...STRUCK }, acts: RIVAL });
const doctor = person('official', {
  hairColor: 'white',
  slots: { beard: { look: 'longBeard' }, age: { look: 'wrinkles' }, hua, ...STRUCK },
  acts: RIVAL,
});
const auntie = person('servant', {
  hair: 'bun',
  hairColor: 'grey',
  color: 'green',
  slots: { hua, ...STRUCK },
  acts: RIVAL,
});
/**
 * He and the auntie are both wrong at step 8, where the right answer appears on his side once he
 * is swiped away to the right.
 */
const boxer = person('official', { build: 'fat', color: 'navy', slots: { hua, ...STRUCK }, acts: RIVAL });

/** Behind her on the way, and in the end on her side or on the empress's. */
const PLACES = { 4: [-315, -450, 0.66], 5: [315, -450, 0.66], 6: [-235, -330, 0.62], 8: [235, -330, 0.62] } as const;
/**
 * The step has to be a key of PLACES, so 7 doesn't compile: that wall brings a box and no person.
 * For example, behind(8, dowager) stands at [235, -330] with scale 0.62 and starts hidden.
 */
const behind = (step: keyof typeof PLACES, who: Person) => {
  const [x, y, scale] = PLACES[step];
  return figure(who, { at: [x, y], scale, hidden });
};
/**
 * Places on her side of the palace, by the step that brought the person. Alternatives of one step
 * share a place, as only one of them can be taken: end_8_0, end_8_1 and end_8_2 all stand at
 * [-225, -270].
 */
const HERS = { 4: [-320, -500], 5: [-238, -450], 6: [-320, -310], 8: [-225, -270] } as const;
/**
 * HERS with x mirrored. The same pairs are written out again under `goes.lost`, where those who
 * came with her cross over, so end_4_1 walks to [320, -500], the place of other_4_1. Change both
 * together. The boxer has [330, -150] to himself, because he and the auntie can both be on this
 * side at once.
 */
const THEIRS = { 4: [320, -500], 5: [238, -450], 6: [320, -310], 8: [225, -270] } as const;
/**
 * Unlike `behind`, this doesn't hide the figure and gives everybody one size.
 */
const there = (at: readonly [number, number], who: Person) => figure(who, { at, scale: 0.68 });
/** Between the last words and the lightning. */
const versus = (how: 'won' | 'lost') =>
  group({ [`before_${how}_3`]: picture('icon:vs-button', { at: [0, -350], size: 110 }) }, { hidden });

/**
 * Names join a step, counted from 1, with a choice: 1 for left, 2 for right, 0 for the third. So
 * 8_2 is the boxer and 8_0 the dowager. `lostWith.spies` lists the five rivals, and a new one also
 * needs an `other_` figure, an `end_` figure and a way across in `goes`. In s1 and s2 the backdrop
 * comes first and the people farther back come before the nearer ones, so that the near ones
 * overlap them.
 */
export default dressUpScene({
  id: 27620,
  name: '贵妃回宫了',
  title: '打扮好，带人见皇后',
  puffs: 'whenTaken',
  sounds: {
    won_2: { sound: 'boom' },
    won_3: { sound: 'thunder' },
    lost_2: { sound: 'boom' },
    lost_3: { sound: 'thunder' },
    spies_2: { sound: 'boom' },
    spies_3: { sound: 'thunder' },
  },
  levelType: '搞笑',
  view: {
    at: [0, -150],
    width: 700,
    of: {
      palace0: picture(backdrop('palace')),
      nv0: figure(consort, { at: [-140, -560] }),
      hou0: figure(empress, { at: [140, -560] }),
    },
  },
  bubbles: {
    nv_talk: { at: [0, 0] },
    tai_talk: { at: [270, -60], who: 'after_8_0', tail: 'right' },
    nv_talk2: { at: [-112, 30], who: 'jiesuan_nv' },
    hou_talk: { at: [165, 215], tail: 'right', mood: 'happy' },
  },
  speaks: 'nv_talk',
  lostWith: { spies: ['4_1', '5_2', '6_1', '8_1', '8_2'] },
  lines: {
    start: ['nv_talk', '冷宫待了三年，本宫回来了'],
    start_2: ['nv_talk', '皇后的人，头上都戴大红花'],
    over: ['nv_talk', '人齐了，找皇后去'],
    won: ['nv_talk2', '姐姐，皇上赏的金簪，送你了'],
    won_2: ['hou_talk', '算你懂事，本宫戴上了'],
    won_3: ['hou_talk', '哎哟，打雷怎么专劈我们'],
    won_4: ['nv_talk2', '皇上说，它还有个名，避雷针'],
    lost: ['hou_talk', '妹妹，你有一样没备好吧'],
    lost_2: ['nv_talk2', '怕啥，本宫运气好'],
    lost_3: ['hou_talk', '运气真好，雷一下就找着了'],
    spies: ['hou_talk', '妹妹带来的人，我都认识'],
    spies_2: ['nv_talk2', '怪不得一路都在打招呼'],
    spies_3: ['hou_talk', '剩下的，就交给雷了'],
    nothing: ['nv_talk', '站中间看热闹，两边都没捞着'],
  },
  goes: {
    lost: {
      end_4_1: [320, -500],
      end_5_2: [238, -450],
      end_6_1: [320, -310],
      end_8_1: [225, -270],
      end_8_2: [330, -150],
    },
  },
  steps: [
    {
      asks: '头发能孵蛋了，进宫得梳好',
      hides: ['hair'],
      left: ['蘑菇头', 'head', '宫门口让我买票参观', { hair: 'bob', color: 'black' }],
      right: ['旗头', 'head', '头一抬，气势就回来了', { hair: 'palace', color: 'black' }],
      answer: 'right',
    },
    {
      asks: '脸上还有冷宫的灰',
      hides: ['zang'],
      left: ['胭脂', 'compact', '三年没擦，手都生了', { look: 'makeup' }],
      right: ['锅底灰', 'pot', '更凶了，侍卫不让进', { look: 'dirty' }],
      answer: 'left',
    },
    {
      asks: '穿这身去，只能领粥',
      hides: ['yifu'],
      left: [
        '紫金宫装',
        outfit('palace', ROBE),
        '三年前的，扣子居然还扣得上',
        [
          { wear: 'palace', ...ROBE },
          { shoes: 'flats', color: 'gold' },
        ],
      ],
      right: [
        '素衣',
        outfit('palace', PLAIN),
        '太后以为我来化缘',
        [
          { wear: 'palace', ...PLAIN },
          { shoes: 'flats', color: 'grey' },
        ],
      ],
      answer: 'left',
    },
    {
      asks: '得有个丫鬟，俩都说跟我走',
      left: ['小红', portrait(falseMaid), '她一路走，一路往后打手势'],
      right: ['小翠', portrait(maid), '她喊一声开饭，三个宫都跑来'],
      answer: 'right',
    },
    {
      asks: '还得有个力气大的',
      left: ['御前侍卫', portrait(guard), '宫门口的石狮子，他抱走过'],
      right: ['大太监', portrait(eunuch), '他说扛得动，先去跟皇后请个假'],
      answer: 'left',
    },
    {
      asks: '报信的，腿脚得快',
      left: ['老太医', portrait(doctor), '信还没送，皇后先知道了'],
      right: ['送菜的', portrait(runner), '菜还冒烟，人已经回来了'],
      answer: 'right',
    },
    {
      asks: '皇上赏了个盒子，双击左边打开看看',
      left: ['锦盒', 'gift', '不打开，谁知道赏了啥'],
      right: ['圣旨', 'icon:scroll', '就写了仨字，知道了'],
      third: ['大金簪', 'hairpin', '三尺长，谁戴谁倒霉'],
      opening: 'double',
      stands: 'left',
      answer: 'third',
    },
    {
      asks: '右边这位怎么挪来挪去，后面有人吧',
      left: ['李嬷嬷', portrait(auntie), '她说跟我走，先回皇后那拿包袱'],
      right: ['胖侍卫', portrait(boxer), '他挡着的那位，气得先回宫了'],
      third: ['太后', portrait(dowager), ['tai_talk', '哀家早就想活动活动了']],
      opening: 'awayRight',
      stands: 'right',
      tip: '右滑胖侍卫',
      answer: 'third',
    },
  ],
  s1: {
    gate: picture(backdrop('ancientStreet')),
    after_8_0: behind(8, dowager),
    after_8_1: behind(8, auntie),
    after_8_2: behind(8, boxer),
    after_6_2: behind(6, runner),
    after_6_1: behind(6, doctor),
    after_5_1: behind(5, guard),
    after_5_2: behind(5, eunuch),
    after_4_2: behind(4, maid),
    after_4_1: behind(4, falseMaid),
    nv: figure(consort, { at: [0, -540] }),
  },
  s2: {
    palace: picture(backdrop('palace')),
    end_8_0: there(HERS[8], dowager),
    end_8_1: there(HERS[8], auntie),
    end_8_2: there(HERS[8], boxer),
    other_8_2: there([330, -150], boxer),
    other_8_1: there(THEIRS[8], auntie),
    end_6_2: there(HERS[6], runner),
    end_6_1: there(HERS[6], doctor),
    other_6_1: there(THEIRS[6], doctor),
    end_5_1: there(HERS[5], guard),
    end_5_2: there(HERS[5], eunuch),
    other_5_2: there(THEIRS[5], eunuch),
    end_4_2: there(HERS[4], maid),
    end_4_1: there(HERS[4], falseMaid),
    other_4_1: there(THEIRS[4], falseMaid),
    hou: figure(empress, { at: [112, -620], scale: 0.95 }),
    jiesuan_nv: figure(consort, { at: [-112, -620], scale: 0.95 }),
    after_won_2: versus('won'),
    after_lost_2: versus('lost'),
  },
});
