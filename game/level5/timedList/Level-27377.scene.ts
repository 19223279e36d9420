// Twelve moments of 《半饱宫》, and what was said then has become a proverb. Seventeen lines are there; five of them nobody ever
// said, as nobody has ever been full there. The key that is missed in the first falls out of a sleeve in the last, and the extra dish is what the emperor has bitten
// off his petition.

import { dot, line, oval, path, rect, repeat } from '../../../art/draw.ts';
import {
  animal,
  type BackdropName,
  COVERED,
  drawing,
  drawProp,
  type PropName,
  person,
  type Recipe,
} from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  area,
  backdrop,
  collage,
  component,
  type Frame,
  figure,
  fitted,
  fullLength,
  group,
  type LevelScene,
  picture,
  SHELF,
  shelf,
  story,
  touched,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { inTurn, toPress } from '../../stagecraft/tipWords.ts';
import { type Courtier, courtier, mealOf } from './palace.scene.ts';

/**
 * A blank sheet with a brown rim, on which both the doctor's recipe and the painter's picture are
 * laid. The second function gives the box that the drawing fills, so it has to grow along with the
 * shapes.
 */
const paper = drawing(
  () => rect(0, 0, 150, 180, '#e0b878', 6) + rect(4, 4, 142, 172, '#fffaf0', 4),
  () => ({ x: 0, y: 0, width: 150, height: 180 }),
);
/** A petition to the throne, without the corner that looked like a biscuit. */
const petition = drawing(
  () =>
    path('M0 0H84Q82 18 98 20Q98 38 116 38Q116 56 140 58V180H0z', '#fffaf0', 'stroke="#c0392b" stroke-width="6"') +
    ['24,26,0 24,152,0', '50,26,0 50,130,0', '76,40,0 76,152,0', '102,66,0 102,140,0']
      .map(column => line(column, '#57508a', 7))
      .join(''),
  () => ({ x: -3, y: -3, width: 146, height: 186 }),
);
/** Porridge, with that corner in it. */
const extraDish = drawing(
  () =>
    oval(130, 86, 126, 44, '#1f7fc4') +
    oval(130, 84, 112, 35, '#fff8e6') +
    path(
      'M96 8Q98 26 116 28Q116 46 136 48Q138 66 160 70L176 92L206 16z',
      '#fffaf0',
      'stroke="#c0392b" stroke-width="6" stroke-linejoin="round"',
    ) +
    line('150,24,0 144,44,0', '#57508a', 7) +
    line('176,28,0 166,66,0', '#57508a', 7) +
    path('M18 84Q30 119 130 119T242 84L256 86Q246 190 170 200H90Q14 190 4 86z', '#2f9be0') +
    rect(88, 194, 84, 16, '#1f7fc4', 6),
  () => ({ x: 0, y: 0, width: 260, height: 212 }),
);
/**
 * Seven crumbs, 22 apart, scattered by sums and not by chance, so they come out the same at each
 * drawing: (i * 17) % 26 gives the heights 0, 17, 8, 25, 16, 7 and 24, and the radius goes 5, 7, 9
 * and round again. The box starts at -9, the largest radius, so no crumb sticks out of it.
 */
const crumbs = drawing(
  () => [0, 1, 2, 3, 4, 5, 6].map(i => dot(i * 22, (i * 17) % 26, 5 + (i % 3) * 2, '#c9853a')).join(''),
  () => ({ x: -9, y: -9, width: 150, height: 44 }),
);
/**
 * Three overlapping dots in the very colour of the paper's inner sheet. Over the flatbread they
 * look like a piece that is gone, but only while the two colours agree and the bite comes after
 * the bread in the collage.
 */
