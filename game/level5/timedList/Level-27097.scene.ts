// Sixteen visitors of a zoo are lost and on the phone. What they say about their surroundings tells where they are.

import { type PropName, person } from '../../../art/index.ts';
import { type Actor, backdrop, picture, portrait } from '../../../workshop/kit/index.ts';
import { chart, vignette } from './chart.scene.ts';

const LOST: readonly (readonly [who: string, look: Actor, where: string, things: readonly PropName[], says: string])[] =
  [
    ['奶奶', person('oldWoman'), '猴山', ['icon:monkey', 'icon:mountain'], '这儿的猴，比你爷爷听话'],
    ['弟弟', person('boy', { mood: 'dizzy' }), '迷宫', ['icon:brick', 'icon:brick'], '这堵墙，我见过八回了'],
    ['大叔', person('man', { mood: 'worried' }), '厕所', ['icon:toilet'], '前面还有十二个，我快不行了'],
    [
      '美女',
      person('beauty', { mood: 'shocked' }),
      '观景台',
      ['icon:telescope', 'icon:sunrise-over-mountains'],
      '风一吹，假睫毛飞下去了',
    ],
    ['小明', person('schoolboy', { mood: 'joy' }), '小吃街', ['icon:oden', 'icon:dango'], '第九串了，还没逛到头'],
    ['阿姨', person('mother'), '礼品店', ['icon:teddy-bear', 'icon:wrapped-gift'], '买三送一，你说值不值'],
    [
      '新娘',
      person('bride', { mood: 'angry' }),
      '划船湖',
      ['icon:canoe', 'icon:water-wave'],
      '划了一个钟头，还在原地转',
    ],
    ['爷爷', person('oldMan', { mood: 'sleepy' }), '长椅', ['icon:deciduous-tree', 'icon:zzz'], '我就眯一会儿，别锁门'],
    ['司机', person('captain', { mood: 'angry' }), '停车场', ['icon:bus', 'icon:p-button'], '空调都吹凉了，人呢'],
    ['小偷', person('thief', { mood: 'scared' }), '警务室', ['icon:police-car-light'], '我挑了半天，咋进了这屋'],
    ['摄影师', person('detective', { mood: 'bored' }), '孔雀园', ['icon:peacock'], '它不开屏，我不收工'],
    ['大厨', person('chef', { mood: 'hungry' }), '鸭子湖', ['icon:duck', 'icon:duck'], '我就看看，真的只是看看'],
    ['老板', person('boss', { mood: 'shocked' }), '缆车', ['icon:aerial-tramway'], '停电了，我在天上开会'],
    ['女鬼', person('ghost'), '鬼屋', ['icon:derelict-house'], '下班两小时了，还没人发现我是真的'],
    ['宝宝', person('baby', { mood: 'joy' }), '寻人处', ['icon:candy', 'icon:loudspeaker'], '阿姨给糖，先别来接'],
    [
      '导游',
      person('teacher', { mood: 'cry' }),
      '您在此处',
      ['icon:world-map', 'icon:round-pushpin'],
      '我在哪，我也想问你',
    ],
  ];

export default chart({
  id: 27097,
  name: '地图上找他们',
  title: '在地图上找到游客',
  levelType: '动脑',
  teller: 'woman',
  bubbles: {},
  lines: {
    start: ['', '喂，都别挂，说说你旁边有啥'],
    win: ['', '人齐了，就差导游'],
    win2: ['', '导游在地图前面，地图呢'],
  },
  vain: { else: ['', '他说旁边不长这样'] },
  around: { zoo: picture(backdrop('zoo')) },
  headline: '动物园导览图',
  sheet: ['#dff0c8', '#7fa85a'],
  columns: 4,
  mixed: true,
  cell: [230, 226],
  hints: { goes: true, letters: 28, color: '#3f6b2a' },
  cards: LOST.map(([who, look, where, things, says], i) => ({
    name: `${i + 1}号`,
    icon: portrait(look),
    lifted: says,
    empty: vignette(things, '#f4fbe8'),
    size: 140,
    hint: where,
    sign: who,
    signAt: 88,
    tip: `拖动${i + 1}号到${where}`,
  })),
  finale: ['icon:world-map', '您在此处，此处在哪'],
});
