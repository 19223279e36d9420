// An apprentice needs fifty heads to practise on, for nothing, and the whole city hides its hair. His master has left town at
// the news: he is the last one, up in a balloon, and cuts no better. What the first row has on its chests in the end, read
// together, tells why.

import { rect, repeat } from '../../../art/draw.ts';
import { drawing, person, type RoleName } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  type Actor,
  type Art,
  backdrop,
  carried,
  collage,
  crowd,
  figure,
  picture,
  type Standee,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { closingPhoto, findTargets, type Hideout, type Says } from './findTargets.scene.ts';

/**
 * Listed from the back row to the front, nine to a row: a head's number is its row times nine plus
 * its column, so the nurse, row 1 and column 7, is head 16. LINES, STRAYS and the tips go by this
 * number, so whoever changes places here also changes lines.
 */
const ROWS: readonly (readonly RoleName[])[] = [
  ['soldier', 'schoolgirl', 'captain', 'mother', 'worker', 'girl', 'doctor', 'woman', 'oldMan'],
  ['groom', 'bride', 'prisoner', 'maid', 'emperor', 'consort', 'clerk', 'nurse', 'farmer'],
  ['boy', 'father', 'teacher', 'athlete', 'beauty', 'policeman', 'schoolboy', 'princess', 'prince'],
  ['vampire', 'ghost', 'oldWoman', 'chef', 'boss', 'witch', 'scholar', 'servant', 'thief'],
  ['girl', 'man', 'policewoman', 'detective', 'mermaid', 'official', 'woman', 'empress', 'schoolboy'],
];
/** Things to pull over one's hair in a hurry, and what is left of it afterwards. */
const LIDS = [
  'draw:pot',
  'basket',
  'bucket',
  'draw:carton',
  'draw:lampshade',
  'draw:basin',
  'watermelon',
  'draw:pumpkin',
  'wastebasket',
];
/**
 * Taken by number modulo five. As 9 leaves 4 when divided by 5, the head straight behind another
 * has a different cut too.
 */
const CUTS = ['tuft', 'balding', 'messy', 'spiky', 'curly'] as const;
/** Each in the first row has one letter of it on his chest. */
const CONFESSION = '学徒证是我自己画的';
/**
 * Number of the leftmost head in the front row, 4 × 9. Heads 36 to 44 take the nine letters in
 * order, 36 the first and 44 the last. None of them may become a stray, as strays are returned
 * before a letter is put on.
 */
const FIRST_ROW = 36;
/**
 * Shared by plate and letter, so that they move together.
 */
const CHEST = -22;
/**
 * Picked in steps of two, (i * 2) % 5, so heads 0 to 4 get pink, green, purple, blue and blonde.
 * Cut and colour both repeat after five heads, which makes five fixed pairs, such as balding with
 * green.
 */
const COLOURS = ['pink', 'blue', 'green', 'blonde', 'purple'] as const;
/**
 * Takes a head that is already cut and lays the plate, then the letter, over it; the other way
 * round the plate would hide the letter. A number below FIRST_ROW has no letter in CONFESSION.
 */