const bite = drawing(
  () => dot(0, 0, 17, '#fffaf0') + dot(20, 14, 15, '#fffaf0') + dot(-16, -16, 15, '#fffaf0'),
  () => ({ x: -32, y: -32, width: 68, height: 62 }),
);
/** A hearth of clay with two pans, and a window by night. */
const palaceKitchen = drawing(
  () =>
    rect(COVERED.x, COVERED.y, COVERED.width, COVERED.height, '#ead9bd') +
    repeat(4, i => rect(60 + i * 210, COVERED.y, 26, 480 - COVERED.y, '#b98556')) +
    rect(COVERED.x, 470, COVERED.width, 22, '#9a6a40') +
    rect(36, 540, 190, 190, '#8a5a34', 8) +
    rect(50, 554, 162, 162, '#2c3266', 4) +
    dot(168, 604, 24, '#ffe9a8') +
    rect(127, 554, 8, 162, '#8a5a34') +
    rect(50, 631, 162, 8, '#8a5a34') +
    rect(COVERED.x, 935, COVERED.width, COVERED.y + COVERED.height - 935, '#b39a80') +
    rect(300, 770, 470, 175, '#c2653f') +
    rect(290, 756, 480, 26, '#8f452a', 8) +
    [410, 630]
      .map(
        x =>
          oval(x, 756, 84, 20, '#3b3a48') + rect(x - 40, 856, 80, 89, '#5a2a1e', 30) + oval(x, 920, 24, 20, '#ffa928'),
      )
      .join(''),
  () => COVERED,
);
/**
 * Puts people side by side at full length, 96 apart: the first at x 0, the second at 96. The as
 * const makes each entry a tuple of fixed length; without it the map would yield loose arrays of
 * mixed values.
 */
const crowd = (...all: readonly Actor[]): Art =>
  collage(...all.map((who, i) => [fullLength(who), i * 96, 190, 380] as const));
/**
 * The paper comes first, so the meat lies on top of it. With 110 against 180 a margin of sheet
 * stays in view.
 */
const recipe = collage([paper, 0, 0, 180], ['icon:meat-on-bone', 0, 0, 110]);

/**
 * Worn by the soldiers and, spread into the slots beside his cape, by the general in inScene, so a
 * change here dresses them both.
 */
const ARMOUR = { armour: { icon: 'draw:armour', at: 'chest', size: 190, dy: 10 } } as const;
/**
 * One recipe that the general's row hands to crowd twice, which is why his two men look alike.
 */
const SOLDIER = person('man', { hair: 'topknot', wears: 'scholar', color: 'brown', mood: 'cry', slots: ARMOUR });

/** Beside them is who or what is spoken of, if not their usual food. */
const MOMENTS: readonly (readonly [
  who: Courtier,
  where: BackdropName | 'palaceKitchen',
  what: string,
  line: string,
  by?: Art,
])[] = [
  ['皇后', 'palaceKitchen', '半夜，皇上来借厨房钥匙', '嘘，本宫说梦话呢', crowd(courtier('皇上'))],
  ['皇上', 'palace', '奏折少了一个角', '写得真香，朕品了品', petition],
  [
    '太后',
    'bedroom',
    '枕头底下掉出月饼渣',
    '梦见中秋了，没忍住',
    collage(['pillow', 0, 16, 150], [crumbs, 0, -34, 130]),
  ],
  ['馒公公', 'palaceKitchen', '说好只尝一口，锅空了', '中间没换气', drawProp('pot', { open: 1 })],
  [
    '辣常在',
    'weddingRoom',
    '冬天，大家都挤在她屋里',
    '臣妾就打了个嗝',
    collage(
      [
        crowd(person('consort', { color: 'sky', mood: 'cold' }), person('consort', { color: 'white', mood: 'cold' })),
        0,
        0,
      ],
      ['icon:hot-pepper', -122, -152, 80],
      ['icon:hot-pepper', -76, -156, 70, 30],
    ),
  ],
  ['柠答应', 'park', '皇上又翻了别人的牌子', '没事，就是牙软了'],
  [
    '画师',
    'palace',
    '画的大饼少了一口',
    '外行，这叫留白',
    collage([paper, 0, 0, 180], ['icon:flatbread', 0, 0, 124], [bite, 46, 42]),
  ],
  ['刺客', 'palaceKitchen', '在御膳房被抓住了', '别误会，我来杀鸡的'],
  ['太医', 'hospital', '药方上画着一块肉', '一日三次，趁热', recipe],
  ['御猫', 'palaceKitchen', '它刚说宫里没耗子，虾没了', '查，使劲查', drawProp('plate')],
  ['将军', 'meadow', '打了胜仗，全军都在哭', '赢了，敌军也没带饭', crowd(SOLDIER, SOLDIER)],
  ['粥嫔', 'palace', '皇上说，今晚给她加菜', '求求了，别又是粥'],
];
/** They aren't alone. */
const PEOPLE: readonly Courtier[] = ['皇后', '辣常在', '将军'];
/**
 * These come after the twelve real lines in LINES and so get the ids 13 to 17 by their order here.
 * The replies to a wrong pick count on that: the third one, which blames the rodents, is 15 and
 * has replies such as not2_15 and not10_15, while the other four share one reply in all moments.
 * In another order the replies would land on the wrong cards.
 */
