// In the third hour of a meeting he has fallen asleep, and the god of dreams comes to fetch him for a game of chess. He answers
// in his sleep. The word "bonus" wakes him, and his colleague shows the god the door. A soul stays where the salary is.
// The god never sleeps, until he hears the boss.

import { person } from '../../../art/index.ts';
import { area, backdrop, conversation, figure, group, hearts, picture } from '../../../workshop/kit/index.ts';

/**
 * Short for hidden: true in the things below. The ghost after_lose needs it: his soul may not be
 * seen beside him while he still sits at the desk. It belongs to the loss, and at lose2 it is sent
 * off to the right.
 */
const hidden = true;
/**
 * The height shared by the woman and the god. The places they go to at win2 and lose2 use it
 * again, so both move sideways without rising or sinking. The table stands at the same height with
 * -465 written out, and has to be changed along with this.
 */
const FEET = -465;
/**
 * He wears this while at rest, while he speaks (animation1) and when he is lost, so his replies
 * come out without his waking. It also serves the god and the colleague on the last page, where
 * both have dozed off. The const assertion keeps the two words as literal types instead of
 * widening them to string.
 */
const asleep = { motion: 'sleep', mood: 'asleep' } as const;
/**
 * Builds him for the page win3. The mood goes in twice, as the face he starts with and as the mood
 * of his animation, so that the two can't disagree. The man in the game is built separately
 * because he needs acts for his cues; a change to his suit or the bags under his eyes has to be
 * made in both places.
 */
const he = (motion: 'sleep' | 'happy', mood: 'asleep' | 'shocked') =>
  person('man', {
    pose: 'desk',
    wears: 'suit',
    mood,
    slots: { yan: { look: 'eyeBags' } },
    acts: { animation: { motion, mood } },
  });

/**
 * Cues count steps and replies: 701 is the first reply of step 7, 701_1 the answer to it, and 704
 * the deed after three replies. A third mistake doesn't stop the talk. With the replies -+=+-+ it
 * falls in step 5, yet step 6 and the red envelope still follow before he is lost. At the loss lou
 * moves to -75, which brings the mirrored office from 740 to 665, into a view that ends at 375. At
 * lose2 the ghost and the god go to 700 and 780, beyond that edge.
 */