const lettered = (who: Standee, i: number): Art => {
  const letter = drawing(() => written(CONFESSION[i - FIRST_ROW]!, -32, -32, 64, 64, '#e0322b'));
  const plate = drawing(() => rect(-34, -34, 68, 68, '#fffdf4', 16));
  return collage([who.who, 0, 0], [plate, 0, CHEST], [letter, 0, CHEST, 52]);
};
/** By who they are in the crowd, and what became of their hair. */
const LINES: Readonly<Record<number, Says>> = {
  0: ['man', '报告，敌人是把剪刀'],
  2: ['man', '我没叫，是剪刀在叫'],
  4: ['man', '安全帽扣不回去了'],
  6: ['man', '我说剪短点，没说剪没'],
  8: ['oldMan', '八十了，头发头一回扎手'],
  9: ['man', '戴锅三小时，白戴了'],
  10: ['woman', '明天结婚，头纱往哪儿别'],
  11: ['man', '我刚放出来，又想回去了'],
  13: ['man', '朕的龙头，炸毛了'],
  15: ['man', '这发型，老板能让我进门吗'],
  16: ['woman', '染的什么色，跟菜一样'],
  17: ['man', '地里的草都比这齐'],
  18: ['boy', '我妈说剪个精神点的，这是吓精神了'],
  19: ['man', '省了三十块，得躲三个月'],
  20: ['woman', '老师，这道题你剪错了'],
  21: ['man', '轻了，跑得更快了'],
  22: ['woman', '前面好看，别让我转身'],
  23: ['man', '这手艺，归不归我管'],
  24: ['boy', '明天还上学呢'],
  25: ['woman', '能把头发粘回去吗'],
  26: ['boy', '没头发垫着，王冠戴不住了'],
  27: ['man', '幸好我照不了镜子'],
  28: ['ghost', '长头发没了，以后怎么吓人'],
  29: ['oldWoman', '年轻人都这样，我也这样'],
  30: ['man', '我一共三根，他剪了两根'],
  31: ['man', '免费的，最贵'],
  32: ['woman', '现在扫把的头发都比我多'],
  33: ['man', '头可断，发型，也断了'],
  34: ['man', '我是来拿剪刀的，不是来挨剪的'],
  35: ['man', '你下手比我还狠'],
  36: ['girl', '我脖子有点沉'],
  37: ['man', '照镜子，它是反的'],
  38: ['woman', '剪刀拿反了吧'],
  39: ['man', '线索很清楚，是你剪的'],
  40: ['woman', '谁借我一把海带'],
  41: ['man', '我说修一点，他修了一片'],
  42: ['woman', '横看竖看，都不像刘海'],
  43: ['woman', '本宫要凤尾，你剪个鸡冠'],
  44: ['boy', '像不像爆米花'],
};

/** Those who have left the crowd: what they pass for, where, how a tip calls it, and their lines. */
const chimney = drawing(
  () =>
    rect(-32, 0, 64, 60, '#b5603a') +
    rect(-38, -8, 76, 16, '#8a4326', 3) +
    repeat(4, i => rect(i % 2 ? -28 : 2, 14 + i * 11, 26, 7, '#cf7b52')),
);
/**
 * Keyed by head number. These are just the numbers that LINES leaves out, since a stray brings its
 * own line as the last two entries. Whoever is added here leaves a gap in the row, and the tips
 * for those to the right count one less.
 */
const STRAYS: { readonly [i: number]: readonly [Art, readonly [number, number], string, ...Says] } = {
  1: [
    collage(['pumpkin', 0, 0, 100], ['sweat', -40, 34, 34, 90]),
    [150, -625],
    '冒汗的南瓜',
    'girl',
    '旁边那位，你是真的呀',
  ],
  3: [
    collage(['bin', 0, 0, 104], ['icon:high-heeled-shoe', 58, -34, 40]),
    [-310, -640],
    '旁边掉了鞋的垃圾桶',
    'woman',
    '别说，头轻了二斤',
  ],
  5: [
    collage(['carton', 0, 0, 106], [drawing(() => written('里面没人', -46, -12, 92, 24, '#b3343f')), 0, -14]),
    [-215, -545],
    '写着“里面没人”的纸箱',
    'girl',
    '我妈认不出我了，快递也不收',
  ],
  7: [
    collage(['mop', 0, 0, 130, 45], ['icon:ribbon', 14, 34, 40]),
    [334, -630],
    '扎蝴蝶结的拖把',
    'woman',
    '装拖把都没躲过，头发太像了',
  ],
  12: [
    collage(['icon:postbox', 0, 0, 104], ['icon:glasses', 0, 12, 74]),
    [62, -648],
    '戴眼镜的邮筒',
    'woman',
    '我只收信，不收剪刀',
  ],
  14: [
    collage(['hairpin', 10, 36, 56, 20], [chimney, 0, 0]),
    [-218, 318],
    '插着发簪的烟囱',
    'woman',
    '本宫都上房了，你还有梯子',
  ],
};

/** Those who have left the row aren't counted. */
const numberInRow = (i: number) =>
  Array.from({ length: (i % 9) + 1 }, (_, c) => i - c).filter(one => !STRAYS[one]).length;

/** Some are up on a roof. */
const isHigh = ([, y]: readonly [number, number]) => y > 0;

/** Hats go first. */
const NO_HATS = {
  hat: { look: 'freckles', hidden: true },
  crown: { look: 'freckles', hidden: true },
  veil: { look: 'freckles', hidden: true },
  wreath: { look: 'freckles', hidden: true },
  cap: { look: 'freckles', hidden: true },
} as const;