const NEVER_SAID = [
  '撑着了，扶朕一把',
  '本宫饱了，都撤下吧',
  '冤枉，是耗子干的',
  '吃不下，赏你们了',
  '别加了，臣妾饱了',
] as const;

/** Things lie near the wall, people stand in front of them. */
const beside = (what: Art | PropName, isPeople: boolean) => {
  // People get more room than things, 490 against 150. The result is needed twice, as the size of
  // the picture and for finding its middle.
  const size = fitted(what, isPeople ? 490 : 150);
  // A picture is placed by its middle, so half its height is added to the line it is to stand on:
  // -390 for people, -330 for things. A pot that comes out 150 high gets its middle at -330 + 75 =
  // -255. The closed pot and the open one of the last moment therefore share one ground line,
  // whatever their heights.
  return picture(what, { at: [isPeople ? 190 : 210, (isPeople ? -390 : -330) + size[1] / 2], size });
};

/**
 * The ground for one line of the list. The frame drawn in chosen has the same box of 212 by 138,
 * so it falls exactly on this card's edge; resize both together, and the text, which gets 196 by
 * 100 inside.
 */
const card = drawing(
  () => rect(0, 0, 212, 138, '#c98a52', 20) + rect(6, 6, 200, 126, '#fffaf0', 15),
  () => ({ x: 0, y: 0, width: 212, height: 138 }),
);
/** Round the one that is chosen. */
const chosen = drawing(
  () => rect(4, 4, 204, 130, 'none', 17, 'stroke="#ff9f1c" stroke-width="9"'),
  () => ({ x: 0, y: 0, width: 212, height: 138 }),
);
/**
 * The strip at y 330 that tells what happened in a moment. Its words get 450 by 60, which keeps
 * them clear of the brown rim of this 480 by 84 board.
 */
const caption = drawing(
  () => rect(0, 0, 480, 84, '#7a3d28', 18) + rect(5, 5, 470, 74, '#fff3d6', 14),
  () => ({ x: 0, y: 0, width: 480, height: 84 }),
);
/**
 * Breaks a line after its first comma, since replace with a plain string changes one match and no
 * more. 外行，这叫留白 goes on two rows, and 中间没换气, which has no comma, stays on one.
 */
const inTwo = (text: string) => text.replace('，', '，\n');
/** The victorious general is in tears, and the last lady can fold her hands. */
const inScene = (who: Courtier): Actor =>
  who === '将军'
    ? person('man', {
        hair: 'topknot',
        wears: 'scholar',
        color: 'red',
        mood: 'cry',
        slots: { cape: { look: 'cape' }, ...ARMOUR },
      })
    : courtier(who);
/**
 * Takes the place of courtier's cat in the tenth moment, where it is shown as a moving figure at
 * scale 1.3 and not as a still picture.
 */
const washing = animal('cat', { mood: 'smug', acts: { animation: 'coverEyes' } });
/**
 * Adds one more animation to those the lady has already. Both spreads build new objects, so the
 * recipe that courtier gave is left as it was. The level class plays this animation by the name
 * praying; rename it in both places or she won't fold her hands.
 */
const praying = (who: Courtier): Actor => {
  const lady = courtier(who) as Recipe;
  return { ...lady, animations: { ...lady.animations, praying: { motion: 'pray', mood: 'worried' } } } as Actor;
};

/** The next right one is always among the first three, and the others tempt. */
const LINES = [...MOMENTS.map(([, , , line]) => line), ...NEVER_SAID];
/**
 * Written as line ids, which count from 1, and turned into indexes for LINES, which count from 0.
 * As a line leaves the row when it has been used, the start of the row moves along: with 1, 2 and
 * 3 gone it opens 14, 5, 4, so the fourth line comes third, behind two wrong ones.
 */
const order = [14, 1, 3, 2, 5, 4, 7, 6, 9, 8, 15, 10, 12, 11, 17, 13, 16].map(id => id - 1);

/**
 * Many of the parts get their names from Object.fromEntries, and the compiler can't tell such
 * names one by one. The row of choices is therefore named here by itself, as the level class looks
 * it up directly.
 */
type Parts = Frame<never> & Items & { readonly choices: Item };

