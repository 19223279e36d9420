// Two women dress for the registry office: one gets divorced there, the
// other one married, and it is the same man. Then they compare notes.

import { dot } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

/**
 * Lets slots take the flag by shorthand, as in `{ ...paper, hidden }`, which makes a hidden copy
 * of a thing that is elsewhere in plain view.
 */
const hidden = true;
/**
 * Used three times in step 4: for the wall and for each of the two women, since either can end up
 * with the shirt. One object keeps all three alike.
 */
const SHIRT = { color: '#f3f5ff', collar: '#c3cfea', buttons: '#a9b6d6', sleeve: 'long' } as const;
/**
 * Three dots on top of each other, and the order matters: the white one of 14 covers all but a
 * thin rim of the grey one of 16, and the small glint comes last, up and to the left of the
 * middle.
 */
const pearl = (x: number) => dot(x, 0, 16, '#b9b3cc') + dot(x, 0, 14, '#ffffff') + dot(x - 5, -5, 4, '#e3e0f0');
/**
 * The pair as the wall shows it. The second function gives the frame, from -70 to 70 across and
 * -50 to 50 down, so pearls at -34 and 34 sit evenly around its middle.
 */
const pearls = drawing(
  () => pearl(-34) + pearl(34),
  () => ({ x: -70, y: -50, width: 140, height: 100 }),
);
/**
 * One pearl for one ear, so step 3 puts on two of them, with dx -57 and 57. They are worn apart
 * from the wall's pair, whose gap wouldn't fit the face.
 */
const inEar = (dx: number) => ({ icon: drawing(() => pearl(0)), at: 'face', size: 17, dx, dy: 24 }) as const;
/**
 * A whole dress, so the step that puts it on hides the trousers, the pyjama top and also 白衬衫. That
 * last one is the title of the shirt's wall in step 4, used here as a name, so renaming that wall
 * means changing both lists of `hides` too.
 */
const GOWN = { color: 'wine', sleeve: 'none', neck: 'strap', length: 0.95, flare: 46 } as const;
/**
 * Covers only the lower half, so it hides `kuzi` and leaves whatever is on top. On the right way
 * the short-haired one wears it with the white shirt from the step before.
 */
const SKIRT = { color: 'green', print: 'flowers', printColor: 'white', length: 0.7, flare: 24 } as const;
/**
 * The pyjamas are slots and not the base clothes, so that later steps can hide the halves one at a
 * time. Whoever spreads this and then writes `slots` replaces the whole object, and has to spread
 * `home.slots` again or the pyjamas are gone. The woman `a1` adds no slots and gets them as they
 * are.
 */
const home = {
  wears: 'nothing',
  shoes: 'slippers',
  slots: {
    kuzi: { wear: 'trousers', color: 'sky', print: 'dots', ease: 5 },
    yifu: { wear: 'top', color: 'sky', print: 'dots', sleeve: 'long', loose: 0.6 },
  },
} as const;
/**
 * Spread into each of her figures, in the preview, in the opening and in `people`, so she is the
 * same woman throughout. She comes first in `people`, and `first` in a step says which side is
 * right for her.
 */
const she = { hair: 'bob', hairColor: 'red' } as const;
/**
 * The other one, second in `people`. She gets what `first` leaves over: when it is 'left', the
 * right wall is hers.
 */
const wife = { hair: 'wavy', hairColor: 'black' } as const;
/**
 * At the office this is in the wife's left hand under the name before_won, and a divorce
 * certificate in the same hand takes over as after_won. The losing acts hide the paper by that
 * name, so the name can't change alone.
 */
const paper = { icon: 'page-facing-up', at: 'handLeft', size: 90 } as const;

/**
 * Both women wait at x -660 and `goes` brings them on in turn. At won the wife takes x 60, beside
 * the man, at won_3 she leaves, and at won_4 the other one steps into the same place. Each slaps
 * him there, and his marks follow as after_won_2 and after_won_4. The taxi must stay `che`, since
 * the level's class finds it by that name and lets people board on next_8, 18_2 and 28_2. The
 * hallways in map2 lie over the street, so it isn't seen before the last wall.
 */