/**
 * The crowd as a flat list of 45, head0 to head44. The names must be built as in dressed(),
 * because they are the keys by which a target finds its looks there.
 */
const named = ROWS.flatMap((row, r) => row.map((_, i) => ({ name: `head${r * 9 + i}`, i: r * 9 + i })));
/**
 * Lays out the whole crowd in one state, hiding or shorn, and gives each figure by its name. Both
 * states go through the same rows and the same depth and width, so a head can be swapped for its
 * shorn self by name.
 */
const dressed = (isCut: boolean) =>
  crowd(
    ROWS.map((row, r) =>
      Object.fromEntries(
        row.map((role, c): [string, Actor] => {
          const i = r * 9 + c;
          // As 4 and 9 have no common factor, the nine heads of a row wear nine different lids: 0
          // the pot, 1 the lampshade, 2 the wastebasket. The next row repeats them column by
          // column, but mirrored, as adding nine turns odd into even.
          const lid = {
            icon: LIDS[(i * 4) % LIDS.length]!,
            at: 'head',
            size: 170,
            dy: 74,
            flip: i % 2 === 1,
            z: 95,
          } as const;
          // The roles' own headgear is hidden in both states: at first it would be in the way of
          // the lid, and afterwards of the new hair.
          const looks = isCut
            ? { mood: 'shocked', hair: CUTS[i % 5]!, hairColor: COLOURS[(i * 2) % 5]!, slots: NO_HATS }
            : { mood: 'scared', slots: { ...NO_HATS, lid } };
          return [`head${i}`, person(role, looks as never) as Actor];
        }),
      ),
    ),
    { back: [-10, 0.27], front: [-440, 0.38], width: 730 },
  ) as Readonly<Record<string, Standee>>;
/**
 * Built once, when the module loads. From the first come the place, the size and the look in
 * hiding, from the second just the shorn look.
 */
const [before, after] = [dressed(false), dressed(true)];

/**
 * The order gives the names home0 to home3, which the level reveals one by one when the shutters
 * open. Another member needs a name there as well, or stays hidden.
 */
const FAMILY = ['father', 'mother', 'girl', 'boy'] as const;
/**
 * Spreading false adds nothing, so before the cut they keep the hair of their role.
 */
const atHome = (role: RoleName, isCut: boolean) =>
  standee(person(role, { mood: isCut ? 'shocked' : 'scared', ...(isCut && { hair: 'tuft', hairColor: 'pink' }) }), 0.2);
/**
 * Man and balloon keep their offsets in both states, so only his mood and hair change when he is
 * found.
 */
const balloonist = (isCut: boolean) =>
  collage(
    [
      standee(person('oldMan', { mood: isCut ? 'shy' : 'smug', wears: 'suit', hair: isCut ? 'none' : 'slick' }), 0.2),
      0,
      -52,
    ],
    ['hotAirBalloon', 0, 0, 200],
  );
/** What the window and the chimney belong to. */
const house = drawing(() => rect(-124, -262, 248, 262, '#ecd3bd') + rect(-134, -266, 268, 16, '#a8644a', 4));
/**
 * The opening is 200 by 120 around [-240, 232], so its lower edge is at 232 - 60 = 172, where the
 * family stands. Their places, -312 to -168 in steps of 48, are centred on the same -240, and the
 * box for the shutters is three larger on every side. Move one and the others have to follow.
 */
const frame = drawing(() => rect(-110, -70, 220, 140, '#6d4b8a', 8) + rect(-100, -60, 200, 120, '#ffe7a8', 4));

/** Smaller than usual, or it would hide the first row's heads. */
const { closing: shorn } = closingPhoto([
  standee(person('clerk', { wears: 'overalls', hair: 'balding', hairColor: 'pink', mood: 'shocked' }), 0.54),
  0,
  0,
]);

/**
 * The title's fifty are 45 heads, four at home and the pilot. The names of targets, lines and
 * boxes are also used by the level and by the play that wins it, so rename them together.
 */