export default withParts<LevelScene<Parts, string>>(
  story({
    id: 27377,
    name: '娘娘金句大赏',
    title: '选出当时那句话',
    levelType: '搞笑',
    teller: 'woman',
    view: {
      at: [0, -80],
      width: 740,
      of: {
        kitchen: picture(palaceKitchen),
        her: picture(fullLength(courtier('皇后')), { at: [0, -86], size: fitted(fullLength(courtier('皇后')), 310) }),
      },
    },
    bubbles: {},
    vain: {
      lady: ['', '她手攥得可紧了'],
      key: ['', '钥匙有了，先求两句再开'],
      after_sleeve: { before_win: ['', '钥匙有了，先求两句再开'] },
      before_win: ['', '锅锁着呢，钥匙在谁手里'],
    },
    messageAt: [0, 220],
    lines: {
      start: ['', '《半饱宫》金句，你会背几句'],
      wrong1: ['', '当时说的可不是这句'],
      wrong2: ['', '台词不对，导演喊停'],
      pose: ['', '锅锁着呢，光求没用'],
      ...Object.fromEntries(
        MOMENTS.flatMap((_, i) => [13, 14, 16, 17].map(id => [`not${i + 1}_${id}`, ['', '这叫半饱宫，谁饱过呀']])),
      ),
      ...Object.fromEntries([2, 4, 7, 8].map(i => [`not${i}_15`, ['', '御猫说了，宫里没耗子']])),
      not2_7: ['', '奏折是写的，又不是画的'],
      not4_5: ['', '他可不敢自称臣妾'],
      not7_2: ['', '他敢自称朕，早没头了'],
      not10_15: ['', '它自己说的，宫里没耗子'],
      sleeve: ['', '咣当，袖子里掉出个啥'],
      ...Object.fromEntries(MOMENTS.map(([, , , line], i) => [`${i + 1}`, ['', line]])),
      win: ['', '开锅，看看皇上给加了啥'],
      win2: ['', '还是粥，加了他没啃动的奏折'],
    },
    data: {
      rows: MOMENTS.map(([, , , line], i) => ({
        id: i + 1,
        tips: inTurn(i === MOMENTS.length - 1 ? '长按粥嫔' : '', toPress(line)),
      })),
    },
    game: {
      bg: group(
        Object.fromEntries(
          MOMENTS.map(([who, where, what, , by], i) => [
            `scene${i + 1}`,
            group(
              {
                [`where${i + 1}`]: picture(where === 'palaceKitchen' ? palaceKitchen : backdrop(where)),
                ...(i === MOMENTS.length - 1 && {
                  peeps: picture('icon:old-key', { at: [50, -244], size: 70, angle: 45 }),
                }),
                [`who${i + 1}`]:
                  i === MOMENTS.length - 1 || who === '御猫'
                    ? figure(who === '御猫' ? washing : praying(who), {
                        at: [-40, -400],
                        scale: who === '御猫' ? 1.3 : 0.88,
                      })
                    : picture(fullLength(inScene(who)), {
                        at: [PEOPLE.includes(who) ? -140 : -40, -150],
                        size: fitted(fullLength(inScene(who)), 500),
                      }),
                ...(i === MOMENTS.length - 1
                  ? {
                      before_win: group({
                        pot: beside('pot', false),
                        lock: picture('icon:locked', { at: [210, -290], size: 76 }),
                        key: picture('icon:old-key', { at: [84, -376], size: 84, hidden: true }),
                      }),
                      after_win: group(
                        {
                          open: beside(drawProp('pot', { open: 1 }), false),
                        },
                        { hidden: true },
                      ),
                      after_win2: group({ dish: picture(extraDish, { at: [244, -284], size: 230 }) }, { hidden: true }),
                    }
                  : { [`by${i + 1}`]: beside(by ?? (mealOf(who) as PropName), PEOPLE.includes(who)) }),
                [`what${i + 1}`]: picture(
                  caption,
                  { at: [0, 330] },
                  { text: words(what, { letters: 34 }, { size: [450, 60] }) },
                ),
              },
              { hidden: i > 0 },
            ),
          ]),
        ),
      ),
      things: group({ after_11: group({ lady: touched([240, 460], { at: [-40, -140] }) }, { hidden: true }) }),
      shelf,
      choices: area(
        [SHELF.width, SHELF.height],
        { at: [0, SHELF.cards], has: [component('ScrollView', { horizontal: true })] },
        {
          content: group(
            Object.fromEntries(
              order.map(i => [
                `line${i + 1}`,
                picture(
                  card,
                  {},
                  {
                    chosen: picture(chosen, { hidden: true }),
                    text: words(inTwo(LINES[i]!), { letters: 24, lineHeight: 38 }, { size: [196, 100] }),
                  },
                ),
              ]),
            ),
            { size: [0, SHELF.height], has: [component('Layout', { spacingX: 12, padding: 18 })] },
          ),
        },
      ),
    },
  }),
);
