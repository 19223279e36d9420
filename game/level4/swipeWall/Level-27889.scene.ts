// A hundred cards out of blind bags, and she may meet the star. He
// sits there and opens bags, too: the only card he lacks is his own.

import { oval, rect } from '../../../art/draw.ts';
import { type Drawing, drawing, drawUi, type Layer, type PropName, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  card,
  collage,
  figure,
  group,
  picture,
  pictures,
  portrait,
  story,
  tipRow,
  words,
} from '../../../workshop/kit/index.ts';

const hidden = true;
const STAR = { hair: 'combed', wears: 'suit', color: 'purple' } as const;
/** What is in it, nobody knows. */
const blindBag = collage(
  [
    drawing(
      () =>
        rect(0, 0, 110, 150, '#7a5bd0', 8) +
        rect(0, 0, 110, 16, '#5a3fae', 4) +
        rect(0, 134, 110, 16, '#5a3fae', 4) +
        oval(55, 76, 40, 40, '#ffd95c'),
    ),
    0,
    0,
    150,
  ],
  ['icon:red-question-mark', 0, 0, 56],
);
const star = person('man', {
  hair: 'slick',
  hairColor: 'blonde',
  wears: STAR.wears,
  color: STAR.color,
  slots: { mojing: { look: 'sunglasses' }, dai: { icon: blindBag, at: 'handRight', size: 100 } },
  acts: {
    animation: { motion: 'pull', mood: 'worried' },
    at_won: { motion: 'give', mood: 'joy' },
    at_won_2: { motion: 'still', mood: 'shy' },
    at_won_3: { motion: 'cry', mood: 'cry' },
    at_won_4: { motion: 'pray', mood: 'joy' },
  },
});
const cardWith = (what: Drawing | PropName | `icon:${string}`) =>
  collage(
    [drawing(() => rect(0, 0, 100, 130, '#ffffff', 12, 'stroke="#b79be0" stroke-width="6"')), 0, 0],
    [what, 0, 0, 84],
  );