export default conversation({
  id: 30144,
  name: '灵魂出窍了',
  title: '别让周公把小王的魂带走',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: { at: [0, -100], width: 750 },
  bubbles: {
    nv_talk: { at: [-235, 130], who: 'nv' },
    wang_talk: { at: [-10, 35], who: 'wang' },
    zhou_talk: { at: [235, 130], tail: 'right', who: 'zhou' },
  },
  asks: 'zhou_talk',
  replies: 'wang_talk',
  faces: { '701_1': 'joy' },
  lines: {
    start: ['nv_talk', '会开了三小时，小王睡着了，周公都来了'],
    spoilt: ['nv_talk', '梦话说错三句，这魂留不住了'],
    lose: ['zhou_talk', '走，小友，下棋去'],
    lose2: ['nv_talk', '他的魂走了，他的活怎么办'],
    win: ['wang_talk', '发，发钱了，在哪领'],
    win2: ['nv_talk', '周公，您慢走'],
    win3: ['', '老板：我再补充十点，那位老人家也别睡'],
    not_7: ['nv_talk', '红包先放着，老板还没讲到发钱呢'],
  },
  steps: [
    {
      asks: '小友，陪我下盘棋去',
      replies: [
        ['就一个子', '呼，您就带了一个子', '哎，哎，别的落在云上了'],
        ['不会下', '呼，我只会玩手机', '不会，我教你，教到退休'],
        ['下几盘', '呼，下几盘', '不多，下到胡子白'],
      ],
    },
    {
      asks: '云上有床，认床就连桌子搬',
      replies: [
        ['云太小', '呼，云这么小，桌子放哪', '挤，挤一挤嘛'],
        ['我认床', '呼，我认床，就认这张桌子', '桌子也带上，走'],
        ['有被子吗', '呼，有被子吗', '有，云做的，随便盖'],
      ],
    },
    {
      asks: '那边没有老板',
      replies: [
        ['谁发工资', '呼，没老板，谁发工资', '这，这，发你几颗星星行吗'],
        ['那谁骂我', '呼，没老板，谁骂我', '我骂你，下得慢就骂'],
        ['有同事吗', '呼，那有同事吗', '有，都在打呼'],
      ],
    },
    {
      asks: '梦里随便吃，我顿顿吃，顿顿饿',
      replies: [
        ['吃了还饿', '呼，您顿顿吃，不还饿着', '难怪，我说咋越吃越瘦'],
        ['有火锅吗', '呼，有火锅吗', '有，锅比湖还大'],
        ['我减肥', '呼，我减肥', '梦里吃，不长肉，走'],
      ],
    },
    {
      asks: '看你这黑眼圈，多可怜',
      replies: [
        ['您也有', '呼，您不也有一对吗', '我，我夜里最忙'],
        ['画上去的', '呼，画的，显得我很努力', '手艺不错，跟我画云去'],
        ['帮我请假', '呼，帮我请个假', '请好了，请到明年'],
      ],
    },
    {
      asks: '快走，你就早退一分钟，谁看得见',
      replies: [
        ['打卡机', '呼，打卡机看得见，扣五十', '别，别提钱，一提钱魂就沉'],
        ['走后门', '呼，走后门，老板看不见', '后门好，云就停在后门'],
        ['拉我一把', '呼，拉我一把', '来，起，哎，你真沉'],
      ],
    },
    {
      asks: '趁还没发钱，魂借我三天',
      replies: [
        ['三天行', '呼，三天行', '大方，那红包离你远点'],
        ['两天吧', '呼，两天行不行', '行，先把桌上红包拿开'],
        ['不借', '呼，不借不借', '梦话不算，红包才算'],
      ],
      deed: ['nv_talk', '小王，发年终奖了'],
      takes: 'hongbao',
      onto: 'shenshang',
      tips: '拖动红包给睡着的小王',
    },
  ],
  goes: {
    lose: { lou: [-75, 0] },
    lose2: { after_lose: [700, -130], zhou: [780, FEET], yun: [780, -470] },
    win2: { nv: [125, FEET] },
  },
  pages: {
    win3: {
      hui: picture(backdrop('office', 'evening')),
      ban: figure(person('boss', { acts: { animation: { motion: 'talk', mood: 'happy' } } }), {
        at: [0, -170],
        scale: 0.9,
      }),
      wang2: figure(he('sleep', 'asleep'), { at: [-240, -372], scale: 0.95 }),
      zhou2: figure(
        person('oldMan', {
          pose: 'desk',
          wears: 'scholar',
          color: 'white',
          hair: 'topknot',
          mood: 'asleep',
          slots: { yan: { look: 'smokyEyes' }, beard: { look: 'longBeard', color: 'white' } },
          acts: { animation: asleep },
        }),
        { at: [0, -372], scale: 0.95 },
      ),
      nv2: figure(
        person('woman', {
          pose: 'desk',
          wears: 'suit',
          color: 'navy',
          hair: 'bob',
          mood: 'asleep',
          acts: { animation: asleep },
        }),
        {
          at: [240, -372],
          scale: 0.95,
        },
      ),
      zhuo2: picture('table', { stands: [0, -600], size: 700 }),
    },
  },
  things: { hongbao: { what: 'icon:red-envelope', at: [-105, -265], size: 90 } },
  room: {
    lou: group({
      office2: picture(backdrop('office'), { at: [740, 0], scale: [-1, 1] }),
      office: picture(backdrop('office')),
    }),
  },
  game: {
    shenshang: area([210, 330], { at: [0, -210] }),
    wang: figure(
      person('man', {
        pose: 'desk',
        wears: 'suit',
        mood: 'asleep',
        slots: { yan: { look: 'eyeBags' } },
        acts: {
          animation: asleep,
          animation1: asleep,
          at_704: { motion: 'nod', mood: 'shocked' },
          at_lose: asleep,
          at_win: { motion: 'nod', mood: 'joy' },
        },
      }),
      { at: [0, -440] },
    ),
    zhuo: picture('table', { stands: [0, -465], size: 330 }),
    before_win: group({
      after_lose: figure(person('ghost', { hair: 'short', wears: 'suit', mood: 'happy' }), {
        at: [-95, 5],
        scale: 0.5,
        hidden,
      }),
    }),
    nv: figure(
      person('woman', {
        wears: 'suit',
        color: 'navy',
        hair: 'bob',
        acts: {
          animation1: { motion: 'talk', mood: 'worried' },
          while_right: { motion: 'clap', mood: 'joy' },
          while_wrong: { motion: 'scared', mood: 'shocked' },
          at_lose2: { motion: 'cry', mood: 'cry' },
          at_win2: { motion: 'kick', mood: 'angry', loop: false },
        },
      }),
      { at: [-240, FEET] },
    ),
    zhou: figure(
      person('oldMan', {
        wears: 'scholar',
        color: 'white',
        hair: 'topknot',
        slots: {
          yan: { look: 'smokyEyes' },
          beard: { look: 'longBeard', color: 'white' },
          qi: { icon: 'chess-pawn', at: 'handRight', size: 90 },
        },
        acts: {
          animation: { motion: 'float', mood: 'happy' },
          animation1: { motion: 'talk', mood: 'happy' },
          while_right: { motion: 'shake', mood: 'shocked' },
          while_wrong: { motion: 'laugh', mood: 'joy' },
          at_win2: { motion: 'flung', mood: 'shocked' },
        },
      }),
      { at: [240, FEET], scale: [-1, 1] },
    ),
    yun: picture('icon:cloud', { at: [240, -470], size: 290 }),
    hearts: hearts(3, [0, 395]),
  },
});
