// Her best friend has been left, and changes her name with every message: it says what she really wants. In
// the end she is cold: she stands at the door, with a hotpot and her suitcase.

import { line, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import {
  backdrop,
  component,
  conversation,
  figure,
  group,
  hearts,
  picture,
  shadowless,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { chat, chatView, DING, writes } from './chat.scene.ts';
import { rightTalk } from './replyDuel.scene.ts';

const hidden = true;
/**
 * With `as const` this is a pair whose first part has the type `'their_chat'`, not a loose array
 * of strings, so the bubble's name stays known to the type checker.
 */
const they = (text: string) => ['their_chat', text] as const;
/**
 * The chat and the map are both 470 by 690 and both centred here, so the map covers the chat
 * exactly when it opens. Her name at the top takes its x from here as well, but the face beside it
 * has a fixed -330 and needs moving by hand.
 */
const PHONE = [-135, -145] as const;
const place = picture(backdrop('bedroom', 'evening'));
const calm = { motion: 'idle', mood: 'sad' } as const;
const loving = { motion: 'happy', mood: 'love' } as const;
const sighing = { motion: 'shake', mood: 'bored' } as const;
const cheerful = { motion: 'happy', mood: 'joy' } as const;
const crying = { motion: 'cry', mood: 'cry' } as const;
/** Her face at each reply, before she answers it. Twice she needs more than a friendly word. */
const moods = Object.fromEntries(
  [1, 2, 3, 4, 5, 6, 7].flatMap(step => {
    const isTender = step === 4 || step === 6;
    const hurt = isTender ? sighing : crying;
    // Four keys a step: the question, then the three replies. Step 4 gives `at_401` loving and
    // `at_402` sighing, step 1 gives `at_101` cheerful and `at_102` crying. In step 7 the first
    // reply hurts like the others, since that step takes a tap on the door and not a word. The act
    // for the tap, `at_704`, is added by `friend`.
    return [
      [`at_${step}`, step < 7 ? calm : ({ motion: 'shake', mood: 'cold' } as const)],
      [`at_${step}01`, step === 7 ? hurt : isTender ? loving : cheerful],
      [`at_${step}02`, hurt],
      [`at_${step}03`, hurt],
    ];
  }),
);
/**
 * Used for the picture of the view and for the figure in the game, so a change shows in both. The
 * phone and the pot share her left hand: the deed of step 7 takes `before_704` away and brings
 * `after_704`. `at_cold` goes with the line `cold`, which the level tells when the door is opened
 * after too many wrong words.
 */
const friend = person('woman', {
  wears: 'hoodie',
  color: 'pink',
  hair: 'ponytail',
  mood: 'sad',
  slots: {
    before_704: { icon: 'mobile-phone', at: 'handLeft', size: 80 },
    after_704: { icon: 'pot-of-food', at: 'handLeft', size: 130, hidden },
  },
  acts: {
    animation: calm,
    animation1: { motion: 'talk', mood: 'happy' },
    ...moods,
    at_704: { motion: 'jump', mood: 'joy' },
    at_lose: { motion: 'shake', mood: 'cry' },
    at_cold: { motion: 'shake', mood: 'cry' },
    at_win: { motion: 'talk', mood: 'joy' },
    at_win3: { motion: 'laugh', mood: 'joy' },
  },
});

/**
 * The names run with the steps, and each has its own group below. For i = 2 that is `after_3`
 * inside `before_4`, holding `ming2` and `lian2`. There is no step 8 to end the last one, so its
 * outer group is called `lastName` and carries no condition.
 */
const NAMES = [
  '想骂人的小猪',
  '想吃肉的小猪',
  '别说实话的小猪',
  '等人哄的小猪',
  '抱着熊的小猪',
  '数奶茶的小猪',
  '好冷的小猪',
] as const;
/**
 * Matched to `NAMES` by index. The `!` only quiets the type checker: with one face too few the
 * picture would ask for `icon:undefined`.
 */
const FACES = [
  'pouting-face',
  'drooling-face',
  'hear-no-evil-monkey',
  'pleading-face',
  'teddy-bear',
  'bubble-tea',
  'cold-face',
] as const;
/** From her message to the next one. */
const names = Object.fromEntries(
  NAMES.map((name, i) => [
    i + 1 < NAMES.length ? `before_${i + 2}` : 'lastName',
    group({
      [`after_${i + 1}`]: group(
        {
          [`ming${i}`]: words(name, { letters: 30 }, { at: [PHONE[0], 160] }),
          [`lian${i}`]: picture(`icon:${FACES[i]!}`, {
            at: [-330, 160],
            size: 46,
          }),
        },
        { hidden },
      ),
    }),
  ]),
);
const map = drawing(
  () =>
    rect(0, 0, 470, 690, '#dff0d2', 26) +
    line('60,26 60,664', '#ffffff', 46) +
    line('26,420 444,420', '#ffffff', 46) +
    line('330,420 330,664', '#ffffff', 34),
);
/**
 * One card behind both choices. At x -112 and 112 with a size of 200 they leave a gap of 24
 * between them and reach 212 to each side, within the map's half width of 235.
 */
const choice = drawing(() => rect(0, 0, 200, 200, '#fffaf0', 28));

/**
 * Three wrong words lose, but `inTheEnd` puts it off: the chat goes on up to step 7, and opening
 * the door then brings the line `cold`. The three hearts stand for the same 3. Step 7 can't be won
 * by a reply: `dingwei` opens after step 6 at [55, -425], right where the pin is drawn, and the
 * deed is a tap on `kaimen` after it. The thirty-eight cups of step 3 are what step 6 wants
 * remembered, where twenty-eight is a wrong reply, so the two steps have to keep the same number.
 */
export default conversation({
  id: 30927,
  name: '闺蜜发来消息',
  title: '哄好失恋的闺蜜',
  loses: { at: 3, inTheEnd: true, back: 'step', strictly: { at: 3, back: 'step' } },
  levelType: '搞笑',
  view: chatView(
    { place0: place, gui0: figure(friend, { at: [240, -390], scale: 1.02 }) },
    'icon:broken-heart',
    'icon:pot-of-food',
  ),
  sounds: DING,
  bubbles: {
    gui_talk: { ...rightTalk(205), at: [240, 190], who: 'gui' },
    my_chat: writes('woman'),
    their_chat: writes('woman'),
  },
  asks: 'their_chat',
  replies: 'my_chat',
  lines: {
    start: ['their_chat', '在吗，我失恋了，看我的名字'],
    lose: ['their_chat', '算了，我去敲隔壁的门'],
    cold: ['gui_talk', '门开了，可你那三句话，比外面还冷'],
    win: ['gui_talk', '火锅端来了，行李也端来了'],
    win2: ['my_chat', '行李，你要住几天呀'],
    win3: ['gui_talk', '住到不难过，大概一年'],
  },
  steps: [
    {
      asks: '他把我拉黑了，我不生气',
      replies: [
        ['他瞎了眼', '这人瞎了眼，又抠又臭', they('再骂两句，解气')],
        ['抱抱你', '别哭，抱抱你', they('抱什么呀，快帮我骂他')],
        ['不气就好', '不生气就好，你真大度', they('大度，我肺都气炸了')],
      ],
    },
    {
      asks: '我三天没吃饭了，一点都不饿',
      replies: [
        ['吃火锅吗', '火锅吃吗，给你点三盘肉', they('四盘，锅不用你买，我有')],
        ['早点睡吧', '不饿就早点睡吧', they('肚子叫了一宿，怎么睡')],
        ['陪你散步', '那我陪你散散步', they('散到火锅店，行吗')],
      ],
    },
    {
      asks: '你说实话，我哪不好，奶茶请你三十八杯了',
      replies: [
        ['哪都好', '哪都好，是他眼神不好', they('对，你真会说实话')],
        ['脾气有点大', '说实话，脾气有点大', they('我脾气大，我脾气大吗')],
        ['我列个表', '我认真想想，给你列个表', they('你还要列表')],
      ],
    },
    {
      asks: '别管我，我想一个人静静',
      replies: [
        ['偏要管', '我偏要管，我养你', they('啊，你比他会说')],
        ['好，你静静', '好，那我不打扰你了', they('你还真让我静静呀')],
        ['静静是谁', '静静是谁呀', they('你还有心思讲笑话')],
      ],
    },
    {
      asks: '他送的熊，我早就扔了',
      replies: [
        ['熊没有错', '熊没有错，别扔它', they('嘿嘿，其实它在我箱子里')],
        ['扔得好', '扔得好，看着就来气', they('嘘，别让它听见')],
        ['我给你买新的', '我给你买个更大的', they('那这个怎么办，它会吃醋')],
      ],
    },
    {
      asks: '你会不会也不要我了',
      replies: [
        ['欠三十八杯', '欠你三十八杯奶茶，我跑不了', they('你还记得，不许还')],
        ['欠二十八杯', '欠你二十八杯奶茶，我跑不了', they('三十八，那十杯你忘了')],
        ['我请你一杯', '不会，我请你喝一杯奶茶', they('一杯，就想把我打发了')],
      ],
    },
    {
      asks: '好冷，你看看我在哪',
      replies: [
        ['多穿点', '你多穿点呀', they('穿了，带来的锅都凉了')],
        ['喝热水', '多喝热水', they('水在屋里，我在屋外')],
        ['关窗户', '那你关上窗户', they('我这儿没有窗户')],
      ],
      deed: they('你总算开门了'),
      by: 'tap',
      of: 'kaimen',
      after: 'dingwei',
      tips: '点击手机上的定位，再|点击开门',
    },
  ],
  openers: { dingwei: { by: 'tap', was: [110, 110], at: [55, -425], after: 6, front: true } },
  room: {
    place,
    old_704: group({ after_7: picture(backdrop('hallway', 'evening'), { hidden }) }), // until the door opens
  },
  game: {
    chat: chat({
      title: '',
      at: PHONE,
      size: [470, 690],
      messages: { my_chat: 'hers', their_chat: 'his' },
      types: 'my_chat',
    }),
    ...names,
    before_dingwei: group({
      after_7: picture(shadowless('icon:round-pushpin'), {
        at: [55, -425],
        size: 110,
        hidden,
        has: [component('NodeAnimation', { motion: 'beat', size: 10, seconds: 1.2 })],
      }),
    }),
    after_704: picture('suitcase', { stands: [325, -480], size: 110, hidden }),
    gui: figure(friend, { at: [240, -465], scale: 1.02 }),
    before_704: group({
      after_dingwei: group(
        {
          ditu: picture(map, { size: [470, 690] }),
          jia: picture('icon:house', { at: [60, 190], size: 190 }),
          wo: words('你家', { letters: 34 }, { at: [60, 75] }),
          zhu: picture('icon:pig-face', {
            at: [-80, 140],
            size: 90,
            has: [component('NodeAnimation', { motion: 'beat', size: 10, seconds: 1 })],
          }),
          kaimen: touched(
            choice,
            { at: [-112, -200], size: 200 },
            {
              men: picture('door', { at: [0, 30], size: 74 }),
              zi1: words('开门', { letters: 30 }, { at: [0, -65] }),
            },
          ),
          shuijiao: touched(
            choice,
            { at: [112, -200], size: 200 },
            {
              chuang: picture('icon:bed', { at: [0, 30], size: 130 }),
              zi2: words('睡觉', { letters: 30 }, { at: [0, -65] }),
            },
          ),
        },
        { at: PHONE, hidden },
      ),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