export default findTargets({
  id: 27748,
  name: '五十人躲全城',
  title: '给50个人免费理发',
  levelType: '找茬',
  TimerNum: 480,
  view: { at: [-20, -200], width: 640 },
  unseen: 'plain',
  bubbles: {
    he: { at: [-40, -480], who: 'heSk', voice: 'boy' },
    master: { at: [-60, 250], tail: 'right', who: 'pilot', voice: 'oldMan' },
  },
  lines: {
    start: ['he', '免费理发，就差五十个头'],
    start_2: ['he', '师傅一听，连夜出远门了'],
    home: ['he', '一家四口，省得我跑了'],
    last: ['he', '四十九个了，师傅出门能有多远'],
    win: ['he', '师傅，您咋也剪这样'],
    win_2: ['master', '画得真像，我那张是萝卜刻的'],
  },
  vain: {
    realPumpkin: ['he', '这个是真南瓜，我已经剪过了'],
    heSk: ['he', '我的头留着，等师傅给我剪'],
    shutters: ['he', '关得这么严，家里准有头'],
  },
  picture: {
    street: picture(backdrop('street')),
    house: picture(house, { stands: [-240, 58] }),
    frame: picture(frame, { at: [-240, 232] }),
    realPumpkin: picture('pumpkin', { stands: [250, -620], size: 92 }),
  },
  targets: {
    ...(Object.fromEntries(
      named.map(({ name, i }): [string, Hideout] => {
        // Strays have an entry here too, but none of these three values is used for them.
        const { who, at, size } = before[name]!;
        // Undefined for a stray, and spreading that adds no key.
        const says = LINES[i] && { says: LINES[i] };
        const stray = STRAYS[i];
        if (stray) {
          // What remains after the first three is the voice and the words, the same pair as in
          // LINES: for head 12 it is 'woman' and her sentence about letters.
          const [what, stands, where, ...line] = stray;
          // Only head 14, at a height of 318, is up on a roof and gets 0.7. The others stand at
          // -545 or lower, nearer than the front row, and get 1.4.
          const foundAt = { stands, scale: isHigh(stands) ? 0.7 : 1.4 };
          // The disguise gives way to the shorn figure of the same number, on the same spot.
          return [name, { what, found: after[name]!.who, place: { stands }, foundAt, tip: toTap(where), says: line }];
        }
        // The tip counts only those still in the row. Head 13 is in the fifth column of row 2, but
        // head 12 has left, so it is called the fourth from the left.
        return [
          name,
          {
            what: who,
            found: i < FIRST_ROW ? after[name]!.who : lettered(after[name]!, i),
            place: { stands: at },
            size,
            tip: toTap(`从上数第${Math.floor(i / 9) + 1}排左起第${numberInRow(i)}个人`),
            ...says,
          },
        ];
      }),
    ) as { readonly [N in `head${0 | 1}`]: Hideout }),
    ...(Object.fromEntries(
      FAMILY.map((role, i): [string, Hideout] => [
        `home${i}`,
        {
          what: atHome(role, false),
          found: atHome(role, true),
          place: { stands: [-312 + i * 48, 172] },
          size: [48, 110],
          tip: i === 0 ? '长按左边楼上的窗户，|点击窗户里的人' : '点击窗户里的人',
          hidden: true,
        },
      ]),
    ) as { readonly [N in `home${0 | 1 | 2 | 3}`]: Hideout }),
    pilot: {
      what: balloonist(false),
      found: balloonist(true),
      place: { at: [100, 200] },
      tip: '拖开云，|点击热气球上的人',
      says: ['master', '我都飞天上了，你还追'],
      cover: {
        what: carried('cloud', { at: [100, 204], size: 230 }),
        gesture: 'carry',
      },
    },
  },
  boxes: { shutters: touched('shutters', { at: [-240, 232], size: [206, 126] }) },
  front: {
    closing: { ...shorn, place: { ...shorn.place, at: [0, -6], scale: 0.8 } },
    heSk: figure(
      person('clerk', {
        wears: 'overalls',
        hair: 'none',
        mood: 'joy',
        slots: {
          tool: { icon: 'scissors', at: 'handRight', size: 120 },
          before_win: { hair: 'spiky', color: 'blonde' },
          after_win: { hair: 'balding', color: 'pink', hidden: true },
        },
        acts: { at_win: { motion: 'idle', mood: 'shocked' } },
      }),
      { at: [-80, -665], scale: 0.44 },
    ),
  },
});
