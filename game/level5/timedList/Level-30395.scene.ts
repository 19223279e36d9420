// The poster of a film about gods. All of them are shadows until one knows who is who; the largest figure has paid for it.

import { rect, repeat, shape } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { type Actor, backdrop, fullLength, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const poster = drawing(
  () =>
    `<clipPath id="poster"><rect x="12" y="12" width="716" height="826"/></clipPath>` +
    rect(0, 0, 740, 850, '#b5523a', 14) +
    `<g clip-path="url(#poster)">${rect(0, 0, 740, 850, '#f7c56b')}${repeat(14, i => {
      const [one, other] = [(i / 14) * 6.283, ((i + 0.5) / 14) * 6.283];
      return shape(
        [
          [370, 500, 0],
          [370 + Math.cos(one) * 900, 500 + Math.sin(one) * 900, 0],
          [370 + Math.cos(other) * 900, 500 + Math.sin(other) * 900, 0],
        ],
        '#ffe0a0',
      );
    })}</g>`,
  () => ({ x: 0, y: 0, width: 740, height: 850 }),
);
const holds = (icon: string, size = 130) => ({ slots: { thing: { icon, at: 'handRight', size } } }) as const;

const god = <const Id extends number>(
  id: Id,
  name: string,
  who: Actor,
  job: string,
  at: readonly [number, number],
  size: number,
  says: string,
) => ({
  job,
  id,
  name,
  icon: portrait(who),
  full: fullLength(who),
  shape: true as const,
  at,
  size,
  says: ['', says] as const,
  tip: `拖动${name}到“${job}”`,
});
const GODS = [
  god(
    1,
    '雷公',
    person('devil', { mood: 'angry', ...holds('high-voltage') }),
    '打雷的',
    [-282, 116],
    220,
    '说好给我特写，就露个后背',
  ),
  god(
    2,
    '嫦娥',
    person('consort', { color: 'white', ...holds('moon-cake', 110) }),
    '住月亮的',
    [-140, 168],
    220,
    '月饼是赞助的，举高点',
  ),
  god(
    3,
    '月老',
    person('santa', {
      wears: 'scholar',
      color: 'red',
      slots: { hat: { look: 'officialHat' }, thing: { icon: 'yarn', at: 'handRight', size: 110 } },
    }),
    '牵红线的',
    [140, 168],
    220,
    '牵了一辈子线，自己还单着',
  ),
  god(
    4,
    '财神',
    person('boss', { wears: 'emperor', ...holds('money-bag', 120) }),
    '发财的',
    [282, 116],
    220,
    '演财神的，片酬还没到账',
  ),
  god(5, '龙王', animal('dragon'), '下雨的', [-282, -140], 200, '泡水里三天，就为一个侧脸'),
  god(6, '灶王爷', person('chef', holds('cooking', 130)), '管做饭的', [282, -130], 214, '剧组盒饭，也是我炒的'),
  god(7, '玉兔', animal('rabbit'), '捣药的', [-282, -330], 176, '捣的是大蒜，辣眼睛'),
  god(8, '猴王', animal('monkey'), '翻跟头的', [-146, -345], 166, '站不住，一拍照就想翻'),
  god(
    9,
    '土地公',
    person('oldMan', holds('white-cane', 170)),
    '管这条街的',
    [282, -338],
    164,
    '地是我管的，停车我不管',
  ),
  god(10, '投资人', person('boss', { mood: 'joy' }), '出钱的', [0, -92], 430, '钱是我出的，脸得最大'),
] as const;

export default placing({
  id: 30395,
  name: '神话海报认人',
  title: '认出海报上的神仙',
  levelType: '搞笑',
  view: { at: [0, 60], width: 720 },
  messageAt: [0, 350],
  teller: 'man',
  bubbles: { rabbit: { at: [-270, -262], voice: 'girl' } },
  lines: {
    start: ['', '海报先出影子，显得神秘'],
    win: ['', '片名就叫，一个老板和他的神仙'],
    win2: ['rabbit', '我妈问我在哪，我说耳朵那'],
  },
  vain: { else: ['', '影子摇头，说不是他'] },
  behind: {
    wall: picture(backdrop('street', 'evening')),
    poster: picture(poster, { at: [0, -20] }),
  },
  before: {
    jobs: group(
      Object.fromEntries(
        GODS.map(({ id, job, at: [x, y], size }) => [
          `job${id}`,
          words(job, { letters: 25, rim: '#ffffff' }, { at: [x, y - size / 2 - 6] }),
        ]),
      ),
    ),
  },
  cards: GODS,
});
