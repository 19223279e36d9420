// Twelve people for a film stand on the wrong numbers, and twelve recordings tell who belongs where. It is a silent film.

import { rect, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { type Actor, backdrop, button, figure, group, picture } from '../../../workshop/kit/index.ts';
import { changing, type Guest } from '../eventScene/changePlaces.scene.ts';
import { carried, eventScene, touched } from '../eventScene/eventScene.scene.ts';

const hidden = true;
type Num = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12;

const fishSpear = drawing(
  () =>
    rect(34, 60, 12, 240, '#a8744c', 5) +
    rect(4, 62, 72, 12, '#8a93a0', 5) +
    [4, 34, 64].map(x => rect(x, 16, 12, 56, '#8a93a0', 2)).join('') +
    [10, 40, 70].map(x => shape(`${x - 12},22 ${x},-6 ${x + 12},22`, '#aeb7c4')).join(''),
  () => ({ x: -4, y: -8, width: 88, height: 308 }),
);

const COLUMNS = [-276, -92, 92, 276];
const ROWS = [90, -160, -410];
const spotOf = (i: number) => [COLUMNS[i % 4]!, ROWS[Math.floor(i / 4)]!] as const;

const holds = (icon: string, size = 120) => ({ icon, at: 'handRight', size }) as const;

/** The person, what the recording says, and who has the voice. */
const CAST: readonly (readonly [who: Actor, clip: string, voice: 'boy' | 'man' | 'girl' | 'ghost' | 'oldMan'])[] = [
  [person('boy', { wears: 'overalls', color: 'blue' }), '我这条裤子，自己会背我', 'boy'],
  [
    person('man', { wears: 'casual', color: 'yellow', slots: { jiao: holds('banana') } }),
    '我打电话不用充电，剥皮就行',
    'man',
  ],
  [
    person('man', {
      hair: 'slick',
      wears: 'overalls',
      color: 'brown',
      slots: { dao: holds('kitchen-knife'), ren10chuizi: { icon: 'hammer', at: 'handLeft', size: 110, hidden } },
    }),
    '还不够快，再挨一百下打',
    'man',
  ],
  [person('soldier'), '我叠的被子像豆腐，没人敢睡', 'man'],
  [person('man', { hair: 'slick', wears: 'suit', color: 'white' }), '谁吃面，我就站到门外去', 'man'],
  [person('ghost', { wears: 'evening', color: 'red' }), '小哥哥，下来陪我玩呀', 'ghost'],
  [
    person('man', { hair: 'spiky', wears: 'hoodie', color: 'grey', slots: { ji: holds('draw:phone', 80) } }),
    '刚捡了把刀，打完这把就来',
    'man',
  ],
  [
    person('oldMan', {
      wears: 'casual',
      color: 'teal',
      slots: {
        mao: { look: 'strawHat' },
        ren5cha: { icon: fishSpear, at: 'handRight', size: 330, hidden },
      },
    }),
    '跑掉的那条，有门板这么大',
    'oldMan',
  ],
  [person('boss', { wears: 'suit', color: 'blue' }), '我简单讲两句，就两个小时', 'man'],
  [
    person('schoolboy', {
      mood: 'worried',
      acts: { animation: { motion: 'think', mood: 'worried' } },
      slots: { xiang: { icon: 'thinking-face', at: 'beside', size: 1, hidden } },
    }),
    '别说话，刚到嘴边，又没了',
    'boy',
  ],
  [person('girl', { wears: 'sundress', color: 'blue' }), '我一转圈，裙子上就下雪', 'girl'],
  [
    person('man', { hair: 'curly', color: 'purple', slots: { hu: { look: 'beard', color: 'black' } } }),
    '小鸟住我头上，没交过房租',
    'man',
  ],
];
/** Said by whoever has found his voice. */
const SAID = [
  '它背我，我背课文',
  '喂，熟了吗，熟了我就吃',
  '刀快了，切菜的先排队',
  '到，昨晚我睡的地板',
  '让一让，白的不经脏',
  '你们别走呀，片尾有我名字',
  '输了，都怪你们叫我',
  '它跑了，没人给我作证',
  '下面我讲第三百点',
  '想起来了，这儿咋没有话筒',
  '夏天也下，一点不冷',
  '下雨天更卷，信号也更好',
] as const;

/** Drawn larger, or nobody would see them among the others. */
const CHILDREN = [0, 9, 10];

const team = changing(
  CAST.map((_, i) => [...spotOf(i), i + 1] as const),
  Object.fromEntries(
    CAST.map(([who], i): [string, Guest] => [
      `move${i + 1}`,
      { who, pair: i + 1, at: i, scale: CHILDREN.includes(i) ? 0.45 : 0.365 },
    ]),
  ) as { readonly [N in Num as `move${N}`]: Guest },
  { size: [130, 190], stands: true, numbered: true, mark: 'icon:check-mark-button', markAt: [58, 165] },
);

/** A recording below each place. */
const plates = group(
  Object.fromEntries(
    CAST.map((_, i) => [
      `plate${i + 1}`,
      button(
        `${i + 1}`,
        [140, 58],
        { at: [spotOf(i)[0], spotOf(i)[1] - 32] },
        { letters: 34, parts: { sound: picture('icon:speaker-high-volume', { at: [36, 4], size: 36 }) } },
      ),
    ]),
  ),
);
const soundList = group(
  Object.fromEntries(
    CAST.map((_, i) => [`click${i + 1}`, touched([140, 70], { at: [spotOf(i)[0], spotOf(i)[1] - 32] })]),
  ) as { readonly [N in Num as `click${N}`]: ReturnType<typeof touched> },
);
/** A line out of the loudspeaker, in somebody's voice. */
const clip = <const V extends string>(voice: V) => ({ at: [-240, -590], who: 'radio', voice }) as const;
const bubbles = {
  boy_clip: clip('boy'),
  man_clip: clip('man'),
  girl_clip: clip('girl'),
  ghost_clip: clip('ghost'),
  oldMan_clip: clip('oldMan'),
  director: { at: [200, -500], tail: 'right', who: 'after_win' },
} as const;

const TIPS = [
  '拖动背带裤男生到编号1位置',
  '拖动拿香蕉男人到编号2位置',
  '拖动锤子到拿刀男人，随后拖动他到编号3位置',
  '拖动穿军装男人到编号4位置',
  '拖动白色西装男人到编号5位置',
  '拖动红衣女鬼到编号6位置',
  '拖动玩手机男子到编号7位置',
  '拖动鱼叉到渔民打扮男子，随后拖动到编号8位置',
  '拖动蓝色西装男人到编号9位置',
  '拖动思考的男生到编号10位置',
  '拖动蓝衣女孩到编号11位置',
  '拖动卷毛大叔到编号12位置',
] as const;

/** The steps that bring the tools without which two of them can't stay. */
const TOOLS: { readonly [step: number]: number } = { 3: 13, 8: 14 };

export default eventScene({
  id: 27111,
  name: '听声音排座位',
  title: '听录音，给演员找位置',
  levelType: '动脑',
  data: team.data,
  view: { at: [0, -160], width: 740 },
  teller: 'man',
  messageAt: [0, 325],
  bubbles,
  lines: {
    ...(Object.fromEntries(CAST.map(([, clip, voice], i) => [`clip${i + 1}`, [`${voice}_clip`, clip]])) as unknown as {
      readonly [N in Num as `clip${N}`]: readonly ['man_clip', string];
    }),
    wants_3: ['', '位置对了，可我手里还缺个锤子'],
    wants_8: ['', '位置对了，可我拿啥叉鱼'],
    win: ['director', '声音齐了，准备开拍'],
    win2: ['director', '忘说了，这是部默片'],
  },
  vain: {
    chuizi: ['', '谁的刀还不快，锤子给谁'],
    yucha: ['', '谁老说跑了条大的，叉子给谁'],
    after_wants_3: { before_13: { else: ['', '那把刀，还没挨够打呢'] } },
    after_wants_8: { before_14: { else: ['', '打鱼的还空着手，鱼都笑了'] } },
    else: ['', '点脚下的喇叭，里面有录音'],
  },
  steps: [
    ...TIPS.map((tips, i) => ({
      id: i + 1,
      tips,
      says: ['', SAID[i]!] as const,
      ...(TOOLS[i + 1] && { after: TOOLS[i + 1]! }),
    })),
    { id: 13, extra: true, says: ['', '有锤子了，今晚不睡了'] },
    { id: 14, extra: true, says: ['', '叉子有了，就差一片海'] },
  ],
  game: {
    studio: picture(backdrop('stage')),
    plates,
    soundList,
    places: team.places,
    imgNode: team.guests,
    marks: team.marks,
    radio: picture('loudspeaker', { at: [-310, -590], size: 90 }),
    chuizi: carried('icon:hammer', { at: [200, -580], size: 110 }),
    yucha: carried(fishSpear, { at: [315, -580], size: [50, 175], reach: [100, 180] }),
    after_win: figure(
      person('man', {
        mood: 'happy',
        slots: { ban: { icon: 'clapper-board', at: 'handRight', size: 130 } },
        acts: { animation: { motion: 'shout', mood: 'joy' }, at_win2: { motion: 'idle', mood: 'shy' } },
      }),
      { at: [262, -660], scale: 0.5, hidden },
    ),
  },
});