export default pairStoryScene({
  id: 27641,
  name: '离婚也要美着去',
  title: '让长头发的她最美',
  levelType: '变美',
  view: {
    at: [0, -150],
    width: 700,
    of: {
      street0: picture(backdrop('street')),
      a0: figure(person('woman', { ...she, wears: 'blouseAndSkirt', mood: 'worried' }), { at: [-140, -560] }),
      b0: figure(person('woman', { ...wife, wears: 'evening', mood: 'smug', slots: { zhi: paper } }), {
        at: [140, -560],
      }),
    },
  },
  calls: '短头发的她',
  people: [
    person('woman', {
      ...home,
      ...she,
      slots: {
        ...home.slots,
        after_won: { ...paper, hidden },
        after_lost_2: { icon: 'draw:certificate', drawn: { wedding: 1 }, at: 'handRight', size: 110, hidden },
      },
      acts: {
        at_won_3: { motion: 'handsOnHips', mood: 'angry' },
        at_won_4: { motion: 'slap', mood: 'angry' },
        at_lost_2: { motion: 'happy', mood: 'joy' },
      },
    }),
    person('woman', {
      ...home,
      ...wife,
      slots: {
        ...home.slots,
        before_won: paper,
        after_won: { icon: 'draw:certificate', drawn: { divorce: 1 }, at: 'handLeft', size: 110, hidden },
        zang: { look: 'dirty' },
      },
      acts: {
        at_won: { motion: 'handsOnHips', mood: 'smug' },
        at_won_2: { motion: 'slap', mood: 'smug' },
        at_won_3: { motion: 'walk', mood: 'smug' },
        at_lost: { pose: 'kneel', motion: 'still', mood: 'cry', hides: ['before_won'] },
        at_lost_2: { pose: 'kneel', motion: 'still', mood: 'cry', hides: ['before_won'] },
      },
    }),
  ],
  bubbles: {
    talk1: { at: [-160, 0], who: ['a1', 'nv1'] },
    talk2: { at: [160, 0], who: ['b1', 'nv2'], tail: 'right' },
    talk3: { at: [40, 0], who: 'end2' },
    talk5: { at: [-150, 0], mood: 'angry', who: 'end1' },
    talk6: { at: [-190, -25], who: 'end1' },
    talk4: { at: [0, -190], who: 'end2', tail: 'right', mood: 'sad' },
    nan_talk: { at: [250, 20], tail: 'right' },
  },
  goes: {
    '8_1': { che: [120, -450] },
    '18_1': { role1: [-640, -540], che: [180, -450] },
    '28_1': { che: [180, -450] },
    // The divorced one goes, and the other one is next.
    won: { end2: [60, -560], end1: [-180, -560] },
    won_3: { end2: [-660, -560] },
    won_4: { end1: [60, -560] },
    lost_2: { end1: [-190, -560] },
  },
  lines: {
    begin: ['talk2', '明天去离婚，我得美着去'],
    begin_2: ['talk1', '巧了，我明天去结婚'],
    // Whoever has the taxi to herself speaks out of it.
    '18_2': ['', '师傅，就我一个，快点'],
    '28_1': ['', '师傅，就我一个，快点'],
    '28_2': ['talk2', '哎，拼一个呀，我也去'],
    won: ['talk3', '协议签好了，房子归我'],
    won_2: ['talk3', '这一下，算利息'],
    won_3: ['talk5', '你不是说，你没结过婚吗'],
    won_4: ['nan_talk', '那咱俩这证，还办不办'],
    lost: ['talk4', '早知道擦个口红再来'],
    lost_2: ['talk6', '姐，证我先领了'],
  },
  steps: [
    {
      asks: '今晚干点啥，明天脸上都看得出来',
      left: ['通宵麻将', 'icon:mahjong-red-dragon', { look: 'eyeBags' }],
      right: ['美容觉', 'eyeMask'],
      first: 'left',
      says: ['胡了一宿，眼圈也糊了', '睡足八小时，离婚才有劲'],
      wrong: ['睡得真香，梦见他了', '打一宿，赢了二百，输了脸'],
    },
    {
      asks: '脸怎么弄，一个洗，一个盖',
      left: ['热水澡', 'icon:shower', { first: {}, second: { hides: ['zang'] } }],
      right: ['厚粉底', 'compact', { look: 'makeup' }],
      first: 'right',
      says: ['用了半盒粉，够炸一锅鸡', '洗干净了，镜子都往前凑'],
      wrong: ['水太烫，出来红得像虾', '灰上抹粉，和成泥了'],
    },
    {
      asks: '头上和耳朵上，新娘的要喜气',
      left: ['大蝴蝶结', 'icon:ribbon', { look: 'bowHat', color: 'red' }],
      right: ['珍珠耳环', pearls, [inEar(-57), inEar(57)]],
      first: 'left',
      says: ['像个礼物，就差张快递单', '一边一颗，他当年还欠我一颗'],
      wrong: ['耳朵疼，婚还没结先扎俩眼', '戴上它，他以为我来送礼'],
    },
    {
      asks: '上身，有一位要照红底的相',
      left: [
        '白衬衫',
        outfit('top', SHIRT),
        {
          first: { shows: { wear: 'top', ...SHIRT }, hides: ['yifu'] },
          second: { shows: { wear: 'top', ...SHIRT }, hides: ['yifu'] },
        },
      ],
      right: ['大披肩', drawProp('cloak', { color: 'gold' }), { look: 'cape', color: 'gold' }],
      first: 'left',
      says: ['民政局让穿白的，好拍照', '一甩，半条街给我让路'],
      wrong: ['披肩太长，公交夹住了', '穿这个，像来办业务的'],
    },
    {
      asks: '下身，一个省布，一个费布',
      left: [
        '晚礼服',
        outfit('dress', GOWN),
        {
          first: { shows: { wear: 'dress', ...GOWN }, hides: ['kuzi', 'yifu', '白衬衫'] },
          second: { shows: { wear: 'dress', ...GOWN }, hides: ['kuzi', 'yifu', '白衬衫'] },
        },
      ],
      right: [
        '碎花裙',
        outfit('skirt', SKIRT),
        {
          first: { shows: { wear: 'skirt', ...SKIRT }, hides: ['kuzi'] },
          second: { shows: { wear: 'skirt', ...SKIRT }, hides: ['kuzi'] },
        },
      ],
      first: 'right',
      says: ['三十九包邮，反正照片不照腿', '结婚都没舍得穿这么好'],
      wrong: ['礼服借的，下午得还', '这裙子，我妈也有一条'],
    },
    {
      asks: '鞋，一个急着排队，一个要他听见',
      hides: ['shoes'],
      left: ['布鞋', drawProp('clothShoes', { color: 'green' }), { shoes: 'flats', color: 'green' }],
      right: ['高跟鞋', drawProp('highHeel', { color: 'red' }), { shoes: 'heels', color: 'red' }],
      first: 'left',
      says: ['跑得快，好早点排队', '嗒，嗒，嗒，他听见就得慌'],
      wrong: ['鞋跟卡井盖里，人先到了', '走路没声，他都没抬头'],
    },
    {
      asks: '头饰，左边那个发卡好像能打开',
      left: ['旧发卡', 'hairClip', { icon: 'draw:hairClip', at: 'head', size: 60, dx: 44, dy: 20 }],
      right: ['金凤钗', 'hairpin', { icon: 'draw:hairpin', at: 'head', size: 90, dx: 34, dy: 8 }],
      both: ['大红花', 'icon:hibiscus', { icon: 'hibiscus', at: 'head', size: 90, dx: 52, dy: 50 }],
      opening: 'double',
      stands: 'left',
      first: 'left',
      says: ['开了，比我脸还大', '戴上它，婚都离得贵气'],
      wrong: ['这发卡，夹过他的领带', '太素了，再来一个'],
    },
    {
      asks: '民政局挺远，两人拼一块更省钱',
      left: ['走着去', 'icon:footprints'],
      right: ['等公交', 'icon:bus-stop'],
      both: ['拼一辆车', 'taxi'],
      opening: 'push',
      first: 'both',
      says: ['姐，你也去民政局呀', '巧了，我给你讲讲我家那位'],
      wrong: ['我走着去，省十块'],
      next: [['', '等等，你那位也姓王']],
    },
  ],
  map1: {
    bedroom: picture(backdrop('hallway', 'evening')),
    a1: figure(person('woman', { ...home, ...she, acts: { at_begin_2: { motion: 'happy', mood: 'joy' } } }), {
      at: [-160, -540],
    }),
    b1: figure(
      person('woman', {
        ...home,
        ...wife,
        slots: { ...home.slots, zhi: paper, zang: { look: 'dirty' } },
        acts: { at_begin: { motion: 'handsOnHips', mood: 'smug' } },
      }),
      { at: [160, -540] },
    ),
  },
  map2: {
    street: picture(backdrop('street')),
    before_hint_8: picture(backdrop('hallway')),
    before_hint_2: picture(backdrop('hallway', 'evening')),
    che: picture('taxi', { at: [820, -450], size: 460 }),
  },
  map3: {
    office: picture(backdrop('office')),
    nan: figure(
      person('man', {
        wears: 'suit',
        hair: 'slick',
        mood: 'happy',
        slots: {
          after_won_2: { look: 'slap', hidden },
          after_won_4: { look: 'puffyCheeks', hidden },
          zheng: { ...paper, hidden },
        },
        acts: {
          at_won: { motion: 'still', mood: 'shocked' },
          at_won_2: { motion: 'still', mood: 'cry' },
          at_won_3: { motion: 'still', mood: 'shocked' },
          at_won_4: { motion: 'talk', mood: 'shy', shows: ['zheng'] },
          at_lost: { motion: 'wave', mood: 'joy' },
        },
      }),
      { at: [240, -520], scale: 0.95 },
    ),
  },
  ends: [
    { at: [-660, -560], scale: 0.95 },
    { at: [-660, -560], lost: [10, -560], scale: 0.95 },
  ],
});
