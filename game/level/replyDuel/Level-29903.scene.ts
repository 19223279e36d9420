// A rider has noodles for the eighth floor, and on each floor somebody keeps him, with a hungry animal. The customer can't open
// his door; he has sat at the open window for three hours. Nobody lets him pass, but everybody has said or shows what he minds more.

import { dot, rect } from '../../../art/draw.ts';
import { type AnimalKind, animal, drawing, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, picture, touched, words } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { GLASS, leftTalk, ON_LEFT, PAIR, PAST, rightTalk, THERE, wayThrough } from './replyDuel.scene.ts';

/**
 * Marks what must not be seen at first: the animals that eat the noodles, the open window and the
 * area for the double tap. The area waits in after_8, so that the window can't be tapped before
 * the eighth floor. The animals wait for loseAnim, which makes one of them active by its index:
 * with curStep 4 it is child 3, chi4, the dog.
 */
const hidden = true;
/**
 * The type of person's second argument without undefined; keeper requires it, so a role with
 * nothing special passes {}, as the policeman does.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * Laid over the options of seven keepers, whose own acts would be lost. Other options such as mood
 * survive, so the mother of floor 7 can start out angry. The customer is not built by keeper and
 * brings acts of his own.
 */
const acts = {
  animation1: { motion: 'talk', mood: 'happy' },
  while_right: { motion: 'nod', mood: 'shocked' },
  while_wrong: { motion: 'laugh', mood: 'smug' },
  zou: { motion: 'walk', mood: 'neutral' },
} as const;
/** They can smell the noodles, one on each floor. */
const PETS: readonly AnimalKind[] = ['dog', 'mouse', 'cat', 'dog', 'rabbit', 'monkey', 'pig', 'cat'];
/** Somebody who keeps him, with an animal, and perhaps somebody else. */
const keeper =
  (role: Parameters<typeof person>[0], how: Options, pet: AnimalKind, beside: Items = {}) =>
  (at: readonly [number, number]) =>
    figure(
      person(role, { ...how, acts }),
      { at, scale: [-0.98, 0.98] },
      {
        ...beside,
        chaser: figure(animal(pet, { acts: { zou: { motion: 'run', mood: 'hungry' } } }), {
          at: [-85, -40],
          scale: 0.6,
        }),
      },
    );
/**
 * Stands beside the wife on floor 7 as a child of her figure. Her scale of -0.98 mirrors his place
 * too: 135 becomes about 132 to her left on the screen, while the pig at -85 ends up on her right.
 * His act at_701_1 belongs to the answer to the first reply of step 7, in which she tells him to
 * leave quickly.
 */
const husband = figure(
  person('man', {
    wears: 'cardigan',
    color: 'teal',
    mood: 'angry',
    acts: { animation: { motion: 'crossArms', mood: 'angry' }, at_701_1: { motion: 'walk', mood: 'shocked' } },
  }),
  { at: [135, 15], scale: 0.98 },
);
/** The one from his floor has the noodles when he loses. */
const eaters = Object.fromEntries(
  PETS.map((pet, i): [string, Items[string]] => [
    `chi${i + 1}`,
    figure(animal(pet, { mood: 'joy', slots: { mian: { icon: 'steaming-bowl', at: 'head', size: 110 } } }), {
      at: [230, -400],
      scale: 0.8,
      hidden,
    }),
  ]),
);
/**
 * One thing for the right hand, as a complete slots object: holds('pencil') has size 100,
 * holds('wrench', 120) a larger one. The plate of floor 7 is written out because it goes into the
 * left hand.
 */
const holds = (icon: string, size = 100) => ({ ware: { icon, at: 'handRight', size } }) as const;
/**
 * Returns the sign as an object with a single part, so that it can be all the things of a floor or
 * be spread among others, as with the lift on floor 2 and the sofa on floor 3. The key lou is then
 * taken in that floor's things.
 */
