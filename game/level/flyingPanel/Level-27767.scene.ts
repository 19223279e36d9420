// A demon of a mosquito wants her blood and brings his friends. She arms herself and looks for her own.
// There is a restaurant that has what he wants.

import { dot, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, moving, outfit, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { BY_PANELS, dressUpScene } from './dressUp.scene.ts';

/** A water pistol with many barrels, and a tank on top. */
const gatling = drawing(
  () =>
    [-34, -22, -10, 2].map((y, i) => rect(-104, y, 110, 9, i % 2 ? '#f4b93a' : '#ffd76a', 4)).join('') +
    rect(-92, -38, 12, 53, '#e2574c', 4) +
    rect(-30, -38, 12, 53, '#e2574c', 4) +
    rect(-2, -42, 84, 60, '#3f8fd9', 12) +
    rect(12, -74, 52, 34, '#9fdcf5', 10) +
    dot(38, -12, 13, '#ffd76a') +
    rect(44, 14, 24, 46, '#2f6fb0', 8),
);
/**
 * The losing dress of the second step, for its panel picture and for wearing.
 */
const DRESS = { color: 'pink', neck: 'strap', length: 0.45, flare: 16 } as const;

/**
 * Her shorts are no slot, so the second step hides `clothes` for them and `beixin` for the vest;
 * it takes both names to clear the old outfit. `at_9_0` follows a choice and not a line: step
 * nine, with 0 for `third`.
 */
const girl = person('woman', {
  hair: 'tangled',
  hairColor: 'brown',
  wears: 'shorts',
  color: 'sky',
  shoes: 'none',
  slots: { beixin: { wear: 'top', color: 'white', sleeve: 'none', neck: 'strap' } },
  acts: {
    at_9_0: { motion: 'clap', mood: 'smug' },
    at_start: { motion: 'scared', mood: 'angry' },
    at_start_2: { motion: 'shout', mood: 'angry' },
    at_over: { motion: 'attack', mood: 'angry' },
    at_won: { motion: 'handsOnHips', mood: 'smug' },
    at_won_2: { motion: 'point', mood: 'happy' },
    at_lost: { motion: 'still', mood: 'shocked' },
    at_lost_2: { motion: 'sleep', mood: 'sleepy' },
  },
});
/**
 * His reactions come in pairs: `at_1_2` answers the second choice of step one, the helmet, and
 * `at_hint_2` returns him to idle with the next step. Three and four, seven and eight work alike.
 * The slap mark starts hidden, and both `won` acts have to name it in `shows`.
 */
const demon = person('man', {
  skin: 'pale',
  hair: 'spiky',
  wears: 'suit',
  color: 'black',
  mood: 'smug',
  slots: {
    chibang: { look: 'wings', color: 'sky' },
    zui: { icon: 'draw:straw', at: 'face', size: 90, dy: 52, turn: 150 },
    zhangyin: { look: 'slap', hidden: true },
  },
  acts: {
    at_1_2: { motion: 'shake', mood: 'dizzy' },
    at_hint_2: 'idle',
    at_3_2: { motion: 'no', mood: 'worried' },
    at_hint_4: 'idle',
    at_7_2: { motion: 'shake', mood: 'sick' },
    at_hint_8: 'idle',
    at_meet: { motion: 'wave', mood: 'smug' },
    at_won: { motion: 'cry', mood: 'cry', shows: ['zhangyin'] },
    at_won_2: { motion: 'still', mood: 'hungry', shows: ['zhangyin'] },
    at_lost: { motion: 'laugh', mood: 'joy' },
  },
});

/**
 * Allies who are right answers have this under `at_lost`, wrong ones under `at_won`, so it is the
 * beaten side that goes down.
 */
const FALLS = { motion: 'faint', mood: 'dizzy' } as const;
/**
 * Wins step five from the right, so her nodes end in `5_2`, in the meadow as in the fight.
 */
const fairy = person('consort', {
  color: 'white',
  slots: { she: { icon: 'snake', at: 'handRight', size: 130 } },
  acts: { at_lost: FALLS },
});
const general = person('man', {
  hair: 'topknot',
  wears: 'emperor',
  color: 'blue',
  mood: 'angry',
  slots: {
    yan: { icon: 'eye', at: 'face', size: 46, dy: -28 },
    pi: { look: 'cape', color: 'red' },
    qiang: { icon: 'draw:spear', at: 'handRight', size: 260 },
  },
  acts: { at_lost: FALLS },
});
/**
 * Loses step five and has three nodes: `after_5_1` in the meadow, `end_5_1` on the girl's side and
 * `other_5_1` among the demon's friends. `goes.lost` sends `end_5_1` across to him.
 */
const spider = person('consort', {
  color: 'purple',
  mood: 'smug',
  slots: { zhizhu: { icon: 'spider', at: 'head', size: 110, dy: 20 } },
  acts: { at_won: FALLS },
});
const deity = person('boy', {
  hair: 'buns',
  color: 'red',
  mood: 'sleepy',
  slots: { lun: { icon: 'draw:fireWheel', at: 'feet', size: 120, dy: 30 } },
  acts: { at_won: FALLS },
});
const melon = person('boy', {
  hair: 'none',
  color: 'green',
  mood: 'happy',
  slots: { gua: { icon: 'watermelon', at: 'head', size: 120, dy: 34 } },
  acts: { at_won: FALLS },
});
/**
 * Made by `animal`, yet it takes slots and `FALLS` just as the persons do.
 */
const monkey = animal('monkey', {
  mood: 'smug',
  slots: { bang: { icon: 'draw:magicStaff', at: 'handRight', size: 240 } },
  acts: { at_won: FALLS },
});
/**
 * Put together from two pictures, with plain motion names and no mood, so on a loss it spins where
 * the fairy and the general faint.
 */
const robot = moving(
  { che: 'icon:automobile', ji: { what: 'icon:robot', at: [0, -100] } },
  { animation: 'beat', at_lost: 'spin' },
);
const lizard = moving({ xi: 'icon:lizard' }, { animation: 'beat', at_lost: 'spin' });

/**
 * Spots in the meadow, index 0 for step five up to 3 for step eight. The second is at x 150, right
 * of the middle; for the fight `BEHIND` puts -165 in its place.
 */
const LEFT = [
  [-310, -170],
  [150, -110],
  [-285, -380],
  [-215, -250],
] as const;
const hidden = true;
/**
 * Where this is spread, a `scale` written after it wins, as the robot's 0.75 does; written before,
 * it would be lost.
 */
const small = { scale: 0.5, hidden } as const;
/**
 * An ally of step n takes index n - 5. The lizard, at scale 2.2, has a spot of its own.
 */
const place = (i: 0 | 1 | 2 | 3) => ({ at: LEFT[i], ...small }) as const;
/** In the fight everybody stands behind his own. */
const BEHIND = [LEFT[0], [-165, 40], LEFT[2], [-290, -560]] as const;
/**
 * With side -1 the x from `BEHIND` stays, -310 × 1 = -310, behind the girl; with side 1 it is
 * mirrored to 310, behind the demon. `goes.lost` holds the mirrored points as plain numbers, such
 * as [310, -170], so a change to `BEHIND` has to be copied there by hand.
 */
const fights = (i: 0 | 1 | 2 | 3, side: -1 | 1 = -1) =>
  ({ at: [BEHIND[i][0] * -side, BEHIND[i][1]], ...small }) as const;
/**
 * Placed relative to the group around them, two side by side and one between. Three groups use
 * this object, and as those set no scale, the size is given here.
 */
const melons = {
  gua1: figure(melon, { at: [-42, 0], scale: 0.42 }),
  gua2: figure(melon, { at: [42, 0], scale: 0.42 }),
  gua3: figure(melon, { at: [0, -36], scale: 0.42 }),
};
/**
 * For the small demon in the meadow only; in the fight he stands without it.
 */
const hovers = component('NodeAnimation', { motion: 'float', size: 16, seconds: 1 });
const trembles = component('NodeAnimation', { motion: 'beat', size: 12, seconds: 0.5 });

/**
 * Steps one to four arm her, five to eight bring one ally each, and the ninth joins its panels
 * into the slap. Nested groups at the end of `s2` set the times: the VS sign shows from `meet_2`
 * until `won` or `lost`, whichever comes, and the lightning from `won` to `won_2` or from `lost`
 * to `lost_2`. `goes.meet` brings `man_box` from x 750 to 0, and with it the demon and the friends
 * inside.
 */
export default dressUpScene({
  id: 27767,
  loses: BY_PANELS,
  name: '选对队友再开打',
  title: '选队友打败蚊子精',
  waits: true,
  set: { flightSeconds: 4, takesOnTheWay: true },
  levelType: '搞笑',
  sounds: {
    once_won: { sound: 'thunder' },
    once_lost: { sound: 'thunder' },
    bgm: { music: 'tense' },
    meet_2: { sound: 'boing' },
  },
  view: { at: [0, -175], width: 700 },
  bubbles: {
    nv_talk: { at: [0, 0] },
    nv_talk2: { at: [-130, 30], who: 'jiesuan_nv' },
    nan_talk: { at: [150, 30], tail: 'right', mood: 'angry' },
  },
  speaks: 'nv_talk',
  lines: {
    start: ['nv_talk', '露营头一晚，来了个蚊子精'],
    start_2: ['nv_talk', '他说半夜带朋友来吃夜宵'],
    over: ['nv_talk', '来吧，今晚谁也别睡'],
    meet: ['nan_talk', '夜宵好了没，我朋友都饿了'],
    meet_2: ['nv_talk2', '没夜宵，只有巴掌'],
    won: ['nan_talk', '别打了，我就想喝口血'],
    won_2: ['nv_talk2', '你身后有牌子，毛血旺管够'],
    lost: ['nan_talk', '谢谢招待，还送了我几个朋友'],
    lost_2: ['nv_talk2', '行，吃完帮我把灯关了'],
    nothing: ['nv_talk', '光站着，等于把自己端上桌'],
  },
  goes: {
    meet: { man_box: [0, 0] },
    lost: { end_5_1: [310, -170], end_6_2: [165, 40], end_7_1: [285, -380], end_8_2: [290, -560] },
  },
  steps: [
    {
      asks: '他闻着香就来，专咬脑门',
      left: ['花环', 'head', '他以为是自助餐', { look: 'wreathHat' }],
      right: ['安全帽', 'head', '当的一声，把他撞懵了', { look: 'builderHat' }],
      tips: '右滑角色：选安全帽',
      answer: 'right',
    },
    {
      asks: '夜里真热，可他还没吃饭',
      hides: ['clothes', 'beixin'],
      left: ['作战服', outfit('soldier'), '从头到脚，没有一道菜', { wear: 'soldier' }],
      right: ['吊带裙', outfit('dress', DRESS), '他边吃边夸好看', { wear: 'dress', ...DRESS }],
      tips: '左滑角色：选作战服',
      answer: 'left',
    },
    {
      asks: '草里全是水，他又盯着我的脚',
      hides: ['shoes'],
      left: [
        '凉鞋',
        drawProp('flipFlops', { color: 'pink' }),
        '十个脚趾头，够他吃一宿',
        { shoes: 'slippers', color: 'pink' },
      ],
      right: ['马丁靴', 'alone', '他吸了一口，管子弯了', { shoes: 'boots', color: 'black' }],
      tips: '右滑角色：选马丁靴',
      answer: 'right',
    },
    {
      asks: '他一秒能躲三回，我得比他快',
      left: ['加特林', gatling, '灌的花露水，一秒八十下', { icon: gatling, at: 'handLeft', size: 180 }],
      right: ['苍蝇拍', 'swatter', '拍了八下，六下是我自己', { icon: 'draw:swatter', at: 'handLeft', size: 190 }],
      next: [['nv_talk', '他有朋友，我也得叫几个']],
      tips: '左滑角色：选加特林',
      answer: 'left',
    },
    {
      asks: '先来一个，腿多的都是他亲戚',
      left: ['蜘蛛精', portrait(spider), '她管蚊子精叫表哥'],
      right: ['蛇仙', portrait(fairy), '她说修行千年，没见过这么吵的'],
      tips: '右滑角色：选蛇仙',
      answer: 'right',
    },
    {
      asks: '半夜开打，得找个不用早睡的',
      left: ['战神', portrait(general), '三只眼，轮流睡'],
      right: ['小哪吒', portrait(deity), '他妈喊他回家刷牙了'],
      tips: '左滑角色：选战神',
      answer: 'left',
    },
    {
      asks: '他见谁都吸一口，来个吸了后悔的',
      left: ['瓜娃兄弟', portrait(melon), '水真多，他说比血还甜'],
      right: ['汽车机器人', 'icon:robot', '他吸了一口，喝到机油了'],
      tips: '右滑角色：选汽车机器人',
      answer: 'right',
    },
    {
      asks: '今晚谁是夜宵，还不一定呢',
      left: ['大蜥蜴', 'icon:lizard', '它问蚊子精几分熟'],
      right: ['猴王', portrait(monkey), '他只吃桃，还让我给他挠痒'],
      tips: '左滑角色：选大蜥蜴',
      next: [['nv_talk', '人齐了，还差个绝招']],
      answer: 'left',
    },
    {
      asks: '光有准头不行，光有力气也不行',
      left: ['命中率', 'icon:bullseye', '打得准，他说挺舒服'],
      right: ['体力', 'icon:flexed-biceps', '力气大，帐篷打飞了'],
      third: ['一巴掌', 'icon:clapping-hands', '先拍两下，吓吓他'],
      opening: 'join',
      tips: '右滑命中率，|左滑体力，|选“一巴掌”',
      answer: 'third',
    },
  ],
  s1: {
    meadow: picture(backdrop('meadow', 'evening')),
    paizi: picture(drawProp('sign', { text: '毛血旺' }), { stands: [-165, -235], size: 120 }),
    before_9_2: picture('tent', { stands: [235, -230], size: 250 }),
    wenzi: figure(demon, { at: [300, 10], scale: 0.4, has: [hovers] }),
    after_5_2: figure(fairy, place(0)),
    after_5_1: figure(spider, place(0)),
    after_6_1: figure(general, place(1)),
    after_6_2: figure(deity, place(1)),
    after_7_2: figure(robot, { ...place(2), scale: 0.75 }),
    after_7_1: group(melons, { at: LEFT[2], hidden }),
    after_8_1: figure(lizard, { at: [-290, -570], scale: 2.2, hidden }),
    after_8_2: figure(monkey, place(3)),
    nv: figure(girl, { at: [0, -540] }),
  },
  s2: {
    meadow2: picture(backdrop('meadow', 'night')),
    paizi2: picture(drawProp('sign', { text: '毛血旺' }), { stands: [10, -105], size: 150 }),
    end_5_2: figure(fairy, fights(0)),
    end_6_1: figure(general, fights(1)),
    end_7_2: figure(robot, { ...fights(2), scale: 0.75 }),
    end_8_1: figure(lizard, { at: [-290, -570], scale: 2.2, hidden }),
    end_5_1: figure(spider, fights(0)),
    end_6_2: figure(deity, fights(1)),
    end_7_1: group(melons, { at: LEFT[2], hidden }),
    end_8_2: figure(monkey, fights(3)),
    man_box: group(
      {
        other_5_1: figure(spider, fights(0, 1)),
        other_6_2: figure(deity, fights(1, 1)),
        other_7_1: group(melons, { at: [-LEFT[2][0], LEFT[2][1]], hidden }),
        other_8_2: figure(monkey, fights(3, 1)),
        nan: figure(demon, { at: [150, -550], scale: 0.98 }),
      },
      { at: [750, 0] },
    ),
    jiesuan_nv: figure(girl, { at: [-130, -550], scale: 0.98 }),
    after_meet_2: group(
      { before_won: group({ before_lost: picture('icon:vs-button', { at: [5, -330], size: 170, has: [trembles] }) }) },
      { hidden },
    ),
    after_won: group({ before_won_2: picture('lightning', { at: [200, 130], size: 230 }) }, { hidden }),
    after_lost: group({ before_lost_2: picture('lightning', { at: [-200, 130], size: 230 }) }, { hidden }),
  },
});