const fan = person('woman', {
  hair: 'buns',
  hairColor: 'pink',
  wears: 'hoodie',
  color: 'yellow',
  slots: {
    before_1: { icon: 'scroll', at: 'handLeft', size: 90 },
    after_won_4: {
      icon: collage(...[24, 0, -24].map(turn => [cardWith(portrait(star)), -turn * 1.6, 0, 130, turn] as const)),
      at: 'handRight',
      size: 150,
      hidden,
    },
  },
  acts: {
    at_start_2: { motion: 'thumbsUp', mood: 'smug' },
    chai: { motion: 'pull', mood: 'joy' },
    at_low: { motion: 'cry', mood: 'worried' },
    at_lost: { motion: 'still', mood: 'cry' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_4: { motion: 'give', mood: 'smug' },
  },
});
/** The bags' contents: a name and a picture. */
const KINDS = [
  ['躺平猫', 'icon:cat-face'],
  ['加班熊', 'icon:bear'],
  ['不服鸭', 'icon:duck'],
  ['迟到蛙', 'icon:frog'],
  ['没钱猪', 'icon:pig-face'],
  ['嘴硬鸡', 'icon:rooster'],
  ['已读鼠', 'icon:mouse-face'],
  ['明天虎', 'icon:tiger-face'],
  ['外卖猴', 'icon:monkey-face'],
  ['大明星', portrait(star)],
] as const;
const HOPES = { motion: 'idle', mood: 'happy' } as const;
/** He holds up the card that brings luck. */
const seller = person('boss', {
  slots: Object.fromEntries(
    KINDS.map(([, what], i) => [`pai${i + 1}`, { icon: cardWith(what), at: 'handRight', size: 190, hidden }]),
  ) as Record<`pai${number}`, Layer>,
  acts: {
    pai: 'holdUp',
    at_start: { motion: 'talk', mood: 'happy' },
    at_1: { motion: 'bow', mood: 'shocked' },
    at_two: HOPES,
    at_three: HOPES,
    at_empty: HOPES,
    at_low: { motion: 'think', mood: 'smug' },
    at_short: { motion: 'wave', mood: 'happy' },
  },
});

/** Closed with a strip. */
const bag = (i: number) =>
  group(
    {
      body: picture(blindBag, { size: 130 }),
      strip: picture(
        drawing(() => rect(0, 0, 110, 18, '#5a3fae', 4)),
        { at: [0, 58], size: 96 },
      ),
    },
    { ...place(i), hidden },
  );
const place = (i: number) => ({ at: [(i % 3) * 158 - 158, 235 - Math.floor(i / 3) * 168] }) as const;
const slots = Object.fromEntries(
  Array.from(
    { length: 9 },
    (_, i) => [`slot${i + 1}`, card([150, 160], { ...place(i), hidden }, { letters: 24 })] as const,
  ),
) as Record<`slot${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`, ReturnType<typeof card>>;

export default story({
  id: 27889,
  name: '拆盲袋停不下来',
  title: '拆够一百张，见大明星',
  loses: { at: 'score', back: 'mistake', offer: '点击复活按钮可继续抽卡，同时赠送10包盲袋' },
  levelType: '搞笑',
  view: {
    at: [0, -170],
    width: 700,
    of: {
      shop0: picture(backdrop('shop')),
      c1: picture(blindBag, { at: [-230, -120], size: 130, angle: -14 }),
      c2: picture(blindBag, { at: [230, -130], size: 130, angle: 12 }),
      c3: picture(blindBag, { at: [200, -290], size: 110, angle: 30 }),
      nv0: figure(
        person('woman', {
          hair: 'buns',
          hairColor: 'pink',
          wears: 'hoodie',
          color: 'yellow',
          mood: 'joy',
          acts: { animation: 'happy' },
        }),
        { at: [0, -560] },
      ),
    },
  },
  sounds: { bgm: { music: 'party' }, tear: { sound: 'zip' }, bonus: { sound: 'coin' } },
  messageAt: [0, -604],
  bubbles: {
    ban_talk: { at: [-230, -290], mood: 'happy' },
    nv_talk: { at: [225, -285], tail: 'right' },
    xing_talk: { at: [-130, 20], who: ['xing0', 'xing'] },
    nv_talk2: { at: [160, 10], who: ['nv0', 'nv2'], tail: 'right' },
  },
  lines: {
    start: ['xing_talk', '谁集满一百张卡，我就请谁吃饭'],
    start_2: ['nv_talk2', '我就拆一袋，真的就一袋'],
    rule: ['ban_talk', '每人十八袋，满一百张换饭票'],
    wish: ['', '先挑一张幸运卡，抽中多送一袋'],
    wished: ['', '点击拆，袋子就开了'],
    two: ['ban_talk', '一对，送一袋'],
    three: ['ban_talk', '三张一样，送三袋'],
    empty: ['ban_talk', '桌子都空了，送五袋'],
    different: ['', '九张全不一样，送五袋'],
    fan10: ['nv_talk', '手刚热，这才叫第一袋'],
    fan25: ['nv_talk', '这袋不算，刚才手滑了'],
    fan40: ['nv_talk', '我妈要是问，就说我在看书'],
    fan55: ['nv_talk', '右手酸了，换左手'],
    fan70: ['nv_talk', '左手也酸了，还有牙'],
    fan85: ['nv_talk', '谁都别叫我，梦里再叫'],
    low: ['ban_talk', '袋子快没了，真粉丝都带着海报'],
    '1': ['ban_talk', '这张我都没有，再送您九十袋'],
    short: ['ban_talk', '袋子拆完了，回去洗洗手吧'],
    lost: ['', '算了，电视里也能见他'],
    enough: ['ban_talk', '一百张了，他在楼上等您'],
    won: ['xing_talk', '恭喜你，来，一起拆'],
    won_2: ['nv_talk2', '你怎么也在这拆袋子'],
    won_3: ['xing_talk', '全拆齐了，就差我自己那张'],
    won_4: ['nv_talk2', '我有三张你，换不换'],
  },
  vain: { ban: ['ban_talk', '光看我没用，拆袋子呀'] },
  pages: {
    start: {
      studio0: picture(backdrop('stage')),
      xing0: figure(star, { at: [-140, -540] }),
      nv0: figure(fan, { at: [160, -540], scale: 0.95 }),
    },
  },
  data: { rows: [tipRow('1', '长按女孩，|拖动海报给老板')], kinds: KINDS.map(([name]) => name) },
  game: {
    map1: group({
      shop: picture(backdrop('shop')),
      ban: figure(seller, { at: [-245, -600], scale: 0.58 }),
      nv: figure(fan, { at: [240, -600], scale: 0.58 }),
      board: group(slots),
      ...Object.fromEntries(Array.from({ length: 9 }, (_, i) => [`bag${i + 1}`, bag(i)])),
    }),
    map3: group(
      {
        home: picture(backdrop('livingRoom', 'night')),
        dianshi: picture(collage(['television', 0, 0, 260], [portrait(star), -20, 10, 100]), {
          stands: [200, -430],
          size: 260,
        }),
        d0: picture(blindBag, { stands: [-250, -600], size: 110, angle: 40 }),
        nv3: figure(fan, { at: [-120, -540], scale: 0.95 }),
      },
      { hidden },
    ),
    scene: group({
      longClick1: area([170, 300], { at: [245, -430] }),
      move1: picture(collage(['sheet', 0, 0, 130], [portrait(star), 0, 0, 84]), { at: [150, -330], size: 130, hidden }),
      chooser: group(
        {
          ...Object.fromEntries(
            KINDS.map((_, i) => [
              `choose${i + 1}`,
              card([138, 160], { at: [((i % 5) - 2) * 144, 150 - Math.floor(i / 5) * 176] }, { letters: 22 }),
            ]),
          ),
          gou: picture(drawUi('mark', 'tick', 'right', 30), { hidden }),
          queding: button('就它了', [230, 96], { at: [0, -200], hidden }, { letters: 42 }),
        },
        { hidden },
      ),
      deal: button('拆', [170, 96], { at: [0, -440], hidden }, { letters: 50 }),
      bags: words('', { letters: 34, color: '#ffffff', rim: '#4a3558' }, { at: [0, -365] }),
      cards: words('', { letters: 34, color: '#ffffff', rim: '#4a3558' }, { at: [0, 372] }),
    }),
    map2: group(
      {
        studio: picture(backdrop('stage')),
        d1: picture(blindBag, { stands: [-300, -610], size: 110, angle: 40 }),
        d2: picture(blindBag, { stands: [20, -640], size: 110, angle: -30 }),
        d3: picture(blindBag, { stands: [300, -620], size: 110, angle: 70 }),
        xing: figure(star, { at: [-140, -540] }),
        nv2: figure(fan, { at: [160, -540], scale: 0.95 }),
      },
      { hidden },
    ),
    iconSpriteNodes: pictures(Object.fromEntries(KINDS.map(([name, icon]) => [name, icon]))),
  },
});