const floor = (number: number) => ({
  lou: words(`${number}楼`, { letters: 44, color: '#ffffff', rim: '#4a3558' }, { at: [-290, 150] }),
});
/**
 * One backdrop for the opening picture and for the floors, except the second, which calls backdrop
 * itself. Whoever changes the hallway here has to change it there as well.
 */
const hall = backdrop('hallway');
/** Before the customer, whose feet the cupboard below it hides. */
const WINDOW = { at: [0, 358], size: [347, 463] } as const;
/** Both sashes have swung out. */
const sash = 'fill-opacity=".35" stroke="#e8edf5" stroke-width="10"';
/**
 * The frame has no fill, so that the customer can be seen through it. The sashes cover -4 to 40
 * and 260 to 304, which leaves 220 of the 300 free between them, and each sticks out by 4 as a
 * sign that it has swung. It is placed with the same WINDOW as the shut one, so nothing shifts
 * when they are swapped.
 */
const OPEN = drawing(
  () =>
    rect(0, 0, 300, 400, 'none', 10, 'stroke="#e8edf5" stroke-width="16"') +
    rect(-4, 14, 44, 372, '#cfeaf7', 6, sash) +
    rect(260, 14, 44, 372, '#cfeaf7', 6, sash),
);
/** Where the knob of his door was, and what has come off. */
const hole = drawing(() => dot(16, 16, 16, '#dea18b') + dot(16, 16, 7, '#7d4a3d'));
/**
 * The shaft begins at 27, inside the round part, which reaches to 30, so that no gap shows between
 * them. It lies far below the hole, at -300 against 13, since it has fallen off.
 */
const knob = drawing(() => dot(15, 15, 15, '#f2b233') + dot(11, 10, 4, '#ffe6a3') + rect(27, 11, 16, 8, '#b98122', 3));
/**
 * Kept apart from the keepers because he reacts differently: a wrong reply makes him cry where
 * they laugh. His joy at at_804_1 goes with the line of the same number, which he says once the
 * window has been tapped.
 */
const customer = person('man', {
  wears: 'pyjamas',
  hair: 'messy',
  mood: 'hungry',
  acts: {
    animation1: { motion: 'talk', mood: 'hungry' },
    at_804_1: { motion: 'happy', mood: 'joy' },
    while_wrong: { motion: 'cry', mood: 'cry' },
  },
});

/**
 * Three lists must keep the same order and length: the steps, the floors in lu and PETS, from
 * which the eaters are made. Each floor's chaser is also written out by name, so a new animal
 * there needs the same change in PETS, or the wrong one has the noodles. One wrong reply loses. On
 * the eighth floor all three replies fail and only two taps on chuang within a quarter of a second
 * count. At start2 the colleague runs off to x -600 while the rider is still talking.
 */
