// At three in the night a judge of the underworld and his two messengers come for a man. He has something in
// his pocket: he works for them, on the night shift. They come for everybody, but nobody takes a colleague.
// What he says is compared with his room, and only what is true there counts.

import { dot, rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, hearts, picture, touched, words } from '../../../workshop/kit/index.ts';
import { PAIR, TALKS } from './replyDuel.scene.ts';

/**
 * Shorthand for closeUp, the large view of the paper, which must not be seen before he has brought
 * it out.
 */
const hidden = true;
/**
 * The swipe area, the corner of paper that replaces it and the area for the double tap are all
 * centred here, so the second gesture is made where the paper has come out. It is a place in the
 * scene and not relative to the man: if he is moved from -120,-465, this and the drawn pocket gu
 * have to be moved as well.
 */
const POCKET = [-163, -268] as const;
const paper = drawing(
  () =>
    rect(0, 0, 300, 210, '#fffaf0', 10) + rect(14, 14, 272, 182, '#e5566d', 6) + rect(20, 20, 260, 170, '#fffaf0', 4),
);
/** His pocket, with something thick in it. */
const pocket = drawing(
  () => rect(0, 6, 64, 62, '#15807c', 22) + rect(4, 10, 56, 54, '#2cc4bd', 19) + rect(0, 0, 64, 14, '#15807c', 6),
);
/**
 * Shown at its natural width, 12 for a radius of 6. It shares x = 8 with the hanger, the shirt and
 * the drops, which hang below it at 66, 12 and -52, so the four have to be moved together.
 */
const nail = drawing(() => dot(0, 0, 6, '#2f2a55'));
/**
 * What sticks out of the pocket after the swipe. The second red bar is shorter than the first, 30
 * against 40, so that they look like lines of writing.
 */
const corner = drawing(
  () => rect(0, 0, 56, 40, '#fffaf0', 5) + rect(8, 10, 40, 5, '#e5566d') + rect(8, 21, 30, 5, '#e5566d'),
);

/** One in black, one in white. They float, and they take whoever they are told to take. */
const messenger = (color: 'black' | 'white') =>
  person('man', {
    skin: 'pale',
    hair: 'long',
    wears: 'scholar',
    color,
    mood: 'bored',
    slots: { mao: { look: 'topHat', color } },
    acts: {
      animation: { motion: 'float', mood: 'bored' },
      at_lose2: { motion: 'give', mood: 'evil' },
      at_win: { motion: 'float', mood: 'happy' },
    },
  });

/**
 * The room has to bear out the right replies: the poster gives his name and his age, the cat is
 * there to be fed, and drops fall from the shirt that is not dry yet. Change one and its question
 * changes too. To the eighth question no reply is right, so after seven the pocket can be swiped
 * up and the paper tapped twice. loses and hearts both say 1 and have to agree. For win2 the
 * messengers rise from -400 to 900, out of the way of the two who still talk.
 */
