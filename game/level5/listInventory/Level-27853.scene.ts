// An expedition finds a wild man and makes a gentleman of him. He is their professor, who went for firewood three weeks ago.
// The more is cut off him, the better he speaks. All the time he has only asked for her thesis, and she heard what she wanted.

import { dot, line, oval, pair, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { LEFT, RIGHT, toolJobScene } from './toolJob.scene.ts';

/**
 * Builds the wild man as a stack of layers that the steps take off or put on, and passes him to
 * toolJobScene with the student, the tools and the spoken lines. The step number is the link:
 * before_7 is there until step 7 is done, after_7 from then on, and from5to7 in between, while a
 * trailing letter only lets one cue be used twice. Most of his changes are slots of the figure, so
 * both pages show them. Foam, flakes, cucumber and loose powder are pictures of the game page,
 * laid over him by position.
 */
const hidden = true;

/** His nose, until a strip has cleaned it. */
const strawberry = drawing(
  () =>
    oval(0, 0, 15, 13, '#e8695f') +
    [
      [-7, -3],
      [0, -6],
      [7, -2],
      [-3, 4],
      [5, 6],
    ]
      .map(([x, y]) => dot(x!, y!, 2, '#3b2c26'))
      .join(''),
);
/** Powder that nobody has spread yet. */
const patches = drawing(
  () =>
    oval(-44, 14, 14, 9, '#fff6ea') +
    oval(44, 18, 11, 13, '#fff6ea') +
    oval(0, -12, 10, 12, '#fff6ea') +
    oval(14, -48, 20, 8, '#fff6ea'),
);

/** It scales off his face, until that has had its cucumber. */
const flakes = drawing(() =>
  [
    [-42, 30],
    [42, 30],
    [0, -30],
  ]
    .map(([x, y]) =>
      line(`${x! - 11},${y!} ${x! - 4},${y! - 6} ${x! + 3},${y! + 3} ${x! + 11},${y! - 4}`, '#b9785a', 5),
    )
    .join(''),
);

/** Lunch, to anybody else. */
const slices = drawing(() =>
  [
    [-32, -40],
    [32, -40],
    [0, -78],
    [-50, 4],
    [50, 4],
  ]
    .map(([x, y]) => dot(x!, y!, 21, '#4f9a3c') + dot(x!, y!, 17, '#d9f2b0') + dot(x!, y!, 7, '#b6dd84'))
    .join(''),
);

/** Hair that nobody has combed since the scissors. */
const tufts = drawing(() =>
  [
    [-44, -12],
    [-16, 4],
    [16, 2],
    [44, -14],
  ]
    .map(([x, y], i) => shape(`${x! - 20},50,0 ${x! + (i - 1.5) * 16},${-y! - 24},0 ${x! + 20},50,0`, '#7a4630'))
    .join(''),
);
/** His brows after the powder, and after the pencil. */
const faded = drawing(() => pair(s => oval(s * 25, 0, 19, 11, '#ffd9bd', 'opacity=".78"')));
/**
 * `s` is the side, and the two brows are uneven on purpose. On the positive side the arc runs
 * through -3, -9, -3, on the other through 2, -4, 2; y counts downwards, so the first sits five
 * units higher, like a raised eyebrow. Both peak at 25 from the middle, exactly where the faded
 * ovals have their centres. With the stroke of 12 the pair is 92 wide, the size its slot gives it,
 * so it stays over the faded pair, which is 88 wide and has size 88.
 */
const inked = drawing(() =>
  pair(s =>
    line(`${s * 11},${s > 0 ? -3 : 2} ${s * 25},${s > 0 ? -9 : -4} ${s * 40},${s > 0 ? -3 : 2}`, '#17121f', 12),
  ),
);
/** It is seen when the beard is off, and until a gentleman is dressed. */
const noseHair = drawing(() =>
  ['-6,0 -9,10', '-3,0 -3,13', '3,0 4,12', '6,0 10,9'].map(hair => line(hair, '#4a3023', 2.5)).join(''),
);
/**
 * A line in the colour of skin, drawn upwards from its origin because y counts downwards. It is 34
 * high, which is also its size in the slot. The slot moves it 14 to the side, away from the middle
 * of the head, to match the three-to-seven parting he speaks of. It shares step 15 with the combed
 * hair and lies over it at z 78, so neither should be shown without the other.
 */
const parting = drawing(() => line('0,0 6,-16 4,-34', '#ffd0ad', 4));

/**
 * Hair, clothes and shoes start as none because slots supply them in pairs: tangled gives way to
 * short at step 1, rags to the suit at step 16. The drawn brows at z 73.5 lie over the faded ones
 * at 73. The face paint has a slot apart from the faded brows, so losing and win2 can hide the
 * brows and leave the powder on. Step 9 is an extra that may be skipped, which would leave the
 * nose hair for good; at_16 and at_win2 therefore hide it themselves.
 */
const wildMan = person('man', {
  hair: 'none',
  wears: 'nothing',
  shoes: 'none',
  mood: 'angry',
  slots: {
    before_16: { wear: 'rags' },
    before_3: { look: 'dirty' },
    before_7: { look: 'longBeard', color: 'brown' },
    before_4: { look: 'monobrow' },
    before_9: { icon: noseHair, at: 'face', size: 18, dy: 20, z: 72 },
    after_8: { look: 'lipstick', hidden },
    before_1b: { hair: 'tangled', color: 'brown' },
    after_1b: { hair: 'short', color: 'brown', hidden },
    before_15: { icon: tufts, at: 'head', size: 122, dy: 36, z: 1 },
    before_1: { icon: 'herb', at: 'head', size: 80, dy: -6 },
    after_15: { look: 'combedRight', hidden },
    after_15b: { icon: parting, at: 'head', size: 34, dx: -14, dy: 34, z: 78, hidden },
    after_13b: { look: 'facePaint', color: '#fff1e6', hidden },
    after_13: { icon: faded, at: 'face', size: 88, dy: -31, z: 73, hidden },
    after_14: { icon: inked, at: 'face', size: 92, dy: -31, z: 73.5, hidden },
    cross: { face: 'angry', brow: '#17121f', hidden },
    before_16b: { icon: 'icon:glasses', at: 'chest', size: 100, dy: 14, z: 96 },
    after_16b: { look: 'glasses', hidden },
    after_16c: { shoes: 'loafers', hidden },
    after_16: { wear: 'suit', color: 'navy', hidden },
  },
  acts: {
    animation: { motion: 'shake', mood: 'angry' },
    while_9: { motion: 'still', mood: 'asleep' },
    at_1: { motion: 'still', mood: 'shocked' },
    at_3: { motion: 'still', mood: 'bored' },
    at_7: { motion: 'still', mood: 'neutral' },
    at_11: { motion: 'still', mood: 'love' },
    at_14: { motion: 'think', mood: 'smug' },
    at_16: { motion: 'still', mood: 'smug', hides: ['before_9'] },
    at_win2: { motion: 'handsOnHips', shows: ['cross'], hides: ['after_13', 'after_14', 'before_9'] },
    at_lose: { motion: 'shake', mood: 'angry', hides: ['after_13', 'after_14'] },
  },
});
/**
 * Drawn once and placed on both pages, so her acts hold for either. Her two last acts follow the
 * talk: at win she points, because she has just recognised him, and at win2 she is frightened,
 * though that line is his. The same cue makes him cross in `wildMan`, so the two reactions come
 * together and should be changed together.
 */
const student = person('schoolgirl', {
  wears: 'overalls',
  mood: 'scared',
  slots: { hat: { look: 'strawHat' } },
  acts: {
    while_each: { motion: 'nod', mood: 'happy' },
    at_win: { motion: 'point', mood: 'shocked' },
    at_win2: { motion: 'scared', mood: 'scared' },
  },
});

/**
 * talk2 and talk3 share one place and one speaker and differ only in the monster voice; moving a
 * line between them decides how human he sounds. In `vain` the polite refusals need both step 7
 * and step 10. Nested groups work alike: the strawberry nose needs the shave done and the strip
 * not yet used. Steps 9 and 19 take the same tweezers, and step 7 parts them. He stands at x 125,
 * and so do the foam, flakes, slices, nose and powder, so they have to move with him.
 */
export default toolJobScene({
  id: 27853,
  name: '野人变绅士',
  title: '把野人变成绅士',
  levelType: '变美',
  warns: true,
  view: { at: [125, 60], width: 560 },
  bubbles: {
    talk1: { at: [-255, -14], who: 'student' },
    talk2: { at: [160, 172], who: ['wild', 'wild2'], voice: 'monster' },
    talk3: { at: [160, 172], who: ['wild', 'wild2'] },
  },
  lines: {
    start: ['talk1', '教授捡柴去了，我抓了个野人'],
    begin: ['talk2', '呜噜，抡，蚊'],
    begin2: ['talk1', '抡蚊，懂了，他让我打蚊子'],
    muddy: ['talk3', '涂黑涂满，就是头上的泥没人搓'],
    wild_10: ['talk2', '哎，哟，脸，都，干了'],
    wild_11: ['talk2', '脸，喝饱了，反，光'],
    wild_12: ['talk2', '东，一块，西，一块'],
    wild_13: ['talk2', '匀了，眉毛，也，淡了'],
    wild_14: ['talk2', '涂，黑了，头上，痒'],
    wild_15: ['talk2', '三，七，分，有点，冷'],
    '3_after_4': ['talk2', '水，烫，你，坏'],
    '4_after_7': ['talk2', '嘶，两条，眉毛'],
    '7_after_10': ['talk2', '脸，还在，凉，快'],
    '13_after_14': ['talk3', '拍匀，去年合影我一个人反光'],
    '14_after_15': ['talk3', '眉毛要有学术气质'],
    warn_razor: ['talk1', '全是毛，眉毛在哪都不知道'],
    warn_shaver: ['talk1', '干刮呀，他真会咬人'],
    warn_trimmer: ['talk1', '胡子鼻毛分不清，夹错了咬你'],
    warn_cucumber: ['talk1', '先别给，他鼻子还没弄干净'],
    warn_powder: ['talk1', '脸干得掉渣，一抹全裂'],
    warn_pencil: ['talk1', '慢着，他脸上还有一对没分家'],
    warn_clay: ['talk1', '头上还有泥，抹完能种菜'],
    warn_suit: ['talk1', '西装一穿就要合影，都好了吗'],
    no_1: ['talk1', '头发这么长，脸在哪都不知道'],
    no_2: ['talk1', '先搓一搓，光冲冲不掉'],
    no_3: ['talk1', '头上还有泥，抹完能种菜'],
    no_4: ['talk1', '连心眉还没分家，别描了'],
    no_5: ['talk1', '胡子得先抹泡沫，不然他咬人'],
    no_7: ['talk1', '胡子鼻毛分不清，先刮胡子'],
    no_10: ['talk1', '鼻子还脏着，黄瓜都嫌弃'],
    no_11: ['talk3', '脸还干着，粉底一抹全裂'],
    no_12: ['talk3', '粉底都没上，拍啥呀'],
    not_8: ['talk1', '胡子还没刮，往哪儿抹呀'],
    not_13: ['talk1', '粉底都没上，拍啥呀'],
    no_13: ['talk1', '粉底没拍匀，像墙皮'],
    no_14: ['talk1', '眉毛还没画呢'],
    no_15: ['talk1', '头发还翘着呢'],
    lose: ['talk2', '呜噜，不，像，人'],
    lose2: ['talk1', '快跑，他真咬人'],
    win: ['talk1', '您，您是捡柴的教授'],
    win2: ['talk3', '我喊论文，开题，你给我剃了'],
    win3: ['talk1', '论文呀，我打了一上午蚊子'],
    win4: ['talk3', '那就写蚊子，三千字'],
  },
  vain: {
    cream: ['talk2', '甜的，还，要'],
    shavingBrush: ['talk2', '痒，没，泡泡'],
    egg: { powder: ['talk1', '粉底先上他的脸，再拍'] },
    powder: { egg: ['talk1', '粉底先上他的脸，再拍'] },
    bones: ['talk2', '我的，午饭，别，碰'],
    student: { brought: ['talk1', '我又不是野人，给他用'], else: ['talk1', '别戳我，我不是野人'] },
    else: [
      ['talk2', '呜噜噜，不，要'],
      ['talk2', '眼镜，别，碰，四百，度'],
    ],
    after_7: {
      after_10: {
        bones: ['talk3', '那是我的午饭，别碰'],
        else: [
          ['talk3', '不用了，谢谢'],
          ['talk3', '眼镜别碰，四百度呢'],
        ],
      },
    },
  },
  tools: {
    scissors: ['icon:scissors', '剪刀'],
    puff: ['icon:sponge', '浴球'],
    shower: ['shower', '花洒'],
    razor: ['icon:razor', '修眉刀'],
    cream: ['tube', '剃须膏'],
    shavingBrush: ['icon:paintbrush', '刷子'],
    foam: ['foam', '剃须泡沫'],
    shaver: ['shaver', '剃须刀'],
    balm: ['lipstick', '口红'],
    trimmer: ['tweezers', '鼻毛夹'],
    strip: ['plasterPad', '鼻贴'],
    cucumber: ['icon:cucumber', '黄瓜'],
    powder: ['compact', '粉底'],
    egg: [drawProp('foam', { color: '#ffb3c9' }), '美妆蛋'],
    pencil: ['icon:pencil', '2B铅笔'],
    clay: ['creamJar', '发泥'],
    suit: ['suit', '西装'],
  },
  places: { wild: '给野人' },
  mixes: { foam: ['cream', 'shavingBrush'] },
  last: 16,
  page0: {
    student: figure(student, LEFT),
    wild2: figure(wildMan, RIGHT),
  },
  steps: [
    { id: 1, takes: 'scissors', onto: 'wild', works: 'dab', says: ['talk2', '凉，快，身上，能，种菜'] },
    { id: 2, takes: 'puff', onto: 'wild', works: 'rub', after: 1, says: ['talk2', '哈哈，肚子，冒，泡泡'] },
    { id: 3, takes: 'shower', onto: 'wild', works: 'pour', after: 2, says: ['talk2', '水，好，眉毛，就，一条'] },
    { id: 4, takes: 'razor', onto: 'wild', works: 'dab', unless: 1, says: ['talk2', '嘶，两条了，嘴，在哪'] },
    {
      id: 5,
      takes: 'foam',
      onto: 'wild',
      works: 'dab',
      says: [
        ['talk2', '奶油，不甜，开，剃'],
        ['talk1', '开剃，懂了，他嫌胡子长'],
      ],
    },
    { id: 7, takes: 'shaver', onto: 'wild', works: 'rub', unless: 5, says: ['talk2', '脸，还在，鼻子，像草莓'] },
    { id: 10, takes: 'strip', onto: 'wild', works: 'dab', says: ['talk2', '哎哟，姑娘，轻点，脸都干了'] },
    {
      id: 11,
      takes: 'cucumber',
      onto: 'wild',
      works: 'dab',
      unless: 10,
      says: ['talk3', '不是午饭呀，脸倒是喝饱了，反光'],
    },
    { id: 12, takes: 'powder', onto: 'wild', works: 'dab', unless: 11, says: ['talk3', '东一块西一块，像幅地图'] },
    { id: 13, takes: 'egg', onto: 'wild', works: 'dab', after: 12, says: ['talk3', '匀了，就是眉毛也拍淡了'] },
    { id: 14, takes: 'pencil', onto: 'wild', works: 'rub', unless: 4, says: ['talk3', '涂黑涂满，就是头发不及格'] },
    { id: 15, takes: 'clay', onto: 'wild', works: 'rub', unless: 3, says: ['talk3', '三七分，谢谢，就是有点冷'] },
    { id: 16, takes: 'suit', onto: 'wild', gone: true, says: ['talk3', '尺寸正好，像我自己的'] },
    { id: 8, extra: true, takes: 'balm', onto: 'wild', works: 'dab', after: 7, says: ['talk2', '草莓味的，再来一口'] },
    { id: 9, extra: true, takes: 'trimmer', onto: 'wild', works: 'dab', after: 7, says: ['talk3', '阿嚏，失礼了'] },
    { id: 19, extra: true, takes: 'trimmer', onto: 'wild', works: 'dab', unless: 7 },
  ],
  game: {
    forest: picture(backdrop('forest'), { scale: [-1, 1] }), // its cloud would sit on his head like a hat
    tent: picture('tent', { stands: [290, -345], size: 180 }),
    wild: figure(wildMan, { at: [125, -350], scale: 1 }),
    from2to3: picture('foam', { at: [125, -60], size: 220, hidden }),
    from5to7: picture('foam', { at: [125, 42], size: 150, hidden }),
    after_7b: group({ from10to11: picture(flakes, { at: [125, 84], hidden }) }, { hidden }),
    while_11: picture(slices, { at: [125, 80], hidden }),
    before_10: group({ after_7: picture(strawberry, { at: [125, 61], size: 24, hidden }) }),
    from12to13: picture(patches, { at: [125, 58], hidden }),
    student: figure(student, { at: [-255, -350], scale: 0.85 }),
    bones: picture('icon:meat-on-bone', { stands: [-60, -348], size: 70 }),
    after_13: picture('sparkles', { at: [245, 30], size: 110, hidden }),
  },
});