export default conversation({
  id: 29903,
  name: '下一个更难缠',
  title: '趁面没坨送到八楼',
  set: { doubleTapSeconds: 0.25 },
  loses: { at: 1 },
  levelType: '搞笑',
  view: {
    ...PAIR,
    of: {
      lou0: picture(hall),
      qi0: figure(person('man', { wears: 'hoodie', color: 'yellow', slots: { kui: { look: 'builderHat' } } }), ON_LEFT),
      bao0: figure(person('policeman', { mood: 'smug' }), { at: THERE, scale: [-1, 1] }),
    },
  },
  visits: { to: PAST, road: ['lu'], catches: [-60, -500] },
  bubbles: {
    qi_talk: { ...leftTalk(), who: 'qi' },
    ren_talk: { ...rightTalk(), who: 'anybody' },
    tong_talk: { at: [0, 210], tail: 'right', who: 'tong' },
  },
  asks: 'ren_talk',
  replies: 'qi_talk',
  lines: {
    start: ['tong_talk', '八楼归你，客人出不来，电梯也坏了'],
    start2: ['qi_talk', '就送碗面，能有多难'],
    lose: ['', '面呢，面上哪去了'],
    win: ['', '这面没坨，就是楼下七位，也都要一份'],
    '804_1': ['ren_talk', '对呀，窗户能开，我坐这三小时了'],
  },
  steps: [
    {
      asks: '站住，外卖不许进，垃圾随便倒',
      replies: [
        ['是垃圾', '再等两分钟，它就是垃圾了', '那快去，二楼那位把灯当电梯修呢'],
        ['放您这儿', '那放您这儿吧', '行，我帮他吃一半'],
        ['给狗吃一口', '给您的狗吃一口，行吗', '汪，它说，要一碗'],
      ],
    },
    {
      asks: '电梯坏了，我都换三个灯泡了',
      replies: [
        ['你修的是灯', '哥，您修的是灯，电梯在旁边', '哎，我说怎么越修越亮'],
        ['没插电吧', '是不是没插电', '插了，插的是我的风扇'],
        ['我走楼梯', '那我走楼梯', '楼梯也归我修，也坏了'],
      ],
    },
    {
      asks: '沙发帮我搬回家，站得我腿酸',
      replies: [
        ['您先坐呀', '沙发就在这，您先坐呀', '也，也对，这儿还凉快'],
        ['搬哪去', '好的，搬哪去', '搬一楼，看看再搬回来'],
        ['猫不同意', '猫在旁边看着，它不同意', '那连猫一起搬'],
      ],
    },
    {
      asks: '别动，我家狗最有礼貌，在跟面聊天',
      replies: [
        ['面说再见', '您听，面说，它要走了，再见', '宝贝，快跟面哥哥说再见'],
        ['聊什么呢', '它俩聊什么呢', '聊晚饭，面输了'],
        ['面不会说话', '面不会说话', '嘘，你伤着它了，快道歉'],
      ],
    },
    {
      asks: '叔叔，帮我写三道题，别告诉我妈',
      replies: [
        ['阿姨在吗', '阿姨，您在家吗', '别，别喊，你过，楼上叔叔最怕脚臭'],
        ['都填八', '三道题，都填八', '第一题，你叫什么名字'],
        ['我不会', '我也不会', '那你跟我一起上一年级'],
      ],
    },
    {
      asks: '兄弟，办张洗脚卡吧',
      replies: [
        ['你先闻闻', '我这脚一天八万步，你先闻闻', '不，不了，我晕脚'],
        ['给面洗一个', '我没空，给面洗一个', '九百八，面算两位'],
        ['我洗过了', '我昨天刚洗过', '那得保养，躺下'],
      ],
    },
    {
      asks: '你来评评理，谁该洗碗',
      replies: [
        ['我也有个碗', '我这碗，也一起交给二位了', '老公，快走，他还要加一个'],
        ['轮流洗', '一人洗一天', '那今天算谁的，你评评'],
        ['让猪舔', '让您家猪舔干净', '它舔完了，谁刷猪'],
      ],
    },
    {
      asks: '门把手掉了，我出不去，窗边好冷',
      replies: [
        ['你踹门', '你踹一脚', '踹了，脚肿了'],
        ['我踹门', '那我来踹', '门是我妈买的'],
        ['从门缝塞', '面从门缝塞进去', '那就成面皮了'],
      ],
      deed: '窗户不是好好的吗',
      by: 'double',
      of: 'chuang',
      tips: '双击客人的窗户',
    },
  ],
  goes: { start2: { tong: [-600, -365] } },
  pages: {
    lose: {
      lou2: picture(backdrop('hallway', 'evening')),
      qi2: figure(
        person('man', {
          wears: 'hoodie',
          color: 'yellow',
          hair: 'messy',
          slots: { zang: { look: 'dirty' } },
          acts: { animation: { motion: 'cry', mood: 'cry' } },
        }),
        { at: [-60, -465], scale: 1.15 },
      ),
      zhua: picture('scratches', { at: [-92, -385], size: 54 }),
      eaters: group(eaters as Items),
    },
    win: {
      jia: picture(backdrop('room', 'evening')),
      ke2: figure(
        person('man', {
          wears: 'pyjamas',
          hair: 'messy',
          slots: { mian: { icon: 'steaming-bowl', at: 'handRight', size: 130 } },
          acts: { animation: { motion: 'eat', mood: 'joy' } },
        }),
        { at: [-130, -465], scale: 1.1 },
      ),
      qi3: figure(
        person('man', {
          wears: 'hoodie',
          color: 'yellow',
          slots: { kui: { look: 'builderHat' } },
          acts: { animation: { motion: 'still', mood: 'shocked' } },
        }),
        {
          at: [150, -465],
          scale: 1.1,
        },
      ),
    },
  },
  room: {
    lu: wayThrough([
      { ground: hall, who: keeper('policeman', {}, 'dog'), things: floor(1) },
      {
        ground: backdrop('hallway'),
        who: keeper('worker', { slots: holds('wrench', 120) }, 'mouse'),
        things: { ...floor(2), ti: picture('lift', { stands: [0, -235], size: 325 }) },
      },
      {
        ground: hall,
        who: keeper('oldWoman', { color: 'wine' }, 'cat'),
        things: { ...floor(3), sha: picture('sofa', { stands: [20, -270], size: 260 }) },
      },
      { ground: hall, who: keeper('woman', { wears: 'modern', hair: 'curly' }, 'dog'), things: floor(4) },
      { ground: hall, who: keeper('boy', { slots: holds('pencil') }, 'rabbit'), things: floor(5) },
      {
        ground: hall,
        who: keeper('man', { wears: 'suit', hair: 'slick', slots: holds('identification-card') }, 'monkey'),
        things: floor(6),
      },
      {
        ground: hall,
        who: keeper(
          'mother',
          { mood: 'angry', slots: { pan: { icon: 'draw:plate', at: 'handLeft', size: 90 } } },
          'pig',
          { husband },
        ),
        things: floor(7),
      },
      {
        ground: hall,
        // Uses only the x it is given; height and scale are fixed, because the window is a child
        // of the customer and shrinks with him. Its middle lies at -268 + 358 * 0.68, about -25,
        // and its size becomes 236 by 315. The touch area in after_8 and the room behind him
        // repeat these results as plain numbers: x 246 fits an at[0] of 185, y is -25, and the
        // area measures 236 by 320. Moving or scaling him means working out both again, or the
        // taps miss the window.
        who: at =>
          figure(
            customer,
            { at: [at[0] + 61, -268], scale: 0.68 },
            {
              before_804: picture(GLASS, WINDOW),
              after_804: picture(OPEN, { ...WINDOW, hidden }),
              gui: picture('cupboard', { stands: [0, -40], size: 360 }),
              chaser: figure(animal('cat', { acts: { zou: { motion: 'run', mood: 'hungry' } } }), {
                at: [75, -200],
                scale: 0.95,
              }),
            },
          ),
        things: {
          ...floor(8),
          dong: picture(hole, { at: [92, 13] }),
          ba: picture(knob, { at: [78, -300] }),
          jia0: picture(
            drawing(() => rect(0, 0, 300, 400, '#c9b4d6') + rect(0, 250, 300, 150, '#b59cc6')),
            { at: [246, -25], size: [215, 288] },
          ),
        },
      },
    ]),
  },
  game: {
    tong: figure(
      person('woman', {
        wears: 'hoodie',
        color: 'yellow',
        hair: 'ponytail',
        mood: 'worried',
        slots: { kui: { look: 'builderHat' } },
        acts: { animation1: { motion: 'talk', mood: 'worried' }, at_start2: { motion: 'run', mood: 'scared' } },
      }),
      { at: [0, -365] },
    ),
    after_8: group({ chuang: touched([236, 320], { at: [246, -25] }) }, { hidden }),
    qi: figure(
      person('man', {
        wears: 'hoodie',
        color: 'yellow',
        slots: { kui: { look: 'builderHat' }, mian: { icon: 'steaming-bowl', at: 'handRight', size: 110 } },
        acts: {
          animation1: { motion: 'talk', mood: 'worried' },
          while_right: { motion: 'happy', mood: 'joy' },
          while_wrong: { motion: 'scared', mood: 'shocked' },
          while_walking: { motion: 'run', mood: 'worried' },
        },
      }),
      ON_LEFT,
    ),
  },
});