export default conversation({
  id: 26535,
  name: '他兜里鼓鼓的',
  title: '别让他们把人带走',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    pan_talk: { at: [150, 110], tail: 'right', voice: 'oldMan' },
    nan_talk: { at: [-120, 110] },
  },
  asks: 'pan_talk',
  replies: 'nan_talk',
  lines: {
    page: ['', '半夜三点，有人敲门，门没开，人进来了'],
    start: ['pan_talk', '对得上的带走，对不上的我不敢带'],
    lose: ['pan_talk', '就你话多，带走'],
    lose2: ['', '黑白二位：下一个，别让人家久等'],
    win: ['pan_talk', '原来是同事，早说嘛'],
    win2: ['nan_talk', '那我这个月，算全勤吗'],
  },
  steps: [
    {
      asks: '王小明，时辰到了，走吧',
      replies: [
        ['我叫大明', '我叫大明，墙上写着呢', '一大一小，那，那也差不多'],
        ['我没名字', '我没有名字', '没名字的最好带，走'],
        ['我叫老王', '我叫老王，住隔壁', '那墙上是谁过生日，走'],
      ],
    },
    {
      asks: '本子上写，你八十，到期了',
      replies: [
        ['我三十', '我三十，刚过的生日', '你们这灯，是不是太暗了'],
        ['我十八', '我才十八', '墙上可不是这么写的，走'],
        ['能续费吗', '能续费吗', '不能，系统关了'],
      ],
    },
    {
      asks: '家里没人等你，正好走',
      replies: [
        ['猫在等', '猫等着我开饭呢', '它九条命，咱惹不起'],
        ['老婆在等', '我老婆在等我呢', '就一双拖鞋，哪来的老婆'],
        ['你们等我', '那你们等等我', '等着呢，走吧'],
      ],
    },
    {
      asks: '鸡一叫我们就下班，快收拾',
      replies: [
        ['衣服没干', '衣服没干，太阳一出来就干', '太，太阳，那可不行'],
        ['鞋找不着了', '我鞋找不着了', '在你脚上，走'],
        ['不收拾了', '那我不收拾了', '空着手呀，那更快'],
      ],
    },
    {
      asks: '外面黑，头一回走的都怕',
      replies: [
        ['那路我熟', '那条路我天天走', '天天走，你走它干嘛'],
        ['我怕黑', '我怕黑，不敢去', '怕就对上了，走'],
        ['我带个灯', '那我带个灯', '带上，正好给我们照照'],
      ],
    },
    {
      asks: '三点还醒着的，都是我们吵醒的',
      replies: [
        ['夜里才精神', '我白天睡，夜里才精神', '咦，跟我们一个作息'],
        ['困死了', '我都困死了', '死了，那正好登记'],
        ['你们吵的', '你们把我吵醒的', '对上了，省得我再叫'],
      ],
    },
    {
      asks: '你兜里沙沙响，藏着什么',
      replies: [
        ['一张纸', '就一张纸', '纸呀，我们最信纸了'],
        ['是我的手', '是我的手，它怕冷', '两只手都在外面，你有三只'],
        ['是馒头', '是个馒头', '沙沙响的馒头，留着路上吃'],
      ],
    },
    {
      asks: '最后问你，走不走',
      replies: [
        ['不走', '我不走', '由不得你'],
        ['明天走', '明天走行吗', '明天人更多'],
        ['走', '走吧', '早说呀'],
      ],
      deed: '我上夜班，也归你们管',
      by: 'double',
      of: 'dou',
      after: 'doukou',
      tips: '上滑男人的口袋，再|双击露出来的纸',
    },
  ],
  openers: { doukou: { by: 'up', was: [120, 120], now: corner, at: POCKET, size: 56, after: 7, front: true } },
  goes: {
    lose2: { hei: [-235, -450], bai: [15, -450], pan: [235, -465] },
    win2: { hei: [-290, 900], bai: [290, 900], pan: [130, -380] },
  },
  room: {
    room: picture(backdrop('bedroom', 'night')),
    shengri: picture(
      paper,
      { at: [-212, 262], size: 230 },
      {
        ming: words('大明30岁', { letters: 40, color: '#c23a50' }, { at: [0, 24] }),
        le: words('生日快乐', { letters: 34, color: '#c23a50' }, { at: [0, -28] }),
      },
    ),
    yijia: picture('coatHanger', { at: [8, 66], size: 84 }),
    ding: picture(nail, { at: [8, 96], size: 12 }),
    yifu: picture('icon:t-shirt', { at: [8, 12], size: 92 }),
    di: picture('drops', { at: [8, -52], size: 50 }),
  },
  game: {
    hearts: hearts(1),
    hei: figure(messenger('black'), { at: [-290, -400], scale: 0.86 }),
    bai: figure(messenger('white'), { at: [290, -400], scale: [-0.86, 0.86] }),
    mao: figure(animal('cat', { mood: 'smug' }), { at: [8, -455], scale: 0.5 }),
    nan: figure(
      person('man', {
        wears: 'pyjamas',
        color: 'teal',
        mood: 'worried',
        acts: {
          ...TALKS,
          at_804: { motion: 'give', mood: 'smug' },
          at_lose2: { motion: 'still', mood: 'shocked' },
          at_win2: { motion: 'talk', mood: 'smug' },
        },
      }),
      { at: [-120, -465] },
    ),
    gu: picture(pocket, { at: [-154, -268], size: 62 }),
    pan: figure(
      person('official', {
        color: 'red',
        mood: 'bored',
        slots: { beard: { look: 'longBeard', color: 'black' }, shu: { icon: 'open-book', at: 'handLeft', size: 110 } },
        acts: {
          ...TALKS,
          at_lose: { motion: 'stomp', mood: 'angry' },
          at_win: { motion: 'laugh', mood: 'joy' },
          at_win2: { motion: 'float', mood: 'happy' },
        },
      }),
      { at: [130, -465], scale: [-1, 1] },
    ),
    dou: touched([130, 130], { at: POCKET }),
    closeUp: group(
      { zhi: picture(paper, { size: 540 }), zi: words('聘用书', { letters: 76, color: '#c23a50' }) },
      { at: [0, -150], hidden },
    ),
  },
});
