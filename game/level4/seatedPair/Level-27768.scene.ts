// The landlady has eighteen women in her house and half of them use no water.
// Ghosts pay no rent, so out they go. One of them comes back for the deposit.

import { dot, mirrored, group as moved, oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { type Actor, backdrop, collage, cover, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { seatedPairScene, torchlight, withFace } from './seatedPair.scene.ts';

/** As at a grave. */
const upright = collage(
  ['rice', 0, 0, 98],
  [drawing(() => rect(0, 0, 7, 84, '#d9694f', 3) + rect(18, 0, 7, 84, '#d9694f', 3)), 0, 58, 84],
);
/** The thermometer, as low as it goes. */
const cold = drawing(() =>
  moved(
    'rotate(-45)',
    rect(-13, -66, 26, 100, '#ffffff', 13),
    dot(0, 40, 26, '#ffffff'),
    dot(0, 40, 19, '#3f9be0'),
    rect(-6, 8, 12, 24, '#3f9be0', 6),
    ...[-44, -26, -8].map(y => rect(-2, y, 15, 5, '#402a32')),
  ),
);
/** On the wall behind her. */
const shadow = {
  icon: drawing(
    () => oval(0, -430, 26, 38, '#413f78') + mirrored('0,-400 15,-385 17,-150 9,0,0 0,0,0', '#413f78'),
    () => ({ x: -280, y: -560, width: 560, height: 560 }),
  ),
  at: 'feet',
  size: 555,
  dx: 84,
  z: -3,
} as const;

/** In the photo of two. */
const alone = (who: Actor, x: number) => collage([portrait(withFace(who, 'joy')), x, 0, 78]);

/**
 * Tests 1 to 9 make up the nine of the title. Tests 10 and 11 bring no prop of their own: they
 * take `prop_4` and `prop_8`, whose own tests are meant for the host, and `ends` names that same
 * test, 4 or 8. Renumbering must keep these together. In test 2 the `shadow` is worn by the real
 * woman alone, since having none is the clue. The ending runs over three lines: at `win2` the host
 * is smug and the tenant cries, and at `win3` both take fright while the ghost speaks through
 * `talk3`, which hangs on `after_win3`.
 */
export default seatedPairScene({
  id: 27768,
  name: '哪个不是人',
  title: '找出九个不是人的房客',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '不是人',
  voice: 'woman',
  them: '两个女人',
  right: '你是怎么发现我的',
  wrong: '不是的，我不是诡',
  host: {
    who: person('mother', {
      color: 'gold',
      hair: 'curly',
      acts: { at_win2: { motion: 'handsOnHips', mood: 'smug' }, at_win3: { motion: 'still', mood: 'shocked' } },
    }),
    voice: 'woman',
    called: '房东',
    scale: 0.76,
  },
  cast: [
    person('woman', { wears: 'pyjamas', hair: 'long', hairColor: 'black' }),
    person('woman', { wears: 'pyjamas', color: 'sky', hair: 'long', hairColor: 'black' }),
    person('woman', { wears: 'pyjamas', color: 'green', hair: 'fringe', hairColor: 'black' }),
  ],
  unmasked: [person('ghost', { mood: 'shy' })],
  bubbles: {
    talk2: { at: [170, 152], who: 'hostSk', tail: 'right' },
    talk3: { at: [-170, 152], who: 'after_win3' },
  },
  lines: {
    start: ['host', '住了十八个人，水表只走一半'],
    start2: ['host', '有九个不用水，也不用门'],
    lose: ['host', '灯怎么自己暗了，电费谁出'],
    win: ['host', '九个诡都搬走了，安心睡吧'],
    win2: ['host', '你是人，房租涨三百'],
    win3: ['talk3', '阿姨，我的押金还没退'],
  },
  openers: { chouti: { by: 'down', was: 'nightstand', now: drawProp('nightstand', { open: 1 }), called: '抽屉' } },
  tests: [
    {
      id: 1,
      what: ['rice', '米饭'],
      says: ['host', '先吃口饭'],
      first: ['eat', 'neutral'],
      fake: ['still', 'happy', '我这碗，筷子要竖着插', { icon: upright, size: 98 }],
      real: ['laugh', 'happy', '菜呢，没菜我也行'],
      caught: '闻着真香，像我奶奶烧的',
    },
    {
      id: 2,
      what: ['icon:flashlight', '手电筒'],
      to: 'host',
      behind: 'chouti',
      host: ['carry', 'neutral'],
      says: ['host', '照照你们的影子'],
      fake: ['still', 'neutral', '影子？我出门没带'],
      real: ['coverEyes', 'angry', '别照，影子都比我瘦', shadow],
      caught: '影子怕黑，在家呢',
    },
    {
      id: 3,
      what: ['icon:thermometer', '体温计'],
      says: ['host', '量个体温'],
      fake: ['nod', 'happy', '跟冰箱一个数，今天精神不错', { icon: cold, size: 98 }],
      real: ['pray', 'worried', '求你了，三十八度，我想请假'],
      caught: '夏天跟我合租，省空调',
    },
    {
      id: 4,
      what: ['icon:mobile-phone', '手机'],
      to: 'host',
      host: ['carry', 'happy'],
      // Returns two separate pictures, not one photo of two. Both hold the single face of `who`,
      // 38 to the left in the first and 38 to the right in the second, so the other half stays
      // empty. That gap is the clue: the ghost's line asks why only the other woman can be seen.
      // Keep the order left, then right.
      photo: who => [alone(who, -38), alone(who, 38)],
      says: ['host', '合个影，发租客群里'],
      fake: ['wave', 'worried', '怎么只有她，我站这呢'],
      real: ['happy', 'joy', '把我的脸修小一点'],
      caught: '我不上相，是真的不上',
    },
    {
      id: 5,
      what: ['icon:mirror', '镜子'],
      says: ['host', '镜子擦干净了，照照'],
      fake: ['lookAround', 'worried', '没人呀，谁在用我的梳子', { icon: 'draw:comb', at: 'handLeft', size: 90 }],
      real: ['still', 'shocked', '完了，长痘了', { look: 'spots' }],
      caught: '照不见才好，一百年没嫌过自己',
    },
    {
      id: 6,
      what: ['peachSword', '桃木剑'],
      says: ['host', '这把木剑，谁的'],
      fake: ['scared', 'scared', '拿远点，我对木头过敏'],
      real: ['think', 'neutral', '这个切瓜快不快'],
      caught: '尤其是桃子的木头',
    },
    {
      id: 7,
      what: ['icon:rooster', '大公鸡'],
      to: 'host',
      host: ['carry', 'happy'],
      says: ['host', '它一叫，天就亮'],
      fake: ['scared', 'scared', '天亮了？我得赶末班雾'],
      real: ['coverEars', 'angry', '炖了，现在就炖'],
      caught: '它一叫，我就得下班',
    },
    {
      id: 8,
      what: ['morningGlory', '喇叭花'],
      to: 'host',
      host: ['shout', 'joy'],
      says: ['host', '喂喂，交房租了'],
      fake: ['give', 'happy', '我交这种，印得可好看', { icon: 'draw:paperMoney', size: 100 }],
      real: ['sneak', 'worried', '风大，我没听见'],
      caught: '一百亿一张，不用找',
    },
    {
      id: 9,
      part: 'hands',
      by: 'up',
      tips: '上滑一个女人的手',
      says: ['host', '手伸出来，看看指甲'],
      fake: ['haunt', 'shy', '剪三百年了，才剪到小拇指', { look: 'longNails' }],
      real: ['give', 'worried', '别剪，我还要拆快递'],
      caught: '帮我剪另一只，够不着',
    },
    {
      id: 10,
      takes: 'prop_4',
      trap: '你已游戏失败，手机不能拖给女人',
      ends: 4,
      says: ['host', '哎，手机给了她们，我拿啥拍'],
      fake: ['phone', 'joy', '借我充会电，别催'],
      real: ['phone', 'joy', '借我打一局，就一局'],
    },
    {
      id: 11,
      takes: 'prop_8',
      trap: '你已游戏失败，喇叭花不能拖给女人',
      ends: 8,
      says: ['host', '那喇叭我还要用呢'],
      fake: ['give', 'love', '送我的呀，真香'],
      real: ['give', 'love', '送我的呀，哪个给的'],
    },
  ],
  room: { room: picture(backdrop('hallway', 'night')) },
  game: {
    while_2: group({ torchlight }, { hidden: true }),
    after_lose: cover({ opacity: 130, hidden: true }),
    after_win: figure(
      person('woman', {
        wears: 'pyjamas',
        hair: 'long',
        hairColor: 'black',
        acts: { at_win2: { motion: 'cry', mood: 'cry' }, at_win3: { motion: 'scared', mood: 'scared' } },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
    after_win3: figure(person('ghost', { mood: 'angry', acts: { animation: 'give' } }), {
      at: [-190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
